#include "engine/picture.h"

// Beside who sits in a train: where it will go.
void player_arrow() {
    grid("Player_Arrow", R"(
        ..yy....
        ..yly...
        yyylly..
        yllllly.
        ylllllLY
        YYYllLY.
        ..YLLY..
        ..YYY...)");
}
