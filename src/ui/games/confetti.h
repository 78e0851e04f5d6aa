#pragma once
#include <vector>

#include "engine/sprite.h"

// Scraps of paper that flutter down the screen: most behind what stands at depths 100 to 129, some in front of it.
struct Confetti {
    static const Color colors[7][2];  // of its face and its back

    void Start(Obj Parent);
    void _Update();
    int Count() const;  // of those in the air

private:
    struct Piece {
        Obj root;  // turns and flips; the paper turns on it
        Sprite paper;
        Vec2 speed;
        float margin, root_Spin, paper_Spin;
        float flip, flip_Speed, widest;  // `flip` runs up to twice the widest: it widens, and narrows again
        int color, side;

        bool Term__Falling() const { return root.active(); }
    };
    Obj parent;
    std::vector<Piece> pieces;  // hidden ones are used again
    float timer = 0;
    int step = 0;

    void Add();
    static void Move(Piece&, float Seconds);
};
