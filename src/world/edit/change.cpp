#include "world/edit/change.h"

#include "audio/sound_manager.h"
#include "blocks/drawing/cant_add.h"
#include "core/manager.h"
#include "net/multiplayer.h"
#include "net/passage.h"
#include "objects/objects_manager.h"
#include "player/manager.h"
#include "progress/explore_manager.h"
#include "progress/tutorial.h"
#include "render/view/converter_position.h"
#include "ui/hud/toolbar.h"
#include "world/edit/converter.h"
#include "world/edit/edits.h"
#include "world/edit/radish.h"
#include "world/edit/show.h"
#include "world/files/write.h"
#include "world/grid/manager.h"

using Passage = Network__Multiplayer__Passage;
static constexpr auto& se = _Sound::_id.se;

void Tile__Change::Input(Vec2 Pos_World) {
    auto& paint = mag->edits->paint;  // the last stroke is over
    paint.state = paint._states._null;
    paint.id_Replace = _Tile::empty;
    Change(Pos_World, Converter__Position::World__To__Tile_World(Pos_World), false);
}

void Tile__Change::Change(Vec2 Pos_World, Spot Pos, bool Is_Paint) {
    const auto& id = UI__Gameplay__Toolbar::slot.id;
    const bool erases = id.select == id.eraser;
    const bool empty = !erases && (id.select < 0 || !UI__Gameplay__Toolbar::slots[id.select].tile_id);
    if (empty) return Change__Empty(Pos);
    if (Network__Multiplayer__Setting::Refuse__Build()) {
        mag->edits->paint.state = Tile__Paint::_states._null;
        return;
    }
    UI__Gameplay__Toolbar::_slot_Disable.timer = 0;  // who clears as he goes keeps the eraser
    if (erases) return Change__Eraser(Pos_World, Pos, Is_Paint);
    const auto& slot = UI__Gameplay__Toolbar::slots[id.select];
    Change__Item(Converter__Tile__Direction::Change(slot.tile_id), slot._string, Pos_World, Pos, Is_Paint);
}

static void Place__Object(int I, Vec2 Pos_World, Spot Pos) {
    const int made = Converter__Objects::Tile_Id__To__Kind_Id(I), facing = mag->player->phy.direction;
    if (mag->objects->Check_Remove(made, Pos_World)) return;
    if (mag->tile->colliders(Pos.x, Pos.y)[Collider_Terms::_collider.filled]) return Tile__Change::Cant_Add(Pos, I, {});
    if (mag->multi->Term__Status__Host())
        mag->objects->Add(made, Pos, {.facing = facing, .save = true, .effect = true});
    Passage::Objects_Add(made, Pos, facing);
}

// Another tile may stand there: it goes, if that makes room for the new one.
static void Place__Tile(int I, std::string_view Str, Spot Pos, bool Is_Paint) {
    using Edit = Tile__Change;
    using Record = Tile__Record;
    if (!Edit::Check_Add_Client(I, Pos)) return Edit::Cant_Add(Pos, I, Str);
    const int depth = _Tile.tiles[I].depth;
    const bool host = mag->multi->Term__Status__Host();
    const auto old = Record::Standing(Pos, depth);
    if (old.id && !Is_Paint) mag->edits->paint.id_Replace = old.id;
    if (old.id && host) {
        Tile_Show::Remove(Pos, depth);
        Edit::Remove(Pos, depth);
    }
    if (host) {
        Edit::Add(Pos, I, Str);
        Tile_Show::Add(Pos, I);
        if (Tile_Show::On_Screen(Pos)) {
            Edit::Add__Sound(Pos, I);
            Edit::Add__Interact(I);
        }
    }
    Passage::Tile_Replace(Pos, depth, I, 1, Str);
    const Record::Tile made{Pos, I, std::string(Str)};
    if (old.id) Record::Set_Change(old, made);
    else Record::Set(Record::_states::add, made);
    Tutorial::Did(tutorial_Id.build._build.stay);
}

static int Erase(Spot Pos, int D) {
    const int gone = Tile__Change::Change_Check_Remove(Pos, D, Tile__Change::_remove.effect_Type.tile);
    if (gone) Tutorial::Did(tutorial_Id.build.remove.stay_Remove);
    return gone;
}

void Tile__Change::Change__Item(int I, std::string_view Str, Vec2 Pos_World, Spot Pos, bool Is_Paint) {
    const auto& kind = _Tile.tiles[I];
    auto& paint = mag->edits->paint;
    const bool inside = mag->tile->Inside__Y(Pos.y);
    if (kind.type == _Tile::type.objects) {
        if (inside && !Is_Paint) Place__Object(I, Pos_World, Pos);
        return;
    }
    if (!inside) {
        Cant_Add(Pos, I, {});
        return paint._Start(I, paint._states.add, Pos);
    }
    if (Check_Same(I, kind.depth, Pos)) {
        paint._Start(Erase(Pos, kind.depth), paint._states.remove, Pos);
    } else {
        Place__Tile(I, Str, Pos, Is_Paint);
        paint._Start(I, paint._states.add, Pos);
    }
    if (kind.type == _Tile::type._string) mag->explore->Reach(_Explore._id.tile.text.string_.build);
}

// An object goes before a tile, a front layer before a back one. Wires are safe unless there is one in the toolbar.
void Tile__Change::Change__Eraser(Vec2 Pos_World, Spot Pos, bool Is_Paint) {
    auto& tile = *mag->tile;
    if (Is_Paint) {
        Erase(Pos, _Tile.tiles[mag->edits->paint.id].depth);
        return;
    }
    if (mag->objects->Check_Remove(Pos_World) || !tile.Inside__Y(Pos.y)) return;
    const auto& slots = UI__Gameplay__Toolbar::slots;
    const bool wires =
        std::any_of(slots.begin(), slots.end(), [](auto& slot) { return in(_Tile::id.factory.wire, slot.tile_id); });
    for (int d = wires ? _Tile::depth.wire._2 : _Tile::depth.text; d >= 0; --d) {
        if (!tile.Term__Exist(Pos, d)) continue;
        return mag->edits->paint._Start(Erase(Pos, d), mag->edits->paint._states.remove, Pos);
    }
}

// In a room it clears nothing: nobody there could undo it, and who wants to clear takes the eraser.
void Tile__Change::Change__Empty(Spot Pos) {
    if (mag->multi->Term()) return;
    const auto& tile = *mag->tile;
    bool cleared = false;
    for (int d = 0; d < _Tile::depth.number; ++d) {
        if (!tile.Inside__Y(Pos.y) || !tile.Term__Exist(Pos, d)) continue;
        Tile__Record::Set(Tile__Record::_states::remove, Tile__Record::Standing(Pos, d));
        Tile_Show::Remove(Pos, Constants::depth_All);
        Remove(Pos, d);
        cleared = true;
    }
    if (cleared) mag->sound->Play(se.tile_Remove, Pos.place());
    mag->edits->paint._Start(0, mag->edits->paint._states.clear, Pos);
}

bool Tile__Change::Check_Same(int I, int D, Spot Pos) { return mag->tile->Origin_Id(Pos, D) == I; }

bool Tile__Change::Check_Add(int I, Spot Pos) { return mag->tile->Term__Fit(Pos.x, Pos.y, I); }

bool Tile__Change::Check_Add_Client(int I, Spot Pos) {
    const auto& tile = *mag->tile;
    const int depth = _Tile.tiles[I].depth;
    const auto gone = tile.Origin(Pos, depth);
    for (int i = 0; i < _Tile.tiles[I].size.width; ++i)
        for (int j = 0; j < _Tile.tiles[I].size.height; ++j) {
            const int x = tile.Loop(Pos.x + i), y = Pos.y - j;
            if (!tile.Inside__Y(y)) return false;
            if (tile.Term__Exist(x, y, depth) && (!gone.id || tile.Origin(x, y, depth).position != gone.position))
                return false;
        }
    return true;
}

int Tile__Change::Change_Check_Remove(Spot Pos, int D, int Eff_Type) {
    if (!mag->tile->Inside__Y(Pos.y)) return _Tile::empty;
    const auto old = Tile__Record::Standing(Pos, D);
    if (!old.id) return old.id;
    if (mag->multi->Term__Status__Host()) {
        Tile__Record::Set(Tile__Record::_states::remove, old);
        Tile_Show::Gone(Pos, D, Eff_Type);
        Remove(Pos, D);
    }
    Passage::Tile_Remove(Pos, D, Eff_Type, false);
    return old.id;
}

bool Tile__Change::Add(int X, int Y, int I, std::string_view Str) {
    auto& tile = *mag->tile;
    const auto& size = _Tile.tiles[I].size;
    if (!tile.Term__Known(I) || !tile.Inside__Y(Y) || !tile.Inside__Y(Y - size.height + 1)) return false;
    X = tile.Loop(X);
    for (int i = 0; i < size.width; ++i)
        for (int j = 0; j < size.height; ++j) Remove(tile.Loop(X + i), Y - j, _Tile.tiles[I].depth);
    tile._Set(X, Y, I, Str);
    tile.Refresh(X, Y, I);
    tile.Change__Range(X, Y);
    Data__Write::Tile__Add(I, X, Y, Str);
    return true;
}

void Tile__Change::Remove(int X, int Y, int D) {
    auto& tile = *mag->tile;
    const auto old = tile.Origin(X, Y, D);
    if (!old.id) return;
    tile.Clear(X, Y, D);
    Tile__Toggle::Timer_Remove(old.x, old.y, D);
    tile.Refresh(old.x, old.y, old.id);
    tile.Change__Range(old.x, old.y);
    Data__Write::Tile__Remove(old.id, old.x, old.y);
    if (_Tile.tiles[old.id].toggle.save) Data__Write::Tile_State__Remove(old.id, old.x, old.y);
}

void Tile__Change::Add__Sound(Spot Pos, int I) {
    constexpr auto& id = _Tile::id;
    const auto among = [I](const auto&... groups) { return (in(groups, I) || ...); };
    const auto& fire = id.village.campfire;
    const auto& torch = id.village.torch;
    const auto& hidden = id.village.hide.torch;
    const bool lights = among(id.nature.element.fire, fire.yellow, fire.red, fire.green, fire.blue, fire.purple) ||
                        (among(torch, hidden) && !among(torch.wood, hidden.wood)) ||
                        among(id.home._object.candle_Stand, id.workshop.oil_Lamp, id.japanese.frame.jinja.stone_Light);
    if (lights) mag->sound->Play(se.fire_Ignite, Pos.place());
    else mag->sound->Tile__Add();
}

// Rabbits come for what lies on the ground.
void Tile__Change::Add__Interact(int I) {
    if (Term__Radish__Place(I)) mag->objects->Rabbit__Feed();
}

void Tile__Change::Cant_Add(Spot Pos, int I, std::string_view Str) {
    const auto& tile = *mag->tile;
    const auto& [size, depth] = std::tie(_Tile.tiles[I].size, _Tile.tiles[I].depth);
    const int left = tile.Loop(Pos.x), top = Pos.y;
    Block__Cant_Add::Add(I, left, top, depth, Str);
    mag->sound->Play(se.tile_Remove, Spot(left, top).place());
    if (!tile.Inside__Y(top) || !tile.Inside__Y(top - size.height + 1)) return;
    // What is in the way turns red as well.
    const auto under = tile.Origin(left, top, depth);
    for (int i = 0; i < size.width; ++i)
        for (int j = 0; j < size.height; ++j) {
            const auto other = tile.Origin(tile.Loop(left + i), top - j, depth);
            if (other.id && other.position != under.position) Block__Cant_Add::Add(other.id, other.x, other.y, depth);
        }
}
