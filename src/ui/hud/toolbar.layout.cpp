/*
 * Builds the toolbar's buttons under one root and puts its shared state back to the start. The
 * static handles and the fields of the view page are filled together, so code that uses either has
 * to run after Build.
 */
#include "core/screen.h"
#include "ui/hud/hud.h"
#include "ui/hud/toolbar_view.h"

void UI__Gameplay__Toolbar::Build(Obj Parent) {
    auto& hud = *live<HUD>;
    auto& view = page<Toolbar_View>(Parent);
    root = view.obj;
    // These statics outlive the page, so a second Build would otherwise begin with the tiles,
    // selection and eraser timer of the first.
    slots = {};
    slot = {};
    _slot_Disable = {};
    const auto& depth = _Sprite.depth.menu.tile;
    const auto button = [&](const char* name, float x, float width) {
        return hud.Button(root, name, {.x = x, .size = {width, 20}, .depth = depth.start, .fades = HUD::always}).obj;
    };
    // The board takes the touches that miss a button, or they would dig into the world behind it.
    hud.Button(root, "UI_Gameplay_Toolbar_Bg",
               {.x = 2.5f, .size = {130, 20}, .points = true, .depth = HUD::depth.back, .fades = HUD::always});
    button_Dressing_Obj = button("UI_Gameplay_Toolbar_Dressing", -52.5f, 18);
    button__Handheld__Root = button("UI_Gameplay_Toolbar_Handheld", -34.5f, 18);
    const Sprite hand = sprite(button__Handheld__Root, "UI_Gameplay_Toolbar_Hand", {.depth = depth.start + 1});
    // back() is the part of the button made just before, so this has to come ahead of the next
    // hud.Button call.
    hud.parts.back().sprites.push_back(hand);
    view.empty_Hand = hand.obj;
    view.handheld = object(button__Handheld__Root);
    for (int i = 0; i < number; ++i) {
        slot_Objs[i] =
            button("UI_Gameplay_Toolbar_Slot", -14.5f + UI__Item_Slot::interval * i, UI__Item_Slot::interval);
        const Sprite plus = sprite(slot_Objs[i], "UI_Gameplay_Toolbar_Empty", {.depth = depth.start + 1});
        hud.parts.back().sprites.push_back(plus);
        view.plus[i] = plus.obj;
        // One that is lifted is carried over the other controls.
        view.icons[i] = Tile_Icon::Build(slot_Objs[i], HUD::depth.over);
    }
    button_Dropper_Obj = button("UI_Gameplay_Toolbar_Dropper", 37.5f, 15);
    button_Eraser_Obj = button("UI_Gameplay_Toolbar_Eraser", 52.5f, 15);
    button__Hide__Root = button("UI_Gameplay_Toolbar_Hide", 63, 6);
    // The picture spans 60 to 66, but its touch area 60 to 76: it grows outwards and leaves the
    // eraser, which ends at 60, alone.
    Collider{button__Hide__Root}.size({16, 20});
    Collider{button__Hide__Root}.center({5, 0});
    hud.Sided(button__Hide__Root, 63, true);
    view.cursor = sprite(root, "UI_Cursor_18x18", {.depth = HUD::depth.label, .hidden = true}).obj;
}
