// monkey SECONDS: plays at random, but the same way for the same seed, and fails on a screen that the back key does
// not lead out of. A word after it narrows the play:
//   stay     backs out of all that could lead out of this world or room, and keeps to the table game or tool that is
//            open when it begins
//   keys     only steers the character
//   buttons  only touches buttons and types, which gets deep into the menus
#include <map>
#include <set>

#include "core/main.h"
#include "core/state_ids.h"
#include "drive/own_commands.h"
#include "engine/describe.h"
#include "engine/engine.h"
#include "engine/outside.h"
#include "scenes/state_name.h"
#include "ui/candy/buy_view.h"
#include "ui/kit/dialog.h"
#include "ui/kit/full_screen.h"

namespace {

constexpr const char* keys[] = {"left", "right", "up", "down", "jump", "action"};
constexpr const char* phrases[] = {"a",
                                   "7",
                                   " ",
                                   "secret",
                                   "me@example.org",
                                   "مرحبا",
                                   "ひなた🙂",
                                   "../%s,\"[b]'\\",
                                   "A line that is far too long for any field, and still goes on, and on, and on"};
constexpr float patience = 60;  // seconds: every wait of the game ends sooner

std::set<std::string> left_once;  // screens whose way out was tried

// How often a screen was seen; and for a button, by its screen and place, how often the one that it led to.
std::map<std::string, int> visits;
std::map<std::tuple<std::string, long, long>, int> worn;

int& wear_of(const Seen_Button& button) {
    return worn[{state_name(), std::lround(button.center.x / 8), std::lround(button.center.y / 8)}];
}

bool at_home() { return state_name() == "gameplay.active" || state_name() == "title.main"; }

bool say_no() {
    const auto& dialog = live<UI__Message__Prefab>;
    const auto& offer = live<Buy_View>;
    return (dialog && screen_touch(dialog->button->no__Root)) || (offer && offer->no && screen_touch(offer->no));
}

// The key takes back what it has asked, so a question that comes again is answered.
void back_out() {
    const std::string from = state_name();
    std::set<std::string> seen;
    for (const long end = frame_count() + std::lround(patience / frame_step); !at_home(); frames(0.2f)) {
        if (frame_count() > end) throw Failure{"no way out of " + from + ": it ends in " + state_name()};
        const bool again = !seen.insert(state_name()).second;
        if (again && say_no()) continue;
        key_down("back");
        key_up("back");
    }
}

bool astray() {
    constexpr auto& room = _State.network.multiplayer.common;
    if (Main.state == room.chat || Main.state == room.chat_Keyboard) return false;
    return in(_State.option, Main.state) || in(_State.network, Main.state) ||
           Main.state == _State.gameplay.quit_Game__Confirm || Main.state == _State.gameplay.tutorial_Skip_Confirm;
}

bool on_the_cross(Vec2 at) {
    const Vec2 off = at - Full_Screen::Corner(0);
    return std::abs(off.x) <= 12 && std::abs(off.y) <= 12;
}

struct Monkey {
    Random random;
    std::bitset<std::size(keys)> held;

    Vec2 anywhere() {
        const float x = static_cast<float>(units().width) / 2 - 1, y = static_cast<float>(units().height) / 2 - 1;
        return {random.real(-x, x), random.real(-y, y)};
    }
    Vec2 on_a_button() {
        const auto all = buttons();
        return all.empty() ? anywhere() : all[random.whole(0, static_cast<int>(all.size()))].touch;
    }

    void flip(std::size_t key) {
        if (held.flip(key)[key]) key_down(keys[key]);
        else key_up(keys[key]);
    }
    void let_go() {
        for (std::size_t key = 0; key < held.size(); ++key)
            if (held[key]) flip(key);
    }
    void strike(const char* key) {
        key_down(key);
        frames(random.real(0, 0.1f));
        key_up(key);
    }
    void tap(Vec2 at) {
        mouse_press(at);
        if (random.whole(0, 8) == 0) frames(random.real(0, 1.5f));
        mouse_release();
    }
    void drag(Vec2 from) { drag(from, anywhere()); }
    void drag(Vec2 from, Vec2 to) {
        const Vec2 way = to - from;
        const int steps = random.whole(2, 30);
        mouse_press(from);
        for (int i = 1; i <= steps; ++i) mouse_move(from + way * (static_cast<float>(i) / static_cast<float>(steps)));
        mouse_release();
    }

    void write() { type_in(phrases[random.whole(0, std::size(phrases))]); }

    // The first time that it meets a screen, and now and then after that.
    void try_way_out() {
        if (at_home() || (!left_once.insert(state_name()).second && random.whole(0, 200))) return;
        let_go();
        back_out();
    }

    void act() {
        const int dice = random.whole(0, 100), key = random.whole(0, std::size(keys));
        if (dice < 25) flip(key);
        else if (dice < 33) let_go();
        else if (dice < 48) strike(keys[key]);
        else if (dice < 70) tap(on_a_button());
        else if (dice < 83) tap(anywhere());
        else if (dice < 85) write();
        else if (dice < 91) drag(anywhere());
        else if (dice < 96) drag(on_a_button());
        else strike("back");
        frames(random.real(0, 0.3f));
    }

    void steer() {
        const int dice = random.whole(0, 100), key = random.whole(0, std::size(keys));
        if (!at_home()) back_out();
        else if (dice < 25) flip(key);
        else if (dice < 40) let_go();
        else if (dice < 65) strike(keys[key]);
        else strike("action");
        frames(random.real(0, random.whole(0, 10) ? 0.3f : 2));
    }

    // Touches the button that promises the least known screen.
    void explore() {
        const auto all = buttons();
        if (all.empty()) return;
        const Seen_Button& button = *std::ranges::min_element(all, {}, wear_of);
        int& wear = wear_of(button);
        tap(button.touch);
        frames(0.2f);
        wear = ++visits[state_name()];
    }

    void browse() {
        const int dice = random.whole(0, 100);
        if (dice < 65) explore();
        else if (dice < 82) tap(on_a_button());
        else if (dice < 95) write();
        else if (dice < 99) strike("action");
        else strike("back");
        frames(random.real(0, 0.3f));
    }

    // Mostly carrying, and often to the middle, where the toy stands.
    void play() {
        const int dice = random.whole(0, 100);
        const Vec2 from = random.whole(0, 5) ? on_a_button() : anywhere();
        if (on_the_cross(from)) flip(random.whole(0, std::size(keys)));
        else if (dice < 30) tap(from);
        else if (dice < 65) drag(from);
        else drag(from, {random.real(-55, 55), random.real(-45, 55)});
        frames(random.real(0, 0.3f));
        if (in(_State.gameplay.voice, Main.state)) strike("back");  // the question about the microphone
    }
};

}  // namespace

void monkey(const Words& words) {
    started();
    Monkey monkey{{run_seed() * 0x9E3779B97F4A7C15u + static_cast<std::uint64_t>(line_number)}};
    const long end = frame_count() + std::lround(number_of(words[1]) / frame_step);
    confine(true);
    const bool stays = words.back() == "stay";
    const bool at_Toy = stays && live<Full_Screen>;
    while (frame_count() < end) {
        if (at_Toy && live<Full_Screen>) monkey.play();
        else if (stays && astray()) monkey.strike("back");
        else if (words.back() == "keys") monkey.steer();
        else if (words.back() == "buttons") monkey.browse();
        else monkey.act();
        if (!stays) monkey.try_way_out();
    }
    monkey.let_go();
    confine(false);
}

void way_out(const Words&) {
    started();
    back_out();
    for (float waited = 0; scene() == "Title"; ++waited) {
        if (waited > patience) throw Failure{"the title does not lead into the world"};
        mouse_press({0, -50});
        mouse_release();
        frames(1);
    }
    back_out();
}
