// What is on the screen, and where the run has been.
#include <ranges>
#include <set>

#include "character_state_names.h"
#include "core/main.h"
#include "core/manager.h"
#include "core/screen.h"
#include "core/state_ids.h"
#include "drive/own_commands.h"
#include "engine/describe.h"
#include "engine/engine.h"
#include "engine/picture.h"
#include "input/input_manager.h"
#include "player/manager.h"
#include "scenes/state_name.h"
#include "scenes/title/title.h"
#include "ui/hud/gameplay.h"
#include "ui/kit/side.h"

namespace {

std::set<std::string> states, player_states;

// A box behind an open page is still there, but the live screen has no row for it.
bool takes_touch(Obj box) {
    const bool in_world = scene() == "Main";
    if (in_world && Main.state == _State.gameplay.active && UI__Gameplay::Pad__Keys(box)) return true;
    const Screen* screen = in_world ? screen_of(Main.state) : scene() == "Title" ? &Title::Screen__Now() : nullptr;
    const auto names = [box](const Tap& row) { return row.names(box); };
    return screen && (std::ranges::any_of(screen->taps, names) || std::ranges::any_of(screen->holds, names));
}

std::optional<Vec2> free_point(const Touchable& box) {
    constexpr float shares[] = {0, -0.2f, 0.2f, -0.4f, 0.4f};
    for (const float y : shares)
        for (const float x : shares) {
            const Vec2 point = box.center + Vec2{box.size.x * x, box.size.y * y};
            const Vec2 pixel = to_pixel(Layer::ui, point), window = window_size();
            if (pixel.x < 0 || pixel.y < 0 || pixel.x >= window.x || pixel.y >= window.y) continue;
            const auto under = hits(Layer::ui, pixel);
            const auto first = std::ranges::find_if(under, takes_touch);
            if (first != under.end() && *first == box.obj) return point;
        }
    return {};
}

// The cross is one picture, so its arms and corners are named after their keys.
std::string name_of(const Touchable& box) {
    const unsigned keys = scene() == "Main" ? UI__Gameplay::Pad__Keys(box.obj) : 0;
    std::string arm;
    for (const auto& [key, word] :
         {std::pair{pad_Up, "_Up"}, {pad_Down, "_Down"}, {pad_Left, "_Left"}, {pad_Right, "_Right"}})
        if (keys & key) arm += word;
    return arm.empty() ? box.name : "Pad" + arm;
}

std::string figures(Vec2 pair) {
    const auto tenths = [](float value) { return number(std::round(value * 10) / 10 + 0.f); };
    return tenths(pair.x) + " " + tenths(pair.y);
}

void add_line(std::string& lines, const std::string& line) { lines += (lines.empty() ? "" : "\n") + line; }

std::string buttons_report(const Words&) {
    std::string lines;
    for (const Seen_Button& button : buttons())
        add_line(lines, "button " + figures(button.center) + " " + figures(button.size) + " " + button.name);
    return lines;
}

std::string texts_report(const Words&) {
    std::string lines;
    for (const Shown_Text& text : shown_texts()) {
        const std::string fit =
            text.shrink < 1 ? "shrunk " + std::to_string(static_cast<int>(text.shrink * 100)) + "%" : "fits";
        add_line(lines, "text " + figures(text.at) + " " + fit + " " + text.text);
    }
    return lines;
}

// How often it is shown, and where.
std::string picture_report(const Words& words) {
    if (words.size() < 3) throw Failure{"print picture NAME"};
    const auto places = shown_places(words[2]);
    std::string line = std::to_string(places.size());
    for (const Vec2 at : places) line += " " + figures(at);
    return line;
}

// All that lies there, the foremost first, and the line in content/ that draws it.
std::string at_report(const Words& words) {
    if (words.size() < 4) throw Failure{"print at X Y"};
    const Vec2 pixel = to_pixel(Layer::ui, {number_of(words[2]), number_of(words[3])}), window = window_size();
    if (pixel.x < 0 || pixel.y < 0 || pixel.x >= window.x || pixel.y >= window.y)
        throw Failure{"that is outside the screen: X and Y count from its middle, as in `print buttons`"};
    std::string lines;
    for (const Layer layer : {Layer::ui, Layer::world}) {
        const Vec2 at = to_world(layer, pixel);
        for (const Shown_Area& area : std::views::reverse(shown_areas(layer)))
            if (at.x >= area.low.x && at.x <= area.high.x && at.y >= area.low.y && at.y <= area.high.y)
                add_line(lines, area.name + "  " + (area.letters > 0 ? "a text" : picture_source(area.name)));
    }
    return lines;
}

std::string missing_report(const Words&) {
    const auto names = missing_pictures();
    std::string lines = std::to_string(names.size());
    for (const std::string& name : names) add_line(lines, name);
    return lines;
}

std::string visited_report(const Words&) {
    std::string lines;
    for (const std::string& name : states) add_line(lines, "visited state " + name);
    for (const std::string& name : player_states) add_line(lines, "visited player " + name);
    return lines;
}

}  // namespace

// In reading order.
std::vector<Seen_Button> buttons() {
    started();
    std::vector<Seen_Button> found;
    for (const Touchable& box : touchables(Layer::ui))
        if (const auto point = takes_touch(box.obj) ? free_point(box) : std::nullopt)
            found.push_back({name_of(box), box.center, box.size, *point});
    std::ranges::stable_sort(
        found, {}, [](const Seen_Button& one) { return std::pair(-std::round(one.center.y), sided(one.center.x)); });
    return found;
}

void note_visited() {
    states.insert(state_name());
    if (mag && Main.state != _State.init) player_states.insert(character_state_names[mag->player->state]);
}

void check_pictures() {
    if (!missing_pictures().empty()) throw Failure{"pictures were missing: " + missing_report({})};
}

std::vector<Report> sight_reports() {
    return {
        {.what = "buttons", .line = buttons_report, .bare = true},
        {.what = "texts", .line = texts_report, .bare = true},
        {.what = "misfits", .line = misfits_report},
        {.what = "picture", .line = picture_report},
        {.what = "at", .line = at_report, .bare = true},
        {.what = "missing", .line = missing_report},
        {.what = "visited", .line = visited_report, .bare = true},
    };
}
