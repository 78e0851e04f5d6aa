/*
 * Offers the commands and the report for shared rooms, and the real-time wait beneath them.
 */
#pragma once
#include "drive/driver.h"

std::vector<Command> room_commands();
std::string room_report(const Words&);
void play_until(const char* what, const std::function<bool()>& done);  // in real time
