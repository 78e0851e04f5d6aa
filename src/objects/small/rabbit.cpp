/*
 * The rabbit's state machine: habit() says how long each state lasts and how fast it goes, Enter
 * applies that, and State__Run tells when it is over. State__Update then picks what follows,
 * giving search and pursuit the first chance and falling back on a random whim. Physics__Renew
 * changes the state when water, walls or missing ground demand it. The record of the last wall,
 * `wall`, links the two: it is kept through jumps and rests, so that a later choice can turn round
 * or jump higher.
 */
#include "objects/small/rabbit.h"

#include "core/sprite_depth.h"
#include "objects/coat.h"
#include "objects/roster.h"
#include "objects/small/frames.h"
#include "objects/small/swimmer.h"

namespace {

// Given in rounds through the frames or in seconds; if there are rounds, the timer is not asked.
struct Habit {
    int frames = 2;  // two that only twitch its nose, unless told
    float period = 0.1f;
    Range time = {}, speed = {};
    Count rounds = {};
};

constexpr Range calm = Animal::idle_Time, moment{0.05f, 0.05f}, swim_Time{1, 5};
constexpr Range hop_Ahead{50, 80}, low_Jump{20, 80}, high_Jump{100, 120}, bank_Jump{100, 160};
constexpr float dive_Speed = 20, surfacing_Depth = -7;

// clang-format off
constexpr std::string_view names[] = {
    "idle", "look", "shake_Head", "scratch_Ear", "lick_Leg", "eat", "crouch", "crouch_Look", "crouch_Eat",
    "to_Stand", "to_Idle", "stand", "stand_Walk", "stand_Eat", "walk", "run",
    "jump_Ready", "jump_Grounded", "jump", "swim_Float", "swim_Active", "underwater"};
// clang-format on

constexpr Habit habit(int S) {
    using enum Rabbit::State;
    // Frames times period gives one round: shaking its head takes 4 * 0.035 = 0.14 seconds, so 1
    // to 4 rounds last 0.14 to 0.56.
    switch (S) {
        case shake_Head: return {.frames = 4, .period = 0.035f, .rounds = {1, 4}};
        case scratch_Ear: return {.period = 0.05f, .rounds = {3, 9}};
        case lick_Leg: return {.rounds = {3, 9}};
        case eat:
        case crouch_Eat:
        case stand_Eat: return {.frames = 4, .time = Rabbit::meal_Time};
        case to_Stand:
        case to_Idle: return {.rounds = {1, 1}};
        case stand_Walk: return {.frames = 3, .period = 0.05f, .time = {0.5f, 2}, .speed = {10, 15}};
        case walk: return {.frames = 6, .period = 0.075f, .speed = {20, 40}, .rounds = {1, 4}};
        case run: return {.frames = 6, .period = 0.05f, .speed = {50, 100}, .rounds = {1, 9}};
        case jump_Ready:
        case jump_Grounded: return {.time = moment};
        case swim_Float: return {.time = swim_Time, .speed = {10, 15}};
        case swim_Active: return {.period = 0.3f, .time = swim_Time, .speed = {15, 30}};
        case underwater: return {.frames = 8, .period = 0.075f};
        default: return {.time = calm};
    }
}

}  // namespace

void Rabbit::Start() {
    Body({.size = {10, 10}, .gravity = 200, .fall_limit = -200, .bump = 0});
    Enter(idle);
}

// ---- states

std::span<const std::string_view> Rabbit::State_Names() const { return names; }

void Rabbit::Enter(int S) {
    const Habit next = habit(S);
    state = S;
    frames.Start(next.frames, next.period);
    Timer_Set(next.time.draw());
    left = next.rounds.draw();
    // Cleared on each entry, so whoever wants one of them set must do so after Enter, as
    // State__Jump__High does.
    high = initiative = false;
    // A jump keeps the speed it comes with until State__Jump has its say; any other state draws
    // its own and drops the vertical part.
    if (S != jump) {
        Speed_X_Direction(next.speed.draw());
        phy.speed.y = 0;
    }
    // Setting off forgets the wall. Resting states and jumps keep it, since State__Calm__End and
    // State__Jump__Grounded__End still ask for it.
    if (Term__Moving() || Term__Swimming()) wall = {};
    if (S == underwater) State__Underwater(S, dive_Speed, {20, 30});

    // Whatever takes it from its meal, it can be hungry again.
    const bool at_Table = Term__Eating() || S == to_Stand || S == to_Idle;
    if (target.state == Pursuit::arrive && !at_Table) Target__State(Pursuit::lose);
}

void Rabbit::State__Rest() { Enter(Odds<State>{{1, idle}, {1, look}, {1, crouch}, {1, crouch_Look}}.draw()); }

// Seven quiet choices weigh 1 each and three moves weigh Moves each: with 1, a move comes 3 times
// in 10; with 3, it comes 9 times in 16.
static Rabbit::State whim(int Moves) {
    using enum Rabbit::State;
    // clang-format off
    return Odds<Rabbit::State>{{1, idle}, {1, look}, {1, shake_Head}, {1, scratch_Ear}, {1, lick_Leg}, {1, crouch},
                               {1, crouch_Look}, {Moves, walk}, {Moves, run}, {Moves, jump_Ready}}.draw();
    // clang-format on
}

void Rabbit::State__Calm__End() {
    const bool grooming = state == scratch_Ear || state == lick_Leg;
    if (Try_Search(grooming || state == shake_Head ? 3 : 1)) return;
    // Draws again until something new comes up, so the same rest is not seen twice running; from
    // grooming it does not go straight into a jump.
    State next = whim(1);
    while (next == state || (grooming && next == jump_Ready)) next = whim(1);
    const bool hops = next == walk || next == run;
    // It turns away from a wall it faces before it moves. With no wall, a walk or run picks a side
    // at random, while a jump keeps its direction.
    if (wall.front && (hops || next == jump_Ready)) Direction__Change();
    else if (hops) Direction__Random();
    Enter(next);
}

void Rabbit::State__Move__End() {
    if (Try_Search(2) || Try_Pursue__Hops()) return;
    // The weights favour moving on, after a run more than after a walk.
    const State next = whim(state == walk ? 2 : 3);
    // A second walk in a row goes back the other way.
    if (next == walk && state == walk) Direction__Change();
    else if (next == walk || next == run) Direction__Random();
    Enter(next);
}

void Rabbit::State__Jump(Jump How, Range Spd_Y) {
    Enter(jump);
    if (How == Jump::fall && Term__Finding()) Speed_X_Direction(random_float(0, 50));
    State__Jump__Start(How, {hop_Ahead, Spd_Y});
}

void Rabbit::State__Jump__High() {
    Enter(jump_Ready);
    high = true;
}

// Decides what comes after landing. A wall still in front is tried again with a high jump, 100 to
// 120 against the usual 20 to 80, or given up for a rest. If it hit its head, more height would
// not help, and it goes on to the draw below, where the wall turns a walk or run into idle.
void Rabbit::State__Jump__Grounded__End() {
    if (Try_Search(2) || Try_Pursue__Halt()) return;
    if (wall.front && !wall.heading) return random_int(0, 3) ? State__Jump__High() : Either(idle, look);
    const State next = Odds<State>{{1, idle}, {1, look}, {2, walk}, {2, run}}.draw();
    Enter(wall.front && (next == walk || next == run) ? idle : next);
}

// It can drop through its floor only if none of the tiles beneath its whole width blocks solidly
// from above, and not from the lowest row.
bool Rabbit::Term__State__Jump__Down() const {
    if (phy.position.tile.y < 1) return false;
    for (const Physics_Cell& cell : phy.tiles[Physics_Ids::_timeing.new_][Physics_Ids::tile.bottom.lower].list)
        if (Collider_Terms::Term__Collider__Block__Top__Solid(cell.colliders)) return false;
    return true;
}

void Rabbit::State__Jump__Down() {
    // Puts its feet one unit lower, into the floor it is to pass, before the fall begins.
    Position__Set(Position() - Vec2{0, 1});
    State__Jump(Jump::fall);
}

void Rabbit::State__Swim__Wall() {
    if (Term__Physics__Wall__Back() || coin()) return State__Jump(Jump::up, bank_Jump);
    Bank__Turn();
    // The speed is drawn anew without Enter, so the swimming state and its time go on as they
    // were.
    Speed_X_Direction(habit(state).speed.draw());
}

// A state lasts for its rounds, or else for its time. Only the tiles end a jump and a dive.
bool Rabbit::State__Run() {
    // The frames run before the states that last until the tiles end them return, so a dive keeps
    // its animation.
    const bool round = frames.Run() && frames.step == 0;
    if (state == jump || state == underwater) return false;
    // A round is counted only when the frames come back to the first: with left at 2, a walk ends
    // after 2 * 6 * 0.075 = 0.9 seconds.
    return left > 0 ? round && --left == 0 : Term__Timer();
}

// Eating and arriving are handled before the state's own clock, so reaching a target can cut a
// walk or run short. While the state lasts it only moves along; the switch is for the moment it
// ends.
void Rabbit::State__Update() {
    if (Term__Eating()) return State__Eat__Update();
    if ((state == walk || state == run) && Try_Arrive()) return;
    if (state == stand_Walk && Try_Pursue__Stand_Walk()) return;

    if (!State__Run()) {
        if (state == jump) State__Jump__Update__Step();
        if (Term__Moving() || Term__In_Liquid() || state == jump) Speed_Add_Timer();
        // Steps 0 and 5 of the six are the slow ones.
        if (state == walk && frames.step % 5 == 0) phy.speed.add.x /= 2;  // each hop starts and lands slowly
        return;
    }
    switch (state) {
        case to_Stand:
            if (!Try_Search() && !Try_Pursue__Rise()) Enter(stand);
            return;
        case to_Idle:
            if (!Try_Search() && !Try_Pursue__Rise()) State__Rest();
            return;
        case stand:
            if (!Try_Search() && !Try_Pursue__Stand()) Enter(to_Idle);
            return;
        case stand_Walk: return Either(stand, to_Idle);
        case walk:
        case run: return State__Move__End();
        // The height is chosen before the call, while `high` still stands; Enter clears it on the
        // way into the jump.
        case jump_Ready: return State__Jump(Jump::up, high ? high_Jump : low_Jump);
        case jump_Grounded: return State__Jump__Grounded__End();
        case swim_Float:
        case swim_Active:
            if (!Term__Finding() && random_int(0, 4) == 0) Direction__Change();
            return Enter(state == swim_Float ? swim_Active : swim_Float);
        default: return State__Calm__End();
    }
}

// ---- its body

bool Rabbit::Try_Physics__Water() {
    // Returns true when water has settled the state, and Physics__Renew then leaves walls and
    // ground alone. The order matters: landing on the surface and coming up from a dive are dealt
    // with before the general tests for being afloat, submerged or out of the liquid.
    Effect_Liquid_In();
    Effect_Liquid_Out();
    if (Term__Water__Landed()) {
        Position__Water__In(0);
        Enter(swim_Float);
        return true;
    }
    if (state == underwater && Try_Physics__Underwater__Liquid__Out(surfacing_Depth)) {
        if (Try_State__Underwater__End()) {
            Position__Water__In(0);
            Enter(swim_Float);
        } else State__Jump(Jump::up, high_Jump);
        return true;
    }
    // Afloat as it should be; walls are still to be looked at.
    if (Term__Swimming() && Term__Floating()) return false;
    if (Term__Liquid__Standard()) {
        // A dive goes on, and a jump that still rises must get clear of the water instead of being
        // turned into a dive.
        if (state == underwater || (state == jump && phy.speed.y > 0)) return false;
        Direction__Random();
        // What remains is liquid too shallow to float or dive in: a swimmer may walk on from
        // there, and otherwise it hops.
        Enter(underwater);
    } else if (!Term__In_Liquid()) return false;
    else if (Term__Swimming() && coin()) Enter(walk);
    else State__Jump(Jump::up, low_Jump);
    return true;
}

void Rabbit::Physics__Renew() {
    if (Try_Physics__Water()) return;
    if (Term__On_Ground() && !phy.contact.bottom) return State__Jump(Jump::fall);
    if (state == jump) {
        // The wall is noted before the landing, because the choice after landing depends on it.
        if (Term__Physics__Renew__Jump__Wall()) State__Jump__Wall();
        if (Term__Physics__Grounded()) Enter(jump_Grounded);
    } else if (!Term__Blocked()) {
        // Nothing blocks it, but its way leads out of the side of the liquid, so it hops out.
        if (Term__In_Liquid() && Physics__Liquid::Term__Leave__Horizontal(phy)) State__Jump(Jump::up, low_Jump);
    } else if (Term__Swimming()) State__Swim__Wall();
    else if (state == underwater) State__Underwater__Wall(dive_Speed);
    else if (Term__Moving()) {
        State__Move__Wall();
        if (Try_Pursue__Halt()) return;
        // After the wall is recorded and pursuit has declined, it mostly tries to jump over; only
        // a draw of 0 makes it stop.
        if (random_int(0, 3)) Enter(jump_Ready);
        else Either(idle, look);
    }
}

void Rabbit::Update() {
    State__Update();
    if (Physics_Step({.slopes = Term__Moving(), .damped = false})) {
        // Noted for the landing, which does not try a higher jump under a ceiling.
        if (Try_Speed_Y__Heading() && state == jump) wall.heading = true;
        Physics__Renew();
    }
    if (!Term__In_Liquid() && !phy.contact.bottom) Physics_Gravity();
    Target__Update();
}

// ---- its look

int Rabbit::Frame() const {
    namespace frame = rabbit_Frame;
    const int step = frames.step;
    // Pictures lie in threes, one per face: look is pose 1 and sniffing is face 1, so the picture
    // is 1 * 3 + 1 = 4.
    const auto with = [](int pose, int face = frame::calm) { return pose * frame::faces + face; };
    const auto sniffing = [&](int pose) { return with(pose, step ? frame::sniffing : frame::calm); };
    const auto chewing = [&](int pose) { return with(pose, step % 2 ? frame::chewing : frame::calm); };
    switch (state) {
        case look: return sniffing(frame::look);
        // Steps 0 and 2 show the two shaking poses, 7 and 8, and steps 1 and 3 the idle one
        // between them.
        case shake_Head: return with(step % 2 ? frame::idle : frame::shake + step / 2);
        case scratch_Ear: return with(frame::scratch + step);
        case lick_Leg: return chewing(frame::lick);
        // Step 2 raises the head for a moment; the odd steps chew, so one round is eat, eat
        // chewing, idle, eat chewing.
        case eat: return chewing(step == 2 ? frame::idle : frame::eat);
        case crouch: return sniffing(frame::crouch);
        case crouch_Look: return sniffing(frame::crouch_Look);
        case crouch_Eat: return chewing(step == 2 ? frame::crouch : frame::crouch_Eat);
        case to_Stand: return with(step ? frame::stand : frame::rise);
        case to_Idle: return with(step ? frame::idle : frame::rise);
        case stand: return sniffing(frame::stand);
        case stand_Walk: return with(step < 2 ? frame::stand_Walk + step : frame::stand);
        case stand_Eat: return chewing(step == 2 ? frame::stand_Eat : frame::stand);
        case walk: return with(step < 5 ? frame::walk + step : frame::idle);
        case run: return with(frame::run + step);
        case jump_Ready: return with(frame::jump);
        case jump: return with(frame::jump + 1 + static_cast<int>(jump_Step));
        case jump_Grounded: return with(frame::jump + 4);
        case swim_Float: return sniffing(frame::swim);
        // Counts backwards: step 0 shows swim + 2 and step 1 shows swim + 1, while swim itself
        // belongs to floating.
        case swim_Active: return with(frame::swim + 2 - step);
        case underwater: return with(frame::dive + step);
        default: return sniffing(frame::idle);
    }
}

void Rabbit::Dress() { picture = Part(coat_sprite(pivot, 0)); }

void Rabbit::Look() {
    static Coat_Pictures pictures("Rabbit");
    // A pose asked for by number overrides the state and is shown with the calm face.
    picture.picture(pictures(coat, posed < 0 ? Frame() : posed * rabbit_Frame::faces));
    if (Term_Carry()) return pivot.at({2, 0});
    pivot.at({0, Term__Swimming() ? sunk(*this, 5) : 0});
    // It begs in front of the player.
    const bool begs = Term__Begging() || (state == eat && target.type == Target::player);
    _Sprites_Depth((begs ? _Sprite.depth.objects_Front : _Sprite.depth.objects_Back)[depth_Id]);
}

bool Rabbit::Pose(int I) {
    // A number past the last pose gives -1, and with it Look goes back to the state's own
    // pictures.
    posed = I < rabbit_Frame::number ? I : -1;
    return posed >= 0;
}

Species::Made New_Rabbit() { return std::make_unique<Rabbit>(); }
