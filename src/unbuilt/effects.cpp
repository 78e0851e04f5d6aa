#include "render/effect_manager.h"
#include "unbuilt/unbuilt.h"

void Effect__Manager::Init() { UNBUILT; }
void Effect__Manager::_Update() { UNBUILT; }
