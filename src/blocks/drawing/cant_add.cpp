#include "blocks/drawing/cant_add.h"

#include <algorithm>

#include "blocks/drawing/manager.h"
#include "core/base_timers.h"
#include "core/manager.h"
#include "core/sprite_depth.h"
#include "render/view/graphic_manager.h"
#include "world/grid/manager.h"

void Block__Cant_Add::Add(int Tile_Id, int X, int Y, int D, std::string_view Str) {
    int at = 0;
    if (!Term__Exist(at, X, Y, D)) {
        at = static_cast<int>(tiles.size());
        tiles.emplace_back();
    }
    tiles[at] = {Tile_Id, X, Y, D, std::string(Str)};
}

bool Block__Cant_Add::Term__Exist(int& L, int X, int Y, int D) {
    const auto found = std::find_if(tiles.begin(), tiles.end(),
                                    [&](const Tiles& tile) { return tile.x == X && tile.y == Y && tile.depth == D; });
    if (found == tiles.end()) return false;
    L = static_cast<int>(found - tiles.begin());
    return true;
}

void Block__Cant_Add::_Update() {
    constexpr float time_Stay = 1, alpha_Speed = 1;
    for (std::size_t i = 0; i < tiles.size(); ++i) {
        Tiles& tile = tiles[i];
        const int o = mag->graphic->Position__To__Object(tile.x, tile.y);
        if (o >= 0 && tile.alpha > 0) _Set(static_cast<int>(i), o);
        if (tile.timer < time_Stay) tile.timer += Timers::time_Delta;
        else tile.alpha -= Timers::time_Delta * alpha_Speed;
    }
    // What stands there is drawn again, as the marker may have taken its sprites.
    std::erase_if(tiles, [](const Tiles& tile) {
        if (tile.alpha > 0) return false;
        mag->graphic->Change__Now(tile.x, tile.y);
        return true;
    });
}

void Block__Cant_Add::_Set(int L, int Obj_Id) {
    constexpr Color red = rgb(0xE50050);
    const Tiles& tile = tiles[L];
    const Tile__Prefab& shown = mag->tile->clss[Obj_Id];
    shown.obj.active(true);
    if (_Tile.tiles[tile.id].type == _Tile::type._string) shown.string_Label.text(plain(tile._string));
    // Beyond the world's rows lie clouds and the earth's crust: there it is in front of them.
    const auto& front = _Sprite.depth.weather_Front;
    const int beyond[] = {front._1, front._2, front._3, front._4};
    const Color tint{red.r, red.g, red.b, 0.5f * std::max(tile.alpha, 0.0f)};
    mag->block->Marker(tile.id, shown, tint, mag->tile->Inside__Y(tile.y) ? std::span<const int>() : beyond);
}

void Block__Cant_Add::Disable(int X, int Y, int D) {
    int marker = 0;
    if (Term__Exist(marker, X, Y, D)) tiles.erase(tiles.begin() + marker);
}
