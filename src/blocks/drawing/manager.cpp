#include "blocks/drawing/manager.h"

#include "core/manager.h"
#include "core/sprite_depth.h"
#include "world/grid/manager.h"
#include "world/tiles/ids.h"

void Block__Manager::Init() {
    Item_Of(0);
    Block__Animation::Init();
    Block__Sound::Init();
    Block__Effect::Init();
    Block__State::Init();
    Block__Cant_Add::Init();
}

void Block__Manager::_Set(int D, int X, int Y, int O, Why why) {
    const int id = mag->tile->Id_(X, Y, D);
    if (id <= _Tile::empty || id >= _Tile::id.number || O < 0 || O >= static_cast<int>(mag->tile->clss.size())) return;
    if (why == Why::changed) Block__Cant_Add::Disable(X, Y, D);
    const Tile__Prefab& shown = mag->tile->clss[O];
    shown.obj.active(true);
    Start(D, X, Y, id, shown);
    t.depths = Depths();
    if (const Painter draw = Item_Of(id).draw) draw(*this);
    else Set__Standard();
    Show(shown);
}

void Block__Manager::Slot(int I, const Tile__Prefab& C) {
    Slot__Draw(I, C);
    Show(C);
}

void Block__Manager::Marker(int I, const Tile__Prefab& C, Color Tint, std::span<const int> In) {
    Slot__Draw(I, C);
    t.depths = In.empty() ? std::span<const int>(_Sprite.depth.tiles__Transparent) : In;  // a wall must not hide it
    _Sprites_Color(Tint);
    t.label.outline({0, 0, 0, 0}, 0);
    t.label.color(Tint);
    t.label.alpha(Tint.a);
    Show(C);
}

void Block__Manager::Slot__Draw(int I, const Tile__Prefab& C) {
    Start(0, 0, 0, I, C);
    t.icon = true;
    if (const Painter icon = Item_Of(I).icon) icon(*this);
    else Set__Standard();
}

std::span<const int> Block__Manager::Depths() const { return _Sprite.depth.tiles[_Tile::Sprite__Depth(tile().depth)]; }

void Block__Manager::Start(int D, int X, int Y, int I, const Tile__Prefab& C) {
    t = {};
    t.id = I;
    t.x = X;
    t.y = Y;
    t.d = D;
    if (tile().type != _Tile::type._string) return;
    t.label = C.string_Label;
    t.label.obj.active(true);
    t.label.obj.at(tile().sprite.position * _Tile::pixel_Size);
    t.label.obj.angle(tile().sprite.angle);
}

void Block__Manager::Show(const Tile__Prefab& C) {
    if (tile().type == _Tile::type._string) return;
    const auto sprites = C.sprites(_Tile::Sprite__Depth(tile().depth));
    for (std::size_t i = 0; i < sprites.size(); ++i) {
        const Sprite shown = sprites[i];
        if (static_cast<int>(i) >= t.number) {
            shown.alpha(0);
            continue;
        }
        const Piece& piece = t.sprites[i];
        shown.obj.active(true);
        shown.obj.at(piece.at);
        shown.obj.angle(piece.angle);
        shown.obj.scale(piece.scale);
        shown.size(piece.width, piece.height);
        shown.color(piece.color);
        shown.picture((piece.name + piece.step).id);
        if (i < t.depths.size()) shown.depth(t.depths[i]);
    }
}
