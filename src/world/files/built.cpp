// What counts as built in a world, and whether a slot holds it, too.
#include "engine/text.h"
#include "world/files/folder.h"
#include "world/files/load.h"
#include "world/files/manager.h"

namespace {

constexpr auto& key = Data__Manager::_key.file;
constexpr std::string_view notes[] = {World_Folder::picture, World_Folder::untouched, World_Folder::kept,
                                      World_Folder::precious, World_Folder::riding};

// The sky, the player's place and his toolbar aren't built. A damaged file, which no slot takes along, counts, and so
// does whatever the player has put there himself, such as another world.
std::vector<std::string> built(const std::string& folder) {
    std::vector<std::string> names = folder_list(folder);
    const std::string size = Data__Manager::File__Name(key.name.world_Size);
    std::erase_if(names, [&](const std::string& name) {
        return name != size && (name.starts_with(key.head.common) || std::ranges::count(notes, "/" + name) > 0);
    });
    return names;
}

// Animals roam and balls roll, so only the number of things tells something.
bool alike(const std::string& name, const std::string& one, const std::string& other) {
    const auto a = file_read(one + "/" + name), b = file_read(other + "/" + name);
    if (!a || !b) return false;
    return *a == *b || (Data__Load::Term__Things(name) && std::ranges::count(*a, ';') == std::ranges::count(*b, ';'));
}

bool is_slot(const std::string& name) {
    int number;
    return parse(name, number) && number > 0 && std::to_string(number) == name;
}

}  // namespace

bool World_Folder::Term__In_Slot(const std::string& Folder) {
    const std::size_t end = Folder.rfind('/');
    const std::string worlds = Folder.substr(0, end);
    const std::vector<std::string> names = built(Folder);
    return std::ranges::any_of(folder_list(worlds), [&](const std::string& slot) {
        const std::string other = worlds + "/" + slot;
        return is_slot(slot) && other != Folder && built(other) == names &&
               std::ranges::all_of(names, [&](const std::string& name) { return alike(name, Folder, other); });
    });
}

// A number that changes with all that is built.
static std::string sum_of(const std::string& folder) {
    constexpr std::hash<std::string> sum;
    std::string all;
    for (const std::string& name : built(folder)) {
        const std::string text = file_read(folder + "/" + name).value_or("");
        const bool things = Data__Load::Term__Things(name);
        all += name + std::to_string(things ? static_cast<std::size_t>(std::ranges::count(text, ';')) : sum(text));
    }
    return std::to_string(sum(all));
}

bool World_Folder::Mark_Untouched(const std::string& Folder) {
    return file_write(Folder + untouched, sum_of(Folder), false);
}
// One that the player has moved into a slot with its mark is his.
bool World_Folder::Term__Untouched(const std::string& Folder) {
    const auto mark = file_read(Folder + untouched);
    return mark && *mark == sum_of(Folder) && !is_slot(Folder.substr(Folder.rfind('/') + 1));
}
