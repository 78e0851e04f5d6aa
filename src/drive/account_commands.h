/*
 * Offers the script driver the account's commands and its one report.
 */
#pragma once
#include "drive/driver.h"

std::vector<Command> account_commands();
std::string account_report(const Words&);
