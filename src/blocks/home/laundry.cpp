/*
 * Draws laundry poles, the lines between them and what hangs there. Hangers and quilts share cells
 * with the lines but lie in another layer, so they look into the lines' layer to learn whether
 * they hang. Poles and quilts have painters of their own because their number of layers depends on
 * a line being there. The rest comes from paints, where hung sets up a garment and Hanger finishes
 * it.
 */
#include "blocks/home/laundry.h"

#include "blocks/rule.h"
#include "core/manager.h"
#include "progress/explore_manager.h"

// Poles, the line between them, and what hangs in the line's cells.
namespace {

using namespace rules;
constexpr auto& pole = Laundry::pole;
constexpr auto& line = Laundry::line;
constexpr auto& hanger = id.home.garden.coat_Hanger.hanger.brown_B;

// clang-format off
constexpr Color poles[] = {P::_brown.b._2, P::_grey._50}, lines[] = {P::_brown.b._1, P::_grey._30};
// The white at place 4 is its tint, so that no colour is laid over that picture. Without it all
// the colours after it would shift.
constexpr Color shirts[] = {                          // the yellow one has a picture of its own
    P::white, P::red, P::_orange.a._3, P::_orange.b._3, P::white, P::_green.a._3, P::_green.b._3, P::_greenblue._2,
    P::_blue.a._2, P::_blue.b._3, P::_purple.b._2, P::_pink.b._1, P::_brown.a._2, P::_brown.b._2, P::_grey._85,
    P::_grey._50,
};
constexpr Color trousers[] = {
    P::_blue.b._2, P::_blue.b._3, P::_brown.a._2, P::_brown.b._2, P::_grey._85, P::_grey._50, P::white,
};
constexpr Color shorts[] = {
    P::red, P::_orange.b._3, P::_green.b._3, P::_blue.b._3, P::_pink.b._1, P::_brown.b._2, P::_grey._85, P::_grey._50,
    P::white,
};
constexpr Color dresses[] = {P::red, P::_green.a._3, P::_blue.a._1, P::_pink.b._1, P::white};
constexpr Color overalls[] = {P::_orange.b._3, P::red, P::_blue.b._3, P::_green.b._3, P::_pink.b._1, P::_brown.b._3};
// Panties, bras and towels share this list, so it has to fit the order of all three.
constexpr Color pastels[] = {P::white, P::_yellow._1, P::_green.a._1, P::_blue.a._1, P::_pink.b._1};
// clang-format on

void Pole(Block__Drawing& b) {
    // Two different lines at left and right give 0, and the pole is then drawn without a line.
    const int color = Laundry::pole_color(b.t.id), tied = Laundry::tied(b.Id_(-1, 0), b.Id_(1, 0));
    b.Check__Vertical([color](int other) { return Laundry::pole_color(other) == color; });
    b.Check__Horizontal([](int other) { return in(line, other); });
    // _Furcal is for the top end only: a forked pole that goes on above takes _Rope for its line.
    const Word knot = in(pole.furcal, b.t.id) && !b.t.top ? Word("_Furcal") : Word("_Rope");

    b.Sprite__Setup(tied ? 2 : 1, Name("Tile_Coat_Hanger_Pole") + Direction_Vertical(b.t.top, b.t.bottom));
    if (!b.t.top) b._String_Add(knot);
    b._Sprite_Color(poles[color]);
    if (!tied) return;
    b._Set_Sprite_Name(Name("Tile_Coat_Hanger_Line") + Direction_Horizontal(b.t.left, b.t.right) + knot, 1);
    b._Sprite_Color(lines[place_in(line, tied)], 1);
}

// What shares its cell in the lines' layer. Nothing, for an icon.
int behind_it(const Block__Drawing& b) { return b.Cell(0, 0, _Tile.tiles[line.brown_B].depth); }

void Hanger(Block__Drawing& b) {
    // An icon finds no line, so it is drawn as _Single and does not reach the explore goal below.
    const bool hangs = in(line, behind_it(b));
    b._String_Add(hangs ? Word("_Joint") : Word("_Single"));
    b._Sprite_Color(P::_brown.b._2);
    // All layers move by the same half, or the garment would slip off its hanger.
    for (int i = 0; i < b.t.number; ++i) b.Move({0.5f, 0}, i);
    if (hangs) mag->explore->Reach(_Explore._id.tile.home.coat_Hanger.build);
}

void Shirt(Block__Drawing& b) {
    if (b.t.id == hanger.shirt.yellow) b._String_Add("_Yellow", 1);
    Hanger(b);
}

void Socks(Block__Drawing& b) {
    constexpr Word stripes[] = {"_White_Grey_Light", "_White_Red", "_White_Green_B", "_White_Blue_B"};
    b._String_Add(stripes[b.t.place], 1);
    Hanger(b);
}

void Quilt(Block__Drawing& b) {
    const int behind = behind_it(b);
    b.Sprite__Setup(in(line, behind) ? 2 : 1, "Tile_Coat_Hanger_Quilt");
    if (!in(line, behind)) return;
    b._String_Add("_Line", 1);
    b._Sprite_Color(lines[place_in(line, behind)], 1);
}

// Layer 0 is the hanger, which Hanger colours, so a garment's tints start at layer 1. A function
// passed as then replaces Hanger and has to call it itself, as Shirt and Socks do.
constexpr Paint hung(Kinds kinds, Paint::Layers layers, Paint::Tints tints = {}, Painter then = Hanger) {
    tints.at = 1;
    return {.of = kinds, .name = "Tile_Coat_Hanger", .layers = layers, .tints = {tints}, .then = then};
}

constexpr Paint paints[] = {
    {.of = line, .name = "Tile_Coat_Hanger_Line_Single", .tints = {lines}},
    hung(hanger.empty, {"_Hanger_Full"}),
    hung(hanger.shirt, {"_Hanger_Top", "_Shirt"}, shirts, Shirt),
    hung(hanger.trousers, {"_Hanger_Full", "_Trousers"}, trousers),
    hung(hanger.shorts, {"_Hanger_Full", "_Shorts"}, shorts),
    hung(hanger.dress, {"_Hanger_Full", "_Dress"}, dresses),
    hung(hanger.overalls, {"_Hanger_Full", "_Overalls"}, overalls),
    hung(hanger.waistcoat, {"_Hanger_Full", "_Waistcoat"}),
    hung(hanger.panties, {"_Hanger_Peg", "_Panties"}, pastels),
    hung(hanger.bra, {"_Hanger_Peg", "_Bra"}, pastels),
    hung(hanger.socks, {"_Hanger_Full", "_Socks"}, {}, Socks),
    hung(hanger.towel, {"_Hanger_Full", "_Towel"}, pastels),
};

constexpr Rule table[] = {
    {pole, painter(Pole)},
    {id.home.garden.coat_Hanger.hanger.quilt, painter(Quilt)},
};

}  // namespace

Theme Home_Laundry() { return {table, paints}; }
