#include "world/files/melody.h"

#include "core/base_constants.h"
#include "core/base_files.h"
#include "core/path.h"
#include "engine/text.h"

static constexpr std::string_view head = "Melody__", tail = ".txt";

static std::string path(std::string_view name) { return _Path.local.melody + "/" + std::string(name); }
static std::string name(int i) { return std::string(head).append(std::to_string(i + 1)).append(tail); }
static int count() { return static_cast<int>(Data__Melody::files.size()); }

// Comes just before that one, until they are numbered anew.
static std::string before(int i) { return std::string(head).append("0").append(std::to_string(i + 1)).append(tail); }
// Only then is that name free, and its place the right one.
static bool in_a_row() {
    for (int i = 0; i < count(); ++i)
        if (Data__Melody::files[i] != name(i)) return false;
    return true;
}

// The number in a file's name, or -1.
static int number_in(std::string_view name) {
    if (!name.starts_with(head) || !name.ends_with(tail) || name.size() <= head.size() + tail.size()) return -1;
    int number;
    return parse(name.substr(head.size(), name.size() - head.size() - tail.size()), number) ? number : -1;
}

// In order of their numbers, and of their names if those are the same.
void Data__Melody::Renumber() {
    std::vector<std::pair<int, std::string>> found;
    for (const std::string& one : folder_list(_Path.local.melody))
        if (const int number = number_in(one); 0 <= number && number <= 999) found.emplace_back(number, one);
    std::sort(found.begin(), found.end());
    files.clear();
    for (auto& [number, old] : found) files.push_back(std::move(old));
    const auto settle = [](int i) {  // false: it won't move
        const std::string wanted = name(i);
        if (files[i] != wanted && !file_rename(path(files[i]), path(wanted))) return false;
        files[i] = wanted;
        return true;
    };
    // Where there is a number 0, or one twice ("07"), those above it make room first, so at no time is a name taken.
    // Where one won't move, the others stay as well: the next would be put over it.
    for (int i = count() - 1; i >= 0; --i)
        if (found[i].first < i + 1 && !settle(i)) return;
    for (int i = 0; i < count(); ++i)
        if (!settle(i)) return;
}

std::string Data__Melody::File__Path(int I) {
    if (I < count()) return path(files[I]);
    const int last = files.empty() ? 0 : number_in(files.back());
    return path(name(last + I - count()));
}
bool Data__Melody::File__Save(int I, std::string_view String) {
    return folder_make(_Path.local.melody) && ::Files::File_Write_Text(File__Path(I), String);
}

// The lower one goes before the upper one.
bool Data__Melody::File__Arrange(int I, int Dir) {
    const int upper = Dir == Constants::up ? I - 1 : I;
    if (upper < 0 || upper + 1 >= count() || !in_a_row()) return false;
    if (!file_rename(File__Path(upper + 1), path(before(upper)))) return false;
    Renumber();
    return true;
}
bool Data__Melody::File__Copy(int I) {
    const auto text = in_a_row() ? file_read(File__Path(I)) : std::nullopt;
    if (!text || !file_write(path(before(I)), *text)) return false;
    Renumber();
    return true;
}
bool Data__Melody::File__Delete(int I) {
    const bool done = file_remove(File__Path(I));
    Renumber();
    return done;
}
