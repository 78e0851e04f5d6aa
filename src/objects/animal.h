#pragma once
#include "objects/thing.h"

// The steps that several species of animals have in common. Which they take, and when, is their own affair.
struct Animal : Thing {
    static constexpr Range idle_Time{0.5f, 3};
    static constexpr float turn_Time = 0.1f;

    void State__Speed_Zero(int S) {
        state = S;
        Speed_Zero();
    }
    void State__Move(int S, Range Spd, Range Time_);  // ahead, for so long
    bool Term__State__Eat() const;                    // it stands wholly on ground

    // ---- walls

    struct Wall_ {
        bool front = false, back = false, top = false;
        bool heading = false;  // its jump met a ceiling
    } wall;
    void State__Move__Wall();  // one is in its way: is there also one behind, or a ceiling?
    bool Term__Physics__Wall__Back() const;
    bool Term__Physics__Wall__Top() const;

    // ---- jumps

    enum class Jump { fall, up, throw_ };
    enum class Jump_Step { up, middle, down } jump_Step = Jump_Step::down;
    struct Jump_Speed {
        Range x, y;
    };
    static constexpr Jump_Speed jump_Speed{{50, 80}, {100, 120}};
    void State__Jump__Start(Jump How, const Jump_Speed& Spd = jump_Speed);  // its speed and its first step
    void State__Jump__Update__Step();                                       // it never goes back
    bool Term__Physics__Renew__Jump__Wall() const { return phy.speed.y < 0 && Term__Blocked(); }
    void State__Jump__Wall() {
        wall.front = true;
        phy.speed.x = 0;
    }
    // It has landed before a wall, with room above.
    bool Term__State__Jump__Grounded__Wall() const { return wall.front && !wall.top && !wall.heading; }

    // ---- water. Offset: where its feet are when it swims, seen from the surface.

    bool Try_Physics__To__Swim(float Offset);                 // it has come in, and is put on the surface
    bool Term__Physics__To__Underwater(float Offset) const;   // ask neither who dives already nor who jumps up
    bool Try_Physics__Underwater__Liquid__Out(float Offset);  // who dives has come up, and is put on the surface
    bool Try_State__Underwater__End() const;                  // every other time it stays there, with a splash
    void State__Underwater(int S, float Spd_X, Range Spd_Y);  // it drifts up and ahead
    void State__Underwater__Wall(float Spd_X);
    void Position__Water__In(float Offset);
    void Position__Water__Out();
    void Position__Swim__Wall() { phy.position.world.x -= 0.1f * phy.direction; }
    void Bank__Turn();                 // afloat, away from one that it has met
    bool Term__Water__Landed() const;  // it has come down on a liquid that bears small ones

    // Divers steer towards speeds that they draw.
    void Speed_Y_Dive_Set(float& Target, float Spd, float Offset);  // away from floor, ceiling and surface
    static void Speed_Accelerate(float& Spd, float Target, float Acc);

    // ---- ceilings

    static bool Term__Ceiling(Colliders cell) { return cell[Collider_Terms::_collider.border.bottom.enable]; }
    // At the middle of its upper edge: the ceiling, if it touches one.
    const Physics_Cell& Cell__Overhead(int Timing = Physics_Ids::_timeing.new_) const;
    bool Try_Ceiling__Catch();  // it has flown up to one, and touches it now
};

// An animal's voice, every now and then.
struct Call {
    float timer = 0, time = 0;

    void Init(Range Pause) { *this = {.time = Pause.draw()}; }
    bool Term__Due() { return Timers::Term_Timer(timer, time, true); }  // at the same pace
    bool Term__Due(Range Pause) {                                       // at a new one each time
        if (!Term__Due()) return false;
        time = Pause.draw();
        return true;
    }
};

// The head goes down, chews and rests for some mouthfuls, and comes up again.
struct Grazing {
    enum class Step { start, eating, rest, end } step = Step::start;
    int frame = 0;  // from 0: how far the head has gone on its way, or the jaw

    void Start(int Nods = 2);  // the frames of the head on its way
    bool Run();                // true: it is over

private:
    int mouthfuls = 0, nods = 2;
    float timer = 0, time = 0, frame_Timer = 0;
    void Begin(Step Next, float Time_);
};
