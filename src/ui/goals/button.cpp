// The flag at the edge of the strong hand, with a bubble that says how the goal stands.
#include "core/global.h"
#include "core/main.h"
#include "core/manager.h"
#include "core/screen.h"
#include "core/screen_fit.h"
#include "core/state_ids.h"
#include "engine/curve.h"
#include "net/multiplayer.h"
#include "progress/goals/goals.h"
#include "render/view/camera_manager.h"
#include "ui/hud/gameplay_parts.h"
#include "ui/hud/hud.h"
#include "ui/kit/hand.h"
#include "ui/kit/side.h"

namespace {

using Self = UI__Gameplay__Explore;
constexpr auto& first = _Explore._id.startup;

struct Flag {
    Obj obj, sign;
    Sprite bubble;
    Pointing_Hand hand;
    float jump_Timer = 1, hop_Timer = 1;  // both are over

    // What Show is to put on the screen. direction is here only so that a change of it brings on a
    // new Show, which itself asks sided. As side starts at 0 and _Update gives 1 or -1, the first
    // frame differs and calls Show.
    struct Look {
        bool shown = false, reached = false, day_Over = false, pointed_At = false;
        float side = 0, direction = 0;
        bool operator==(const Look&) const = default;
    } look;
    void Show(const Look&);
};

// With others in the room the flag needs the display_Multiplayer setting as well.
bool Term__Available() {
    const auto& setting = Global.setting.explore;
    return Main.state == _State.gameplay.active && setting.is_Explore && !mag->Term__Tutorial() &&
           !UI__Gameplay__Video::Term__Mode() && !mag->camera->Term__Zoom__Max() &&
           (mag->multi->Term__Status__Single() || setting.display_Multiplayer);
}

void Flag::Show(const Look& wanted) {
    look = wanted;
    obj.active(look.shown);
    // A half width of 100 puts the flag at 85.5 or -85.5, by the strong hand.
    obj.at({look.side * (_Screen._anchor.width_Half - 14.5f), obj.at().y});
    sign.scale({sided(1), 1});
    bubble.obj.active(!look.day_Over);
    bubble.name(look.reached ? "UI_Gameplay_Prompt_Tick" : "UI_Gameplay_Prompt_Note");
    // Taken away first, so that no hand stays behind when the flag is hidden or no longer pointed
    // at.
    hand.Disable();
    // From below, since beside the flag stands what the room says.
    if (look.shown && look.pointed_At) hand.Point(obj, {0, -11}, Pointing_Hand::down, {.depth = HUD::depth.over});
}

}  // namespace

void Self::Init() {
    auto& flag = page<Flag>(UI__Gameplay::main_Root, {.y = 26, .hidden = true});
    button__Root = object(flag.obj);
    const Collider touch = collider(button__Root, {26, 20});
    const Sprite sign = sprite(button__Root, "UI_Gameplay_Explore", {.depth = HUD::depth.button, .alpha = 0.9f});
    flag.sign = sign.obj;
    flag.bubble = sprite(flag.obj, "UI_Gameplay_Prompt_Note", {.depth = HUD::depth.over});
    live<HUD>->parts.push_back({.sprites = {sign}, .colliders = {touch}});
    // A part apart from the sign, as the bubble has its own alpha and takes no touch.
    live<HUD>->parts.push_back({.sprites = {flag.bubble}, .alpha = 1});
    State__Ready();
}

// It jumps after some seconds of play.
void Self::State__Ready() { live<Flag>->jump_Timer = -3; }

void Self::Enable__Spring() {
    if (!live<Flag>) return;
    Flag& flag = *live<Flag>;
    if (flag.jump_Timer < 0) flag.jump_Timer = 1;  // called for early, it stands still
    // Set to 0, the timer starts the two hops at once; a goal not yet reached gives none.
    if (Goals::current.reached) flag.hop_Timer = 0;
}

void Self::_Update() {
    static const Curve jump{{0, 0}, {0.1f, 1.5f}, {0.2f, 0}}, hops{{0, 0}, {0.1f, 2}, {0.2f, 0}, {0.3f, 2}, {0.4f, 0}};
    Flag& flag = *live<Flag>;
    const Goals::Current& goal = Goals::current;
    // The hand points only for the goal first.tree.climb, until it has been seen and again once it
    // is reached.
    const Flag::Look look{.shown = Term__Available(),
                          .reached = goal.reached,
                          .day_Over = Goals::Term__Day_Over(),
                          .pointed_At = goal.id == first.tree.climb && (!goal.seen || goal.reached),
                          .side = Global.setting.player.strong_Hand ? 1.f : -1.f,
                          .direction = sided(1)};
    if (look != flag.look) flag.Show(look);
    // A hidden flag returns before the timers, so they stand still until it can be seen.
    if (!look.shown) return;
    flag.sign.at({0, jump.at(flag.jump_Timer += frame_time())});
    flag.bubble.obj.at({sided(7.5f), 7.5f + hops.at(flag.hop_Timer += frame_time())});
    flag.hand._Update();
}
