/*
 * Lays out the open instrument's screen and shows the state of its switches and octave. Build
 * hangs all of it below one root: the corner buttons in a group of their own, then the octave's
 * arrows, then the body. So a menu can hide the whole, and a melody just the corners.
 * Switches__Refresh and Tone_Set need what Build has made and are called after it.
 */
#include "core/screen_fit.h"
#include "ui/hud/hud.h"
#include "ui/instruments/view.h"
#include "ui/kit/side.h"
#include "ui/manager.h"

using Self = UI__Gameplay__Instrument;

// Each tint colours one layer, whose drawing is named after the base: the second of "X" is
// "X_Layer_2". The layers are children of the base, so an offset is given to the base alone, and
// moving or turning it takes them along.
Obj tinted_drawing(Obj Parent, std::string_view Name, const Look& How, std::span<const Color> Tints) {
    const Obj made = sprite(Parent, Name, How).obj;
    for (int layer = 0; const Color tint : Tints)
        sprite(made, std::string(Name) + "_Layer_" + std::to_string(++layer),
               {.depth = How.depth, .pivot = How.pivot, .color = tint});
    return made;
}

static Obj corner_button(Obj Parent, std::string_view Name, float X) {
    const Obj made =
        sprite(Parent, Name, {.x = sided(X), .depth = HUD::depth.button, .alpha = UI__Manager::button_Alpha.on}).obj;
    collider(made, {20, 21});
    return made;
}

void Instrument_View::Build() {
    const Instrument_Kind& row = Instrument_Kind::Open();
    const float side = _Screen._anchor.width_Half, top = _Screen._anchor.height_Half;
    auto& buttons = Self::buttons;
    root = object(obj);
    corners = object(root);

    top_Left = object(corners, {.x = sided(-side), .y = top - HUD::row_Top});
    float x = 15;
    // Hands out x and moves on by 21: 15, 36, 57 and so on. A button that is left out leaves no
    // gap. Colliders 20 wide keep neighbours 1 apart.
    const auto next = [&](std::string_view name) { return corner_button(top_Left, name, std::exchange(x, x + 21)); };
    buttons[Self::ui] = next("UI_Gameplay_Hide");
    if (row.marks) buttons[Self::setting] = next("UI_Gameplay_Instrument_Setting");
    buttons[Self::compose] = next("UI_Gameplay_Instrument_Compose");
    buttons[Self::demo] = next("UI_Gameplay_Instrument_Demo");
    if (row.Term__Keyboard()) {
        buttons[Self::play] = next("UI_Gameplay_Instrument_Play");
        prompt =
            sprite(buttons[Self::play], "UI_Menu_Slot_Mark", {.x = sided(6.5f), .y = 5, .depth = HUD::depth.over}).obj;
    }
    const Obj bottom_Right = object(corners, {.x = sided(side), .y = HUD::row_Bottom - top});
    buttons[Self::music] = corner_button(bottom_Right, "UI_Gameplay_Instrument_Music", -30);
    buttons[Self::sound] = corner_button(bottom_Right, "UI_Gameplay_Instrument_Sound", -12);

    if (row.arrows != Instrument_Kind::none) {
        // For the weak hand: the strong one plays.
        const float hand = Global.setting.player.strong_Hand ? 1 : -1;
        // With side = 100, this is -85 for a strong hand and 85 otherwise.
        step = object(root, {.x = (15 - side) * hand, .y = 20});
        // The lower arrow goes to index 0 and 11 below the middle, the upper to index 1 and 11
        // above. The negative scale turns the same drawing upside down.
        for (const int way : {-1, 1}) {
            const Obj arrow = Self::arrows[way > 0] =
                sprite(step, "UI_Gameplay_Tone_Arrow",
                       {.y = 11.f * way, .scale = Vec2(hand, way), .depth = HUD::depth.button})
                    .obj;
            collider(arrow, {28, 19}, {0, -1});
        }
        // Has no picture until Tone_Set gives it one.
        tone_Mark = sprite(step, "", {.depth = HUD::depth.button, .alpha = UI__Manager::button_Alpha.on});
    }
    // The body's origin is the middle of the screen's lower edge, so the builders count their
    // heights from there.
    body = &row.build(object(root, {.y = -_Screen.height / 2.f}));
}

void Instrument_View::Switches__Refresh() const {
    const auto& buttons = Self::buttons;
    // The button that hides the others stays, or there would be no way to bring them back. The
    // arrows aren't among these and remain as well.
    for (const Obj button : buttons) button.active(_setting.ui || button == buttons[Self::ui]);
    tone_Mark.obj.active(_setting.ui);
    UI__Manager::Button__Alpha({buttons[Self::ui]}, _setting.ui);
    UI__Manager::Button__Alpha({buttons[Self::music]}, _setting.music);
    UI__Manager::Button__Alpha({buttons[Self::sound]}, _setting.sound);
}

void Instrument_View::Tone_Set(int Step) {
    tone = Step;
    tone_Mark.name(tone == Note::middle ? "UI_Gameplay_Tone_2" : "UI_Gameplay_Tone_1");
    // Both outer octaves share a drawing, turned over for the upper one.
    tone_Mark.obj.scale({1, tone == Note::upper ? -1.f : 1.f});
    // The colours of the keys that fall in those octaves.
    const Color lit[] = {rgb(0xF8B551), rgb(0x7BFF5A)};
    for (const bool upper : {false, true}) {
        const bool on = tone == (upper ? Note::upper : Note::lower);
        const Sprite arrow{Self::arrows[upper]};
        arrow.color(on ? lit[upper] : Color{});
        arrow.alpha(on ? 1 : UI__Manager::button_Alpha.off);
    }
}
