/*
 * Pianos, their chair and a vibraphone are finished character art in one table, while the row of
 * glasses is put together in code because its glasses differ only in place, filling and colour.
 * The pianos take their digits from a single dark dye and keep letters for keys, sheet music and
 * bench. The vibraphone is split into four layers instead, so that holder, bars and frame can be
 * coloured apart. stage_keyboards hands over the table first and then glass_piano, which is called
 * with a tile's name and reads the variant from its ending.
 */
#include "content/pictures/blocks/drawing.h"
#include "content/pictures/words.h"

// Pianos from the front have their bench, 8 units high. From the side their keys end at the cell's edge, where the
// player sits on a chair of 6. Bars and glasses are struck about 13 units above the floor.
namespace {

using P = struct _Palette;
// The name is empty because the drawings already say Black in their own names, so the dye adds
// nothing to them. The darker second grey serves the marks from 5 up, such as the outline 9 and
// the panels 5 and 7; 0 and 1 take the lighter one.
constexpr Drawing::Dye lacquer[] = {{"", P::_grey._70, P::_grey._85}};

// clang-format off
constexpr Drawing keyboards[] = {
    {.name = "Tile_Stage_Piano_Standard_Black_Front", .dyes = lacquer, .rows = R"(
        .9999999999999999999999999999.
        900000000000000000000000000009
        999999999999999999999999999999
        .9155555555555555555555555559.
        .9157777777mmmmmmmm7777777759.
        .915755055m####x####m55555759.
        .915750555m#X#Xx#X##m55055759.
        .915705555m####x###Xm50555759.
        .915755555m#X##x#X##m55555759.
        .915777777m####x####m77777759.
        .9155555500000YY0000055555559.
        999999999999999999999999999999
        90#9#9##9#9#9##9#9##9#9#9##909
        91#9#9##9#9#9##9#9##9#9#9##919
        91##########################19
        999999999999999999999999999999
        .91977777EEEEEEEEEEEE77777919.
        .9197555EerrrrrrrrrrRE5557919.
        .9197555ERRRRRRRRRRRRE5557919.
        .9197555999999999999995557919.
        .9197555591977777791955557919.
        .9197777791977777791977777919.
        .9199999991999999991999999919.
        99999....999.Y..Y.999....99999)"},
    {.name = "Tile_Stage_Piano_Standard_Black_Right", .dyes = lacquer, .rows = R"(
        ..............DD................
        .............DwmD...............
        .............DmwD...............
        ............DWWWWD..............
        ........9999999999999999........
        ........9000000000000009........
        ........9999999999999999........
        .........91555555555559.mm......
        .........915777777775590##m.....
        .........915755055575590#Xm.....
        .........9157505555755990##m....
        .........9157055055755990X#m....
        .........91575505557559.90##m...
        .........91575555557559.9000m...
        .........91575555557559999999...
        .........9157777777755509#9#9##m
        .........915555555555550#######m
        .........91000000000000000000009
        .........91555555555555555555559
        .........91577777777559999999999
        .........91575555557559....919..
        .........91575555557559....919..
        .........91575555557559...90159.
        .........91577777777559....919..
        .........91555555555559YY..919..
        .........9999999999999999999999.
        ..........Y..........Y......Y...)"},
    {.name = "Tile_Stage_Piano_Triangle_Black_Front", .dyes = lacquer, .rows = R"(
        ...........................999..
        ........................9990009.
        .....................9990005559.
        ..................999000555999..
        ...............999000555999.....
        ............999000555999..Y.....
        .........999000555999.....Y.....
        ......999000555999.........Y....
        ...999000555mmmmmmmm.......Y....
        .9900055599m####x###m.......Y...
        .9555999...m#X#Xx#X#m.......Y...
        .9999LYyYyYm####x##XmYyYyYyYL99.
        .9000000000m#X##x#X#m0000000009.
        .9155555555000000000055555555559
        99999999999999999999999999999999
        90#9#9##9#9#9##9#9##9#9#9##9#909
        91#9#9##9#9#9##9#9##9#9#9##9#919
        91############################19
        99999999999999999999999999999999
        .90159....EEEEEEEEEEEE....90159.
        .90159...EerrrrrrrrrrRE...90159.
        ..919....ERRRRRRRRRRRRE....919..
        ..919....99999999999999....919..
        ..919.....919..99..919.....919..
        ..919.....919..99..919.....919..
        ..999.....919.9999.919.....999..
        ...Y......999.Y..Y.999......Y...)"},
    {.name = "Tile_Stage_Piano_Triangle_Black_Right", .dyes = lacquer, .rows = R"(
        ...................9999.........
        ................99900009........
        .............99900055559........
        ..........99900055555559........
        .......99900055550555559........
        .....990005555550555599.........
        ...9900555505550559999..........
        ..9005555505559999..Y...mm......
        .905555555999.......Y...##m.....
        .95559999..........Y....X#m.....
        .9999..............Y....9##m....
        ..LyYyYyYyYyYyYyYyYYyYL.90Xm....
        .9999999999999999999999999999...
        9000000000000000000000009#9#9##m
        915505555555555555555550#######m
        91505555555555555555555000000009
        97777777777777777777777777777779
        .999999999999999999999999999999.
        ..90159............99...90159...
        ..90159............99...90159...
        ...919.............99....919....
        ...919.............99....919....
        ...919............9999YY.919....
        ...999...................999....
        ....Y.....................Y.....)"},
    {.name = "Tile_Stage_Piano_Chair_Black", .dyes = lacquer, .rows = R"(
        .999999999999.
        90000000000009
        91151115111519
        Y999999999999Y
        .919......919.
        .919......919.
        .999......999.)"},
    {.name = "Tile_Vibraphone",
     .layers = {{"_Holder", marks::C}, {"_Keyboard", marks::fixed}, {"_Frame_Back", marks::B},
                {"_Frame_Front", marks::A}},
     .rows = R"(
        .MMMMMMM..................rr....
        .M##M##MMMMMMM.....wwwwwwwRR....
        .MxxMxxM##M##MMMMMMM............
        .MxxMxxMxxMxxM##M##MMMMMMMMMMMM.
        .MmmMmmMmmMmmMmmMmmM##M##M##M#M.
        88888888888888888888888888888888
        80000000000000000000000000000008
        88888888888888888888888888888888
        .':.lY.lY.lY.lY.lY.lY.lY.LL..':.
        .':.yY.yY.yY.yY.yY.yY.LL.....':.
        .':.yY.yY.yY.yY.LL.LL........':.
        .':.yY.yY.DDDDDDDDDDDD.......':.
        .':.LL.LL.DddddddddddD.......':.
        .':;;;;;;;DWWWWWWWWWWD;;;;;;;':.
        ;;;;......DwDDDDDDDDwD......;;;;
        X..X......DDD......DDD......X..X)"},
};

// Seven rows, drawn from row 9, end at the bottom of a picture 16 high. The top edge at row 9 is
// also what the glasses stand on, so their feet must end at row 8.
constexpr const char* table = R"(
    DDDDDDDDDDDDDDDDDDDDDDDDDDDDDDDD
    DddddddddddddddddddddddddddddddD
    DDDDDDDDDDDDDDDDDDDDDDDDDDDDDDDD
    ..DwD......................DwD..
    ..DwWWWWWWWWWWWWWWWWWWWWWWWWwD..
    ..DwD......................DwD..
    ..DDD......................DDD..)";
// clang-format on

// A row of glasses, each with less in it than the one before.
Picture glass_piano(std::string_view name) {
    // Just these two endings are known, and they are the words given to the recipe below. Other
    // names get an empty picture, not a table with water by default.
    const bool colored = name.ends_with("_Color");
    if (!colored && !name.ends_with("_Water")) return {};
    // The first mark of a pair is the surface of the liquid, the second its body. There is one
    // pair per glass, so the count has to keep up with the loop, which indexes this list.
    constexpr const char* juices[] = {"er", "ao", "ly", "ng", "jJ", "vV"};
    Marks made(32, 16);
    made.draw(Marks(table), 0, 9);
    for (int i = 0; i < 6; ++i) {
        // Glasses are 4 wide with a gap of 1, so they begin at 1, 6, 11, 16, 21 and 26 and the
        // last ends at column 29. A seventh would begin at 31 and run out of the 32 columns.
        const int x = 1 + 5 * i;
        // Water is the same pair of marks as the fifth juice, so a change of that blue has to be
        // made in both places.
        const char* liquid = colored ? juices[i] : "jJ";
        // The glass is painted from back to front: a solid block, the hollow in its middle, the
        // darker right wall, and last the rim across the top row. What is left of the first block
        // is the left wall.
        made.box(x, 1, 4, 6, 'm');
        made.box(x + 1, 1, 2, 6, '-');
        made.box(x + 3, 1, 1, 6, 'M');
        made.box(x, 1, 4, 1, '#');
        // Whole-number halving gives surface rows 2, 3, 3, 4, 4 and 5 from left to right. The
        // smallest value, 2, lies right below the rim at row 1, so the liquid can't paint over it.
        const int level = 2 + (i + 1) / 2;
        // The body reaches from the surface down to row 6, whatever the level: 5 rows in the first
        // glass, 2 in the last.
        made.box(x + 1, level, 2, 7 - level, liquid[1]);
        // Comes after the body, since it repaints the body's top row in the lighter mark.
        made.box(x + 1, level, 2, 1, liquid[0]);
        // The narrow stem at row 7 and the wide foot at row 8 lie below the hollow, so they are
        // the same for all fillings.
        made.box(x + 1, 7, 2, 1, 'x');
        made.box(x, 8, 4, 1, 'M');
    }
    // The glasses and the table use no digits, so they are cut without a dye.
    return made.cut();
}

}  // namespace

void stage_keyboards() {
    drawings(keyboards);
    // The words are the endings that glass_piano accepts, without their underscore. A new variant
    // needs its word here and its test there.
    recipe("Tile_Stage_Piano_Glass", glass_piano, "Color Water");
}
