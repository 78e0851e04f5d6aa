/*
 * Decides what keys and touches do to a player who jumps, flies, stamps, floats or tumbles. The
 * rules are tables whose entries pair one or two conditions with an action, or hold one function
 * that does both and tells whether it acted. In_Air::Handlers binds each table to its states, with
 * separate ones for empty hands, for carrying and for charging a throw. Most actions start another
 * air state, and the from value given to a jump tells what it comes out of.
 */
#include "character/manager.h"
#include "character/states/rules_air.h"
#include "player/names.h"
#include "world/physics/manager.h"

// What the keys do in the air.
namespace {

constexpr auto& from = Player__Part::from;

bool jump_Let_Go() { return !keys().jump.keep; }
void Fall() { Jump::Standard(from.fly); }
void Jump_Again() { Jump::Standard(from.jump); }

bool Try_Touch() { return Keys::First_Touch(In_Air::Try_Touch); }
bool Try_Touch__Carry() {
    return Keys::First_Touch([](const Keys::Touched& touch) {
        // A touch that isn't at his side is passed over, so that another finger may still answer.
        if (!Keys::Term__Touch__Side(touch)) return false;
        Keys::Touch__Direction__Negative(Keys::Touch__Direction__Face(touch.world));
        // The function serves two states: in the carrying jump a touch begins to charge the throw,
        // while in the carrying flight it only ends the flight and he goes on carrying.
        if (ply().state == _id.jump.carry) Jump::Throw_Charge(from.other, {.is_Charge_Start = true});
        else Jump::Carry(from.fly);
        return true;
    });
}

// ---- jumping

// Head first into the water, or to swim on in it.
void Dive() {
    if (Physics__Liquid::Term__Contact__Standard(phy())) Swim::Jump__To__Move__Side();
    else Swim::Plunge();
}

// Whoever turns away from a wall may grab it again.
bool Allow_Wall__If_Turned() {
    // Gives false although the flag was cleared, since no new state has begun and the press may
    // still mean something else.
    if (Keys::Term__Direction__Opposite__Start()) now()._jump.skip_Climb_Side = false;
    return false;
}
bool in_Space_Suit() { return Dressing__Term::Among_Us(ply().dressing_Id) && !Physics__Liquid::Term__Contact(phy()); }

// The space suit's entry stands before the plain flight because both answer to the same press; the
// other way round he would fly in the suit too.
constexpr Key_Use jumping[] = {
    {Rules::Term__Down__Action, Dive},
    {Rules::Term__Down__Jump, Air::Press_Down__Ready},
    {pressed::jump, in_Space_Suit, Air::Among_Us__Float},
    {pressed::jump, Air::Fly},
    {Keys::Term__Direction__Start, Under_Way::Term__Dash_, [] { Go::Dash(); }},
    {By_Hand::Try_To__Action__Air},
    {Try_Touch},
};
constexpr Key_Use jumping_Carrying[] = {
    {pressed::action, [] { Jump::Throw_Charge(from.other, {.is_Charge_Start = true}); }},
    {pressed::jump, Air::Fly__Carry},
    {Try_Touch__Carry},
};
constexpr Key_Use jumping_Charging[] = {
    {pressed::jump, [] { Air::Fly__Throw_Charge(); }},
    {Rules::Try_Throw},
};

// ---- flying, for as long as the jump key is held; but a blow is finished

constexpr Key_Use flying[] = {
    {Rules::Term__Down__Jump, Air::Press_Down__Ready},
    {jump_Let_Go, Fall},
    {By_Hand::Try_To__Action__Air},
    {Try_Touch},
};
constexpr Key_Use flying_Carrying[] = {
    {jump_Let_Go, [] { Jump::Carry(from.fly); }},
    {pressed::action, [] { Air::Fly__Throw_Charge({.is_Charge_Start = true}); }},
    {Try_Touch__Carry},
};
// Letting go of the jump key ends the flight but not the charge, so is_Charge_Start isn't passed
// here, unlike where a charge begins.
constexpr Key_Use flying_Charging[] = {
    {jump_Let_Go, [] { Jump::Throw_Charge(from.fly); }},
    {Rules::Try_Throw},
};
// Bound only to the end phases of blow and shot, so letting go of the jump key during the blow
// itself makes him fall only once it has struck.
constexpr Key_Use weapon_Down[] = {{jump_Let_Go, Fall}};

// ---- the stamp

bool jumps_Out() { return !keys()._down.keep && keys().jump.start; }
constexpr Key_Use hopping[] = {{Rules::Term__Down__Action, Dive}};
constexpr Key_Use stamping[] = {{Rules::Term__Down__Action, Dive}, {jumps_Out, Jump_Again}};
// Down must be free for jumping out, which leaves down together with jump for the next stamp.
constexpr Key_Use stamped[] = {{Rules::Term__Down__Jump, Air::Press_Down__Ready}, {jumps_Out, Jump_Again}};

// ---- floating

bool umbrella_Lowered() { return !Held_Item::Umberlla__Open(ply().Handheld__Id()) || !keys().action.keep; }
void Catch_The_Wind() {
    float& rise = phy().speed.y;
    // The larger value wins, so a fast fall is slowed and a rise or slower fall is left alone:
    // with a limit of -40, a speed of -100 becomes -40 and -10 stays.
    rise = std::max(rise, Character__Manager::speed.y.fall_limit * air._umberlla__Float.speed.y.fall_Ratio);
}
constexpr Key_Use under_Umbrella[] = {
    {umbrella_Lowered, [] { Jump::Standard(from.other); }},
    {[] { return keys()._up.start; }, Catch_The_Wind},
};

bool suit_Is_Off() { return !Dressing__Term::Among_Us(ply().dressing_Id); }
bool in_Liquid() { return Physics__Liquid::Term__Contact(phy()); }
// Mirrors the conditions for starting to float: without the suit, or once in liquid, he drops back
// into an ordinary jump state.
constexpr Key_Use weightless[] = {
    {suit_Is_Off, [] { Jump::Standard(from.fall); }},
    {in_Liquid, [] { Jump::Standard(from.level); }},
    {In_Air::Term__Input__Jump, Jump_Again},
};

constexpr Key_Use tumbling[] = {{In_Air::Term__Input__Jump, Jump_Again}};

}  // namespace

// The first line covers all jumps, whatever the hands do, and the next three add the table for
// each kind.
void In_Air::Handlers(Player__Handlers& on) {
    on.input(_id.jump, Allow_Wall__If_Turned);
    on.input(_id.jump.standard, jumping);
    on.input(_id.jump.carry, jumping_Carrying);
    on.input(_id.jump.throw_Charge, jumping_Charging);

    on.input(_id.fly.standard, flying);
    on.input(_id.fly.carry, flying_Carrying);
    on.input(_id.fly.throw_Charge, flying_Charging);
    on.input(under(_id.fly.slash.end, _id.fly.gun_Shoot.end), weapon_Down);

    on.input(_id.press_Down.ready, hopping);
    on.input(_id.press_Down.down, stamping);
    on.input(under(_id.press_Down.spring, _id.press_Down.end), stamped);

    on.input(_id.umberlla__Float, under_Umbrella);
    on.input(_id.among_Us__Float, weightless);
    on.input(_id.tumble, tumbling);
}
