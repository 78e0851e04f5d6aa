// Standing, running, jumping, climbing and swimming.
#include <algorithm>

#include "content/tables/poses/rule.h"
// clang-format off

namespace poses {

namespace {

// A foot pushes back along the ground, leaves it by the toe, and comes forward through the air.
Foot striding(float t, float x, float reach, float lift) {
    // The toe is up by 30 at t = 0, where the foot lands in front, and flat at 90. Past 125 the
    // heel rises, and at 180 the toe points down by about 41.
    const float toe = 30 * std::max(cosine(t), 0.f) - 50 * std::max(-cosine(t - 35), 0.f);
    // From 0 to 180 the foot goes from `reach` ahead of x to `reach` behind it, and then back. The
    // sine term carries it up to 1.2 further ahead in midstride and as much further behind in
    // midair.
    Foot foot = on_the_ground(x + reach * cosine(t) + 1.2f * sine(t) * std::abs(sine(t)), toe);
    // Lifts the foot only while the sine is negative, from 180 to 360: with a lift of 1.2 it is at
    // 2.2 at 270. The larger height wins, so a tipped foot doesn't sink into the ground.
    foot.at.y = std::max(foot.at.y, 1 - lift * sine(t));
    return foot;
}

// Eight steps make a full stride, and the left foot is half a stride from the right. The right
// hand is at -5.4 when the right foot is ahead and at 2 when it is behind. This sets both hands,
// so rules for things that are carried have to come later.
void run(Figure& figure) {
    // The body bobs twice in a stride, once for each foot.
    constexpr float bob[] = {1, 0, 0, 0.5};
    const float t = figure.step * 45.f, c = cosine(t);
    figure.waist.y += bob[figure.step % 4] * 0.5f;
    figure.hips = 0.4f;
    figure.feet = Feet{striding(t, -0.7, 3.1, 1.2), striding(t + 180, -0.1, 3.1, 1.2)};
    figure.right = {-1.7 - 3.7 * c, -0.7 + 1.5 * c * c};
    figure.left = {3.8 + 2.1 * c, 0.1 + 0.9 * c};  // it stays ahead of the body, and so does what it holds
    // At steps 2 and 6 the feet pass each other, and the skirt falls.
    figure.skirt = figure.step % 4 == 2 ? hanging : stride;
    figure.cape = wind(figure.step);
}

void dash(Figure& figure) {
    // Four steps at 0, 115, 180 and 295 degrees: the odd ones come 25 late, past the middle of the
    // stride. On those the waist sinks, and the flap brings both hands to 1.8.
    const float t = figure.step * 90.f + figure.step % 2 * 25, flap = figure.step % 2 * 0.6f;
    figure.waist.y += figure.step % 2 ? -0.4f : 0.1f;
    figure.feet = Feet{striding(t, -1, 3.4, 1.3), striding(t + 180, -0.2, 3.4, 1.3)};
    figure.right = {-4.8, 1.2 + flap};
    figure.left = {-4, 2.4 - flap};
    figure.cape = wind(figure.step);
}

// Up or down the stairs, away from us or toward us: one knee rises while the other arm does.
void stairs(Figure& figure) {
    // `right` is the side of the screen that the right limbs are on. At step 1 the sine is 0.87:
    // the right foot rises to 2.3 and the left hand to 0.95, while the waist shifts and leans over
    // the left foot, which stays at 1.
    const float s = sine(figure.step * 60.f), right = figure.view == back ? 1 : -1;
    figure.waist += Vec2{-0.3f * s * right, 0.4f * std::abs(s)};
    figure.lean = 3 * s * right;
    figure.feet = Feet{{1.5 * right, 1 + 1.5 * std::max(s, 0.f)}, {-1.5 * right, 1 + 1.5 * std::max(-s, 0.f)}};
    figure.right = {right * (4.6 - 0.4 * s), -1.1 * s};
    figure.left = {-right * (4.6 + 0.4 * s), 1.1 * s};
}

// The right arm reaches up over a low right foot, and the left hand is low over a raised left
// foot. Right is at +x, as seen from behind.
void other_rung(Figure& figure) {
    figure.feet = Feet{{1.5, 0.8}, {-1.8, 2.2}};
    figure.right = {6, 4.4};
    figure.left = {-5.4, 1.6};
}

// Hand over hand; on the way down the same, backwards.
void shin_up(Figure& figure, float t) {
    // Steps of 120 degrees make three phases, and a negative t runs through them the other way.
    // The hands move against each other, and each foot against the hand of its own side. The 30
    // degrees keep the phases apart: the waist goes 0.35 up, 0.35 down, then to the middle.
    const float s = sine(t + 30), c = cosine(t + 30);
    figure.waist.y += 0.4f * c;
    figure.right = {4.2, 1.2 + 1.4 * s};
    figure.left = {4.8, 2 - 1.4 * s};
    figure.feet = Feet{{2.6, 2.2 - s, 45}, {3, 2.4 + s, 55}};
}

void crawl(Figure& figure) {
    // Needs the final view, so the rule that calls this comes after the one that sets the back
    // view. On step 0 the right hand and the left foot are up, and on the other step the left hand
    // and the right foot.
    const float s = figure.step == 0 ? 1 : -1, right = figure.view == back ? 1 : -1;
    figure.lean = 5 * s;
    // Below the 6 degrees that `solve` keeps: a nod of 4 vanishes, and one of -4 becomes a dip of
    // the head.
    figure.nod = 4 * s;
    figure.right = {right * 4.2, -0.6 + 0.7 * s};
    figure.left = {-right * 4.2, -0.6 - 0.7 * s};
    figure.feet = Feet{{right * 2, 1 - 0.4 * s}, {-right * 2, 1 + 0.4 * s}};
}

// A swimmer is told as if upright, and turned onto the belly; the head is raised to look ahead.
void kick(Figure& figure, float t, float width) {
    // The feet mirror each other about the middle, and a positive sine brings them together. Their
    // heights are as for a standing figure, so a swimmer whose waist has moved needs `afloat`
    // afterwards.
    const float s = sine(t) * width, apart = figure.view == side ? 0.3f : 1.2f;
    figure.feet = Feet{{-apart + s, 0.8, -60 + 12 * s}, {apart - s, 0.8, -60 - 12 * s}};
    // Reads the turn, so whoever tips the body has to do it before the kick.
    figure.cape = figure.turn < -45 ? still : wind(figure.step);
}

void breaststroke(Figure& figure) {
    const float t = figure.step * 45.f, apart = figure.view == side ? 0.5f : 1.5f;
    // The legs go through two kicks for each round of the arms.
    kick(figure, 2 * t + 45, 1.2f);
    // Both hands go round together, from 3.4 above their middle to 3.4 below it. With the body
    // turned by -75, up along the body is ahead in the water.
    figure.right = {2.8 - apart + 1.4 * sine(t), 2.8 + 3.4 * cosine(t)};
    figure.left = {2.6 + apart + 1.4 * sine(t), 3.4 + 3.4 * cosine(t)};
    figure.waist.y += 0.4f * sine(t);
}

// Two steps that mirror each other: as the legs close, the hands go out and up by 0.7, and as the
// legs open, they come in and down.
void tread(Figure& figure) {
    const float s = figure.step == 0 ? 1 : -1, wide = figure.view == side ? 3.5f : 5.2f;
    kick(figure, 90 * s, 0.9f);
    figure.right = {-wide - 0.4 * s, 1.2 + 0.7 * s};
    figure.left = {wide + 0.4 * s, 1.2 + 0.7 * s};
}

// The diver tips over in four steps, the legs closing. The arms sweep back: they could not reach past the head.
void plunge(Figure& figure) {
    // A quarter at step 0 and the whole way at step 3, where the turn is -85, the nod 45 and the
    // waist at (-2, 6).
    const float over = (figure.step + 1) / 4.f;
    figure.turn = -85 * over;
    figure.nod = 45 * over;
    // Set outright, not added to, so a move told by the same or an earlier rule would be lost.
    figure.waist = stand.waist + (Vec2{-2, 6} - stand.waist) * over;
    kick(figure, 45, 1.6f - over);
    figure.right = {-4.8 + 2.6 * over, 1.2 - 2.2 * over};
    figure.left = {4.8 - 1.8 * over, 1 - 2.2 * over};
}

// Steps 0, 1 and 2 give -1, 0 and 1: the toes tip 15 degrees against each other, and the middle
// step leaves them as they were. The feet must have been told by an earlier rule.
void flutter(Figure& figure) {
    const float s = figure.step - 1.f;
    figure.feet->right.toe += 15 * s;
    figure.feet->left.toe -= 15 * s;
    figure.cape = wind(figure.step);
}

// Tells no feet: `kick` has to give them, through the rule for the stroke, before `afloat` moves
// them.
const Stance swimming{.waist = {-4.6, 6.4}, .turn = -75, .skirt = stride};
const Stance on_a_broom{.view = side, .lean = -14, .feet = Feet{{0, 1, -50}, {1.2, 1.2, -35}}, .right = {3.5, -0.8},
                        .left = {4.6, -0.6}, .thigh = 2, .shin = 1.75, .skirt = lap, .cape = wind_2, .seated = true};
// Being seated changes how the body is solved: it leans more in a lunge, and seen from the side
// its hips stay level whatever the lean.
const Stance on_the_bottom{.waist = {0, 2}, .lean = 14, .feet = Feet{{3.4, 1, 60}, {5, 1.6, 70}}, .right = {-4.6, -0.8},
                           .left = {4.6, 1.6}, .hips = 0.5, .thigh = 2, .shin = 1.5, .skirt = pooled, .cape = gathered,
                           .seated = true};

// A swimmer's feet are told from the ground under a standing figure.
void afloat(Figure& figure) {
    // Legs are measured from the waist to the feet, so without this a swimmer's legs would stretch
    // back down to the ground. It adds to the feet, so it must run once, after the waist and the
    // kick are set.
    for (Foot* foot : {&figure.feet->right, &figure.feet->left}) foot->at += figure.waist - stand.waist;
}

}  // namespace

// General rules come before the special ones that change them. "down" takes the stance on the
// bottom, which leans 14, and the next rule makes that -4. Rules for things in the hands stand
// last, since `run` and `dash` would overwrite them. An explicit zero counts as told:
// "_throw.action.up.1" uses it to end the lunge.
Rules moving() {
    return {
        {.of = "idle squat.idle"},
        {.of = "stun.0", .lunge = -1, .lean = 10, .nod = 14, .right = {-5.5, 3}, .left = {6, 3.5},
         .feet = Feet{{-1, 1}, {3.2, 2.4, 45}}, .skirt = flare},
        {.of = "stun.1 down", .stance = &on_the_bottom, .nod = 8},
        {.of = "down", .lean = -4, .nod = -12, .head = {0, -0.5}, .right = {-3.8, -1}, .left = {4.2, -0.6}},
        {.of = "pick", .stance = &squat, .view = side, .move = {-0.5, 0.8}, .lean = -22, .nod = -10, .right = {3, -1},
         .left = {6, -1}, .feet = Feet{{-1, 1}, {1, 1}}, .then = [](Figure& f) { f.knees = Knees::ahead; }},
        {.of = "crawl", .stance = &squat, .view = front, .head = {0, -2}},
        {.of = "crawl.back", .view = back, .head = {0, -1}},
        {.of = "crawl", .then = crawl},

        {.of = "run hand_In_Hand.*.run", .lean = -6, .then = run},
        {.of = "dash", .view = side, .lean = -22, .nod = -4, .skirt = stride, .then = dash},
        {.of = "dash.gun_Shoot", .right = {6, 2.2}},
        {.of = "dash.gun_Shoot.end", .right = {5.2, 3}},
        {.of = "brake", .move = {-0.5, -0.6}, .lean = 16, .nod = 8, .right = {-6, 2}, .left = {4.5, 1},
         .feet = Feet{{-1.2, 1}, {3.8, 1.3, 40}}, .skirt = flare, .cape = lifted},
        {.of = "brake.slash", .view = side, .lean = -14, .nod = -4, .right = {5.5, 0.5}, .left = {-4, 2}},
        {.of = "brake.gun_Shoot", .left = {6, 2}},
        {.of = "brake.gun_Shoot.end", .left = {5.4, 3}},
        {.of = "slide", .stance = &on_the_bottom, .nod = 6, .right = {-6.8, 4}, .left = {6.6, 4}, .cape = wind_2},
        {.of = "walk.front hand_In_Hand.*.walk.front", .view = front},
        {.of = "walk hand_In_Hand.*.walk", .then = stairs},

        {.of = "climb.front.move climb.front.blow_Bubble special.climb bathtub.climb"},
        {.of = "climb.front.{move,blow_Bubble.move}.1 special.climb.down bathtub.climb.*.1", .then = other_rung},
        {.of = "climb.front.jump", .lunge = 1, .right = {7, 3.5}, .left = {-5.5, 1},
         .feet = Feet{{3, 2.2, 30}, {-2, 0.8}},
         .skirt = flare},
        {.of = "climb.side.idle"},
        {.of = "climb.side.idle.front", .lean = -12, .nod = -6},
        {.of = "climb.side.move.up", .nod = 8, .then = [](Figure& f) { shin_up(f, f.step * 120.f); }},
        {.of = "climb.side.move.down", .nod = -8, .then = [](Figure& f) { shin_up(f, f.step * -120.f); }},
        {.of = "climb.side.summit", .move = {-1.5, -3}, .lean = -24, .nod = -6, .right = {4, -0.2},
         .left = {5.4, -0.1}, .feet = Feet{{-2.6, -3, -20}, {-0.6, -1.2, 30}}},

        {.of = "jump hand_In_Hand.*.jump", .right = {-6.8, 3.4}, .left = {7, 3.8}},
        {.of = "fly hand_In_Hand.*.fly", .right = {-5.6, 1.4}, .left = {5.8, 1.8}},
        {.of = "fly.{0,1,2}", .then = flutter},
        {.of = "*fly.$", .then = [](Figure& f) { if (f.idle == Idle::pocket) f.right = f.left = {}; }},
        {.of = "press_Down.ready", .view = front, .right = {-6.8, 5, open, 20}, .left = {6.8, 5, open, -20},
         .feet = Feet{{-3, 2.4, 30}, {3, 2.4, 30}}, .skirt = flare, .then = [](Figure& f) { f.knees = Knees::apart; }},
        {.of = "press_Down.down", .stance = &squat, .view = front, .right = {-5.2, 2.2}, .left = {5.2, 2.2},
         .feet = Feet{{-3.4, 1.6, 50}, {3.4, 1.6, 50}}, .cape = lifted},
        {.of = "tumble", .stance = &in_the_air, .lean = 18, .nod = 22, .right = {-6.5, 1, open, 70},
         .left = {5, 4, open, -20},
         .feet = Feet{{1.6, 1.6, 40}, {4.4, 3.6, 70}}},
        {.of = "among_Us__Float", .right = {-5.6, 1.6}, .left = {5.6, 1.6},
         .feet = Feet{{-2.6, 1.2, -35}, {2.6, 1.2, 10}}},
        {.of = "umberlla__Float", .right = {-5, 0.8}, .left = {6.5, 4}, .feet = Feet{{-0.6, 1, -30}, {2.2, 1.4, -10}},
         .skirt = flare, .cape = lifted},
        {.of = "broom_Fly", .stance = &on_a_broom},
        {.of = "broom_Fly.float", .lean = -2, .right = {3, -0.8}, .left = {4, -0.6}, .cape = still},
        {.of = "broom_Fly.turn", .view = standard, .lean = -4, .right = {1, -0.8}, .left = {3, -0.6}, .cape = wind_1},

        {.of = "plunge", .view = side, .skirt = stride, .then = plunge},
        {.of = "swim.{move,dash}", .stance = &swimming, .nod = 66, .head = {0.5, 1.9}},
        {.of = "swim.*.side", .view = side},
        {.of = "swim.idle tread_Water", .skirt = flare, .then = tread},
        {.of = "swim.idle", .lean = -10},
        {.of = "swim.move", .then = breaststroke},
        {.of = "swim.dash", .right = {-0.6, -1.6}, .left = {2, -1.4},
         .then = [](Figure& f) { kick(f, f.step * 120.f, 1.8f); }},
        {.of = "plunge swim.{move,dash}", .then = afloat},

        // With something in the hands.
        {.of = "{idle,jump,fly,brake}.carry", .left = {6.4, 1.4}},
        {.of = "run.carry", .left = {6.6, 2}},
        {.of = "dash.carry", .right = {-4.4, 2}, .left = {-3.6, 2.6}},
        {.of = "action.carry", .lunge = 1, .left = {6.6, 1.4}},
        {.of = "_throw.charge", .lunge = -2, .nod = 4, .right = {-7.4, 0}, .left = {4.5, 2}},
        {.of = "{run,jump,fly}.throw_Charge", .right = {-7.2, 0.2}},
        {.of = "_throw.action", .view = side, .lunge = 2, .right = {6, 3}, .left = {-3.5, 1}},
        {.of = "_throw.action.1", .lunge = 3, .nod = -6, .right = {6, 0}},
        {.of = "_throw.action.up", .lunge = 0.5, .nod = 14, .right = {6, 5}},
        {.of = "_throw.action.up.1", .move = {0, 0.5}, .lunge = 0, .nod = 20, .right = {5, 7}},
        {.of = "{idle,run,fly,slide,squat.idle,walk.front,sit.*.idle,kneel.idle}.umberlla run.lamp", .left = {6.3, 2}},
        {.of = "walk.back.umberlla", .right = {6.3, 2}},
        {.of = "*.gift_Box", .right = {-1.5, 0.3}, .left = {4.5, 0.3}},
        {.of = "{walk.front,press_Down.*,sit.front.*}.gift_Box", .right = {-3, 0.3}, .left = {3, 0.3}},
        {.of = "{walk.back,shower.back.idle}.gift_Box", .right = {3, 0.3}, .left = {-3, 0.3}},
        {.of = "{dash,sit.side.*,kneel.*}.gift_Box", .right = {3.5, 0.3}, .left = {4.5, 0.3}},
    };
}

}  // namespace poses
