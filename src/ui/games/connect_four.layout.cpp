/*
 * Builds what is seen of the rack and keeps it in step with the game's data. Build picks one of
 * three looks by the tile and makes a disc and a flash for every cell beforehand, unseen. Refresh
 * then only shows, hides and colours them by what `rack` holds, while Disc makes the separate
 * discs that are carried or fall.
 */
#include "ui/games/connect_four.h"
#include "core/palette.h"
#include "world/tiles/ids.h"

namespace {

using Self = UI__Gameplay__Connect_Four;
using P = struct _Palette;

// Each from light to dark.
struct Rack_Look {
    Color rack[4], discs[2][4];
};
// clang-format off
constexpr Rack_Look looks[] = {
    {{P::_blue.b._2, P::_blue.b._3, P::_blue.b._4, P::_blue.b._5},
     {{P::_red._1, P::_red._2, P::_red._3, P::_red._4}, {P::white, P::_yellow._1, rgb(0xFFD900), P::_yellow._4}}},
    {{P::_red._2_25, P::_red._3, P::_red._4, P::_red._5},
     {{P::_blue.a._1, P::_blue.a._1_5, P::_blue.a._3, P::_blue.a._4},
      {P::white, P::_yellow._1, rgb(0xFFD900), P::_yellow._4}}},
    {{P::_brown.b._1_25, P::_brown.b._2, P::_brown.b._3, P::_brown.b._4},
     {{P::_red._1, P::_red._2, P::_red._3, P::_red._4}, {P::white, P::white, P::_grey._15, P::_grey._40}}},
};
// clang-format on

constexpr const char* disc_Name = "UI_Gameplay_Connect_Four_Piece";

}  // namespace

void Self::Build(int I) {
    constexpr auto& tile = _Tile::id.shop.table_Game.connect_Four;
    // Any other tile gets the first look, the blue one.
    look = I == tile.red ? 1 : I == tile.brown ? 2 : 0;
    const Rack_Look& colors = looks[look];
    // The layers go from back to front: inside, lights, discs, rack, flashes, carried discs. So a
    // disc falls behind the front of the rack but is carried before it.
    sprite(obj, "UI_Gameplay_Connect_Four_Inside", {.y = -11, .depth = depth.light - 1});
    tinted(obj, "UI_Gameplay_Connect_Four_Rack", colors.rack, {.y = -12, .depth = depth.rack});
    for (int i = 0; i < Rack::columns; ++i) {
        const Look light{.x = Rack::Place({i, 0}).x, .y = 3, .depth = depth.light, .hidden = true};
        lights[i] = sprite(obj, "UI_Gameplay_Connect_Four_Light", light).obj;
        for (int j = 0; j < Rack::rows; ++j) {
            const auto [x, y] = Rack::Place({i, j});
            // The colour is a placeholder, as Refresh sets the right one before it shows the disc.
            cells[i][j] = {
                tinted(obj, disc_Name, colors.discs[0], {.x = x, .y = y, .depth = depth.in_Rack, .hidden = true}),
                sprite(obj, "UI_Gameplay_Connect_Four_Flash", {.x = x, .y = y, .depth = depth.flash, .alpha = 0})};
        }
    }
    for (const int type : {0, 1}) {
        // Colour 0 lies on the left, colour 1 on the right.
        const Look pile{.x = type ? 86.f : -86.f, .y = -34, .depth = depth.rack};
        piles[type] = tinted(obj, "UI_Gameplay_Connect_Four_Pile", colors.discs[type], pile).obj;
        collider(piles[type], {42, 52});
    }
    reset = Reset_Button::Build(obj, P::_blue.b._3, P::red);
}

Tinted Self::Disc(int Type, int Depth) const {
    return tinted(obj, disc_Name, looks[look].discs[Type], {.depth = Depth});
}

// A cell that is only reserved stays hidden, because its disc is still drawn by the falling one.
// Strength and flash go back to rest too, so a flash must be lit after this call.
void Self::Refresh(Spot At) {
    const auto& [disc, flash] = cells[At.x][At.y];
    disc.obj.active(rack[At].state == Rack::Slot::piece);
    disc.colors(looks[look].discs[rack[At].type]);
    disc.alpha(1);
    flash.alpha(0);
}
