// A round belly, a small head that is mostly eyes, and eight bent legs.
// Inks: b belly, c d e its bands, f its dots, h head, m fangs, l legs, i eyes.
#include "content/pictures/objects/insects/bug.h"

namespace bugs {
namespace {

struct Belly {
    // `banded` and the rows of `coats` fill these by position, so their order can't change alone.
    // `colors_of` ties them to the inks b, c, d, e and f.
    Color base, first, second, tip, dots;
};
struct Head {
    Color legs, face, fangs;
};
// The dots take the base colour, so `f` vanishes into the belly. A coat with visible dots has to
// spell out all five colours, as the four rows at the end of the table do.
constexpr Belly banded(Color base, Color first, Color second, Color tip) { return {base, first, second, tip, base}; }
constexpr Belly banded(Color base, Color bands) { return banded(base, bands, bands, bands); }
// The face of `black` is the same tone as the default eye, so each coat that uses `black` names an
// eye of its own. `grey` is lighter and can leave the default.
constexpr Head black{P::_grey._85, P::_grey._95, P::_grey._95}, grey{P::_grey._65, P::_grey._40, P::_grey._55};

// clang-format off
constexpr struct { Belly belly; Head head; Color eye = P::_grey._95; } coats[] = {
    {banded(P::_grey._95, P::_grey._85), black, P::_grey._70},
    {banded(P::_grey._95, P::_grey._85), black, P::red},
    {banded(P::_brown.b._3, P::_grey._95), {P::_brown.b._5, P::_brown.b._3, P::_brown.b._4}},
    {banded(P::_brown.b._4, P::_grey._95), {P::_brown.b._5, P::_brown.b._4, P::_brown.b._5}},
    {banded(P::_brown.b._5, P::_grey._95), {P::_brown.b._4, P::_brown.b._5, P::_brown.b._4}},
    {banded(P::_brown.b._2, P::_brown.b._1), {P::_brown.b._3, P::_brown.b._2, P::_brown.b._3}},
    {banded(P::_brown.b._3, P::_brown.b._2), {P::_brown.b._4, P::_brown.b._3, P::_brown.b._4}},
    {banded(P::_brown.b._4, P::_brown.b._3), {P::_brown.b._5, P::_brown.b._4, P::_brown.b._5}},
    {banded(P::_brown.b._5, P::_brown.b._4), {P::_brown.b._4, P::_brown.b._5, P::_brown.b._4}},
    {banded(P::_grey._75, P::_grey._60), {P::_grey._85, P::_grey._75, P::_grey._85}},
    {banded(P::_grey._25, P::_grey._10), {P::_grey._45, P::_grey._25, P::_grey._45}},
    {banded(P::_red._4, P::_red._5), {P::_grey._85, P::_grey._95, P::_red._4}},
    {banded(P::_brown.b._5, P::_orange.a._3), {P::_brown.b._4, P::_brown.b._5, P::_brown.b._4}},
    {banded(P::_orange.a._3, P::_orange.a._4), {P::_orange.a._5, P::_orange.a._3, P::_orange.a._4}},
    {banded(P::_orange.a._4, P::_orange.a._3), {P::_orange.a._5, P::_orange.a._4, P::_orange.a._3}},
    {banded(P::_yellow._3, P::_yellow._4), {P::_yellow._5, P::_yellow._3, P::_yellow._4}},
    {banded(P::_green.a._3, P::_green.a._2), {P::_green.a._4, P::_green.a._3, P::_green.a._4}},
    {banded(P::_green.a._4, P::_green.a._3), {P::_green.a._5, P::_green.a._4, P::_green.a._5}},
    {banded(P::_blue.b._2, P::_blue.b._3), {P::_blue.b._4, P::_blue.b._2, P::_blue.b._3}},
    {banded(P::_blue.b._4, P::_blue.b._5), {P::_blue.b._5, P::_blue.b._4, P::_blue.b._5}},
    {banded(P::_purple.b._3, P::_grey._95), {P::_purple.b._4, P::_purple.b._3, P::_purple.b._4}},
    {banded(P::_grey._95, P::_orange.a._3, P::_grey._85, P::_grey._85), black, P::_grey._70},
    {banded(P::_grey._95, P::_orange.a._3, P::_grey._10, P::_grey._30), black, P::_grey._70},
    {banded(P::_grey._95, P::_grey._10, P::_grey._10, P::_grey._30), black, P::_grey._70},
    {banded(P::_grey._95, P::_orange.a._3, P::_orange.a._3, P::_orange.a._4), black, P::_grey._70},
    {banded(P::_grey._95, P::_orange.b._3, P::_orange.b._3, P::_orange.b._4), black, P::_grey._70},
    {banded(P::_grey._95, P::_yellow._3, P::_yellow._3, P::_yellow._4), black, P::_grey._70},
    {banded(P::_grey._95, P::_blue.a._2, P::_blue.a._2, P::_blue.a._4), black, P::_grey._70},
    {banded(P::_blue.b._3, P::red, P::_orange.b._3, P::_blue.b._4), grey},
    {banded(P::_orange.b._3, P::_greenblue._3, P::_grey._25, P::_orange.a._3), grey},
    {{P::_greenblue._1, P::_orange.a._3, P::_orange.a._3, P::_greenblue._3, P::_greenblue._3}, grey},
    {{P::_blue.a._1, P::_grey._95, P::_grey._95, P::_blue.a._3, P::_blue.a._3}, grey},
    {{P::_blue.b._4, P::_orange.b._3, P::_orange.b._3, P::_blue.b._5, P::_blue.b._5}, grey},
    {{P::_purple.b._2, P::_grey._95, P::_grey._95, P::_purple.b._3, P::_purple.b._3}, grey},
};

// The empty rows at the bottom are room for the legs, which `on` lays against the foot of this
// picture. Without them the belly would rest on the floor.
constexpr auto side = R"(
    .....bbbb...........
    ....bdbbcb..........
    ...bdbbcbbb..hhhh...
    ...edbfcbfb.hhhhhh..
    ...edbbcbbbhh##h##..
    ...bbdbbcbbhh#ih#i..
    ....bbdbbcbhh#ih#i..
    .....bbbbb..hhhhhh..
    .............mhhm...
    ....................
    ....................
    ....................)";
// Index 0 stands, 1 and 2 are the steps of the walk, and 3 is the twitch. The last has 9 rows
// instead of 7, so `on` starts it at row 3 and not at row 5, and a leg can reach higher. Each is
// 20 wide, like the body.
constexpr const char* side_Legs[] = {R"(
    .l..................
    l.l...............l.
    l..l...............l
    l...ll..ll.l.......l
    l..l...l....l......l
    l..l..l......l.....l
    l..l..l......l.....l)", R"(
    ll..................
    l.l...............ll
    l..l...............l
    l...ll..ll.l.......l
    l...l..l....ll.....l
    ....l..l......l.....
    ....l.........l.....)", R"(
    ....................
    .ll.................
    l..l..............l.
    l..lll..ll.l.......l
    l.l.....l..l.......l
    l.l.....l...l.....l.
    l.......l.........l.)", R"(
    ...................l
    ...................l
    .l................l.
    l.l.................
    l..l................
    l...ll..ll.l......ll
    l..l...l....l...ll..
    l..l..l......l......
    l..l..l......l......)"};

// Only the left half, with the middle of the spider at the right edge: 10 columns become 20, and
// the last column is doubled in the centre.
constexpr auto front = R"(
    .......bbb
    ......bccc
    .....bfbbb
    .....ddhhh
    .....bhhhh
    .....h###h
    .....h#iih
    .....h#iih
    ......hhhh
    .......hm.
    ..........
    ..........)";
// Both poses must have the same size, because `halves` takes the width and height of the whole
// from the left one alone.
constexpr const char* front_Legs[] = {R"(
    ..l.......
    .l.l......
    l...l.....
    l.ll......
    .l..l.....
    .l..ll....
    .l.l..l...
    .l.l.l....
    .l.l.l....)", R"(
    .ll.......
    l..l......
    l.l.l.....
    .l.l......
    l...l.....
    l..lll....
    l.l...l...
    ..l..l....
    .....l....)"};

constexpr auto top = R"(
    ..........
    ..........
    ........hh
    .......#ih
    .......##h
    .......hhh
    ........hh
    .......bbb
    ......bccc
    ......bbbf
    ......dbbb
    ......bddd
    .......bbb
    ........ee
    ..........
    ..........)";
// As tall as the body seen from above, 16 rows, so these legs need no aligning and `from_above`
// fills the `Bug` without `on`.
constexpr const char* top_Legs[] = {R"(
    ....l.....
    ...l......
    ...l......
    l...l.....
    l....ll...
    .ll.......
    ...llll...
    ..........
    ..llll....
    .l........
    l...ll....
    l..l......
    ..l.......
    ..l.......
    ..l.......
    ..........)", R"(
    ..........
    ..l.......
    ..l.......
    ...ll.....
    .....ll...
    ..........
    lllllll...
    ..........
    ...lll....
    ..l.......
    .l..ll....
    .l.l......
    .l.l......
    ...l......
    ...l......
    ....l.....)"};
// clang-format on

Bug from_side(int legs) { return on(drawing(side), drawing(side_Legs[legs])); }
// Both sides are drawn as left ones, so swapping the arguments mirrors the legs: (0, 1) and (1, 0)
// are the two halves of one movement.
Bug from_front(int left, int right) { return on(symmetric(front), halves(front_Legs[left], front_Legs[right])); }
Bug from_above(int left, int right) { return {symmetric(top), halves(top_Legs[left], top_Legs[right])}; }

// `coat` has to be a valid index of `coats`; `named` checks it against the count given in
// `spider_pictures`. Each letter used in the drawings needs an entry here, or its pixels turn into
// air.
Coat colors_of(int coat) {
    const auto& [belly, head, eye] = coats[coat];
    return {{'b', belly.base}, {'c', belly.first}, {'d', belly.second}, {'e', belly.tip}, {'f', belly.dots},
            {'h', head.face},  {'m', head.fangs},  {'l', head.legs},    {'i', eye}};
}

// Picks a view and its legs for the frames below `climb_Idle`; `drawn` deals with the later ones
// itself. A frame without a case of its own stands sideways on legs 0.
Bug pose(int frame) {
    switch (frame) {
        case first::front: return from_front(0, 0);
        case first::walk: return from_side(1);
        case first::walk + 1: return from_side(2);
        case first::turn: return from_front(0, 1);
        case first::turn + 1: return from_front(1, 0);
        case first::twitch: return from_side(3);
        // On its back it reuses the steps of the walk upside down, in the opposite order: legs 2
        // first, then 1.
        case first::back_Side: return from_side(2).overturned();
        case first::back_Side + 1: return from_side(1).overturned();
        case first::back_Front: return from_front(0, 1).overturned();
        case first::back_Front + 1: return from_front(1, 0).overturned();
        case first::revise_Side: return from_above(0, 0).on_edge();
        case first::revise_Front: return from_front(1, 1).on_edge();
        default: return from_side(0);
    }
}

Picture drawn(int coat, int frame) {
    // `named` lets through any frame from 0 up, so the upper end is checked here and gives an
    // empty picture.
    if (frame >= first::number) return {};
    if (frame < first::climb_Idle) return standing(pose(frame), colors_of(coat), insect_Size::spider);
    // Climbing alternates two poses: `climb + 2` gives step 0 and legs (0, 1), `climb + 3` gives
    // step 1 and legs (1, 0). Before `climb` the remainder may be negative, but then it isn't
    // used.
    const int step = (frame - first::climb) % 2;
    return floating(frame < first::climb ? from_above(0, 0) : from_above(step, 1 - step), colors_of(coat));
}

// It hangs on its thread.
Picture icon(int coat) {
    Picture whole(26, 30);
    // The thread comes first, 12 rows long in the two middle columns, light on the left and dark
    // on the right. The spider is drawn from row 8, so it covers the lower end and seems to be
    // tied to it.
    whole.box(12, 0, 1, 12, 0xFFE8E8F0);
    whole.box(13, 0, 1, 12, 0xFF9898A8);
    // With its outline the spider is 22 by 14, so an offset of 2 centres it in the 26 columns. The
    // spare rows below do no harm: `named` trims the icon.
    whole.draw(painted(from_front(0, 0), colors_of(coat)), 2, 8);
    return whole;
}

}  // namespace
}  // namespace bugs

void spider_pictures() {
    // The count comes from the table, so a new row is registered by itself. It fits an `int`
    // within braces only because it is a constant expression.
    inks::species({"Spider", std::size(bugs::coats), bugs::drawn, bugs::icon});
    grid("Objects_Thread", "1");
}
