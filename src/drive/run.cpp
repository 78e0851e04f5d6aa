// The game's start, its time, its settings and its end.
#include <malloc.h>
#include <unistd.h>

#include <filesystem>

#include "core/version.h"
#include "drive/figure_commands.h"
#include "drive/own_commands.h"
#include "engine/clock.h"
#include "engine/engine.h"
#include "engine/keyring.h"
#include "engine/tree.h"
#include "scenes/state_name.h"
#include "text/language.h"

#ifdef __SANITIZE_ADDRESS__
extern "C" std::size_t __sanitizer_get_current_allocated_bytes();
// The sanitizer brings its own allocator, which the C library's figures do not cover.
static std::size_t heap_bytes() { return __sanitizer_get_current_allocated_bytes(); }
#else
// Adds the large blocks that are mapped on their own, as the first figure leaves them out.
static std::size_t heap_bytes() { return mallinfo2().uordblks + mallinfo2().hblkhd; }
#endif

int line_number;
long waited = -1;
// Seconds of play in a frame. `rate` changes it together with start.step, and the two must stay
// equal.
float frame_step = 1.f / 60;

namespace {

Start start{.window = false, .step = frame_step, .seed = 1};
// While own_folder is true, `data` and run_end delete the folder, so it may be true only for the
// one that started() made.
bool opened, own_folder;  // a fresh one, gone at the end
bool own_clock, with_tutorial;
std::string first_language;
// One entry for each frame since the last frame report, which empties the list.
std::vector<Cost> costs;
struct {
    float time = 0;
    std::vector<Share> parts;
} slowest;                     // among these
std::vector<Share> all_Parts;  // of all these frames together

// Guards what is used when the game opens and would come too late afterwards. After `quit` it lets
// such commands through again.
void before_start(const Words& words) {
    if (opened) throw Failure{words[0] + " comes before anything else"};
}

void size(const Words& words) {
    before_start(words);
    start.width = whole_of(words[1]);
    start.height = whole_of(words[2]);
}

void data(const Words& words) {
    before_start(words);
    // The game may have run and quit already, or been restarted, so a folder of its own can be
    // left. It is deleted before its path is lost.
    if (own_folder) folder_remove(ability().data);
    own_folder = false;
    ability().data = words[1];
}

void seed(const Words& words) {
    before_start(words);
    start.seed = static_cast<unsigned>(whole_of(words[1]));
}

void rate(const Words& words) {
    const int wanted = whole_of(words[1]);
    if (wanted < 16 || wanted > 60) throw Failure{"from 16 to 60"};  // a longer frame is cut off
    // start.step serves a game that is still to be opened, frame_length one that is running, so
    // the rate may change at any time.
    start.step = frame_step = 1 / static_cast<float>(wanted);
    frame_length(frame_step);
}

void tutorial(const Words& words) {
    before_start(words);
    with_tutorial = true;
}

void language(const Words& words) {
    before_start(words);
    if (!std::ranges::count(_Language.type.data_Names, words[1])) throw Failure{"no such language"};
    first_language = words[1];
}

// Whose session this is run in, his credential store it uses. After `restart` it must be asked for again.
void keyring(const Words& words) {
    before_start(words);
    keyring_use();
}

// Only a script that asks for the tutorial meets it.
void first_settings() {
    const std::string path = ability().data + "/settings.db";
    if (file_exists(path) || (with_tutorial && first_language.empty())) return;
    std::error_code ignored;  // the game will say what is wrong with its folder
    std::filesystem::create_directories(ability().data, ignored);
    if (!store_open(path)) return;
    if (!with_tutorial) store_set("Tutorial_Is_Finished", 1);
    if (!first_language.empty()) store_set("Setting_Language_Name", first_language);
    // Closed again here, because started() opens the game right after this.
    store_close();
}

void set_clock(const Words& words) {
    Local_Time to;
    const int read = std::sscanf(joined(words, 1).c_str(), "%4d-%2d-%2d %2d:%2d:%2d", &to.year, &to.month, &to.day,
                                 &to.hour, &to.minute, &to.second);
    // Five fields are enough, so the seconds may be left out. A time that can be read may still be
    // refused by clock_set.
    if (read < 5 || !clock_set(to)) throw Failure{"no such time"};
    // Makes `restart` hand the time on to the new process.
    own_clock = true;
}

// Written in the form that set_clock reads, which `restart` depends on.
std::string clock_report(const Words&) {
    const Local_Time now = local_time();
    char text[80];
    std::snprintf(text, sizeof text, "%04d-%02d-%02d %02d:%02d:%02d", now.year, now.month, now.day, now.hour,
                  now.minute, now.second);
    return text;
}

// A state also counts as its parents: "gameplay" fits "gameplay.active", but the dot keeps it from
// fitting a longer name that merely begins alike.
bool in_state(const std::string& wanted) {
    const std::string now = state_name();
    return now == wanted || now.starts_with(wanted + ".");
}

void until(const Words& words) {
    started();
    // Seconds of play, not of the clock: at 60 frames a second the usual limit of 60 is about 3600
    // frames, however fast they run.
    const float limit = words.size() > 2 ? number_of(words[2]) : 60;
    for (int i = 0; !in_state(words[1]); ++i) {
        if (static_cast<float>(i) * frame_step > limit) throw Failure{"not reached; the state is " + state_name()};
        one_frame();
    }
}

void leave(const Words&) {
    started();
    quit();
    close();
    // The next command that needs the game opens it again in this process, with the same data
    // folder.
    opened = false;
}

// In a new process, so that the game knows nothing but what it has saved.
void restart(const Words& words) {
    if (opened) leave(words);
    // Must come before the new process, which knows nothing of the pictures shown in this one.
    check_pictures();
    Words arguments = {"drive", "--resume"};
    // run_resume reads these by their place, so both must change together. own_folder goes along
    // so that the last process deletes the folder. The rate is rounded because 1 / frame_step need
    // not give back a whole number.
    for (const int number : {line_number, start.width, start.height, static_cast<int>(start.seed), int{own_folder},
                             static_cast<int>(std::lround(1 / frame_step))})
        arguments.push_back(std::to_string(number));
    arguments.push_back(ability().data);
    arguments.push_back(own_clock ? clock_report({}) : "");
    std::vector<char*> list;
    // Points into the strings themselves, so `arguments` must not grow after this. The null
    // pointer marks the end for execv.
    for (std::string& argument : arguments) list.push_back(argument.data());
    list.push_back(nullptr);
    // Output still in the buffers would be lost when the process is replaced.
    std::fflush(nullptr);
    execv("/proc/self/exe", list.data());
    // Reached only if execv fails, since otherwise it does not return.
    throw Failure{"cannot start again"};
}

void wait(const Words& words) {
    frames(number_of(words[1]));
    waited = frame_count();
}

void shot(const Words& words) {
    started();
    if (!png_write(words[1], screenshot())) throw Failure{"cannot write " + words[1]};
}

void set_setting(const Words& words) {
    started();
    const std::string &name = words[1], &value = words[2];
    // A setting keeps its kind.
    const bool done = store_int(name)     ? store_set(name, whole_of(value))
                      : store_float(name) ? store_set(name, number_of(value))
                                          : store_set(name, value);
    if (!done) throw Failure{"cannot store " + name};
}

std::string milliseconds(float time) {
    char text[32];
    std::snprintf(text, sizeof text, "%.2f", static_cast<double>(time));
    return text;
}

std::string parts_of(std::span<const Share> shares, std::size_t frames) {
    std::string parts;
    // Shares are sums over the given number of frames and are told per frame. What comes to less
    // than 0.01 ms is left out.
    for (const Share& share : shares)
        if (const float time = share.time / static_cast<float>(frames); time >= 0.01f)
            parts += (parts.empty() ? " (" : ", ") + (share.part + (' ' + milliseconds(time)));
    return parts.empty() ? "" : parts + ")";
}

// The usual frame and the worst: "game 0.31 ms (things 0.25), at worst 22.03 (things 15.10, player 3.20), drawing …"
std::string frame_report(const Words&) {
    const auto figures = [](float Cost::*part) {
        std::vector<float> sorted;
        // Every frame counts for the game's own time, but only drawn ones for the drawing.
        for (const Cost& cost : costs)
            if (cost.drawn || part == &Cost::game) sorted.push_back(cost.*part);
        if (sorted.empty()) return std::string("nothing");
        std::sort(sorted.begin(), sorted.end());
        const std::string usual = part == &Cost::game ? parts_of(all_Parts, costs.size()) : "";
        // The usual time is the middle one of the sorted list, with four frames the third. The
        // parts beside it are averages, so they need not add up to it.
        return milliseconds(sorted[sorted.size() / 2]) + " ms" + usual + ", at worst " + milliseconds(sorted.back());
    };
    const std::string line =
        "game " + figures(&Cost::game) + parts_of(slowest.parts, 1) + ", drawing " + figures(&Cost::draw);
    // Starts afresh, so each report covers only the frames since the one before.
    costs.clear();
    slowest = {};
    all_Parts.clear();
    return line;
}

// What is in use now, but for the driver's own notes on frames.
std::string memory_report(const Words&) {
    // The capacity and not the size, as the list holds memory for entries still to come.
    const std::size_t bytes = heap_bytes() - costs.capacity() * sizeof(Cost);
    const auto objects = std::ranges::count_if(nodes, &Node::alive);
    return std::to_string(bytes / 1024) + " kB objects " + std::to_string(objects);
}

std::string setting_report(const Words& words) {
    // The key is the third word, after `print` and `settings`.
    if (words.size() < 3) throw Failure{"print settings KEY"};
    const auto value = store_print(words[2]);
    return value ? words[2] + " " + *value : words[2] + " missing";
}

}  // namespace

std::vector<Command> run_commands() {
    return {
        {"until WHAT =|has|lacks TEXT", until_answer},
        {"size W H", size},
        {"data DIR", data},
        {"seed N", seed},
        {"rate N", rate},
        {"tutorial", tutorial},
        {"language NAME", language},
        {"keyring", keyring},
        {"clock YYYY-MM-DD HH:MM", set_clock},
        {"until STATE", until},
        {"wait SECONDS", wait},
        {"shot FILE.png", shot},
        {"set KEY VALUE", set_setting},
        {"restart", restart},
        {"quit", leave},
    };
}

std::vector<Report> run_reports() {
    return {
        {"state", [](const Words&) { return state_name(); }},
        {"version", [](const Words&) { return std::string(_version.binary); }},
        {"frame", frame_report},
        {"memory", memory_report},
        {"settings", setting_report},
        {"time", clock_report},
    };
}

void run_resume(const Words& arguments) {
    line_number = whole_of(arguments.at(0));
    start.width = whole_of(arguments.at(1));
    start.height = whole_of(arguments.at(2));
    start.seed = static_cast<unsigned>(whole_of(arguments.at(3)));
    own_folder = whole_of(arguments.at(4));
    // Goes through the command, so that the frame length is set everywhere at once.
    rate({"rate", arguments.at(5)});
    // Set directly: the `data` command would delete this very folder if own_folder has just been
    // taken over as true.
    ability().data = arguments.at(6);
    // An empty text means that the script never set the clock. Otherwise own_clock becomes true
    // again, and a further restart passes the time on too.
    if (!arguments.at(7).empty()) set_clock({"clock", arguments[7]});
}

void run_end() {
    // The game is closed first, so that its folder is not deleted under it.
    if (opened) close();
    if (own_folder) folder_remove(ability().data);
}

unsigned run_seed() { return start.seed; }

// The one step that all waits are made of: it opens the game if need be, fails once the game has
// ended, and notes the cost of the frame.
void one_frame() {
    started();
    if (over()) throw Failure{"the game has ended"};
    keep_pace();
    frame();
    costs.push_back(frame_cost());
    const auto shares = frame_shares();
    // Of equally slow frames the latest is kept. The parts are copied, so they stay when the next
    // frame is measured.
    if (costs.back().game >= slowest.time) slowest = {costs.back().game, {shares.begin(), shares.end()}};
    for (const Share& share : shares) {
        // Adds up each part by its name; frame_report later divides the sums by the number of
        // frames.
        const auto found = std::ranges::find(all_Parts, share.part, &Share::part);
        if (found == all_Parts.end()) all_Parts.push_back(share);
        else found->time += share.time;
    }
    note_visited();
}

// Opens the game at the first command that needs it and does nothing after that. This is why size,
// seed and the like must come earlier.
void started() {
    if (opened) return;
    if (ability().data.empty()) {
        std::string name = std::filesystem::temp_directory_path() / "pimo-drive-XXXXXX";
        // mkdtemp writes the real name over the six X at the end, in place, so `name` is the
        // folder's path afterwards.
        if (!mkdtemp(name.data())) throw Failure{"cannot make a folder for the game's data"};
        ability().data = name;
        own_folder = true;
    }
    // The settings must be in the file before the game opens, and the folder must be known before
    // them.
    first_settings();
    open(start);
    opened = true;
}

void frames(float seconds) {
    started();
    // Rounds to the nearest frame: at 60 a second, 0.01 s gives 0.6 + 0.5, thus one frame, and
    // 0.005 s gives 0.3 + 0.5, thus none.
    for (int left = static_cast<int>(seconds / frame_step + 0.5f); left > 0; --left) one_frame();
}
