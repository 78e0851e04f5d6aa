#pragma once
#include "drive/driver.h"

std::vector<Command> candy_commands();
std::string candy_report(const Words&);  // the balance
