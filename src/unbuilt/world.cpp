#include "unbuilt/unbuilt.h"
#include "world/edit/converter.h"
// clang-format off

int Converter__Objects::Tile_Id__To__Kind_Id(int) { UNBUILT; return 0; }
