#include "data/init_content.h"
#include "unbuilt/unbuilt.h"
// clang-format off

bool Init__Db__Guide::_Update() { UNBUILT; return true; }
bool Init__Db__Explore::_Update() { UNBUILT; return true; }
bool Init__Db__Melody::_Update() { UNBUILT; return true; }
void Init__Explore::Init() { UNBUILT; }
void _Melody::Language(int) { UNBUILT; }
