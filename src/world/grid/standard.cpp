/*
 * Keeps three tiled strips, clouds, soil and crust, in line with the window as it moves over the
 * world. Init builds them once, hidden and at their final width. Refresh compares the window with
 * the world's height and horizon, then hides a strip or has Show place it, so Init must have run
 * before.
 */
#include "world/grid/standard.h"

#include "core/manager.h"
#include "core/sprite_depth.h"
#include "player/manager.h"
#include "render/view/graphic_manager.h"
#include "world/grid/manager.h"

static constexpr int pixels = _Tile::pixel_Size;

// All four parts hang on one root, so moving it moves the strip. An upward body grows from the
// root's height; any other starts one cell lower and grows down.
static Tile__Standard::Strip Build(const std::string& name, const auto& depth, int width, bool up) {
    const Obj root = object(mag->tile->root, {.hidden = true});
    const auto part = [&](const char* which, int in, bool inside) {
        return sprite(root, name + which,
                      {.y = inside && !up ? -pixels : 0.f,
                       .width = width,
                       .height = pixels,
                       .depth = in,
                       .pivot = inside && up ? Pivot::bottom_left : Pivot::top_left,
                       .draw = Draw::tiled});
    };
    return {root, part("_Surface_Front", depth.front.surface, false), part("_Surface_Back", depth.back.surface, false),
            part("_Inside_Front", depth.front.inside, true), part("_Inside_Back", depth.back.inside, true)};
}

void Tile__Standard::Init() {
    auto& standard = mag->tile->standard;
    const int width = (mag->tile->_display_Size.width + Graphic__Manager::Tiles::offset.width) * pixels;
    standard.cloud = Build("Tile_Standard_Cloud", _Sprite.depth.cloud, width, true);
    standard.earth_Crust = Build("Tile_Standard_Earth_Crust", _Sprite.depth.earth_Crust, width, false);
    standard.soil = Build("Tile_Standard_Soil", _Sprite.depth.soil, width + 1, false);
}

// A strip's edge lies in row `row` of the window, its body so many rows behind it.
static void Show(const Tile__Standard::Strip& strip, int column, int row, int rows) {
    strip.root.active(true);
    strip.root.at(Spot(column, row).place());
    for (const Sprite body : {strip.inside_Front, strip.inside_Back}) {
        body.enabled(rows > 0);
        // Rows can be 0 or -1: then the edge is shown alone and the body keeps its last size.
        if (rows > 0) body.size(body.width(), rows * pixels);
    }
}

void Tile__Standard::Refresh() {
    const auto& world = mag->tile->_world_Size;
    const auto& standard = mag->tile->standard;
    const auto& window = mag->graphic->tiles;
    const auto& left = window.display.bottom_Left;
    const int bottom = window.world.bottom_Left.y, height = window.display.height;

    const int above = bottom + height - world.height;  // rows of the window over the world
    if (above < 0) standard.cloud.root.active(false);
    else {
        // Clouds repeat after two cells, so they go with the world in steps of two.
        const Spot player = mag->player->phy.position.tile;
        // With height 20 and player.y 7 these are 21 rows from one row lower, and the body is
        // rounded up to 22 to hold whole pairs.
        const int rows = above > height ? height + player.y % 2 : above;
        Show(standard.cloud, left.x - player.x % 2, left.y + height - rows, rows + rows % 2);
    }

    // A bottom of -5 gives 4; a bottom of 0 gives -1, which switches the body off.
    const int below = bottom > 0 ? 0 : std::min(-bottom - 1, height);  // rows of crust; in row -1 is its edge
    if (bottom > 0) standard.earth_Crust.root.active(false);
    else Show(standard.earth_Crust, left.x, left.y + below, below);

    if (world.horizon < bottom) standard.soil.root.active(false);
    else {
        // Rows up to the horizon, crust included: horizon 10 and bottom -5 give 14, and without
        // the 4 of crust 10 are left for the soil.
        const int rows = std::min(world.horizon - bottom - 1, height);
        Show(standard.soil, left.x, left.y + rows, rows - below);
    }
}
