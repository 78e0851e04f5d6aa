#pragma once
#include <cstdint>

#include "engine/ids.h"

// A question about ids, asked with one bit test. Members are single ids, whole groups of ids and other sets.
//     constexpr States Hop = under(_id.jump, _id.fly.carry) - _id.jump.action;
//     if (Hop(S)) ...
// A number that is no id is in no set.
template <int count>
class Id_Set {
public:
    constexpr bool operator()(int id) const {
        return static_cast<unsigned>(id) < static_cast<unsigned>(count) && (bits[id / 64] >> (id % 64) & 1);
    }

    constexpr void add(int first, int last) {
        for (; first <= last; ++first) bits[first / 64] |= std::uint64_t{1} << (first % 64);
    }
    template <class Group>
    constexpr void add(const Group& group) {
        add(first_of(group), last_of(group));
    }
    constexpr void add(const Id_Set& more) {
        for (int i = 0; i < words; ++i) bits[i] |= more.bits[i];
    }

    template <class Member>
    friend constexpr Id_Set operator-(Id_Set all, const Member& less) {
        Id_Set out;
        out.add(less);
        for (int i = 0; i < words; ++i) all.bits[i] &= ~out.bits[i];
        return all;
    }
    friend constexpr Id_Set operator|(Id_Set all, const Id_Set& more) {
        all.add(more);
        return all;
    }

private:
    static constexpr int words = (count + 63) / 64;
    std::uint64_t bits[words]{};
};
