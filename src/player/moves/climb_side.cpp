#include "player/hands/use.h"
#include "player/moves/climb.h"
#include "player/names.h"
#include "player/physics/physics.h"

namespace {

constexpr auto& id = _id.climb.side;
constexpr auto& wall = Climb::numbers._side;
constexpr auto& key_Id = Climb::numbers._common.direction;
constexpr auto& from = Climb::from;
constexpr int up = Constants::up, down = Constants::down;
constexpr int towards = 1, away = -1;

const Input__Manager::Key_& key(int Way) { return Way == up ? keys()._up : keys()._down; }

// ---- at rest

constexpr Hand_Use uses[] = {
    {.with = Climb::hands.slap, .does = Raise_Hand},
    {.with = Climb::hands.slash, .does = Weapon::Slash},
    {.with = Climb::hands.gun_Shoot, .does = Weapon::Shoot},
};

bool Try_Action(int Face) {
    if (!keys().action.start) return false;
    const Place_ place = Face == towards ? Posture::wall : Posture::wall_Back;
    if (Kiss::Try_Choose(place)) Kiss::Start(place);
    else if (Kiss::Term__Air__Side()) Kiss::Air(place);
    else if (!Try_Use(uses, Ask(place))) Wall::Action(Face);
    return true;
}

// Two taps away from the wall push off into a dash.
bool Keys__Idle__Standard() {
    if (Wall::Keys__Idle__Front()) return true;
    if (Keys::Term__Direction__Same__Keep()) {
        Wall::Idle__Front();
    } else if (Keys::Term__Direction__Opposite__Start() && Climb::Term__Climb__Combo()) {
        ply().Direction_Opposite();
        Go::Dash();
    } else if (Keys::Term__Direction__Opposite__Keep()) {
        Wall::Idle__Back();
    } else {
        return false;
    }
    return true;
}

bool Keys__Idle__Leaning() {
    if (Wall::Keys__Idle__Front()) return true;
    if (!Keys::Term__Direction__Same__Keep()) Wall::Idle__Standard();
    else if (Keys::Term__Direction__Opposite__Start()) Wall::Idle__Back();
    else return false;
    return true;
}

bool Keys__Idle__Back() {
    if (Wall::Keys__Idle__Common()) return true;
    if (!Keys::Term__Direction__Opposite__Keep()) Wall::Idle__Standard();
    else if (Keys::Term__Direction__Same__Start()) Wall::Idle__Back();
    else return Try_Action(away);
    return true;
}

// ---- up and down

int way() { return climb.side.Move__Up(ply().state) ? up : down; }

bool Keys__Move() {
    if (Keys::Term__Vertical__Null()) {
        Wall::Idle__Standard();
        return true;
    }
    if (Wall::Try_Jump()) return true;
    if (!key(-way()).start) return false;
    Wall::Move(-way());
    return true;
}

// ---- on the edge

int came_By = 0;  // up or down

void Summit__Leave(int Way) {
    constexpr auto& shift = wall.position_Offset.summit.x;
    Player__Physics::Position__Add__X((Way == up ? shift.up : shift.down) * phy().direction);
    if (Way == up) Stand::Idle__Standard();
    else Wall::Move(down);
}

void Summit__Keep__Update() {
    if (State::Term__Shown()) Summit__Leave(came_By);
}

// He nearly stands, and can do most of what one does standing.
bool Keys__Summit() {
    if (Wall::Try_Jump()) return true;
    if (Rules::Try_Drop__Standard()) return true;
    if (On_Spot::Term__Look_Up__Start()) {
        Stand::Idle__Standard();
        return true;
    }
    if (Keys::Term__Direction__Keep()) {
        if (Under_Way::Term__Dash_()) Go::Dash();
        else Go::Run__Standard();
        return true;
    }
    if (By_Hand::Try_To__Action__Ground() || On_Ground::Try_Touch__Common()) return true;
    const bool waits = ply().state == id.summit.idle;
    if (!waits && !key(came_By).keep) State::_Set(id.summit.idle);
    else if (waits && keys()._up.start) Summit__Leave(up);
    else if (waits && keys()._down.start) Summit__Leave(down);
    else return false;
    return true;
}

}  // namespace

void Wall::Handlers(Player__Handlers& on) {
    on(id.move, [] { Move__Update(0, way()); });
    on(id.summit.keep, Summit__Keep__Update);

    on.input(climb.side.Idle__Static, Keys__Idle__Standard);
    on.input(id.idle.front, Keys__Idle__Leaning);
    on.input(id.idle.back, Keys__Idle__Back);
    on.input(id.move, Keys__Move);
    on.input(id.summit, Keys__Summit);
}

void Wall::Idle__Back() {
    State::Set__Speed_Zero(id.idle.back);
    Combo__Arm(phy().direction == right ? key_Id.left : key_Id.right);
}

void Wall::Move(int Way, Pace How) {
    const auto& move = Way == up ? id.move.up : id.move.down;
    State::Set__Speed_Zero(How == Pace::fast ? move.fast : move.standard);
    if (How == Pace::standard) Combo__Arm(Way == up ? key_Id.up : key_Id.down);
}

void Wall::Summit__Keep(int Way) {
    State::Set__Speed_Zero(id.summit.keep);
    came_By = Way;
}

// If the player still leans to the wall, he jumps up along it and doesn't grab it again at once.
bool Wall::Try_Jump() {
    if (!In_Air::Term__Input__Jump()) return false;
    Jump::Standard(from.jump, {.skip_Climb_Side = Keys::Term__Direction__Same__Keep()});
    return true;
}

bool Wall::Keys__Idle__Common() {
    if (Try_Jump()) return true;
    for (const int Way : {up, down})
        if (key(Way).keep) {
            Move(Way, key(Way).start && Term__Climb__Combo() ? Pace::fast : Pace::standard);
            return true;
        }
    return false;
}

bool Wall::Keys__Idle__Front() { return Keys__Idle__Common() || Try_Action(towards); }
