// What empty hands do. An act serves every stance.
#include "content/tables/poses/rule.h"
// clang-format off

namespace poses {

namespace {

// Wide, nearer, nearly, together, and rebounding.
void clap(Figure& figure) {
    // Indexed by step, so step must stay within 0 to 4. Step 3, with 0.9, is the moment the hands
    // meet, and the last gap is a little wider for the rebound.
    constexpr float gaps[] = {4.4, 3.2, 2, 0.9, 1.3};
    // The standard view shifts the meeting point 0.5 along x; the other views keep it at 0.
    const float gap = gaps[figure.step], middle = figure.view == standard ? 0.5f : 0;
    // The hand's tilt follows from the gap, so position and turn cannot drift apart. In the
    // standard view a gap of 4.4 puts this hand at -3.9 with a turn of 10, and a gap of 0.9 at
    // -0.4 with a turn of -7.5. The turn changes sign at a gap of 2.4.
    figure.right = {middle - gap, 1.2, flat, 5 * gap - 12};
    // The mirror image about middle, with the turn negated: 4.9 and -10 at the widest gap, 1.4 and
    // 7.5 at the narrowest. A change to one hand's formula needs the same change in the other.
    figure.left = {middle + gap, 1.2, flat, 12 - 5 * gap};
    // The head dips only at the moment of contact. It is subtracted from the current height, so an
    // offset the figure already has is kept, and it comes before the return below so that each
    // view gets it.
    figure.head.y -= figure.step == 3 ? 0.3f : 0;
    // From here on both hands are placed anew for the side view; the other views keep the mirrored
    // pair.
    if (figure.view != side) return;
    // Seen from the side the hands close mostly by this one moving: x goes from 3.02 at a gap of
    // 4.4 to 5.47 at 0.9, while y rises from 0.72 to 1.42.
    figure.right = {6.1 - 0.7 * gap, 1.6 - 0.2 * gap, flat, -40};
    // This hand keeps x at 6 and sinks from 2.28 to 1.58 as the gap closes, so at contact the two
    // are about 0.5 apart across and 0.16 in height. The shared turn of -40 keeps the palms
    // parallel.
    figure.left = {6, 1.4 + 0.2 * gap, flat, -40};
}

// Shape and turn are template arguments because a rule's then takes a function of the figure
// alone; each sign thus becomes a function of its own, and dislike is merely like turned by 180.
template <Shape shape, int turn = 0>
void sign(Figure& figure) {
    // Signs with the left hand if it has been placed, as the rule for gesture.*.right does, and
    // otherwise with the right. The rules that place the hands therefore have to take effect
    // before this runs. It is a reference, so the changes below reach the figure itself.
    Hand& hand = figure.left.reach == Reach::placed ? figure.left : figure.right;
    // Replaces the shape that came with the hand's position, such as the round one of the left and
    // right gestures.
    hand.shape = shape;
    // Added rather than assigned, so the tilt that belongs to the position survives: a hand at -15
    // ends at 165 for dislike and stays at -15 for a sign without a turn.
    hand.turn += turn;
}

// The pose for the other side: the same act behind one's back.
void look_back_at_it(Figure& figure) {
    // Everything here is worked out from the values the pose already has, so it must run once,
    // after the rules that set the pose for the front. The action of climb.side.air_Kiss has a
    // lunge of 1, which becomes -1.
    figure.lunge = -figure.lunge;
    figure.nod = -figure.nod;
    figure.looks_back = true;
    // Crosses to the other side with a tenth less reach and leaves the height alone: 6.8 becomes
    // -6.12. Only the right hand is mirrored, since that is the one these climbing acts move.
    figure.right.at.x = -figure.right.at.x * 0.9f;
    // The tilt has to flip along with the side, so -70 becomes 70; otherwise the hand would point
    // the wrong way for its new place.
    figure.right.turn = -figure.right.turn;
}

}  // namespace

// Order matters: a broad pattern stands above the narrower ones that refine it, and a value
// carries over until a later rule replaces it. kiss.action and kiss.end both get lunge 2.2 and nod
// -4 from a shared rule. Below it, kiss.action changes the lunge to 0.9 and keeps the nod, while
// kiss.end sets 0.3 and needs its explicit nod 0 to undo the -4. In a pattern, braces list
// alternatives, an empty one allows the bare name, a space separates whole patterns, and a star
// leaves a stretch of the name open.
Rules hand_acts() {
    // A then that reads or shifts a value belongs below the rules that set it. cover.eyes places
    // the left hand 4.4 further along x than the right: -2.2 gives 2.2 for front, -3.3 gives 1.1
    // for left, -1.1 gives 3.3 for right. A slap from sit.front takes 1.4 off the right hand's x,
    // so 7.8 becomes 6.4, or 5.4 where only the head is seen. bathtub.stand.kiss.action.down takes
    // 12 off the nod of either stage, giving -16 in the action and -12 at the end, which one fixed
    // nod could not do.
    return {
        // Reaching for a switch: with the far hand, or the near one where the other holds on.
        {.of = "{,squat.,jump.,sit.front.,tourist_Train.,hand_In_Hand.front.,hand_In_Hand.front.jump.}action.{0,1}",
         .lunge = 1.5, .left = {7, 2}},
        {.of = "{,squat.,jump.,sit.front.,tourist_Train.,hand_In_Hand.front.,hand_In_Hand.front.jump.}action.1",
         .lunge = 2.2, .left = {8, 2.4}},
        {.of = "{climb.front,broom_Fly,sit.side,kneel}.action climb.side.action.{front,back}", .lunge = 1.5,
         .right = {6, 2}},
        {.of = "{climb.front,broom_Fly,sit.side,kneel}.action.1 climb.side.action.*.1", .lunge = 2.2,
         .right = {7.4, 2.2}},
        {.of = "{,bathtub.stand.,hand_In_Hand.front.}action.up", .view = back, .move = {0, 0.4}, .lean = 8, .nod = 8,
         .right = {6.4, 6}},
        {.of = "{,bathtub.stand.,hand_In_Hand.front.}action.up.1", .move = {0, 0.5}, .lean = 14, .nod = 14,
         .right = {5.6, 8}},

        {.of = "{eat__Tile,sit.side.eat,kiss,bathtub.stand.kiss,give,blow_Bubble}.ready", .view = side, .lunge = -0.8,
         .nod = 8,
         .right = {-1.5, -0.6}, .left = {3, -0.2}},
        {.of = "{eat__Tile,sit.side.eat}.action {kiss,bathtub.stand.kiss.action.*}.{action,end}", .view = side,
         .lunge = 2.2,
         .nod = -4, .right = {-3.6, 0.6}, .left = {-2.8, 1.2}},
        {.of = "{eat__Tile,sit.side.eat}.action.1", .lunge = 1.5, .nod = 0},
        // The other stands 12 away, and the two heads are nearly that wide.
        {.of = "kiss.action", .lunge = 0.9, .feet = Feet{{-2, 2, -70}, {1, 1}}},
        {.of = "kiss.end", .lunge = 0.3, .nod = 0},
        {.of = "bathtub.stand.kiss.action.*.end", .lunge = 1.5, .nod = 0},
        {.of = "{sit.front,climb.side,sleep.front,bathtub.down}.kiss", .lunge = 2.2, .nod = -3},
        {.of = "{sit.front,climb.side,sleep.front,bathtub.down}.kiss*.end", .lunge = 1.4, .nod = 0},
        {.of = "bathtub.stand.kiss.action.down", .head = {0, -1}, .then = [](Figure& f) { f.nod -= 12; }},

        {.of = "greet", .lean = -4, .nod = 8, .head = {-0.5, 0}, .left = swung(30, 5.2, open)},
        {.of = "greet.front", .view = front},
        {.of = "air_Kiss.side", .view = side, .left = {5.8, 3.6, flat, 10}},
        {.of = "air_Kiss.side.action", .lunge = 1, .left = {7, 2.6, flat, -70}},
        {.of = "air_Kiss.side.combo", .lunge = 0.5, .left = {6.4, 3, flat, -35}},
        {.of = "air_Kiss.front", .view = front, .left = {0.8, 3.4, flat, 20}},
        {.of = "air_Kiss.front.action", .nod = 7, .left = {5.6, 2.2, open, -50}},
        {.of = "air_Kiss.front.combo", .nod = 3, .left = {3.2, 2.2, flat, -20}},
        {.of = "climb.side.air_Kiss", .right = {4.8, 3.6, flat, 10}},
        {.of = "climb.side.air_Kiss.*.action", .lunge = 1, .right = {6.8, 2.6, flat, -70}},
        {.of = "climb.side.air_Kiss.*.combo", .lunge = 0.5, .right = {6, 3, flat, -35}},

        // A slap: wound up, the blow, and on through; then the same with the back of the hand.
        {.of = "*slap.exert*._1.ready", .lunge = -1.2, .nod = 6, .right = {-6.5, 5, flat, 25}},
        {.of = "*slap.exert*._1.action", .lunge = 4, .nod = -3, .right = {7.8, 4.3, flat, -35}},
        {.of = "*slap.exert*._1.action.1", .lunge = 3.4, .nod = -8, .right = {7.2, 2, flat, -85}},
        {.of = "*slap.exert*._2.ready", .lunge = 1.5, .nod = -5, .right = {4.5, 3, flat, 15}},
        {.of = "*slap.exert*._2.action", .lunge = 3.2, .nod = 4, .right = {6.2, 4, flat, -20}},
        {.of = "*slap.exert*._2.action.1", .lunge = 0.5, .nod = 8, .right = {-5.5, 3.5, flat, 55}},
        {.of = "{,squat.,bathtub.stand.}slap.exert.{_1.action,_2.ready}", .view = side, .left = {-3.4, 1}},
        {.of = "{sit.front,sleep.front,bathtub.*}.slap.exert.{_1.action,_2.action.0}",
         .then = [](Figure& f) { f.right.at.x -= f.seen == head_only ? 2.4f : 1.4f; }},
        {.of = "{sit.*,kneel,squat}.slap.exert.{_1.action,_2.action.0}", .move = {1.5, 0}},
        {.of = "sit.side.slap.exert.{_1.action,_2.action.0}", .feet = Feet{{4.3, 0.6, 10}, {5.3, 1, 20}}},
        {.of = "climb.front.slap.exert._1.ready", .right = {3.5, 6, flat, 30}},
        {.of = "climb.front.slap.exert._2.action.1", .right = {5, 5.5, flat, 30}},
        {.of = "*slap.bear._1._1", .lunge = -1.5, .nod = 16, .head = {-0.5, 0}},
        {.of = "*slap.bear._1._2", .lunge = -0.7, .nod = 8},
        {.of = "*slap.bear._2._1", .lunge = 1.2, .nod = -14, .head = {0.5, 0}},
        {.of = "*slap.bear._2._2", .lunge = 0.5, .nod = -7},
        {.of = "climb.side.{action,air_Kiss,slap.exert}.back", .then = look_back_at_it},
        {.of = "climb.side.kiss.back", .right = {-3.5, 0},
         .then = [](Figure& f) { f.lunge = -f.lunge; f.looks_back = true; }},

        {.of = "*clapping", .then = clap},
        {.of = "*rock_Paper_Scissors.ready", .lunge = -0.5, .nod = 4, .left = {7.6, 4, fist}},
        {.of = "*rock_Paper_Scissors.ready.1", .lunge = 0.3, .nod = -3, .left = {6.2, 1.6, fist, -30}},
        {.of = "*rock_Paper_Scissors.rock", .lunge = 2, .left = {8, 2.6, fist, -45}},
        {.of = "*rock_Paper_Scissors.paper", .lunge = 2, .left = {8, 2.6, open, -45}},
        {.of = "*rock_Paper_Scissors.scissors", .lunge = 2, .left = {8, 2.6, victory, -45}},

        // Signs are made clear of the face, where the fingers can be read.
        {.of = "gesture.*.front", .view = front, .nod = 3, .right = {-7, 2.6}},
        {.of = "gesture.*.up", .view = front, .move = {0, 0.3}, .lean = -5, .nod = -6, .right = {-7.4, 6.4}},
        {.of = "gesture.*.down", .view = front, .move = {0, -0.6}, .right = {-5.8, 0.2},
         .then = [](Figure& f) { f.knees = Knees::apart; }},
        {.of = "gesture.*.left", .lunge = -1, .nod = 5, .looks_back = true, .right = {-8.4, 3, round, 15}},
        {.of = "gesture.*.right", .lunge = 1, .nod = -5, .left = {8.4, 3, round, -15}},
        {.of = "gesture.victory", .then = sign<victory>},
        {.of = "gesture.like", .then = sign<like>},
        {.of = "gesture.dislike", .then = sign<like, 180>},
        {.of = "gesture.ok", .then = sign<ok>},
        {.of = "gesture.heart", .then = sign<heart>},
        {.of = "gesture.fist", .then = sign<fist>},
        {.of = "gesture.horns", .then = sign<horns>},
        {.of = "gesture.i_Love_You", .then = sign<love>},
        {.of = "gesture.revolution", .then = sign<three>},
        {.of = "gesture.vulcan_Salute", .then = sign<vulcan>},
        {.of = "gesture.five_Demands_Not_One_Less", .right = {-6.8, 2.6, open}, .left = {6.8, 2.6, point}},
        {.of = "gesture.five_Demands_Not_One_Less.up", .right = {-7.2, 6.2, open}, .left = {7.4, 5.6, point}},
        {.of = "gesture.five_Demands_Not_One_Less.down", .right = {-5.6, 0.4, open}, .left = {5.6, 0.4, point}},
        {.of = "posture.tilt_Head.right", .view = front, .lean = -5, .nod = -18},
        {.of = "posture.tilt_Head.left", .view = front, .lean = 5, .nod = 18},

        {.of = "together", .right = {0.4, 1.4}, .left = {1.8, 1.4}},
        {.of = "together.*.ready.0", .right = {-2.6, 0.8}, .left = {4.4, 0.8}},
        {.of = "together.*.ready.1", .right = {-1, 1.2}, .left = {3, 1.2}},
        {.of = "together.*.down", .lean = -14, .nod = -16, .head = {0, -0.5}, .right = {1.8, 0.6}, .left = {3.2, 0.6}},
        {.of = "together.palm.left", .lean = 6, .nod = 12, .right = {-1, 1.4}, .left = {0.4, 1.4}},
        {.of = "together.palm.right", .lean = -6, .nod = -12, .right = {2, 1.4}, .left = {3.4, 1.4}},
        {.of = "kneel.together", .nod = -6, .right = {4.2, 1.6}, .left = {4.8, 1.8}},
        {.of = "kneel.together.*.ready", .nod = 0, .right = {3, 0.8}},
        {.of = "kneel.together.*.up", .lean = 5, .nod = 12, .right = {5, 3}, .left = {5.4, 3.2}},
        {.of = "kneel.together.*.down", .lean = -18, .nod = -24, .right = {5, 0.4}, .left = {5.6, 0.6}},
        {.of = "*together.palm", .then = [](Figure& f) { f.right.shape = f.left.shape = flat; }},

        {.of = "cover.*.front", .view = front},
        {.of = "cover.*.left", .lean = 3, .looks_back = true},
        {.of = "cover.{mouth,eyes,right_Eye}.right", .lean = -3},
        {.of = "cover.mouth.front", .right = {0, 4.2, flat, -70}},
        {.of = "cover.mouth.left", .right = {-1.2, 4.2, flat, -70}},
        {.of = "cover.mouth.right", .right = {1.2, 4.2, flat, -70}},
        {.of = "cover.{eyes,right_Eye}", .head = {0, -0.75}},
        {.of = "cover.{eyes,right_Eye}.front", .right = {-2.2, 5.6, flat, -15}},
        {.of = "cover.{eyes,right_Eye}.left", .right = {-3.3, 5.6, flat, -15}},
        {.of = "cover.{eyes,right_Eye}.right", .right = {-1.1, 5.6, flat, -15}},
        {.of = "cover.eyes", .then = [](Figure& f) { f.left = {f.right.at.x + 4.4, 5.6, flat, 15}; }},
        {.of = "cover.ears", .head = {0, -0.5}, .right = {-5.4, 5.6, flat}, .left = {5.9, 5.6, flat}},
        {.of = "cover.ears.left", .right = {-6, 5.6, flat}, .left = {5.2, 5.6, flat}},
        {.of = "cover.ears.right", .view = side, .right = {-1, 5.6, flat}, .left = {1, 5.6, flat}},

        {.of = "fart.ready", .move = {-0.5, -0.6}, .lean = -10, .right = {-1.2, 1.6}, .left = {4.2, 1.6}},
        {.of = "fart.action", .move = {-1.2, 0}, .lean = -22, .nod = 5, .right = {-2.6, 2.4}, .left = {6.2, 1.6},
         .skirt = flare},
        {.of = "squat.fart.ready", .lean = -8, .head = {0, -0.5}, .right = {-1.6, 1}, .left = {4, 1}},
        {.of = "squat.fart.action", .move = {-0.6, 1}, .lean = -24, .nod = 4, .right = {0, -0.4}, .left = {4.4, -0.6}},

        // Hand in hand: the game finds the other's hand from an upright body.
        {.of = "hand_In_Hand.greet", .lunge = 0.8, .nod = -4, .left = {7, 1, flat, -80}},
        {.of = "hand_In_Hand.{front,middle,back}", .lean = 0},
        {.of = "hand_In_Hand.front.*action", .lunge = 0},
        {.of = "hand_In_Hand.{front,middle}.{idle,run,jump,fly,walk.front} hand_In_Hand.front.action.{0,1} "
               "hand_In_Hand.{middle,back}.walk.back", .right = linked},
        {.of = "hand_In_Hand.{middle,back}.{idle,run,jump,fly,walk.front} hand_In_Hand.{front,middle}.walk.back "
               "hand_In_Hand.{front.action.up,back.greet}", .left = linked},
        {.of = "hand_In_Hand.back.greet", .looks_back = true, .right = {-7, 1, flat, 80}},
    };
}

}  // namespace poses
