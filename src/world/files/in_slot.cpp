// Is all that was built in a world in some slot, too?
#include "engine/text.h"
#include "world/files/folder.h"
#include "world/files/load.h"
#include "world/files/manager.h"

namespace {

constexpr auto& key = Data__Manager::_key.file;

// The sky, the player's place and his toolbar aren't built. A damaged file, which no slot takes along, counts.
std::vector<std::string> built(const std::string& folder) {
    std::vector<std::string> names = folder_list(folder);
    const std::string size = Data__Manager::File__Name(key.name.world_Size);
    std::erase_if(names, [&](const std::string& name) {
        return name != size && !name.starts_with(key.head.area) && !name.starts_with(key.head.state);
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
