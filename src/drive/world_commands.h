#pragma once
#include "drive/driver.h"

std::vector<Command> world_commands();
std::vector<Report> world_reports();
