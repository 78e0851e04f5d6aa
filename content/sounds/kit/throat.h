// An animal's throat: cords that beat, the air that hisses along, and a mouth that shapes both.
#pragma once
#include "wave.h"

struct Throat {
    std::vector<Mouth> mouths;  // what mouth and nose let through
    float breath = .2f;         // how much air
    float rough = .04f;         // how much one beat differs from the next: .01 sings, .2 rattles
    float limp = 0;             // how much weaker every second beat is: .4 bleats
    Curve wide = 1;             // moves all mouths at once, as a jaw that opens
};
Wave call(float seconds, const Curve& hz, const Throat&);
