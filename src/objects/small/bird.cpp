/*
 * Runs birds of different sorts with a single state machine, while a `Row` supplies what sets them
 * apart: body, beats, odds, voices and habits such as floating. An update advances the animation
 * and the state's timer, moves the body, then corrects the state by water, floor and walls, and
 * finally lets the bird call if that is due. Changes of state pass through `Enter`, which resets
 * speed and beat before the new state sets its own.
 */
#include "objects/small/bird.h"

#include "objects/small/frames.h"

namespace birds {
namespace {

constexpr std::string_view names[] = {"idle", "squat", "walk", "run",  "hop",   "eat",
                                      "swim", "water", "fly",  "fall", "thrown"};
constexpr Range squat_Time{1, 5}, walk_Time{0.5f, 3}, run_Speed{40, 50}, run_Time{1, 3};
constexpr Range hop_Speed{10, 20}, paddle_Speed{5, 20}, eat_Pause{0.1f, 2};
constexpr Count bout{1, 3};  // of hops or pecks
constexpr float hop_Time = 0.15f, hop_Pause = 0.05f, peck_Time = 0.075f, downstroke_Time = 0.05f;
constexpr Beat running{6, 0.05f};

struct Bird : Flier {
    // Held by reference, so the row has to outlive the bird.
    const Row& row;
    Call call;
    int left = 0;         // hops or pecks
    bool midway = false;  // of one: off the ground, or with its head down

    explicit Bird(const Row& row) : row(row) {}

    void Start() override {
        Body(row.body);
        call.Init(row.call_Pause);
        Enter(idle);
    }
    void Init__Effect() override {
        Thing::Init__Effect();
        if (row.greets) Sound__Play();
    }
    void Sound__Play() const {
        // The voices follow one another from `row.voice` on; a row with 0 voices keeps its bird
        // mute.
        if (row.voices) Sound_Play(row.voice + random_int(0, row.voices));
    }
    // Draws a new pause as well, so the bird's next call of its own is timed from this one.
    void Sound__Reset__Play() {
        call.Init(row.call_Pause);
        Sound__Play();
    }

    // ---- states

    std::span<const std::string_view> State_Names() const override { return names; }
    // These groups rest on the order of the states: up to `eat` on the ground, from `fly` on in
    // the air. A new state has to be placed accordingly.
    bool Term__Ground() const { return state <= eat; }
    bool Term__Afoot() const { return state == walk || state == run || state == hop; }
    bool Term__Air() const { return state >= fly; }

    void Animate(Beat How) { frames.Start(How.frames, How.period); }
    void Go(Next To) {
        Face(To.facing);
        Enter(To.state);
    }

    void Enter(int S) override {
        // Worked out before `state` and `frames` are overwritten. If an idle bird becomes idle
        // again, step 0 turns into 1 and 1 into 0, so a row with `shifts` visibly changes its
        // pose.
        const int other_Pose = state == idle && frames.count > 1 ? 1 - frames.step : 0;
        if (S != thrown) Speed_Zero();
        state = S;
        // Flying states take the row's wing beat and the others a plain default. `idle`, `walk`,
        // `run` and `swim` replace that below.
        Animate(Term__Air() ? row.flying : Beat{});
        switch (S) {
            case idle:
                Timer_Set(idle_Time.draw());
                Animate(row.standing);
                if (row.shifts) frames.step = other_Pose;
                break;
            case squat: Timer_Set(squat_Time.draw()); break;
            case walk:
                State__Move(S, row.walk_Speed, walk_Time);
                Animate(row.walking);
                break;
            case run:
                State__Move(S, run_Speed, run_Time);
                Animate(running);
                break;
            case hop:
                State__Move(S, hop_Speed, {hop_Time, hop_Time});
                left = bout.draw();
                // Hopping starts off the ground, whereas eating starts with the head up and a
                // pause.
                midway = true;
                break;
            case eat:
                Timer_Set(eat_Pause.draw());
                left = bout.draw();
                midway = false;
                break;
            case swim:
                Drift(swim_Time);
                phy.speed.y = row.rise.draw();
                Animate(row.swimming);
                break;
            case water: Speed_X_Direction(paddle_Speed.draw()); break;
            case fly: Take_Off(row.lift); break;
            case fall: Drift(fall_Time); break;
        }
    }

    void State__Hop__Update() {
        if (!Term__Timer()) return;
        // A hop counts when it lands. A bout of 2 goes up for 0.15, rests for 0.05, goes up again
        // for 0.15 and ends on that landing without another rest.
        if (midway && --left == 0) return Go(row.after_Hop.draw());
        midway = !midway;
        time = midway ? hop_Time : hop_Pause;
    }

    void State__Eat__Update() {
        if (!Term__Timer()) return;
        // A peck counts when the head comes up. In a bout of 1 the head goes down for 0.075, comes
        // up with nothing left, and a last random pause passes before this line moves on.
        if (left == 0) return Go(row.after_Eat.draw());
        if (midway) --left;
        midway = !midway;
        time = left ? peck_Time : eat_Pause.draw();
    }

    void Frames__Update() {
        const bool wings = Term_Carry() || Term__Air() || (state == swim && !row.floats);
        // Makes the wing beat uneven: step 1 lasts 0.05 and the other two `wing_Time`. The period
        // changes only on a fresh step. A floating sort that swims keeps the even beat of its row.
        if (frames.Run() && wings && frames.count == 3) frames.period = frames.step == 1 ? downstroke_Time : wing_Time;
    }

    void State__Update() {
        Frames__Update();
        const auto then = [&](const Odds<Next>& odds) {
            if (Term__Timer()) Go(odds.draw());
        };
        // `fly`, `thrown` and `water` have no case, as they end by contact in `Physics__Renew`. So
        // does `fall` for a row that does not drift.
        switch (state) {
            case idle: return then(row.after_Idle);
            case squat: return then(row.after_Squat);
            case walk: return then(row.after_Walk);
            case run: return then(row.after_Run);
            case hop: return State__Hop__Update();
            case eat: return State__Eat__Update();
            case swim: return Drift__Update(swim_Time);
            case fall:
                if (row.drifts) Drift__Update(fall_Time);
        }
    }

    // The first branch that fits decides. Landing on water is tested before being in liquid,
    // otherwise a floating sort would begin to swim instead of settling on the surface.
    void Physics__Renew() {
        Effect_Liquid_In();
        Effect_Liquid_Out();
        if (row.floats && Term__Water__Landed()) {
            Position__Water__In(0);
            return Enter(water);
        }

        if (state == water && Term__Floating()) {
            if (Term__Blocked()) {
                Bank__Turn();
                // Entering the same state again draws a new paddling speed, now in the direction
                // it has turned to.
                Enter(water);
            }
        } else if (Term__Liquid__Standard()) {
            if (state != swim) Go({swim, row.flusters ? Facing::any : Facing::same});
        } else if (state == swim) Go({fly, Facing::any});
        else if (state == water) Enter(coin() ? walk : fly);
        else if (Term__Ground() && !phy.contact.bottom) Enter(fall);
        else if (Term__Air() && phy.contact.bottom) Go(row.after_Flight.draw());
        else if (Term__Afoot() && Term__Blocked()) Go(row.at_Wall.draw());
        else if (Term__Air() && row.rebounds && Term__Blocked()) State__Fly__Wall();
    }

    // Between two hops no speed is added. `Enter` sets the speed once for the whole bout, and the
    // pause leaves it there for the next hop.
    void Update() override {
        State__Update();
        // At its new speed: one more step along the ground would end a flight as it begins.
        if (state != hop || midway) Speed_Add_Timer();
        if (Physics_Step({.slopes = Term__Afoot(), .damped = !row.floats})) {
            Try_Speed_Y__Heading();
            Physics__Renew();
        }
        // Gravity is applied here only in the air and off the floor; a swimming or floating bird
        // gets none from this line.
        if (Term__Air() && !phy.contact.bottom) Physics_Gravity();
        if (call.Term__Due()) Sound__Play();
    }

    // ---- in the hands

    void Update__Held() override { Frames__Update(); }
    void State__Carry() override {
        Enter(thrown);
        Sound__Reset__Play();
    }
    // Being thrown does the same as being picked up, so the bird enters `thrown` afresh and calls
    // again.
    void State__Throw(Throw_State) override { State__Carry(); }

    // ---- its look

    Sprite picture;

    // A hop borrows the first idle picture, as its height comes from `Height`. The default covers
    // `fly`, `fall` and `thrown`.
    int Frame() const {
        switch (state) {
            case idle: return bird_Frame::idle + frames.step;
            case squat: return bird_Frame::squat;
            case walk: return bird_Frame::walk + frames.step;
            case run: return bird_Frame::run + frames.step;
            case hop: return bird_Frame::idle;
            case eat: return bird_Frame::eat + midway;
            case swim: return bird_Frame::swim + frames.step;
            case water: return bird_Frame::water;
            default: return bird_Frame::fly + frames.step;
        }
    }
    float Height() const {
        if (Term_Carry()) return row.carried;
        if (state != hop || !midway) return 0;
        // `s` climbs from 0 to 1 at half the hop and falls back, and the next line rounds it off.
        // At a quarter of the time `s` is 0.5 and the height 0.5; at half, both are 1. The limit
        // of 1 keeps a late timer from giving a negative `s`. This lifts the picture, not the
        // body.
        const float s = 1 - std::abs(2 * std::min(timer / hop_Time, 1.f) - 1);
        return s * s * (3 - 2 * s);
    }

    void Dress() override { picture = Part(coat_sprite(pivot, 0)); }
    void Look() override {
        picture.picture((*row.pictures)(coat, Frame()));
        // Afloat, its belly is under the waterline.
        pivot.at({0, state == water ? -row.body.size.x / 5 : Height()});
    }

    bool Pose(int I) override {
        // `hop`, `fall` and `thrown` are left out because they show pictures of `idle` and `fly`.
        // Eating has two, chosen by `midway` and not by the step. `I` is reduced by each state's
        // number until it falls within one; false means that it was past the last.
        for (const State one : {idle, squat, walk, run, eat, swim, water, fly}) {
            Enter(one);
            const int number = one == eat ? 2 : frames.count;
            if (I < number) {
                frames.step = I;
                midway = I == 1;
                return true;
            }
            I -= number;
        }
        return false;
    }
};

}  // namespace

Species::Made New_Bird(const Row& row) { return std::make_unique<Bird>(row); }

}  // namespace birds
