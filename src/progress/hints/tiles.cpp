#include "character/dressing/handheld_ids.h"
#include "player/could.h"
#include "progress/hints/tile_tests.h"
#include "world/grid/term.h"
#include "world/tiles/ids.h"

// Hints for tiles: before one, and in or on it.

namespace Hints {

namespace {

using namespace tile_Tests;
using enum Mark;
using Is = Tile__Term;
constexpr auto& hint = _Guide.id.tile;
constexpr auto& tile = _Tile::id;
constexpr auto& item = handheld_id;
constexpr int back = _Tile::depth.back, middle = _Tile::depth.middle;

// ---- shapes

constexpr Hint at(Place Where, int Id, Marks Shown, const Ids& Of) {
    return {.id = Id, .marks = Shown, .states = on_Ground, .place = Where, .of = Of};
}
constexpr Hint up_At(int Id, const Ids& Of) { return at(Place::feet, Id, up, Of); }
constexpr Hint get_Onto(int Id, const Ids& Of) { return up_At(Id, Of).when(vacant); }
constexpr Hint reach_Up(int Id, const Ids& Of) { return at(Place::overhead, Id, {up, action}, Of); }
constexpr auto tool(const Guide_Ids::Open_Reach& Id, const Ids& Of) {
    return listed(up_At(Id.open.up, Of).when(own_Cell), reach_Up(Id.open.action_Up, Of));
}

constexpr Hint push(int Id, const Ids& Of) { return at(Place::hand, Id, action, Of).holding(item.empty); }
constexpr Hint door(int Id, const Ids& Of) { return push(Id, Of).by(Deed::toggle, switched); }
constexpr Hint lid(int Id, const Ids& Of) { return door(Id, Of).when(shut).counted_If(opened); }
constexpr Hint switch_(const Guide_Ids::Action& Id, const Ids& Of) {
    return at(Place::in_Reach, Id.action, action, Of).holding(item.empty).by(Deed::toggle, switched);
}
// One that is learnt overhead and ahead apart.
constexpr auto switch_(const Guide_Ids::Reach& Id, const Ids& Of, int Layer = _Tile::depth.front) {
    return listed(reach_Up(Id.action_Up, Of).holding(item.empty).by(Deed::toggle, switched).on(Layer),
                  door(Id.action, Of).on(Layer));
}
constexpr Hint tissue(const Guide_Ids::Action& Id, const Ids& Of) {
    return switch_(Id, Of).by(Deed::named, from_Ground);
}
constexpr Hint discard(const auto& Id, const Ids& Of) {
    return at(Place::hand, Id.discard, action, Of).holding(item.tissue);
}
constexpr Hint kiss(const auto& Id, const Ids& Of) {
    constexpr Ids free_Lips{item.empty.standard, item.empty.kiss, item.empty.air_Kiss};
    return at(Place::lips, Id.kiss, action, Of).holding(free_Lips).by(Deed::kiss);
}

constexpr Hint stoop(int Id, const Ids& Of) { return at(Place::feet, Id, {down, action}, Of); }
constexpr Hint pick_Up(const auto& Id, const Ids& Of) {
    return stoop(Id.squat.pick.up, Of).holding(item.empty).when(loose).by(Deed::pick_Up);
}
// What is taken from such a tile can be put back onto it.
constexpr auto stand(const Guide_Ids::Pick& Id, const Ids& Of) {
    return listed(pick_Up(Id, Of), stoop(Id.squat.pick.down, Of).when(takes_Held).by(Deed::combine));
}

constexpr Hint slide(const auto& Id, const Ids& Of) {
    return at(Place::slope, Id.slope.slide, down, Of).by(Deed::slope_Slide, there);
}
constexpr Hint drop(const auto& Id, const Ids& Of) {
    return at(Place::ground, Id.platform__Down, {down, jump}, Of).when(floor_Open).by(Deed::platform_Down, stood_There);
}
constexpr auto climb(const Guide_Ids::Vertical& Id, const Ids& Of, int Layer = _Tile::depth.front) {
    const Ids frontal = Of.where(Is::Any<_Tile::interact.climb.front.free, _Tile::interact.climb.front.vertical>);
    return listed(
        up_At(Id.up, frontal).on(Layer).when(head_Free).by(Deed::climb_Up, stood_There),
        at(Place::ground, Id.down, down, frontal).on(Layer).when(floor_Open).by(Deed::climb_Down, stood_There));
}
constexpr auto climb(const Guide_Ids::Climb& Id, const Ids& Of) {
    return listed(
        climb(Id.climb.middle, Of), up_At(Id.climb.side.up, Of).when(wall_Ahead).by(Deed::climb_Side_Up, stood_There),
        at(Place::ledge, Id.climb.side.down, down, Of).when(wall_Below).by(Deed::climb_Side_Down, stood_There));
}

constexpr auto explosive(const Guide_Ids::Explosive& Id, const Ids& Of) {
    return listed(
        at(Place::nowhere, Id.fart, action, Of).holding(item.empty.fart).choosing(back_To_It).by(Deed::explode_Fart),
        at(Place::nowhere, Id.slash, action, Of).when(under_Blade).by(Deed::explode_Slash, swung_Standing));
}

constexpr Hint on(const Ids& Of, Hint Row) {
    Row.place = Place::seat;
    Row.of = Of;
    return Row;
}
constexpr auto turn(const Guide_Ids::Sides& Id, const Ids& Of, const auto& S) {
    return listed(on(Of, in_State(Id.side, right, S.front.idle)), on(Of, in_State(Id.front, up, S.side.idle)));
}
constexpr Hint leaning(int Id, const auto&... Where) {
    return in_State(Id, {}, Where...).choosing(lean).counted_If(leant_As_Asked);
}

// ---- families that several rows name, or that are no plain range

constexpr auto& element = tile.nature.element;
constexpr auto& plant = tile.nature._object;
constexpr auto& village = tile.village;
constexpr auto& home = tile.home;
constexpr auto& object = home._object;
constexpr auto& bath = home.toilet;
constexpr auto& hall = home.entrance;
constexpr auto& toy = tile.shop.toy;
constexpr auto& game = tile.shop.table_Game;
constexpr auto& shop = tile.workshop;
constexpr auto& factory = tile.factory;
constexpr auto& stage = tile.stage;
constexpr auto& spooky = tile.halloween;
constexpr auto& yule = tile.christmas;
constexpr auto& japan = tile.japanese._object;

constexpr Ids all_Tiles = Ids::from_To(tile.empty + 1, tile.number - 1);
constexpr Ids seats = all_Tiles.where([](int I) { return Is::Interact__Sit(I) && !in(tile.park.bench, I); }),
              stools = Ids{home.furniture.small, stage.piano}.where(Is::Interact__Sit__All),
              swivel_Chairs{tile.office.chair, tile.office.hide.chair},
              toilets{bath.closestool, bath.hide.closestool, bath.potty},
              radishes{village.carrot, village.daikon, village.hide.carrot, village.hide.daikon},
              clocks{object.clock.standard, object.clock.old.hang}, horses{toy.rocking_Horse, toy.hide.rocking_Horse},
              coffins{spooky.coffin, spooky.hide.coffin}, trees{yule.christmas_Tree, yule.hide.christmas_Tree},
              pumpkins{spooky.pumpkin_Lantern, spooky.hide.pumpkin_Lantern},
              glasses{item.cup, item.carton, item.bottle};

// On any other seat, a key to the side turns the player.
bool only_Frontal(int I) {
    return !Is::Interact__Sit__Side(I) && !Is::Interact__Sit__Change_Direction(I) && !Is::Interact__Defecate__Side(I);
}
bool without_Flower(int I) { return !Is::Interact__Pick__Change(I); }

bool switchable(int I) { return _Tile.tiles[I].toggle.action.start; }

// Whatever has no row of its own, as a new lamp.
template <Deed Done>
bool unnamed(int I) {
    return std::ranges::none_of(
        of_Tiles, [I](const Hint& row) { return row.deed == Done && !in(hint.any, row.id) && row.of(I); });
}
bool any_Switched(int I) { return switchable(I) && unnamed<Deed::toggle>(I); }
bool any_Loose(int I) { return Is::Interact__Pick__Squat(I) && unnamed<Deed::pick_Up>(I); }

// ---- rows

constexpr auto& nature = hint.nature;
constexpr auto& tents = hint.village.tent;
constexpr auto& house = hint.home;
constexpr auto& chair = house.furniture.small.sit;
constexpr auto& bed = house.furniture.large.bed;
constexpr auto& armoire = house.furniture.large.armoire;
constexpr auto& toilet = house.toilet.defecate;
constexpr auto& tub = house.toilet.bathtub;
constexpr auto& shower = house.toilet.shower;
constexpr auto& shrine = hint.japanese._object;
constexpr auto& cushion = shrine.cushion_Kneel.single;

// clang-format off
constexpr auto at_Home = listed(
    pick_Up(nature._object.flower, {plant.flower, plant.rose}),
    stand(nature._object.feces, {plant.feces, plant.hide.feces}),
    climb(nature._object.vine, {plant.vine, plant.hide.vine}),
    get_Onto(tents.small.in_, village.tent.small),
    up_At(tents.middle.in_, village.tent.middle).when(tent_Has_Room),
    stoop(hint.village.radish.pull.ready, radishes.where(Is::Any<_Tile::interact.pull_Radish>)).holding(item.empty),
    pick_Up(hint.village.radish, radishes),

    switch_(house.door.door_Bell, home.door.door_Bell),
    door(house.door.door.action, Ids(home.door).where([](int I) { return I != home.door.door_Bell; })),
    get_Onto(chair.up, seats).by(Deed::sit),
    get_Onto(bed.up, {home.furniture.large.bed, home.furniture.large.hide.bed}),
    lid(armoire.hide.open, home.furniture.large.armoire.hide),
    up_At(armoire.hide.up, home.furniture.large.armoire.hide).when(open_And_Vacant),
    up_At(armoire.dressing.up, home.furniture.large.armoire.dressing),

    switch_(house._object.button_Switch, object.button_Switch),
    tool(house._object.clock.standard, clocks),
    reach_Up(house._object.clock.old_Upright.open.action_Up, object.clock.old.upright),
    tool(house._object.calendar.month, object.calendar),
    tissue(house._object.roll_Paper, {object.roll_Paper, object.hide.roll_Paper}),
    tissue(house._object.tissue_Box, object.tissue_Box),
    switch_(house._object.bed_Lamp, object.bed_Lamp),
    switch_(house._object.fan, object.fan),
    switch_(house._object.air_Condition.single, object.air_Condition.single),
    switch_(house._object.air_Condition.split, object.air_Condition.split),
    switch_(house._object.air_Condition.outside, object.air_Condition.outside),
    kiss(house._object.doll, object.doll),

    switch_(house.kitchen.cooker, home.kitchen.cooker),
    switch_(house.kitchen.microwave_Oven, home.kitchen.microwave_Oven),
    pick_Up(house.kitchen.broom, {home.kitchen.broom, home.kitchen.hide.broom}),
    discard(house.kitchen.bin, home.kitchen.bin),

    get_Onto(toilet.up, toilets),
    discard(toilet, toilets),
    push(house.toilet.closestool.flush, {bath.closestool, bath.hide.closestool}),
    tissue(house.toilet.roll_Paper, {bath.roll_Paper, bath.hide.roll_Paper}),
    switch_(house.toilet.fan_Exhaust, bath.fan_Exhaust).on(middle),
    up_At(tub.up, {bath.bathtub, bath.hide.bathtub}).when(cell_Vacant),
    get_Onto(shower.up, {bath.shower, bath.hide.shower}),
    switch_(house.toilet.washer, bath.washer),

    stand(house.entrance.shoe, {hall.shoe, hall.hide.shoe}),
    pick_Up(house.entrance.umberlla.standard,
            {hall.umberlla.close, hall.umberlla.open, hall.hide.umberlla.close, hall.hide.umberlla.open}),
    stand(house.entrance.umberlla.rack, {hall.umberlla.rack, hall.hide.umberlla.rack}),
    up_At(house.garden.mailbox.up, {home.garden.mailbox, home.garden.hide.mailbox}).when(signed_In).by(Deed::open_Post),
    stand(house.garden.potting, {home.garden.potting, home.garden.hide.potting}),
    pick_Up(house.garden.watering_Can, {home.garden.watering_Can, home.garden.hide.watering_Can}));

constexpr auto in_Town = listed(
    get_Onto(hint.park.bench.up, tile.park.bench).by(Deed::sit),
    discard(hint.park.bin, tile.park.bin),
    slide(hint.park.playground, tile.park.playground),
    switch_(hint.park.pinwheel, tile.park.pinwheel),
    up_At(hint.street.postbox.up, tile.street.postbox).when(signed_In).by(Deed::open_Post),
    discard(hint.street.bin, tile.street.bin),
    door(hint.street.japanese.tobidashikun.action, {tile.street.japanese, tile.street.hide.japanese}),
    tool(hint.school.compass, tile.school.compass),
    switch_(hint.school.inertia_Ball, tile.school.inertia_Ball),
    up_At(hint.school.eye_Test_Paper.open.up, tile.school.eye_Test_Paper),
    in_State(hint.food.eat, action, on_Ground).holding(item.empty).when(food_Ahead),
    stand(hint.drink, Ids(tile.drink).where(without_Flower)),

    get_Onto(hint.shop.toy.rocking_Horse.up, horses),
    push(hint.shop.toy.rocking_Horse.action, horses),
    pick_Up(hint.shop.toy.whistle, {toy.whistle, toy.hide.whistle}),
    pick_Up(hint.shop.toy.bottle_Bubble, toy.bottle_Bubble),
    pick_Up(hint.shop.toy.light_Saber, toy.light_Saber),
    pick_Up(hint.shop.toy.laser_Gun, toy.laser_Gun),
    push(hint.shop.toy.gacha.machine.action, toy.gacha.machine),
    up_At(hint.shop.table_Game.crocodile_Dentist.open.up, game.crocodile_Dentist),
    up_At(hint.shop.table_Game.pop_Up_Pirate.open.up, game.pop_Up_Pirate),
    up_At(hint.shop.table_Game.penguin_Trap.open.up, game.penguin_Trap),
    up_At(hint.shop.table_Game.connect_Four.open.up, game.connect_Four),
    up_At(hint.shop.table_Game.ludo.open.up, game.ludo),
    up_At(hint.shop.table_Game.useless_Box.open.up, game.useless_Box),
    up_At(hint.shop.table_Game.animal_Coin_Box.open.up, game.animal_Coin_Box),
    tool(hint.office.calculator, tile.office.calculator),

    climb(hint.workshop.ladder, {shop.ladder, shop.hide.ladder}),
    climb(hint.workshop.rope, {shop.rope, shop.hide.rope}),
    explosive(hint.workshop.hogshead.explosive, shop.hogshead.red),
    explosive(hint.workshop.gasoline_Drum.explosive, shop.gasoline_Drum),
    switch_(hint.factory.trigger, factory.trigger),
    switch_(hint.factory.tnt.trigger, factory.tnt.trigger),
    explosive(hint.factory.tnt.explosive, factory.tnt.explosive),
    switch_(hint.factory.button, factory.button),
    switch_(hint.factory._switch, factory._switch.pull),
    switch_(hint.factory.button_Switch, factory._switch.button),
    switch_(hint.factory.gear, factory.gear).on(middle),
    switch_(hint.factory.wheel, factory.wheel).on(middle),

    get_Onto(hint.stage.piano.open.up, Ids(stage.piano).where(Is::Interact__Piano__Front)),
    get_Onto(hint.stage.vibraphone.open.up, stage.vibraphone),
    get_Onto(hint.stage.piano_Glass.open.up, stage.piano_Glass),
    get_Onto(hint.stage.drum_Kit.open.up, stage.drum_Kit),
    pick_Up(hint.stage.trumpet.standard, {stage.trumpet.right, stage.hide.trumpet.left}),
    stand(hint.stage.trumpet.stand, {stage.trumpet.stand, stage.hide.trumpet.stand}),
    get_Onto(hint.beach.chair.up, {tile.beach.chair, tile.beach.hide.chair}));

constexpr auto at_Feasts = listed(
    up_At(hint.easter.egg.open.up, tile.easter.egg),
    pick_Up(hint.easter.hot_Cross_Bun, {tile.easter.hot_Cross_Bun, tile.easter.hide.hot_Cross_Bun}),
    switch_(Guide_Ids::Action{hint.halloween.pumpkin_Lantern.action}, pumpkins),
    pick_Up(hint.halloween.pumpkin_Lantern.handheld, pumpkins),
    switch_(hint.halloween.skull, {spooky.skull, spooky.hide.skull}),
    lid(hint.halloween.coffin.open, coffins),
    up_At(hint.halloween.coffin.in_, coffins).when(open_And_Vacant),
    switch_(hint.christmas.christmas_Tree.light, trees.where(switchable)),
    stand(hint.christmas.christmas_Tree.gift, trees),
    pick_Up(hint.christmas.gift_Box, {yule.gift_Box, yule.hide.gift_Box}),
    switch_(hint.christmas.nutcracker_Doll, yule.nutcracker_Doll),
    pick_Up(hint.christmas.gingerbread_Man, {yule.gingerbread_Man, yule.hide.gingerbread_Man}),

    switch_(hint.japanese.frame.jinja.hemp_Scatter,
            {tile.japanese.frame.jinja.hemp_Scatter, tile.japanese.frame.jinja.hemp_Rope.hemp_Scatter}),
    switch_(shrine.maneki_Neko, Ids(japan.maneki_Neko).where(switchable)),
    kiss(shrine.daruma, japan.daruma),
    kiss(shrine.zizou.small, japan.zizou.small),
    get_Onto(cushion.kneel.up, japan.cushion_Kneel.single),
    up_At(shrine.temple_Block.open.up, japan.cushion_Kneel.single).when(temple_Block_Ahead).counted_If(up_Pressed),
    reach_Up(shrine.reign_Title.up.pick.up, japan.reign_Title).holding(item.empty),
    pick_Up(shrine.reign_Title, japan.reign_Title),
    get_Onto(shrine.taiko.open.up, japan.taiko),

    switch_(hint.fantasy.treasure_Box, tile.fantasy.treasure_Box),
    switch_(hint.digital.disc, tile.digital.disc),
    switch_(hint.digital.flappy_Disk.inch_35, tile.digital.flappy_Disk.inch_35),
    switch_(hint.other.barber_Roller, {tile.other.barber_Roller, tile.other.hide.barber_Roller}),
    up_At(hint.tourist_Train.up, tile.tourist_Train.station),
    up_At(hint.special.portal_Door.up, tile.special.portal_Door).when(alone));

// Tiles behind others, which come first.
constexpr auto behind_All = listed(
    slide(nature.element.land, element.land).on(middle),
    drop(nature.element.cloud, element.cloud).on(middle),
    climb(hint.village.fence.climb, village.fence.web, middle),
    get_Onto(hint.park.swing.up, tile.park.swing).on(middle),
    push(hint.park.swing.action, tile.park.swing).on(middle),
    switch_(shrine.lantern.standard, japan.lantern.standard).on(middle),
    drop(nature.element.tree, element.tree).on(back),
    climb(nature.element.wood.climb, element.wood, back),
    switch_(house.window.vertical_Handle, home.window._window.vertical_Handle, back),
    switch_(house.window.vertical_Side, home.window._window.vertical_Side, back),
    switch_(house.window.horizontal, home.window._window.horizontal, back),
    switch_(house.window.horizontal_Ninebox, home.window._window.horizontal_Ninebox, back),
    switch_(house.window.pack_Size_1_2, home.window._window.pack_Size_1_2, back),
    switch_(hint.any.switched, all_Tiles.where(any_Switched)).on(any_Layer),
    pick_Up(hint.any.loose, all_Tiles.where(any_Loose)));

constexpr auto& pull = _id.squat.pull.radish;
constexpr auto& small = _id.tent.small;
constexpr auto& large = _id.tent.middle;
constexpr auto& lie = _id.sleep.front;
constexpr auto& sitting = _id.bathtub.down;
constexpr auto& standing = _id.bathtub.stand;
constexpr auto& coffin = _id.coffin;
constexpr States seated = under(_id.sit.side.idle, _id.sit.front.idle),
                 in_Bed = under(lie._front.idle, lie.side.idle),
                 on_Toilet = under(_id.defecate.side.idle, _id.defecate.front.idle),
                 straining = under(on_Toilet, _id.defecate.side.action, _id.defecate.front.action),
                 lid_Shut = under(coffin.vertical.close, coffin.horizontal.close),
                 lid_Open = under(coffin.vertical.open, coffin.horizontal.open);

constexpr auto in_Tiles = listed(
    in_State(nature.element.water.jump.swim, {down, action}, _id.jump.standard).when(in_Water),
    in_State(nature.element.water.tread_Water.jump, jump, _id.tread_Water),
    in_State(hint.village.radish.pull.action, {action, up}, pull.small.ready, pull.small.action[0],
             pull.small.action[1], pull.large.ready, pull.large.action[0], pull.large.action[1]),

    leaning(tents.small.hide_Side, small.hide),
    in_State(tents.small.head.middle, up, small.hide),
    leaning(tents.small.head.side, small.head),
    in_State(tents.small.out_, up, small.head),
    leaning(tents.middle.hide_Side, large.hide),
    in_State(tents.middle.head.middle, up, large.hide),
    in_State(tents.middle.head.kiss, {}, large.head).holding({item.empty.kiss, item.empty.air_Kiss}).choosing(to_Mate),
    leaning(tents.middle.head.side, large.head.middle.idle, large.head.left.idle, large.head.right.idle),
    in_State(tents.middle.out_, up, large.head),

    turn(chair.change_Direction, stools, _id.sit),
    on(seats, either_Side<hop_Aside>(chair.side.jump, seated)),
    on(seats, either_Side<food_On_Table>(chair.side.eat, seated)),
    on(all_Tiles.where(only_Frontal), either_Side<hop_Frontal>(chair.front.jump, _id.sit.front.idle)),
    on(seats, either_Side<taken_From_Table>(chair.pick.up, seated)).holding(item.empty).when(no_Slap),
    on(seats, either_Side<room_On_Table>(chair.pick.down, seated)).holding(glasses),

    either_Side<Could::Reach_From_Bed>(bed.front.action, in_Bed).holding(item.empty),
    either_Side<Could::Roll_In_Bed>(bed.front.roll, in_Bed),
    either_Side<Could::Kiss_In_Bed>(bed.front.kiss.guest, in_Bed, lie.kiss),
    either_Side<Could::Kiss_From_Bed>(bed.front.kiss.tile, in_Bed),
    either_Side<Could::Meet_In_Bed>(bed.front.slap, in_Bed).holding(item.empty.slap),
    in_State(armoire.hide.action, action, _id.armoire.hide),
    either_Side<glide>(armoire.hide.move.horizontal, _id.armoire.hide),
    in_State(armoire.hide.move.vertical, {}, _id.armoire.hide).choosing(glide_Upright),

    in_State(toilet.action, action, straining).when(no_Tissue),
    in_State(toilet.piss, {action, down}, straining).when(no_Tissue),
    either_Side<Could::Take_Paper>(toilet.tissue.get, on_Toilet),
    in_State(toilet.tissue.brush, action, on_Toilet).holding(item.tissue),
    turn(toilet.change_Direction, toilets.where(Is::Interact__Defecate__All), _id.defecate),
    either_Side<hop_Off_Toilet>(toilet.side.jump, on_Toilet).when(no_Tissue),
    on(toilets.where(only_Frontal), either_Side<hop_Frontal>(toilet.front.jump, _id.defecate.front.idle)),

    in_State(tub.down.splash_Water, action, sitting.idle),
    either_Side<splash>(tub.down.splash_Water_Other, sitting.idle, sitting.splash_Water.side),
    either_Side<Could::Roll_In_Tub>(tub.down.roll, sitting.idle),
    either_Side<Could::Turn_Tap>(tub.down.switch_, sitting.idle),
    either_Side<Could::Lie_In_Tub>(tub.down.lie, sitting.idle),
    in_State(tub.down.to_Stand, up, sitting.idle),
    in_State(tub.stand.splash_Water, action, standing.idle),
    either_Side<splash>(tub.stand.splash_Water_Other, standing.idle, standing.splash_Water.side),
    either_Side<Could::Turn_Tap>(tub.stand.switch_, standing.idle),
    in_State(tub.stand.action_Up, {up, action}, standing.idle).when(switch_Overhead).counted_If(switch_Overhead),
    in_State(tub.stand.to_Down, down, standing.idle),

    in_State(shower.standard.action, action, _id.shower.standard.idle),
    either_Side<shower_Tap>(shower.standard.switch_, _id.shower.standard.idle),
    in_State(shower.standard.to_Back, up, _id.shower.standard.idle),
    in_State(shower.back.action, action, _id.shower.back.idle),
    in_State(shower.back.switch_, {up, action}, _id.shower.standard.idle, _id.shower.back.idle).when(tap_Behind),
    in_State(shower.back.to_Standard, down, _id.shower.back.idle),

    on(tile.park.bench, either_Side<hop_Aside>(hint.park.bench.jump, seated)),
    in_State(hint.park.swing.swing, action, _id.swing),
    turn(hint.office.chair.change_Direction, swivel_Chairs, _id.sit),
    in_State(hint.shop.toy.rocking_Horse.rocking, action, _id.rocking_Horse),
    in_State(hint.halloween.coffin.shake, {left, right}, lid_Shut),
    in_State(hint.halloween.coffin.action, action, lid_Shut, lid_Open),
    in_State(hint.halloween.coffin.out_, down, lid_Open),
    either_Side<food_On_Floor>(cushion.kneel.eat, _id.kneel.idle),
    in_State(cushion.kowtow.standard, down, _id.kneel.idle),
    in_State(cushion.kowtow.action, action, _id.kowtow.idle),
    in_State(cushion.down, up, _id.kneel.idle),
    in_State(hint.tourist_Train.action, action, _id.tourist_Train.standard));
// clang-format on

constexpr auto rows = listed(at_Home, in_Town, at_Feasts, behind_All, in_Tiles);
static_assert(complete(rows, hint));

}  // namespace

constinit const std::span<const Hint> of_Tiles = rows;

}  // namespace Hints
