/*
 * Registers everyday headgear as ordered lists of pieces: a shape with a row to stand on and, for
 * some, a place around the head. List order is drawing order within a pass, so solid parts come
 * first, and decals such as bands, badges and seams follow what they recolour. Digits stay
 * tintable, with 0 to 4 for the main colour and 5 to 9 for the trim, while letters and # are fixed
 * colours. The groups run from a single entry function, share no state, and only add named designs
 * for hat.cpp to draw on request.
 */
#include "content/pictures/character/hats/hat.h"

// Caps, sun hats, woolly hats, and what sports and streets ask for.
// clang-format off
namespace hats {
namespace {

// The strap is built once and copied into two designs, so a change to it alters both Duckbill and
// Baseball.
void caps() {
    const Piece dome = crown(18, lathe('1', {5, 8, 9, 10, 11, 11, 12, 12, 12, 12}));
    // Being painted, the strap shows only where the piece's depth is above -0.5. At z -11 it is
    // dropped from the front view and appears when the head is seen from behind. It recolours
    // filled cells only, so it must be listed after the dome.
    const Piece strap = extra(0, -11, 18, half(R"(
        ..33
        .3XX
        .3XX
        3333)")).painted();
    // The seam is painted on the dome before the bill is stamped, so the bill covers the seam's
    // end instead of being marked by it. The 2s in the bill's last row are a fixed shade, giving
    // it a dark underside that still takes the main tint.
    hat("Duckbill", {
        crown(18, lathe('1', {6, 9, 10, 11, 12, 12, 12, 12, 12})),
        face(16, half(R"(
            .....2..
            ....2...
            ...2....
            ...2....
            ..2.....
            ..2.....
            ..2.....)")),
        strap,
        extra(0, 11, 19, half(R"(
            ...111111111
            .11111111111
            111111222222)")).side(whole(R"(
            11111111111.....
            111111111111111.
            ......1111111111)"), 3)});
    // The button comes before the dome, so the dome's outline closes over its base. Button, badge
    // and peak use 6, the trim tint, while the dome uses 1, so the game can colour the two apart.
    hat("Baseball", {
        crown(8, lathe('6', {1})),
        dome,
        face(15, half(R"(
            ...6
            ...6
            6666
            .666
            .66.)")).side(whole(R"(
            .6.
            666
            .66
            6..)"), -2),
        strap,
        peak('6', 9)});
    // The weave of 2 and 0 forces shade and shine on the cloth, yet both digits are below 5 and
    // stay in the main tint. The visor is all 2s, so it is dark whatever the light of its place.
    hat("Peak", {
        crown(18, lathe('1', {6, 10, 12, 13, 14, 14, 13, 12})).side(whole(R"(
            ....11111111.................
            ..11111111111111.............
            .1111111111111111111.........
            11111111111111111111111......
            11111111111111111111111111...
            1111111111111111111111111111.
            .1111111111111111111111111111
            ..111111111111111111111111...)"), 1),
        stripe(17, whole(R"(
            2...
            ..0.
            2...
            ..0.
            2...
            ..0.)")),
        extra(0, 9, 18, lathe('2', {8, 10})).side(lathe('2', {5, 6}), 2)});
    // Band, stalk and cloth are stamped in that order, so the cloth lies over the foot of the
    // stalk. The cloth is lopsided on purpose: Drawing::add mirrors single pieces seen from
    // behind, so it droops to the same side of the head in both views.
    hat("Painter", {
        crown(18, lathe('2', {12, 12, 12})),
        crown(9, whole(R"(
            .11
            11.
            11.)")),
        crown(17, whole(R"(
            ...........11111111111........
            .......111111111111111111.....
            ....11111111111111111111111...
            ..11111111111111111111111111..
            .1111111111111111111111111111.
            11111111111111111111111111111.
            1111111111111111111111111111..
            111111111111111...............
            .11111111.....................)"))});
}

// Straw has a ribbon of another colour; cloth is stitched, with dots on a white one.
void sun_Hats() {
    // Two tops times two brims, each in straw and in cloth, make eight designs. A new entry in
    // either list adds its combinations by itself.
    const struct {
        const char* name;
        Shape shape;
    } tops[] = {{"Rect", barrel('1', {9}, 10, 7, {})},
                {"Dome", lathe('1', {4, 7, 8, 9, 10, 10, 11, 11, 11})}},
      brims[] = {{"", lathe('1', {17, 19})}, {"_Up", half(R"(
          11.................
          111................
          11111..............
          .111111111111111111
          ...1111111111111111)")}};
    for (const auto& top : tops)
        for (const auto& brim : brims) {
            // The parts join into the public name: "Dome" and "_Up" give "Straw_Dome_Up", while
            // the plain brim has an empty name and gives "Straw_Dome". Renaming a part renames the
            // pictures.
            const std::string shape = std::string(top.name) + brim.name;
            // The ribbon is painted before the brim exists, so it cannot colour the brim, and the
            // last stripe then gives the brim its straw texture. The flower sits at z 6 and holds
            // no 1, so turned_Away leaves it unchanged from behind.
            hat("Straw_" + shape, {
                crown(16, top.shape),
                stripe(15, whole(R"(
                    2...
                    ..2.
                    ....
                    6666
                    6666
                    6666)")),
                crown(18, brim.shape),
                stripe(18, whole("1.2.")),
                extra(-8, 6, 15, whole(R"(
                    66.66
                    66866
                    66.66)"))});
            // The same order as for straw: band, then brim, then the stitches on the brim. The 1
            // inside the band of 6s is a dot in the main tint, so it changes colour with the cloth
            // and not with the band.
            hat("Cloth_" + shape, {
                crown(16, top.shape),
                stripe(15, whole(R"(
                    6666
                    6166
                    6666)")),
                crown(18, brim.shape),
                stripe(18, whole("66.."))});
        }
}

void woolly_Hats() {
    // Cuff and ribs are separate because one is solid and the other a repeating tile. In both
    // designs the ribs come straight after the cuff; placed earlier, they would be covered by it.
    const Piece cuff = crown(18, lathe('1', {13, 13, 13})), ribs = stripe(18, whole(R"(
        .2
        .2
        23)"));
    const Shape bobble = lathe('6', {2, 3, 3, 2});
    // The zigzag is painted before the bobble is stamped, so it cannot mark the bobble, although
    // both use the trim tint.
    hat("Cotton", {
        crown(15, lathe('1', {4, 7, 9, 10, 11, 11, 12, 12})),
        stripe(13, whole(R"(
            6...
            .6.6
            ..6.)")),
        crown(7, bobble),
        cuff,
        ribs});
    // Eleven rows standing on row 15 begin at row 5, against row 8 for the shorter hat's eight.
    // That is why the bobble stands on row 5 here and on row 7 there; change the crown's height
    // and the bobble must move too.
    hat("Cotton_Tall", {
        crown(15, lathe('1', {3, 5, 7, 8, 9, 9, 10, 10, 11, 11, 12})),
        stripe(13, whole(R"(
            6
            6
            .
            .
            6
            6)")),
        crown(5, bobble),
        cuff,
        ribs});
}

void sports() {
    // The goggles are stamped last, over cap and stripe. At z 8 they are well in front of the
    // face, so from behind they go to the rear canvas, where their fixed colours survive only
    // outside the skull.
    hat("Swimming", {
        crown(19, lathe('1', {5, 8, 10, 11, 11, 12, 12, 12, 12})),
        stripe(17, whole(R"(
            6
            6)")),
        pair(4, 8, 17, whole(R"(
            .jjjj.
            jz#jjj
            jjjjjJ
            .jJJJ.)")).side(whole(R"(
            .jj
            jz#
            jjj
            .JJ)"), 2)});
    // The straps come first so that the helmet covers their upper ends. The vents are painted, so
    // they must follow the shell; the stripe then colours the rim in trim and a fixed dark row.
    hat("Bike", {
        pair(11, 1, 28, whole(R"(
            X.
            X.
            X.
            X.
            X.
            X.
            X.
            X.
            .X
            .X)")).side(whole(R"(
            X.....X
            X.....X
            .X...X.
            .X...X.
            ..X.X..
            ..X.X..
            ...X...
            ...X...
            ...X...
            ....X..)"), -1).flat(),
        crown(18, lathe('1', {6, 9, 11, 12, 13, 13, 14, 14, 13})).side(whole(R"(
            .............11111111111........
            .......1111111111111111111......
            1111111111111111111111111111....
            .1111111111111111111111111111...
            ...111111111111111111111111111..
            .11111111111111111111111111111..
            ..11111111111111111111111111111.
            ....1111111111111111111111111111
            .....11111111111111111111111111.)"), -2),
        crown(15, half(R"(
            ......HH..H
            .....HH...H
            .HH..HH...H
            .HH..HH...H
            .HH........)")).side(whole(R"(
            ........HHHHH..HHH......
            .HHHHH...........HHH....
            ........................
            ....HHHHH..HHHHH...HHH..
            ........................)"), -1).painted(),
        stripe(18, whole(R"(
            6
            X)"))});
    // The visor's - marks turn to glass only on cells the shell has already filled, and paint then
    // outlines the shell around them. Listed before the shell, the visor would find nothing to
    // recolour. The stripes with an empty side drawing stay out of the side view.
    hat("Motorcycle", {
        crown(32, barrel('1', {5, 8, 10, 11, 12, 12}, 13, 14, {12, 11, 9})),
        face(17, half(R"(
            #.##
            #.##
            #.##
            #.##
            #.##
            #.##
            #.##
            #.##)")).side(nothing),
        extra(0, -12, 28, bar('#', 4, 19)).side(nothing).painted(),
        crown(15, nothing).side(whole(R"(
            .....##########.....
            ..################..
            ###..............###
            #..................#)")).painted(),
        face(26, lathe('-', {9, 10, 10, 10, 10, 10, 9})),
        face(30, half(R"(
            H.H.
            H.H.)")),
        pair(13, -2, 23, whole(R"(
            mm
            mm)")).painted()});
    // The headset comes last and covers the straps. Its screen mixes 1 and 0, so it follows the
    // main tint with a forced shine, while the x and H casing keeps its colours.
    hat("Virtual_Reality", {
        crown(23, lathe('X', {12, 12})),
        crown(20, bar('X', 2, 8)).flat(),
        extra(0, 7, 26, half(R"(
            .xxxxxxxxxx
            xHHHHHHHHHH
            xH111111111
            xH101111111
            xHHHHHHHHHH
            xxxxxxxxxxx
            .xxxxxxxx..)")).side(whole(R"(
            .xxxxxxxxxxH.
            xxxxxxxxxxxHH
            xx11xxxxxxxH1
            xx11xxxxxxxH1
            xxxxxxxxxxxHH
            xxxxxxxxxxxHH
            ...xxxxxxxxH.)"), 2)});
}

void streets() {
    // The 2s draw the dent: they hold their shade wherever the lighting would leave the cloth
    // plain or shining.
    const Shape dented = half(R"(
        ..1111...
        .11111111
        .11112111
        111112111
        111111211
        111111111
        111111111
        111111111
        111111111
        111111111)");
    hat("Cowboy", {
        crown(16, dented),
        stripe(15, whole(R"(
            cccc
            cYcc)")),
        crown(18, half(R"(
            11.................
            111................
            111................
            11111..............
            .111111111111111111
            ...1111111111111111)")).side(whole(R"(
            ..........1111111111111111..........
            ......111111111111111111111111......
            111111111111111111111111111111111111
            1111111111111111111111111111111111..)"))});
    // The brim hangs two rows lower than on the other cowboy hat, at 20 instead of 18. The buckle
    // is stamped after the band, and its side drawing is a single column because it is seen edge
    // on.
    hat("Cowboy_Lower", {
        crown(16, half(R"(
            ...1111...
            ..11111111
            .111111211
            .111111121
            1111111111
            1111111111
            1111111111
            1111111111)")),
        stripe(15, whole(R"(
            CCC
            dCC)")),
        crown(20, half(R"(
            .....111111111111111
            ..111111111111111111
            1111111.............
            111.................)")),
        extra(0, 10, 15, half(R"(
            .Y
            Yy
            .Y)")).side(whole(R"(
            Y
            y
            Y)"))});
    // The gleam's 0 marks keep their shine even on cells that were shaded, as lit prefers a mark's
    // own tone. It precedes the brim, so it stays on the tube.
    hat("Top_Hat", {
        crown(16, barrel('1', {10, 10, 10, 10}, 9, 10, {})),
        stripe(15, whole(R"(
            6
            6
            6)")),
        crown(11, whole(R"(
            0.0...........
            0.0...........
            0.0...........
            0.0...........
            0.0...........)")).painted(),
        crown(18, half(R"(
            11.............
            111111111111111
            .11111111111111)"))});
    // The two chains come last, over cap and peak. The hanging one has z 3, the largest value
    // nearest() accepts, so when that side of the head turns to the viewer it can be drawn in the
    // later pass.
    hat("Rocker", {
        crown(18, lathe('1', {12, 12, 12, 12})),
        crown(14, whole(R"(
            ..................1111111...
            ..........11111111111111111.
            ....111111111111111111111111
            .111111111111111111111111111
            111111111111111111111111111.
            11111111111111111111111111..)")),
        stripe(13, whole("x...")),
        face(12, half(R"(
            x..x
            .xxx
            ...x)")),
        peak('X', 6),
        crown(16, whole(R"(
            xm.xm.xm.xm.xm.xm.xm.xm.
            .xxm.xxm.xxm.xxm.xxm.xxm)")).flat(),
        extra(-11, 3, 24, whole(R"(
            x...x
            m...m
            x...x
            m...m
            .x.x.
            .m.m.
            ..x..)")).flat()});
}

}  // namespace

// The order of these calls is free, since no two of the groups use the same hat name.
void everyday() {
    caps();
    sun_Hats();
    woolly_Hats();
    sports();
    streets();
}

}  // namespace hats
