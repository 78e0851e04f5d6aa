#pragma once

// A door opens to the side that the player faces, and never closes on the player.
struct Tile_Door {
    static bool Term(int I);
    static int Direction(int S);  // where it stands in this toggle state
    static void Push_Out(int X);  // it closes at column X
};
