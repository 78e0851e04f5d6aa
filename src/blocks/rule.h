#pragma once
#include <span>

#include "blocks/drawing/animation.h"
#include "blocks/drawing/sound.h"
#include "blocks/items.h"
#include "core/palette.h"
#include "world/tiles/tile.h"

// Some kinds of tile: groups and single ids, up to twelve.
struct Kinds {
    struct Range {
        int first = 0, last = -1, step = 1, width = 1;  // of each `step` ids the first `width` ones
    } ranges[12];

    template <class... Group>
    constexpr Kinds(const Group&... groups) {
        int i = 0;
        ((ranges[i++] = range(groups)), ...);
    }

    template <class Group>
    static constexpr Range range(const Group& group) {
        return {first_of(group), last_of(group)};
    }
    static constexpr Range range(const Range& given) { return given; }
};

// From one group to another.
template <class First, class Last>
constexpr Kinds::Range from(const First& first, const Last& last) {
    return {first_of(first), last_of(last)};
}

// The same part of each unit of a group: the yellow flames of all lamps are every(lamps, lamps.small,
// lamps.small.yellow).
template <class Group, class Unit, class Part>
constexpr Kinds::Range every(const Group& group, const Unit& unit, const Part& part) {
    const Kinds::Range all = Kinds::range(group);
    return {all.first + first_of(part) - first_of(unit), all.last, count_of<Unit>, count_of<Part>};
}

// A rule says something of some kinds. Where several speak of the same thing, the first one counts: who draws a tile
// may stand in one rule, its light in another.
struct Rule {
    Kinds of;
    Item is;
};
using Rules = std::span<const Rule>;

// The families. A new one gets its line here and in items.cpp.
Rules Nature_Land(), Nature_Element(), Nature_Object(), Village_Rules(), Home_Rules(), Place_Rules(), Block_Rules(),
    Other_Rules();

// Words for the rules.
namespace rules {
inline constexpr auto& id = _Tile::id;
inline constexpr auto& step = Block__Animation::_id;
inline constexpr auto& noise = Block__Sound::_id;
constexpr Item::Motion move(int type, int from = 0, int to = 127) {
    return {static_cast<std::int8_t>(type), static_cast<std::int8_t>(from), static_cast<std::int8_t>(to)};
}
constexpr Item::Noise sound(int kind, int from = 0, int to = 127) {
    return {static_cast<std::int8_t>(kind), static_cast<std::int8_t>(from), static_cast<std::int8_t>(to)};
}
constexpr Item::Noise dry(int kind) {
    Item::Noise made = sound(kind);
    made.dry = true;
    return made;
}
constexpr std::int8_t sway_Rain = static_cast<std::int8_t>(step.step_2.time_0_075);
constexpr Item sways{.moves = {move(step.flower)}, .rain = sway_Rain};  // flowers, wherever they grow
constexpr Item::Light glow(Item::Light light, Color color) {
    light.color = color;
    return light;
}
struct Glow {
    static constexpr Color red = _Palette::_red._2_25, orange_A = _Palette::_orange.a._2,
                           yellow = _Palette::_yellow._1_5, green = _Palette::_green.light,
                           blue_B = _Palette::_blue.b._2, blue = _Palette::_blue.light,
                           purple = _Palette::_purple._light._1, pink = _Palette::_pink.a._1, white = _Palette::white;
};
}
