/*
 * Lists what jump, action and the directions do in each state in the water. Down with jump also
 * fits the plain jump row unless something is above him, so it has to be asked first.
 */
#include "player/names.h"
#include "progress/player_guide.h"
#include "world/physics/manager.h"

// What the keys do in the water.
namespace {

constexpr auto& from = Player__Part::from;

// In liquids that stand the player lets himself fall. Elsewhere that is a press-down.
void Sink() {
    if (Physics__Liquid::Term__Contact__Standard(phy())) Jump::Standard(from.fall);
    else Air::Press_Down__Ready();
}
void Leap() { Jump::Standard(from.jump); }

bool twice_Aside() { return Keys::Term__Direction__Start() && Under_Way::Term__Dash_(); }
void Dash() {
    // twice_Aside has just matched hor() with the side of the first tap, so he faces the way he
    // dashes.
    ply().Direction(hor());
    Swim::Dash__Side({.push_Off = true});
}

constexpr Key_Use plunging[] = {
    {Rules::Term__Down__Jump, Air::Press_Down__Ready},
    {In_Air::Term__Input__Jump, Leap},
    {twice_Aside, Dash},
};

constexpr Key_Use swimming[] = {
    {Rules::Term__Down__Jump, Sink},
    {In_Air::Term__Input__Jump, Leap},
    {twice_Aside, Dash},
};
constexpr Key_Use resting[] = {{[] { return hor() || ver(); }, Swim::Move__Side}};

bool in_Water() { return Physics__Liquid::Term__Contact__Standard(phy()); }
constexpr Key_Use dashing[] = {
    {Rules::Term__Down__Jump, Sink},
    {In_Air::Term__Input__Jump, [] { Jump::Standard(from.jump, {.can_Speed_X_Stop = false}); }},
    {pressed::action, in_Water, Swim::Move__Side},
};

// ---- the head is out

bool jumps() { return Rules::Term__Down__Jump() || In_Air::Term__Input__Jump(); }
void Jump_Out() {
    // jumps lets both kinds through, so they are told apart again here; the guide counts either.
    if (Rules::Term__Down__Jump()) Sink();
    else Leap();
    Player__Guide::Count(_Guide.id.tile.nature.element.water.tread_Water.jump);
}
// Down alone dives, and so does a side without up: hor() 1 with ver() 0 fits, hor() 1 with up
// doesn't.
bool dives() { return ver() == Constants::down || (hor() && ver() != Constants::up); }
constexpr Key_Use treading[] = {
    {jumps, Jump_Out},
    {dives, Swim::Tread_Water__To__Move},
};

}  // namespace

void In_Water::Handlers(Player__Handlers& on) {
    on.input(_id.plunge, plunging);
    on.input(under(_id.swim.idle, _id.swim.move), swimming);
    // Idle is given this list besides the one it shares with move, so that a direction sets him
    // moving.
    on.input(_id.swim.idle, resting);
    on.input(_id.swim.dash, dashing);
    on.input(_id.tread_Water, treading);
}
