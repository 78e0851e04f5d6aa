/*
 * Draws discs with a painter of their own and floppy disks from a table of paints. A disc's
 * picture follows its state and the shared animation clock; floppy disks take a sleeve colour by
 * their place in the group.
 */
#include "blocks/rule.h"

// Discs that spin, and floppy disks.
namespace {

using namespace rules;
constexpr auto& disc = id.digital.disc;
constexpr auto& floppy = id.digital.flappy_Disk;

// clang-format off
constexpr Color small_Sleeves[] = {
    P::_grey._95, P::_red._2_5, P::_orange.b._3, P::_green.b._3_75, P::_blue.b._2_75, P::_purple.a._2, P::_pink.a._1_75,
    P::_brown.b._3,
};
constexpr Color large_Sleeves[] = {
    P::_grey._95, P::_red._2_75, P::_orange.b._2_75, P::_green.b._3_5, P::_blue.b._2_75, P::_purple.a._1_75,
    P::_pink.a._1_75, P::_brown.b._2_75,
};
// clang-format on

// Two pictures, turned and mirrored, make four steps of its sheen.
void Disc(Block__Drawing& b) {
    constexpr Word colors[] = {"_White", "_Yellow", "_Green", "_Blue", "_Red", "_Pink", "_Purple", "_Brown", "_Black"};
    static_assert(std::size(colors) == count_of<decltype(id.digital.disc)>);
    // A disc at rest is 0, a spinning one runs from 1 to 4. The pictures are then 2, 1 turned, 2
    // mirrored and 1 as it is, so step 4 looks like rest.
    const int now = b.State(1) ? b.Step(step.step_4.time_0_05) : 0;
    b.Sprites__Set(1, Name("Tile_Disc") + colors[place_in(disc, b.t.id)], now % 2 + 1);
    if (now == 2) b.t.sprites[0].angle = 90;
    if (now == 3) b.Mirror(0);
}

// Tints sprite 2, the "_Disk" layer.
void Bare_Disk(Block__Drawing& b) { b._Sprite_Color(b.t.id == floppy.inch_525.black ? P::_grey._85 : P::_grey._95, 2); }

// clang-format off
constexpr Paint paints[] = {
    {.of = floppy.inch_35, .name = "Tile_Flappy_Disk_35", .layers = {"_Back", "_Front", "_Disk"},
     .tints = {small_Sleeves}, .frames = {.states = 2, .first = 2}},
    {.of = floppy.inch_525, .name = "Tile_Flappy_Disk_525", .layers = {"_Back", "_Label", "_Disk"},
     .tints = {large_Sleeves}, .then = Bare_Disk},
};
// clang-format on

constexpr Rule table[] = {
    {disc, {.draw = Disc, .icon = Disc, .moves = {move(step.step_4.time_0_05, 1)}}},
};

}  // namespace

Theme Digital() { return {table, paints}; }
