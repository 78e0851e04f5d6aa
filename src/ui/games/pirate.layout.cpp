/*
 * Creates the screen objects once in `Build` and lays the game's state over them in `Refresh`,
 * which reads phase, step, timers and holes but changes none of them. Each hole gets a hilt and,
 * unless its sword points straight at the player, a blade. The offsets in `Barrel::places` also
 * choose the picture names, so a changed offset needs a picture of the matching length.
 */
#include "ui/games/pirate.h"
#include "core/palette.h"
#include "engine/curve.h"
#include "world/tiles/ids.h"

namespace {

using Self = UI__Gameplay__Pop_Up_Pirate;
using P = struct _Palette;

// Higher lies in front. The seated figure sits between the two halves of the barrel, and even the
// nearest hilt (45 + 10) stays behind the figure once he is outside.
constexpr struct {
    int back, seated, front, pile, blade, hilt, outside, carried;
} depth{10, 20, 30, 35, 40, 45, 70, 80};
constexpr float barrel_Y = -19;
constexpr Vec2 pile_Places[Barrel::sword_Types] = {{-86, 14}, {-86, -33}, {86, 14}, {86, -33}};

// Indexes `pose_Names` and `poses`, so the order must match the names below.
enum Pose { resting, flinching, gasping, whole };
constexpr const char* pose_Names[] = {"_Front", "_End_1", "_End_2", "_Full"};

// clang-format off
constexpr Color woods[2][7] = {
    {P::skin, P::_brown.b._1, P::_brown.b._2, P::_brown.b._3, P::_brown.b._4, P::_brown.b._5, P::_brown.b._6},
    {P::_brown.a._0, P::_brown.a._1, P::_brown.a._2, P::_brown.a._3, P::_brown.a._4, P::_brown.a._5, P::_brown.a._6},
};

// From dark to light: seen from the side, and turned half towards the player.
constexpr Color hilts[Barrel::sword_Types][2][3] = {
    {{P::_red._3_75, P::red, P::_red._2}, {P::_red._3_75, P::_red._3, P::_red._2_25}},
    {{P::_blue.b._4_25, P::_blue.b._3_25, P::_blue.b._2_25}, {P::_blue.b._4_25, P::_blue.b._3_25, P::_blue.b._2_5}},
    {{P::_green.b._4_75, P::_green.b._3_5, P::_green.b._2_75}, {P::_green.b._4_75, P::_green.b._3_75, P::_green.b._3}},
    {{P::_orange.b._2_5, P::_yellow._3, P::_yellow._1_75}, {P::_orange.b._2_5, P::_yellow._3_25, P::_yellow._2_25}},
};
// clang-format on

// The more a sword points at the player, the shorter it looks.
int seen_length(int hole) { return std::lround(std::abs(Barrel::places[hole].offset.x)); }
// Chooses the second set of `hilts`: a length of 12 is half turned, while 18 and a sword pointing
// straight at the player (0) use the first set.
bool half_turned(int hole) { return seen_length(hole) > 0 && seen_length(hole) <= 15; }

}  // namespace

void Self::Build(int I) {
    const std::string root = "UI_Gameplay_Pop_Up_Pirate";
    const bool zombie = I == _Tile::id.shop.table_Game.pop_Up_Pirate.zombie;
    tinted(obj, root + "_Hogshead_Back", woods[zombie], {.y = barrel_Y, .depth = depth.back});
    tinted(obj, root + "_Hogshead_Front", woods[zombie], {.y = barrel_Y, .depth = depth.front});
    for (int pose = resting; pose <= whole; ++pose)
        poses[pose] = picture_id(root + (zombie ? "_Character_Zombie" : "_Character_Skeleton") + pose_Names[pose]);
    character = sprite(obj, root + (zombie ? "_Character_Zombie_Full" : "_Character_Skeleton_Full"));
    collider(character.obj, {40, 50});

    for (int type = 0; type < Barrel::sword_Types; ++type) {
        const auto [x, y] = pile_Places[type];
        piles[type] = tinted(obj, root + "_Pile", hilts[type][0], {.x = x, .y = y, .depth = depth.pile});
        collider(piles[type].obj, {40, 45});
    }
    for (int i = 0; i < Barrel::hole_Number; ++i) {
        const auto [x, y] = Barrel::places[i].at;
        const std::string length = '_' + std::to_string(seen_length(i));
        // The shorter a sword looks, the further in front its hilt lies: length 20 adds 0, 12 adds
        // 4 and 0 adds 10.
        const int nearer = (20 - seen_length(i)) / 2;
        const Pivot hilt_Pivot = seen_length(i) ? Pivot::left : Pivot::center;
        Hole_View& view = hole_Views[i];
        // The outer object stays at the hole and mirrors everything on the left side; the inner
        // one, kept as `pivot`, slides. `Refresh` can therefore move it by a positive x on both
        // sides.
        view.pivot = object(object(obj, {.x = x, .y = y, .scale = {x < 0 ? -1.f : 1, 1}}));
        view.hilt = tinted(view.pivot, root + "_Hilt" + length, hilts[0][0],
                           {.x = seen_length(i) ? -1.f : 0, .depth = depth.hilt + nearer, .pivot = hilt_Pivot});
        // Leaves `blade` empty, which `Refresh` tests for.
        if (!seen_length(i)) continue;
        view.blade = sprite(view.pivot, root + "_Blade" + length,
                            {.depth = depth.blade, .pivot = Pivot::right, .draw = Draw::filled});
        view.blade.invert(true);
    }
    Refresh();
}

Tinted Self::Sword(int Type) const {
    return tinted(obj, "UI_Gameplay_Pop_Up_Pirate_Sword", hilts[Type][0], {.depth = depth.carried});
}

void Self::Refresh() const {
    for (const Tinted& pile : piles) {
        pile.obj.active(piles_Alpha > 0);
        pile.alpha(piles_Alpha);
    }
    for (int i = 0; i < Barrel::hole_Number; ++i) {
        const Barrel::Hole& hole = barrel.holes[i];
        const auto& [pivot, hilt, blade] = hole_Views[i];
        const Vec2 offset = Barrel::places[i].offset;
        pivot.active(hole.state != hole.empty);
        // With an offset of 18 and half the way left, the sword stands 9 units out, to the left if
        // its hole is mirrored.
        pivot.at(Vec2{std::abs(offset.x), offset.y} * hole.Way_Left());
        hilt.colors(hilts[hole.type][half_turned(i)]);
        hilt.alpha(hole.Alpha());
        // The blade shows only as much as is still outside. A sword without one shrinks instead,
        // from 4/3 of its size with the whole way left to its full size when in.
        if (blade) blade.amount(hole.Way_Left());
        else pivot.scale(Vec2{1, 1} * (1 + hole.Way_Left() / 3));
    }

    static const Curve hop{{0, 0}, {bounce_Time / 2, 5}, {bounce_Time, 0}};
    // Begins 5 above the seat, rises to 10 after 0.2 s and settles at 0 just as `start` ends.
    static const Curve settle{{0, 5}, {start_Time / 2, 10}, {start_Time, 0}};
    const auto show = [&](Pose pose, Vec2 at, float angle, int in_Depth) {
        character.picture(poses[pose]);
        character.obj.at(at);
        character.obj.angle(angle);
        character.depth(in_Depth);
    };
    character.obj.active(phase != to_End || step != away);
    // The branches that test only `step` belong to `to_End`, the one phase left by then, and rely
    // on the order of `Step`. The height is added to the seat during the rise but used as it is in
    // the fall.
    if (phase == stay) show(resting, plug, 0, depth.seated);
    else if (phase == start) show(whole, plug + Vec2{0, settle.at(timer)}, 0, depth.seated);
    else if (phase == end) show(whole, figure.at, figure.angle, depth.outside);
    else if (step <= gasp) show(step == flinch ? flinching : gasping, plug, 0, depth.seated);
    else if (step <= away) show(whole, plug + Vec2{0, figure.at.y}, 0, depth.seated);
    else if (step == fall) show(whole, {landing.at.x, figure.at.y}, 180, depth.outside);
    else {
        // Turns 105 degrees to either side: halfway through he is at 127.5 or 232.5, and he ends
        // on the angle that `end` goes on showing.
        const float angle = std::lerp(180.f, landing.Tilt(), timer / bounce_Time);
        show(whole, landing.at + Vec2{0, hop.at(timer)}, angle, depth.outside);
    }
}
