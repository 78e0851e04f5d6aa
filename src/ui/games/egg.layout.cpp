/*
 * Builds the hatching egg's objects once and afterwards poses them from the game's state. Build
 * hangs both shell halves and the chick on a pivot, adds the nest and the greeting, and ends with
 * Refresh. Refresh derives each position, angle, picture and transparency from `phase`, `clock`,
 * `shaking` and `chirping`, so it keeps no state of its own and may be called at any time after
 * Build. The greeting's size and stroke depend on screen height and language and are settled at
 * building; its colours and fading follow the clock.
 */
#include "ui/games/egg.h"
#include "blocks/easter.h"
#include "core/my_behaviour.h"
#include "core/screen_fit.h"
#include "engine/curve.h"
#include "ui/games/egg_colors.h"
#include "ui/kit/wording.h"

#define EGG "UI_Gameplay_Easter_Egg_"

namespace {

using Self = UI__Gameplay__Easter_Egg;
using Tongue = Language_Layout;

// Greater numbers lie in front: the chick at 105 sits between the inside of the shell at 100 and
// the lower half at 110, which hides its feet.
constexpr struct { int inside, chick, bottom, top, nest, greeting; } depth{100, 105, 110, 115, 120, 125};
// Shell and chick heights count from the foot, where the pivot is. The shell's centre is thus at
// -54 + 38 = -16 on the table.
constexpr float foot = -54, shell_Y = 38, chick_Y = 48, lift = 30;
constexpr float flutter = 0.1f, appear_Time = 0.5f;

bool speaks(std::initializer_list<int> languages) { return std::ranges::count(languages, Tongue::current()) > 0; }

// How much larger the greeting is on the tallest screen: long words have little room to grow.
float growth() {
    constexpr auto& id = language_Id;
    if (Tongue::Term_Language_Japanese()) return 0;
    return Tongue::Term_Language_Spanish() || speaks({id.hungarian, id.kazakh, id.russian, id.thai}) ? 0.1f : 0.5f;
}

// A thick stroke would clog these letters.
bool fine_script() {
    constexpr auto& id = language_Id;
    return Tongue::Term_Language_Align_Right() || Tongue::Term_Language_Chinese() ||
           speaks({id.bengali, id.hindi, id.korean});
}

}  // namespace

void Self::Build() {
    // A Shell is three Tones of three colours, which makes the nine coats in member order: ground,
    // pattern, flower middles. Another member in Shell would change its size and stop this from
    // compiling.
    const auto coats = std::bit_cast<std::array<Color, 9>>(egg_colors::of(tile_Id));
    const std::string pattern = Easter_Egg::pattern(tile_Id).text;
    sprite(obj, EGG "Nest_Back", {.y = foot + 10, .depth = depth.inside});
    sprite(obj, EGG "Nest_Front", {.y = foot + 10, .depth = depth.nest});
    // The pivot stands at the foot, so that a shake rocks the egg on its base and not round its
    // centre. The nest hangs on `obj` and keeps still.
    pivot = object(obj, {.y = foot});
    whole = object(pivot, {.y = shell_Y});
    // This box covers the closed egg. Refresh switches it off once the egg is open, which leaves
    // the boxes of the lower half and the chick.
    collider(whole, {64, 80});
    bottom = tinted(pivot, EGG "Shell_Bottom" + pattern, coats, {.y = shell_Y, .depth = depth.bottom}).obj;
    collider(bottom, {64, 36}, {0, -22});
    sprite(bottom, EGG "Shell_Inside", {.depth = depth.inside});
    // No height is given here; the Refresh at the end of Build sets it.
    top = tinted(pivot, EGG "Shell_Top" + pattern, coats, {.depth = depth.top});
    chick = sprite(pivot, EGG "Chickren", {.depth = depth.chick}).obj;
    collider(chick, {60, 38}, {0, 5});
    wings = sprite(chick, EGG "Chickren_Hand_1", {.depth = depth.chick - 1});
    beak = sprite(chick, EGG "Chickren_Mouth_1", {.depth = depth.chick + 1});
    Build__Greeting();
    Refresh();
}

void Self::Build__Greeting() {
    const std::string first = wording(text_Row.easter_Egg.text_1), second = wording(text_Row.easter_Egg.text_2);
    // A second text of "_" marks a greeting of one line.
    const bool single = second == "_";
    const float taller = _Screen._anchor.height - _Screen._height.standard;
    // On a standard screen this is 1. Halfway to the tallest, with a growth of 0.5, it is 1 + 0.5
    // * 0.5 = 1.25.
    const float scale = 1 + growth() * taller / (_Screen._height.max - _Screen._height.standard);
    greeting = object(obj, {.y = 36 + taller / 4 + (single ? 4 : 0), .scale = {scale, scale}});

    const float stroke = fine_script() ? 0.15f : 0.3f;
    const auto add = [&](const std::string& text, float y) {
        // Each line is written twice: a back copy with a stroke 1.5 wider, which stays purple, and
        // one depth before it a front copy, which Refresh__Greeting recolours.
        const auto written = [&](int in_Depth, float distance) {
            const Label made = label(greeting, "", {.y = y, .size = 18, .depth = in_Depth, .width = 118});
            Tongue::Language_Set(made, text);
            made.outline(_Palette._purple.a._4_5, distance);
            return made;
        };
        lines.push_back({written(depth.greeting, stroke + 1.5f), written(depth.greeting + 1, stroke)});
    };
    if (single) return add(Tongue::Term_Language_Align_Right() ? first : ' ' + first, -6);
    // The lower line goes in first, because `lines` runs from below and the colours are stepped in
    // that order.
    add(' ' + second, -6);
    add(first, 12.5f);
}

void Self::Refresh() const {
    // An eighth of shake_Time is 0.0625 s, so `shaking` at 0.0625 gives 1 and an angle of 5.
    // Without a shake the value is 0 and the egg stands upright.
    static const Curve wobble{{0, 0}, {1, 5}, {3, -5}, {5, 5}, {7, -5}, {8, 0}};  // in eighths
    static const Curve fade{{0, 1}, {open_Time / 2, 1}, {open_Time, 0}};
    // Changes every 0.1 s: 0.05 s gives false, 0.15 s true, 0.25 s false again.
    const auto off_Beat = [](float seconds) { return static_cast<int>(seconds / flutter) % 2 == 1; };
    const float risen = phase == opening ? clock : 0;
    pivot.angle(wobble.at(8 * shaking.value_or(0) / shake_Time));
    whole.active(phase != open);
    top.obj.active(phase != open);
    // After 0.25 s of opening the top has risen 15 and stands at 53; only from then on does it
    // fade.
    top.obj.at({0, shell_Y + lift * risen / open_Time});
    top.alpha(fade.at(risen));

    chick.active(phase != closed);
    chick.at({0, chick_Y - (off_Beat(clock) ? 0.5f : 0)});
    wings.name(off_Beat(clock) ? EGG "Chickren_Hand_2" : EGG "Chickren_Hand_1");
    if (!chirping) beak.name(EGG "Chickren_Mouth_1");
    else beak.name(off_Beat(*chirping) ? EGG "Chickren_Mouth_3" : EGG "Chickren_Mouth_2");
    Refresh__Greeting();
}

void Self::Refresh__Greeting() const {
    const float shown = phase == open ? clock - cheer_Delay : 0;
    greeting.active(shown > 0);
    if (shown <= 0) return;
    // The colour moves on every 0.1 s, and each line is three colours ahead of the one below. At
    // 0.25 s the lower line has step 2 and the upper 5, before the remainder wraps them into the
    // table.
    int step = shown / flutter;
    for (const auto& [back, front] : lines) {
        const Color color = Confetti::colors[step % std::size(Confetti::colors)][0];
        front.color(color);
        // Only the colour of the outline changes; its distance is read back, since Build chose it
        // by script.
        front.outline(color, front.type().distance);
        for (const Label one : {back, front}) one.alpha(std::min(shown / appear_Time, 1.f));
        step += 3;
    }
}
