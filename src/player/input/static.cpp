#include "objects/objects_manager.h"
#include "player/names.h"
#include "progress/player_guide.h"
#include "world/physics/manager.h"

// Standing and squatting.
using Self = Player__Input__Standard__Ground__Static;
using Squatting = Player__Input__Standard__Ground__Static__Squat;

bool Self::Term(int Dir_Prev) {
    const int S = ply().state;
    if (!term.Standard__Ground__Static(S)) return false;
    if (stand.Idle__Static(S) || stand.Stun__Standard(S)) return On_Ground::Term__Common__Standard();
    if (stand.Idle__Carry(S) || stand.Stun__Carry(S)) return On_Ground::Term__Common__Carry();
    return Squatting::Term(Dir_Prev) || Term__Look_Up() || Term__Down();
}

bool Self::Term__Look_Up() {
    const int S = ply().state;
    if (stand.Look_Up__Static(S)) {
        if (Keys::Term__Vertical__Null()) {
            Stand::Idle__Standard();
            return true;
        }
        if (keys()._down.start) {
            Squat::Idle();
            return true;
        }
        if (Keys::Term__Direction__Same__Start()) {
            Go::Run__Standard();
            return true;
        }
        if (Rules::Term__Jump__Standard()) return true;
        if (keys().action.start) {
            if (offers(hands.slash)) Weapon::Slash__Up__Ready(phy().direction);
            else Act::Action__Up();
            return true;
        }
        return On_Ground::Term__Touch__Common();
    }
    if (stand.Look_Up__Carry(S)) {
        if (Keys::Term__Vertical__Null()) {
            Stand::Idle__Carry();
            return true;
        }
        if (Rules::Term__Down__Action()) {
            Pick::Objects__Down();
            return true;
        }
        if (Keys::Term__Direction__Same__Start()) {
            Go::Run__Carry();
            return true;
        }
        if (Rules::Term__Jump__Carry()) return true;
        if (keys().action.start) {
            Throw::Throw__Charge();
            return true;
        }
        return On_Ground::Term__Touch__Carry();
    }
    if (S != _id.look_Up.throw_Charge) return false;
    if (phy().contact.bottom && hor()) {
        ply().Direction(hor());
        Go::Run__Throw_Charge();
        return true;
    }
    if (Rules::Term__Jump__Throw_Charge()) return true;
    if (Keys::Term__Vertical__Null()) {
        Throw::Throw__Charge__Sprite();
        return true;
    }
    return Rules::Term__Throw();
}

bool Self::Term__Down() {
    if (ply().state != _id.down) return false;
    if (Term__Look_Up__Start()) {
        Stand::Look_Up();
        return true;
    }
    if (now()._down.lock ? Keys::Term__Direction__Start() : Keys::Term__Direction__Keep()) {
        Go::Run__Standard();
        return true;
    }
    return Rules::Term__Jump__Standard() || By_Hand::Term__To__Action__Ground() || On_Ground::Term__Touch__Common();
}

bool Self::Term__Pick__Handheld__Up() {
    for (int d = 0; d < _Tile::depth.collider; ++d)
        if (Pick::Term__Handheld__Up(phy().position.tile, d)) return true;
    return false;
}
bool Self::Term__Ride__Up() {
    int kind = 0, object = 0;
    if (!mag->objects->Term__Ride__Up(phy().position.world + phy().collider.middle, kind, object)) return false;
    Ride::_Start(kind, object);
    return true;
}

// ---- squatting

bool Squatting::Term(int Dir_Prev) {
    constexpr auto& squat = stand.squat;
    const int S = ply().state;
    return squat.Idle(S)                  ? Term__Idle(Dir_Prev)
           : squat.Slap(S)                ? Term__Slap()
           : squat.Rock_Paper_Scissors(S) ? Term__Rock_Paper_Scissors()
           : squat.Fart(S)                ? Term__Fart(Dir_Prev)
           : squat.Sneeze(S)              ? Term__Sneeze()
                                          : false;
}

// Up again, by any key but down and action.
static bool rise(bool direction) {
    if (Keys::Term__Vertical__Null()) {
        Stand::Idle__Standard();
        return true;
    }
    if (Self::Term__Look_Up__Start()) {
        Stand::Look_Up();
        return true;
    }
    if (direction) {
        Go::Run__Standard();
        return true;
    }
    return Rules::Term__Jump__Standard();
}

bool Squatting::Term__Idle(int Dir_Prev) {
    return rise(Keys::Term__Direction__Same__Start(Dir_Prev)) ||
           (Rules::Term__Down__Action() ? Term__Idle__Action() : Term__Touch());
}

// Somebody there takes what is held out on one knee.
static bool Term__Give(int Face) {
    return With_Item::Term__Handheld__Give__Guest(Physics__Manager::Position_Offset(phy(), {26.5f, 0}, Face));
}

// What the hands find at the feet; else what they have in them.
bool Squatting::Term__Idle__Action() {
    const bool empty = ply().Term__Handheld__Empty();
    if (empty) {
        if (Self::Term__Pick__Handheld__Up()) return true;
        if (By_Hand::Term__Pick__Objects__Up()) {
            Pick::Objects__Up();
            return true;
        }
        if (Squat::Term__Pull__Radish()) {
            Player__Guide::Count(_Guide.id.tile.village.radish.pull.ready);
            return true;
        }
    }
    if (!By_Hand::Term__Tile__Door(hand._action.position.toggle.squat)) {
        if (offers(hands.give.squat) && Term__Give(1)) {
            Squat::Kneel_Give__Ready();
            Idle__To__Action__Handheld_Give__Guide(ply().Handheld__Id());
            return true;
        }
        if (offers(hands.tissue)) {
            Squat::Sneeze__Ready();
            Player__Guide::Count(_Guide.id.handheld.tissue.sneeze.squat);
            return true;
        }
        if (offers(hands.slap)) {
            Squat::Slap__Exert__Ready();
            return true;
        }
        if (offers(hands.rock_Paper_Scissors)) {
            Squat::Rock_Paper_Scissors__Ready__Static();
            return true;
        }
        if (offers(hands.fart)) {
            Squat::Fart__Ready();
            return true;
        }
    }
    int change = 0;
    if (!empty && Pick::Term__Handheld__Down(phy().position.tile + Vec2{0, 1}, _id.squat.idle.standard, change)) {
        if (change == 0) Pick::Handheld__Down();
        else if (change == 1) Pick::Handheld__Change();
        else Pick::Handheld__Down__Unchange_();
        return true;
    }
    Squat::Action();
    return true;
}

// A tap beside the player turns him there.
bool Squatting::Term__Touch() {
    return Keys::Term__Touchs([](const Keys::Touched& touch) {
        const int face = Keys::Touch__Direction__Face(touch.world);
        const Vec2 at = Keys::Touch__Offset(face, hand._action.position.toggle.squat);
        const bool empty = ply().Term__Handheld__Empty(), on_Player = Keys::Term__Touch__Player(touch.world);
        const auto act = [&](Reach_Start how) {
            Keys::Touch__Direction__Negative(face);
            Squat::Action(how);
            return true;
        };
        if (On_Ground::Term__Door(touch, at)) return act({});
        if (empty && On_Ground::Term__Touch__Pick__Handheld__Up(touch.world)) return true;
        if (offers(hands.give.squat) && Term__Give(face)) {
            Keys::Touch__Direction__Negative(face);
            Squat::Kneel_Give__Ready();
            return true;
        }
        if (on_Player && offers(hands.tissue)) {
            Squat::Sneeze__Ready();
            return true;
        }
        if (empty && By_Hand::Term__Pick__Objects__Up({.touch = true})) {
            Pick::Objects__Up();
            return true;
        }
        if (on_Player && offers(hands.fart)) {
            Squat::Fart__Ready();
            return true;
        }
        if (Shared::Term__Handheld__Exchange(at) || On_Ground::Term__Touch__Action__Interact(at))
            return act({.interact = false});
        return Keys::Term__Touch__UI_Gameplay__Look(On_Ground::Term__Touch__Player_Position(), touch.tile_World);
    });
}

// A gesture ends with what makes it.
static bool lost(int Action) {
    if (offers(Action)) return false;
    Squat::Idle();
    return true;
}

bool Squatting::Term__Slap() {
    constexpr auto& slap = stand.squat;
    const int S = ply().state;
    if (slap.Slap__Bear(S)) return On_Ground::Term__Common__Standard();
    if (lost(hands.slap)) return true;
    const bool pressed = keys().action.start, stands = !keys()._down.keep;
    if (slap.Slap__Exert__Ready(S)) {
        if (!keys().action.keep) {
            Squat::Slap__Exert__Action();
            return true;
        }
        if (stands) {
            Stand::Idle__Standard();
            return true;
        }
        if (Self::Term__Look_Up__Start()) {
            Stand::Look_Up();
            return true;
        }
        return Rules::Term__Jump__Standard();
    }
    if (slap.Slap__Exert__Action(S)) {
        if (!pressed) return false;
        if (State::Sprite__Step() < hand._action.step.end) {
            now().combo = true;
            return false;
        }
        if (Keys::Term__Direction__Opposite__Keep()) ply().Direction_Opposite();
        Squat::Slap__Exert__Action({.goes_On = true});
        return true;
    }
    if (pressed) {
        Squat::Slap__Exert__Ready({.goes_On = true});
        return true;
    }
    if (stands) {
        Stand::Idle__Standard();
        return true;
    }
    if (Self::Term__Look_Up__Start()) {
        if (!Self::Term__Ride__Up()) Stand::Look_Up();
        return true;
    }
    if (Keys::Term__Direction__Start()) {
        if (Under_Way::Term__Dash_()) Go::Dash();
        else Go::Run__Standard();
        return true;
    }
    return Rules::Term__Jump__Standard() || On_Ground::Term__Touch__Common();
}

bool Squatting::Term__Rock_Paper_Scissors() {
    constexpr auto& id = _id.squat.rock_Paper_Scissors;
    const int S = ply().state;
    const bool back = Keys::Term__Direction__Opposite__Keep();
    if (lost(hands.rock_Paper_Scissors)) return true;
    if (in(id.ready, S)) {
        if (!keys().action.keep) {
            Squat::Idle();
            return true;
        }
        if (Keys::Term__Direction__Same__Start()) {
            Squat::Rock_Paper_Scissors__Rock();
            return true;
        }
        if (keys()._up.start) {
            Squat::Rock_Paper_Scissors__Paper();
            return true;
        }
        if (keys()._down.start) {
            Squat::Rock_Paper_Scissors__Scissors();
            return true;
        }
        if (S == id.ready._static && back) {
            Squat::Rock_Paper_Scissors__Ready__Animation();
            return true;
        }
        if (S == id.ready.animation && !back) {
            Squat::Rock_Paper_Scissors__Ready__Static({.goes_On = true});
            return true;
        }
        return false;
    }
    if (S == id.rock ? Keys::Term__Direction__Same__Keep() : S == id.paper ? keys()._up.keep : keys()._down.keep)
        return false;
    if (keys().action.keep) Squat::Rock_Paper_Scissors__Ready__Static();
    else Squat::Idle();
    return true;
}

bool Squatting::Term__Fart(int Dir_Prev) {
    if (lost(hands.fart)) return true;
    if (ply().state != _id.squat.fart.action) return false;
    if (rise(Keys::Term__Direction__Same__Start(Dir_Prev))) return true;
    const auto on_Player = [](const Keys::Touched& touch) { return Keys::Term__Touch__Player(touch.world); };
    if (!keys().action.start && !Keys::Term__Touchs(on_Player)) return false;
    Squat::Fart__Ready();
    return true;
}

// Wiping the nose to all sides.
bool Squatting::Term__Sneeze() {
    constexpr auto& end = _id.squat.sneeze.end;
    const int S = ply().state;
    if (lost(hands.tissue)) return true;
    if (!stand.squat.Sneeze__End__Control(S)) return false;
    if (!keys().action.keep) {
        Squat::Idle();
        return true;
    }
    const std::pair<bool, int> ways[] = {{keys()._left.start, end.left},
                                         {keys()._right.start, end.right},
                                         {keys()._up.start, end.up},
                                         {keys()._down.start, end.down},
                                         {S != end.middle && Keys::Term__Orientation__Null(), end.middle}};
    for (const auto& [pressed, to] : ways)
        if (pressed) {
            Squat::Sneeze__End(to);
            return true;
        }
    if (!Keys::Term__Touchs__Tissue()) return false;
    Squat::Sneeze__Ready();
    return true;
}
