#pragma once
#include <string>
#include <string_view>
#include <vector>

// Small grids of marks stand side by side on a sheet, each under its "Name:". Rows that end in | are the left half of
// a symmetric shape.
using Grid_Sheet = std::string_view;

struct Grid {
    std::vector<std::string> rows;

    Grid() = default;
    Grid(Grid_Sheet, std::string_view name);  // empty, if the sheet has none of that name
    explicit operator bool() const { return !rows.empty(); }

    int width() const { return rows.empty() ? 0 : static_cast<int>(rows[0].size()); }
    int height() const { return static_cast<int>(rows.size()); }
    char at(int x, int y) const { return x >= 0 && y >= 0 && x < width() && y < height() ? rows[y][x] : '.'; }
    Grid mirrored() const;

    // Every mark but the dots, with its place when the grid's corner lies at (left, top).
    void each(int left, int top, auto visit) const {
        for (int y = 0; y < height(); ++y)
            for (int x = 0; x < width(); ++x)
                if (rows[y][x] != '.') visit(left + x, top + y, rows[y][x]);
    }
};
