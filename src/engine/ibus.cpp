#include <SDL_syswm.h>
#include <ibus.h>

#include <atomic>
#include <thread>

#include "engine/events.h"

// Some of ibus's input methods, Hangul above all, take every key and hand back what they have no use for by a signal
// that SDL 2 doesn't hear. So the game listens beside it, and sends itself the events that are missing.

namespace {

std::atomic<bool> listening;

void heard(GDBusConnection*, const char*, const char*, const char*, const char*, GVariant* told, void*) {
    if (!g_variant_is_of_type(told, G_VARIANT_TYPE("(uuu)"))) return;
    guint32 key = 0, place = 0, state = 0;
    g_variant_get(told, "(uuu)", &key, &place, &state);
    if (state & (IBUS_RELEASE_MASK | IBUS_CONTROL_MASK | IBUS_MOD1_MASK)) return;
    const gunichar sign = key == IBUS_KEY_KP_Enter ? '\r' : ibus_keyval_to_unicode(key);
    SDL_Event event{.user = {.type = SDL_USEREVENT, .code = static_cast<Sint32>(sign)}};
    if (sign) SDL_PushEvent(&event);
}

// On a thread of its own until ibus ends: the game never waits for it.
void listen(const std::string& address) {
    GMainContext* context = g_main_context_new();
    g_main_context_push_thread_default(context);
    const auto how = GDBusConnectionFlags(G_DBUS_CONNECTION_FLAGS_AUTHENTICATION_CLIENT |
                                          G_DBUS_CONNECTION_FLAGS_MESSAGE_BUS_CONNECTION);
    if (auto* bus = g_dbus_connection_new_for_address_sync(address.c_str(), how, nullptr, nullptr, nullptr)) {
        g_dbus_connection_signal_subscribe(bus, nullptr, IBUS_INTERFACE_INPUT_CONTEXT, "ForwardKeyEvent", nullptr,
                                           nullptr, G_DBUS_SIGNAL_FLAGS_NONE, heard, nullptr, nullptr);
        while (!g_dbus_connection_is_closed(bus)) g_main_context_iteration(context, true);
        g_object_unref(bus);
    }
    g_main_context_pop_thread_default(context);
    g_main_context_unref(context);
    listening = false;
}

}  // namespace

void ibus_listen() {
    // On Wayland the desktop itself speaks with ibus, and sends such keys again.
    if (listening || g_strcmp0(SDL_GetCurrentVideoDriver(), "x11") != 0) return;
    const char* address = ibus_get_address();
    if (!address) return;
    listening = true;
    std::thread(listen, std::string(address)).detach();
}

// A Ctrl key that was taken is unknown to SDL, which would then tell the method of a letter without it.
void ibus_frame() {
    SDL_SysWMinfo window{};
    SDL_VERSION(&window.version);
    if (!listening || !SDL_GetWindowWMInfo(SDL_GetKeyboardFocus(), &window)) return;
    Display* const display = window.info.x11.display;
    Window root, child;
    int place;
    unsigned down = 0;
    XQueryPointer(display, DefaultRootWindow(display), &root, &child, &place, &place, &place, &place, &down);
    const int others = SDL_GetModState() & ~KMOD_CTRL;
    SDL_SetModState(static_cast<SDL_Keymod>(down & ControlMask ? others | KMOD_LCTRL : others));
}

void ibus_returned(const SDL_UserEvent& event) {
    static SDL_UserEvent last;
    const bool held = event.code == last.code && event.timestamp - last.timestamp < 100;  // ms; no finger is that fast
    last = event;
    SDL_Event key{.key = {.type = SDL_KEYDOWN, .repeat = held, .keysym = {.sym = event.code}}};
    SDL_PushEvent(&key);
    SDL_Event text{.text = {.type = SDL_TEXTINPUT}};
    g_unichar_to_utf8(static_cast<gunichar>(event.code), text.text.text);
    if (event.code >= ' ' && event.code != SDLK_DELETE) SDL_PushEvent(&text);
}
