// An umbrella that is raised can be opened and shut. One that is held out to another player can be shared.
#include "net/multiplayer.h"
#include "net/protocol/interactions.h"
#include "player/hands/posture.h"
#include "player/items/items.h"
#include "player/others.h"
#include "player/physics/physics.h"
#include "progress/explore_manager.h"
#include "world/physics/across.h"
#include "world/physics/manager.h"
#include "world/physics/step.h"

namespace {

constexpr auto& closed = _id.umberlla.close;
constexpr auto& opened = _id.umberlla.open;
constexpr auto& together = _id.umberlla.together;
constexpr Vec2 sheltered{24, 8}, shared{16, 8};

// Who shares the umbrella.
struct {
    std::string name;
    float settling = 0;
} other;
Actor* partner() { return actor(other.name); }

// At first the partner's figure may still show what he did before: his answer is on its way.
constexpr float time_Settling = 1;
bool Term__Partner() {
    const Actor* const shown = partner();
    return shown && (other.settling > 0 || shown->state == _id.action.standard || in(together, shown->state));
}

bool Idle__If(bool Asked) {
    if (Asked) Stand::Idle__Standard();
    return Asked;
}
bool Idle__If_Lost() { return Idle__If(!Held_Item::Umberlla(ply().Handheld__Id())); }

// ---- alone

void Change() {
    constexpr auto& hint = _Guide.id.handheld.umberlla;
    const bool opens = Held_Item::Umberlla__Close(ply().Handheld__Id());
    State::_Set(opens ? closed.open : opened.close);
    Hint(opens ? hint.close.open : hint.open.close);
    if (opens) mag->explore->Umberlla__Open();
}

bool Keys__Raised() {
    if (Idle__If(Keys::Term__Vertical__Null())) return true;
    if (keys()._down.start) Squat::Idle();
    else if (Keys::Term__Direction__Same__Start()) Go::Run__Standard();
    else if (Rules::Try_Jump__Standard()) return true;
    else if (keys().action.start) Change();
    else return false;
    return true;
}

bool half_Way() { return State::Sprite__Step() > 1; }  // between open and shut

bool Try_Change() {
    if (!half_Way() || !keys()._up.keep || !keys().action.start) return false;
    Change();
    return true;
}

// An open umbrella and a closed one are two items, which stand in the same order of colours.
void Change__Update() {
    constexpr auto& umbrella = handheld_id.umberlla;
    constexpr int apart = first_of(umbrella.open) - first_of(umbrella.close);
    const int held = ply().Handheld__Id();
    if (!half_Way()) return;
    if (ply().state == closed.open && Held_Item::Umberlla__Close(held)) ply().Handheld__Change(held + apart);
    if (ply().state == opened.close && Held_Item::Umberlla__Open(held)) ply().Handheld__Change(held - apart);
}

// ---- together

void Kiss__Action() {
    State::_Set(together.kiss.action);
    Others::Shy(*partner());
    mag->multi->Update__State__Now();
}

bool Keys__Together() {
    const int S = ply().state;
    if (Keys::Term__Direction__Opposite__Start()) {
        Go::Run__Standard();
        return true;
    }
    other.settling -= frame_time();
    if (Idle__If(!Term__Partner())) return true;

    const bool pushed = Keys::Term__Direction__Same__Keep() && keys().action.start;
    if (in(together.kiss, S) ? S == together.kiss.end && Keys::Term__Direction__Same__Start() : pushed) Kiss__Action();
    else if (in(together.standard, S) && keys()._down.keep) State::_Set(together.down.standard);
    else if (in(together.down, S) && !keys()._down.keep) Daily::Umberlla__Together__Standard();
    else return false;
    return true;
}

void Kiss__Action__Update() {
    if (State::Term__Shown() && !Keys::Term__Direction__Same__Keep()) State::_Set(together.kiss.end);
}
void Kiss__End__Update() {
    if (!State::Term__Shown() || keys().action.keep) return;
    if (keys()._down.keep) State::_Set(together.down.standard);
    else Daily::Umberlla__Together__Standard();
}

}  // namespace

void Daily::Umberlla__Close__Up() { State::Set__Speed_Zero(closed.up); }
void Daily::Umberlla__Open__Up() { State::Set__Speed_Zero(opened.up); }

bool With_Item::Term__Handheld__Umberlla__Shelter(Vec2 Pos) {
    const Vec2 under_It = Physics__Manager::Position_Offset(phy(), Pos);
    return std::ranges::any_of(guests(), [&](const Actor* guest) {
        return Others::Term__Within(*guest, under_It, sheltered) && !seat.other.Armoire(guest->state);
    });
}

void Daily::Umberlla__Shelter() {
    const Vec2 under_It = Physics__Manager::Position_Offset(phy(), Item_Use::shelter);
    State::Set__Speed_Zero(opened.shelter);
    for (Actor* guest : guests())
        if (Others::Term__Within(*guest, under_It, sheltered)) Others::Shy(*guest);
}

// Who holds an umbrella there, for somebody to that side of him.
static Actor* Holder(Vec2 Pos, int Dir) {
    const Vec2 ahead = Physics__Manager::Position_Offset(phy(), Pos);
    for (Actor* guest : guests())
        if (guest->state == opened.shelter && guest->phy.direction != Dir &&
            Others::Term__Within(*guest, ahead, shared))
            return guest;
    return nullptr;
}
bool With_Item::Term__Umberlla__Together__Join(Vec2 Pos, int Dir) { return Holder(Pos, Dir); }

// He walks there, for the ground may rise, fall or end, and stays where one umbrella covers both.
static void Step_Beside(const Actor& Holder) {
    struct Step final : Body_Step {
        using Body_Step::Body_Step;
        bool awake() override { return true; }
        bool belts() override { return false; }
        bool slowed() override { return false; }
        void leaves() override { phy.speed.add.y = 0; }  // a lift holds him, and doesn't go on with each step
    };
    Physics_Body body = phy();
    const Vec2 beside = Others::Position(Holder) + Item_Use::join * Holder.phy.direction, from = body.position.world;
    float way = Nearest(beside, from).x - from.x;
    while (way != 0) {
        const float step = std::clamp(way, -1.f, 1.f);
        way -= step;
        for (const float add : {step, 0.f}) {  // at the very edge of a ledge only who moves is held
            body.speed.add = {add, 0};
            Step(body).take();
        }
        if (!body.contact.bottom) return;
        const Vec2 ahead = Physics__Manager::Position_Offset(body, Item_Use::join);
        if (Others::Term__Within(Holder, ahead, shared)) Player__Physics::Position__Set(body.position.world);
    }
}

void Daily::Umberlla__Together__Interact() {
    Actor* const holder = Holder(Item_Use::join, phy().direction);
    if (!holder) return;
    Step_Beside(*holder);
    holder->Enter(together.standard.standard);
    other = {holder->name, time_Settling};
    send(messages::umbrella_Share, holder->name);
}

// The message may have crossed a change of state: nobody is pulled out of a seat or off a ride by it.
void Daily::Umberlla__Together__Receive(std::string_view User) {
    if (ply().state != opened.shelter) return;
    other = {std::string(User), time_Settling};
    Umberlla__Together__Standard();
}

void Daily::Umberlla__Together__Standard() {
    State::Set__Speed_Zero(together.standard.standard);
    mag->explore->Reach(_Explore._id.handheld.umberlla.rain__Together);
}

void Umbrella__Handlers(Player__Handlers& on) {
    const States changing = under(closed.open, opened.close);
    on.input(under(closed, opened), Idle__If_Lost);
    on.input(under(closed.up, opened.up), Keys__Raised);
    on.input(changing, Try_Change);
    on(changing, Change__Update);
    on.input(opened.shelter, [] { return Idle__If(!keys().action.keep); });
    on.input(together, Keys__Together);
    on(together.kiss.action, Kiss__Action__Update);
    on(together.kiss.end, Kiss__End__Update);
}
