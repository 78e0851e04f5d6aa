/*
 * Lays out two menus whose rows have a switch each. Switches goes through the `roots` that exist
 * when it is called, so Init calls it after Rows.
 */
#include "ui/kit/toggle.h"

#include "core/palette.h"

void UI__Menu__Toggle__Object::Switches(float x) {
    for (const Obj row : roots) {
        const Obj button = object(row, {.x = side(x)});
        collider(button, {30, 19});
        // The two lists grow together, so one index finds a row's button and its picture.
        button__Roots.push_back(button);
        button__Sprites.push_back(sprite(button, "UI_Menu_Toggle_Off", {.scale = {side(1), 1}, .depth = 5}));
    }
}

void UI__Menu__Toggle__1__Object::Init() {
    for (const float column : {-40.f, 40.f})
        Rows({.x = column, .icon = -27, .text = -14, .row = 78, .text_Width = 27}, 3, 23);
    Switches(26.5f);
    message = label(obj, "", {.y = -38, .depth = 5, .color = ink, .hidden = true});
}

void UI__Menu__Toggle__2__Object::Init() {
    Rows({.y = 8, .icon = -67, .text = -54, .row = 166, .text_Width = 105}, 3, 21);
    Switches(66.5f);
    message =
        label(obj, "", {.y = -24, .depth = 5, .pivot = Pivot::top_left, .color = ink, .wrap = 130, .hidden = true});
    Label_Language_Pivot(message, -1, -54);
    Label_Language_Alignment(message, -1);
    // Starts hidden and without words, like the message above.
    button__Root = object(obj, {.y = -34, .hidden = true});
    collider(button__Root, {96, 18});
    sprite(button__Root, "UI_Menu_Bottom_Button_On", {.depth = 5});
    button__Text = label(button__Root, "", {.depth = 6, .color = _Palette._orange.b._1, .width = 84});
}
