#pragma once
#include "wave.h"

// An animal's throat: cords that beat, the air that hisses along, and a mouth that shapes both.
struct Throat {
    std::vector<Mouth> mouths;  // what mouth and nose let through
    float breath = 0.2f;        // how much air
    float rough = 0.04f;        // how much one beat differs from the next: 0.01 sings, 0.2 rattles
    float limp = 0;             // how much weaker every second beat is: 0.4 bleats
    Curve wide = 1;             // moves all mouths at once, as a jaw that opens
};
Wave call(float seconds, const Curve& hz, const Throat&);
