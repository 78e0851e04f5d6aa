#pragma once
#include "character/dressing/catalogue.h"
#include "drive/driver.h"

std::vector<Command> figure_commands();
std::string outfit_report(const Words&);
std::string pose_export(const struct Player__Image&);  // as rows of the pose tables

int dressing_type(std::string_view word);        // "Hat" or "hat"; -1: none
std::string item_path(int type, int id);         // its name, with dots
int item_of(int type, const std::string& name);  // by its name or number, or the first under a path
int state_of(const std::string& name);

// sheet poses|states|face|head|hat|body|foot|handheld PATH FILE.png […]
void poses_sheet(const Words&);
void states_sheet(const Words&);
void icons_sheet(const Words&);
void items_sheet(const Words&);

std::vector<Command> guest_commands();
std::string guest_report(const Words&);
