#include "data/init_content.h"
#include "unbuilt/unbuilt.h"
// clang-format off

bool Init__Db__Portrait::_Update() { UNBUILT; return true; }
bool Init__Db__Objects::_Update() { UNBUILT; return true; }
bool Init__Db__Guide::_Update() { UNBUILT; return true; }
bool Init__Db__Explore::_Update() { UNBUILT; return true; }
bool Init__Db__Multiplayer__Server::_Update() { UNBUILT; return true; }
bool Init__Db__Melody::_Update() { UNBUILT; return true; }
void Init__Task::Init() { UNBUILT; }
void Init__Explore::Init() { UNBUILT; }
void _Network::Server__Language(int) { UNBUILT; }
void _Melody::Language(int) { UNBUILT; }
