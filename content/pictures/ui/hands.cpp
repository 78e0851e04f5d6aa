/*
 * Draws the icons for gestures, greetings and covered faces on a square of 28 pixels. ui_hands
 * registers one recipe for the common prefix; icon cuts the prefix off, finds the rest in the
 * table icons and calls the function beside it. The drawings chain the methods of Icon, which
 * paint at once and return the icon itself, so a later call covers an earlier one. What is laid in
 * one call merges into one body, and what is laid in separate calls keeps a line between, which is
 * how fingers are set apart from a palm.
 */
#include <cmath>

#include "content/pictures/ui/ui.h"

// The icons of what an empty hand can do. Hands and faces are put together of round strokes, each with its own outline,
// from back to front.
namespace {

constexpr int size = 28;

// Letters for ink, not colors: the body, its lower rim and the outline.
struct Tone {
    char light, shade, line;
};
constexpr Tone skin{'s', 'S', 'C'}, other{'d', 'w', 'C'}, face{'l', 'y', 'A'}, sleeve{'j', 'J', 'Z'},
    gas{'n', 'g', 'N'};

struct Stroke {
    float x1, y1, x2, y2, radius = 1.5f;

    bool covers(int x, int y) const {
        // Measured from the middle of the pixel, hence the half.
        const float px = x + 0.5f - x1, py = y + 0.5f - y1, dx = x2 - x1, dy = y2 - y1;
        // The nearest place on the stroke, from 0 at its start to 1 at its end; the clamp rounds
        // both ends. When the ends are the same point, 0.01 stands in for the zero length and the
        // stroke becomes a disc.
        const float along = std::clamp((px * dx + py * dy) / std::max(dx * dx + dy * dy, 0.01f), 0.f, 1.f);
        return std::hypot(px - along * dx, py - along * dy) <= radius;
    }
};
using Strokes = std::vector<Stroke>;

// Adds methods but no fields, so nothing is lost when an Icon is returned as a Picture.
struct Icon : Picture {
    Icon() : Picture(size, size) {}

    // One body of several strokes, shaded below.
    Icon& lay(const Strokes& strokes, Tone tone = skin) {
        const auto solid = [&](int x, int y) {
            return std::ranges::any_of(strokes, [&](const Stroke& one) { return one.covers(x, y); });
        };
        // A covered pixel is dark only if the one below it is free. The outline lies outside the
        // strokes and is painted over whatever was there, which parts this body from those behind
        // it. At the edge of the picture both are cut off.
        for (int y = 0; y < size; ++y)
            for (int x = 0; x < size; ++x)
                if (solid(x, y)) set(x, y, ink(solid(x, y + 1) ? tone.light : tone.shade));
                else if (solid(x - 1, y) || solid(x + 1, y) || solid(x, y - 1) || solid(x, y + 1))
                    set(x, y, ink(tone.line));
        return *this;
    }
    Icon& put(const Picture& other, int x = 0, int y = 0) {
        draw(other, x, y);
        return *this;
    }
    Icon& mark(const char* rows, int x, int y) { return put(drawn(rows), x, y); }
    Icon& ray(int x1, int y1, int x2, int y2, char color = 'O') {
        line(x1, y1, x2, y2, ink(color));
        return *this;
    }
};

constexpr const char* heart = R"(
    .EE.EE.
    EerErRE
    ErrrrRE
    .ErrRE.
    ..ERE..
    ...E...)";

// A hand seen from its palm. For each finger from the index on: how far it leans, or that it is curled.
constexpr float curled = 99;
enum Thumb { out, across };
Icon hand(std::array<float, 4> leans, Thumb thumb) {
    constexpr float tips[] = {4, 3, 4, 7};
    // The palm. Open fingers and a thumb held out join this list and grow out of it without a
    // line, 4 pixels apart from x 8.5 on.
    Strokes open{{12, 18, 17, 18, 5}, {10, 15, 19, 15, 2.5f}, {14.5f, 21, 14.5f, 24, 3.5f}};
    for (int i = 0; i < 4; ++i)
        if (leans[i] != curled) open.push_back({8.5f + 4 * i, 16, 8.5f + 4 * i + leans[i], tips[i]});
    if (thumb == out) open.push_back({9, 20, 3, 14.5f, 1.8f});
    Icon made;
    made.lay(open);
    // Curled fingers are laid one by one on the finished palm, so each has its own outline. A
    // thumb held across comes last, on top of them.
    for (int i = 0; i < 4; ++i)
        if (leans[i] == curled) made.lay({{8.5f + 4 * i, 11.5f, 8.5f + 4 * i, 15.5f}});
    if (thumb == across) made.lay({{7.5f, 19.5f, 14, 18, 1.8f}});
    return made;
}
Icon open_hand() { return hand({-1, 0, 1, 2.5f}, out); }
Icon fist() { return hand({curled, curled, curled, curled}, across); }

Icon thumb_up() {
    Icon made;
    made.lay({{9, 17, 15, 18, 6}, {10, 13, 12.5f, 4, 2.5f}});
    // From the lowest finger up, so that each one's outline overlaps the finger below it.
    for (int i = 3; i >= 0; --i) made.lay({{16, 12.5f + 4 * i, 23.f - i * 0.7f, 12.5f + 4 * i}});
    return made.lay({{3, 14, 3, 22, 2}}, sleeve);
}

// A small hand with its fingers together, from the wrist to the tips.
Strokes mitten(float x1, float y1, float x2, float y2, float thumb) {
    const float dx = x2 - x1, dy = y2 - y1;
    // The thumb ends 0.3 along the hand and then off to the side, and its sign chooses the side.
    // For (23, 13) to (23, 5) with -0.5 it ends at (19, 10.6), on the left. With 0 it stays hidden
    // in the hand.
    return {{x1, y1, x2, y2, 3}, {x1, y1, x1 + dx * 0.3f - dy * thumb, y1 + dy * 0.3f + dx * thumb}};
}

enum Eyes { open, shut, wink };
Icon head(float x, float y, float radius, Eyes eyes, int turned = 0) {
    Icon made;
    made.lay({{x, y, x, y, radius}}, face);
    for (const int side : {-1, 1}) {
        // The radii used here, 9.5 to 11, all round to 4, so a head at x 11 has its eyes at 7 and
        // 15. turned shifts both and makes the head look aside.
        const int at = x + turned + side * std::round(radius * 0.38f);
        // In a wink the left eye stays open.
        if (eyes == open || (eyes == wink && side < 0)) made.mark("CC\nCC\nCC\nCC", at - 1, y - 4);
        else made.mark(".CC.\nC..C", at - 2, y - 3);
    }
    return made;
}
constexpr const char *smile = "C....C\n.CCCC.", *pout = "RRR.\n..RR\n.RR.\n..RR\nRRR.";

Icon greet_front() {
    Icon made = head(11, 16, 9.5f, open);
    return made.mark(smile, 8, 19).lay(mitten(23, 13, 23, 5, -0.5f)).ray(17, 1, 16, 3).ray(26, 19, 26, 21);
}

Icon hand_in_hand() {
    Icon made;
    made.lay({{24, 13, 15, 20, 4}}, other).lay({{4, 13, 12, 20, 3.5f}});
    // The near hand's fingers come last, since they close over the other hand.
    for (int i = 0; i < 3; ++i) made.lay({{11.f + 2.5f * i, 22.5f - 2.5f * i, 13.5f + 2.5f * i, 24.5f - 2.5f * i}});
    made.lay({{1.5f, 14.5f, 6, 9.5f, 1.8f}}, sleeve).lay({{26.5f, 14.5f, 22, 9.5f, 1.8f}}, {'k', 'p', 'K'});
    return made.mark(heart, 11, 4);
}

Icon lips() {
    return Icon()
        .mark(R"(
        ......EEEE..EEEE......
        ....EEerrrEErrrREE....
        ..EEeerrrrrrrrrrRREE..
        .EerrrrrrrrrrrrrrrRRE.
        ErrrEEEEErrrrEEEEErRRE
        EEEErrrrrEEEErrrrrEEEE
        .ErrrrrrrrrrrrrrrrRRE.
        ..ErrreeeerrrrrrrRRE..
        ...ErrrrrrrrrrrRRRE...
        ....EERRrrrrRRRREE....
        ......EEEEEEEEEE......)",
              3, 12)
        .mark(heart, 18, 3);
}

Icon three_hands() {
    Icon made;
    // The rays are lines between the fingers of the closed hand; the other two hands have their
    // fingers as strokes in the same body.
    made.lay({{5, 7, 8, 7, 3.5f}}).ray(5, 4, 5, 6, 'C').ray(8, 4, 8, 6, 'C');
    made.lay({{21, 11, 21, 11, 3.8f}, {20, 9, 17.5f, 2.5f, 1.3f}, {22, 9, 24.5f, 2.5f, 1.3f}});
    made.lay({{11.5f, 23, 11.5f, 23, 3.8f},
              {9, 21, 7, 15.5f, 1.1f},
              {11.5f, 21, 11.5f, 14, 1.1f},
              {14, 21, 16, 15.5f, 1.1f},
              {9, 24, 4.5f, 21.5f, 1.1f},
              {14, 23, 19, 19.5f, 1.1f}});
    return made;
}

Icon okay() {
    Icon made = hand({curled, 0, 1.5f, 3.5f}, across);
    // This disc covers the curled index finger. The line's ellipse is one pixel larger than the
    // one painted with 0, which clears a hole in the middle and leaves a thin ring.
    made.lay({{7.5f, 15, 7.5f, 15, 5.5f}});
    made.ellipse(7.5f, 15, 3.4f, 3.4f, ink('C'));
    made.ellipse(7.5f, 15, 2.4f, 2.4f, 0);
    return made;
}

Icon finger_heart() {
    Icon made;
    // The thumb is laid after the index finger and crosses over it, so their tips form the heart.
    made.lay({{13, 21, 16, 21, 5}, {12, 19, 17, 10.5f, 1.8f}}).lay({{14, 20, 9, 10.5f, 1.8f}});
    for (const float y : {24.5f, 21.f, 17.5f}) made.lay({{16, y, 21, y, 1.3f}});
    return made.mark(heart, 10, 1);
}

Icon tilted_head() {
    Icon made;
    made.lay({{9, 25, 17, 25, 2}}, sleeve).lay({{15, 12, 15, 12, 10}}, face);
    // The second eye sits 3 rows lower than the first, which follows the tilt.
    made.mark(".CC\n.CC\nCC.\nCC.", 11, 6).mark(".CC\n.CC\nCC.\nCC.", 18, 9).mark("C....\nC....\n.CCCC", 10, 14);
    return made.ray(2, 7, 3, 4).ray(4, 3, 6, 2);
}

// Takes a drawing of the left half and adds its mirror image. Where both reach the middle, the
// mirrored one is on top.
Icon paired(const Icon& left) { return Icon().put(left).put(left.mirrored()); }

Icon fist_in_hand() {
    Icon made;
    // The other hand first, then the fist, whose fingers are laid over both.
    made.lay({{3, 21, 7, 17, 2.5f}, {9, 14, 12, 14, 5.5f}}, other).lay({{25, 21, 19, 15, 3}, {18, 13, 18, 15, 4}});
    for (const float y : {17.5f, 13.5f, 9.5f}) made.lay({{17, y, 10, y - 1}});
    return made.lay({{1.5f, 20.5f, 5, 24, 1.8f}}, sleeve).lay({{26.5f, 20.5f, 23, 24, 1.8f}}, sleeve);
}

Icon wind() {
    Icon made;
    made.lay(
        {{12, 12, 12, 12, 5}, {19, 10, 19, 10, 5.5f}, {21, 16, 21, 16, 5}, {13, 17, 16, 18, 4.5f}, {9, 19, 5, 22, 2}},
        gas);
    return made.mark(".GGG.\nG...G\n..G.G\n...G.", 15, 11)
        .lay({{3, 14, 3, 14, 1.5f}}, gas)
        .lay({{12, 25, 12, 25}}, gas);
}

// clang-format off
const struct {
    // Compared whole with what follows the prefix, so each name must match to the letter.
    std::string_view name;
    // The lambdas name Picture as their result, since one that returned an Icon would not convert
    // to this pointer. For the same reason they capture nothing.
    Picture (*draw)();
} icons[] = {
    {"Standard",            []() -> Picture { return open_hand(); }},
    {"Greet_Standard",      []() -> Picture { return hand({1.5f, 2.5f, 3.5f, 4}, out).ray(1, 9, 2, 5).ray(3, 4, 5, 2)
                                                     .ray(4, 10, 5, 7).ray(26, 16, 24, 21); }},
    {"Greet_Front",         []() -> Picture { return greet_front(); }},
    {"Hand_In_Hand",        []() -> Picture { return hand_in_hand(); }},
    {"Kiss",                []() -> Picture { return lips(); }},
    {"Air_Kiss_Side",       []() -> Picture { return head(11, 15, 9.5f, shut, 2).mark(pout, 16, 17).mark(heart, 21, 8); }},
    {"Air_Kiss_Front",      []() -> Picture { return head(14, 13, 11, wink).mark(pout, 12, 15).mark(heart, 19, 20); }},
    {"Slap",                []() -> Picture { return Icon().put(hand({0, 0, 0, 0}, out).turned(), -2, 1)
                                                     .mark("..R..\nR.R.R\n.RyR.\nRyyyR\n.RyR.\nR.R.R\n..R..", 22, 0); }},
    {"Clapping",            []() -> Picture { return paired(Icon().lay(mitten(9, 23, 10, 10, -0.45f)).ray(4, 3, 7, 5)
                                                     .ray(13, 1, 13, 4).ray(1, 9, 3, 9)); }},
    {"Rock_Paper_Scissors", []() -> Picture { return three_hands(); }},
    {"Gesture_Victory",     []() -> Picture { return hand({-2.5f, 2.5f, curled, curled}, across); }},
    {"Gesture_Like",        []() -> Picture { return thumb_up(); }},
    {"Gesture_Dislike",     []() -> Picture { return thumb_up().flipped(); }},
    {"Gesture_Ok",          []() -> Picture { return okay(); }},
    {"Gesture_Heart",       []() -> Picture { return finger_heart(); }},
    {"Gesture_Fist",        []() -> Picture { return fist(); }},
    {"Gesture_Horns",       []() -> Picture { return hand({-1, curled, curled, 1.5f}, across); }},
    {"Gesture_I_Love_You",  []() -> Picture { return hand({-1, curled, curled, 1.5f}, out); }},
    {"Gesture_Revolution",  []() -> Picture { return hand({0, 0, 0, curled}, across); }},
    {"Gesture_Vulcan_Salute", []() -> Picture { return hand({-2, -2, 2.5f, 2}, out); }},
    {"Gesture_Five_Demands_Not_One_Less",
                            []() -> Picture { return Icon().put(open_hand(), -1, -1)
                                                     .lay({{22, 23, 23, 23, 3.5f}, {24.5f, 21, 25, 13}}, other); }},
    {"Posture_Tilt_Head",   []() -> Picture { return tilted_head(); }},
    {"Together_Fist",       []() -> Picture { return fist_in_hand(); }},
    {"Together_Palm",       []() -> Picture { return paired(Icon().lay({{12, 4, 11.5f, 17, 2}, {11, 12, 8, 21, 3}})
                                                     .lay({{4, 21, 9, 25, 1.8f}}, sleeve)); }},
    {"Cover_Mouth",         []() -> Picture { return head(14, 13, 11, open).lay(mitten(20, 22, 11, 18, 0.4f)); }},
    {"Cover_Ears",          []() -> Picture { return head(14, 13, 10, shut).mark(smile, 11, 16)
                                                     .put(paired(Icon().lay(mitten(4, 21, 4, 12, 0)))); }},
    {"Cover_Eyes",          []() -> Picture { return head(14, 13, 11, shut).mark(smile, 11, 19)
                                                     .put(paired(Icon().lay(mitten(4.5f, 17, 10, 10, 0)))); }},
    {"Cover_Right_Eye",     []() -> Picture { return head(14, 13, 11, open).mark(smile, 12, 18)
                                                     .lay(mitten(5, 19, 10, 10, 0)); }},
    {"Fart",                []() -> Picture { return wind(); }},
};
// clang-format on

Picture icon(std::string_view name) {
    // The full name arrives here, prefix included. It must be at least as long as the prefix, or
    // remove_prefix has no defined result.
    name.remove_prefix(std::string_view("Dressing_Slot_Empty_").size());
    for (const auto& one : icons)
        if (one.name == name) return one.draw();
    // An unknown name gives an empty picture, not an error.
    return {};
}

}  // namespace

void ui_hands() { recipe("Dressing_Slot_Empty_", icon); }
