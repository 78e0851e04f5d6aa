/*
 * Holds cups, glasses, cartons and bottles as drawings in rows, with tables of dyes for what is in
 * them. The drinks in glasses take their tints from the same lists that the character's glasses
 * are coloured with, so a change of tint there shows here too. The function filled turns such a
 * pair of tints into a dye while compiling, and food_drinks hands on the finished table.
 */
#include "character/dressing/colors/glass.h"
#include "content/pictures/blocks/drawing.h"

// The middle of a vessel is the middle of the cell, under its steam or its plant; it is low enough to show a shoot.
namespace {

using P = struct _Palette;

// The pair changes places: tint 1 becomes the dye's first colour and tint 0 its second. For _Red
// among the wines that gives wine_glass[1][1], then wine_glass[1][0].
constexpr Drawing::Dye filled(const char* word, const colors::Tints<2>& drink) { return {word, drink[1], drink[0]}; }

// clang-format off
constexpr Drawing::Dye sodas[] = {
    filled("_Blue_A", colors::long_glass[0]), filled("_White", colors::long_glass[1]),
    filled("_Brown_B", colors::long_glass[2]), filled("_Red", colors::long_glass[3]),
    filled("_Orange_B", colors::long_glass[4]), filled("_Yellow", colors::long_glass[5]),
    filled("_Green_A", colors::long_glass[6]), filled("_Purple_B", colors::long_glass[7]),
};
// Used by the wine glass and the juice glass alike. Words and tints are matched by index alone, so
// a new order in wine_glass would recolour the glasses without any error; the sodas depend on
// long_glass in the same way.
constexpr Drawing::Dye wines[] = {
    filled("_Red_Dark", colors::wine_glass[0]), filled("_Red", colors::wine_glass[1]),
    filled("_Orange_B", colors::wine_glass[2]), filled("_Yellow", colors::wine_glass[3]),
    filled("_Green_A", colors::wine_glass[4]), filled("_Purple_B", colors::wine_glass[5]),
};
// The glass, and the label.
constexpr Drawing::Dye bottles[] = {
    {"_Green_B_White", P::_green.b._3, P::white}, {"_Brown_B_Brown_A", P::_brownred._3, P::_brown.b._0_25},
    {"_Red_Dark_Brown_B", P::_red._4, P::_brown.b._1_5}, {"_Yellow_Black", P::_orange.b._1_5, P::_grey._90},
    {"_Yellow_Black_White", P::_orange.b._1_5, P::white},
};

// Digits take the dye, and letters such as the J of the glass keep their colour. The steam of the
// hot cup is a drawing of its own with three frames and no cup in it, so it can rise over other
// vessels.
constexpr Drawing drinks[] = {
    {.name = "Tile_Cup_Mug", .rows = R"(
        ...MccccM...
        MMMM###xM...
        M..M#jjxM...
        M..M#jjxM...
        MMMM##xxM...
        ....MMMM....)"},
    {.name = "Tile_Cup_Tea", .rows = R"(
        ..MMhhhhhM..
        .M.M####xM..
        ..MM#pp#xM..
        ....MmmmM...
        .MM######xMM)"},
    {.name = "Tile_Cup_Eastern", .rows = R"(
        QnnngQ
        QqqtTQ
        QqttTQ
        QtTtTQ
        .DWWD.)"},
    {.name = "Tile_Cup_Hot", .lift = 1, .rows = R"(
        ..#... ...#.. .#...#
        .##..# ..##.# .##.##
        .#..## ..#..# ..#.#.
        .##.#. .##.## .##.##
        ..#.## .#..#. .#...#
        .#...# ..#.#. ..#.#.)"},
    {.name = "Tile_Cup_Glass_Long", .dyes = sodas, .rows = R"(
        J....J
        J----J
        J#000J
        J#556J
        J0556J
        J5666J
        JJJJJJ)"},
    {.name = "Tile_Cup_Beer", .rows = R"(
        ...m##m#m...
        ..m######m..
        JJJL#l##L...
        J..Lly#YL...
        J..LlyyYL...
        JJJLlyYYL...
        ...JJJJJJ...)"},
    {.name = "Tile_Cup_Glass_Wine", .dyes = wines, .rows = R"(
        J......J
        J#0000-J
        J055566J
        .J5566J.
        ..JzjJ..
        ...zJ...
        .JzzjJJ.)"},
    {.name = "Tile_Cup_Glass_Juice", .dyes = wines, .rows = R"(
        r#r.......
        ..#....YY.
        ..r...YllY
        ..J#--JlyY
        ..J0r00JY.
        ..J0#16J..
        ..J0116J..
        ...J16J...
        ...J66J...
        ..JJJJJJ..)"},
    {.name = "Tile_Carton_Milk", .rows = R"(
        ...MMMMMM.
        ...M####M.
        ..MmM####M
        .MmxmM###M
        MmxxxmMMMM
        BbbbbbBBBU
        M##j##xmmM
        M#jjj#xmmM
        M#zjj#xmmM
        M#####xmmM
        BbbbbbBBBU
        UUUUUUUUUU)"},
    {.name = "Tile_Carton_Lemon_Tea", .rows = R"(
        .r#r...
        ...#...
        ...r...
        DDD#DDD
        DhhhhcD
        DhhlgcD
        DlyyycD
        DhyYYcD
        LyyyyYL
        LLLLLLL)"},
    {.name = "Tile_Bottle_Wine", .dyes = bottles, .rows = R"(
        ..rR..
        ..13..
        ..13..
        .4134.
        4-1124
        401124
        855568
        85RR68
        855568
        401224
        .4444.)"},
};
// clang-format on

}  // namespace

// Hands on the whole table at once; the dyes were already worked out by the compiler.
void food_drinks() { drawings(drinks); }
