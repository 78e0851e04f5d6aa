/*
 * Gives the instrument's update and tutorial bodies holding only UNBUILT.
 */
#include "ui/instruments.h"
#include "unbuilt/unbuilt.h"

void UI__Gameplay__Instrument::_Update() { UNBUILT; }
void UI__Gameplay__Instrument::Tutorial() { UNBUILT; }
