#pragma once
#include "drive/driver.h"

std::vector<Command> room_commands();
std::string room_report(const Words&);
