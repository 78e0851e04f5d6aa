#pragma once
#include <array>

#include "engine/label.h"
#include "ui/instruments/note.h"

// Thirteen piano keys of any size, around the parent's origin. A touch finds a black key before the white one under it.
struct Piano_Keys {
    struct Form {
        int width = 16, height = 48;  // of a white key
        int depth = 20;               // and the three above
    };
    std::array<Obj, Note::keys> keys;  // by key id, for rows of taps and holds

    void Build(Obj Parent, const Form&);
    void Show(unsigned Down) const;  // a bit for each key that is pressed

private:
    std::array<Sprite, Note::keys> faces;
    std::array<Picture_Id, 2> white, black;  // up and down
};
