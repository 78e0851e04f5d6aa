#pragma once
#include <array>

#include "engine/sprite.h"

// What a figure holds. It hangs on a hand or on the body.
struct Player__Image__Handheld {
    static constexpr int parts = 7;

    Obj root, angle, pivot, sprite_Pivot;  // each below the one before
    std::array<Sprite, parts> sprites;
    struct {
        Obj pivot;
        Sprite sprite;
    } trilinear;  // its glow

    struct {
        int type = 0, id = 0;
    } state;                 // how it is held
    int item = 0, used = 0;  // what its sprites show, and how many of them
    struct {
        int part = -1;  // the back of its flame, which the front follows; -1: it has none
        int step = 1;
        float timer = 0;
        std::array<std::array<Picture_Id, 2>, 2> pictures{};  // by step, then back and front
    } flame;
};

inline Player__Image__Handheld Image_Handheld(Obj hand) {
    Player__Image__Handheld held;
    held.root = object(hand);
    held.angle = object(held.root);
    held.pivot = object(held.angle);
    held.sprite_Pivot = object(held.pivot);
    for (Sprite& part : held.sprites) part = sprite(held.sprite_Pivot, "", {.hidden = true});
    held.trilinear.pivot = object(held.pivot, {.hidden = true});
    held.trilinear.sprite = sprite(held.trilinear.pivot, "");
    return held;
}
