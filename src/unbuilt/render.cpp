#include "render/effects/manager.h"
#include "unbuilt/unbuilt.h"
// clang-format off

void Effect__Manager::Init() { UNBUILT; }
void Effect__Manager::_Update() { UNBUILT; }
void Effect__Manager::Set__Type(int, Vec2, int, int) { UNBUILT; }
void Effect__Type__Tile::Tile(int, Vec2, int, int) { UNBUILT; }
void Effect__Type__Tile::Debris__Tile(Vec2, int) { UNBUILT; }
void Effect__Manager::_Set(int, Vec2, int) { UNBUILT; }
void Effect__Manager::Set__Type__Color(int, Vec2, int, Color, int) { UNBUILT; }
void Effect__Manager::Set__Type__Double(int, Vec2, int, int) { UNBUILT; }
void Effect__Manager::End__Check(int) { UNBUILT; }
void Effect__Manager::Set__Send(int, Vec2, int) { UNBUILT; }
int Effect__Manager::Set__Slot(int, Vec2, int) { UNBUILT; return -1; }
bool Effect__Manager::Term__Interact__Point(Vec2) { UNBUILT; return false; }
void Effect__Type__Movement::Speed_Line__Instantiate__Start() { UNBUILT; }
bool Effect__Type__Movement::Term__Speed_Line__Instantiate() { UNBUILT; return false; }
