#include "player/moves/action.h"
#include "unbuilt/unbuilt.h"
// clang-format off

void Player__State__Standard__Action__Hand__Hand_In_Hand::Stair__Walk__Front(int) { UNBUILT; }
