#pragma once
#include <optional>

std::optional<int> battery_percent();  // nothing where the machine has no battery
