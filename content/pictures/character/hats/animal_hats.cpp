/*
 * Builds caps from small text drawings and lists of numbers, and passes each to hat() under its
 * own name. The functions crown, face, stripe, pair and extra turn a drawing into a placed piece.
 * Rows count downward, and the last number before the drawing is the foot, the row its bottom line
 * rests on. Calls such as side, back or joined are chained on a piece to add other views or
 * settings. The way in from outside is animal_Hats, whose four builders share no variables, only
 * the cap and eyes helpers.
 */
#include "content/pictures/character/hats/hat.h"

// Caps with an animal's face on the forehead. The wearer's own face stays free.
// clang-format off
namespace hats {
namespace {

// Eleven numbers with the foot at 18 fill rows 8 to 18, widening from 6 to 13. Ten of the caps
// below call this, so a change here moves their outline under ears and faces that were placed by
// hand.
Piece cap() { return crown(18, lathe('1', {6, 9, 10, 11, 12, 12, 13, 13, 13, 13, 13})); }
// The dots are part of the picture: the four on the right keep the eyes clear of the middle of the
// face. Caps whose eyes sit wider or at another height draw their own.
Piece eyes(int foot = 14) { return face(foot, half(R"(
    #H....
    HH....
    HH....)")); }

void pets() {
    // This crown has nine numbers, not the eleven of cap(), so it starts at row 10. The ten ear
    // rows end at 11 and overlap its top two rows, which leaves no gap at the root.
    hat("Rabbit_Hat", {
        crown(18, lathe('1', {6, 9, 11, 12, 12, 13, 13, 13, 13})),
        pair(6, 0, 11, whole(R"(
            .111.
            11k11
            1kkk1
            1kkk1
            1kkk1
            1kkk1
            11k11
            .1k1.
            .111.
            .111.)")).joined(),
        face(17, half(R"(
            ...#H....
            ...HH....
            ...HH...p
            kk......3
            kk....33.)"))});
    // The eyes stand five columns from the middle, one more than eyes() allows, so they are drawn
    // together with the whiskers and nose. The ear is lopsided with its tip on the left, so
    // reversing its rows would turn the tip the other way.
    hat("Cat_Hat", {
        cap(),
        pair(8, 0, 11, whole(R"(
            1......
            11.....
            1k1....
            1kk11..
            1kkk111
            1kk1111
            1111111
            .111111)")).joined(),
        face(18, half(R"(
            .........3.3
            .........3.3
            ...........3
            .....#H.....
            .....HH.....
            444..HH....p
            .........##4
            444.....444#
            .........###)"))});
    // Three eye rows end at 14 and four whisker rows end at 18, so they fill 12 to 14 and 15 to 18
    // and meet without overlapping. The snout has a third row in its side view, for the fur under
    // the nose, which the front drawing leaves out.
    hat("Mouse_Hat", {
        pair(11, 0, 12, whole(R"(
            ..11111..
            .1111111.
            111kkk111
            11kkkkk11
            11kkkkk11
            11kkkkk11
            111kkk111
            .1111111.
            ..11111..)")),
        cap(), eyes(),
        face(18, half(R"(
            444.......
            .........4
            444......#
            .........#)")),
        extra(0, 11, 15, half(R"(
            pp
            .p)")).side(whole(R"(
            1111pp
            1111pp
            111...)"), 2).joined()});
}

// The middle number of extra() is depth: beak and snout take 10 or 11 to stand in front, and tails
// take -13 or -14 to stand behind. Side drawings look to the right, so a beak's tip is at the
// right edge and a tail's at the left.
void farmyard() {
    // Comb, tail, wings and beak each have a front and a side drawing with the same number of
    // rows: 5, 5, 5 and 3. Change both together, or the part will differ in height between the
    // views.
    hat("Hen_Hat", {
        extra(0, 1, 8, half(R"(
            ...r
            r.rr
            rrrr
            .rrr
            ..rr)")).side(whole(R"(
            ....rr..rr.
            rr.rrr.rrrr
            rrrrrrrrrrr
            .rrrrrrrrr.
            ..rrrrrrr..)")),
        extra(0, -13, 14, half(R"(
            .1
            11
            11
            11
            11)")).side(whole(R"(
            11....
            1111..
            .11111
            111111
            ..1111)"), -1),
        cap(), eyes(),
        pair(13, -2, 17, whole(R"(
            .111
            1111
            1211
            121.
            11..)")).side(whole(R"(
            11111111
            .2221111
            1111111.
            .222111.
            ..111...)")),
        extra(0, 10, 18, half(R"(
            r
            r)")),
        extra(0, 11, 15, half(R"(
            .YY
            YYY
            ..Y)")).side(whole(R"(
            YYY..
            YYYYY
            YYY..)"), 3)});
    // The eyes use foot 13 and five dots, one row higher and one column wider than eyes() would
    // put them. The curl of the tail is not symmetrical, so it needs whole() where the snout can
    // use half().
    hat("Pig_Hat", {
        cap(),
        pair(9, 0, 10, whole(R"(
            111....
            1p111..
            1ppp111
            .1pp111
            .111111
            ..111..)")),
        face(13, half(R"(
            #H.....
            HH.....
            HH.....)")),
        extra(0, 10, 17, half(R"(
            .kkk
            kkPk
            kkPk
            .kkk)")).side(whole(R"(
            kkk
            kkP
            kkP
            kkk)"), 4),
        extra(0, -14, 15, whole(R"(
            .pp.
            p..p
            p.pp
            .p..)")).flat()});
}

// Ears listed before the crown are left plain here, while those listed after it, on the frog and
// the owl, are joined(). Keep the two together when reordering a list.
void woods() {
    // The eyes are drawn inside the pair on top of the head, so the face holds just the mouth and
    // cheeks. Depth 3 brings them forward, where the ears of the other caps stay at 0.
    hat("Frog_Hat", {
        crown(18, lathe('1', {8, 10, 11, 12, 13, 13, 13, 13, 13})),
        pair(7, 3, 11, whole(R"(
            ..111..
            .11111.
            11###11
            1##HH#1
            1##HH#1
            11###11
            1111111)")).joined(),
        face(17, half(R"(
            .........4.
            kk.4.......
            kk..44.....
            ......44444)"))});
    // The tuft goes through crown() with a foot of 8, the top row of cap(), so its bottom line
    // overlaps the cap and does not float above it.
    hat("Monkey_Hat", {
        pair(14, 0, 16, whole(R"(
            .111.
            11ss1
            1sss1
            1sss1
            11ss1
            .111.)")),
        cap(),
        crown(8, whole(R"(
            ..1.1
            .111.
            1111.)")).joined(),
        face(18, half(R"(
            ..ssss..
            .sssssss
            .ss#Hsss
            .ssHHsss
            ..sssssF
            .sssssss
            sssCssss
            ssssCCCC
            .sssssss)"))});
    // Copies of the stripe's four columns laid side by side meet at their 3s and form one unbroken
    // scallop. A different width or a shifted row would break that line.
    hat("Owl_Hat", {
        cap(),
        pair(10, 0, 10, whole(R"(
            3.....
            33....
            1331..
            111111
            .11111
            .11111)")).joined(),
        stripe(18, whole(R"(
            3..3
            .33.)")),
        face(17, half(R"(
            ..ffff....
            .ffffff...
            ffyyyyff..
            fyy#Hyyff.
            fyyHHyyfff
            ffyyyyff..
            .ffffff...
            ..ffff....)")),
        extra(0, 9, 18, half(R"(
            Y
            Y
            o)")).side(whole(R"(
            YY.
            YYY
            ..o)"), 5)});
    // A Shape is a bare drawing with no place of its own; pair() gives it one below.
    const Shape round_Ear = whole(R"(
        .1111.
        111111
        11ss11
        11ss11
        111111
        .1111.)");
    // Eyes and muzzle share one drawing because they share a row: the third line has the last of
    // the eye and the top of the muzzle.
    hat("Bear_Hat", {
        pair(9, 0, 10, round_Ear), cap(),
        face(18, half(R"(
            #H.....
            HH.....
            HH..sss
            ...ssHH
            ..ssssH
            ..ssssC
            ..sssCs
            ...ssss)"))});
    // The ears take the same three placing numbers as the bear's. Their list 2, 3, 3, 3, 3, 2 is
    // half of round_Ear's row widths 4, 6, 6, 6, 6, 4, so they follow the same outline in a single
    // colour.
    hat("Panda_Hat", {
        pair(9, 0, 10, lathe('X', {2, 3, 3, 3, 3, 2})), cap(),
        face(17, half(R"(
            ..XXX...
            .XX#HX..
            XXXHHX..
            XXXXX..H
            .XX....H
            ......X.)"))});
    // Antlers and ears are two separate pairs, both listed before the crown. The stripe's four
    // rows end at 14 and the face's six begin at 13, so they share two rows; there the face has
    // solid 1s around the eyes, not dots.
    hat("Deer_Hat", {
        pair(7, 0, 10, whole(R"(
            .d...d.
            .d..dd.
            .dd.d..
            d.ddd.d
            dddd.dd
            ..dddd.
            ...dd..
            ...dd..
            ....d..)")),
        pair(15, 0, 14, whole(R"(
            1111...
            1ff111.
            .1fff11
            ..11111)")),
        crown(18, lathe('1', {6, 9, 11, 12, 12, 13, 13, 13, 13})),
        stripe(14, whole(R"(
            f.....
            ...f..
            ......
            f.....)")),
        face(18, half(R"(
            1111111
            1#H1111
            1HH11ff
            ....fHH
            ...fffH
            ...ffff)"))});
}

// Their jaws are the rim of the cap, with the wearer's face between the teeth.
void cold_Blood() {
    // The flippers' nine rows end at 25, well under the cap's last row at 18, so they hang beside
    // the wearer's face.
    hat("Penguin_Hat", {
        pair(14, 0, 25, whole(R"(
            ..11
            .111
            .111
            1111
            1111
            1111
            111.
            111.
            11..)")),
        cap(),
        face(18, half(R"(
            ..####...
            .######..
            ###HH###.
            ###HH####
            #########
            kk#######
            .########)")),
        extra(0, 11, 17, half(R"(
            .YY
            YYY
            .oo)")).side(whole(R"(
            YYYY..
            YYYYYY
            oooo..)"), 3)});
    // The teeth end at row 20, two below the rim of the cap, so they show under the snout, whose
    // foot is 17. Passing nothing to back() keeps them off the back of the head, and the separate
    // side drawing carries them along the jaw.
    hat("Dinosaur_Hat", {
        extra(0, -1, 8, lathe('6', {1, 1, 2, 2, 2})).side(whole(R"(
            ..........6.....6..
            ...6.....666...666.
            ...666..66666.66666
            ...6666666666666666
            ....666666666666666)"), -3),
        extra(0, -13, 18, half(R"(
            .6
            66
            ..
            .6
            66
            ..
            .6
            66
            66)")).side(whole(R"(
            66666
            .6666
            ..66.
            ..66.
            6666.
            .666.
            ..66.
            6666.
            .666.)"), 1),
        cap(),
        extra(0, 9, 20, half(R"(
            ###.###.##
            .#...#...#)")).side(whole(R"(
            ###.###.###.###
            .#...#...#...#.)"), 2).back(nothing),
        extra(0, 9, 17, half(R"(
            ...33333333
            .33111HH111
            31111111111
            11111111111)")).side(whole(R"(
            11111111111111..
            111111111111H11.
            1111111111111111
            1111111111111111)"), 2).joined(),
        face(12, half(R"(
            .###....
            ##HH....
            ##HH....
            .###....)")).side(whole(R"(
            .###.
            ##HH#
            ##HH#
            .###.)"), -7)});
    // Three barrels nest, with widths 13, 11 and 9. Adding the rows of both lists to the middle
    // count gives 17 rows for x and 13 for the innermost; with feet at 32 and 30 they fill 16 to
    // 32 and 18 to 30, which leaves a border of two all round. The teeth take rows 18 and 19, the
    // top of the inner area, so moving one barrel means moving them too. The gills pass nothing as
    // their front view and appear from the side.
    hat("Shark_Hat", {
        extra(0, -2, 9, lathe('1', {1, 1, 1, 2, 2, 2, 2})).side(whole(R"(
            111.......
            .1111.....
            .11111....
            ..11111...
            ..111111..
            ..1111111.
            .111111111)")),
        extra(0, -15, 22, lathe('1', {1, 1, 1, 1, 2, 2, 2, 1, 1, 1})).side(whole(R"(
            11.....
            111....
            .111...
            .111111
            ..11111
            ..11111
            .111111
            .111...
            111....
            11.....)"), -2),
        pair(15, 0, 28, whole(R"(
            ...111
            ..1111
            .11111
            11111.
            111...)")),
        crown(32, barrel('1', {4, 7, 9, 10, 11, 12, 12}, 13, 13, {12, 12, 11, 9})),
        face(32, barrel('x', {6, 9, 10}, 11, 12, {10, 9})),
        face(30, barrel('_', {7, 8}, 9, 9, {8, 7})),
        extra(0, 6, 19, half(R"(
            ###.###.
            .#...#..)")).side(whole(R"(
            ###.###.###
            .#...#...#.)"), 1).back(nothing),
        face(14, half(R"(
            #H......
            HH......
            HH....3.)")).side(whole(R"(
            #H
            HH
            HH)"), -6),
        pair(13, -5, 24, nothing).side(whole(R"(
            3.3.3
            3.3.3
            3.3.3
            3.3.3)")).painted()});
}

}  // namespace

// The builders do not depend on one another, so their order decides just the order in which the
// caps reach hat(). A new builder has no effect until it is called here.
void animal_Hats() {
    pets();
    farmyard();
    woods();
    cold_Blood();
}

}  // namespace hats
