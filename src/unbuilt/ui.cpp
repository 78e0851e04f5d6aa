#include "ui/rooms/menus.h"
#include "unbuilt/unbuilt.h"
// clang-format off

void Network__Account__Message_List::_Start() { UNBUILT; }
void Network__Account__Verify::List() { UNBUILT; }
void Network__Multiplayer__Guest__Detail::_Start() { UNBUILT; }
bool Network__Account__Add_Friend::Term__Guest() { UNBUILT; return false; }
void Network__Account__Add_Friend::Input__Guest() { UNBUILT; }
void Network__Account__Main::From__Hub() { UNBUILT; }
void Network__Account__Main::From__Room() { UNBUILT; }
