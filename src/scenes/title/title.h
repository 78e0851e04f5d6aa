#pragma once
#include <string>

#include "engine/ids.h"

// The title scene: the logo over a moving sky, the theme, and pages for repair, language and sound.
struct Title {
    struct State_Ids_ {
        int main;
        struct {
            struct {
                int main, confirm;
            } repair;
            int language, sound;
        } menu;
    };
    static constexpr State_Ids_ __state = numbered<State_Ids_>();
    inline static int state = 0;

    static void Build();
    static void Start();
    static void Update();
    static std::string State__Name();  // "title.main", once it can be touched
    // ---- input.cpp
    static const struct Screen& Screen__Now();
};
