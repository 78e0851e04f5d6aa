/*
 * Lets a script set the current goal, wait for a step of the tutorial, and print both. The
 * commands and reports share the game's own state and go between ids and names by tables that the
 * id indexes.
 */
#include "drive/goal_commands.h"

#include "core/screen.h"
#include "explore_names.h"
#include "progress/goals/goals.h"
#include "progress/tutorial.h"
#include "tutorial_names.h"

static void goal(const Words& words) {
    started();
    while (Goals::current.id < 0) one_frame();
    const auto found = std::ranges::find(explore_names, words[1]);
    if (found == std::end(explore_names)) throw Failure{"no goal has the path " + words[1]};
    // The place in the table is the id: the third path gives id 2.
    Goals::current = {.id = static_cast<int>(found - explore_names)};
}

// Waits for a step of the tutorial, in the game's time.
static void lesson(const Words& words) {
    started();
    // Without a tutorial the report is "none", so `lesson none` waits until it is over.
    for (int i = 0; tutorial_report({}) != words[1]; ++i) {
        if (!live<Tutorial> || i * frame_step > 1200) throw Failure{"not reached; the step is " + tutorial_report({})};
        one_frame();
    }
}

std::vector<Command> goal_commands() { return {{"goal PATH", goal}, {"lesson STEP", lesson}}; }

std::string tutorial_report(const Words&) { return live<Tutorial> ? tutorial_names[live<Tutorial>->state] : "none"; }

std::string goal_report(const Words&) {
    if (Goals::current.id < 0) return "none";
    return std::string(explore_names[Goals::current.id]) + (Goals::current.reached ? " reached" : " open") + " today " +
           std::to_string(Goals::Today());
}
