#include "net/guest/arrow.h"

#include <algorithm>
#include <cmath>
#include <numbers>

#include "core/main.h"
#include "core/palette.h"
#include "core/screen_fit.h"
#include "core/sprite_depth.h"
#include "core/state_terms.h"
#include "ui/hud/gameplay.h"
#include "ui/hud/hud.h"
#include "ui/kit/full_screen.h"
#include "world/tiles/tile.h"

using Self = Guest__Cursor;

static constexpr float inset = 2.75f, label_Offset = 4.5f;

static float degrees(Vec2 way) { return std::atan2(way.y, way.x) * 180 / std::numbers::pi_v<float>; }

void Self::Init(int Depth_Id) {
    const int toolbar = HUD::depth.over + _Sprite.depth.menu.tile.cursor;  // where its icons end
    const int depth = toolbar + 2 * Depth_Id;                              // of two in one place, one covers the other
    root = object(UI__Gameplay::root, {.hidden = true});
    arrow = sprite(root, "UI_Gameplay_Guest_Arrow", {.depth = depth});
    distance_Label = label(root, "", {.size = 5, .depth = depth, .outline = _Palette::black});
}

// The arrow goes round the edge at the pace at which the angle turns: worked out for the upper right, and mirrored.
void Self::Point(Vec2 Way) {
    const Vec2 corner{_Screen.width / 2.f, _Screen.height / 2.f}, most = corner - Vec2{inset, inset};
    const Vec2 side{Way.x < 0 ? -1.f : 1.f, Way.y < 0 ? -1.f : 1.f};
    const float quarter = corner.x + corner.y, angle = degrees({std::abs(Way.x), std::abs(Way.y)});
    const float along = quarter * angle / 90;
    root.active(Term__State__Gameplay(Main.state) && !live<Full_Screen>);  // not over a menu, a tool or a game
    root.at({std::min(quarter - along, most.x) * side.x, std::min(along, most.y) * side.y});
    arrow.obj.angle(degrees(Way));

    distance_Label.pivot(side.x > 0 ? Pivot::right : Pivot::left);
    distance_Label.obj.at({-label_Offset * side.x, 0});
    const int cells = static_cast<int>(std::hypot(Way.x, Way.y) / _Tile::pixel_Size);
    if (std::exchange(distance, cells) != cells) distance_Label.text(std::to_string(cells));
}
