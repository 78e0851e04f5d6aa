// The room's chat, and a microphone that is not there.
#include "drive/chat_commands.h"

#include "engine/microphone.h"
#include "engine/text.h"
#include "ui/rooms/chat_log.h"

// A line for each message: who, the length of the text, the state of a voice, the text.
static std::string chat_report(const Words&) {
    constexpr const char* voices[] = {"text", "idle", "playing", "obsolete"};
    std::string report = std::to_string(Chat_Log::messages.size());
    for (const Chat_Line& line : Chat_Log::messages)
        report += "\n" + line.user_Name + " " + std::to_string(length16(line.content)) + " " +
                  voices[static_cast<int>(line.voice)] + " " + line.content;
    return report;
}

std::vector<Command> chat_commands() {
    return {{"microphone on|off", [](const Words& words) { microphone_pretend(words[1] != "off"); }}};
}

std::vector<Report> chat_reports() {
    return {{"chat", chat_report},
            {"voice", [](const Words&) -> std::string { return Voice_Player::Term() ? "playing" : "silent"; }}};
}
