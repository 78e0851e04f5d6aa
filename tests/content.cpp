#include <filesystem>

#include "engine/ability.h"

// Tests read the game's tables and sounds as the game does: beside the program.
static const bool found =
    (ability().content = std::filesystem::canonical("/proc/self/exe").parent_path() / "content/", true);
