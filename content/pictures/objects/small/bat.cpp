// A ball of fur with big ears, between two wings. Inks: b body, h head, n ruff, a arms and feet, w wing, e inner ear,
// m nose, i eye.
#include "character/dressing/colors/tints.h"
#include "content/pictures/objects/inks.h"
#include "objects/small/frames.h"

namespace {

using namespace inks;
using colors::P;
constexpr int width = 40, height = 20;  // as high as its box, so that upside down its feet are at the ceiling

// The values index `Pieces::wings`, so both must keep one order. `up`, `level` and `down` must
// also stay neighbours, since `stance` counts through them for flight.
enum Wing { cloak, crutch, up, level, down };

struct Stance {
    Wing wings = cloak;
    int turn = 0;                      // of its face: -1 to the left, 1 to the right
    int sink = 0, rise = 0, step = 0;  // its head, all of it, and which side is lifted
    bool asleep = false, hanging = false;
};

// The tests run from the highest frames to the lowest, and each relies on those above having
// returned. They need the enum to rise in the order walk, run, fly, ready, hang, stretch,
// hang_Walk; moving a test or a frame group would give poses to the wrong frames.
Stance stance(int frame) {
    namespace first = bat_Frame;
    // `waddle` is read from its start when walking, but from its second entry when walking on the
    // ceiling, which leaves five frames there.
    constexpr int turns[] = {0, -1, 1}, waddle[] = {1, 1, 0, -1, -1, 0}, bound[] = {0, 1, 2, 1, 0};
    constexpr Wing folding[] = {level, down, crutch};
    if (frame >= first::hang_Walk)
        return {.wings = crutch, .turn = 1, .sink = 2, .step = waddle[frame - first::hang_Walk + 1], .hanging = true};
    if (frame >= first::stretch) {
        const bool wide = frame > first::stretch;
        return {.wings = wide ? level : down, .asleep = wide, .hanging = true};
    }
    if (frame >= first::hang)
        return {.turn = turns[(frame - first::hang) % 3], .asleep = frame >= first::sleep, .hanging = true};
    if (frame >= first::ready) return {.wings = folding[frame - first::ready], .hanging = true};
    if (frame >= first::fly) return {.wings = static_cast<Wing>(up + frame - first::fly), .turn = 1};
    if (frame >= first::run) {
        // The run is two bounds of five frames, one for each side. Frame 7 of it reads `bound[2]`:
        // the bat is 2 pixels up, with wings down and `step` -1.
        const int step = frame - first::run, rise = bound[step % 5];
        return {.wings = rise == 2 ? down : crutch, .turn = 1, .sink = 3, .rise = rise, .step = step < 5 ? 1 : -1};
    }
    if (frame >= first::walk) return {.wings = crutch, .turn = 1, .sink = 3, .step = waddle[frame - first::walk]};
    // What is left is idle, low and turned to the right, or any other frame, which faces forward
    // with the head sunk by 1.
    return {.wings = crutch, .turn = frame == first::idle, .sink = frame == first::idle ? 3 : 1};
}

// clang-format off
struct Pieces {
    Picture head = symmetric(R"(
        .h....
        hhh...
        heeh..
        heehhh
        hhhhhh
        hhhhhh
        hhhhhh
        hhhhhh
        hhhhhh
        .hhhhh
        ..hhhh)");
    Picture trunk = symmetric(R"(
        nnnnn
        nnnnn
        nnnnn
        bnnnn
        bbbnn
        .bbbb
        .bbbb
        ..bbb)");
    // The face is drawn over the head, so its dots let the fur show. `asleep` has the same size
    // and the nose in the same rows, so the two can be swapped in place.
    Picture awake = drawing(R"(
        #i....#i
        ii....ii
        ii.mm.ii
        ..#..#..)");
    Picture asleep = drawing(R"(
        ........
        ........
        ii.mm.ii
        ..#..#..)");
    // The left one, and its upper left corner from the middle of the picture's upper edge.
    struct { Picture shape; int x, y; } wings[5] = {
        {drawing(R"(
            .a.....
            awa....
            awwa...
            awwwa..
            awwwwa.
            .awwwwa
            .awwwwa
            ..awww.)"), -7, 10},
        {drawing(R"(
            ...a...
            ..awaa.
            .awwwwa
            .awWwww
            awwWwww
            awWwww.
            awW.w..
            aa.....)"), -10, 12},
        {drawing(R"(
            aaaa.......
            wwwwaaa....
            .wwwwWwa...
            .wwWWwWa...
            wWWwwwWwa..
            ..wwwWwwa..
            ...wwWwwwa.
            ...wWwwwwa.
            .....wwwwwa
            ......wwwww
            .......wwww
            .........ww)"), -15, 3},
        {drawing(R"(
            .....aaa.....
            ...aawWwaa...
            .aawwWwWwwaaa
            awwwWwwWwwwww
            wwwWwwwwWwwww
            ww.Ww..wWwwww
            w..W....W..ww)"), -17, 9},
        {drawing(R"(
            .....aaaa
            ...aawwww
            ..awWwwww
            .awwWwwww
            .awWwwWw.
            awwWw.W..
            awwW.....
            aw.......
            a........)"), -13, 11},
    };
};

struct Fur {
    // Head and neck start from `body`, so `{.body = x}` alone recolours all three. This needs
    // `body` to be declared first.
    Color body = P::_grey._80, head = body, neck = body, arms = P::_grey._75, wing = P::_grey._85;
    Color ear = P::_grey._60, nose = P::_grey._95, eye = P::_grey._40;
};

// Coats run through four tables in turn: 10 whole furs, 15 wings, 4 with coloured ears, 15 eyes.
// Each failed test takes off the length of its table: coat 12 is `wings[2]`, and coat 30 becomes
// 20, then 5, then `eyes[1]`.
Fur fur(int coat) {
    constexpr auto& brown = P::_brown.b;
    constexpr auto& grey = P::_grey;
    constexpr Color dark = grey._95, amber = P::_orange.b._3_25, pink = P::_pink.a._2, yellow = P::_yellow._3_25;
    static constexpr Fur furs[] = {
        {}, {.eye = P::red},
        {.neck = brown._4}, {.body = brown._4, .head = brown._3, .eye = dark},
        {.neck = amber}, {.body = P::_orange.b._4, .head = amber, .eye = dark},
        {.neck = brown._1}, {.body = brown._2, .head = brown._1, .eye = dark},
        {.body = brown._4, .head = grey._80, .neck = brown._1},
        {.body = brown._4, .head = brown._3, .neck = brown._1, .eye = dark},
    };
    static constexpr Color wings[] = {
        P::_red._3, P::_orange.a._3_25, P::_orange.b._3_5, P::_yellow._4, P::_green.a._3_75, P::_green.b._3_75,
        P::_greenblue._3_75, P::_blue.a._4, P::_blue.b._3_5, P::_purple.b._2_5, P::_pink.a._3_25, P::_pink.b._3,
        P::_brown.a._3, brown._4, grey._70,
    };
    static constexpr Fur eared[] = {
        {.ear = pink},
        {.body = grey._60, .wing = grey._60, .ear = pink, .nose = grey._75, .eye = dark},
        {.body = P::white, .arms = grey._70, .wing = grey._15, .ear = dark, .nose = grey._40, .eye = dark},
        {.body = P::white, .arms = grey._70, .wing = grey._15, .ear = yellow, .nose = yellow, .eye = dark},
    };
    static constexpr Color eyes[] = {
        P::_orange.a._3, amber, yellow, P::_green.a._3_25, P::_green.b._3, P::_green.light, P::_greenblue._2_25,
        P::_blue.a._3_25, P::_blue.b._2_75, P::_blue.light, P::_purple.b._2_75, P::_purple.light, P::_pink.a._2_25,
        brown._2, P::white,
    };
    if (coat < std::ssize(furs)) return furs[coat];
    if ((coat -= std::ssize(furs)) < std::ssize(wings)) return {.wing = wings[coat]};
    if ((coat -= std::ssize(wings)) < std::ssize(eared)) return eared[coat];
    return {.eye = eyes[coat - std::ssize(eared)]};
}
// clang-format on

Picture drawn(int coat, const Stance& pose, int tuck = 0) {
    static const Pieces piece;
    constexpr int middle = width / 2;
    // Only a deeply sunk head leans forward. The face then moves twice, by `lean` and by `turn`,
    // so it goes further than the head.
    const int lean = pose.sink > 1 ? pose.turn : 0;
    Picture wings(width, height), trunk(width, height), head(width, height);

    const auto& [wing, x, y] = piece.wings[pose.wings];
    // `x` counts from the middle to the left wing, and the right one mirrors it: `level` with -17
    // and a width of 13 covers columns 3 to 15 and 24 to 36. A positive `step` moves both wings
    // inwards and lifts the left one by a pixel; a negative one spreads them and lifts the right.
    wings.draw(wing, middle + x + tuck + pose.step, y - pose.rise - (pose.step > 0));
    wings.draw(wing.mirrored(), middle - x - tuck - wing.width - pose.step, y - pose.rise - (pose.step < 0));
    trunk.draw(piece.trunk, middle - 5, 10 + (pose.sink > 1) - pose.rise);
    // The feet fill the last two rows. They touch at `step` 1, in columns 18 and 20, and stand
    // apart at -1, in 16 and 22.
    trunk.box(middle - 3 + pose.step, 18 - pose.rise, 2, 2, mark('a'));
    trunk.box(middle + 1 - pose.step, 18 - pose.rise, 2, 2, mark('a'));
    head.draw(piece.head, middle - 6 + lean, pose.sink - pose.rise);
    head.draw(pose.asleep ? piece.asleep : piece.awake, middle - 4 + lean + pose.turn, 5 + pose.sink - pose.rise);

    const Fur f = fur(coat);
    const Coat colors{{'b', f.body}, {'h', f.head}, {'n', f.neck}, {'a', f.arms},
                      {'w', f.wing}, {'e', f.ear},  {'m', f.nose}, {'i', f.eye}};
    // Flipped before it is dressed, so that light still falls from above on a hanging bat. The
    // other order would light it from below.
    const auto layer = [&](const Picture& part) { return dressed(pose.hanging ? part.flipped() : part, colors); };
    // Joined before the outline is made, so no line parts head and trunk; the wings get an outline
    // of their own.
    trunk.draw(head, 0, 0);
    // The later layer covers the earlier: a cloak lies over the body, and in the other poses the
    // body lies over the wings.
    Picture whole = layer(pose.wings == cloak ? trunk : wings);
    whole.draw(layer(pose.wings == cloak ? wings : trunk), 0, 0);
    return whole;
}

}  // namespace

void bat_pictures() {
    // 44 is the sum of the tables in `fur`, 10 + 15 + 4 + 15, and has to change with them. The
    // icon's tuck of 2 brings the level wings to 30 columns, which with the outline just fill the
    // 32 of an icon.
    species({"Bat", 44,
             [](int coat, int frame) { return frame < bat_Frame::number ? drawn(coat, stance(frame)) : Picture(); },
             [](int coat) { return drawn(coat, {.wings = level}, 2); }});
}
