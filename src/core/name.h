#pragma once
#include <cstddef>

#include "engine/picture.h"

// A part of a picture's name: "_Front". Only texts of the code itself, which stay where they are.
struct Word {
    const char* text;
    consteval Word(const char* text) : text(text) {}
};

// A picture's name in the making. A join is remembered, so that drawing a thing again builds no text: it looks up where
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
    Name with(std::string_view stem) const;  // a text from a table, which need not last
};
