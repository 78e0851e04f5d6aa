#include "data/init_content.h"
#include "unbuilt/unbuilt.h"
// clang-format off

