#include "character/manager.h"
#include "player/hands/use.h"
#include "player/moves/climb.h"
#include "player/names.h"
#include "progress/explore_manager.h"
#include "ui/hud/toolbar.h"
#include "world/grid/manager.h"
#include "world/physics/across.h"
#include "world/physics/manager.h"

static constexpr auto& key_Id = Climb::numbers._common.direction;

void Climb::Move__Update(int X, int Y) {
    const auto [x_Rate, fast_Rate] = numbers._common.speed;
    const float way =
        Character__Manager::speed.x.standard * x_Rate * (climb.Move__Fast(ply().state) ? fast_Rate : 1) * frame_time();
    phy().speed.add += Vec2{way * X, way * Y};
    UI__Gameplay__Toolbar::Slot__Disable__Update();
}

static bool holds(int Direction) {
    const Input__Manager::Key_* const all[] = {&keys()._up, &keys()._down, &keys()._left, &keys()._right};
    return all[Direction]->keep;
}
void Climb::Combo__Arm(int Direction) { Keys::move_Combo.climb = {Keys::move_Combo._time.common, Direction}; }
bool Climb::Term__Climb__Combo() { return Keys::move_Combo.climb.timer > 0 && holds(Keys::move_Combo.climb.direction); }

namespace {

constexpr auto& id = _id.climb.front;
constexpr auto& kind = _Tile::interact.climb.front;

bool is_Free() { return now()._climb.front.type == kind.free; }

void Vertical__Idle__Side(int Dir) { State::Set__Direction__Speed_Zero(id.vertical.idle.side, Dir); }

void To__Move(int Way) { Ladder::Move(Way, Climb::Term__Climb__Combo() ? Climb::Pace::fast : Climb::Pace::standard); }

int held_Key() {
    for (const int key : {key_Id.up, key_Id.down, key_Id.left, key_Id.right})
        if (holds(key)) return key;
    return key_Id.up;
}

// ---- the hop

void Jump__Update() {
    if (!Shared::Hop__Update()) return;
    if (is_Free()) Ladder::To__Idle();
    else Vertical__Idle__Side(phy().direction);
}

// To where the key points, if there is a hold and room for head and feet.
bool Try_Hop() {
    const auto& world = *mag->tile;
    const auto& around = phy().tiles[Physics__Manager::_timeing.new_];
    const auto head = around[Physics__Manager::tile.middle.top.lower].list,
               feet = around[Physics__Manager::tile.middle.bottom.upper].list;
    if (!hor() || !feet.size() || !world.Inside__Y(head[0].y) || !world.Inside__Y(feet[0].y)) return false;
    const int x = world.Loop(feet[0].x + hor()), y = feet[0].y;
    const auto blocks =
        hor() == Constants::right ? world.Term__Collider__Block__Left : world.Term__Collider__Block__Right;
    if (blocks(world.colliders(x, head[0].y)) || blocks(world.colliders(x, y))) return false;
    for (int d = 0; d < _Tile::depth.collider; ++d)
        for (const int T : {kind.free, kind.vertical})
            if (world.interacts(x, y, d)[T]) {
                Ladder::Jump(hor(), x, T);
                return true;
            }
    return false;
}

// ---- rules

bool Keys__Free() {
    const bool rests = ply().state == id.free.idle;
    if (rests && Keys::Term__Orientation__Keep()) To__Move(Ladder::freely);
    else if (!rests && Keys::Term__Orientation__Null()) Ladder::To__Idle();
    else return false;
    return true;
}

bool Keys__Vertical__Idle() {
    const bool aside = ply().state == id.vertical.idle.side;
    if (keys()._up.keep) To__Move(Constants::up);
    else if (keys()._down.keep) To__Move(Constants::down);
    else if (aside != Keys::Term__Direction__Keep()) Ladder::To__Idle();
    else return aside && keys().action.start && Try_Hop();
    return true;
}

bool Keys__Vertical__Move() {
    if (!Keys::Term__Vertical__Null()) return false;
    Ladder::To__Idle();
    return true;
}

constexpr Hand_Use uses[] = {
    {.with = Climb::hands.slap, .does = Raise_Hand},
    {.with = Climb::hands.blow_Bubble, .does = Breath::Bubbles__Ready},
    {.with = Climb::hands.slash, .tap = Hand_Use::in_Reach, .does = Weapon::Slash},
    {.with = Climb::hands.gun_Shoot, .tap = Hand_Use::aside, .does = Weapon::Shoot},
};

void To__Action() {
    if (!Try_Use(uses, Ask(Posture::ladder))) Ladder::Action();
}

}  // namespace

void Ladder::Handlers(Player__Handlers& on) {
    on(id.free.move, [] { Move__Update(hor(), ver()); });
    on(id.vertical.move.up, [] { Move__Update(0, up); });
    on(id.vertical.move.down, [] { Move__Update(0, down); });
    on(id.jump, Jump__Update);

    on.input(id.free, Keys__Free);
    on.input(id.vertical.idle, Keys__Vertical__Idle);
    on.input(id.vertical.move, Keys__Vertical__Move);
    on.input(under(id.free, id.vertical), Keys__Common);
}

void Ladder::Kind__Set(int Way) {
    now()._climb.front.type = Way == freely ? kind.free : kind.vertical;
    mag->explore->Climb();  // he may have hung there already when the goal came
}

// Out of a rest, hands and feet go on in their turn. Only the slow start waits for a second tap.
void Ladder::Move(int Way, Pace How) {
    const Actor::Clock before = ply()._sprite;
    const bool rested = climb.front.Static(ply().state);
    const auto paced = [&](const auto& move) { return How == Pace::fast ? move.fast : move.standard; };
    State::Set__Speed_Zero(Way == freely ? paced(id.free.move)
                                         : paced(Way == up ? id.vertical.move.up : id.vertical.move.down));
    Kind__Set(Way);
    if (How == Pace::fast) return;
    if (rested) ply().Step__Resume(before);
    Combo__Arm(Way == freely ? held_Key() : Way == up ? key_Id.up : key_Id.down);
}

void Ladder::Jump(int Dir, int Target_Tile_X, int T) {
    const Vec2 start = phy().position.world;
    State::Set__Direction(id.jump, Dir);
    now()._climb.front.type = T;
    const auto [time, height] = numbers._front.hop;
    Shared::Hop(Nearest({TPS(Target_Tile_X + 0.5f), start.y}, start) - start, height, time);
}

void Ladder::To__Idle() {
    if (is_Free()) State::Set__Speed_Zero(id.free.idle);
    else if (Keys::Term__Direction__Keep()) Vertical__Idle__Side(hor() ? hor() : phy().direction);
    else State::Set__Speed_Zero(id.vertical.idle.standard);
}

bool Ladder::Try_To__Move() {
    if (is_Free() && Keys::Term__Orientation__Start()) To__Move(freely);
    else if (!is_Free() && keys()._up.start) To__Move(up);
    else if (!is_Free() && keys()._down.start) To__Move(down);
    else return false;
    return true;
}

bool Ladder::Keys__Common() {
    if (keys().action.start) To__Action();
    else if (In_Air::Term__Input__Jump()) Jump::Standard(from.jump);
    else return Try_Use_Weapon();
    return true;
}

bool Ladder::Try_Use_Weapon() {
    return Keys::First_Touch([](const Keys::Touched& touch) { return Try_Use(uses, Ask(Posture::ladder, touch)); });
}
