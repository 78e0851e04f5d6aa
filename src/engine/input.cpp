#include "engine/input.h"

#include "engine/events.h"
#include "engine/wheel.h"
#include "engine/window.h"

namespace {

Input now;
Wheel wheel_Now;

constexpr SDL_FingerID the_Mouse = -1;

// What the device says, until the next frame reads it. What goes down and up within one frame is seen in two.
struct Finger {
    bool down = false, fresh = false, lifted = false, lost = false;
    SDL_FingerID id = 0;
    Vec2 from, at;
};
struct Held {
    int down = 0;
    bool fresh = false;
};
std::array<Finger, 5> fingers;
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

void finger_down(std::size_t slot, SDL_FingerID id, Vec2 at) { fingers[slot] = {true, true, false, false, id, at, at}; }
void finger_up(std::size_t slot) {
    if (fingers[slot].down) fingers[slot].lifted = true;
}

void touch(const SDL_TouchFingerEvent& event, Uint32 type) {
    const Vec2 size = window_size(), at{event.x * size.x, event.y * size.y};
    for (std::size_t i = 0; i < fingers.size(); ++i) {
        // Some devices give the same number to the next finger, even within one frame.
        const bool own = fingers[i].down && !fingers[i].lifted && fingers[i].id == event.fingerId;
        if (type == SDL_FINGERDOWN && !fingers[i].down) return finger_down(i, event.fingerId, at);
        if (own && type == SDL_FINGERMOTION) fingers[i].at = at;
        if (own && type == SDL_FINGERUP) return finger_up(i);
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

void input_event(const SDL_Event& event) {
    if (typing_event(event)) return;
    switch (event.type) {
        case SDL_MOUSEBUTTONDOWN:
            if (event.button.button == SDL_BUTTON_LEFT && event.button.which != SDL_TOUCH_MOUSEID)
                finger_down(0, the_Mouse, mouse_at(event.button.x, event.button.y));
            break;
        case SDL_MOUSEBUTTONUP:
            if (event.button.button == SDL_BUTTON_LEFT && event.button.which != SDL_TOUCH_MOUSEID) finger_up(0);
            break;
        case SDL_MOUSEMOTION:
            if (event.motion.which != SDL_TOUCH_MOUSEID && fingers[0].down && !fingers[0].lifted &&
                fingers[0].id == the_Mouse)
                fingers[0].at = mouse_at(event.motion.x, event.motion.y);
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
                Held& at = held[static_cast<std::size_t>(key)];
                if (event.type == SDL_KEYDOWN) at.fresh |= at.down++ == 0;
                else if (at.down > 0) --at.down;
            }
            break;
        case SDL_WINDOWEVENT:
            if (event.window.event != SDL_WINDOWEVENT_FOCUS_LOST) break;
            for (auto& finger : fingers) finger.lost = finger.down;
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
        seen.pixel = finger.fresh ? finger.from : finger.at;
        if (finger.fresh) seen.phase = Touch::began;
        else if (finger.down && finger.lost) seen.phase = Touch::cancelled;
        else if (finger.down && finger.lifted) seen.phase = Touch::ended;
        else seen.phase = finger.down ? Touch::held : Touch::none;
        finger.fresh = false;
        if (seen.phase == Touch::cancelled || seen.phase == Touch::ended) finger = {};
    }
    for (std::size_t i = 0; i < held.size(); ++i) {
        Button& key = now.keys[i];
        const bool was = key.keep, is = held[i].down > 0 || held[i].fresh;
        key = {is && !was, is, was && !is};
        held[i].fresh = false;
    }
}
