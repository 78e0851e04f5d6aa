/*
 * Lets a script change where the game's outside links lead, wait for a setting that another
 * program writes, and read back what was last opened and which files were kept.
 */
#include "drive/outside_commands.h"

#include <thread>

#include "core/path.h"
#include "engine/outside.h"

static void address(const Words& words) {
    started();
    auto& url = _Path.url;
    // Each name is tied to its field by reference, so the assignment below changes the path table
    // itself and not a copy.
    const std::pair<std::string_view, std::string&> all[] = {
        {"store", url.download},         {"site", url.site},
        {"version", url.server.version}, {"community", url.contact.community},
        {"news", url.contact.news},      {"mail", url.contact.mail},
    };
    for (const auto& [name, field] : all)
        if (name == words[1]) return void(field = words[2]);
    throw Failure{"store, site, version, community, news or mail"};
}

// Other programs run by the real clock, which a script leaves behind.
static void await(const Words& words) {
    // A stored 0 counts as unset, like a missing key. Each round sleeps a tenth of a second, so
    // the wait fails after 601 of them, a good minute.
    for (int tenths = 0; !store_int(words[1]).value_or(0); ++tenths) {
        if (tenths > 600) throw Failure{"it was never set"};
        std::this_thread::sleep_for(std::chrono::milliseconds(100));
        one_frame();
    }
}

static std::string kept_report(const Words&) {
    std::string line;
    for (const User_Folder kind : {User_Folder::pictures, User_Folder::videos})
        for (const std::string& name : folder_list(user_folder(kind) + "/PIMO PIMO")) line += name + " ";
    return line.empty() ? "nothing" : line;
}

std::vector<Command> outside_commands() { return {{"address KIND URL", address}, {"await KEY", await}}; }

std::vector<Report> outside_reports() {
    return {{"opened", [](const Words&) { return opened_last().empty() ? "nothing" : opened_last(); }},
            {"kept", kept_report}};
}
