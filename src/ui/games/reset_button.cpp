/*
 * Drives a button that needs two taps. The first tap leads from `standby` over a 0.2 s press to
 * `confirm`; without a second one it fades back after 2 s. `Enter` sets the look of each state,
 * and `_Update` times the way to the next.
 */
#include "ui/games/reset_button.h"

#include "audio/sound_manager.h"
#include "core/manager.h"
#include "engine/between.h"
#include "ui/kit/full_screen.h"
#include "ui/kit/note.h"
#include "ui/kit/side.h"
#include "ui/kit/wording.h"

static constexpr struct { float press, confirm, color_Change; } lasts{0.2f, 2, 0.5f};

Reset_Button Reset_Button::Build(Obj Parent, Color Standby, Color Confirm) {
    constexpr int depth = Full_Screen::button_Depth;
    Reset_Button made;
    made.calm = Standby;
    made.armed = Confirm;
    made.obj = object(Parent);
    made.obj.at(Full_Screen::Corner(1));
    collider(made.obj, {21, 22});
    made.button = tinted(made.obj, "UI_Gameplay_Table_Game_Button_Reset_Button_Up", {&Standby, 1}, {.depth = depth});
    made.icon = object(made.obj);
    sprite(made.icon, "UI_Gameplay_Table_Game_Reset", {.y = 1.5f, .scale = {sided(1), 1}, .depth = depth + 1});
    return made;
}

void Reset_Button::Enter(State next) {
    state = next;
    timer = 0;
    // A button that was never built still keeps its state but has nothing to draw.
    if (!obj) return;
    const bool down = state == standby_Press || state == confirm_Press;
    button.name(std::string("UI_Gameplay_Table_Game_Button_Reset_Button") + (down ? "_Down" : "_Up"));
    icon.at({0, down ? -1.f : 0});
    // Read before the colour is set, as the fades start from what is showing now.
    from = button.sprites[0].color();
    if (state < to_Confirm) button.sprites[0].color(state < confirm ? calm : armed);
}

bool Reset_Button::Input() {
    // The first press already counts as armed, so a quick double tap works. Taps during
    // `confirm_Press` or `to_Confirm` do nothing.
    if (Term__Armed()) {
        Enter(confirm_Press);
        return true;
    }
    if (state == standby || state == to_Standby) {
        Enter(standby_Press);
        UI__Note::_Start(wording(text_Row.other.press_Again), UI__Note::_time._short);
        mag->sound->Tap();
    }
    return false;
}

void Reset_Button::_Update(bool Playing) {
    // Leaving before the timer is advanced halts the two seconds while nobody plays.
    if (state == standby || (state == confirm && !Playing)) return;
    timer += frame_time();
    if (state == confirm) {
        if (timer >= lasts.confirm) Enter(to_Standby);
    } else if (state < to_Confirm) {
        if (timer >= lasts.press) Enter(state == standby_Press ? confirm : standby);
    } else if (timer >= lasts.color_Change) {
        Enter(state == to_Confirm ? confirm : standby);
    } else {
        button.sprites[0].color(between(from, state == to_Confirm ? armed : calm, timer / lasts.color_Change));
    }
}
