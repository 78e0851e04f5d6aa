#include "objects/kinds.h"

#include "data/init_content.h"
#include "objects/kind_columns.h"
#include "world/edit/converter.h"
#include "world/tiles/ids.h"

_Objects::Objects _Objects::objects[id.number];

bool Init__Db__Objects::_Update() {
    read_rows(kinds_form, _Objects::id.number, [](Table_Row& row) { columns(row, _Objects::objects[row.id]); });
    return true;
}

namespace {

// In the menus a thing is a tile. Both trees have the same shapes, so their ids run side by side.
struct Twins {
    Kind_Run tiles, kinds;
    template <class Tiles, class Things>
    constexpr Twins(const Tiles& tile, const Things& kind) : tiles(tile), kinds(kind) {
        static_assert(count_of<Tiles> == count_of<Things>,
                      "a kind (objects/kinds.h) needs a tile at the same place of its group (world/tiles/ids_*.h)");
    }
};
constexpr auto& tile = _Tile::id;
constexpr auto& thing = _Objects::id._object;
constexpr Twins twins[] = {
    {tile.factory.ball, thing.ball},
    {tile.shop.toy.soccer, thing.soccer},
    {tile.shop.toy.basketball, thing.basketball},
    {tile.shop.toy.gacha.ball, thing.gacha_Ball},
    {tile.beach.ball, thing.beachball},
    {tile.factory.square, thing.square},
    {tile.vehicle.bicycle, thing.bicycle},
    {tile.vehicle.motorcycle, thing.motorcycle},
    {tile.vehicle.car, thing.car},
    {tile.nature.animal, _Objects::id.animal},
};

}  // namespace

int Converter__Objects::Tile_Id__To__Kind_Id(int T) {
    for (const auto& [tiles, kinds] : twins)
        if (tiles(T)) return kinds.start + T - tiles.start;
    return -1;
}

int Converter__Objects::Kind_Id__To__Tile_Id(int K) {
    for (const auto& [tiles, kinds] : twins)
        if (kinds(K)) return tiles.start + K - kinds.start;
    return tile.empty;
}
