/*
 * Decides each frame whether the button for a film may be seen, and builds or destroys it when
 * that changes. wait is shared by all of it: Interval__Start and a finished film set it, and
 * _Update runs it down. A tap leads to Input_Confirm, whose dialog is served by the screen at the
 * end; from there Watch starts the film, and both of its outcomes lead back to the game.
 */
#include "ui/candy/free_candy.h"

#include "audio/sound_manager.h"
#include "core/global.h"
#include "core/main.h"
#include "core/manager.h"
#include "core/screen_fit.h"
#include "core/state_terms.h"
#include "net/multiplayer.h"
#include "render/view/camera_manager.h"
#include "ui/candy/ads.h"
#include "ui/candy/get_candy.h"
#include "ui/hud/gameplay_parts.h"
#include "ui/hud/hud.h"
#include "ui/kit/dialog.h"
#include "ui/kit/message.h"
#include "ui/kit/wording.h"

namespace {

using Self = UI__Gameplay__Free_Candy;

float wait = 0;   // seconds of play until it comes up
float timer = 0;  // of its hops
Obj hopping;

constexpr auto passing = any(_State.gameplay.hide, _State.gameplay.tile_Edit);

bool Term__Available() {
    return Main.state == _State.gameplay.active && Global.candy.not_Enoughed && Global.setting.advertise.is_Ad_Pop &&
           !mag->Term__Tutorial() && !mag->multi->Term() && !mag->camera->Term__Zoom__Max() &&
           !UI__Gameplay::Term__Special() && !UI__Gameplay__Video::Term__Recording();
}

// At the edge of the hand that has less to do.
void Build() {
    // Goes by the player's hand and not by the language, hence no sided(). With a half width of
    // 160 the button stands at 145 or -145, and its collider, moved 2.5 outwards, ends exactly at
    // the screen's edge.
    const float side = Global.setting.player.strong_Hand ? -1 : 1;
    const Obj button = Self::button_Obj =
        object(UI__Gameplay::main_Root, {.x = side * (_Screen._anchor.width_Half - 15), .y = 26});
    collider(button, {25, 22}, {side * 2.5f, -2});
    hopping = sprite(button, "UI_Free_Candy", {.depth = HUD::depth.button}).obj;
    const Label caption = HUD::Read_Out(button, -10);
    caption.width(28);
    Language_Layout::Language_Set(caption, wording(text_Row.free_Candys.free));
}

void Message__Disable() { UI__Message::Disable(_State.gameplay.active, false); }

void Finished() {
    Message__Disable();
    // Set as the dialog goes, because an _Update in the dialog's state puts wait to 0. A failed
    // film sets no pause, so the button may return at once.
    wait = Ads::pause;
}

void Watch() {
    mag->sound->Tap();
    mag->ads->Show({.finished = Finished, .failed = Message__Disable});
}

void Close() {
    Message__Disable();
    mag->sound->Tap();
}

}  // namespace

void Self::Interval__Start() { wait = 3; }

void Self::_Update() {
    const bool available = Term__Available();
    // After a menu it is there at once. The eye and the tile editor only hold the wait up.
    if (available) wait -= frame_time();
    else if (!passing(Main.state)) wait = 0;
    const bool shown = available && wait <= 0;
    // The handle itself tells whether the button is up. As it is built anew each time, a changed
    // strong hand counts from the next appearance.
    if (shown != static_cast<bool>(button_Obj)) {
        button_Obj.destroy();
        timer = 0;
        if (shown) Build();
    }
    // hopping is a child of the button and gone with it, so it must not be touched below.
    if (!shown) return;
    static const Curve hops{{0, 0}, {0.1f, 1.5f}, {0.2f, 0}, {0.3f, 1.5f}, {0.4f, 0}};
    // Two hops in 0.4 s, then 10 s of rest. Only the picture moves; the collider stays in place.
    Timers::Term_Timer(timer, hops.end() + 10, true);
    hopping.at({0, hops.at(timer)});
}

void Self::Unlock__Check() {
    // Saved once; nothing here takes it back.
    if (!Global.candy.not_Enoughed) Global::Save(Global.candy.not_Enoughed, true);
}

void Self::Input_Confirm() {
    constexpr auto& text = text_Row.free_Candys.confirm;
    std::string title = wording(text.title);
    Strings::String_Replace(title, "[Number]", std::to_string(Ads::reward));
    UI__Message::OK(_State.gameplay.free_Candys_Confirm, title, wording(text.content), wording(text.button));
    mag->sound->Tap();
}

// The null given to candy_tap makes the candy page close into the game, not back to this dialog.
const Listed_Screen free_candy{{
    .state = _State.gameplay.free_Candys_Confirm,
    .taps = {{&UI__Message__Button__Prefab::ok__Root, Watch},
             {&UI__Message__Prefab::button__Close__Root, Close},
             candy_tap(nullptr)},
    .outside = stays,
    .back = Close,
}};
