/*
 * Draws a form page and keeps it up to date. `Build` makes the button, the rows and the two notes
 * once, so it has to come before `Show`, which repaints one row from its text and focus, and
 * `Say`, which fills the notes. Positions across the page go through `sided` or a language pivot,
 * so that the layout can be mirrored.
 */
#include "core/base_language.h"
#include "core/palette.h"
#include "core/screen.h"
#include "ui/account/form_view.h"
#include "ui/kit/button.h"
#include "ui/kit/look.h"
#include "ui/kit/menu_frame.h"
#include "ui/kit/side.h"
#include "ui/kit/typed.h"
#include "ui/kit/wording.h"

namespace {

// Inside the box the text begins at -56 and may take 102, so it ends at 46, before the mark at
// 53.5.
constexpr float middle = 26, start = -56, room = 102;  // of a field, and of the text in it
constexpr float squeeze_Max = 1.3f;                    // of a longer text only the end is shown
constexpr char mask = '\x7f';                          // "¤" in the game's own font
// A password of 30 characters shows 24 marks; a longer one no longer changes the row.
constexpr int mask_Max = 24;

}  // namespace

void Form_View::Field::Build(Obj Page, float Y, int Title) {
    obj = sprite(Page, "UI_Fill_178x22", {.y = Y, .depth = 3, .color = look::strip}).obj;
    // The collider takes in the title as well as the box. At 23 high it still fits the 24 from one
    // row to the next, so two rows don't overlap.
    collider(obj, {180, 23});
    const Label title = menu_words(obj, wording(Title), {0, 0.5f}, 46);
    Language_Layout::Label_Language_Pivot(title, -1, -84);
    title.color(_Palette._brown.b._3);

    const Obj box = sprite(obj, "UI_Fill_122x18", {.x = sided(middle), .depth = 4}).obj;
    rim = sprite(box, "UI_Rim_122x18", {.depth = 5});
    selection = sprite(box, "UI_White", {.y = 0.5f, .depth = 6, .color = _Palette._blue.a._0_5});
    words = label(box, "", {.y = 0.5f, .depth = 7, .width = room});
    Language_Layout::Label_Language_Pivot(words, -1, start);
    line = sprite(box, "UI_White", {.y = 0.5f, .width = 1, .height = 10, .depth = 8, .color = look::ink});
    mark = Field_Mark::Build(box, 53.5f, 7);
}

void Form_View::Field::Show(const Account_Form::Row& row, Focus focus, Field_Mark::Kind Mark) {
    words.color(row.text.empty() ? _Palette._grey._50 : _Palette.black);
    if (row.text.empty()) {
        Language_Layout::Language_Set(words, wording(row.placeholder));
    } else if (row.kind == Account_Form::Row::email) {
        Language_Layout::Language_Set(words, "", Constants::dynamic);
        Typed__Show(words, row.text, room * squeeze_Max, Shown_Part::tail);
    } else {
        Language_Layout::Language_Set(words, std::string(std::min(length16(row.text), mask_Max), mask),
                                      Constants::bitmap);
    }

    // An address grows to the right in every language.
    const float width = row.text.empty() ? 0 : std::min(words.extent().x, room);
    // The caret stands where typing goes on. In a mirrored layout the text hangs on the right
    // edge, so an address that runs to the right has its end there, at the place where an empty
    // row has its caret. Otherwise the caret follows the measured width, which is right only
    // because the words were set above.
    const bool at_Start = row.text.empty() || (sided(1) < 0 && row.kind == row.email && !Term__Leftwards(row.text));
    line.obj.active(focus == caret);
    line.obj.at({sided(at_Start ? start - 1 : start + width + 0.5f), 0.5f});
    selection.obj.active(focus == selected);
    // With a width of 40 the middle is -56 + 20 = -36, and the size of 42 leaves one unit over at
    // either end.
    selection.obj.at({sided(start + width / 2), 0.5f});
    selection.size(width + 2, 10);
    rim.color(focus == none ? _Palette._brown.b._1 : look::ink);
    mark.Show(Mark);
}

void Form_View::Build(const Account_Form::Plan& plan) {
    auto& frame = *live<UI__Menu__Common__Object>;
    frame.Bottom(plan.forgot ? 41 : 0, wording(plan.button));
    if (plan.forgot) {
        const int text = text_Row.network.account.login.forget_Password;
        forgot = Menu_Button::Build(obj, {.at = {-52, -39}, .width = 74, .height = 18, .text = text}).obj;
    }
    // The hint alone fills such a page, and the notes that `Say` writes to are not made.
    if (plan.rows.empty()) {
        sprite(obj, "UI_Fill_178x50", {.y = 2, .depth = 3, .color = look::strip});
        menu_words(obj, wording(plan.hint), {0, 2.5f}, 164);
        return;
    }

    float y = plan.rows.size() == 1 ? 10 : 18;
    for (const auto& row : plan.rows) {
        fields.emplace_back().Build(obj, y, row.title);
        y -= 24;
    }
    // One row stands at 10 and the notes at -8 and -18; two rows stand at 18 and -6 and the notes
    // at -24 and -34.
    y += 6;
    for (Label& note : notes) {
        note = menu_words(obj, "", {0, y}, 119);
        Language_Layout::Label_Language_Pivot(note, -1, middle + start);
        y -= 10;
    }
}

// Below two rows there is room for one of the two.
void Form_View::Say(int Error, int Hint) const {
    // With error 5 and hint 7, one row gives 5 and 7, two rows give 5 alone. Without an error the
    // hint moves up to the first note, which is why that note's colour depends on the error.
    const bool both = Error >= 0 && fields.size() == 1;
    const int texts[] = {Error >= 0 ? Error : Hint, both ? Hint : -1};
    for (int i : {0, 1}) Language_Layout::Language_Set(notes[i], texts[i] < 0 ? "" : wording(texts[i]));
    notes[0].color(Error >= 0 ? _Palette.red : _Palette._brown.b._2);
    notes[1].color(_Palette._brown.b._2);
}
