/*
 * Prepares the player's body in two steps, the second of which starts it without speed.
 */
#include "player/player_manager.h"

#include "world/physics_manager.h"

void Player__Manager::Init__First() { Physics__Manager::_New(phy, {}, 8, 16); }

void Player__Manager::Init__Second() {
    phy.refresh = true;
    phy.speed = {};
    Physics__Manager::State__Start__Position__Offset(phy, true, 2);
}
