#include "character/actor.h"
#include "net/account_manager.h"
#include "net/cloudnest.h"
#include "net/guest_manager.h"
#include "net/join_room.h"
#include "net/multiplayer.h"
#include "net/passage.h"
#include "unbuilt/unbuilt.h"
// clang-format off

bool _Cloudnest::Init() { UNBUILT; return true; }
void Network__Account__Manager::Init() { UNBUILT; }
void Network__Account__Manager::Init__End() { UNBUILT; }
void Network__Account__Manager::Security__Update() { UNBUILT; }
void Network__Account__Manager::User__Update__Update() { UNBUILT; }
void Network__Account__Manager::Connect__Timer__Update() { UNBUILT; }
void Network__Account__Manager::Check__Message__Update() { UNBUILT; }
void Network__Account__Manager::Check__Message__Slow() { UNBUILT; }
int Network__Account__Manager::Prompts() { UNBUILT; return 0; }
void Network__Account__Manager::Check__Verify__Update() { UNBUILT; }
void Network__Account__Manager::Last_Online__Update() { UNBUILT; }
void Network__Account__Manager::Online__Update() { UNBUILT; }
void Guest__Manager::Init() { UNBUILT; }
void Guest__Manager::_Update() { UNBUILT; }
bool Guest__Manager::Term__Guest(int) { UNBUILT; return false; }
std::string Guest__Manager::User_Name(int) { UNBUILT; return {}; }
std::span<const Carried_Light> Guest__Manager::Lights() const { UNBUILT; return {}; }
std::span<Actor* const> guests() { UNBUILT; return {}; }
void Guest__Manager::Handheld_Trilinear_Refresh() { UNBUILT; }
bool Network__Multiplayer::Term() { UNBUILT; return false; }
bool Network__Multiplayer::Term__Status__Single() { UNBUILT; return true; }
bool Network__Multiplayer::Term__Status__Client() { UNBUILT; return false; }
bool Network__Multiplayer::Term__Status__Host() { UNBUILT; return true; }
bool Network__Multiplayer::Term__Connected() { UNBUILT; return false; }
bool Network__Multiplayer::Term__Type__World() { UNBUILT; return false; }
int Network__Multiplayer::Invites() { UNBUILT; return 0; }
void Network__Multiplayer::Disconnect__Set() { UNBUILT; }
void Network__Multiplayer::Update__State() { UNBUILT; }
void Network__Multiplayer::Traverse() { UNBUILT; }
void Network__Multiplayer::Idle__Update() { UNBUILT; }
void Network__Multiplayer::Idle__Reset() { UNBUILT; }
void Network__Multiplayer::Disconnect__Start_Game__Check() { UNBUILT; }
void Network__Multiplayer__Passage::_Update() { UNBUILT; }
bool Network__Multiplayer__Setting::Term__Allow__Explosives() { UNBUILT; return true; }
void Network__Multiplayer__Passage::Tile_Replace(Vec2, int, int, int, std::string_view) { UNBUILT; }
void Network__Multiplayer__Passage::Tile_Remove(Vec2, int, int, bool) { UNBUILT; }
void Network__Multiplayer__Passage::Tile_Clear(Vec2, int) { UNBUILT; }
void Network__Multiplayer__Passage::Tile_Trigger_Origin(int, int, int) { UNBUILT; }
void Network__Multiplayer__Passage::Tile_Toggle_State(int, int, int, int, int, bool) { UNBUILT; }
void Network__Multiplayer__Passage::Tile__Lock__Number(int, int, int, int) { UNBUILT; }
void Network__Multiplayer__Passage::Tile__State__Number(int, int, int, int) { UNBUILT; }
void Network__Multiplayer__Passage::Objects_Add(int, Vec2, int) { UNBUILT; }
void Network__Multiplayer__Passage::Explosion_Range(Vec2, int) { UNBUILT; }
void Network__Multiplayer__Passage::Explosion_Player(Vec2, int) { UNBUILT; }
void Network__Multiplayer__Passage::Explosion_Camera_Shake(Vec2) { UNBUILT; }
void Network__Multiplayer__Passage::Effect(int, Vec2, int, int) { UNBUILT; }
void Network__Multiplayer__Passage::Sound(int) { UNBUILT; }
void Network__Multiplayer__Passage::Background__Change() { UNBUILT; }
void Network__Multiplayer__Passage::Period__Change() { UNBUILT; }
void Network__Multiplayer__Passage::Period__Elapse(int, float, float) { UNBUILT; }
void Network__Multiplayer__Passage::Weather__Change() { UNBUILT; }
void Network__Multiplayer__Passage::Dressing__Change__Self(int, int) { UNBUILT; }
void Network__Multiplayer__Passage::Sound(int, Vec2) { UNBUILT; }
void Network__Multiplayer__Passage::Sound__Stop(int) { UNBUILT; }
std::string Network__Multiplayer__Roomlink::Network_Name() { UNBUILT; return {}; }
void UI__Menu__Network__Single__Multiplayer__World__Join__Select_Room::Data_Transfer_Ready() { UNBUILT; }
