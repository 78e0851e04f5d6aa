#pragma once
#include <string>

// What the game is doing, in the names of the state tree: "startup", "title.main", "gameplay.active".
std::string state_name();
