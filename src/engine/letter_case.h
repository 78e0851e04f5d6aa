#pragma once
#include <string>
#include <string_view>

// For comparing valid UTF-8 of any script, whatever its case.
std::string case_folded(std::string_view);
