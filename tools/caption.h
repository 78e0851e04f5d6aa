#pragma once
#include <string_view>

#include "engine/picture.h"

// Small black letters for contact sheets, in as many lines as the width needs. Width 0: one line.
Picture caption_picture(std::string_view text, int width = 0);
