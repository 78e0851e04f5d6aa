/*
 * Turns outfits into text and back. An item's id is its position in _commons for its type, and
 * by_Name maps names to those positions. Index_Names has to run for a type before Find or
 * String_To_Id can recognise its items; until then each lookup yields -1 and the default is worn.
 */
#include "character/dressing/catalogue.h"

#include <unordered_map>

#include "engine/text.h"

namespace _Dressing {

namespace {
// Thirteen items take under a thousand letters; what a peer sends beyond this is not looked at.
constexpr std::size_t longest_Text = 8192;

// The keys are views into the data_Name strings of _commons, so a type must be indexed again after
// its items are reloaded or moved.
std::array<std::unordered_map<std::string_view, int>, _type.number> by_Name;
}  // namespace

void Index_Names(int Type) {
    by_Name[Type].clear();
    // On a duplicate name the first item keeps it, while id still advances and stays equal to the
    // position.
    for (int id = 0; const _Common& item : _commons[Type]) by_Name[Type].try_emplace(item.data_Name, id++);
}

int Find(int Type, std::string_view Data_Name) {
    const auto found = by_Name[Type].find(Data_Name);
    return found == by_Name[Type].end() ? -1 : found->second;
}

std::string Id_To_String(const Outfit& worn) {
    std::string text;
    for (int type = 0; type < _type.number; ++type) {
        const auto& items = _commons[type];
        if (type > 0) text += ',';
        text.append(data_Keys[type]).append(":");
        // The cast turns a negative id into a huge one, so one comparison covers both ends; an id
        // out of range leaves the name empty after its key.
        if (static_cast<std::size_t>(worn[type]) < items.size()) text += items[worn[type]].data_Name;
    }
    return text;
}

int String_To_Id_(int Type, std::string_view Data) {
    for (const std::string_view item : split(Data.substr(0, longest_Text), ",")) {
        if (!item.starts_with(data_Keys[Type])) continue;
        const auto parts = split(item, ":");
        if (parts.size() < 2 || parts[0] != data_Keys[Type]) continue;
        // An unknown name does not end the search: a later entry with the same key can still
        // supply the item.
        if (const int id = Find(Type, parts[1]); id >= 0) return id;
    }
    return _id::_defaults[Type];
}

void String_To_Id(Outfit& worn, std::string_view Data) {
    for (int type = 0; type < _type.number; ++type) worn[type] = String_To_Id_(type, Data);
}

}  // namespace _Dressing
