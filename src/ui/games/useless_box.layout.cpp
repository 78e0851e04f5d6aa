/*
 * Builds the sprites of the box once and then sets them from the works. Build leaves the names of
 * notice, bulb and lever empty for Refresh to choose, and calls it at the end so that the first
 * picture is whole. Refresh keeps nothing of its own: the opening of the lid, from 0 to 1, places
 * lid, squirrel and lamp, and the shown arm follows two curves.
 */
#include "ui/games/useless_box.h"
#include "engine/between.h"
#include "engine/curve.h"

namespace {

using Self = UI__Gameplay__Useless_Box;
using Works = Useless_Works;

constexpr float lift = 39, thickness = 10, arm_X = 17;
constexpr float level = 22 / lift;  // from here on the top of the lid is out of sight

// The two shades of the lid's front, which turns to the light.
constexpr Color shut[] = {rgb(0xB28950), rgb(0x996C34)}, opened[] = {rgb(0xF5CD94), rgb(0xCEA972)};

const Curve hand_Y{{0, -7.5f}, {Works::arm_Raised, 7}, {Works::arm_Touch, -5}, {1, -14}};
const Curve elbow_Y{{0, -6.5f}, {Works::arm_Raised, 9}, {Works::arm_Touch, 6}, {1, 4}};

}  // namespace

void Self::Build() {
    const std::string name = "UI_Gameplay_Useless_Box";
    const Obj box = object(obj, {.y = 4});
    sprite(box, name + "_Body", {.depth = box_Depth.body, .pivot = Pivot::top});
    lid = Box_Lid::Build(box, name, shut, thickness);
    notice = sprite(lid.front.obj, "", {.y = thickness / 2, .depth = box_Depth.lid + 1});
    hinges = sprite(box, name + "_Hinges", {.y = 31, .depth = box_Depth.lid + 1}).obj;
    squirrel = sprite(box, name + "_Squirrel", {.depth = box_Depth.animal}).obj;
    arm = Box_Arm::Build(box, name + "_Arm", arm_X);
    // Glow and bulb hang from one bare object, so Refresh can move both together and still scale
    // the glow alone.
    light = object(box);
    glow = sprite(light, name + "_Glow", {.y = 5, .depth = box_Depth.light}).obj;
    bulb = sprite(light, "", {.depth = box_Depth.light + 1});
    lever = sprite(box, "", {.x = arm_X, .y = -20, .depth = box_Depth.lever});
    collider(lever.obj, {36, 32});
    Refresh();
}

void Self::Refresh() const {
    const float open = works.lid;
    lid.Show(lift * open, std::max(1 - open / level, 0.f));
    for (const int i : {0, 1}) lid.front.sprites[i].color(between(shut[i], opened[i], open));
    // level is about 0.56, so the second notice holds from there to 0.78, halfway to fully open.
    notice.name(open < level             ? "UI_Gameplay_Useless_Box_Notice_1"
                : open < (1 + level) / 2 ? "UI_Gameplay_Useless_Box_Notice_2"
                                         : "UI_Gameplay_Useless_Box_Notice_3");
    hinges.active(open == 0);
    squirrel.at({-19, std::lerp(-4.5f, 15.f, open)});

    const float out = works.shown_Arm;
    arm.Show(elbow_Y.at(out), hand_Y.at(out), out > Works::arm_Raised ? box_Depth.arm_Outside : box_Depth.arm_Inside);
    lever.name(works.switched ? "UI_Gameplay_Useless_Box_Switch_On" : "UI_Gameplay_Useless_Box_Switch_Off");

    constexpr float first_Glow = 0.35f;
    const float left = works.fading ? 1 - works.fade_Timer / Works::fade_Time : 1;
    // The glow is held to the smaller of its own size and the lid's opening, and starts above
    // 0.35: with glow 1 and open 0.675 it is half size, and halfway through a fade a quarter.
    const float size =
        std::max((std::min(works.glow, open) - first_Glow) / (1 - first_Glow), 0.f) * std::max(left, 0.f);
    glow.scale({size, size});
    light.at({37, std::lerp(-18.f, 10.f, open)});
    bulb.name(works.bulb ? "UI_Gameplay_Useless_Box_Bulb_On" : "UI_Gameplay_Useless_Box_Bulb_Off");
}
