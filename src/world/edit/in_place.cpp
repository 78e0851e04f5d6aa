#include "world/edit/in_place.h"

#include "character/dressing/handheld_ids.h"
#include "core/base_constants.h"
#include "world/edit/items.h"
#include "world/tiles/ids.h"

namespace {

constexpr auto& id = _Tile::id;
constexpr int unchanged = -1;

constexpr Fire_ size = numbered<Fire_>();
static_assert(size.small < size.middle && size.middle < size.large);
int Burnt_Down(int T, int First, int End) { return (T - First) % count_of<Fire_> ? T - 1 : End; }

int Put_Out(int T) {
    constexpr auto& torch = id.village.torch;
    constexpr auto& mirrored = id.village.hide.torch;
    static_assert(count_of<decltype(id.village.torch)> % count_of<Front_Right_> == 0);  // in every colour
    if (in(torch.wood, T) || in(mirrored.wood, T)) return unchanged;
    if (in(mirrored, T)) return mirrored.wood.left;
    return first_of(torch.wood) + (T - first_of(torch)) % count_of<Front_Right_>;
}

// A sprout grows as if it were taken out and the next stage put in. Beer and dung do nothing for it.
int Grown(int T) {
    constexpr auto& flower = handheld_id.flower;
    const int sprout = Converter__Change__Pick_Up__To::Handheld(T), next = sprout - count_of<Flower_>;
    if (!in(flower.step_1, sprout) && !in(flower.step_2, sprout)) return unchanged;
    if (in(id.nature._object.flower, T)) return Converter__Change__Pick_Down__To::Tile(next, Constants::right);
    if (in(id.nature._object.hide.feces, T) || in(id.drink.hide.cup.beer, T)) return unchanged;
    return Converter__Change__Pick_Down__Change::Tile(Converter__Change__Pick_Up__Change::Tile(T), next,
                                                      Constants::right);
}

}  // namespace

int Converter__Tile__Type::Sit__Change_Direction(int Tile_Id, int Dir) {
    constexpr auto& chair = id.office.chair;
    constexpr auto& mirrored = id.office.hide.chair;
    constexpr int forms = count_of<Right_Front_>;
    if (!in(chair, Tile_Id) && !in(mirrored, Tile_Id)) return unchanged;
    const int color = in(chair, Tile_Id) ? (Tile_Id - first_of(chair)) / forms : Tile_Id - first_of(mirrored);
    if (Dir == Constants::left) return mirrored.grey.left + color;
    return (Dir == Constants::right ? chair.grey.right : chair.grey.front) + color * forms;
}

int Converter__Tile__Type::Watering__Change(int Tile_Id) {
    constexpr auto& fire = id.nature.element.fire;
    constexpr auto& camp = id.village.campfire;
    if (in(fire, Tile_Id)) return Burnt_Down(Tile_Id, first_of(fire), id.empty);
    if (in(camp, Tile_Id) && Tile_Id != camp.wood) return Burnt_Down(Tile_Id, first_of(camp.yellow), camp.wood);
    if (in(id.village.torch, Tile_Id) || in(id.village.hide.torch, Tile_Id)) return Put_Out(Tile_Id);
    return Grown(Tile_Id);
}
