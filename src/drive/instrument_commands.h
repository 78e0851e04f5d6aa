#pragma once
#include "drive/driver.h"

std::vector<Command> instrument_commands();
std::string instrument_report(const Words&);  // which is open, its octave, and the notes that sound
std::string melody_report(const Words&);      // ready, play or end; the clock; combo, best and total; the rank
