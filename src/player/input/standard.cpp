#include "player/names.h"
#include "progress/player_guide.h"
#include "world/physics/manager.h"

using Self = Player__Input__Standard;

bool Self::Term() {
    return term.Standard(ply().state) && (On_Ground::Term() || In_Air::Term() || Player__Input__Standard__Swim::Term());
}

static bool leave(bool down, bool up, bool direction) {
    if (down) {
        Squat::Idle();
        return true;
    }
    if (up) {
        Stand::Look_Up();
        return true;
    }
    if (direction) {
        Go::Run__Standard();
        return true;
    }
    return Self::Term__Jump__Standard();
}
bool Self::Term__Stand__Common_Action__Start() {
    return leave(keys()._down.start, On_Spot::Term__Look_Up__Start(), Keys::Term__Direction__Start());
}
bool Self::Term__Stand__Common_Action__Keep() {
    return leave(keys()._down.keep, On_Spot::Term__Look_Up_(), Keys::Term__Direction__Keep());
}

bool Self::Term__Jump__Standard() {
    return Term__Jump([](int why) { Jump::Standard(why); });
}
bool Self::Term__Jump__Carry() {
    return Term__Jump([](int why) { Jump::Carry(why); });
}
bool Self::Term__Jump__Throw_Charge() {
    return Term__Jump([](int why) { Jump::Throw_Charge(why); });
}

bool Self::Term__Throw() {
    if (!now()._throw.charge.active || keys().action.keep) return false;
    With_Load::Throw__Action();
    return true;
}

// ---- in the water

using Water = Player__Input__Standard__Swim;

// With down, in liquids that stand: the player lets himself fall. Elsewhere that is a press-down.
bool Water::Term__To__Jump() {
    if (Self::Term__Down__Jump()) {
        if (Physics__Liquid::Term__Contact__Standard(phy())) Jump::Standard(from.fall);
        else Air::Press_Down__Ready();
        return true;
    }
    if (!In_Air::Term__Input__Jump()) return false;
    Jump::Standard(from.jump, {.can_Speed_X_Stop = !in(_id.swim.dash, ply().state)});
    return true;
}
bool Water::Term__To__Dash() {
    if (!Keys::Term__Direction__Start() || !Under_Way::Term__Dash_()) return false;
    ply().Direction(hor());
    Swim::Dash__Side({.push_Off = true});
    return true;
}

bool Water::Term() {
    const int S = ply().state;
    if (S == _id.plunge) {
        if (In_Air::Term__To__Press_Down()) return true;
        if (In_Air::Term__Input__Jump()) {
            Jump::Standard(from.jump);
            return true;
        }
        return Term__To__Dash();
    }
    if (in(_id.swim.idle, S)) {
        if (Term__To__Jump() || Term__To__Dash()) return true;
        if (!hor() && !ver()) return false;
        Swim::Move__Side();
        return true;
    }
    if (in(_id.swim.move, S)) return Term__To__Jump() || Term__To__Dash();
    if (in(_id.swim.dash, S)) {
        if (Term__To__Jump()) return true;
        if (!keys().action.start || !Physics__Liquid::Term__Contact__Standard(phy())) return false;
        Swim::Move__Side();
        return true;
    }
    if (S != _id.tread_Water) return false;
    if (Term__To__Jump()) {
        Player__Guide::Count(_Guide.id.tile.nature.element.water.tread_Water.jump);
        return true;
    }
    const bool dives = ver() == down || (hor() && ver() != up);
    if (dives) Swim::Tread_Water__To__Move();
    return dives;
}
