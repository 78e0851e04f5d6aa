#include "objects/herd/grazer.h"

#include "audio/sound.h"
#include "character/states/hooves.h"

namespace herd {

namespace {

using Self = Grazer;
using Blinks = Habits::Blinks;

constexpr Range walking{10, 15}, running{50, 100}, bounding{40, 80}, on_The_Way{1, 10}, grooming{2, 6};
constexpr Range rising{20, 30};
constexpr float drift = 20;
constexpr float nod = 0.1f;  // before and after it grooms itself
constexpr Count scrapes{1, 3};

// The hoof is lifted, scrapes round and round, and is put down.
constexpr struct {
    int frame;
    float time;
} pawing[] = {{1, 0.1f}, {2, 0.4f}, {3, 0.1f}, {4, 0.1f}, {2, 0.4f}, {1, 0.1f}};
constexpr int scrape = 2, hoof_Down = 5;

constexpr std::string_view state_Names[] = {"idle", "look", "idle_Eyes", "look_Eyes", "eat",   "paw",
                                            "itch", "lick", "walk",      "run",       "bound", "turn",
                                            "jump", "swim", "swim_Turn", "dive"};

bool moves(int S) { return S == walk || S == run || S == bound; }
bool busy(int S) { return S == eat || S == paw || S == itch || S == lick; }

}  // namespace

std::span<const std::string_view> Self::State_Names() const { return state_Names; }

void Self::Start() {
    Body(habits.body);
    call.Init(habits.pause);
    blink.timer = random_float(0, 6);
    Enter(idle);
}

bool Self::Term__Stands() const { return Term__State__Ground() && !moves(state) && state != turn; }

// ---- what comes next

Act Self::Draw(Rest How) const {
    constexpr Act all[] = {idle, look, idle_Eyes, look_Eyes};
    const int ways = animal == herd::Animal::alpaca ? 4 : 2;
    if (How == any_Rest) return all[random_int(0, ways)];
    const auto now = std::ranges::find(all, static_cast<Act>(state)) - all;
    return all[(now + random_int(1, ways)) % ways];
}

void Self::Choose(const Odds<Next>& Of) {
    const Next drawn = Of.draw();
    const Rest* const rest = std::get_if<Rest>(&drawn);
    Act next = rest ? Draw(*rest) : std::get<Act>(drawn);
    if (moves(next) && wall.front) next = turn;
    if (next == eat && (wall.front || !Term__State__Eat())) {
        if (!moves(state) || habits.walks_On) return;
        next = idle;
    }
    Enter(next);
}

void Self::Animate(herd::Pose Of) { frames.Start(cycle(animal, Of).frames, cycle(animal, Of).time); }

void Self::Enter(int S) {
    if (S == jump) return State__Jump(Jump::up);
    const bool was_Walking = state == walk;
    State__Speed_Zero(S);
    step = 0;
    if (!Term__Stands()) {
        wall = {};
        swish = {};
    }
    switch (S) {
        case eat: return meal.Start(cycle(animal, herd::Pose::eat_Ready).frames);
        case paw: to_Scrape = scrapes.draw(); return Timer_Set(pawing[0].time);
        case itch:
        case lick: Animate(S == itch ? herd::Pose::itch : herd::Pose::lick); return Timer_Set(nod);
        case walk: Animate(herd::Pose::walk); return State__Move(S, walking, on_The_Way);
        case run: Animate(herd::Pose::run); return State__Move(S, running, on_The_Way);
        case bound: Animate(herd::Pose::bound); return State__Move(S, bounding, on_The_Way);
        case turn:
            if (!was_Walking) Animate(herd::Pose::walk);
            return Timer_Set(turn_Time);
        case swim: Animate(herd::Pose::swim); return Speed_X_Direction(walking.draw());
        case swim_Turn: return Timer_Set(turn_Time);
        case dive: Animate(herd::Pose::dive); return State__Underwater(S, drift, rising);
        default: return Timer_Set(idle_Time.draw());
    }
}

void Self::State__Jump(Jump How) {
    state = jump;
    Animate(herd::Pose::jump_Up);
    State__Jump__Start(How);
}

// ---- a frame

void Self::Update() {
    blink.Update(frame_time());
    if (Term__Stands() && (state != paw || swish.frame())) swish.Update(animal, frame_time());
    const bool calls = Term__State__Ground() ? !busy(state) : Term__State__Swim() && habits.calls_Swimming;
    if (calls && call.Term__Due(habits.pause)) Sound_Play(habits.calls.draw());
    State__Update();
    if (Physics_Step({.slopes = state == walk || state == run, .damped = false})) {
        if (Try_Speed_Y__Heading() && state == jump) wall.heading = true;
        if (!Try_Physics__Water()) Physics__Renew();
    }
    if (!Term__Wet() && !phy.contact.bottom) Physics_Gravity();
}

void Self::State__Update() {
    if (state == bound) return Bound__Update();
    if (frames.Run() && state == run && frames.step == 1) Sound_Play(_Sound::_id.se.alpaca.run);
    switch (state) {
        case eat:
            if (meal.Run()) Choose(habits.after_Meal);
            return;
        case paw: return Paw__Update();
        case itch:
        case lick: return Groom__Update();
        case walk:
        case run:
            if (Term__Timer()) Choose(state == walk ? habits.after_Walk : habits.after_Own);
            else Speed_Add_Timer();
            return;
        case turn:
        case swim_Turn: return Turn__Update();
        case jump: State__Jump__Update__Step(); [[fallthrough]];
        case swim:
        case dive: return Speed_Add_Timer();
        default:
            if (Term__Timer()) Choose(habits.after_Rest);
    }
}

void Self::Paw__Update() {
    if (!Term__Timer()) return;
    if (step == hoof_Down) return Choose(habits.after_Own);
    if (++step == hoof_Down && --to_Scrape > 0) step = scrape;
    time = pawing[step].time;
    if (step != scrape) return;
    if (!swish.frame()) swish.Flick();
    Horse__Sound__Leg(phy, to_Scrape);
}

// Steps: getting ready, at it, done.
void Self::Groom__Update() {
    if (!Term__Timer()) return;
    if (++step > 2) Enter(idle);
    else time = step == 1 ? grooming.draw() : nod;
}

// A bound is finished before anything else is begun.
void Self::Bound__Update() {
    if (frames.Run() && frames.step == 0 && wall.front) return Wall__Met();
    if (!Timers::Term_Timer(timer, time, false)) Speed_Add_Timer();
    else if (frames.step == 0) Choose(habits.after_Own);
}

void Self::Turn__Update() {
    if (!Term__Timer()) return;
    if (++step == 1) Direction__Change();
    else Enter(state == turn ? walk : swim);
}

// ---- what it meets

void Self::Wall__Met() {
    static constexpr Odds<Next> penned{{1, any_Rest}, {1, jump}}, roofed{{1, idle}}, boxed{{1, any_Rest}};
    if (habits.heedless || (!wall.top && !wall.back)) Choose(habits.at_Wall);
    else Choose(!wall.top ? penned : wall.back ? boxed : roofed);
}

bool Self::Try_Physics__Water() {
    if (state != dive && !Term__Leaps() && Term__Physics__To__Underwater(habits.water_Line)) Enter(dive);
    else if (Try_Physics__To__Swim(habits.water_Line)) Enter(swim);
    else if (state != dive || !Try_Physics__Underwater__Liquid__Out(habits.water_Line)) return false;
    else if (Try_State__Underwater__End()) Enter(swim);
    else State__Jump(habits.surfacing);
    return true;
}

void Self::Physics__Renew() {
    Effect_Liquid_Out();
    if (Term__State__Ground() ? !phy.contact.bottom : Term__Wet() && !Term__Liquid()) return State__Jump(Jump::fall);
    if (state == jump) {
        if (Term__Physics__Renew__Jump__Wall()) State__Jump__Wall();
        if (!phy.contact.bottom) return;
        if (wall.front && !habits.heedless) State__Move__Wall();
        if (Term__State__Jump__Grounded__Wall()) Choose(habits.landed_At_Wall);
        else Enter(idle);
    } else if (!Term__Blocked()) {
        if (Term__Wet() && Physics__Liquid::Term__Leave__Horizontal(phy)) Enter(jump);
    } else if (state == dive) {
        State__Underwater__Wall(drift);
    } else if (state == swim) {
        State__Move__Wall();
        if (!wall.top) Enter(jump);
        else if (!wall.back || habits.heedless) Enter(swim_Turn);
    } else if (moves(state)) {
        State__Move__Wall();
        if (state != bound) Wall__Met();
    }
}

// ---- held

void Self::Update__Held() {
    blink.Update(frame_time());
    if (swish.frame()) swish.Update(animal, frame_time());
}

std::optional<float> Self::Ride_Line() const { return state == dive ? std::nullopt : std::optional(habits.back); }

void Self::State__Ride() {
    ridden = {};
    swish = {};
}

void Self::Ride__Pose(const Seen& How) {
    ridden = How;
    Show();
}

// ---- its look

void Self::Dress() { image = Image::Build(pivot, animal, coat); }

Seen Self::Free__Look() const {
    using P = herd::Pose;
    const int frame = frames.step + 1;
    switch (state) {
        case look: return {P::look};
        case idle_Eyes: return {P::idle, 1, Eyes::content};
        case look_Eyes: return {P::look, 1, Eyes::content};
        case eat:
            if (meal.step == Grazing::Step::start) return {P::eat_Ready, meal.frame + 1};
            if (meal.step == Grazing::Step::end) return {P::eat_Ready, cycle(animal, P::eat_Ready).frames - meal.frame};
            return {meal.step == Grazing::Step::eating ? P::eat : P::eat_Rest, meal.frame + 1};
        case paw: return {P::paw, pawing[step].frame};
        case itch: return {step == 1 ? P::itch : P::itch_Ready, frame};
        case lick: return {step == 1 ? P::lick : P::lick_Ready, frame};
        case walk: return {P::walk, frame};
        case run: return {P::run, frame};
        case bound: return {P::bound, frame};
        case turn: return {P::walk_Front, frame};
        case jump: return {P{static_cast<int>(P::jump_Up) + static_cast<int>(jump_Step)}, frame};
        case swim: return {P::swim, frame};
        case swim_Turn: return {P::swim_Front, frame};
        case dive: return {P::dive, frame};
        default: return {};
    }
}

void Self::Look() {
    Seen now = Term__Free() ? Free__Look() : Term_Carry() ? Seen{herd::Pose::carried} : ridden;
    const bool blinks = habits.blinks == Blinks::always || (habits.blinks == Blinks::ridden && hold == Hold::ridden) ||
                        (habits.blinks == Blinks::wide_Eyed && now.eyes == Eyes::content);
    if (blinks) now.eyes = blink.eyes(now.eyes);
    now.tail = swish.frame();
    pivot.at(Term_Carry() ? habits.carried : Vec2{});
    now.depth = depths[0];
    image.Show(now);
}

}  // namespace herd
