/*
 * Answers yes-or-no questions about a kind of tile from its number. The interaction queries go
 * through Has, which reads one flag from the tile's entry in the table, and the broader ones join
 * several narrow queries with "or" or "and". The Id queries compare the number itself or ask the
 * table about its slot type. Nothing is stored here, so once the table is filled the calls can
 * come in any order.
 */
#pragma once
#include "world/tile.h"

// What a kind of tile offers, wherever it stands. No tile (-1) offers nothing.
struct Tile__Term {
    static bool Has(int I, int Interact) {
        return static_cast<std::size_t>(I) < _Tile.tiles.size() &&
               _Tile.tiles[static_cast<std::size_t>(I)].interacts[static_cast<std::size_t>(Interact)];
    }
    static bool Interact__Water(int I) { return Has(I, flag.liquid.water); }
    static bool Interact__Waterfall(int I) { return Has(I, flag.liquid.waterfall); }
    static bool Interact__Lava(int I) { return Has(I, flag.liquid.lava); }
    static bool Interact__Explode(int I) { return Has(I, flag.explode); }
    static bool Interact__Pick__Squat(int I) { return Has(I, flag.pick.squat); }
    static bool Interact__Pick__Up(int I) { return Has(I, flag.pick.up); }
    static bool Interact__Pick__Change(int I) { return Has(I, flag.pick.change); }
    static bool Interact__Pick__Unchange(int I) { return Has(I, flag.pick.unchange); }
    static bool Interact__Food(int I) { return Has(I, flag.food); }
    static bool Interact__Kiss(int I) { return Has(I, flag.kiss); }
    static bool Interact__Stair(int I) { return Has(I, flag.stair); }
    static bool Interact__Climb__Front__Free(int I) { return Has(I, flag.climb.front.free); }
    static bool Interact__Climb__Front__Vertical(int I) { return Has(I, flag.climb.front.vertical); }
    static bool Interact__Climb__Side__Left(int I) { return Has(I, flag.climb.side.left); }
    static bool Interact__Climb__Side__Right(int I) { return Has(I, flag.climb.side.right); }
    static bool Interact__Sit__Front(int I) { return Has(I, flag.sit.front); }
    static bool Interact__Sit__Left(int I) { return Has(I, flag.sit.left); }
    static bool Interact__Sit__Right(int I) { return Has(I, flag.sit.right); }
    // Not part of Interact__Sit or Interact__Sit__All, so a tile with this flag alone does not
    // count as a seat.
    static bool Interact__Sit__Change_Direction(int I) { return Has(I, flag.sit.change_Direction); }
    static bool Interact__Kneel(int I) { return Has(I, flag.kneel); }
    static bool Interact__Recline__Left(int I) { return Has(I, flag.recline.left); }
    static bool Interact__Recline__Right(int I) { return Has(I, flag.recline.right); }
    static bool Interact__Recline__Front(int I) { return Has(I, flag.recline.front); }
    static bool Interact__Defecate__Front(int I) { return Has(I, flag.defecate.front); }
    static bool Interact__Defecate__Left(int I) { return Has(I, flag.defecate.left); }
    static bool Interact__Defecate__Right(int I) { return Has(I, flag.defecate.right); }
    // The tub and the two sides of its hose are separate flags, and none of these three queries
    // implies another.
    static bool Interact__Bathtub(int I) { return Has(I, flag.bathtub.enable); }
    static bool Interact__Bathtub__Hose__Left(int I) { return Has(I, flag.bathtub.hose.left); }
    static bool Interact__Bathtub__Hose__Right(int I) { return Has(I, flag.bathtub.hose.right); }
    static bool Interact__Shower__Front(int I) { return Has(I, flag.shower.front); }
    static bool Interact__Shower__Right(int I) { return Has(I, flag.shower.right); }
    static bool Interact__Shower__Left(int I) { return Has(I, flag.shower.left); }
    static bool Interact__Swing(int I) { return Has(I, flag.swing); }
    static bool Interact__Armoire(int I) { return Has(I, flag.armoire); }
    static bool Interact__Tent(int I) { return Has(I, flag.tent); }
    static bool Interact__Rocking_Horse(int I) { return Has(I, flag.rocking_Horse); }
    static bool Interact__Piano__Front(int I) { return Has(I, flag.piano.front); }
    static bool Interact__Vibraphone(int I) { return Has(I, flag.vibraphone); }
    static bool Interact__Piano_Glass(int I) { return Has(I, flag.piano_Glass); }
    static bool Interact__Drum_Kit(int I) { return Has(I, flag.drum_Kit); }
    static bool Interact__Taiko(int I) { return Has(I, flag.taiko); }
    static bool Interact__Tourist_Train(int I) { return Has(I, flag.tourist_Train); }

    // Leaves the waterfall out; use Interact__Liquid where a waterfall should count as well.
    static bool Interact__Liquid__Standard(int I) { return Interact__Water(I) || Interact__Lava(I); }
    static bool Interact__Liquid(int I) { return Interact__Liquid__Standard(I) || Interact__Waterfall(I); }
    static bool Interact__Sit__Side(int I) { return Interact__Sit__Left(I) || Interact__Sit__Right(I); }
    // One direction is enough here. A tile with only sit.left passes this and Interact__Sit__Side,
    // but not Interact__Sit__All.
    static bool Interact__Sit(int I) { return Interact__Sit__Side(I) || Interact__Sit__Front(I); }
    // Needs all three directions at once: left and right without front gives false.
    static bool Interact__Sit__All(int I) {
        return Interact__Sit__Left(I) && Interact__Sit__Right(I) && Interact__Sit__Front(I);
    }
    static bool Interact__Recline(int I) {
        return Interact__Recline__Left(I) || Interact__Recline__Right(I) || Interact__Recline__Front(I);
    }
    // The sleep flags have no query for a single direction, so this reads them through Has
    // directly.
    static bool Interact__Sleep(int I) {
        return Has(I, flag.sleep.left) || Has(I, flag.sleep.right) || Has(I, flag.sleep.front);
    }
    static bool Interact__Defecate__Side(int I) { return Interact__Defecate__Left(I) || Interact__Defecate__Right(I); }
    static bool Interact__Defecate(int I) { return Interact__Defecate__Side(I) || Interact__Defecate__Front(I); }
    // The strict counterpart of Interact__Defecate: a tile with two of the three directions passes
    // that one and fails this one.
    static bool Interact__Defecate__All(int I) {
        return Interact__Defecate__Left(I) && Interact__Defecate__Right(I) && Interact__Defecate__Front(I);
    }
    static bool Interact__Shower(int I) {
        return Interact__Shower__Front(I) || Interact__Shower__Right(I) || Interact__Shower__Left(I);
    }

    // Turns the level into a yes or no: 0 gives false, anything else true. The bound test keeps -1
    // out of the table as in Has.
    static bool Light(int I) {
        return static_cast<std::size_t>(I) < _Tile.tiles.size() && _Tile.tiles[static_cast<std::size_t>(I)].light_Level;
    }

    // Takes a cell, not a kind of tile. The overloads differ only in the number of arguments, so a
    // call with one number asks about a kind.
    static bool Interact__Liquid__Standard(int X, int Y);      // is there water or lava in this cell?

    // Compares numbers without reading the table, so it also works at compile time.
    static constexpr bool Id__Empty(int I) { return I == _Tile.id.empty; }
    // Goes by slot type, not by interaction flag, and hands the number on without the range test
    // that Has makes.
    static bool Id__Animal(int I) { return _Tile.Term_Slot_Type_All(I, _Tile.slot_Type._nature.animal); }
    static bool Id__Drink(int I) { return _Tile.Term_Slot_Type_All(I, _Tile.slot_Type.drink); }
    static bool Id__Drink__Hide(int I);
    static bool Id__Covered(int I);                            // keeps the rain off
    static bool Id__Pick__Handheld_Up__Skip_Record(int I);     // picked up, it is not remembered as what the hand holds

private:
    // Shortens the index names used above. Member function bodies are compiled as if the struct
    // were complete, so they can use it before this line.
    static constexpr auto& flag = _Tile::interact;
};
