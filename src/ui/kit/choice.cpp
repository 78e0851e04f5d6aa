/*
 * Builds two kinds of rows with marks for what is chosen: rows with two slots each, and a paged
 * list with one mark for each row. Rows has to come first in both, since the loops hang their
 * parts on its roots. They append in the order of the roots, so one row index fits every vector.
 * Later changes only swap the sprite's name.
 */
#include "ui/kit/choice.h"

#include "ui/kit/menu_frame.h"

static constexpr const char* mark(bool on) { return on ? "UI_Menu_Choice_On" : "UI_Menu_Choice_Off"; }

void UI__Menu__Choice__1__Object::Init() {
    Rows({.icon = -67, .text = -54, .row = 166, .text_Width = 54}, 3, 23);
    for (const Obj row : roots) {
        auto& slots = slot__Roots.emplace_back();
        auto& marks = slot__Sprites.emplace_back();
        auto& texts = slot__Text__Labels.emplace_back();
        for (std::size_t i = 0; i < 2; ++i) {
            // The slots stand 36 apart and their touch areas are 35 wide, so they don't overlap.
            // Before side is applied, the first reaches from 3 to 38 and the second from 39 to 74.
            slots[i] = object(row, {.x = side(i ? 45.5f : 9.5f)});
            collider(slots[i], {35, 19}, {side(11), 0});
            marks[i] = sprite(slots[i], mark(false), {.depth = 5});
            texts[i] = label(slots[i], "", {.depth = 5, .color = ink, .width = 24});
            Label_Language_Pivot(texts[i], -1, 9.5f);
        }
    }
}

void UI__Menu__Choice__1::Set__Sprite(int Row, int Select) {
    // A Select that is neither 0 nor 1 leaves both marks off.
    for (int i = 0; const Sprite one : c->slot__Sprites[Row]) one.name(mark(i++ == Select));
}

void UI__Menu__Choice__2__Object::Init() {
    UI__Menu__Common__Object::Page__Buttons(obj, button__Page__Roots, button__Page__Objs);
    Rows({.icon = -57, .text = -42, .row = 140, .text_Width = 90}, UI__Menu__Choice__2::button_Number, 23);
    for (const Obj row : roots) {
        const Obj button = object(row, {.x = side(60.5f)});
        collider(button, {22, 19});
        button__Roots.push_back(button);
        button__Sprites.push_back(sprite(button, mark(false), {.depth = 5}));
    }
}

void UI__Menu__Choice__2::Set_(int Btn_Id, std::span<const Menu_Entry> Btns, int I, int Select) {
    const Menu_Entry& entry = Btns[I];
    c->button__Roots[Btn_Id].active(true);
    c->Set__(Btn_Id, entry.sprite_Name, entry.text);
    Set__Sprite(Btn_Id, I, Select);
}

void UI__Menu__Choice__2::Set__Sprite(int Btn_Id, int I, int Select) {
    c->button__Sprites[Btn_Id].name(mark(I == Select));
}
