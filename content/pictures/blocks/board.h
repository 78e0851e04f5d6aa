#pragma once
#include "content/pictures/blocks/pattern.h"

// A piece of a board on a wall: framed where its name says that a side is free, with a ledge along its foot.
struct Board {
    char face, frame, shade, edge;
    const char *writing, *on_ledge;  // the ledge's things lie in its right corner
};

inline Picture board_piece(std::string_view whole, const Board& board) {
    const Name_Words name{whole};
    const auto free = [&](std::string_view side) { return name.has("_Single") || name.has(side); };
    const bool top = free("_Top"), bottom = free("_Bottom"), left = free("_Left"), right = free("_Right");
    Marks made = pattern([&](int x, int y) {
        if ((top && y == 0) || (bottom && y == 15) || (left && x == 0) || (right && x == 15)) return board.edge;
        if (bottom && y == 14) return board.shade;
        if ((top && y == 1) || (bottom && y == 13) || (left && x == 1) || (right && x == 14)) return board.frame;
        return board.face;
    });
    if (top && left) made.draw(Marks(board.writing), 3, 3);
    if (bottom && right) made.draw(Marks(board.on_ledge), 5, 11);
    return made.cut(marks::all, name.has("_Green") ? rgb(0x2F7A58) : rgb(0x3C4048));
}
