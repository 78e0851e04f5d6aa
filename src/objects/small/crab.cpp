/*
 * A crab that strolls, snaps its claws, swims and dives, and rolls about curled up when it is
 * thrown. Each Update first runs the current state, then moves the body, and if Physics_Step says
 * so lets Physics__Renew change the state to suit ground, walls and water; friction and gravity
 * come last. In play, states change through Enter, which sets up the frames, timer and speed that
 * the state's own update relies on. Only Pose writes the state directly, to show a single picture.
 */
#include "audio/sound.h"
#include "core/manager.h"
#include "objects/coat.h"
#include "objects/roster.h"
#include "objects/small/frames.h"
#include "objects/small/swimmer.h"
#include "render/effects/manager.h"

namespace {

struct Crab : Swimmer {
    enum State { idle, walk, claw, shrink, right_Itself, swim, dive };
    static constexpr std::string_view names[] = {"idle", "walk", "claw", "shrink", "right_Itself", "swim", "dive"};
    static constexpr Range walk_Speed{10, 40}, walk_Time{0.5f, 3}, claw_Rest{0.5f, 2}, shrink_Time{1, 3},
        swim_Time{2, 5};
    static constexpr float claw_Ready = 0.5f, claw_Shut = 0.1f, claw_Open = 0.15f;
    static constexpr float friction = 100, rebound = -0.5f, rest_Speed = 5;
    static constexpr float roll_Rate = 10, righting_Speed = 180;  // degrees a unit, and a second
    static constexpr Vec2 flash{-5, 9.5f};

    // How many snaps this turn has, and how many are done; once they are equal the claw stays shut
    // until the timer ends.
    int snaps = 0, snapped = 0;
    float angle = 0;  // within half a turn of upright

    void Start() override {
        Body({.size = {11, 7}, .gravity = 200, .fall_limit = -200, .bump = 0});
        Enter(idle);
    }

    // ---- states

    std::span<const std::string_view> State_Names() const override { return names; }
    bool Term__Curled() const { return state == shrink || state == right_Itself; }
    bool Term__Swimming() const { return state == swim || state == dive; }

    void Enter(int S) override {
        // This must look at the old state, before it is overwritten: a dive that follows a dive is
        // only a new course and makes no bubbles.
        if (S == dive && state != dive) Bubbles__Start();
        // Righting itself starts from the angle at which the shell came to rest; any other state
        // begins upright, so what is left of a roll disappears here.
        if (S != right_Itself) angle = 0;
        state = S;
        frames.Start(4, S == dive ? 0.05f : 0.075f);
        switch (S) {
            case idle:
                Speed_Zero();
                Timer_Set(idle_Time.draw());
                break;
            case walk: State__Move(S, walk_Speed, walk_Time); break;
            case claw:
                snaps = Count{2, 4}.draw();
                snapped = 0;
                // Replaces the four frames started above: there are two claw pictures, and the
                // first is held longer before the first snap.
                frames.Start(2, claw_Ready);
                Timer_Set(claw_Rest.draw());
                break;
            case shrink: Timer_Set(shrink_Time.draw()); break;
            case swim:
                Course__Surface();
                Timer_Set(swim_Time.draw());
                break;
            case dive:
                Course__Dive(random_float(-paddle_Speed, paddle_Speed));
                Timer_Set(swim_Time.draw());
                break;
        }
    }

    void State__Walk() {
        Direction__Random();
        Enter(walk);
    }
    void State__Idle_Or_Walk() {
        if (coin()) Enter(idle);
        else State__Walk();
    }

    void State__Claw__Update() {
        if (snapped == snaps) {
            if (Term__Timer()) State__Idle_Or_Walk();
            return;
        }
        if (!frames.Run()) return;
        frames.period = frames.step ? claw_Shut : claw_Open;
        // Step 1 is the shut claw, so snaps are counted as it closes. The first gives no flash:
        // with snaps at 3, the claw shuts three times and flashes twice.
        if (frames.step && ++snapped > 1 && Term__Near_View())
            mag->effect->_Set(Effect__Manager::_id.sharp, Position() + flash, 0);
    }

    void State__Shrink__Update() {
        // Rolling right lowers the angle. The remainder keeps it between -180 and 180: from -179,
        // a turn of 2 degrees gives -181, which becomes 179. Righting then goes the shorter way
        // round.
        angle = std::remainder(angle - phy.speed.x * roll_Rate * frame_time(), 360.f);
        const bool resting = (phy.contact.bottom && phy.speed.x == 0) || Term__Liquid__Standard();
        // A shell in the air or still rolling stays curled, however long ago its time ran out.
        if (resting && Term__Timer()) Enter(right_Itself);
    }

    void State__Right_Itself__Update() {
        const float turn = righting_Speed * frame_time();
        // At 180 degrees a second this takes a second at most, as the angle is never beyond half a
        // turn. The last bit, smaller than one frame's turn, is dropped when the next state sets
        // the angle to 0.
        if (std::abs(angle) > turn) angle -= std::copysign(turn, angle);
        else if (Term__Liquid__Standard()) Enter(dive);
        else State__Idle_Or_Walk();
    }

    void State__Update() {
        if (state == claw) return State__Claw__Update();
        frames.Run();
        if (state == swim) Surface__Update();
        else if (state == dive) Dive__Update({0, 5});
        else Speed_Add_Timer();

        switch (state) {
            case idle:
                // Idle is also the state it falls in, so it makes no plans before it has ground
                // under it.
                if (!phy.contact.bottom || !Term__Timer()) break;
                if (random_int(0, 4) == 0) Enter(claw);
                else State__Walk();
                break;
            case walk:
                if (Term__Timer()) State__Idle_Or_Walk();
                break;
            case shrink: return State__Shrink__Update();
            case right_Itself: return State__Right_Itself__Update();
            default:
                // Swim and dive both end in a new dive; it gets back to the surface through
                // Physics__Renew.
                if (Term__Timer()) Enter(dive);
        }
    }

    // ---- its body

    void Physics__Bounce() {
        // Each hit halves the speed, so the bouncing dies out: 80 becomes 40, 20, 10 and then 5,
        // which no longer rebounds if the other axis is as slow.
        if (std::abs(phy.speed.x) <= rest_Speed && std::abs(phy.speed.y) <= rest_Speed) return;
        if (Term__Blocked()) {
            phy.speed.x *= rebound;
            Sound_Play(_Sound::_id.se.shell_Impact);
        }
        if (Physics__Manager::Term_Movement_Border_Vertical(phy)) phy.speed.y *= rebound;
    }

    // Decides what the surroundings do to the state, water before walls and ground. A claw or walk
    // that loses its footing turns into idle, which does the falling.
    void Physics__Renew() {
        Splash(Term__Swimming());
        // Half the time it stays on the surface where it lands; otherwise it goes on below and
        // dives once it is wet.
        if (Term__Water__Landed() && !Term__Curled() && coin()) {
            Position__Water__In(0);
            return Enter(swim);
        }
        // Asked before the curled shell leaves, so Try_Surface runs for it too, though its answer
        // then changes no state.
        const bool surfaced = Try_Surface(), wet = Term__Liquid__Standard();
        if (Term__Curled()) return;
        if (surfaced) return Enter(swim);

        if (state == swim) {
            if (Term__Blocked()) {
                Bank__Turn();
                // Entering swim again gives it a fresh course and time after the turn.
                Enter(swim);
            } else if (!wet && !Term__Floating()) State__Walk();
        } else if (state == dive) {
            if (!wet && !Term__Floating()) Enter(idle);
        } else if (wet) Enter(dive);
        else if (state == walk && Term__Blocked()) {
            if (coin()) return Enter(idle);
            Direction__Change();
            Enter(walk);
        } else if (state == idle) Speed_Y_Grounding();
        else if (!phy.contact.bottom) Enter(idle);
    }

    void Update() override {
        State__Update();
        if (Physics_Step({.slopes = state == walk, .damped = !Term__Swimming()})) {
            if (Term__Curled()) Physics__Bounce();
            Try_Speed_Y__Heading();
            Physics__Renew();
        }
        if (Term__Curled() && phy.contact.bottom) Physics_Friction(friction);
        // At the surface it may not count as being in the liquid, so the swim state is exempted by
        // name; otherwise it would be pulled under.
        if (state != swim && !phy.contact.bottom && !Term__Liquid__Standard()) Physics_Gravity();
    }

    // ---- in the hands

    void State__Carry() override { Enter(walk); }
    void Update__Held() override { frames.Run(); }
    void State__Throw(Throw_State) override { Enter(shrink); }

    // ---- its look

    int Frame() const {
        // The default covers walk, swim and right_Itself: at the surface it paddles with its
        // walking pictures, and only a dive uses the swimming ones.
        switch (state) {
            case idle: return crab_Frame::idle;
            case claw: return crab_Frame::claw + frames.step;
            case shrink: return crab_Frame::shrink;
            case dive: return crab_Frame::swim + frames.step;
            default: return crab_Frame::walk + frames.step;
        }
    }

    void Dress() override { Dress__About(body.size.y / 2); }
    void Look() override {
        static Coat_Pictures pictures("Crab");
        picture.picture(pictures(coat, Frame()));
        pivot.scale({1, 1});  // it faces us, whichever way it goes
        pivot.at(Term_Carry() ? Vec2{2, -1} : Vec2{0, Term__Swimming() ? sunk(*this, 4.5f) : 0});
        figure.angle(angle);
    }

    bool Pose(int I) override {
        // In the order of crab_Frame, so that Frame() gives back picture I. The step is the
        // distance to the state's first entry: for 6, claw begins at 5, the step is 1, and Frame()
        // returns 5 + 1.
        constexpr State shown[] = {idle, walk, walk, walk, walk, claw, claw, shrink, dive, dive, dive, dive};
        if (I >= std::ssize(shown)) return false;
        state = shown[I];
        frames.step = I - (std::ranges::find(shown, state) - shown);
        return true;
    }
};

}  // namespace

Species::Made New_Crab() { return std::make_unique<Crab>(); }
