#include "audio/sound.h"
#include "drive/candy_commands.h"
#include "drive/driver.h"
#include "drive/figure_commands.h"
#include "drive/outside_commands.h"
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
             outside_commands,
             effect_commands,
             thing_commands,
             figure_commands,
             guest_commands,
             candy_commands,
         })
        std::ranges::copy(of_Room(), std::back_inserter(commands));
    return commands;
}
std::vector<Report> game_reports() {
    std::vector<Report> reports = world_reports();
    for (const Report& report : ui_reports()) reports.push_back(report);
    for (const Report& report : outside_reports()) reports.push_back(report);
    reports.push_back({"candy", candy_report});
    reports.push_back({"sound", sound_report});
    reports.push_back({"things", things_report});
    reports.push_back({"effects", effects_report});
    reports.push_back({"outfit", outfit_report});
    reports.push_back({"guest", guest_report});
    return reports;
}
