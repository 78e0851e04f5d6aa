#include "player/player_manager.h"
#include "player/state_air.h"
#include "unbuilt/unbuilt.h"

void Player__Manager::Prev__Record() { UNBUILT; }
bool Player__Manager::Term__Idle() { UNBUILT; return false; }
void Player__Manager::_Update() { UNBUILT; }
void Player__Manager::Handheld_Trilinear_Refresh() { UNBUILT; }
void Player__Physics::Position__Set(float, float) { UNBUILT; }
void Player__Physics::Position__Set__X(float) { UNBUILT; }
void Player__State__Standard__Air::Tumble__Explode(Vec2, int) { UNBUILT; }
