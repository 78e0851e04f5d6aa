/*
 * Lays out a page of melodies. Build makes the parts that stay, from the counter and message to
 * the page arrows and the two move buttons, and Line__Build makes one row at a time. Both store
 * their objects in the view's fields; the count and message labels start out empty and get their
 * text after Build.
 */
#include "core/palette.h"
#include "ui/kit/look.h"
#include "ui/kit/menu_frame.h"
#include "ui/kit/side.h"
#include "ui/melodies/list_view.h"

using View = UI__Menu__Melody__List__Object;

static constexpr float lines_Y = -12, pitch = 17;  // of the lines

void View::Build() {
    sprite(obj, "UI_Menu_Melody_List_Number", {.x = sided(-87), .y = 27, .depth = 5});
    count = label(obj, "", {.y = 27, .depth = 5, .color = look::ink});
    Label_Language_Pivot(count, -1, -81.5f);
    message = label(obj, "", {.y = lines_Y + 3, .depth = 5, .color = look::ink, .width = 170});

    Obj signs[2];
    UI__Menu__Common__Object::Page__Buttons(object(obj, {.y = lines_Y}), arrows, signs);
    Layout_Page_Button(arrows, signs, 84);
    for (int i = 0; i < 2; ++i) {
        Collider{arrows[i]}.size({24, 32});
        moves[i] = object(obj, {.x = sided(84), .y = lines_Y - 1.5f * pitch * page_Step(i)});
        collider(moves[i], {24, 18});
        sprite(moves[i], "UI_Board_18x16", {.depth = 4});
        sprite(moves[i], i ? "Melody_Editor_Btn_Tone_Down" : "Melody_Editor_Btn_Tone_Up", {.y = 0.5f, .depth = 5});
    }
}

// Slot counts from the top and indexes lines, so it must stay within 0 to 3. The rows lie evenly
// about lines_Y: slot 0 at -12 + 17 * 1.5 = 13.5, slot 3 at -37.5.
void View::Line__Build(int Slot, const Entry& entry) {
    const Obj line = object(obj, {.y = lines_Y + pitch * (1.5f - Slot)});
    collider(line, {142, pitch});
    sprite(line, "UI_Fill_142x16", {.depth = 3, .color = _Palette._orange.b._1});
    sprite(line, "UI_Rim_142x16", {.depth = 4, .color = _Palette._brown.b._3});
    if (entry.selected) sprite(line, "UI_Cursor_146x20", {.depth = 8});

    const float size = Language_Type(entry.title_Font) == dynamic ? 8 : 7;
    const Label title = label(line, "", {.y = 0.5f, .size = size, .depth = 6, .color = look::ink, .width = 94});
    Language_Set(title, entry.title, entry.title_Font);
    Label_Language_Pivot(title, -1, -65);
    const Label length = label(line, entry.length, {.y = 0.5f, .depth = 5, .color = _Palette._brown.b._3, .width = 16});
    Label_Language_Pivot(length, 1, 48);

    const Obj button = object(line, {.x = sided(60), .y = 0.5f});
    // Stored before the price is looked at, because a row with a price returns early and needs its
    // handles too. Such a row shows neither icon nor goal mark.
    lines[Slot] = {line, button};
    if (entry.price > 0) {
        sprite(button, "UI_Candy", {.x = sided(-3.5f), .scale = {2 / 3.f, 2 / 3.f}, .depth = 5});
        label(button, std::to_string(entry.price), {.x = sided(4.5f), .depth = 5, .color = look::ink, .width = 7});
        return;
    }
    sprite(button, entry.icon, {.depth = 5});
    if (entry.prompt) sprite(button, "UI_Menu_Slot_Mark", {.x = sided(6.5f), .y = 4.5f, .depth = 6});
}
