// The small files that every world has: its size, and how the player left it.
#include "character/dressing/manager.h"
#include "core/base_files.h"
#include "core/base_strings.h"
#include "core/global.h"
#include "core/manager.h"
#include "player/manager.h"
#include "ui/hud/toolbar.h"
#include "world/files/area.h"
#include "world/files/folder.h"
#include "world/files/load.h"
#include "world/files/manager.h"
#include "world/files/write.h"
#include "world/grid/manager.h"

using Size = Data__Manager::Size;
using Sizes = Tile__Manager::_World_Size;

static std::optional<Spot> two(const std::string& P) {
    const std::string text = Files::File_Read_Text(P);
    const auto fields = split(text, ",");
    int a, b;
    if (fields.size() < 2 || !parse(fields[0], a) || !parse(fields[1], b)) return {};
    return Spot(a, b);
}

std::optional<Size> Data__Manager::Term__World_Size(const std::string& P) {
    const auto [w, h] = two(P).value_or(Spot{});
    if (w < Sizes::min || w > Sizes::max.width || h < Sizes::min || h > Sizes::max.height) return {};
    return Size{w, h};
}

// Worlds are made in whole hundreds, with ground up to the middle. Too much sky does no harm.
static std::optional<Size> room_for_all(const std::string& folder) {
    constexpr int unit = 100, air = 10, anything = 10000;
    int right = 0, top = 0, ground = 0;
    for (const std::string& name : folder_list(folder)) {
        if (!Data__Manager::Term__Filename__Area(name)) continue;
        const auto areas = read_areas(Files::File_Read_Text(folder + "/" + name), anything, anything);
        for (const Area& area : areas.value_or(std::vector<Area>{})) {
            right = std::max(right, area.x + area.w);
            top = std::max(top, area.y + area.h);
            if (area.h > 1) ground = std::max(ground, area.y + area.h);  // only whole rows are higher than one
        }
    }
    if (right == 0 || right > Sizes::max.width || top > Sizes::max.height) return {};
    const auto whole = [](int cells) { return (cells + unit - 1) / unit * unit; };
    return Size{whole(right), std::min(whole(std::max(top + air, 2 * ground)), Sizes::max.height)};
}

std::optional<Size> Data__Manager::World_Size__Find(int I) {
    const std::string path = File__Path__World_Size(I);
    if (const auto size = Term__World_Size(path)) return size;
    const auto [w, h] = two(path).value_or(Spot{});
    if (std::min(w, h) >= Sizes::min) return {};  // a newer version may have larger worlds
    const auto size = room_for_all(Directory__New(I));
    if (size) File__Save__World_Size(size->width, size->height, path);
    return size;
}

std::optional<Spot> Data__Manager::Term__Player_Position(const std::string& P) { return two(P); }
std::optional<int> Data__Manager::Term__Int(const std::string& P) {
    int value;
    return parse(Files::File_Read_Text(P), value) ? std::optional(value) : std::nullopt;
}

bool Data__Manager::Repair(int I) {
    const auto size = World_Size__Find(I);
    if (!size) return false;
    if (const std::string path = File__Path__Player_Position(I); !Term__Player_Position(path))
        File__Save__Player_Position(size->width / 2, Sizes::Horizon(size->height), path);
    for (const std::string& path : {File__Path__Background(I), File__Path__Period(I), File__Path__Weather(I)})
        if (!Term__Int(path)) File__Save__Int(0, path);
    if (const std::string path = File__Path__Block_Slot(I); !file_exists(path)) File__Save__Block_Slot__New(path);
    if (const std::string path = File__Path__Dressing(I); !file_exists(path))
        File__Save(path, Global.world.dressing.empty() ? Dressing__New() : Global.world.dressing);
    return true;
}

void Data__Manager::File__Save(const std::string& P, std::string_view Text) {
    const std::string folder = Directory__New(_key.id.auto_Save);
    if (folder.empty()) return;  // nothing has been played yet
    if (Data__Write::Term__Open() && P.starts_with(folder + "/"))
        return Data__Write::File(P.substr(folder.size() + 1), Text);
    Files::File_Write_Text(P, Text);
}
void Data__Manager::File__Save__World_Size(int W, int H, const std::string& P) { File__Save(P, joined({W, H})); }

// Each slot of the toolbar: the kind it holds, and the letter of a sign.
static std::string slots_text(const decltype(UI__Gameplay__Toolbar::slots)& slots) {
    std::vector<std::string> entries;
    for (const auto& slot : slots) {
        const auto& kind = _Tile.tiles[slot.tile_id];
        const std::string letter = kind.type == _Tile::type._string ? letter_text(slot._string) : "";
        entries.push_back(std::string(kind.data_Name) + (letter.empty() ? "" : "," + letter));
    }
    return Strings::String_Merge(entries, ";");
}
std::string Data__Manager::Block_Slot__New() { return slots_text({}); }
void Data__Manager::Save__Block_Slot(int I) {
    File__Save(File__Path__Block_Slot(I), slots_text(UI__Gameplay__Toolbar::slots));
}

void Data__Manager::Load__Block_Slot(const std::string& P) {
    auto& slots = UI__Gameplay__Toolbar::slots;
    const std::string text = Files::File_Read_Text(P);
    const auto entries = split(text, ";");
    if (!text.empty() && entries.size() < 2) return;
    for (std::size_t i = 0; i < slots.size(); ++i) {
        const auto fields = split(i < entries.size() ? entries[i] : "", ",");
        const int id = Data__Load::Data_Name__To__Id(fields[0]);
        const bool sign = _Tile.tiles[id].type == _Tile::type._string;
        const std::string letter = sign && fields.size() > 1 ? letter_of(fields[1]) : "";
        slots[i] = {sign && letter.empty() ? 0 : id, letter};
    }
}

std::string Data__Manager::Dressing__New() { return _Dressing::Id_To_String(_Dressing::Defaults()); }
void Data__Manager::Save__Dressing(int I) {
    File__Save(File__Path__Dressing(I), _Dressing::Id_To_String(mag->player->dressing_Id));
}

// It changes with each step that the player takes, so it is too cheap to wait for the disk.
void Data__Manager::Auto_Save__Player_Position() {
    const Vec2 place = mag->player->phy.position.world;
    const int x = mag->tile->Loop(std::floor(place.x / _Tile::pixel_Size)), y = std::floor(place.y / _Tile::pixel_Size);
    auto& last = auto_Save.player_Position;
    if (!Data__Write::Term__Open() || (x == last.x && y == last.y)) return;
    last = {x, y};
    World_Folder::Write(File__Path__Player_Position(_key.id.auto_Save), joined({x, y}));
}
