#include "character/states/rules_hand.h"
#include "objects/objects_manager.h"
#include "player/could.h"
#include "player/hands/activities.h"
#include "player/names.h"

// What the keys do while the player stands or squats: a list for each state, asked from the top (Key_Use in state.h).
namespace {

constexpr auto& hands = Player__Part::hands;
constexpr auto& from = Player__Part::from;

bool has_Umbrella() { return Held_Item::Umberlla(ply().Handheld__Id()); }
void Umbrella_Up() {
    if (Held_Item::Umberlla__Close(ply().Handheld__Id())) Daily::Umberlla__Close__Up();
    else Daily::Umberlla__Open__Up();
}
// A mouse can't hold down while it clicks the hand. Whoever has got off a bench by the same key wants to stand.
bool has_Risen() { return stand.squat.Idle(ply().state_Prev); }
void Stoop_Again() {
    Squat::Idle();
    Squatting::Action_Key();
    if (in(_id.squat.slap, ply().state)) Slap::Exert__Ready(Posture::stand);  // down there it needs the key held
}
bool door_Ahead() { return By_Hand::Term__Tile__Door(hand._action.position.toggle.standard); }

constexpr Key_Use standing[] = {
    {Rules::Try_Drop__Standard},
    {pressed::down, Squat::Idle},
    {pressed::up, has_Umbrella, Umbrella_Up},
    {pressed::up, On_Spot::Try_Ride__Up},
    {pressed::up, Stand::Look_Up},  // which leads into a seat or up a ladder, if there is one: physics/renew.cpp
    {Keys::Term__Direction__Keep, Under_Way::Term__Dash_, [] { Go::Dash(); }},
    {Keys::Term__Direction__Keep, Go::Run__Standard},
    {Rules::Try_Jump__Standard},
    {Rules::Term__Down__Action, has_Risen, Stoop_Again},
    {By_Hand::Try_To__Action__Ground},
    {On_Ground::Try_Touch__Common},
};

constexpr Key_Use carrying[] = {
    {Rules::Try_Drop__Carry},
    {Rules::Term__Down__Action, Pick::Objects__Down},
    {On_Spot::Term__Look_Up_, Stand::Look_Up__Carry},
    {Keys::Term__Direction__Keep, Under_Way::Term__Dash_, Go::Dash__Carry},
    {Keys::Term__Direction__Keep, Go::Run__Carry},
    {Rules::Try_Jump__Carry},
    {pressed::action, door_Ahead, [] { Act::Action__Carry(); }},
    {pressed::action, [] { Throw::Throw__Charge(); }},
    {On_Ground::Try_Touch__Carry},
};

// ---- looking up, for as long as up is held

constexpr Key_Use looking_Up[] = {
    {Keys::Term__Vertical__Null, [] { Stand::Idle__Standard(); }},
    {pressed::down, Squat::Idle},
    {Keys::Term__Direction__Same__Start, Go::Run__Standard},
    {Rules::Try_Jump__Standard},
    {pressed::action, holding<hands.slash>, [] { Weapon::Slash(Posture::stand_Up); }},
    {pressed::action, [] { Act::Action__Up(); }},
    {On_Ground::Try_Touch__Common},
};

// clang-format off
constexpr Key_Use looking_Up_Carrying[] = {
    {Keys::Term__Vertical__Null, [] { Stand::Idle__Carry(); }},
    {Rules::Term__Down__Action, Pick::Objects__Down},
    {Keys::Term__Direction__Same__Start, Go::Run__Carry},
    {Rules::Try_Jump__Carry},
    {pressed::action, [] { Throw::Throw__Charge(); }},
    {On_Ground::Try_Touch__Carry},
};
// clang-format on

bool runs_On_Ground() { return phy().contact.bottom && hor(); }
constexpr Key_Use looking_Up_Charging[] = {
    {runs_On_Ground,
     [] {
         ply().Direction(hor());
         Go::Run__Throw_Charge();
     }},
    {Rules::Try_Jump__Throw_Charge},
    {Keys::Term__Vertical__Null, Throw::Throw__Charge__Sprite},
    {Rules::Try_Throw},
};

// ---- on the floor, after a fall

bool gets_Up() { return now()._down.lock ? Keys::Term__Direction__Start() : Keys::Term__Direction__Keep(); }
// clang-format off
constexpr Key_Use fallen[] = {
    {pressed::up, Stand::Look_Up},
    {gets_Up, Go::Run__Standard},
    {Rules::Try_Jump__Standard},
    {By_Hand::Try_To__Action__Ground},
    {On_Ground::Try_Touch__Common},
};
// clang-format on

// ---- squatting, for as long as down is held

bool faced_Side() { return Keys::Term__Direction__Same__Start(Keys::direction_Prev); }
constexpr Key_Use rising[] = {
    {Keys::Term__Vertical__Null, [] { Stand::Idle__Standard(); }},
    {pressed::up, Stand::Look_Up},
    {faced_Side, Go::Run__Standard},
    {Rules::Try_Jump__Standard},
};

bool Try_Touch_At_Feet() { return Keys::First_Touch(Squatting::Try_Touch); }

constexpr Key_Use squatting[] = {
    {Squatting::Try_Rise},
    {Rules::Term__Down__Action, Squatting::Action_Key},
    {Try_Touch_At_Feet},
};

}  // namespace

void On_Spot::Handlers(Player__Handlers& on) {
    on.input(under(_id.idle.standard, _id.stun.standard), standing);
    on.input(under(_id.idle.carry, _id.stun.carry), carrying);
    on.input(_id.squat.idle, squatting);
    on.input(_id.look_Up.standard, looking_Up);
    on.input(_id.look_Up.carry, looking_Up_Carrying);
    on.input(_id.look_Up.throw_Charge, looking_Up_Charging);
    on.input(_id.down, fallen);
}

bool On_Ground::Keys__Common__Standard() { return Use_First(standing); }
bool Squatting::Try_Rise() { return Use_First(rising); }
bool Could::Raise_Umbrella() { return would(standing, pressed::up, Umbrella_Up); }

bool On_Spot::Try_Ride__Up() {
    const auto ride = mag->objects->Term__Ride__Up(phy().position.world + phy().collider.middle);
    if (ride) Ride::_Start(ride->kind, ride->object);
    return ride.has_value();
}
