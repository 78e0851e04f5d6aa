/*
 * Opens addresses with the desktop's programs, finds the user's and the game's folders, and asks
 * the X server about a window manager. SDL's video driver decides whether there is a desktop;
 * without one, addresses are only remembered and the user's folders are looked for below
 * ability().data.
 */
#include "engine/outside.h"

#include <SDL.h>
#include <X11/Xlib.h>
#include <glib.h>

#include "engine/ability.h"

namespace {

std::string last;

bool desktop() {
    const char* display = SDL_GetCurrentVideoDriver();
    return display && std::string_view(display) != "offscreen";
}

std::string home() { return desktop() ? g_get_home_dir() : ability().data; }

// Copies a string that GLib allocated and frees it; null becomes empty.
std::string taken(char* text) {
    const std::string own = text ? text : "";
    g_free(text);
    return own;
}

}  // namespace

bool open_address(const std::string& address) {
    if (confined() || !(address.starts_with("https://") || address.starts_with("mailto:"))) return false;
    // Remembered before the desktop is looked for, but a refused address leaves the former one in
    // place.
    last = address;
    if (!desktop()) return true;
    // SDL does not notice when the program that it leaves this to is missing.
    return !taken(g_find_program_in_path("xdg-open")).empty() && SDL_OpenURL(address.c_str()) == 0;
}
const std::string& opened_last() { return last; }

std::string user_folder(User_Folder kind) {
    const bool pictures = kind == User_Folder::pictures;
    const char* chosen = g_get_user_special_dir(pictures ? G_USER_DIRECTORY_PICTURES : G_USER_DIRECTORY_VIDEOS);
    return chosen && desktop() ? chosen : home() + (pictures ? "/Pictures" : "/Videos");
}

std::string short_path(const std::string& path) {
    // The slash keeps neighbours apart: with the home /home/a, /home/a/x becomes ~/x, but
    // /home/ab/x stays whole.
    return path.starts_with(home() + "/") ? "~" + path.substr(home().size()) : path;
}

std::string data_folder() {
    if (!ability().data.empty()) return ability().data;
    const char* const chosen = g_getenv("XDG_DATA_HOME");
    // A relative one would be another folder wherever the game is started.
    const bool valid = chosen && *chosen == '/';
    return (valid ? std::string(chosen) : std::string(g_get_home_dir()) + "/.local/share") + "/pimo";
}

bool window_manager() {
    Display* const display = std::string_view(SDL_GetCurrentVideoDriver()) == "x11" ? XOpenDisplay(nullptr) : nullptr;
    // Other drivers, and a display that does not open, count as having one.
    if (!display) return true;
    const Atom name = XInternAtom(display, "_NET_SUPPORTING_WM_CHECK", False);
    Atom type = None;
    int bits = 0;
    unsigned long found = 0, left = 0;
    unsigned char* value = nullptr;
    // Only whether the root window has this property matters, not its value; if it is absent,
    // found stays 0.
    XGetWindowProperty(display, DefaultRootWindow(display), name, 0, 1, False, AnyPropertyType, &type, &bits, &found,
                       &left, &value);
    if (value) XFree(value);
    XCloseDisplay(display);
    return found > 0;
}
