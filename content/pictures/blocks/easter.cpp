/*
 * Makes Easter pictures: patterned eggs, things drawn from grids, and hot cross buns. An egg is
 * put together pixel by pixel in shell(), which uses a pattern as a stencil over the shell and,
 * for the second frame, parts it into a cap and a cup. The buns are one grid, laid down once or
 * three times.
 */
#include "content/pictures/blocks/drawing.h"
#include "content/pictures/blocks/names.h"

namespace {

// clang-format off
// The shell, and where each pattern lies on it.
constexpr std::string_view patterns[] = {"_Origin", "_Combine", "_Speckle", "_Flower", "_Wave"};
// The first grid is the shell, and the others follow the order of patterns, by which shell() finds
// them. A new pattern needs its word and its grid at the same place.
constexpr const char* egg = R"(
    ....33.... .......... ....xx.... .......... .......... ..........
    ...3003... ....xx.... ...xxxx... .......... .......... ....xx....
    ..300013.. ...xxxx... ..xxxxxx.. ...x..x... .....x.... ..........
    .30000013. ..xxxxx... .......... .......... .......... ..x...x...
    .30000013. ..xxxxx... ...x..x... ..x..xx... ....x..... .xxx.xxx..
    3000000123 .xxxxxxx.. .......... .....xx.x. ...xxx.... x...x...xx
    3000000123 .xxxxxxx.. xxxxxxxxxx .xx....... ..xx.xx.x. ..........
    3000000123 .xxxxxxx.. xxxxxxxxxx .xx.x..x.. ...xxx.... ..x...x...
    3100001123 ..xxxxx... .x.x..x.x. .......... ....x..... .xxx.xxx.x
    .31111123. ...xxx.... .......... ...x.xx... ..x....x.. xx.xxx.xxx
    ..322223.. .......... ..xxxxxx.. .......... .......... ..........
    ...3333... .......... ...xxxx... .......... .......... ..........)";

// The chick's 8 rows with lift 4 fill rows 4 to 11 of the cell, where the cracked egg has its gap.
constexpr Drawing things[] = {
    {.name = "Tile_Easter_Egg_Chickren", .lift = 4, .rows = R"(
        ....LLLLLL.... ....LLLLLL....
        ...LllllyyL... ...LllllyyL...
        ...LlHlyHyL... LL.LlHlyHyL.LL
        ...LkyooykL... LlLLkyooykLLyL
        .LLlyyOOyyYLL. .LylyyEEyyYYL.
        LlyLyyyyyYLyYL ..LLyyOOyYLL..
        .LLLyyyyYYLLL. ...LyyyyYYL...
        ...LYYYYYYL... ...LYYYYYYL...)"},
    {.name = "Tile_Easter_Basket_Right", .rows = R"(
        .....DDDDDD.....
        ...DDddwwwPP.PP.
        ..DdwDDDDDPkPkP.
        .DdD.......PpP..
        .DwD..YY...PDwP.
        .DwD.YllY...DwD.
        .DPP.YlyYJJ.DwD.
        .PkkPrrrJzzJDWD.
        .Pk#PyyYJ#j#JgD.
        gnppgnYgnjjgngGg
        DdddddddddddddwD
        .DwWwwWwwWwwWWD.
        .DWddWddWddWwWD.
        .DwWwwWwwWwwWWD.
        ..DWddWddWwwWD..
        ...DDDDDDDDDD...)"},
    {.name = "Tile_Easter_Ham", .rows = R"(
        .....CCCCCC.....
        ...CCoaoOCffF...
        ..CoaOoOCfkkfF..
        mmCaOoOoCkpkkfF.
        #xCOoOoOCkk#pfF.
        m#COOoOOCkpkkfF.
        mmCAOOOACfkpkfFF
        .gGCAAAAACfffFkF
        gnGgCCCCCCFFFkpF
        m##############m
        .mxxxxxxxxxxxxm.
        ...mmmmmmmmmm...)"},
};

// Two pixels to the unit, as in the hand.
constexpr const char* bun = R"(
    ....CCCC....
    ..CChffhCC..
    .ChohffhhcC.
    ChoohffhhccC
    CffffffffssC
    ChhhhffhCccC
    DwCwwsswwWWD
    .DwwwsswWWD.
    ..DDDDDDDD..)";
// clang-format on

// The first frame is whole. In the second the shell has cracked, and the chick wears its top as a cap.
Picture shell(std::string_view whole) {
    const Name_Words name{whole};
    const auto word = std::ranges::find_if(patterns, [&](auto one) { return name.has(one); });
    if (word == std::end(patterns)) return {};
    // Frame 0 is the shell, so a pattern's frame is its index plus one: "_Wave", at index 4, is
    // frame 5.
    const Marks shape(egg), pattern(egg, static_cast<int>(word - patterns) + 1);
    const bool open = name.step() == 2, front = name.has("_Front");
    Marks made;
    for (int y = 0; y < shape.height; ++y)
        for (int x = 0; x < shape.width; ++x) {
            // The pattern only says where to paint. The mark itself comes from the shell below, so
            // the front has the same shading.
            if (front && pattern.get(x, y) == '.') continue;
            // The crack is a zigzag, as its rows depend on whether the column is even. An even
            // column keeps rows 0 to 3 as cap and 6 onwards as cup, and loses 4 and 5; an odd one
            // loses 5 and 6.
            const int cap = 3 + x % 2, cup = 6 + x % 2;
            if (open && y > cap && y < cup) continue;
            // The broken edge is darkened where the shell is '0' or '1', and the outline stays.
            // '.' needs its own test, since it sorts before '0'.
            const bool cracked = open && (y == cap || y == cup) && shape.get(x, y) < '2' && shape.get(x, y) != '.';
            // The closed egg and the cup stand 4 rows down, on the floor of the cell, while the
            // cap stays at the top. In an even column this leaves rows 4 to 9 open.
            made.set(x + 3, open && y <= cap ? y : y + 4, cracked ? '2' : shape.get(x, y));
        }
    return made.cut();
}

// The number of buns is fixed by the recipe's function, so the name is not read.
template <int Number>
Picture buns(std::string_view) {
    Marks made(32, 32);
    // The order sets what lies in front. The upper bun covers rows 17 to 25, and the lower two,
    // from row 23, overlap its foot. The left one comes last and lies over the right one in
    // columns 15 and 16. A single bun, 12 wide, starts at column 10, the middle of 32.
    if (Number > 1) {
        made.draw(Marks(bun), 10, 17);
        made.draw(Marks(bun), 15, 23);
    }
    made.draw(Marks(bun), Number > 1 ? 5 : 10, 23);
    return made.cut();
}

}  // namespace

void easter() {
    drawings(things);
    // Both names share one function, which tells them apart by "_Front".
    for (const char* name : {"Tile_Easter_Egg_Back", "Tile_Easter_Egg_Front"})
        recipe(name, shell, "Origin Combine Speckle Flower Wave #");
    for (const char* name : {"Tile_Hot_Cross_Bun_Single", "Tile_Easter_Hot_Cross_Bun_Single"})
        recipe(name, buns<1>, "");
    for (const char* name : {"Tile_Hot_Cross_Bun_Plural", "Tile_Easter_Hot_Cross_Bun_Plural"})
        recipe(name, buns<3>, "");
}
