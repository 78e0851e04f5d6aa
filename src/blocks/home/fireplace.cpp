/*
 * Draws fireplaces whose flames flicker and give light. Each painter with a fire sets up its
 * sprites first and then calls Fire, which turns the last one into the flame, so that layer must
 * be counted in the setup. The rules add movement, sound and light to the same ids. A surround has
 * no fire and is only moved to another depth.
 */
#include "blocks/rule.h"
#include "core/sprite_depth.h"

// A fire burns in a wall or a stove, and a surround may share their cells.
namespace {

using namespace rules;
constexpr auto& fireplace = id.home.furniture.large.fireplace;
constexpr auto& wall = fireplace.wall;
// Used both to choose the flame's frame and to name the movement in the rules; the two have to
// agree for the flame to keep in step.
constexpr int flicker = step.step_2.time_0_075;

// clang-format off
constexpr Color bricks[][2] = {
    {P::_brown.b._1, P::skin}, {P::_brown.b._2, P::_brown.b._1}, {P::_brown.b._3, P::_brown.b._2},
    {P::_brown.b._4, P::_brown.b._3}, {P::_brown.a._2, P::_brown.a._1}, {P::_brown.a._3, P::_brown.a._2},
    {P::_brown.a._4, P::_brown.a._3}, {P::_grey._20, P::white}, {P::_grey._50, P::_grey._30},
    {P::_grey._70, P::_grey._50}, {P::_grey._80, P::_grey._70}, {P::_grey._90, P::_grey._85},
};
// Stove ids count these four before the bricks.
constexpr Color plasters[][2] = {
    {P::_grey._30, P::_grey._15}, {P::_grey._50, P::_grey._40}, {P::_grey._75, P::_grey._70},
    {P::_grey._90, P::_grey._85},
};
// The wall's sprite and the shape of the flame that fits its opening. Several walls share one
// flame. There are 12 rows, so the altar must have place 12, right after them.
constexpr struct { Word out, in; } shaped[] = {
    {"_Wht_Rect_M", "_M"}, {"_Wht_Top_Rect_M", "_M"}, {"_Wht_Rect_L", "_L"}, {"_Wht_Temple", "_Temple"},
    {"_BrnB_0_Rect_M", "_M"}, {"_BrnA_2_Grid_Rect_M", "_M"}, {"_Gry_50_Waterfall_Rect_S", "_S"},
    {"_Gry_50_Rect_M", "_M"}, {"_Gry_80_Top_Rect_S", "_S"}, {"_Blk_Rect_S", "_S"}, {"_Blk_Rect_M", "_M"},
    {"_Blk_Arch", "_Arch"},
};
// clang-format on
static_assert(std::ssize(shaped) == place_in(wall, wall.altar));

// Behind the fire, though its layer is the one in front.
void Surround(Block__Drawing& b) {
    b.Set__Standard();
    // Comes after the standard setup, whose depth it replaces.
    b._Sprites_Depth(_Sprite.depth.tiles__Middle__Back);
}

void Fire(Block__Drawing& b, Word opening) {
    // The flame is the topmost index whatever the painter: 0 for the altar, 1 for a shaped wall, 3
    // for bricks and stoves.
    const int last = b.t.number - 1;
    b._Set_Sprite_Name(Name("Tile_Fireplace_Fire") + opening, last);
    b._Sprite_Refresh(b.Step(flicker), last);
}

void Altar(Block__Drawing& b) {
    // The single sprite needs no name here, as Fire names it.
    b.Sprite__Setup(1);
    Fire(b, "_Altar");
}

void Shaped_Wall(Block__Drawing& b) {
    const auto& [out, in] = shaped[place_in(wall, b.t.id)];
    b.Sprite__Setup(2, Name("Tile_Fireplace_Wall") + out);
    Fire(b, in);
}

void Brick_Wall(Block__Drawing& b) {
    constexpr Word sizes[] = {"_S", "_M", "_L"};
    // The size changes fastest: place 7 is 2 * 3 + 1, colour 2 in size _M.
    const auto [color, size] = digits<3>(place_in(wall.brick, b.t.id));
    b.Sprite__Setup(4, Name("Tile_Fireplace_Brick") + sizes[size]);
    b._String_Add("_Back", 0);
    b._String_Add("_Front", 1);
    b._String_Add("_Iron", 2);
    // Three colours for four layers, so the flame is left untinted.
    b._Sprite_Color({bricks[color][0], bricks[color][1], P::_grey._95});
    Fire(b, sizes[size]);
}

void Stove(Block__Drawing& b) {
    constexpr int plain = std::size(plasters);
    // Four plasters and twelve bricks make 16 surrounds for each stove colour. Place 21 is 1 * 16
    // + 5: a white stove, and 5 - 4 picks row 1 of bricks.
    const auto [white, out] = digits<plain + std::size(bricks)>(place_in(fireplace.stove, b.t.id));
    b.Sprite__Setup(4, out < plain ? Word("Tile_Fireplace_Niche_Color") : Word("Tile_Fireplace_Niche_Brick"));
    b._String_Add("_Back", 0);
    b._String_Add("_Front", 1);
    b._Set_Sprite_Name(white ? Word("Tile_Fireplace_Stove_Wht") : Word("Tile_Fireplace_Stove_Blk"), 2);
    b._Sprite_Color(out < plain ? plasters[out] : bricks[out - plain]);
    Fire(b, "_Stove");
}

// The altar and the bricks stand before the whole wall, which contains them too. Shaped_Wall must
// not get them, since their places lie past the end of shaped. The altar's light likewise gives
// just its position and shares the wall's size.
constexpr Rule table[] = {
    {fireplace.surround, painter(Surround)},
    {wall.altar, painter(Altar)},
    {wall.brick, painter(Brick_Wall)},
    {wall, painter(Shaped_Wall)},
    {fireplace.stove, painter(Stove)},
    {{wall, fireplace.stove},
     {.moves = {move(flicker)}, .sound = sound(noise.fire_Burn), .light = {.when = Item::dark, .color = Glow::yellow}}},
    {wall.altar, {.light = {.at = {16, -23}}}},
    {wall, {.light = {.size = 24, .at = {16, -22}}}},
    {fireplace.stove, {.light = {.size = 12, .at = {16, -22}}}},
};

}  // namespace

Theme Home_Fireplace() { return {table}; }
