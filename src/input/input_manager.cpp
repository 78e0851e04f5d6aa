#include "input/input_manager.h"

#include "core/converter_position.h"
#include "core/main.h"
#include "core/manager.h"
#include "core/screen.h"
#include "core/state_ids.h"
#include "net/multiplayer.h"
#include "player/player_manager.h"
#include "ui/gameplay.h"
#include "world/tile_manager.h"
#include "world/tile_paint.h"
#include "world/tile_record.h"

namespace {

// In the order of the bits of Pad.
constexpr Input__Manager::Key_ Input__Manager::*pad_Keys[] = {&Input__Manager::_up, &Input__Manager::_down, &Input__Manager::_left,
                                                              &Input__Manager::_right, &Input__Manager::jump, &Input__Manager::action};
constexpr Key keyboard[] = {Key::up, Key::down, Key::left, Key::right, Key::jump, Key::action};

}  // namespace

Vec2 Input__Manager::Tap__World() const { return Converter__Position::Input__To__World(_touch.fingers[static_cast<std::size_t>(tap)].position); }

void Input__Manager::Clear() {
    for (const auto key : pad_Keys) this->*key = {(this->*key).keep, false, false, false};
    is_Input = is_Build_Record = is_Inputed = false;
    _touch.number = 0;
    _touch.touch_UI = false;
    for (Finger& finger : _touch.fingers) finger.start = finger.keep = false;
}

void Input__Manager::Press(unsigned keys, bool start) {
    for (int i = 0; i < 6; ++i) {
        if (!(keys >> i & 1)) continue;
        Key_& key = this->*pad_Keys[i];
        key.start |= start;
        key.keep = is_Input = true;
    }
}

void Input__Manager::Keyboard() {
    bool used = false;
    for (int i = 0; i < 6; ++i) {
        const Button& button = input()[keyboard[i]];
        used |= button.keep;
        if (::Main.state != _State.gameplay.active || !UI__Gameplay::Pad__Shown()) continue;
        if (button.keep) Press(1u << i, button.start);
        else if (button.end) (this->*pad_Keys[i]).end = true;
    }
    if (used) mag->multi->Idle__Reset();
}

void Input__Manager::_Update() {
    if (!is_Can_Input) return;
    Clear();
    Keyboard();
    if (input()[Key::back].start) {
        mag->multi->Idle__Reset();
        if (const Screen* screen = screen_of(::Main.state); screen && screen->back) screen->back();
        return Direction();
    }
    if (::Main.state == _State.gameplay.active) Tile__Paint::Update__Input__Start();
    for (int i = 0; i < number_Limit; ++i) {
        const Touch& touch = input().touches[static_cast<std::size_t>(i)];
        if (touch.phase == Touch::none) continue;
        Finger& finger = _touch.fingers[static_cast<std::size_t>(i)];
        finger.ui = to_view(Layer::ui, touch.pixel);
        finger.position = to_view(Layer::world, touch.pixel);
        ++_touch.number;
        tap = i;
        if (touch.phase == Touch::began) Began(i);
        else if (touch.phase == Touch::held) Stationary(i);
        else Ended(i);
        mag->multi->Idle__Reset();
    }
    if (::Main.state == _State.gameplay.active) Tile__Paint::Update__Input__End();
    Direction();
}

void Input__Manager::Began(int T) {
    Finger& finger = _touch.fingers[static_cast<std::size_t>(T)];
    finger.start = finger.keep = true;
    finger.pad = 0;
    const Screen* screen = screen_of(::Main.state);
    const auto touched = hits(Layer::ui, input().touches[static_cast<std::size_t>(T)].pixel);
    const std::vector<Obj> found(touched.begin(), touched.end());      // a handler may ask for hits of its own
    for (const Obj hit : found) {
        _touch.touch_UI = true;
        mag->tile->paint.state = Tile__Paint::_states._null;
        if (const unsigned keys = ::Main.state == _State.gameplay.active ? UI__Gameplay::Pad__Keys(hit) : 0) {
            finger.pad = keys;
            return Press(keys, true);
        }
        if (screen)
            for (const Tap& row : screen->taps)
                if (row(hit)) return;
    }
    if (found.empty() && screen && screen->outside) screen->outside();
}

void Input__Manager::Stationary(int T) {
    Finger& finger = _touch.fingers[static_cast<std::size_t>(T)];
    finger.keep = true;
    if (::Main.state != _State.gameplay.active) return;
    for (const Obj hit : hits(Layer::ui, input().touches[static_cast<std::size_t>(T)].pixel)) {
        _touch.touch_UI = true;
        if (const unsigned keys = UI__Gameplay::Pad__Keys(hit)) {
            finger.pad |= keys;
            return Press(keys, false);
        }
    }
    if (UI__Gameplay::Term__Shovel() && mag->player->is_Tile_Change) Tile__Paint::_Update(Tap__World());
}

// A key ends when no other finger holds it.
void Input__Manager::Ended(int T) {
    Finger& finger = _touch.fingers[static_cast<std::size_t>(T)];
    for (int i = 0; i < 6; ++i) {
        Key_& key = this->*pad_Keys[i];
        if (!(finger.pad >> i & 1) || key.keep) continue;
        bool held = false;
        for (int other = T + 1; other < number_Limit; ++other)
            held |= input().touches[static_cast<std::size_t>(other)].phase == Touch::held && _touch.fingers[static_cast<std::size_t>(other)].pad >> i & 1;
        key.end = !held;
    }
    finger.pad = 0;
}

void Input__Manager::Direction() {
    const auto axis = [](int& value, const Key_& less, const Key_& more) {
        if (less.start) value = -1;
        if (more.start) value = 1;
        if (less.keep != more.keep) value = more.keep ? 1 : -1;
        if (!less.keep && !more.keep) value = 0;
    };
    axis(direction.hor, _left, _right);
    axis(direction.ver, _down, _up);
    if (!is_Build_Record) Tile__Record::Continue_End();
}
