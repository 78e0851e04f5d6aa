/*
 * Declares the script's command and report for the hints.
 */
#pragma once
#include "drive/driver.h"

std::vector<Command> hint_commands();
std::string hint_report(const Words&);
