// What is done with a thing in the hand. The thing itself is placed from the palm, by its own table.
#include "content/tables/poses/rule.h"
// clang-format off

namespace poses {

namespace {

// Rules hold a stance by its address, so this has to live at namespace scope and outlast any Rules
// that item_acts returns. Only squat.kneel_Give points to it; the two action rules below that one
// change lunge, nod and hands and leave the stance as it is.
const Stance on_one_knee{.view = side, .waist = {0, 3.2}, .feet = Feet{{-2.8, 1.4, -150}, {2.6, 1}}, .thigh = 1.75,
                         .shin = 1.75, .skirt = pooled, .cape = gathered, .seated = true};

// Rubbing the nose, a step to each side.
template <int x, int y>
void wipe(Figure& figure) {
    // x and y are each -1, 0 or 1 and name the direction of the rub. The step is added to the
    // hand's place, so one function serves each stance: to the right, 3.5 becomes 4.3 when
    // standing and 5.5 becomes 6.3 when kneeling. Up lifts the hand from 3 to 3.7. The sneeze
    // rules that place the hand must come first.
    figure.left.at += Vec2{0.8f * x, 0.7f * y};
    // The head gives way a little to the hand: up and left add 2, down and right take 2 off.
    figure.nod += 2 * y - 2 * x;
}

// One formula for the whole stroke, driven by step, in place of a rule for each step. It
// overwrites the lunge and both hands but not the nod, so the -6 from the broom_Sweep rule stays.
void sweep(Figure& figure) {
    // Centres the stroke on step 1: steps 0, 1 and 2 give -1, 0 and 1. The float literal makes the
    // subtraction a float one, so step 0 yields -1 whatever integer type step has.
    const float s = figure.step - 1.f;
    // The body follows the broom, with -0.2, 0.6 and 1.4 for those three steps.
    figure.lunge = 0.6f + 0.8f * s;
    // The upper hand travels only half as far as the lower one: x is 0.7, 1.5 and 2.3 at a steady
    // height of 1.6.
    figure.right = {1.5 + 0.8 * s, 1.6};
    // The lower hand goes 2.4, 4 and 5.6 along the same steps, so the distance between the hands
    // grows from 1.7 to 3.3 and the handle tilts through the stroke.
    figure.left = {4 + 1.6 * s, 0};
}

}  // namespace

// Later rules refine earlier ones, field by field, so a rule may be moved only if it stays below
// the broader ones it corrects. The slash rules show it: the first gives the left arm swung(0),
// slash.down.ready then replaces that with 135 and slash.up.ready with -90, while the action and
// end rules say nothing of the left arm and so keep the 0. Likewise sit.front.sneeze needs its
// explicit zeros for lean and nod to cancel those of the starred sneeze rules above it.
Rules item_acts() {
    // Small changes shared by several acts are written as a then that adds to what is there.
    // radish.*.1 moves the hand 0.6 further and deepens the lunge by 0.8, so down goes from 6.5 to
    // 7.1 and up from 7 to 7.6. The clink's second step takes 6.5 to 5.9 in the other stances and
    // 7.5 to 6.9 in the plain drink. shoe.hit.*.action.1 first picks the hand that holds the shoe,
    // the right one in the back view. Each of these must stay below the rules whose values it
    // shifts.
    return {
        {.of = "give.ready", .left = {4.5, 1}},
        {.of = "give.action", .view = side, .lunge = 2.5, .nod = -6, .right = {6, 2}, .left = {-3, 0.6}},
        {.of = "give.action.1", .lunge = 3, .right = {7, 2}},
        {.of = "squat.kneel_Give", .stance = &on_one_knee, .nod = 0, .right = {1, 0.6}, .left = {4.5, 1}},
        {.of = "squat.kneel_Give.action", .lunge = 1, .nod = 6, .right = {6, 2.4}, .left = {-2.6, 0.6}},
        {.of = "squat.kneel_Give.action.1", .lunge = 1.6, .right = {7, 2.4}},
        {.of = "*smell_Flower", .nod = -5, .left = {6.2, 1.4}},
        {.of = "smell_Flower", .view = side},
        {.of = "sit.front.smell_Flower", .nod = 0, .left = {2, 0.6}},
        {.of = "torch lamp", .lunge = 1, .left = {7.5, 3.5}},

        // A radish is gripped, tugged, and comes out all at once.
        {.of = "squat.pull", .view = front, .right = {-1, -0.8}, .left = {1, -0.8}, .feet = Feet{{-2.8, 1}, {2.8, 1}}},
        {.of = "squat.pull.radish.*.action.0", .move = {0, 0.5}, .right = {-1, -1.2}, .left = {1, -1.2}},
        {.of = "squat.pull.radish.*.action.1", .move = {0, 1.4}, .head = {0, -0.5}, .right = {-1, -1.8},
         .left = {1, -1.8}},
        {.of = "squat.pull.radish.large.action.{0,1}", .lean = 6, .nod = 10},
        {.of = "squat.pull.radish.*.action.2", .move = {0, 2.4}, .right = {-1, 1}, .left = {1, 1}, .skirt = flare},
        {.of = "squat.pull.radish.large.action.2", .right = {-1, 4}, .left = {1, 4}},
        {.of = "squat.pull.radish.end", .stance = &stand, .view = front, .nod = 5, .left = {7, 5}},
        {.of = "radish.down", .lunge = 1, .nod = -8, .left = {6.5, 0}},
        {.of = "radish.up", .lunge = 0.5, .nod = 6, .left = {7, 4}},
        {.of = "radish.*.1", .then = [](Figure& f) { f.lunge += 0.8f; f.left.at.x += 0.6f; }},
        {.of = "radish.*.2", .then = [](Figure& f) { f.lunge -= 0.6f; f.left.at.x -= 0.6f; }},

        {.of = "eat__Handheld", .right = {-1, 1}, .left = {3, 1}},
        {.of = "eat__Handheld.*.action", .nod = -3, .right = {-1, 2.6}, .left = {3, 2.6}},
        {.of = "eat__Handheld.*.end", .nod = 4, .right = {-0.8, 0}, .left = {3.4, 0.4}},
        {.of = "drink", .view = side},
        {.of = "*drink", .left = {5.5, 1}},
        {.of = "*drink.action", .lean = 5, .nod = 10, .left = {5.5, 3.5}},
        {.of = "*drink.clink.ready", .lunge = -0.5, .left = {5.5, 2}},
        {.of = "*drink.clink.action", .lunge = 1, .left = {6.5, 2}},
        {.of = "drink.clink.action", .lunge = 2.5, .left = {7.5, 2.4}},
        {.of = "*drink.clink.action.1", .then = [](Figure& f) { f.left.at += Vec2{-0.6f, 0.3f}; }},

        {.of = "*sneeze.ready", .lean = 8, .nod = 14, .left = {5, 1.5}},
        {.of = "*sneeze.{action,end}", .left = {3.5, 3}},
        {.of = "{sit.side,kneel}.sneeze.{action,end}", .left = {5.5, 3}},
        {.of = "sit.front.sneeze.{action,end}", .left = {1, 3}},
        {.of = "*sneeze.action", .lean = -10, .nod = -12, .head = {0, -0.4}},
        {.of = "sit.front.sneeze.{ready,action}", .lean = 0, .nod = 0},
        {.of = "*sneeze.end.left", .then = wipe<-1, 0>},
        {.of = "*sneeze.end.right", .then = wipe<1, 0>},
        {.of = "*sneeze.end.up", .then = wipe<0, 1>},
        {.of = "*sneeze.end.down", .then = wipe<0, -1>},

        {.of = "umberlla.up", .left = {6.5, 4}},
        {.of = "umberlla.shelter", .lunge = 1.5, .left = {7.5, 3}},
        {.of = "umberlla.together", .left = {6.5, 3}},
        {.of = "umberlla.together.down", .nod = -6, .left = {6.5, 1.5}},
        {.of = "umberlla.together.kiss", .view = side, .lunge = 1, .left = {5.5, 3}},
        {.of = "umberlla.together.kiss.end", .lunge = 0.4},

        // With a shoe after a bug: on the floor, on the wall behind, on a wall ahead.
        {.of = "shoe.raise", .nod = -4, .left = {7, 5}},
        {.of = "shoe.hit.ground.ready", .lunge = -0.6, .nod = -6, .left = {6.5, 6}},
        {.of = "shoe.hit.ground.action", .lean = -14, .nod = -10, .left = {5.5, -0.4}},
        {.of = "shoe.hit.back.up.ready", .lean = -4, .right = {7.5, 3}},
        {.of = "shoe.hit.back.up.action", .move = {0, 0.4}, .lean = 5, .right = {6, 7}},
        {.of = "shoe.hit.back.down.ready", .lean = 4, .right = {7, 4}},
        {.of = "shoe.hit.back.down.action", .move = {0, -0.8}, .lean = -8, .right = {6, -0.4}},
        {.of = "shoe.hit.side", .view = side},
        {.of = "shoe.hit.side.*.ready", .lunge = -1.2, .nod = 4, .left = {-5, 4}},
        {.of = "shoe.hit.side.up.action", .lunge = 1, .left = {6, 4.5}},
        {.of = "shoe.hit.side.down.action", .move = {0, -0.6}, .lunge = 1.4, .nod = -10, .left = {5, -0.6}},
        {.of = "shoe.hit.*.action.1",
         .then = [](Figure& f) { (f.view == back ? f.right : f.left).at += Vec2{-0.3f, 0.4f}; }},

        {.of = "broom_Sweep", .nod = -6, .then = sweep},
        {.of = "watering", .lunge = 1.5, .nod = -2, .left = {7.5, 5}},
        {.of = "plunger.hold", .left = {6.5, 2}},
        {.of = "plunger.up", .nod = 8, .left = {6.8, 4.5}},
        {.of = "plunger.up.1", .move = {0, 0.4}, .left = {6.6, 6.6}},
        {.of = "plunger.down", .nod = -8, .left = {5.5, 3}},
        {.of = "plunger.down.1", .move = {0, -0.6}, .lunge = 0.6, .left = {5, 1}},
        {.of = "plunger.front", .lunge = -0.5, .left = {5, 1.5}},
        {.of = "plunger.front.1", .lunge = 1.5, .left = {7, 1.7}},
        {.of = "plunger.back", .lunge = -1, .nod = 6, .left = {4, 3}},
        {.of = "plunger.closestool", .view = side, .lunge = 1, .nod = -8, .right = {6, 4}, .left = {6.4, 4.6}},
        {.of = "plunger.closestool.1", .move = {0, -0.5}, .lunge = 1.8, .nod = -12, .right = {5.6, 2},
         .left = {6, 2.6}},

        {.of = "{,sit.side.}blow_Bubble.ready", .right = {3, 1}, .left = {5, 2}},
        {.of = "{sit.front,kneel}.blow_Bubble.ready", .lunge = -0.6, .nod = 6, .left = {5.5, 1.5}},
        {.of = "{sit.*,kneel}.blow_Bubble.action", .lunge = 1, .left = {7, 2}},
        {.of = "{run,jump}.blow_Bubble", .left = {7, 2}},
        {.of = "blow_Bubble.action", .view = side, .lunge = 2, .right = {7, 2}, .left = {-2.6, 0.6}},
        {.of = "climb.front.blow_Bubble", .right = {7, 2}},
        {.of = "whistle.ready", .lean = 6, .nod = 8, .left = {5, 1.5}},
        {.of = "whistle.action", .lean = -8, .nod = -4, .right = {-5.2, 1.4}, .left = {4, 3}},
        {.of = "{sit.side,kneel}.whistle", .lean = -6, .right = {6.2, 3}},
        {.of = "sit.front.whistle", .left = {1.5, 2.8}},

        // The game swings the sword arm; the tables hold its first and its last angle.
        {.of = "slash {jump,fly,sit.*,kneel}.slash", .left = swung(0)},
        {.of = "slash.down slash.up.{action,end} jump.slash", .view = side},
        {.of = "slash.down.ready {sit.*,kneel}.slash.ready", .lunge = -1, .nod = 5, .left = swung(135)},
        {.of = "slash.up.ready", .lunge = -0.6, .nod = -5, .left = swung(-90)},
        {.of = "slash.*.action", .lunge = 2.5, .lean = 4, .nod = -4, .right = {-4.4, 1.6}, .cape = wind_1},
        {.of = "slash.*.end", .lunge = 2, .lean = 2, .right = {-4, 0.6}},
        {.of = "{sit.*,kneel}.slash.action", .lunge = 0.8},
        {.of = "climb.front.slash", .right = swung(0)},
        {.of = "climb.side.slash.front", .right = swung_ahead(0)},
        {.of = "climb.side.slash.front.ready", .right = swung_ahead(135)},
        {.of = "climb.side.slash.back", .looks_back = true, .right = swung(0)},
        {.of = "climb.side.slash.back.ready", .right = swung(-135)},

        {.of = "{,jump.}gun_Shoot", .view = side},
        {.of = "gun_Shoot {jump,fly,sit.*,kneel}.gun_Shoot", .lunge = -0.4, .nod = 4, .left = {6, 2.8}},
        {.of = "gun_Shoot.end {jump,fly,sit.*,kneel}.gun_Shoot.end", .lunge = 0.3, .nod = 0, .left = {6.5, 2.4}},
        {.of = "climb.*.gun_Shoot", .right = {6, 2.8}},
        {.of = "climb.*.gun_Shoot*.end", .right = {6.5, 2.4}},
        {.of = "climb.side.gun_Shoot.back", .looks_back = true, .then = [](Figure& f) { f.right.at.x *= -1; }},

        // The ball is tossed from the knees.
        {.of = "kendama", .nod = -4, .left = {7, 1}},
        {.of = "kendama.{up,front}.1", .move = {0, -0.6}, .left = {7, 0.6}},
        {.of = "kendama.{up,front}.2", .move = {0, 0.3}, .nod = 5, .left = {7, 1.8}},
        {.of = "kendama.change", .nod = 3, .then = [](Figure& f) { f.left.at.y += 0.4f * f.step; }},

        {.of = "*japanese_Reign_Title", .right = {-6.5, 3}},
        {.of = "japanese_Reign_Title", .view = front},
        {.of = "*Title*.down", .right = {-6, 0.5}},
        {.of = "*Title.opposite", .then = [](Figure& f) {
             // Moves the sign to the other side at the same height: -6.5 and 3 become 6.5 and 3,
             // and with down -6 and 0.5 become 6 and 0.5. Only the position is carried over; shape
             // and turn start from their defaults. It reads the right hand, so this rule has to
             // stay below the two that place it, and this line above the next.
             f.left = {-f.right.at.x, f.right.at.y};
             // Puts the right hand back to its default state. Without this both hands would stay
             // out, one on each side.
             f.right = {};
         }},

        {.of = "tv_Remote", .left = swung(0)},
        {.of = "tv_Remote.1", .lunge = 0.4, .lean = 1.6, .nod = -3},
        {.of = "trumpet", .lean = 4, .nod = 3, .right = {3, 2.6}, .left = {6, 3}},
    };
}

}  // namespace poses
