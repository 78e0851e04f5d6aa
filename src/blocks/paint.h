#pragma once
#include <cstdint>

#include "blocks/drawing/drawing.h"
#include "blocks/items.h"
#include "blocks/kinds.h"

// How most tiles are drawn, as a row: sprites named `name` + layer word + join word + frame, and their tints.
struct Paint {
    // How many sprites, named "_Back", "_Front" and so on; or a word for each.
    struct Layers {
        int number = 1;
        const char* words[Block__Drawing::sprites_Max] = {};
        constexpr Layers(int number = 1) : number(number) {}
        constexpr Layers(std::initializer_list<Word> all) : number(0) {
            for (const Word word : all) words[number++] = word.text;
        }
    };
    enum class Join : std::uint8_t { none, row, column, sides, nine };

    // A table of colours for the sprites from `at` on. Its rows follow the ids from the first of their group, each
    // for `each` ids, and begin again where they end: so one table serves all forms of a thing.
    struct Tints {
        const void* table = nullptr;
        const Color* (*row)(const void* table, int place) = nullptr;
        int number = 0, at = 0, each = 1;
        constexpr Tints() = default;
        template <std::size_t Rows, std::size_t Number>
        constexpr Tints(const Color (&all)[Rows][Number], int at = 0, int each = 1)
            : table(&all), row(row_of<Rows, Number>), number(Number), at(at), each(each) {}
        template <std::size_t Rows>
        constexpr Tints(const Color (&all)[Rows], int at = 0, int each = 1)
            : table(&all), row(one_of<Rows>), number(1), at(at), each(each) {}

    private:
        template <std::size_t Rows, std::size_t Number>
        static const Color* row_of(const void* all, int place) {
            return (*static_cast<const Color(*)[Rows][Number]>(all))[place % Rows];
        }
        template <std::size_t Rows>
        static const Color* one_of(const void* all, int place) {
            return *static_cast<const Color(*)[Rows]>(all) + place % Rows;
        }
    };

    struct Frames {
        int states = 0;      // so many, a frame for each
        int animation = -1;  // or a type of Block__Animation,
        bool on = false;     // which may run only while the tile is on, and else shows the bare name
        int first = 0, last = Block__Drawing::sprites_Max - 1;  // the sprites that take the frame
    };

    Kinds of;
    Word name;
    Layers layers;
    Join join = Join::none;
    bool (*joins)(int own, int other) = nullptr;  // none: only its own kind continues it
    Tints tints[3];
    Frames frames;
    Painter then = nullptr;  // what a row can't say; b.t.place is the id's place in its group
};

void Painted(Block__Drawing&);                // by the row of its kind
void Painted(Block__Drawing&, const Paint&);  // for a painter that chooses among rows
