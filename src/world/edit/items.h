#pragma once

// Between tiles (T) and what a hand holds (H). Column counts from a tile's origin: a television has a place for a
// remote in each of its two. Ids that mean nothing here are answered with 0, the empty hand or the empty tile.
struct Converter__Change__Pick_Up__To {
    static int Handheld(int T, int Toggle = 0);  // a tree gives any gift
};
struct Converter__Change__Pick_Up__Change {
    static int Tile(int T, int Column = 0);  // what stays when its item is taken
};
struct Converter__Change__Pick_Down__To {
    static int Tile(int H, int Dir);  // on the bare floor
};
struct Converter__Change__Pick_Down__Change {
    static int Tile(int T, int H, int Dir, int Column = 0);  // the two together
};
bool becomes_by_hand(int T, int Changed);  // by taking something from this tile, or by putting something to it?
