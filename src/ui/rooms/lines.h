#pragma once
#include <string>

#include "engine/label.h"

// A line of a form: a caption on a strip, and what it says.
struct Room_Line {
    Obj obj;
    static constexpr float start = -38;  // of what it says

    static Room_Line Build(Obj Page, float Y, int Height, int Caption);
    Label Words(std::string_view Text, float Width, float X = start) const;
    Label Name(std::string_view Text, float Width) const;  // in any script
};

// "Locked (password: 1234)", or "Open (for everyone)" if there is none.
std::string room_type_line(std::string_view Password);

// The panel on which a room is made or looked for.
struct Room_Panel {
    Obj obj;
    std::vector<Obj> changes;  // the buttons at the lines' ends
    std::vector<void (*)()> actions;

    static Room_Panel& Open(int S, int Title, int Bottom_Button);
    Room_Line Line(float Y, int Caption, void (*Change)());
    void Server(float Y, void (*Change)());
    void Input__Change(int I) const { actions[I](); }
};
