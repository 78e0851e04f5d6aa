/*
 * Builds the parts of a small and a tall Christmas tree, and a pile of gifts. tree() reads the
 * words of the name and hands over to one method of Tree. Trunk, shadows, balls, dots, ribbon and
 * lights go through each(), which walks one of the grids and calls back at the marks asked for.
 * The tree's parts take their places from grid(), so they share coordinates and fit when laid over
 * one another.
 */
#include "content/pictures/blocks/drawing.h"
#include "content/pictures/blocks/ink.h"
#include "content/pictures/blocks/names.h"

// A tree is three grids. The first has its needles (A lit, B plain, C deep) and its trunk (D). The others say where
// things hang, without and with a ribbon: 'b' a ball's upper left corner, 'd' a dot, 'r' the ribbon, and 'p' and 'q'
// the ribbon where a bulb of the first or second chain sits.
namespace {

using P = struct _Palette;

// clang-format off
constexpr const char* small = R"(
    ................ ................ ................
    .......!!....... ................ ................
    ......!05!...... ................ ................
    ......!05!...... ................ ................
    .....!0055!..... ........b....... ......d.........
    ....!005566!.... ......d......... .........qr.....
    ...!!5:55:6!!... ................ ......rpr.......
    ....!0:::::!.... .....b....d..... ....qr..........
    ...!00555566!... ................ .........b......
    ..!0050555566!.. ........d.b..... .....b.d....p...
    ..!!5:55:56:!!.. ....d........... .........rqr....
    ..!0:::::::::!.. .......b........ ......rpr...d...
    .!005055555566!. ...b.......d.... ..prrq....b.....
    !05:55:555:66:6! ......d......d.. .......d........
    .!!!!!!==!!!!!!. ................ ................
    ......%=+%...... ................ ................)";
// Keep three grids in each row. A row that lacks one makes that grid shorter, and grid() would
// then set its upper part lower than the others.
constexpr const char* tall = R"(
    .......!!....... ................ ................
    .......!!....... ................ ................
    ......!05!...... ................ ................
    ......!05!...... ................ ................
    .....!0056!..... ........d....... ......d.........
    .....!0556!..... ......b......... .........q......
    ....!005566!.... ................ .......prr......
    ...!!5:55:6!!... .........d...... ....rqr.........
    .....!::::!..... ................ ................
    ....!005556!.... ........b....... ........b.......
    ...!00555566!... .....d.......... .....d.....p....
    ...!05055566!... ................ .........rqr....
    ..!0055555566!.. ....b......d.... ......rpr.......
    ..!!5:55:56:!!.. ........d....... ...rqr..........
    ...!::::::::!... ................ ..........b.....
    ...!00555556!... .........b...... .....b..d.......
    ..!0055555566!.. .....d.......... ............p...
    .!005055555566!. .......b........ .........rqr....
    .!!5:55::55:6!!. ...b.......d.... ......rpr.......
    ..!::::::::::!.. ................ ...rqr..........
    ..!0055555556!.. ......d....b.... ..p.......d.....
    .!005505555566!. ................ .......b...b....
    !00505555555566! ..d....b........ ...b............
    !05:555:555:66:! ....d.....d..d.. ......d..d......
    .!!.!!!!!!!!.!!. ................ ................
    ......%++%...... ................ ................
    ......%=+%...... ................ ................
    .....%==++%..... ................ ................)";

// Its middle is where the tree glows.
constexpr const char* stars[] = {R"(
    ..ly..
    YllyyY
    .YyyY.
    .YLLY.)", R"(
    ...ll...
    ..Ylly..
    YlllyyyY
    .YlyyyY.
    ..yyyY..
    .YyLLyY.
    .Y....Y.)"};

// Gifts have two pixels to the unit, and are laid down in this order.
constexpr const char* gift = R"(
    .55.55.
    4445444
    4005014
    4555564
    4005014
    4116124
    4444444)";
// The first four stand on the floor, 7 pixels wide: columns 1 to 7, 24 to 30, 8 to 14 and 17 to
// 23. The fifth, lifted by 6, rests on the two at the right and shares one row with them, so it
// has to come after them.
constexpr struct { int x, lift; Color paper, ribbon; } gifts[] = {
    {1, 0, P::_red._2_5, P::_yellow._2}, {24, 0, P::_blue.a._2, P::white}, {8, 0, P::_yellow._2, P::_red._3},
    {17, 0, P::_pink.a._1_25, P::white}, {21, 6, P::white, P::_purple.b._2},
};
// clang-format on

struct Tree {
    Name_Words name;
    // This reads name, so it must stay declared after it.
    bool big = name.has("_M");
    Marks grid(int frame) const {
        const Marks rows(big ? tall : small, frame);
        Marks made(16, big ? 32 : 16);
        // The grid stands on the canvas's last row: the tall tree's 28 rows start at row 4, the
        // small one's 16 at row 0.
        made.draw(rows, 0, made.height - rows.height);
        return made;
    }
    // Calls back for each of these marks of a grid, with their count so far.
    void each(int frame, std::string_view marks, auto found) const {
        const Marks all = grid(frame);
        // The walk goes down row by row, and from left to right within a row. The count runs over
        // all the wanted marks together, and the balls take their colours from it.
        for (int y = 0, count = 0; y < all.height; ++y)
            for (int x = 0; x < all.width; ++x)
                if (marks.find(all.get(x, y)) != marks.npos) found(x, y, all.get(x, y), count++);
    }
    Picture blank() const { return {16, big ? 32 : 16}; }

    Picture trunk(Color wood) const {
        Marks made(16, blank().height);
        // The trunk is marked in tint D, but a cut dyes only A and B. So its marks are rewritten
        // as the shades '0', '2' and '4' of tint A, which takes the wood's colour.
        each(0, "=+%", [&](int x, int y, char mark, int) {
            made.set(x, y, mark == '=' ? '0' : mark == '+' ? '2' : '4');
        });
        return made.cut(marks::A, wood);
    }

    // There are three colours, and a cut has room for two. Tints A and B are cut straight from the
    // grid; tint C is rewritten as tint A on a grid of its own and cut with the deep colour. There
    // ':' becomes '0', the deep colour itself, and '!' becomes '3', a darker shade of it.
    Picture painted(Color lit, Color plain, Color deep) const {
        Picture made = trunk(name.has("_Ice") ? P::_blue.a._1 : P::_brown.b._2_5);
        made.draw(grid(0).cut(marks::A | marks::B, lit, plain), 0, 0);
        Marks shadows(16, made.height);
        each(0, ":!", [&](int x, int y, char mark, int) { shadows.set(x, y, mark == ':' ? '0' : '3'); });
        made.draw(shadows.cut(marks::A, deep), 0, 0);
        return made;
    }
    // A "_GrnB" name without the 3 falls through to the last line, and so does a name with no word
    // for its needles, such as that of a tree with red balls.
    Picture needles() const {
        if (name.has("_Ice")) return painted(P::white, P::_blue.a._0_25, P::_blue.a._1_25);
        if (name.has("_GrnA")) return painted(P::_green.a._2_25, P::_green.a._3_25, P::_green.a._4);
        if (name.has("_GrnB_3")) return painted(P::_green.b._2_25, P::_green.b._3, P::_green.b._4);
        return painted(P::_green.b._3, P::_green.b._4, P::_green.b._5);
    }

    Picture decorated() const {
        constexpr std::string_view colorful[] = {"erR", "ubB", "lyY", "kpP", "aoO", "ivV"};
        Marks made(16, blank().height);
        // A colour has three letters: for the upper left pixel, the two between, and the lower
        // right. The first ball of the small tree without a ribbon is at (8, 4): it gets 'e'
        // there, 'R' at (9, 5) and 'r' in the other two. The second, at (5, 7), goes on with
        // "ubB". The box fills all four pixels, so the corners have to follow it.
        each(name.has("_Ribbon") ? 2 : 1, "b", [&](int x, int y, char, int count) {
            const auto shades = name.has("_Red") ? colorful[0] : name.has("_OrgB") ? "yYL" : colorful[count % 6];
            made.box(x, y, 2, 2, shades[1]);
            made.set(x, y, shades[0]);
            made.set(x + 1, y + 1, shades[2]);
        });
        // The size flag is the index, so the small tree's star has to stay first in the list.
        made.draw(Marks(stars[big]), big ? 4 : 5, big ? 1 : 0);
        Picture whole = needles();
        whole.draw(made.cut(), 0, 0);
        return whole;
    }

    Picture ribbon() const {
        const std::string_view shades = name.has("_Wht") ? "#x" : name.has("_Yew") ? "yY" : "rR";
        Marks made(16, blank().height);
        // Columns from 10 on take the second shade. Since the walk goes downwards, a '~' below one
        // mark gives way to a ribbon mark in the next row: on the tall tree the 'q' at (9, 9) sets
        // a '~' at (9, 10), which the 'r' there then replaces.
        each(2, "rpq", [&](int x, int y, char, int) {
            made.set(x, y, shades[x > 9]);
            if (big) made.set(x, y + 1, '~');
        });
        return made.cut();
    }

    Picture lights() const {
        const bool ice = name.has("_Ice");
        const std::string_view bulbs = ice ? "yp" : "lz";
        Marks made(16, blank().height);
        each(2, "rpq", [&](int x, int y, char mark, int) {
            // "_On" lights both chains, "_1" the first and "_2" the second; with another ending
            // both stay dark. For 'r' the value has no meaning, and both lines below sort that
            // mark out before they use it.
            const bool lit = name.ends("_On") || name.ends(mark == 'p' ? "_1" : "_2");
            made.set(x, y, mark == 'r' ? '~' : lit ? bulbs[mark == 'q'] : ice ? 'm' : 'M');
            if (big && mark != 'r' && lit) made.set(x, y + 1, ice ? bulbs[mark == 'q'] : mark == 'p' ? 'y' : 'j');
        });
        return made.cut();
    }

    Picture pile() const {
        const Marks box(gift);
        Picture made(32, 2 * blank().height);
        // The step is the number of gifts, held to the length of the list because first() must not
        // ask for more than the span has. Step 3 lays down the red, the blue and the yellow one.
        for (const auto& one : std::span(gifts).first(std::min<std::size_t>(name.step(), std::size(gifts))))
            made.draw(box.cut(marks::all, one.paper, one.ribbon), one.x, made.height - box.height - one.lift);
        return made;
    }
};

Picture tree(std::string_view whole) {
    const Tree tree{{whole}};
    const Name_Words& name = tree.name;
    if (name.has("_Trunk")) {
        const Shades& brown = name.has("_BrnA") ? P::_brown.a : P::_brown.b;
        return tree.trunk(name.step() == 2 ? brown._2 : name.step() == 3 ? brown._3 : brown._4);
    }
    // The three tints of the needles, undyed. A step other than 1 or 2 gives the deep one.
    if (name.has("_Leaf"))
        return tree.grid(0).cut(name.step() == 1 ? marks::A : name.step() == 2 ? marks::B : marks::C);
    if (name.has("_Ball")) return tree.decorated();
    if (name.has("_Gift")) return tree.pile();
    if (name.has("_Light")) return tree.lights();
    if (name.has("_Dot")) {
        Picture made = tree.blank();
        tree.each(name.has("_Ribbon") ? 2 : 1, "d", [&](int x, int y, char, int) { made.set(x, y, white); });
        return made;
    }
    // These two words are tested last because they also occur beside others: "_Ribbon" chooses the
    // grid for balls and dots, "_Ice" the colours of the lights. Tested earlier, they would take
    // those names away. A name that fits nothing gets an empty picture.
    return name.has("_Ribbon") ? tree.ribbon() : name.has("_Ice") ? tree.needles() : Picture();
}

}  // namespace

void christmas_tree() {
    recipe("Tile_Christmas_Tree", tree,
           "S M Color Trunk BrnA BrnB Leaf Ice GrnA GrnB Grn Ball Red OrgB Ribbon Dot Standard Wht Yew Light On Off "
           "Gift #");
}
