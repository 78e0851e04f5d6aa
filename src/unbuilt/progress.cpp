#include "progress/explore_manager.h"
#include "progress/listing.h"
#include "progress/player_guide.h"
#include "progress/tutorial.h"
#include "unbuilt/unbuilt.h"
// clang-format off

int Melody_Listings::Number() { UNBUILT; return 0; }
Listing Melody_Listings::Of(int) { UNBUILT; return {}; }
void Tutorial::Init() { UNBUILT; }
void Tutorial::_Start() { UNBUILT; }
void Tutorial::_Update() { UNBUILT; }
void Tutorial::Did(int) { UNBUILT; }
void Player__Guide::Count(int, int) { UNBUILT; }
void Player__Guide::Count(Deed, int) { UNBUILT; }
void _Explore::Language(int) { UNBUILT; }
void Explore__Manager::Reach(int) { UNBUILT; }
void Explore__Manager::Explode__Tile(int) { UNBUILT; }
void Explore__Manager::Tile__Toggle__Send(int) { UNBUILT; }
void Explore__Manager::Tile__Toggle__State(int) { UNBUILT; }
bool Explore__Manager::Term__Tile__Toggle__Action(int, int) { UNBUILT; return false; }
bool Explore__Manager::Term__Bed_Lamp__Turn_On__Night(int, int) { UNBUILT; return false; }
void Explore__Manager::Sit() { UNBUILT; }
void Explore__Manager::Sit__Jump(int) { UNBUILT; }
void Explore__Manager::Sleep() { UNBUILT; }
void Explore__Manager::Closestool__Defecate(int) { UNBUILT; }
void Explore__Manager::Radish__Pull(int) { UNBUILT; }
void Explore__Manager::Handheld_Get__Tile(int) { UNBUILT; }
void Explore__Manager::Pick__Handheld__Down__Tile__Change(int) { UNBUILT; }
void Explore__Manager::Climb() { UNBUILT; }
void Player__Guide::Player__Slope(int, int) { UNBUILT; }
void Explore__Manager::Slide__Dash() { UNBUILT; }
void Explore__Manager::Objects__Pick__Up(int) { UNBUILT; }
void Explore__Manager::Objects__Throw(int) { UNBUILT; }
void Explore__Manager::Objects__Throw__Up(int) { UNBUILT; }
void Explore__Manager::Shoe__Hit(int) { UNBUILT; }
void Explore__Manager::Rabbit__Feed() { UNBUILT; }
void Explore__Manager::Turtle__Throw__Bounce() { UNBUILT; }
void Explore__Manager::Slope__Slide() { UNBUILT; }
void Player__Guide::_Update() { UNBUILT; }
void Player__Guide::Show(bool) { UNBUILT; }
void Player__Guide::Reset() { UNBUILT; }
bool Player__Guide::Counter__Reset(int) { UNBUILT; return true; }
bool Explore__Manager::Term__Completed(int) { UNBUILT; return false; }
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
void Tutorial::Input__Dressing__Select() { UNBUILT; }
void Tutorial::Dressing__Menu__Expand() { UNBUILT; }
void Explore__Manager::Dressing() { UNBUILT; }
void Tutorial::Quit_Game__Confirm() { UNBUILT; }
void Tutorial::Quit_Game__Confirm__No() { UNBUILT; }
void Explore__Manager::Kiss__Tile(int) { UNBUILT; }
void Explore__Manager::Eat__Tile(int) { UNBUILT; }
void Explore__Manager::Flower__Smell(int) { UNBUILT; }
void Explore__Manager::Drink__Drink(int) { UNBUILT; }
void Explore__Manager::Umberlla__Open() { UNBUILT; }
void Explore__Manager::Watering__Tile__Change(int) { UNBUILT; }
