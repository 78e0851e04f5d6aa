/*
 * Turns hat designs into pictures on request. A picture's name is split into design, layer and
 * pose; the pieces of the design are placed for that view and drawn as marks and tones on two
 * canvases, one before and one behind the head, which are then coloured and parted into four
 * layers. The families of designs must be registered before their pictures are asked for. The last
 * drawing is kept, so that the layers of one pose share the work.
 */
#include "content/pictures/character/hats/hat.h"

#include <algorithm>
#include <array>
#include <map>

#include "content/pictures/character/kit.h"
#include "content/pictures/character/skull.h"

namespace hats {
namespace {

using skull::View;
using Mount = Piece::Mount;
using Edge = Piece::Edge;
constexpr int size = skull::canvas;

// The order is used as a number: it indexes figure::tones, and a digit's remainder by 5 picks the
// tone. So 2 and 7 are both shade, one in the main tint and one in trim.
enum Tone : char { shine, plain, shade, crease, outline };
// The order must match layer_Words and the array returned by layers_Of, as both are indexed by it.
enum Layer { behind, main, trim, fixed };
constexpr std::string_view layer_Words[] = {"_Behind_", "_Main_", "_Trim_", "_Fixed_"};
// Glass recolours a filled cell and window empties it; both get an outline around them in paint.
constexpr char glass = '-', window = '_';

struct Cell {
    // Zero means an empty cell, which is how every later step tells hat from background.
    char mark = 0;
    Tone tone = plain;
    bool operator==(const Cell&) const = default;
};
using Canvas = std::array<std::array<Cell, size>, size>;
constexpr int neighbours[4][2] = {{0, -1}, {-1, 0}, {1, 0}, {0, 1}};

bool on_Canvas(int x, int y) { return x >= 0 && y >= 0 && x < size && y < size; }
bool tinted(char mark) { return mark >= '0' && mark <= '9'; }
Layer layer_Of(char mark) { return !tinted(mark) ? fixed : mark < '5' ? main : trim; }

// A mark that names a tone keeps it; the others take the light of their place.
Cell lit(char mark, Tone light) {
    // A 7 gives 7 % 5 = 2, so it stays shade, while a 6 gives plain and takes the light passed in.
    // Letters count as plain and take it too.
    const auto own = tinted(mark) ? Tone((mark - '0') % 5) : plain;
    return {mark, own == plain ? light : own};
}

// A shape where one view puts it.
struct Placed {
    Shape shape;
    int left, top;

    char at(int x, int y) const {
        // Left of or above the shape the difference is negative and becomes a huge unsigned
        // number, so the single comparison with the size rejects both sides. Points outside and
        // dots both give 0.
        const std::size_t column = x - left, row = y - top;
        return row < shape.size() && column < shape[row].size() && shape[row][column] != '.' ? shape[row][column] : 0;
    }
    template <class Visit>
    void each(Visit visit) const {
        // Rows may differ in length. Cells beyond the canvas are skipped, so visitors can index it
        // without a check of their own.
        for (int y = top; y < top + std::ssize(shape); ++y)
            for (int x = left; x < left + std::ssize(shape[y - top]); ++x)
                if (const char mark = shape[y - top][x - left]; mark != '.' && on_Canvas(x, y)) visit(x, y, mark);
    }
};

// Draws a solid piece in two passes: the first finds its filled bounds, which the lighting needs,
// and the second writes cells and outline.
void stamp(Canvas& canvas, const Placed& solid, Edge edge) {
    int left = size, right = 0, top = size, bottom = 0;
    solid.each([&](int x, int y, char) {
        left = std::min(left, x);
        right = std::max(right, x);
        top = std::min(top, y);
        bottom = std::max(bottom, y);
    });
    // At least twelve columns by six rows; smaller pieces get no side shadow or shine, which would
    // swallow them.
    const bool bulky = right - left >= 11 && bottom - top >= 5;
    const auto light = [&](int x, int y) {
        if (edge == Edge::none || bottom - top < 1) return plain;
        // The lowest cell of a column is shaded if there is another above it. A joined piece skips
        // this on its bottom row, where it runs into what lies beneath.
        if (!solid.at(x, y + 1) && solid.at(x, y - 1) && !(edge == Edge::joined && y == bottom)) return shade;
        if (!bulky) return plain;
        // Shades the first two columns of a wide run: starting at column 10, cells 10 and 11 have
        // nothing two to their left, while 12 does.
        if (solid.at(x + 4, y) && !solid.at(x - 2, y)) return shade;
        // The shine follows the upper right rim, within the top six rows. With bounds 10 and 33, 2
        // * x must exceed 46, so it starts at column 24.
        const bool under_Rim = solid.at(x + 1, y) && solid.at(x, y - 1) && !solid.at(x + 2, y - 2);
        return under_Rim && y <= top + 5 && 2 * x > left + right + 3 ? shine : plain;
    };
    solid.each([&](int x, int y, char mark) {
        canvas[y][x] = lit(mark, light(x, y));
        if (edge == Edge::none) return;
        for (auto [dx, dy] : neighbours) {
            // Skipping the piece's own cells keeps the outline outside it, whatever order they are
            // visited in.
            if (solid.at(x + dx, y + dy) || !on_Canvas(x + dx, y + dy)) continue;
            Cell& beside = canvas[y + dy][x + dx];
            // An ordinary outline overwrites what was drawn before; other edges fill empty cells
            // only.
            if (edge == Edge::outline || !beside.mark) beside = {mark, outline};
        }
    });
}

// Recolours what is already there and never adds cells, so decals may be larger than the piece
// they mark. Outline cells are spared, except that a window clears them too.
void paint(Canvas& canvas, const Placed& decal) {
    const auto opens = [](char mark) { return mark == window || mark == glass; };
    decal.each([&](int x, int y, char mark) {
        Cell& cell = canvas[y][x];
        if (mark == window) cell = {};
        else if (cell.mark && cell.tone != outline) cell = lit(mark, cell.tone == shade ? shade : plain);
    });
    // A second pass is needed because the first skips outline cells: marking the rims earlier
    // could block parts of the decal still to be painted.
    decal.each([&](int x, int y, char mark) {
        if (!opens(mark)) return;
        for (auto [dx, dy] : neighbours)
            if (on_Canvas(x + dx, y + dy) && canvas[y + dy][x + dx].mark && !opens(decal.at(x + dx, y + dy)))
                canvas[y + dy][x + dx].tone = outline;
    });
}

Shape tiled(const Shape& tile, int shift) {
    Shape band;
    for (const std::string& row : tile) {
        const int period = static_cast<int>(row.size());
        std::string& wide = band.emplace_back();
        // Adding size * period keeps the sum from going negative, where % would give a negative
        // index. The tile's middle lands on the head's middle plus the shift: with period 4 that
        // column reads index 2. A row must not be empty, as its length is the divisor.
        for (int x = 0; x < size; ++x) wide += row[(x - skull::middle - shift + period / 2 + size * period) % period];
    }
    return band;
}

// From behind, an ear shows no lining and a flower no heart.
Shape turned_Away(const Shape& shape) {
    // The filling uses 1, so a shape with no 1 would gain a tint it never had; it is returned as
    // it is.
    if (std::ranges::none_of(shape, [](const std::string& row) { return row.find('1') != row.npos; })) return shape;
    Shape rear = shape;
    const Placed solid{shape, 0, 0};
    solid.each([&](int x, int y, char) {
        const auto filled = [&](const auto& step) { return solid.at(x + step[0], y + step[1]) != 0; };
        if (std::ranges::all_of(neighbours, filled)) rear[y][x] = '1';
    });
    return rear;
}

// A piece in one view, or one of a pair.
struct Spot {
    const Piece& piece;
    bool far_Twin;
    int x;
    float depth;  // towards the viewer, in pixels

    Spot(const Piece& piece, View view, bool far_Twin) : piece(piece), far_Twin(far_Twin) {
        // The far twin keeps the given x and the near one gets its negative.
        const float across = piece.mount == Mount::pair && !far_Twin ? -piece.x : piece.x;
        const float radius = std::hypot(across, piece.z);
        // The angle is 0 straight ahead, 90 at the side for z 0, and 180 at the back of the head.
        // A piece at x 0 and z 0 has radius 0, so its depth is 0 in each view.
        const auto turned = skull::turned(std::atan2(across, piece.z) * 180 / std::numbers::pi_v<float>, radius, view);
        // Face pieces ignore the angle and use a fixed offset from the side, so flat features do
        // not swing round with the head.
        x = piece.mount != Mount::face ? turned.x : view == View::side ? 10 : skull::slide(view);
        depth = turned.depth * radius;
    }

    // An ear or a tail that is listed under the crown comes out over it when the head turns that side to us.
    bool nearest() const { return piece.z <= 3 && depth > 5.5f; }
};

struct Drawing {
    Canvas front{}, rear{};  // of the head

    void add(const Spot& spot, View view) {
        const Piece& piece = spot.piece;
        const bool from_Behind = view == View::back;
        Shape shape = piece.shape;
        int x = spot.x;
        if (view == View::side && !piece.side_Shape.empty()) {
            shape = piece.side_Shape;
            x += piece.side_Shift;
        } else if (view == View::side && piece.mount == Mount::pair && piece.z <= 1) {
            x -= 3;  // ears keep clear of the eye
        } else if (from_Behind && !piece.back_Shape.empty()) {
            shape = piece.back_Shape;
        } else if (from_Behind && piece.mount == Mount::face) {
            return;
        } else if (from_Behind && (piece.mount == Mount::pair || piece.z > 0)) {
            shape = turned_Away(shape);
        }
        // From the front the far twin is flipped; from behind it is the near twin and any single
        // piece. From the side nothing is.
        const bool mirrored = view != View::side && spot.far_Twin != from_Behind;
        if (mirrored)
            for (std::string& row : shape) std::ranges::reverse(row);
        if (piece.mount == Mount::stripe) shape = tiled(shape, skull::slide(view));

        // Even widths are centred either way. A width of 5 starts 3 columns left of the middle, or
        // 2 if mirrored, so the twins stay exact reflections. Both positions are read before the
        // shape is moved below.
        const int left = skull::middle + x - static_cast<int>(shape[0].size() + !mirrored) / 2;
        // The foot is the lowest row: three rows on foot 18 fill 16 to 18.
        const int top = piece.foot + 1 - static_cast<int>(shape.size());
        const Placed placed{std::move(shape), left, top};
        // A depth of -3 still counts as in front when seen from the front, but goes behind the
        // head when seen from the back.
        const bool hidden = spot.depth < (from_Behind ? -2.5f : -5);
        if (piece.edge != Edge::painted) stamp(hidden ? rear : front, placed, piece.edge);
        else if (spot.depth > -0.5f) paint(front, placed);
    }

    // The columns beyond the head rise, the further out the more.
    void curl() {
        for (int x = 0; x < size; ++x) {
            // The axis runs between two columns, hence the 1 on the left side. A column 17 out
            // rises by 2 rows, and one 20 out by 3.
            const int out = std::max(x - skull::middle, skull::middle - 1 - x);
            const int rise = (out >= 13) + (out >= 17) + (out >= 20);
            // Going downwards reads each source row before it is overwritten.
            for (int y = 0; y + rise < size; ++y) front[y][x] = front[y + rise][x];
        }
    }

    // A figure that looks up stretches its head; what encloses the chin grows with it, in its plainest row.
    void stretch() {
        constexpr int rise = 2;
        // A hat that leaves the chin free needs no stretching.
        if (!front[skull::chin][skull::middle].mark) return;
        const auto change = [&](int y) {
            int cells = 0;
            for (int x = 0; x < size; ++x) cells += front[y][x] != front[y + 1][x];
            return cells;
        };
        int plainest = skull::eyes_top;
        for (int y = plainest; y < skull::chin; ++y)
            if (change(y) <= change(plainest)) plainest = y;
        for (Canvas* canvas : {&front, &rear})
            for (int y = size - 1; y > plainest; --y) (*canvas)[y] = (*canvas)[std::max(plainest, y - rise)];
    }
};

std::uint32_t color_Of(Cell cell) {
    if (cell.mark == glass) return 0x3878C0FF;
    if (tinted(cell.mark)) return figure::tones[cell.tone];
    // The mask keeps the index between 0 and 127 even where char is signed.
    const std::uint32_t own = grid_letters[cell.mark & 127];
    if (cell.tone == plain) return own;
    if (cell.tone == shine) return mix(own, 0xFFFFFFFF, 0.4f);
    return figure::times(own, figure::tones[cell.tone]);
}

// Only the main tint has a layer behind the head; of other colours, what the skull would hide is left out.
std::array<Picture, 4> layers_Of(const Drawing& drawing, View view) {
    std::array<Picture, 4> layers;
    layers.fill(Picture(size, size));
    for (int y = 0; y < size; ++y)
        for (int x = 0; x < size; ++x) {
            const Cell cell = drawing.front[y][x], far = drawing.rear[y][x];
            if (cell.mark) {
                // A tint can only darken, so a shine is laid over it.
                if (cell.tone == shine) layers[fixed].set(x, y, 0x58FFFFFF);
                // For a fixed mark the shine went to this same layer, so its own colour, already
                // mixed with white, is written last.
                layers[layer_Of(cell.mark)].set(x, y, color_Of(cell));
            } else if (far.mark && layer_Of(far.mark) == main) {
                layers[behind].set(x, y, color_Of(far));
            } else if (far.mark && !skull::inside(x, y, view)) {
                layers[layer_Of(far.mark)].set(x, y, color_Of(far));
            }
        }
    return layers;
}

// Being local, the map is built at first use. Its entries keep their addresses as others are
// added, which the cache in drawn_Layers relies on to recognise a design.
std::map<std::string, Design, std::less<>>& designs() {
    static std::map<std::string, Design, std::less<>> all;
    return all;
}

// The four layers of a view are asked for one after the other, and drawn once.
const std::array<Picture, 4>& drawn_Layers(const Design& design, std::string_view pose) {
    // One entry, shared by all hats: the returned layers are overwritten by the next different
    // design or pose, so callers must copy what they keep.
    static struct {
        const Design* design = nullptr;
        std::string pose;
        std::array<Picture, 4> layers;
    } last;
    if (last.design == &design && last.pose == pose) return last.layers;
    const View view = skull::view_of(pose);
    Drawing drawing;
    // Near ears and tails wait for the second pass. A curl also waits, so it bends all that the
    // first pass drew and the near pieces listed before it.
    for (const bool nearest : {false, true})
        for (const Piece& piece : design) {
            if (piece.mount == Mount::curl) {
                if (nearest) drawing.curl();
                continue;
            }
            // The far twin goes first, so the near one covers it where they meet.
            for (const bool far_Twin : {true, false}) {
                if (far_Twin && piece.mount != Mount::pair) continue;
                if (const Spot spot(piece, view, far_Twin); spot.nearest() == nearest) drawing.add(spot, view);
            }
        }
    if (pose == "_Standard_Up") drawing.stretch();
    last = {&design, std::string(pose), layers_Of(drawing, view)};
    return last.layers;
}

// "Player_Hat_Miner_Main_Side". No hat has a part that stays with the chin: "Player_Hat_Lower_…" is clear.
Picture hat_Picture(std::string_view name) {
    figure::take(name, "Player_Hat_");
    const bool lower = figure::take(name, "Lower_");
    for (Layer layer : {behind, main, trim, fixed}) {
        // For "Miner_Main_Side" the word is found at 5, leaving "Miner" before it. The pose starts
        // at 5 + 6 - 1 = 10, so it keeps its underscore: "_Side". Searching from the end lets a
        // design's name contain a layer word.
        const auto word = name.rfind(layer_Words[layer]);
        const auto design = designs().find(name.substr(0, word));
        if (word == name.npos || design == designs().end()) continue;
        // Checked only after the design is found, so an unknown hat gives the empty result rather
        // than a clear picture.
        if (lower) return figure::clear();
        return drawn_Layers(design->second, name.substr(word + layer_Words[layer].size() - 1))[layer];
    }
    return {};
}

// White, for the game to tint: a round glow in rings, and a cone that opens to the right.
Picture light_Picture(std::string_view name) {
    const bool spot = name == "Player_Hat_Light_Spot";
    if (!spot && name != "Player_Hat_Light_Circle") return {};
    Picture light(24, 24);
    for (int y = 0; y < 24; ++y)
        for (int x = 0; x < 24; ++x) {
            // Runs from 0 to 1, along the cone from its left end or outwards from the circle's
            // centre.
            const float out = spot ? (x + 0.5f) / 24 : std::hypot(x - 11.5f, y - 11.5f) / 12;
            // The cone's half height grows from about 2 to nearly 12 rows. Stopping at 1 also
            // keeps the ring index below from exceeding 3.
            if (out >= 1 || (spot && std::abs(y - 11.5f) > 2 + 10 * out)) continue;
            constexpr std::uint32_t rings[] = {0xF0, 0x98, 0x58, 0x28};
            light.set(x, y, rings[static_cast<int>(out * 4)] << 24 | 0xFFFFFF);
        }
    return light;
}

}  // namespace

// A second hat with the same name replaces the first.
void hat(const std::string& name, Design design, Where source) {
    designs()[name] = std::move(design);
    drawn_at("Player_Hat_" + name, source);
}

// One list both declares and calls the families, so a new one is added here once and defined in
// namespace hats.
#define FAMILIES(X)                                                                                                    \
    X(everyday) X(work) X(costumes) X(japanese) X(sombreros) X(accessories) X(animal_Hats) X(farm_Heads) X(animal_Heads)
#define DECLARE(NAME) void NAME();
#define CALL(NAME) hats::NAME();
FAMILIES(DECLARE)

}  // namespace hats

// Light names also begin with the general hat prefix, so they have a recipe of their own with a
// longer one.
void hat_pictures() {
    recipe("Player_Hat_", hats::hat_Picture);
    recipe("Player_Hat_Light_", hats::light_Picture);
    FAMILIES(CALL)
}
