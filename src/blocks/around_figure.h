#pragma once
#include "blocks/drawing/drawing.h"
#include "core/sprite_depth.h"

// The depths of a tile that somebody gets into: so many of its sprites lie behind them.
inline _Sprite::Tile_Row Around_Figure(int behind) {
    auto row = _Sprite.depth.tiles[_Tile::Sprite__Depth(_Tile::depth.front)];
    std::copy_n(_Sprite.depth.tiles__Front__Back.begin(), behind, row.begin());
    return row;
}
