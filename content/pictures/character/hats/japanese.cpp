/*
 * Composes Japanese headgear from small pixel shapes and passes each finished design to hat()
 * under its name. A design is a list of pieces in which the later ones cover or colour the earlier
 * ones, so the order decides whether a band hides the foot of a cap or a cord shows on it. Parts
 * that several hats have in common are local constants, copied into each design. The helpers share
 * no state with one another.
 */
#include "content/pictures/character/hats/hat.h"

// Helmets, hoods and straw of old Japan.
// clang-format off
namespace hats {
namespace {

// One helmet under five crests.
void samurai() {
    // The neck guard fills rows 18 to 27 and the window rows 19 to 28, so the cut starts right
    // under the bowl's foot at 18 and runs out through the guard's lower edge. With an empty top,
    // barrel gives seven rows of half width 10 and then three of 11.
    const Design helmet{
        crown(27, lathe('1', {12, 13, 13, 14, 14, 15, 15, 16, 16, 17})),
        stripe(27, whole(R"(
            ...
            3Y3
            ...
            ...
            3Y3
            ...
            ...
            YYY)")),
        face(28, barrel('_', {}, 10, 7, {11, 11, 11})),
        crown(18, lathe('1', {5, 8, 10, 11, 11, 12, 12, 12})),
        stripe(16, whole(R"(
            .2..
            .2..
            .2..
            .2..
            .2..)")),
        pair(13, 5, 20, whole(R"(
            111.
            1Y11
            1Y11
            .111)")),
        peak('X', 4)};
    // operator+ takes its first design by value, so each call starts from an unchanged helmet.
    // Front and profile share the foot at 16; a crest of 13 rows therefore begins at row 4.
    const auto crest = [&](const char* name, Shape front, Shape profile) {
        hat(std::string("Samurai_") + name,
            helmet + Design{extra(0, 9, 16, std::move(front)).side(std::move(profile), 2)});
    };
    crest("Shovel", half(R"(
        YY.YY......
        .YYyY......
        ..YyY......
        ..YyY......
        ...YyY.....
        ...YyY.....
        ....YyY....
        ....YyY....
        .....YyY...
        ......YyY.Y
        .......YyYy
        ........YYy
        ..........Y)"), whole(R"(
        ..Y.Y
        ..YyY
        ..Yy.
        ..Yy.
        .YyY.
        .Yy..
        .Yy..
        .Yy..
        YyY..
        Yy...
        Yy...
        Yy...
        YY...)"));
    // half doubles the last column, so the middle prong, one pixel wide here, comes out two wide.
    // Front and profile both have 13 rows, which keeps the tips level when the head turns.
    crest("Trident", half(R"(
        .......y
        .......y
        ......Yy
        y.....Yy
        yY....Yy
        yY....Yy
        yY....Yy
        yY....Yy
        YyY...Yy
        .YyYYYYy
        ..YYyyyy
        .....YYy
        .......Y)"), whole(R"(
        .y..
        .y..
        .yY.
        .yY.
        yyYy
        yyYy
        yyYy
        yyYy
        YyYY
        .yY.
        .yY.
        .yY.
        .Y..)"));
    // The shape isn't symmetrical, so it is drawn whole. It serves front and profile alike, and
    // only the shift in crest tells the two apart.
    const Shape carp = whole(R"(
        YY...YY...
        .YyYyY....
        ..YyY.....
        ..YyY.....
        .YyyY.....
        YYyOyY....
        .YOyOyYY..
        YYyOyyyyY.
        .YOyyyHyyY
        ..YyyyyyY.
        ...YYYYYYY)");
    crest("Carp", carp, carp);
    crest("Crescent", half(R"(
        y............
        yY...........
        yY...........
        YyY..........
        .yyY.........
        .YyyY........
        ..YyyYY......
        ...YyyyYYYYYY
        .....YYyyyyyy
        ........YYYYY)"), whole(R"(
        ...y
        ..yY
        ..yY
        .yyY
        .yY.
        yyY.
        yyY.
        yyY.
        yY..
        YY..)"));
    // This doesn't fit crest, which adds a single extra: it needs a mirrored pair and paint. The
    // antlers end at row 13 and the paint fills rows 11 to 15.
    hat("Samurai_Antlers", helmet + Design{
        pair(7, 3, 13, whole(R"(
            .d...d..
            .d..dd..
            .dd.d...
            ..ddd..d
            d..dd.dd
            ddddddd.
            ..dddd..
            ....dd..
            ....ddd.
            .....dd.)")),
        face(15, whole(R"(
            yy.yy.yy
            YY.YY.YY
            ........
            yy.yy.yy
            YY.YY.YY)"))});
}

void soldiers() {
    // The cloth behind fills rows 19 to 27, so it begins just under the hat's foot at 18. In
    // profile it is less than half as wide, 6 from the middle at most against 14. The stripe of
    // one row colours only the hat's edge.
    hat("Asigaru", {
        extra(0, -6, 27, lathe('1', {12, 12, 12, 13, 13, 13, 13, 14, 14}))
            .side(lathe('1', {5, 5, 5, 5, 6, 6, 6, 6, 6}), -2),
        crown(18, lathe('1', {1, 2, 4, 7, 10, 13, 16, 18, 18})),
        stripe(18, whole("R")),
        face(16, half(R"(
            .YY
            YY.
            YY.
            .YY)")).side(whole(R"(
            .YY.
            Y..Y
            .YY.)"), -2)});
    // Rows of dots at the bottom count towards the foot, so the knot's ends stop at row 26 from
    // the front and at 25 in profile. The window comes last, to cut the finished hood; it reaches
    // 9 from the middle where the hood has 12, which leaves 3 pixels of cloth on each side.
    hat("Ninja", {
        extra(-2, -14, 27, whole(R"(
            ..666..
            ..666..
            .66.66.
            .66.66.
            66...66
            66...66
            66...6.
            6......
            .......)")).side(whole(R"(
            .....666
            66666666
            .666..66
            .....66.
            ....66..
            ..666...
            .66.....
            ........
            ........)"), -2),
        crown(31, barrel('1', {6, 9, 10, 11, 11}, 12, 11, {11, 11, 10, 8})),
        stripe(18, whole(R"(
            6
            6
            6)")),
        face(30, half(R"(
            22.......
            ..2222222
            .........)")),
        face(26, lathe('_', {8, 9, 9, 9, 9, 8}))});
    // Widths 1 to 14 give straight slopes over rows 5 to 18. The last crown covers rows 17 and 18
    // once more, one pixel wider on each side, and so makes the folded edge.
    hat("Paper_Samurai", {
        crown(18, lathe('1', {1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14})),
        pair(8, 3, 15, whole(R"(
            66.......
            .666.....
            .66666...
            ..66666..
            ..666666.
            ...666666
            ...666666
            ....66666)")),
        extra(0, 6, 16, lathe('6', {1, 2, 3, 4, 5})),
        crown(18, lathe('1', {14, 15}))});
}

void shrines() {
    // The band fills rows 16 to 18 and covers the foot of the cap above it, which is also at 16
    // and 11 from the middle. The cord colours row 17 and has to follow the band to show on it.
    const Piece band = crown(18, lathe('1', {11, 12, 12})), cord = stripe(17, whole("6"));
    hat("Onyouji_Tall", {
        crown(16, lathe('1', {3, 5, 6, 6, 7, 7, 7, 7, 8, 8, 8, 9, 9, 10, 11})).side(whole(R"(
            ....111111............
            ..1111111111..........
            .1111111111111........
            .11111111111111.......
            1111111111111111......
            11111111111111111.....
            11111111111111111.....
            111111111111111111....
            111111111111111111....
            1111111111111111111...
            1111111111111111111...
            11111111111111111111..
            11111111111111111111..
            111111111111111111111.
            1111111111111111111111)")),
        face(12, half(R"(
            ..2
            .2.
            .2.
            .2.
            ..2)")).side(nothing),
        band, cord});
    // stroke returns a whole canvas, so the foot must be ground for the knots' rows to be rows of
    // the head's canvas. The line climbs from row 11 to 3.6 and falls to 18, where it thins to
    // 1.2. The pin is 16 pixels long from the front and one pixel in profile, seen end on.
    hat("Onyouji_Curve", {
        crown(ground, stroke('1', {{-3, 11, 1.5}, {-6, 5, 1.5}, {-11, 3.6, 1.5}, {-16, 6, 1.5},
                                   {-18, 12, 1.5}, {-18, 18, 1.2}})),
        extra(0, -3, 13, barrel('1', {2, 3}, 4, 6, {})),
        extra(0, -3, 11, lathe('Y', {8})).side(whole("Y")),
        crown(16, lathe('1', {7, 9, 10, 11})),
        band, cord});
    // The lowest row, 20, has just three pixels at each end, so the brim droops there; the weave
    // ends at 18 and stays clear of it.
    hat("Wanderer", {
        crown(20, half(R"(
            .............1111111
            .........11111111111
            ......11111111111111
            ....1111111111111111
            ..111111111111111111
            .1111111111111111111
            11111111111111111111
            11111111111111111111
            11111111111111111111
            111.................)")),
        stripe(18, whole(R"(
            ..2
            222
            .2.
            .2.
            222
            2..
            2..)")),
        face(18, whole(R"(
            .......3.
            .......3.
            ......333)"))});
    hat("Monk", {
        crown(31, barrel('1', {7, 10, 11, 12, 12, 12, 12, 12, 12, 12, 12, 12}, 13, 10, {})),
        stripe(31, whole(R"(
            22..
            ....
            ..22
            ....
            22..
            ....
            ..22
            ....
            22..
            ....
            ..22
            ....
            22..
            ....
            ..22
            ....
            22..
            3333
            .2.2
            2323)")),
        face(25, half(R"(
            3333333
            3C1C1C1
            3C1C1C1
            3C1C1C1
            3333333)"))});
    // Each row of the tile stands one pixel further left than the row above, so the repeated tile
    // reads as a twist. The negative x puts the knot on the near side.
    hat("Headband", {
        crown(18, lathe('1', {12, 13, 13})),
        stripe(18, whole(R"(
            ..66
            .66.
            66..)")),
        extra(-8, 8, 18, whole(R"(
            11...16
            161.161
            .16161.
            ..111..
            ..161..
            ..111..
            ...1...)"))});
}

}  // namespace

void japanese() {
    samurai();
    soldiers();
    shrines();
}

}  // namespace hats
