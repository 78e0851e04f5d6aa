#include "ui/candy/ads.h"
#include "ui/hud/gameplay.h"
#include "ui/hud/gameplay_parts.h"
#include "ui/hud/update_notice.h"
#include "ui/instruments/instruments.h"
#include "ui/kit/message.h"
#include "ui/manager.h"
#include "ui/options/quit_game.h"
#include "ui/rooms/chat.h"
#include "ui/worlds/world_data.h"
#include "unbuilt/unbuilt.h"
// clang-format off

void Ad_Manager::Init() { UNBUILT; }
void Ads::_Update() { UNBUILT; }
void UI__Message::Animation_Update() { UNBUILT; }
void UI__Chat::_Update() { UNBUILT; }
void UI__Voice::_Update() { UNBUILT; }
void UI__Gameplay__Table_Game__Voice::_Update() { UNBUILT; }
void Network__Multiplayer__Chat::Input__Voice__Update() { UNBUILT; }
void UI__Gameplay__Message::_Update() { UNBUILT; }
void UI__Gameplay__Toolbar::Update__End() { UNBUILT; }
void UI__Gameplay__Free_Candy::_Update() { UNBUILT; }
void UI__Gameplay__Explore::_Update() { UNBUILT; }
void UI__Manager::Init__Second() { UNBUILT; }
void UI__Language::Setup_Init() { UNBUILT; }
void UI__Gameplay__Quit_Game::Confirm() { UNBUILT; }
void UI__Gameplay__Toolbar::Input_Dropper(Vec2) { UNBUILT; }
bool UI__Gameplay__Window::Term__Active() { UNBUILT; return false; }
bool UI__Gameplay::Term__Playback__Build() { UNBUILT; return false; }
void UI__Gameplay::Init__Third() { UNBUILT; }
void UI__Gameplay::Network__Prompt__Update() { UNBUILT; }
void UI__Gameplay::Network__Joining__Update() { UNBUILT; }
bool UI__Gameplay__Tool::Term__Tv_Remote() { UNBUILT; return false; }
void UI__Gameplay__Tv_Remote::Tile__Check() { UNBUILT; }
bool UI__Gameplay::Term__Special() { UNBUILT; return false; }
void UI__Gameplay::Period__Refresh() { UNBUILT; }
void UI__Gameplay::Coord__Refresh() { UNBUILT; }
void UI__Gameplay::Enable__Period__Coord(bool) { UNBUILT; }
void UI__Gameplay::Enable__Storage(bool) { UNBUILT; }
void UI__Gameplay::Shadow__Enable(bool) { UNBUILT; }
void UI__Gameplay::Top_Left__Enable(bool) { UNBUILT; }
void UI__Gameplay::Zoom_Out__Enable(bool) { UNBUILT; }
void UI__Gameplay::Toolbar__Enable(bool) { UNBUILT; }
void UI__Gameplay::Shovel__Refresh() { UNBUILT; }
void UI__Gameplay::Roots__Enable(bool) { UNBUILT; }
void UI__Gameplay__Free_Candy::_Start() { UNBUILT; }
void UI__Gameplay__Free_Candy::Disable() { UNBUILT; }
void UI__Gameplay__Free_Candy::Unlock__Check() { UNBUILT; }
void UI__Gameplay__Explore::Enable() { UNBUILT; }
void UI__Gameplay__Explore::Disable() { UNBUILT; }
void UI__Gameplay__Video::Enable() { UNBUILT; }
void UI__Gameplay__Window::Disable() { UNBUILT; }
void UI__Gameplay__Window::Camera() { UNBUILT; }
void UI__Gameplay__Window::Camera_Refresh_Toggle() { UNBUILT; }
void UI__Gameplay__Window::Camera_Refresh_Choice() { UNBUILT; }
void UI__Gameplay__Update::Check__Update() { UNBUILT; }
void UI__Gameplay__Explore::Enable__Spring() { UNBUILT; }
void UI__Gameplay__Toolbar::Refresh__Handheld() { UNBUILT; }
void UI__Gameplay__Toolbar::Slot__Disable__Update() { UNBUILT; }
void UI__Gameplay__Instrument::_Update() { UNBUILT; }
void UI__Gameplay__Instrument::Tutorial() { UNBUILT; }
void UI__Menu__World__Data::Save__Success() { UNBUILT; }
void UI__Menu__World__Data::Delete__Success() { UNBUILT; }
void UI__Menu__World__Data::Failure() { UNBUILT; }
