#pragma once
#include "blocks/drawing/animation.h"
#include "blocks/drawing/cant_add.h"
#include "blocks/drawing/common.h"
#include "blocks/drawing/drawing.h"
#include "blocks/drawing/effect.h"
#include "blocks/drawing/sound.h"
#include "blocks/drawing/state.h"
#include "engine/object.h"

// Draws tiles: those of the world on show, and their icons. How each kind is drawn stands in the table of items
// (blocks/items.h).
struct Block__Manager : Block__Drawing {
    Obj obj;

    void Init();

    // What stands there, into display object O of the world's pool.
    enum class Why { changed, moves };
    void _Set(int D, int X, int Y, int O, Why = Why::changed);

    // A tile as it stands alone.
    void Slot(int I, const Tile__Prefab& C);  // an icon in a menu
    // In the world, all in one colour; in these depths, or else in those of its layer.
    void Marker(int I, const Tile__Prefab& C, Color Tint, std::span<const int> In = {});

private:
    void Start(int D, int X, int Y, int I, const Tile__Prefab& C);
    std::span<const int> Depths() const;  // of its layer in the world
    void Slot__Draw(int I, const Tile__Prefab& C);
    void Show(const Tile__Prefab& C);
};
