#pragma once
#include "drive/driver.h"

// What leads out of the game: the maker's addresses, and the files that the player keeps.
std::vector<Command> outside_commands();
std::vector<Report> outside_reports();
