#pragma once
#include <span>

#include "engine/picture.h"

// The frames of an effect side by side, a space between them. A single one has the bare name, several have their number
// behind it. All face right.
struct Effect_Strip {
    const char* name;
    const char* rows;
    int first = 1;  // 0: the first of several has the bare name
};
void strips(std::span<const Effect_Strip>);
Picture strip_frame(std::string_view rows, int index);
