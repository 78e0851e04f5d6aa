#include "character/dressing/manager.h"
#include "character/figure/composer.h"
#include "character/figure/handheld_sprite.h"
#include "character/figure/hat_light.h"
#include "character/manager.h"
#include "character/poses/choice.h"
#include "character/states/rules_ground.h"
#include "character/states/rules_hand.h"
#include "unbuilt/unbuilt.h"
// clang-format off

void Character__Sprite__Handheld__Setup::_Set(Player__Image&, const Outfit&, int, int, bool, bool) { UNBUILT; }
bool Dressing__Manager::Term__Light__Middle(const Outfit&) { UNBUILT; return false; }
bool Dressing__Manager::Term__Light__Small(const Outfit&) { UNBUILT; return false; }
void Character__State__Standard__Action__Handheld::Blow_Bubble_Handheld_Sprite(Player__Image&, int) { UNBUILT; }
int Character__State__Standard__Action__Handheld::Slash_Sound_Swing(int) { UNBUILT; return 0; }
void Character__State__Standard__Ground__Dynamic::Run__Handheld(Player__Image&, const Outfit&, int) { UNBUILT; }
bool Dressing__Manager::Term__Body__Footstep__Sound__Leather(const Outfit&) { UNBUILT; return false; }
bool Dressing__Manager::Term__Foot__Footstep__Sound__Geta(const Outfit&) { UNBUILT; return false; }
bool Dressing__Term::Among_Us(const Outfit&) { UNBUILT; return false; }
bool _Dressing::Term__Handheld__Action(int, int) { UNBUILT; return false; }


void Character__Sprite::Set__Body(Player__Image&, int, const Outfit&, const Figure_Depths&) { UNBUILT; }
void Character__Sprite::Set__Foot__Sprite(Player__Image&, int, const Outfit&, const Figure_Depths&, int) { UNBUILT; }


void Character__Sprite__Head::Refresh(Player__Image__Head&, const Outfit&, int, const Figure_Depths&) { UNBUILT; }
void Character__Sprite__Face::_Set(Player__Image__Head&, const Outfit&, int, int, int, const Face_State&, int, const Figure_Depths&) { UNBUILT; }
void Character__Sprite__Face::Blink(Player__Image__Head&, const Outfit&, int, int, int) { UNBUILT; }


void Hat_Light::Trilinear__Set(Player__Image__Head&, const Outfit&, const Figure_Depths&, int, Vec2) { UNBUILT; }
void Hat_Light::Trilinear__Update(Player__Image__Head&, const Outfit&, Vec2) { UNBUILT; }


void Character__Sprite__Handheld::_Set(Player__Image&, const Outfit&, const Appearance::Handheld&) { UNBUILT; }
void Character__Sprite__Handheld::Transform(Player__Image&, const Outfit&, int, int) { UNBUILT; }
void Character__Sprite__Handheld::Animation__Update(Player__Image&, const Outfit&) { UNBUILT; }
void Character__Sprite__Handheld::Trilinear__Refresh(Player__Image&, const Outfit&) { UNBUILT; }
void Character__Sprite__Handheld__Depth::_Set(Player__Image&, int, int, const Figure_Depths&) { UNBUILT; }


int Character__Image__State::Image(int S, int, int, int) { UNBUILT; return appearance(S).image_State; }
