// On furniture, in water and at instruments. The game raises the figure to the height of each.
#include "content/tables/poses/rule.h"
// clang-format off

namespace poses {

namespace {

// On the back, on a surface at height 0, told as if upright. The head is too big to lie level: it rests on a pillow.
const Stance lying{.view = side, .waist = {3, 2.4}, .turn = 90, .feet = Feet{{2.6, -1.6, -10}, {3.2, -1.4, -25}},
                   .right = {1.4, -0.2}, .left = {1.8, 0.6}, .seated = true};
// The ankles lie about five units ahead of the waist, and default bones of 1.25 each would reach
// only 2.5, so thigh and shin are lengthened to 4.75 together. The lean is backward, since forward
// is negative. The rule for recline.side keeps the address of this constant, so it must live as
// long as the rules do.
const Stance reclining{.view = side, .waist = {1, 4}, .lean = 38, .feet = Feet{{5.6, 3.2, 55}, {6, 3.8, 70}},
                       .right = {0.6, 0.8}, .left = {1.4, 1.2}, .tilt = 78, .thigh = 2.5, .shin = 2.25,
                       .cape = gathered, .seated = true};

// Assigns both angles, so a lean or nod left by an earlier rule is replaced and not added to.
// Forward is negative: the sleeper sinks from a lean of -5 at step 0 to -9 at step 1.
void doze(Figure& figure) {
    figure.lean = -5 - 4.f * figure.step;
    // The nod is not measured from the torso: the head table writes nod minus lean. Step 0 gives
    // -10 + 5 = -5 and step 1 gives -16 + 9 = -7, so the head drops a little faster than the body.
    figure.nod = -10 - 6.f * figure.step;
}

// Both hands slap the water, or push it ahead.
void splash(Figure& figure) {
    // One height for each step, measured from the waist and not from the water. A step of 3 would
    // read past the array, so a longer animation needs more heights here. Lying in the bath puts
    // the waist at 2, so step 1 has the palms at 5.2, just over the rim at 5.
    constexpr float heights[] = {6, 3.2, 4.2};
    // The braces build a whole new Hand. Its reach becomes placed, which makes the arm show even
    // where the stance leaves only the head to be seen, and a tool given earlier is dropped.
    figure.right = {-6.8, heights[figure.step], flat, 50};
    // When standing, a later rule for action.1 gives both hands anew, so a change to the height at
    // step 1 shows only when lying.
    figure.left = {6.8, heights[figure.step], flat, -50};
}
void splash_ahead(Figure& figure) {
    // Step 1 gets the long lunge and any other step the short one. It is set first because both
    // hands are placed from it.
    figure.lunge = figure.step == 1 ? 1.5f : 0.5f;
    // The right hand gains 1.5 for each unit of lunge and the left only 1. It goes from 3.75 to
    // 5.25 while the left goes from 6.9 to 7.9, so the gap closes from 3.15 to 2.65.
    figure.right = {3 + 1.5 * figure.lunge, 3.2, flat, -50};
    figure.left = {6.4 + figure.lunge, 3.8, flat, -50};
}

// The angle turns the tool and not the fist: hand_sprite writes no turn for a hand with a tool,
// and plus writes the angle beside the tool's picture. At 0 the stick stands upright over the
// palm, -35 tips it to the right and 35 to the left. The drummer is seen from behind, which is why
// the right hand has positive x.
constexpr Hand stick(double x, double y, double angle) { return holding("Drumstick", x, y, angle); }
// The name ends up as a picture name in the table. Hand keeps only a view of it, so it must be a
// literal or something else that outlives the rules.
constexpr Hand mallet(double x, double y, double angle) { return holding("Mallet", x, y, angle); }
// The two beats of a taiko stroke mirror each other: the right club at (5.6, 7.4) turned 8 in
// dong.0 becomes the left one at (-5.6, 7.4) turned -8 in dong.1.
constexpr Hand club(double x, double y, double angle) { return holding("Club", x, y, angle); }

}  // namespace

// Goes from the general to the particular, since a later rule overrides an earlier one: drum_Kit
// gives both hands a stick, then drum_Kit.snare.1 moves the left one to (-5, 0.8). A rule with a
// stance starts the figure afresh, so it has to come before the rules that adjust the same pose.
Rules on_tiles() {
    // Designated initializers must follow the order in which Rule declares its members, and a
    // lambda for `then` can capture nothing because it becomes a plain function pointer. A hand
    // written as {} equals one left out, so sleep.front.action clears the right hand in a formula.
    return {
        {.of = "{sit.*,kneel}.idle"},
        {.of = "sit.back piano.front drum_Kit", .view = back, .right = {4.2, -0.2}, .left = {-4.2, -0.2},
         .feet = Feet{{1.2, 2}, {-1.2, 2}}},
        {.of = "sit.side.jump defecate.side.end", .lean = -8, .feet = Feet{{1.4, 0.4, -30}, {3.2, 1.4, 10}},
         .cape = lifted},
        {.of = "sit.side.jump.$ defecate.side.end", .right = {-3.6, 2.4}, .left = {4.6, 2.6}},
        {.of = "sit.front.jump defecate.front.end", .feet = Feet{{-2.6, 0.8, 25}, {2.6, 0.8, 25}}, .skirt = flare},
        {.of = "sit.front.jump.$ defecate.front.end", .right = {-6, 2.6}, .left = {6, 2.6}},
        {.of = "kneel.sleep", .then = doze},
        {.of = "kowtow.idle", .lean = -25, .nod = -22, .right = {4, -1.2}, .left = {5, -1.2}},
        {.of = "kowtow.action", .move = {-1.5, 0.2}, .lean = -62, .nod = -62, .head = {-2.2, 0}, .right = {5, -1.6},
         .left = {6, -1.6}},

        {.of = "recline.side", .stance = &reclining, .nod = 28},
        {.of = "recline.front", .move = {0, 1}, .head = {0, -0.5}, .right = {-4.8, 0.4}, .left = {4.8, 0.4},
         .feet = Feet{{-2.2, 1, 25}, {2.2, 1, 25}}},
        {.of = "sleep.side coffin.horizontal", .stance = &lying, .nod = -10, .head = {2.5, 0}},
        {.of = "sleep.side", .then = [](Figure& f) { f.seen = head_only; }},  // under the blanket
        {.of = "sleep.side.action", .right = {6, 1}},
        {.of = "sleep.side.action.1", .right = {7.6, 1.5}},
        {.of = "coffin.horizontal", .move = {0, 3}, .nod = 0, .head = {-1.5, 0},
         .feet = Feet{{2.8, 1.7}, {3.2, 1.7}}},
        {.of = "coffin.vertical", .view = front, .right = {-3.3, -1.2}, .left = {3.3, -1.2},
         .feet = Feet{{-1.2, 1}, {1.2, 1}}},
        {.of = "sleep.front.$"},
        {.of = "sleep.front.focus", .move = {0, 0.5}},
        {.of = "sleep.front.action.up", .move = {0, 0.5}, .lunge = 1.5, .lean = 0, .left = {7.5, 5.5}},
        {.of = "sleep.front.action.down", .lunge = 1.5, .nod = -6, .left = {7.5, 3.6}},
        {.of = "sleep.front.action", .then = [](Figure& f) { f.right = {}; f.left.at.x += 0.8f * f.step; }},

        {.of = "defecate.*.piss", .head = {0, -0.3}},
        {.of = "defecate.side.piss", .lean = 4, .nod = 8},
        {.of = "defecate.side.action", .lean = -16, .nod = -12, .right = {3, 0.6}, .left = {4.2, 1}},
        {.of = "defecate.front.action", .head = {0, -0.8}, .right = {-2.8, 0.6}, .left = {2.8, 0.6}},
        {.of = "defecate.side.tissue", .lean = -16, .nod = -6, .left = {-3, 0.4}},
        {.of = "defecate.front.tissue", .lean = 7, .left = {3.6, 0.2}},
        {.of = "defecate.*.tissue.down", .then = [](Figure& f) { f.left.at.y -= 1; }},
        {.of = "defecate.*.tissue.drop", .then = [](Figure& f) { f.left = {f.left.at.x * 1.3, -0.4, flat, 180}; }},

        {.of = "bathtub.down.idle bathtub.stand.idle"},
        {.of = "bathtub.down.head_Up", .move = {0, 0.5}},
        {.of = "bathtub.down.lie",
         .then = [](Figure& f) { f.nod = 24 - 3.f * f.step; f.waist += Vec2{1, 0.3f * f.step}; }},
        {.of = "bathtub.down.switch", .lunge = 1, .left = {7.5, 4}},
        {.of = "bathtub.stand.switch", .lunge = 1.2, .left = {7.5, 2}},
        {.of = "bathtub.down.splash_Water.{0,1,2}", .then = splash},
        {.of = "bathtub.down.splash_Water.side bathtub.stand.splash_Water.action.side", .then = splash_ahead},
        {.of = "bathtub.down.splash_Water.bear", .move = {0, -0.5}, .nod = 12},
        {.of = "bathtub.stand.splash_Water.ready", .move = {0, -0.4}, .right = {-4.6, 0.2}, .left = {4.8, 0.2}},
        {.of = "bathtub.stand.splash_Water.action.{0,1}", .then = splash},
        {.of = "bathtub.stand.splash_Water.action.1", .right = {-6.4, 0.8, flat, 80}, .left = {6.4, 0.8, flat, -80}},
        {.of = "bathtub.stand.splash_Water.bear.0", .lunge = -1.2, .nod = 12, .left = {5.5, 4, flat}},
        {.of = "bathtub.stand.splash_Water.bear.1", .lunge = -0.6, .nod = -6, .left = {6, 3, flat}},
        {.of = "bathtub.stand.splash_Water.bear.2", .nod = 3},

        {.of = "shower.back.idle"},
        {.of = "shower.action.0", .nod = 5, .right = {-6, 3.6}, .left = {6, 3.6}},
        {.of = "shower.action.1", .nod = -4, .right = {-0.6, 1}, .left = {5, -0.2}},
        {.of = "shower.back.action.0", .nod = 5, .right = {7, 4.6}, .left = {-6.4, 2.4}},
        {.of = "shower.back.action.1", .nod = -5, .right = {6.4, 2.4}, .left = {-7, 4.6}},
        {.of = "shower.switch", .then = [](Figure& f) { f.left = {6.8, 4 - 1.5 * f.step}; }},
        {.of = "shower.back.switch", .then = [](Figure& f) { f.right = {6.2, 4 - 1.5 * f.step}; }},

        // At the bottom, swung toward us, and swung away.
        {.of = "swing", .move = {0, -1}, .right = {-6, 3}, .left = {6, 3}},
        {.of = "swing.1", .move = {0, 0.6}, .head = {0, -0.4}, .feet = Feet{{-2.4, 2.2, 30}, {2.4, 2.2, 30}},
         .skirt = flare},
        {.of = "swing.2", .move = {0, 0.6}, .feet = Feet{{-1.3, 1.6}, {1.3, 1.6}}},
        {.of = "armoire.ready", .move = {0, 2}, .right = {-3, 0}, .left = {3, 0}, .feet = Feet{{-1.3, 3}, {1.3, 3}}},
        {.of = "tent", .move = {0, -2.5}},
        {.of = "tent.{head.left,kiss.left}", .move = {-6, 0}},
        {.of = "tent.{head.right,kiss.right}", .move = {6, 0}},
        {.of = "tent.head.*.left", .looks_back = true},
        {.of = "tent.kiss.left", .move = {1, 0}, .nod = -4},
        {.of = "tent.kiss.right", .move = {-1, 0}, .nod = 4, .looks_back = true},
        {.of = "tourist_Train", .move = {0, 6}, .right = {0.5, 0.4},
         .then = [](Figure& f) { f.seen = to_the_waist; f.seated = true; }},
        {.of = "tourist_Train.$", .left = {3.6, 0.4}},

        {.of = "piano.front.0", .lean = 3, .nod = 4, .right = {5.6, 2}, .left = {-6, 0.6}},
        {.of = "piano.front.1", .lean = -3, .nod = -4, .right = {6, 0.6}, .left = {-5.6, 2}},
        {.of = "piano.side.0", .lean = -8, .right = {7, 1.4}, .left = {7.4, 2.6}},
        {.of = "piano.side.1", .lean = -12, .nod = -5, .right = {7, 2.6}, .left = {7.6, 1.4}},
        {.of = "vibraphone", .right = mallet(5, 0.6, -35), .left = mallet(-5, 0.6, 35)},
        {.of = "vibraphone.right.0", .lean = -4, .right = mallet(6, 2.4, -20)},
        {.of = "vibraphone.right.1", .lean = -7, .nod = -5, .right = mallet(6, 1.6, -62)},
        {.of = "vibraphone.left.0", .lean = 4, .left = mallet(-6, 2.4, 20)},
        {.of = "vibraphone.left.1", .lean = 7, .nod = 5, .left = mallet(-6, 1.6, 62)},
        {.of = "piano_Glass", .right = {5, 2}, .left = {-5, 2}},
        {.of = "piano_Glass.right", .lean = -5,
         .then = [](Figure& f) { f.right = {7.6, 6 - 1.2 * f.step, point, -40}; }},
        {.of = "piano_Glass.left", .lean = 5, .then = [](Figure& f) { f.left = {-7.6, 6 - 1.2 * f.step, point, 40}; }},
        {.of = "drum_Kit", .right = stick(5, 1, -35), .left = stick(-5, 1, 35)},
        {.of = "drum_Kit.crash.0", .lean = 4, .left = stick(-6.5, 6.5, -5)},
        {.of = "drum_Kit.crash.1", .lean = 7, .nod = 8, .left = stick(-6.8, 7, 20)},
        {.of = "drum_Kit.ride.0", .lean = -4, .right = stick(6.5, 6, 0)},
        {.of = "drum_Kit.ride.1", .lean = -7, .nod = -8, .right = stick(6.8, 6.4, -28)},
        {.of = "drum_Kit.hi_Hats.0", .left = stick(-6.5, 3.5, 25)},
        {.of = "drum_Kit.hi_Hats.1", .lean = 5, .nod = 5, .left = stick(-6.8, 2.8, 62)},
        {.of = "drum_Kit.snare.0", .left = stick(-5.4, 2, 45)},
        {.of = "drum_Kit.snare.1", .lean = 4, .nod = 4, .left = stick(-5, 0.8, 85)},
        {.of = "drum_Kit.floor.0", .right = stick(5.6, 2, -45)},
        {.of = "drum_Kit.floor.1", .lean = -4, .nod = -4, .right = stick(5.6, 0.8, -85)},
        {.of = "temple_Block", .nod = -4, .right = mallet(4.5, 1, -45), .left = {4, 2, flat}},
        {.of = "temple_Block.hit.0", .right = mallet(6, 3, -25)},
        {.of = "temple_Block.hit.1", .lean = -8, .nod = -8, .right = mallet(7, 2.4, -80)},
        {.of = "taiko", .move = {0, -0.4}, .right = club(6, 2, -20), .left = club(-6, 2, 20),
         .feet = Feet{{2.6, 1}, {-2.6, 1}}},
        {.of = "taiko.dong.0", .lean = 6, .right = club(5.6, 7.4, 8), .left = club(-6.5, 1, 50)},
        {.of = "taiko.dong.1", .lean = -6, .right = club(6.5, 1, -50), .left = club(-5.6, 7.4, -8)},
        {.of = "taiko.ka.0", .lean = -6, .right = club(7.8, 5.6, -42), .left = club(-5.5, 1, 30)},
        {.of = "taiko.ka.1", .lean = 6, .right = club(5.5, 1, -30), .left = club(-7.8, 5.6, 42)},
    };
}

}  // namespace poses
