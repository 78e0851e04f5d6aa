// The bare heads. The lower piece holds the whole face, since hats hide the upper one, which rises when the jaw drops.
#include "content/pictures/character/head/skulls.h"

#include "content/pictures/character/kit.h"

using figure::take, figure::take_end;
using namespace skull;

namespace {

// clang-format off
// With their outline, standing on the chin.
constexpr Grid_Sheet outlines = R"(
    Standard:     Small:      Tall:         Alien:          Skeleton:     Jawbone:      Tin:
    .....######|  ....#####|  ......#####|  ........#####|  .....######|  ......#####|  ............#|
    ...########|  ..#######|  ....#######|  .....########|  ...########|  ....#######|  ...........##|
    ..#########|  .########|  ..#########|  ...##########|  ..#########|  ...########|  ...........##|
    .##########|  #########|  .##########|  ..###########|  .##########|  ..#########|  ............#|
    .##########|  #########|  .##########|  .############|  .##########|  ..#########|  ............#|
    ###########|  #########|  ###########|  .############|  ###########|  .##########|  ....#########|
    ###########|  #########|  ###########|  #############|  ###########|  .##########|  ...##########|
    ###########|  #########|  ###########|  #############|  ###########|  .##########|  ..###########|
    ###########|  #########|  ###########|  #############|  ###########|  .##########|  ..###########|
    ###########|  #########|  ###########|  #############|  ###########|  ..#########|  ..###########|
    ###########|  #########|  ###########|  #############|  ###########|  .##########|  ..###########|
    ###########|  #########|  ###########|  .############|  ###########|  ###########|  ..###########|
    ###########|  #########|  ###########|  .############|  ###########|  ###########|  ..###########|
    ###########|  .########|  ###########|  ..###########|  .##########|  ###########|  ..###########|
    .##########|  ..#######|  ###########|  ..###########|  ...########|  ###########|  #############|
    .##########|  ....#####|  ###########|  ...##########|  ....#######|  ###########|  #############|
    ..#########|              ###########|  ...##########|  ....#######|  .##########|  #############|
    ....#######|              .##########|  ....#########|  .....######|  ...########|  #############|
                              .##########|  .....########|                              ..###########|
                              ..#########|  ......#######|                              ..###########|
                              ....#######|  .......######|                              ..###########|
                                            ........#####|                              ..###########|
                                            ..........###|                              ...##########|
)";

// Cracks, teeth and rivets, from the row under the top of the common skull. They turn with the face.
constexpr Grid_Sheet markings = R"(
    Skeleton:             Jawbone:              Alien:                Tin:
    ..........s.........  .............s......  ....s..........s....  .s................s.
    .........s..........  ............ss......  .....s...ss...s.....  ....................
    .........ss.........  .............s......                        ssssssssssssssssssss
    ...........s........  ....................                        ....................
    ....................  ....................                        ....................
    ....................  ....................                        ....................
    ....................  ....................                        ....................
    ....................  ....................                        ....................
    ....................  ....................                        ....................
    ....................  ....................                        ....................
    ....................  ....................                        ....................
    ss................ss  ss................ss                        ....................
    .ss..............ss.  ..s..............s..                        ....................
    .....ssssssssss.....  ..s..............s..                        ....................
    ......s.s..s.s......  ...ssssssssssssss...                        .s................s.
    ......s.s..s.s......  .....s..s..s..s.....
)";
// clang-format on

constexpr std::uint32_t rim = 0xFF8C6878;

// From the side, the head has a hole here, and its mouth lies behind that.
bool mouth_hole(const Shape& shape, int x, int y) {
    // The second test leaves the lowest row of skin shut, so the hole never reaches the outline
    // under it.
    return x >= 27 && y >= 26 && y <= 29 && shape.within(x, y) && shape.within(x, y + 1);
}

// Two rows of cheek, placed from the middle of the face and moved along with it when it turns.
bool rosy(View view, int x, int y) {
    if (view == View::back || y < eyes_bottom || y > eyes_bottom + 1) return false;
    const int across = x - middle - slide(view);
    if (view == View::side) return across >= -7 && across <= -5;
    // The middle lies between two pixels, so -8 mirrors 7 and -6 mirrors 5.
    return (across >= -8 && across <= -6) || (across >= 5 && across <= 7);
}

// How much of the light tint lies over the dark one.
std::uint32_t skin(const Shape& shape, const Grid& marks, View view, int lift, int x, int y) {
    // Four pixels form a bracket that opens to the right. Skulls that have a column in the
    // markings get no ear.
    const bool ear =
        !marks && view == View::side && ((x == 19 && (y == 24 || y == 25)) || (x == 20 && (y == 23 || y == 26)));
    // The first row of marks lies at top + 1, and slide moves them sideways with the face. They
    // are tested first, so a crack or tooth is never shaded or reddened.
    const bool marked = view != View::back && marks.at(x - left - 1 - slide(view), y - top - 1) != '.';
    if (marked) return 0xFFB89CA4;
    if (ear) return 0x40FFFFFF;
    // The lowest skin of a column is 0x98, or 152 of 255, opaque: about 60% light, with the dark
    // piece showing through the rest.
    if (!shape.within(x, y + 1)) return 0x98FFFFFF;
    if (!shape.within(x - 1, y) && y > brim) return 0xC0FFFFFF;
    return !marks && rosy(view, x, y + lift) ? 0xFFFFDCDC : 0xFFFFFFFF;
}

// "Player_Head_Lower_Middle_Small_Standard_Plump": piece, tint, skull, view.
Picture head(std::string_view name) {
    // Must come before the shorter prefix below, which would match these names too and draw a
    // skull for them.
    if (take(name, "Player_Head_Upper_Front_")) return figure::clear();
    const bool upper = take(name, "Player_Head_Upper_");
    take(name, "Player_Head_Lower_");
    const bool light = take(name, "Middle_");
    take(name, "Back_");
    const View view = view_of(name);
    // With the piece and tint taken off, the skull comes first: the example above leaves "Small".
    const std::string_view kind = name.substr(0, name.find('_'));
    const Shape shape(kind, view);
    // A kind without an outline gives no picture at all.
    if (!shape) return {};
    const Grid marks(markings, kind);
    // The cheeks are looked up four rows further down, so they appear four rows higher when the
    // head looks up.
    const int lift = name.ends_with("_Standard_Up") ? 4 : 0;

    Picture made(canvas, canvas);
    // The upper piece stops at the eyes and the lower one goes on to the chin. Above the brim, the
    // lower one keeps only what lies inside the common skull.
    for (int y = 0; y <= (upper ? eyes_top : chin); ++y)
        for (int x = 0; x < canvas; ++x) {
            // What stands out above the common skull must vanish under a hat.
            if (!shape.has(x, y) || (!upper && y < brim && !inside(x, y, view))) continue;
            // The outline is part of the shape but not within it, so it has no light colour and is
            // drawn by the dark piece alone.
            const bool lit = shape.within(x, y);
            const std::uint32_t color = lit ? skin(shape, marks, view, lift, x, y) : 0;
            // Runs for both tints, so the hole goes through the two pieces alike. Only plain skin
            // is cut: teeth, shading and cheeks keep their pixels.
            if (view == View::side && mouth_hole(shape, x, y) && color == 0xFFFFFFFF) continue;
            made.set(x, y, light ? color : lit ? 0xFFFFF0F0 : rim);
        }

    // Puffed cheeks: the sides move out by a pixel.
    if (name.ends_with("_Plump")) {
        // Rows 25 to 29. The left half is drawn again one pixel to the left and the right half one
        // to the right. The two columns at the middle are not drawn over and keep their old
        // pixels, so no gap opens there.
        const Picture cheeks = made.part(0, 25, canvas, 5);
        for (const int outward : {-1, 1}) {
            const int from = outward < 0 ? 0 : middle;
            made.draw(cheeks.part(from, 0, middle, 5), from + outward, 25);
        }
    }
    return made;
}

// "Player_Head_Mouth_Small_Open_2". It is hung two units behind the front of the face.
Picture head_mouth(std::string_view name) {
    take(name, "Player_Head_Mouth_");
    const std::string_view kind = name.substr(0, name.find('_'));
    const Shape shape(kind, View::side);
    if (!shape) return {};
    // The number of rows that open, counted up from row 29: 4 opens rows 26 to 29, the full height
    // of the hole in the head, 1 opens row 29 alone, and 0 leaves the mouth shut.
    const int gape = name.ends_with("_Open_3") ? 4 : name.ends_with("_Open_2") ? 3 : name.ends_with("_Eat") ? 1 : 0;
    // How many pixels the drawing is moved to the left when it is set down.
    const int hung = kind == "Small" || kind == "Alien" ? 3 : 5;

    Picture made(canvas, canvas);
    for (int y = 25; y < chin; ++y)
        for (int x = 26; x <= right; ++x) {
            // The depth is measured inward from the front edge of row 28, whatever the row, so the
            // back of the mouth is straight. Row 29 opens as many columns of skin as the gape, and
            // the rows above it one more: with a gape of 3, three and four. Row 29 gets the
            // lighter red and the rest the dark one.
            const bool open = y > 29 - gape && y <= 29 && !shape.within(x + gape + (y < 29), 28);
            if (shape.has(x, y)) made.set(x - hung, y, !open ? 0xFFFFFFFF : y == 29 ? 0xFFF08890 : 0xFF80384C);
        }
    return made;
}

}  // namespace

// Only these three skulls have a nose, and only from the side. An unknown name leaves the grid
// empty, which callers test before they draw.
Shape::Shape(std::string_view name, View view)
    : grid(outlines, name), nose(view == View::side && (name == "Standard" || name == "Small" || name == "Tall")) {}

bool Shape::has(int x, int y) const {
    // Reading one column further left pushes the right edge out by a pixel in rows 24 to 26. Since
    // within asks here too, the outline moves out with the skin.
    if (nose && x > middle && y >= 24 && y <= 26) --x;
    // The last row of a grid lands on the chin whatever its height, so a shorter skull starts
    // lower. Sideways, the grid is centred on the middle.
    return grid.at(x - middle + grid.width() / 2, y - chin - 1 + grid.height()) != '.';
}

void skull_pictures() {
    // Names of mouths begin with this prefix too, so the two recipes overlap.
    recipe("Player_Head_", head);
    recipe("Player_Head_Mouth_", head_mouth);
}
