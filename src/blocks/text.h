#pragma once
#include "blocks/kinds.h"
#include "world/tiles/ids.h"

// A sign with a letter that the player typed, told by its id. The letter itself stands in the world's cell.
struct Text_Sign {
    enum Turn { upright, mirrored, upside_Down, left, right };  // the quarter turns are the catalogue's
    enum Type { standard, bold, outline };
    bool chinese;
    Turn turn;
    Type type;
    int color;  // of 84; outlined letters are black (0) or white
    int size;   // 0 to 3

    static constexpr auto& all = _Tile::id.text.string_;
    static constexpr Text_Sign of(int id) {
        constexpr int colors = count_of<decltype(all.common.standard.bold)> / 4;
        const auto [font, turn, style, size] = digits<5, count_of<String_Styles_> / 4, 4>(place_in(all, id));
        return {font == 1, static_cast<Turn>(turn), static_cast<Type>(style / colors), style % colors, size};
    }

    // What a menu shows of it: a letter that can be seen to be turned.
    constexpr const char* sample() const {
        constexpr const char* letters[2][5] = {{"A", "B", "A", "A", "A"}, {"中", "反", "倒", "左", "右"}};
        return letters[chinese][turn];
    }
    constexpr Vec2 scale(float by) const {
        return {turn == mirrored || turn == upside_Down ? -by : by, turn == upside_Down ? -by : by};
    }
};
