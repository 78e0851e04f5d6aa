#include "engine/input.h"

#include "engine/events.h"
#include "engine/wheel.h"
#include "engine/window.h"

namespace {

Input now;
Wheel wheel_Now;

constexpr SDL_FingerID the_Mouse = -1;
constexpr std::size_t most_Waiting = 2;

// What the device says, until the next frame reads it. What goes down and up within one frame is seen in two.
struct Finger {
    bool down = false, fresh = false, dragged = false, lifted = false, lost = false;
    SDL_FingerID id = 0;
    Vec2 from, at;
};
struct Held {
    int down = 0, turns = 0;  // by how many keys; how often it has gone down or up since
};
std::array<Finger, 5> fingers;
std::vector<Finger> waiting;  // the mouse again, until what it did before has ended
bool pressed = false;         // the mouse, since the last frame
std::array<Held, static_cast<int>(Key::count)> held;
Wheel turning;

struct Binding {
    SDL_Scancode code;
    Key key;
};
constexpr Binding bindings[] = {
    {SDL_SCANCODE_LEFT, Key::left},     {SDL_SCANCODE_A, Key::left},         {SDL_SCANCODE_RIGHT, Key::right},
    {SDL_SCANCODE_D, Key::right},       {SDL_SCANCODE_UP, Key::up},          {SDL_SCANCODE_W, Key::up},
    {SDL_SCANCODE_DOWN, Key::down},     {SDL_SCANCODE_S, Key::down},         {SDL_SCANCODE_SPACE, Key::jump},
    {SDL_SCANCODE_RETURN, Key::action}, {SDL_SCANCODE_E, Key::action},       {SDL_SCANCODE_ESCAPE, Key::back},
    {SDL_SCANCODE_Z, Key::lower},       {SDL_SCANCODE_X, Key::upper},        {SDL_SCANCODE_1, Key::valve_1},
    {SDL_SCANCODE_2, Key::valve_2},     {SDL_SCANCODE_3, Key::valve_3},      {SDL_SCANCODE_KP_ENTER, Key::action},
    {SDL_SCANCODE_RETURN, Key::enter},  {SDL_SCANCODE_KP_ENTER, Key::enter},
};

void press(Finger& finger, SDL_FingerID id, Vec2 at) {
    finger = {.down = true, .fresh = true, .id = id, .from = at, .at = at};
}

void move(Finger& finger, Vec2 at) {
    constexpr float tremble = 8;  // pixels
    const Vec2 way = at - finger.from;
    finger.at = at;
    finger.dragged |= std::max(std::abs(way.x), std::abs(way.y)) > tremble;
}

Finger& mouse() { return waiting.empty() ? fingers[0] : waiting.back(); }

// On a slow machine clicks come faster than two frames each, so they wait for their turn. But who clicks on while
// nothing moves means the last: the others would answer what they have opened, unseen.
void mouse_down(Vec2 at) {
    const bool again = std::exchange(pressed, true) && !mouse().dragged;
    if (!again && waiting.size() < most_Waiting && mouse().lifted) waiting.emplace_back();
    press(mouse(), the_Mouse, at);
}

// Who clicks faster still would see it late. Then only a click's beginning counts.
void mouse_next() {
    pressed = false;
    if (waiting.size() == most_Waiting && !fingers[0].dragged) fingers[0] = {};
    if (fingers[0].down || waiting.empty()) return;
    fingers[0] = waiting.front();
    waiting.erase(waiting.begin());
}

void turn(Held& key, int by) {
    const bool was = key.down > 0;
    key.down = std::max(key.down + by, 0);
    if (was == (key.down > 0)) return;
    ++key.turns;
    if (key.turns > 3) key.turns = 2;  // who taps on while nothing moves means it once
}

void touch(const SDL_TouchFingerEvent& event, Uint32 type) {
    const Vec2 size = window_size(), at{event.x * size.x, event.y * size.y};
    for (std::size_t i = 0; i < fingers.size(); ++i) {
        // Some devices give the same number to the next finger, even within one frame.
        const bool own = fingers[i].down && !fingers[i].lifted && fingers[i].id == event.fingerId;
        if (type == SDL_FINGERDOWN && !fingers[i].down) return press(fingers[i], event.fingerId, at);
        if (own && type == SDL_FINGERMOTION) move(fingers[i], at);
        if (own && type == SDL_FINGERUP) fingers[i].lifted = true;
    }
}

// What is dragged out of the window stays at its edge.
Vec2 mouse_at(int x, int y) {
    const Vec2 size = window_size(), all = window_points();
    return {(std::clamp(static_cast<float>(x), 0.f, all.x - 1) + 0.5f) * size.x / all.x,
            (std::clamp(static_cast<float>(y), 0.f, all.y - 1) + 0.5f) * size.y / all.y};
}

}  // namespace

const Input& input() { return now; }
const Wheel& wheel() { return wheel_Now; }
bool by_mouse(int Touch) { return fingers[Touch].id == the_Mouse; }
void forget_clicks() {
    waiting.clear();
    if (fingers[0].fresh) fingers[0] = {};
}

void input_event(const SDL_Event& event) {
    if (typing_event(event)) return;
    switch (event.type) {
        case SDL_MOUSEBUTTONDOWN:
            if (event.button.button == SDL_BUTTON_LEFT && event.button.which != SDL_TOUCH_MOUSEID)
                mouse_down(mouse_at(event.button.x, event.button.y));
            break;
        case SDL_MOUSEBUTTONUP:
            if (event.button.button == SDL_BUTTON_LEFT && event.button.which != SDL_TOUCH_MOUSEID)
                mouse().lifted |= mouse().id == the_Mouse;
            break;
        case SDL_MOUSEMOTION:
            if (event.motion.which != SDL_TOUCH_MOUSEID && mouse().id == the_Mouse && !mouse().lifted)
                move(mouse(), mouse_at(event.motion.x, event.motion.y));
            break;
        case SDL_MOUSEWHEEL:
            turning.turned += event.wheel.y;
            turning.pixel = mouse_at(event.wheel.mouseX, event.wheel.mouseY);
            break;
        case SDL_FINGERDOWN:
        case SDL_FINGERUP:
        case SDL_FINGERMOTION: touch(event.tfinger, event.type); break;
        case SDL_KEYDOWN:
        case SDL_KEYUP:
            for (const auto& [code, key] : bindings) {
                if (code != event.key.keysym.scancode || event.key.repeat) continue;
                turn(held[static_cast<std::size_t>(key)], event.type == SDL_KEYDOWN ? 1 : -1);
            }
            break;
        case SDL_WINDOWEVENT:
            if (event.window.event != SDL_WINDOWEVENT_FOCUS_LOST) break;
            for (auto& finger : fingers) finger.lost = !finger.lifted;
            for (auto& finger : waiting) finger.lost = !finger.lifted;
            for (auto& key : held) key = {};
            break;
        default: break;
    }
}

void input_frame() {
    if (typing().state == Typing::typing) ibus_frame();
    wheel_Now = std::exchange(turning, {});
    for (std::size_t i = 0; i < fingers.size(); ++i) {
        Finger& finger = fingers[i];
        Touch& seen = now.touches[i];
        const Vec2 before = std::exchange(seen.pixel, finger.fresh ? finger.from : finger.at);
        if (finger.fresh) seen.phase = Touch::began;
        else if (finger.down && finger.lost) seen.phase = Touch::cancelled;
        else if (finger.lifted && (!finger.dragged || seen.pixel == before)) seen.phase = Touch::ended;
        else seen.phase = finger.down ? Touch::held : Touch::none;
        finger.fresh = false;
        if (seen.phase == Touch::cancelled || seen.phase == Touch::ended) finger = {};
    }
    mouse_next();
    for (std::size_t i = 0; i < held.size(); ++i) {
        Button& key = now.keys[i];
        Held& at = held[i];
        const bool was = key.keep, is = at.turns > 0 ? !was : at.down > 0;
        key = {is && !was, is, was && !is};
        at.turns = std::max(at.turns - 1, 0);
    }
}

void input_still() {
    wheel_Now = {};
    for (Touch& touch : now.touches) {
        const bool down = touch.phase == Touch::began || touch.phase == Touch::held;
        touch.phase = down ? Touch::held : Touch::none;
    }
    for (Button& key : now.keys) key = {.keep = key.keep};
}
