#pragma once
#include "engine/object.h"
#include "render/block_animation.h"
#include "render/block_cant_add.h"
#include "render/block_common.h"
#include "render/block_drawing.h"
#include "render/block_effect.h"
#include "render/block_sound.h"
#include "render/block_state.h"

// Draws tiles: those of the world on show, and their icons. How each kind is drawn stands in the table of items (blocks/items.h).
struct Block__Manager : Block__Drawing {
    Obj obj;

    void Init();

    // What stands there, into display object O of the world's pool. Anim: only because it moves.
    void _Set(int D, int X, int Y, int O, bool Anim = false);

    // A tile as it stands alone. False: it has no form of its own, only one sprite.
    bool Term__Slot(int I, const Tile__Prefab& C);                 // an icon in a menu
    bool Marker(int I, const Tile__Prefab& C, Color Tint);         // in the world, all in one colour

private:
    void Start(int D, int X, int Y, int I, const Tile__Prefab& C);
    std::span<const int> Depths() const;                           // of its layer in the world
    bool Slot__Draw(int I, const Tile__Prefab& C);
    void Show(const Tile__Prefab& C);
};
