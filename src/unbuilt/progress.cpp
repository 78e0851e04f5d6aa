#include "progress/explore_manager.h"
#include "progress/player_guide.h"
#include "progress/tutorial.h"
#include "progress/unlock.h"
#include "unbuilt/unbuilt.h"
// clang-format off

void Init__Unlock::Init() { UNBUILT; }
void _Unlock::Check__Update() { UNBUILT; }
void Tutorial::Init() { UNBUILT; }
void Tutorial::_Start() { UNBUILT; }
void Tutorial::_Update() { UNBUILT; }
void Tutorial::Input__Build__Build() { UNBUILT; }
void Tutorial::Input__Build__Remove__Remove() { UNBUILT; }
void Tutorial::Input__Build__Backward() { UNBUILT; }
void Explore__Manager::Explode__Tile(int) { UNBUILT; }
void Explore__Manager::Text__String__Build() { UNBUILT; }
void Explore__Manager::Tile__Toggle__Send(int) { UNBUILT; }
void Explore__Manager::Tile__Toggle__State(int) { UNBUILT; }
bool Explore__Manager::Term__Tile__Toggle__Action(int, int) { UNBUILT; return false; }
bool Explore__Manager::Term__Bed_Lamp__Turn_On__Night(int, int) { UNBUILT; return false; }
void Explore__Manager::Action__Tile__Gacha_Machine() { UNBUILT; }
void Explore__Manager::Climb() { UNBUILT; }
bool Player__Guide__Handheld__Handheld__Daily::Term__Tissue__Sneeze__Squat__Unlock() { UNBUILT; return false; }
bool Player__Guide__Tile__Home__Toilet::Term__Closestool__Flush__Unlock() { UNBUILT; return false; }
bool Player__Guide__Tile__Park::Term__Swing__Action__Unlock() { UNBUILT; return false; }
bool Player__Guide__Tile__Shop__Toy::Term__Rocking_Horse__Action__Unlock() { UNBUILT; return false; }
bool Player__Guide__Tile__Shop__Toy::Term__Gacha__Machine__Action__Unlock() { UNBUILT; return false; }
void Player__Guide::Player__Slope(int, int) { UNBUILT; }
void Explore__Manager::Slide__Dash() { UNBUILT; }
void Explore__Manager::Slope__Slide() { UNBUILT; }
void Explore__Manager::Water__Plunge() { UNBUILT; }
void Explore__Manager::Water__Swim() { UNBUILT; }
void Player__Guide::Toogle__Start() { UNBUILT; }
void Player__Guide::_Update() { UNBUILT; }
bool Player__Guide__Tile__Nature::Term__Cloud__Platform_Down__Unlock() { UNBUILT; return false; }
bool Player__Guide__Tile__Nature::Term__Land__Slope__Slide__Unlock() { UNBUILT; return false; }
bool Player__Guide__Tile__Nature::Term__Radish__Pull__Ready__Unlock() { UNBUILT; return false; }
bool Player__Guide__Tile__Nature::Term__Tree__Platform_Down__Unlock() { UNBUILT; return false; }
bool Player__Guide__Tile__Nature::Term__Water__Jump__Swim__Unlock() { UNBUILT; return false; }
bool Player__Guide__Tile__Nature::Term__Water__Tread_Water__Jump__Unlock() { UNBUILT; return false; }
bool Player__Guide__Tile__Park::Term__Playground__Slope__Slide__Unlock() { UNBUILT; return false; }
void Tutorial::Input__Control__Action() { UNBUILT; }
void Tutorial::Input__Control__Fly() { UNBUILT; }
void Tutorial::Input__Control__Jump() { UNBUILT; }
void Tutorial::Input__Control__Move__Left() { UNBUILT; }
void Tutorial::Input__Control__Move__Right() { UNBUILT; }
void Tutorial::Input__Save__Menu() { UNBUILT; }
void Tutorial::Input__Dressing__Menu() { UNBUILT; }
void Tutorial::Input__Build__Menu() { UNBUILT; }
void Tutorial::Input__Build__Remove__Eraser() { UNBUILT; }
void Tutorial::Input__Build__Select() { UNBUILT; }
void Tutorial::Input__Dressing__Back_Game() { UNBUILT; }
void Tutorial::Input__Save__Tap_World() { UNBUILT; }
void Tutorial::Input__Save__Back_Game() { UNBUILT; }
void Tutorial::Input__Save__Tap_Save() { UNBUILT; }
void Tutorial::Input__Save__Select_Slot() { UNBUILT; }
void Tutorial::Input__Save__Tap_Ok() { UNBUILT; }
void Tutorial::Input__Save__Tap_Yes() { UNBUILT; }
void Tutorial::Save__Success() { UNBUILT; }
