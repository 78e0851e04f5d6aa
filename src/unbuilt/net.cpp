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
bool Network__Account__Manager::Term__Security(Security) { UNBUILT; return false; }
void Network__Account__Manager::Security__Common(Security) { UNBUILT; }
void _Cloudnest::Database__User__Basic__Set() { UNBUILT; }
void _Cloudnest::Database__User__Privacy__Set() { UNBUILT; }
void Guest__Manager::Name_Refresh() { UNBUILT; }
void Network__Multiplayer__Passage::Profile__Name__Change() { UNBUILT; }
void Network__Multiplayer__Passage::Profile__Gender__Change() { UNBUILT; }
void Network__Multiplayer__Passage::Profile__Birthday__Day__Change() { UNBUILT; }
void Network__Multiplayer__Passage::Profile__Birthday__Month__Change() { UNBUILT; }
void Network__Multiplayer__Passage::Profile__Birthday__Year__Change() { UNBUILT; }
void Network__Multiplayer__Passage::Profile__Privacy__Gender__Change() { UNBUILT; }
void Network__Multiplayer__Passage::Profile__Privacy__Birthday__Change() { UNBUILT; }
void Guest__Manager::Init() { UNBUILT; }
void Guest__Manager::_Update() { UNBUILT; }
bool Guest__Manager::Term__Guest(int) { UNBUILT; return false; }
std::string Guest__Manager::User_Name(int) { UNBUILT; return {}; }
std::span<const Carried_Light> Guest__Manager::Lights() const { UNBUILT; return {}; }
void Guest__Manager::Handheld_Trilinear_Refresh() { UNBUILT; }
bool Network__Multiplayer::Term() { UNBUILT; return false; }
bool Network__Multiplayer::Term__Creator__Self() { UNBUILT; return false; }
void Network__Multiplayer::Disconnect__Initiative(void (*)()) { UNBUILT; }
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
void Network__Multiplayer__Passage::Tile_Replace(Vec2, int, int, int, std::string_view, bool) { UNBUILT; }
void Network__Multiplayer__Passage::Tile_Add(Vec2, int, int, int, std::string_view, bool) { UNBUILT; }
void Network__Multiplayer__Passage::Dressing__Change__Guest(std::string_view, int, int) { UNBUILT; }
void Network__Multiplayer__Passage::Tile_Remove(Vec2, int, int, bool) { UNBUILT; }
void Network__Multiplayer__Passage::Tile_Clear(Vec2, int) { UNBUILT; }
void Network__Multiplayer__Passage::Tile_Trigger_Origin(int, int, int) { UNBUILT; }
void Network__Multiplayer__Passage::Tile_Toggle_State(int, int, int, int, int, bool) { UNBUILT; }
void Network__Multiplayer__Passage::Tile__Lock(int, int, int, bool) { UNBUILT; }
void Network__Multiplayer__Passage::Tile_State_Step(int, int, int, int) { UNBUILT; }
void Network__Multiplayer__Passage::Tile_State_Drum_Kit(int, int, int, int) { UNBUILT; }
void Network__Multiplayer__Passage::Tile__State__Coffin(int, int, int, int, Vec2) { UNBUILT; }
void Network__Multiplayer__Passage::Tile__State__Swing__Leave__Jump(int, int, int, float, float) { UNBUILT; }
void Network__Multiplayer__Passage::Tile__State__Rocking_Horse__Leave__Jump(int, int, int, float, float) { UNBUILT; }
void Network__Multiplayer__Passage::Swing__Speed(float) { UNBUILT; }
void Network__Multiplayer__Passage::Rocking_Horse__Speed(float) { UNBUILT; }
void Network__Multiplayer__Passage::Tent__Middle__Head__Middle__To__Left(std::string_view) { UNBUILT; }
void Network__Multiplayer__Passage::Tent__Middle__Head__X__To__Middle(std::string_view) { UNBUILT; }
int Network__Account__Manager::Requests() { UNBUILT; return 0; }
void Network__Multiplayer__Passage::Tile__Lock__Number(int, int, int, int) { UNBUILT; }
void Network__Multiplayer__Passage::Tile__State__Number(int, int, int, int) { UNBUILT; }
void Network__Multiplayer__Passage::Objects_Add(int, Vec2, int) { UNBUILT; }
void Network__Multiplayer__Passage::Objects_Remove(int, int) { UNBUILT; }
void Network__Multiplayer__Passage::Objects_Add_Gacha_Ball(int, Vec2, int) { UNBUILT; }
void Network__Multiplayer__Passage::Objects_Add_Bullet(int, Vec2, int, int, std::string_view, int) { UNBUILT; }
void Network__Multiplayer__Passage::Objects_Pick_Up(int, int, int) { UNBUILT; }
void Network__Multiplayer__Passage::Objects_Pick_Down(int, int, Vec2, int) { UNBUILT; }
void Network__Multiplayer__Passage::Objects_Throw(int, int, Vec2, int, int, int, int) { UNBUILT; }
void Network__Multiplayer__Passage::Objects_Ride(int, int, int) { UNBUILT; }
void Network__Multiplayer__Passage::Objects_Ride_Out_Idle(int, int, Vec2, int) { UNBUILT; }
void Network__Multiplayer__Passage::Objects_Ride_Out_Move(int, int, Vec2, int, float, float) { UNBUILT; }
void Network__Multiplayer__Passage::Objects_Bicycle_Light_Step(int, std::string_view, int, int) { UNBUILT; }
void Network__Multiplayer__Passage::Objects_Motorcycle_Light_Step(int, std::string_view, int, int) { UNBUILT; }
void Network__Multiplayer__Passage::Bicycle_Bell() { UNBUILT; }
void Network__Multiplayer__Passage::Motorcycle_Horn_Play() { UNBUILT; }
void Network__Multiplayer__Passage::Motorcycle_Horn_Stop() { UNBUILT; }
void Network__Multiplayer__Passage::Car_Horn_Play() { UNBUILT; }
void Network__Multiplayer__Passage::Car_Horn_Stop() { UNBUILT; }
void Network__Multiplayer__Passage::Objects_Bounce(int, std::string_view, int, std::string_view, int, Vec2, int, int) { UNBUILT; }
void Network__Multiplayer__Passage::Objects__Rabbit(int, int, Vec2, int, int, int, float) { UNBUILT; }
void Network__Multiplayer__Passage::Objects__Destory(std::string_view) { UNBUILT; }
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
void Network__Multiplayer__Passage::Shy(std::string_view) { UNBUILT; }
void Network__Multiplayer__Passage::Helpless(std::string_view) { UNBUILT; }
void Network__Multiplayer__Passage::Stun(std::string_view) { UNBUILT; }
void Network__Multiplayer__Passage::Bathtub__Splash_Water__Hit(std::string_view) { UNBUILT; }
void Network__Multiplayer__Passage::Sit_Front_Drink_Ready_Side(std::string_view) { UNBUILT; }
void Network__Multiplayer__Passage::Slap_Bear(std::string_view, int) { UNBUILT; }
void Network__Multiplayer__Passage::Effect(int, Vec2, Color, int) { UNBUILT; }
void Network__Multiplayer::Update__State__Now() { UNBUILT; }
void Network__Multiplayer__Passage::Umberlla_Together(std::string_view) { UNBUILT; }
void Network__Multiplayer__Passage::Kendama__Spring() { UNBUILT; }
