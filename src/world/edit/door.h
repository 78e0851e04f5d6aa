#pragma once

// A door opens to the side that the player faces, and never closes on the player. Who opens one by hand tells the
// others to which side; if a wire does, each sees it open the way that he faces himself.
struct Tile_Door {
    static bool Term(int I);
    static int Direction(int S);  // where it stands in this toggle state, if it is switched here
    static void Push_Out(int X);  // it closes at column X
};
