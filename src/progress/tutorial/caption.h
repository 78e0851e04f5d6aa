#pragma once
#include <string>
#include <vector>

#include "engine/label.h"

// The guide: a face between two brackets, which move apart for all that it says. *Stars* set a word off.
struct Tutorial_Caption {
    enum Manner { same, face, loud, plain, title, last_Title };
    static constexpr float time_Spring = 0.2f;

    Obj obj;    // flies in and out
    Obj pivot;  // bounces, shakes and turns

    static Tutorial_Caption& Build(Obj Parent);
    void Set(Manner);
    void Text(std::string Content);  // nothing of it is shown yet
    int Letters() const { return static_cast<int>(ends.size()) - 1; }
    void Show(int Count);  // its first letters
    void Clear() { Text(""); }
    void Wave();
    void Spring() { spring_Timer = 0; }
    void Place(float Y, bool Has_Band);
    void _Update();

private:
    Label words;
    Sprite band, body, brackets[2], cheeks[2], eyes, hand;
    Manner manner = face;
    std::string full;
    std::vector<int> ends{0};
    int shown = 0;
    float spring_Timer = time_Spring, wave_Timer = 0;
    void Draw();
};
