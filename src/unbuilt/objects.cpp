#include "objects/objects_manager.h"
#include "unbuilt/unbuilt.h"

void Objects__Manager::Init() { UNBUILT; }
void Objects__Manager::_Update() { UNBUILT; }
