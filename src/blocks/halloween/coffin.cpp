/*
 * Draws coffins in twelve woods with four kinds of cross, closed or open. coffin_of splits an id
 * into posture, shape and model; the model then picks a wood and a cross. Paint_Coffin builds the
 * picture names from these and hands an open coffin to Open, which lays four layers around a
 * figure. A closed one gets three layers of wood and a cross, all shifted together by Knocked.
 * Ids, models and woods are tied by position, so none of them can be reordered alone.
 */
#include "blocks/around_figure.h"
#include "blocks/drawing/state.h"
#include "blocks/rule.h"
#include "core/manager.h"
#include "core/sprite_depth.h"
#include "world/grid/manager.h"

// Coffins, upright and lying. Open, they have somebody between their back and their front.
namespace {

using namespace rules;
constexpr auto& upright = id.halloween.coffin.vertical;
constexpr auto& lying = id.halloween.coffin.horizontal;
constexpr auto& lying_Left = id.halloween.hide.coffin;

// Tints of one wood, three for each look. Closed ones go to back, middle and front in this order;
// the open ones are spread over four layers by Open. Upright lids use one triple for both shapes,
// while lying lids have one for each.
struct Wood {
    Color upright[3], hexagon[3], rect[3];  // closed
    Color open_Upright[3], open_Lying[3];
    // Read for models with a grey cross only. White leaves the picture as drawn, and woods without
    // such a model keep it.
    Color grey_Cross = P::white;
};

// clang-format off
constexpr Wood woods[] = {
    {{P::_grey._95, P::_grey._90, P::_grey._85},  // black
     {P::_grey._95, P::_grey._85, P::_grey._80}, {P::black, P::_grey._95, P::_grey._85},
     {P::_grey._95, P::_grey._90, P::_grey._80}, {P::_grey._95, P::_grey._85, P::_grey._80}, P::_grey._40},
    {{P::_grey._5, P::white, P::_grey._25},  // white
     {P::_grey._20, P::_grey._5, P::white}, {P::_grey._30, P::_grey._15, P::white},
     {P::_grey._5, P::_grey._50, P::_grey._30}, {P::_grey._15, P::white, P::_grey._35}, P::_grey._20},
    {{P::_grey._55, P::_grey._45, P::_grey._35},  // grey
     {P::_grey._50, P::_grey._35, P::_grey._15}, {P::_grey._60, P::_grey._50, P::_grey._35},
     {P::_grey._50, P::_grey._80, P::_grey._70}, {P::_grey._50, P::_grey._35, P::_grey._70}},
    {{P::_brown.b._3, P::_brown.b._2_25, P::_brown.b._2},  // brown_B._3
     {P::_brown.b._3, P::_brown.b._2, P::_brown.b._1}, {P::_brown.b._4, P::_brown.b._3, P::_brown.b._2},
     {P::_brown.b._3, P::_brown.b._5, P::_brown.b._4}, {P::_brown.b._3, P::_brown.b._2, P::_brown.b._4}, P::_grey._20},
    {{P::_brown.b._4, P::_brown.b._3_25, P::_brown.b._3},  // brown_B._4
     {P::_brown.b._4, P::_brown.b._3, P::_brown.b._2}, {P::_brown.b._5, P::_brown.b._4, P::_brown.b._3},
     {P::_brown.b._4, P::_brown.b._6, P::_brown.b._5}, {P::_brown.b._4, P::_brown.b._3, P::_brown.b._5}, P::_grey._30},
    {{P::_brown.b._5, P::_brown.b._4_25, P::_brown.b._4},  // brown_B._5
     {P::_brown.b._5, P::_brown.b._4, P::_brown.b._3}, {P::_brown.b._6, P::_brown.b._5, P::_brown.b._4},
     {P::_brown.b._5, P::_brown.b._4, P::_brown.b._3}, {P::_brown.b._5, P::_brown.b._4, P::_brown.b._3}, P::_grey._40},
    {{P::_brown.a._2, P::_brown.a._1_5, P::_brown.a._1_25},  // brown_A._2
     {P::_brown.a._2, P::_brown.a._1, P::_brown.a._0}, {P::_brown.a._3, P::_brown.a._2, P::_brown.a._1},
     {P::_brown.a._2, P::_brown.a._4_5, P::_brown.a._3_5}, {P::_brown.a._2, P::_brown.a._1, P::_brown.a._3_75}},
    {{P::_brown.a._3, P::_brown.a._2_5, P::_brown.a._2_25},  // brown_A._3
     {P::_brown.a._3, P::_brown.a._2, P::_brown.a._1}, {P::_brown.a._4, P::_brown.a._3, P::_brown.a._2},
     {P::_brown.a._3, P::_brown.a._5_5, P::_brown.a._4_5}, {P::_brown.a._3, P::_brown.a._2, P::_brown.a._4_75}},
    {{P::_brown.a._4, P::_brown.a._3_5, P::_brown.a._3_25},  // brown_A._4
     {P::_brown.a._4, P::_brown.a._3, P::_brown.a._2}, {P::_brown.a._5, P::_brown.a._4, P::_brown.a._3},
     {P::_brown.a._4, P::_brown.a._3, P::_brown.a._2}, {P::_brown.a._4, P::_brown.a._3, P::_brown.a._2}},
    {{P::_red._3, P::_red._2_25, P::_red._3_75},  // red
     {P::_red._3, P::_red._2_25, P::_red._1_25}, {P::_red._4, P::_red._3, P::_red._2_25},
     {P::_red._3, P::_red._5, P::_red._4}, {P::_red._3, P::_red._2_25, P::_red._4}},
    {{P::_blue.b._3, P::_blue.b._2, P::_blue.b._3_75},  // blue_B
     {P::_blue.b._3, P::_blue.b._2, P::_blue.b._1}, {P::_blue.b._4, P::_blue.b._3, P::_blue.b._2},
     {P::_blue.b._3, P::_blue.b._5, P::_blue.b._4}, {P::_blue.b._3, P::_blue.b._2, P::_blue.b._4}},
    {{P::_pink.a._1, P::_pink.a._0_25, P::_pink.a._1_75},  // pink
     {P::_pink.a._1, P::_pink.a._0_5, P::_pink.a._0}, {P::_pink.a._2, P::_pink.a._1, P::_pink.a._0_5},
     {P::_pink.a._1, P::_pink.a._3_25, P::_pink.a._2_25}, {P::_pink.a._1, P::_pink.a._0_5, P::_pink.a._2_25}},
};

// The order matters: whatever is yellow or later gets the yellow picture of the cross.
enum Cross { white, grey, yellow, gilded };  // gilded: yellow, with a golden line around the lid
// One row per model, in the order of the ids; both shapes share the rows. The size comes from the
// ids, so a missing row would not stop the build but become {0, white}.
constexpr struct { int wood; Cross cross; } models[count_of<decltype(upright.rect)>] = {
    {0, white}, {0, grey}, {0, yellow},
    {1, grey}, {1, yellow}, {1, gilded},
    {2, white},
    {3, white}, {3, grey}, {3, yellow}, {4, white}, {4, grey}, {4, yellow}, {5, white}, {5, grey}, {5, yellow},
    {6, white}, {6, yellow}, {7, white}, {7, yellow}, {8, white}, {8, yellow},
    {9, white}, {9, yellow}, {10, white}, {10, yellow}, {11, white},
};
// clang-format on

struct Coffin {
    bool stands;
    int rect, model;
};

Coffin coffin_of(int kind) {
    // One model exists only upright, the white coffin with the golden line. Its place counts from
    // the start of upright, where the hexagons come first, so it is also its row in models.
    constexpr int number = std::size(models), only_Upright = place_in(upright, upright.hexagon.white.yellow__Yellow);
    if (in(upright, kind)) {
        // With 27 models to a shape, place 32 gives rect 1 and model 5.
        const auto [rect, model] = digits<number>(place_in(upright, kind));
        return {true, rect, model};
    }
    // Lying coffins have one model fewer to a shape, and both facings count from zero in their own
    // group. Place 31 gives rect 1 and model 5, which the next line moves on to 6, past the
    // upright one; models 0 to 4 stay as they are.
    const auto [rect, model] = digits<number - 1>(place_in(lying, lying_Left, kind));
    return {false, rect, model + (model >= only_Upright)};
}

void Open(Block__Drawing& b, Name root, bool stands, const Wood& wood) {
    // The first row is for lying coffins, the second for standing ones, as stands serves as the
    // index; depths below follows the same order.
    constexpr Word layers[2][4] = {{"_Outside_Back", "_Inside", "_Outside_Middle", "_Outside_Front"},
                                   {"_Outside_Back", "_Inside_Back", "_Inside_Front", "_Outside_Front"}};
    // Built once, on the first call, and kept for later ones.
    static const _Sprite::Tile_Row depths[] = {Around_Figure(2), Around_Figure(3)};
    b.Sprite__Setup(4, root);
    for (int i = 0; i < 4; ++i) b._String_Add(layers[stands][i], i);
    b._Sprites_Depth(depths[stands]);
    const auto& [first, second, third] = stands ? wood.open_Upright : wood.open_Lying;
    // Three tints cover four layers. Standing, the outer back and front share the first. Lying,
    // the outer back and middle share it, the inside has the third and the front the second: black
    // wood gives 95, 80, 95, 85.
    if (stands) b._Sprite_Color({first, second, third, first});
    else b._Sprite_Color({first, third, first, second});
}

Vec2 Knocked(const Block__Drawing& b) {
    // An icon has no place in the world, so it is tested before the tile is asked for its state.
    // Any state but that of a coffin means no shift.
    if (b.t.icon || mag->tile->State__Id(b.t.x, b.t.y, b.t.d) != Block__State::_id.coffin) return {};
    const auto [up, left, right] = Block__State::coffin_Step;
    const int way = b.State_Step();
    // Half a unit to the side or up; a step that is none of the three gives no shift.
    return {way == left ? -0.5f : way == right ? 0.5f : 0, way == up ? 0.5f : 0};
}

void Paint_Coffin(Block__Drawing& b) {
    const auto [stands, rect, model] = coffin_of(b.t.id);
    const Wood& wood = woods[models[model].wood];
    const Cross cross = models[model].cross;
    const Name root = Name("Tile_Coffin_Western") + (stands ? Word("_Vertical") : Word("_Horizontal"));
    const Word shape = rect ? Word("_Rect") : Word("_Hexagon");
    // Leaves early, so an open coffin has neither cross nor shift.
    if (b.State(1)) return Open(b, root + "_Open" + shape, stands, wood);

    b.Sprite__Setup(4, root + "_Close" + shape);
    b._String_Add("_Back", 0);
    b._String_Add("_Middle", 1);
    b._String_Add("_Front", 2);
    // Replaces the whole name, as the picture of the cross does not depend on the shape of the
    // lid.
    b._Set_Sprite_Name(root + "_Close_Cross" + (cross >= yellow ? Word("_Yellow") : Word("_Color")), 3);
    b._Sprite_Color(stands ? wood.upright : rect ? wood.rect : wood.hexagon);
    // Has to follow the tinting of the wood, whose colour for the front layer it replaces.
    if (cross == gilded) b._Sprite_Color(P::_orange.b._2, 2);
    if (cross == grey) b._Sprite_Color(wood.grey_Cross, 3);
    const Vec2 knocked = Knocked(b);
    // Wood and cross move by the same amount, or the cross would slip off the lid.
    for (int i = 0; i < 4; ++i) b.Move(knocked, i);
}

constexpr Rule table[] = {{{upright, lying, lying_Left}, painter(Paint_Coffin)}};

}  // namespace

Theme Halloween_Coffin() { return {table}; }
