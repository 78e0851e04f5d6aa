#pragma once
#include "player/tiles/occupant.h"

// Who plays an instrument. Its screen makes the notes, and says when one is struck.
struct Player__State__Special__Tile__Instrument : Player__Part {
    static void Handlers(Player__Handlers& on);

    static void Piano__Front();
    static bool Term__Piano__Side(int Dir);  // one stands there, before who sits
    static void Piano__Side(int Dir);
    static void Vibraphone();
    static void Piano_Glass();
    static void Drum_Kit();
    static bool Term__Temple_Block(int Dir);  // one stands there, before who kneels
    static void Temple_Block(int Dir);
    static void Taiko();

    // A note. Who is no longer at that instrument doesn't move.
    static void Piano__Sprite();
    static void Vibraphone__Hit();
    static void Piano_Glass__Hit();
    static void Drum_Kit__Hit();
    static void Temple_Block__Hit__1();
    static void Taiko__Dong();
    static void Taiko__Ka();
};
