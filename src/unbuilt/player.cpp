#include "player/input/standard.h"
#include "player/moves/action.h"
#include "player/moves/air.h"
#include "player/moves/ground.h"
#include "player/moves/tile.h"
#include "unbuilt/unbuilt.h"
// clang-format off

bool Player__Input::Term__Touch__UI_Gameplay__Look(Vec2, Vec2) { UNBUILT; return false; }
bool Player__Input__Special::Term() { UNBUILT; return false; }
bool Player__Input__Standard__Action::Term() { UNBUILT; return false; }
bool Player__Input__Standard__Action__Hand::Term__Action__Up() { UNBUILT; return false; }
bool Player__Input__Standard__Action__Hand::Term__Kiss_(Vec2) { UNBUILT; return false; }
bool Player__Input__Standard__Action__Hand::Term__Pick__Objects__Up(Asked_By) { UNBUILT; return false; }
bool Player__Input__Standard__Action__Hand::Term__To__Action__Air(int) { UNBUILT; return false; }
bool Player__Input__Standard__Action__Hand::Term__To__Action__Ground() { UNBUILT; if (keys().action.start) Player__State__Standard__Action__Hand::Action__Standard(); return keys().action.start; }
bool Player__Input__Standard__Action__Handheld::Term__Handheld__Give(Vec2) { UNBUILT; return false; }
bool Player__Input__Standard__Action__Handheld::Term__Handheld__Give__Guest(Vec2) { UNBUILT; return false; }
bool Player__Input__Standard__Action__Handheld::Term__Handheld__Umberlla__Shelter(Vec2) { UNBUILT; return false; }
bool Player__Input__Standard__Action__Handheld::Term__Umberlla__Together__Join(Vec2, int) { UNBUILT; return false; }
void Player__Input__Standard__Action__Objects::Throw__Action() { UNBUILT; }
bool Player__Input__Standard__Air__Broom_Fly::Term() { UNBUILT; return false; }
bool Player__Input__Standard__Interact::Term() { UNBUILT; return false; }
void Player__Input__Standard__Ground__Static__Squat::Idle__To__Action__Handheld_Give__Guide(int) { UNBUILT; }
bool Player__Physics__Renew__Interact::Term__Climb__End() { UNBUILT; return false; }
bool Player__Physics__Renew__Interact::Term__Stair__End() { UNBUILT; return false; }
bool Player__Physics__Renew__Interact::Term__To_Special() { UNBUILT; return false; }
bool Player__Physics__Renew__Interact::Term__To_Special__(Vec2&, Asked_By) { UNBUILT; return false; }
bool Player__Physics__Renew__Interact::Term__To_UI() { UNBUILT; return false; }
bool Player__Physics__Renew__Interact::Term__To__Climb__Side() { UNBUILT; return false; }
bool Player__Physics__Renew__Interact::Term__To__Dash_Slide() { UNBUILT; return false; }
bool Player__Physics__Renew__Interact::Term__To__Stair__Climb__Front() { UNBUILT; return false; }
bool Player__Physics__Renew__State__Special::Term() { UNBUILT; return false; }
void Player__Physics__Slide::Check() { UNBUILT; }
void Player__Physics__Slide::End__Input() { UNBUILT; }
void Player__Physics__Slide::Start(int, int, int) { UNBUILT; }
void Player__State__Common::Blow_Bubble__Check_Is_Continue(Resume) { UNBUILT; }
void Player__State__Common::Gun_Shoot__Action(Vec2) { UNBUILT; }
bool Player__State__Common::Term__Eat__Tile__Key(Vec2) { UNBUILT; return false; }
bool Player__State__Common::Term__Handheld_Drop__Tile(Vec2, Drop) { UNBUILT; return false; }
bool Player__State__Common::Term__Handheld_Get__Guest(Vec2) { UNBUILT; return false; }
bool Player__State__Common::Term__Handheld_Get__Tile(Vec2) { UNBUILT; return false; }
void Player__State__Special::End() { UNBUILT; }
void Player__State__Special::Init() { UNBUILT; }
void Player__State__Special__Handheld::Trumpet__End() { UNBUILT; }
void Player__State__Special__Handheld::Trumpet__Start() { UNBUILT; }
void Player__State__Special__Handheld::Tv_Remote__End() { UNBUILT; }
void Player__State__Special__Objects::Ride_State__Jump__Fall() { UNBUILT; }
void Player__State__Special__Objects::State__Jump__Grounded() { UNBUILT; }
void Player__State__Special__Objects::_Start(int, int, Ride_Start) { UNBUILT; }
void Player__State__Special__Tile__Instrument::Temple_Block(int) { UNBUILT; }
bool Player__State__Special__Tile__Instrument::Term__Temple_Block(int) { UNBUILT; return false; }
bool Player__State__Special__Tile__Tourist_Train::Term_Ready() { UNBUILT; return false; }
void Player__State__Standard__Action__Hand::Action__Carry(Carry_Action_Start) { UNBUILT; }
void Player__State__Standard__Action__Hand::Clapping__Action() { UNBUILT; }
void Player__State__Standard__Action__Hand::Cover__Ears__End() { UNBUILT; }
void Player__State__Standard__Action__Hand::Eat__Tile__Ready() { UNBUILT; }
void Player__State__Standard__Action__Hand::Kiss__Ready() { UNBUILT; }
bool Player__State__Standard__Action__Hand::Term__Action__Up__Interact(Vec2) { UNBUILT; return false; }
bool Player__State__Standard__Action__Hand::Term__Action__Up__Pick_Handheld_Up(Vec2) { UNBUILT; return false; }
void Player__State__Standard__Action__Hand__Hand_In_Hand::Idle__Front() { UNBUILT; }
void Player__State__Standard__Action__Hand__Hand_In_Hand::Jump__Back__Input() { UNBUILT; }
void Player__State__Standard__Action__Hand__Hand_In_Hand::Jump__Front(int) { UNBUILT; }
void Player__State__Standard__Action__Hand__Hand_In_Hand::Jump__Middle__Input() { UNBUILT; }
void Player__State__Standard__Action__Handheld::Give__Ready() { UNBUILT; }
void Player__State__Standard__Action__Handheld__Daily::Blow_Bubble__Action(Resume) { UNBUILT; }
void Player__State__Standard__Action__Handheld__Daily::Broom_Sweep__Action() { UNBUILT; }
void Player__State__Standard__Action__Handheld__Daily::Sneeze__Ready() { UNBUILT; }
void Player__State__Standard__Action__Handheld__Daily::Umberlla__Close__Up() { UNBUILT; }
void Player__State__Standard__Action__Handheld__Daily::Umberlla__Open__Up() { UNBUILT; }
void Player__State__Standard__Action__Handheld__Daily::Umberlla__Shelter() { UNBUILT; }
void Player__State__Standard__Action__Handheld__Daily::Umberlla__Together__Interact() { UNBUILT; }
void Player__State__Standard__Action__Handheld__Daily::Umberlla__Together__Standard() { UNBUILT; }
void Player__State__Standard__Action__Handheld__Weapon::Gun_Shoot__Action(int) { UNBUILT; }
void Player__State__Standard__Action__Handheld__Weapon::Gun_Shoot__End() { UNBUILT; }
void Player__State__Standard__Action__Handheld__Weapon::Slash__Action__Interact(Vec2, int) { UNBUILT; }
void Player__State__Standard__Action__Handheld__Weapon::Slash__Down__Ready(int) { UNBUILT; }
void Player__State__Standard__Action__Handheld__Weapon::Slash__Up__Ready(int) { UNBUILT; }
void Player__State__Standard__Action__Objects::Throw__Charge(Momentum) { UNBUILT; }
void Player__State__Standard__Action__Objects::Throw__Charge__Run() { UNBUILT; }
void Player__State__Standard__Action__Objects::Throw__Charge__Sprite() { UNBUILT; }
void Player__State__Standard__Action__Objects::Throw__Charge__Update() { UNBUILT; }
void Player__State__Standard__Air::Among_Us__Float() { UNBUILT; }
void Player__State__Standard__Air::Fly__Gun_Shoot__Action() { UNBUILT; }
void Player__State__Standard__Air::Fly__Slash__Action() { UNBUILT; }
void Player__State__Standard__Air::Press_Down__Ready() { UNBUILT; }
void Player__State__Standard__Air__Broom_Fly::_Start() { UNBUILT; }
void Player__State__Standard__Air__Jump::Action(Reach_Start) { UNBUILT; }
void Player__State__Standard__Air__Jump::Action__To_Action() { UNBUILT; }
void Player__State__Standard__Air__Jump::Blow_Bubble__Action() { UNBUILT; }
void Player__State__Standard__Air__Jump::Gun_Shoot__Action() { UNBUILT; }
void Player__State__Standard__Air__Jump::Slash__Action() { UNBUILT; }
void Player__State__Standard__Ground__Static__Pick::Handheld__Change() { UNBUILT; }
void Player__State__Standard__Ground__Static__Pick::Handheld__Down() { UNBUILT; }
void Player__State__Standard__Ground__Static__Pick::Handheld__Down__Unchange_() { UNBUILT; }
void Player__State__Standard__Ground__Static__Pick::Objects__Down() { UNBUILT; }
void Player__State__Standard__Ground__Static__Pick::Objects__Up(Momentum) { UNBUILT; }
bool Player__State__Standard__Ground__Static__Pick::Term__Handheld__Down(Vec2, int, int&) { UNBUILT; return false; }
bool Player__State__Standard__Ground__Static__Pick::Term__Handheld__Up(Vec2, int) { UNBUILT; return false; }
void Player__State__Standard__Ground__Static__Squat::Fart__Ready() { UNBUILT; }
void Player__State__Standard__Ground__Static__Squat::Kneel_Give__Ready() { UNBUILT; }
void Player__State__Standard__Ground__Static__Squat::Pull__Radish__Tile__End() { UNBUILT; }
void Player__State__Standard__Ground__Static__Squat::Rock_Paper_Scissors__Paper() { UNBUILT; }
void Player__State__Standard__Ground__Static__Squat::Rock_Paper_Scissors__Ready__Animation() { UNBUILT; }
void Player__State__Standard__Ground__Static__Squat::Rock_Paper_Scissors__Ready__Static(Resume) { UNBUILT; }
void Player__State__Standard__Ground__Static__Squat::Rock_Paper_Scissors__Rock() { UNBUILT; }
void Player__State__Standard__Ground__Static__Squat::Rock_Paper_Scissors__Scissors() { UNBUILT; }
void Player__State__Standard__Ground__Static__Squat::Slap__Exert__Action(Resume) { UNBUILT; }
void Player__State__Standard__Ground__Static__Squat::Slap__Exert__Ready(Resume) { UNBUILT; }
void Player__State__Standard__Ground__Static__Squat::Sneeze__End(int) { UNBUILT; }
void Player__State__Standard__Ground__Static__Squat::Sneeze__Ready() { UNBUILT; }
bool Player__State__Standard__Ground__Static__Squat::Term__Pull__Radish() { UNBUILT; return false; }
void Player__State__Standard__Interact__Climb__Side::Idle__Front() { UNBUILT; }
void Player__Physics::Guest__Movement() { UNBUILT; }
void Player__Physics::Guest__Check__Relieve() { UNBUILT; }
