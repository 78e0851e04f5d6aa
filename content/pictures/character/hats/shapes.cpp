/*
 * Turns drawn text, lists of widths and thick lines into shapes, and wraps shapes in pieces that
 * say where and how they lie on a head. A shape is a list of strings in which a dot is empty. The
 * functions work on values and hand back their own result, so designs don't share data. A maker
 * sets mount and place, chained methods then adjust that piece, and designs are joined in drawing
 * order.
 */
#include <algorithm>
#include <cmath>

#include "content/pictures/character/hats/hat.h"
#include "content/pictures/character/skull.h"

namespace hats {

// Leading spaces and line breaks are skipped, so the text may be indented, but a blank row or
// margin must be drawn with dots. On the last row end is npos: substr stops with the text, and the
// next search ends the loop.
Shape whole(std::string_view rows) {
    Shape shape;
    for (auto start = rows.find_first_not_of(" \n"); start != rows.npos;) {
        const auto end = rows.find('\n', start);
        shape.emplace_back(rows.substr(start, end - start));
        start = rows.find_first_not_of(" \n", end);
    }
    return shape;
}

// ..Y becomes ..YY.., so the middle column is doubled and the width is even.
Shape half(std::string_view rows) {
    Shape shape = whole(rows);
    for (std::string& row : shape) row += std::string(row.rbegin(), row.rend());
    return shape;
}

// Widths 1 and 3 give ..11.. and 111111. The list needs at least one entry, or max has nothing to
// return.
Shape lathe(char mark, const Widths& widths) {
    const int widest = std::ranges::max(widths);
    Shape shape;
    for (int width : widths) {
        const std::string air(widest - width, '.');
        shape.push_back(air + std::string(2 * width, mark) + air);
    }
    return shape;
}

// Either end may be empty: {7, 8}, a waist of 8 rows and {8, 6} make 12 rows.
Shape barrel(char mark, Widths top, int waist, int rows, const Widths& bottom) {
    top.resize(top.size() + rows, waist);
    top.insert(top.end(), bottom.begin(), bottom.end());
    return lathe(mark, top);
}

Shape bar(char mark, int width, int height) { return Shape(height, std::string(width, mark)); }

Shape dyed(Shape shape, char from, char to) {
    for (std::string& row : shape) std::ranges::replace(row, from, to);
    return shape;
}

Shape stroke(char mark, std::initializer_list<Knot> knots) {
    Shape shape(skull::canvas, std::string(skull::canvas, '.'));
    // Marks pixels whose centre lies within the radius. At 10, 10 with radius 1.5 it tries cells 8
    // to 11 and marks the block 9 to 10; the clamp cuts off what leaves the canvas.
    const auto dab = [&](float x, float y, float radius) {
        const auto cell = [](float place) { return std::clamp(static_cast<int>(place), 0, ground); };
        for (int j = cell(y - radius); j <= cell(y + radius); ++j)
            for (int i = cell(x - radius); i <= cell(x + radius); ++i) {
                const float dx = i + 0.5f - x, dy = j + 0.5f - y;
                if (dx * dx + dy * dy <= radius * radius) shape[j][i] = mark;
            }
    };
    for (const Knot* from = knots.begin(); from != knots.end(); ++from) {
        // The last knot is paired with itself, which gives one dab. Without it the line would stop
        // short, since share never reaches 1.
        const Knot* to = std::min(from + 1, knots.end() - 1);
        // Dabs lie less than half a pixel apart, so the line has no gaps.
        const int steps = 1 + static_cast<int>(2 * std::hypot(to->x - from->x, to->row - from->row));
        for (int step = 0; step < steps; ++step) {
            const float share = static_cast<float>(step) / steps;
            dab(skull::middle + std::lerp(from->x, to->x, share), std::lerp(from->row, to->row, share),
                std::lerp(from->radius, to->radius, share));
        }
    }
    return shape;
}

// Rows and columns are matched from the top left, so under must be at least as large as over.
Shape operator+(Shape under, const Shape& over) {
    for (std::size_t y = 0; y < over.size(); ++y)
        for (std::size_t x = 0; x < over[y].size(); ++x)
            if (over[y][x] != '.') under[y][x] = over[y][x];
    return under;
}

// The chained methods need a temporary, as a maker returns it. joined, flat and painted set the
// same field, so the last one called wins.
Piece Piece::side(Shape profile, int shift) && {
    side_Shape = std::move(profile);
    side_Shift = shift;
    return std::move(*this);
}

Piece Piece::back(Shape rear) && {
    back_Shape = std::move(rear);
    return std::move(*this);
}

Piece Piece::joined() && {
    edge = Edge::joined;
    return std::move(*this);
}

Piece Piece::flat() && {
    edge = Edge::none;
    return std::move(*this);
}

Piece Piece::painted() && {
    edge = Edge::painted;
    return std::move(*this);
}

Piece crown(int foot, Shape shape) { return {Piece::Mount::crown, foot, std::move(shape)}; }
Piece extra(float x, float z, int foot, Shape shape) { return {Piece::Mount::extra, foot, std::move(shape), x, z}; }
Piece pair(float x, float z, int foot, Shape left) { return {Piece::Mount::pair, foot, std::move(left), x, z}; }
Piece face(int foot, Shape shape) { return Piece{Piece::Mount::face, foot, std::move(shape)}.painted(); }
Piece stripe(int foot, Shape tile) { return Piece{Piece::Mount::stripe, foot, std::move(tile)}.painted(); }
Piece curl() { return {Piece::Mount::curl}; }

Design operator+(Design first, const Design& second) {
    first.insert(first.end(), second.begin(), second.end());
    return first;
}

// The length shows only in profile: 4 gives rows of 7 and 9 marks and a shift of 1, 6 gives 9 and
// 11 and a shift of 2.
Piece peak(char mark, int length) {
    const Shape profile{std::string(length + 3, mark) + "..", std::string(length + 5, mark)};
    return extra(0, 10, 18, lathe(mark, {10, 11})).side(profile, length / 2 - 1);
}

Piece open_Face() { return face(30, barrel('_', {7, 8}, 9, 8, {8, 6})); }

Piece animal_Head() { return crown(31, barrel('1', {5, 8, 10, 11, 11, 12, 12, 12}, 13, 8, {12, 11, 10, 7})); }

Piece animal_Eyes(int foot) {
    return face(foot, half(R"(
        .HH....
        H#HH...
        HHHH...
        .HH....)"));
}

}  // namespace hats
