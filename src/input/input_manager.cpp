#include "input/input_manager.h"

#include "core/main.h"
#include "core/manager.h"
#include "core/screen.h"
#include "core/state_ids.h"
#include "engine/frame.h"
#include "net/multiplayer.h"
#include "render/view/converter_position.h"
#include "ui/hud/gameplay.h"
#include "ui/hud/toolbar.h"
#include "ui/kit/menu_frame.h"
#include "ui/kit/ripple.h"
#include "world/edit/edits.h"
#include "world/tiles/tile.h"

namespace {

using Ripple = UI__Input__Effect__Prefab;

// In the order of the bits of Pad.
constexpr struct {
    Input__Manager::Key_ Input__Manager::*pad;
    Key keyboard;
} both[] = {{&Input__Manager::_up, Key::up},     {&Input__Manager::_down, Key::down},
            {&Input__Manager::_left, Key::left}, {&Input__Manager::_right, Key::right},
            {&Input__Manager::jump, Key::jump},  {&Input__Manager::action, Key::action}};

constexpr unsigned arrows = pad_Up | pad_Down | pad_Left | pad_Right;

// An arrow and a round button take two fingers, and the mouse is one: the arrow that it comes from stays down until it
// rests on another.
struct {
    unsigned arrow = 0;
    unsigned piece = 0;  // of the pad, on which it has rested last
    Vec2 at;
    float time = 0;  // for which it has been there
    float gone = 0;  // since it was let go

    // Down was all that it held, and only just now. The other arrows mean nothing to a hand, and down and jump would
    // take him through the floor.
    bool Stooped() const {
        constexpr float at_Most = 0.5f;
        return arrow == pad_Down && piece == pad_Down && gone < at_Most;
    }

    // The keys that it holds while these lie under it, or none.
    unsigned Hold(unsigned Keys, Vec2 At) {
        const bool rests = Rests(At);
        if (!Keys || (!rests && Keys != piece)) return arrow;
        piece = Keys;
        if (Keys & arrows) arrow = arrow & Keys ? arrow & Keys : Keys;  // nobody stays in a corner on his way
        return arrow | Keys;
    }

    // What it merely crosses is not meant. Some mice are heard of only every other frame, so one without news isn't
    // enough.
    bool Rests(Vec2 At) {
        constexpr float range = 1, at_Least = 0.08f;
        time += frame_time();
        if (Arithmetic::Distance(at, At) > range) {
            at = At;
            time = 0;
        }
        return time >= at_Least;
    }
} mouse;

bool playing() { return ::Main.state == _State.gameplay.active; }

// What a touch can fall on: a screen, and over the world what takes the place of its controls.
int page() { return 4 * ::Main.state + 2 * UI__Gameplay::Term__Shovel() + UI__Gameplay::Term__Special(); }

int last_Page = 0;

// On the open page's own arrow or cross? A question in front of the page has another.
bool on_Arrow(const std::vector<Obj>& touched) {
    const auto& frame = live<UI__Menu__Common__Object>;
    const Screen* const screen = screen_of(::Main.state);
    const auto leads = [&](const Tap& row) { return row.names(frame->close__Root); };
    return frame && screen && std::ranges::count(touched, frame->close__Root) &&
           std::ranges::any_of(screen->taps, leads);
}

Vec2 pixel(int T) { return input().touches[T].pixel; }

// To the screen that is live now: the last handler may have opened another.
void tell(void (*Screen::*what)()) {
    if (const Screen* screen = screen_of(::Main.state); screen && screen->*what) (screen->*what)();
}

// The wheel turns the pages under the pointer, as a touch on their arrow does.
void turn_Page() {
    if (const Obj arrow = UI__Menu__Common__Object::Page__Button__Turned()) screen_touch(arrow);
}

}  // namespace

void Input__Manager::Init__First() { Ripple::Build(::camera(Layer::ui).obj); }

Vec2 Input__Manager::Tap__World() const { return Converter__Position::Input__To__World(_touch.fingers[tap].position); }

// What goes down in a frame counts at once; what is let go ends unless something else still holds it.
void Input__Manager::_Update() {
    if (!is_Can_Input) return;
    Clear();
    live<Ripple>->_Update();
    heard = playing();
    unsigned let_Go = Keyboard();
    const bool back = input()[Key::back].start;
    if (back) {
        mag->multi->Idle__Reset();
        tell(&Screen::back);
    }
    tell(&Screen::before_Touches);
    let_Go |= Touches(back);
    mouse.gone = by_mouse(0) ? 0 : mouse.gone + frame_time();
    if (!back) turn_Page();
    tell(&Screen::after_Touches);
    for (const auto& [key, _] : both) {
        (this->*key).end = let_Go & 1 && !(this->*key).keep;
        let_Go >>= 1;
    }
    Direction();
    if (!is_Build_Record) Tile__Record::Continue_End();
}

void Input__Manager::World__Goes_On() {
    if (std::exchange(heard, true)) return;
    UI__Gameplay::Arrange();
    Keyboard();
    for (int i = 0; i < number_Limit; ++i)
        for (const Obj hit : hits(Layer::ui, pixel(i)))
            Press(_touch.fingers[i].pad & UI__Gameplay::Pad__Keys(hit), false);
    Direction();
}

void Input__Manager::Update__End() {
    const int now = page();
    const bool turned = std::exchange(last_Page, now) != now;
    const bool by_Key = std::ranges::any_of(input().keys, &Button::start);
    if (input()[Key::back].start || (turned && by_Key)) forget_clicks();
    second_Click._Update(now);
}

void Input__Manager::Clear() {
    for (const auto& [key, _] : both) this->*key = {.prev = (this->*key).keep};
    is_Input = is_Build_Record = is_Inputed = stooped = false;
    _touch.number = 0;
    _touch.touch_UI = false;
    for (Finger& finger : _touch.fingers) finger.start = finger.keep = false;
}

void Input__Manager::Press(unsigned keys, bool start) {
    for (const auto& [key, _] : both) {
        if (keys & 1) {
            (this->*key).start |= start;
            (this->*key).keep = is_Input = true;
        }
        keys >>= 1;
    }
}

unsigned Input__Manager::Keyboard() {
    const bool pad = playing() && UI__Gameplay::Pad__Shown();
    unsigned let_Go = 0, bit = 1;
    for (const auto& [_, key] : both) {
        const Button& button = input()[key];
        if (button.keep) mag->multi->Idle__Reset();
        if (button.keep && pad) Press(bit, button.start);
        if (button.end) let_Go |= bit;
        bit <<= 1;
    }
    return let_Go;
}

// The back key takes the touches that begin with it.
unsigned Input__Manager::Touches(bool back) {
    unsigned let_Go = 0;
    for (int i = 0; i < number_Limit; ++i) {
        const auto phase = input().touches[i].phase;
        if (phase == Touch::none || (back && phase == Touch::began)) continue;
        Finger& finger = _touch.fingers[i];
        const Vec2 before = to_pixel(Layer::ui, finger.ui);
        finger.ui = to_view(Layer::ui, pixel(i));
        finger.position = to_view(Layer::world, pixel(i));
        finger.way = finger.position - to_view(Layer::world, before);
        ++_touch.number;
        tap = i;
        const auto under = hits(Layer::ui, pixel(i));
        touched.assign(under.begin(), under.end());  // a handler may ask for hits of its own
        if (phase != Touch::held) let_Go |= std::exchange(finger.pad, 0);
        mag->edits->paint = finger.stroke;  // each goes on with its own
        if (phase == Touch::began) Began(i);
        if (phase == Touch::held) Stationary(i);
        if (phase == Touch::ended) tell(&Screen::lifted);
        finger.stroke = mag->edits->paint;
        mag->multi->Idle__Reset();
    }
    return let_Go;
}

void Input__Manager::Began(int T) {
    Finger& finger = _touch.fingers[T];
    finger.start = finger.keep = true;
    finger.builds = false;
    finger.state = ::Main.state;
    const bool low = by_mouse(T) && mouse.Stooped();
    if (by_mouse(T)) mouse = {};
    live<Ripple>->_Start(finger.ui);  // a handler may put it out again
    mag->edits->paint = {};
    // What closes a page is not meant for the player who stands behind it.
    if (!touched.empty() || !playing()) _touch.touch_UI = true;
    if (is_Inputed) return;
    const bool early = second_Click.Began(page(), finger.ui, on_Arrow(touched));
    for (const Obj hit : touched) {
        if (const unsigned keys = playing() ? UI__Gameplay::Pad__Keys(hit) : 0) {
            finger.pad = keys;
            if (by_mouse(T)) mouse = {.arrow = keys & arrows, .piece = keys};
            stooped = low && keys == pad_Action;
            return Press(keys, true);
        }
        if (!early && screen_touch(hit)) {
            // It may have chosen another tool, with which no stroke is to go on.
            for (Finger& other : _touch.fingers) other.stroke = {};
            return;
        }
    }
    if (early) {
        finger.state = used_Up;
        _touch.touch_UI = true;
    } else if (const Screen* screen = screen_of(::Main.state); screen && touched.empty()) {
        screen->outside();
    }
}

void Input__Manager::Stationary(int T) {
    Finger& finger = _touch.fingers[T];
    finger.keep = true;
    second_Click.Held(finger.ui);
    // A click lasts several frames: the one that chose from a page must not go on to the pad that lay behind it.
    if (finger.state != ::Main.state) {
        _touch.touch_UI = true;
        return;
    }
    if (finger.builds) return tell(&Screen::held);
    const Screen* const screen = screen_of(::Main.state);
    unsigned under = 0;
    for (const Obj hit : touched) {
        _touch.touch_UI = true;
        if (playing() && !UI__Gameplay__Toolbar::Term__Input(T)) under = UI__Gameplay::Pad__Keys(hit);
        if (under || (screen && First_Tap(screen->holds, hit))) break;
    }
    const bool from_Arrow = by_mouse(T) && mouse.arrow;
    const unsigned keys = from_Arrow ? mouse.Hold(under, finger.ui) : under, round = keys & ~arrows;
    finger.pad |= keys;
    Press(keys & arrows, false);
    // Who has slid to a round button with the mouse means to press it.
    Press(round, from_Arrow && !(round == pad_Jump ? jump : action).prev);
    if (!under) tell(&Screen::held);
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
}
