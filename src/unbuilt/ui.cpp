#include "ui/building/photo.h"
#include "ui/candy/ads.h"
#include "ui/candy/currency.h"
#include "ui/catalogue/catalogue.h"
#include "ui/dressing/wardrobe.h"
#include "ui/hud/gameplay.h"
#include "ui/hud/gameplay_parts.h"
#include "ui/hud/update_notice.h"
#include "ui/instruments/instruments.h"
#include "ui/kit/item_slot.h"
#include "ui/kit/message.h"
#include "ui/options/options.h"
#include "ui/rooms/chat.h"
#include "ui/rooms/menus.h"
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
void UI__Gameplay__Free_Candy::_Update() { UNBUILT; }
void UI__Gameplay__Explore::_Update() { UNBUILT; }
bool UI__Gameplay__Tool::Term__Tv_Remote() { UNBUILT; return false; }
void UI__Gameplay__Tv_Remote::Tile__Check() { UNBUILT; }
void UI__Gameplay__Free_Candy::_Start() { UNBUILT; }
void UI__Gameplay__Free_Candy::Disable() { UNBUILT; }
void UI__Gameplay__Free_Candy::Unlock__Check() { UNBUILT; }
void UI__Gameplay__Explore::Enable() { UNBUILT; }
void UI__Gameplay__Explore::Disable() { UNBUILT; }
void UI__Gameplay__Video::Enable() { UNBUILT; }
void UI__Gameplay__Update::Check__Update() { UNBUILT; }
void UI__Gameplay__Explore::Enable__Spring() { UNBUILT; }
void UI__Gameplay__Instrument::_Update() { UNBUILT; }
void UI__Gameplay__Instrument::Tutorial() { UNBUILT; }
void UI__Menu__World__Data::Save__Success() { UNBUILT; }
void UI__Menu__World__Data::Delete__Success() { UNBUILT; }
void UI__Menu__World__Data::Failure() { UNBUILT; }
void UI__Currency::Init() { UNBUILT; }
void UI__Currency::_Update() { UNBUILT; }
void UI__Currency::Enable() { UNBUILT; }
void UI__Currency::Disable() { UNBUILT; }
void UI__Menu__Dressing__Main::Dressing() { UNBUILT; }
void UI__Menu__Dressing__Main::Handheld() { UNBUILT; }
void UI__Menu__Dressing__Main::Apply() { UNBUILT; }
void UI__Item_Slot::Handheld(Obj, int) { UNBUILT; }
void UI__Menu__Option::_Start() { UNBUILT; }
void UI__Menu__Option::Setting__Period__Start() { UNBUILT; }
void UI__Menu__Option::Setting__Weather__Start() { UNBUILT; }
void UI__Menu__Network::Single__Start() { UNBUILT; }
void UI__Menu__Network::Server__Start() { UNBUILT; }
void UI__Menu__Network::Client__Start() { UNBUILT; }
void Network__Multiplayer__Player_List::_Start() { UNBUILT; }
void Network__Multiplayer__Player_List::Input__Player(int) { UNBUILT; }
void Network__Multiplayer__Chat::_Start() { UNBUILT; }
void UI__Voice::Input_Began() { UNBUILT; }
void UI__Voice::Input_Stationary() { UNBUILT; }
void UI__Voice::Clear() { UNBUILT; }
bool UI__Gameplay__Instrument::Term__Open() { UNBUILT; return false; }
void UI__Gameplay__Instrument::Top_Left__Enable(bool) { UNBUILT; }
bool UI__Gameplay__Melody::Term__Play() { UNBUILT; return false; }
void UI__Gameplay__Melody::Input__Back() { UNBUILT; }
void UI__Gameplay__Tv_Remote::_Update() { UNBUILT; }
void UI__Gameplay__Video::Update_() { UNBUILT; }
void UI__Gameplay__Explore::Tutorial__Disable() { UNBUILT; }
auto UI__Gameplay__Explore::First_Goal() -> Goal { UNBUILT; return other; }
void UI__Gameplay__Photo::Share(const std::string&) { UNBUILT; }
void UI__Menu__Tile::Buy__Confirm(int) { UNBUILT; }
void UI__Menu__Tile::Tutorial() { UNBUILT; }
bool UI__Menu__Explore__Mark__Term__Tile::Type(int) { UNBUILT; return false; }
bool UI__Menu__Explore__Mark__Term__Tile::Item(int) { UNBUILT; return false; }
