#include "objects/objects_manager.h"
#include "unbuilt/unbuilt.h"
// clang-format off

void Objects__Manager::Init() { UNBUILT; }
void Objects__Manager::_Update() { UNBUILT; }
void Objects__Manager::Collider_Refresh() { UNBUILT; }
void Objects__Manager::Add(int, Vec2, int, bool, bool) { UNBUILT; }
bool Objects__Manager::Check_Remove(int, Vec2) { UNBUILT; return false; }
bool Objects__Manager::Check_Remove(Vec2) { UNBUILT; return false; }
void Objects__Manager::Check_Clear(Vec2) { UNBUILT; }
bool Objects__Manager::Check_Dropper(int&, Vec2) { UNBUILT; return false; }
void Objects__Manager::Explode(Vec2, float) { UNBUILT; }
void Objects__Manager::Rabbit__Feed() { UNBUILT; }
void Objects__Manager::Add_Gacha_Ball_Player(Vec2, int) { UNBUILT; }
std::span<const Vec2> Objects__Manager::Vehicle__Lights() const { UNBUILT; return {}; }
Objects__Main* Objects__Manager::Main(int, int) { UNBUILT; return nullptr; }
bool Objects__Manager::Term_Action(Vec2, bool) { UNBUILT; return false; }
bool Objects__Manager::Term__Kind_Object_Id(int, int) { UNBUILT; return false; }
bool Objects__Manager::Term__Kind__Parent(int, std::string_view, int) { UNBUILT; return false; }
bool Objects__Manager::Term__Ride__Jump(Vec2, Vec2, int&, int&, float&) { UNBUILT; return false; }
bool Objects__Manager::Term__Ride__Touch(Vec2, Vec2, int&, int&) { UNBUILT; return false; }
bool Objects__Manager::Term__Ride__Up(Vec2, int&, int&) { UNBUILT; return false; }
void Objects__Main::_Sprites_Depth(std::span<const int>) { UNBUILT; }
