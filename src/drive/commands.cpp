#include "audio/sound.h"
#include "drive/driver.h"
#include "drive/world_commands.h"

static std::string sound_report(const Words& words) {
    const std::string report = words.size() > 2 ? _Sound::Report(words[2]) : "";
    if (report.empty()) throw Failure{"print sound NAME, as in \"se.tap\""};
    return report;
}

// The commands and reports of the game's rooms, each in a file of its own.
std::vector<Command> game_commands() { return world_commands(); }
std::vector<Report> game_reports() {
    std::vector<Report> reports = world_reports();
    reports.push_back({"sound", sound_report});
    return reports;
}
