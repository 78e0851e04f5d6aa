#pragma once
#include "character/dressing/manager.h"
#include "character/figure/depths.h"
#include "character/figure/image_head.h"

// The lamp on one character's helmet. Pos is where the character is in the world.
struct Hat_Light {
    float alpha = 0;
    int step = 1;
    float timer = 0, time = 0;

    void Trilinear__Set(Player__Image__Head& Head, const Outfit& Dressing_Id, const Figure_Depths& Depths, int S);
    void Trilinear__Update(Player__Image__Head& Head, const Outfit& Dressing_Id, Vec2 Pos);  // every frame

private:
    void Draw(Sprite light) const;
};
