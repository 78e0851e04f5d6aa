#pragma once
#include "drive/driver.h"

std::vector<Command> goal_commands();
std::string tutorial_report(const Words&);  // its step, or "none"
std::string goal_report(const Words&);      // its path, "open" or "reached", and how many were collected today
