/*
 * Keeps at most one full-screen page live. Enter takes the old page down before it sets the new
 * state, and Frame then makes the new page the live one and adds its rays and cross. A page ends
 * through Close when the player leaves it, or through Check when the main state has changed by
 * other means.
 */
#include "ui/kit/full_screen.h"

#include "audio/sound_manager.h"
#include "core/main.h"
#include "core/manager.h"
#include "core/my_behaviour.h"
#include "core/screen_fit.h"
#include "core/state_terms.h"
#include "ui/games/voice.h"
#include "ui/hud/gameplay.h"
#include "ui/kit/message.h"
#include "ui/kit/side.h"
#include "ui/manager.h"

static void Take_Down() {
    if (!live<Full_Screen>) return;
    // Closing runs while the page still exists, so it can reach its own members to stop what
    // sounds. Destroying comes last for that reason.
    live<Full_Screen>->Closing();
    UI__Gameplay__Table_Game__Voice::Close();
    live<Full_Screen>->obj.destroy();
}

Obj Full_Screen::Enter(int S) {
    Take_Down();
    Main.State__Set(S);
    UI__Manager::Color__Menu();
    mag->sound->Tap();
    return UI__Gameplay::root;
}

Vec2 Full_Screen::Corner(int Place) {
    // Each place lies 21 further in than the one before: place 0 is 11 from the edge, place 2 is
    // 53.
    return {sided(_Screen._anchor.width_Half - 11 - 21 * Place), _Screen._anchor.height_Half - 11};
}

void Full_Screen::Frame(int S) {
    live<Full_Screen> = *this;
    // Check compares this with Main.state to notice that something else has taken over.
    state = S;
    sprite(obj, "UI_Rays", {.depth = 1, .color = rgb(0x6FC8FF), .alpha = 0.55f});
    close = sprite(obj, "UI_Gameplay_Toy_Close", {.x = Corner(0).x, .y = Corner(0).y, .depth = button_Depth}).obj;
    collider(close, {21, 22});
}

void Full_Screen::Close() {
    if (Term__State__UI__Gameplay__Voice(Main.state)) mag->sound->Tap();  // a tool is put away quietly
    Take_Down();
    UI__Message::Disable(_State.gameplay.active, false);
}

void Full_Screen::Check() {
    if (!live<Full_Screen> || Main.state == live<Full_Screen>->state) return;
    if (in(_State.gameplay.voice, Main.state)) return;  // the question about the microphone leads back here
    Take_Down();
    if (Main.state == _State.gameplay.active) UI__Message::Disable(Main.state, false);
}

Screen full_screen(Screen made) {
    made.pass = Pass::gameplay;
    // A screen that brings its own update keeps it, and the page's _Update is then not called from
    // here.
    if (!made.update)
        made.update = [] {
            if (live<Full_Screen>) live<Full_Screen>->_Update();
        };
    made.taps.emplace_back(&Full_Screen::close, Full_Screen::Close);
    made.back = Full_Screen::Close;
    return made;
}
