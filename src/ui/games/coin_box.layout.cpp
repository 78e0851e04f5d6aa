/*
 * Builds the sprites of the box and sets them from the state of the works. Build ends with
 * Refresh, which reads the works without changing them, so a state taken over from another player
 * shows at the next call.
 */
#include "ui/games/coin_box.h"
#include "engine/curve.h"

namespace {

using Self = UI__Gameplay__Animal_Coin_Box;

constexpr float rim = 8, lift = 34, thickness = 5, pull = 14;

const Curve reach_Elbow{{0, 0}, {Coin_Works::arm_Raised, 13}, {1, 7}};
const Curve reach_Paw{{0, -12}, {Coin_Works::arm_Raised, 0}, {1, -pull}};

}  // namespace

void Self::Build() {
    const std::string name = std::string("UI_Gameplay_Animal_Coin_Box") + (cat ? "_Cat" : "_Panda");
    const Obj box = object(obj, {.y = rim});
    sprite(box, name + "_Body", {.depth = box_Depth.body, .pivot = Pivot::top});
    lid = Box_Lid::Build(box, name, {}, thickness);
    // At 39, where Show puts the top of the fully raised lid, so that Refresh can swap the two
    // without a jump.
    const Look edge_On{.y = lift + thickness, .depth = box_Depth.lid, .pivot = Pivot::bottom};
    open_Top = sprite(box, name + "_Lid_Top_Open", edge_On).obj;
    head = sprite(box, name + "_Head", {.depth = box_Depth.animal}).obj;
    paw = Box_Arm::Build(box, name + "_Hand", plate.x);
    // On obj, not on the raised box, because plate is in the coordinates in which Release compares
    // the coin's place.
    coin = sprite(obj, "UI_Gameplay_Coin_Lying", {.depth = box_Depth.coin}).obj;
    pile = sprite(obj, "UI_Gameplay_Coin_Pile", {.x = 81, .y = -33, .depth = box_Depth.body}).obj;
    collider(pile, {48, 54});
    Refresh();
}

Tinted Self::Loose_Coin() const { return tinted(obj, "UI_Gameplay_Coin_Upright", {}, {.depth = box_Depth.carried}); }

void Self::Refresh() const {
    lid.Show(lift * works.lid, std::lerp(1.f, 0.2f, works.lid));
    lid.top.obj.active(works.lid < 1);
    open_Top.active(works.lid >= 1);
    head.at({-13, std::lerp(-5.f, 17.f, works.lid)});

    const float way = works.arm;
    // The grab sets way back to 0, and the pull starts where the reach ended: elbow 7, hand -14.
    // It ends at 13 and 0.
    const float elbow = works.pulling ? std::lerp(7.f, 13.f, way) : reach_Elbow.at(way);
    const float hand = works.pulling ? pull * (way - 1) : reach_Paw.at(way);
    // While pulling, the paw stays in front until the coin is swallowed.
    const bool outside = works.pulling ? works.coin.there : way >= Coin_Works::arm_Raised;
    const float sunk = works.pulling && !outside ? 14 * (1 - works.lid) : 0;  // it goes down with the lid
    paw.Show(elbow - 7 - sunk, hand + 5 - sunk, outside ? box_Depth.arm_Outside : box_Depth.arm_Inside);

    const float slid = works.coin.sliding ? std::min(works.timer, 1.f) : 0;
    coin.active(works.coin.there);
    coin.at(plate + Vec2{0, pull * works.coin.pulled + slid});
    coin.scale({1, 1 - slid / 2});
}
