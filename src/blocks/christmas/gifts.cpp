/*
 * Draws gift boxes, socks, nutcracker dolls and plates of gingerbread, each with its own painter,
 * and the table at the end ties them to their ids. Shown and hidden ids of a kind share a painter,
 * which works from the place in the group or from the id itself. Only the dolls move: they have a
 * second rule whose step must agree with the one their painter reads.
 */
#include "blocks/christmas/gift_box.h"
#include "blocks/combine.h"
#include "blocks/rule.h"
#include "character/dressing/colors/gift_box.h"

// What one is given: boxes, socks, gingerbread and nutcrackers.
namespace {

using namespace rules;
constexpr auto& shown = id.christmas;
constexpr auto& hidden = id.christmas.hide;

// Gift_Box::of splits the id; its size indexes the words below, so they must keep the order of
// Gift_Box::Size. The ribbon's colours are looked up with the paper as well, so the same ribbon
// number may look different on another paper.
void Box(Block__Drawing& b) {
    constexpr Word sizes[] = {"_Handheld", "_S", "_M", "_L"};
    const Gift_Box box = Gift_Box::of(b.t.id);
    const auto paper = colors::gift_box[box.paper], ribbon = colors::gift_ribbon(box.paper, box.ribbon);
    b.Sprites__Set(4, Name("Tile_Gift_Box") + sizes[box.size]);
    b._Sprite_Color({paper[0], paper[1], ribbon[0], ribbon[1]});
}

// One fewer than the kinds in Sock_, because 0 stands for no gift and takes no colour. Stripes and
// gifts share the list.
constexpr Color sock_Colors[count_of<Sock_> - 1] = {
    P::red,        P::_orange.a._3, P::_orange.b._3, P::_green.a._3, P::_green.b._3, P::_greenblue._2, P::_blue.a._2,
    P::_blue.b._2, P::_purple.b._2, P::_pink.a._1,   P::_brown.b._2, P::_grey._50,   P::_grey._80};

// Stripes and gift are optional sprites over the sock. Row 3 with gift 5 has stripes 2, so three
// sprites: the sock, a middle in sock_Colors[1] and a front in sock_Colors[4]. Row 1 is the second
// sock without stripes.
void Sock(Block__Drawing& b) {
    const auto [row, gift] = digits<count_of<Sock_>>(place_in(shown.sock, hidden.sock, b.t.id));
    const int stripes = std::max(row - 1, 0);  // the first row is the red sock, which has none
    b.Sprite__Setup(1 + (stripes > 0) + (gift > 0), Name("Tile_Christmas_Sock") + (row ? 2 : 1));
    b._String_Add("_Back");
    if (stripes) {
        b._String_Add("_Middle", 1);
        b._Sprite_Color(sock_Colors[stripes - 1], 1);
    }
    if (gift) {
        // The gift is always the last sprite, at index 1 or 2 depending on the stripes.
        b._String_Add("_Front", b.t.number - 1);
        b._Sprite_Color(sock_Colors[gift - 1], b.t.number - 1);
    }
}

// clang-format off
constexpr Color red[] = {P::_red._3_75, P::_red._3, P::_red._2},
                blue[] = {P::_blue.b._3_75, P::_blue.b._3, P::_blue.b._2},
                green[] = {P::_green.b._4_25, P::_green.b._3_5, P::_green.b._2_5},
                lime[] = {P::_green.a._3_75, P::_green.a._3, P::_green.a._2},
                wood[] = {P::_brown.b._3, P::_brown.b._2, P::_brown.b._1};
// In the order of the doll ids. A stand's three colours go to sprites 0 to 2, and the figure in
// sprite 3 gets no tint.
constexpr struct { Word figure; const Color (&stand)[3]; } dolls[] = {
    {"_Big_Black_Hat_Red", red}, {"_Big_Black_Hat_Blu", blue}, {"_Big_Black_Hat_Grn", green},
    {"_Big_Black_Hat_Red_Blu", wood},
    {"_King_Standard_Red", red}, {"_King_Sword_Red", red},
    {"_King_Standard_Blu", blue}, {"_King_Sword_Blu", blue},
    {"_King_Standard_Grn", green}, {"_King_Sword_Grn", green},
    {"_King_Standard_Blu_Red", wood}, {"_King_Sword_Blu_Red", wood},
    {"_Soldier_Standard_Red", red}, {"_Soldier_Standard_Blu", blue}, {"_Soldier_Standard_Grn", green},
    {"_Soldier_Standard_Red_Grn", wood}, {"_Soldier_Standard_Blu_Red", wood}, {"_Soldier_Standard_Grn_Red", wood},
    {"_Soldier_Drum_Red", red}, {"_Soldier_Drum_Blu", blue}, {"_Soldier_Drum_Grn", green},
    {"_Soldier_Trumpet_Red", red}, {"_Soldier_Trumpet_Blu", blue}, {"_Soldier_Trumpet_Grn", green},
    {"_Soldier_Saxphone_Red", red}, {"_Soldier_Saxphone_Blu", blue}, {"_Soldier_Saxphone_Grn", green},
    {"_Miner_Org", lime},
};
static_assert(std::size(dolls) == count_of<decltype(shown.nutcracker_Doll)>);
// clang-format on

void Nutcracker(Block__Drawing& b) {
    // One cycle of eight steps: the figure goes out through 2 and 3 and back to 1, then the other
    // way through 4 and 5, and the stand changes with it. At now = 2 the stand is in phase 2 and
    // the figure in frame 3.
    constexpr int phases[] = {1, 2, 2, 2, 1, 3, 3, 3}, frames[] = {1, 2, 3, 2, 1, 4, 5, 4};
    // Steps count from 1 and the arrays from 0. A doll that is switched off rests at entry 0,
    // where both arrays hold 1.
    const int now = b.State(1) ? b.Step(step.step_8.time_0_15) - 1 : 0;
    const auto& doll = dolls[place_in(shown.nutcracker_Doll, b.t.id)];
    const Name root = "Tile_Nutcracker_Doll";
    b.Sprite__Setup(4, root + "_Stand_3");
    b._Set_Sprite_Name(root + "_Stand_2" + phases[now], 1);
    b._Set_Sprite_Name(root + "_Stand_1" + phases[now], 2);
    b._Set_Sprite_Name(root + doll.figure + frames[now], 3);
    b._Sprite_Color(doll.stand);
}

constexpr auto& men = hidden.gingerbread_Man;
void Gingerbread(Block__Drawing& b) {
    const int kind = b.t.id;
    // Only hidden ids are compared, so the shown plural ones match neither plate and fall through
    // to plate colour 2, with the plural food.
    const bool brown = kind == men._single.plate.brown_B || kind == men._plural.plate.brown_B;
    const bool white = kind == men._single.plate.white || kind == men._plural.plate.white;
    const Word food = in(men._single, kind) ? Word("Tile_Gingerbread_Man_Single") : Word("Tile_Gingerbread_Man_Plural");
    Block__Combine::Dish(b, food, "_14", Block__Combine::plate_Colors[white ? 0 : brown ? 1 : 2]);
}

constexpr Rule table[] = {
    {{shown.gift_Box, hidden.gift_Box}, painter(Box)},
    {{shown.sock, hidden.sock}, painter(Sock)},
    {shown.nutcracker_Doll, painter(Nutcracker)},
    {shown.nutcracker_Doll, {.moves = {move(step.step_8.time_0_15, 1, 1)}}},
    {{shown.gingerbread_Man._plural, men._single, men._plural}, painter(Gingerbread)},
};

}  // namespace

Theme Christmas_Gifts() { return {table}; }
