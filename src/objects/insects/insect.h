#pragma once
#include "objects/animal.h"
#include "objects/coat.h"
#include "objects/insects/surface.h"

// Spider, ladybug and cockroach are one machine over surface, action and view, and a row each (kinds.cpp).
namespace insects {

// clang-format off
enum class Action {
    idle, perceive, walk, run, turn, web, corner, lie, struggle, revise,  // clinging to a surface: `Term__Clings`
    climb_Idle, climb_Perceive, climb, climb_Fast, climb_Turn,            // on a ladder: `Term__Climbs`
    fall, swim, underwater, hang, fly
};
// clang-format on
enum class Facing { keep, reverse, random };
enum class View { side, front, same, other };  // the last two only say what comes next

struct Next {
    Action action = Action::idle;
    Facing facing = Facing::keep;
    View view = View::side;  // of a rest
    int turn = 0;            // which of the three that begin in its present view
    int way = 0;             // of a climb: 1 up, -1 down, 0 as it heads
};

struct Kind {
    Coat_Pictures* pictures;
    float size;
    float pace, quick_Pace;  // how long a frame lasts: of a walk; of a run and a turn
    float twitch = 0.1f;     // and of feeling about
    bool runs = true, spins = false, flies = false, dodges = false;
    bool has_Front = true;

    // What follows, on any surface.
    Odds<Next> after_Idle, after_Perceive, after_Walk, after_Run, after_Turn, at_Obstacle;
    Odds<Next> on_Feet, put_Down, off_Ladder;
    Odds<Next> on_Ladder;  // never the same twice in a row
};

struct Insect : Animal {
    explicit Insect(const Kind& Kind_) : kind(Kind_) {}

    void Start() override;
    void Update() override;
    void Dress() override;
    void Look() override;
    void State__Carry() override;
    void State__Pick_Down() override;
    void State__Throw(Throw_State) override;
    std::span<const std::string_view> State_Names() const override;
    void Enter(int S) override { Begin({.action = Action(S)}); }
    bool Pose(int I) override;

    Seat Where() const override;
    bool Try_Escape() override;
    std::optional<Thread> Hangs() const override;
    void Thread__Cut() override { Physics__To__Fall__Reverse(); }

private:
    static constexpr Range walk_Speed{5, 15}, run_Speed{20, 30}, move_Time{0.5f, 3}, rise_Speed{40, 60};
    static constexpr float corner_Time = 0.5f;
    static constexpr float hair = 0.1f;  // enough to be over a line between cells

    const Kind& kind;
    Surface surface;  // the floor, while it clings to none
    View view = View::side;
    Next doing;
    int ticks = 0, ticks_Wanted = 0;  // frames of a turn, a struggle or a web

    Action action() const { return Action(state); }
    bool Term__Clings() const { return action() <= Action::revise; }
    bool Term__On_Back() const {
        return action() == Action::lie || action() == Action::struggle || action() == Action::revise;
    }
    bool Term__Moves() const { return action() == Action::walk || action() == Action::run; }
    bool Term__Climbs() const { return Action::climb_Idle <= action() && action() <= Action::climb_Turn; }
    bool Term__Climb__Moves() const { return action() == Action::climb || action() == Action::climb_Fast; }
    Vec2 Ahead() const { return surface.ahead(phy.direction); }
    Physics_Around::List Cells(int Row, int Timing = Physics_Ids::_timeing.new_) const {
        return phy.tiles[Timing][Row].list;
    }

    // ---- insect.cpp: what it does

    void Begin(Next);
    void Set(Action);  // at rest
    void Face(Facing);
    void Move(Vec2 Way_, bool Fast);
    void Walk_On(Facing = Facing::keep);  // or run
    void Act();
    void Action__End();
    void Turn__Tick();

    struct {
        bool on_Back = false, thrown = false;
        float angle = 0;  // thrown, it turns
    } fall;
    void Fall(bool On_Back);
    void Physics__To__Fall__Reverse();  // on its back, turned any way
    void Fall__Grounded();
    void Swim__End();
    void Swim__Wall();

    // ---- contacts.cpp: what the tiles make of it

    void Physics__Renew();
    bool Try_Physics__Water();
    bool Try_Physics__To__Rotate();
    bool Try_Physics__To__Fall();
    bool Term__Stopped() const;  // on its way along the surface

    // Where its picture has its feet, seen from its position, and how that is turned.
    struct Stance {
        Vec2 feet;
        float angle = 0;
    };
    enum class Bend { inner, outer };
    struct {
        Surface to;
        Bend bend = Bend::inner;
        float top = 0, drop = 0;  // a floor's edge lowers it
        Vec2 grip;                // a place in the tile that holds it meanwhile
        Stance first, last;       // seen from where it began
    } corner;
    void Corner(Bend);
    void Corner__Update();

    // ---- climb.cpp

    int heading = 1;        // up, or down
    float half_Turn = 180;  // to head the other way; or -180
    bool Try_End__To__Climb();
    bool Try_End__To__Climb(int Way_);
    bool Term__Climbable(int Row, int Timing = Physics_Ids::_timeing.new_) const;  // all its cells
    void Climb(Next);
    Next Climb__Next(bool Term_Up) const;
    void Climb__End();
    bool Try_Physics__Climb();

    // ---- spider.cpp

    enum class Hanging { idle, up, down, end, underwater };
    struct {
        Hanging step = Hanging::down;
        float anchor = 0;  // the height of the ceiling
    } hang;
    bool Try_Hang();
    void Hang();
    void Hang__State(Hanging);
    void Hang__Update();
    void Hang__Renew();
    float Hang__Length() const { return hang.anchor - Position().y - kind.size; }
    bool Try_Web();
    void Web__Tick();

    // ---- ladybug.cpp

    bool seeks_Ceiling = false;
    void Take_Off(Facing);
    void Fly(int Way_);
    void Fly__Renew();

    // ---- look.cpp

    Obj figure;
    Sprite picture, thread;
    int Frame() const;
    Stance Stance_On(Surface, Vec2 Pos) const;
    Stance Stance_On_Slope(Vec2 Feet) const;
    Stance Stance_Now() const;
};

}  // namespace insects
