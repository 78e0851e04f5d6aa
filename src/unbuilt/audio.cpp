#include "audio/surroundings.h"
#include "unbuilt/unbuilt.h"
// clang-format off

