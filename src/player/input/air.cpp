#include "player/hands/activities.h"
#include "player/names.h"
#include "world/physics/manager.h"

// In the air.
using Self = Player__Input__Standard__Air;

bool Self::Term() {
    const int S = ply().state;
    if (!term.Standard__Air(S)) return false;
    return fly.Jump(S)         ? Term__Jump()
           : fly.Fly(S)        ? Term__Fly()
           : fly.Press_Down(S) ? Term__Press_Down()
                               : !fly.Broom_Fly(S) && Term__Float();
}

// Down and action: head first into the water, or to swim on in it.
bool Self::Term__To__Swim() {
    if (!Rules::Term__Down__Action()) return false;
    if (Physics__Liquid::Term__Contact__Standard(phy())) Swim::Jump__To__Move__Side();
    else Swim::Plunge();
    return true;
}
bool Self::Term__To__Press_Down() {
    if (!Rules::Term__Down__Jump()) return false;
    Air::Press_Down__Ready();
    return true;
}

bool Self::Term__Jump() {
    const int S = ply().state;
    if (Keys::Term__Direction__Opposite__Start()) now()._jump.skip_Climb_Side = false;
    if (S == _id.jump.standard) {
        if (Term__To__Swim() || Term__To__Press_Down()) return true;
        if (keys().jump.start) {
            if (Dressing__Term::Among_Us(ply().dressing_Id) && !Physics__Liquid::Term__Contact(phy()))
                Air::Among_Us__Float();
            else Air::Fly();
            return true;
        }
        if (Keys::Term__Direction__Start() && Under_Way::Term__Dash_()) {
            Go::Dash();
            return true;
        }
        return By_Hand::Term__To__Action__Air() || Term__Touch__Common();
    }
    if (S == _id.jump.carry) {
        if (keys().action.start) {
            Jump::Throw_Charge(from.other, {.is_Charge_Start = true});
            return true;
        }
        if (keys().jump.start) {
            Air::Fly__Carry();
            return true;
        }
        return Term__Touch__Carry();
    }
    if (S == _id.jump.throw_Charge) {
        if (keys().jump.start) {
            Air::Fly__Throw_Charge();
            return true;
        }
        return Rules::Term__Throw();
    }
    return false;
}

// For as long as the key is held, but a blow is finished.
bool Self::Term__Fly() {
    const int S = ply().state;
    const bool stops = !keys().jump.keep;
    const auto fall = [] {
        Jump::Standard(from.fly);
        return true;
    };
    if (S == _id.fly.standard) {
        if (Term__To__Press_Down()) return true;
        if (stops) return fall();
        return By_Hand::Term__To__Action__Air() || Term__Touch__Common();
    }
    if (S == _id.fly.carry) {
        if (stops) {
            Jump::Carry(from.fly);
            return true;
        }
        if (keys().action.start) {
            Air::Fly__Throw_Charge({.is_Charge_Start = true});
            return true;
        }
        return Term__Touch__Carry();
    }
    if (S == _id.fly.throw_Charge) {
        if (stops) {
            Jump::Throw_Charge(from.fly);
            return true;
        }
        return Rules::Term__Throw();
    }
    return (S == _id.fly.slash.end || S == _id.fly.gun_Shoot.end) && stops && fall();
}

bool Self::Term__Press_Down() {
    constexpr auto& id = _id.press_Down;
    const int S = ply().state;
    if ((S == id.ready || S == id.down) && Term__To__Swim()) return true;
    if ((S == id.spring || S == id.end) && Term__To__Press_Down()) return true;
    if (S == id.ready || keys()._down.keep || !keys().jump.start) return false;
    Jump::Standard(from.jump);
    return true;
}

// A tumble, and what one floats with.
bool Self::Term__Float() {
    const int S = ply().state;
    const auto jump = [](int why) {
        Jump::Standard(why);
        return true;
    };
    if (S == _id.umberlla__Float) {
        if (!Held_Item::Umberlla__Open(ply().Handheld__Id()) || !keys().action.keep) return jump(from.other);
        if (keys()._up.start)
            phy().speed.y = std::max(phy().speed.y, speed.y.fall_limit * air._umberlla__Float.speed.y.fall_Ratio);
        return false;
    }
    if (S == _id.among_Us__Float) {
        if (!Dressing__Term::Among_Us(ply().dressing_Id)) return jump(from.fall);
        if (Physics__Liquid::Term__Contact(phy())) return jump(from.level);
    }
    return Term__Input__Jump() && jump(from.jump);
}

bool Self::Term__Touch__Common() {
    return Keys::Term__Touchs([](const Touched& touch) {
        const int face = Keys::Touch__Direction__Face(touch.world);
        const Place_ place = ply().state == _id.fly.standard ? Posture::fly : Posture::jump;
        const Vec2 front = Keys::Touch__Offset(face, hand._action.position.toggle.standard);
        const auto turn = [&] { Keys::Touch__Direction__Negative(face); };
        if (ply().Term__Handheld__Empty() && By_Hand::Term__Pick__Objects__Up({.touch = true})) {
            Pick::Objects__Up({.keep_Speed_X = true});
            return true;
        }
        if (On_Ground::Term__Door(touch, front)) {
            turn();
            Jump::Action();
            return true;
        }
        if (offers(hands.broom) && Keys::Term__Touch__Player(touch.world)) {
            Player__State__Standard__Air__Broom_Fly::_Start();
            return true;
        }
        if (Keys::Term__Slash__Near(touch.world, face)) {
            turn();
            Weapon::Slash(place, by_Touch);
            return true;
        }
        if (Keys::Term__Gun_Shoot(touch)) {
            turn();
            Weapon::Shoot(place, by_Touch);
            return true;
        }
        if (!On_Ground::Term__Touch__Action__Interact(front)) return false;
        turn();
        Jump::Action({.interact = false});
        return true;
    });
}
bool Self::Term__Touch__Carry() {
    return Keys::Term__Touchs([](const Touched& touch) {
        if (!Keys::Term__Touch__Side(touch)) return false;
        Keys::Touch__Direction__Negative(Keys::Touch__Direction__Face(touch.world));
        if (ply().state == _id.jump.carry) Jump::Throw_Charge(from.other, {.is_Charge_Start = true});
        else Jump::Carry(from.fly);
        return true;
    });
}
