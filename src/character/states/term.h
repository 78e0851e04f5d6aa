#pragma once
#include "character/states/term_air.h"
#include "character/states/term_climb.h"
#include "character/states/term_ground.h"
#include "character/states/term_hand.h"
#include "character/states/term_handheld.h"
#include "character/states/term_ride.h"
#include "character/states/term_tile.h"

// The questions about what a character is doing, one set each:
//
//     if (term.standard.ground.dynamic.Dash(S)) ...
//     if (term.special.tile.sit.side.Slap__Bear(S)) ...
//     if (term.Standard__Air(S)) ...                          // a whole branch of the id tree
//
// The path is the name of the struct, each part with a small first letter (only ground._static has an underscore more):
// what Character__State__Term__Special__Tile__Kneel holds is asked of term.special.tile.kneel.
// A question about one id or group is named after its place in ids.h: Move__Up of climb.side asks for
// _id.climb.side.move.up. In a list an id needs no set: under(go.Dash, _id.brake).
// Several sets leave a state out on purpose: never replace one by a range that is nearly the same.
struct Character__State__Term__Standard__Action {
    Character__State__Term__Standard__Action__Hand hand;
    Character__State__Term__Standard__Action__Handheld handheld;
};

struct Character__State__Term__Standard {
    Character__State__Term__Standard__Ground ground;
    Character__State__Term__Standard__Interact interact;
    Character__State__Term__Standard__Air air;
    Character__State__Term__Standard__Swim swim;
    Character__State__Term__Standard__Action action;

    // Not the dash-slide, nor a throw charged while looking up.
    States Carry__Objects = under(_id.idle.carry, _id.stun.carry, _id.pick.objects.up, _id.look_Up.carry, _id.run.carry,
                                  _id.run.throw_Charge, _id.dash.carry, _id.brake.carry, air.Jump__Carry__Objects,
                                  _id.fly.carry, _id.fly.throw_Charge, _id.action.carry, _id._throw.charge);
    States Give__Action__Common = under(_id.squat.kneel_Give.action, _id.give.action);
};

struct Character__State__Term__Special__Handheld {
    States Tv_Remote = under(_id.tv_Remote);
    States Tv_Remote__Stay = under(_id.tv_Remote._1, _id.tv_Remote._2);
};

struct Character__State__Term__Special {
    Character__State__Term__Special__Tile tile;
    Character__State__Term__Special__Handheld handheld;
    Character__State__Term__Special__Objects objects;
};

struct Character__State__Term__Common {
    const Character__State__Term__Standard& standard;
    const Character__State__Term__Special& special;

    States Term__Set__Root__Reset = from_to(_id.idle, _id.trumpet) - _id.dash_Slide - from_to(_id.pig, _id.car);
    States Carry = under(_id.idle.carry, _id.stun.carry, _id.look_Up.carry, _id.run.carry, _id.dash.carry,
                         _id.dash_Slide.carry, _id.brake.carry, _id.action.carry, _id._throw.charge);
    States Ground__Carry = under(_id.idle.carry, _id.look_Up.carry, _id.run.carry, _id.brake.carry, _id.action.carry);
    // A jump that is cut short when the key is let go. A deer always leaps its full height.
    States Jump =
        under(standard.air.Jump, special.objects.animal.Jump - _id.deer.jump, special.objects.vehicle.bicycle.Jump,
              special.objects.vehicle.motorcycle.Jump, special.objects.vehicle.car.Jump);
    States Smell_Flower =
        under(_id.smell_Flower, _id.sit.side.smell_Flower, _id.sit.front.smell_Flower, _id.kneel.smell_Flower);
    States Slap__Bear =
        under(_id.squat.slap.bear, _id.climb.front.slap.bear, _id.climb.side.slap.bear, _id.slap.bear,
              _id.sit.side.slap.bear, _id.sit.front.slap.bear, _id.kneel.slap.bear, _id.sleep.front.slap.bear,
              _id.bathtub.down.slap.bear, _id.bathtub.stand.slap.bear, special.tile.bath.shower.Slap__Bear);

    // Stands still, and falls when the ground goes.
    States Ground__Standard__Static =
        under(_id.idle.standard, _id.squat, _id.look_Up.standard, _id.down, standard.ground.dynamic.Brake__Common,
              _id.climb.side.summit, _id.press_Down.end, standard.action.hand.Action, _id.eat__Tile, _id.greet,
              _id.hand_In_Hand.greet, standard.action.hand.hand_In_Hand.Ground, standard.action.hand.hand_In_Hand.Stair,
              from_to(_id.kiss, _id.fart), _id.give, _id.smell_Flower, standard.action.handheld.Radish__Feed__Idle,
              from_to(_id.eat__Handheld, _id.japanese_Reign_Title), _id.tv_Remote, _id.trumpet);
};

struct Character__State__Term {
    Character__State__Term__Standard standard;
    Character__State__Term__Special special;
    Character__State__Term__Common common{standard, special};

    // The branches of the id tree.
    States Standard = from_to(_id.idle, _id._throw);
    States Standard__Ground = from_to(_id.idle, _id.slide);
    States Standard__Ground__Static = from_to(_id.idle, _id.down);
    States Standard__Ground__Static__Squat = under(_id.squat);
    States Standard__Ground__Dynamic = from_to(_id.run, _id.slide);
    States Standard__Interact__Climb = under(_id.climb);
    States Standard__Air = from_to(_id.jump, _id.broom_Fly);
    States Standard__Swim = from_to(_id.plunge, _id.tread_Water);
    States Standard__Action__Hand = from_to(_id.action, _id.fart);
    States Special = from_to(_id.sit, _id.trumpet);
    States Special__Tile = from_to(_id.sit, _id.taiko);
    States Special__Objects = from_to(_id.pig, _id.car);

    States Invisible =
        under(special.tile.other.Armoire__Invisible, special.tile.other.Tent__Hide, special.tile.other.Coffin__Close);
};

extern const Character__State__Term term;

// Short names for the branches that are asked most: `using namespace asked;`, then go.Dash(S).
namespace asked {
inline constexpr auto& stand = term.standard.ground._static;
inline constexpr auto& go = term.standard.ground.dynamic;
inline constexpr auto& climb = term.standard.interact.climb;
inline constexpr auto& fly = term.standard.air;
inline constexpr auto& act = term.standard.action.hand;
inline constexpr auto& chain = act.hand_In_Hand;
inline constexpr auto& held = term.standard.action.handheld;
inline constexpr auto& seat = term.special.tile;  // in or on a tile
inline constexpr auto& ride = term.special.objects.animal;
inline constexpr auto& drive = term.special.objects.vehicle;
}  // namespace asked
