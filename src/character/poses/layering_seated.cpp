// On seats, in beds and baths, at instruments and on mounts.
#include "character/poses/layering_rows.h"
// clang-format off

using namespace layering;

namespace {

// Upper front 3 lies over lower front 2, and upper back 1 over lower back 0. Both cells give the
// sleeve 5 and the hand 0 in front.backs; the hand fills 0 to 2, well below the sleeve, so no s is
// needed. They differ in where the arm itself lies, in back.backs or in middles.
constexpr auto on_the_knee = "back.backs 3120 front.backs 50", in_the_lap = "middles 3120 front.backs 50";
// The same arm with its last two digits swapped: reach_0 has the hand, 5, over the sleeve, 4, and
// reach_1 the sleeve over the hand, where the s makes the sleeve give way. The .0 and .1 rows of
// one action take them in turn, as for bicycle.action.
constexpr auto reach_0 = "back.backs 203145 s", reach_1 = "back.backs 203154 s";
// board and kneeling share the arm and differ in whether the hand or the sleeve has the 5. In
// hugging the hand has 0 and would fill 0 to 2, where the upper back, 1, and the lower back, 2,
// already are, so the s must lift the whole rest of the arm.
constexpr auto board = "front.backs 312045 s", hugging = "front.backs 314250 s", kneeling = "front.backs 312054 s";
// The hand is lowest in both, so the s lifts all else. In drawn_back the lower arm, 4 and 3,
// covers the upper, 2 and 1, with the sleeve on top; in turned_away the sleeve has 1 and goes
// under the arm, just above the hand.
constexpr auto drawn_back = "back.backs 214350 s", turned_away = "back.backs 425310 s";
// The lower arm encloses the upper one: its front has 3 and its back 0, with the upper's 2 and 1
// between them.
constexpr auto at_the_side = "back.backs 213054 s";
// hand_in_front is on_the_knee with sleeve and hand in middles instead of front.backs. In stick_up
// the hand has 2 and fills 2 to 4, which just fits between the lower arm's 1 and 0 and the
// sleeve's 5, so it does without an s as long as these digits stay.
constexpr auto hand_in_front = "back.backs 3120 middles 50", stick_up = "back.backs 45 front.backs 1052";
// sideways names only the right leg, its upper part in middles and its lower in backs, so the feet
// and the left leg keep what they had. on_the_knees sets the right foot as well, with the lower
// part, 1, over the upper, 0.
constexpr Layering_Legs sideways{"middles 0 backs 1"}, on_the_knees{"middles 10", "front.backs 01"};
// The leading empty string leaves the right leg alone, and the foot is split between two sets. The
// row for animal._2.standard.hold uses the same form to change just the foot, after the row above
// it has set leg and foot.
constexpr Layering_Legs in_the_stirrup{"", "middle.fronts 1 middle.backs 0"};

// Many rows narrow a broader one above them. sit.front.slap.exert._1.action gets on_the_knee and
// knees_ahead from the first row, to_the_face on both arms from sit.front.slap, and at last
// slapping and drawn_back from its own row; the legs stay as the first row set them. For
// japanese_Reign_Title the row with {sit.*,kneel} must come before the one for opposite, which
// swaps the cells of the two arms and relies on the earlier row for the head's middle. Two brace
// groups multiply: {sleep.front,bathtub.down}.slap.exert.{_1,_2.action} stands for four patterns.
constexpr Layering_Row rows[] = {
    {"sit.front defecate.front swing armoire", on_the_knee, on_the_knee, knees_ahead},
    {"sit.front.*.gift_Box", to_the_face, to_the_face, {"", "front.fronts 01", "", "front.fronts 01"}},
    {"sit.front.{standard.action.0,drink,sneeze.action,sneeze.end}", "", "back.backs 31205 front.backs 0"},
    {"sit.front.kiss defecate.front.tissue", hand_in_front, "back.backs 10 middles 4350"},
    {"sit.front.slap", to_the_face, to_the_face},
    {"sit.front.slap.exert._1.ready", "", behind},
    {"sit.front.slap.exert._1.action", slapping, drawn_back},
    {"sit.front.slap.exert._2.ready", reach_0, drawn_back},
    {"sit.front.slap.exert._2.action", "", "back.backs 315210 s"},
    {"sit.front.clapping.{3,4}", "back.backs 10 front.backs 1032", "back.backs 10 front.backs 1032"},
    {"sit.front.rock_Paper_Scissors.{rock,paper,scissors}", "", hand_over},
    {"sit.front.sneeze.action", "back.backs 31205 middles 0"},
    {"sit.front.{blow_Bubble.action,slash}", "", out_of_sight},
    {"sit.front.whistle", "", "front.backs 103245 s"},
    {"sit.front.slash", "middles 31207 front.backs 0"},
    {"sit.front.gun_Shoot", "back.backs 3120 front.backs 10", "back.backs 31204 front.backs 0"},
    {"sit.back", hand_in_front, hand_in_front},

    {"sit.side.{standard.idle,standard.action,slap,clapping,rock_Paper_Scissors,smell_Flower,drink,sneeze,blow_Bubble,"
     "whistle,slash,gun_Shoot,japanese_Reign_Title} defecate.side.{piss,action,tissue} piano.side", in_the_lap, "",
     sideways},
    {"sit.side.*.gift_Box", hugging},
    {"sit.side.{standard.jump.standard,rock_Paper_Scissors.ready,slash} defecate.side.end", in_reach},
    {"{sit.side.standard.action,piano.side}.0", reach_0},
    {"{sit.side.standard.action,piano.side}.1", reach_1},
    {"sit.side.slap.exert._1.ready", raised, behind},
    {"sit.side.slap.exert._1.action", slapping, drawn_back},
    {"sit.side.slap.exert._2.ready", reach_0, "front.backs 214350 s", {"middles 10", "middle.fronts 1 middle.backs 0"}},
    {"sit.side.slap.exert._2.action", "front.backs 103245 s", behind},
    {"sit.side.slap.bear._1", "middles 1032 front.backs 54"},
    {"sit.side.clapping", "middles 312045 s"},
    {"sit.side.{clapping.4,slash.ready}", "middles 423150 s"},
    {"sit.side.rock_Paper_Scissors.{rock,paper,scissors}", "middles 103254 s"},
    {"sit.side.{rock_Paper_Scissors,drink,sneeze}", "", hand_over},
    {"sit.side.gun_Shoot", "middles 302154 s"},

    {"kneel.{idle,sleep,action,slap,clapping,rock_Paper_Scissors,together,smell_Flower,drink,sneeze,blow_Bubble,"
     "whistle,slash,gun_Shoot,japanese_Reign_Title.positive} temple_Block", kneeling, "", on_the_knees},
    {"kneel.{*.gift_Box,together}", hugging},
    {"kneel.action.0", "back.backs 31205 middles 0"},
    {"kneel.action.1", hand_in_front},
    {"kneel.slap.exert._1.ready", raised, turned_away},
    {"kneel.slap.exert._1.action", slapping, drawn_back},
    {"kneel.slap.exert._2.ready", reach_0, "middles 3 back.backs 14250"},
    {"kneel.slap.exert._2.action", "front.backs 103245 s", turned_away},
    {"kneel.slap.bear._1", "middles 103254 s"},
    {"kneel.clapping", board},
    {"kneel.{clapping.4,slash.ready} temple_Block.hit", "front.backs 423150 s"},
    {"kneel.{rock_Paper_Scissors,drink,sneeze,blow_Bubble}", "", hand_over},
    {"{sit.side,kneel}.whistle", hand_under},
    {"kneel.slash.ready", "", hand_under},
    {"kneel.slash.{action,end}", "", "hand tiles 0"},
    {"kneel.gun_Shoot", "front.backs 302154 s"},
    {"{sit.*,kneel}.japanese_Reign_Title", board, hand_over, {}, "middle"},
    {"{sit.front,kneel}.japanese_Reign_Title.opposite", hand_over, board},
    {"kneel.japanese_Reign_Title.opposite", "", "", {"", "", "", "middle.fronts 01"}},
    {"kowtow", kneeling, "", right_behind},

    {"recline.side", "front.backs 425310", "", right_behind},
    {"recline.side.idle.pocket", "front.backs 314250"},
    {"recline.front", "back.backs 104253", "back.backs 104253", knees_ahead},
    {"sleep.side.action.0", "tiles 31205 middles 0"},
    {"sleep.side.action.1", "tiles 3120 middles 50"},
    {"sleep.front.action.*.0", "", hand_over},
    {"{sleep.front,bathtub.down}.slap.exert.{_1,_2.action}", raised},
    {"coffin.vertical", "back.backs 104253 s", "back.backs 104253 s", both_behind},
    {"coffin.horizontal", "middles 204153 s", "", right_behind},
    {"tourist_Train", in_reach, in_reach},
    {"tourist_Train.action.0", "", "middles 312045 s"},

    {"bathtub.down.switch", "", in_reach},
    {"bathtub.down.splash_Water.standard", out_of_sight},
    {"bathtub.down.splash_Water.side", kneeling},
    {"bathtub.stand.{switch,splash_Water.action.standard,splash_Water.bear.{standard,droop,slim,kimono}}", "", behind},
    {"bathtub.stand.{idle,switch,splash_Water.bear}.pocket", pocket},
    {"bathtub.stand.splash_Water.action.standard", "middles 123054 s"},
    {"bathtub.stand.splash_Water.action.side", "middles 213045 s", "back.backs 213045 s"},
    {"bathtub.stand.splash_Water.bear.droop.2", "middles 203154 s", reach_1},
    {"bathtub.stand.splash_Water.bear.{slim,kimono}.2", "", drawn_back},

    {"shower.action", "middles 203154 s", reach_1},
    {"shower.{action.*.0,switch}", "", behind},
    {"shower.action.close", "", "", closed},
    {"shower.switch.pocket", pocket},
    {"shower.back", reach_1, reach_1, both_behind},
    {"shower.back.{idle.standard.standard,action.*.1,switch}", at_the_side, at_the_side},
    {"shower.back.*.pocket", "back.backs 103254 s", "back.backs 103254 s"},
    {"shower.back.idle.gift_Box", climbing, climbing},
    {"shower.back.action.*.0", behind, behind},
    {"shower.back.switch", turned_away},
    {"shower.back.slap.bear.{standard,close}._1", turned_away, turned_away},

    {"piano.front vibraphone drum_Kit", hand_under, hand_under},
    {"piano_Glass", drawn_back, drawn_back, both_behind},
    {"piano_Glass.right", behind},
    {"piano_Glass.left", "", behind},
    {"drum_Kit.crash.0", "", stick_up},
    {"drum_Kit.crash.1", "", out_of_sight},
    {"drum_Kit.ride.0", stick_up},
    {"drum_Kit.ride.1", out_of_sight},
    {"taiko", out_of_sight, out_of_sight, both_behind},
    {"taiko.{dong,ka}.0", "", hand_in_front},
    {"taiko.{dong,ka}.1", hand_in_front},

    {"animal.*.{side,jump} horse", "middles 315240 s"},
    {"animal.{action,_2.side.hold,_2.side.run,_2.jump.middle}", "", "", in_the_stirrup},
    {"animal.{*.standard,_2.jump.down}", "front.backs 204135 s", "back.backs 204135 s",
     {"fronts 10", "front.fronts 01"}, "back"},
    {"animal._2.{standard.hold,standard.run,jump.down}", "", "", {"", "front.fronts 1 front.backs 0"}},
    {"{animal,bicycle}.action.0", reach_0},
    {"{animal,bicycle}.action.1", reach_1},
    {"{bicycle,motorcycle}.side", "middles 425310 s"},
    {"bicycle.standard", "middles 2031 front.backs 50", on_the_knee},
    {"motorcycle", "", "", {"", "middle.fronts 0 middle.backs 0"}},
    {"motorcycle.standard", "middles 203154 s"},
    {"motorcycle.action.0", "front.backs 203145"},
    {"motorcycle.action.1", "front.backs 203154"},
    {"car.side", "middles 314250 s", "back.backs 2130 front.backs 45"},
    {"car.action.0", "objects 203154"},
    {"car.action.1", "objects 203145"},
};

}  // namespace

// The table keeps its order on the way out, as rows below a broad pattern count on what that one
// wrote. rows is local to this file, so layering_acts.cpp can have an array of the same name, and
// this function is the way in from elsewhere.
std::span<const Layering_Row> layering_seated() { return rows; }
