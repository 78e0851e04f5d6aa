/*
 * A drum kit is built as three pictures of 32 by 32 that share one set of coordinates: stands at
 * the back, shells in the middle, cymbals and skins in front. The drum sizes below serve both
 * middle and front, so a drum moved there takes its skin along. The stands and the cymbals are
 * placed by hand and have to be moved to match. Each of the three functions reads its variant from
 * the end of the tile's name and returns an empty picture for a variant it doesn't know.
 */
#include <algorithm>
#include <cmath>

#include "content/pictures/blocks/drawing.h"
#include "content/pictures/blocks/names.h"

// The kit is seen from behind its drummer, whose stool is 7 units high: hi-hats and snare on the left, the floor tom on
// the right.
namespace {

using P = struct _Palette;
// Drum::motley is an index into this list, so an entry put in or moved changes the kit of all
// colours. As it stands, the bass is red, the small toms yellow and pink, the snare green and the
// floor tom blue.
constexpr Drawing::Dye shells[] = {
    {"_Red", P::_red._2, P::_red._3},
    {"_Orange_A", P::_orange.a._2, P::_orange.a._3},
    {"_Yellow", P::_yellow._2_5, P::_orange.b._2_5},
    {"_Green_B", P::_green.b._2_25, P::_green.b._3_25},
    {"_Blue_B", P::_blue.b._1_75, P::_blue.b._3},
    {"_Purple_B", P::_purple.b._1_5, P::_purple.b._2_5},
    {"_Pink_A", P::_pink.a._1, P::_pink.a._2},
    {"_Black", P::_grey._70, P::_grey._85},
};

// A shell has its hoops and lugs; a stump its bark. The skin lies on top of either.
struct Drum {
    int x, y, width, height;
    int motley;  // its shell in the kit of all colours
};
// The bass ends at row 18 + 14 = 32, the floor of the picture.
constexpr Drum bass{9, 18, 14, 14, 0}, snare{1, 21, 9, 4, 3}, floor_Tom{23, 21, 9, 8, 4};
// The snare and the floor tom are copied in here, so front() tells them by their x, not by their
// address. The four x values must stay different.
constexpr Drum toms[] = {{8, 14, 7, 5, 2}, {17, 14, 7, 5, 6}, snare, floor_Tom};

// Works from the outside in, later boxes painting over earlier ones: a full box of outline, then
// the body one column in from either side and one row up from the bottom, then a light left and a
// dark right column.
Marks shell(const Drum& drum, bool stump) {
    Marks made(drum.width, drum.height);
    made.box(0, 0, drum.width, drum.height, '8');
    made.box(1, 0, drum.width - 2, drum.height - 1, '1');
    made.box(1, 0, 1, drum.height - 1, '0');
    made.box(drum.width - 2, 0, 1, drum.height - 1, '6');
    // Only even columns are touched. With the odd widths in use the dark column, width - 2, is odd
    // and survives; an even width would let the last step paint over it.
    for (int x = 2; x < drum.width - 1; x += 2) {
        // On a stump the grooves start at row 1 for x = 2, row 0 for x = 4, row 1 for x = 6, which
        // staggers them. On a shell only x = 2, 6 and so on get a lug, so a small tom has one and
        // the snare two.
        if (stump) made.box(x, x % 4 / 2, 1, drum.height - 2, '7');
        else if (x % 4 == 2) made.box(x, 1, 1, drum.height - 3, 'x');
    }
    if (!stump) made.box(0, drum.height - 1, drum.width, 1, 'M');
    return made;
}

Marks bass_drum(bool stump) {
    Marks made(bass.width, bass.height);
    // One mark per unit of distance from the centre. The lookup below is reached only up to 5.2,
    // so the index runs from 0 to 5 and six marks are needed.
    const std::string_view rings = stump ? "WddWdw" : "xx###m";
    for (int y = 0; y < made.height; ++y)
        for (int x = 0; x < made.width; ++x) {
            // The centre of 14 cells lies between cells 6 and 7, hence 6.5. Cell (1, 2) is 7.106
            // away and just misses the limit of 7.1, so it stays blank.
            const float far = std::hypot(x - 6.5f, y - 6.5f);
            if (far < 7.1f)
                made.set(x, y, far > 6.2f ? '8' : far > 5.2f ? (y < 7 ? '0' : '6') : rings[static_cast<int>(far)]);
        }
    return made;
}

Picture middle(std::string_view name) {
    const std::string_view word = after(name, "Tile_Drum_Kit_Middle");
    // The bare name means the forest's stumps. For _Color no single dye applies and own may be
    // null, which is why put looks at motley before it follows the pointer.
    const bool stump = word.empty(), motley = word == "_Color";
    constexpr Drawing::Dye bark{"", P::_brown.b._2, P::_brown.b._3_25};
    const Drawing::Dye* own = stump ? &bark : dye_called(shells, word);
    if (!own && !motley) return {};
    Picture made(32, 32);
    const auto put = [&](const Drum& drum, const Marks& marks) {
        const Drawing::Dye& dye = motley ? shells[drum.motley] : *own;
        made.draw(marks.cut(dye), drum.x, drum.y);
    };
    // The bass goes first because the small toms overlap its top row, 18, and have to lie in front
    // of it.
    put(bass, bass_drum(stump));
    for (const Drum& drum : toms) put(drum, shell(drum, stump));
    return made;
}

// clang-format off
// At rest, and tipped either way.
constexpr const char* cymbals = R"(
    ........... Lyl........ ........lyL
    ....LyL.... .LLylyL.... ....LylyLL.
    .LyllyyyYL. ...LLyyYL.. ..LlyyYL...
    LLLLLLLLLLL .....LLLYYL LyyLLL.....)";
// Resting, shut and open.
constexpr const char* hi_Hats = R"(
    ...M... ...M... ..LyL..
    ..LyL.. ...M... LllyyYL
    LllyyYL .LlyYL. ...M...
    ...M... LllyyYL ...M...
    LYYYYYL LYYYYYL LYYYYYL)";

// Drawn from row 9, the 23 rows reach the floor at 32. The blank rows are where drums stand in
// front: the left stand resumes at row 25, right under the snare, and the right one at row 29,
// under the floor tom. The poles on columns 7, 25 and 3 begin right below the crash, the ride and
// the hi-hats.
constexpr const char* stands = R"(
    .......M........................ .......D........................
    .......M........................ .......W........................
    .......m.................M...... ....gn.W.................D......
    .......m.................M...... ....GGgW.................W......
    .......M.................m...... .......W.................W.ng...
    .......m.................m...... .......W.................WgGG...
    .......m.................M...... .......W.................W......
    .......m.......MM........m...... .......W.......DD........W......
    .......m.......mM........m...... .......W.......WD........W......
    ...m...m.......mM........m...... ...W...W.......WD........W......
    ...m...m.................m...... ...W...W.................W......
    ...m...m.................m...... ...W...W.................W......
    ................................ ................................
    ................................ ................................
    ................................ ................................
    ................................ ................................
    ...m.MM......................... ....DWD.........................
    ...m.mM......................... ....DWD.........................
    ...M.mM......................... n...DWD.........................
    ...m.mM......................... Gg..DWD.........................
    ..MmMmMM................m.....m. .G.DWWWD................DWD.DWD.
    .M.mM..MM...............m.....m. .gDWD.DWD...............DWD.DWDg
    X..XX...X..............XX.....XX gGDD.g.DD..............DDDgGDDDG)";

constexpr Drawing stools[] = {
    {.name = "Tile_Drum_Kit_Sit_Standard", .width = 32, .height = 32, .rows = R"(
        .HHHHHHHH.
        HMMMMMMMXH
        .HHHHHHHH.
        ....mM....
        ...MmMM...
        ..M.mM.M..
        .XX.XX.XX.)"},
    {.name = "Tile_Drum_Kit_Sit_Forest", .width = 32, .height = 32, .rows = R"(
        ..EEEEEE..
        .Ee#rrr#E.
        Errrr#rrRE
        EEEEEEEEEE
        ...FffF...
        ...FfsF...
        ..FffssF..)"},
};
// clang-format on

Picture back(std::string_view name) {
    const bool forest = name.ends_with("_Forest");
    if (!forest && !name.ends_with("_Standard")) return {};
    Marks made(32, 32);
    made.draw(Marks(stands, forest), 0, 9);
    return made.cut();
}

// Cymbals and skins, of which one may be hit: 1 the crash, 2 the ride, 3 the hi-hats, 4 the snare, 5 the floor tom.
Picture front(std::string_view name) {
    const std::string_view hit = after(name, "Tile_Drum_Kit_Front");
    constexpr std::string_view hits[] = {"_Static", "_1", "_2", "_3_1", "_3_2", "_4", "_5"};
    // Without this check an unknown ending, or none, would pass for a kit at rest.
    if (std::ranges::find(hits, hit) == std::end(hits)) return {};
    Marks made(32, 32);
    made.draw(Marks(cymbals, hit == "_1" ? 1 : 0), 2, 5);
    made.draw(Marks(cymbals, hit == "_2" ? 2 : 0), 20, 7);
    made.draw(Marks(hi_Hats, hit == "_3_1" ? 1 : hit == "_3_2" ? 2 : 0), 0, 13);
    for (const Drum& drum : toms) {
        const bool gives = (hit == "_4" && drum.x == snare.x) || (hit == "_5" && drum.x == floor_Tom.x);
        // A struck skin sits one row lower. The snare's skin covers rows 19 to 21 at rest and 20
        // to 22 when hit, and its face changes from # to l.
        const int top = drum.y - (gives ? 1 : 2);
        made.box(drum.x + 1, top, drum.width - 2, 1, 'm');
        made.box(drum.x, top + 1, drum.width, 2, 'M');
        // Has to follow the two rows of M, as it leaves only their ends and the lower row showing
        // as the hoop.
        made.box(drum.x + 1, top + 1, drum.width - 2, 1, gives ? 'l' : '#');
    }
    return made.cut();
}

}  // namespace

void stage_drums() {
    drawings(stools);
    recipe("Tile_Drum_Kit_Back", back, "Standard Forest");
    recipe("Tile_Drum_Kit_Middle", middle);
    recipe("Tile_Drum_Kit_Front", front);
}
