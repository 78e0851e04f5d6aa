#include "player/input/standard.h"
#include "player/moves/action.h"
#include "player/moves/air.h"
#include "player/moves/ground.h"
#include "unbuilt/unbuilt.h"
// clang-format off

bool Player__Input__Standard__Action__Handheld::Term__Handheld__Give(Vec2) { UNBUILT; return false; }
bool Player__Input__Standard__Action__Handheld::Term__Handheld__Give__Guest(Vec2) { UNBUILT; return false; }
bool Player__Input__Standard__Action__Handheld::Term__Handheld__Umberlla__Shelter(Vec2) { UNBUILT; return false; }
bool Player__Input__Standard__Action__Handheld::Term__Umberlla__Together__Join(Vec2, int) { UNBUILT; return false; }
void Player__State__Special__Handheld::Trumpet__End() { UNBUILT; }
void Player__State__Special__Handheld::Trumpet__Start() { UNBUILT; }
void Player__State__Special__Handheld::Tv_Remote__End() { UNBUILT; }
void Player__State__Special__Objects::Ride_State__Jump__Fall() { UNBUILT; }
void Player__State__Special__Objects::State__Jump__Grounded() { UNBUILT; }
void Player__State__Special__Objects::End__Destory() { UNBUILT; }
void Player__State__Special__Objects::_Start(int, int, Ride_Start) { UNBUILT; }
void Player__State__Standard__Action__Hand__Hand_In_Hand::Idle__Front() { UNBUILT; }
void Player__State__Standard__Action__Hand__Hand_In_Hand::Jump__Back__Input() { UNBUILT; }
void Player__State__Standard__Action__Hand__Hand_In_Hand::Jump__Front(int) { UNBUILT; }
void Player__State__Standard__Action__Hand__Hand_In_Hand::Jump__Middle__Input() { UNBUILT; }
void Player__State__Standard__Action__Handheld::Give__Ready() { UNBUILT; }
void Player__State__Standard__Action__Handheld__Daily::Broom_Sweep__Action() { UNBUILT; }
void Player__State__Standard__Action__Handheld__Daily::Umberlla__Close__Up() { UNBUILT; }
void Player__State__Standard__Action__Handheld__Daily::Umberlla__Open__Up() { UNBUILT; }
void Player__State__Standard__Action__Handheld__Daily::Umberlla__Shelter() { UNBUILT; }
void Player__State__Standard__Action__Handheld__Daily::Umberlla__Together__Interact() { UNBUILT; }
void Player__State__Standard__Action__Handheld__Daily::Umberlla__Together__Standard() { UNBUILT; }
void Player__State__Standard__Ground__Static__Squat::Kneel_Give__Ready() { UNBUILT; }
void Player__Physics::Guest__Movement() { UNBUILT; }
void Player__Physics::Guest__Check__Relieve() { UNBUILT; }
void Player__State__Standard__Action__Hand__Hand_In_Hand::Greet() { UNBUILT; }
bool Player__State__Standard__Action__Hand__Hand_In_Hand::Term__Join() { UNBUILT; return false; }
void Player__State__Standard__Action__Hand__Hand_In_Hand::Join__Interact() { UNBUILT; }
