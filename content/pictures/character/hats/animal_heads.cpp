/*
 * Composes complete heads from placed pieces and gives each to hat() by name. Eight of the ten
 * start from the shared animal_Head(), and six take animal_Eyes(), with a row number where the
 * default does not suit; the others draw their own skull or eyes. Since these pieces cover the
 * face as well, their feet reach down to about row 31, where a cap ends at 18. Muzzles are extra()
 * pieces with a front and a side drawing, set forward by a depth of 9 or 11. Outside code enters
 * through animal_Heads, which runs the two builders.
 */
#include "content/pictures/character/hats/hat.h"

// Whole heads of pets and wild animals, worn in place of one's own.
// clang-format off
namespace hats {
namespace {

// There is a pets() in animal_hats.cpp as well. The unnamed namespace keeps each private to its
// own file; without it the two definitions would clash when linking.
void pets() {
    // The five face rows end at 29 and so begin at 25, right under the 24 handed to animal_Eyes().
    // Move the two numbers together, or the cheeks will run into the eyes.
    hat("Rabbit_Head", {
        animal_Head(),
        pair(6, 0, 14, whole(R"(
            ..11..
            .1111.
            11kk11
            1kkkk1
            1kkkk1
            1kkkk1
            1kkkk1
            1kkkk1
            11kk11
            .1kk1.
            .1111.
            .1111.
            .1111.)")).joined(),
        animal_Eyes(24),
        face(29, half(R"(
            .kk.......p
            .kk....3..3
            ........333
            .........3#
            .........33)"))});
    // The eyes have a rim and a second colour of their own, so animal_Eyes() is not used. The
    // drawing hangs on its bottom row: the two lines of dots in it hold the forehead marks away
    // from the eyes, and deleting one would let the marks drop by a row. The whiskers pass the
    // same four lines as front and side view, so edit both copies alike.
    hat("Cat_Head", {
        animal_Head(),
        pair(8, 0, 16, whole(R"(
            1.......
            11......
            1k1.....
            1kk11...
            1kkk111.
            1kkkk111
            1kk11111
            11111111
            .1111111)")).joined(),
        face(29, half(R"(
            .........3.3
            .........3.3
            ...........3
            ............
            ............
            .....444....
            ....4y#H4...
            ....4yHH4...
            ....4yHH4...
            .....444..pp
            .........##p
            .......4###4
            ........444#
            ..........##)")),
        pair(13, 5, 28, whole(R"(
            44....
            ..444.
            ......
            44444.)")).side(whole(R"(
            44....
            ..444.
            ......
            44444.)"), -1).flat()});
    // The ears come before the head and sit at depth -1, a little behind its middle, and are not
    // joined(). The whiskers at depth 6 are flat() and have no side drawing, unlike the cat's.
    hat("Mouse_Head", {
        pair(12, -1, 17, whole(R"(
            ...11111...
            .111111111.
            .11kkkkk11.
            11kkkkkkk11
            11kkkkkkk11
            11kkkkkkk11
            11kkkkkkk11
            .11kkkkk11.
            .111111111.
            ...11111...)")),
        animal_Head(), animal_Eyes(),
        extra(0, 11, 30, half(R"(
            ..pp
            ..pp
            ...3
            .333
            ..3#
            ..3#)")).side(whole(R"(
            1111....
            111111pp
            111111pp
            11111...
            1333....
            11##....)"), 2).joined(),
        pair(11, 6, 28, whole(R"(
            444...
            ...44.
            ......
            44444.)")).flat()});
    // The blaze is twenty rows ending at 31, so it runs from row 12 down to the chin, one column
    // from the middle until it spreads over the muzzle. It is listed before the eyes, which share
    // some of its rows. The tongue fills the last two rows of both muzzle drawings, which keeps
    // the views in step. The ears come last and hang from row 16 to 29 outside the head.
    hat("Beagle_Head", {
        animal_Head(),
        face(31, half(R"(
            ......#
            ......#
            ......#
            ......#
            ......#
            ......#
            ......#
            ......#
            ......#
            ......#
            .....##
            ....###
            ..#####
            .######
            #######
            #######
            #######
            #######
            .######
            ..#####)")),
        animal_Eyes(22),
        extra(0, 9, 31, half(R"(
            ...HHH
            ...HHH
            .....H
            .H...H
            ..HHH.
            ....pp
            ....pp)")).side(whole(R"(
            ######HH
            ######HH
            ########
            ########
            #HHHHHH.
            ###pp#..
            ...pp...)"), 5).joined(),
        pair(13, -2, 29, whole(R"(
            ...666
            ..6666
            .66666
            .66666
            666666
            666666
            666666
            666666
            666666
            666666
            666666
            66666.
            66666.
            .666..)"))});
    // Brows, eyes and the marking on the muzzle are one drawing, and its sixth row holds both the
    // bottom of the eye and the first cell of the marking. The eyes therefore cannot be moved by
    // changing a foot; their rows have to be redrawn. The line of dots keeps the brows apart from
    // them.
    hat("Shiba_Head", {
        animal_Head(),
        pair(8, 0, 15, whole(R"(
            ..1....
            .111...
            .1#11..
            11##11.
            1####11
            1####11
            1111111
            1111111)")).joined(),
        face(31, half(R"(
            .......##....
            .......##....
            .............
            ......HHH....
            ......H#H....
            ......HHH...#
            .###.......##
            ######...####
            #############
            #############
            #############
            .############
            ..###########
            .....########)")),
        extra(0, 9, 30, half(R"(
            ...HH
            ...HH
            H...H
            .HHH.
            ....p)")).side(whole(R"(
            11111HH
            #####HH
            #######
            HHHHHH.
            ####p..)"), 5).joined()});
}

// Monkey, bear and panda list their ears before animal_Head(). Squirrel and dinosaur replace that
// head with a crown of their own, because their outline is different.
void wild() {
    // The tuft's foot of 12 is chosen to meet the top of the shared head, so it has to follow if
    // that head changes height. The pale face patch has no eyes in it; animal_Eyes() adds them,
    // listed after the patch.
    hat("Monkey_Head", {
        pair(14, 0, 25, whole(R"(
            ..1111
            .11111
            11sss1
            1ssSs1
            1ssSs1
            11sss1
            .11111
            ..1111)")),
        animal_Head(),
        crown(12, whole(R"(
            ..1.1
            .1111
            1111.)")).joined(),
        face(31, half(R"(
            ...ssss...
            ..ssssss..
            .sssssssss
            .sssssssss
            .sssssssss
            .sssssssss
            ..ssssssss
            ..ssssssFs
            .sssssssss
            ssssssssss
            sssFssssss
            ssssFFFFFF
            .sssssssss
            ...sssssss)")),
        animal_Eyes()});
    // Twenty numbers ending at row 31 start at row 12. They swell to 14 for rows 23 to 27, which
    // makes the cheeks, and close to 7 at the chin. The ears come after the crown and are joined()
    // to it. The stripes have a drawing for each side of the head: in front the outer lines stop
    // early to leave room for the eyes, while the back() drawing carries them through all seven
    // rows.
    hat("Squirrel_Head", {
        crown(31, lathe('1', {5, 8, 9, 10, 10, 11, 11, 11, 11, 12, 13, 14, 14, 14, 14, 14, 13, 12, 10, 7})),
        pair(8, 0, 14, whole(R"(
            3....
            .33..
            .33..
            .111.
            11f11
            1fff1
            1fff1
            11111
            11111)")).joined(),
        face(19, half(R"(
            ..3.f3
            ..3.f3
            ..3.f3
            ..3.f3
            ....f3
            ....f3
            .....3)")).back(half(R"(
            ..3.f3
            ..3.f3
            ..3.f3
            ..3.f3
            ..3.f3
            ..3.f3
            ..3.f3)")),
        face(31, half(R"(
            ..fffff......
            .fffffff....C
            fffffffffffCC
            ffkkffffffffC
            fffffffffcccf
            .ffffffffffc#
            ..fffffffffc#
            .....fffffffc)")),
        animal_Eyes()});
    // The muzzle's seven rows end at 30 and begin at 24, so the eyes are given row 22 to stay
    // above it. Nose and mouth are on the same rows in both views; shift them in the two drawings
    // together.
    hat("Bear_Head", {
        pair(10, 0, 16, whole(R"(
            ..111..
            .11111.
            11sss11
            11sss11
            11sss11
            .11111.
            ..111..)")),
        animal_Head(), animal_Eyes(22),
        extra(0, 9, 30, half(R"(
            ..sss
            .ssHH
            sssHH
            ssssH
            ssssc
            ssccs
            .ssss)")).side(whole(R"(
            sssss..
            sssssHH
            sssssHH
            sssssss
            sssssss
            sscccc.
            sssss..)"), 4).joined()});
    // The eyes are part of the dark patches, so there is no animal_Eyes() here, and moving the
    // face's foot moves patch and eye as one. The front of the muzzle has just the four rows with
    // nose and mouth; the side view needs six, since it must also show the fur that gives the
    // snout its shape.
    hat("Panda_Head", {
        pair(10, 0, 16, lathe('X', {2, 3, 4, 4, 4, 3, 2})),
        animal_Head(),
        face(26, half(R"(
            ...XXX....
            ..XXXXX...
            .XXX#HX...
            XXXXHHX...
            XXXXXXX...
            XXXXXX....
            .XXX......)")),
        extra(0, 9, 29, half(R"(
            ..HH
            ...H
            H..H
            .HH.)")).side(whole(R"(
            111...
            1111HH
            11111H
            111111
            1HHHH.
            1111..)"), 4).joined()});
    // The barrel has eight rows above, ten at full width and three below, 21 in all, so with its
    // foot at 31 the skull starts at row 11. The jaw ends on that same row and is joined() to it.
    // Its two drawings have eleven rows each, with the lip line on the fifth and the upper teeth
    // on the sixth and seventh. Teeth and mouth are painted into the snout here, not hung below it
    // as on the cap, so a row added to one view must be added to the other.
    hat("Dinosaur_Head", {
        extra(0, -1, 11, lathe('6', {1, 1, 2, 2, 2})).side(whole(R"(
            .........6.....6..
            ...6....666...666.
            ...666.66666.66666
            ...666666666666666
            ....66666666666666)"), -4),
        extra(0, -13, 29, half(R"(
            .6
            66
            66
            ..
            .6
            66
            66
            ..
            .6
            66
            66
            ..
            .6
            66
            66)")).side(whole(R"(
            666666
            .66666
            ..666.
            ...66.
            ..666.
            66666.
            .6666.
            ..666.
            ...66.
            ..666.
            66666.
            .6666.
            ..666.
            ...66.
            ...66.)")),
        crown(31, barrel('1', {5, 8, 9, 10, 11, 11, 11, 11}, 12, 10, {11, 10, 8})),
        face(19, half(R"(
            4444.....
            .###44...
            .##HH....
            .##HH....
            ..###....)")).side(whole(R"(
            4444..
            .###44
            .##HH.
            .##HH.
            ..###.)"), -7),
        extra(0, 9, 31, half(R"(
            ...11111111
            .111111H111
            1111111H111
            11111111111
            44444444444
            E###E###E##
            EE#EEE#EEE#
            1EEEEEErrrr
            1EE#EEE#rrr
            .1111111111
            ..111111111)")).side(whole(R"(
            111111111111111...
            11111111111111H11.
            111111111111111111
            111111111111111111
            144444444444444444
            11E###E###E###E##.
            111E#EEE#EEE#.....
            1111ErrrrrEE......
            11111EE#EEE#EE#...
            1111111111111111..
            .11111111111111...)"), 2).joined()});
}

}  // namespace

// The calls are independent, and pets() means the one in this file. A head added to either builder
// needs no change here; a new builder does.
void animal_Heads() {
    pets();
    wild();
}

}  // namespace hats
