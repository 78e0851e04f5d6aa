// drive [FILE]: plays the real game without a window, by the commands of a script; `help` lists them.
#include <SDL.h>
#include <unistd.h>

#include <fstream>
#include <iostream>

#include "drive/driver.h"
#include "engine/engine.h"
#include "scenes/state_name.h"
#include "unbuilt/unbuilt.h"

namespace {

constexpr float step = 1.f / 60;
Start start{.window = false, .step = step, .seed = 1};
bool opened;
std::string own_folder;  // a fresh one, gone at the end
std::vector<Cost> costs;

void one_frame() {
    if (over()) throw Failure{"the game has ended"};
    frame();
    costs.push_back(frame_cost());
}

void before_start(const char* what) {
    if (opened) throw Failure{std::string(what) + " comes before anything else"};
}

bool in_state(const std::string& wanted) {
    const std::string now = state_name();
    return now == wanted || now.starts_with(wanted + ".");
}

void until(const Words& words) {
    started();
    const float limit = words.size() > 2 ? number_of(words[2]) : 60;
    for (int i = 0; !in_state(words[1]); ++i) {
        if (static_cast<float>(i) * step > limit) throw Failure{"not reached; the state is " + state_name()};
        one_frame();
    }
}

// ---- what a player does

void mouse(Uint32 type, const Words& words) {
    started();
    static Vec2 at;
    if (words.size() > 2) at = to_pixel(Layer::ui, {number_of(words[1]), number_of(words[2])});
    SDL_Event event{};
    event.type = type;
    if (type == SDL_MOUSEMOTION) {
        event.motion.x = static_cast<int>(at.x);
        event.motion.y = static_cast<int>(at.y);
    } else {
        event.button.button = SDL_BUTTON_LEFT;
        event.button.x = static_cast<int>(at.x);
        event.button.y = static_cast<int>(at.y);
    }
    SDL_PushEvent(&event);
    one_frame();
}

void press(const Words& words) { mouse(SDL_MOUSEBUTTONDOWN, words); }
void move(const Words& words) { mouse(SDL_MOUSEMOTION, words); }
void release(const Words&) { mouse(SDL_MOUSEBUTTONUP, {}); }

void key(Uint32 type, const std::string& name) {
    started();
    struct Named {
        const char* name;
        SDL_Scancode code;
        SDL_Keycode key;
    };
    static constexpr Named keys[] = {
        {"left", SDL_SCANCODE_LEFT, SDLK_LEFT},     {"right", SDL_SCANCODE_RIGHT, SDLK_RIGHT},
        {"up", SDL_SCANCODE_UP, SDLK_UP},           {"down", SDL_SCANCODE_DOWN, SDLK_DOWN},
        {"jump", SDL_SCANCODE_SPACE, SDLK_SPACE},   {"action", SDL_SCANCODE_RETURN, SDLK_RETURN},
        {"back", SDL_SCANCODE_ESCAPE, SDLK_ESCAPE},
    };
    for (const auto& known : keys) {
        if (name != known.name) continue;
        SDL_Event event{};
        event.type = type;
        event.key.keysym.scancode = known.code;
        event.key.keysym.sym = known.key;
        SDL_PushEvent(&event);
        return one_frame();
    }
    throw Failure{"no such key: " + name};
}

void type_text(const Words& words) {
    started();
    std::string text;
    for (std::size_t i = 1; i < words.size(); ++i) text += (i > 1 ? " " : "") + words[i];
    for (std::string_view rest = text; !rest.empty();) {
        const std::string_view letter =
            cut16(rest, 2).size() > 1 && cut16(rest, 1).empty() ? cut16(rest, 2) : cut16(rest, 1);
        SDL_Event event{};
        event.type = SDL_TEXTINPUT;
        letter.copy(event.text.text, sizeof event.text.text - 1);
        SDL_PushEvent(&event);
        rest.remove_prefix(std::max<std::size_t>(letter.size(), 1));
    }
    one_frame();
}

void leave(const Words&) {
    started();
    quit();
    close();
    opened = false;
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

// ---- what can be asked

std::string frame_report(const Words&) {
    const auto figures = [](float Cost::*part) {
        std::vector<float> sorted;
        for (const Cost& cost : costs)
            if (cost.drawn || part == &Cost::game) sorted.push_back(cost.*part);
        if (sorted.empty()) return std::string("0 0");
        std::sort(sorted.begin(), sorted.end());
        char text[64];
        std::snprintf(text, sizeof text, "%.2f %.2f", static_cast<double>(sorted[sorted.size() / 2]),
                      static_cast<double>(sorted.back()));
        return std::string(text);
    };
    const std::string line = "game " + figures(&Cost::game) + " draw " + figures(&Cost::draw);
    costs.clear();
    return line;
}

std::string setting_report(const Words& words) {
    if (words.size() < 3) throw Failure{"print settings KEY"};
    const auto value = store_print(words[2]);
    return value ? words[2] + " " + *value : words[2] + " missing";
}

void print(const Words&);
void help(const Words&);

// clang-format off
const Command own_commands[] = {
    {"size W H", [](const Words& words) { before_start("size"); start.width = whole_of(words[1]); start.height = whole_of(words[2]); }},
    {"data DIR", [](const Words& words) { before_start("data"); ability().data = words[1]; }},
    {"seed N", [](const Words& words) { before_start("seed"); start.seed = static_cast<unsigned>(whole_of(words[1])); }},
    {"until STATE", until},
    {"wait SECONDS", [](const Words& words) { frames(number_of(words[1])); }},
    {"tap X Y", [](const Words& words) { press(words); release({}); }},
    {"press X Y", press},
    {"move X Y", move},
    {"release", release},
    {"down KEY", [](const Words& words) { key(SDL_KEYDOWN, words[1]); }},
    {"up KEY", [](const Words& words) { key(SDL_KEYUP, words[1]); }},
    {"hold KEY SECONDS", [](const Words& words) { key(SDL_KEYDOWN, words[1]); frames(number_of(words[2]) - step); key(SDL_KEYUP, words[1]); }},
    {"type TEXT", type_text},
    {"shot FILE.png", shot},
    {"set KEY VALUE", set_setting},
    {"print WHAT", print},
    {"quit", leave},
    {"help", help},
};
// clang-format on

const Report own_reports[] = {
    {"state", [](const Words&) { return state_name(); }},
    {"frame", frame_report},
    {"unbuilt", [](const Words&) { return std::to_string(unbuilt_count()); }},
    {"settings", setting_report},
};

template <class Row, std::size_t N>
std::vector<Row> all(const Row (&own)[N], const std::vector<Row>& more) {
    std::vector<Row> rows(std::begin(own), std::end(own));
    rows.insert(rows.end(), more.begin(), more.end());
    return rows;
}

void print(const Words& words) {
    started();
    for (const Report& report : all(own_reports, game_reports()))
        if (words[1] == report.what) {
            const std::string line = report.line(words);
            std::cout << words[1] << ' ' << line << std::endl;
            return;
        }
    throw Failure{"nothing to print called " + words[1]};
}

void help(const Words&) {
    for (const Command& command : all(own_commands, game_commands())) std::cout << command.form << '\n';
    for (const Report& report : all(own_reports, game_reports())) std::cout << "print " << report.what << '\n';
    std::cout << std::flush;
}

Words words_of(std::string_view text) {
    Words words;
    for (auto word : split(text, " "))
        if (!word.empty()) words.emplace_back(word);
    return words;
}

void run(const Words& words) {
    for (const Command& command : all(own_commands, game_commands())) {
        const Words form = words_of(command.form);
        if (words[0] != form[0]) continue;
        if (words.size() < form.size()) throw Failure{std::string("it reads: ") + command.form};
        return command.run(words);
    }
    throw Failure{"no such command"};
}

}  // namespace

void started() {
    if (opened) return;
    if (ability().data.empty()) {
        char name[] = "/tmp/pimo-drive-XXXXXX";
        if (!mkdtemp(name)) throw Failure{"cannot make a folder for the game's data"};
        ability().data = own_folder = name;
    }
    open(start);
    opened = true;
}

void frames(float seconds) {
    started();
    for (int left = static_cast<int>(seconds / step + 0.5f); left > 0; --left) one_frame();
}

float number_of(const std::string& word) {
    float value = 0;
    if (!parse(word, value)) throw Failure{"not a number: " + word};
    return value;
}
int whole_of(const std::string& word) {
    int value = 0;
    if (!parse(word, value)) throw Failure{"not a whole number: " + word};
    return value;
}

int main(int count, char** arguments) {
    std::ifstream file;
    if (count > 1) file.open(arguments[1]);
    if (count > 1 && !file) {
        std::cerr << "drive: cannot read " << arguments[1] << "\n";
        return 1;
    }
    std::istream& script = count > 1 ? file : std::cin;
    std::string line;
    int result = 0;
    for (int number = 1; std::getline(script, line); ++number) {
        const Words words = words_of(line);
        if (words.empty() || words[0][0] == '#') continue;
        try {
            run(words);
        } catch (const Failure& failure) {
            std::cerr << "drive: line " << number << ": " << line << ": " << failure.why << std::endl;
            result = 1;
            break;
        }
    }
    if (opened) close();
    if (!own_folder.empty()) folder_remove(own_folder);
    return result;
}
