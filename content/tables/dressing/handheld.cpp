// All that can be held: what each thing allows, costs and shows.
#include "character/dressing/handheld_ids.h"
#include "content/tables/dressing/kit.h"
#include "data/dressing/handheld_columns.h"
#include "handheld_names.h"

namespace {

// Action ids, as the designs list them; can.number is also the width of the bitset that actions_of
// returns.
constexpr auto& can = _handheld._action;

// Where a thing may be laid down, which actions_of turns into actions: nowhere adds none,
// on_a_floor adds pick_Down.squat and pick_Down.on_Border, and anywhere adds pick_Down.up to those
// two.
enum Put { nowhere, on_a_floor, anywhere };

// One row serves the leaves under `of`, and the first that fits is taken, so a narrower path must
// stand above a wider one: gift_Box.grey before gift_Box, which would take the grey boxes too.
struct Design {
    std::string_view of;
    std::string_view picture;       // if it is not named by its path
    std::string_view common, plus;  // its sets of places; without a plus set, the one of the same name or none
    std::vector<int> does;
    int price = 0;         // the same as its tile's
    bool layered = false;  // has a rule of its own for depths
    Put put = on_a_floor;
    Vec2 light;  // where it shines, if it does
    Vec2 pivot;
    std::size_t group = 0;  // items that agree in so many steps of their paths share a slot; 0: as many as `of` has
};

// An empty hand in some pose. Without a picture its icon is named by its path, and as it can be
// put nowhere, its one action is all it allows. For gestures, together and cover, actions_of
// shifts that action by the leaf's place in its group.
Design hand(std::string_view of, int action) { return {.of = of, .common = "Empty", .does = {action}, .put = nowhere}; }
// With a picture, the leaves under `of` share it; without one, each leaf needs a sprite named by
// its own path. `put` keeps its default, so drinks can be set down on a floor.
Design drink(std::string_view of, std::string_view set, std::string_view picture = "") {
    return {.of = of, .picture = picture, .common = set, .does = {can.drink}};
}

// For the flowers that can be smelled; the flower.step rows list only the two ways to give.
const std::vector<int> smell_and_give{can.smell_Flower, can.give.stand, can.give.squat};

// clang-format off
const Design designs[] = {
    {.of = "empty.standard", .common = "Empty", .put = nowhere},
    hand("empty.greet", can.greet),
    hand("empty.hand_In_Hand", can.hand_In_Hand),
    hand("empty.kiss", can.kiss),
    hand("empty.air_Kiss", can.air_Kiss),
    hand("empty.slap", can.slap),
    hand("empty.clapping", can.clapping),
    hand("empty.rock_Paper_Scissors", can.rock_Paper_Scissors),
    hand("empty.gesture", can.gesture.victory),
    hand("empty.posture", can.posture.tilt_Head),
    hand("empty.together", can.together.fist),
    hand("empty.cover", can.cover.mouth),
    hand("empty.fart", can.fart),

    {.of = "flower.single", .picture = "Flower_Single", .common = "Flower", .plus = "Flower__Single",
     .does = smell_and_give, .layered = true, .light = {0, 6}},
    {.of = "flower.step_2", .picture = "Flower_Step_2", .common = "Flower", .plus = "Flower__Step",
     .does = {can.give.stand, can.give.squat}},
    {.of = "flower.step_1", .picture = "Flower_Step_1", .common = "Flower", .plus = "Flower__Step",
     .does = {can.give.stand, can.give.squat}},
    {.of = "rose", .picture = "Rose", .common = "Flower", .plus = "Rose", .does = smell_and_give, .layered = true},
    {.of = "clover", .common = "Flower", .plus = "Clover", .does = smell_and_give, .layered = true},
    {.of = "torch", .picture = "Torch", .common = "Torch", .does = {can.torch}, .put = anywhere, .light = {0, 7}},
    {.of = "carrot.small", .common = "Radish__Small", .does = {can.radish}},
    {.of = "carrot.large", .common = "Radish__Large", .does = {can.radish}},
    {.of = "daikon.small", .common = "Radish__Small", .does = {can.radish}},
    {.of = "daikon.large", .common = "Radish__Large", .does = {can.radish}},

    {.of = "hot_Cross_Bun", .common = "Hot_Cross_Bun", .does = {can.eat.hot_Cross_Bun}},
    {.of = "gingerbread_Man", .common = "Gingerbread_Man", .does = {can.eat.hot_Cross_Bun}},

    drink("cup.mug", "Cup__Mug"),
    drink("cup.tea", "Cup__Tea"),
    drink("cup.eastern", "Cup__Eastern"),
    drink("cup.glass_Long", "Cup__Glass_Long", "Cup_Glass_Long"),
    drink("cup.beer", "Cup__Beer"),
    drink("cup.glass_Wine", "Cup__Glass_Wine", "Cup_Glass_Wine"),
    drink("cup.glass_Juice", "Cup__Glass_Long", "Cup_Glass_Juice"),
    drink("carton", "Carton_Rectangle"),
    drink("bottle", "Bottle_Wine"),

    {.of = "tissue", .picture = "Tissue_1", .common = "Tissue", .does = {can.tissue}, .put = nowhere},
    {.of = "umberlla.close", .picture = "Umberlla_Close", .common = "Umberlla__Close",
     .does = {can.umberlla.close, can.slash}},
    {.of = "umberlla.open", .picture = "Umberlla_Open", .common = "Umberlla__Open", .does = {can.umberlla.open},
     .layered = true},
    {.of = "shoe", .picture = "Shoe", .common = "Shoe", .plus = "Shoe__Hit", .does = {can.shoe.slipper},
     .layered = true, .group = 2},
    {.of = "broom.hard", .picture = "Broom_Hard", .common = "Broom", .does = {can.broom}, .layered = true},
    {.of = "broom.soft", .picture = "Broom_Soft", .common = "Broom", .does = {can.broom}, .layered = true},
    {.of = "broom._color", .picture = "Broom_Color", .common = "Broom", .does = {can.broom}, .layered = true},
    {.of = "watering_Can", .picture = "Watering_Can", .common = "Watering_Can", .does = {can.watering}},
    {.of = "tv_Remote", .common = "Tv_Remote", .does = {can.tv_Remote}},
    {.of = "candle", .picture = "Candle", .common = "Candle", .does = {can.torch}, .light = {0, 5}},
    {.of = "oil_Lamp", .picture = "Oil_Lamp", .common = "Oil_Lamp", .does = {can.lamp}, .layered = true,
     .light = {0, -4}},
    {.of = "plunger", .picture = "Plunger", .common = "Plunger", .does = {can.plunger}, .layered = true},
    {.of = "bottle_Bubble", .common = "Bottle_Bubble", .does = {can.blow_Bubble}},
    {.of = "whistle", .picture = "Whistle", .common = "Whistle", .does = {can.whistle}},
    {.of = "trumpet", .picture = "Trumpet", .common = "Trumpet", .does = {can.trumpet}, .price = 2,
     .pivot = {-2, 5.5f}},

    {.of = "light_Saber", .picture = "Light_Saber", .common = "Light_Saber", .does = {can.slash}, .price = 5,
     .light = {0, 8.5f}},
    {.of = "laser_Gun", .picture = "Laser_Gun", .common = "Laser_Gun", .does = {can.gun_Shoot}, .price = 5},

    {.of = "gift_Box.grey", .picture = "Gift_Box", .common = "Gift_Box", .does = {can.give.stand, can.give.squat},
     .layered = true, .group = 3},
    {.of = "gift_Box", .picture = "Gift_Box", .common = "Gift_Box", .does = {can.give.stand, can.give.squat},
     .layered = true, .group = 2},
    {.of = "pumpkin_Lantern", .picture = "Pumpkin_Lantern", .common = "Pumpkin_Lantern", .does = {can.lamp}, .price = 1,
     .layered = true, .light = {6, 0}},
    {.of = "kendama", .picture = "Kendama", .common = "Kendama", .does = {can.kendama}, .price = 1, .pivot = {0, 1.5f},
     .group = 2},
    {.of = "japanese_Reign_Title", .picture = "Japanese_Reign_Title", .common = "Japanese_Reign_Title",
     .does = {can.japanese_Reign_Title}, .price = 1, .layered = true, .put = anywhere, .group = 2},
};
// clang-format on

const Design& design_of(const Leaf& leaf) {
    // The result is used unchecked, so each name in the table needs a row that covers its path.
    return *std::ranges::find_if(designs, [&](const Design& design) { return leaf.under(design.of); });
}

// "carton.rectangle.lemon_Tea" is drawn as "Carton_Rectangle_Lemon_Tea".
std::string picture_of(const Leaf& leaf) {
    std::string name;
    for (std::string_view step : leaf.steps) {
        // The leading underscore would double the one that joins the steps: a path clover._4 gives
        // Clover_4, not Clover__4. A step must hold more than that underscore, as front() needs a
        // character.
        if (step.starts_with('_')) step.remove_prefix(1);
        if (!name.empty()) name += '_';
        // Only the first letter is raised, since later words in a step have their capitals
        // already: hot_Cross_Bun gives Hot_Cross_Bun.
        name += static_cast<char>(std::toupper(step.front()));
        name += step.substr(1);
    }
    return name;
}

Offer offer(const Leaf& leaf) {
    const Design& design = design_of(leaf);
    Offer made{.group = std::string(design.of), .price = design.price};
    // The group starts as `of` and takes on the first steps of the path, joined without dots: with
    // 2 steps, a path kendama.red would give kendamakendamared. Leaves that differ only in later
    // steps thus share a slot. The path must have at least this many steps.
    for (std::size_t step = 0; step < design.group; ++step) made.group += leaf.steps[step];
    made.tab = std::ranges::count(handheld_tabs, leaf.id) > 0;
    made.data_name = data_name(leaf, {{"light_Saber", "glow_Sword"}, {"vulcan_Salute", "split_Salute"}});
    return made;
}

// Starts from the design's actions, shifts the first one for grouped hand poses, adds the ways of
// putting down and packs the lot into bits. An action listed twice sets the same bit, and one at
// or above can.number makes set() throw.
std::bitset<can.number> actions_of(const Leaf& leaf, const Design& design) {
    // A copy, since the design is shared by other leaves and the list is changed for this one.
    std::vector<int> does = design.does;
    // In these groups of hands, each has an action of its own, in the same order.
    constexpr auto& hands = handheld_id.empty;
    // Both ends belong to the range. The row names the action of the first leaf, so the gesture
    // two ids further gets gesture.victory + 2, which holds only while ids and actions run without
    // gaps. front() needs a row with at least one action, which hand() gives.
    for (const auto& [first, last] : {std::pair(first_of(hands.gesture), last_of(hands.gesture)),
                                      std::pair(first_of(hands.together), last_of(hands.together)),
                                      std::pair(first_of(hands.cover), last_of(hands.cover))})
        if (leaf.id >= first && leaf.id <= last) does.front() += leaf.id - first;
    if (design.put != nowhere) does.insert(does.end(), {can.pick_Down.squat, can.pick_Down.on_Border});
    // Adds to the two above rather than replacing them; the torch and japanese_Reign_Title use it.
    if (design.put == anywhere) does.push_back(can.pick_Down.up);
    std::bitset<can.number> actions;
    for (const int action : does) actions.set(static_cast<std::size_t>(action));
    return actions;
}

// Fills the row from the design. The picture serves both the icon in the slot and the sprite in
// the hand, while the two set words point at places that handheld_place_tables builds from the
// same word lists.
Handhelds thing_of(const Leaf& leaf) {
    const Design& design = design_of(leaf);
    const std::string picture = design.picture.empty() ? picture_of(leaf) : std::string(design.picture);

    // Its icon: one cell, without a caption. What is long lies across it, and what is held upside down is not.
    const bool lengthy = leaf.under("umberlla.close") || leaf.under("light_Saber");
    const bool upturned = leaf.under("broom") || leaf.under("carrot") || leaf.under("daikon");
    // Shrinks the icon only; the sprite in the hand keeps its size of 2.
    const float scale = leaf.has("small") ? 0.5f : 1;

    Handhelds item;
    item.slot.sprite_Name = picture;
    item.slot.size = 1;
    // 135 is -45 plus half a turn, so both kinds lie along the same diagonal, the upturned ones
    // the other way round. No path is of both kinds.
    item.slot.angle = upturned ? 135 : lengthy ? -45 : 0;
    item.slot.scale = {scale, scale};
    // The hand poses share one sprite, while their icons keep names of their own: empty.kiss shows
    // Empty_Kiss in the slot and Empty in the hand.
    item.sprite.sprite_Name = leaf.under("empty") ? "Empty" : picture;
    item.sprite.size = 2;
    item.sprite.depth_Custom = design.layered;
    item.sprite.trilinear.position = design.light;
    item.actions = actions_of(leaf, design);
    item.pivot.position = design.pivot;
    item.state.common = place_of(design.common, common_set_words);
    const bool namesake = std::ranges::count(plus_set_words, design.common) > 0;
    // A plus set named in the design wins; otherwise the common word is tried among the plus
    // words. A single flower gets Flower__Single, the mug gets Cup__Mug if that word is listed
    // there, and a thing with neither gets Empty.
    item.state.plus = place_of(!design.plus.empty() ? design.plus : namesake ? design.common : "Empty", plus_set_words);
    return item;
}

}

void handheld_table() { sold_table(sold_things, handheld_names, offer, thing_of); }
