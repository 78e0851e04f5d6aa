/*
 * Lists, for each place where one can be, the states and points of the activities that places
 * share, and finds the row that a state belongs to. The rows stand in the order of Posture::Place,
 * because place() gets the place from a row's position. posture_of takes the first row that holds
 * a state, so special cases are subtracted from the broader sets. The templates all() in the
 * header read the same table the other way, from an activity to its states, and skip phases left
 * at -1.
 */
#include "character/posture.h"

namespace {

using Id = Character__State__Id;
using Phases = Posture::Phases;

// Phases can't be built from this group directly, since ready and action lie one level down, in
// S.action, and the end is a group of its own. The inner braces fill the Phases base; the wipes
// follow by position, in the order of the fields of Posture::Sneeze.
constexpr Posture::Sneeze Sneeze(const Id::Sneeze_& S, Vec2 Point) {
    const auto& wipe = S.end;
    return {{S.action.ready, S.action.action, wipe.standard},
            Point,
            wipe.up,
            wipe.down,
            wipe.middle,
            wipe.left,
            wipe.right};
}
// Seen from the side there is no wipe to the middle, left or right, so those three keep their -1.
// The point is fixed here and shared by sitting sideways and kneeling.
constexpr Posture::Sneeze Sneeze(const Id::Sneeze__Side_& S) {
    return {{S.action.ready, S.action.action, S.end.standard}, {9, 8.5f}, S.end.up, S.end.down};
}
// The fields are filled by position, so the time has to be given to reach the angle; 0.05 repeats
// the default in the header and must be changed along with it. The step forward is kept apart from
// the plain action.
constexpr Posture::Slash Lunge(const auto& S, float Angle) {
    return {{S.ready, S.action.standard, S.end}, 0.05f, Angle, S.action.forward};
}
// The third height is squat, which these postures lack. Its -1 must be written out: in an array
// that is given only two values the third becomes 0, and the default of opposite counts only where
// the whole array is left out.
constexpr Posture::Board Board(const Id::Japanese_Reign_Title_& S) {
    return {{S.positive.up, S.positive.down, -1}, {S.opposite.up, S.opposite.down, -1}};
}

// Three times the default time of Posture::Slash.
constexpr float long_Swing = 0.15f;  // of who hangs on by one hand, or is in the air

// Short names for groups of states, for the table below. ladder, wall, kneel and tub are also
// places, but those need Posture:: in front here.
constexpr auto& ladder = _id.climb.front;
constexpr auto& wall = _id.climb.side;
constexpr auto& side = _id.sit.side;
constexpr auto& front = _id.sit.front;
constexpr auto& kneel = _id.kneel;
constexpr auto& tub = _id.bathtub;
constexpr auto& title = _id.japanese_Reign_Title;
// Its action is a group with a combo inside, so the standing row picks the phases one by one, with
// -1 for the end to reach the combo.
constexpr auto& clink = _id.drink.clink;
// Here ready is split in two: front serves as the ready phase and side as aside, which in other
// postures falls back to ready.
constexpr auto& glass = front.drink.standard;

// Used twice, taken out of the wall row and given to the row after it, so that both stay in step.
// A state at the wall that is missing here falls to the wall row, with side 1 instead of -1.
constexpr States behind =
    under(wall.kiss.back, wall.air_Kiss.side.back, wall.slap.exert.back, wall.slash.back, wall.gun_Shoot.back);

}  // namespace

// clang-format off
constexpr Posture postures[] = {
    {.states = from_to(_id.action, _id._throw) - _id.slash.up - _id.air_Kiss.front,
     .slap = {_id.slap.exert._1},
     .kiss = {_id.kiss},
     .air_Kiss = {_id.air_Kiss.side, {8.5f, 8.5f}},
     .clap = {_id.clapping, {0.5f, 5}},
     .rock_Paper_Scissors = {{_id.rock_Paper_Scissors, {16.5f, 10}}},
     .eat = {_id.eat__Tile, {9, 6.5f}, {16, 6.5f}},
     .drink = {_id.drink.standard},
     .clink = {{clink.ready, clink.action.standard, -1, clink.action.combo}, {12.5f, 6.5f}, {23, 0}, {20, 6}, {20, 3}},
     .smell = _id.smell_Flower,
     .sneeze = Sneeze(_id.sneeze, {9, 8.5f}),
     .bubbles = {_id.blow_Bubble, {19.5f, 9.5f}},
     .whistle = {_id.whistle, {9.5f, 7}},
     .slash = Lunge(_id.slash.down, 135),
     .gun = _id.gun_Shoot,
     .board = {{{title.positive.up, title.positive.down, title.positive.squat},
                {title.opposite.up, title.opposite.down, title.opposite.squat}}}},
    {.states = under(_id.slash.up), .slash = Lunge(_id.slash.up, -90)},
    {.states = under(_id.air_Kiss.front), .air_Kiss = {_id.air_Kiss.front, {-0.5f, 7.5f}}},

    {.states = under(_id.squat),
     .slap = {_id.squat.slap.exert._1, {13, 8}, {{13.5f, 9.5f}, {11.5f, 8.5f}}},
     .rock_Paper_Scissors = {{_id.squat.rock_Paper_Scissors, {16.5f, 8}}},
     .sneeze = Sneeze(_id.squat.sneeze, {9, 6.5f})},

    {.states = under(_id.jump),
     .bubbles = {_id.jump.blow_Bubble, {19.5f, 9.5f}},
     .slash = {_id.jump.slash, long_Swing},
     .gun = _id.jump.gun_Shoot},
    {.states = under(_id.fly), .slash = {_id.fly.slash, long_Swing}, .gun = _id.fly.gun_Shoot},

    {.states = under(ladder),
     .slap = {ladder.slap.exert._1},
     .bubbles = {{ladder.blow_Bubble.ready, ladder.blow_Bubble.idle.action, ladder.blow_Bubble.idle.end},
                 {15.5f, 8.5f}},
     .slash = {ladder.slash, long_Swing},
     .gun = ladder.gun_Shoot},
    {.states = under(wall) - behind,
     .slap = {wall.slap.exert.front._1, {12, 10}, {{12.5f, 11.5f}, {11.5f, 10.5f}}},
     .kiss = {wall.kiss.front, {10.5f, 9.5f}, {11, 8}},
     .air_Kiss = {wall.air_Kiss.side.front, {8.5f, 8.5f}},
     .slash = {wall.slash.front, long_Swing},
     .gun = wall.gun_Shoot.front},
    {.states = behind,
     .side = -1,
     .slap = {wall.slap.exert.back._1, {-11, 10}, {{-11.5f, 11.5f}, {-11.5f, 10.5f}}},
     .kiss = {wall.kiss.back, {-9.5f, 9.5f}, {-10, 8}},
     .air_Kiss = {wall.air_Kiss.side.back, {-7.5f, 8.5f}},
     .slash = {wall.slash.back, long_Swing, -135},
     .gun = wall.gun_Shoot.back},

    {.states = under(side),
     .slap = {side.slap.exert._1},
     .clap = {side.clapping, {7.5f, 5}},
     .rock_Paper_Scissors = {{side.rock_Paper_Scissors, {18.5f, 10}}},
     .eat = {side.eat, {13, 13}, {22, 17.5f}, {4, 3}},
     .drink = {side.drink.standard},
     .clink = {side.drink.clink, {8.5f, 5.5f}, {20, -6}, {16, 0}, {16, -3}},
     .smell = side.smell_Flower,
     .sneeze = Sneeze(side.sneeze),
     .bubbles = {side.blow_Bubble, {15.5f, 8.5f}},
     .whistle = {side.whistle, {11.5f, 7}},
     .slash = {side.slash},
     .gun = side.gun_Shoot,
     .board = {{{side.japanese_Reign_Title.up, side.japanese_Reign_Title.down, -1}}}},
    {.states = under(front),
     .slap = {front.slap.exert._1},
     .kiss = {front.kiss},
     .clap = {front.clapping, {0, 4}},
     .rock_Paper_Scissors = {{front.rock_Paper_Scissors, {16.5f, 10}}},
     .drink = {{glass.ready.front, glass.action}, glass.ready.side},
     .clink = {front.drink.clink, {8.5f, 5.5f}, {20, -6}, {16, 0}, {16, -3}},
     .smell = front.smell_Flower,
     .sneeze = Sneeze(front.sneeze, {0, 5}),
     .bubbles = {front.blow_Bubble, {15.5f, 8.5f}},
     .whistle = {front.whistle, {0, 5.5f}},
     .slash = {front.slash},
     .gun = front.gun_Shoot,
     .board = Board(front.japanese_Reign_Title)},
    {.states = under(kneel),
     .slap = {kneel.slap.exert._1, {13, 9}, {{13.5f, 10.5f}, {11.5f, 9.5f}}},
     .clap = {kneel.clapping, {7.5f, 4}},
     .rock_Paper_Scissors = {{kneel.rock_Paper_Scissors, {17.5f, 9}}},
     .eat = {kneel.eat, {13, 13}, {18, 14.5f}},
     .drink = {kneel.drink.standard},
     .clink = {kneel.drink.clink, {8.5f, 4.5f}, {20, -3}, {16, 3}, {16, 0}},
     .smell = kneel.smell_Flower,
     .sneeze = Sneeze(kneel.sneeze),
     .bubbles = {kneel.blow_Bubble, {15.5f, 7.5f}},
     .whistle = {kneel.whistle, {11.5f, 6}},
     .slash = {kneel.slash},
     .gun = kneel.gun_Shoot,
     .board = Board(kneel.japanese_Reign_Title)},

    {.states = under(_id.sleep.front), .slap = {_id.sleep.front.slap.exert._1}, .kiss = {_id.sleep.front.kiss}},
    {.states = under(tub.down), .slap = {tub.down.slap.exert._1}, .kiss = {tub.down.kiss, {11.5f, 8.5f}}},
    {.states = under(tub.stand) - tub.stand.kiss.action.down,
     .slap = {tub.stand.slap.exert._1},
     .kiss = {{tub.stand.kiss.ready, tub.stand.kiss.action.stand.action, tub.stand.kiss.action.stand.end,
               tub.stand.kiss.action.stand.combo}}},
    {.states = under(tub.stand.kiss.action.down), .kiss = {tub.stand.kiss.action.down, {11.5f, 7.5f}}},
    {.states = under(_id.shower), .slap = {_id.shower.slap.exert._1}, .kiss = {_id.shower.kiss}},
};
// clang-format on
static_assert(postures[Posture::wall_Back].side == -1 && postures[Posture::shower].states(_id.shower.kiss.ready));

// The distance from the start of the table is the place, so this works only on a row of postures
// itself, not on a copy. A new place goes in at the same position in the enum and in the table.
Posture::Place Posture::place() const { return static_cast<Place>(this - postures); }

const Posture& posture_of(int S) {
    // A slash from below is no part of the first row, which subtracts slash.up, and so reaches the
    // second, stand_Up. Without the subtraction the first row would claim it.
    for (const Posture& posture : postures)
        if (posture.states(S)) return posture;
    // A state that no row holds counts as standing, so the caller gets a valid row but can't tell
    // from it whether the state was found.
    return postures[Posture::stand];
}
