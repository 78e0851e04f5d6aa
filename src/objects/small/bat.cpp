/*
 * Drives a bat that walks, flies, drifts in liquid and hangs under ceilings, all as one state
 * machine. An update first lets the state's timer or frames choose what comes next, then moves the
 * body, and last corrects the state by what the body touches. Both ways end in `Enter`, which
 * resets speed and frames and sets up the new state. Groups of states are told apart by comparing
 * their numbers, so the order of `State` is part of the logic.
 */
#include "audio/sound.h"
#include "core/manager.h"
#include "objects/coat.h"
#include "objects/roster.h"
#include "objects/small/flier.h"
#include "objects/small/frames.h"
#include "render/sky/background_manager.h"
#include "world/grid/manager.h"

namespace {

// On the ground up to `run`, in the air from `fly` to `thrown`, and then under a ceiling.
enum State { idle, look, walk, run, underwater, fly, swoop, fall, thrown, ready, hang, asleep, stretch, hang_Walk };
// One name for each `State`, in the same order.
constexpr std::string_view names[] = {"idle", "look",   "walk",  "run",  "underwater", "fly",     "swoop",
                                      "fall", "thrown", "ready", "hang", "sleep",      "stretch", "hang_Walk"};

using enum Flier::Facing;
// One outcome in the tables below; an entry that gives no facing gets `same`. The number before an
// outcome is its weight: those of `after_Idle` add up to 6, so `fly` with 3 comes up half the
// time.
struct Next {
    State state = idle;
    Flier::Facing facing = same;
};
// clang-format off
constexpr Odds<Next>
    after_Idle       {{3, {fly, any}}, {1, {look}}, {1, {walk, any}}, {1, {run, any}}},
    after_Look       {{3, {fly, any}}, {1, {idle}}, {1, {walk, any}}, {1, {run, any}}},
    after_Walk       {{4, {fly}}, {2, {run, any}}, {1, {idle}}, {1, {look}}},
    after_Run        {{4, {fly}}, {2, {walk, any}}, {1, {idle}}, {1, {look}}},
    at_Wall          {{6, {fly, any}}, {1, {idle}}, {1, {look}}, {2, {walk, about}}, {2, {run, about}}},
    after_Flight     {{1, {idle}}, {1, {look}}, {1, {walk}}, {1, {run}}},
    after_Hang_By_Day{{1, {asleep}}, {1, {stretch}}},
    after_Hang       {{3, {asleep}}, {3, {stretch}}, {2, {hang_Walk, any}}, {4, {swoop, any}}},
    after_Hang_Walk  {{1, {ready}}, {1, {swoop, any}}},
    at_Ceiling_End   {{1, {ready}}, {1, {hang_Walk, about}}, {1, {swoop, any}}};
// clang-format on

constexpr Range walk_Speed{5, 15}, run_Speed{30, 50}, move_Time{0.5f, 3}, hang_Time{3, 10};
constexpr Range lift{10, 150}, dip{-10, 0}, rise{40, 60};
constexpr float unfold_Time = 0.05f;

bool Term__Day() { return mag->bg->period.Term__Morning(); }

struct Bat : Flier {
    int side = 0;         // hanging, it faces us, left or right
    bool roosts = false;  // this flight may end under a ceiling

    void Start() override {
        Body({.size = {7, 10}, .gravity = 50, .fall_limit = -50, .bump = 0});
        Enter(Try_Roost() ? hang : idle);
    }

    // Placed right under a ceiling, it is moved up to it.
    bool Try_Roost() {
        constexpr int now = Physics_Ids::_timeing.prev;
        // The cell overhead and the liquid contacts are read from `phy`, so they have to be filled
        // in for this position first.
        Physics__Detect::_Set(phy, now, Position());
        Physics__Liquid::Check(phy, now);
        const auto& wet = phy.interact.liquid[Physics_Ids::_interact.liquid.type.all].contacts[now];
        const Physics_Cell& own = Cell__Overhead(now);
        // Refuses if its upper part is in liquid or if its own cell has a solid border.
        if (wet.middle_Upper || wet.top || Collider_Terms::Term__Collider__Border__Solid(own.colliders)) return false;
        if (!mag->tile->Inside__Y(own.y + 1) || !Term__Ceiling(mag->tile->colliders(own.x_Loop, own.y + 1)))
            return false;
        // Puts the top of the body on the lower edge of the cell above. With that edge at 160 and
        // a body 10 high, the bat goes to 150.
        Position__Set({Position().x, Arithmetic::TPS(own.y + 1) - body.size.y});
        return true;
    }

    // ---- states

    std::span<const std::string_view> State_Names() const override { return names; }
    bool Term__State__Ground() const { return state <= run; }
    bool Term__State__Ground__Movement() const { return state == walk || state == run; }
    bool Term__State__Fly() const { return fly <= state && state <= thrown; }
    bool Term__State__Hang() const { return state >= ready; }

    void Sound__Fly() const { Sound_Play(_Sound::_id.se.bat.fly); }
    // Turns before entering, so `Enter` already finds the new direction. The wing sound belongs to
    // this way in: a flight begun by `Enter` alone, as on leaving the liquid, is silent.
    void Go(Next To) {
        Face(To.facing);
        Enter(To.state);
        if (Term__State__Fly()) Sound__Fly();
    }

    void Enter(int S) override {
        // Must run before `state` is overwritten. A bat that wakes keeps the side it slept on, and
        // `asleep` draws none, so it also sleeps the way it hung.
        if (S == hang && state != asleep) side = random_int(0, 3);
        // `thrown` keeps the speed it already has; any other state starts from rest.
        if (S != thrown) Speed_Zero();
        state = S;
        frames = {};
        // Drawn anew for each flying state: by day a flight may always end under a ceiling,
        // otherwise in half the cases.
        if (Term__State__Fly()) roosts = Term__Day() || coin();
        if (Term__State__Fly() || S == underwater) frames.Start(3, wing_Time);
        switch (S) {
            case idle:
            case look: return Timer_Set(idle_Time.draw());
            case walk: return Move(walk_Speed, 6, 0.1f);
            case run: return Move(run_Speed, 10, 0.05f);
            case hang_Walk: return Move(walk_Speed, 5, 0.2f);
            case underwater: phy.speed.y = rise.draw(); return Drift(swim_Time);
            case fly: return Take_Off(lift);
            case swoop: return Take_Off(dip);
            case fall: return Drift(fall_Time);
            case hang:
            case asleep: return Timer_Set(hang_Time.draw());
            case ready: return frames.Start(3, wing_Time);
            case stretch: return frames.Start(3, unfold_Time);
        }
    }
    void Move(Range Spd, int Frames_, float Period) {
        State__Move(state, Spd, move_Time);
        frames.Start(Frames_, Period);
    }

    void State__Update() {
        // The frames advance once for each update, and `ready` and `stretch` use the result as
        // their clock. `fly`, `swoop` and `thrown` have no case below: contact ends them in
        // `Physics__Renew`.
        const bool stepped = frames.Run();
        const auto then = [&](const Odds<Next>& odds) {
            if (Term__Timer()) Go(odds.draw());
        };
        switch (state) {
            case idle: return then(after_Idle);
            case look: return then(after_Look);
            case walk: return then(after_Walk);
            case run: return then(after_Run);
            case hang: return then(Term__Day() ? after_Hang_By_Day : after_Hang);
            case hang_Walk: return then(after_Hang_Walk);
            case underwater: return Drift__Update(swim_Time);
            case fall: return Drift__Update(fall_Time);
            case asleep:
                if (Term__Timer()) Enter(hang);
                return;
            case stretch:
                // The wings open at step 1, which is held for a random time from 0.2 up to 0.5 or
                // 1; the other steps last 0.05. As `Frame` shows the step modulo 2, the three
                // steps look like folded, open, folded.
                if (stepped) frames.period = frames.step == 1 ? random_float(0.2f, coin() ? 0.5f : 1) : unfold_Time;
                [[fallthrough]];
            case ready:
                // Step 0 is also where the animation begins, so only a fresh step to 0 means that
                // the round is over.
                if (stepped && frames.step == 0) Enter(hang);
        }
    }

    static bool Term__Open(const Physics_Cell& cell) {
        // A cell outside the rows does not count as open, so a bat hanging at the top row does not
        // drop for want of a ceiling there.
        return mag->tile->Inside__Y(cell.y) && !Term__Ceiling(cell.colliders);
    }
    bool Term__Ceiling__Ends() const {
        const auto above = phy.tiles[Physics_Ids::_timeing.new_][Physics_Ids::tile.top].list;
        // Picks the foremost cell above the body: the last when going right, the first when going
        // left.
        return Term__Open(above[phy.direction == Constants::right ? above.size() - 1 : 0]);
    }

    // The first branch that fits decides, so the order sets the priority. Liquid comes before
    // everything else, and a bat in flight tries to catch a ceiling before it considers floor or
    // wall.
    void Physics__Renew() {
        Effect_Liquid_In();
        Effect_Liquid_Out();
        if (Term__Liquid__Standard()) {
            if (state != underwater) Enter(underwater);
        } else if (state == underwater) {
            // Out of the liquid it flies off in a random direction.
            Direction__Random();
            Enter(fly);
        } else if (Term__State__Ground()) {
            if (!phy.contact.bottom) Go({fall});
            else if (Term__State__Ground__Movement() && Term__Blocked()) Go(at_Wall.draw());
        } else if (Term__State__Hang()) {
            // Any liquid, or an open cell overhead, makes it let go. The tests for the ceiling's
            // end matter only while it walks along it.
            if (Term__Liquid() || Term__Open(Cell__Overhead())) Go({fall});
            else if (state == hang_Walk && (Term__Ceiling__Ends() || Term__Blocked())) Go(at_Ceiling_End.draw());
        } else if (roosts && Try_Ceiling__Catch()) Enter(ready);
        else if (phy.contact.bottom) Go(after_Flight.draw());
        else if (Term__Blocked()) State__Fly__Wall();
    }

    void Update() override {
        State__Update();
        Speed_Add_Timer();  // at its new speed, or it could not take off from a walk
        if (Physics_Step({.slopes = Term__State__Ground__Movement()})) {
            Try_Speed_Y__Heading();
            Physics__Renew();
        }
        // Hanging, walking and swimming states get no gravity here, which is why a hanging bat
        // needs nothing to hold it up.
        if (Term__State__Fly() && !phy.contact.bottom) Physics_Gravity();
    }

    // ---- in the hands

    void Update__Held() override { frames.Run(); }
    // In the hands it is already in `thrown`, a flying state, so its wings beat while it is
    // carried.
    void State__Carry() override { Go({thrown}); }
    void State__Throw(Throw_State) override { Go({thrown}); }

    // ---- its look

    Sprite picture;

    // Adds the step or the side to the state's first picture. The default serves `underwater` and
    // the four flying states, the same ones for which `Enter` starts three wing frames.
    int Frame() const {
        switch (state) {
            case idle: return bat_Frame::idle;
            case look: return bat_Frame::look;
            case walk: return bat_Frame::walk + frames.step;
            case run: return bat_Frame::run + frames.step;
            case ready: return bat_Frame::ready + frames.step;
            case hang: return bat_Frame::hang + side;
            case asleep: return bat_Frame::sleep + side;
            case stretch: return bat_Frame::stretch + frames.step % 2;
            case hang_Walk: return bat_Frame::hang_Walk + frames.step;
            default: return bat_Frame::fly + frames.step;
        }
    }

    void Dress() override { picture = Part(coat_sprite(pivot, 0)); }
    void Look() override {
        // Built at the first look and shared by all bats.
        static Coat_Pictures pictures("Bat");
        picture.picture(pictures(coat, Frame()));
        pivot.at({Term_Carry() ? 0.5f : 0, 0});
    }

    bool Pose(int I) override {
        // Counts `I` down through the pictures of the listed states. Arriving at `walk` with 7, it
        // takes off the 6 frames there and goes on to `run` with 1. Hanging and sleeping count
        // their three sides instead of frames. It uses the real `Enter`, so the bat is left in the
        // state found; false means that `I` is past the last picture.
        for (const State one : {idle, look, walk, run, fly, ready, hang, asleep, stretch, hang_Walk}) {
            Enter(one);
            const int number = one == hang || one == asleep ? 3 : frames.count;
            if (I < number) {
                frames.step = I;
                side = I % 3;
                return true;
            }
            I -= number;
        }
        return false;
    }
};

}  // namespace

Species::Made New_Bat() { return std::make_unique<Bat>(); }
