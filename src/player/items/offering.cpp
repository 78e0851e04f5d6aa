// What is held out or up: a gift, a light, a radish for the rabbits, a snack for oneself.
#include "audio/sound.h"
#include "character/motion.h"
#include "objects/objects_manager.h"
#include "player/effect.h"
#include "player/hands/pick.h"
#include "player/hands/posture.h"
#include "player/items/items.h"
#include "player/others.h"
#include "progress/explore_manager.h"
#include "ui/hud/toolbar.h"
#include "world/physics/manager.h"

namespace {

constexpr auto& hands = Player__Part::hands;
constexpr auto& hint = _Guide.id.handheld;

// ---- gifts: the other takes them

void Give__Ready__Update() {
    if (!State::Term__Shown()) return;
    const bool kneeling = ply().state == _id.squat.kneel_Give.ready;
    State::_Set(kneeling ? _id.squat.kneel_Give.action : _id.give.action);
    Held::Give__Shy__Interact(
        Physics__Manager::Position_Offset(phy(), kneeling ? Item_Use::gift_Kneel : Item_Use::gift));
}
void Give__Action__Update() {
    if (State::Term__Shown() && !keys().action.keep) Shared::Action__End__State();
}

// ---- the radish: he creeps to and fro without turning

constexpr auto& feed = _id.radish.feed;
const auto& height() { return in(feed.up, ply().state) ? feed.up : feed.down; }

bool Keys__Feeding() {
    const int S = ply().state;
    const auto& now = height();
    if (!keys().action.keep) {
        Stand::Idle__Standard();
        return true;
    }
    if (S == now.idle && ply().Term__Handheld__Standard() && On_Ground::Keys__Common__Standard()) return true;

    const int asked = !hor() ? now.idle : hor() == phy().direction ? now.forward : now.backward;
    if (asked != S) {
        if (S == now.idle) Hint(hint.radish.feed.move);
        State::Set__Speed_Zero(asked);
        return true;
    }

    const bool raised = &now == &feed.up;
    if (!(raised ? keys()._down : keys()._up).start) return false;
    State::_Set(S - now.idle + (raised ? feed.down : feed.up).idle);
    Player__Sound::Play__Send(_Sound::_id.se.pick);
    Hint(raised ? hint.radish.feed.hand.down : hint.radish.feed.hand.up);
    return true;
}

void Radish__Feed__Move__Update() {
    Motion::Creep(ply());
    UI__Gameplay__Toolbar::Slot__Disable__Update();
}

// ---- a snack is gone with the third bite

constexpr auto& bun = _id.eat__Handheld.hot_Cross_Bun;
constexpr auto& cookie = _id.eat__Handheld.gingerbread_Man;
constexpr int bites = 3;

bool bitten() { return State::Sprite__Step() > 1; }  // and chews until the look is over

const auto& snack() { return in(bun, ply().state) ? bun : cookie; }
using Snack = std::remove_cvref_t<decltype(bun)>;

void Eat__Ready(const Snack& Of) {
    State::Set__Speed_Zero(Of.ready);
    now().combo = false;
    Hint(&Of == &bun ? hint.eat.hot_Cross_Bun : hint.eat.gingerbread_Man);
}

bool Keys__Eating() {
    const int S = ply().state, held = ply().Handheld__Id();
    const Snack& food = snack();
    const bool holds = &food == &bun ? Held_Item::Hot_Cross_Bun(held) : Held_Item::Gingerbread_Man(held);
    const bool pressed = keys().action.start;
    if (!holds && !(S == food.end && ply().Term__Handheld__Standard())) {
        Stand::Idle__Standard();
    } else if ((S == food.idle || S == food.end) && Item_Use::Try_Leave(Keys::Term__Direction__Keep())) {
        return true;
    } else if (S == food.end && holds) {
        now().number = 0;
        State::_Set(food.idle);
    } else if (pressed && (S == food.idle || (S == food.action && bitten()))) {
        Eat__Ready(food);
    } else {
        if (pressed) now().combo = true;
        return false;
    }
    return true;
}

void Eat__Ready__Update() {
    constexpr auto& goal = _Explore._id.handheld.eat;
    if (!State::Term__Shown()) return;
    if (++now().number < bites) return State::_Set(snack().action);
    State::_Set(snack().end);
    ply().Handheld__Standard();
    mag->explore->Reach(&snack() == &bun ? goal.hot_Cross_Bun : goal.gingerbread_Man);
}
void Eat__Action__Update() {
    if (bitten() && now().combo) Eat__Ready(snack());
    else if (State::Term__Shown() && !keys().action.keep) State::_Set(snack().idle);
}

}  // namespace

bool Item_Use::Try_Leave(bool Sideways) {
    if (keys()._down.start) Squat::Idle();
    else if (On_Spot::Term__Look_Up__Start()) Stand::Look_Up();
    else if (!Sideways) return Rules::Try_Jump__Standard();
    else if (Under_Way::Term__Dash_()) Go::Dash();
    else Go::Run__Standard();
    return true;
}
bool Item_Use::Try_Jump() {
    if (!In_Air::Term__Input__Jump()) return false;
    Jump::Standard(from.jump);
    return true;
}

bool With_Item::Term__Handheld__Give__Guest(Vec2 Pos_World) {
    return std::ranges::any_of(guests(), [&](const Actor* guest) {
        return Others::Term__Within(*guest, Pos_World, {32, 16}) && !Others::Term__Hidden(*guest);
    });
}
void Player__State__Standard__Action__Handheld::Give__Ready() { State::Set__Speed_Zero(_id.give.ready); }
void Squat::Kneel_Give__Ready() { State::Set__Speed_Zero(_id.squat.kneel_Give.ready); }

void Item_Use::Torch() { State::Set__Speed_Zero(_id.torch); }
void Item_Use::Lamp() { State::Set__Speed_Zero(_id.lamp); }

void Item_Use::Radish__Feed__Start() {
    State::Set__Speed_Zero(feed.down.idle);
    mag->objects->Rabbit__Feed();
    Player__Sound::Play__Send(_Sound::_id.se.pick);
}

void Item_Use::Eat__Start() {
    now().number = 0;
    Eat__Ready(Held_Item::Hot_Cross_Bun(ply().Handheld__Id()) ? bun : cookie);
}

void Offering__Handlers(Player__Handlers& on) {
    on(under(_id.give.ready, _id.squat.kneel_Give.ready), Give__Ready__Update);
    on(under(_id.give.action, _id.squat.kneel_Give.action), Give__Action__Update);
    on.input(_id.torch, [] { return Rest__If_Released(hands.torch); });
    on.input(_id.lamp, [] { return Rest__If_Released(hands.lamp); });
    on.input(feed, Keys__Feeding);
    on(held.Radish__Feed__Move, Radish__Feed__Move__Update);
    on.input(_id.eat__Handheld, Keys__Eating);
    on(under(bun.ready, cookie.ready), Eat__Ready__Update);
    on(under(bun.action, cookie.action), Eat__Action__Update);
}
