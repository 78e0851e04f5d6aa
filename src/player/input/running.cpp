/*
 * Gives each running, dashing, braking and sliding state an ordered list of key rules. A row holds
 * its conditions and what to do when they fit, or a single rule that both tests and acts. The list
 * is asked from the top, so the order of rows is the priority between keys pressed in the same
 * frame. Handlers ties the lists to the state ids, and Term__Dash_ tells the lists of other states
 * whether a direction is the second of two taps.
 */
#include "character/states/rules_hand.h"
#include "player/hands/activities.h"
#include "player/names.h"
#include "world/physics/manager.h"

// What the keys do while the player runs, dashes, brakes or slides.
namespace {

constexpr auto& hands = Player__Part::hands;
constexpr auto& from = Player__Part::from;

bool let_Go() { return !hor(); }
bool door_Ahead() { return By_Hand::Term__Tile__Door(hand._action.position.toggle.standard); }
bool blade_Touched() { return Keys::First_Touch(Keys::Term__Slash); }
bool gun_Touched() { return Keys::First_Touch(Keys::Term__Gun_Shoot); }

// ---- running, for as long as the direction is held

constexpr Key_Use running[] = {
    {let_Go, [] { Stand::Idle__Standard({.move_Combo = true}); }},
    {pressed::down, Squat::Idle},
    {Rules::Try_Jump__Standard},
    {pressed::action, holding<hands.blow_Bubble>, [] { Go::Run__Blow_Bubble__Action({.goes_On = true}); }},
    {By_Hand::Try_To__Action__Ground},
    {On_Ground::Try_Touch__Common},
};

constexpr Key_Use carrying[] = {
    {let_Go, [] { Stand::Idle__Carry({.move_Combo = true}); }},
    {Rules::Try_Jump__Carry},
    {pressed::action, [] { Throw::Throw__Charge(); }},
    {On_Ground::Try_Touch__Carry},
};

// When the direction and the action key are let go in the same frame, the let_Go row wins and
// Try_Throw isn't asked in that frame.
constexpr Key_Use charging[] = {
    {Rules::Try_Jump__Throw_Charge},
    {let_Go, Throw::Throw__Charge__Sprite},
    {Rules::Try_Throw},
};

bool action_Let_Go() { return !keys().action.keep; }
bool blows() { return ply().state == _id.run.blow_Bubble.action; }
// Letting go of action comes first, so it ends the bubbles whatever else is pressed. Letting go of
// the direction has two rows: in the action state itself he blows on while standing, and in the
// other bubble states he only comes to rest.
constexpr Key_Use blowing_Bubbles[] = {
    {action_Let_Go, Go::Run__Standard},
    {pressed::down, Squat::Idle},
    {pressed::up, Stand::Look_Up},
    {In_Air::Term__Input__Jump, [] { Jump::Standard(from.jump); }},
    {let_Go, blows, [] { Breath::Bubbles(Posture::stand); }},
    {let_Go, [] { Stand::Idle__Standard(); }},
};

// ---- dashing

bool dash_Let_Go() { return let_Go() || Keys::Term__Direction__Change(); }
bool footed() { return phy().contact.bottom; }
bool in_Water() { return Physics__Liquid::Term__Contact__Standard(phy()); }

// The first two rows belong together: the second is reached only if footed failed, so a dash that
// ends on the ground brakes and one that ends in the air becomes a jump. For the action key a door
// ahead goes before whatever is held, and the water row is reached only when no row above it fits.
constexpr Key_Use dashing[] = {
    {dash_Let_Go, footed, Go::Brake__Standard},
    {dash_Let_Go, [] { Jump::Standard(from.other, {.can_Speed_X_Stop = false}); }},
    {pressed::action, door_Ahead, [] { Act::Action__Standard({.from_Dash = true}); }},
    {pressed::action, holding<hands.broom>, Player__State__Standard__Air__Broom_Fly::_Start},
    {pressed::action, holding<hands.slash>, Go::Dash__Slash},
    {pressed::action, holding<hands.gun_Shoot>, Go::Dash__Gun_Shoot__Action},
    {pressed::action, in_Water, [] { Swim::Dash__Side(); }},
    {blade_Touched, Go::Dash__Slash},
    {gun_Touched, Go::Dash__Gun_Shoot__Action},
};

constexpr Key_Use dashing_Carrying[] = {
    {dash_Let_Go, footed, Go::Brake__Carry},
    {dash_Let_Go, [] { Jump::Carry(from.other, {.can_Speed_X_Stop = false}); }},
    {pressed::action, door_Ahead, [] { Act::Action__Carry({.from_Dash = true}); }},
    {pressed::action, [] { Throw::Throw__Charge(); }},
    {On_Ground::Try_Touch__Carry},
};

// The same weapon again, as soon as it can be. No other rule is kept from this frame.
bool Note_Again() {
    now().combo = true;
    return false;
}
// A press and a touch in the same frame do no harm together, as the second only sets the same flag
// again.
constexpr Key_Use slashing[] = {{pressed::action, Note_Again}, {blade_Touched, Note_Again}};
constexpr Key_Use shooting[] = {{pressed::action, Note_Again}, {gun_Touched, Note_Again}};
// At this point the next shot starts at once instead of being noted.
constexpr Key_Use gun_Up[] = {{pressed::action, Go::Dash__Gun_Shoot__Action},
                              {gun_Touched, Go::Dash__Gun_Shoot__Action}};

// Also fits when no direction is held: facing 1, both hor() 0 and hor() -1 end the slide, and only
// hor() 1 goes on.
bool turned() { return hor() != phy().direction; }
constexpr Key_Use round_A_Corner[] = {
    {turned, [] { Go::Dash_Slide__End__Jump(from.other); }},
    {pressed::jump, [] { Go::Dash_Slide__End__Jump(from.jump); }},
    {pressed::action, Go::Dash_Slide__End__Action},
};

// ---- braking

bool runs_On() { return Keys::Term__Direction__Start() || Keys::Term__Direction__Change(); }

// A direction still held from the run doesn't fit runs_On; it takes a new press, or a direction
// against the way he faces. The weapon rows stand before the other action rows, so with a blade or
// gun in hand the key attacks and doesn't reach Try_To__Action__Ground.
constexpr Key_Use braking[] = {
    {pressed::down, Squat::Idle},
    {pressed::up, Stand::Look_Up},
    {runs_On, Go::Run__Standard},
    {Rules::Try_Jump__Standard},
    {pressed::action, holding<hands.slash>, Go::Brake__Slash},
    {pressed::action, holding<hands.gun_Shoot>, Go::Brake__Gun_Shoot},
    {By_Hand::Term__Action__Up, [] { Act::Action__Up(); }},
    {By_Hand::Try_To__Action__Ground},
    {blade_Touched, Go::Brake__Slash},
    {gun_Touched, Go::Brake__Gun_Shoot},
    {On_Ground::Try_Touch__Common},
};

// clang-format off
constexpr Key_Use braking_Carrying[] = {
    {pressed::up, Stand::Look_Up__Carry},
    {runs_On, Go::Run__Carry},
    {Rules::Try_Jump__Carry},
    {pressed::action, [] { Throw::Throw__Charge(); }},
    {On_Ground::Try_Touch__Carry},
};
// clang-format on

// ---- sliding down a slope, for as long as down or up is held

bool stops() { return footed() && Keys::Term__Vertical__Null(); }
// While down is held, a direction doesn't end the slide.
bool runs_Off() { return hor() && !keys()._down.keep; }
bool flies_Off() { return !footed() && ver() != Constants::down; }

// The jump stands before flies_Off, so a jump pressed in the frame he leaves the slope is asked
// first.
constexpr Key_Use sliding[] = {
    {stops, [] { Stand::Idle__Standard(); }},
    {pressed::up, Stand::Look_Up},
    {runs_Off, Go::Run__Standard},
    {Rules::Try_Jump__Standard},
    {flies_Off, [] { Jump::Standard(from.other, {.can_Speed_X_Stop = false}); }},
    {By_Hand::Try_To__Action__Ground},
    {On_Ground::Try_Touch__Common},
};

}  // namespace

void Under_Way::Handlers(Player__Handlers& on) {
    on.input(_id.run.standard, running);
    on.input(_id.run.carry, carrying);
    on.input(_id.run.throw_Charge, charging);
    on.input(_id.run.blow_Bubble, blowing_Bubbles);

    on.input(_id.dash.standard, dashing);
    on.input(_id.dash.carry, dashing_Carrying);
    on.input(_id.dash.slash, slashing);
    on.input(_id.dash.gun_Shoot.action, shooting);
    on.input(_id.dash.gun_Shoot.end, gun_Up);
    on.input(_id.dash_Slide, round_A_Corner);

    on.input(_id.brake.standard, braking);
    on.input(_id.brake.carry, braking_Carrying);
    // Shares the list of the shot in a dash, since a press here too only notes the repeat.
    on.input(_id.brake.gun_Shoot, shooting);
    on.input(_id.slide, sliding);
}

// The timer starts when the first tap ends, so that nobody dashes who only stops and goes on.
bool Under_Way::Term__Dash_() {
    // Only reads the pair, so it can be asked several times in a frame. With 0.1 left and
    // direction 1, hor() 1 dashes; hor() -1, or a timer at 0, doesn't.
    const auto& [timer, direction] = Keys::move_Combo.run;
    return timer > 0 && hor() == direction;
}
