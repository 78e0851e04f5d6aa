#include "progress/tutorial/caption.h"

#include "core/base_language.h"
#include "core/screen.h"
#include "core/screen_fit.h"
#include "core/sprite_depth.h"
#include "engine/curve.h"
#include "engine/frame.h"
#include "engine/letters.h"
#include "text/language.h"
#include "ui/kit/look.h"

namespace {

constexpr float large = 4 / 3.f, margin = 3;  // the letters' pixels stay whole

std::string colored(std::string_view text) {
    std::string made;
    bool open = false;
    for (const char letter : text) {
        if (letter != '*') made += letter;
        else made += std::exchange(open, !open) ? "[-]" : "[e0480c]";
    }
    return open ? made + "[-]" : made;
}

}  // namespace

Tutorial_Caption& Tutorial_Caption::Build(Obj Parent) {
    const auto& depth = _Sprite.depth.tutorial.text;
    auto& made = page<Tutorial_Caption>(Parent, {.hidden = true});
    made.band = sprite(made.obj, "Tutorial_Band",
                       {.width = _Screen.width + 2, .height = 28, .depth = depth.bg, .alpha = 0.75f});
    made.pivot = object(made.obj);
    made.hand = sprite(made.pivot, "Tutorial_Wave", {.depth = depth.bg, .pivot = Pivot::bottom, .hidden = true});
    made.body = sprite(made.pivot, "", {.depth = depth.texts[0]});
    for (const int side : {0, 1}) {
        made.brackets[side] =
            sprite(made.pivot, "", {.scale = {side ? -1.f : 1.f, 1}, .depth = depth.texts[0], .pivot = Pivot::right});
        made.cheeks[side] = sprite(made.pivot, "Tutorial_Cheek", {.depth = depth.texts[1]});
    }
    made.eyes = sprite(made.pivot, "Tutorial_Eyes", {.depth = depth.texts[1]});
    const bool kana = Language_Layout::current() == language_Id.japanese__Hiragana;  // its lines are the longest
    made.words = label(made.pivot, "", {.size = kana ? 7 / 1.2f : 7, .depth = depth.texts[1], .color = look::ink});
    made.Set(face);
    return made;
}

void Tutorial_Caption::Set(Manner Manner_) {
    if (Manner_ == same) return;
    manner = Manner_;
    const float scale = manner == plain || manner == last_Title ? 1 : large;
    const std::string kind = manner == title || manner == last_Title ? "Title" : "Standard";
    pivot.scale({scale, scale});
    body.name("Tutorial_Body_" + kind);
    for (const Sprite bracket : brackets) bracket.name("Tutorial_Bracket_" + kind);
    words.width((_Screen._width.standard - 4) / scale - 2 * (margin + brackets[0].width()));
    Draw();
}

void Tutorial_Caption::Text(std::string Content) {
    full = std::move(Content);
    ends = letter_ends(full);
    shown = 0;
    hand.obj.active(false);
    Draw();
}

void Tutorial_Caption::Show(int Count) {
    Count = std::clamp(Count, 0, Letters());
    if (std::exchange(shown, Count) != Count) Draw();
}

void Tutorial_Caption::Draw() {
    const std::string text = colored(std::string_view(full).substr(0, ends[shown]));
    // The face is the same in every language.
    Language_Layout::Language_Set(words, text, manner == face ? Constants::bitmap : Constants::setting);
    const float width = shown > 0 ? std::min(words.extent().x, words.type().width) : 0;
    const float half = std::round(width / 2) + (manner == face || shown == 0 ? 0 : 1);
    body.size(std::max(2 * static_cast<int>(half), 1) + 1, picture(body.picture()).height);
    for (const int side : {0, 1}) {
        const float x = side ? half : -half;
        brackets[side].obj.at({x, 0});
        cheeks[side].obj.at({x + (side ? 2 : -2), -1.5f});
        cheeks[side].obj.active(manner == face && shown > 0 && shown == Letters());
    }
    eyes.obj.active(shown == 0 && manner != title && manner != last_Title);
    hand.obj.at({half + 5, -1});
}

void Tutorial_Caption::Wave() {
    hand.obj.active(true);
    wave_Timer = 0;
}

void Tutorial_Caption::Place(float Y, bool Has_Band) {
    obj.at({obj.at().x, Y});
    band.obj.active(Has_Band);
}

void Tutorial_Caption::_Update() {
    static const Curve spring{{0, 0}, {time_Spring / 2, 3}, {time_Spring, 0}};
    if (spring_Timer < time_Spring) pivot.at({0, spring.at(spring_Timer += frame_time())});
    if (hand.obj.active()) hand.obj.angle(-35 + 20 * std::sin(12 * (wave_Timer += frame_time())));
}
