// Seen from the front. Inks: s shell and claws, l legs and arms.
#include "character/dressing/colors/tints.h"
#include "content/pictures/objects/small/sketch.h"
#include "objects/small/frames.h"

namespace {

using namespace inks;
using colors::P;
using At = Sketch::At;

// clang-format off
constexpr Color shells[][2] = {
    {P::_orange.a._4, P::_orange.a._3}, {P::_red._4, P::red}, {P::_orange.b._4, P::_orange.b._3},
    {P::_orange.b._3, P::_yellow._3}, {P::_green.a._4, P::_green.a._3}, {P::_green.b._4, P::_green.b._3},
    {P::_greenblue._4, P::_greenblue._3}, {P::_blue.b._3, P::_blue.b._2_25}, {P::_purple.b._3, P::_purple.b._2_25},
    {P::_pink.b._2_75, P::_pink.b._2}, {P::_brown.a._3, P::_brown.a._2}, {P::_brown.b._3, P::_brown.b._2},
    {P::_grey._85, P::_grey._75}, {P::_grey._30, P::white},
};

// The left half; symmetric() adds the right one, so eyes and shell need to be drawn once.
constexpr const char* trunk = R"(
    ..###..
    ..#@@..
    ..#@@..
    ...l...
    ..sssss
    .ssssss
    sssssss
    s++s=ss
    sssss==
    .SSssss
    ...SSSS)";

constexpr const char* open_claw = R"(
    .s...s
    ss...s
    ss..ss
    ssssss
    sssssS
    .SSSS.)";

constexpr const char* shut_claw = R"(
    ..ss..
    .ss=s.
    sss=ss
    ssssss
    sssssS
    .SSSS.)";

constexpr const char* ball = R"(
    ....sss
    ..sssss
    .ssssss
    .ss##ss
    sss#@ss
    sssssss
    lllllss
    lsssslS
    sssss=l
    ssss=sl
    .ssssSl
    .lSSSll
    ..lllLL
    ....LLL)";
// clang-format on

Picture crab(int coat, int frame) {
    // The first colour of a pair goes to legs and arms, the second to shell and claws.
    const Coat colours{{'l', shells[coat][0]}, {'s', shells[coat][1]}};
    if (frame == crab_Frame::shrink) return dressed(symmetric(ball), colours);

    const bool swimming = frame >= crab_Frame::swim;
    const bool snapping = frame == crab_Frame::claw || frame == crab_Frame::claw + 1;
    const bool moving = frame != crab_Frame::idle && !snapping;
    const int step = frame - (swimming ? crab_Frame::swim : crab_Frame::walk);
    // On land the body rises a pixel on odd steps. The hips and arms add bob as well and so stay
    // joined to the shell.
    const int bob = moving && !swimming && step % 2;

    Sketch body(32, 24), claws(32, 24);
    for (const int side : {-1, 1}) {
        // The middle of the crab lies between two columns, so the mirror image of column 4 is -5
        // and that of 0 is -1.
        const auto at = [side](int x, int y) { return At{side > 0 ? x : -x - 1, y}; };  // of a pixel
        for (int leg = 0; leg < 3; ++leg) {
            constexpr At stride[] = {{0, 0}, {1, 1}, {1, 0}, {-1, 0}}, stroke[] = {{0, 0}, {1, 1}, {2, 3}, {1, 2}};
            constexpr At knees[] = {{4, 2}, {7, 3}, {9, 4}};
            // Walking, neighbouring legs are two of four entries apart and the sides one apart, so
            // the feet do not move together. Swimming, each leg follows the one before by one
            // entry, and both sides beat alike.
            const At move = !moving    ? At{}
                            : swimming ? stroke[(step + leg) % 4]
                                       : stride[(step + 2 * leg + (side > 0)) % 4];
            // The knee rises half as far as the foot, rounded down: a stroke of 3 lifts it by 1.
            const At knee = at(knees[leg].x, knees[leg].y + move.y / 2);
            body.limb(at(2 + 2 * leg, 3 + leg + bob), knee, 1, 'l');
            body.limb(knee, at(knees[leg].x + leg / 2 + 1 + move.x, move.y), 1, 'l');
        }
        // One claw does the snapping, the one on the left of the picture: open in the first claw
        // frame, shut in the next.
        const bool raised = snapping && side < 0;
        // The left claw is a pixel higher in steps 0 and 1, the right one in steps 2 and 3.
        const int wave = moving && (step / 2 == (side > 0));
        const At claw{side * 10, raised ? 16 : 11 + wave};
        body.limb({side * 6, 7 + bob}, claw + At{0, -2}, 2, 'l');
        const Picture pincer = drawing(raised && frame > crab_Frame::claw ? shut_claw : open_claw);
        claws.put(side < 0 ? pincer : pincer.mirrored(), claw);
    }
    // Comes after the legs and arms, so the shell covers where they start. The claws are on a
    // sketch of their own and go over everything.
    body.put(symmetric(trunk), {0, 8 + bob});
    Picture made = dressed(body.marks, colours);
    made.draw(dressed(claws.marks, colours), 0, 0);
    return made;
}

}  // namespace

void crab_pictures() {
    species({"Crab", std::size(shells), crab, [](int coat) { return crab(coat, crab_Frame::idle); }});
}
