#include "blocks/home/furniture.h"
#include "blocks/rule.h"

// Cabinets, bookcases, armoires and mirrors.
namespace {

using namespace rules;
using namespace finish;
constexpr auto& large = id.home.furniture.large;
constexpr auto& cabinet = large.cabinet;

// clang-format off
constexpr Color woods[][2] = {
    {brown_B_2.back, brown_B_2.front}, {brown_B_3.back, brown_B_3.front}, {brown_B_4.back, brown_B_4.front},
    {brown_B_5.back, brown_B_5.front}, {brown_A_2.back, brown_A_2.front}, {brown_A_3.back, brown_A_3.front},
    {brown_A_4.back, brown_A_4.front}, {brown_A_5.back, brown_A_5.front}, {P::_grey._10, P::white},
    {black.back, black.front}, {orange_B.back, orange_B.front}, {P::_green.b._3, P::_green.b._2},
    {blue_B.back, blue_B.front}, {P::_purple.b._1_5, P::_purple.b._0_75}, {P::_pink.a._1_25, P::_pink.a._0_75},
};
// A bookcase is darker behind its books.
constexpr Color shelves[][2] = {
    {P::_brown.b._3, brown_B_2.front}, {P::_brown.b._3_75, brown_B_3.front}, {P::_brown.b._4_25, brown_B_4.front},
    {P::_brown.b._4_75, brown_B_5.front}, {P::_brown.a._3, brown_A_2.front}, {P::_brown.a._3_5, brown_A_3.front},
    {P::_brown.a._4, brown_A_4.front}, {P::_brown.a._4_75, brown_A_5.front}, {P::_grey._40, white.front},
    {P::_grey._90, black.front}, {P::_orange.b._3_75, orange_B.front}, {P::_green.b._3_75, P::_green.b._2},
    {P::_blue.b._3_25, blue_B.front}, {P::_purple.b._2_5, P::_purple.b._1}, {P::_pink.a._2, P::_pink.a._0_75},
};
constexpr Color mirrors[] = {P::white, P::_brown.b._2, P::_brown.b._3, P::_brown.b._4, P::_green.a._3, P::_blue.a._2,
                             P::_pink.a._1, P::_grey._95};
// clang-format on
static_assert(std::size(woods) == count_of<Cabinet_> && std::size(shelves) == count_of<Cabinet_>);

// A third layer has its own colours: handles, clothes.
constexpr Paint form(const Cabinet_& colors, Word name, int layers) {
    return {.of = colors, .name = name, .layers = layers, .tints = {woods}};
}

constexpr Paint paints[] = {
    form(cabinet._1_1_Two_Tier_Concave_Bottom_Foot, "Tile_Cabinet_Drawers", 2),
    form(cabinet._1_1_Top_Two_Part_Concave_Middle_Foot, "Tile_Cabinet_Doors", 2),
    form(cabinet._2_1_Top_Two_Part_Concave_Middle_Foot, "Tile_Cabinet_Doors_Wide", 2),
    form(cabinet._1_1_Top_Two_Part_Bound_Concave_Middle_Foot, "Tile_Cabinet_Panels", 2),
    form(cabinet._2_1_Top_Two_Part_Bound_Concave_Middle_Foot, "Tile_Cabinet_Panels_Wide", 2),
    form(cabinet._1_1_Top_Two_Tier_Bound_Handle_Metal_1_Foot, "Tile_Cabinet_Handles", 3),
    form(cabinet._2_1_Top_Two_Tier_Bound_Handle_Metal_2_Foot, "Tile_Cabinet_Handles_Wide", 3),
    {.of = cabinet.book._1_1_Two_Tier_Empty, .name = "Tile_Cabinet_Books", .layers = 3, .tints = {shelves}},
    {.of = cabinet.book._1_2_Four_Tier_Empty, .name = "Tile_Cabinet_Books_Tall", .layers = 3, .tints = {shelves}},
    {.of = large.armoire.hide, .name = "Tile_Armoire_Hide", .layers = 3, .tints = {woods}, .frames = {.states = 2}},
    form(large.armoire.dressing, "Tile_Armoire_Dressing", 3),
    {.of = large.mirror, .name = "Tile_Mirror_Full", .layers = 2, .tints = {{mirrors, 1}}},
};

constexpr Rule table[] = {{{cabinet, large.armoire}, {.ground = Ground::pave}}};

}  // namespace

Theme Home_Cabinet() { return {table, paints}; }
