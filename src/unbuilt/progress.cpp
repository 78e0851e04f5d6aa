#include "progress/explore_manager.h"
#include "progress/player_guide.h"
#include "progress/task.h"
#include "progress/tutorial.h"
#include "progress/unlock.h"
#include "unbuilt/unbuilt.h"
// clang-format off

void Init__Unlock::Init() { UNBUILT; }
void _Unlock::Check__Update() { UNBUILT; }
void _Unlock::Check__Tile_(int) { UNBUILT; }
void Tutorial::Init() { UNBUILT; }
void Tutorial::_Start() { UNBUILT; }
void Tutorial::_Update() { UNBUILT; }
void Tutorial::Did(int) { UNBUILT; }
void _Task::Completed__Check(int) { UNBUILT; }
void _Task::Multiplayer__Update() { UNBUILT; }
void Player__Guide::Count(int, int) { UNBUILT; }
void Player__Guide::Count(Deed, int) { UNBUILT; }
void _Explore::Language(int) { UNBUILT; }
void Explore__Manager::Reach(int) { UNBUILT; }
void Explore__Manager::Explode__Tile(int) { UNBUILT; }
void Explore__Manager::Tile__Toggle__Send(int) { UNBUILT; }
void Explore__Manager::Tile__Toggle__State(int) { UNBUILT; }
bool Explore__Manager::Term__Tile__Toggle__Action(int, int) { UNBUILT; return false; }
bool Explore__Manager::Term__Bed_Lamp__Turn_On__Night(int, int) { UNBUILT; return false; }
void Explore__Manager::Climb() { UNBUILT; }
void Player__Guide::Player__Slope(int, int) { UNBUILT; }
void Explore__Manager::Slide__Dash() { UNBUILT; }
void Explore__Manager::Slope__Slide() { UNBUILT; }
void Player__Guide::_Update() { UNBUILT; }
void Player__Guide::Show(bool) { UNBUILT; }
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
void Tutorial::Quit_Game__Confirm() { UNBUILT; }
void Tutorial::Quit_Game__Confirm__No() { UNBUILT; }
