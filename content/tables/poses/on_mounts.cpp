// Astride an animal and on wheels. A back or a saddle is 1.5 under the waist.
#include "content/tables/poses/rule.h"
// clang-format off

namespace poses {

namespace {

// The feet are told from the same origin as the waist, not from the saddle, so a rule that moves
// the waist bends or stretches the legs. The rules below that shift one foot rely on the feet
// given here.
const Stance astride{.view = side, .waist = {0, 3}, .feet = Feet{{1.6, -0.4, 10}, {2.2, 0, 10}}, .right = {3.4, 0},
                     .left = {4.2, 0.4}, .thigh = 2.25, .shin = 1.75, .skirt = lap, .cape = gathered, .seated = true};
// The door of the car reaches up to the waist.
const Stance at_the_wheel{.view = side, .waist = {-1, 7}, .right = {4, 1.2}, .left = {4.6, 2}, .cape = gathered,
                          .seen = to_the_waist, .seated = true};

// The game bounces the rider; he follows it a little late.
void gallop(Figure& figure) {
    // Eight steps to a bound. The lean swings between -9 and -19. The right foot goes back by 1.4
    // with its toe at -30 when the cosine is 1, and by 0.2 with a level toe when it is -1.
    const float t = figure.step * 45.f;
    figure.lean = -14 - 5 * sine(t);
    figure.nod = -3 * sine(t - 60);
    figure.feet->right.at.x -= 0.8f + 0.6f * cosine(t);
    figure.feet->right.toe = -15 - 15 * cosine(t);
    figure.cape = wind(figure.step);
}

void pedal(Figure& figure) {
    // A quarter turn clockwise at each step, with the feet opposite each other on a circle of 1.2
    // around a height of -0.4. At step 1, from the side, the right foot is at the bottom, -1.6,
    // and the left at the top, 0.8.
    const float t = figure.step * -90.f, c = cosine(t), s = sine(t), apart = figure.view == side ? 0 : 1;
    figure.feet = Feet{{1 - apart + 1.2 * c, -0.4 + 1.2 * s, 12 * s}, {1 + apart - 1.2 * c, -0.4 - 1.2 * s, -12 * s}};
    // Adds to the nod of an earlier rule. With the -4 of a leaning rider it gives -4, -5.5, -4 and
    // -2.5, which `solve` turns into a dipped head on all steps but the last.
    figure.nod += 1.5f * s;
    // Needs the lean already set: -26 lets the cape fly, -8 leaves it as it was.
    if (figure.lean < -15) figure.cape = wind(figure.step);
}

}  // namespace

// What is shared by all mounts comes first, then each animal or vehicle, then its single poses.
// `pedal` comes after the rules for the lean that it reads, and the actions come last, to take the
// right hand from the handlebar or wheel.
Rules on_mounts() {
    return {
        {.of = "animal horse bicycle motorcycle", .stance = &astride},
        {.of = "animal._1", .feet = Feet{{2.6, 0.2, 25}, {3.2, 0.6, 25}}},
        {.of = "animal.*.hold", .lean = -8, .right = {4.4, 0}, .left = {5, 0.4}},
        {.of = "animal.*.run", .right = {4.6, 0}, .left = {5.2, 0.4}, .then = gallop},
        {.of = "animal.{_1,_2}.{idle,hold,run}", .view = standard, .right = {1.6, 0}, .left = {4, 0.2},
         .then = [](Figure& f) { f.feet->right.at.x -= 2.6f; }},
        {.of = "animal.*.jump.up", .lean = -20, .nod = 8, .cape = wind_2},
        {.of = "animal.*.jump.middle", .move = {0, 0.6}, .lean = -8, .cape = wind_3},
        {.of = "animal.*.jump.down", .lean = 12, .nod = -4, .right = {3.6, -0.4}, .cape = lifted},
        {.of = "animal.*.jump.down.1", .move = {0, 0.5}, .lean = 16},
        {.of = "horse.roar", .right = {4.4, 2}, .left = {5, 2.6}, .then = [](Figure& f) {
             f.turn = 10 + 10.f * f.step;
             // The head makes up for part of the rearing: at step 1 the turn is 20 and the nod
             // -12. At step 0 it is -6, just enough for `solve` to keep it.
             f.nod = -0.6f * f.turn;
             f.lean = -5 - 6.f * f.step;
         }},

        {.of = "bicycle motorcycle", .lean = -8, .right = {5, 0.6}, .left = {5.6, 0.9}},
        {.of = "bicycle.*lean", .move = {0.5, 0.5}, .lean = -26, .nod = -4, .right = {4.5, 0.1}, .left = {5.1, 0.4}},
        {.of = "{bicycle,motorcycle}.{normal,jump} bicycle.lean motorcycle.{idle,running}", .view = standard,
         .right = {2, 0.4}, .left = {5.8, 0.6}},
        {.of = "bicycle.*{normal,lean}", .then = pedal},
        {.of = "bicycle.*jump", .move = {0, 1}, .lean = -14, .nod = 5, .cape = lifted},
        {.of = "motorcycle", .move = {0, 1}, .feet = Feet{{1.4, 0.6}, {2, 0.8}}},
        {.of = "motorcycle.*{normal,running}", .lean = -16, .then = [](Figure& f) { f.cape = wind(f.step); }},
        {.of = "motorcycle.*idle", .lean = 0, .feet = Feet{{-0.4, -1.6, -25}, {2, 0.8}}},
        {.of = "motorcycle.side.turbo", .lean = -36, .nod = -6, .head = {0, -0.5}, .cape = wind_3},
        {.of = "motorcycle.*jump", .move = {0, 0.8}, .lean = -10, .nod = 6, .cape = lifted},

        {.of = "car", .stance = &at_the_wheel},
        {.of = "car.side.idle", .lean = 5, .right = {1.5, 0}},
        {.of = "car.{normal,turbo,jump}", .view = standard, .right = {2, 1}},
        {.of = "car.side.backward", .view = standard, .looks_back = true, .right = {-4, 0.4}},
        {.of = "car.*turbo", .lean = -12, .cape = wind_2},
        {.of = "car.*jump", .move = {0, 0.8}, .nod = 6, .cape = lifted},

        {.of = "{animal,bicycle,motorcycle,car}.action", .lean = 0, .nod = -3, .right = {6, 2}},
        {.of = "{animal,bicycle,motorcycle,car}.action.1", .lean = -14, .right = {7.4, 2.2}},
    };
}

}  // namespace poses
