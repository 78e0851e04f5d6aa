#include "drive/driver.h"

// The commands and reports of the game's rooms, each in a file of its own.
std::vector<Command> game_commands() { return {}; }
std::vector<Report> game_reports() { return {}; }
