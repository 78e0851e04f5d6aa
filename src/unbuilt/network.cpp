/*
 * Answers the questions about multiplayer as for one player alone: not connected and not a client.
 */
#include "net/multiplayer.h"
#include "net/passage.h"
#include "unbuilt/unbuilt.h"

bool Network__Multiplayer::Term() { UNBUILT; return false; }
// True here makes UI__Menu__World::Leave call its function at once instead of leaving a room.
bool Network__Multiplayer::Term__Status__Single() { UNBUILT; return true; }
bool Network__Multiplayer::Term__Status__Client() { UNBUILT; return false; }
bool Network__Multiplayer::Term__Connected() { UNBUILT; return false; }
void Network__Multiplayer::Update__State() { UNBUILT; }
void Network__Multiplayer::Traverse() { UNBUILT; }
void Network__Multiplayer::Idle__Update() { UNBUILT; }
void Network__Multiplayer__Passage::_Update() { UNBUILT; }
