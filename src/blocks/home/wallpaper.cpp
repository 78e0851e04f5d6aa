/*
 * Builds wallpapers from two stacked sprites tinted with a pair of shades. The paint rows share
 * one table of pairs and one back picture, and differ in the word for the pattern and in an
 * optional last step. That step works on sprites already laid and tinted, and swaps, turns or
 * mirrors them, so that one pattern picture serves several tiles.
 */
#include "blocks/rule.h"

// Wallpaper: a plain back and a pattern, in two near shades of a colour.
namespace {

using namespace rules;
constexpr auto& paper = id.home.wallpaper;

// clang-format off
constexpr Color pairs[][2] = {
    {P::_red._1, P::_red._0_75}, {P::_red._2, P::_red._1_75}, {P::_red._3, P::_red._2_75},
    {P::_orange.a._1_25, P::_orange.a._1}, {P::_orange.a._2_25, P::_orange.a._2}, {P::_orange.a._3_25, P::_orange.a._3},
    {P::_orange.b._1_5, P::_orange.b._1}, {P::_orange.b._2_5, P::_orange.b._2}, {P::_orange.b._3_5, P::_orange.b._3_25},
    {P::_yellow._1_5, P::_yellow._0_5}, {P::_yellow._2_75, P::_yellow._2}, {P::_yellow._3_5, P::_yellow._3_25},
    {P::_green.a._1, P::_green.a._0_5}, {P::_green.a._2, P::_green.a._1_75}, {P::_green.a._3, P::_green.a._2_75},
    {P::_green.b._1, P::_green.b._0_75}, {P::_green.b._2_25, P::_green.b._2}, {P::_green.b._3_5, P::_green.b._3_25},
    {P::_greenblue._0_5, P::_greenblue._0_25}, {P::_greenblue._1_5, P::_greenblue._1_25},
    {P::_greenblue._2_75, P::_greenblue._2_25},
    {P::_blue.a._0_5, P::_blue.a._0_25}, {P::_blue.a._1_5, P::_blue.a._1_25}, {P::_blue.a._3, P::_blue.a._2_5},
    {P::_blue.b._0_25, P::_blue.b._0}, {P::_blue.b._1_75, P::_blue.b._1_5}, {P::_blue.b._3, P::_blue.b._2_75},
    {P::_purple.a._0_25, P::_purple.a._0}, {P::_purple.a._1_25, P::_purple.a._1}, {P::_purple.a._2_25, P::_purple.a._2},
    {P::_purple.b._0_25, P::_purple.b._0}, {P::_purple.b._1_5, P::_purple.b._1_25},
    {P::_purple.b._2_5, P::_purple.b._2_25},
    {P::_pink.a._0_25, P::_pink.a._0}, {P::_pink.a._1_25, P::_pink.a._1}, {P::_pink.a._2_25, P::_pink.a._2},
    {P::_pink.b._0_25, P::_pink.b._0}, {P::_pink.b._1_5, P::_pink.b._1_25}, {P::_pink.b._2_5, P::_pink.b._2_25},
    {P::_brown.a._0_5, P::_brown.a._0_25}, {P::_brown.a._1_75, P::_brown.a._1_5}, {P::_brown.a._3, P::_brown.a._2_75},
    {P::_brown.b._0_25, P::_brown.b._0}, {P::_brown.b._2, P::_brown.b._1_75}, {P::_brown.b._3_25, P::_brown.b._2_75},
    {P::_grey._5, P::white},
    {P::_grey._35, P::_grey._30}, {P::_grey._55, P::_grey._50}, {P::_grey._75, P::_grey._70},
    {P::_grey._90, P::_grey._85},
};
// clang-format on
constexpr int colors = count_of<Wallpaper_>;
// There are 50 pairs, in the order of the colours in Wallpaper_. The check holds the count but not
// the order.
static_assert(std::size(pairs) == colors);

// The tints give the first shade to the back and the second to the pattern; here it is the other
// way round. This has to follow the tinting, which would otherwise overwrite the swap.
void Rhombus(Block__Drawing& b) { std::swap(b.t.sprites[0].color, b.t.sprites[1].color); }

void Half(Block__Drawing& b) {
    if (in(paper.horizontal, b.t.id)) b.t.sprites[1].angle = 90;
    if (in(paper.horizontal.a, b.t.id) || in(paper.vertical.b, b.t.id)) b.t.sprites[1].scale.x = -1;
}

void Triangle(Block__Drawing& b) {
    // Colour runs fastest, then mirrored, then flipped. Place 120 is 1 * 100 + 0 * 50 + 20:
    // flipped, not mirrored, colour 20. The colour is split off only to reach the other two, as
    // the tints see to it.
    const auto [flipped, mirrored, color] = digits<2, colors>(place_in(paper.triangle, b.t.id));
    b.t.sprites[1].scale = {mirrored ? -1.f : 1.f, flipped ? -1.f : 1.f};
}

// The back must stay the first layer, because the last steps take sprite 1 for the pattern.
// Without `then` the tile stays as laid and tinted, as the square pattern does.
constexpr Paint pattern(Kinds of, Word word, Painter then = nullptr) {
    return {.of = of, .name = "Tile_Wallpaper", .layers = {"_Back", word}, .tints = {pairs}, .then = then};
}

constexpr Paint paints[] = {
    pattern(paper.rhombus, "_Rhombus", Rhombus),
    pattern(paper.square_Four, "_Square_Four"),
    pattern({paper.horizontal, paper.vertical}, "_Half", Half),
    pattern(paper.triangle, "_Triangle", Triangle),
};

}  // namespace

Theme Home_Wallpaper() { return {.paints = paints}; }
