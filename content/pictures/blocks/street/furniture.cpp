/*
 * Things that stand along a street, mostly finished character art in one table. The postboxes and
 * the traffic cone come in a list of paints, the booth, hydrant and bin are split into layers to
 * be coloured apart, and the railing is made to join its neighbours in a row. The warning boards
 * are put together in pop_out instead, which sets one of two running children on a shared post and
 * shifts the child by a step read from the tile's name.
 */
#include "content/pictures/blocks/drawing.h"
#include "content/pictures/blocks/names.h"

namespace {

using namespace marks;
using P = struct _Palette;
// The second colour is the deeper one and serves the outline 8 and the shaded side 6; 0 and 1 take
// the first. The cone's white bands and the slots of the postboxes are letters, so no paint
// reaches them.
constexpr Drawing::Dye paints[] = {
    {"_Red", P::_red._2_25, P::_red._3_25},          {"_Green", P::_green.b._2_5, P::_green.b._3_5},
    {"_Pink", P::_pink.a._1, P::_pink.a._2},         {"_Orange", P::_orange.a._2_25, P::_orange.a._3_25},
    {"_Yellow", P::_yellow._2_5, P::_orange.b._2_5},
};

// clang-format off
constexpr Drawing furniture[] = {
    {.name = "Tile_Street_Railing", .join = Drawing::Join::row, .ends = 4, .rows = R"(
        ..MMMMMMMMMMMM..
        .M############M.
        M#xmmmmmmmmmmx#M
        M#mMMMMMMMMMMm#M
        M#M...M#xM...M#M
        M#M..M#MMxM..M#M
        M#M.M#M..MxM.M#M
        M#MM#M....MxMM#M
        M#MMxM....MxMM#M
        M#M.MxM..MxM.M#M
        M#M..MxMMxM..M#M
        M#MMMMMxxMMMMM#M
        M#############xM
        M#MMMMM#mMMMMM#M
        MxM...MxmM...MxM
        MMM...MMMM...MMM)"},
    {.name = "Tile_Street_Postbox_A", .dyes = paints, .rows = R"(
        ...888888...
        .8800001688.
        800011111668
        888888888888
        .877##77778.
        .80H##HHH68.
        .8000000168.
        .8011111168.
        .80######68.
        .8011111168.
        .80######68.
        .8011##1168.
        .8011##1168.
        .8011111668.
        XMMMMMMMMMXX
        XXXXXXXXXXXX)"},
    {.name = "Tile_Street_Postbox_B", .dyes = paints, .rows = R"(
        .888888888888.
        80000000000008
        88888888888888
        .81mmmmmmmm68.
        .81HHHHHHHH68.
        .811111111168.
        .81######bb68.
        .81######bb68.
        .81#MMMM###68.
        .81#mmm####68.
        .811111111168.
        .866666666668.
        .888888888888.
        .....XMMX.....
        .....XmMX.....
        ...XXXXXXXX...)"},
    {.name = "Tile_Telephone_Booth", .layers = THREE_LAYERS(B, A, fixed), .rows = R"(
        ..888888888888..
        .80000000000008.
        8888888888888888
        .8#XXX#XXX#X##8.
        .8##X##X###X##8.
        .8##X##XX##X##8.
        .8##X##X###X##8.
        .8##X##XXX#XX#8.
        .88888888888888.
        .80111111111168.
        .80zz#zzzz#zz68.
        .80z#zzzz#zzz68.
        .80zzzNNNNNzz68.
        .80zXXNnnnNzz68.
        .80zXMNXXXNzz68.
        .80zzXNgggNzz68.
        .80zzXN#g#Nzz68.
        .80zXMNgggNzz68.
        .80zXXN#g#Nzz68.
        .80zzMNgggNzzy8.
        .80zMzNNNNNzzY8.
        .80zzMMzzzzzzY8.
        .80111111111168.
        .80zz#z1zzz#z68.
        .80z#zz1zz#zz68.
        .80jjjj1jjjjj68.
        .80111111111168.
        .80zzz#1zzzzz68.
        .80jjjj1jjjjj68.
        .80111111111168.
        8666666666666668
        8888888888888888)"},
    {.name = "Tile_Hydrant", .layers = TWO_LAYERS, .rows = R"(
        .....99.....
        ....9009....
        ...900069...
        ..90000169..
        .9999999999.
        ...900169...
        .9990016999.
        908900069869
        968900069879
        .9990016999.
        ...900169...
        ...900169...
        .9900001699.
        .9999999999.)"},
    {.name = "Tile_Street_Bin", .layers = THREE_LAYERS(B, A, C), .rows = R"(
        ...888888...
        .8800001688.
        .8011111168.
        801!!!!!!168
        801;''''';68
        801111111168
        888888888888
        .8777777778.
        .8061616168.
        .8061616168.
        .8061616168.
        .8061616168.
        .8111111668.
        ..88888888..)"},
    {.name = "Tile_Street_Traffic_Cone", .dyes = paints, .rows = R"(
        .....88.....
        ....8018....
        ....8018....
        ....m#xm....
        ...m##xmm...
        ...801168...
        ...801168...
        ..m###xxmm..
        ..m###xxmm..
        ..80111668..
        800000011168
        888888888888)"},
};

// Cut-out boards that warn of children: one runs to school with a flag, one after her ball.
constexpr const char* runners = R"(
    ...LLLL...Lyy ....CCCC.....
    ..LllyyL..Lyy .rrCccccC....
    .LyyyyyYLLLyy CrCccccccC...
    ..CcfffF..W.. CcCccfffF....
    ..CfffHfF.W.. CC.CfffHfF...
    ...FfpfF.fW.. ...CfpffF....
    .EEBbbbBfF... ..f.KppKff...
    ErrBubbB..... ..FKpkppK....
    ERRBbfbB..... ..KpkppppK.J.
    .EEUUUUU..... ..K######KJ#J
    ..fF..fF..... ..fF..fF..JjJ
    .HH....HH.... .RR....RR..J.)";
// Its seven rows are drawn from row 9 and so end at the floor, 16. It doesn't move with the child.
constexpr const char* post = R"(
    ...WD...
    ...WD...
    ...WD...
    ...WD...
    ...WD...
    .MxxxmM.
    MmmmmmMM)";
// clang-format on

// "_1" or "_2", then a step if it dashes.
Picture pop_out(std::string_view name) {
    // Offsets in x and y, with a negative y going up. The path rises, moves on, lands and comes
    // back to its start, so it can be repeated without a jump. Going further would cut the child
    // off: at x + 2 its 13 columns fill 3 to 15, and at y - 1 it touches row 0.
    constexpr int hops[][2] = {{0, 0}, {1, 0}, {1, -1}, {2, -1}, {2, 0}, {1, 0}, {0, 0}};
    const std::string_view words = after(name, "Tile_Japanese_Tobidashikun");
    // Two characters are a board at rest, as in _1; four add a step, as in _1_2. The lengths are
    // checked first because the characters are then read by position.
    if (words.size() != 2 && words.size() != 4) return {};
    // A character below '0' gives a negative number, which becomes a huge unsigned one, so the
    // single upper check further down catches both ends.
    const unsigned step = words.size() == 4 ? words[3] - '0' : 0;
    const Marks runner(runners, words[1] - '1');
    // A child that isn't in the art shows as a width of 0. Both checks have to come before hops is
    // indexed.
    if (!runner.width || step >= std::size(hops)) return {};
    Marks made;
    made.draw(Marks(post), 3, 9);
    // Drawn after the post, so the child hides its upper part. For _1_2 the offset is (1, -1),
    // which puts the child at (2, 0) instead of (1, 1).
    made.draw(runner, 1 + hops[step][0], 1 + hops[step][1]);
    return made.cut();
}

}  // namespace

void street_furniture() {
    drawings(furniture);
    recipe("Tile_Japanese_Tobidashikun", pop_out, "#");
}
