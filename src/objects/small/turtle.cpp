#include "audio/sound.h"
#include "core/manager.h"
#include "objects/coat.h"
#include "objects/roster.h"
#include "objects/small/frames.h"
#include "objects/small/swimmer.h"
#include "progress/explore_manager.h"

namespace {

struct Turtle : Swimmer {
    // clang-format off
    enum State { idle, perk, observe, walk, shrink, stretch, probe, turn_Over, grounded, dive,
                 swim, air, shell, spin, tumble, flounder };
    static constexpr std::string_view names[] = {
        "idle", "perk", "observe", "walk", "shrink", "stretch", "probe", "turn_Over", "grounded", "dive",
        "swim", "air", "shell", "spin", "tumble", "flounder"};
    // clang-format on
    static constexpr Range rest_Time{1, 5}, look_Time{0.5f, 5}, nap_Time{3, 5}, panic_Time{5, 10};
    static constexpr Range flounder_Pause{0.5f, 3}, swim_Time{2, 8}, stroke_Rest{2, 5};
    static constexpr Count strokes{1, 5};
    static constexpr float quick = 0.1f, move_Beat = 0.15f, stay_Beat = 0.3f, glide_Beat = 0.75f, landing_Time = 0.5f;

    int step = 0;  // within stretching, floundering and turning over
    int left = 0;  // steps, strokes or kicks
    float pace = 0;
    Call rest;
    bool upright = true, panic = false, observed = false;

    void Start() override {
        Body({.size = {12, 10}, .gravity = 300, .fall_limit = -300, .bump = 0});
        Enter(idle);
    }

    // ---- states

    std::span<const std::string_view> State_Names() const override { return names; }
    bool Term__Swimming() const { return state == swim || state == dive; }
    // In its shell or on its back it keeps its speed, and lies as it fell.
    bool Term__Helpless() const { return state == shell || state == spin || state == tumble || state == flounder; }

    void Enter(int S) override {
        if (S == dive && state != dive) Bubbles__Start();
        const int before = std::exchange(state, S);
        step = 0;
        if (!Term__Helpless() && S != turn_Over) upright = true;
        if (!Term__Helpless() && !Term__Swimming()) Speed_Zero();
        switch (S) {
            case idle:
            case probe: return Timer_Set(rest_Time.draw());
            case perk:
            case observe: observed = before == observe; return Timer_Set(look_Time.draw());
            case walk: return State__Walk();
            case shrink:
            case stretch: return Timer_Set(quick);
            case turn_Over: return Timer_Set(1);
            case grounded: return Timer_Set(landing_Time);
            case dive: Strokes__Start(); return State__Dive();
            case swim: Strokes__Start(); return State__Swim();
            case shell: panic = before != shrink; return Timer_Set((panic ? panic_Time : nap_Time).draw());
            case spin: return frames.Start(2, 0.075f);
            case tumble: return State__Tumble();
            case flounder: upright = false; return Timer_Set(quick);
        }
    }
    void Go(State Next) {
        if (Next == walk) Direction__Random();
        Enter(Next);
    }

    void State__Walk() {
        wall = {};
        left = Count{2, 6}.draw();
        pace = random_float(5, 10);
        Speed_X_Direction(pace);
        frames.Start(6, move_Beat);
        frames.step = 1;
    }

    // It halts after each step, and only then notices a wall.
    void State__Walk__Update() {
        if (!frames.Run()) return;
        if (frames.step % 3 == 0) {
            frames.period = stay_Beat;
            phy.speed.x /= 2;
            if (--left <= 0 && frames.step == 0) Enter(idle);
        } else if (frames.step % 3 == 1) {
            frames.period = move_Beat;
            if (std::exchange(wall.front, false)) Direction__Change();
            Speed_X_Direction(pace);
        }
    }

    void State__Shell__End() {
        if (!upright) Enter(flounder);
        else Enter(panic || random_int(0, 3) == 0 ? probe : stretch);
    }

    void State__Stretch__Step() {
        if (step == 1) Enter(perk);
        else if (coin()) Enter(idle);
        else step = 1;
    }

    void State__Probe__End() {
        if (coin()) return Enter(idle);
        Enter(stretch);
        step = 1;
    }

    void State__Tumble() {
        if (coin()) upright = !upright;
        phy.speed.x /= 2;
        phy.speed.y = random_float(30, 60);
        frames.Start(4, quick);
    }

    enum Flounder { peeking, waiting, kicking, spent };
    void State__Flounder__Update() {
        if (step == kicking) {
            if (!frames.Run() || frames.step == 0 || --left > 0) return;
            step = spent;
            return Timer_Set(flounder_Pause.draw());
        }
        if (!Term__Timer()) return;
        if (step == spent) return Enter(turn_Over);
        ++step;
        time = flounder_Pause.draw();
        left = Count{2, 3}.draw();
        frames.Start(2, quick);
    }

    void State__Turn_Over__Step() {
        if (++step > 2) return Enter(idle);
        upright = true;
        time = step == 1 ? quick : landing_Time;
    }

    void State__Swim() {
        Course__Surface();
        Timer_Set(swim_Time.draw());
    }

    // A new course doesn't break its strokes, unless it has to turn.
    void State__Dive() {
        if (std::exchange(state, dive) != dive) Bubbles__Start();
        const float ahead = random_float(-paddle_Speed, paddle_Speed);
        if (Try_Turn(ahead)) Strokes__Start();
        Course__Dive(ahead);
        Timer_Set(swim_Time.draw());
    }

    void Strokes__Start() {
        frames.Start(10, move_Beat);
        frames.step = 1;
        left = strokes.draw();
        rest.Init(stroke_Rest);
    }

    void Strokes__Update() {
        if (left == 0) {
            if (rest.Term__Due(stroke_Rest)) left = strokes.draw();
        } else if (frames.Run()) {
            const bool gliding = frames.step % 5 == 0;
            left -= gliding;
            frames.period = gliding ? glide_Beat : move_Beat;
        }
    }

    void State__End() {
        constexpr Odds<State> after_Idle{{2, walk}, {1, perk}, {1, shrink}};
        constexpr Odds<State> after_Perk{{1, idle}, {1, walk}, {1, observe}}, after_Observe{{1, idle}, {1, walk}};
        switch (state) {
            case idle: return Go(after_Idle.draw());
            case perk: return Go((observed ? after_Observe : after_Perk).draw());
            case observe: return Enter(perk);
            case shrink: return Enter(shell);
            case shell: return State__Shell__End();
            case stretch: return State__Stretch__Step();
            case probe: return State__Probe__End();
            case turn_Over: return State__Turn_Over__Step();
            case grounded: return Enter(coin() ? idle : walk);
            default: return State__Dive();
        }
    }

    void State__Update() {
        switch (state) {
            case walk: Speed_Add_Timer(); return State__Walk__Update();
            case air: return Speed_Add_Timer();
            case spin:
            case tumble:
                phy.refresh = true;  // it has to notice that it lies still
                frames.Run();
                return Speed_Add_Timer();
            case flounder: return State__Flounder__Update();
            case shell:
                Speed_Add_Timer();
                if (!phy.contact.bottom && !Term__Liquid__Standard()) return;
                break;
            case swim: Surface__Update(); break;
            case dive: Dive__Update({13.5f, 3}); break;
        }
        if (Term__Swimming()) Strokes__Update();
        if (Term__Timer()) State__End();
    }

    // ---- its body

    bool Try_Physics__Water() {
        Splash(Term__Swimming());
        if (Term__Water__Landed() && state != spin && state != shell) {
            const bool floats = coin();
            if (floats) Position__Water__In(0);
            Enter(floats ? swim : dive);
        } else if (Try_Surface() && state != shell) Enter(swim);
        else if (state == swim && Term__Floating()) {
            if (Term__Blocked()) {
                Bank__Turn();
                State__Swim();
            }
        } else if (Term__Liquid__Standard()) {
            if (state == spin) Enter(shell);
            else if (state != shell && state != dive) Enter(dive);
            else if (state == shell && phy.contact.bottom) Speed_Zero();
        } else if (state == swim) Enter(walk);
        else return false;
        return true;
    }

    void Physics__Thrown() {
        if (phy.contact.bottom && (state == spin || phy.speed.y < 0)) phy.speed.y = 0;
        if (Term__Blocked()) {
            phy.speed.x = -phy.speed.x;
            Sound_Play(_Sound::_id.se.shell_Impact);
            if (state == spin && Term_Parent_Self()) mag->explore->Turtle__Throw__Bounce();
            if (state == spin && !phy.contact.bottom) return Enter(tumble);
        }
        if (phy.speed.x == 0 && phy.contact.bottom) Enter(shell);
    }

    void Physics__Renew() {
        if (Try_Physics__Water()) return;
        if (state == spin || state == tumble) Physics__Thrown();
        else if (!phy.contact.bottom) {
            if (Term__Helpless()) Enter(shell);
            else if (state != air) Enter(air);
        } else if (state == air) Enter(grounded);
        else if (state == shell) Speed_Zero();
        else if (state == walk && Term__Blocked()) wall.front = true;
    }

    void Update() override {
        State__Update();
        if (Physics_Step({.slopes = state == walk || state == spin, .damped = !Term__Swimming()})) {
            Try_Speed_Y__Heading();
            Physics__Renew();
        }
        if (phy.contact.bottom) {
            if (state == spin) Physics_Friction(upright ? 100 : 50);
            if (state == tumble) Physics_Friction(200);
        } else if (state != swim && !Term__Liquid__Standard()) Physics_Gravity();
    }

    // ---- in the hands

    void State__Carry() override { Enter(shell); }
    void State__Pick_Down() override { Enter(shell); }
    void State__Throw(Throw_State How) override {
        Enter(spin);
        if (How == Throw_State::up) upright = !upright;
    }

    // ---- its look

    int posed = -1;

    int Frame() const {
        namespace frame = turtle_Frame;
        switch (state) {
            case walk: return frame::walk + frames.step;
            case perk: return frame::perk;
            case observe: return frame::observe;
            case shrink:
            case probe: return frame::shrink;
            case stretch: return step ? frame::walk : frame::shrink;
            case turn_Over: return step == 0 ? frame::flounder : step == 1 ? frame::turn_Over : frame::grounded;
            case grounded: return frame::grounded;
            case swim:
            case dive: return frame::swim + frames.step;
            case shell:
            case tumble: return frame::shell;
            case spin: return frame::shell + frames.step;
            case flounder:
                if (step == peeking) return frame::shrink;
                return step == kicking && frames.step == 0 ? frame::flounder : frame::walk;
            default: return frame::walk;
        }
    }

    void Dress() override { Dress__About(3.5f); }
    void Look() override {
        static Coat_Pictures pictures("Turtle");
        struct Placement {
            Vec2 at;
            float angle = 0;
        };
        constexpr Placement tumbling[] = {{{-0.5f, 1.5f}, 90}, {{0, 2}, 0}, {{0.5f, 1.5f}, 270}, {{0, 1}, 180}};
        const int frame = posed < 0 ? Frame() : posed;
        const bool flipped = !upright && state != tumble;
        Placement place;
        if (state == tumble) place = tumbling[frames.step];
        else if (Term__Swimming()) place.at.y = sunk(*this, 5);
        else if (flipped && (frame == turtle_Frame::walk || frame == turtle_Frame::flounder)) place.at.y = 1.5f;
        picture.picture(pictures(coat, frame));
        pivot.at(place.at);
        figure.angle(place.angle);
        figure.scale({1, flipped ? -1.f : 1.f});
    }

    bool Pose(int I) override {
        posed = I < turtle_Frame::number ? I : -1;
        return posed >= 0;
    }
};

}  // namespace

Species::Made New_Turtle() { return std::make_unique<Turtle>(); }
