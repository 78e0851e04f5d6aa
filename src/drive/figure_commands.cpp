// What the player wears, and how the figure stands.
#include "drive/figure_commands.h"

#include "character/states/ids.h"
#include "character_state_names.h"
#include "core/manager.h"
#include "drive/sheets.h"
#include "drive/world_commands.h"
#include "net/protocol/profiles.h"
#include "player/state.h"
#include "world/files/manager.h"

namespace {

std::string lowered(std::string_view word) {
    std::string made(word);
    for (char& letter : made) letter = static_cast<char>(std::tolower(letter));
    return made;
}

void wear(const Words& words) {
    in_world();
    const int type = dressing_type(words[1]);
    if (type < 0) throw Failure{"no such type; `print outfit` shows them"};
    const int item = item_of(type, words[2]);
    // The handheld item has its own way of changing and leaves here, past the refresh, message and
    // save below.
    if (type == _Dressing::_type.handheld) return ply().Handheld__Change(item);
    // The new id must be in place before the refresh; after that the change is sent and saved.
    ply().dressing_Id[type] = item;
    ply().Dressing__Refresh();
    send(messages::dressing, ply().name, type, item);
    Data__Manager::Save__Dressing(Data__Manager::_key.id.auto_Save);
}

// No frame passes: in the next one the rules may well end the state.
void enter(const Words& words) {
    in_world();
    Player__State::_Set(state_of(words[1]));
}

void export_pose(const Words& words) {
    in_world();
    if (!file_write(words[1], pose_export(ply().image))) throw Failure{"cannot write " + words[1]};
}

}  // namespace

std::vector<Command> figure_commands() {
    return {{"wear TYPE NAME", wear}, {"state NAME", enter}, {"export FILE.txt", export_pose}};
}

std::string outfit_report(const Words&) {
    in_world();
    std::string items = _Dressing::Id_To_String(ply().dressing_Id);
    // With spaces for commas each item is a word of its own, which `expect outfit has` needs, as
    // it compares word by word.
    std::ranges::replace(items, ',', ' ');
    return items;
}

// The place in data_Keys is the type's number, so that order matters. Case is ignored on both
// sides, and -1 means no such type.
int dressing_type(std::string_view word) {
    const auto& keys = _Dressing::data_Keys;
    const auto found = std::ranges::find(keys, lowered(word), lowered);
    return found == keys.end() ? -1 : static_cast<int>(found - keys.begin());
}

std::string item_path(int type, int id) {
    std::string path = _Dressing::_commons[type][id].data_Name;
    // Turns "a__b__c" into "a.b.c", the dotted form that item_of hands to under_path.
    for (std::size_t at; (at = path.find("__")) != path.npos;) path.replace(at, 2, ".");
    return path;
}

// Tries the name as an id, then through Find, then as a path without regard to case, where the
// lowest matching id wins. A number out of range is not refused at once: with 5 items, "7" goes on
// as a name and fails only if nothing is called that.
int item_of(int type, const std::string& name) {
    const int count = static_cast<int>(_Dressing::_commons[type].size());
    if (int id; parse(name, id) && 0 <= id && id < count) return id;
    if (const int id = _Dressing::Find(type, name); id >= 0) return id;
    for (int id = 0; id < count; ++id)
        if (under_path(lowered(item_path(type, id)), lowered(name))) return id;
    throw Failure{"no such " + std::string(_Dressing::data_Keys[type]) + ": " + name};
}

// The lowest state that fits wins, so a name that covers several states picks the first of them.
// Unlike item_of, this does not lower the case.
int state_of(const std::string& name) {
    for (int S = 0; S < _id.number; ++S)
        if (under_path(character_state_names[S], name)) return S;
    throw Failure{"no such state: " + name};
}
