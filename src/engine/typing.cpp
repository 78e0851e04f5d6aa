#include "engine/events.h"
#include "engine/input.h"
#include "engine/letters.h"
#include "engine/text.h"
#include "engine/typing_field.h"
#include "engine/window.h"

namespace {

Typing now;  // its text is what is written, and behind it what an input method still composes
std::string written, composed;
std::string taken;  // composed text that was written without waiting for the method, which may still give it out
int limit;
bool in_form, secret;
bool tabbed;    // to the next field
bool selected;  // all of it
Obj field;

SDL_Point corner(Vec2 part) {
    const Vec2 pixel = to_pixel(Layer::ui, field.in({}) + Collider{field}.size() * part);
    const Vec2 point = pixel * window_points(), size = window_size();
    return {static_cast<int>(point.x / size.x), static_cast<int>(point.y / size.y)};
}

void place_candidates() {
    if (!field) return;
    const SDL_Point from = corner({-0.5f, 0.5f}), to = corner({0.5f, -0.5f});
    const SDL_Rect box{from.x, from.y, to.x - from.x, to.y - from.y};
    SDL_SetTextInputRect(&box);
}

void show() { now.text = cut16(written + composed, limit); }

// What is selected makes way for what comes.
void make_way() {
    if (std::exchange(selected, false)) written.clear();
}

void append(std::string_view more) {
    make_way();
    written = cut16(written + std::string(more), limit);
    show();
}

void compose(std::string_view text) {
    if (!text.empty()) {
        taken.clear();
        make_way();
    }
    composed = text;
    show();
    place_candidates();
}

// What is seen is what the player gets, whether or not the method has ended its work.
void settle() {
    written = now.text;
    if (!composed.empty()) taken = std::exchange(composed, "");
}

void given(std::string_view text) {  // by a key, or by the method, in pieces if it is long
    if (taken.starts_with(text)) {
        taken.erase(0, text.size());
        return;
    }
    if (tabbed) return;
    composed.clear();
    append(text);
}

void stop(Typing::State state) {
    settle();
    now.state = state;
    selected = false;
    SDL_StopTextInput();
}

// On one line, as a field holds it: a line that was copied whole ends in a break.
std::string clipboard() {
    char* const held = SDL_GetClipboardText();
    std::string text = well_formed(held) ? held : "";
    SDL_free(held);
    const auto breaks = [](char letter) { return 0 <= letter && letter < ' '; };
    while (!text.empty() && breaks(text.back())) text.pop_back();
    std::erase(text, '\r');
    std::ranges::replace_if(text, breaks, ' ');
    return text;
}

// With Ctrl. A keyboard of another script has none of these letters; there the key's place counts.
void edit(const SDL_Keysym& key) {
    const int letter = key.sym < 0x80 ? key.sym : 'a' + key.scancode - SDL_SCANCODE_A;
    if (letter == 'a') type_select();
    if (letter == 'v' && SDL_HasClipboardText()) append(clipboard());
    if (!selected || secret) return;
    if (letter == 'c' || letter == 'x') SDL_SetClipboardText(written.c_str());
    if (letter == 'x') append("");
}

void press(const SDL_KeyboardEvent& event) {
    const SDL_Keycode key = event.keysym.sym;
    // A method that lets a letter through has ended its own text, but gives that out only behind the letter.
    if (!(key & SDLK_SCANCODE_MASK)) {
        if (composed.empty()) taken.clear();  // the method had its time
        settle();
    }
    if ((key == SDLK_BACKSPACE || key == SDLK_DELETE) && selected) {
        append("");
    } else if (key == SDLK_BACKSPACE && !written.empty()) {
        while (written.size() > 1 && (written.back() & 0xC0) == 0x80) written.pop_back();  // to the letter's first byte
        written.pop_back();
        show();
    }
    const SDL_Scancode place = event.keysym.scancode;
    if (SDL_SCANCODE_HOME <= place && place <= SDL_SCANCODE_UP) selected = false;  // the arrows are among them
    if (event.repeat) return;  // a key that stays down must not race through the pages of a form
    if (event.keysym.mod & KMOD_CTRL) edit(event.keysym);
    if (key == SDLK_TAB && in_form) tabbed = true;
    if (key == SDLK_RETURN || key == SDLK_KP_ENTER) stop(Typing::done);
    if (key == SDLK_ESCAPE) stop(Typing::cancelled);
}

}  // namespace

const Typing& typing() { return now; }

void type_start(std::string_view text, int most) {
    if (!composed.empty()) type_end();  // or the method would go on with its text here
    now = {Typing::typing, std::string(text)};
    written = text;
    limit = most;
    in_form = secret = tabbed = selected = false;
    SDL_StartTextInput();
    ibus_listen();
}
void type_start_in_form(std::string_view text, int most, bool is_secret) {
    type_start(text, most);
    in_form = true;
    secret = is_secret;
}
bool type_tabbed() { return tabbed; }
void type_select(bool all) { selected = all && !now.text.empty(); }
bool type_selected() { return selected; }
void type_end() {
    stop(Typing::off);
    now.text.clear();
}
void type_place(Obj at) {
    field = at;
    place_candidates();
}

bool typing_event(const SDL_Event& event) {
    const bool on = now.state == Typing::typing, takes = on && !tabbed;
    switch (event.type) {
        case SDL_TEXTINPUT:
            if (on) given(event.text.text);
            return true;
        case SDL_TEXTEDITING:
            if (takes) compose(event.edit.text);
            return true;
        case SDL_TEXTEDITING_EXT:  // a long one
            if (takes) compose(event.editExt.text);
            SDL_free(event.editExt.text);
            return true;
        case SDL_USEREVENT:
            if (on && SDL_GetKeyboardFocus()) ibus_returned(event.user);  // or it was typed elsewhere
            return true;
        case SDL_KEYDOWN:
            if (takes) press(event.key);
            return on;
        case SDL_WINDOWEVENT:
            if (on && event.window.event == SDL_WINDOWEVENT_FOCUS_LOST) settle();
            return false;
        default: return false;
    }
}
