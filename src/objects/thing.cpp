#include "objects/thing.h"

#include "audio/sound_manager.h"
#include "core/manager.h"
#include "core/sprite_depth.h"
#include "objects/objects_manager.h"
#include "player/manager.h"
#include "render/effects/manager.h"
#include "render/view/camera_manager.h"
#include "world/grid/manager.h"
#include "world/physics/across.h"

bool Thing::Term_Parent_Self() const { return _parent.name == mag->player->name; }

Actor* Thing::Holder() const {
    if (Term__Free()) return nullptr;
    return _parent.type == Objects__Manager::_parent.type.player ? mag->player : actor(_parent.name);
}

bool Thing::Pose(int I) {
    if (I >= std::max<int>(State_Names().size(), 1)) return false;
    Enter(I);
    return true;
}

// ---- places

Vec2 Thing::Way(Vec2 To) const { return Nearest(To, Position()) - Position(); }

bool Thing::Term__Inside(Vec2 Pos) const {
    return Arithmetic::Position_Inside_Range(Nearest(Pos, Middle()), Middle(), Radius());
}

void Thing::Position__Set(Vec2 Pos) {
    phy.position.world = {Arithmetic::Set_Loop(Pos.x, Arithmetic::TPS(mag->tile->_world_Size.width)), Pos.y};
    phy.refresh = true;
    Position__Tile__Set();
}

void Thing::Position__Tile__Set() {
    const Vec2 at = Position() * (1.f / _Tile::pixel_Size);
    phy.position.tile = Spot(mag->tile->Loop(static_cast<int>(std::floor(at.x))), static_cast<int>(std::floor(at.y)));
}

// ---- its picture

Sprite Thing::Part(const ::Look& How, Obj Parent) { return Part(sprite(Parent ? Parent : pivot, "", How)); }

Sprite Thing::Part(Sprite Made) {
    Made.depth(depths[std::min(sprites.size(), depths.size() - 1)]);
    sprites.push_back(Made);
    return Made;
}

void Thing::_Sprites_Depth(std::span<const int> Ds) {
    depths = Ds;
    for (std::size_t i = 0; i < sprites.size(); ++i) sprites[i].depth(Ds[std::min(i, Ds.size() - 1)]);
}

void Thing::Depth__Reset() { _Sprites_Depth(_Sprite.depth.objects_Back[depth_Id]); }

void Thing::Show() {
    if (!std::exchange(shown, true)) {
        root = object(mag->objects->root);
        steady(root, root);
        pivot = object(root);
        Dress();
    }
    pivot.scale({static_cast<float>(phy.direction), 1});
    Look();
}

void Thing::Hide() {
    shown = false;
    root.destroy();
    sprites.clear();
}

bool Thing::Term__Near_View() const { return Camera__Display::Term(Position(), Constants::display_Offset_Standard); }

void Thing::Effect_Self() const {
    if (Term__Near_View()) mag->effect->_Set(Effect__Manager::_id.tile.add, Middle(), 0);
}

void Thing::Sound_Play(int I) const { mag->sound->Play(I, Position()); }

void Thing::Init__Effect() {
    Effect_Self();
    Sound_Play(_Sound::_id.se.tile_Add);
}
