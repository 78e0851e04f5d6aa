/*
 * A fish that swims one short course after another, beats its tail in bursts, leaps from the
 * surface now and then, and flops about on land until it is wet again. Update runs the state, then
 * moves the body, and Physics__Renew switches between water, air and ground; outside the liquid
 * gravity follows. A course ends by its timer or at the edge of the liquid, and both enter swim
 * again to draw the next. On the ground, flounder and charge lead to a spring, and landing leads
 * back to them.
 */
#include "core/manager.h"
#include "objects/coat.h"
#include "objects/kinds.h"
#include "objects/roster.h"
#include "objects/small/frames.h"
#include "objects/small/swimmer.h"
#include "world/grid/manager.h"

namespace {

struct Fish : Swimmer {
    // Spring is not only the hop from the ground but any fall: it starts in it, and is thrown in
    // it.
    enum State { spring, swim, jump, flounder, charge };
    static constexpr std::string_view names[] = {"spring", "swim", "jump", "flounder", "charge"};
    static constexpr Range course_Time{0.5f, 5}, tail_Rest{0.5f, 5};
    static constexpr Count burst{1, 5}, flops{0, 5};
    static constexpr float beat = 0.1f, turn_Beat = 0.075f, charge_Time = 0.075f;

    int beats = 0;  // of its tail, until it rests
    Call tail;
    bool turning = false, upside_Down = false;

    bool Term__Small() const { return in(_Objects::id.animal.fish.small, kind_Id); }

    void Start() override {
        Body({.size = Term__Small() ? Vec2{8, 5} : Vec2{12, 7}, .gravity = 150, .fall_limit = -150});
        Enter(spring);
    }

    // ---- states

    std::span<const std::string_view> State_Names() const override { return names; }

    void Enter(int S) override {
        // Bubbles come when it gets into the water from land or a fall, not with a new course or
        // after a leap. The old state is needed for this, so it is read before it changes.
        if (S == swim && state != swim && state != jump) Bubbles__Start();
        // The other states keep the flag, so that it lies on the side it landed on until
        // State__Spring turns it over.
        if (S == swim || S == jump) upside_Down = false;
        state = S;
        turning = false;
        frames.Start(2, beat);
        switch (S) {
            case spring: phy.speed.y = 0; break;
            case swim: State__Swim(); break;
            case jump:
                Speed_X_Direction(random_float(0, 20));
                phy.speed.y = random_float(40, 60);
                break;
            case flounder:
                Timer_Set(idle_Time.draw());
                beats = flops.draw();
                break;
            case charge: Timer_Set(charge_Time); break;
        }
    }

    void State__Swim() {
        const float ahead = random_float(-40, 40);
        turning = Try_Turn(ahead);
        // While it turns it stands still and shows one picture for a round of two frames, 2 *
        // 0.075 = 0.15 seconds. The period is set here after Enter has started the frames, which
        // would otherwise reset it.
        if (turning) {
            phy.speed.x = 0;
            frames.period = turn_Beat;
        }
        Course__Dive(ahead);
        beats = burst.draw();
        tail.Init(tail_Rest);
        Timer_Set(course_Time.draw());
    }

    void State__Ground() { Enter(coin() ? flounder : charge); }

    void State__Spring() {
        // Enter comes first because it sets the vertical speed to 0 for a spring; the speeds below
        // would be lost the other way round.
        Enter(spring);
        upside_Down = !upside_Down;
        Direction__Random();
        Speed_X_Direction(random_float(0, 50));
        phy.speed.y = random_float(10, 90);
    }

    // A beat is over when the frames have come round to the first again.
    bool Beat__Run() { return frames.Run() && frames.step == 0; }  // true: it is over

    // A burst of 3 beats lasts 3 * 2 * 0.1 = 0.6 seconds. Between bursts the frames do not run, so
    // the tail rests on its first picture until the pause is due.
    void Tail__Update() {
        if (turning) {
            turning = !Beat__Run();
            if (!turning) frames.period = beat;
        } else if (beats > 0) beats -= Beat__Run();
        else if (tail.Term__Due(tail_Rest)) beats = burst.draw();
    }

    void State__Update() {
        switch (state) {
            case swim:
                Dive__Update(Term__Small() ? Vec2{5, 2} : Vec2{7, 3});
                Tail__Update();
                if (Term__Timer()) Enter(swim);
                break;
            case flounder:
                // The draw may give no flops at all; then it lies still until its time is up.
                if (beats > 0) beats -= Beat__Run();
                if (Term__Timer()) State__Ground();
                break;
            case charge:
                if (Term__Timer()) State__Spring();
                break;
            default: frames.Run(); Speed_Add_Timer();
        }
    }

    // ---- its body

    bool Term__Can_Leap() const {
        const Spot cell = phy.position.tile;
        // The row is checked before the colliders of that tile are read, and a tile with a border
        // on top shuts the way out.
        if (!Physics__Liquid::Term__Leave__Top(phy) || phy.contact.top || !mag->tile->Inside__Y(cell.y)) return false;
        return !Collider_Terms::Term__Collider__Border__Top(mag->tile->colliders(cell.x, cell.y));
    }

    void Physics__Renew() {
        Splash(state == swim);
        const bool wet = Term__Liquid__Standard(), rising = phy.speed.y > 0;
        if (state != swim) {
            const bool lying = state == flounder || state == charge;
            // A leap begins in the water, so while it rises being wet must not turn it back into
            // swim.
            if (wet && !(state == jump && rising)) Enter(swim);
            else if (lying && !phy.contact.bottom) Enter(spring);
            else if (!lying && !rising && phy.contact.bottom) State__Ground();
            return;
        }
        if (!wet) return Enter(spring);
        // A turn is finished first, with no new course drawn at the edge.
        if (turning || !Physics__Liquid::Term__Leave(phy)) return;
        if (Term__Can_Leap() && random_int(0, 10) == 0) return Enter(jump);
        // Only the axis that would carry it out of the liquid is stopped before the new course.
        if (Physics__Liquid::Term__Leave__Vertical(phy)) phy.speed.y = 0;
        if (Physics__Liquid::Term__Leave__Horizontal(phy)) phy.speed.x = 0;
        Enter(swim);
    }

    void Update() override {
        State__Update();
        if (Physics_Step({.slopes = false, .damped = false})) {
            Try_Speed_Y__Heading();
            Physics__Renew();
        }
        if (!Term__Liquid__Standard()) Physics_Gravity();
    }

    // ---- in the hands

    void State__Carry() override {
        Enter(flounder);
        // Flounder keeps the flag as it was, so it has to be cleared here.
        upside_Down = false;
    }
    void Update__Held() override { frames.Run(); }
    // Written directly, because Enter would set the vertical speed to 0.
    void State__Throw(Throw_State) override { state = spring; }

    // ---- its look

    int Frame() const {
        switch (state) {
            case swim: return turning ? fish_Frame::turn : fish_Frame::swim + frames.step;
            case jump: return fish_Frame::jump + frames.step;
            case flounder: return frames.step ? fish_Frame::swim : fish_Frame::flounder;
            case charge: return fish_Frame::flounder;
            default: return fish_Frame::spring;
        }
    }

    void Dress() override { Dress__About(body.size.y / 2); }
    void Look() override {
        static Coat_Pictures pictures("Fish");
        picture.picture(pictures(coat, Frame()));
        pivot.at({Term_Carry() ? 2.f : 0, 0});
        figure.scale({1, upside_Down ? -1.f : 1.f});
    }

    bool Pose(int I) override {
        // In the order of fish_Frame: 2 is the turn, and 1 and 4 are second steps, so 4 gives jump
        // + 1 = 4 in Frame().
        constexpr State shown[] = {swim, swim, swim, jump, jump, flounder, spring};
        if (I >= std::ssize(shown)) return false;
        state = shown[I];
        turning = I == fish_Frame::turn;
        frames.step = I == 1 || I == 4;
        return true;
    }
};

}  // namespace

Species::Made New_Fish() { return std::make_unique<Fish>(); }
