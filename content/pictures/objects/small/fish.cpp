// Inks: b back, f belly, t fins and tail. A fish bends by shifting the columns of its drawing.
#include <cmath>

#include "character/dressing/colors/tints.h"
#include "content/pictures/objects/inks.h"
#include "objects/small/frames.h"

namespace {

using namespace inks;
using colors::P;

// body has no tail. Both tails are drawn to fit at its upper left corner, so their empty rows and
// columns are part of the fit. front replaces the whole fish when it turns to us.
struct Build {
    Picture body, tails[2], front;
};

// clang-format off
constexpr Color scales[][2] = {
    {P::_red._2_5, P::_red._1}, {P::_orange.a._2, P::_orange.b._1}, {P::_orange.b._2, P::_yellow._3},
    {P::_green.a._3, P::_green.a._1}, {P::_green.b._3, P::_green.b._2}, {P::_greenblue._3, P::_greenblue._1},
    {P::_blue.a._2, P::_blue.a._1}, {P::_blue.b._2_5, P::_blue.b._1}, {P::_purple.b._2, P::_purple.b._1},
    {P::_pink.b._2, P::_pink.b._1}, {P::_brown.b._2_5, P::_brown.b._1}, {P::_grey._50, P::_grey._30},
    {P::_grey._70, P::_grey._50}, {P::_grey._15, P::white},
};

Build small_fish() {
    return {drawing(R"(
        ........TTT.......
        .......TTbbbb.....
        .......bbbbbbbb...
        ......bbfbbbb##b..
        .....bbbbbbbb#@bb.
        .....bbbbTTbbbbbf.
        ......fffTfffff=..
        .......ffffffff...
        .........fffff....
        .........TT.......)"), {drawing(R"(
        ......
        tt....
        ttt...
        .tttt.
        ..TTt.
        ..TTt.
        .tttt.
        ttt...
        tt....)"), drawing(R"(
        ......
        ......
        ..tt..
        ..ttt.
        ...Tt.
        ...Tt.
        ..ttt.
        ..tt..)")}, symmetric(R"(
        ........T
        .......bb
        ......bbb
        .....##bb
        .....#@bb
        ...t.bbbb
        ...ttfff=
        ......fff
        .......ff
        .........)")};
}

Build middle_fish() {
    return {drawing(R"(
        ...........TTTTT..........
        ..........TtTtTtT.........
        ..........bbbbbbbbbb......
        .........bbbffbbbbbbbb....
        ........bbBbbbBbbbb###b...
        .......bbBbbBbbbBbb#@@bb..
        ......bbbbBbbbBbBbb#@@bbb.
        ......bbbbbbbTTTbbbbbbbbf.
        .......ffffffTTfffff+ff=..
        ........fffffTffffffffff..
        .........fffffffffffff....
        ..........Tfffffffff......
        .........TTT..TTT.........
        ..............TT..........)"), {drawing(R"(
        .......
        tt.....
        tttt...
        .tttt..
        .TTttt.
        ..tTTtt
        ...tttt
        ...tttt
        ..tTTtt
        .TTttt.
        .tttt..
        tttt...
        tt.....)"), drawing(R"(
        .......
        .......
        ..tt...
        ..ttt..
        ..Tttt.
        ...TTtt
        ....ttt
        ....ttt
        ...TTtt
        ..Tttt.
        ..ttt..
        ..tt...)")}, symmetric(R"(
        ............T
        ............T
        ..........bbb
        .........bbbb
        .......###bbb
        .......#@@bbb
        .......#@@bbb
        ....t...bbbbb
        ....tttt+fff=
        .....tt.ffff=
        .........ffff
        ..........fff
        .........TT..
        .............)")};
}
// clang-format on
constexpr int colours = std::size(scales);

// Both ends rise by `arch` against the middle, and the nose by `tilt` against the tail. The feet stay on the last row.
Picture bent(const Picture& fish, float arch, float tilt) {
    // Empty rows on top for the columns to rise into. A lift above 6 would push a column out of
    // the picture.
    constexpr int room = 6;
    Picture made(fish.width, fish.height + room);
    // Past two thirds of the width the lift no longer changes, so the eye and mouth are moved as a
    // block and not sheared.
    const int head = fish.width * 2 / 3;  // it is stiff from here on
    for (int x = 0; x < fish.width; ++x) {
        // Runs from -1 at the tail through 0 at half the width to about 1/3 at the stiff part.
        const float along = 2.f * std::min(x, head) / fish.width - 1;
        // The square lifts the ends, the second term grows from tail to nose, and the last raises
        // all of a fish bent the other way. For a width of 18, tilt 5 gives 0 at the tail and 5 *
        // 1.33 / 2 = 3.3, so 3 rows, at the nose. Arch -2 gives 1 in the middle and -1 at the
        // tail.
        const float lift = arch * along * along + tilt * (along + 1) / 2 + std::max(-arch, 0.f) / 2;
        // A lift of 0 puts a column at row 6, so its last row is the last row of the taller
        // picture.
        made.draw(fish.part(x, 0, 1, fish.height), x, room - static_cast<int>(std::lround(lift)));
    }
    return made;
}

// Puts a tail on the body, then replaces or bends the result by the frame and colours it at the
// end, so bending works on plain marks. Bent frames are 6 rows taller than the others.
Picture fish(int coat, int frame) {
    static const Build builds[] = {small_fish(), middle_fish()};
    // The coats run through all colours of the small fish first and then of the middle one: with
    // 14 colours, coat 15 is the middle fish in colour 1.
    const Build& build = builds[coat / colours];
    const auto [back, belly] = scales[coat % colours];
    Picture marks = build.body;
    // The second tail, drawn narrower, is used in the second frame of swimming and of jumping.
    marks.draw(build.tails[frame == fish_Frame::swim + 1 || frame == fish_Frame::jump + 1], 0, 0);
    if (frame == fish_Frame::turn) marks = build.front;
    else if (frame == fish_Frame::spring) marks = bent(marks, -2, 0);
    else if (frame == fish_Frame::flounder) marks = bent(marks, 4, 0);
    else if (frame >= fish_Frame::jump) marks = bent(marks, 0, 5);
    return dressed(marks, {{'b', back}, {'f', belly}, {'t', back}});
}

}  // namespace

void fish_pictures() {
    // Two builds for each pair of colours; a third build needs this factor changed as well as the
    // table in fish().
    species({"Fish", 2 * colours, fish, [](int coat) { return fish(coat, fish_Frame::swim); }});
}
