// The goals in their groups, each from easy to hard, and the pictures beside them. What reaches a goal stands in
// src/progress/goals/, its text in content/texts/.
#include "progress/goals/goals.h"

#include <utility>

#include "character/dressing/body_ids.h"
#include "character/dressing/catalogue.h"
#include "character/dressing/color_ids.h"
#include "character/dressing/face_ids.h"
#include "character/dressing/handheld_ids.h"
#include "character/dressing/hat_ids.h"
#include "content/tables/sheet.h"
#include "world/tiles/ids.h"

namespace {

using Goals::Picture;

// A bare id is a tile's.
struct Shown : Picture {
    // Left implicit on purpose of the tables below: an int in a list of pictures turns into a
    // tile's picture by itself, so {tile.nature._object.flower.single.yellow, flower} can mix a
    // plain id with a ready Shown. The default `tile` is the kind that Picture declares, not the
    // tree of ids that gets the same name further down. It must stay constexpr, since the named
    // pictures below are built at compile time.
    constexpr Shown(int id, Kind kind = tile, int type = 0) : Picture{kind, id, type} {}
};
// One goal with the pictures beside it. Rows are kept in the order in which they are written, and
// that order carries meaning: the first row of a group is the one that gets the mark "#", so
// moving a row to the front changes where the group begins.
struct Row {
    // An id out of _Explore. It also serves as the index into `written` in main, so it must lie
    // from 0 to _Explore.number - 1.
    int goal;
    // From none to four, in the order of their cells. main lays out room for four and only fills
    // up what is lacking, so a fifth would make the row wider than the sheet was set up for. The
    // same picture may stand twice, as with {bed, bed}.
    std::vector<Shown> pictures;
};
using Group = std::vector<Row>;

// The numbers that tell one sort of clothing from another. They fill the third cell of a picture,
// which stays 0 for tiles and signs.
constexpr auto& type = _Dressing::_type;
// Hats, clothes, handhelds and tiles each have ids of their own, and all of them are plain ints.
// The compiler can't tell them apart, so a hat's id left bare would quietly show whichever tile
// has that number. Wrapping it in hat(), body() or held() adds the kind `worn` and the type that
// says which list the id belongs to. The two colour and face pictures near the end of the table
// spell out the same three values by hand.
constexpr Shown held(int I) { return {I, Picture::worn, type.handheld}; }
constexpr Shown hat(int I) { return {I, Picture::worn, type.hat}; }
constexpr Shown body(int I) { return {I, Picture::worn, type.body}; }
// Signs are pictures that stand for no tile or item. Here the enumerator comes first, in the place
// of the id, and `sign` is the kind, so `night` is written as the cells sign, night, 0. In the
// rows, `world` and `beside` are used as a pair, after the thing that the goal is about.
constexpr Shown night{Picture::night, Picture::sign}, rain{Picture::rain, Picture::sign},
    world{Picture::world, Picture::sign}, beside{Picture::beside, Picture::sign}, tree{Picture::tree, Picture::sign};

// The five names from here to `wear` lead to goals, those from `tile` on to things that can be
// shown. Many branches look alike on both sides, such as use.village.tent and tile.village.tent,
// and both end in ints. A row takes its first value from the goals and its pictures from the
// things; with the two swapped it would still compile.
constexpr auto& first = _Explore._id.startup;
constexpr auto& use = _Explore._id.tile;
// A shortcut into `use`, for the goals with animals. `pet.rabbit` is a set of goals, while
// `animal.rabbit` below holds the tiles that picture them.
constexpr auto& pet = use.nature.animal;
// Goals for what is in the hand. The matching pictures come from `item`, by way of held().
constexpr auto& hold = _Explore._id.handheld;
constexpr auto& wear = _Explore._id.dressing;

// From here on `tile` means this tree. Within Shown the name still finds the kind of picture,
// because a class looks among its own and inherited members first.
constexpr auto& tile = _Tile::id;
// The rows take the slope as left, right but the arc as bottom.right, bottom.left. The cells keep
// that order, so evening it out would swap the pictures. `chute` is used in the same two ways.
constexpr auto& grass_Slope = tile.nature.element.land.slope.grass.light.slope;
constexpr auto& grass_Arc = tile.nature.element.land.slide.grass.light._1.inside;
constexpr auto& chute = tile.park.playground.orange_B;
constexpr auto& animal = tile.nature.animal;
constexpr auto& home = tile.home;
constexpr auto& thing = home._object;
constexpr auto& dine = home.furniture.small.dine;
constexpr auto& laundry = home.garden.coat_Hanger;
constexpr auto& food = tile.food;
constexpr auto& game = tile.shop.table_Game;
constexpr auto& factory = tile.factory;
// Stops short of the numbered step, because two goals use different ones: `_4` with the lights and
// `_3` with the white ribbon.
constexpr auto& fir = tile.christmas.christmas_Tree.s.green_B;
constexpr auto& japanese = tile.japanese._object;
// These ids need held() around them. The named pictures below, such as `flower` and `umbrella`,
// have it already and must not be wrapped again; held() takes an int, so that would not compile.
constexpr auto& item = handheld_id;
constexpr auto& hats = _Dressing::_id::hat;
// Animal hats come in two branches, this one and `head` on the next line. Where a goal shows both,
// the one from `cap` stands first. Some rows, such as those for the dog and the duck, draw on
// `head` alone.
constexpr auto& cap = hats.animal.hat;
constexpr auto& head = hats.animal.head;
// For body(), like the two below. Rows that show clothes from both `male` and `female` put the
// male ones first, and the rows of wear.group mostly pair a hat with clothes from `common`.
constexpr auto& common = _Dressing::_id::body.common;
constexpr auto& male = _Dressing::_id::body.male;
constexpr auto& female = _Dressing::_id::body.female;

// clang-format off
constexpr Shown
    water = tile.nature.element.water.blue_A.standard, rabbit = animal.rabbit.one_Tone.white.standard,
    tent = tile.village.tent.small.brown_B,
    chair = dine.one_Tone.chair.backrest.standard.foot_4.brown_B._3.right,
    front_Chair = dine.two_Tone.chair.backrest.standard_Foot_3.white.black.front,
    sofa = home.furniture.small.sofa.leather.one_Tone.edge.straight.red,
    bed = home.furniture.large.bed.brown_B_2.pink_A.front, armoire = home.furniture.large.armoire.hide.brown_B._3,
    lamp = thing.bed_Lamp.yellow.brown_B, teddy = thing.doll.teddy_Bear.brown_B,
    toilet = home.toilet.closestool.white.front, potty = home.toilet.potty.standard.pink_B,
    tub = home.toilet.bathtub.movable.white.single.hose.front,
    trigger = factory.trigger, wire = factory.wire.red, bulb = factory.bulb.yellow.bottom,
    piano = tile.stage.piano.triangle.black.front, cushion = japanese.cushion_Kneel.single.red,
    hand = held(item.empty.standard), flower = held(item.flower.single.yellow), rose = held(item.rose.red),
    tissue = held(item.tissue.white), can = held(item.watering_Can.red), shoe = held(item.shoe.flip_Flop.bluA),
    shut_Umbrella = held(item.umberlla.close.red), umbrella = held(item.umberlla.open.red),
    broom = held(item.broom.soft.brown_B.brown_B), gift = held(item.gift_Box.white.red);

// Three rows for one animal, which all show the same tile. The ride comes first and so opens the
// group when main marks its front row. The inner braces around `steed` make a list of one picture:
// a Shown can be made from an int, so the list is preferred to a vector of that many elements.
// Writing the vector with round brackets would turn the id into a size. `goal` must offer ride,
// run and ride__Jump.
Group mount(const Explore_Ids::Mount& goal, int steed) {
    return {{goal.ride, {steed}}, {goal.run, {steed}}, {goal.ride__Jump, {steed}}};
}
// A template, so that the goals of the motorcycle and of the car both fit, whatever their types;
// all it asks for is ride, horn and turbo. The bicycle has a bell in place of these last two and
// is written out in the table instead. As in mount, the bare id becomes a tile's picture and the
// ride opens the group.
Group motor(const auto& goal, int vehicle) {
    return {{goal.ride, {vehicle}}, {goal.horn, {vehicle}}, {goal.turbo, {vehicle}}};
}

// Written ahead of all groups and without a group mark of their own. They have separate ids under
// `startup`, even where a later goal looks the same: first.bicycle.ride and
// use.vehicle.bicycle.ride are two goals that share a picture. A goal listed here must not be
// repeated in a group, as main counts both lists together. The pictures can be shared freely,
// being constants that are ready before these vectors are built.
const Group first_Ten = {
    {first.tree.climb, {tree}},
    {first.flower.smell, {tile.nature._object.flower.single.yellow, flower}},
    {first.animal.throw_, {animal.hen.white, animal.duck.mallard, rabbit}},
    {first.chair.sit_, {chair}},
    {first.bed.sleep_, {bed}},
    {first.closestool.action, {toilet}},
    {first.toy.play, {game.crocodile_Dentist}},
    {first.doll.teddy_Bear.kiss, {hand, teddy}},
    {first.bicycle.ride, {tile.vehicle.bicycle.red}},
    {first.piano.melody, {piano}},
};

// One that needs another player stands last, or it would hold up who plays alone.
const Group groups[] = {
    {{use.nature.element.land.slope.slide, {grass_Slope.left, grass_Slope.right}},
     {use.nature.element.land.slide.dash,
      {grass_Arc.bottom.right, grass_Arc.bottom.left}}},
    {{use.nature.element.water.plunge, {water}}, {use.nature.element.water.swim, {water}}},
    {{use.workshop.ladder.climb, {tile.workshop.ladder.standard.front.a.brown_B}},
     {use.nature._object.vine.climb, {tile.nature._object.vine.brown_B_2__Green_A_3.full}},
     {use.workshop.rope.climb, {tile.workshop.rope.front}},
     {use.village.fence.climb, {tile.village.fence.web.brown_B.light}}},
    {{pet.hen.pick__Up, {animal.hen.white}}, {pet.chickren.pick__Up, {animal.chickren}},
     {pet.duck.pick__Up, {animal.duck.mallard}}, {pet.duckling.pick__Up, {animal.duckling}},
     {pet.sparrow.throw__Up, {animal.sparrow.brown}}},
    {{pet.rabbit.pick__Up, {rabbit}},
     {use.village.carrot.pull, {tile.village.carrot.large.plant}},
     {use.village.daikon.pull, {tile.village.daikon.large.plant}},
     {pet.rabbit.feed, {held(item.carrot.large), rabbit}}},
    {{pet.crab.pick__Up, {animal.crab.orange_A}}, {pet.fish.pick__Up, {animal.fish.middle.red}},
     {pet.turtle.throw__Bounce, {animal.turtle.green_A.brown_B__Brown_B}}},
    mount(pet.pig, animal.pig.skin.hoof.pink.male),
    mount(pet.sheep, animal.sheep.white.white),
    mount(pet.horse, animal.horse.brown_B_2__Brown_A_5__White__Brown_B_2__White__White),
    mount(pet.cow, animal.cow.dairy._white.black.male),
    mount(pet.deer, animal.deer.antler_S.antler),
    mount(pet.alpaca, animal.alpaca.white),
    {{use.village.tent.in_, {tent}}, {use.village.tent.hide_Side, {tent}}, {use.village.tent.head, {tent}}},

    {{use.home.door, {home.door.standard.a.brown_B_Light}}, {use.home.door_Bell, {home.door.door_Bell}},
     {use.home.window.open, {home.window._window.vertical_Handle}}},
    {{use.home.chair.sit, {chair, front_Chair}},
     {use.home.chair.jump, {front_Chair, front_Chair}},
     {use.home.sofa.jump, {sofa, sofa}},
     {use.office.chair.change_Direction, {tile.office.chair.blue_B.front}}},
    {{use.home.bed.sleep, {bed}}, {use.home.bed_Lamp.switch_, {lamp}}, {use.home.bed.roll, {bed, bed}},
     {use.home.bed_Lamp.turn_On__Night, {lamp, night}}},
    {{use.home.armoire.hide.hide, {armoire}}, {use.home.armoire.hide.knock, {armoire}},
     {use.home.armoire.hide.move, {armoire, armoire}}},
    {{use.home.clock.open, {thing.clock.standard.circle_Size_1.white.red}},
     {use.home.calendar.open, {thing.calendar.month.pink}},
     {use.home.clock.old__Upright.open, {thing.clock.old.upright.brown_B_Dark}},
     {use.home.television.change_Channel, {held(item.tv_Remote), thing.television.standard}}},
    {{use.home.fan.turn_On, {thing.fan.stand_Dynamic_Small.blue_A}},
     {use.home.air_Condition.turn_On, {thing.air_Condition.single}},
     {use.home.fan_Exhaust.switch_, {home.toilet.fan_Exhaust.white}}},
    {{use.home.doll.teddy_Bear.kiss, {hand, teddy}}, {use.home.doll.panda.kiss, {hand, thing.doll.panda}}},
    {{use.home.cooker.open, {home.kitchen.cooker.kettle}},
     {use.home.microwave.open, {home.kitchen.microwave_Oven.white}},
     {use.home.washer.turn_On, {home.toilet.washer.white}},
     {use.home.coat_Hanger.build,
      {laundry.pole.furcal.brown_B, laundry.line.grey, laundry.hanger.brown_B.shirt.white}}},
    {{use.home.closestool.piss, {toilet}}, {use.home.closestool.defecate, {toilet}},
     {use.home.closestool.brush, {toilet, home.toilet.roll_Paper.right}},
     {hold.plunger.closestool, {held(item.plunger._brnB.red), toilet}}},
    {{use.home.potty.action, {potty}}, {use.home.potty.jump, {potty, potty}}},
    {{use.home.bathtub.bath, {tub}}, {use.home.shower.bath, {home.toilet.shower.white.front}},
     {use.home.bathtub.splash_Water, {tub}}, {use.home.bathtub.roll, {tub, tub}},
     {use.home.bathtub.splash_Water__Others, {tub, world, beside}}},

    {{use.park.swing.action, {tile.park.swing.pink}}, {use.park.pinwheel.toggle, {tile.park.pinwheel.color}},
     {use.park.playground.slope.slide, {chute.slope.left, chute.slope.right}},
     {use.park.playground.slide.dash,
      {chute.slide._1.inside.bottom.right, chute.slide._1.inside.bottom.left}}},
    {{use.street.tobidashikun.toggle, {tile.street.japanese.tobidashikun._2_Right}},
     {use.street.traffic_Lights.toggle, {tile.street.traffic_Lights}},
     {use.park.lamp.toggle, {trigger, wire, tile.park.lamp.black.white}},
     {use.street.street_Light.toggle, {trigger, wire, tile.street.street_Light.light.yellow.black}}},
    {{use.vehicle.bicycle.ride, {tile.vehicle.bicycle.red}}, {use.vehicle.bicycle.bell, {tile.vehicle.bicycle.red}}},
    motor(use.vehicle.motorcycle, tile.vehicle.motorcycle.red),
    motor(use.vehicle.car, tile.vehicle.car.red),

    {{use.school.inertia_Ball.toggle, {tile.school.inertia_Ball.brown_B_Light}},
     {use.school.compass.open, {tile.school.compass.white}},
     {use.school.eye_Test_Paper.open, {tile.school.eye_Test_Paper}},
     {use.office.calculator.use, {tile.office.calculator.black}}},
    {{use.food.common.eat, {food.bread, food.turkey, food.watermelon}}, {use.food.bread.eat, {food.bread}},
     {use.food.watermelon.eat, {food.watermelon}}, {use.food.fast_Food.eat, {food.fast_Food}},
     {use.food.turkey.eat, {food.turkey}}, {use.food.cake_Birthday.eat, {food.cake.birthday.pink}}},
    {{use.food.rice.bowl.eat, {food.rice.bowl.pnk}}, {use.food.rice.dish.eat, {food.rice.curry_Omelet}},
     {use.food.red_Bean_Bun.eat, {food.red_Bean_Bun}}, {use.food.onigiri.eat, {food.japanese.onigiri}},
     {use.food.hanami_Dango.eat, {food.japanese.dango_Pink_White_Green}},
     {use.food.sushi.eat, {food.japanese.sushi.flower}}},
    {{use.shop.toy.rocking_Horse.action, {tile.shop.toy.rocking_Horse.right.brnB._0}},
     {use.shop.toy.gacha__Machine.action, {tile.shop.toy.gacha.machine.red}},
     {use.shop.toy.basketball.throw_, {tile.shop.toy.basketball}}},
    {{use.shop.table_Game.crocodile_Dentist.play, {game.crocodile_Dentist}},
     {use.shop.table_Game.pop_Up_Pirate.play, {game.pop_Up_Pirate.skeleton}},
     {use.shop.table_Game.penguin_Trap.play, {game.penguin_Trap}}},
    {{use.shop.table_Game.useless_Box.play, {game.useless_Box}},
     {use.shop.table_Game.animal_Coin_Box.play, {game.animal_Coin_Box.cat}},
     {use.shop.table_Game.connect_Four.play, {game.connect_Four.blue}}},
    {{use.workshop.hogshead__Red.explode, {tile.workshop.hogshead.red}},
     {use.workshop.gasoline_Drum.explode, {tile.workshop.gasoline_Drum.red}},
     {use.factory.tnt_Explosive.explode, {factory.tnt.trigger, wire, factory.tnt.explosive.white}}},
    {{use.factory.trigger.toggle, {trigger, wire, bulb}},
     {use.factory.bulb.toggle, {trigger, wire, bulb}},
     {use.home.button.toggle, {thing.button_Switch, wire, bulb}},
     {use.factory.switch_.toggle, {factory._switch.pull.white.red, wire, bulb}},
     {use.factory.button__Switch.toggle, {factory._switch.button.white_Red, wire, bulb}},
     {use.factory.button__Standard.toggle, {factory.button.standard.white.on, wire, bulb}}},
    {{use.factory.gear.toggle, {factory.gear.small.grey.dark}}, {use.factory.wheel.toggle, {factory.wheel.small}},
     {use.factory.conveyor.toggle, {trigger, wire, factory.conveyor.a.right}},
     {use.office.light_Tube.toggle, {trigger, wire, tile.office.light_Tube.yellow}},
     {use.school.fan_Ceiling.toggle, {trigger, wire, tile.school.fan_Ceiling}}},
    {{use.stage.piano.play, {piano}}, {use.stage.drum_Kit.play, {tile.stage.drum_Kit.color}},
     {use.stage.piano.melody, {piano}}},
    {{use.stage.vibraphone.play, {tile.stage.vibraphone.brown_B}},
     {use.stage.piano_Glass.play, {tile.stage.piano_Glass.water}},
     {use.stage.vibraphone.melody, {tile.stage.vibraphone.brown_B}},
     {use.stage.piano_Glass.melody, {tile.stage.piano_Glass.water}}},
    {{use.beach.chair.recline, {tile.beach.chair.brown._0.stripe.white.red.front}},
     {use.beach.ball.throw_, {tile.beach.ball}}},

    {{use.halloween.pumpkin_Lantern.switch_, {tile.halloween.pumpkin_Lantern.large.right}},
     {use.easter.egg.play, {tile.easter.egg.combine.pink}},
     {hold.eat.hot_Cross_Bun, {held(item.hot_Cross_Bun)}}},
    {{use.christmas.nutcracker_Doll.toggle, {tile.christmas.nutcracker_Doll.big_Black_Hat.red.red}},
     {use.christmas.christmas_Tree.light.toggle, {fir._4.ribbon.light.ball_Red__Dot_Yew}},
     {hold.eat.gingerbread_Man, {held(item.gingerbread_Man)}},
     {hold.gift_Box.pick__Down__Christmas_Tree, {gift, fir._3.ribbon.white.ball_Red__Dot_Yew}},
     {use.christmas.fireplace_Decoration.light.toggle,
      {trigger, wire, tile.christmas.fireplace_Decoration.grnB3.red._flower.light.yew}},
     {hold.gift_Box.give, {gift, world, beside}}},
    {{use.japanese._object.maneki_Neko.toggle, {japanese.maneki_Neko.white}},
     {use.japanese._object.lantern__Standard.toggle, {japanese.lantern.standard.red__White}},
     {hold.kendama.play, {held(item.kendama.brn0.red)}},
     {use.japanese.frame.stone_Light.toggle, {trigger, wire, tile.japanese.frame.jinja.stone_Light.grey.orange}}},
    {{use.japanese._object.cushion_Kneel.kneel, {cushion}}, {use.japanese._object.cushion_Kneel.kowtow, {cushion}},
     {use.japanese._object.taiko.play, {japanese.taiko.soul.red_White_Red}},
     {use.japanese._object.temple_Block.play, {cushion, japanese.temple_Block.brown_B.right}}},
    {{use.fantasy.treasure_Box.toggle, {tile.fantasy.treasure_Box.silver.red}},
     {use.digital.disc.toggle, {tile.digital.disc.white}},
     {use.digital.flappy_Disk__35.toggle, {tile.digital.flappy_Disk.inch_35.red}},
     {use.text.string_.build, {tile.text.string_.common.standard.standard.black.size_3}}},

    {{hold.empty.clapping, {held(item.empty.clapping)}},
     {hold.whistle.blow, {held(item.whistle.red)}},
     {hold.empty.hand_In_Hand, {held(item.empty.hand_In_Hand), world, beside}}},
    {{hold.empty.fart.action, {held(item.empty.fart)}},
     {hold.bottle_Bubble.blow, {held(item.bottle_Bubble._color)}},
     {hold.bottle_Bubble.hit, {held(item.bottle_Bubble._color)}},
     {hold.empty.fart.others, {held(item.empty.fart), world, beside}}},
    {{hold.flower.smell, {flower}}, {hold.flower.rose__Smell, {rose}}, {hold.flower.give, {rose, world, beside}}},
    {{hold.flower.insert.pot, {flower, home.garden.potting.orange_A}},
     {hold.flower.insert.cup, {flower, tile.drink.cup.mug.white.right}},
     {hold.flower.insert.feces, {flower, tile.nature._object.feces.brown_B}},
     {hold.flower.squat__Give, {rose, world, beside}}},
    {{hold.drink.action, {held(item.cup.mug.white), held(item.cup.glass_Juice.red)}},
     {hold.drink.juice, {held(item.cup.glass_Juice.red)}},
     {hold.drink.hot, {held(item.cup.mug.white), tile.drink.cup.eastern.hot}}},
    {{use.home.tissue.get, {hand, thing.tissue_Box.pink_A}}, {hold.tissue.sneeze, {tissue}},
     {hold.tissue.bin, {tissue, tile.park.bin.brown_B}}},
    {{hold.umberlla.open, {shut_Umbrella}}, {hold.umberlla.float_, {umbrella}},
     {hold.umberlla.pick__Down__Stand, {shut_Umbrella, home.entrance.umberlla.rack.frame.black}},
     {hold.umberlla.rain, {shut_Umbrella, rain}}, {hold.umberlla.rain__Together, {umbrella, world, beside}}},
    {{hold.broom.sweep, {broom}}, {hold.broom.fly, {broom}},
     {hold.shoe.hit.spider, {shoe, animal.spider.body_Blk__Eye_Red}},
     {hold.shoe.hit.cockroach, {shoe, animal.cockroach.brnB}}},
    {{hold.watering_Can.plants, {can, tile.nature._object.flower.step_2.yellow}},
     {hold.watering_Can.fire, {can, tile.nature.element.fire.yellow.large}},
     {hold.watering_Can.potting, {can, home.garden.hide.potting.orange_A.flower.step_2.yellow}}},
    {{hold.trumpet.blow, {held(item.trumpet.golden)}},
     {hold.trumpet.pick__Down__Stand, {held(item.trumpet.golden), tile.stage.trumpet.stand.ball_Yellow}}},

    {{wear.color_.hair, {{_Dressing::_id::_color.hair.yellow._3, Picture::worn, type._color.hair}}},
     {wear.face.glasses, {{_Dressing::_id::face.eyes.glasses.eyes_Cover.flat_Upper_Black, Picture::worn, type.face}}}},
    {{wear.hat.animal, {hat(cap.rabbit.white), hat(cap.cat.brown_B_Light), hat(head.panda)}},
     {wear.hat.cat, {hat(cap.cat.brown_B_Light), hat(head.cat.brown_B_Light)}},
     {wear.hat.rabbit, {hat(cap.rabbit.white), hat(head.rabbit.white)}},
     {wear.hat.mouse, {hat(cap.mouse.grey), hat(head.mouse.grey)}},
     {wear.hat.dog, {hat(head.dog.beagle.brown_B)}}, {wear.hat.doge, {hat(head.dog.doge.brown_B)}}},
    {{wear.hat.hen, {hat(cap.hen.white), hat(head.hen.white)}}, {wear.hat.pig, {hat(cap.pig.skin), hat(head.pig.skin)}},
     {wear.hat.duck, {hat(head.duck.white)}}, {wear.hat.cow, {hat(head.cow.brown_B)}},
     {wear.hat.horse, {hat(head.horse.brown_B)}}},
    {{wear.hat.bear, {hat(cap.bear.brown_B), hat(head.bear.brown_B)}},
     {wear.hat.panda, {hat(cap.panda), hat(head.panda)}},
     {wear.hat.monkey, {hat(cap.monkey.brown_B), hat(head.monkey.brown_B)}},
     {wear.hat.penguin, {hat(cap.penguin.blue), hat(head.penguin.blue)}},
     {wear.hat.squirrel, {hat(head.squirrel.brown_B)}},
     {wear.hat.dinosaur, {hat(cap.dinosaur.green), hat(head.dinosaur.brown_B)}}},
    {{wear.body.swimsuit, {body(male.swim.trunks.red), body(female.swim.suit.lower.red)}},
     {wear.body.student, {body(female.school.winter.shirt_Long.collar.tie_Long.skirt.blue_B_3__White__Red__Grey)}},
     {wear.body.kimono, {body(male.japanese.robe_Cover_Belt_Dress_Middle.blue_B__Black),
                         body(female.japanese.robe_Kimono_Belt_Bowknot_Long.pink_A.pink_B)}}},
    {{wear.group.chef, {hat(hats.kitchen.chef), body(common.chef.apron_Short_Shirt_Long.white__Red__Red)}},
     {wear.group.fire_Fighter, {hat(hats.fireman.red), body(common.fireman.red__Black__Black)}},
     {wear.group.police, {hat(hats.police.man.blue_B.star.yellow),
                          body(common.police.man.blue_B__Blue_B__Blue_B__Grey__Blue_B)}},
     {wear.group.cowboy,
      {hat(hats.cowboy.lower.brown_B._3),
       body(common.western.neckerchief_Coat_Cover_Shirt_Trousers.red__Brown_B__Brown_B__Blue_B)}}},
    {{wear.group.savaga, {hat(hats.leaf.crown.green_A_Brown_B), body(common.primeval.hide.orange)}},
     {wear.group.ninja, {hat(hats.japanese.ninja.blue_B__Red), body(common.japanese.ninja.blue_B)}},
     {wear.group.soldier,
      {hat(hats.medieval.helmet.cover_Face_Arrow),
       body(common.medieval.jacket_Cover_Shirt_Belt_Buckle_Trousers.grey__Grey__Brown_B__Yellow_4__Grey)}},
     {wear.group.princess, {hat(hats.accessory.crown.queen.white),
                            body(female.evening_Dress.princess.full_Body.glove.pink__White)}}},
};
// clang-format on

}  // namespace

// Writes one row for each goal, first the ten to start with and then the groups in order, and
// checks that the two lists together hold each goal exactly once. The check has two halves:
// `write` refuses a goal that it has seen, and the count at the end shows whether one was left
// out. Neither is enough alone, since a goal given twice could hide a missing one in the count.
int main() {
    // Candies for reaching a goal the first time and for each time after, the same for all goals,
    // and the room for pictures in a row. Raising `pictures` widens the sheet and the padding
    // together, but whatever reads the table has to expect the new width.
    constexpr int first_Reward = 10, again = 5, pictures = 4;
    // Sixteen columns: the goal, its group mark and two rewards make 4, and four pictures of three
    // cells each make 12.
    Sheet sheet("Explore/Database__Explore", 1, 4 + 3 * pictures);
    // The empty braces matter: they set each flag to false, where a plain local array would start
    // with leftover values.
    std::array<bool, _Explore.number> written{};
    const auto write = [&](const Row& row, std::string_view group_Mark) {
        // std::exchange sets the flag and hands back what it was before, so the first row of a
        // goal passes and a second one fails.
        if (std::exchange(written[row.goal], true)) sheet.fail("this goal is here twice");
        // The id has to be written out, since the rows follow the groups and not the numbers of
        // the goals.
        sheet.cell(std::to_string(row.goal));
        sheet.cell(group_Mark);
        for (const int candies : {first_Reward, again}) sheet.cell(std::to_string(candies));
        // Each picture becomes kind, id, type, in that order; a hat gives worn, its id, type.hat.
        // The kind is turned into an int because a braced list in a loop needs elements of a
        // single type.
        for (const Shown& shown : row.pictures)
            for (const int number : {int{shown.kind}, shown.id, shown.type}) sheet.cell(std::to_string(number));
        // Fills the places of absent pictures, so that all rows come out equally wide. Two
        // pictures have used 6 cells, so i runs from 6 to 11 and adds six empty ones; with four
        // pictures the loop adds nothing.
        for (int i = 3 * row.pictures.size(); i < 3 * pictures; ++i) sheet.cell("");
        sheet.end();
    };
    // No row here gets "#", so the ten don't open a group.
    for (const Row& row : first_Ten) write(row, "_");
    // The front row is known by its address, not its contents. Both loops must therefore go by
    // reference: a copied row would have another address and no group would get its "#". An empty
    // group would simply write nothing.
    for (const Group& group : groups)
        for (const Row& row : group) write(row, &row == &group.front() ? "#" : "_");
    // As no goal can be written twice, a full count means that none is lacking. Whoever adds a
    // goal to _Explore must also give it a row above, or this stops the build of the table. With
    // 200 goals and 199 rows, for instance, the sizes differ and it fails.
    if (sheet.size() != _Explore.number) sheet.fail("some goals are in no group");
}
