/*
 * Draws a classroom: desks, chairs, fans and an eye test typed out in `things`, and a blackboard,
 * a compass and a cradle of swinging balls made by recipes. The compass comes in parts that are
 * laid over each other, so surface, border and hand all measure from the one middle set in
 * on_dial(). The cradle's frame and balls are separate pictures too, on the same 32 by 32 grid,
 * and their coordinates have to fit together. school() registers everything.
 */
#include "content/pictures/blocks/board.h"
#include "content/pictures/blocks/round.h"

namespace {

using P = struct _Palette;

// clang-format off
constexpr Board blackboard{'1', 'w', 'W', 'D', R"(
    .#......yy
    ##...x...y
    .#..xxx.yy
    .#...x..y.
    .#......yy)", R"(
    .....bbb
    ##.p.xxx)"};

// The frames of these chairs are drawn in letters, not in the ' and : of the office chairs, so
// `_Back` asks for another set of marks here.
#define SEAT {{"_Back", marks::fixed}, {"_Front_Back", marks::B}, {"_Front_Front", marks::A}}
constexpr Drawing things[] = {
    {.name = "Tile_School_Table_Top", .layers = TWO_LAYERS, .join = Drawing::Join::row, .hangs = true, .half = true,
     .rows = R"(
        .8888888
        80000000
        81111111
        .8888888)"},
    // A pupil's desk, with books on its shelf.
    {.name = "Tile_School_Table_A_Bottom", .rows = R"(
        .XmXXXXXXXXXXmX.
        .XmXrrrrXXXXXmX.
        .XmX###rXjjjXmX.
        .XmmmmmmmmmmmmX.
        .XmXMMMMMMMMXmX.
        .XmX........XmX.
        .XmX........XmX.
        .XmX........XmX.
        .XmXMMMMMMMMXmX.
        .XmX........XmX.
        .XmX........XmX.
        .XXX........XXX.)"},
    {.name = "Tile_School_Table_B_Bottom", .join = Drawing::Join::row, .ends = 4, .half = true, .rows = R"(
        .XmMMMMM
        .XmMxxxx
        .XmMxxMM
        .XmMmmmm
        .XmXXXXX
        .XmX....
        .XmX....
        .XmX....
        .XmX....
        .XmX....
        .XmX....
        XXXX....)"},
    {.name = "Tile_School_Chair_Right", .layers = SEAT, .rows = R"(
        ..88........
        .8018.......
        M8018.......
        M8018.......
        M8168.......
        Mm88........
        Mm..........
        Mm..........
        Mm..........
        M8888888888.
        M80000000018
        Mm888888888.
        Mm.......mM.
        MmMMMMMMMmM.
        Mm.......mM.
        XX.......XX.)"},
    {.name = "Tile_School_Chair_Front", .layers = SEAT, .half = true, .rows = R"(
        .88888
        800000
        81m111
        811111
        866666
        .88888
        .Mm...
        .Mm...
        .Mm...
        888888
        800000
        888888
        .Mm...
        .MmMMM
        .Mm...
        .XX...)"},
    {.name = "Tile_Fan_Ceiling_Static", .hangs = true, .half = true, .rows = R"(
        ............Mxxx
        .............MMM
        ...............M
        ...............M
        .............MMM
        .DDDDDDDDD..Mx##
        DddddddddwDYMxxx
        .DDDDDDDDD..Mmmm
        .............YYY
        .............Yll
        ..............YY)"},
    {.name = "Tile_Fan_Ceiling", .hangs = true, .half = true, .rows = R"(
        ............Mxxx ............Mxxx ............Mxxx
        .............MMM .............MMM .............MMM
        ...............M ...............M ...............M
        ...............M ...............M ...............M
        .............MMM .............MMM .............MMM
        .DDDDDDDDD..Mx## .....DDDDDD.Mx## ...----...DDMx##
        DddddddddwDYMxxx .---DddddwDYMxxx .-------.DdwDDDD
        .DDDDDDDDD..Mmmm .....DDDDDD.Mmmm ....----..DDDddd
        .............YYY ...---.......YYY .............DDD
        .............Yll .............Yll .............Yll
        ..............YY ..............YY ..............YY)"},
    {.name = "Tile_School_Eye_Test_Paper", .height = 32, .lift = 1, .rows = R"(
        ......MMMM......
        .....M....M.....
        .WWWWWWWWWWWWWW.
        .m############m.
        .m###HHHHHH###m.
        .m###HH#######m.
        .m###HHHHH####m.
        .m###HH#######m.
        .m###HHHHHH###m.
        .m############m.
        .m#H#H#H#HHHH#m.
        .m#H#H#H####H#m.
        .m#H#H#H##HHH#m.
        .m#HHHHH####H#m.
        .m#######HHHH#m.
        .m############m.
        .m#gggggggggg#m.
        .m############m.
        .m#HHH#HH#H#H#m.
        .m#H#H#H##H#H#m.
        .m#H#H#HH#HHH#m.
        .m############m.
        .m#rrrrrrrrrr#m.
        .m############m.
        .m#XX#X#XX#XX#m.
        .m#X##XX#X#XX#m.
        .m############m.
        .m#M#M#M#M#M##m.
        .m############m.
        .WWWWWWWWWWWWWW.)"},
    // Compass and cradle have two pixels to a unit.
    {.name = "Tile_Compass_Middle_Circle_White", .width = 32, .height = 32, .lift = 10, .rows = "#x\nxm"},
    {.name = "Tile_Compass_Middle_Circle_Yellow", .width = 32, .height = 32, .lift = 10, .rows = "ly\nyY"},
};

// Four pixels wide, the same as the spacing in cradle_balls(), so that balls at rest touch.
const char* const steel_Ball = R"(
    .MM.
    M#xM
    MxmX
    .XX.)";
// clang-format on

constexpr Drawing::Dye cases[] = {
    {"_White", P::white},           {"_Grey", P::_grey._40},        {"_Black", P::_grey._75},
    {"_Brown_B", P::_brown.b._2_5}, {"_Yellow", P::_orange.b._1_5}, {"_Red", P::_red._2_25},
    {"_Blue_A", P::_blue.a._1_5},   {"_Pink", P::_pink.a._1},
};

// The middle lies 11 pixels above the lower edge, and the widest circle, the border's, has radius
// 11 and just fits. The circles in `things` have two rows and a lift of 10, which puts their
// middle at 11 too; change these numbers together.
Marks on_dial(auto mark_at) {
    return pattern(32, 32, [&](int x, int y) { return mark_at(Polar(x, y, 16, 21)); });
}

Picture compass_surface(std::string_view) {
    // The surface reaches radius 9 while the border covers all from 8 outwards, so no gap opens
    // between them. The band left in view from 7 to 8 is darker on the side towards the light, as
    // if the rim threw its shadow there.
    return on_dial([](Polar at) { return at.radius() > 9                     ? '.'
                                         : at.radius() > 7 && at.light() > 3 ? '2'
                                                                             : '0'; })
        .cut();
}

Picture compass_border(std::string_view name) {
    const auto dye = std::ranges::find_if(cases, [&](auto& each) { return name.ends_with(each.word); });
    // A name that ends in none of the words in `cases` gets an empty picture.
    if (dye == std::end(cases)) return {};
    const Marks made = on_dial([](Polar at) {
        const float radius = at.radius(), from_Ring = std::hypot(at.x, at.y + 13);
        // Outside the case only the hanging ring is left, around a point 13 above the middle. It
        // would reach down to 9.4 from the middle, but this test applies only beyond 11, so the
        // rim cuts off its foot.
        if (radius > 11) return from_Ring > 3.6f || from_Ring < 1.6f ? '.' : from_Ring > 2.8f ? '4' : '1';
        if (radius > 10) return '4';
        if (radius > 8) return at.light() > 3 ? '0' : at.light() > -4 ? '1' : '2';
        // Pixel middles lie at halves, so a distance below 1 means 0.5 on either side of an axis:
        // four ticks, each two pixels wide. The rest stays clear for the surface and the hand.
        return radius > 6 && std::min(std::abs(at.x), std::abs(at.y)) < 1 ? 'M' : '.';
    });
    return made.cut(marks::all, dye->a);
}

Picture compass_hand(std::string_view whole) {
    const Name_Words name{whole};
    const char* north = name.has("_Pink") ? "pP" : "rR";
    // The two ends are chosen apart: _Pink changes only the north, and a name with none of these
    // four words gets the last pair.
    const char* south = name.has("_White")    ? "#x"
                        : name.has("_Blue")   ? "bB"
                        : name.has("_Black")  ? "XH"
                        : name.has("_Yellow") ? "YL"
                                              : "iv";
    const Marks made = on_dial([&](Polar at) {
        // Axes turned by 45 degrees, so north points to the upper right. The hand is a rhombus 8
        // long to each side and 2.6 wide. Pixel 20, 16 is 4.5 right and 4.5 up: along is about 6.4
        // and across 0, which is inside and takes the first letter of `north`.
        const float along = (at.x - at.y) * 0.707f, across = (at.x + at.y) * 0.707f;
        if (std::abs(along) / 8 + std::abs(across) / 2.6f > 1) return '.';
        return (along >= 0 ? north : south)[across > 0];
    });
    return made.cut();
}

Picture cradle_frame(std::string_view) {
    Marks made(32, 32);
    for (const int x : {2, 27}) {
        made.box(x, 9, 3, 19, '4');
        made.box(x + 1, 9, 1, 19, '1');
    }
    // Later boxes cover earlier ones: the bar closes the posts at the top, and the base hides
    // their lowest row.
    made.box(3, 8, 26, 3, '4');
    made.box(3, 9, 26, 1, '0');
    made.box(0, 27, 32, 5, '4');
    made.box(1, 28, 30, 1, '0');
    made.box(1, 29, 30, 2, '2');
    return made.cut();
}

// The outer balls take turns to fly.
Picture cradle_balls(std::string_view name) {
    // How far an outer ball is out at each step: above zero the right one, below zero the left
    // one, and at zero all four hang straight.
    constexpr int swings[] = {0, 2, 3, 2, 0, -3, -2};
    const int step = Name_Words{name}.step();
    if (step >= std::ssize(swings)) return {};
    Picture made(32, 32);
    for (int i = 0; i < 4; ++i) {
        // Balls start at columns 8, 12, 16 and 20, which centres them in 32. An outer ball also
        // rises as it swings, in whole pixels: 2 out lifts it by 1, from row 21 to 20, and 3 out
        // by 2.
        const int x = 8 + 4 * i, out = i == (swings[step] > 0 ? 3 : 0) ? swings[step] : 0, y = 21 - out * out / 4;
        // The string starts at row 11, right under the frame's bar, and is drawn before the ball
        // so that the ball covers its end.
        made.line(x + 2, 11, x + 2 + out, y, grid_letters['M']);
        made.draw(Marks(steel_Ball).cut(), x + out, y);
    }
    return made;
}

}  // namespace

void school() {
    drawings(things);
    recipe(
        "Tile_Blackboard", [](std::string_view name) { return board_piece(name, blackboard); },
        "Black Green Single Middle Space Top Bottom Left Right");
    recipe("Tile_Compass_Surface", compass_surface, "");
    recipe("Tile_Compass_Border", compass_border, "@");
    recipe("Tile_Compass_Hand", compass_hand, "Red White Blue Black Yellow Pink");
    recipe("Tile_Inertia_Ball_Front", cradle_frame, "");
    recipe("Tile_Inertia_Ball_Back", cradle_balls, "Static #");
}
