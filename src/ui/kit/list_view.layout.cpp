/*
 * Draws a list page in two parts. Build makes what stays while the page is open: the arrows, the
 * wide button and the help words. Fill makes the lines anew at each refresh, walking as many slots
 * as Build has put into per_Page and giving each filled one to Line__Build. Both take their sizes
 * from one table, picked by the plan's shape.
 */
#include "ui/kit/list_view.h"
#include "core/palette.h"
#include "ui/kit/look.h"
#include "ui/kit/menu_frame.h"
#include "ui/kit/side.h"
#include "ui/kit/slider.h"
#include "ui/kit/wording.h"

namespace {

// By List_Page::Shape. Places are counted from the middle of a line.
constexpr struct Measures {
    int columns, lines, width;
    float column, pitch, icon;
} shapes[] = {{1, 3, 138, 0, 22, -57},
              {2, 2, 76, 82, 30, -26},
              {2, 3, 68, 70, 22, -22},
              {2, 3, 94, 94, 22, -37},
              {3, 3, 54, 58, 23, -14}};

constexpr int height = 20;

}  // namespace

void List_View::Build() {
    const auto& plan = list->plan;
    // The shape is the index into the table, so a new one needs its row at the same place as in
    // the enum. For six this gives 2 * 3 = 6 lines a page.
    pager.per_Page = shapes[plan.shape].columns * shapes[plan.shape].lines;
    Obj signs[2];
    UI__Menu__Common__Object::Page__Buttons(obj, arrows, signs);
    // Four wide buttons leave the arrows less room.
    if (plan.shape == List_Page::four) Layout_Page_Button(arrows, signs, 88);
    if (plan.bottom.text >= 0) {
        live<UI__Menu__Common__Object>->Bottom(0, wording(plan.bottom.text));
        live<UI__Menu__Common__Object>->Bottom__Button(true);
    }
    if (plan.help.text < 0) return;
    const Label words = label(obj, "", {.y = -35, .size = look::small, .depth = 5, .color = look::ink, .width = 140});
    Language_Set(words, wording(plan.help.text));
    Label_Language_Pivot(words, 1, 76);
    if (!plan.help.tap) return;
    // Measured after the text is set, as the icon stands left of the words, which end at 76. Words
    // 60 wide put the icon at 76 - 60 - 8 = 8, and its touch area, 76 wide around 8 + 32 = 40,
    // reaches from 2 to 78, over icon and words alike.
    const float width = std::min(words.extent().x, 140.f);
    help = sprite(obj, "UI_Menu_Help", {.x = sided(76 - width - 8), .y = -35, .depth = 5}).obj;
    collider(help, {width + 16, 12}, {sided(width / 2 + 2), 0});
}

void List_View::Fill() {
    const auto& plan = list->plan;
    const Measures& shape = shapes[plan.shape];
    // The old lines hang on this root and go with it. Clearing the vector alone would drop the
    // handles and leave the lines on the screen.
    lines_Root.destroy();
    lines_Root = object(obj, {.y = plan.bottom.text >= 0 ? 9.f : plan.help.text >= 0 ? 4.f : 1.f});
    lines.clear();
    // A short list stands in the middle, and airier.
    const int used = std::min(Page__Max(pager.count, shape.columns), shape.lines);
    // Two rows stand at least 26 apart, even above a wide button. With any other number the button
    // presses them to 20, the height of a line, so that they touch without a gap.
    const float pitch = used == 2 ? std::max(shape.pitch, 26.f) : plan.bottom.text >= 0 ? height : shape.pitch;
    for (int slot = 0; slot < pager.per_Page && pager.Term__Filled(slot); ++slot) {
        // Slots run along a row first, then down, around the middle of the block. In a full page
        // of six, slot 3 is column 1 of row 1: x = 70 * (1 - 0.5) = 35, y = 22 * (1 - 1) = 0. The
        // row comes from a whole-number division, which must stay one.
        const float x = shape.column * (slot % shape.columns - (shape.columns - 1) / 2.f);
        const float y = pitch * ((used - 1) / 2.f - slot / shape.columns);
        lines.push_back(Line__Build(rows[pager.Index(slot)], {sided(x), y}));
    }
}

List_View::Line List_View::Line__Build(const Row& row, Vec2 At) const {
    const Measures& shape = shapes[list->plan.shape];
    const bool button = !row.toggle && !row.chosen && !row.slider && row.action.empty();
    const float end = shape.width / 2.f;
    Line line{object(lines_Root, {.x = At.x, .y = At.y})};
    collider(line.obj, {shape.width + 2.f, height});
    const Color paper = row.dim ? _Palette._brown.a._1 : button ? _Palette._orange.b._1 : look::strip;
    sprite(line.obj, look::sized("UI_Fill", shape.width, height), {.depth = 3, .color = paper});
    if (button)
        sprite(line.obj, look::sized("UI_Rim", shape.width, height),
               {.depth = 4, .color = row.dim ? _Palette._brown.a._2 : _Palette._brown.b._3});
    sprite(line.obj, row.icon, {.x = sided(shape.icon), .y = 0.5f, .depth = 5, .alpha = row.dim ? 0.5f : 1});

    // The words have the room between the icon and what is set.
    const float from = row.icon.empty() ? 5 - end : shape.icon + 9;
    // Each kind of control keeps its own width free at the end. In the shape three, end is 69 and
    // the words begin at -57 + 9 = -48; a switch lets them run to 69 - 28 = 41, so they get 89. A
    // control that grows needs its number here changed, too.
    const float to = row.slider ? -17 : end - (row.toggle ? 28 : row.chosen ? 19 : row.action.empty() ? 5 : 45);
    const Color letters = row.dim ? _Palette._brown.a._2_5 : look::ink;
    const Label words = label(line.obj, "", {.y = 0.5f, .depth = 5, .color = letters, .width = to - from});
    Language_Set(words, row.text, row.foreign ? dynamic : setting);
    if (button) PosSetX(words.obj, sided(Middle(from, to)));
    else Label_Language_Pivot(words, -1, from);

    if (row.toggle)
        sprite(line.obj, *row.toggle ? "UI_Menu_Toggle_On" : "UI_Menu_Toggle_Off",
               {.x = sided(end - 15), .y = 0.5f, .scale = {sided(1), 1}, .depth = 5});
    if (row.chosen)
        sprite(line.obj, *row.chosen ? "UI_Menu_Choice_On" : "UI_Menu_Choice_Off",
               {.x = sided(end - 10.5f), .y = 0.5f, .depth = 5});
    if (!row.action.empty()) {
        const Obj knob = sprite(line.obj, "UI_Board_40x15", {.x = sided(end - 23), .y = 0.5f, .depth = 5}).obj;
        Language_Set(label(knob, "", {.y = 1, .depth = 6, .color = look::cream, .outline = look::edge, .width = 34}),
                     row.action);
    }
    if (row.slider) {
        line.slider = Slider_Bar::Build(line.obj);
        line.slider.Show(*row.slider);
    }
    Badge::Build(line.obj, {sided(end - 5), 7}, 7).Set(row.badge);
    return line;
}
