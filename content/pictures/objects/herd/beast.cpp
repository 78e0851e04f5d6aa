/*
 * Draws the frames and the icon of each species. The dress, the stance and the measures of the
 * beast go to a Painter, which collects marks of ink in layers and lays these on its picture from
 * back to front. A layer is dyed and outlined when it is laid, so parts that share one melt
 * together, while parts in different layers are parted by a line. Marks added to a layer after it
 * was laid do not show. Frames are cropped at the end, icons keep the whole canvas.
 */
#include "content/pictures/objects/herd/beast.h"

#include "content/pictures/character/kit.h"

namespace herd {

namespace {

using figure::solid;
using inks::mark;

// The middle of the canvas, column 52, is x 0, and row 91 lies just below the ground.
constexpr int width = 104, height = 92, ground = height - 1;  // the last row is for the outline

float size(Vec2 a) { return std::hypot(a.x, a.y); }
float dot(Vec2 a, Vec2 b) { return a.x * b.x + a.y * b.y; }
Vec2 rounded(Vec2 a) { return {std::round(a.x), std::round(a.y)}; }
// Turns a downward unit vector with the clock, hence the minus: 90 gives {-1, 0}.
Vec2 heading(float degrees) { return Placing{{}, -degrees}({0, -1}); }  // 0 hangs, 90 points backwards
char shaded(char ink) { return static_cast<char>(std::toupper(ink)); }

// Marks that get one outline together.
struct Layer {
    Picture marks{width, height};
    // Bounds of what was painted. They start inside out so that the first mark sets all four, and
    // a right of -1 means an empty layer.
    int left = width, right = -1, top = height, bottom = -1;

    // Asks for the mark of each pixel's middle around a place; 0 leaves it.
    void paint(Vec2 around, float radius, auto mark_at) {
        // Measures become pixels here, with y turned over. The loops stay a pixel away from the
        // canvas edge so that the outline has room. Column 52, row 90 is asked about as 0.5, 0.5.
        // The two extra pixels of reach make up for the fractions that are cut off.
        const int x = width / 2 + static_cast<int>(around.x), y = ground - static_cast<int>(around.y);
        const int reach = static_cast<int>(radius) + 2;
        for (int row = std::max(y - reach, 1); row < std::min(y + reach, ground); ++row)
            for (int column = std::max(x - reach, 1); column < std::min(x + reach, width - 1); ++column) {
                const std::uint32_t found = mark_at(
                    Vec2{static_cast<float>(column - width / 2) + 0.5f, static_cast<float>(ground - row) - 0.5f});
                if (!found) continue;
                marks.set(column, row, found);
                left = std::min(left, column);
                right = std::max(right, column);
                top = std::min(top, row);
                bottom = std::max(bottom, row);
            }
    }

    // Works backwards: each canvas pixel is turned and unsqueezed into the grid and takes the mark
    // it finds there, so a turned grid gets no holes. The place is rounded so that an unturned
    // grid is copied pixel for pixel, with the top edge of the pin's row at that place. Neither
    // scale may be 0.
    void stamp(const Piece& piece, const Placing& placing) {
        const Picture& grid = piece.drawing;
        const Vec2 at = rounded(placing.at), back = Placing{{}, -placing.angle}({1, 0});
        const auto sample = [&](Vec2 d) {
            const float x = (back.x * d.x - back.y * d.y) / placing.scale.x;
            const float y = (back.y * d.x + back.x * d.y) / placing.scale.y;
            return grid.get(static_cast<int>(std::floor(piece.pin.x + x)),
                            static_cast<int>(std::floor(piece.pin.y - y)));
        };
        paint(at, static_cast<float>(std::max(grid.width, grid.height)),
              [&](Vec2 point) { return sample(point - at); });
        // This goes over the whole layer, not just the new piece, so fine marks should be stamped
        // after a turned piece.
        if (placing.angle != 0) smooth();
    }

    // Turning leaves single pixels standing out of an edge.
    void smooth() {
        // Neighbours are counted in a copy. Counted in the picture itself, each removal would
        // expose the next pixel, and a line one pixel wide would be eaten from its end.
        const Picture rough = marks;
        for (int y = top; y <= bottom; ++y)
            for (int x = left; x <= right; ++x) {
                const int beside = solid(rough.get(x - 1, y)) + solid(rough.get(x + 1, y)) +
                                   solid(rough.get(x, y - 1)) + solid(rough.get(x, y + 1));
                // The lowest row is spared, or the edges of the soles could be lost.
                if (beside <= 1 && y < ground - 1) marks.set(x, y, 0);
            }
    }

    void disc(Vec2 at, float across, char ink) {
        paint(at, across / 2, [&](Vec2 point) { return size(point - at) <= across / 2 ? mark(ink) : 0; });
    }

    // A tapering bar with square ends. `ink` is asked with the distance from its end.
    void bar(Vec2 from, Vec2 to, float wide, float narrow, auto ink) {
        // The minimum keeps the division below possible when both ends are the same point.
        const float length = std::max(size(to - from), 0.01f);
        const Vec2 along = (to - from) * (1 / length), across{-along.y, along.x};
        paint((from + to) * 0.5f, (length + std::max(wide, narrow)) / 2, [&](Vec2 point) {
            const float way = dot(point - from, along), half = (wide + (narrow - wide) * way / length) / 2;
            const float aside = dot(point - from, across);
            // One side is open and the other closed, so a pixel middle that falls exactly on both
            // edges counts once: a width of 3 around a whole number takes -0.5, 0.5 and 1.5, but
            // not -1.5.
            return way >= 0 && way <= length && aside > -half && aside <= half ? mark(ink(length - way)) : 0;
        });
    }
};

// Refers to the dress and the stance without owning them, so both must outlive it. The dress has
// to stay declared before the beast, which is taken from it.
struct Painter {
    const Dress& dress;
    const Stance& stance;
    const Beast& beast = dress.beast;
    Picture picture{width, height};

    // `seamless`: over what is there already its outline is only a shade.
    void lay(const Layer& layer, bool seamless = false) {
        if (layer.right < 0) return;
        const Picture marks =
            layer.marks.part(layer.left, layer.top, layer.right - layer.left + 1, layer.bottom - layer.top + 1);
        // The outline adds a pixel on each side, so the part begins one pixel left of and above
        // the marks. The same shift leads back from a pixel of the part to its colour.
        const Picture colors = inks::dyed(marks, dress.coat), part = figure::outlined(colors);
        for (int y = 0; y < part.height; ++y)
            for (int x = 0; x < part.width; ++x) {
                const int column = layer.left - 1 + x, row = layer.top - 1 + y;
                if (!solid(part.get(x, y))) continue;
                // Soft are outline pixels whose four neighbours in the picture are already filled.
                // At the silhouette the line keeps its full strength.
                const bool soft = seamless && !solid(colors.get(x - 1, y - 1)) && within(column, row);
                picture.set(column, row, soft ? mix(picture.get(column, row), part.get(x, y), 0.3f) : part.get(x, y));
            }
    }
    bool within(int x, int y) const {
        return solid(picture.get(x - 1, y)) && solid(picture.get(x + 1, y)) && solid(picture.get(x, y - 1)) &&
               solid(picture.get(x, y + 1));
    }

    // Two bones of equal length run from joint to foot, with the knee worked out from the distance
    // between them. The number of the leg tells its place: odd ones are fore legs, and those from
    // 2 on are far ones, drawn in shaded inks.
    void leg(Layer& layer, int which) const {
        const bool fore = which % 2, dark = which >= Stance::far_Hind;
        const char* inks = fore ? beast.legs.fore : beast.legs.hind;
        const auto ink = [&](int part) { return dark ? shaded(inks[part]) : inks[part]; };
        const float bone = (beast.back + beast.hip.y) * stance.reach / 2;
        const float shin = stance.trunk.scale.y < 1 ? std::min(beast.legs.shin, 3.f) : beast.legs.shin;
        // A hind thigh is 1.5 wider than a fore one, and no thigh gets thinner than its shin.
        const float thigh = std::max(shin, (beast.legs.thigh + (fore ? 0 : 1.5f)) * std::min(stance.reach, 1.f));

        // Whole pixels, so that a straight leg keeps its width.
        const Vec2 odd{std::fmod(shin, 2.f) / 2, 0}, joint = rounded(stance.joints[which]) + odd;
        Vec2 span = rounded(stance.feet[which]) + odd - joint;
        // Two bones reach a distance of 2, and up to 2.3 is allowed as a little stretch. Beyond
        // that the foot stops short of its place.
        span = span * std::min(1.f, 2.3f * bone / size(span));
        // Half the span and a bone form a right triangle whose third side is the bend. With bones
        // of 6.5 and a span of 12 that is 2.5, flattened to 2. The sign sends a fore knee forwards
        // and a hind one backwards. At full stretch the root is held at 0 and the leg is straight.
        const float bend = std::sqrt(std::max(0.f, bone * bone - dot(span, span) / 4)) * (fore ? 0.8f : -0.8f);
        const Vec2 knee = joint + span * 0.5f + Vec2{-span.y, span.x} * (bend / size(span));
        const float hoof = bone < 5 ? 1.5f : 2;
        layer.disc(joint, thigh, ink(0));
        layer.bar(joint, knee, thigh, shin + 0.5f, [&](float) { return ink(0); });
        layer.disc(knee, shin + 0.4f, ink(0));
        // Counted up from the sole: the hoof, then a quarter of a bone of pastern, and the cannon
        // for the rest.
        layer.bar(knee, joint + span, shin, shin, [&](float left) {
            return ink(left < hoof ? 3 : left < hoof + bone / 4 ? 2 : 1);
        });
    }

    // Strings discs from the withers to the nape, their width passing from root to top. The passes
    // cover each other, so their order matters: mane, neck, curls, throat, ruff.
    void neck(Layer& layer) const {
        const Beast::Neck& neck = beast.neck;
        if (!neck.root) return;
        const Vec2 from = stance.trunk(beast.withers);
        // The head is rounded as in head(), so that the two stay joined. Seen from the front, the
        // nape lies straight behind the face.
        const Vec2 to = rounded(stance.head.at) + Placing{{}, stance.head.angle, stance.head.scale}(
                                                      {stance.facing ? 0 : neck.nape.x, neck.nape.y});
        const float length = size(to - from), slim = std::min(1.f, stance.trunk.scale.y + 0.1f);
        // For a neck that rises forwards, up points to the nape; the mane goes to that side and
        // the throat to the other.
        const Vec2 along = (to - from) * (1 / std::max(length, 1.f)), up{-along.y, along.x};
        const auto each = [&](float gap, auto draw) {
            for (float way = 0; way <= length; way += gap)
                draw(from + along * way, slim * (neck.root + (neck.top - neck.root) * way / length), way);
        };
        if (neck.crest)
            each(1, [&](Vec2 at, float across, float way) {
                // A sawtooth that starts again every 4 pixels makes the locks, and the wind moves
                // them along the neck as well as lengthening them.
                const float lock = std::fmod(way + stance.wind * 2, 4.f) / 4;
                layer.disc(at + up * (across / 2 + lock * (0.8f + stance.wind * 0.7f)), 6.5f * slim, neck.crest);
            });
        // Discs 4 apart leave a bumpy edge, like wool; 1 apart, they make a smooth one.
        each(neck.woolly ? 4 : 1, [&](Vec2 at, float across, float) { layer.disc(at, across, neck.ink); });
        if (neck.woolly)
            each(4, [&](Vec2 at, float, float way) {
                // The curls change sides at each step: above the middle at 0, below it at 4, above
                // again at 8.
                const Vec2 curl = rounded(at + up * (std::fmod(way, 8.f) < 4 ? 1.5f : -1.5f));
                layer.bar(curl - Vec2{1, 0}, curl + Vec2{1, 0}, 1, 1, [&](float) { return shaded(neck.ink); });
            });
        if (neck.throat)
            each(1, [&](Vec2 at, float across, float way) {
                // On a level or lowered neck the first 5 pixels are left out, so the throat does
                // not begin inside the chest.
                if (along.y > 0.3f || way > 5) layer.disc(at - up * (across / 2 - 1.5f), 3.4f, neck.throat);
            });
        if (neck.throat && dress.ruff)
            each(3, [&](Vec2 at, float across, float) { layer.disc(at - up * (across / 2 - 1), 7, 'r'); });
    }

    void tail() {
        const Beast::Tail& tail = beast.tail;
        Layer layer;
        Vec2 at = stance.trunk(beast.dock);
        // A stub does not turn; it is shifted up by one pixel for every 45 degrees.
        if (tail.stub.drawing) layer.stamp(tail.stub, {at + Vec2{0, std::round(stance.tail / 45)}});
        const float length = tail.length * stance.trunk.scale.y * std::min(1.f, stance.reach + 0.3f);
        const float slim = stance.trunk.scale.y < 1 && tail.middle > 3 ? 0.7f : 1;
        for (float way = 0; way < length; way += 0.5f) {
            // It leaves the rump backwards and then falls.
            const float share = way / length, arch = stance.tail < 0 ? 45 : std::max(0.f, 85 - stance.tail);
            at += heading(stance.tail + arch * std::max(0.f, 1 - share * 2.6f) + stance.tail_Wave * share) * 0.5f;
            // The width goes from root to middle up to the thickest place, later and more suddenly
            // the higher the tuft, and then evenly to the tip. As share stays below 1, a thickest
            // of 1 does not reach the second division.
            const float thick =
                share < tail.thickest
                    ? tail.root + (tail.middle - tail.root) * std::pow(share / tail.thickest, tail.tuft)
                    : tail.middle + (tail.tip - tail.middle) * (share - tail.thickest) / (1 - tail.thickest);
            // The comparison serves as the index: the first ink up to 60 percent of the length,
            // the second after it.
            layer.disc(at, thick * slim, tail.inks[share > 0.6f]);
        }
        lay(layer);
    }

    // Eyes are stamped without an angle, however the head is held. That keeps them upright and
    // leaves out the smoothing, which would take the two lone corners of the shut eye.
    void eye(Layer& layer, Vec2 at) const {
        static const Piece bead{inks::drawing("@@\n@@\n@@"), {1, 1}};
        static const Piece round{inks::drawing(".@@.\n@#@@\n@@@@\n.@@."), {2, 2}};
        static const Piece gleaming{inks::drawing(".@@@.\n@##@@\n@##@@\n@@@#@\n.@@@."), {2, 3}};
        static const Piece shut{inks::drawing("@..@\n.@@."), {2, 0}};
        static const Piece socket{inks::drawing("..ee..\n.eeee.\neeeeee\neeeeee\n.eeee.\n..ee.."), {3, 3}};
        if (dress.sockets) layer.stamp(socket, {at});
        const bool content = stance.eyes == Eyes::content;
        // Contentment in a dark face gives the largest eye. Either of the two alone, or a doe-eyed
        // species, gives the round one.
        const Piece& open = content && dress.dark ? gleaming : content || beast.doe_Eyed || dress.dark ? round : bead;
        layer.stamp(stance.eyes == Eyes::shut ? shut : open, {at});
    }

    void head() {
        const Piece& shape = stance.facing ? beast.front : beast.head;
        Placing placing = stance.head;
        placing.at = rounded(placing.at);
        // The crown has a layer of its own, laid before the head, so the head covers its root and
        // a line parts them.
        if (const Piece* crown = stance.facing ? dress.crown_Front : dress.crown) {
            Layer antlers;
            antlers.stamp(*crown, placing);
            lay(antlers);
        }
        Layer layer;
        layer.stamp(shape, placing);
        // In profile the distance is 0 and the eye sits on the pin. A face has its pin midway
        // between the eyes, so each lies half the distance away.
        eye(layer, placing({shape.eyes_Apart / 2, 0}));
        if (stance.facing) eye(layer, placing({-shape.eyes_Apart / 2, 0}));
        if (stance.tongue) layer.disc(placing({7, -7}), 3, '+');
        lay(layer, beast.neck.seamless && !stance.facing);
    }

    // Before a rider. It has an outline only above: below, it goes over into the fleece behind him.
    void lap() {
        if (!beast.lap.drawing) return;
        Layer layer;
        layer.stamp(beast.lap, stance.trunk);
        const Picture wool = inks::dyed(layer.marks, dress.coat), lined = figure::rimmed(wool);
        // The pixel above the wool is copied as well, since that is where the upper line runs.
        for (int y = 0; y < height; ++y)
            for (int x = 0; x < width; ++x)
                if (solid(wool.get(x, y)) || solid(wool.get(x, y + 1))) picture.set(x, y, lined.get(x, y));
    }

    // Goes from back to front: tail, far legs, body, head, and whatever is held before them. The
    // near legs share the body's layer and are painted before the trunk, which covers their upper
    // ends without a line between.
    void whole(bool with_Tail) {
        Layer behind, body, before;
        if (with_Tail) tail();
        for (const int which : {Stance::far_Hind, Stance::far_Fore, Stance::near_Hind, Stance::near_Fore}) {
            // When it scratches its head, the near hind leg alone moves to the front layer;
            // legs_Before moves all four.
            const bool scratches = stance.head_Behind && which == Stance::near_Hind;
            leg(stance.legs_Before || scratches ? before : which >= Stance::far_Hind ? behind : body, which);
        }
        lay(behind);
        body.stamp(beast.trunk, stance.trunk);
        neck(body);
        lay(body);
        head();
        lay(before);
    }

    // As small as it can be with the feet in the middle of its lower edge.
    Picture cropped() const {
        // The wider side sets both halves: marks from column 40 to 60 reach 12 to the left and 9
        // to the right, which gives a width of 24. The lower edge is that of the canvas even when
        // the animal is in the air, so its height above the ground is kept. An empty picture comes
        // out as 2 by 1.
        int half = 1, top = ground;
        for (int y = ground; y >= 0; --y)
            for (int x = 0; x < width; ++x) {
                if (!solid(picture.get(x, y))) continue;
                half = std::max({half, width / 2 - x, x + 1 - width / 2});
                top = y;
            }
        return picture.part(width / 2 - half, top, 2 * half, height - top);
    }
};

// The dress function is a template argument, so that each species gets a plain function of its own
// to hand to inks::species.
template <Dress (*Dressed)(int)>
Picture frame(int coat, int number) {
    const Cel cel = Cel::of(number);
    const Dress dress = Dressed(coat);
    const Stance posed = stance(dress.beast, cel);
    Painter painter{dress, posed};
    // A frame is one of three parts: the tail alone, what lies before the rider, or the whole
    // animal. If the tail swishes in this pose, the whole leaves it out and the tail part supplies
    // it. Before a rider comes the lap, and the head too in turned poses and for the deer.
    if (cel.part == Cel::tail) painter.tail();
    else if (cel.part == Cel::before_Rider) {
        painter.lap();
        if (turned(cel.pose) || dress.beast.animal == Animal::deer) painter.head();
    } else painter.whole(!swishes(dress.beast.animal, cel.pose));
    return painter.cropped();
}

template <Dress (*Dressed)(int)>
Picture icon(int coat) {
    const Dress dress = Dressed(coat);
    const Stance posed = icon_stance(dress.beast);
    Painter painter{dress, posed};
    painter.whole(true);
    return painter.picture;
}

template <Dress (*Dressed)(int)>
void tell(Animal animal) {
    const int at = static_cast<int>(animal);
    inks::species({names[at], coats[at], frame<Dressed>, icon<Dressed>});
}

// Takes the pins out of a grid: they become what lies below them.
Piece unpinned(Picture grid) {
    // Start values for a grid without pins: they work out to a pin at 0, 0 and no distance between
    // eyes.
    float first = -1, last = 0, row = 0;
    for (int y = 0; y < grid.height; ++y)
        for (int x = 0; x < grid.width; ++x) {
            if (grid.get(x, y) != mark('*')) continue;
            // The mark below must not be a pin itself, as this pixel is not looked at again. Pins
            // therefore stand in a single row.
            grid.set(x, y, grid.get(x, y + 1));
            last = static_cast<float>(x);
            row = static_cast<float>(y);
            if (first < 0) first = last;
        }
    // The pin is the middle of all pins, and the distance is that between two pairs. One pair in
    // columns 8 and 9 gives 9 and 0; pairs at 4, 5 and 12, 13 give 9 and 8.
    return {std::move(grid), {(first + last + 1) / 2, row}, last - first - 1};
}

}  // namespace

Piece piece(std::string_view rows) { return unpinned(inks::drawing(rows)); }
// Mirroring doubles the one pair of pins in the half, and from that come the middle of the face
// and the distance of its eyes.
Piece face(std::string_view left_half) { return unpinned(inks::symmetric(left_half)); }

}  // namespace herd

void herd_pictures() {
    using namespace herd;
    // The function and the animal must name the same species: the first decides the drawing, the
    // second the name and the coats under which it is entered.
    tell<pig>(Animal::pig);
    tell<sheep>(Animal::sheep);
    tell<horse>(Animal::horse);
    tell<cow>(Animal::cow);
    tell<deer>(Animal::deer);
    tell<alpaca>(Animal::alpaca);
}
