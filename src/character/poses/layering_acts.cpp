// What hands do while one stands: empty, and with a thing in them.
#include "character/poses/layering_rows.h"
// clang-format off

using namespace layering;

namespace {

// The six digits go to the parts of an arm in the order given in layering_rows.h, and a higher
// digit lies over a lower one. In hanging the sleeve has 5 and the hand 4; as a hand fills its
// rank and the next two, here 4 to 6, the s has to move the sleeve up or the two would collide. In
// signing and tucked the hand has 5 and so comes out over the sleeve. Those two differ only in the
// set, front.fronts against back.backs.
constexpr auto hanging = "middles 203154 s", signing = "front.fronts 203145 s", tucked = "back.backs 203145 s";
// In a cell with two sets the count of digits decides the split. Five digits of over_all take the
// arm and the sleeve from back.backs, and the sixth puts the hand alone in front.fronts.
// on_the_head changes over after the upper arm, so that lower arm, sleeve and hand share
// front.backs. Neither needs an s, as the hand has 5 and nothing in its set lies higher.
// on_the_head reads the same as slapping in layering_rows.h, but a change to one leaves the other
// as it is.
constexpr auto over_all = "back.backs 20314 front.fronts 5", on_the_head = "back.backs 20 front.backs 3145";

// A later row overwrites an earlier one, so a broad pattern has to stand above its exceptions. For
// radish.pocket, the radish row sets both arms, the row after it replaces the left cell, and the
// last row of all replaces the right one with pocket. An empty cell keeps what is there, and {}
// for the legs only fills the place before head. {,bathtub.stand.} lets one row serve a path with
// and without that beginning. A star right after a word, as in the last row, also matches when
// nothing lies between; gesture.*.pocket needs a word there.
constexpr Layering_Row rows[] = {
    {"action.standard.*.0", "", hand_over},
    {"action.carry", "", hand_under},
    {"{,bathtub.stand.}action.up", out_of_sight, hand_under, both_behind},
    {"{,bathtub.stand.}action.up.0", hand_over},
    {"{eat__Tile,kiss,give,blow_Bubble,bathtub.stand.kiss,sit.side.eat}.ready", "sleeve front.backs 50", "",
     right_behind},
    {"{eat__Tile,kiss,bathtub.stand.kiss,sit.side.eat}.action kiss.end", in_reach},
    {"greet.standard", "", "back.backs 413250 s"},
    {"greet.front", "back.backs 413250 s", "front.fronts 204153 s", left_ahead},
    {"air_Kiss.side", "", to_the_face},
    {"air_Kiss.side.{standard,droop}", raised},
    {"air_Kiss.side.{standard,droop.standard}.ready", "front.backs 103245 s"},
    {"air_Kiss.side.{droop.close.ready,slim,kimono}", "", "", closed},
    {"air_Kiss.front", "back.backs 204153 s", signing, left_ahead},
    {"{greet,air_Kiss}.front.pocket", "back.backs 214350 s"},

    {"{,bathtub.stand.}slap.exert", "front.backs 103245 s", behind},
    {"{,bathtub.stand.}slap.exert._1.action", slapping},
    {"{,bathtub.stand.}slap.exert._2.ready", "middles 203145 s"},
    {"{,bathtub.stand.}slap.bear.{standard,close}._1", "middles 103245 s", "back.backs 503241 s"},
    {"{,bathtub.stand.}slap.bear.{close,slim,kimono}", "", "", closed},
    {"{,bathtub.stand.}slap.bear.pocket", pocket},
    {"{,bathtub.stand.}slap.bear.pocket._1", "", "back.backs 204351 s"},
    {"clapping", "middles 312045 s", "back.backs 31204 middles 4"},
    {"clapping.*.0", "", hand_under},
    {"rock_Paper_Scissors.*.ready", "", "", {"middles 1 backs 0"}},

    {"gesture", signing, behind},
    {"gesture.{victory,like,dislike,ok,heart,horns,i_Love_You}.{close,kimono} gesture.*.pocket", "", out_of_sight},
    {"gesture.{revolution,vulcan_Salute,fist}.{standard,droop,close,kimono}", "", tucked},
    {"gesture.*.right", "", over_all},
    {"gesture.{victory,like,dislike,ok,heart,horns,i_Love_You}.{close,kimono}.right", "middles 103254 s"},
    {"gesture.{victory,like,dislike,ok,heart,horns,i_Love_You,fist,five_Demands_Not_One_Less}*.{close,kimono} "
     "gesture.{revolution,vulcan_Salute}.*.{front,up,down,left}", "", "", closed},
    {"gesture.fist.*.left", "front.backs 203 back.backs 145"},
    {"gesture.fist.*.right", raised, tucked},
    {"gesture.*.pocket.right", pocket},
    {"gesture.five_Demands_Not_One_Less", "", "back.backs 2 front.fronts 03145"},
    {"posture", "back.backs 203154 s", "back.backs 203154 s",
     {"backs 10", "middle.backs 01", "backs 10", "middle.backs 01"}},
    {"together", "middles 20314 front.backs 5", box_left},
    {"cover", raised, behind},
    {"cover.ears.*.standard.{standard,slim}", "", "back.backs 20 middles 3145"},
    {"cover.ears.*.left", "front.backs 20 middles 3145", on_the_head},
    {"cover.ears.*.right", "", tucked},
    {"cover.eyes", "", on_the_head},
    {"fart", raised, to_the_face},
    {"fart.*.ready", "front.backs 103245 s", "", closed},
    {"{clapping,together.*,cover.*}.close cover.*.kimono", "", "", closed},

    {"give.action.0", "middles 312045 s"},
    {"give.action.1", "middles 423150 s"},
    {"torch lamp", "", tucked},
    {"radish", "middles 204153 s", tucked},
    {"radish.pocket", "", "back.backs 204153 s"},
    {"eat__Handheld", "middles 10324 front.backs 5"},
    {"eat__Handheld.hot_Cross_Bun", "", to_the_face},
    {"eat__Handheld.hot_Cross_Bun.*.idle", "", "back.backs 10324 front.backs 5"},
    {"eat__Handheld.gingerbread_Man", "", tucked},
    {"eat__Handheld.gingerbread_Man.*.idle", "", "back.backs 103245 s"},
    {"drink sneeze whistle", "", hand_over},
    {"sneeze.ready whistle.*.ready", in_reach, hand_under},
    {"blow_Bubble.action", hand_under},

    {"shoe.raise shoe.hit.ground", hanging, behind},
    {"shoe.hit.ground.action", "", over_all, squatting},
    {"shoe.hit.ground.action.pocket", "middles 3 back.backs 0 front.backs 2154"},
    {"shoe.hit.back", out_of_sight, "back.backs 403251 s", both_behind},
    {"shoe.hit.back.down.action", "back.backs 413250 s"},
    {"shoe.hit.back.*.pocket", "", "back.backs 201354 s"},
    {"shoe.hit.side", "", "back.backs 302154 s", {"middles 10", "front.backs 01", "backs 01", "back.backs 10"}},
    {"shoe.hit.side.up.ready.standard", "middles 413250 s"},
    {"shoe.hit.side.down.ready.standard", "back.backs 413250 s"},
    {"shoe.hit.side.*.ready.pocket", "front.backs 312450 s"},
    {"shoe.hit.side.*.ready.{slim,kimono}", "back.backs 10 middles 32 front.backs 54"},
    {"shoe.hit.side.*.action", "front.backs 312054 s", "back.backs 413250 s"},
    {"shoe.hit.side.*.action.pocket", "middles 5 back.backs 03241"},
    {"broom_Sweep", "hand front.backs 0", "hand front.backs 0"},
    {"plunger.{hold,up,front}", "", "back.backs 304251 s"},
    {"plunger.{hold,up}.{droop,slim,kimono} plunger.{down,front,back}", hanging},
    {"plunger.down", "", over_all},
    {"plunger.back", "", to_the_face},
    {"plunger.closestool", "front.fronts 304251 s"},
    {"plunger.closestool.pocket", "", "back.backs 103254 s"},

    {"slash.down.ready", hand_under, hand_under, {"middles 1 backs 0", "back.backs 10"}},
    {"slash.down.{action,end}", in_reach, "", {"middles 1 backs 0", "middle.backs 01"}},
    {"slash.up.ready", hand_under, "middles 103254 s", both_behind},
    {"slash.up.{action,end}", "middles 302154 s", hand_under},
    {"kendama", "middles 203145 s", over_all},
    {"kendama.front", "", "back.backs 10 front.backs 435 front.fronts 2"},
    {"kendama.change.*.{1,2}", "", "back.backs 10 front.fronts 4350"},
    {"japanese_Reign_Title.positive", "front.backs 312045 s", hand_over, {}, "middle"},
    {"japanese_Reign_Title.positive.squat", "", "", squatting},
    {"japanese_Reign_Title.opposite", hand_over, "front.backs 312045 s", left_ahead, "middle"},
    {"japanese_Reign_Title.opposite.*.close", "", "", both_behind},
    {"japanese_Reign_Title.opposite.squat", "", "", {"backs 0 middles 0", "", "middles 01"}},
    {"tv_Remote", "", "back.backs 10 front.fronts 435 front.backs 2"},
    {"trumpet", "front.backs 103254 s", "", {"backs 10"}},

    {"{smell_Flower,eat__Handheld.*,whistle,japanese_Reign_Title.positive.*}.close", "", "", closed},
    {"{drink,umberlla.up,umberlla.together.standard,shoe.raise,plunger.hold,plunger.up,kendama,tv_Remote}"
     "*.{close,slim,kimono} shoe.hit.ground.ready.{slim,kimono} plunger.down.{close,kimono}", "", "", closed},
    {"{action,greet.standard,air_Kiss.side,rock_Paper_Scissors,smell_Flower,torch,radish,drink,umberlla,shoe.raise,"
     "shoe.hit.ground.ready,plunger.{hold,up,down,front,back},lamp,kendama,tv_Remote}*.pocket", pocket},
};

}  // namespace

// Gives out a view and copies nothing; rows has static storage, so the span stays valid as long as
// the program runs. Its length comes from the array, so a new row needs no count changed. Whoever
// applies the rows must keep their order: for cover.eyes the cover row has to come first, so that
// the cover.eyes row can replace its left cell with on_the_head while the right one stays raised.
std::span<const Layering_Row> layering_acts() { return rows; }
