/*
 * Gives the steps of the tutorial bodies that hold only UNBUILT, from its start to the question on
 * quitting. None returns a value, so a caller learns nothing from them about whether a step was
 * accepted.
 */
#include "progress/tutorial.h"
#include "unbuilt/unbuilt.h"
// clang-format off

void Tutorial::Init() { UNBUILT; }
void Tutorial::_Start() { UNBUILT; }
void Tutorial::_Update() { UNBUILT; }
// The number of the step is not read, so every step is treated alike.
void Tutorial::Did(int) { UNBUILT; }
void Tutorial::Input__Save__Menu() { UNBUILT; }
void Tutorial::Input__Dressing__Menu() { UNBUILT; }
void Tutorial::Input__Build__Menu() { UNBUILT; }
void Tutorial::Input__Build__Remove__Eraser() { UNBUILT; }
void Tutorial::Input__Build__Select() { UNBUILT; }
void Tutorial::Input__Dressing__Back_Game() { UNBUILT; }
void Tutorial::Input__Save__Tap_World() { UNBUILT; }
void Tutorial::Input__Save__Back_Game() { UNBUILT; }
void Tutorial::Input__Save__Tap_Save() { UNBUILT; }
void Tutorial::Input__Save__Select_Slot() { UNBUILT; }
void Tutorial::Input__Save__Tap_Ok() { UNBUILT; }
void Tutorial::Input__Save__Tap_Yes() { UNBUILT; }
// It takes no slot and gives no result, like the save inputs above it.
void Tutorial::Save__Success() { UNBUILT; }
void Tutorial::Input__Dressing__Select() { UNBUILT; }
void Tutorial::Dressing__Menu__Expand() { UNBUILT; }
void Tutorial::Quit_Game__Confirm() { UNBUILT; }
void Tutorial::Quit_Game__Confirm__No() { UNBUILT; }
