// A rump, a chest and a head, moved against each other. Inks: f fur, b bib, muzzle and paws, t tail, e inner ear,
// o eye, i its edge, n nose, m mouth.
#include "character/dressing/colors/tints.h"
#include "content/pictures/objects/small/sketch.h"
#include "objects/small/frames.h"

namespace {

using namespace inks;
using colors::P;
using At = Sketch::At;
constexpr int side = 40;

// The first name is the default of a Stance, and ear() falls back to it after testing the other
// three.
enum Ears { up, swept, flat, ahead };

struct Stance {
    // Measured from the feet, not from each other. The first three are the middles of rump, chest
    // and head; heel, toe and paw are where the limbs end.
    At rump, chest, head, heel, toe, paw;
    Ears ears = up;
    bool front = false, shut = false;  // it looks at us; its eyes
};

// clang-format off
constexpr Stance stances[] = {
    // rump     chest    head     heel      toe       paw
    {{-3, 5}, {2, 6},  {5, 11}, {-5, 1},  {0, 1},   {5, 1}},                      // idle
    {{-3, 5}, {2, 6},  {3, 11}, {-5, 1},  {0, 1},   {5, 1}, up, true},            // look
    {{-3, 5}, {2, 4},  {6, 7},  {-5, 1},  {0, 1},   {7, 1}, swept},               // crouch
    {{-3, 5}, {2, 4},  {4, 7},  {-5, 1},  {0, 1},   {6, 1}, up, true},
    {{-3, 5}, {2, 4},  {7, 5},  {-5, 1},  {0, 1},   {5, 1}, swept},
    {{-3, 5}, {2, 6},  {6, 10}, {-5, 1},  {0, 1},   {5, 1}},                      // eat
    {{-2, 5}, {1, 8},  {2, 13}, {-4, 1},  {2, 1},   {3, 8}, up, true, true},      // lick
    {{-3, 5}, {2, 6},  {4, 11}, {-5, 1},  {0, 1},   {5, 1}, swept, false, true},  // shake
    {{-3, 5}, {2, 6},  {5, 11}, {-5, 1},  {0, 1},   {5, 1}, ahead, false, true},
    {{-3, 5}, {2, 6},  {5, 10}, {-2, 4},  {1, 10},  {6, 1}, swept, false, true},  // scratch
    {{-3, 5}, {2, 6},  {5, 10}, {-2, 3},  {3, 6},   {6, 1}, up, false, true},
    {{-2, 5}, {1, 8},  {4, 14}, {-4, 1},  {1, 1},   {6, 5}},                      // rise
    {{-1, 5}, {0, 10}, {2, 17}, {-3, 1},  {3, 1},   {6, 9}},                      // stand
    {{-1, 5}, {0, 10}, {3, 16}, {-3, 1},  {3, 1},   {6, 11}},
    {{-1, 6}, {1, 11}, {3, 18}, {-1, 1},  {5, 2},   {7, 11}},                     // on its hind legs
    {{-1, 6}, {0, 11}, {2, 18}, {-5, 3},  {0, 1},   {6, 9}},
    {{-3, 5}, {3, 6},  {7, 10}, {-5, 1},  {0, 1},   {7, 2}},                      // walk
    {{-4, 6}, {3, 8},  {7, 13}, {-8, 3},  {-5, 1},  {8, 4}, swept},
    {{-4, 8}, {3, 7},  {7, 12}, {-8, 5},  {-10, 2}, {8, 1}, swept},
    {{-3, 8}, {3, 6},  {6, 10}, {-6, 4},  {-3, 2},  {5, 1}},
    {{-2, 6}, {2, 5},  {5, 10}, {-4, 2},  {1, 1},   {4, 1}},
    {{-3, 5}, {3, 7},  {7, 11}, {-6, 2},  {-2, 1},  {7, 4}, swept},               // run
    {{-4, 7}, {4, 9},  {8, 13}, {-8, 4},  {-11, 1}, {10, 6}, flat},
    {{-5, 9}, {4, 9},  {8, 13}, {-9, 7},  {-13, 6}, {11, 5}, flat},
    {{-4, 9}, {3, 7},  {8, 10}, {-8, 7},  {-12, 8}, {8, 1}, swept},
    {{-2, 8}, {3, 5},  {7, 9},  {-5, 4},  {-1, 3},  {3, 1}, swept},
    {{-2, 6}, {2, 5},  {6, 10}, {-2, 1},  {3, 1},   {4, 2}, swept},
    {{-3, 4}, {2, 4},  {5, 8},  {-5, 1},  {1, 1},   {6, 1}, swept},               // jump
    {{-3, 7}, {2, 11}, {6, 16}, {-6, 4},  {-8, 1},  {8, 10}, flat},
    {{-4, 8}, {3, 8},  {7, 12}, {-8, 6},  {-12, 5}, {10, 5}, swept},
    {{-3, 10}, {2, 7}, {7, 9},  {-7, 8},  {-11, 10}, {6, 1}},
    {{-3, 5}, {2, 4},  {6, 7},  {-4, 1},  {1, 1},   {6, 1}, ahead},
    {{-4, 5}, {2, 5},  {5, 11}, {-7, 2},  {-10, 2}, {7, 3}},                      // swim
    {{-4, 5}, {2, 5},  {5, 11}, {-5, 1},  {-1, 1},  {9, 4}, swept},
    {{-4, 5}, {2, 5},  {6, 11}, {-8, 3},  {-12, 3}, {4, 1}, swept},
};
// clang-format on
static_assert(std::size(stances) == rabbit_Frame::dive);

// Under water it holds its breath and paddles round and round.
Stance diving(int step) {
    // Eight points around a circle, y upwards. The paw takes the entry of its step, so step has to
    // stay within 0 to 7.
    constexpr At circle[] = {{2, 0}, {1, -1}, {0, -2}, {-1, -1}, {-2, 0}, {-1, 1}, {0, 2}, {1, 1}};
    // Half a round behind the paw, so the hind foot goes back while the paw reaches forward.
    const At kick = circle[(step + 4) % 8];
    return {.rump = {-3, 7},
            .chest = {1, 10},
            .head = {5, 15},
            .heel = At{-5, 4} + At{kick.x, 0},
            .toe = At{-6, 3} + kick + At{kick.x, 0},
            .paw = At{7, 7} + circle[step],
            .ears = step < 4 ? flat : swept,
            .shut = true};
}

// clang-format off
Picture head(const Stance& pose, int face) {
    // Picks the front view or the profile, then changes single marks for eyes, nose and mouth. The
    // positions below are columns and rows of these two drawings and must be kept in step with
    // them.
    Picture made = pose.front ? symmetric(R"(
        ....fff
        ..ffffb
        .fffffb
        .fi#ofb
        ffioobb
        fffoobn
        f++bbbm
        .fbbbmb
        ..BBbbb)") : drawing(R"(
        ...fffff....
        .fffffffff..
        .ffffffffbb.
        fffffi#ofbb.
        fffffioobbbn
        ffffffoobbbb
        Ffff++bbbbmb
        .FFfbbbbbbb.
        ...BBBbbbb..)");
    // Sets a mark and, from the front, its mirror image too, so eyes, nose and mouth stay even.
    const auto ink = [&](int x, int y, char letter) {
        made.set(x, y, mark(letter));
        if (pose.front) made.set(made.width - 1 - x, y, mark(letter));
    };
    const int eye = pose.front ? 3 : 6;
    // Mirroring would leave the right eye's glint at column 10; the two marks swap places. It has
    // to come before the eyes are shut, or the glint would show on the lid.
    if (pose.front) {  // both glints are on the same side
        made.set(9, 3, mark('#'));
        made.set(10, 3, mark('o'));
    }
    // Paints the 3 by 3 marks of the eye over with fur and leaves its middle row as a dark line.
    if (pose.shut)
        for (int y = 3; y <= 5; ++y)
            for (int x = eye - 1; x <= eye + 1; ++x) ink(x, y, y == 4 ? 'm' : 'f');
    // Any face but the calm one has the nose a mark larger, so a chewing face moves both nose and
    // mouth.
    if (face != rabbit_Frame::calm) ink(pose.front ? 6 : 11, pose.front ? 4 : 5, 'n');
    if (face == rabbit_Frame::chewing) ink(pose.front ? 6 : 10, 7, 'm');
    return made;
}

// One drawing serves both ears in profile; near and far say where its middle goes. The front view
// uses places of its own in rabbit().
struct Ear {
    Picture shape;
    At near, far;  // from the middle of the head
};

// Swept and ahead are the same leaning ear, mirrored for ahead. Upright is the fallback at the
// end.
Ear ear(Ears how) {
    const Picture leaning = drawing(R"(
        fff.....
        ffff....
        feeff...
        feeeff..
        .feeeff.
        ..ffeef.
        ...fffff
        .....fff)");
    if (how == swept) return {leaning, {-5, 6}, {-2, 7}};
    if (how == ahead) return {leaning.mirrored(), {1, 7}, {4, 6}};
    if (how == flat) return {drawing(R"(
        .fffff....
        ffeeeeff..
        .fffeeefff
        ...fffffff)"), {-8, 4}, {-6, 6}};
    return {drawing(R"(
        .ff.
        ffff
        feef
        feef
        feef
        feef
        ffef
        .fff
        .ff.)"), {-3, 7}, {1, 7}};
}

// The eye is dark unless a row gives a sixth colour, as the second white one does.
struct Fur {
    Color body, ear, edge, nose, mouth, eye = P::_grey._95;
};
// The white furs must stay first, and whites must count them, since fur() skips that many rows in
// the second round.
constexpr Fur furs[] = {
    {P::white, P::_pink.a._0_5, P::white, P::_grey._40, P::_grey._50},
    {P::white, P::_pink.a._1, P::white, P::_pink.a._1_5, P::_grey._50, P::_red._4},
    {P::_brown.b._0, P::_orange.b._2_25, P::_yellow._0_5, P::_brown.b._2_5, P::_brown.b._3},
    {P::_brown.b._1, P::_orange.b._2_25, P::_brown.b._0, P::_brown.b._3_5, P::_brown.b._4},
    {P::_brown.b._2, P::_brown.b._0_5, P::_brown.b._0_5, P::_brown.b._4_5, P::_brown.b._5},
    {P::_brown.a._1_5, P::_orange.b._1_5, P::_grey._20, P::_brown.b._3_5, P::_brown.b._4},
    {P::_brown.a._2, P::_brown.a._0_5, P::_brown.a._1, P::_brown.a._4, P::_brown.a._4_5},
    {P::_grey._30, P::_pink.a._0_75, P::_grey._10, P::_grey._65, P::_grey._65},
    {P::_grey._85, P::_grey._65, P::_grey._65, P::black, P::black},
};
// clang-format on
constexpr int one_Tones = std::size(furs), whites = 2;

// Every colour but the whites comes once more, with a white bib.
Coat fur(int coat) {
    // From here on the second round applies: bib and tail are both white, while a plain coat takes
    // its own colour for the bib and the edge colour for the tail.
    const bool two_Tone = coat >= one_Tones;
    const Fur& of = furs[two_Tone ? coat - one_Tones + whites : coat];
    const Color bib = two_Tone ? P::white : of.body;
    return {{'f', of.body}, {'b', bib},     {'t', two_Tone ? bib : of.edge},
            {'e', of.ear},  {'o', of.eye},  {'i', of.edge},
            {'n', of.nose}, {'m', of.mouth}};
}

// Builds the rabbit on three sketches, behind, body and before, which are coloured one by one and
// stacked. Within a sketch later pieces cover earlier ones, so the order of the calls is the order
// of depth.
Picture rabbit(int coat, int frame) {
    // A frame holds pose and face together: the pose is frame / faces, the face the remainder. The
    // poses below dive come from the table, the rest are worked out.
    const int which = frame / rabbit_Frame::faces % rabbit_Frame::number;
    const Stance pose = which < rabbit_Frame::dive ? stances[which] : diving(which - rabbit_Frame::dive);
    const Ear ears = ear(pose.ears);
    Sketch behind(side, side), body(side, side), before(side, side);

    behind.blob(pose.rump + At{-6, 1}, 2.4f, 2.4f, 't');
    // The far ear is put in one ink, inner side and all, to set it off from the near one. From the
    // front both ears are drawn further down instead.
    if (!pose.front) behind.put(reinked(reinked(ears.shape, 'e', 'F'), 'f', 'F'), pose.head + ears.far);

    body.blob(pose.chest, 4.2f, 4.2f, 'b');
    // Halfway between rump and chest, so the back stays closed when a leap pulls them apart.
    body.blob({(pose.rump.x + pose.chest.x) / 2, (pose.rump.y + pose.chest.y) / 2}, 4.4f, 4.4f, 'f');
    body.blob(pose.rump, 5.2f, 5.2f, 'f');
    // The next blob covers most of this one and leaves a rim of F, which marks the thigh. Swapping
    // the two would lose it.
    body.blob(pose.rump + At{1, -1}, 3.4f, 3.4f, 'F');
    body.blob(pose.rump + At{0, -1}, 3.4f, 2.8f, 'f');
    body.limb(pose.rump + At{-1, -2}, pose.heel, 2, 'f');
    body.limb(pose.chest + At{2, -1}, pose.paw, 2, 'b');
    if (pose.front) {
        body.put(ears.shape, pose.head + At{-3, 7});
        body.put(ears.shape.mirrored(), pose.head + At{3, 7});
    } else body.put(ears.shape, pose.head + ears.near);
    // After the ears and chest, so it covers the roots of the ears.
    body.put(head(pose, frame % rabbit_Frame::faces), pose.head);

    // What it holds up against its own fur needs a line around it.
    const bool scratching = which == rabbit_Frame::scratch || which == rabbit_Frame::scratch + 1;
    (scratching ? before : body).limb(pose.heel, pose.toe, 2, 'b');
    // The licked paw is a pixel lower in the calm face than in the others, which makes it rub.
    if (which == rabbit_Frame::lick) before.blob(pose.paw + At{0, frame % rabbit_Frame::faces ? 0 : -1}, 1.6f, 2, 'b');

    const Coat colours = fur(coat);
    Picture made = dressed(behind.marks, colours);
    made.draw(dressed(body.marks, colours), 0, 0);
    made.draw(dressed(before.marks, colours), 0, 0);
    return made;
}

}  // namespace

void rabbit_pictures() {
    // Plain coats and bibbed ones together: 2 * 9 - 2 = 16.
    species({"Rabbit", 2 * one_Tones - whites, rabbit, [](int coat) { return rabbit(coat, rabbit_Frame::idle); }});
}
