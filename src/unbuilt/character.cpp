#include "character/dressing/manager.h"
#include "character/figure/handheld_sprite.h"
#include "character/manager.h"
#include "character/states/rules_ground.h"
#include "character/states/rules_hand.h"
#include "unbuilt/unbuilt.h"
// clang-format off

void Character__Manager::Init() { UNBUILT; }
void Character__Sprite__Handheld__Setup::_Set(Player__Image&, const Outfit&, int, int, bool, bool) { UNBUILT; }
bool Dressing__Manager::Term__Light__Middle(const Outfit&) { UNBUILT; return false; }
bool Dressing__Manager::Term__Light__Small(const Outfit&) { UNBUILT; return false; }
Outfit _Dressing::Defaults() { UNBUILT; return {}; }
std::string _Dressing::Id_To_String(const Outfit&) { UNBUILT; return {}; }
void _Dressing::String_To_Id(Outfit&, std::string_view) { UNBUILT; }
void Character__State__Standard__Action__Handheld::Blow_Bubble_Handheld_Sprite(Player__Image&, int) { UNBUILT; }
int Character__State__Standard__Action__Handheld::Slash_Sound_Swing(int) { UNBUILT; return 0; }
void Character__State__Standard__Ground__Dynamic::Run__Handheld(Player__Image&, const Outfit&, int) { UNBUILT; }
bool Dressing__Manager::Term__Body__Footstep__Sound__Leather(const Outfit&) { UNBUILT; return false; }
bool Dressing__Manager::Term__Foot__Footstep__Sound__Geta(const Outfit&) { UNBUILT; return false; }
bool Dressing__Term::Among_Us(const Outfit&) { UNBUILT; return false; }
bool Dressing__Term__Handheld::Gift_Box(int) { UNBUILT; return false; }
bool Dressing__Term__Handheld::Pumpkin_Lantern(int) { UNBUILT; return false; }
bool Dressing__Term__Handheld::Umberlla__Close(int) { UNBUILT; return false; }
bool Dressing__Term__Handheld::Umberlla__Open(int) { UNBUILT; return false; }
bool _Dressing::Term__Handheld__Action(int, int) { UNBUILT; return false; }
