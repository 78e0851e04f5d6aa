// The marks over the player's head, and their counters. A path names one hint or all below it; `.` is all.
#include "drive/hint_commands.h"

#include "drive/sheets.h"
#include "drive/world_commands.h"
#include "guide_names.h"
#include "progress/hints/counters.h"
#include "progress/hints/hint.h"

static std::vector<int> hints_under(const std::string& path) {
    in_world();
    std::vector<int> found;
    for (int id = 0; id < _Guide.number; ++id)
        if (path == "." || under_path(guide_names[id], path)) found.push_back(id);
    if (found.empty()) throw Failure{"no such hint: " + path};
    return found;
}

static void set_count(const Words& words) {
    for (const int id : hints_under(words[1]))
        if (Hint_Counters::Remaining(id) != whole_of(words[2])) Hint_Counters::Set(id, whole_of(words[2]));
}

std::vector<Command> hint_commands() { return {{"hints PATH COUNT", set_count}}; }

// print hint: its keys and its name. print hint PATH: how often these are still to be followed, all together.
std::string hint_report(const Words& words) {
    in_world();
    if (words.size() > 2) {
        int sum = 0;
        for (const int id : hints_under(words[2])) sum += Hint_Counters::Remaining(id);
        return std::to_string(sum);
    }
    const auto [id, marks] = Hints::Shown();
    if (!marks) return "none";
    constexpr const char* keys[] = {"", "up", "down", "left", "right", "", "", "action", "jump"};
    std::string line = keys[static_cast<int>(marks.first)];
    if (marks.second != Hints::Mark::none) line.append("+").append(keys[static_cast<int>(marks.second)]);
    return id < 0 ? line : line + " " + guide_names[id];
}
