#include "world/files/new.h"

#include "core/global.h"
#include "core/manager.h"
#include "engine/file.h"
#include "render/sky/background_manager.h"
#include "text/language.h"
#include "ui/loading/loading.h"
#include "world/files/area.h"
#include "world/files/folder.h"
#include "world/files/manager.h"
#include "world/generation/new_world.h"
#include "world/grid/manager.h"

namespace {

constexpr auto& key = Data__Manager::_key;

bool write(std::string_view head, std::string_view name, const std::string& text) {
    const std::string folder = World_Folder::Beside(Data__Manager::Directory__New(key.id.auto_Save));
    return text.empty() || World_Folder::Write(folder + "/" + Data__Manager::File__Name(head, name), text);
}
bool write_area(int kind, const std::string& text) {
    return write(key.file.head.area, _Tile.tiles[kind].data_Name, text);
}

bool write_common(int width, int height, int player_Y) {
    constexpr auto& bg = Background__Bg::_id;
    constexpr auto& weather = Background__Weather::_id;
    static constexpr struct {
        int background, weather;
    } looks[] = {
        // by geology
        {bg.mountain, weather.pollen}, {bg.forest, weather.pollen}, {bg.forest, weather.pollen},
        {bg.desert, weather.pollen},   {bg.mountain, weather.snow}, {bg.forest_Dead, weather.pollen},
    };
    const auto& look = looks[Global.world.geology];
    const std::string outfit = std::exchange(Global.world.dressing, {});
    constexpr auto& name = key.file.name;
    const auto save = [](std::string_view name, const std::string& text) {
        return write(key.file.head.common, name, text);
    };
    return save(name.world_Size, joined({width, height})) &&
           save(name.player_Position, joined({width / 2, player_Y})) &&
           save(name.background, std::to_string(look.background)) &&
           save(name.period, std::to_string(Background__Period::_id.morning)) &&
           save(name.weather, std::to_string(look.weather)) &&
           save(name.block_Slot, Data__Manager::Block_Slot__New()) &&
           save(name.dressing, outfit.empty() ? Data__Manager::Dressing__New() : outfit);
}

bool write_plane(int width, int height) {
    constexpr int drop = 10;  // from where the player comes down
    const New_World world(width, height, Global.world.geology);
    return write_common(width, height, world.horizon + drop) &&
           write_area(world.land, joined({0, 0, width, world.horizon}));
}

bool write_nature(int width, int height) {
    New_World world(width, height, Global.world.geology);
    world.Make();
    bool done = write_common(width, height, world.horizon + world.mountain.height.max);
    for (const int kind : world.kinds()) done = done && write_area(kind, areas_text(world.cells(kind)));
    for (const int kind : world.inhabitants()) done = done && write_area(kind, world.objects(kind));
    return done;
}

}  // namespace

int Data__New::Progress(int Width) { return 27 * Width; }

// The curtain is closed, so all of it may happen in one frame. The frame before it shows what will.
bool Data__New::Run() {
    const std::string folder = Data__Manager::Directory__New(key.id.auto_Save), beside = World_Folder::Beside(folder);
    const auto& size = mag->tile->_world_Size;
    const bool natural = Global.world.terrain == terrain.nature;
    if (mag->data->step++ == 0) {
        if (natural) UI__Loading::Stage(text_Row.init_Gameplay.world_Tile);
        return false;
    }
    if (!folder_remove(beside) || !folder_make(beside) ||
        !(natural ? write_nature : write_plane)(size.width, size.height) || !World_Folder::Mark_Untouched(beside) ||
        !World_Folder::Replace(folder, is_Keep ? World_Folder::stays : World_Folder::waits))
        fatal("A new world could not be written. Is the disk full, or the folder not yours?\nThe old one is still "
              "there. Both belong here: " +
              folder);
    if (natural) UI__Loading::progress += Progress(size.width);
    UI__Loading::Progress__Refresh();
    mag->data->step = 0;
    return true;
}
