#include "drive/goal_commands.h"

#include "explore_names.h"
#include "progress/goals/goals.h"

static void goal(const Words& words) {
    started();
    while (Goals::current.id < 0) one_frame();
    const auto found = std::ranges::find(explore_names, words[1]);
    if (found == std::end(explore_names)) throw Failure{"no goal has the path " + words[1]};
    Goals::current = {.id = static_cast<int>(found - explore_names)};
}

std::vector<Command> goal_commands() { return {{"goal PATH", goal}}; }

std::string goal_report(const Words&) {
    if (Goals::current.id < 0) return "none";
    return std::string(explore_names[Goals::current.id]) + (Goals::current.reached ? " reached" : " open") + " today " +
           std::to_string(Goals::today);
}
