/*
 * Describes the headgear of trades as lists of pieces and hands each list to hat() with its name.
 * The helpers are grouped by trade and keep common parts, such as a helmet shell or a nurse's cap,
 * as constants that are copied into several designs. Within a design the order matters: parts
 * behind the head come first, then the body, its paint and windows, and last what sits in front.
 * Pieces that look different in profile or from behind carry extra shapes.
 */
#include "content/pictures/character/hats/hat.h"

// The hats of trades.
// clang-format off
namespace hats {
namespace {

void helmets() {
    // The shell fills rows 9 to 17 in three helmets. Their brims, with foot 18, have two rows and
    // cover its lowest one, so a change of foot here has to be matched there.
    const Piece shell = crown(17, lathe('1', {5, 8, 9, 10, 11, 11, 12, 12, 12}));
    // The light falls from one side, so the front is drawn whole, not mirrored. The lamp must
    // follow the brim in the design, as both use row 17.
    const Piece lamp = extra(0, 13, 17, whole(R"(
        .xxxx.
        x#llyx
        xllyyx
        xlyyYx
        .xxxx.)")).side(whole(R"(
        .Mmxl
        MMmx#
        MMmxl
        MMmxy
        .MmxY)"), -2);
    hat("Miner", {
        shell,
        face(16, half(R"(
            ...2...0
            ..2....0
            ..2....0
            .2.....0
            .2......
            .2......
            .2......)")).back(half(R"(
            ...2..
            ..2...
            ..2...
            .2....
            MMMMMM
            MMMMMM
            .2....)")),
        crown(18, lathe('1', {13, 14})),
        lamp});
    // The ridge begins at row 8, one above the shell, and is 4 pixels wide from the front but up
    // to 20 in profile. Ridge and brim are joined, so no outline parts them from the shell; the
    // one-row stripe draws a crease along the top of the brim instead.
    hat("Safety", {
        shell,
        extra(0, 2, 11, lathe('1', {2, 2, 2, 2})).side(lathe('1', {4, 7, 9, 10}), -2).joined(),
        face(16, half(R"(
            .##
            ##G
            #GG
            #GG
            ##G
            .##)")),
        crown(18, lathe('1', {12, 13})).side(whole(R"(
            11111111111111111111111111111..
            1111111111111111111111111111111)"), 3).joined(),
        stripe(17, whole("3"))});
    // The neck flap comes first and hangs on rows 20 to 23, below the brim. The comb is narrow
    // from the front and long in profile, and its lowest row overlaps the top of the shell. The
    // badge comes last, since it reaches down to row 16 over shell and stripe.
    hat("Fireman", {
        extra(0, -8, 23, lathe('1', {13, 14, 15, 15})).side(whole(R"(
            ...11111111..
            ..11111111...
            .1111111.....
            111111.......)"), -4),
        shell,
        extra(0, 0, 9, lathe('Y', {1, 2, 2})).side(lathe('Y', {4, 7, 9})),
        stripe(15, whole(R"(
            yyy..
            yyy..)")),
        crown(18, lathe('1', {14, 15})),
        extra(0, 11, 16, half(R"(
            ...Y
            .YYY
            YYYY
            YYxx
            Yx#l
            Yxly
            .Yxx
            ..YY)")).side(whole(R"(
            .Y..
            YY..
            YY..
            YYx.
            YYx#
            YYxl
            YYx.
            YY..)"))});
    // The window fills rows 19 to 28 and the helmet ends at 27, so the opening has no lower edge.
    // The visor follows the cut, which would otherwise go through it too, and begins at the same
    // row 19. It is flat, without an outline round the glass, and gone from behind. The bar on
    // rows 17 and 18 closes it at the top.
    hat("Riot", {
        crown(27, barrel('1', {6, 9, 10, 11, 12, 12}, 13, 11, {12})),
        stripe(15, whole(R"(
            #
            #)")),
        face(28, barrel('_', {9}, 10, 9, {})),
        extra(0, 7, 29, half(R"(
            -#----------
            #-----------
            ------------
            ------------
            ------------
            ------------
            ------------
            ------------
            ------------
            .-----------
            ..xxxxxxxxxx)")).side(whole(R"(
            ----------#--
            -----------#-
            -------------
            -------------
            -------------
            -------------
            .------------
            .------------
            ..-----------
            ...----------
            ....xxxxxxxx.)"), 1).back(nothing).flat(),
        extra(0, 7, 18, lathe('m', {12, 12})).side(lathe('m', {8, 8}))});
}

void police() {
    const Shape star = whole(R"(
        ...66...
        ...66...
        66666666
        .666666.
        ..6666..
        .66..66.)");
    // The band fills rows 15 to 18 and the wide top ends at 13, so row 14 belongs to neither. The
    // star has to follow the top that it is painted on. The peak is the same from the front as on
    // other hats; its 6 only lengthens the profile.
    hat("Police_Man", {
        crown(18, lathe('1', {12, 12, 12, 12})),
        stripe(16, whole(R"(
            X
            Y)")),
        crown(13, lathe('1', {5, 10, 13, 15, 15, 14, 13})).side(whole(R"(
            ....................1111111.
            ..............11111111111111
            ........11111111111111111111
            ...1111111111111111111111111
            111111111111111111111111111.
            111111111111111111111111111.
            .1111111111111111111111111..)")),
        face(13, star),
        peak('X', 6)});
    // The body is drawn in a fixed colour, so the main tint shows only in the checks, the band
    // under them and the brim. The upper four rows of the brim have pixels just at the sides,
    // which turns it up there and leaves the middle open. From the side the badge is one pixel
    // wide, seen edge on.
    hat("Police_Woman", {
        crown(17, lathe('#', {5, 8, 9, 10, 10, 11, 11, 11, 11})),
        stripe(17, whole(R"(
            11##
            ##11
            1111
            1111)")),
        crown(18, half(R"(
            11............
            111...........
            1111..........
            111111........
            .1111111111111
            ..111111111111)")).side(whole(R"(
            111.........................
            11111111111111..............
            11111111111111111111........
            .111111111111111111111111111
            ..111111111111111111111111..)")),
        extra(0, 10, 13, half(R"(
            .Y
            Yy
            Yy
            .Y)")).side(whole(R"(
            Y
            y
            y
            Y)"))});
    // Crown and stripe both have 8 rows with foot 18, so the pattern covers the cap exactly, and
    // its dotted rows keep the tint.
    hat("Prisoner", {
        crown(18, lathe('1', {10, 11, 11, 12, 12, 12, 12, 12})),
        stripe(18, whole(R"(
            X
            X
            .
            .
            X
            X
            .
            .)")),
        extra(0, 8, 16, whole(R"(
            #########
            #HHH#HHH#
            #H#H#H#H#
            #HHH#HHH#
            #########)")).side(whole(R"(
            ###
            #H#
            #H#
            #H#
            ###)"), 2)});
}

void hospital() {
    // The cap fills rows 8 to 15; the gap in the middle of its last row leaves the foot in two
    // parts. Both nurses add to a copy, so cap itself stays plain.
    const Design cap{
        crown(15, half(R"(
            ....111111
            .111111111
            1111111111
            1111111111
            .111111111
            .111111111
            ..11111111
            ..1111....)")).side(whole(R"(
            .........111
            ......111111
            ...111111111
            111111111111
            111111111111
            11111111111.
            .1111111111.
            .......1111.)"), 2)};
    hat("Nurse", cap + Design{stripe(11, whole("j"))});
    hat("Nurse_Symbol", cap + Design{face(13, half(R"(
        .RR.
        RRRR
        RRRR
        .RRR
        ...R)")).side(whole(R"(
        .R
        RR
        RR
        RR
        .R)"), -4)});
    // The ties come first because they hang behind the head. The dotted last row of the stripe
    // lifts its drawn part to rows 15 and 16. The loops start at row 26 like the mask, which
    // follows them and so covers their ends; from behind it isn't drawn.
    hat("Surgical", {
        extra(0, -14, 24, half(R"(
            11.1
            .111
            ..11
            .11.
            .1..
            11..)")),
        crown(18, lathe('1', {7, 10, 11, 12, 13, 13, 13, 12})),
        stripe(17, whole(R"(
            ..2.
            2222
            ....)")),
        pair(10, 3, 27, whole(R"(
            #.
            .#)")).side(whole(R"(
            ###......
            ...######)"), -2).flat(),
        extra(0, 6, 31, half(R"(
            ....6666
            66666666
            67777777
            66666666
            .6677777
            ...66666)")).side(whole(R"(
            .....666
            66666666
            67777777
            6666666.
            667777..
            .6666...)"), 2).back(nothing)});
}

void kitchen() {
    // The band is 11 from the middle down to row 15 and 12 from row 16. The tile's full line of
    // shade falls on row 16, right where the band widens, and the pleats stand above it. The
    // puffed top shares row 10 with the band and is joined, so no line parts them.
    hat("Chef", {
        crown(18, barrel('1', {}, 11, 6, {12, 12, 12})),
        stripe(16, whole(R"(
            .2..
            .2..
            .2..
            .2..
            .2..
            2222)")),
        crown(10, half(R"(
            ..........1111
            ...1111..11111
            .1111111211111
            11111112111111
            11111112111111
            11111111111111
            .1111111111111
            ..11112111111.)")).joined()});
    // The handles come first, so the pot covers their inner ends. The gleam is a painted crown,
    // not a face: it colours the pot without adding to its outline and stays in place when the
    // head turns. The rim comes last and covers the pot's foot at 17.
    hat("Pot", {
        pair(15, 0, 16, whole(R"(
            XXXX
            X...
            XXXX)")).side(whole(R"(
            XXXXXXXX
            XX....XX)")),
        crown(17, barrel('1', {10, 11}, 12, 7, {})),
        stripe(10, whole(R"(
            3
            2)")),
        crown(16, whole(R"(
            .0.0..............
            .0.0..........2...
            .0.0.........2....
            .0.0..............)")).painted(),
        crown(18, lathe('1', {14, 14}))});
}

void farm() {
    // The straws are painted, so they shade the cone without changing its outline. They run down
    // to row 17, and the two-pixel tile takes over on row 18, where crease and shade alternate
    // along the edge.
    hat("Farmer", {
        crown(18, lathe('1', {1, 3, 4, 6, 8, 10, 12, 14, 16, 18, 20, 20})),
        crown(17, half(R"(
            ................2.
            ...............2..
            .............2..2.
            ...........2...2..
            .........2....2...
            .......2.....2....
            .....2......2.....
            ...2.......2......)")).painted(),
        stripe(18, whole("32"))});
}

}  // namespace

void work() {
    helmets();
    police();
    hospital();
    kitchen();
    farm();
}

}  // namespace hats
