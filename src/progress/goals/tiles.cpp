// The goals about tiles. No menu has the hidden twins of a tile, so only `of` names them.
#include "blocks/christmas/tree.h"
#include "blocks/food/food.h"
#include "blocks/home/bed.h"
#include "blocks/nature/element.h"
#include "blocks/nature/object.h"
#include "blocks/park/playground.h"
#include "character/dressing/handheld_term.h"
#include "core/manager.h"
#include "progress/goals/rule.h"
#include "render/sky/background_manager.h"

namespace Goals {
namespace {

using enum Act;
constexpr auto& first = _Explore._id.startup;
constexpr auto& goal = _Explore._id.tile;
constexpr auto& tile = _Tile::id;
constexpr auto& element = tile.nature.element;
constexpr auto& home = tile.home;
constexpr auto& seat = home.furniture.small;
constexpr auto& large = home.furniture.large;
constexpr auto& thing = home._object;
constexpr auto& toilet = home.toilet;
constexpr auto& food = tile.food;
constexpr auto& game = tile.shop.table_Game;
constexpr auto& workshop = tile.workshop;
constexpr auto& factory = tile.factory;
constexpr auto& stage = tile.stage;
constexpr auto& japanese = tile.japanese._object;
constexpr auto& water_Tile = Block__Nature__Element::Term__Water__Standard;

bool anything(int) { return true; }
bool night() { return mag->bg->period.Term__Night(); }
bool wiring(int I) { return in(factory.wire, I) || I == factory.trigger; }
bool switched(int I) { return _Tile.tiles[I].toggle.editor; }

bool land_Slope(int I) { return in(element.land.slope, I) && place_in(element.land.slope, I) % 4 >= 2; }  // no stair
bool full_Vine(int I) { return in(tile.nature._object.vine, I) && place_in(tile.nature._object.vine, I) % 3 == 0; }
bool door(int I) { return in(home.door, I) && I != home.door.door_Bell && !in(home.door.dark, I); }
bool window(int I) { return in(home.window, I) && switched(I); }
bool dining_Chair(int I) { return in(seat.dine.one_Tone.chair, I) || in(seat.dine.two_Tone.chair, I); }
bool front_Bed(int I) { return Bed::is(I) && Bed::of(I).view == Bed::front; }
bool chute_Slope(int I) { return in(Playground::all, I) && in(Playground::kit.slope, Playground::Piece_Of(I)); }
bool chute(int I) { return in(Playground::all, I) && in(Playground::kit.slide, Playground::Piece_Of(I)); }
bool waving_Cat(int I) { return in(japanese.maneki_Neko, I) && I != japanese.maneki_Neko.tokonyann; }
bool lit_Garland(int I) { return in(tile.christmas.fireplace_Decoration, I) && switched(I); }
bool lit_Tree(int I) { return Fir::is(I) && switched(I); }
bool meal(int I) { return in(food, I) && !in(food.plate, I); }
bool rice_Dish(int I) { return in(food.rice, Food::in_Menu(I)) && !in(food.rice.bowl, Food::in_Menu(I)); }

template <const auto& Dish>
bool dish(int I) {
    return in(Dish, Food::in_Menu(I));
}

// Something that is switched through a wire, if not by hand.
template <class Group>
constexpr Rule wired(int Goal, const Group& group) {
    return {.goal = Goal, .tiles = {group, wiring}, .act = change, .of = group};
}

// A switch, which counts only with a wire to send into.
template <class Group>
constexpr Rule sender(int Goal, const Group& group) {
    return {.goal = Goal, .tiles = {group, factory.wire, factory.bulb}, .act = send, .of = group};
}

// clang-format off
constexpr Rule rules[] = {
    {first.tree.climb, element.wood, climb},
    {.goal = first.chair.sit_, .tiles = dining_Chair, .also = {goal.home.chair.sit, goal.beach.chair.recline}},
    {.goal = first.bed.sleep_, .tiles = large.bed, .also = goal.home.bed.sleep},
    {.goal = first.closestool.action, .tiles = toilet.closestool, .act = defecate, .of = anything,
     .also = goal.home.closestool.piss},
    {first.toy.play, game.crocodile_Dentist},
    {.goal = first.doll.teddy_Bear.kiss, .tiles = thing.doll.teddy_Bear, .act = kiss,
     .held = Held_Item::Standard},
    {first.piano.melody, {stage.piano.standard, stage.piano.triangle}},

    {goal.nature.element.land.slope.slide, land_Slope, slope_Slide},
    {goal.nature.element.land.slide.dash, element.land.slide, dash_Slide},
    {goal.nature.element.water.swim, water_Tile},
    {goal.nature.element.water.plunge, water_Tile},
    {.goal = goal.nature._object.vine.climb, .tiles = full_Vine, .act = climb, .of = Block__Nature__Object::Term__Vine},
    {goal.village.fence.climb, tile.village.fence.web, climb},
    {goal.village.carrot.pull, {tile.village.carrot.small.plant, tile.village.carrot.large.plant}, pull},
    {goal.village.daikon.pull, {tile.village.daikon.small.plant, tile.village.daikon.large.plant}, pull},

    {goal.home.door_Bell, home.door.door_Bell, toggle},
    {goal.home.door, door, turn_On},
    {goal.home.window.open, window, turn_On},
    {goal.home.chair.sit, {dining_Chair, seat.sofa, seat.chair_Circle, seat.chair_Red}},
    {.goal = goal.home.chair.jump, .tiles = {dining_Chair, seat.chair_Circle, seat.chair_Red}, .act = hop,
     .of = anything},
    {goal.home.sofa.jump, seat.sofa, hop},
    {goal.home.bed.sleep, large.bed},
    {goal.home.bed.roll, front_Bed},
    {goal.home.armoire.hide.hide, large.armoire.hide, push},
    {goal.home.armoire.hide.knock, large.armoire.hide, push},
    {goal.home.armoire.hide.move, large.armoire.hide, push},
    sender(goal.home.button.toggle, thing.button_Switch),
    {goal.home.clock.open,
     {thing.clock.standard.circle_Size_1, thing.clock.standard.square_Size_1, thing.clock.old.hang}},
    {goal.home.clock.old__Upright.open, thing.clock.old.upright},
    {goal.home.calendar.open, thing.calendar.month},
    {goal.home.television.change_Channel, {thing.television, thing.tv_Remote}},
    {.goal = goal.home.tissue.get, .tiles = {thing.roll_Paper, thing.tissue_Box}, .act = take_Tissue, .of = anything},
    {goal.home.bed_Lamp.switch_, thing.bed_Lamp, toggle},
    {.goal = goal.home.bed_Lamp.turn_On__Night, .tiles = thing.bed_Lamp, .act = turn_On, .when = night},
    {goal.home.fan.turn_On, thing.fan, turn_On},
    {goal.home.air_Condition.turn_On, thing.air_Condition, turn_On},
    {goal.home.doll.teddy_Bear.kiss, thing.doll.teddy_Bear, kiss},
    {goal.home.doll.panda.kiss, thing.doll.panda, kiss},
    {goal.home.cooker.open, home.kitchen.cooker, open},
    {goal.home.microwave.open, home.kitchen.microwave_Oven, turn_On},
    {goal.home.closestool.defecate, {toilet.closestool, toilet.potty}},
    {goal.home.closestool.piss, {toilet.closestool, toilet.potty}},
    {goal.home.closestool.brush, {toilet.closestool, toilet.potty, toilet.roll_Paper}},
    {goal.home.fan_Exhaust.switch_, toilet.fan_Exhaust, toggle},
    {goal.home.bathtub.bath, toilet.bathtub},
    {goal.home.bathtub.splash_Water, toilet.bathtub},
    {goal.home.bathtub.roll, toilet.bathtub.movable.white.double_},
    {goal.home.bathtub.splash_Water__Others, toilet.bathtub.movable.white.double_},
    {goal.home.shower.bath, toilet.shower},
    {goal.home.washer.turn_On, toilet.washer, turn_On},
    {goal.home.potty.action, toilet.potty, defecate},
    {goal.home.potty.jump, toilet.potty, hop},
    {goal.home.coat_Hanger.build, home.garden.coat_Hanger},

    wired(goal.park.lamp.toggle, tile.park.lamp),
    {goal.park.playground.slope.slide, chute_Slope, slope_Slide},
    {goal.park.playground.slide.dash, chute, dash_Slide},
    {goal.park.swing.action, tile.park.swing},
    {goal.park.pinwheel.toggle, tile.park.pinwheel, toggle},
    {goal.street.traffic_Lights.toggle, tile.street.traffic_Lights, change},
    wired(goal.street.street_Light.toggle, tile.street.street_Light.light),
    {goal.street.tobidashikun.toggle, {tile.street.japanese, tile.street.hide.japanese}, toggle},

    wired(goal.school.fan_Ceiling.toggle, tile.school.fan_Ceiling),
    {goal.school.compass.open, tile.school.compass},
    {goal.school.inertia_Ball.toggle, tile.school.inertia_Ball, toggle},
    {goal.school.eye_Test_Paper.open, tile.school.eye_Test_Paper},

    {.goal = goal.food.common.eat, .tiles = meal, .also = _Explore._id.handheld.eat},
    {goal.food.rice.bowl.eat, dish<food.rice.bowl>, eat},
    {goal.food.rice.dish.eat, rice_Dish, eat},
    {goal.food.turkey.eat, dish<food.turkey>, eat},
    {goal.food.fast_Food.eat, dish<food.fast_Food>, eat},
    {goal.food.red_Bean_Bun.eat, dish<food.red_Bean_Bun>, eat},
    {goal.food.bread.eat, dish<food.bread>, eat},
    {goal.food.cake_Birthday.eat, dish<food.cake>, eat},
    {goal.food.watermelon.eat, dish<food.watermelon>, eat},
    {goal.food.onigiri.eat, dish<food.japanese.onigiri>, eat},
    {goal.food.hanami_Dango.eat, dish<food.japanese.dango_Pink_White_Green>, eat},
    {goal.food.sushi.eat, dish<food.japanese.sushi>, eat},

    {goal.shop.toy.rocking_Horse.action, tile.shop.toy.rocking_Horse},
    {goal.shop.toy.gacha__Machine.action, tile.shop.toy.gacha.machine, push},
    {goal.shop.table_Game.crocodile_Dentist.play, game.crocodile_Dentist},
    {goal.shop.table_Game.pop_Up_Pirate.play, game.pop_Up_Pirate},
    {goal.shop.table_Game.penguin_Trap.play, game.penguin_Trap},
    {goal.shop.table_Game.connect_Four.play, game.connect_Four},
    {goal.shop.table_Game.useless_Box.play, game.useless_Box},
    {goal.shop.table_Game.animal_Coin_Box.play, game.animal_Coin_Box},

    {goal.office.chair.change_Direction, tile.office.chair},
    {goal.office.calculator.use, tile.office.calculator},
    wired(goal.office.light_Tube.toggle, tile.office.light_Tube),
    {.goal = goal.workshop.ladder.climb, .tiles = {workshop.ladder.standard.front, workshop.ladder.rope.front},
     .act = climb, .of = {workshop.ladder, workshop.hide.ladder}},
    {.goal = goal.workshop.rope.climb, .tiles = workshop.rope.front, .act = climb,
     .of = {workshop.rope, workshop.hide.rope}},
    {goal.workshop.hogshead__Red.explode, workshop.hogshead.red, explode},
    {goal.workshop.gasoline_Drum.explode, workshop.gasoline_Drum, explode},

    sender(goal.factory.trigger.toggle, factory.trigger),
    {.goal = goal.factory.bulb.toggle, .tiles = {factory.bulb, wiring}, .act = change,
     .of = {factory.bulb, factory.hide.bulb}},
    {.goal = goal.factory.tnt_Explosive.explode, .tiles = {factory.tnt, factory.wire}, .act = explode,
     .of = factory.tnt.explosive},
    sender(goal.factory.button__Standard.toggle, factory.button.standard),
    sender(goal.factory.switch_.toggle, factory._switch.pull),
    sender(goal.factory.button__Switch.toggle, factory._switch.button),
    {goal.factory.gear.toggle, factory.gear.small, change},
    wired(goal.factory.conveyor.toggle, factory.conveyor),
    {goal.factory.wheel.toggle, factory.wheel, change},

    {goal.stage.piano.play, {stage.piano.standard, stage.piano.triangle}},
    {goal.stage.piano.melody, {stage.piano.standard, stage.piano.triangle}},
    {goal.stage.vibraphone.play, stage.vibraphone},
    {goal.stage.vibraphone.melody, stage.vibraphone},
    {goal.stage.piano_Glass.play, stage.piano_Glass},
    {goal.stage.piano_Glass.melody, stage.piano_Glass},
    {goal.stage.drum_Kit.play, stage.drum_Kit},
    {goal.beach.chair.recline, tile.beach.chair},

    {goal.easter.egg.play, tile.easter.egg},
    {goal.halloween.pumpkin_Lantern.switch_, {tile.halloween.pumpkin_Lantern, tile.halloween.hide.pumpkin_Lantern},
     toggle},
    {goal.christmas.christmas_Tree.light.toggle, lit_Tree, toggle},
    {.goal = goal.christmas.fireplace_Decoration.light.toggle, .tiles = {lit_Garland, wiring}, .act = change,
     .of = lit_Garland},
    {goal.christmas.nutcracker_Doll.toggle, tile.christmas.nutcracker_Doll, toggle},
    wired(goal.japanese.frame.stone_Light.toggle, tile.japanese.frame.jinja.stone_Light),
    {goal.japanese._object.maneki_Neko.toggle, waving_Cat, toggle},
    {goal.japanese._object.cushion_Kneel.kneel, japanese.cushion_Kneel.single},
    {goal.japanese._object.cushion_Kneel.kowtow, japanese.cushion_Kneel.single},
    {goal.japanese._object.temple_Block.play, {japanese.cushion_Kneel.single, japanese.temple_Block}},
    {goal.japanese._object.taiko.play, japanese.taiko},
    {goal.japanese._object.lantern__Standard.toggle, japanese.lantern.standard, change},
    {goal.fantasy.treasure_Box.toggle, tile.fantasy.treasure_Box, toggle},
    {goal.digital.disc.toggle, tile.digital.disc, toggle},
    {goal.digital.flappy_Disk__35.toggle, tile.digital.flappy_Disk.inch_35, toggle},
    {goal.text.string_.build, tile.text.string_},
};
// clang-format on

}  // namespace

const std::span<const Rule> tile_Rules = rules;

}  // namespace Goals
