#include "audio/sound.h"
#include "drive/driver.h"
#include "drive/figure_commands.h"
#include "drive/world_commands.h"

static std::string sound_report(const Words& words) {
    const std::string report = words.size() > 2 ? _Sound::Report(words[2]) : "";
    if (report.empty()) throw Failure{"print sound NAME, as in \"se.tap\""};
    return report;
}

// The commands and reports of the game's rooms, each in a file of its own.
std::vector<Command> game_commands() {
    std::vector<Command> commands;
    for (const auto of_Room : {
             world_commands,
             figure_commands,
         })
        std::ranges::copy(of_Room(), std::back_inserter(commands));
    return commands;
}
std::vector<Report> game_reports() {
    std::vector<Report> reports = world_reports();
    for (const Report& report : ui_reports()) reports.push_back(report);
    reports.push_back({"sound", sound_report});
    reports.push_back({"outfit", outfit_report});
    return reports;
}
