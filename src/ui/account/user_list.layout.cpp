/*
 * Draws the list of players: the fixed arrows once, and all else anew at each refresh. Refresh
 * chooses between the words for an empty list and the rows of the current page, with the page and
 * the number of players above them. The touch areas it collects are stored in slot order, which is
 * how the input code finds the row that was touched.
 */
#include "ui/account/user_list.h"
#include "core/palette.h"
#include "core/screen.h"
#include "engine/branch.h"
#include "ui/account/card.h"
#include "ui/account/portrait.h"
#include "ui/kit/badge.h"
#include "ui/kit/look.h"
#include "ui/kit/menu_frame.h"
#include "ui/kit/side.h"
#include "ui/kit/typed.h"
#include "ui/kit/wording.h"

namespace {

using Frame = UI__Menu__Common__Object;

constexpr int width = 156, portrait_Depth = 4, remove_Width = 18;
constexpr float portrait_X = -66.5f, start = -53, margin = 88;
// The order must match the enum, as the form is used as the index.
constexpr int heights[] = {20, 26};  // by Form

}  // namespace

// The arrows hang on the page and not on `shown`, so they outlast the pruning in Refresh.
void User_List_View::Build() {
    shown = object(obj);
    Obj signs[2];
    Frame::Page__Buttons(obj, arrows, signs);
    Frame::Layout_Page_Button(arrows, signs, margin);
    for (const Obj arrow : arrows) Collider{arrow}.size({20, 60});
}

// The two vectors are emptied with the objects they point to, or touches would be matched with
// rows that are gone.
void User_List_View::Refresh() {
    prune(shown);
    lines.clear();
    removes.clear();
    Frame::Page__Button__Check(pager.current, pager.Max(), arrows);
    if (rows.empty()) {
        sprite(shown, list->icon, {.y = 12, .scale = {2, 2}, .depth = 5, .alpha = 0.6f});
        menu_words(shown, wording(list->empty), {0, -11}, 170);
        if (list->add) collider(add = object(shown), {170, 50});
        return;
    }
    Count();
    const int pitch = heights[list->form];
    // Slots have fixed places around the middle, so a page that is not full keeps its rows at the
    // top. Four rows of height 20 stand at 30, 10, -10 and -30; three of height 26 at 26, 0 and
    // -26.
    for (int slot = 0; slot < pager.per_Page && pager.Term__Filled(slot); ++slot)
        Line(rows[pager.Index(slot)], pitch * ((pager.per_Page - 1) / 2.f - slot));
}

// The page on the title's board, and their number below it.
void User_List_View::Count() const {
    if (pager.Max() > 1) {
        const Obj slot = sprite(shown, "UI_Slot_32x13", {.x = sided(-82), .y = 52.5f, .depth = 3}).obj;
        label(slot, Language_Layout::Layout__Page__Text(pager.current, pager.Max()),
              {.depth = 4, .color = look::cream, .width = 28});
    }
    // `uncounted` shows nothing and a limit of 0 the number alone. With 12 players and a limit of
    // 50 it reads 12/50, turned round for languages written from the right.
    if (list->limit == User_List::uncounted) return;
    std::string count = std::to_string(pager.count);
    if (list->limit) {
        const char* const stroke = Language_Layout::Term_Language_Align_Right() ? "\\" : "/";
        count = Strings::String_Combine_Layout_Direction(count, stroke, std::to_string(list->limit));
    }
    const Obj head = sprite(shown, "UI_Network_Player", {.x = sided(0.5f - margin), .y = 34.5f, .depth = 5}).obj;
    label(head, count, {.y = -8, .size = look::small, .depth = 5, .color = look::ink, .width = 19});
}

void User_List_View::Line(const User_Row& row, float Y) {
    const int height = heights[list->form], button = list->remove ? remove_Width : 0;
    const Obj line = lines.emplace_back(object(shown, {.y = Y}));
    // The row's touch area leaves room for the button: 156 - 18 = 138 wide and moved by 9, it
    // spans -78 to 60 before mirroring, and the button begins at 60.
    collider(line, {1.f * width - button, 1.f * height}, {sided(-button / 2.f), 0});
    // One higher than the distance between rows, so that neighbouring strips overlap and leave no
    // gap.
    sprite(line, look::sized("UI_Fill", width, height + 1), {.depth = 3, .color = look::strip});

    const bool single = list->form == User_List::one_Line;
    const Vec2 face{single ? portrait_X - 1 : portrait_X, 0.5f};
    Portrait_View::Build(line, {.x = sided(face.x), .y = face.y}, portrait_Depth).Portrait__Refresh(row.user.portrait);
    if (row.muted) mute_mark(line, {face.x + 7, -4.5f}, portrait_Depth);
    // Raised by the depths the portrait uses, 4 + 60 = 64, or the head could cover it.
    Badge::Build(line, {sided(face.x - 7), 8}, portrait_Depth + Portrait_View::depths).Set(row.badge);

    // Where the words must stop: 78 - 19 = 59 with a button, 78 - 5 = 73 without.
    const float end = width / 2.f - (button ? button + 1 : 5);
    const auto words = [&](std::string_view Typed, Type type) {
        Typed__Show(typed_words(line, start, type), Typed, type.width * 1.15f, Shown_Part::head);
    };
    if (single) return words(row.name, {.y = 0.5f, .size = 8, .color = look::ink, .width = end - start});

    const Color faint = _Palette._brown.b._3;
    const Label time = typed_words(line, 0, {.y = 6, .size = 5, .color = faint, .width = 44});
    time.text(row.time);
    Language_Layout::Label_Language_Pivot(time, 1, end);
    // Measured after the time's text is set, because the name gets what is left. A time 30 wide
    // with no button ends the name at 73 - 30 - 3 = 40.
    const float time_Start = end - std::min(time.extent().x, 44.f) - 3;
    words(row.name, {.y = 6, .size = 7.5f, .color = look::ink, .width = time_Start - start});
    words(row.content, {.y = -4.5f, .size = 6.5f, .color = row.badge ? look::ink : faint, .width = end - start});

    if (!button) return;
    const char* const sign =
        armed == row.user.uid ? "UI_Menu_Account_Friend_List_Close_2" : "UI_Menu_Account_Friend_List_Close_1";
    // The button hangs on `shown` and not on the line, so the row's height has to be added here.
    const Look place{.x = sided((width - button) / 2.f - 0.5f), .y = Y + 0.5f, .depth = 5};
    collider(removes.emplace_back(sprite(shown, sign, place).obj), {button - 1.f, 1.f * height});
}
