#include "drive/world_commands.h"

// The commands and reports of the game's rooms, each in a file of its own.
std::vector<Command> game_commands() { return world_commands(); }
std::vector<Report> game_reports() { return world_reports(); }
