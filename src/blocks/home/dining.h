/*
 * Turns the ids of dining furniture into kind, colour, view and drink, so that painters need not
 * know how the ids are laid out. Chair::of and Teapoy::of find the block an id lies in and split
 * its place there into digits, the last one changing fastest. Both take it for granted that the id
 * belongs to their furniture.
 */
#pragma once
#include "blocks/kinds.h"
#include "world/tiles/ids.h"

// Tables, chairs and teapoys, told by their ids. Each comes in 10 single colours, or in 40 pairs.
struct Dining {
    static constexpr auto& small = _Tile::id.home.furniture.small;
    static constexpr auto& one = small.dine.one_Tone;
    static constexpr auto& two = small.dine.two_Tone;
    static constexpr auto& one_Hidden = small.hide.dine.one_Tone;
    static constexpr auto& two_Hidden = small.hide.dine.two_Tone;
    static constexpr int ones = count_of<One_Tone_>, twos = count_of<Two_Tone_>;

    // One with a backrest.
    struct Chair {
        // The order matters: the decoder adds 0 or 1 to foot_4 or standard to reach the second
        // kind of each pair.
        enum Kind { foot_4, foot_3, standard, pad } kind;  // the last two have two tones
        // Right and front are the digits 0 and 1 of a shown id; left occurs in hidden ids alone.
        enum View { right, front, left } view;
        int color;

        // A shown id holds kind, colour and view. In one.chair, place 25 is 1 * 20 + 2 * 2 + 1:
        // foot_3, colour 2, seen from the front.
        static constexpr Chair of(int id) {
            if (in(one.chair, id)) return shown(foot_4, digits<ones, 2>(place_in(one.chair, id)));
            if (in(two.chair, id)) return shown(standard, digits<twos, 2>(place_in(two.chair, id)));
            if (in(one_Hidden.chair, id)) return hidden(foot_4, digits<ones>(place_in(one_Hidden.chair, id)));
            // Reached by elimination, so an id that is no chair would be decoded as a hidden one
            // with two tones.
            return hidden(standard, digits<twos>(place_in(two_Hidden.chair, id)));
        }

    private:
        static constexpr Chair shown(Kind first, std::array<int, 3> place) {
            const auto [kind, color, view] = place;
            return {static_cast<Kind>(first + kind), static_cast<View>(view), color};
        }
        // Hidden ids have no digit for the view. Among those with two tones, place 45 is 1 * 40 +
        // 5: pad, colour 5.
        static constexpr Chair hidden(Kind first, std::array<int, 2> place) {
            const auto [kind, color] = place;
            return {static_cast<Kind>(first + kind), left, color};
        }
    };

    struct Teapoy {
        bool two_Tone;
        int color;
        int drink = -1;  // for Drink::on_Teapoy

        static constexpr int drinks = count_of<Teapoy_Combine_>;
        // Shown teapoys are bare and their place is the colour. Hidden ones hold a whole set of
        // drinks for each colour, so the quotient by drinks is the colour and the remainder the
        // drink.
        static constexpr Teapoy of(int id) {
            if (in(one.teapoy, id)) return {false, place_in(one.teapoy, id)};
            if (in(two.teapoy, id)) return {true, place_in(two.teapoy, id)};
            const bool two_Tone = in(two_Hidden.teapoy, id);
            const int first = two_Tone ? first_of(two_Hidden.teapoy) : first_of(one_Hidden.teapoy);
            const auto [color, drink] = digits<drinks>(id - first);
            return {two_Tone, color, drink};
        }
    };
};
