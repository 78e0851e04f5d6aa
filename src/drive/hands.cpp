// What a player does: mouse, fingers and keys, each as the event that a window would get.
#include <SDL.h>

#include "core/manager.h"
#include "drive/own_commands.h"
#include "engine/engine.h"
#include "input/input_manager.h"
#include "scenes/title/parts.h"

namespace {

// Kept between events, because a button event carries a position too: mouse_release() lets go
// where the last press or move was.
Vec2 mouse_at;  // in pixels

Vec2 point(const Words& words, std::size_t first) { return {number_of(words[first]), number_of(words[first + 1])}; }

Vec2 pixel_of(Vec2 point) {
    started();
    return to_pixel(Layer::ui, point);
}

// SDL keeps motion and buttons in different members of the event's union, so the position goes
// where the type wants it. A pushed event only waits in the queue; the frame after it lets the
// game take it before the next command.
void mouse(Uint32 type) {
    started();
    SDL_Event event{};
    event.type = type;
    if (type == SDL_MOUSEMOTION) {
        event.motion.x = static_cast<int>(mouse_at.x);
        event.motion.y = static_cast<int>(mouse_at.y);
    } else {
        event.button.button = SDL_BUTTON_LEFT;
        event.button.x = static_cast<int>(mouse_at.x);
        event.button.y = static_cast<int>(mouse_at.y);
    }
    SDL_PushEvent(&event);
    one_frame();
}

// "Yes#2" is the second button of that name, as `print buttons` lists them. English names do in every language.
Vec2 button_named(std::string name) {
    // For "Yes#2" the name becomes "Yes" and place 2: the first match lowers it to 1, the second
    // to 0 and is taken. A '#' at the very start, or one without a number after it, stays part of
    // the name. "#0" finds nothing, as the count is lowered before it is compared.
    int place = 1;
    if (const auto mark = name.rfind('#'); mark != name.npos && mark > 0 && parse(name.substr(mark + 1), place))
        name.resize(mark);
    std::string names;
    for (const Seen_Button& button : buttons()) {
        if (says(button.name, name) && --place == 0) return button.touch;
        names += "\n  " + button.name;
    }
    throw Failure{"no such button; there are:" + names};
}

// X Y, or a button's name.
Vec2 target(const Words& words, std::size_t first) {
    float number;
    // Exactly two words, and both numbers; everything else is looked up as a name, so a button's
    // name may have several words.
    const bool place = words.size() == first + 2 && parse(words[first], number) && parse(words[first + 1], number);
    return place ? point(words, first) : button_named(joined(words, first));
}

// The title has its own guard against second clicks, the main scene that of the input manager,
// which is asked only once `mag` exists. In other scenes no click is early.
bool comes_early(Vec2 at) {
    if (scene() == "Title") return Title__Input::second_Click.Term(at);
    return scene() == "Main" && mag && mag->input->second_Click.Term(at);
}

// As a player who sees the page before he touches it. Only who waits by himself may click too early.
void tap(const Words& words) {
    expect_no_misfits();
    // The place is settled once, before the wait. The wait ends when the click is no longer early,
    // or at once if the frame count equals `waited`.
    const Vec2 at = target(words, 1);
    while (comes_early(at) && frame_count() != waited) one_frame();
    // Press and release each run a frame, so the game sees the button held for one.
    mouse_press(at);
    mouse_release();
}

void finger(const Words& words) {
    started();
    SDL_Event event{};
    // The number tells fingers apart, so press, moves and release of one touch must bear the same.
    event.tfinger.fingerId = whole_of(words[1]);
    if (words[2] == "release") {
        event.type = SDL_FINGERUP;
    } else if (words.size() > 3 && (words[2] == "press" || words[2] == "move")) {
        event.type = words[2] == "press" ? SDL_FINGERDOWN : SDL_FINGERMOTION;
        const Vec2 pixel = pixel_of(target(words, 3));
        // SDL gives touches as fractions of the window: pixel 320 of a width of 1280 is 0.25.
        event.tfinger.x = pixel.x / window_size().x;
        event.tfinger.y = pixel.y / window_size().y;
    } else {
        throw Failure{"it reads: finger N press|move X Y, or finger N release"};
    }
    SDL_PushEvent(&event);
    one_frame();
}

void key(const std::string& name, Uint32 type) {
    started();
    struct Named {
        const char* name;
        SDL_Scancode code;
        SDL_Keycode key;
    };
    static constexpr Named keys[] = {
        {"left", SDL_SCANCODE_LEFT, SDLK_LEFT},
        {"right", SDL_SCANCODE_RIGHT, SDLK_RIGHT},
        {"up", SDL_SCANCODE_UP, SDLK_UP},
        {"down", SDL_SCANCODE_DOWN, SDLK_DOWN},
        {"jump", SDL_SCANCODE_SPACE, SDLK_SPACE},
        {"action", SDL_SCANCODE_RETURN, SDLK_RETURN},
        {"back", SDL_SCANCODE_ESCAPE, SDLK_ESCAPE},
        {"tab", SDL_SCANCODE_TAB, SDLK_TAB},
        {"z", SDL_SCANCODE_Z, SDLK_z},
        {"x", SDL_SCANCODE_X, SDLK_x},
        {"1", SDL_SCANCODE_1, SDLK_1},
        {"2", SDL_SCANCODE_2, SDLK_2},
        {"3", SDL_SCANCODE_3, SDLK_3},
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

void wheel(const Words& words) {
    started();
    SDL_Event event{};
    event.type = SDL_MOUSEWHEEL;
    const Vec2 pixel = pixel_of(point(words, 2));
    // SDL counts notches away from the user as positive. The wheel has its own position and leaves
    // mouse_at as it was.
    event.wheel.y = whole_of(words[1]);
    event.wheel.mouseX = static_cast<int>(pixel.x);
    event.wheel.mouseY = static_cast<int>(pixel.y);
    SDL_PushEvent(&event);
    one_frame();
}

void close_window(const Words&) {
    started();
    SDL_Event event{};
    event.type = SDL_QUIT;
    SDL_PushEvent(&event);
    one_frame();
}

void hold(const Words& words) {
    expect_no_misfits();
    key_down(words[1]);
    // key_down() has already run one frame, which counts as held time: with frames of 0.02, half a
    // second leaves 0.48 to wait.
    frames(number_of(words[2]) - frame_step);
    key_up(words[1]);
}

}  // namespace

void mouse_press(Vec2 at) {
    mouse_at = pixel_of(at);
    mouse(SDL_MOUSEBUTTONDOWN);
}
void mouse_move(Vec2 at) {
    mouse_at = pixel_of(at);
    mouse(SDL_MOUSEMOTION);
}
void mouse_release() { mouse(SDL_MOUSEBUTTONUP); }
void key_down(const std::string& name) { key(name, SDL_KEYDOWN); }
void key_up(const std::string& name) { key(name, SDL_KEYUP); }

// Each character becomes an event of its own, as from a keyboard, but one frame takes them all.
void type_in(std::string_view text) {
    started();
    for (std::string_view rest = text; !rest.empty();) {
        // A character outside the basic plane, such as an emoji, needs two UTF-16 units. A cut to
        // one unit is then empty, and the cut to two takes it whole.
        const std::string_view letter =
            cut16(rest, 2).size() > 1 && cut16(rest, 1).empty() ? cut16(rest, 2) : cut16(rest, 1);
        SDL_Event event{};
        event.type = SDL_TEXTINPUT;
        // The event starts zeroed and its last byte is never written, so the text stays
        // terminated.
        letter.copy(event.text.text, sizeof event.text.text - 1);
        SDL_PushEvent(&event);
        // At least one byte goes each time, so that the loop ends even if both cuts are empty.
        rest.remove_prefix(std::max<std::size_t>(letter.size(), 1));
    }
    one_frame();
}

// Forms with the same first word are tried in this order, by their number of words: `tap Yes` is
// too short for the first and takes the second. Both lead to the same function, where target()
// tells numbers from names.
std::vector<Command> hand_commands() {
    const auto press = [](const Words& words) { mouse_press(target(words, 1)); };
    return {
        {"tap X Y", tap},
        {"tap NAME", tap},
        {"press X Y", press},
        {"press NAME", press},
        {"move X Y", [](const Words& words) { mouse_move(point(words, 1)); }},
        {"release", [](const Words&) { mouse_release(); }},
        {"finger N press|move X Y", finger},
        {"finger N release", finger},
        {"wheel NOTCHES X Y", wheel},
        {"down KEY", [](const Words& words) { key_down(words[1]); }},
        {"up KEY", [](const Words& words) { key_up(words[1]); }},
        {"hold KEY SECONDS", hold},
        {"close-window", close_window},
        {"type TEXT", [](const Words& words) { type_in(joined(words, 1)); }},
    };
}
