// Inks: s skin, p the plates of its shell, d the seams between them, u its underside.
#include "character/dressing/colors/tints.h"
#include "content/pictures/objects/small/sketch.h"
#include "objects/small/frames.h"

namespace {

using namespace inks;
using colors::P;
using At = Sketch::At;

// clang-format off
constexpr Color green = P::_green.a._3, brown = P::_brown.a._1, horn = P::_brown.b._2;
// One row for each coat. The colours are given by position, so seam and plate are easily swapped.
constexpr struct { Color skin, under, seam, plate; } turtles[] = {
    {green, horn, P::_brown.b._4, P::_brown.b._3}, {green, P::_brown.a._2, P::_brown.a._4, P::_brown.a._3},
    {green, horn, P::_green.b._4, P::_green.b._3},
    {brown, horn, P::_brown.b._4, P::_brown.b._3}, {brown, P::_brown.a._2, P::_brown.a._4, P::_brown.a._3},
    {brown, horn, P::_green.b._4, P::_green.b._3},
    {P::skin, horn, P::_green.b._4, P::_green.b._3}, {P::skin, horn, P::_red._3, P::_red._2},
    {P::skin, horn, P::_orange.a._3, P::_orange.a._2}, {P::skin, horn, P::_orange.b._3, P::_yellow._3},
    {P::skin, horn, P::_blue.a._4, P::_blue.a._3}, {P::skin, horn, P::_purple.b._3, P::_purple.b._2},
    {P::skin, horn, P::_pink.a._3, P::_pink.a._2}, {P::_grey._30, P::_grey._60, P::_grey._70, P::_grey._60},
};

// The second drawing is used for the second shell frame alone; the first also serves as the shell
// of the living turtle.
constexpr const char* shells[] = {R"(
    .......pppppp.......
    .....dppppppppd.....
    ...pppd##ppppdppp...
    ..ppppd#pppppdpppp..
    ..ppppdppppppdpppp..
    .ppppdddpppPdddpppp.
    .pppdpppddddpppdppp.
    .dddpppppddpppppddd.
    pppdpppppddpppppdppp
    PPPdPPPPPddPPPPPdPPP
    dddddddddddddddddddd
    uuuuuuuuuuuuuuuuuuuu
    .uuUuuuUuuuuUuuuUuu.
    ...uuuuuuuuuuuuuu...)", R"(
    .......ppddpp.......
    .....ppppddpppp.....
    ...dpp##pddpppppd...
    ..pdpp#ppddpppppdp..
    ..pdpppppddpppppdp..
    .ppddpppddddpppddpp.
    .ppppdddppppdddpppp.
    .pppppdppppppdppppp.
    ppppppdppppppdpppppp
    PPPPPPdPPPPPPdPPPPPP
    dddddddddddddddddddd
    uuuuuuu@@@@@@uuuuuuu
    .uuUuuuu@@@@uuuuUuu.
    ...uuuuuuuuuuuuuu...)"};

constexpr const char* profile = R"(
    ..ssss..
    .ssssss.
    ssss#@ss
    ssss@@ss
    ss++ssss
    sssss===
    .ssssss.)";

constexpr const char* face = R"(
    ..ssssss..
    .ssssssss.
    ss#@ss#@ss
    ss@@ss@@ss
    s+ssssss+s
    ssss==ssss
    .ssssssss.)";
// clang-format on

struct Stance {
    // 0 lets the shell rest on the last row. Neck, tail, shoulder and hip move with it, while head
    // and feet are placed from the ground.
    int lift = 3;  // of its shell
    At head{13, 9};
    At fore{5, 2}, hind{-6, 2}, far_Fore{7, 2}, far_Hind{-4, 2};
    bool legs = true;
};

// Gives the pose for a frame: swimming from swim on, some single poses, and walking for whatever
// is left.
Stance stance(int frame) {
    namespace first = turtle_Frame;
    if (frame >= first::swim) {
        // A round of ten, in which the far side is five entries ahead of the near one.
        constexpr At stroke[] = {{-4, 1}, {-2, 0}, {0, 0}, {3, 0}, {5, 1}, {6, 2}, {5, 1}, {2, 0}, {0, 0}, {-3, 0}};
        const At near = stroke[(frame - first::swim) % 10], far = stroke[(frame - first::swim + 5) % 10];
        // Legs work in diagonal pairs, and the hind ones swing half as far. In the first frame
        // near is -4, 1 and far is 6, 2, so fore is at 1, 3 and hind at -6, 4.
        return {.head = {15, 9},
                .fore = At{5, 2} + near,
                .hind = At{-9, 2} + At{far.x / 2, far.y},
                .far_Fore = At{5, 2} + far,
                .far_Hind = At{-9, 2} + At{near.x / 2, near.y}};
    }
    switch (frame) {
        case first::perk: return {.head = {14, 13}};
        case first::observe: return {.head = {15, 14}};
        case first::shrink: return {.lift = 0, .head = {11, 4}, .legs = false};
        // By position these are lift, head, fore, hind, far_Fore and far_Hind.
        case first::flounder: return {3, {14, 7}, {9, 2}, {-10, 2}, {2, 2}, {-2, 2}};
        case first::turn_Over: return {6, {13, 7}, {8, 2}, {-9, 4}, {10, 4}, {-5, 3}};
        case first::grounded: return {0, {14, 4}, {10, 2}, {-11, 2}, {10, 2}, {-11, 2}};
    }
    // Frames not handled above end here and count through frame % 6 directly, without a start of
    // their own.
    constexpr At gait[] = {{-2, 0}, {-1, 1}, {1, 1}, {2, 0}, {1, 0}, {-1, 0}};
    // Three entries apart is half the cycle. The near fore leg and far hind leg share one offset,
    // the other two legs the opposite one.
    const At one = gait[frame % 6], other = gait[(frame + 3) % 6];
    // The head draws back by a pixel in each frame divisible by 3, twice in a cycle.
    return {.head = {14 + (frame % 3 > 0), 9},
            .fore = At{5, 2} + other,
            .hind = At{-5, 2} + one,
            .far_Fore = At{5, 2} + one,
            .far_Hind = At{-5, 2} + other};
}

Picture turtle(int coat, int frame) {
    const auto& of = turtles[coat];
    const Coat colours{{'s', of.skin}, {'u', of.under}, {'d', of.seam}, {'p', of.plate}};
    // Returns the shell drawing alone, in its own size and not on the 44 by 24 canvas. These
    // frames must not get to stance(), which would make them walk.
    if (frame == turtle_Frame::shell || frame == turtle_Frame::shell + 1)
        return dressed(drawing(shells[frame - turtle_Frame::shell]), colours);

    const Stance pose = stance(frame);
    const At shoulder{5, pose.lift + 2}, hip{-5, pose.lift + 2};
    Sketch body(44, 24), shell(44, 24);
    // The far legs come first, thinner and in the other ink. A brush of 4 at height 2 reaches the
    // last row and one of 3 ends a row above it, which sets the far feet back.
    if (pose.legs) {
        body.limb(shoulder, pose.far_Fore, 3, 'S');
        body.limb(hip, pose.far_Hind, 3, 'S');
        body.limb(shoulder, pose.fore, 4, 's');
        body.limb(hip, pose.hind, 4, 's');
        body.limb({-9, pose.lift + 3}, {-11, pose.lift + 2}, 2, 's');
        // The neck follows the head, so a stretched pose needs no drawing of its own. Pulled in,
        // the turtle has neither neck nor tail here.
        body.limb({8, pose.lift + 3}, pose.head + At{-1, -1}, 4, 's');
    }
    body.put(drawing(frame == turtle_Frame::observe ? face : profile), pose.head);
    // 7 is half the height of the drawing, so its last row is lift rows above the ground. The
    // shell has its own sketch and goes on last, covering the roots of legs and neck.
    shell.put(drawing(shells[0]), {0, pose.lift + 7});
    Picture made = dressed(body.marks, colours);
    made.draw(dressed(shell.marks, colours), 0, 0);
    return made;
}

}  // namespace

void turtle_pictures() {
    // The sample of a coat uses the perk frame, with the head held up.
    species({"Turtle", std::size(turtles), turtle, [](int coat) { return turtle(coat, turtle_Frame::perk); }});
}
