#pragma once
#include <cstddef>

#include "engine/picture.h"

// A part of a picture's name: "_Front". Only texts of the code itself, which stay where they are.
struct Word {
    const char* text;
    consteval Word(const char* text) : text(text) {}
};

// A picture's name in the making. A join is remembered, so that drawing a cell again builds no text: it looks up where
// the words lead.
struct Name {
    Picture_Id id = 0;

    Name() = default;
    explicit Name(Picture_Id id) : id(id) {}
    Name(Word root) : Name(Name() + root) {}
    template <std::size_t N>
    Name(const char (&root)[N]) : Name(Name().join(root)) {}
    template <std::size_t N>
    Name(char (&)[N]) = delete;

    Name operator+(Word word) const { return join(word.text); }
    Name operator+(int step) const;  // "_3"; a step of 0 adds nothing
    Name& operator+=(Word word) { return *this = *this + word; }
    Name join(const char* lasting) const;
};

// The words for how a piece joins those beside it.
constexpr Word Direction_Horizontal(bool Left, bool Right) {
    return Left ? Right ? Word("_Middle") : Word("_Right") : Right ? Word("_Left") : Word("_Single");
}
constexpr Word Direction_Vertical(bool Top, bool Bottom) {
    return Top ? Bottom ? Word("_Middle") : Word("_Bottom") : Bottom ? Word("_Top") : Word("_Single");
}

// Which of the eight cells around a piece continue it.
struct Around {
    bool top = false, bottom = false, left = false, right = false;
    bool top_Left = false, top_Right = false, bottom_Left = false, bottom_Right = false;
};
const char* Omni(const Around&);  // by the four sides; lasts
struct Nine {
    const char* text;
    bool mirrored;
};
Nine Ninebox(const Around&, bool Symmetry);  // by all eight: 47 pieces, or 30 of which some are shown mirrored
