/*
 * Draws toys and table games from rows of `paints` alone, with no rules. A row names the picture,
 * its layers and its colours; `Rock` and `Peep` serve as a row's `then`, one tilting the pieces,
 * the other choosing a picture by state.
 */
#include "blocks/rule.h"
#include "character/dressing/colors/whistle.h"

// Toys and table games.
namespace {

using namespace rules;
constexpr auto& toy = id.shop.toy;
constexpr auto& game = id.shop.table_Game;

constexpr Color horses[][2] = {
    {P::skin, P::_brown.b._1_25},             // brnB._0
    {P::_brown.b._1, P::_brown.b._2_25},      // brnB._1
    {P::_brown.b._2, P::_brown.b._3_25},      // brnB._2
    {P::_brown.b._3, P::_brown.b._4_25},      // brnB._3
    {P::_red._1_75, P::_red._2_25},           // red
    {P::_orange.b._2_5, P::_orange.b._3_25},  // orgB
    {P::_yellow._1_75, P::_orange.b._1_5},    // yew
    {P::_green.a._1, P::_green.a._3},         // grnA
    {P::_blue.a._1, P::_blue.a._2_25},        // bluA
    {P::_purple.b._1, P::_purple.b._1_75},    // ppl
    {P::_pink.a._1, P::_pink.a._1_75},        // pnk
    {P::white, P::_grey._30},                 // wht
};
constexpr Color mouthpiece[] = {P::_grey._15};
static_assert(std::size(horses) == count_of<Rocking_Horse_>);

void Rock(Block__Drawing& b) {
    constexpr int leans[] = {0, 1, 2, 3, 4, 4, 3, 2, 1, 0, -1, -2, -3, -4, -4, -3, -2, -1};  // forward, by step
    const int now = b.State_Step();
    // A step outside the 18 leans, such as -1, leaves the horse upright.
    if (now < 0 || now >= std::ssize(leans)) return;
    // The hidden horse takes the opposite sign, so at the same step the two lean in mirrored ways.
    const float right = static_cast<float>(in(toy.rocking_Horse, b.t.id) ? leans[now] : -leans[now]);
    for (auto& piece : b.from(0)) {
        // At a lean of 4 every piece shifts by {3, 1} and turns to -20; at -4 it shifts by {-3, 1}
        // and turns to 20. Taking the larger of `right` and `-right` keeps the second shift from
        // going negative.
        piece.at += Vec2{0.75f * right, 0.25f * std::max(right, -right)};
        piece.angle = -5 * right;
    }
}

// Somebody lives in the box. In menus they look out.
void Peep(Block__Drawing& b) { b._Sprite_Refresh(b.State(1, 1) + 1); }

constexpr Paint paints[] = {
    {.of = {toy.rocking_Horse, toy.hide.rocking_Horse},
     .name = "Tile_Rocking_Horse",
     .layers = 2,
     .tints = {{horses}},
     .then = Rock},
    {.of = {toy.whistle, toy.hide.whistle},
     .name = "Tile_Whistle",
     .layers = 2,
     .tints = {{mouthpiece}, {colors::whistle, 1}}},
    {.of = game.useless_Box, .name = "Tile_Useless_Box_Dont_Wake_Me_Squirrel", .then = Peep},
    {.of = game.animal_Coin_Box.cat, .name = "Tile_Animal_Coin_Box_Cat", .then = Peep},
    {.of = game.animal_Coin_Box.panda, .name = "Tile_Animal_Coin_Box_Panda", .then = Peep},
};

}  // namespace

Theme Shop() { return {.paints = paints}; }
