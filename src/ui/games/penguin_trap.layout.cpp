/*
 * Builds the objects of the penguin game once and then draws them from the state of the game.
 * Refresh() works out each height, tilt and fade anew from phase, clock, moved, the tray and the
 * spin, and keeps no progress of its own. To change an animation, change those values or the
 * formulas here.
 */
#include "ui/games/penguin_trap.h"
#include "core/palette.h"
#include "core/screen_fit.h"
#include "engine/curve.h"
#include "ui/kit/side.h"

#define TRAP "UI_Gameplay_Penguin_Trap_"

namespace {

using Self = UI__Gameplay__Penguin_Trap;

constexpr struct { int water, per_Line, in_Hole, frame, figure, wheel; } depth{5, 10, 65, 120, 130, 140};
constexpr float sink = 5, travel = 15, shadow_Alpha = 0.3f, feet = -4;
constexpr float hatch_Step = 0.05f, eyes_Open = 6, eyes_Shut = 0.05f;

// The clamp also takes the negative times of cubes that are still waiting to rise, which give 0.
float share(float time, float length) { return std::clamp(time / length, 0.f, 1.f); }

// Seen for the first half, fading in the second.
float going(float share) {
    static const Curve curve{{0, 1}, {0.5f, 1}, {1, 0}};
    return curve.at(share);
}

// At strength 0.4 a cube has sunk by 3.
float height_of(const Ice_Tray::Cube& cube) { return -sink * (1 - cube.hp); }

}  // namespace

void Self::Build() {
    platform = object(obj, {.x = sided(16), .y = 2});
    sprite(platform, TRAP "Platform_Back", {.y = -5, .depth = depth.water});
    sprite(platform, TRAP "Platform_Front", {.y = -5, .depth = depth.frame});
    for (int i = 0; i < Ice_Tray::number; ++i) {
        const auto [x, y] = Ice_Tray::Place(i);
        const int line = depth.per_Line * (Ice_Tray::Line(i) + 1);
        Cube_View& view = cubes[i];
        view.obj = object(platform, {.x = x, .y = y});
        collider(view.obj, {Ice_Tray::pitch.x, 2 * Ice_Tray::pitch.y});
        view.ice = sprite(view.obj, TRAP "Ice_Cube_White", {.depth = line});
        // A child of the ice, so it moves and tilts along. Every second one is mirrored for
        // variety.
        view.crack = sprite(view.ice.obj, TRAP "Crack_1", {.scale = {i % 2 ? -1.f : 1, 1}, .depth = line + 1});
    }
    shadow = sprite(platform, TRAP "Dinosaur_Shadow", {.depth = depth.in_Hole});
    // With the pivot at the bottom its height is that of its feet.
    figure = sprite(platform, TRAP "Dinosaur_Main_Idle_1", {.pivot = Pivot::bottom});
    shell = sprite(platform, TRAP "Dinosaur_Piece_1", {.y = 10, .depth = depth.figure + 1});

    // Counted from the edges of the screen: 22.5 in from the side and 24 up from the bottom.
    const float x = sided(22.5f - _Screen._anchor.width_Half), y = 24 - _Screen._anchor.height_Half;
    wheel = sprite(obj, TRAP "Wheel", {.x = x, .y = y, .depth = depth.wheel}).obj;
    collider(wheel, {40, 40});
    // The hand is an object of its own because it alone turns; the wheel stays still.
    hand = sprite(wheel, TRAP "Hand", {.depth = depth.wheel + 1}).obj;
    reset = Reset_Button::Build(obj, _Palette._orange.b._3, rgb(0xFF2610));
}

void Self::Refresh() const {
    for (int i = 0; i < Ice_Tray::number; ++i) Refresh__Cube(i);
    Refresh__Figure();
    hand.angle(spin.angle);
}

void Self::Refresh__Cube(int I) const {
    const Ice_Tray::Cube& cube = tray.cubes[I];
    const auto& [root, ice, crack] = cubes[I];
    const float done = share(moved[I], move_Time);
    float y = height_of(cube), alpha = 1;
    if (!cube.exist) {
        // Halfway through the drop a cube is 7.5 lower and still fully visible; it fades over the
        // second half.
        y -= travel * done;
        alpha = going(done);
    } else if (phase == start) {
        // The reverse: it comes up from 15 below and is opaque by half the way. While its delay
        // lasts alpha is 0, which switches it off below.
        y -= travel * (1 - done);
        alpha = std::min(2 * done, 1.f);
    }
    root.active(alpha > 0);
    ice.name(cube.type == cube.white ? TRAP "Ice_Cube_White" : TRAP "Ice_Cube_Blue");
    ice.obj.at({0, y});
    ice.obj.angle(cube.angle);
    ice.alpha(alpha);
    // The heavier crack shows from 0.6 downwards. At full strength the name does not matter, as
    // the next line hides it.
    crack.name(cube.hp > 0.6f ? TRAP "Crack_1" : TRAP "Crack_2");
    crack.alpha(cube.hp < 1 ? alpha : 0);
}

void Self::Refresh__Figure() const {
    const auto show = [&](const char* name, float y, float alpha, float shade) {
        // The figure stands on the middle cube and sinks with it. In the end it no longer does,
        // though the shadow still lies at the height of that cube.
        const float ground = height_of(tray.cubes[Ice_Tray::middle]);
        figure.name(name);
        figure.obj.at({0, feet + (phase == end ? 0 : ground) + y});
        figure.alpha(alpha);
        shadow.obj.at({0, ground - 2});
        shadow.alpha(shade * shadow_Alpha);
    };
    // In the start it appears with the falling egg, in the end it goes once the fall is over, and
    // in ready it is not there.
    const bool there = phase == start ? clock >= opening.egg_Falls : phase == end ? clock < ending.gone : phase == stay;
    const bool hatches = phase == start && clock >= opening.egg_Lands;
    figure.obj.active(there);
    // From the moment it falls it is drawn within the hole.
    figure.depth(phase == end && clock >= ending.falls ? depth.in_Hole : depth.figure);
    shadow.obj.active(there);
    shell.obj.active(hatches);

    if (hatches) {
        constexpr const char* pieces[] = {TRAP "Dinosaur_Piece_1", TRAP "Dinosaur_Piece_2", TRAP "Dinosaur_Piece_3",
                                          TRAP "Dinosaur_Piece_4"};
        // At 1.33 seconds 0.08 have passed, which makes step 1. The cap keeps a late frame within
        // the four pieces.
        const int step = std::min<int>((clock - opening.egg_Lands) / hatch_Step, 3);
        show(step < 2 ? TRAP "Dinosaur_Main_Egg_2" : TRAP "Dinosaur_Main_Idle_1", 0, 1, 1);
        shell.name(pieces[step]);
        // The steps give 1, 1, 0.75 and 0.5.
        shell.alpha(std::min(1.25f - step / 4.f, 1.f));
    } else if (phase == start) {
        // At 1 second it is half down: 40 high and already opaque, with the shadow at half its
        // strength.
        const float fallen = share(clock - opening.egg_Falls, opening.egg_Lands - opening.egg_Falls);
        show(TRAP "Dinosaur_Main_Egg_1", 80 * (1 - fallen), std::min(2 * fallen, 1.f), fallen);
    } else if (phase == end) {
        const bool flaps = clock >= ending.flaps && clock < ending.tired;
        // The wings are up for the first 0.1 seconds of each beat, in time with the sound in
        // Sounds().
        const bool up = flaps && std::fmod(clock - ending.flaps, beat_Time) < beat_Time / 2;
        // At 2.15 seconds it is half down, at -19, and only then begins to fade. The shadow is
        // gone long before, 0.25 seconds into the end.
        const float fallen = share(clock - ending.falls, ending.gone - ending.falls);
        show(up ? TRAP "Dinosaur_Main_End_2" : TRAP "Dinosaur_Main_End_1", std::lerp(2.f, -40.f, fallen), going(fallen),
             1 - share(clock, move_Time));
    } else {
        // The eyes are shut for the last 0.05 seconds of each 6.05, counted from the start of the
        // phase.
        const bool blinks = std::fmod(clock, eyes_Open + eyes_Shut) >= eyes_Open;
        show(blinks ? TRAP "Dinosaur_Main_Idle_2" : TRAP "Dinosaur_Main_Idle_1", 0, 1, 1);
    }
}
