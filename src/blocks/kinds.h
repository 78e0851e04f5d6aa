#pragma once
#include <array>

#include "engine/ids.h"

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

    // Which id of its range this is, from 0; -1: it is none of these.
    constexpr int place(int id) const {
        for (const Range& range : ranges)
            if (range.first <= id && id <= range.last) return id - range.first;
        return -1;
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

// Which of a group's ids this is, from 0.
template <class Group>
constexpr int place_in(const Group& group, int id) {
    return id - first_of(group);
}

// The same for a group that has a hidden twin, turned the other way.
template <class Group, class Twin>
constexpr int place_in(const Group& shown, const Twin& hidden, int id) {
    return in(hidden, id) ? place_in(hidden, id) : place_in(shown, id);
}

// Ids are regular, so a place splits like a number into digits; the first is what remains.
//     const auto [size, box, ribbon] = digits<18, 16>(place_in(gift_Boxes, id));
template <int... Bases>
constexpr std::array<int, sizeof...(Bases) + 1> digits(int place) {
    constexpr int bases[] = {Bases...};
    std::array<int, sizeof...(Bases) + 1> all{};
    for (std::size_t i = sizeof...(Bases); i > 0; --i) {
        all[i] = place % bases[i - 1];
        place /= bases[i - 1];
    }
    all[0] = place;
    return all;
}
