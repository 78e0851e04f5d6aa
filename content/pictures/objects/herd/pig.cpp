// A barrel on stubs. Inks: b body, d belt, e ear, i its inside, n snout, s round the eye, h and f hind and fore
// trotters, u teats.
#include "content/pictures/objects/herd/beast.h"
// clang-format off

namespace herd {

// Draws the pig and paints boar and sow from one table row. The belt is part of the shared
// drawing, with inks of its own that take the body's colours on a pig without one, and the teats
// are likewise drawn for both and coloured for the sow. pig() settles these choices and returns
// the drawing with its inks.
static Beast drawn_pig() {
    // The legs hang at 19 - 10 = 9, short enough for hold() to lengthen them. The fore legs are
    // drawn in d and f, so the belt runs down them to the trotters. With a fore_Lag of 0.5 the pig
    // walks on diagonal pairs.
    return {
        .animal = Animal::pig,
        .trunk = piece(R"(
            .......bbbbbbbb**ddddd......
            ....bbbbbbbbbbbbbddddddd....
            ...bbbbbbbbbbbbbbdddddddbb..
            ..bbbbbbbbbbbbbbddddddddbbb.
            .bbbbbbbbbbbbbbbddddddddbbb.
            .bbbbbbbbbbbbbbbddddddddbbbb
            bbbbbbbbbbbbbbbbddddddddbbbb
            bbbbbbbbbbbbbbbbbdddddddbbbb
            bbbbbbbbbbbbbbbbbddddddddbbb
            bbbbbbbbbbBbbbbbbddddddddbbb
            .bbbbbbbbbBbbbbbbddddddddbb.
            .bbbbbbbbbBbbbbbbbdddddddbb.
            ..bbbbbbbBBBBBBBBBDddddddb..
            ...bbbbbbBBBBBBBBBDddddd....
            .........BuuBuuBuuD.........
            ..........uu.uu.uu..........)"),
        .head = piece(R"(
            ..ee......EE........
            ..eeee..EEEE........
            ..eiiee.EEEE........
            ..eiiiebbbbbb.......
            ..eiiebbbbbbbb......
            .bbeebbbbbbbbbb.....
            .bbbbbbbbsssbbb.....
            bbbbbbbbsssssbbb....
            bbbbbbbbs**ssbbbnnn.
            bbbbbbbbsssssbbNnnnn
            bbbbbbbbbsssbbbNn=n=
            bbbbbb+++bbbbbbNn=n=
            .bbbbb+++bb=bbbNnnnn
            .bbbbbbbbbbb==bbnnn.
            ..bbbbbbbbbbbbb.....
            ....bbbbbbbbb.......)"),
        .front = face(R"(
            .ee.......
            .eeee.....
            .eiiee....
            .eiiiebbbb
            ..eiebbbbb
            ..bebbbbbb
            .bbbsssbbb
            .bbssssbbb
            bbbs**sbbb
            bbbssssNNN
            bbbbssNnnn
            b+++bbnn=n
            b+++bbnn=n
            .bbbbbNnnn
            ..bbbbbNNN
            ....bbbbbb)"),
        .back = 19, .hip = {-10, -10}, .shoulder = {6, -10}, .dock = {-15, -5},
        .legs = {.thigh = 6, .shin = 4, .fore = "dddf", .hind = "bbbh", .stride = 3, .lift = 2.5f, .fore_Lag = 0.5f},
        .tail = {.stub = piece(R"(
            .bbb...
            b...b..
            b.b.b..
            b..b...
            .b...**
            ..bbbbb)")},
        .eye = {17, 15}, .eye_Turned = {11, 14}, .eye_Grazing = {18, 10}, .grazing = 28, .flight = 6,
        .icon = {.eye = {2, 16}, .back = 14, .length = 18, .belly = 1},
    };
}

Dress pig(int coat) {
    static const Beast beast = drawn_pig();
    constexpr auto &pink = P::_pink.a, &a = P::_brown.a, &b = P::_brown.b;
    constexpr auto& grey = P::_grey;
    enum Marks { plain, pink_Face, belted };
    // A row has a single mark, so a pig is pink in the face or belted, not both.
    static constexpr struct { Color body, ear, hoof, snout, teats; Marks marks = plain; } rows[] = {  // boar, then sow
        {P::_skin._3, pink._1, pink._1, pink._1, pink._1},
        {P::_skin._3, pink._1, P::_orange.b._3, pink._1, pink._1},
        {b._2, b._4, a._3, a._2, a._2}, {b._2, pink._2, a._3, pink._1, a._2, pink_Face}, {b._2, b._4, a._3, a._2, a._2, belted},
        {b._3, b._5, a._4, a._3, a._3}, {b._3, pink._2, a._4, pink._1, a._3, pink_Face}, {b._3, b._5, a._4, a._3, a._3, belted},
        {grey._80, grey._95, grey._90, grey._70, a._3}, {grey._80, grey._95, grey._90, grey._70, a._3, belted},
        {P::white, pink._1, grey._40, pink._1, pink._1},
    };
    // Coat 9 gives row 4, belted, and being odd it is the sow. Eleven rows allow coats 0 to 21.
    const auto& row = rows[coat / 2];
    const bool belt = row.marks == belted;
    // Colours the ear and the ring round the eye together, so that neither stands out from the
    // other.
    const Color face = row.marks == pink_Face ? pink._1 : row.body;
    // dark() is asked about the face rather than the body, because with pink_Face the two differ.
    return {beast,
            {{'b', row.body}, {'d', belt ? grey._10 : row.body}, {'e', face}, {'s', face}, {'i', row.ear},
             {'n', row.snout}, {'h', row.hoof}, {'f', belt ? grey._40 : row.hoof},
             {'u', coat % 2 ? row.teats : inks::none}},
            dark(face)};
}

}  // namespace herd
