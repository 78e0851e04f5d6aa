#include "world/data_manager.h"
#include "unbuilt/unbuilt.h"

void Data__Delete::_Start(int, int) { UNBUILT; }
