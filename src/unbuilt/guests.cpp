/*
 * Answers for the guests as if there were none.
 */
#include "net/guest_manager.h"
#include "unbuilt/unbuilt.h"

void Guest__Manager::Init() { UNBUILT; }
void Guest__Manager::_Update() { UNBUILT; }
bool Guest__Manager::Term__Guest(int) { UNBUILT; return false; }
// The span is empty, so a loop over it does nothing.
std::span<const Carried_Light> Guest__Manager::Lights() const { UNBUILT; return {}; }
void Guest__Manager::Handheld_Trilinear_Refresh() { UNBUILT; }
