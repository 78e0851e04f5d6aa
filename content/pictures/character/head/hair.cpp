// Hair in every view, from the shapes that its style names. Outline, shade, shine and strands are worked out here.
#include "content/pictures/character/head/hair.h"

#include <algorithm>
#include <array>

#include "content/pictures/character/head/hair_styles.h"
#include "content/pictures/character/head/skulls.h"
#include "content/pictures/character/kit.h"

using namespace hair;
using figure::take, figure::take_end;
using skull::canvas, skull::middle, skull::View;

namespace {

// The marks of the grids, and those that only the painter sets.
enum Tone : char {
    // Must stay a dot: Grid::each skips dots, and Grid::at gives one for places outside the grid.
    air = '.',
    base = '#',
    shade = 's',
    shine = 'o',
    line = '=',
    // Layer::hair does not count it, so it gets no strands, shine or outline of its own.
    stubble = ',',
    edge = 'e',    // of the fringe, against the skin
    shadow = '~',  // of the fringe, on the skin
};

// One mark for each pixel of the canvas, row by row. Reads outside give air and writes there are
// dropped, so the painters can look at neighbours and mark them without minding the border.
struct Layer {
    std::array<char, canvas * canvas> marks;
    Layer() { marks.fill(air); }

    static bool inside(int x, int y) { return x >= 0 && y >= 0 && x < canvas && y < canvas; }
    char at(int x, int y) const { return inside(x, y) ? marks[y * canvas + x] : char{air}; }
    void set(int x, int y, char mark) {
        if (inside(x, y)) marks[y * canvas + x] = mark;
    }
    // Outline and edge do count as hair. That is why finish() and attach() test an untouched copy
    // while they draw them.
    bool hair(int x, int y) const {
        const char mark = at(x, y);
        return mark != air && mark != stubble && mark != shadow;
    }
    // The first tone stays, so the order of calls matters: strands() comes before gloss(), which
    // lets partings break the light, and finish() shades only what both left plain.
    void tone(int x, int y, Tone tone) {  // only plain hair takes it
        if (at(x, y) == base) set(x, y, tone);
    }
    // A grid 6 wide covers centre - 3 to centre + 2, which is even about the axis. One 5 wide
    // covers centre - 2 to centre + 2 and so leans to the right.
    void put(const Grid& grid, int centre, int top) {
        grid.each(centre - grid.width() / 2, top, [&](int x, int y, char mark) { set(x, y, mark); });
    }
    void each(auto visit) const {
        for (int y = 0; y < canvas; ++y)
            for (int x = 0; x < canvas; ++x)
                if (at(x, y) != air) visit(x, y);
    }
    void over(const Layer& other) {
        other.each([&](int x, int y) { set(x, y, other.at(x, y)); });
    }
};

// The axis runs between the columns middle - 1 and middle, which both give 1. Mirrored columns
// thus have equal distances, and none has 0.
int from_middle(int x) { return x < middle ? middle - x : x - middle + 1; }

// One style, seen one way.
class Hairdo {
public:
    // Members are set up in the order of their declaration, and mass() reads style, view and
    // covered, so the member all has to be declared after them. The steps of the body have an
    // order too: split the mass into layers, tone it, outline it, and only then add the extras,
    // because attach() looks at the finished front to see where they grow out of it. The style is
    // kept by reference and must outlive the Hairdo.
    Hairdo(const Style& style, View view, bool covered, int lift)
        : style(style), view(view), covered(covered), lift(lift), head(style.small() ? "Small" : "Standard", view),
          window(windows, style.window), all(mass()) {
        all.each([&](int x, int y) {
            const bool shaved = all.at(x, y) == stubble;
            if (shaved && !head.within(x, y)) return;
            if (!open(x, y)) front.set(x, y, all.at(x, y));
            // A mark can land in both layers. In the rear one the 11 columns on either side of the
            // axis are shaded, and only locks further out stay plain. From the side the mass puts
            // nothing there.
            if (!shaved && view != View::side && y >= skull::brim) rear.set(x, y, from_middle(x) > 11 ? base : shade);
        });
        strands();
        gloss();
        finish(front);
        finish(rear);
        for (const Extra& extra : {style.extra, style.second}) {
            attach(extra, extra.bearing);
            if (extra.pair) attach(extra, -extra.bearing);
        }
    }

    Layer front, rear;  // over the head, and behind the whole figure

private:
    const Style& style;
    View view;
    bool covered;
    int lift;
    skull::Shape head;
    Grid window;
    Layer all;  // the whole mass

    // The crown's last row lies on the brim and the fall starts right below it, so they meet
    // whatever the crown's height. From behind both are flipped, since left and right change
    // places.
    Layer mass() const {
        Grid crown(crowns, style.crown), fall(falls, style.fall);
        if (view == View::back) {
            crown = crown.mirrored();
            fall = fall.mirrored();
        }
        Layer free;
        free.put(crown, middle, skull::brim + 1 - crown.height());
        free.put(fall, middle, skull::brim + 1);
        if (!covered) return free;

        Layer pressed;
        free.each([&](int x, int y) {
            const int below = y - skull::hair_under_hat - 1;
            // Hair is pressed flat under the hat: its first visible row reaches 11 columns to
            // either side, each lower row one more, and from the fifth row on the limit stays at
            // 15.
            if (below >= 0 && from_middle(x) <= std::min(11 + below, 15)) pressed.set(x, y, free.at(x, y));
        });
        return pressed;
    }

    // Does the face, or the body, show here?
    bool open(int x, int y) const {
        // True keeps a mark out of the front layer. The rear layer does not ask, so hair can still
        // show behind the neck where this says open. From behind nothing is open, and the hair
        // covers the whole head.
        if (view == View::back) return false;
        const int inset = style.small() ? 2 : 0;
        const int column = x - skull::left - skull::slide(view) + (view == View::side ? inset : 0);
        // Rows below the window's last one repeat it. With a lift of 2 each canvas row reads the
        // window two rows further down, so the fringe sits two rows higher.
        const int row = std::min(y + lift - skull::top - 1, window.height() - 1);
        // Negative places are ruled out first, as the dot that Grid::at gives outside the grid
        // would pass for an opening. An empty window makes row -1 and opens nothing here.
        const bool in_window = row >= 0 && column >= 0 && window.at(std::min(column, 20), row) == air;

        if (view == View::side) {
            // The fringe curls in towards the brow.
            const int above = std::max(skull::brim - y, 0);
            // Above the brim the limit moves forward by 0 columns after one row, 1 after two, 3
            // after three and 5 after four.
            if (x > skull::right - inset + above * above / 3) return true;
            // Around the chin and below, the hair draws back one column every two rows, from 22 to
            // at most 18. Bare ears take off 5 more, so 17 to 13.
            if (y > skull::chin - 2) return x > 22 - std::min(y - skull::chin + 2, 8) / 2 - style.ears * 5;
            // A bare ear opens everything from column 18 on, or 19 on the small skull. In rows 23
            // and 24 the columns from 22 on still follow the window.
            if (style.ears == bare && y >= 23) return x >= 18 + inset / 2 && (y > 24 || x < 22 || in_window);
            return in_window;
        }
        // The gap for the neck is 10 columns to each side in the first row under the chin, then
        // 11, then 12. From the fourth row on all is open, and longer hair is left to the rear
        // layer.
        if (y > skull::chin) return from_middle(x) < 10 + y - skull::chin || y > skull::chin + 3;
        if (!head.has(x, y)) return y > skull::eyes_bottom && from_middle(x) < 10 - inset;
        // The window counts only left of skull::right, unless the ears are bare and the row is
        // under the brim.
        return (in_window && x < skull::right) || (style.ears == bare && y > 24 && x < skull::right + 1) ||
               (in_window && style.ears == bare && y > skull::brim);
    }

    void strands() {
        // Every notch of the fringe and of the tips goes on upward as a parting.
        const Layer cut = front;
        cut.each([&](int x, int y) {
            // A notch is one mark without hair, with hair on both sides, found from the mark above
            // it. At y = 20 the parting shades rows 20 and 19; at y = 26 it is longer and shades
            // 26 to 23.
            if (cut.hair(x, y + 1) || !cut.hair(x - 1, y + 1) || !cut.hair(x + 1, y + 1)) return;
            for (int up = 0; up < (y > 24 ? 4 : 2); ++up) front.tone(x, y - up, shade);
        });
        cut.each([&](int x, int y) {
            // Asking for hair two rows up keeps the strands off the upper rim of the mass. Half
            // the slide moves the pattern along with the head.
            if (grain(x - skull::slide(view) / 2, y) && cut.hair(x, y - 2)) front.tone(x, y, shade);
        });
    }

    bool grain(int x, int y) const {
        const int out = from_middle(x);
        switch (style.grain) {
            case curly: {
                // Small hooks, one in each band of four rows, moved by 3 columns from band to
                // band. In rows 4 to 7 one hook is x = 3 at y = 5, then x = 4 and 5 at y = 6.
                const int across = (x + y / 4 * 3) % 6;
                return y % 4 == 1 ? across == 0 : y % 4 == 2 && (across == 1 || across == 2);
            }
            // Dashes two rows high that lean outwards: distance 6 at y = 20, then 7 at y = 21.
            // Five rows on they are moved by 3, to distance 3 at y = 25.
            case tousled: return y % 5 < 2 && (out + y / 5 * 3 + 6 - y % 5) % 6 == 0 && y > 16;
            // Strands five columns apart that sway by one every three rows: distances 4 and 9 in
            // rows 18 to 20, 5 and 10 in rows 21 to 23.
            case wavy: return y > 17 && (out + (y % 6 < 3)) % 5 == 0;
            case combed:
                // Lines four rows apart that sink away from the axis, by 2 rows at distance 10.
                // The second test breaks them up.
                if (view == View::side) return (y - out * out / 40) % 4 == 0 && (x + y) % 9 > 1;
                // Strands spread as they go down: distances 1, 5 and 9 down to row 12, 2, 6 and 10
                // down to row 15, and 3, 7 and 11 below.
                return (out - (y > 15) - (y > 12)) % 4 == 1 && y % 9 != 3;
            // Sleek hair has few strands, and only low down: distances 4 and 12 from row 22, 8 and
            // 16 from row 25.
            default: return out % 4 == 0 && y > (out % 8 ? 21 : 24);
        }
    }

    // A broken ring of light under the top of the mass.
    void gloss() {
        if (covered) return;
        // Looks for the first two rows in a run with hair 6 columns out on both sides, so that a
        // thin tip does not catch the light. If there are none above the brim, the hair gets no
        // shine.
        const auto broad = [&](int y) { return front.hair(middle - 6, y) && front.hair(middle + 5, y); };
        int top = 4;
        while (top < skull::brim && !(broad(top) && broad(top + 1))) ++top;
        if (top == skull::brim) return;
        const int centre = middle + skull::slide(view) / 2;
        for (int x = middle - 9; x < middle + 9; ++x) {
            // The ring sinks at its ends: dx from -6 to 5 adds 0 rows, dx = 6 adds 1 and dx = 8
            // adds 2.
            const int dx = x - centre, y = top + 1 + (2 * dx + 1) * (2 * dx + 1) / 130;
            // Every fifth column stays dark, here dx = -8, -3, 2 and 7. The 20 keeps the remainder
            // from going negative.
            if ((dx + 20) % 5 == 2 || !front.hair(x, y - 1)) continue;
            front.tone(x, y, shine);
            // The light is two rows thick, except in the first column after a gap, which rounds
            // the start of each piece.
            if ((dx + 20) % 5 != 3 && front.hair(x, y + 2)) front.tone(x, y + 1, shine);
        }
    }

    // Shade below and behind; an outline against the air, and a softer edge against the skin.
    void finish(Layer& layer) const {
        // Tests go to this copy, since outlines set on the layer would count as hair and grow
        // outlines in turn.
        const Layer bare = layer;
        bare.each([&](int x, int y) {
            if (!bare.hair(x, y)) return;
            // Where a lock goes on behind the shoulder, it has no end.
            const bool goes_on = view != View::side && y > skull::chin && from_middle(x) > 11 && all.hair(x, y + 1);
            if ((!bare.hair(x, y + 1) && !goes_on) || (!bare.hair(x - 1, y) && y > skull::top)) layer.tone(x, y, shade);
            for (const auto& [dx, dy] : {std::pair{0, 1}, {0, -1}, {1, 0}, {-1, 0}}) {
                if (bare.hair(x + dx, y + dy) || (dy == 1 && goes_on)) continue;
                // The outline goes on the empty neighbour, so the shape grows by one mark. Against
                // the skin the hair's own mark becomes the edge instead, so the face is not
                // narrowed. Stubble on the head gets neither, which leaves a soft change.
                if (!head.within(x + dx, y + dy)) layer.set(x + dx, y + dy, line);
                else if (bare.at(x + dx, y + dy) == air) {
                    layer.set(x, y, edge);
                    if (dy == 1) layer.set(x, y + 1, shadow);
                }
            }
        });
    }

    void attach(const Extra& extra, float bearing) {
        if (extra.grid.empty() || (covered && extra.hold == pinned)) return;
        // What points straight ahead or back is turned further in the commonest view, so that it shows.
        if (view == View::standard && extra.radius > 0 && (bearing == 0 || bearing == 180)) bearing += 30;
        const auto [outward, depth] = skull::turned(bearing, 100, view);
        // On a radius of 100, less than 50 sideways means that the extra points more towards or
        // away from us than across, and it may have a drawing for that. If not, the next line
        // takes the plain one.
        Grid grid = std::abs(outward) < 50 ? Grid(extras, std::string(extra.grid) + "_End") : Grid();
        if (!grid) grid = Grid(extras, extra.grid);
        // Extras are drawn pointing right. One on the axis has no side and is not flipped.
        if (outward < 0 && extra.radius > 0) grid = grid.mirrored();

        Layer shape;
        const int top = covered ? std::max(extra.top, skull::brim + 1) : extra.top;
        shape.put(grid, middle + skull::turned(bearing, extra.radius, view).x, top);
        Layer drawn = shape;
        shape.each([&](int x, int y) {
            // The left side is shaded only where the row goes on for two more marks, so that thin
            // wisps stay light.
            if (!shape.hair(x, y + 1) || (!shape.hair(x - 1, y) && shape.hair(x + 2, y))) drawn.tone(x, y, shade);
            if (y == top + 1 && shape.hair(x, y - 1)) drawn.tone(x, y, shine);
            for (const auto& [dx, dy] : {std::pair{0, 1}, {0, -1}, {1, 0}, {-1, 0}}) {
                if (shape.hair(x + dx, y + dy)) continue;
                // Where it grows out of the mass, the line is only a shade.
                const bool rooted = front.hair(x + dx, y + dy) && front.at(x + dx, y + dy) != line;
                // The line also replaces the outline of the mass where the two meet. The extra is
                // then laid over the front layer or, if it lies behind, over the rear one.
                drawn.set(x + dx, y + dy, rooted ? edge : line);
            }
        });
        (depth > 0.1f || extra.radius == 0 ? front : rear).over(drawn);
    }
};

// The dark tint lies under the light one, which lets more or less of it through.
std::uint32_t pixel(char mark, bool light) {
    switch (mark) {
        case shine: return 0xFFFFFFFF;
        // The top byte is the opacity. Plain hair has 0x98, or 152 of 255, in the light tint and
        // shade only 56, so more of the dark tint shows there; edge, line and shadow belong to the
        // dark tint alone.
        case base: return light ? 0x98FCF8F6 : 0xFFFFFFFF;
        case shade: return light ? 0x38FCF8F6 : 0xFFECE0E4;
        case edge: return light ? 0 : 0xFFCCB6BC;
        case line: return light ? 0 : 0xFF90707C;
        // Thin in both tints, so the skin shows through.
        case stubble: return light ? 0x28FFFFFF : 0x78FFFFFF;
        case shadow: return light ? 0 : 0x28A07080;
        default: return 0;
    }
}

// "Player_Hair_Afro[_Covered]_Upper_Front_Back_Side": style, piece, tint, view.
Picture hair_picture(std::string_view name) {
    // The name is taken apart from its end. Afro_Upper_Front_Back_Side loses _Side as the view,
    // then _Back as the tint, which is the dark one, then _Upper_Front as the piece, and Afro is
    // left to look up.
    take(name, "Player_Hair_");
    const View view = skull::view_of(name);
    const int lift = take_end(name, "_Up") ? 2 : 0;
    name = name.substr(0, name.rfind('_'));
    const bool light = name.ends_with("_Front");
    name = name.substr(0, name.rfind('_'));
    if (take_end(name, "_Upper_Forehead")) return figure::clear();
    const bool on_head = take_end(name, "_Upper_Front");
    // The order keeps style names whole: Messy_Back_Upper_Front is settled by _Upper_Front, so the
    // _Back of the style is not taken for a piece. _Upper_Back has to be tried before _Back, as it
    // ends in it.
    const bool down_back = !on_head && !take_end(name, "_Upper_Back") && take_end(name, "_Back");
    const bool covered = take_end(name, "_Covered");
    const auto style = std::ranges::find(styles, name, &Style::name);
    if (style == std::end(styles)) return {};

    Style worn = *style;
    // The copy lets the extras go without touching the table. They belong to the upper pieces and
    // would otherwise be drawn twice.
    if (down_back) worn.extra = worn.second = {};
    const Hairdo hairdo(worn, view, covered, lift);
    const bool facing = view == View::front || view == View::standard;
    // From the side and from behind, hair down the back lies before the body and comes from the
    // front layer. When the figure faces us it comes from the rear one.
    const Layer& layer = on_head || (down_back && !facing) ? hairdo.front : hairdo.rear;

    // Long hair is cut in two under the chin: hoods and blankets hide the lower piece, and show this hem.
    constexpr int hem = skull::chin + 4;
    // The piece that is cut is the rear one when the figure faces us, and the one on the head in
    // the other views.
    const bool cut = worn.long_() && !down_back && on_head != facing;
    const bool ends_at_hem = cut || (worn.long_() && !on_head);
    Picture made(canvas, canvas);
    layer.each([&](int x, int y) {
        // Both pieces keep the row of the hem itself, so no gap opens between them.
        if (down_back ? y < hem : ends_at_hem && y > hem) return;
        // Only the side and back views close the upper piece with a line along the hem.
        made.set(x, y, pixel(cut && !facing && y == hem ? char{line} : layer.at(x, y), light));
    });
    return made;
}

}  // namespace

// Must be the same prefix that hair_picture takes off first.
void hair_pictures() { recipe("Player_Hair_", hair_picture); }
