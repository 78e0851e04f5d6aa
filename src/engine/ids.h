#pragma once
#include <array>
#include <bit>
// clang-format off

// A tree of ids is a plain struct of ints, numbered by the compiler in reading order.
//
//     struct Bench { int plain, slope; };
//     struct Park  { Bench bench; int lamp; };
//     inline constexpr Park id = numbered<Park>();     // bench.plain 0, bench.slope 1, lamp 2

template <class Tree>
inline constexpr int count_of = sizeof(Tree) / sizeof(int);

template <class Tree>
consteval Tree numbered(int first = 0) {
    int ids[count_of<Tree>]{};
    for (int i = 0; i < count_of<Tree>; ++i) ids[i] = first + i;  // by index, which compiles twice as fast
    return std::bit_cast<Tree>(ids);
}

// The first and last id of a group. Outside constant expressions the group is not copied: only its ends are read.
template <class Group>
constexpr int first_of(const Group& group) {
    if (std::is_constant_evaluated()) return std::bit_cast<std::array<int, count_of<Group>>>(group).front();
    return reinterpret_cast<const int*>(&group)[0];
}
template <class Group>
constexpr int last_of(const Group& group) {
    if (std::is_constant_evaluated()) return std::bit_cast<std::array<int, count_of<Group>>>(group).back();
    return reinterpret_cast<const int*>(&group)[count_of<Group> - 1];
}

// Is this id in that group? One range test; for a single id, equality.
template <class Group>
constexpr bool in(const Group& group, int id) {
    return static_cast<unsigned>(id - first_of(group)) <= static_cast<unsigned>(last_of(group) - first_of(group));
}
