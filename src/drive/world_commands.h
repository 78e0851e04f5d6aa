#pragma once
#include "drive/driver.h"

void new_world(const Words&);  // new WIDTH HEIGHT TERRAIN GEOLOGY

std::vector<Command> world_commands();
std::vector<Report> world_reports();
std::vector<Report> ui_reports();
std::vector<Command> effect_commands();
std::string effects_report(const Words&);
std::vector<Command> thing_commands();
std::string things_report(const Words&);
std::string census_report(const Words&);
void in_world();  // or the script ends
