#pragma once
#include <array>
#include <deque>
#include <limits>
#include <string>

#include "core/sprite_depth.h"
#include "engine/random.h"
#include "engine/sprite.h"
#include "render/effects/manager.h"

// Among the effects themselves. Each goes the same way: it moves, steps through its frames, stays, fades and ends.

struct Between {
    float min, max;
    constexpr Between(float Only) : min(Only), max(Only) {}
    constexpr Between(float Min, float Max) : min(Min), max(Max) {}
    float Any() const { return min == max ? min : random_float(min, max); }
};

struct Effect;
void Drift(Effect&);      // a frame's move and spin
void Any_Angle(Effect&);  // at its start

// What an effect looks like and does, told for one that faces right.
struct Effect_Kind {
    static constexpr float endless = std::numeric_limits<float>::infinity();

    std::string picture;        // frame 0; the others have their number behind it
    int size = 0;               // of a square that is not drawn a pixel to a unit
    int first = 1, frames = 0;  // the numbers of its first and last frame
    float period = 0.05f;       // from frame to frame; 0: it keeps the one that it starts with
    bool loop = false;
    Between time = 0;  // until it fades; 0: until its frames are through
    float fade = 0;    // so long; 0: it is gone at once
    Vec2 pivot;        // from its place to the middle of its picture
    bool mirrored = false;
    Between scale = 1, alpha = 1;
    Between speed_X = 0, speed_Y = 0;
    bool directed = false;  // speed_X is to where it faces
    int depth = _Sprite.depth.effect_Front.front;
    int offset = 1;                    // it is still drawn so many tiles beyond the view
    void (*start)(Effect&) = nullptr;  // after all the above is drawn by lot
    void (*update)(Effect&) = Drift;

    std::array<Picture_Id, 13> pictures{};  // by frame
};

struct Effect {
    // As it is started.
    int effect_Id = 0;
    Vec2 position;
    int direction = 0, type = 0, type_Second = 0;
    Color color;
    Vec2 speed;
    std::string parent;

    const Effect_Kind* kind = nullptr;
    bool active = true, fading = false;
    int frame = 0, depth = 0;
    float frame_Timer = 0, timer = 0, time = 0;
    float alpha = 1, alpha_Full = 1, alpha_Speed = 0;
    Vec2 scale;
    float angle = 0, rotate = 0;
    // For a kind's own update.
    int step = 0;
    Vec2 accelerate;
    float limit = 0;
    Sprite sprite;

    void Become(const Effect_Kind&);  // from its start, where and as fast as it is
};

// pool.cpp: all kinds, by id and type. A family of them is a file.
struct Effect_Kinds {
    static constexpr int types = 4;
    static const Effect_Kind& Of(int Ed, int T);
    void operator()(int Ed, const Effect_Kind&);         // whatever its type,
    void operator()(int Ed, int T, const Effect_Kind&);  // but for this one

private:
    Effect_Kind kinds[Effect__Manager::_id.number][types];
};
void Tile__Effects(Effect_Kinds& on);
void Movement__Effects(Effect_Kinds& on);
void Action__Effects(Effect_Kinds& on);
void Instrument__Effects(Effect_Kinds& on);
void Handheld__Effects(Effect_Kinds& on);
void Background__Effects(Effect_Kinds& on);

struct Effect_Pool {
    Obj obj;
    std::deque<Effect> effects;  // one may start another without moving
    std::deque<Effect> debris;   // waits for its turn
    struct {
        float timer = 0, time = 0;
    } speed_Line;

    int Start(Effect);  // in the lowest free slot
    void Update();
};
Effect_Pool& effect_pool();

void Debris__Tile__Update();
void Umberlla__Effect__Update(struct Actor& Who);
bool Term__Bubble__Whole(const Effect&);
int Bubble__Size(const Effect&);  // 1 to 3
void Bubble__Pop(Effect&);
Vec2 Debris__Radius(const Effect&);
Vec2 View__Radius();              // half the view, in units
Vec2 From_Player(const Effect&);  // the short way round the world
