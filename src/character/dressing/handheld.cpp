/*
 * Finds where a held thing lies in the hand. Place_In_Hand takes the thing's two set numbers from
 * its record, and for a plus state asks Plus_Slot to turn the action's id into a slot. Plus_Slot
 * searches a table that pairs runs of set ids with runs of action ids, so both rest on ids being
 * consecutive within a group.
 */
#include "character/dressing/handheld.h"

#include "character/dressing/handheld_sets.h"

namespace {

struct Run {
    int first = 0, count = 0;
    // Count 0 makes has() false for any id, so a row with a single group cannot match through
    // second.
    constexpr Run() = default;
    constexpr Run(const auto& group) : first(first_of(group)), count(last_of(group) - first + 1) {}
    constexpr bool has(int id) const { return id >= first && id < first + count; }
};

// A set's slots are the actions of one group, or of two, in their order.
struct Answers {
    Run sets, first, second;
};
constexpr auto& does = _handheld.__state.plus._id;
// The longest row, shoe__Hit, needs 1 + 2 + 4 + 4 = 11 slots, exactly plus.number; a longer group
// needs that number raised too.
constexpr Answers answers[] = {
    {plus_set.flower.single, does.give, does.smell_Flower},
    {plus_set.flower.step, does.give},
    {plus_set.rose, does.give, does.smell_Flower},
    {plus_set.clover, does.give, does.smell_Flower},
    {plus_set.torch, does.torch},
    {plus_set.radish, does.radish},
    {plus_set.hot_Cross_Bun, does.hot_Cross_Bun},
    {plus_set.gingerbread_Man, does.gingerbread_Man},
    {plus_set.cup, does.drink},
    {plus_set.carton_Rectangle, does.drink},
    {plus_set.bottle_Wine, does.drink},
    {plus_set.tissue, does.tissue},
    {plus_set.umberlla.close, does.umberlla.up, does.slash},
    {plus_set.umberlla.open, does.umberlla},
    {plus_set.shoe, does.shoe__Hit},
    {plus_set.broom, does.broom},
    {plus_set.watering_Can, does.watering_Can},
    {plus_set.tv_Remote, does.torch},
    {plus_set.candle, does.torch},
    {plus_set.plunger, does.plunger},
    {plus_set.bottle_Bubble, does.bottle_Bubble},
    {plus_set.whistle, does.whistle},
    {plus_set.trumpet, does.trumpet},
    {plus_set.light_Saber, does.slash},
    {plus_set.laser_Gun, does.gun_Shoot},
    {plus_set.gift_Box, does.give},
    {plus_set.kendama, does.kendama},
    {plus_set.japanese_Reign_Title, does.japanese_Reign_Title},
};

}

int Plus_Slot(int Set, int Plus_State) {
    for (const auto& [sets, first, second] : answers) {
        if (!sets.has(Set)) continue;
        if (first.has(Plus_State)) return Plus_State - first.first;
        // For a closed umberlla, up is slot 0 and slash.down.ready is 1 + 0 = 1.
        if (second.has(Plus_State)) return first.count + Plus_State - second.first;
    }
    return -1;
}

// The reference points into the shared vectors, so it lasts only until they reallocate.
const Handheld_Place& _Dressing::Place_In_Hand(int H, int State_Type, int S) {
    const auto& set = handhelds[H].state;
    if (State_Type == _handheld.__state.type.common) return handheld_Commons[set.common][S];
    const int slot = Plus_Slot(set.plus, S);
    return slot < 0 ? handheld_Commons[set.common][_handheld.__state.common.idle] : handheld_Pluses[set.plus][slot];
}
