#pragma once
#include "core/my_behaviour.h"

// Short effects that lie on top of the UI: a touch on a table game, the ring from a drum, the puff of something just
// bought. There are as many as run at once; what is left over goes again, one in a frame.
struct UI__Effect : MyBehaviour {
    static constexpr struct { int input, unlock_Slot, ring; } _id{0, 1, 2};
    static constexpr struct {
        int drum_Kit;
        struct {
            int dong, ka;
        } taiko;
        int temple_Block;
    } _ring{0, {1, 2}, 3};

    struct Effect {
        Sprite sprite;
        bool active = false;
        int effect_Id = 0, type = 0, step = 0;
        float timer = 0;
    };
    std::vector<Effect> effects;

    static UI__Effect& Build(Obj parent);
    void _Set(int Ed, Vec2 Pos, int T = 0);  // T: the kind of a ring
    void _Update();
};
