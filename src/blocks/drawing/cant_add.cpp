/*
 * Keeps a list of red markers for tiles that could not be placed, at most one for each cell and
 * layer. Add puts a marker in or starts it anew; _Update draws, ages and drops them, and redraws
 * the cell a marker leaves. Disable removes one early, without that redraw.
 */
#include "blocks/drawing/cant_add.h"

#include <algorithm>

#include "blocks/drawing/manager.h"
#include "core/base_timers.h"
#include "core/manager.h"
#include "core/sprite_depth.h"
#include "render/view/graphic_manager.h"
#include "world/grid/manager.h"

static auto stands_At(int X, int Y, int D) {
    return [=](const Block__Cant_Add::Marker& marker) { return marker.x == X && marker.y == Y && marker.depth == D; };
}

void Block__Cant_Add::Add(int Tile_Id, int X, int Y, int D, std::string_view Str) {
    // A fresh Marker also resets timer and alpha, so trying again at the same place shows it in
    // full once more.
    Marker* const known = Term__Exist(X, Y, D);
    (known ? *known : markers.emplace_back()) = Marker{Tile_Id, X, Y, D, std::string(Str)};
}

// The pointer goes into the vector and holds only until a marker is added or erased.
Block__Cant_Add::Marker* Block__Cant_Add::Term__Exist(int X, int Y, int D) {
    const auto found = std::ranges::find_if(markers, stands_At(X, Y, D));
    return found == markers.end() ? nullptr : &*found;
}

void Block__Cant_Add::_Update() {
    constexpr float time_Stay = 1, alpha_Speed = 1;
    for (Marker& marker : markers) {
        // Negative when the cell has no display object; the marker is not drawn then, but still
        // ages.
        const int o = mag->graphic->Position__To__Object(marker.x, marker.y);
        if (o >= 0 && marker.alpha > 0) _Set(marker, o);
        // One second in full, then one second of fading, so it is gone after about two.
        if (marker.timer < time_Stay) marker.timer += Timers::time_Delta;
        else marker.alpha -= Timers::time_Delta * alpha_Speed;
    }
    // What stands there is drawn again, as the marker may have taken its sprites.
    std::erase_if(markers, [](const Marker& marker) {
        if (marker.alpha > 0) return false;
        mag->graphic->Change__Now(marker.x, marker.y);
        return true;
    });
}

void Block__Cant_Add::_Set(const Marker& marker, int Obj_Id) {
    constexpr Color red = rgb(0xE50050);
    const Tile__Prefab& shown = mag->tile->clss[Obj_Id];
    shown.obj.active(true);
    if (_Tile.tiles[marker.id].type == _Tile::type._string) shown.string_Label.text(plain(marker._string));
    // Beyond the world's rows lie clouds and the earth's crust: there it is in front of them.
    const auto& front = _Sprite.depth.weather_Front;
    const int beyond[] = {front._1, front._2, front._3, front._4};
    // Half transparent even at full strength; the clamp covers an alpha that has run below zero.
    const Color tint{red.r, red.g, red.b, 0.5f * std::max(marker.alpha, 0.0f)};
    // The span points into a local array and is good only during this call. An empty one keeps the
    // usual depths.
    mag->block->Marker(marker.id, shown, tint, mag->tile->Inside__Y(marker.y) ? std::span<const int>() : beyond);
}

void Block__Cant_Add::Disable(int X, int Y, int D) { std::erase_if(markers, stands_At(X, Y, D)); }
