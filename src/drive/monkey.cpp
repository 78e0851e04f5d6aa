// monkey SECONDS: plays at random, but the same way for the same seed. With `stay` after it, it backs out of all
// that could lead out of this world or room, and keeps to the table game or tool that is open when it begins.
#include "core/main.h"
#include "core/state_ids.h"
#include "drive/own_commands.h"
#include "engine/engine.h"
#include "engine/inspect.h"
#include "ui/kit/full_screen.h"

namespace {

constexpr const char* keys[] = {"left", "right", "up", "down", "jump", "action"};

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

    void act() {
        const int dice = random.whole(0, 100), key = random.whole(0, std::size(keys));
        if (dice < 25) flip(key);
        else if (dice < 33) let_go();
        else if (dice < 48) strike(keys[key]);
        else if (dice < 70) tap(on_a_button());
        else if (dice < 85) tap(anywhere());
        else if (dice < 91) drag(anywhere());
        else if (dice < 96) drag(on_a_button());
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
        else monkey.act();
    }
    monkey.let_go();
    confine(false);
}
