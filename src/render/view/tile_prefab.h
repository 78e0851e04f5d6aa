#pragma once
#include <span>

#include "core/sprite_depth.h"
#include "engine/label.h"

// One cell as it is shown: in the world, and as a picture of a tile in menus. Painters write into its sprites.
struct Tile__Prefab : Tile_Number {
    static constexpr int starts[layers + 1] = {0, 4, 8, 12, 13, 14};

    Obj obj;
    Sprite all[starts[layers]];
    Label string_Label;   // of a tile with a text
    Sprite color_Sprite;  // lies over what can be switched, in toggle mode

    std::span<const Sprite> sprites(int Layer) const {
        return {all + starts[Layer], static_cast<std::size_t>(numbers[Layer])};
    }
};

// Depths: by layer and sprite, above Depth_Start.
Tile__Prefab Tile__Instantiate(Obj Parent, Layer, int Depth_String);
template <class Depths>
Tile__Prefab Tile__Instantiate(Obj Parent, Layer Layer, int Depth_Start, const Depths& Depthss, int Depth_String) {
    Tile__Prefab made = Tile__Instantiate(Parent, Layer, Depth_Start + Depth_String);
    for (int i = 0; i < Tile__Prefab::layers; ++i)
        for (int j = 0; j < Tile__Prefab::numbers[i]; ++j)
            made.all[Tile__Prefab::starts[i] + j].depth(Depth_Start + Depthss[i][j]);
    return made;
}
