#pragma once
#include "drive/driver.h"

std::vector<Command> candy_commands();
std::string candy_report(const Words&);   // the balance
std::string locked_report(const Words&);  // how many blocks must still be bought
std::string price_report(const Words&);   // and what they cost together
