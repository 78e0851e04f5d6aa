/*
 * Turns the interaction flags in the tile table into named yes-or-no questions about a kind. Has
 * checks the number and reads one flag; Any and All combine several flags, and the public
 * constants are pointers to their instances, so they are called like functions. The aliases and
 * templates have to stand above these constants, because the initializer of a static member sees
 * only what is declared before it.
 */
#pragma once
#include "world/tiles/tile.h"

// What a kind of tile offers, wherever it stands. No tile (-1) offers nothing.
struct Tile__Term {
    // The range check comes first and stops the evaluation, so the table is never read with a bad
    // number.
    static bool Has(int I, int Interact) { return Known(I) && _Tile.tiles[I].interacts[Interact]; }
    // One of the flags is enough; with an empty list it would be false.
    template <int... Interacts>
    static bool Any(int I) {
        return (Has(I, Interacts) || ...);
    }
    // Every flag is needed; with an empty list it would be true.
    template <int... Interacts>
    static bool All(int I) {
        return (Has(I, Interacts) && ...);
    }

private:
    // The cast turns -1 into the largest size_t, so a single comparison rejects negative numbers
    // and those past the end.
    static bool Known(int I) { return static_cast<std::size_t>(I) < _Tile.tiles.size(); }
    // These are constexpr so that their members can serve as template arguments below.
    static constexpr auto& is = _Tile::interact;
    static constexpr auto &sit = is.sit, &lie = is.recline, &relieve = is.defecate;
    static constexpr auto& wash = is.shower;

public:
    static constexpr auto Interact__Water = Any<is.liquid.water>, Interact__Waterfall = Any<is.liquid.waterfall>,
                          Interact__Lava = Any<is.liquid.lava>,
                          Interact__Liquid = Any<is.liquid.water, is.liquid.waterfall, is.liquid.lava>;

    static constexpr auto Interact__Pick__Squat = Any<is.pick.squat>, Interact__Pick__Up = Any<is.pick.up>,
                          Interact__Pick__Change = Any<is.pick.change>,
                          Interact__Pick__Unchange = Any<is.pick.unchange>;

    static constexpr auto Interact__Climb__Front__Free = Any<is.climb.front.free>,
                          Interact__Climb__Front__Vertical = Any<is.climb.front.vertical>;

    // A seat with only the left and front flags is true for Side, Front and Sit, but false for
    // All, which needs both sides and the front.
    static constexpr auto Interact__Sit__Front = Any<sit.front>, Interact__Sit__Side = Any<sit.left, sit.right>,
                          Interact__Sit = Any<sit.left, sit.right, sit.front>,
                          Interact__Sit__All = All<sit.left, sit.right, sit.front>,
                          Interact__Sit__Change_Direction = Any<sit.change_Direction>;

    static constexpr auto Interact__Defecate__Front = Any<relieve.front>,
                          Interact__Defecate__Side = Any<relieve.left, relieve.right>,
                          Interact__Defecate = Any<relieve.left, relieve.right, relieve.front>,
                          Interact__Defecate__All = All<relieve.left, relieve.right, relieve.front>;

    static constexpr auto Interact__Shower = Any<wash.left, wash.right, wash.front>;

    static constexpr auto Interact__Explode = Any<is.explode>, Interact__Food = Any<is.food>,
                          Interact__Kiss = Any<is.kiss>, Interact__Stair = Any<is.stair>,
                          Interact__Swing = Any<is.swing>, Interact__Armoire = Any<is.armoire>,
                          Interact__Rocking_Horse = Any<is.rocking_Horse>, Interact__Piano__Front = Any<is.piano.front>;

    // Any level other than 0 counts as light.
    static bool Light(int I) { return Known(I) && _Tile.tiles[I].light_Level; }

    static bool Id__Drink(int I) { return _Tile.Term_Slot_Type_All(I, _Tile.slot_Type.drink); }
    static bool Id__Covered(int I);                         // keeps the rain off
    static bool Id__Pick__Handheld_Up__Skip_Record(int I);  // picked up, it is not remembered as what the hand holds
};
