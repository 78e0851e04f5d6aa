// What the player tells of himself without being asked, and what becomes of it when a guest does.
#include "character/steed.h"
#include "net/guest/guest.h"
#include "net/multiplayer.h"
#include "net/passage.h"
#include "net/protocol/message.h"
#include "player/part.h"

namespace {

using namespace asked;
using Place = field::World_Place;
constexpr auto& codes = code.common.guest;

constexpr float tick = 0.1f, resend = 3;

template <int Most>
bool within(float Value) {
    return std::abs(Value) <= Most;
}

// While the player leads him, or somebody else has just moved him, his own word comes too late for his body.
void Place__Receive(Guest__Main& guest, float Vec2::*Axis, float To) {
    guest.told.*Axis = To;
    if (guest.pulled > 0 || Term__Led(guest)) return;
    Vec2 at = guest.phy.position.world;
    at.*Axis = To;
    guest.Position(at);
}

// What is told is cut to whole units. So much further left, a slope that falls to the right is higher.
float Height(const Actor& who) {
    const float y = who.phy.position.world.y;
    return who.phy.slope.right.contact ? std::ceil(y) : y;
}

// Each is sent as a whole number, alone.
struct Value {
    int code;
    float (*of)(const Actor&);
    bool (*sound)(float);
    void (*set)(Guest__Main&, float);
    bool (*dropped)(const Guest__Main&) = nullptr;
};
constexpr auto led = [](const Guest__Main& guest) { return Term__Led(guest); };
// clang-format off
constexpr Value values[] = {
    {codes.position.x, [](const Actor& who) { return who.phy.position.world.x; }, Place::Term__X,
     [](Guest__Main& guest, float x) { Place__Receive(guest, &Vec2::x, x); }},
    {codes.position.y, Height, Place::Term__Y,
     [](Guest__Main& guest, float y) { Place__Receive(guest, &Vec2::y, y); }},
    {codes.direction, [](const Actor& who) { return 1.f * who.phy.direction; }, [](float way) { return way * way == 1; },
     [](Guest__Main& guest, float way) { guest.Direction(static_cast<int>(way)); }, led},
    {codes.speed.x, [](const Actor& who) { return who.phy.speed.x; }, within<5000>,
     [](Guest__Main& guest, float x) { guest.phy.speed.x = x; }, led},
    {codes.speed.y, [](const Actor& who) { return who.phy.speed.y; }, within<5000>,
     [](Guest__Main& guest, float y) { guest.phy.speed.y = y; }, led},
    {codes.root.position.x, [](const Actor& who) { return who.phy.root.position_1.x; }, within<32>,
     [](Guest__Main& guest, float x) { guest.Root__Position_Offset_1__X(x); }},
    {codes.root.position.y, [](const Actor& who) { return who.phy.root.position_1.y; }, within<32>,
     [](Guest__Main& guest, float y) { guest.Root__Position_Offset_1__Y(y); }},
    {codes.root.angle, [](const Actor& who) { return who.phy.root.angle; }, within<720>,
     [](Guest__Main& guest, float angle) { guest.Root__Angle(angle); }},
    {codes.state, [](const Actor& who) { return 1.f * who.state; }, [](float S) { return S >= 0 && S < _id.number; },
     [](Guest__Main& guest, float S) { guest.To(static_cast<int>(S)); }},
};
// clang-format on
enum { x, y, direction, speed_X, state = std::size(values) - 1 };

// In these states the others follow him by his speed: while he moves, they aren't told where he is, unless it goes with
// his height.
struct Followed {
    States x, y;

    Followed() {
        const States everywhere =
            under(_id.pick, _id.dash, _id.jump, _id.fly, _id.tumble, _id.among_Us__Float, _id.umberlla__Float,
                  _id.broom_Fly.move, _id.plunge, _id.swim.move, _id.swim.dash, ride.Jump, drive.bicycle.Jump,
                  drive.motorcycle.Jump - drive.motorcycle.Jump__Idle, drive.car.Jump - drive.car.Jump__Idle);
        y = under(everywhere, under(_id.press_Down) - _id.press_Down.end, _id.swim.idle, _id.tread_Water);
        x = under(everywhere, _id.run, _id.brake, _id.slide, held.Radish__Feed__Move, drive.bicycle.Normal,
                  drive.bicycle.Lean, drive.bicycle.Brake, drive.motorcycle.Brake, drive.motorcycle.Operate,
                  drive.car.Brake, drive.car.Operate);
        for (int S = first_of(_id.pig); S <= last_of(_id.alpaca); ++S) {
            using enum steed::Gait;
            const steed::Gait gait = steed::pace_of(S).gait;
            if (gait == walk || gait == run || gait == swim || gait == swim_Fast) x.add(S);
        }
    }
};

struct {
    std::array<float, std::size(values)> before{};  // a frame ago
    std::array<float, std::size(values)> told{};
    std::array<bool, std::size(values)> marked{};
    float timer = 0;
    bool whole = false;  // all of it is due
    float whole_Timer = 0;
} report;

void Tell(int I) {
    report.told[I] = values[I].of(ply());
    send(Message<field::Any>{values[I].code}, report.told[I]);
}

// True if it has changed since the last frame.
bool Compare(int I) {
    const float now = values[I].of(ply());
    return std::exchange(report.before[I], now) != now;
}

// A place is told while the player stands still, and where nobody can follow him.
bool Compare__Place(int I, const States& Followed_) {
    const bool changed = Compare(I);
    report.marked[I] |= !changed || !Followed_(ply().state);
    return changed;
}

}  // namespace

void Network__Multiplayer__Passage::_Update() {
    static const Followed followed;
    if (!mag->guest->Term__Guest(0)) return;
    const bool aside = Compare__Place(x, followed.x), upwards = Compare__Place(y, followed.y);
    for (int i = y + 1; i <= state; ++i) report.marked[i] |= Compare(i);
    // Told alone, his height would put him into the ground on a slope, where a wall takes his speed.
    if (upwards && report.marked[y]) report.marked[x] = report.marked[speed_X] = true;
    // Nobody can guess his way round a loop; and those whom he leads are put in their places in every frame.
    const bool urgent = (aside || upwards) && (go.Dash_Slide(ply().state) || chain.Front(ply().state));
    if (report.marked[state] || report.whole) {
        report.marked.fill(true);
        report.whole = false;
        report.whole_Timer = 0;
    } else if (!urgent && !Timers::Term_Timer(report.timer, tick, true)) {
        return;
    }
    for (int i = x; i <= state; ++i)
        if (std::exchange(report.marked[i], false)) Tell(i);
    report.timer = 0;
}

void Network__Multiplayer__Passage::Place__Tell() {
    for (const int i : {x, y})
        if (report.told[i] != values[i].of(ply())) Tell(i);
}

void Network__Multiplayer::Update__State() {
    if (!report.whole) report.whole = Timers::Term_Timer(report.whole_Timer, resend, true);
}
void Network__Multiplayer::Update__State__Now() { report.whole = true; }
void Network__Multiplayer::Update__State__Reset() { report.whole_Timer = 0; }

void Sync__Messages() {
    for (const Value& value : values)
        on(Message<field::Any>{value.code}, [&value](Peer from, int number) {
            Guest__Main* const guest = mag->guest->Find(from);
            if (guest && value.sound(number) && !(value.dropped && value.dropped(*guest))) value.set(*guest, number);
        });
}
