#include "audio/surroundings.h"
#include "unbuilt/unbuilt.h"

Surroundings Surroundings::Now() { UNBUILT; return {}; }
bool Surroundings::On_Screen(Vec2, int) { UNBUILT; return false; }
void Surroundings::Send(int, Vec2, int) { UNBUILT; }
