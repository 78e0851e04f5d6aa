// Every bird is a trunk, a head and a wing on two legs. Inks: b body, t tail, w wing, v its tip, h head, n collar,
// c breast, k beak, r comb, l legs.
#include "character/dressing/colors/tints.h"
#include "content/pictures/objects/inks.h"
#include "objects/small/frames.h"

namespace {

using namespace inks;
using colors::P;
// Column side / 2 = 18 is where x = 0 falls. A piece is put at row side - y, so y = 1 is the last
// row.
constexpr int side = 36;

struct At {
    int x = 0, y = 0;  // a piece's upper left corner: to the right of the feet, and above the ground
};

// The drawings and measures that tell one kind of bird from another. stance() reads the numbers to
// pick a pose, and drawn() joins the pieces by it.
struct Fowl {
    // spread is the raised wing with its root at the bottom; drawn() turns or flips it for the
    // other beats, so one drawing serves them all.
    Picture trunk, head, folded, spread;
    // trunk_At.y has to be the trunk's height plus leg, or a gap opens above the feet: 13 + 4 = 17
    // for the hen, 10 + 3 = 13 for the duck. peck_At is a place of its own for the turned head and
    // is not added to head_At.
    At trunk_At, head_At, wing_At, peck_At;
    // leg counts the rows between trunk and ground, and toes is the width of a foot. stride scales
    // the walk by halves: 2 takes the offsets of the cycle as they are, 1 halves them.
    int leg, toes, stride;
    int steps = 6, beats = 3;  // frames of its walk and of its wings
};

// The order matters, since stance() casts 1 + step to a Wing: steps 0, 1 and 2 must give up, level
// and down.
enum class Wing { folded, up, level, down };

// What changes from frame to frame. The offsets are added to the bird's own places: head to
// head_At, the feet to the two hips in drawn().
struct Stance {
    int sink = 0;  // of all above the legs
    At head = {}, near_Foot = {}, far_Foot = {};
    Wing wing = Wing::folded;
    // While pecking is set, head has no effect, because the turned head goes to peck_At instead.
    bool legs = true, pecking = false;
};

// Finds the pose for one step of a walk. Both feet run through the same cycle, half of it apart,
// so one swings forward while the other is pushed back.
Stance striding(const Fowl& bird, int step) {
    constexpr At cycle[] = {{2, 0}, {0, 0}, {-2, 0}, {-2, 1}, {0, 2}, {2, 1}};
    // Spreads the bird's steps over the six entries. With 6 steps each entry is used in turn; with
    // 2 steps they land on entries 0 and 3, the widest strides.
    const int at = step * 6 / bird.steps % 6;
    // The index wraps here because the far foot asks for at + 3, which can reach 8.
    const auto foot = [&](int i) { return At{cycle[i % 6].x * bird.stride / 2, cycle[i % 6].y}; };
    // The body drops a pixel where the feet are farthest apart: at entries 0 and 3 in the long
    // walk, on odd steps in the short one.
    const int sink = bird.steps == 2 ? step % 2 : at % 3 == 0;
    // In the long walk the head goes -1, 0, 1 and starts again, twice in a cycle. With two steps,
    // at % 3 is 0 both times and nothing is subtracted, so the head keeps still.
    return {.sink = sink, .head = {at % 3 - (bird.steps > 2), 0}, .near_Foot = foot(at), .far_Foot = foot(at + 3)};
}

// Turns a frame number into a pose. The ranges are tested from the highest start downwards, so
// each test relies on the ones before it having returned. A new range has to go in at the place
// its number demands.
Stance stance(const Fowl& bird, int frame) {
    namespace first = bird_Frame;
    // A bird with two beats goes between up and level and skips down. With three beats the step
    // must stay within 0 to 2, or the cast gives no named Wing and no wing is drawn.
    const auto beat = [&](int step) {
        return bird.beats == 2 ? (step ? Wing::level : Wing::up) : static_cast<Wing>(1 + step);
    };
    // Sinking by the height of the legs puts the trunk's last row on the last row of the picture,
    // where the feet would be.
    if (frame >= first::water) return {.sink = bird.leg, .legs = false};
    if (frame >= first::swim) {
        const int step = frame - first::swim;
        // The feet paddle against each other: from step 0 to step 1 the near one goes from -3 to
        // -1 while the far one goes from 0 to -2.
        return {.head = {0, 1}, .near_Foot = {2 * step - 3, 1}, .far_Foot = {-2 * step, 1}, .wing = beat(step)};
    }
    if (frame >= first::fly)
        return {.head = {1, 0}, .near_Foot = {-2, 1}, .far_Foot = {-2, 1}, .wing = beat(frame - first::fly)};
    if (frame > first::eat) return {.sink = 1, .pecking = true};
    // The first frame of eating only reaches forward and down with the upright head; the later
    // ones use the turned head.
    if (frame == first::eat) return {.sink = 1, .head = {2, -2}};
    if (frame >= first::run) {
        // Feet and sinking come from the walk, then the head is stretched forward and the wing
        // replaced.
        Stance running = striding(bird, frame - first::run);
        running.head = {3, -2};
        // Counts by the frame itself, not by the step: two frames in three have the wing out, and
        // those divisible by 3 have it folded.
        running.wing = frame % 3 ? Wing::level : Wing::folded;
        return running;
    }
    if (frame >= first::walk) return striding(bird, frame - first::walk);
    if (frame == first::squat) return {.sink = bird.leg, .head = {-1, -1}, .legs = false};
    // What is left are low frame numbers, and the number itself is how far the head drops: frame 1
    // lowers it by one pixel.
    return {.head = {0, -frame}};
}

// Paints legs, body and wing on separate pictures of the same size, colours each and stacks them
// in that order. The trunk thus hides the tops of the legs, and the wing lies over the trunk.
Picture drawn(const Fowl& bird, const Coat& coat, int frame) {
    const Stance pose = stance(bird, frame);
    Picture legs(side, side), body(side, side), wing(side, side);
    const auto put = [&](Picture& on, const Picture& piece, At at) {
        // Rows count downwards, so adding sink lowers a piece. The legs do not go through here and
        // stay on the ground.
        on.draw(piece, side / 2 + at.x, side - at.y + pose.sink);
    };
    const auto leg = [&](int hip, At foot, char ink) {
        const int x = side / 2 + hip, y = side - 1 - foot.y;
        // The line starts one row inside a trunk that has not sunk, so leg and trunk join without
        // a gap.
        legs.line(x, side - bird.leg - 2, x + foot.x, y, mark(ink));
        legs.box(x + foot.x, y, bird.toes, 1, mark(ink));
    };
    if (pose.legs) {
        // The feet are boxes that grow to the right from x. Hips at 1 and -toes keep them apart
        // when standing: with 3 toes they cover columns 1 to 3 and -3 to -1.
        leg(1, pose.far_Foot, 'L');
        leg(-bird.toes, pose.near_Foot, 'l');
    }
    put(body, bird.trunk, bird.trunk_At);
    // Turning brings the beak down. For the hen the 12 wide head becomes 12 high, and with sink 1
    // it covers rows 24 to 35, so the beak reaches the last row.
    if (pose.pecking) put(body, bird.head.turned(), bird.peck_At);
    else put(body, bird.head, {bird.head_At.x + pose.head.x, bird.head_At.y + pose.head.y});

    // An open wing keeps its root at the shoulder, which is the front of the folded one.
    const At shoulder{bird.wing_At.x + bird.folded.width, bird.wing_At.y};
    const int wide = bird.spread.width, high = bird.spread.height;
    switch (pose.wing) {
        case Wing::folded: put(wing, bird.folded, bird.wing_At); break;
        // The last row of the raised wing falls on the first row of the folded one. For the hen
        // the shoulder is at 3, 12 and the wing is 8 by 10, so its corner goes to -6, 21.
        case Wing::up: put(wing, bird.spread, {shoulder.x - wide - 1, shoulder.y + high - 1}); break;
        // A quarter turn swaps width and height, which is why high is taken off x here; mirroring
        // then brings the root back to the front.
        case Wing::level: put(wing, bird.spread.turned().mirrored(), {shoulder.x - high - 1, shoulder.y + 2}); break;
        case Wing::down: put(wing, bird.spread.flipped(), {shoulder.x - wide, shoulder.y}); break;
    }

    Picture made = dressed(legs, coat);
    made.draw(dressed(body, coat), 0, 0);
    // The folded wing is dyed instead of dressed and needs the shift by one pixel; the dressed
    // layers meet at 0, 0. Whoever changes the way a layer is coloured has to change its offset
    // too.
    if (pose.wing == Wing::folded) made.draw(dyed(wing, coat), 1, 1);
    else made.draw(dressed(wing, coat), 0, 0);
    return made;
}

// clang-format off
Picture big_folded() { return drawing(R"(
    ..wwwwwww.
    vvwwwwwwww
    .Vvvwwwwww
    .vvVwwwwwW
    ..VVvwwwW.
    ....VWWW..)"); }
Picture big_spread() { return drawing(R"(
    v..v....
    vv.vv...
    vvvvvv..
    .vVvvww.
    vvvVwww.
    .vvwwwww
    ..Vwwwww
    .vvwwwww
    ..wwwwww
    ...wwww.)"); }
Picture small_folded() { return drawing(R"(
    v.www
    Vvwww
    .VWW.)"); }
Picture small_spread() { return drawing(R"(
    vv..
    vvw.
    vwww
    .www
    .www)"); }

Picture hen(int coat, int frame) {
    // Static, so the drawings are read once and not again for each frame.
    static const Fowl bird{
        .trunk = drawing(R"(
            .tt................
            tttt.t.............
            tttttt.............
            .tTttt.............
            ttTTtbb.....bbbbb..
            .ttTbbbbbbbbbbbbbb.
            ..tbbbbbbbbbbbbbbbb
            ..bbbbbbbbbbbbbbbbb
            ..bbbbbbbbbbbbbbbbb
            ...bbbbbbbbbbbbbbb.
            ...Bbbbbbbbbbbbbbb.
            ....BBbbbbbbbbbbB..
            ......BBBBBBBBB....)"),
        .head = drawing(R"(
            ...r.rr.....
            ..rrrrrrr...
            ..rrrrrr....
            ..hhhhhh....
            .hhhhhhhh...
            hhhhh#@hh...
            hhhhh@@hkk..
            hhhhh@@hkkkk
            hhh++hhhKK..
            hhhhhhhrr...
            hhhhhhhrr...
            .hhhhhh.....)"),
        .folded = big_folded(), .spread = big_spread(),
        .trunk_At = {-11, 17}, .head_At = {0, 24}, .wing_At = {-7, 12}, .peck_At = {3, 13},
        .leg = 4, .toes = 3, .stride = 2};
    constexpr auto& brown = P::_brown.b;
    // Coat 0 is the white hen; any other number gives the brown one.
    const bool white = coat == 0;
    const Color body = white ? P::white : P::_orange.a._3_5;
    return drawn(bird, {{'b', body}, {'h', white ? body : P::_orange.b._2}, {'t', white ? P::_grey._10 : brown._4},
                        {'w', white ? P::_grey._10 : brown._3}, {'v', white ? P::_grey._15 : brown._4},
                        {'r', P::_red._2_5}, {'k', P::_orange.b._3}, {'l', P::_orange.b._3}}, frame);
}

Picture duck(int coat, int frame) {
    // The last rows of the head use the breast's ink, so the neck runs into the trunk in one
    // colour.
    static const Fowl bird{
        .trunk = drawing(R"(
            t...................
            ttt..........cccc...
            tttbb...bbbbcccccc..
            .ttbbbbbbbbbccccccc.
            .ttbbbbbbbbbcccccccc
            ..tbbbbbbbbbcccccccc
            ..bbbbbbbbbbbccccccc
            ...bbbbbbbbbbcccccc.
            ....BBbbbbbbbbcccC..
            ......BBBBBBBBCC....)"),
        .head = drawing(R"(
            ..hhhhh......
            .hhhhhhh.....
            hhhhh#@hh....
            hhhhh@@hh....
            hhhhh@@hkk..k
            hhh++hhkkkkkk
            .hhhhhhKKKKK.
            ..hhhhh......
            ..hhhh.......
            ..nnnn.......
            .cccccc......
            .cccccc......)"),
        .folded = big_folded(), .spread = big_spread(),
        .trunk_At = {-11, 13}, .head_At = {1, 22}, .wing_At = {-7, 11}, .peck_At = {3, 13},
        .leg = 3, .toes = 4, .stride = 2};
    // Indexed by coat without a check, so the rows must match the count given to species().
    static const Coat coats[] = {
        {{'b', P::white}, {'c', P::white}, {'h', P::white}, {'n', P::white}, {'t', P::white}, {'w', P::_grey._10},
         {'v', P::_grey._15}, {'k', P::_orange.b._3}, {'l', P::_orange.a._2}},
        {{'b', P::_grey._15}, {'c', P::_brown.b._4}, {'h', P::_green.b._3_25}, {'n', P::white}, {'t', P::_grey._80},
         {'w', P::_brown.a._2}, {'v', P::_blue.b._2_5}, {'k', P::_yellow._3}, {'l', P::_orange.a._2}},
    };
    return drawn(bird, coats[coat], frame);
}

// The body that chick and duckling share; they differ in head and colours. It has two steps and
// two beats, and a stride of 1 moves the feet by one pixel either way.
Fowl nestling(Picture head) {
    return {
        .trunk = drawing(R"(
            t...bbbbb..
            ttbbbbbbbb.
            tbbbbbbcccc
            .bbbbbbcccc
            .bbbbbbcccc
            ..bbbbcccc.
            ...BBBCCC..)"),
        .head = std::move(head), .folded = small_folded(), .spread = small_spread(),
        .trunk_At = {-6, 9}, .head_At = {-3, 15}, .wing_At = {-4, 7}, .peck_At = {0, 11},
        .leg = 2, .toes = 2, .stride = 1, .steps = 2, .beats = 2};
}

Picture chick(int, int frame) {
    static const Fowl bird = nestling(drawing(R"(
        ...h.h.....
        ..hhhhh....
        .hhhhhhh...
        hhhhh#@hh..
        hhhhh@@hkk.
        hhh++hhhK..
        .hhhhhhh...
        ..hhhhh....)"));
    const Color down{1, 0.89f, 0.3f, 1};
    return drawn(bird, {{'b', down}, {'h', down}, {'t', down}, {'c', P::_yellow._1}, {'w', P::_orange.b._2},
                        {'v', P::_orange.b._2}, {'k', P::_orange.a._2}, {'l', P::_orange.a._2}}, frame);
}

Picture duckling(int, int frame) {
    static const Fowl bird = nestling(drawing(R"(
        ..nnnn......
        .nnnnnnn....
        nnnhhhhh....
        nnhhh#@hh...
        nhhhh@@hkkkk
        hhh++hhkKKK.
        .hhhhhhh....
        ..hhhhh.....)"));
    constexpr auto& brown = P::_brown.b;
    return drawn(bird, {{'b', brown._1}, {'h', P::_yellow._1}, {'n', brown._2}, {'t', brown._3}, {'c', P::_yellow._1},
                        {'w', brown._2_5}, {'v', brown._3}, {'k', P::_orange.b._3}, {'l', P::_orange.b._3}}, frame);
}

Picture sparrow(int coat, int frame) {
    // The b marks within its wings take the light colour of the body and show as bars on the dark
    // feathers.
    static const Fowl bird{
        .trunk = drawing(R"(
            tt......bbbb..
            tttt..bbbbbcc.
            .tttbbbbbbcccc
            ...tbbbbbccccc
            ....bbbbcccccc
            .....ccccccc..
            ......CCCCC...)"),
        .head = drawing(R"(
            ..hhhh....
            .hhhhhhh..
            hhhhn#@h..
            hhhnn@@nkk
            hhnnnnnnK.
            .nnVnnnc..
            ..nnnnc...)"),
        .folded = drawing(R"(
            ..wbwww
            vvwwbww
            .VvvWW.)"),
        .spread = drawing(R"(
            v.v..
            vvvv.
            .vbww
            vvwbw
            .vwww
            ..www
            ..ww.)"),
        .trunk_At = {-9, 9}, .head_At = {-2, 14}, .wing_At = {-6, 7}, .peck_At = {2, 11},
        .leg = 2, .toes = 2, .stride = 1};
    // One pair for each coat. The 11 in bird_pictures() is written by hand and has to follow the
    // number of pairs.
    static constexpr Color coats[][2] = {  // dark and light
        {P::_brown.b._3, P::_brown.b._1}, {P::_red._3, P::_red._1}, {P::_orange.a._3, P::_orange.a._1},
        {P::_orange.b._3, P::_orange.b._1}, {P::_green.b._3, P::_green.b._1}, {P::_greenblue._3, P::_greenblue._1},
        {P::_blue.b._3, P::_blue.b._1}, {P::_purple.b._2, P::_purple.b._0_5}, {P::_pink.b._2, P::_pink.b._0_5},
        {P::_grey._60, P::_grey._30}, {P::_grey._80, P::_grey._50},
    };
    const auto [dark, light] = coats[coat];
    return drawn(bird, {{'b', light}, {'h', dark}, {'t', dark}, {'w', dark}, {'v', dark}, {'c', P::_brown.a._1},
                        {'n', P::white}, {'k', P::_brown.a._3}, {'l', P::_brown.b._2}}, frame);
}
// clang-format on

}  // namespace

// Registers each bird with its number of coats, the function for a coat and frame, and one that
// shows a coat in the idle frame.
void bird_pictures() {
    species({"Hen", 2, hen, [](int coat) { return hen(coat, bird_Frame::idle); }});
    species({"Duck", 2, duck, [](int coat) { return duck(coat, bird_Frame::idle); }});
    species({"Chick", 1, chick, [](int coat) { return chick(coat, bird_Frame::idle); }});
    species({"Duckling", 1, duckling, [](int coat) { return duckling(coat, bird_Frame::idle); }});
    species({"Sparrow", 11, sparrow, [](int coat) { return sparrow(coat, bird_Frame::idle); }});
}
