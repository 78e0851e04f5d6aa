/*
 * Draws the things of an office, some typed out pixel by pixel in `things`, the whiteboard and the
 * blinds worked out from the words of the name asked for. A blind is two pictures laid over each
 * other: closed slats before a backing, or cords before open slats. So slats(), backing() and
 * cords() have to agree on the rows of rail and bar and on the columns of the cords. office()
 * registers both kinds.
 */
#include "content/pictures/blocks/board.h"

namespace {

using P = struct _Palette;
constexpr Drawing::Dye calculators[] = {
    {"_Grey", P::_grey._45},        {"_Brown_A", P::_brown.a._2}, {"_Black", P::_grey._80},
    {"_Brown_B", P::_brown.b._2_5}, {"_Red", P::_red._2},         {"_Orange_A", P::_orange.a._2},
    {"_Orange_B", P::_orange.b._2}, {"_Yellow", P::_yellow._2},   {"_Green_A", P::_green.a._2},
    {"_Green_B", P::_green.b._2_5}, {"_Blue_A", P::_blue.a._1_5}, {"_Purple_B", P::_purple.b._1_25},
    {"_Pink_A", P::_pink.a._1},     {"_White", P::_grey._10},
};
// Two shades to a word, as the carton's rows use two runs of digits: 0 to 4 for the box, and 5, 6
// and 8 for the strip over its middle.
constexpr Drawing::Dye cartons[] = {{"_Brown_B", P::_brown.b._1_25, P::_brown.b._0_25},
                                    {"_White", P::white, P::_orange.b._1}};
constexpr Drawing::Dye tubes[] = {{"_White", P::white, P::_blue.a._0_25}, {"_Yellow", P::_yellow._0_5, P::_yellow._2}};

// clang-format off
constexpr Board whiteboard{'#', 'x', 'm', 'M', R"(
    ........rr
    ......rr.r
    ..r..r....
    .r.rr...b.
    r.....b.b.
    ..b.b.b.b.)", R"(
    .....XXX
    rr.b.mmm)"};

// Splits one chair drawing into three pictures by sets of marks. school.cpp has a SEAT with
// another set for `_Back`, so the two must not meet in one translation unit.
#define SEAT {{"_Back", marks::C}, {"_Front_Back", marks::B}, {"_Front_Front", marks::A}}
constexpr Drawing things[] = {
    {.name = "Tile_Water_Bucket_Up", .rows = R"(
        ....BBBB....
        ....BuuB....
        ....J--J....
        ..JJ----JJ..
        .J-#------J.
        Jz#zzzzzzzjJ
        Jz#zzzzzzzjJ
        .JjjjjjjjjJ.
        Jz#zzzzzzzjJ
        Jz#zzzzzzzjJ
        .JjjjjjjjjJ.
        JzzzzzzzzjjJ
        .JJJJJJJJJJ.)"},
    {.name = "Tile_Water_Bucket_Down", .rows = R"(
        .JJJJJJJJJJ.
        J-#--------J
        .J--------J.
        Jz#zzzzzzzjJ
        Jz#zzz#zzzjJ
        .JjjjjjjjjJ.
        Jz#zz#zzzzjJ
        Jz#zzzzzzzjJ
        .Jzzzz#zzjJ.
        ..JJzzzjJJ..
        ....JzjJ....)"},
    {.name = "Tile_Office_Water_Cooler_White", .rows = R"(
        .MMMMMMMMMM.
        M##########M
        M#xxxxxxgxmM
        M#MMMMMMMMmM
        M#MrrMMbbMmM
        M#mxmmmmxmmM
        M#mmmmmmzmmM
        M#mmmmm###mM
        M#mmmmm##xmM
        M#XXXXXXXXmM
        M#xxxxxxxxmM
        M#xmmmmmmxmM
        M#xxxxxxxxmM
        M#xmmmmmmxmM
        MxxxxxxxxxmM
        .XXMMMMMMXX.)"},
    {.name = "Tile_Office_Chair_Right", .layers = SEAT, .rows = R"(
        .888..........
        80018.........
        80118.........
        80118.........
        .80118........
        .8011''''':...
        .80118...:....
        ..8668...:....
        ..:88....:....
        ..:888888888..
        ..:8000000018.
        ..::88888888..
        .......':.....
        .......':.....
        ...'''''::::..
        ..::...::..::.)"},
    {.name = "Tile_Office_Chair_Front", .layers = SEAT, .half = true, .rows = R"(
        ...8888
        ..80000
        ..80111
        ..80161
        ..80111
        ''80161
        ::80111
        :.86666
        :..8888
        :888888
        :800000
        .888888
        ......'
        ......:
        ..'''''
        .::...:)"},
    {.name = "Tile_Office_Calculator", .dyes = calculators, .rows = R"(
        .4444444.
        400000004
        41nnnGG24
        41nnnGG24
        411111124
        41#1#1#24
        411111124
        41#1#1#24
        411111124
        41#1#1O24
        422222224
        .4444444.)"},
    {.name = "Tile_Office_Carton_Box", .dyes = cartons, .rows = R"(
        4444448888444444
        4000005555000004
        4111115556111124
        4333335556333334
        4011115556111124
        4011115656111124
        4011111111111124
        4011111111111124
        4011411111111124
        4014441111####24
        4041414111#MM#24
        4011411111####24
        4011411111#rr#24
        4011111111111124
        4222222222222224
        4444444444444444)"},
    {.name = "Tile_Light_Tube_Back", .join = Drawing::Join::row, .hangs = true, .half = true, .rows = R"(
        .3333333
        .0000000
        30......
        31......
        33......)"},
    {.name = "Tile_Light_Tube_Front", .dyes = tubes, .join = Drawing::Join::row, .lift = 2, .hangs = true, .half = true,
     .rows = R"(
        ..000000
        ..000000
        ..555555)"},
};
// clang-format on

// The words of a piece of blind: how it joins across, then how up and down.
struct Piece {
    Sides sides;
    Ends ends;
    // Words such as _Single and _Middle serve both directions, so horizontal() gets the name
    // without its last word: of a name ending in _Left_Top it sees only _Left at the end.
    explicit Piece(std::string_view name) : sides(horizontal(name.substr(0, name.rfind('_')))), ends(vertical(name)) {}
};

// Slats, a rail above them and a bar below. Open ones are seen edge-on.
Picture slats(std::string_view name) {
    const Piece piece(name);
    const bool open = Name_Words{name}.has("_Open");
    Marks made = pattern([&](int x, int y) {
        const bool end = (piece.sides.left && x == 0) || (piece.sides.right && x == 15);
        if (piece.ends.top && y < 3) return end ? '3' : "303"[y];
        if (piece.ends.bottom && y > 13) return end || y == 15 ? '3' : '0';
        // Comes after the rail and the bar, which therefore reach one pixel further out than the
        // slats.
        if (end) return '.';
        // Both rhythms divide 16, so slats run on evenly from cell to cell. Open, two rows of each
        // four are drawn. Closed, odd rows are solid, and even rows are marked only at the cell's
        // edges and in columns 3 and 12, those of the cords; backing() shows through the rest.
        return open ? ".13."[y % 4] : y % 2 ? '0' : x == 0 || x == 15 ? '2' : x == 3 || x == 12 ? '3' : '.';
    });
    // The pull cord hangs only from the upper right corner, so a blind of many pieces has one. It
    // starts at row 3, just under the rail, and is drawn over the finished slats.
    if (piece.ends.top && piece.sides.right) {
        made.box(14, 3, 1, 6, '4');
        made.box(13, 9, 2, 2, '4');
    }
    return made.cut();
}

// What shows between closed slats.
Picture backing(std::string_view name) {
    const bool top = name.ends_with("_Top");
    // Fills the even rows that closed slats leave open. The outer columns stay clear, so nothing
    // shows past a slat that stops short, and one picture does for each place across. The bar in
    // front hides row 14.
    return pattern([&](int x, int y) { return y % 2 || (top && y < 3) || x == 0 || x == 15 ? '.' : '1'; }).cut();
}

Picture cords(std::string_view name) {
    const Ends ends = vertical(name);
    const auto cord = [&](int x, int y) {
        // A top piece starts at row 3 and a bottom piece ends at row 13; otherwise the cords would
        // cross the rail and the bar, which belong to the slats behind.
        return (x == 3 || x == 12) && !(ends.top && y < 3) && !(ends.bottom && y > 13);
    };
    return pattern([&](int x, int y) { return cord(x, y) ? '1' : '.'; }).cut();
}

}  // namespace

void office() {
    drawings(things);
    recipe(
        "Tile_Whiteboard", [](std::string_view name) { return board_piece(name, whiteboard); },
        "Single Middle Space Top Bottom Left Right");
    for (const char* name : {"Tile_Blinds_Close_Front", "Tile_Blinds_Open_Back"})
        recipe(name, slats, "Single Middle Top Bottom Left Right");
    recipe("Tile_Blinds_Close_Back", backing, "Top Bottom");
    recipe("Tile_Blinds_Open_Front", cords, "Single Middle Top Bottom");
}
