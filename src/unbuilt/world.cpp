#include "world/physics_manager.h"
#include "world/tile_manager.h"
#include "unbuilt/unbuilt.h"

void Tile__Manager::Init() { UNBUILT; }
bool Tile__Manager::Init__Container() { UNBUILT; return true; }
bool Tile__Manager::Init__Instantiate() { UNBUILT; return true; }
void Tile__Standard::Init() { UNBUILT; }
void Tile__Toggle::_Update() { UNBUILT; }
void Tile__Explode::_Update() { UNBUILT; }
void Tile__Record::Refresh() { UNBUILT; }
void Physics__Manager::Init() { UNBUILT; }
