/*
 * Shows the calculator as a full screen and passes taps on to a Calculation. Build lays out
 * display and keyboard in the colours of a style and draws the first state. From then on Input_Key
 * hands over the key, redraws the display from Shown and starts the press of the key, which
 * _Update ends. Where point and apostrophes belong is decided by Calculation and only drawn here.
 */
#include "audio/sound_manager.h"
#include "core/manager.h"
#include "core/state_ids.h"
#include "progress/explore_manager.h"
#include "ui/hud/gameplay_parts.h"
#include "ui/kit/full_screen.h"
#include "ui/kit/look.h"
#include "ui/kit/tinted.h"
#include "ui/tools/calculation.h"
#include "ui/tools/calculator_styles.h"
#include "world/tiles/ids.h"

namespace {

using enum Calculation::Key;

constexpr float press_Time = 0.1f, press_Offset = 0.5f;
// In the order of the keys from dot to equal, since key faces and display both look a sign up by
// key minus dot.
constexpr const char* signs[] = {"_Dot", "_Plus", "_Minus", "_Multiply", "_Divide", "_Equal"};

// The equals key is two rows high.
// clang-format off
constexpr int keyboard[4][5] = {
    {7, 8,           9,   divide,   all_Clear},
    {4, 5,           6,   multiply, clear},
    {1, 2,           3,   minus,    equal},
    {0, double_Zero, dot, plus,     -1},
};
// clang-format on

struct Calculator : Full_Screen {
    Calculation calculation;

    struct Key_View {
        Obj obj, pivot;
        float down = 0;  // for so long yet
    };
    // Indexed by key, so the place of a tapped entry is the id that Input_Key receives.
    std::array<Key_View, key_Number> keys;
    struct {
        Sprite digit, dot, apostrophe;
    } places[Calculation::places];
    Sprite function;

    void Build(const Calculator_Style&);
    void Key__Build(int Id, Vec2 At, const Calculator_Style&);
    void Refresh() const;
    void Input_Key(int Id);
    void _Update() override;
    std::string Report() const override { return calculation.Shown().Text(); }
};

void Calculator::Build(const Calculator_Style& style) {
    tinted(obj, "UI_Gameplay_Calculator_Case", style.body, {.depth = 10});
    label(obj, "PIMO", {.x = -54, .y = 49.5f, .depth = 11, .pivot = Pivot::left, .color = style.name});
    function = sprite(obj, "", {.x = -50.5f, .y = 31.5f, .depth = 11, .color = _Palette._grey._95});
    // places[0] is the rightmost, at 48.5, and the others follow 9 apart down to -41.5. This
    // matches Display, which counts places from the right.
    for (float x = 48.5f; auto& place : places) {
        place = {sprite(obj, "", {.x = x, .y = 31.5f, .depth = 11, .color = _Palette._grey._95}),
                 sprite(obj, "UI_Gameplay_Calculator_Display_Dot", {.x = x + 4.5f, .y = 24.5f, .depth = 11}),
                 sprite(obj, "UI_Gameplay_Calculator_Display_Apostrophe", {.x = x - 4.5f, .y = 40.5f, .depth = 11})};
        x -= 9;
    }
    for (int row = 0; row < 4; ++row)
        for (int column = 0; column < 5; ++column)
            if (const int id = keyboard[row][column]; id >= 0)
                Key__Build(id, {23.f * (column - 2), 6.5f - 17 * row}, style);
    Refresh();
}

void Calculator::Key__Build(int Id, Vec2 At, const Calculator_Style& style) {
    // Digits, 00 and the point take the first set of colours, operators and equals the second, the
    // two clear keys the third.
    const auto& [symbol, surface, bottom] = style.keys[Id < plus ? 0 : Id < clear ? 1 : 2];
    const bool tall = Id == equal;
    const std::string name = tall ? "UI_Gameplay_Calculator_Key_Tall" : "UI_Gameplay_Calculator_Key";
    // The tall key is centred between its two rows: -27.5 - 8.5 = -36, midway between -27.5 and
    // -44.5.
    const Obj key = keys[Id].obj = object(obj, {.x = At.x, .y = tall ? At.y - 8.5f : At.y});
    collider(key, {23, tall ? 34.f : 17});
    sprite(key, name + "_Bottom", {.y = -1, .depth = 11, .color = bottom});
    // Only this part moves when the key is pressed; the collider and the bottom stay where they
    // are.
    const Obj top = keys[Id].pivot = object(key, {.y = press_Offset});
    sprite(top, name + "_Surface", {.y = 0.5f, .depth = 12, .color = surface});
    if (Id >= dot && Id <= equal) {
        const Look sign{.y = 0.5f, .scale = {2 / 3.f, 2 / 3.f}, .depth = 13, .color = symbol};
        sprite(top, std::string("UI_Gameplay_Calculator_Sign") + signs[Id - dot], sign);
        return;
    }
    const std::string words = Id < double_Zero    ? std::to_string(Id)
                              : Id == double_Zero ? "00"
                              : Id == clear       ? "C"
                                                  : "AC";
    label(top, words, {.size = look::large, .depth = 13, .color = symbol});
}

void Calculator::Refresh() const {
    const std::string prefix = "UI_Gameplay_Calculator_Display";
    const auto ink = [](bool lit) { return lit ? _Palette._grey._95 : _Palette._grey._25; };
    const Calculation::Display shown = calculation.Shown();
    for (int p = 0; p < Calculation::places; ++p) {
        // Places beyond the last digit get the null character and are hidden. The digit '0' is a
        // different character, so zeros are shown.
        const char digit = p < std::ssize(shown.digits) ? shown.digits.rbegin()[p] : 0;
        places[p].digit.obj.active(digit);
        if (digit) places[p].digit.name(prefix + "_Number_" + (digit == '-' ? "Minus" : std::string{digit}));
        places[p].dot.color(ink(shown.Term__Dot(p)));
        places[p].apostrophe.color(ink(shown.Term__Apostrophe(p)));
    }
    function.obj.active(calculation.function != Calculation::no_Function);
    // Without a function the index would fall before the start of signs, so the name is set only
    // while the sprite is active.
    if (function.obj.active()) function.name(prefix + signs[calculation.function - dot]);
}

void Calculator::Input_Key(int Id) {
    // Only a key that has worked something out counts as use; the display is redrawn in any case.
    if (calculation.Input(Id)) mag->explore->Reach(_Explore._id.tile.office.calculator.use);
    Refresh();
    keys[Id].down = press_Time;
    mag->sound->Switch_Electronic();
}

void Calculator::_Update() {
    for (Key_View& key : keys) {
        // Looked at before the time is taken off, so a fresh press shows for at least one update,
        // however long the frame.
        key.pivot.at({0, key.down > 0 ? -press_Offset : press_Offset});
        key.down -= frame_time();
    }
}

}  // namespace

void UI__Gameplay__Tool::Calculator__Start(int I) {
    constexpr auto& tiles = _Tile::id.office.calculator;
    static_assert(std::size(Calculator_Style::all) == count_of<decltype(tiles)>);
    auto& page = Full_Screen::Open<Calculator>(_State.gameplay.calculator);
    // A calculator tile finds its style by its distance from the first id, which takes the ids to
    // follow one another without gaps. An id from elsewhere gets the first style.
    page.Build(Calculator_Style::all[in(tiles, I) ? I - first_of(tiles) : 0]);
}

const Listed_Screen calculator_tool = full_screen(
    {.state = _State.gameplay.calculator, .taps = {{&Calculator::keys, &Calculator::Input_Key}}, .outside = stays});
