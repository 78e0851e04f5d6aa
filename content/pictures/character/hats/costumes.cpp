/*
 * Assembles festive hats, crowns, helmets, masks and hoods, and passes each to hat() as a name
 * with a list of pieces. What several hats share is built once as a local constant: the fur of the
 * Christmas hats, the brim of the mages, the cowl and opening of the hoods. A Design is such a
 * list of pieces, and + puts a shared one together with a hat's own. The five builders share
 * nothing with one another and are reached through costumes().
 */
#include "content/pictures/character/hats/hat.h"

// Feasts, fairy tales and fancy dress.
// clang-format off
namespace hats {
namespace {

void feasts() {
    // The body's twenty rows end at 31 and start at 12, and the stem's foot at 11 sets it directly
    // on top, over the dip left by three dots in the first row. The ribs are a painted() drawing
    // with the same foot and width as the body, so a new outline means redrawing them as well.
    hat("Pumpkin", {
        crown(11, whole(R"(
            ..ggg
            .ggG.
            .gG..
            .gG..)")),
        crown(31, half(R"(
            ......11111...
            ....1111111111
            ..111111111111
            .1111111111111
            .1111111111111
            11111111111111
            11111111111111
            11111111111111
            11111111111111
            11111111111111
            11111111111111
            11111111111111
            11111111111111
            11111111111111
            11111111111111
            11111111111111
            .1111111111111
            .1111111111111
            ..111111111111
            ....1111111111)")),
        crown(31, half(R"(
            .......2..
            ....2.2...
            ...2..2...
            ..2..2....
            .2...2....
            .2...2....
            2....2....
            2....2....
            2....2....
            2....2....
            2....2....
            2....2....
            2....2....
            2....2....
            .2...2....
            .2...2....
            ..2...2...
            ...2..2...
            .......2..)")).painted(),
        face(29, half(R"(
            ....C.....
            ...CCC....
            ..CCyCC...
            .CCyyyCC..
            .CCCCCCC..
            .........C
            C.......CC
            CC........
            .CCC.CCCCC
            .CyCCCyyC.
            ..CCyyCCC.
            ....CCC...)"))});
    // Fur fills rows 15 to 18 and the tufts rows 16 and 17, inside it. Both Christmas hats use
    // this pair, so an edit changes the two.
    const Piece fur = crown(18, lathe('#', {12, 13, 13, 13})), tufts = stripe(17, whole(R"(
        x....
        ...x.)"));
    // The bobble has no place yet, since a Shape is just the form; crown() sets it on the tip.
    const Shape bobble = lathe('#', {1, 2, 2, 1});
    // The eleven rows of the cone run from 5 to 15. The bobble ends on row 5 and the fur begins on
    // row 15, so each overlaps the cone by one row and no gap shows.
    hat("Christmas_Steeple", {
        crown(15, lathe('1', {2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 11})),
        crown(5, bobble),
        fur,
        tufts});
    // The long runs of dots on the right belong to the drawings: they widen them, so that the tip
    // and the bobble land far to the left of the middle. Trimming them would shift the parts. The
    // tip ends at row 19 and the five rows of the bobble fill 20 to 24, directly beneath it.
    hat("Christmas_Bend", {
        crown(19, whole(R"(
            .........111111111....................
            ......111111111111111.................
            ....1111111111111111111...............
            ...111111111111111111111..............
            ..11111331111111111111111.............
            .11111...31111111111111111............
            .1111.....11111111111111111...........
            .111.....1111111111111111111..........
            1111.....11111111111111111111.........
            111.....1111111111111111111111........
            111...................................
            11....................................
            11....................................
            11....................................)")),
        fur, tufts,
        crown(24, whole(R"(
            .###......................................
            #####.....................................
            #####.....................................
            #####.....................................
            .###......................................)"))});
    // The knob ends at row 10 and the eight numbers of the cap fill 11 to 18, so they touch.
    // Moving either foot alone would open a gap or sink the knob.
    hat("Longevity", {
        crown(10, lathe('R', {1, 2, 2, 1})),
        crown(18, lathe('1', {5, 8, 10, 11, 11, 12, 12, 12})),
        crown(15, half(R"(
            ......Y..
            ....Y....
            ...Y.....
            ..Y......
            ..Y......)")).painted(),
        stripe(18, whole(R"(
            YYYY
            RRYR
            RRRR)")),
        extra(0, 11, 17, half(R"(
            .t
            tq
            tt
            .t)")).side(whole(R"(
            t
            q
            t
            t)"))});
}

void court() {
    // The lower three rows of the crown are solid, at 13 to 15. The stones take rows 13 and 14, so
    // they stay on metal and never fall between the points.
    hat("King_Small", {
        crown(15, half(R"(
            1.....1
            1....11
            11...11
            111.111
            1111111
            1111111
            1111111)")),
        stripe(14, whole(R"(
            ..rr..b.
            ..RR..B.)"))});
    // The red lining is listed before the arches and shows through their dots; both are 12 wide at
    // most. The cross stands on row 7, where the arches begin, and the fur's three rows start at
    // 16, on the last row of the arches.
    hat("King_Large", {
        crown(7, half(R"(
            .1
            11
            .1
            .1)")),
        crown(15, lathe('R', {7, 10, 11, 12, 12, 12, 11, 11})),
        crown(16, half(R"(
            ......111111
            ...111.....1
            .11........1
            11.........1
            1..........1
            1.....1....1
            11...111..11
            111.11111111
            .11111111111
            .11111111111)")).joined(),
        stripe(15, whole(R"(
            .bb...gg
            .BB...GG)")),
        crown(18, lathe('#', {13, 13, 13})),
        stripe(18, whole(R"(
            ..H..
            ..H..)"))});
    // The feather uses extra() with -13 as its first number because it belongs on one side; pair()
    // would give it a twin. The visor has eleven rows in both views, with its slits at matching
    // heights. The stripe's drawing is a single cell in a plain string, so whole() has to accept
    // text without the leading line break and indentation that the raw strings carry.
    hat("Knight", {
        extra(0, -2, 10, lathe('r', {1, 2, 3, 3, 2, 2})).side(whole(R"(
            .....rrrrr...
            ..rrrrerrrrr.
            .rrrrrrrrerrr
            rrrrRrrrrrrrr
            rrR....Rrrrr.
            rR.......rr..)"), -2),
        crown(32, barrel('1', {3, 6, 8, 10, 11}, 12, 15, {11, 12})),
        stripe(31, whole("3")),
        extra(0, 6, 29, half(R"(
            .........11
            ....1111111
            11111111110
            1HHHHHHHHH0
            1HHHHHHHHH0
            111111111H0
            11111111110
            .111H1H1H10
            ..11H1H1H10
            ....1111110
            ........111)")).side(whole(R"(
            11111111.......
            1Y111111111....
            111111111111...
            .111HHHHHHHHH..
            ..11HHHHHHHHHH.
            ...111111111111
            ....11111111111
            .....11H1H1H11.
            ......1H1H1H1..
            ........1111...
            ..........1....)"), 2),
        extra(-13, 0, 16, whole(R"(
            rr........
            .rrwwwwwww
            rr........)")).side(whole(R"(
            rr......
            .rrwwwww
            rr......)"), -8)});
}

void mages() {
    // The band and the buckle both have three rows and a foot at 15, so the buckle covers the
    // band's full height. The brim's two rows, 17 and 18, widen to 19, well past the 13 of an
    // ordinary cap.
    const Design brim{
        stripe(15, whole(R"(
            6
            6
            6)")),
        crown(18, lathe('1', {16, 19})),
        extra(0, 9, 15, half(R"(
            yy
            y8
            yy)")).side(whole(R"(
            yy
            y8
            yy)"), -2)};
    // The cone's fifteen rows run from 2 to 16 and end right above the brim at 17. The star passes
    // nothing to side(), so it stays on the front. Design has to be written out, because a bare
    // list in braces cannot stand to the left of +.
    hat("Mage_Steeple", Design{
        crown(16, lathe('1', {1, 1, 2, 2, 3, 4, 4, 5, 6, 6, 7, 8, 9, 10, 10})),
        face(10, whole(R"(
            .l.
            lyl
            .l.)")).side(nothing)} + brim);
    // The last two rows are 20 cells wide, twice the 10 that closes the list of the steeple, so
    // the same brim fits both hats. Keep that width when redrawing the bend.
    hat("Mage_Bend", Design{crown(16, whole(R"(
        ....11111.............
        ..111111111...........
        .11111111111..........
        1111.2111111..........
        11....2111111.........
        1.....11111111........
        ......111111111.......
        .....12211111111......
        .....111111111111.....
        ....11111111111111....
        ...1111111111111111...
        ..111111111111111111..
        .11111111111111111111.
        .11111111111111111111.)"))} + brim);
    // The round eyepiece fills rows three to seven in both drawings, so it stays at one height as
    // the head turns. The depth of 5 lifts the mask off the hood.
    const Piece mask = extra(0, 5, 30, half(R"(
        .xxxxxxxxx
        xxxxxxxxxx
        xxxYYYxxxx
        xxYHzHYxxx
        xxYHHHYxxx
        xxYHHHYxxx
        xxxYYYxxxx
        xxxxxxxxxx
        .xxxxxxxxx
        ..xxxxxxxx
        ....xxxxxx)")).side(whole(R"(
        xxxxxxxxxxxx
        xxxxxxxxxxxx
        xxxxYYYxxxxx
        xxxYHzHYxxxx
        xxxYHHHYxxxx
        xxxYHHHYxxxx
        xxxxYYYxxxxx
        .xxxxxxxxxxx
        .xxxxxxxxxxx
        ..xxxxxxxxx.
        ....xxxxx...)"), 1);
    // The hood has no upper list, as the hat hides that part: thirteen rows and two more end at 32
    // and start at 18, the lower row of the brim. The hat has no lower list for the same reason
    // and stops at 16, just above the brim. In the beak's side view the last line is all dots; it
    // keeps that view ten rows high like the front, so do not remove it as empty.
    hat("Plague_Doctor", {
        crown(32, barrel('2', {}, 11, 13, {10, 11})),
        mask,
        extra(0, 12, 34, half(R"(
            ..x
            .xx
            xxx
            xxx
            xxm
            .xm
            .xm
            .xm
            ..m
            ..m)")).side(whole(R"(
            xxxxxx.......
            xxxxxxxxx....
            xxxxxxxxxxx..
            mmmmmmxxxxxx.
            xxxxxxmmmxxx.
            .....xxxxmxxx
            .........xxxx
            ...........xx
            ............x
            .............)"), 4),
        crown(16, barrel('1', {9}, 10, 6, {})),
        stripe(15, whole(R"(
            6
            6)")),
        crown(18, lathe('1', {18, 18}))});
}

// Hoods of a secret society, lined and hemmed in its colour.
void hoods() {
    // Six, twelve and four rows make 22, from 11 to 32. Three of the hoods use this cowl; the long
    // one draws its own.
    const Piece cowl = crown(32, barrel('1', {5, 8, 10, 11, 12, 12}, 13, 12, {12, 12, 11, 12}));
    // All four hoods add these pieces to their own. The strip at depth -12 belongs to the back and
    // is left out of the side view. The lining is listed before open_Face(), so keep that order,
    // and keep both behind the cowl they open.
    const Design opening{
        extra(0, -12, 30, bar('2', 2, 16)).side(nothing).painted(),
        face(31, barrel('6', {6, 8, 10}, 11, 10, {10, 8})), open_Face()};
    // This emblem is not the same left and right, so it needs whole(), while the other three hoods
    // get by with half().
    hat("Hood_Round", Design{
        cowl,
        face(15, whole(R"(
            .66.
            66..
            66.6
            .66.)"))} + opening);
    // With 26 rows ending at 36 the hood starts at row 11 like the cowl, but hangs four rows
    // lower. The coloured hem is drawn into the last two rows, so it has to move with the outline.
    hat("Hood_Long", Design{
        crown(36, half(R"(
            .........11111
            ......11111111
            ....1111111111
            ...11111111111
            ..111111111111
            ..111111111111
            .1111111111111
            .1111111111111
            .1111111111111
            .1111111111111
            .1111111111111
            .1111111111111
            .1111111111111
            .1111111111111
            .1111111111111
            .1111111111111
            .1111111111111
            .1111111111111
            .1111111111111
            ..111111111111
            ...11111111111
            ....1111111111
            ...11111111111
            ..111111111111
            ..6666111111..
            ......66666...)")),
        face(15, half(R"(
            ..6
            666
            .66
            6..)"))} + opening);
    // A stroke lists points as across, down and thickness, measured from the ground setting, so no
    // foot is worked out. Here it climbs from 16 to 3.5 while thinning from 7 to 1, and the last
    // point swings back to bend the tip.
    hat("Hood_Up", Design{
        cowl,
        extra(0, -3, ground, stroke('1', {{0, 16, 7}, {-2, 9, 3.5}, {-1, 5, 1.6}, {2, 3.5, 1}})).joined(),
        face(15, half(R"(
            ..66
            .6.H
            6..H
            .666)"))} + opening);
    // The tail drops to the left and thins from 6 to 1.2. The tassel at 27 is 3 below the last
    // point at 24, which is 1.2 plus 1.8, so the two just touch. Piece(cowl) makes a copy to be
    // joined(), since cowl itself is constant and other hoods use it plain.
    hat("Hood_Down", Design{
        crown(ground, stroke('1', {{-3, 15, 6}, {-11, 13, 4}, {-16, 17, 2.5}, {-18, 24, 1.2}})),
        crown(ground, stroke('6', {{-18, 27, 1.8}})),
        Piece(cowl).joined(),
        face(15, half(R"(
            .6
            66
            66
            .6)"))} + opening);
}

void space() {
    // Shell, frame and pane are nested barrels of widths 13, 11 and 9, listed from the outside in.
    // Their feet at 31, 30 and 29 step up by one, so the frame shows as a rim below the pane. The
    // aerial is a single extra() at -8, while the earpieces are a pair(), round from the front and
    // with a drawn disc from the side.
    hat("Spaceman", {
        extra(-8, 0, 12, whole(R"(
            .y.
            yly
            .y.
            .m.
            .m.
            .m.
            .m.)")),
        pair(14, 0, 26, lathe('m', {1, 2, 2, 2, 2, 2, 1})).side(whole(R"(
            .mmm.
            mmxmm
            mxrxm
            mmxmm
            .mmm.)"), -2),
        crown(31, barrel('1', {4, 7, 9, 10, 11, 12, 12}, 13, 10, {12, 12, 11, 10, 9})),
        face(30, barrel('x', {5, 8, 9, 10}, 11, 8, {10, 9, 8})),
        face(29, barrel('-', {5, 7, 8}, 9, 6, {8, 8, 7})),
        crown(32, lathe('m', {10, 10})),
        stripe(31, whole("x.."))});
}

}  // namespace

// Each builder makes its own shared parts, so the calls can be reordered freely, and a group left
// out here leaves its hats unbuilt.
void costumes() {
    feasts();
    court();
    mages();
    hoods();
    space();
}

}  // namespace hats
