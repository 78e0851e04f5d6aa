#pragma once
#include <string>
#include <string_view>

// The desktop around the game. A run without one opens nothing, only remembers it, and has its folders among its data.
bool open_address(const std::string& address);  // https and mailto only
const std::string& opened_last();

// While it is confined the game does not quit. Whatever would open something outside the game asks first.
void confine(bool);
bool confined();

std::string data_folder();  // the game's own; known before the game has opened

bool window_manager();  // one that makes a window fill the screen when it is asked to

enum class User_Folder { pictures, videos };
std::string user_folder(User_Folder);
std::string short_path(const std::string& path);  // "~/Pictures"
