#include "world/files/load.h"

#include "character/dressing/manager.h"
#include "character/manager.h"
#include "core/base_files.h"
#include "core/global.h"
#include "core/manager.h"
#include "objects/objects_manager.h"
#include "player/manager.h"
#include "render/sky/background_manager.h"
#include "text/language.h"
#include "ui/loading/loading.h"
#include "world/edit/converter.h"
#include "world/edit/toggle.h"
#include "world/files/area.h"
#include "world/files/folder.h"
#include "world/files/manager.h"
#include "world/files/write.h"
#include "world/grid/manager.h"

namespace {

constexpr auto& key = Data__Manager::_key;

// One of a few; a file without it gets the first.
int load_choice(int number, const std::string& path) {
    const auto id = Data__Manager::Term__Int(path);
    if (!id) Data__Manager::File__Save__Int(0, path);
    return id && 0 <= *id && *id < number ? *id : 0;
}

void player_position() {
    const auto& size = mag->tile->_world_Size;
    const std::string path = Data__Manager::File__Path__Player_Position(key.id.auto_Save);
    const auto saved = Data__Manager::Term__Player_Position(path);
    const Spot at = saved.value_or(Spot(size.width / 2, size.horizon));
    if (!saved) Data__Manager::File__Save__Player_Position(at.x, at.y, path);
    const int x = mag->tile->Loop(at.x), y = std::clamp(at.y, 0, size.height - 1);
    mag->player->phy.position.tile = Spot(x, y);
    mag->data->auto_Save.player_Position = {x, y};
}

void player_enters() {
    auto& at = mag->player->phy.position;
    at.world = at.tile.place() + Character__Manager::position.start_Up_Offset;
}

// The clothes of the last world go on in a new one.
void outfit() {
    const std::string path = Data__Manager::File__Path__Dressing(key.id.auto_Save);
    if (!file_exists(path) && !Global.world.dressing.empty()) Data__Manager::File__Save(path, Global.world.dressing);
    Global.world.dressing.clear();
    _Dressing::String_To_Id(mag->player->dressing_Id, Files::File_Read_Text(path));
}

void common() {
    UI__Loading::Stage(text_Row.init_Gameplay.data_Load);
    folder_make(Data__Manager::Directory__New(key.id.auto_Save));
    player_position();
    auto& bg = *mag->bg;
    bg.background.id = load_choice(bg.background._id.number, Data__Manager::File__Path__Background(key.id.auto_Save));
    bg.period.id = load_choice(bg.period._id.number, Data__Manager::File__Path__Period(key.id.auto_Save));
    bg.weather.id = load_choice(bg.weather._id.number, Data__Manager::File__Path__Weather(key.id.auto_Save));
    Data__Manager::Load__Block_Slot(Data__Manager::File__Path__Block_Slot(key.id.auto_Save));
    outfit();
}

// Each of these answers whether it could read the file, and changes nothing if not.
bool fill_areas(int id, std::string_view text) {
    auto& tile = *mag->tile;
    const auto read = read_areas(text, tile._world_Size.width, tile._world_Size.height);
    if (!read) return false;
    for (const Area& area : *read)
        for (int x = area.x; x < area.x + area.w; ++x)
            for (int y = area.y; y < area.y + area.h; ++y) tile.Load(x, y, id);
    return true;
}
bool fill_signs(int id, std::string_view text) {
    const auto read = read_places(text, Form::sign);
    if (!read) return false;
    for (const Place_Record& one : *read) mag->tile->Load(one.x, one.y, id, one.letter);
    return true;
}
bool fill_objects(int id, std::string_view text) {
    const auto read = read_places(text, Form::object);
    if (!read) return false;
    const int kind = Converter__Objects::Tile_Id__To__Kind_Id(id);
    for (const Place_Record& one : *read)
        mag->objects->Add(kind, Spot(one.x, one.y), {.facing = one.a < 0 ? Constants::left : Constants::right});
    return true;
}
bool fill_states(int id, std::string_view text) {
    const auto read = read_places(text, Form::state);
    if (!read) return false;
    if (Tile__Toggle::Term__Button(id)) return true;  // pressed as the game ended, and out again by now
    const int depth = _Tile.tiles[id].depth;
    for (const Place_Record& one : *read) Tile__Toggle::Receive__State(one.x, one.y, depth, one.a, one.b, false, true);
    return true;
}

std::string_view kind_of(std::string_view name, std::string_view head) {
    return name.substr(head.size(), name.size() - head.size() - 4);
}

// How the records of a kind are read, and what they fill the world with.
struct Reader {
    Form form;
    bool (*fill)(int id, std::string_view text);
};
Reader reader_of(int id, bool state) {
    if (state) return {Form::state, fill_states};
    const int type = _Tile.tiles[id].type;
    if (type == _Tile::type.objects) return {Form::object, fill_objects};
    return type == _Tile::type._string ? Reader{Form::sign, fill_signs} : Reader{Form::area, fill_areas};
}

bool damaged;  // something of this world

void read(const std::string& name, std::string_view head, bool state) {
    const std::string folder = Data__Manager::Directory__New(key.id.auto_Save) + "/", path = folder + name;
    const std::string_view kind = kind_of(name, head);
    const int id = Data__Load::Data_Name__To__Id(kind);
    const std::string text = Files::File_Read_Text(path);
    const auto& size = mag->tile->_world_Size;
    if (id == _Tile::empty) {
        const auto areas = state ? std::nullopt : read_areas(text, size.width, size.height);
        if (areas) Data__Write::Stranger(name, *areas);
        return;
    }
    const auto [form, fill] = reader_of(id, state);
    if (fill(id, text)) return;
    damaged = true;
    const std::string sound = sound_records(text, form, size.width, size.height);
    World_Folder::Put_Aside(path, sound);
    if (!sound.empty()) return void(fill(id, sound));
    const std::string its_state = folder + Data__Manager::File__Name(key.file.head.state, kind);
    if (form == Form::area && file_exists(its_state)) World_Folder::Put_Aside(its_state);
}

// Things come last: they look at the tiles around them, for a slope to stand on or a ceiling to hang from.
bool names_tiles(std::string_view name) {
    return Data__Manager::Term__Filename__Area(name) && !Data__Load::Term__Things(name);
}

void list(bool (*wanted)(std::string_view)) {
    auto& hub = *mag->data;
    hub.files = folder_list(Data__Manager::Directory__New(key.id.auto_Save));
    std::erase_if(hub.files, [=](const std::string& name) { return !wanted(name); });
    hub.progress = 0;
}

// Some files in each frame. True: that was the last.
bool read_some(std::string_view head, bool state) {
    auto& hub = *mag->data;
    for (int i = 0; i < hub._progress.per_Frame.read && hub.progress < hub.files.size(); ++i)
        read(hub.files[hub.progress++], head, state);
    return hub.progress == hub.files.size();
}

void next() {
    ++mag->data->step;
    UI__Loading::progress += mag->tile->_world_Size.width;
    UI__Loading::Progress__Refresh();
}

}  // namespace

bool Data__Load::_Update() {
    auto& hub = *mag->data;
    switch (hub.step) {
        case 0:
            common();
            list(names_tiles);
            ++hub.step;
            return false;
        case 1:
            if (read_some(key.file.head.area, false)) next();
            return false;
        case 2:
            mag->tile->Load__End();
            list(Data__Manager::Term__Filename__State);
            next();
            return false;
        case 3:
            if (!read_some(key.file.head.state, true)) return false;
            list(Data__Load::Term__Things);
            ++hub.step;
            [[fallthrough]];
        default:
            if (!read_some(key.file.head.area, false)) return false;
            next();
            player_enters();
            Data__Write::Open(Data__Manager::Directory__New(key.id.auto_Save), mag->tile->_world_Size.width,
                              mag->tile->_world_Size.height);
            if (std::exchange(damaged, false) && Data__Manager::Term__Own())
                UI__Loading::Tell(text_Row.menu._world.worlds.damaged);
            return true;
    }
}

int Data__Load::Data_Name__To__Id(std::string_view Str) {
    static const auto ids = [] {
        std::unordered_map<std::string_view, int> made;
        for (int id = 0; id < std::ssize(_Tile.tiles); ++id) made.emplace(_Tile.tiles[id].data_Name, id);
        return made;
    }();
    const auto found = ids.find(Str);
    return found == ids.end() ? _Tile::empty : found->second;
}

bool Data__Load::Term__Things(std::string_view Filename) {
    if (!Data__Manager::Term__Filename__Area(Filename)) return false;
    return _Tile.tiles[Data_Name__To__Id(kind_of(Filename, key.file.head.area))].type == _Tile::type.objects;
}
