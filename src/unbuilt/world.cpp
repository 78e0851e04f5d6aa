#include "unbuilt/unbuilt.h"
#include "world/edit/converter.h"
// clang-format off

