/*
 * Gives the effect manager and the tile effects bodies that hold only UNBUILT; type, place and
 * numbers are not read.
 */
#include "render/effect_manager.h"
#include "unbuilt/unbuilt.h"

void Effect__Manager::Init() { UNBUILT; }
void Effect__Manager::_Update() { UNBUILT; }
void Effect__Manager::Set__Type(int, Vec2, int, int) { UNBUILT; }
void Effect__Type__Tile::Tile(int, Vec2, int, int) { UNBUILT; }
void Effect__Type__Tile::Debris__Tile(Vec2, int) { UNBUILT; }
void Effect__Manager::_Set(int, Vec2, int) { UNBUILT; }
void Effect__Manager::Set__Type__Double(int, Vec2, int, int) { UNBUILT; }
