#include "content/pictures/blocks/pattern.h"

namespace {

// A post with rails to those beside it.
Picture sparse(std::string_view whole) {
    const Sides free = horizontal(whole);
    const int from = free.left ? 2 : 0, to = free.right ? 14 : 16, top = Name_Words{whole}.has("_Top") ? 2 : 0;
    Marks made;
    for (const int y : {5, 11})
        for (int i = 0; i < 3; ++i) made.box(from, y + i, to - from, 1, "024"[i]);
    for (int i = 0; i < 5; ++i) made.box(6 + i, top, 1, 16, "30124"[i]);
    if (top) made.draw(Marks(".333.\n30004"), 6, 1);
    for (const int y : {6, 12}) made.set(8, y, '4');
    return made.cut();
}

// Pickets, pointed at the top.
Picture dense(std::string_view whole) {
    const bool tips = Name_Words{whole}.has("_Top");
    return pattern([&](int x, int y) {
               const int at = x % 4;
               if (tips && y < 4) return (y < 1 ? "...." : y == 1 ? ".3.." : y == 2 ? "303." : "012.")[at];
               if (at == 3) return y == 6 || y == 12 ? '3' : tips && y < 6 ? '.' : '4';
               return at == 1 && (y == 6 || y == 12) ? '3' : "012"[at];
           })
        .cut();
}

// A lattice to climb, in a frame.
Picture web(std::string_view name) {
    const Neighbours to = ninebox(name);
    return pattern([&](int x, int y) {
               if (!to.top && y < 2) return "03"[y];
               if (!to.left && x < 2) return "13"[x];
               if (!to.right && x > 13) return "14"[x - 14];
               if (!to.bottom && y > 13) return "14"[y - 14];
               const bool west = x<2, east = x> 13, north = y<2, south = y> 13;
               if ((north && ((west && !to.top_left) || (east && !to.top_right))) ||
                   (south && ((west && !to.bottom_left) || (east && !to.bottom_right))))
                   return '2';
               if ((x + y) % 8 == 7) return '0';
               return (x - y + 16) % 8 == 0 ? '1' : (x + y) % 8 == 0 ? '3' : '.';
           })
        .cut();
}

// The front has the two cords, and the shade on the right end.
Picture cords(std::string_view whole) {
    const char* cord = Name_Words{whole}.has("_Red") ? "rR" : "WD";
    const bool ends = horizontal(whole).right;
    return pattern([&](int x, int y) {
               if (x == 3 || x == 11) return cord[y % 3 == 2 || y > 13];
               return x == 4 || x == 12 || (ends && x == 15) ? '~' : '.';
           })
        .cut();
}

Picture straw(std::string_view whole) {
    Marks made(R"(
        2300230020032002
        0000000000000000
        0011000122001100
        1100221100011221
        1111100112211111
        2211111111100012
        1100122211111111
        1111111001122211
        1222111111111001
        1111001222111111
        0011111111002221
        2111222111111112
        1122111122211221
        2222233222222222
        3322222223322233
        3334333433334333)");
    if (whole.ends_with("_Single"))
        for (int y = 0; y < 16; ++y) made.set(0, y, y % 15 == 0 ? '.' : "332"[y % 3]);
    return made.cut();
}

// clang-format off
constexpr Drawing field[] = {
    {.name = "Tile_Carrot_Small_Plant", .rows = R"(
        ......... ..n.n.g..
        ......... ..gngGg..
        ......... ...gGG...
        .n..n..g. ...gG....
        .gn.g.gG. ..aooO...
        ..gngGG.. .aoooOO..
        ...gGG... .aOooOO..
        ...gG.... ..aooO...
        ..aooO... ..aoOO...
        .aoooOO.. .WwoOWW..)"},
    {.name = "Tile_Carrot_Large_Plant", .rows = R"(
        ............ ...n..n.g...
        ............ ...gn.ggG...
        ............ ...ngngGg...
        .....n...... ....ggGG....
        .n..ngg..g.. .....gG.....
        ngn..gG.ggG. ...aoooOO...
        .ggn.gG.gG.. ..aaooooOO..
        n.ggngGgG.g. ..aOOoooOO..
        .gg.ggGG.gG. ..aooooOOO..
        ...ggGGGG... ...aoooOO...
        .....gG..... ...aOOoOO...
        ...aoooOO... ....aooO....
        ..aaooooOO.. ..WwaoOOWW..)"},
    {.name = "Tile_Daikon_Small_Plant", .rows = R"(
        .......... ..gg..GG..
        .......... ..gGggGG..
        ....gg.... ...gGGG...
        .gg.gG.GG. ....gG....
        ggGggGGGGN ....gG....
        .GGggGGGN. ...nngg...
        ...gGGG... ..nnnnng..
        ...nngg... ..m##xxm..
        ..nnnnng.. ..m##xmm..
        ..m##xxm.. .Wwm#xmWW.)"},
    {.name = "Tile_Daikon_Large_Plant", .rows = R"(
        .............. ...gg.gg.GG...
        .............. ...gGggGGGN...
        ......gg...... ...gGggGGGN...
        .....gnGG..... ....gGgGGN....
        .gg..gnGG..GG. .....ggGG.....
        gnGg.gnGG.GGGN ......gG......
        gGnGg.gG.GGgGN ....nnnngg....
        .gGnGggGGGgGN. ...nnnnnngg...
        ..GGGggGGGNN.. ...mn#nxnxm...
        .....ggGG..... ...m###xxxm...
        ....nnnngg.... ...m###xxmm...
        ...nnnnnngg... ...mm##xxxm...
        ...mn#nxnxm... ...m###xxxm...
        ...m###xxxm... ..Wwm##xxmWW..)"},
    {.name = "Tile_Village_Carrot_Small_Place_Right", .rows = R"(
        gn....aaa.....
        .gg..oooaaa...
        ..ggooooooooaa
        gGGGoOooOooOOO
        ..G..OOOOOO...)"},
    {.name = "Tile_Village_Carrot_Large_Place_Right", .rows = R"(
        n....aaaa.......
        gn..aoooaaaa....
        .gg.ooOoooooaa..
        ngggooOooOooooaa
        .GGGoooooOooOOOO
        gG..OooooooOOO..
        G....OOOOOO.....)"},
    {.name = "Tile_Village_Daikon_Small_Place_Right", .rows = R"(
        gg....mmmm.....
        .gG..n####mmm..
        ..ggnn##m####mm
        GGGGnnxxxxmxxm.
        .GG..gmmmmmmm..)"},
    {.name = "Tile_Village_Daikon_Large_Place_Right", .rows = R"(
        gg...nmmmmm.....
        gGg.nn#####mmm..
        .gG.nnn#m#####m.
        ggggnn##m##m###m
        GGGGnnnxxxxmxxxm
        .GG.gnxxxxxxxmm.
        GG..ggxxmxxmm...
        G....gmmmmm.....)"},
    {.name = "Tile_Village_Scarecrow_Right", .rows = R"(
        ......LLLL......
        .....LlyyYL.....
        .....LyyyYL.....
        .....RrrrRR.....
        ..LLLlyyyyYLLL..
        .LlyyyyyyYYYYYL.
        ..LLWwwwwwwWLL..
        ...YWddCddCWY...
        ...yWddddddWy...
        ....WdeCddCW....
        ....WwddCCwW....
        .....WWwwWW.....
        y.UUUrrrrrRUUU.y
        lyUuuubrRbbbbUyY
        WwUbbbbrbbbbBUwW
        yYUBBbbbybbBBUYy
        Y.UUUbbbbbbUUU.Y
        ....UbbbyeeU....
        ....UbbbbrrU....
        ....UbbbbbBU....
        ....LYYYYYYL....
        ....UbBbbBBU....
        ....yUyUUyUy....
        ....Y.ywWY.Y....
        .......wW.......
        .......wW.......
        .......wW.......
        .......wW.......
        .......wW.......
        .......wW.......
        .....g.wW.g.....
        .....GgWDgG.....)"},
};
// clang-format on

}  // namespace

void village_farm() {
    recipe("Tile_Fence_Sparse", sparse, "Top Bottom Single Left Middle Right");
    recipe("Tile_Fence_Dense", dense, "Top Bottom");
    recipe("Tile_Fence_Web", web, "Single Middle Space Top Bottom Left Right #");
    recipe("Tile_Straw_Block_Back", straw, "Single Joint");
    recipe("Tile_Straw_Block_Front", cords, "Brown B Red Single Left Middle Right");
    drawings(field);
}
