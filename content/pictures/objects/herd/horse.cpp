// Long in leg and face, under a mane. Inks: b body, m mane, t tail, k blaze, z muzzle, c cannons, p pasterns, h hooves.
#include "content/pictures/objects/herd/beast.h"
// clang-format off

namespace herd {

// Draws the horse and colours it from a table with one row per coat. The coat number is the row
// itself, without the pairing of male and female that cows and pigs have. Pictures, legs, crest
// and tail name their inks by letter, and horse() hands out the row's colours for them, mixing the
// muzzle from the body. The one drawing is shared by the coats.
static Beast drawn_horse() {
    // The eye positions are the ends of the grazing movement. Halfway down from {23, 37} to {25,
    // 12} the head is at {24, 24.5}, pushed forwards by 3 to x = 27 and tilted by -27.5 of the 55
    // degrees. A flight of 0 makes frame 0 of the run the stretched one.
    return {
        .animal = Animal::horse,
        .trunk = piece(R"(
            .....bbbbbb..........bbbbb....
            ...bbbbbbbbbbbb**bbbbbbbbbbb..
            ..bbbbbbbbbbbbbbbbbbbbbbbbbbb.
            .bbbbbbbbbbbbbbbbbbbbbbbbbbbb.
            bbbbbbbbbbbbbbbbbbbbbbbbbbbbbb
            bbbbbbbbbbbbbbbbbbbbbbbbbbbbbb
            bbbbbbbbbbbbbbbbbbbbbbbbbbbbbb
            bbbbbbbbbbBbbbbbbbbbbbbbbbbbbb
            bbbbbbbbbbBbbbbbbbbbBbbbbbbbbb
            .bbbbbbbbbBbbbbbbbbbBbbbbbbbb.
            .bbbbbbbbBBbbbbbbbbbBbbbbbbbb.
            ..bbbbbbbBBBBBBBBBBBBBbbbbbb..
            ...bbbbbBBBBBBBBBBBBBBbbbbb...
            ...........BBBBBBBBBBB........)"),
        .head = piece(R"(
            .....b...B...........
            ....bbb.BBB..........
            ....bBbmmmB..........
            ...mbBbmmmmm.........
            ..mmbbbmmmmmm........
            .mmmbbbbmmmmmm.......
            .mmbbbbbbbbmmkk......
            mmmbbbbbbbbbbkkk.....
            mmbbbbbbbbbbbbkkk....
            mmbbbbbbb**bbbbkkkz..
            mmbbbbbbbbbbbbbbkzzz.
            .mbbbbbbbbbbbbbbzzzzz
            ..bbb+++bbbbbbbzzz=zz
            ..bbbbbbbbbbbbbzzzzzz
            ...bbbbbbbbbbbz=zzzzz
            .....bbbbbbbbbzz===z.
            ..........bbbbzzzzz..)"),
        .front = face(R"(
            ..b......
            .bbb.....
            .bBb...mm
            .bBbbmmmm
            .bbbbmmmm
            .mbbbbmmm
            mbbbbbbmm
            mbbbbbbbm
            mbbbbbbbk
            mbb**bbbk
            mbbbbbbbk
            mbbbbbbbk
            .m++bbbkk
            ..bbbzzzk
            ...bzzzzz
            ....zz=zz
            ....zzzzz
            .....zzzz)"),
        .back = 25, .hip = {-11, -9}, .shoulder = {9, -9}, .withers = {9, -4}, .dock = {-14, -2},
        .legs = {.thigh = 6, .shin = 3, .fore = "bcpH", .hind = "bcpH", .stride = 5, .lift = 4},
        .neck = {.root = 11, .top = 8, .nape = {-4, -2}, .crest = 'm', .seamless = true},
        .tail = {.length = 18, .root = 3, .middle = 6.5f, .tip = 2, .inks = "tt"},
        .eye = {23, 37}, .eye_Turned = {22, 34}, .eye_Grazing = {25, 12}, .grazing = 55, .flight = 0,
        .doe_Eyed = true, .icon = {.eye = {6, 21}, .back = 14},
    };
}

Dress horse(int coat) {
    static const Beast beast = drawn_horse();
    constexpr auto &a = P::_brown.a, &b = P::_brown.b, &orange = P::_orange.a;
    constexpr auto& grey = P::_grey;
    constexpr Color white = P::white;
    // Read by position, and mane and tail alone may be left out; the other five have no fallback
    // to the body, so a leg without markings repeats the body's colour. White climbs the leg
    // column by column: coat 6 has it on pastern and hoof, coat 14 on the cannon as well. Order is
    // the coat number, so a row put in the middle would renumber those after it.
    static constexpr struct { Color body, blaze, cannon, pastern, hoof, mane = a._5, tail = a._4; } rows[] = {
        {a._2, a._1, a._2, a._2, a._2},
        {b._2, b._0_75, b._2, b._2, b._2},
        {b._3, b._1, b._3, b._3, b._3},
        {orange._3, orange._1_25, orange._3, orange._3, orange._3},
        {grey._70, grey._40, grey._70, grey._70, grey._70, grey._90, grey._85},
        {a._2, white, a._2, a._3, a._3},
        {a._2, white, a._2, white, white},
        {b._2, white, b._2, b._1, b._2},
        {b._2, white, b._2, white, white},
        {b._3, b._0_75, b._3, b._1, grey._30},
        {b._3, P::skin, b._3, b._3, a._3, orange._3, orange._3},
        {orange._3, white, orange._3, white, white},
        {orange._3, orange._2, orange._3, orange._3, a._3, P::_yellow._1, P::_yellow._1},
        {grey._70, white, grey._70, white, white, grey._90, grey._85},
        {a._2, white, white, white, white},
        {b._2, white, white, white, white},
        {b._3, white, white, white, white},
        {orange._3, white, white, white, white},
        {grey._70, white, white, white, white, grey._90, grey._85},
        {white, white, white, white, white, grey._20, grey._15},
    };
    // The table has 20 rows, so coat must be 0 to 19.
    const auto& row = rows[coat];
    // The muzzle is an even mix of the body and a pale tone, which keeps it related to the coat
    // without a column of its own.
    return {beast,
            {{'b', row.body}, {'k', row.blaze}, {'z', blend(row.body, rgb(0xFFDCC8), 0.5f)}, {'c', row.cannon},
             {'p', row.pastern}, {'h', row.hoof}, {'m', row.mane}, {'t', row.tail}}};
}

}  // namespace herd
