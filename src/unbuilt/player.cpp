#include "player/input/standard.h"
#include "player/moves/action.h"
#include "player/moves/air.h"
#include "player/moves/ground.h"
#include "unbuilt/unbuilt.h"
// clang-format off

