#include "world/grid/manager.h"

#include <cmath>

#include "core/manager.h"
#include "core/sprite_depth.h"
#include "net/protocol/tiles.h"
#include "objects/objects_manager.h"
#include "player/manager.h"
#include "render/view/camera_manager.h"
#include "render/view/graphic_manager.h"
#include "text/language.h"
#include "ui/hud/gameplay_parts.h"
#include "ui/loading/loading.h"
#include "world/edit/converter.h"
#include "world/grid/term.h"
#include "world/physics/manager.h"

// As many cells as the widest view shows.
void Tile__Manager::Init() {
    const auto size = Graphic__Manager::Size(*std::rbegin(mag->camera->zoom.sizes));
    _display_Size = {size.width, size.height};
    root = object(obj);
    Converter__Tile__Direction::Init();
}

void Tile__Manager::Init__Instantiate() {
    UI__Loading::Stage(text_Row.init_Gameplay.world_Tile);
    for (int i = 0; i < _display_Size.width * _display_Size.height; ++i) {
        clss.push_back(Tile__Instantiate(root, Layer::world, 0, _Sprite.depth.tiles, _Sprite.depth.tile_String));
        clss.back().obj.active(false);
    }
    UI__Loading::progress = UI__Loading::progress_Max;
    UI__Loading::Progress__Refresh();
}

// An empty world. Tiles need no memory of their own, so this takes a few milliseconds.
void Tile__Manager::Init__Container() {
    const int cells = _world_Size.width * _world_Size.height;
    grid.assign(cells * _Tile::depth.number, {});
    combined.assign(cells, {});
    texts.clear();
    states.clear();
    lock_Numbers.clear();
    _world_Size.horizon = _World_Size::Horizon(_world_Size.height);
}

int Tile__Manager::Loop(float X) const { return std::abs(X) < 1e9f ? Loop(static_cast<int>(X)) : 0; }

Tile__Manager::_Origin Tile__Manager::Origin(int X, int Y, int D) const {
    const Tile& tile = tiles(X, Y, D);
    const int x = Loop(X - tile.right), y = Y + tile.down;
    return {x, y, Spot(x, y), tile.kind};
}

// What few cells have. The others read as having none.
template <class Value>
static const Value& kept(const std::unordered_map<std::size_t, Value>& values, std::size_t cell) {
    static const Value none{};
    const auto found = values.find(cell);
    return found == values.end() ? none : found->second;
}

const std::string& Tile__Manager::_string(int X, int Y, int D) const { return kept(texts, at(X, Y, D)); }
int Tile__Manager::Lock__Number(int X, int Y, int D) const { return kept(lock_Numbers, at(X, Y, D)); }
const Tile__Manager::Tile__State_& Tile__Manager::State(int X, int Y, int D) const { return kept(states, at(X, Y, D)); }
Tile__Manager::Tile__State_& Tile__Manager::State__Edit(int X, int Y, int D) { return states[at(X, Y, D)]; }
void Tile__Manager::State__Clear(int X, int Y, int D) { states.erase(at(X, Y, D)); }

bool Tile__Manager::Term__Known(int Id) {
    return _Tile::empty < Id && static_cast<std::size_t>(Id) < _Tile.tiles.size() &&
           _Tile.tiles[Id].type != _Tile::type.objects;
}

bool Tile__Manager::Term__Fit(int X, int Y, int Id) const {
    const _Tile::Tiles& kind = _Tile.tiles[Id];
    if (!Inside__Y(Y) || !Inside__Y(Y - kind.size.height + 1)) return false;
    for (int i = 0; i < kind.size.width; ++i)
        for (int j = 0; j < kind.size.height; ++j)
            if (tiles(Loop(X + i), Y - j, kind.depth).kind) return false;
    return true;
}

void Tile__Manager::_Set(int X, int Y, int Id, std::string_view Text) {
    const _Tile::Tiles& kind = _Tile.tiles[Id];
    for (int i = 0; i < kind.size.width; ++i)
        for (int j = 0; j < kind.size.height; ++j)
            tiles(Loop(X + i), Y - j, kind.depth) = {.kind = static_cast<std::uint16_t>(Id),
                                                     .right = static_cast<std::uint8_t>(i),
                                                     .down = static_cast<std::uint8_t>(j)};
    tiles(X, Y, kind.depth).state = kind.toggle.state.init;
    if (!Text.empty()) texts[at(X, Y, kind.depth)] = Text;
}

void Tile__Manager::Clear(int X, int Y, int D) {
    const _Origin origin = Origin(X, Y, D);
    const auto size = _Tile.tiles[origin.id].size;
    for (int i = 0; i < size.width; ++i)
        for (int j = 0; j < size.height; ++j) {
            const std::size_t cell = at(Loop(origin.x + i), origin.y - j, D);
            grid[cell] = {};
            texts.erase(cell);
            states.erase(cell);
            lock_Numbers.erase(cell);
        }
}

bool Tile__Manager::Load(int X, int Y, int Id, std::string_view Text) {
    if (!Term__Known(Id) || !Inside__X(X) || !Term__Fit(X, Y, Id)) return false;
    _Set(X, Y, Id, Text);
    return true;
}

void Tile__Manager::Load__End() {
    for (int x = 0; x < _world_Size.width; ++x)
        for (int y = 0; y < _world_Size.height; ++y) {
            State__Follow(x, y);
            Combine(x, y);
        }
}

std::optional<int> Tile__Manager::Term__Tile__Liquid(Vec2 Pos_World) const {
    if (!(std::abs(Pos_World.x) < 1e9f && std::abs(Pos_World.y) < 1e9f)) return {};
    const int x = Loop(std::floor(Pos_World.x / _Tile::pixel_Size)),
              y = static_cast<int>(std::ceil(Pos_World.y / _Tile::pixel_Size)) - 1;
    for (int d = 0; d < _Tile::depth.collider; ++d) {
        const int id = Id_(x, y, d);
        if (!Tile__Term::Interact__Liquid(id)) continue;
        constexpr auto& type = Physics__Manager::_interact.liquid.type;
        return Tile__Term::Interact__Lava(id) ? type.lava : type.water;
    }
    return {};
}

bool Tile__Manager::Term__Break__Type(int Id, int Break_Type) {
    const auto& kind = _Tile.tiles[Id]._break;
    return kind.is_Break && kind.types[Break_Type];
}

bool Tile__Manager::Term__Tile_In_List(std::span<const _Coord> Tiles, int X, int Y, int D) {
    return std::any_of(Tiles.begin(), Tiles.end(),
                       [&](const _Coord& cell) { return cell.x == X && cell.y == Y && cell.d == D; });
}

void Tile__Manager::Change__Range(int X, int Y) {
    for (int y = Y - change_Range; y <= Y + change_Range; ++y) {
        if (!Inside__Y(y) || !mag->graphic->Inside__Display__Y(y)) continue;
        for (int x = X - change_Range; x <= X + change_Range; ++x) mag->graphic->Change__Now(Loop(x), y);
    }
    mag->player->phy.refresh = true;
    mag->objects->Collider_Refresh();
    if (UI__Gameplay__Tool::Term__Tv_Remote()) UI__Gameplay__Tv_Remote::Tile__Check();
}

void Tile__Manager::Change__Refresh() {
    mag->graphic->Refresh__Now();
    mag->player->phy.refresh = true;
    mag->objects->Collider_Refresh();
}

void Tile__Manager::Lock__Number__Set(int X, int Y, int D, int Number) {
    Lock__Number__Edit(X, Y, D) = Number;
    send(messages::tent_Campers, Spot(X, Y), D, Number);
}

void Tile__Manager::State__Number__Set(int X, int Y, int D, int Number) {
    State__Edit(X, Y, D).number = Number;
    send(messages::tent_Heads, Spot(X, Y), D, Number);
}
