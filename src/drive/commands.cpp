/*
 * Gathers what the rooms offer into one list of commands and one of reports for the script driver.
 * Rooms with several entries hand over a list, which is appended in the order written here; single
 * report functions get their name in this file. Both lists are built anew at each call, and a room
 * that is not entered here stays unknown to scripts.
 */
#include "audio/sound.h"
#include "drive/account_commands.h"
#include "drive/candy_commands.h"
#include "drive/chat_commands.h"
#include "drive/driver.h"
#include "drive/figure_commands.h"
#include "drive/goal_commands.h"
#include "drive/hint_commands.h"
#include "drive/instrument_commands.h"
#include "drive/outside_commands.h"
#include "drive/room_commands.h"
#include "drive/world_commands.h"
#include "ui/kit/full_screen.h"
#include "ui/tools/remote.h"

static std::string sound_report(const Words& words) {
    // words[2] is the NAME after "print sound". A missing name and an empty report end in the same
    // failure, so the script is told the expected form in both cases.
    const std::string report = words.size() > 2 ? _Sound::Report(words[2]) : "";
    if (report.empty()) throw Failure{"print sound NAME, as in \"se.tap\""};
    return report;
}

// The commands and reports of the game's rooms, each in a file of its own.
std::vector<Command> game_commands() {
    std::vector<Command> commands;
    // The loop runs over plain function pointers, so each entry must take nothing and return a
    // vector of Command.
    for (const auto of_Room : {
             world_commands,
             outside_commands,
             chat_commands,
             effect_commands,
             goal_commands,
             thing_commands,
             figure_commands,
             instrument_commands,
             guest_commands,
             hint_commands,
             candy_commands,
             room_commands,
             account_commands,
         })
        std::ranges::copy(of_Room(), std::back_inserter(commands));
    return commands;
}
std::vector<Report> game_reports() {
    std::vector<Report> reports = world_reports();
    for (const Report& report : ui_reports()) reports.push_back(report);
    for (const Report& report : chat_reports()) reports.push_back(report);
    for (const Report& report : outside_reports()) reports.push_back(report);
    // The live screen is looked up at each print, so the answer follows its opening and closing.
    // The lambda captures nothing because Report::line is a plain function pointer.
    reports.push_back({"toy", [](const Words&) { return live<Full_Screen> ? live<Full_Screen>->Report() : "closed"; }});
    // The entries added singly leave bare at false, so their printed lines begin with the name
    // given here.
    reports.push_back({"candy", candy_report});
    reports.push_back({"locked", locked_report});
    reports.push_back({"price", price_report});
    reports.push_back({"goal", goal_report});
    reports.push_back({"tutorial", tutorial_report});
    reports.push_back({"instrument", instrument_report});
    reports.push_back({"melody", melody_report});
    reports.push_back({"room", room_report});
    reports.push_back({"account", account_report});
    reports.push_back(
        {"remote", [](const Words&) { return live<Remote_Control> ? live<Remote_Control>->Report() : "closed"; }});
    reports.push_back({"sound", sound_report});
    reports.push_back({"things", things_report});
    reports.push_back({"census", census_report});
    reports.push_back({"effects", effects_report});
    reports.push_back({"hint", hint_report});
    reports.push_back({"outfit", outfit_report});
    reports.push_back({"guest", guest_report});
    return reports;
}
