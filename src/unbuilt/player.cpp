#include "player/player_manager.h"
#include "unbuilt/unbuilt.h"

void Player__Manager::Init__First() { UNBUILT; }
void Player__Manager::Init__Second() { UNBUILT; }
void Player__Manager::Prev__Record() { UNBUILT; }
bool Player__Manager::Term__Idle() { UNBUILT; return false; }
void Player__Manager::_Update() { UNBUILT; }
