#pragma once
#include "core/global.h"
#include "core/state_ids.h"
#include "ui/kit/list_page.h"
#include "ui/kit/wording.h"

// The tree of the options: the pages by which one file of it leads to another, and the rows they are written with.
namespace options {

extern const List_Page settings, sound, game_settings, period_settings, weather_settings, hint_settings, more;
void Task__Start();
void Download__Start();
void Letter__Start();
void Contact__Start();
void About__Start();

template <const List_Page& page>
void enter() {
    page.Open();
}
template <const List_Page& page>
void back_to() {
    page.Return();
}

inline std::string icon(std::string_view name) { return "UI_Menu_Icon_" + std::string(name); }

inline Row button(std::string_view Icon, int Text, std::function<void()> Tap) {
    return {.icon = icon(Icon), .text = wording(Text), .tap = std::move(Tap)};
}

// Both store their field of Global, then refresh what shows it at once.
inline Row toggle(std::string_view Icon, int Text, bool& Field, std::function<void()> Refresh = {}) {
    Row row = button(Icon, Text, std::move(Refresh));
    row.toggle = &Field;
    return row;
}
inline Row slider(std::string_view Icon, int Text, float& Field, std::function<void()> Refresh = {}) {
    Row row = button(Icon, Text, std::move(Refresh));
    row.slider = &Field;
    return row;
}

}  // namespace options
