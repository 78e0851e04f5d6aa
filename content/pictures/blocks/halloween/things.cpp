/*
 * Supplies the Halloween pictures of pumpkin lanterns, skulls and spider webs. Lanterns and skulls
 * are finished pixel art in one table that is registered as a whole, while webs are painted by a
 * function from two small grids, a web and a spider. The closing function hooks up both kinds, and
 * the web's variant is chosen from the end of the name it is handed.
 */
#include "content/pictures/blocks/drawing.h"
#include "content/pictures/blocks/names.h"

// What shines through a pumpkin's face or a skull's eyes is tint A.
namespace {

using namespace marks;

// clang-format off
#define HOLLOW {{"_Back", fixed}, {"_Front", A}}
// Every entry shares the same pair of layers, a fixed back and a tinted front, so a new lantern or
// skull needs no code of its own. In these grids 0 occurs only in the carved faces and the eye
// sockets, so keep it out of rind and bone. The handheld lantern alone states a size: its rows are
// 32 wide but only 13 high, less than the 32 it declares.
constexpr Drawing things[] = {
    {.name = "Tile_Pumpkin_Lantern_Handheld", .layers = HOLLOW, .width = 32, .height = 32, .rows = R"(
        .............wwW................
        ...........wwW.X................
        .........wwW...X................
        ........wW.....gG...............
        .......wW...AAAGGAAA............
        ......wW..AAooOOOoOOAA..........
        ......wW.AooO0OOOO0OOOA.........
        .....wW..AoO000OO000OOA.........
        .....wW..AoOOOOOOOOOOOA.........
        ....wW...AoO0OOOOOO0OOA.........
        ....wW...AOO00O00O00OAA.........
        ...wW.....AOO000000OAA..........
        ...wW......AAAAAAAAAA...........)"},
    {.name = "Tile_Pumpkin_Lantern_Small_Front", .layers = HOLLOW, .rows = R"(
        .....GN...
        ..AAANAA..
        .AooOoOOA.
        AoO0OO0OOA
        AoOOOOOOOA
        AO0OOOO0OA
        .AO0000OA.
        ..AAAAAA..)"},
    {.name = "Tile_Pumpkin_Lantern_Small_Side", .layers = HOLLOW, .rows = R"(
        ...NG.....
        ..AANAAA..
        .AoOooOOA.
        AoAO0OO0OA
        AoAOOOOOOA
        AOA0OOOO0A
        .AOO0000A.
        ..AAAAAA..)"},
    {.name = "Tile_Pumpkin_Lantern_Middle_Front", .layers = HOLLOW, .rows = R"(
        ......gN....
        .....GN.....
        ..AAANNAAA..
        .AooOooOoOA.
        AoO0OOOO0OOA
        AoO00OO00OOA
        AoOOOOOOOOOA
        AO00O00O00OA
        .AO000000OA.
        ..AAAAAAAA..)"},
    {.name = "Tile_Pumpkin_Lantern_Middle_Side", .layers = HOLLOW, .rows = R"(
        ....Ng......
        .....NG.....
        ..AAANNAAA..
        .AoOooOooOA.
        AoAoO0OOO0OA
        AoAOO00O00OA
        AoAOOOOOOOOA
        AOAO00O0O00A
        .AOAO00000A.
        ..AAAAAAAA..)"},
    {.name = "Tile_Pumpkin_Lantern_Large_Front", .layers = HOLLOW, .rows = R"(
        ........ggN.....
        .......gGN.Gg...
        ...AAAAGNAAGgG..
        .AAooOoNNoOoOAA.
        .AoaOoooooOOoOA.
        AoaOOOOOOOOOOOOA
        AooO0OOOOOO0OOOA
        AoO000OOOO000OOA
        AoOOOOO00OOOOOOA
        AoO0OOOOOOOO0OAA
        AOO00O0000O00OAA
        .AOO00000000OOA.
        .AAOOO0OO0OOOAA.
        ...AAAAAAAAAA...)"},
    {.name = "Tile_Pumpkin_Lantern_Large_Side", .layers = HOLLOW, .rows = R"(
        .....Ngg........
        ...gG.NGg.......
        ..GgGAANGAAAA...
        .AAoOooNNoOoOAA.
        .AaOooOoooOOoOA.
        AoaAoOOOOOOOOOOA
        AoAooOO0OOOO0OOA
        AoAoOO000OO000OA
        AoAoOOOOOO0OOOOA
        AoAOO0OOOOOOOO0A
        AOAOO00O0000O00A
        .AOAOO00000000A.
        .AAOAOOO0OO0OAA.
        ...AAAAAAAAAA...)"},
    {.name = "Tile_Skull_Front", .layers = HOLLOW, .rows = R"(
        ...MMMMMM...
        .MM####m#MM.
        .M######m#M.
        M#########xM
        M#XXX##XXXxM
        M#X00##00XxM
        M#X00##00XxM
        .M###XX##xM.
        ..Mx####xM..
        ..M#M##M#M..
        ...MMMMMM...)"},
    {.name = "Tile_Skull_Right", .layers = HOLLOW, .rows = R"(
        ...MMMMMM...
        .MM#m####MM.
        .M###m####M.
        M##########M
        M###XXX##XXM
        Mx##X00##00M
        Mx##X00##00M
        .Mxx####X##M
        ..MMMx####M.
        ....M#M#M#M.
        .....MMMMM..)"},
};

// Spun in the upper right corner.
constexpr const char* web = R"(
    .#.....#....#..#
    .#.....#....#.#.
    ..#.....#...-#..
    ..#.....#...####
    ...#..---#-#..-.
    ..-#--...##...-.
    ....#....###--#.
    ....-#..#...####
    .....#.#....-...
    ......##...-....
    .....#..##.-....
    ..........##....
    ............##..
    ..............##
    ................
    ................)";
// The first four rows are the thread it hangs by, all in column 3; the body starts at the fifth
// row.
constexpr const char* spider = R"(
    ...-...
    ...-...
    ...-...
    ...-...
    X..X..X
    .XXXXX.
    ..XrX..
    .XXXXX.
    X.#X#.X
    .X...X.)";
// clang-format on

Picture spider_web(std::string_view whole) {
    Marks made(web);
    made.box(0, 0, 16, 1, '#');
    // The cleared box takes columns 14 and 15 from row 5 down to row 15, cutting off the thread
    // ends that the web has there. Rows 0 to 4 keep their full width, so the web still touches its
    // neighbour. Any other name gets a solid right column instead, and the top row is solid either
    // way.
    if (whole.ends_with("_Top")) made.box(14, 5, 2, 11, '.');  // along a ceiling it hangs loose, and joins the next
    else made.box(15, 0, 1, 16, '#');
    // Ten rows starting at row 6 end exactly on row 15, the last one. The thread then begins right
    // below the web's own mark at column 3, row 5, so moving either grid leaves the spider hanging
    // from nothing.
    made.draw(Marks(spider), 0, 6);
    return made.cut();
}

}  // namespace

void halloween_things() {
    drawings(things);
    // Of the words listed for the two recipes only Top can meet the test in spider_web; the others
    // all get the web with the solid right edge.
    recipe("Tile_Spider_Web_Corner", spider_web, "Single Top Side");
    recipe("Tile_Halloween_Spider_Web", spider_web, "Right");
}
