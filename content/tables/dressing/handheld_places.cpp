// Where things lie in the hand. Places are measured from the middle of the palm, which is upright in every pose but
// those of a slash; angles turn counter-clockwise. A thing's picture has its grip in the middle.
#include <numbers>

#include "content/tables/dressing/kit.h"
#include "data/dressing/handheld_columns.h"

namespace {

// States go with their own ids of things: `way` with `set` in carries, swings and exceptions,
// `act` with `own` in actions. To find() they are plain ints, so a row that mixed them would
// compile and match other things than it names.
constexpr auto& way = _handheld.__state.common;
constexpr auto& act = _handheld.__state.plus._id;
constexpr auto& set = common_set;
constexpr auto& own = plus_set;

// An id, or a group of them.
struct Among {
    // Both ends count, so a group must have its ids in one unbroken run, or strangers between them
    // would fit too.
    int first, last;
    // Implicit, so that the tables can list single ids and whole groups side by side.
    constexpr Among(const auto& group) : first(first_of(group)), last(last_of(group)) {}
    constexpr bool has(int id) const { return id >= first && id <= last; }
};

// Fits if the thing is in one of its sets and the state in one of its states. The figures of a
// place are position, angle and scale, and a scale of -1 mirrors the thing.
struct Rule {
    std::vector<Among> sets, states;
    Handheld_Place place;
};

// How a thing is carried at rest, and how much of the body's swing it takes up.
struct Carry {
    // The first row that holds the thing is taken, so glass_Wine stands above the cup group it
    // belongs to. Each common set needs a row, as carried() starts from it.
    Among sets;
    Handheld_Place rest;
    // Multiplies the angle of a Swing but not its shift: at 0 a cup stays upright in a squat, yet
    // still rises by 0.5.
    float swing = 1;
};

// Turns a point about the origin: {0, 6.5} at 90 degrees becomes {-6.5, 0}.
Vec2 turned(Vec2 point, float degrees) {
    const float turn = degrees * std::numbers::pi_v<float> / 180;
    return {point.x * std::cos(turn) - point.y * std::sin(turn), point.x * std::sin(turn) + point.y * std::cos(turn)};
}

// Tipped so that this point of its rim meets the lips.
Handheld_Place sip(Vec2 rim, float angle) {
    // The lips as measured from the palm while drinking. A point of the picture ends up at
    // position + turned(point), so the position is the lips minus the turned rim: for the mug,
    // {0.5, 2} at 50 degrees turns to about {-1.21, 1.67}, which leaves {-0.19, -0.47}.
    constexpr Vec2 lips{-1.4f, 1.2f};
    return {lips - turned(rim, angle), angle};
}

// clang-format off
// Most things stand a little ahead of the palm, so that the hand shows beside them.
const Carry carries[] = {
    {set.empty,                {}},
    {set.flower,               {{1.3f, 0.5f}, -25}},
    {set.torch,                {{1.3f, 0.5f}, -25}},
    {set.radish,               {{1.8f, 1}, -45}},
    {set.hot_Cross_Bun,        {{1, 0}}, 0},
    {set.gingerbread_Man,      {{2, 0}, -20}},
    {set.cup.glass_Wine,       {{1.5f, 0}}, 0},
    {set.cup,                  {{0.5f, 0}}, 0},
    {set.carton_Rectangle,     {{0.5f, 0}}, 0},
    {set.bottle_Wine,          {{1.7f, 0}, -15}, 0.5f},
    {set.tissue,               {{1.5f, 0.5f}}, 0},
    {set.umberlla.close,       {{1.5f, 0.5f}, -35}},
    {set.umberlla.open,        {{}, 10}, 0.2f},
    {set.shoe,                 {{1.8f, 0.5f}, -30}},
    {set.broom,                {{0.5f, 1}, -30}},
    {set.watering_Can,         {{1, 0}}, 0},
    {set.tv_Remote,            {{1.5f, 0}, -30}},
    {set.candle,               {{2, 0}, -10}, 0},
    {set.oil_Lamp,             {{1, 0}}, 0},
    {set.plunger,              {{1, 0.5f}, -30}},
    {set.bottle_Bubble,        {{0.5f, 0}}, 0},
    {set.whistle,              {{1.5f, 0}}, 0},
    {set.trumpet,              {{3, 0}}, 0.5f},
    {set.light_Saber,          {{1.3f, 0.3f}, -30}},
    {set.laser_Gun,            {{1.5f, 0}}, 0.5f},
    {set.gift_Box,             {{-3, -1.5f}}, 0},
    {set.pumpkin_Lantern,      {{0.5f, 0.5f}}, 0},
    {set.kendama,              {{2, 0}, -15}, 0.5f},
    {set.japanese_Reign_Title, {{4.5f, 3.5f}}, 0},
};

// What each way of moving does to whatever is carried. Behind: it is in the hand that trails, and points backwards.
struct Swing {
    Among states;
    float angle = 0;
    Vec2 shift;
    bool behind = false;
};
// Unlike in the other tables, each row that fits is applied, one after the other, so a state
// covered by two rows would take both. A state in no row, such as way.slide, keeps the rest place
// unless an exception gives it another.
const Swing swings[] = {
    {way.stun, -15},
    {way.pick, -30, {0, 0.5f}},
    {way.squat, -10, {0, 0.5f}},
    {way.tumble, -20},
    {way.down, -35, {0, 0.5f}},
    {way.run._1, 5},
    {way.run._3, -15},
    {way.run._4, -25},
    {way.run._5, -30},
    {.states = way.dash, .angle = -25, .behind = true},
    {.states = way.brake, .behind = true},
    {way.walk, -10},
    {way.climb.side.common, -10},
    {way.climb.side.summit, -35},
    {way.jump, 10},
    {way.press_Down.down, -20},
    {way.action, -10},
    {way.stand, -10},
    {way.sit.side.standard, -25},
    {.states = way.sit.side.jump, .angle = -20, .behind = true},
    {way.sit.front.standard, -10},
    {way.sit.front.kiss, -30},
    {way.kneel, -25, {0, 0.5f}},
    {way.defecate.side, -40},
    {way.defecate.front.action, -25},
    {way.tourist_Train, -35, {0.5f, 0}},
};

// A place here stands as written: carried() returns it without adding a swing, so its angle and
// position must already suit the state.
const Rule exceptions[] = {
    // A box is carried before the belly, but in one hand or seen from the side.
    {{set.gift_Box}, {way.dash, way.sit.side, way.kneel, way.pick, way.climb, way.tourist_Train}, {{1, -1}}},
    {{set.gift_Box}, {way.action, way.stand, way.stun, way.tumble, way.down}, {{2, -0.5f}}},
    // Under a low hand a lamp would hang in the ground.
    {{set.oil_Lamp},
     {way.stun._2, way.pick, way.squat, way.down, way.slide, way.walk, way.climb.side.summit, way.press_Down.down,
      way.stand, way.sit.side.standard, way.sit.front, way.kneel, way.defecate, way.tourist_Train},
     {{3, 3.5f}}},
    {{set.japanese_Reign_Title}, {way.pick, way.squat, way.down, way.kneel, way.stun._2}, {{5.5f, 5}}},
    {{set.japanese_Reign_Title}, {way.dash, way.brake, way.sit.side.jump}, {{-4.5f, 3.5f}}},  // writing is not mirrored
    {{set.umberlla.open}, {way.sit.front.kiss}, {{1, 0}, -15}},
    {{set.umberlla.open}, {way.walk}, {{0, 1}, 3}},
    {{set.umberlla.open}, {way.action}, {{}, -5}},
};

// Wide rows come first and narrower ones after them: for smelling from the front, clover first
// takes the flowers' {-0.5, -2.5} and then its own {-0.5, -3.5}. Each state for which a set has a
// slot needs a row, or plus_places fails.
const Rule actions[] = {
    {{own.flower, own.rose, own.clover}, {act.give}, {{1, 0}, -35}},
    {{own.flower, own.rose, own.clover}, {act.smell_Flower.side}, {{1, -1}, -5}},
    {{own.flower, own.rose, own.clover}, {act.smell_Flower.front}, {{-0.5f, -2.5f}, 10}},
    {{own.clover}, {act.smell_Flower.front}, {{-0.5f, -3.5f}, 10}},
    {{own.torch, own.candle}, {act.torch}, {{0.5f, 0}, -10}},
    {{own.radish}, {act.radish.pull}, {{0, -0.5f}, 180}},
    {{own.radish}, {act.radish.feed.down}, {{0.5f, 0}, -95}},
    {{own.radish}, {act.radish.feed.up}, {{0.5f, 0}, -65}},
    {{own.hot_Cross_Bun}, {act.hot_Cross_Bun}, {{-4, -0.5f}}},
    {{own.gingerbread_Man}, {act.gingerbread_Man}, {{-1.5f, -3}, 10}},

    {{own.cup, own.carton_Rectangle}, {act.drink.ready}, {{0.5f, 0}}},
    {{own.bottle_Wine}, {act.drink.ready}, {{1.5f, 0}, -10}},
    {{own.cup.mug}, {act.drink.action}, sip({0.5f, 2}, 50)},
    {{own.cup.tea}, {act.drink.action}, sip({0.5f, 1.5f}, 35)},
    {{own.cup.eastern}, {act.drink.action}, sip({0.5f, 2}, 50)},
    {{own.cup.glass_Long}, {act.drink.action}, sip({0.5f, 3.5f}, 60)},
    {{own.cup.beer}, {act.drink.action}, sip({0.5f, 3}, 55)},
    {{own.cup.glass_Wine}, {act.drink.action}, sip({-0.5f, 4}, 55)},
    {{own.carton_Rectangle}, {act.drink.action}, sip({1.5f, 4}, 65)},
    {{own.bottle_Wine}, {act.drink.action}, sip({0, 5.5f}, 105)},

    {{own.tissue}, {act.tissue}, {}},
    {{own.tissue}, {act.tissue.sneeze.standard.action}, {{-1.5f, 1}}},
    {{own.tissue}, {act.tissue.sneeze.sit_Front}, {{-1, 1}}},
    {{own.umberlla.close}, {act.umberlla}, {{0.5f, 0}, -10}},
    {{own.umberlla.open}, {act.umberlla}, {}},
    {{own.shoe}, {act.shoe__Hit}, {{1, 0}, -25}},
    {{own.shoe}, {act.shoe__Hit.hit.ground.action}, {{1.5f, -1.5f}}},
    {{own.shoe}, {act.shoe__Hit.hit.side.up.ready, act.shoe__Hit.hit.side.down.ready}, {{-1.5f, 0}, -35, -1}},
    {{own.shoe}, {act.shoe__Hit.hit.side.up.action, act.shoe__Hit.hit.side.down.action}, {{1.5f, -1}, 10, -1}},
    {{own.broom}, {act.broom.sweep}, {{0, 0.5f}}},
    {{own.broom}, {act.broom.fly._float}, {{0.5f, -0.8f}, 90}},
    {{own.broom}, {act.broom.fly.move, act.broom.fly.turn}, {{-2.5f, -0.8f}}},
    {{own.watering_Can}, {act.watering_Can}, {{0, 1}, -30}},
    {{own.tv_Remote}, {act.torch}, {{0, 0.5f}}},
    {{own.plunger}, {act.plunger}, {}},
    {{own.plunger}, {act.plunger.hold}, {{0.5f, 0}, -12}},
    {{own.plunger}, {act.plunger.down}, {{0, 2}, 180}},
    {{own.plunger}, {act.plunger.front, act.plunger.back}, {{}, -90}},
    {{own.bottle_Bubble}, {act.bottle_Bubble}, {{0.5f, 0}, -30}},
    {{own.whistle}, {act.whistle.standard.ready}, {{0.5f, 0.5f}}},
    {{own.whistle}, {act.whistle.standard.action}, {{-2.5f, 1}}},
    {{own.whistle}, {act.whistle.side}, {{-1, 1}}},
    {{own.whistle}, {act.whistle.front}, {{-1.5f, 1}}},
    {{own.trumpet}, {act.trumpet}, {{2.3f, 0.6f}}},

    // In a slash the palm turns with the arm: -90 points along it.
    {{own.umberlla.close, own.light_Saber}, {act.slash}, {{}, -90}},
    {{own.umberlla.close, own.light_Saber}, {act.slash.down.ready, act.slash.sit_Front_Ready}, {{}, -120}},
    {{own.umberlla.close, own.light_Saber}, {act.slash.up.ready}, {{}, -178}},
    {{own.umberlla.close, own.light_Saber}, {act.slash.climb__Side__Back}, {{}, -90, -1}},
    {{own.laser_Gun}, {act.gun_Shoot.front}, {}},
    {{own.laser_Gun}, {act.gun_Shoot.back}, {{}, 0, -1}},

    {{own.gift_Box}, {act.give}, {{1, -1}}},
    {{own.kendama}, {act.kendama}, {{0.5f, 0}}},
    {{own.japanese_Reign_Title}, {act.japanese_Reign_Title.positive}, {{-3.5f, 3.5f}}},
    {{own.japanese_Reign_Title}, {act.japanese_Reign_Title.opposite}, {{3.5f, 3.5f}}},
};
// clang-format on

bool has(const std::vector<Among>& groups, int id) {
    return std::ranges::any_of(groups, [&](Among group) { return group.has(id); });
}

// The last rule that fits decides.
const Handheld_Place* find(std::span<const Rule> rules, int of, int state) {
    // Stays null if no rule fits: carried() then works the place out from the rest, while
    // plus_places() takes it for an error.
    const Handheld_Place* found = nullptr;
    for (const Rule& rule : rules)
        if (has(rule.sets, of) && has(rule.states, state)) found = &rule.place;
    return found;
}

Handheld_Place carried(int of, int state) {
    if (const Handheld_Place* place = find(exceptions, of, state)) return *place;
    const Carry& carry = *std::ranges::find_if(carries, [&](const Carry& c) { return c.sets.has(of); });
    Handheld_Place place = carry.rest;
    for (const Swing& swing : swings) {
        if (!swing.states.has(state)) continue;
        // The wine bottle swings by half, so in run._4 it stands at -15 - 25 * 0.5 = -27.5
        // degrees.
        place.angle += swing.angle * carry.swing;
        place.position += swing.shift;
        // Comes after the angle and shift of the same row, so x is mirrored with the shift in it.
        // In a dash a torch goes from {1.3, 0.5} at -25 to {-1.3, 0.5} at -50, with scale -1.
        if (swing.behind) place = {{-place.position.x, place.position.y}, place.angle, -1};
    }
    return place;
}

// An umbrella's picture has its grip 6.5 below the middle, from which the rain on its roof is measured.
Handheld_Place measured(Handheld_Place place, bool umbrella) {
    // The offset follows the tilted handle, and for a mirrored umbrella its x is flipped as well.
    // The open one at 10 degrees with its grip at {0, 0} gets {-1.13, 6.4}.
    if (umbrella) place.position += turned({0, 6.5f}, place.angle) * Vec2{place.scale, 1};
    // Rounded to hundredths only once the offset is in, so the error isn't carried into it.
    place.position = {std::round(place.position.x * 100) / 100, std::round(place.position.y * 100) / 100};
    return place;
}

Common_Places common_places(const Leaf& leaf) {
    Common_Places places;
    // Each state gets a place here, as carried() has the rest to fall back on.
    for (int state = 0; state < way.number; ++state)
        places[state] = measured(carried(leaf.id, state), in(set.umberlla, leaf.id));
    return places;
}

Plus_Places plus_places(const Leaf& leaf) {
    Plus_Places places;
    for (int state = 0; state < count_of<Handheld_Plus_States>; ++state) {
        const int slot = Plus_Slot(leaf.id, state);
        // A negative slot means that this set keeps no place for the state, so no rule is asked
        // for.
        if (slot < 0) continue;
        const Handheld_Place* place = find(actions, leaf.id, state);
        if (!place) fail("no place for action " + std::to_string(state) + " of", leaf.path);
        places[slot] = *place;
    }
    // One pass at the end measures each slot once; measuring a place twice would move an umbrella
    // by its handle again.
    for (Handheld_Place& place : places) place = measured(place, in(own.umberlla, leaf.id));
    return places;
}

}

// The ids of the leaves come from the word lists, so each list must stay paired with its own
// function: common_places reads them through `set`, plus_places through `own`.
void handheld_place_tables() {
    part_table(common_places_form, common_set_words, common_places);
    part_table(plus_places_form, plus_set_words, plus_places);
}
