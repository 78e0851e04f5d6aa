#include "character/actor.h"
#include "objects/kinds.h"
#include "objects/objects_manager.h"
#include "objects/thing.h"
#include "render/view/camera_manager.h"

// What players do with things, short of hitting them.
using Self = Objects__Manager;

int Self::Object_Id__By__Kind_Parent(int Kd, std::string_view Parent_Name, int Parent_Id) const {
    if (!Objects__Term::All(Kd)) return -1;
    for (const auto& thing : kinds[Kd])
        if (!thing->Term__Free() && thing->_parent.name == Parent_Name && thing->_parent.id == Parent_Id)
            return thing->object_Id;
    return -1;
}

// ---- taking and letting go

static void take(Thing& thing, Thing::Hold How) {
    thing.hold = How;
    thing.phy.direction = Constants::right;
    if (How == Thing::Hold::carried) thing.State__Carry();
    else thing.State__Ride();
    thing.Show();
}

void Self::Pick_Up(int Kd, int Od) {
    if (Thing* const thing = Main(Kd, Od); thing && _Objects::objects[Kd].state.pick)
        take(*thing, Thing::Hold::carried);
}

void Self::Ride(int Kd, int Od) {
    if (Thing* const thing = Main(Kd, Od); thing && _Objects::objects[Kd].state.ride.up)
        take(*thing, Thing::Hold::ridden);
}

Thing* Self::Release(int Kd, std::string_view Parent_Name, int Parent_Id, Vec2 Pos, int Dir, Vec2 Spd) {
    Thing* const thing = Main(Kd, Object_Id__By__Kind_Parent(Kd, Parent_Name, Parent_Id));
    if (!thing) return nullptr;
    if (Actor* const holder = thing->Holder()) holder->Objects_Clear();
    thing->Hide();  // its picture hung on the holder
    thing->Depth__Reset();
    thing->hold = Thing::Hold::free;
    thing->Position__Set(Pos);
    thing->phy.direction = Dir < 0 ? Constants::left : Constants::right;
    thing->phy.speed = {Spd.x, Spd.y};
    thing->phy.contact = {};                                            // those of where it was taken
    thing->_position_Save = {.timer = INFINITY, .position = {-1, -1}};  // at once, with its new facing
    return thing;
}

// The things have had their frame already.
static void show(Thing& thing) {
    const auto at = Camera__Display::At(thing.Position(), thing.display_Offset);
    if (!at) return;
    thing.Show();
    thing.root.at(*at);
}

void Self::Pick_Down(int Kd, std::string_view Parent_Name, int Parent_Id, Vec2 Pos, int Dir) {
    Thing* const thing = Release(Kd, Parent_Name, Parent_Id, Pos, Dir, {});
    if (!thing) return;
    Physics__Manager::Position_Bottom_Offset(thing->phy);
    thing->State__Pick_Down();
    show(*thing);
}

void Self::Throw(int Kd, std::string_view Parent_Name, int Parent_Id, Vec2 Pos, int Dir, Vec2 Spd, int S) {
    Thing* const thing = Release(Kd, Parent_Name, Parent_Id, Pos, Dir, Spd);
    if (!thing) return;
    thing->State__Throw(Throw_State{std::clamp(S, 0, static_cast<int>(Throw_State::up))});
    show(*thing);
}

void Self::Ride__Out__Idle(int Kd, std::string_view Parent_Name, int Parent_Id, Vec2 Pos, int Dir) {
    Thing* const thing = Release(Kd, Parent_Name, Parent_Id, Pos, Dir, {});
    if (!thing) return;
    thing->State__Ride__Out__Idle();
    show(*thing);
}

void Self::Ride__Out__Jump(int Kd, std::string_view Parent_Name, int Parent_Id, Vec2 Pos, int Dir, Vec2 Spd) {
    Thing* const thing = Release(Kd, Parent_Name, Parent_Id, Pos, Dir, Spd);
    if (!thing) return;
    thing->State__Ride__Out__Jump();
    show(*thing);
}

// ---- what is there

// The first free thing around this point that fits.
static Thing* find(const Self& all, Vec2 Pos, auto fits) {
    for (int kind = 0; kind < _Objects::id.number; ++kind)
        for (const auto& thing : all.kinds[kind])
            if (thing->shown && thing->Term__Free() && thing->Term__Present() && thing->Term__Inside(Pos) &&
                fits(_Objects::objects[kind], *thing))
                return thing.get();
    return nullptr;
}

std::optional<Self::Ridable> Self::Term__Ride__Touch(Vec2 Pos, Vec2 Pos_Touch) const {
    const Thing* const found = find(*this, Pos, [&](const auto& kind, const Thing& thing) {
        return kind.state.ride.up && thing.Term__Inside(Pos_Touch);
    });
    if (!found) return {};
    return Ridable{found->kind_Id, found->Term__Ride__Up() ? found->object_Id : -1, found->Position().y};
}

std::optional<Self::Ridable> Self::Term__Ride__Jump(Vec2 Pos_Prev, Vec2 Pos) const {
    const Thing* const found = find(*this, Pos, [&](const auto& kind, const Thing& thing) {
        const std::optional<float> back = thing.Ride_Line();
        return kind.state.ride.jump && back && Arithmetic::Inside_Equal(thing.Position().y + *back, Pos.y, Pos_Prev.y);
    });
    if (!found) return {};
    return Ridable{found->kind_Id, found->object_Id, found->Position().y};
}

bool Self::Try_Action(Vec2 Pos) {
    Thing* const found = find(*this, Pos, [](const auto& kind, const Thing&) { return kind.interact.action; });
    if (found) found->Light__Toggle();
    return found;
}

void Self::Light__Step(int Kd, int Od, int Step) {
    if (!Objects__Term::Vehicle(Kd) || Arithmetic::Outside(Step, 0, 2)) return;
    if (Thing* const vehicle = Main(Kd, Od)) vehicle->Light__Set(Step);
}

static constexpr Kind_Run rabbits(_Objects::id.animal.rabbit);

void Self::Rabbit__Feed() {
    for (int kind = rabbits.start; kind <= rabbits.end; ++kind)
        for (const auto& rabbit : kinds[kind]) rabbit->Interact__Feed();
}

void Self::Rabbit__Eat(int Kd, int Od, Vec2 Pos, int Dir, int S, int T, float Time_) {
    Thing* const rabbit = rabbits(Kd) ? Main(Kd, Od) : nullptr;
    const bool sound = std::isfinite(Pos.x + Pos.y + Time_) && std::abs(Dir) == 1 && (T == 0 || T == 1);
    if (rabbit && rabbit->Term__Free() && sound) rabbit->Receive__Eat(Pos, Dir, S, T, Time_);
}
