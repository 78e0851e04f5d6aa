#include "objects/insects/insect.h"

namespace insects {

using enum Action;

namespace {

constexpr Range swim_Time{1, 5}, drift_Speed{0, 20}, drift_Time{1, 3};
constexpr Count struggles{1, 3}, web_Spins{3, 5};
constexpr float spin_Rate = 10;  // degrees for each unit that it is thrown

// A turn, in frames of its picture. The insect looks at us meanwhile.
struct Turn {
    int flips_At, lasts;
    View ends;
};
constexpr int never = -1;
constexpr Turn turns[2][3] = {
    {{never, 1, View::front}, {2, 4, View::side}, {2, 2, View::front}},  // from the side
    {{never, 1, View::side}, {0, 2, View::side}, {0, 1, View::front}},   // from the front
};

}  // namespace

std::span<const std::string_view> Insect::State_Names() const {
    // clang-format off
    static constexpr std::string_view names[] = {
        "idle", "perceive", "walk", "run", "turn", "web", "corner", "lie", "struggle", "revise",
        "climb_Idle", "climb_Perceive", "climb", "climb_Fast", "climb_Turn",
        "fall", "swim", "underwater", "hang", "fly"};
    // clang-format on
    return names;
}

void Insect::Start() {
    Body({.size = {kind.size, kind.size}, .gravity = 200, .fall_limit = -200, .bump = 0});
    Begin({});
}

void Insect::Update() {
    if (action() == Action::corner) return Corner__Update();
    Act();
    if (action() == Action::corner) return;
    Speed_Add_Timer();
    if (Physics_Step({.slopes = Term__Moves() && surface.id == Surface::floor})) {
        Try_Speed_Y__Heading();
        Physics__Renew();
    }
    // It has no weight on a surface: there it only holds on, or doesn't.
    if ((action() == Action::fall || action() == fly) && !phy.contact.bottom && !Term__Liquid__Standard())
        Physics__Manager::Gravity__Update(phy, action() == fly ? body.gravity / 2 : body.gravity, body.fall_limit);
}

// ---- beginning

void Insect::Set(Action What) {
    State__Speed_Zero(static_cast<int>(What));
    if (!Term__Clings()) surface = {};
    frames.Start(2, kind.pace);
    ticks = 0;
}

void Insect::Face(Facing How) {
    if (How == Facing::reverse) Direction__Change();
    if (How == Facing::random) Direction__Random();
}

void Insect::Move(Vec2 Way_, bool Fast) {
    const Vec2 speed = Way_ * (Fast ? run_Speed : walk_Speed).draw();
    phy.speed.x = speed.x;
    phy.speed.y = speed.y;
    frames.period = Fast ? kind.quick_Pace : kind.pace;
    view = View::side;
    Timer_Set(move_Time.draw());
}

void Insect::Walk_On(Facing How) { Begin({kind.runs && coin() ? run : walk, How}); }

void Insect::Begin(Next What) {
    if (What.action == fly) return Take_Off(What.facing);
    doing = What;
    Face(What.facing);
    Set(What.action);
    switch (What.action) {
        case idle:
        case perceive:
            if (What.view == View::other) view = view == View::side ? View::front : View::side;
            else if (What.view != View::same) view = What.view;
            frames.period = kind.twitch;
            return Timer_Set(idle_Time.draw());
        case walk:
        case run: return Move(Ahead(), What.action == run);
        case turn:
            frames.period = kind.quick_Pace;
            if (turns[view == View::front][What.turn].flips_At == 0) Direction__Change();
            return;
        case web: ticks_Wanted = 2 * web_Spins.draw(); return;
        case Action::corner: return Corner(Bend::inner);
        case lie: return Timer_Set(idle_Time.draw());
        case struggle: ticks_Wanted = 2 * struggles.draw(); return;
        case revise: return Timer_Set(kind.pace);
        case Action::fall: return Fall(false);
        case swim: Move(Ahead(), false); return Timer_Set(swim_Time.draw());
        case underwater:
            State__Underwater(state, drift_Speed.max, rise_Speed);
            frames.count = 4;
            return Timer_Set(drift_Time.draw());
        case Action::hang: return Hang();
        default: return Climb(What);
    }
}

// ---- going on

void Insect::Act() {
    const bool tick = frames.Run();
    ticks += tick;
    switch (action()) {
        case turn:
            if (tick) Turn__Tick();
            return;
        case web:
            if (tick) Web__Tick();
            return;
        case struggle:
            if (ticks >= ticks_Wanted) Begin({coin() ? lie : revise});
            return;
        case Action::fall:
            if (fall.thrown) fall.angle -= phy.speed.x * phy.direction * spin_Rate * frame_time();
            return;
        case Action::hang: return Hang__Update();
        case fly: return;
        default:
            if (Term__Timer()) Action__End();
    }
}

void Insect::Action__End() {
    const auto roam = [&](const Odds<Next>& Then) {
        if (!Try_Web() && !Try_End__To__Climb()) Begin(Then.draw());
    };
    switch (action()) {
        case idle:
            if (!Try_Hang()) roam(kind.after_Idle);
            return;
        case perceive: return roam(kind.after_Perceive);
        case walk: return roam(kind.after_Walk);
        case run: return roam(kind.after_Run);
        case lie: return Begin({coin() ? struggle : revise});
        case revise: return Begin(kind.on_Feet.draw());
        case swim: return Swim__End();
        case underwater:
            Direction__Random();
            Speed_X_Direction(drift_Speed.draw());
            return Timer_Set(drift_Time.draw());
        default: return Climb__End();
    }
}

void Insect::Turn__Tick() {
    const Turn& row = turns[view == View::front][doing.turn];
    if (ticks == row.flips_At) Direction__Change();
    if (ticks < row.lasts) return;
    view = row.ends;
    if (surface.wall() ? !Try_Web() : !Try_End__To__Climb()) Begin(kind.after_Turn.draw());
}

// ---- falling and swimming

void Insect::Fall(bool On_Back) {
    const float drift = phy.speed.x / 2;
    Set(Action::fall);
    phy.speed.x = drift;
    phy.refresh = true;  // it may lie on a floor already
    fall = {.on_Back = On_Back};
}

void Insect::Physics__To__Fall__Reverse() {
    view = kind.has_Front && coin() ? View::front : View::side;
    Direction__Random();
    Fall(true);
}

void Insect::Fall__Grounded() {
    if (fall.on_Back) Begin({coin() ? lie : struggle});
    else Begin(kind.on_Feet.draw());
}

void Insect::Swim__End() {
    if (Try_End__To__Climb(Constants::up) || random_int(0, 4) != 0) return;
    if (kind.flies && coin()) Begin({fly, Facing::random});
    else Begin({swim, Facing::reverse});
}

void Insect::Swim__Wall() {
    if (Try_End__To__Climb(Constants::up)) return;
    if (coin()) return Corner(Bend::inner);
    Bank__Turn();
    Begin({kind.flies && coin() ? fly : swim});
}

// ---- hands and shoes

void Insect::State__Carry() {
    surface = {};
    Begin({});
}

void Insect::State__Pick_Down() { Begin(kind.put_Down.draw()); }

void Insect::State__Throw(Throw_State) {
    state = static_cast<int>(Action::fall);
    fall = {.thrown = true};
}

Thing::Seat Insect::Where() const {
    constexpr Seat seats[] = {Seat::floor, Seat::right_Wall, Seat::elsewhere, Seat::left_Wall};
    return action() == swim ? Seat::water : Term__Clings() ? seats[surface.id] : Seat::elsewhere;
}

bool Insect::Try_Escape() {
    if (!kind.dodges || action() == lie || action() == struggle || coin()) return false;
    if (Term__Climbs()) Begin({.action = coin() ? climb : climb_Fast, .way = coin() ? Constants::up : Constants::down});
    else if (action() == swim) Begin({swim});
    else if (Term__Clings() && action() != Action::corner) Walk_On(Facing::random);
    return true;
}

}  // namespace insects
