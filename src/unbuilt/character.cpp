#include "character/character_manager.h"
#include "character/sprite_depth.h"
#include "unbuilt/unbuilt.h"

bool Init__Db__Sprite_Depth::_Update() { UNBUILT; return true; }
void Character__Manager::Init() { UNBUILT; }

struct _Sprite _Sprite;
