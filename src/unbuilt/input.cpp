/*
 * Gives both input start steps and the update bodies holding only UNBUILT.
 */
#include "input/input_manager.h"
#include "unbuilt/unbuilt.h"

void Input__Manager::Init__First() { UNBUILT; }
void Input__Manager::Init__Second() { UNBUILT; }
void Input__Manager::_Update() { UNBUILT; }
