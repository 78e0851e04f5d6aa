/*
 * Offers the script driver the microphone command and the chat's reports.
 */
#pragma once
#include "drive/driver.h"

std::vector<Command> chat_commands();
std::vector<Report> chat_reports();
