#pragma once

struct Player__State__Special__Tile__Tourist_Train {
    static bool Term_Ready();  // it waits at the station
};
struct Player__State__Special__Tile__Instrument {
    static bool Term__Temple_Block(int Dir);  // one stands there, before who kneels
    static void Temple_Block(int Dir);
};
