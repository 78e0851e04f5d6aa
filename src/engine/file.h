#pragma once
#include <optional>
#include <string>
#include <string_view>
#include <vector>

// Every operation says whether it worked.
std::optional<std::string> file_read(const std::string& path);
// Whole: under a temporary name, then renamed. Unless it is safe at once, a power cut may still take it; file_sync
// settles that.
bool file_write(const std::string& path, std::string_view bytes, bool safe = true);
bool file_sync(const std::string& path);  // or a folder: the names in it
bool files_sync(const std::string& folder, const std::vector<std::string>& names);
bool file_exists(const std::string& path);
bool file_remove(const std::string& path);                         // true if it is gone
bool file_rename(const std::string& from, const std::string& to);  // replaces
bool folder_exists(const std::string& path);
bool folder_make(const std::string& path);                      // with all above it
bool folder_remove(const std::string& path);                    // with all in it
std::vector<std::string> folder_list(const std::string& path);  // names of files and folders, sorted

struct Picture;
bool png_write(const std::string& path, const Picture&);
std::optional<Picture> png_read(const std::string& path);
