/*
 * Shows a short note in a bar across the screen, one at a time. _Start replaces the note before
 * and makes the new one flat; _Update, which has to run in every frame, unfolds it, holds it,
 * fades it and destroys it. The checks below it use it to tell the player that a word is refused
 * or a save has failed.
 */
#include "ui/kit/note.h"

#include "core/my_behaviour.h"
#include "core/screen.h"
#include "core/screen_fit.h"
#include "core/sprite_depth.h"
#include "text/sensitive_word.h"
#include "ui/kit/dialog.h"
#include "ui/kit/look.h"
#include "ui/kit/wording.h"

namespace {

struct Note : MyBehaviour {
    // How dense the bar is at its fullest; the fade multiplies it.
    static constexpr float alpha = 0.75f;
    Sprite bar;
    Label text;
    float timer = 0, time = 0;
};

}  // namespace

void UI__Note::_Start(std::string_view Text, float Time_) {
    const auto& depth = _Sprite.depth.note;
    live<Note>.obj.destroy();
    auto& note = page<Note>(camera(Layer::ui).obj, {.scale = {1, 0}});
    note.time = Time_;
    note.text = label(note.obj, "", {.depth = depth.text.bitmap, .color = look::cream, .width = 200});
    note.Language_Set(note.text, Text);
    // 9 for each line and 9 for the margins: one line gives 18, two give 27.
    const int height = 9 + 9 * (1 + std::ranges::count(Text, '\n'));
    note.bar = sprite(note.obj, "UI_White",
                      {.width = _Screen.width + 2, .height = height, .depth = depth.bg, .color = rgb(0x201408)});
    note.bar.alpha(note.alpha);
}

void UI__Note::_Update() {
    if (!live<Note>) return;
    auto& note = *live<Note>;
    const float end = _time.appear + note.time + _time.disappear;
    if (note.Term_Timer(note.timer, end, false)) return note.obj.destroy();
    // It stays at 1 until the last stretch. With half of that stretch left it is 0.5, and the
    // bar's alpha 0.5 * 0.75 = 0.375.
    const float left = std::min((end - note.timer) / _time.disappear, 1.f);
    // A note would cover a dialog's title, so it goes under the dialog.
    const bool asking = live<UI__Message__Prefab> && live<UI__Message__Prefab>.obj.active();
    // Half the bar's height above the lower edge of the screen, so the bar rests on it.
    note.obj.at({0, asking ? note.bar.height() / 2.f - _Screen._anchor.height_Half : 20});
    note.obj.scale({1, std::min(note.timer / _time.appear, 1.f)});
    note.text.alpha(left);
    note.bar.alpha(left * note.alpha);
}

bool UI__Note::Term__Sensitive_Word(std::string_view Text, Check check) {
    return Term__Sensitive_Word__Self(Text, check) || Term__Sensitive_Word__Other(Text, check);
}
bool UI__Note::Term__Sensitive_Word__Self(std::string_view Text, Check check) {
    return _Sensitive_Word::Check__Self(Text, check.name);
}
bool UI__Note::Term__Sensitive_Word__Other(std::string_view Text, Check check) {
    return _Sensitive_Word::Check__Other(Text, check.name);
}

void UI__Note::Sensitive_Word() { _Start(wording(text_Row.other.sensitive_Word)); }

// The result is handed through, so a caller can wrap a save in this and still branch on it.
bool UI__Note::Check__Saved(bool Saved) {
    if (!Saved) _Start(wording(text_Row.trade.not_Saved));
    return Saved;
}
