#pragma once
#include <array>
#include <string>

#include "core/my_behaviour.h"
#include "ui/kit/hand.h"
#include "ui/kit/pager.h"

// What is seen of a list of melodies: list.layout.cpp.
struct UI__Menu__Melody__List__Object : MyBehaviour {
    struct Entry {
        std::string title, length, icon;
        int title_Font = dynamic;
        int price = 0;        // in place of the icon
        bool prompt = false;  // a goal asks for it
        bool selected = false;
    };
    struct Line {
        Obj obj, button;
    };
    static constexpr int line_Number = 4;

    Pager pager{.per_Page = line_Number};
    std::array<Line, line_Number> lines;
    Obj arrows[2], moves[2];  // back and on; up and down
    Label count, message;
    Pointing_Hand hand;

    void Build();
    void Line__Build(int Slot, const Entry&);
};
