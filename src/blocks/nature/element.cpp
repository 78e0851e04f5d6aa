/*
 * Draws plants, wood, liquids, clouds, fire and the lights of the sky, and offers tests for shade
 * and wetness to other blocks. A painter first finds out which neighbours it joins, corrects this
 * for special cases such as a fall pouring into water, and only then builds the name, picks the
 * frame for the current step and sets the colour. Water, falls and splashes lie in different
 * depths, so they look for each other in the depth that the tile data gives. The rules at the end
 * add movement, sound and light, often spread over several rows for one id.
 */
#include "blocks/nature/element.h"

#include "blocks/hanging.h"
#include "character/dressing/colors/flame.h"

#include "blocks/drawing/common.h"
#include "blocks/rule.h"
#include "core/global.h"
#include "core/manager.h"
#include "world/grid/manager.h"

using Element = Block__Nature__Element;

bool Element::Shade__Term(const Block__Drawing& b) {
    // Icons have no place in the world and so no shade. The limit is the same as Shade__Below with
    // Up = 1: with a horizon at 100, the highest row that passes is 98.
    return !b.t.icon && Global.setting.graphic.is_Shadow && b.t.y < mag->tile->_world_Size.horizon - 1;
}
bool Element::Shade__Below(const Block__Drawing& b, int Up) { return b.t.y + Up < mag->tile->_world_Size.horizon; }

// Looks at two depths, as water may lie in the back or the middle one, while lava is sought only
// in the back.
bool Element::Term__Wet(int X, int Y) {
    const int back = mag->tile->Id_(X, Y, _Tile::depth.back);
    return Term__Water__Back(back) || Term__Lava(back) ||
           Term__Water__Middle(mag->tile->Id_(X, Y, _Tile::depth.middle));
}

namespace {

using namespace rules;
constexpr auto& element = _Tile::id.nature.element;

// Trees and grass share their colours: a darker and a lighter one.
constexpr Color leaves[][2] = {
    {P::_green.b._3_75, P::_green.b._3},    {P::_green.a._3_5, P::_green.a._2_5},
    {P::_greenblue._3, P::_greenblue._1_5}, {P::_red._2_5, P::_red._2},
    {P::_orange.a._2_75, P::_orange.a._2},  {P::_orange.b._3_5, P::_orange.b._2_5},
    {P::_blue.b._2_75, P::_blue.b._2},      {P::_purple.b._2_25, P::_purple.b._1_75},
    {P::_pink.b._2, P::_pink.b._1},         {P::_grey._20, P::white},
    {P::_grey._80, P::_grey._70},
};
// Grass reads the same list by its own place, so its colours must keep the order of the trees and
// not outnumber them.
static_assert(std::size(leaves) == count_of<Tree_>);

void Tree(Block__Drawing& b) {
    const auto& color = leaves[place_in(element.tree, b.t.id)];
    b.Check__Vertical();
    b.Sprite__Setup(2, "Tile_Tree");
    // With more tree below, this is a higher part of the crown; the lowest piece, or a tree of one
    // cell, takes the bottom picture.
    b._String_Add(b.t.bottom ? Word("_Back_Top") : Word("_Back_Bottom"), 0);
    b._Sprite_Color(color[0], 0);
    // Only the uppermost piece gets the second layer's treetop and its lighter colour.
    if (b.t.top) return;
    b._String_Add("_Top", 1);
    b._Sprite_Color(color[1], 1);
}

// Neighbours lean in opposite directions, and all change sides at each step.
void Grass(Block__Drawing& b) {
    const auto& color = leaves[place_in(element.grass, b.t.id)];
    b.Sprites__Set(2, "Tile_Grass");
    // Cells alternate like a chessboard: (3, 4) adds up to 7 and is odd, its neighbour (4, 4) is
    // even.
    const bool odd = (b.t.x + b.t.y) % 2;
    // In the rain, odd cells are turned at step 1 and even ones at step 2. Elsewhere, and as an
    // icon, the grass keeps still.
    if (!b.t.icon && Block__Common::Term__Rain__Affect(b.t.x, b.t.y) && odd == (b.Step(step.step_2.time_0_075) == 1)) {
        b.Mirror(0);
        b.Mirror(1);
    }
    // The pair is laid the other way round than for trees: the lighter colour comes first.
    b._Sprite_Color({color[1], color[0]});
}

constexpr Color woods[][2] = {
    // as platforms, then solid
    {P::_brown.b._1_75, P::_brown.b._1}, {P::_brown.a._1_75, P::_brown.a._1}, {P::_grey._60, P::_grey._50},
    {P::_brown.b._4, P::_brown.b._3},    {P::_brown.a._4, P::_brown.a._3_25},
};

void Wood_A(Block__Drawing& b) {
    const bool single = in(element.wood.a.single, b.t.id);
    // Single wood also needs its sides for Directions_Horizontal below; the double one only asks
    // what is above it.
    if (single) b.Check__Omni();
    else b.Check__Top();
    b.Sprites__Set(2, single ? Name("Tile_Wood_A_Single") : Name("Tile_Wood_A_Double"));
    b._Strings_Add(b.t.top ? Word("_Bottom") : Word("_Top"));
    if (single) b.Directions_Horizontal();
    b._Sprite_Color(element.wood.a.single, woods);
    b._Sprite_Color(element.wood.a._double, woods);
}

void Wood_B(Block__Drawing& b) {
    b.Check__Omni();
    b.Sprite__Setup(1, "Tile_Wood_B");
    b._String_Add(b.t.top ? Word("_Bottom") : Word("_Top"));
    b.Directions_Horizontal();
}

void Water_Name(Block__Drawing& b, Name root) {
    b.Sprite__Setup(1, root);
    // Whatever isn't in the blue group is taken for greenblue, so a third colour would need a case
    // of its own.
    b._String_Add(in(element.water.blue_A, b.t.id) ? Word("_Blue_A") : Word("_Greenblue"));
}

float liquid_shade(const Block__Drawing& b) {
    constexpr auto& land = element.land;
    constexpr auto& slides = land.slide.stone;
    // Accepts the same liquid and the plane, sloped and directed land. Of the slides only some
    // count: an id of any material is moved to the same piece of the stone slides, by its
    // remainder, and must then be among the outer pieces of the first kind. Thus one test serves
    // for all materials.
    return Element::Shade(b, 4, [&](int id) {
        if (id == b.t.id || in(land.plane, id) || in(land.slope, id) || in(land.direction, id)) return true;
        return in(land.slide, id) &&
               in(slides._1.outside, first_of(slides) + place_in(land.slide, id) % count_of<Land_Slide_>);
    });
}

// A liquid has no surface where something solid lies on it.
bool covered(const Block__Drawing& b) {
    return Collider_Terms::Term__Collider__Border__Bottom__Solid(Colliders_At(b, 0, 1));
}

void Water(Block__Drawing& b) {
    // The depth in which falls and splashes lie, read from one of them, since water itself lies in
    // another.
    const int falls = _Tile.tiles[element.water.blue_A.waterfall.left].depth;
    b.Check__Vertical();
    b.t.top = b.t.top || covered(b) || Element::Term__Water__Back(b.Cell(0, 1));  // a fall pours into it
    // Comes last because it overrules the tests before it: under a splash the water shows its
    // surface, even if a fall comes down there.
    if (b.Cell(0, 1, falls) == element.water.waterfall.splash) b.t.top = false;
    Water_Name(b, "Tile_Water");
    b.Directions_Vertical();
    b._Sprites_Refresh(b.Step(step.step_8.time_0_5));
    b._Sprite_Color(liquid_shade(b));
}

// Works like Water, but nothing pours into lava, so only more lava or something solid above hides
// its surface.
void Lava(Block__Drawing& b) {
    b.Check__Vertical();
    b.t.top = b.t.top || covered(b);
    b.Sprite__Setup(1, "Tile_Lava");
    b.Directions_Vertical();
    b._Sprites_Refresh(b.Step(step.step_4.time_0_1));
    b._Sprite_Color(liquid_shade(b));
}

// A fall ends where it lands on something or in water. Over the air it seems to go on.
bool falls_on(const Block__Drawing& b) {
    // The order matters: the colliders of the cell below are asked for only once it is known to
    // lie inside the world.
    if (b.t.icon || !mag->tile->Inside__Y(b.t.y - 1) ||
        mag->tile->Term__Collider__Border__Top(mag->tile->colliders(b.t.x, b.t.y - 1)))
        return false;
    const int still = _Tile.tiles[element.water.blue_A.standard].depth;
    if (Element::Term__Water__Back(b.Cell(0, -1, still))) return false;
    // True means that the fall goes on. A front does so whatever else is below, but a side ends
    // above another side, unless that has the same id and Check__Vertical has joined them already.
    return Element::Term__Waterfall__Front(b.t.id) || !Element::Term__Waterfall__Side(b.Cell(0, -1));
}

void Waterfall(Block__Drawing& b) {
    const bool front = Element::Term__Waterfall__Front(b.t.id);
    const bool left = b.t.id == element.water.blue_A.waterfall.left || b.t.id == element.water.greenblue.waterfall.left;
    b.Check__Vertical();
    // Only adds a joint: a fall above the same fall stays joined whatever falls_on says.
    b.t.bottom = b.t.bottom || falls_on(b);
    Water_Name(b, "Tile_Waterfall");
    b._String_Add(front ? Word("_Front") : left ? Word("_Left") : Word("_Right"));
    b.Directions_Vertical();
    b._Sprites_Refresh(b.Step(step.step_8.time_0_025));
    b._Sprite_Color(P::white);
}

void Splash(Block__Drawing& b) {
    b.Sprite__Setup(1, "Tile_Waterfall_Splash");
    // Runs on the eight steps of the fall but holds each of its two pictures for two of them:
    // steps 1 and 2 give 1, 3 and 4 give 2, 5 and 6 give 1 again, 7 and 8 give 2.
    b._Sprites_Refresh((b.Step(step.step_8.time_0_025) - 1) / 2 % 2 + 1);
    b._Sprite_Color(P::white);
}

void Cloud(Block__Drawing& b) {
    b.Check__Ninebox();
    b.Sprite__Setup(1, "Tile_Cloud");
    b.Nineboxs(Symmetry::mirror);
}

void Fire(Block__Drawing& b) {
    constexpr Word sizes[] = {"_Small", "_Middle", "_Large"};
    // Ids run through the sizes of one colour before the next colour begins. With three sizes,
    // number 7 is size 7 % 3 = 1, the middle one, in colour 7 / 3 = 2.
    const int number = place_in(element.fire, b.t.id), now = b.Step(step.step_2.time_0_075);
    b.Sprite__Setup(2, "Tile_Fire");
    b._Strings_Add(sizes[number % count_of<Fire_>]);
    b.Sprites__Set__Depth();
    b._Sprites_Refresh(now);
    // The colours change with the step as well, so they get the same one as the picture.
    Element::Fire__Color(b, now, number / count_of<Fire_>, 0);
}

constexpr Color moons[][2] = {{P::_grey._30, P::white},
                              {P::_orange.b._2, P::_yellow._2},
                              {P::_red._3, P::_orange.a._2_75},
                              {P::_blue.b._3, P::_blue.b._1_75}};
constexpr Paint paints[] = {{.of = element.moon, .name = "Tile_Moon_Full", .layers = 2, .tints = {moons}}};

constexpr auto& fire = element.fire;
// The splash isn't part of these two groups and has its own rule, without a sound.
constexpr Kinds falls{element.water.blue_A.waterfall, element.water.greenblue.waterfall};

// The light of a fire is put together from three kinds of row: the first says when it shines, the
// rows with every give size and position by the flame's size in all colours, and the rest give the
// colour. A large red fire thus has size 48 from one row and Glow::red from another.
constexpr Rule table[] = {
    {element.tree, {.draw = Tree, .icon = Tree, .ground = Ground::leaf}},
    {element.wood.a, painter(Wood_A)},
    {element.wood.b, {.draw = Wood_B}},
    {element.grass, {.draw = Grass, .icon = Grass, .rain = step.step_2.time_0_075}},
    {{element.water.blue_A.standard, element.water.greenblue.standard},
     {.draw = Water, .moves = {move(step.step_8.time_0_5)}}},
    {falls, {.draw = Waterfall, .moves = {move(step.step_8.time_0_025)}, .sound = dry(noise.waterfall)}},
    {element.water.waterfall.splash, {.draw = Splash, .moves = {move(step.step_8.time_0_025)}}},
    {element.lava, {.draw = Lava, .moves = {move(step.step_4.time_0_1)}, .sound = dry(noise.fire_Burn)}},
    {element.cloud, {.draw = Cloud}},
    {fire,
     {.draw = Fire,
      .icon = Fire,
      .moves = {move(step.step_2.time_0_075)},
      .sound = sound(noise.fire_Burn),
      .light = {.when = Item::dark}}},
    {every(fire, fire.yellow, fire.yellow.small), {.light = {.size = 24, .at = {8, -12.5f}}}},
    {every(fire, fire.yellow, fire.yellow.middle), {.light = {.size = 32, .at = {8, -11.5f}}}},
    {every(fire, fire.yellow, fire.yellow.large), {.light = {.size = 48, .at = {8, -8}}}},
    {fire.yellow, {.light = {.color = Glow::yellow}}},
    {fire.red, {.light = {.color = Glow::red}}},
    {fire.green, {.light = {.color = Glow::green}}},
    {fire.blue, {.light = {.color = Glow::blue}}},
    {fire.purple, {.light = {.color = Glow::purple}}},
    {fire.white, {.light = {.color = Glow::white}}},
    {{element.sun, element.moon},
     {.light = {.when = Item::always, .size = 64, .astronomical = true, .back = true, .at = {16, -16}}}},
    {{element.sun, element.moon.white}, {.light = {.color = Glow::white}}},
    {element.moon.yellow, {.light = {.color = Glow::yellow}}},
    {element.moon.red, {.light = {.color = Glow::red}}},
    {element.moon.blue, {.light = {.color = Glow::blue_B}}},
};

}

// Start is the layer that takes the back colour, and the front colour follows in the next. A block
// with layers of its own below the flame can pass their number here.
void Element::Fire__Color(Block__Drawing& b, int Step, int Color_Id, int Start) {
    const auto [back, front] = colors::flame_at(Color_Id, Step);
    b._Sprite_Color({back, front}, Start);
}

Theme Nature_Element() { return {table, paints}; }
