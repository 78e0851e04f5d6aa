#include "audio/surroundings.h"
#include "unbuilt/unbuilt.h"
// clang-format off

bool Surroundings::Umbrella() { UNBUILT; return false; }
bool Surroundings::Instrument() { UNBUILT; return false; }
void Surroundings::Send(int, Vec2, int) { UNBUILT; }
