// Several games that play together: the service, real time, and signals from one script to another.
#include <chrono>
#include <thread>

#include "drive/own_commands.h"
#include "engine/file.h"
#include "engine/service.h"

namespace {

using Steady = std::chrono::steady_clock;
constexpr float usual_patience = 30;

bool real_time;
Steady::time_point next_frame;

Steady::duration lasting(float seconds) {
    return std::chrono::duration_cast<Steady::duration>(std::chrono::duration<float>(seconds));
}

// The game goes on in real time until the check no longer fails.
void keep_trying(float seconds, const std::function<void()>& check) {
    started();
    const auto limit = Steady::now() + lasting(seconds);
    const bool before = std::exchange(real_time, true);
    for (;; one_frame()) {
        try {
            check();
            break;
        } catch (const Failure&) {
            if (Steady::now() > limit) throw;
        }
    }
    real_time = before;
}

// Takes "within SECONDS" off the end.
float patience(Words& words) {
    if (words.size() < 4 || words[words.size() - 2] != "within") return usual_patience;
    const float seconds = number_of(words.back());
    words.resize(words.size() - 2);
    return seconds;
}

void server(const Words& words) {
    if (!service_set(words[1])) throw Failure{"that is no address"};
    setenv("PIMO_SERVER", words[1].c_str(), 1);  // for after `restart`
}

std::string signal_path(const std::string& name) {
    const char* folder = std::getenv("PIMO_SIGNALS");
    if (!folder) throw Failure{"PIMO_SIGNALS names no folder; tests/with_service sets it"};
    return std::string(folder) + "/" + name;
}

// Of "signal NAME WHAT…" and "agree NAME WHAT…".
std::string own_answer(const Words& words) { return words.size() > 2 ? answer({words.begin() + 1, words.end()}) : ""; }

void give_signal(const Words& words) {
    if (!file_write(signal_path(words[1]), own_answer(words), /*safe=*/false)) throw Failure{"cannot write the signal"};
}

void await_signal(const Words& given) {
    Words words = given;
    const float seconds = patience(words);
    const std::string path = signal_path(words[1]);
    keep_trying(seconds, [&] {
        const auto theirs = file_read(path);
        if (!theirs) throw Failure{"nobody gave that signal"};
        const std::string ours = own_answer(words);
        if (words.size() > 2 && ours != *theirs) throw Failure{"there:\n" + *theirs + "\nhere:\n" + ours};
    });
}

}  // namespace

void until_answer(const Words& given) {
    Words words = given;
    const float seconds = patience(words);
    keep_trying(seconds, [&] { expect(words); });
}

void keep_pace() {
    if (!real_time) return;
    next_frame = std::max(next_frame + lasting(frame_step), Steady::now() - lasting(0.1f));
    std::this_thread::sleep_until(next_frame);
}

void together_begin() {
    if (const char* address = std::getenv("PIMO_SERVER")) service_set(address);
}

std::vector<Command> together_commands() {
    return {
        {"server ADDRESS", server},
        {"lag MS JITTER", [](const Words& words) { service_lag(whole_of(words[1]), whole_of(words[2])); }},
        {"realtime on|off", [](const Words& words) { real_time = words[1] != "off"; }},
        {"signal NAME", give_signal},  // with WHAT after it, the signal holds the answer of `print WHAT`
        {"wait-for NAME", await_signal},
        {"agree NAME WHAT", await_signal},  // until this game's answer is the signal's
    };
}
