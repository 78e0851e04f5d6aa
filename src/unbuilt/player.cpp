#include "player/input/standard.h"
#include "player/moves/action.h"
#include "player/moves/air.h"
#include "player/moves/ground.h"
#include "unbuilt/unbuilt.h"
// clang-format off

void Player__State__Standard__Action__Hand__Hand_In_Hand::Idle__Front() { UNBUILT; }
void Player__State__Standard__Action__Hand__Hand_In_Hand::Jump__Back__Input() { UNBUILT; }
void Player__State__Standard__Action__Hand__Hand_In_Hand::Jump__Front(int) { UNBUILT; }
void Player__State__Standard__Action__Hand__Hand_In_Hand::Jump__Middle__Input() { UNBUILT; }
void Player__Physics::Guest__Movement() { UNBUILT; }
void Player__Physics::Guest__Check__Relieve() { UNBUILT; }
void Player__State__Standard__Action__Hand__Hand_In_Hand::Greet() { UNBUILT; }
bool Player__State__Standard__Action__Hand__Hand_In_Hand::Term__Join() { UNBUILT; return false; }
void Player__State__Standard__Action__Hand__Hand_In_Hand::Join__Interact() { UNBUILT; }
void Vehicle__Start(int, int) { UNBUILT; }
