/*
 * Builds the dialog's panel, labels, sprites and touch areas, which the other methods then fill
 * and show. Texts start empty and the check boxes hidden. No part gets an x of its own here; the
 * methods that show the buttons and boxes place them. The title, the content and the answers hang
 * below the common root, so they vanish with it when _Start picks another type.
 */
#include "ui/kit/dialog.h"
#include "core/palette.h"
#include "core/screen.h"
#include "core/sprite_depth.h"

UI__Message__Prefab& UI__Message__Prefab::Build(Obj parent) {
    constexpr Color dark = rgb(0x5B3210);
    const auto& depth = _Sprite.depth.message;
    auto& dialog = page<UI__Message__Prefab>(parent, {.hidden = true});
    // The touch area reaches 2 beyond the panel on each side: 180 by 90 around 176 by 86.
    collider(dialog.obj, {180, 90});
    sprite(dialog.obj, "UI_Panel_176x86", {.depth = depth.bg.middle});
    for (Obj& root : dialog.roots) root = object(dialog.obj);

    dialog.button__Close__Root = object(dialog.obj, {.y = 33.5f});
    collider(dialog.button__Close__Root, {28, 26});
    dialog.button__Close__Sprite = sprite(dialog.button__Close__Root, "UI_Menu_Close", {.depth = depth.button_Close});

    const Obj common = dialog.roots[_type.common];
    dialog.title__Label =
        label(common, "", {.y = 27, .size = 28 / 3.f, .depth = depth.text.bitmap, .color = dark, .width = 130});
    dialog.content__Label = label(common, "", {.y = 6, .depth = depth.text.bitmap, .color = dark, .width = 160});

    auto& bar = page<UI__Message__Button__Prefab>(common, {.y = -27});
    dialog.button = bar;
    // Makes one answer button, returns its root and hands its label back through `text`. The width
    // is part of the sprite names, so a width works only if there are sprites for it, such as
    // UI_Fill_60x18. At width 60 the touch area is 63 by 22. `room` is what the words may take: 28
    // of 60 where an icon stands beside them, 80 of 90 on the button without one.
    const auto answer = [&](Label& text, int width, float room) {
        const Obj root = object(bar.obj);
        const std::string size = std::to_string(width) + "x18";
        collider(root, {width + 3.f, 22});
        sprite(root, "UI_Fill_" + size, {.depth = depth.button.bg._2, .color = _Palette._brown.b._4});
        sprite(root, "UI_Rim_" + size, {.depth = depth.button.bg._1, .color = _Palette._brown.b._1});
        text = label(root, "", {.y = 0.5f, .depth = depth.text.bitmap, .color = _Palette._orange.b._1, .width = room});
        return root;
    };
    bar.no__Root = answer(bar.no__Label, 60, 28);
    bar.yes__Root = answer(bar.yes__Label, 60, 28);
    bar.ok__Root = answer(bar.ok__Label, 90, 80);
    bar.no__Icon__Sprite = sprite(bar.no__Root, "UI_Message_No", {.y = 0.5f, .depth = depth.button.icon});
    bar.yes__Icon__Sprite = sprite(bar.yes__Root, "UI_Message_Yes", {.y = 0.5f, .depth = depth.button.icon});

    // Above its button.
    const auto check_box = [&](Obj button, Sprite& box, Label& text) {
        // The box hangs below its button's root, so it moves and hides with the button. It starts
        // hidden until Check_Box shows it.
        const Obj root = object(button, {.y = 17, .hidden = true});
        collider(root, {60, 14}, {20, 0});
        box = sprite(root, "UI_Message_Check_Box_Empty", {.depth = depth.check_Box});
        text = label(root, "", {.depth = depth.text.bitmap, .color = dark, .width = 60});
        return root;
    };
    bar.no__Check_Box__Root = check_box(bar.no__Root, bar.no__Check_Box__Sprite, bar.no__Check_Box__Label);
    bar.yes__Check_Box__Root = check_box(bar.yes__Root, bar.yes__Check_Box__Sprite, bar.yes__Check_Box__Label);
    return dialog;
}
