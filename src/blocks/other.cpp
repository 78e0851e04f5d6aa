/*
 * Gives festive tiles, Japanese decorations and a few others their movement, light and ground
 * through one constant table, with no drawing code. A row pairs a set of kinds with an Item in
 * which a few fields are filled. What belongs to one tile may be spread over several rows: one
 * says when it shines, another the size and position, a third the colour. The helpers before the
 * table build sets of kinds at compile time, and Other hands the table over as a Theme.
 */
#include "blocks/rule.h"

// Feasts, Japan, and all the rest.
namespace {

using namespace rules;
constexpr auto& pumpkin = id.halloween.pumpkin_Lantern;
constexpr auto& pumpkin_Left = id.halloween.hide.pumpkin_Lantern.left;
// lights is called for the sizes of both tree and gifts, so the two groups must keep the same
// member names, such as green_A, ribbon.light and ice.light.
constexpr auto& tree = id.christmas.christmas_Tree;
constexpr auto& gifts = id.christmas.hide.christmas_Tree;
constexpr auto& frieze = id.christmas.fireplace_Decoration;
constexpr auto& frame = id.japanese.frame;
constexpr auto& torii = frame.torii;
constexpr auto& things = id.japanese._object;
constexpr auto& candle = things.candle;
// The model for the other candles: a part is named in it, and every carries that part over to the
// rest of candle. The blue in one.s.blue is thus a choice apart from the red in candle.red.
constexpr auto& one = candle.red;
constexpr auto& lantern = things.lantern.standard;

constexpr Item blinks{.moves = {move(step.step_2.time_1, 2, 2), move(step.step_2.time_0_5, 3, 3)}};
template <class Tree>
constexpr Kinds lights(const Tree& all) {  // the trees with lights on their ribbons, or on their ice
    // The ribbon's light is named in green_A and carried on up to green_B. Ice has its light
    // directly under itself, so that pattern can't reach it and it is added by name.
    return {every(from(all.green_A, all.green_B), all.green_A, all.green_A.ribbon.light), all.ice.light};
}
constexpr Kinds flames(const auto& sss, const auto& ss, const auto& s, const auto& m, const auto& l) {
    // Callers pass five arguments because they name different depths: one.s for a whole size,
    // one.s.red for a single colour in it.
    return {every(candle, one, sss), every(candle, one, ss), every(candle, one, s), every(candle, one, m),
            every(candle, one, l)};
}

// Rows that share a kind fill different fields, so they complement each other. A candle under
// one.s.yellow has its moves and its dark setting from the first flames row, size 16 at {8, -9}
// from the row of one.s, and its yellow from the row of the yellow ones. A new size or colour
// therefore has to be entered in more than one place.
constexpr Rule table[] = {
    {id.easter.egg, {.moves = {move(step.step_2.time_0_1, 1, 1)}}},

    {{pumpkin, pumpkin_Left}, {.light = {.when = Item::dark_On, .color = Glow::yellow}}},
    {{pumpkin.handheld, pumpkin_Left.handheld}, {.light = {.size = 16, .at = {8, -13.5f}}}},
    {{pumpkin.small, pumpkin_Left.small}, {.light = {.size = 20, .at = {8, -12.5f}}}},
    {{pumpkin.middle, pumpkin_Left.middle}, {.light = {.size = 24, .at = {8, -12}}}},
    {{pumpkin.large, pumpkin_Left.large}, {.light = {.size = 32, .at = {8, -11}}}},

    {{from(tree.s.green_A, tree.s.ice), gifts.s},
     {.light = {.when = Item::dark, .size = 16, .at = {8, -1.5f}, .color = Glow::yellow}}},
    {{from(tree.m.green_A, tree.m.ice), gifts.m},
     {.light = {.when = Item::dark, .size = 16, .at = {8, -4.5f}, .color = Glow::yellow}}},
    {lights(tree.s), blinks},
    {lights(tree.m), blinks},
    {lights(gifts.s), blinks},
    {lights(gifts.m), blinks},
    {{every(from(frieze.grnA, frieze.grnB4), frieze.grnA, frieze.grnA.red._dot),
      every(from(frieze.grnA, frieze.grnB4), frieze.grnA, frieze.grnA.red._flower),
      every(from(frieze.grnA, frieze.grnB4), frieze.grnA, frieze.grnA.yew._dot),
      every(from(frieze.grnA, frieze.grnB4), frieze.grnA, frieze.grnA.yew._flower)},
     blinks},
    {id.christmas.nutcracker_Doll, {.moves = {move(step.step_8.time_0_15, 1, 1)}}},

    {{frame.brick_Base, frame.roof.tile.standard, torii.standard.foot__Black, torii.standard.foot__Grey,
      torii.standard.foot__Brown_A, torii.standard.foot__Brown_B, torii.heian_Shrine.foot},
     {.ground = Ground::stone}},
    {{frame.roof.bamboo, frame.bridge.road}, {.ground = Ground::plank}},
    {frame.jinja.stone_Light,
     {.moves = {move(step.step_2.time_0_075, 1, 1)}, .light = {.when = Item::dark_On, .size = 32, .at = {8, -9}}}},
    {frame.jinja.stone_Light.grey.orange, {.light = {.color = Glow::yellow}}},
    {frame.jinja.stone_Light.grey.blue, {.light = {.color = Glow::blue}}},
    {frame.jinja.hemp_Scatter, {.moves = {move(step.hemp_Scatter, 1, 1)}}},

    {flames(one.sss, one.ss, one.s, one.m, one.l),
     {.moves = {move(step.step_2.time_0_075)}, .light = {.when = Item::dark}}},
    {every(candle, one, one.sss), {.light = {.size = 16, .at = {8, -13}}}},
    {every(candle, one, one.ss), {.light = {.size = 16, .at = {8, -11}}}},
    {every(candle, one, one.s), {.light = {.size = 16, .at = {8, -9}}}},
    {every(candle, one, one.m), {.light = {.size = 20, .at = {8, -7}}}},
    {every(candle, one, one.l), {.light = {.size = 20, .at = {8, -2}}}},
    {flames(one.sss.yellow, one.ss.yellow, one.s.yellow, one.m.yellow, one.l.yellow),
     {.light = {.color = Glow::yellow}}},
    {flames(one.sss.red, one.ss.red, one.s.red, one.m.red, one.l.red), {.light = {.color = Glow::red}}},
    {flames(one.sss.green, one.ss.green, one.s.green, one.m.green, one.l.green), {.light = {.color = Glow::green}}},
    {flames(one.sss.blue, one.ss.blue, one.s.blue, one.m.blue, one.l.blue), {.light = {.color = Glow::blue}}},
    {flames(one.sss.purple, one.ss.purple, one.s.purple, one.m.purple, one.l.purple),
     {.light = {.color = Glow::purple}}},
    {flames(one.sss.white, one.ss.white, one.s.white, one.m.white, one.l.white), {.light = {.color = Glow::white}}},
    {{things.flag_Carp, things.hide.flag_Carp}, {.moves = {move(step.step_4.time_0_15)}}},
    {from(things.maneki_Neko.white, things.maneki_Neko.black), {.moves = {move(step.step_6.time_0_2, 1)}}},
    {lantern,
     {.moves = {move(step.step_20.time_0_1, 1)}, .light = {.when = Item::dark_Lit, .size = 24, .at = {8, -8}}}},
    {lantern.red, {.light = {.color = Glow::red}}},
    {lantern.ornage_A, {.light = {.color = Glow::orange_A}}},
    {{lantern.ornage_B, lantern.red__White, lantern.white__Red}, {.light = {.color = Glow::yellow}}},
    {lantern.green_A, {.light = {.color = Glow::green}}},
    {lantern.blue_B, {.light = {.color = Glow::blue}}},
    {lantern.purple_B, {.light = {.color = Glow::purple}}},
    {lantern.pink, {.light = {.color = Glow::pink}}},
    {lantern.white, {.light = {.color = Glow::white}}},

    {id.digital.disc, {.moves = {move(step.step_4.time_0_05, 1, 1)}}},
    {id.other.sand_Clock, {.moves = {move(step.step_3.time_0_1)}}},
    {{id.other.barber_Roller, id.other.hide.barber_Roller}, {.moves = {move(step.step_16.time_0_025, 1)}}},
    {id.special.portal_Door, {.moves = {move(step.step_3.time_0_1)}}},
};

}

// The table has static storage, so it outlives the Theme made from it.
Theme Other() { return {table}; }
