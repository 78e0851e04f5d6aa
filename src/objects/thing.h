#pragma once
#include <optional>
#include <span>
#include <string>
#include <string_view>
#include <vector>

#include "core/base_timers.h"
#include "engine/sprite.h"
#include "objects/chance.h"
#include "world/physics/manager.h"

// How a species moves, as far as numbers say it.
struct Body_Row {
    Vec2 size;  // of its box, which stands on its position; less than two cells each way
    float gravity = 250, fall_limit = -300;
    float bump = -130;  // its speed once its head has met a ceiling
};

// What is unusual about this frame's step.
struct Step_Options {
    bool slopes = true;  // it keeps to them, up and down
    bool damped = true;  // liquids slow it
};

// The frames of a gait, counted from 0 and round again.
struct Frames {
    int step = 0, count = 1;
    float timer = 0, period = 0;

    void Start(int Count, float Period) { *this = {.count = Count, .period = Period}; }
    bool Run() { return period > 0 && Timers::Term_Timer_Step_Loop(step, 0, count - 1, timer, period, true); }
};

enum class Throw_State { standard, front, down, up };  // peers rely on these

// A ball, a pig, a car. A species derives from this, says what differs, and has a line in roster.cpp; ball.cpp is a
// whole one. Near the view a frame calls `Update`, or `Update__Held`, and then `Look`. Further off a thing stands
// still and has no picture, so all that its look depends on is kept in the thing, never in its sprites.
struct Objects__Main {
    enum class Hold : std::uint8_t { free, carried, ridden };

    // First and close together: what each frame asks even of things that are far away.
    Hold hold = Hold::free;
    bool shown = false;       // it has a picture
    bool restless = false;    // it also moves where nobody sees it
    bool spent = false;       // it only waits to be removed: nothing meets it
    int display_Offset = 10;  // in cells beyond the view
    Physics_Body phy;

    int kind_Id = 0, tile_Id = 0;
    int coat = 0;       // its kind, counted within its species
    int object_Id = 0;  // its place in its kind's list and in the world's file; it falls as earlier ones go
    int number = 0;     // its own for as long as it lives
    struct Parent_ {
        int type = 0;
        std::string name;
        int id = 0;
    } _parent;  // who carries or rides it, while one does; who fired a shot

    int state = 0;  // the species' own, from 0
    float timer = 0, time = 0;
    Frames frames;
    Body_Row body;

    // While it is shown. The root stands at its feet, in the world or on its holder; the pivot faces as it does.
    Obj root, pivot;
    int depth_Id = 0;
    std::span<const int> depths;  // 40, from back to front: its own, or some of its holder's

    virtual ~Objects__Main() = default;

    // ---- what a species says

    virtual void Start() {}         // kind, place and facing are known: `Body(row)` and the first state
    virtual void Init__Effect();    // a player placed it: a puff and its sound
    virtual void Update() {}        // free: its state, `Physics_Step`, what it makes of the contacts, gravity
    virtual void Update__Held() {}  // carried or ridden; it is where its holder is
    virtual void Dress() {}         // it comes into view: makes its sprites with `Part`, below the pivot
    virtual void Look() {}          // brings them to its state; setting what has not changed costs nothing

    // Hold, place, facing and speed are set before these are called. What is held faces right: its holder turns it.
    virtual void State__Carry() {}
    virtual void State__Pick_Down() { Enter(0); }
    virtual void State__Throw(Throw_State) { Enter(0); }  // `_parent` still says who threw it
    virtual void State__Ride() {}
    virtual void State__Ride__Out__Idle() { Enter(0); }
    virtual void State__Ride__Out__Jump() { Enter(0); }

    virtual std::span<const std::string_view> State_Names() const { return {}; }  // by `state`
    virtual void Enter(int S) { state = S; }                                      // begins a state, whatever was before
    // For a sheet: takes up the I-th of all its looks, and says whether it has so many. One for each state, unless
    // told.
    virtual bool Pose(int I);

    // Mounts.
    virtual bool Term__Ride__Up() const { return true; }           // it can be climbed now
    virtual std::optional<float> Ride_Line() const { return {}; }  // its back above its feet, if one can land on it
    // Vehicles.
    virtual void Light__Toggle() {}
    virtual void Light__Set(int /*Step*/) {}            // 0 to 2, as somebody else switched it
    virtual bool Term__Light() const { return false; }  // it opens the night's mask
    // Insects.
    enum class Seat { elsewhere, floor, water, left_Wall, right_Wall };
    struct Thread {
        float bottom, top;
    };
    virtual Seat Where() const { return Seat::elsewhere; }
    virtual bool Try_Escape() { return false; }                 // from a shoe that comes down
    virtual std::optional<Thread> Hangs() const { return {}; }  // in the world
    virtual void Thread__Cut() {}
    // Rabbits.
    virtual void Interact__Feed() {}
    virtual void Receive__Eat(Vec2 /*Pos*/, int /*Dir*/, int /*S*/, int /*T*/, float /*Time_*/) {}

    // ---- what it is told

    bool Term__Free() const { return hold == Hold::free; }
    bool Term_Carry() const { return hold == Hold::carried; }
    bool Term_Parent_Self() const;
    bool Term__Present() const { return !spent && body.size.x > 0; }
    bool Term__Removed() const { return object_Id < 0; }
    struct Actor* Holder() const;  // nobody, if it is free or the guest has left

    void Timer_Set(float Time_) {
        timer = 0;
        time = Time_;
    }
    bool Term__Timer() { return Timers::Term_Timer(timer, time, true); }  // each call is one more frame

    // Places. The world is round: Way is the short one.
    Vec2 Position() const { return phy.position.world; }
    Vec2 Middle() const { return phy.position.world + phy.collider.middle; }
    Vec2 Radius() const { return phy.collider.size * 0.5f; }
    Vec2 Way(Vec2 To) const;
    bool Term__Inside(Vec2 Pos) const;  // its box, edges included
    void Position__Set(Vec2 Pos);       // wrapped; it looks at the tiles again
    void Position__Tile__Set();         // the frame does this after `Update`

    void Direction__Change() { phy.direction = -phy.direction; }
    void Direction__Random() { phy.direction = coin() ? Constants::right : Constants::left; }
    void Speed_Zero() { phy.speed.x = phy.speed.y = 0; }
    void Speed_X_Direction(float Spd) { phy.speed.x = Spd * phy.direction; }
    void Speed_Add_Timer() { phy.speed.add += Vec2{phy.speed.x, phy.speed.y} * frame_time(); }

    // ---- body.cpp

    void Body(const Body_Row& Row);
    // Moves it by `speed.add` and finds its contacts. False: it is at rest, and they are as they were.
    bool Physics_Step(Step_Options = {});
    void Physics_Gravity() { Physics__Manager::Gravity__Update(phy, body.gravity, body.fall_limit); }
    void Physics_Friction(float Friction) { Physics__Manager::Friction__Update(phy, Friction); }
    bool Try_Speed_Y__Heading();  // it met a ceiling, and has `body.bump` now
    void Speed_Y_Grounding();
    void Physics__Dead_Stop();  // all of a lifeless block's answers: to belts, walls, ceilings and floors

    bool Term__Blocked() const {
        return Physics__Manager::Term_Movement_Border_Horizontal(phy);
    }  // by a wall, just now
    bool Term__Liquid() const { return Physics__Liquid::Term__Contact(phy); }
    bool Term__Liquid__Standard() const { return Physics__Liquid::Term__Contact__Standard(phy); }  // no waterfall
    bool Term__Physics__Grounded() const { return phy.contact.bottom && !Term__Liquid__Standard(); }
    bool Term__Floating() const;  // it lies on the surface of water, which it does not touch

    // Into or out of which liquid it has just come.
    std::optional<int> Term_Effect_Liquid_In() const { return Physics__Liquid::Term__In(phy); }
    std::optional<int> Term_Effect_Liquid_Out() const { return Physics__Liquid::Term__Out(phy); }
    void Effect_Liquid_In() const;  // the splash of it
    void Effect_Liquid_Out() const;
    void Objects_Liquid_Across();  // either splash; coming out, it stops rising
    void Effect_Liquid_Across(float Y, int Type) const;

    // ---- its picture and its voice

    Sprite Part(const ::Look& = {}, Obj Parent = {});  // in front of its earlier ones; below the pivot, unless told
    Sprite Part(Sprite Made);                          // the same for one that is made already
    void _Sprites_Depth(std::span<const int> Ds);
    void Depth__Reset();
    void Show();  // now, for who changes its look after the things have had their frame
    void Hide();

    bool Term__Near_View() const;  // where effects are shown and sounds heard
    void Effect_Self() const;
    void Sound_Play(int I) const;

private:
    friend struct Objects__Manager;
    std::vector<Sprite> sprites;
    struct {
        float timer = 0;
        Spot position;
    } _position_Save;
};
using Thing = Objects__Main;
