/*
 * Registers full animal heads, built from the same ordered pieces as hats but large enough to take
 * the place of the player's own head. Parts that grow out of the head, such as combs, horns and
 * manes, are mostly listed before it so that it covers their roots; eyes, markings, beaks and
 * snouts follow and lie on top. Digits take the game's tints, and other marks keep their own
 * colour. Birds share one body shape, while the farm animals differ more and bring their own.
 */
#include "content/pictures/character/hats/hat.h"

// Whole heads of birds and farm animals, worn in place of one's own.
// clang-format off
namespace hats {
namespace {

void birds() {
    // Three birds copy this one shape, so a change to its outline moves the fit of their combs,
    // beaks and masks as well. It is drawn in 1, the main tint, so it can be recoloured.
    const Piece egg = crown(31, barrel('1', {4, 7, 8, 9, 10, 11, 11}, 12, 9, {11, 11, 9, 7}));
    // The comb comes before the egg, which hides its lower rows. The wattle is listed before the
    // beak so that the beak overlaps it, and the speckles are a painted shade of the tint, so they
    // need the egg beneath them.
    hat("Hen_Head", {
        extra(0, 1, 12, half(R"(
            ....r
            ...rr
            rr.rr
            rrrrr
            .rrrr
            ..rrr
            ...rr)")).side(whole(R"(
            ......rr......
            .....rrrr..rr.
            .rr..rrrr.rrrr
            rrrr.rrrrrrrrr
            rrrrrrrrrrrrr.
            .rrrrrrrrrrr..
            ..rrrrrrrrr...)")),
        egg, animal_Eyes(22),
        stripe(30, whole(R"(
            2..2
            .22.)")),
        extra(0, 10, 31, half(R"(
            .r
            rr
            rr
            r.)")).side(whole(R"(
            .rr
            rrr
            rrr
            .r.)"), 1),
        extra(0, 11, 27, half(R"(
            ..Y
            .YY
            YYY
            ooo
            ..Y)")).side(whole(R"(
            YYY....
            YYYYY..
            YYYYYYY
            ooooo..
            YYY....)"), 3)});
    // The joined tuft keeps its bottom row unshaded and puts outline only on empty cells, so no
    // dark line separates it from the egg. An ordinary outline would make it look like a separate
    // object lying on top.
    hat("Duck_Head", {
        egg,
        crown(12, whole(R"(
            1..1.
            11.11
            .111.
            .111.)")).joined(),
        animal_Eyes(22),
        face(25, half(R"(
            kk........
            kk........)")),
        extra(0, 11, 29, half(R"(
            ....ooo
            ...oOoo
            .oooooo
            ooooooo
            .OOOOOO
            ..ooooo)")).side(whole(R"(
            ooo........
            oooOo......
            oooooooooo.
            ooooooooooo
            OOOOOOOOOO.
            oooooooo...)"), 3)});
    // The dark mask leaves parts of the egg in the main tint. Eyes come after it, or it would
    // paint over them. As a face piece it is skipped from behind, where the egg shows whole.
    hat("Penguin_Head", {
        egg,
        face(31, half(R"(
            ...####...
            ..######..
            .########.
            .#########
            ##########
            ##########
            ##########
            ##########
            kk########
            kk########
            .#########
            .#########
            ..########
            ....######)")),
        animal_Eyes(24),
        extra(0, 10, 27, half(R"(
            .YY
            YYY
            .oo)")).side(whole(R"(
            YYYYY..
            YYYYYYY
            ooooo..)"), 4)});
}

void farmyard() {
    // Each p of the ear lining has filled cells on all four sides, so from behind turned_Away
    // replaces it with 1 and the ear shows its plain back. Keep a border of 1 around the lining
    // when redrawing it, or pink cells will remain.
    hat("Pig_Head", {
        animal_Head(),
        pair(9, 0, 15, whole(R"(
            111.....
            1p111...
            1ppp111.
            1pppp111
            .1ppp111
            .1111111
            ..111...)")),
        animal_Eyes(22),
        face(26, half(R"(
            kkk.........
            kkk.........)")),
        extra(0, 10, 28, half(R"(
            ..kkk
            .kkkk
            kkPkk
            kkPkk
            .kkkk)")).side(whole(R"(
            kkkk.
            kkkkk
            kkkkP
            kkkkP
            kkkkk)"), 4)});
    // Bristles come before the head, which covers their base, and tusks come last, over the snout.
    // The eyes are part of the face drawing here, so their side version carries its own shift of
    // -5. In the side drawing the snout starts with 1s, to blend into the tinted cheek.
    hat("Boar_Head", {
        extra(0, -1, 13, half(R"(
            ..c
            c.c
            ccc
            ccc
            ccc)")).side(whole(R"(
            ....c..c..c..c..
            .c.cc.cc.cc.cc..
            .cccccccccccccc.
            cccccccccccccccc
            cccccccccccccccc)"), -2),
        animal_Head(),
        pair(11, 0, 16, whole(R"(
            1.....
            111...
            1c111.
            1cc111
            .1cc11
            ..1111)")),
        stripe(29, whole(R"(
            3....
            .....
            ...3.
            .....
            .3...)")),
        face(22, half(R"(
            .......c
            .......c
            .......c
            CC....cc
            .CCC...c
            .##HH..c
            .##HH...
            ..###...)")).side(whole(R"(
            CC...
            .CCC.
            .##HH
            .##HH
            ..###)"), -5),
        extra(0, 10, 29, half(R"(
            ..eee
            .eeee
            eeCee
            eeCee
            .eeee)")).side(whole(R"(
            11111ee.
            11111eee
            11111eeC
            11111eeC
            11111eee)"), 4),
        pair(7, 10, 30, whole(R"(
            #..
            #..
            ##.
            ##.
            ###
            .##)")).side(whole(R"(
            ..#
            ..#
            .##
            .##
            ###
            ##.)"), 1)});
    // The head is a fixed dark colour and only the patches use 1, so a tint recolours the patches
    // alone. Those are uneven and are mirrored from behind, keeping each on its own side of the
    // head. Horns and ears at z 0 are listed under the head, but in the side view the twin turned
    // to the viewer is drawn in the second pass, over it.
    hat("Cow_Head", {
        pair(8, 0, 13, whole(R"(
            d...
            d...
            dd..
            ddd.
            .ddd
            ..dd)")),
        pair(15, 0, 20, whole(R"(
            .111111
            1kkk111
            11kkk11
            ..1111.)")),
        crown(31, barrel('#', {5, 8, 10, 11, 11}, 12, 12, {11, 10, 7})),
        crown(25, whole(R"(
            ....11111.........111...
            ..11111111.......111111.
            .111111111.......1111111
            1111111111........111111
            11111111111........11111
            11111111111..........111
            11111111111.............
            11111111111.............
            11111111111.............
            1111111111..............
            .11111111...............
            ..1111..................)")).painted(),
        animal_Eyes(22),
        extra(0, 8, 31, half(R"(
            ..kkkkkkk
            .kkkkkkkk
            kkkkPPkkk
            kkkkPPkkk
            kkkkkkkkk
            .kkkkkPPP
            ..kkkkkkk)")).side(whole(R"(
            .kkkkkkkk.
            kkkkkkkkkk
            kkkkkkkPPk
            kkkkkkkPPk
            kkkkkkkkkk
            kkkPPPPPP.
            .kkkkkkk..)"), 4)});
    // The mane sits at z -9: from the front it falls on the rear canvas and, as trim, shows only
    // outside the skull; from behind its depth passes 5.5 and it is drawn over the head. The
    // muzzle's side drawing ends in two blank rows because shapes stand on their last row. With
    // them both drawings have 14 rows and start at the same height; without them the side one
    // would drop by two.
    hat("Horse_Head", {
        extra(0, -9, 31, barrel('6', {2}, 3, 18, {2, 1})).side(whole(R"(
            .......666666
            ....666666666
            ..6666666666.
            ...666666....
            .666666......
            ..66666......
            666666.......
            .66666.......
            666666.......
            .66666.......
            666666.......
            .66666.......
            666666.......
            .66666.......
            666666.......
            .66666.......
            666666.......
            .66666.......
            .666666......
            ..66666......
            ...666.......)")),
        crown(31, barrel('1', {5, 7, 9}, 10, 9, {9, 9, 9, 8, 8, 8, 7, 6})),
        pair(7, 0, 13, whole(R"(
            .1..
            111.
            1k11
            1k11
            1k11
            1111
            1111)")).joined(),
        extra(0, 8, 33, half(R"(
            .....#
            .....#
            ....1#
            ..111#
            .1111#
            .11111
            .11111
            .sssss
            ssssss
            ssCCss
            ssCsss
            ssssss
            .ssFFF
            ..ssss)")).side(whole(R"(
            111............
            1111##.........
            111111###......
            111111111##....
            1111111111111..
            11111111111sss.
            1111111111sssss
            1111111111ssCCs
            1111111111sssss
            1111111111sssss
            ...111111sFFFF.
            ......111ssss..
            ...............
            ...............)"), 4).joined(),
        face(21, half(R"(
            .HH.....
            H#H.....
            HHH.....
            .HH.....)")),
        extra(0, 5, 16, half(R"(
            ..66
            .666
            6666
            6666
            6.66
            ...6)"))});
}

}  // namespace

// Run once from hat_pictures, through the list of families in hat.cpp.
void farm_Heads() {
    birds();
    farmyard();
}

}  // namespace hats
