#include <cstdlib>
#include <filesystem>

#include "engine/ability.h"

// Tests read the game's tables and sounds as the game does: beside the program. They speak English on any machine.
static const bool found = [] {
    ability().content = std::filesystem::canonical("/proc/self/exe").parent_path() / "content/";
    setenv("LANG", "en_US.UTF-8", 1);
    return unsetenv("LANGUAGE") == 0;
}();
