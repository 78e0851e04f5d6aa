#pragma once
#include <string>
#include <string_view>
#include <vector>

// Finds poses by their paths: "run.standard.2". A pattern names the beginning of a path, in whole words; * stands for
// any letters, {a,b} for either, and a space parts patterns: "run.*.2 jump.{carry,gift_Box}".
std::vector<std::string> pose_patterns(std::string_view patterns);  // each alone, without braces
bool pose_matches(std::string_view pattern, std::string_view path);
