/*
 * Finds the slot for a released piece and the lines that run through a given one, leaving the
 * slots as they are.
 */
#include "ui/games/rack.h"

bool Rack::Term__Over(int Column, Vec2 At) { return At.y >= 35 && std::abs(At.x - Place({Column, 0}).x) <= 8; }

std::optional<Spot> Rack::Target(Vec2 Released_At) const {
    // At x = -40 a piece is over columns 0 and 1; the left one wins unless it is full.
    for (int i = 0; i < columns; ++i)
        for (int j = 0; j < rows && Term__Over(i, Released_At); ++j)
            if (slots[i][j].state == Slot::empty) return Spot{i, j};
    return std::nullopt;
}

std::vector<Spot> Rack::Lines(Spot Through) const {
    const auto same = [&](Spot at) {
        const bool inside = at.x >= 0 && at.x < columns && at.y >= 0 && at.y < rows;
        return inside && (*this)[at].state == Slot::piece && (*this)[at].type == (*this)[Through].type;
    };
    std::vector<Spot> all;
    for (const Spot way : {Spot{1, 0}, {0, 1}, {1, -1}, {1, 1}}) {
        std::vector<Spot> line{Through};
        for (const int side : {-1, 1})
            for (int k = side; same({Through.x + k * way.x, Through.y + k * way.y}); k += side)
                line.push_back({Through.x + k * way.x, Through.y + k * way.y});
        // `Through` is in each line, so it appears once for every line that is long enough.
        if (std::ssize(line) >= chain) all.insert(all.end(), line.begin(), line.end());
    }
    return all;
}
