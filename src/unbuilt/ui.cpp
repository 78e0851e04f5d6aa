#include "ui/catalogue/catalogue.h"
#include "ui/dressing/wardrobe.h"
#include "ui/games/table_game.h"
#include "ui/hud/gameplay.h"
#include "ui/hud/gameplay_parts.h"
#include "ui/instruments/instruments.h"
#include "ui/kit/item_slot.h"
#include "ui/kit/message.h"
#include "ui/rooms/chat.h"
#include "ui/rooms/menus.h"
#include "unbuilt/unbuilt.h"
// clang-format off

void UI__Chat::_Update() { UNBUILT; }
void UI__Voice::_Update() { UNBUILT; }
void UI__Gameplay__Table_Game__Voice::_Update() { UNBUILT; }
void Network__Multiplayer__Chat::Input__Voice__Update() { UNBUILT; }
void UI__Gameplay__Explore::_Update() { UNBUILT; }
void UI__Gameplay__Tool::Clock__Start(int) { UNBUILT; }
void UI__Gameplay__Tool::Calendar__Start(int) { UNBUILT; }
void UI__Gameplay__Tool::Compass__Start(int) { UNBUILT; }
void UI__Gameplay__Tool::Calculator__Start(int) { UNBUILT; }
void UI__Gameplay__Tool::Eye_Test_Paper__Start() { UNBUILT; }
void UI__Gameplay__Table_Game::Crocodile_Dentist__Start(Vec2) { UNBUILT; }
void UI__Gameplay__Table_Game::Penguin_Trap__Start(Vec2) { UNBUILT; }
void UI__Gameplay__Table_Game::Ludo__Start(Vec2) { UNBUILT; }
void UI__Gameplay__Table_Game::Useless_Box__Start(Vec2) { UNBUILT; }
void UI__Gameplay__Table_Game::Pop_Up_Pirate__Start(Vec2, int) { UNBUILT; }
void UI__Gameplay__Table_Game::Connect_Four__Start(Vec2, int) { UNBUILT; }
void UI__Gameplay__Table_Game::Animal_Coin_Box__Start(Vec2, int) { UNBUILT; }
void UI__Gameplay__Table_Game::Easter_Egg__Start(Vec2, int) { UNBUILT; }
void UI__Menu__Network::Single__Multiplayer__Start() { UNBUILT; }
void Network__Account__Message_List::_Start() { UNBUILT; }
void Network__Account__Verify::List() { UNBUILT; }
void UI__Gameplay__Instrument::_Start(Kind) { UNBUILT; }
void UI__Gameplay__Instrument::Close() { UNBUILT; }
bool UI__Gameplay__Tool::Term__Tv_Remote() { UNBUILT; return false; }
void UI__Gameplay__Tv_Remote::Tile__Check() { UNBUILT; }
void UI__Gameplay__Explore::Enable() { UNBUILT; }
void UI__Gameplay__Explore::Disable() { UNBUILT; }
void UI__Gameplay__Explore::Enable__Spring() { UNBUILT; }
void UI__Gameplay__Instrument::_Update() { UNBUILT; }
void UI__Gameplay__Instrument::Tutorial() { UNBUILT; }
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
void UI__Gameplay__Explore::Tutorial__Disable() { UNBUILT; }
auto UI__Gameplay__Explore::First_Goal() -> Goal { UNBUILT; return other; }
bool UI__Menu__Explore__Mark__Term__Tile::Type(int) { UNBUILT; return false; }
bool UI__Menu__Explore__Mark__Term__Tile::Item(int) { UNBUILT; return false; }
bool UI__Menu__Explore__Mark__Term__Dressing::Type(int, int, int) { UNBUILT; return false; }
bool UI__Menu__Explore__Mark__Term__Dressing::Item__Id(int, int) { UNBUILT; return false; }
void UI__Gameplay__Tool::Tv_Remote__Start() { UNBUILT; }
void UI__Gameplay__Tv_Remote::Close() { UNBUILT; }
