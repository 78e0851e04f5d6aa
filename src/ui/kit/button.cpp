/*
 * Puts a menu button together from a fill, a rim, an icon and a label, and colours all four for
 * the normal or the dimmed look. Build hangs everything below one root and ends with Dim(false),
 * so the colours are chosen in a single place. The tone has to be stored before that call, because
 * Dim picks the colours by it.
 */
#include "ui/kit/button.h"

#include "core/base_language.h"
#include "core/palette.h"
#include "engine/camera.h"
#include "ui/kit/look.h"
#include "ui/kit/side.h"
#include "ui/kit/wording.h"

Menu_Button Menu_Button::Build(Obj Parent, const Form& form) {
    Menu_Button made;
    made.obj = object(Parent, {.x = sided(form.at.x), .y = form.at.y});
    collider(made.obj, {form.width + 2.f, form.height + 1.f});
    made.fill = sprite(made.obj, look::sized("UI_Fill", form.width, form.height), {.depth = 3});
    made.rim = sprite(made.obj, look::sized("UI_Rim", form.width, form.height), {.depth = 4});
    made.icon = sprite(made.obj, form.icon, {.x = sided(10.5f - form.width / 2.f), .y = 0.5f, .depth = 5});
    // An icon takes 14 of the width: the words move 7 away from it and get 14 less room, and 8
    // stay free in either case. A button 60 wide leaves 38 for words beside an icon and 52 without
    // one.
    const float taken = form.icon.empty() ? 0 : 14;
    made.words = menu_words(made.obj, wording(form.text), {taken / 2, 0.5f}, form.width - taken - 8);
    made.tone = form.tone;
    made.Dim(false);
    return made;
}

void Menu_Button::Dim(bool dim) const {
    struct Colors {
        Color fill, rim, words;
    };
    // Indexed by Tone, so the rows keep its order: plain, leading, grave. Grave differs from plain
    // only in its words.
    const Colors tones[] = {{_Palette._orange.b._1, _Palette._brown.b._3, look::ink},
                            {_Palette._green.a._3, _Palette._green.b._4_5, _Palette.white},
                            {_Palette._orange.b._1, _Palette._brown.b._3, _Palette._red._3_5}};
    const Colors colors =
        dim ? Colors{_Palette._brown.a._1, _Palette._brown.a._2, _Palette._brown.a._2_5} : tones[tone];
    fill.color(colors.fill);
    rim.color(colors.rim);
    words.color(colors.words);
    icon.alpha(dim ? 0.5f : 1);
}

Label menu_words(Obj Parent, std::string_view Text, Vec2 At, float Width) {
    const Label made = label(Parent, "", {.x = sided(At.x), .y = At.y, .depth = 7, .color = look::ink, .width = Width});
    Language_Layout::Language_Set(made, Text);
    return made;
}
