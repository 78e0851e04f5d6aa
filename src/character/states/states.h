#pragma once
#include "character/states/ids.h"
#include "engine/id_set.h"

// A question about what a character is doing: if (Hop(S)) ...
using States = Id_Set<_id.number>;

template <class... Member>
constexpr States under(const Member&... members) {
    States all;
    (all.add(members), ...);
    return all;
}

// Every state from the first group to the last, both included.
template <class First, class Last>
constexpr States from_to(const First& first, const Last& last) {
    States all;
    all.add(first_of(first), last_of(last));
    return all;
}

// What the appearance of a state chooses from.
inline constexpr struct Character__State {
    struct {
        int standard = 0;
        struct {
            int back = 1, front = 2;
        } front;
    } _depth;  // which set of sprite depths
    struct {
        struct {
            int standard = 0, handprint = 1;
        } lower;
        struct {
            int standard = 0, shy = 1;
        } upper;
    } _face_Plus;
    struct {
        int standard = 0, standard_Plump = 1, standard_Down = 2, standard_Up = 3, side = 4, front = 5, front_Down = 6,
            back = 7, back_Up = 8;
    } _head;
    struct {
        int full = 0, eat = 1, open_2 = 2, open_3 = 3;
    } _mouth;
    struct {
        int standard = 0, standard_Up = 1, standard_Slide = 2, side = 3, front = 4, front_Down = 5, back = 6,
            back_Up = 7;
        struct {
            struct {
                int back = 0, middle = 1, front = 2;
            } _depth;
        } _back;
    } _hair;
    struct {
        int standard = 0, standard_Down = 1, standard_Up = 2, standard_Slide = 3, side = 4, front = 5, front_Down = 6,
            back = 7, back_Up = 8;
    } _hat;
    struct {
        struct {
            int arm_Left = 0, arm_Right = 1, body = 2;
        } pivot;
        struct {
            int tile = 0;  // as deep as the tile in use
            struct {
                int back = 1, middle = 2, front = 3;
            } back;
            struct {
                int back = 4, middle = 5, front = 6;
            } middle;
            struct {
                int back = 7, front = 8;
            } front;
        } depth;
    } _handheld;
} Character__State;
