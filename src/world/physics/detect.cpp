/*
 * Measures where a body's edges lie in the grid and copies the cells around it, so that later
 * steps read the copy and not the world. Init first sorts the kinds of tiles into a table of
 * traits. _Set then splits each edge into a cell and a remainder, fills the block of cells column
 * by column and gathers their traits, by which callers can skip a search early.
 */
#include <cmath>

#include "core/manager.h"
#include "world/grid/manager.h"
#include "world/grid/term.h"
#include "world/physics/manager.h"
#include "world/tiles/ids.h"

using Detect = Physics__Detect;
static std::uint8_t traits[_Tile::id.number];  // by kind of tile

static bool carries(int id) { return in(_Tile::id.factory.conveyor, id) || in(_Tile::id.factory.wheel.tank, id); }

// The first test that holds decides, so a kind has at most one trait. Until this has run the table
// is all 0, and no liquid or belt would be found.
void Physics__Manager::Init() {
    for (int id = 0; id < _Tile::id.number; ++id)
        traits[id] = Tile__Term::Interact__Water(id)       ? Detect::water
                     : Tile__Term::Interact__Waterfall(id) ? Detect::waterfall
                     : Tile__Term::Interact__Lava(id)      ? Detect::lava
                     : carries(id)                         ? Detect::conveyor
                                                           : Detect::Trait{};
}

namespace {

struct Edge {
    int cell;
    float in;  // the cell, 0 on its left or lower line
    // The cast cuts towards 0, so a negative place needs one step down: with tiles of 16, -5 gives
    // cell 0, then -1, and in is 11.
    explicit Edge(float at) {
        constexpr float size = _Tile::pixel_Size;
        cell = static_cast<int>(at / size);
        if (cell * size > at) --cell;
        in = at - cell * size;
        // Just below a line the subtraction can round up to a full size. Moving on to the next
        // cell keeps in below size.
        if (in == size) {
            ++cell;
            in = 0;
        }  // a hair below the line
    }
    int lower() const { return in == 0 ? cell - 1 : cell; }  // on a line, the one below or to the left
};

void look(Physics_Cell& cell, int x, int x_Loop, int y) {
    // x stays unwrapped so that neighbours keep counting on across the seam of the world; x_Loop
    // is for looking things up.
    cell.x = x;
    cell.x_Loop = x_Loop;
    cell.y = y;
    cell.traits = 0;
    const Tile__Manager& world = *mag->tile;
    if (!world.Inside__Y(y)) {
        // Above and below the world is solid but holds no tiles, so it stops a body without any
        // trait.
        cell.colliders = Collider_Terms::_collider.solid;
        std::fill(std::begin(cell.id), std::end(cell.id), std::uint16_t{0});
        return;
    }
    cell.colliders = world.colliders(x_Loop, y);
    const Tile__Manager::Tile* layers = &world.tiles(x_Loop, y, 0);
    for (std::size_t d = 0; d < std::size(cell.id); ++d) {
        cell.id[d] = layers[d].kind;
        cell.traits |= traits[layers[d].kind];
    }
}

}

void Detect::_Set(Physics_Body& Phy, int Timing, Vec2 Pos) {
    const auto& box = Phy.collider;
    auto& m = Phy.margin[Timing];
    m.top = Pos.y + box.top;
    m.bottom = Pos.y + box.bottom;
    m.left = Pos.x + box.left;
    m.right = Pos.x + box.right;
    m.middle_X = Pos.x + box.pivot.x;
    m.middle_Y = Pos.y + box.pivot.y;

    const Edge top(m.top), bottom(m.bottom), left(m.left), right(m.right), middle(m.middle_X);
    constexpr float size = _Tile::pixel_Size;
    m.remain = {.top = top.in,
                .bottom = bottom.in,
                .left = left.in,
                .right = right.in,
                .middle_X = middle.in,
                .middle_X_Opposite = size - middle.in,
                .middle_Y = Edge(m.middle_Y).in,
                .left_Opposite = left.in == 0 ? 0 : size - left.in,
                .right_Opposite = size - right.in};

    // One cell for each that the box is long, and the one at its far end, which may be the same as the last.
    Physics_Around& around = Phy.tiles[Timing];
    // A box two tiles wide has wide 3. With its left inside cell 5 it takes 5, 6, 7 and again 7;
    // with its left on the line of 5 it takes 4, 5, 6 and 7.
    const int x0 = left.lower(), y0 = bottom.lower(), wide = box.tile_Size.width + 1, high = box.tile_Size.height + 1;
    // Collider__Set holds tile_Size to most - 2, so the last index, tile_Size + 1, still fits.
    constexpr int most = Physics_Around::most;
    around.traits = 0;
    for (int i = 0; i <= wide; ++i) {
        Physics_Cell* column = around.cells + i * most;
        const int x = i < wide ? x0 + i : right.cell;
        if (i == wide && x == column[-most].x) {
            std::copy(column - most, column - most + high + 1, column);
            continue;
        }
        const int x_Loop = mag->tile->Loop(x);
        for (int j = 0; j <= high; ++j) {
            const int y = j < high ? y0 + j : top.cell;
            if (j == high && y == column[j - 1].y) column[j] = column[j - 1];
            else look(column[j], x, x_Loop, y);
            around.traits |= column[j].traits;
        }
    }
    const auto within = [](int i, int last) { return static_cast<std::uint8_t>(std::clamp(i, 0, last)); };
    around.wide = static_cast<std::uint8_t>(wide + 1);
    around.high = static_cast<std::uint8_t>(high + 1);
    // Places within the block, not in the world. The clamp keeps them inside it even if the box is
    // larger than its tile_Size tells.
    around.middle = within(middle.cell - x0, wide);
    around.feet = within(bottom.cell - y0, high);
    around.neck = within(top.lower() - y0, high);
}
