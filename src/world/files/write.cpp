#include "world/files/write.h"
#include "ui/kit/wording.h"

#include <cstdio>
#include <future>

#include "core/base_files.h"
#include "core/base_language.h"
#include "core/sprite_depth.h"
#include "engine/camera.h"
#include "engine/frame.h"
#include "engine/label.h"
#include "engine/text.h"
#include "world/files/area.h"
#include "world/files/folder.h"
#include "world/files/manager.h"
#include "world/grid/spot.h"
#include "world/tiles/tile.h"

namespace {

constexpr auto& key = Data__Manager::_key.file;
constexpr const char *list_name = "/Batch.txt", *next = ".next";  // in the world's folder; behind a name
constexpr std::string_view parts = ";", gone = "-";

struct Changed_File {
    std::string name;
    Form form = Form::area;
    std::vector<Area_Change> changes;  // none: the text is all of it
    std::string text;
};

struct {
    std::string folder;  // empty: nothing is kept
    int width = 0, height = 0;
    std::vector<Changed_File> waiting, batch;  // files in the order of their first change
    std::size_t written = 0;                   // of the batch, under temporary names
    std::string list;                          // of their names, those that go with a "-"
    std::future<bool> sealing;
    float pause = 0;  // after a failure
} saver;

Label notice;  // while the disk will not

Changed_File& file(std::string name, Form form) {
    for (Changed_File& one : saver.waiting)
        if (one.name == name) return one;
    saver.waiting.push_back({std::move(name), form, {}, {}});
    return saver.waiting.back();
}

void change(std::string_view head, int id, Form form, Area_Change what) {
    if (saver.folder.empty()) return;
    file(Data__Manager::File__Name(head, _Tile.tiles[id].data_Name), form).changes.push_back(std::move(what));
}

// The file as it will be, under a temporary name.
bool write(const Changed_File& one) {
    const std::string path = saver.folder + "/" + one.name;
    const std::string text =
        one.changes.empty() ? one.text
                            : changed(Files::File_Read_Text(path), one.form, one.changes, saver.width, saver.height);
    if (!saver.list.empty()) saver.list += parts;
    if (text.empty()) {
        saver.list.append(gone).append(one.name);
        return true;
    }
    saver.list += one.name;
    return World_Folder::Write(path + next, text);
}

// Names come from a file: only those of the world's own files count.
bool known(std::string_view name) {
    return Data__Manager::Term__Filename__Tile(name) || Data__Manager::Term__Filename__Common(name);
}

// The list is there: whatever has not got its name yet gets it now.
bool place(const std::string& folder) {
    const std::string list = folder + list_name, names = Files::File_Read_Text(list);
    bool done = true;
    for (auto name : split(names, parts)) {
        const bool removed = name.starts_with(gone);
        if (removed) name.remove_prefix(gone.size());
        if (!known(name)) continue;
        const std::string path = folder + "/" + std::string(name), made = path + next;
        if (removed) done &= file_remove(path);
        else if (file_exists(made)) done &= file_rename(made, path);
    }
    return done && file_sync(folder) && file_remove(list);
}

// Waits for the disk, so it runs beside the game. It touches nothing but files.
bool seal(std::string folder, std::string names) {
    for (const auto name : split(names, parts))
        if (!name.starts_with(gone) && !file_sync(folder + "/" + std::string(name) + next)) return false;
    return Files::File_Write_Text(folder + list_name, names) && file_sync(folder) && place(folder);
}

// The changes stay here and are tried again. The player is told while there is time to make room.
void failed() {
    saver.written = 0;
    saver.pause = 5;
    if (notice) return;
    std::fprintf(stderr, "This world cannot be saved right now. Is the disk full? %s\n", saver.folder.c_str());
    notice = label(::camera(Layer::ui).obj, "",
                   {.y = units().height / 2.f - 24,
                    .depth = _Sprite.depth.message.button_Close,
                    .outline = {0.2f, 0, 0, 1},
                    .distance = 1});
    Language_Layout::Language_Set(notice, wording(text_Row.menu._world.worlds.disk_Full));
}

void done() {
    saver.batch.clear();
    notice.obj.destroy();
}

void begin() {
    if (saver.batch.empty()) saver.batch.swap(saver.waiting);
    else if (file_exists(saver.folder + list_name)) {  // the last try went as far as this
        if (place(saver.folder)) done();
        else failed();
        return;
    }
    saver.written = 0;
    saver.list.clear();
}

}  // namespace

void Data__Write::Tile__Add(int Tile_Id, int X, int Y, std::string_view String) {
    const bool sign = _Tile.tiles[Tile_Id].type == _Tile::type._string;
    const std::string letter = letter_text(String);
    if (!sign || !letter.empty()) change(key.head.area, Tile_Id, sign ? Form::sign : Form::area, {true, X, Y, letter});
}
void Data__Write::Tile__Remove(int Tile_Id, int X, int Y) {
    const bool sign = _Tile.tiles[Tile_Id].type == _Tile::type._string;
    change(key.head.area, Tile_Id, sign ? Form::sign : Form::area, {false, X, Y, {}});
}
void Data__Write::Tile_State__Save(int Tile_Id, int X, int Y, int State, int Direction) {
    change(key.head.state, Tile_Id, Form::state, {true, X, Y, joined({State, Direction})});
}
void Data__Write::Tile_State__Remove(int Tile_Id, int X, int Y) {
    change(key.head.state, Tile_Id, Form::state, {false, X, Y, {}});
}
void Data__Write::Objects__Save(int Object_Id, int Tile_Id, Vec2 Position, int Direction) {
    const Spot at = Position;
    change(key.head.area, Tile_Id, Form::object, {true, Object_Id, 0, joined({at.x, at.y, Direction})});
}
void Data__Write::Objects__Remove(int Object_Id, int Tile_Id) {
    change(key.head.area, Tile_Id, Form::object, {false, Object_Id, 0, {}});
}
void Data__Write::File(std::string_view Name, std::string_view Text) {
    if (!saver.folder.empty()) file(std::string(Name), Form::area).text = Text;
}

void Data__Write::_Update() {
    if (saver.sealing.valid()) {
        if (saver.sealing.wait_for(std::chrono::seconds(0)) != std::future_status::ready) return;
        if (saver.sealing.get()) done();
        else failed();
        return;
    }
    if (Data__Copy::Term__Running()) return;  // the files must not change now
    if (saver.pause > 0) {
        saver.pause -= frame_time();
        return;
    }
    if (saver.written == 0) {
        if (saver.batch.empty() && saver.waiting.empty()) return;
        begin();
        if (saver.batch.empty() || saver.pause > 0) return;
    }
    if (!write(saver.batch[saver.written++])) return failed();
    if (saver.written < saver.batch.size()) return;
    saver.written = 0;
    saver.sealing = std::async(std::launch::async, seal, saver.folder, saver.list);
}

bool Data__Write::Flush() {
    saver.pause = 0;
    while (Waiting()) {
        _Update();
        if (saver.sealing.valid()) saver.sealing.wait();
        if (saver.pause > 0) return false;
    }
    return true;
}

void Data__Write::Quit() {
    if (!Flush())
        fatal("The last changes to your world could not be saved.\nIs the disk full? It is here: " + saver.folder);
}

int Data__Write::Waiting() {
    std::size_t count = 0;
    for (const auto* files : {&saver.waiting, &saver.batch})
        for (const Changed_File& one : *files) count += std::max<std::size_t>(one.changes.size(), 1);
    return static_cast<int>(count);
}

void Data__Write::Open(const std::string& Folder, int Width, int Height) {
    Close();
    World_Folder::Touch(Folder);
    saver.folder = Folder;
    saver.width = Width;
    saver.height = Height;
}

bool Data__Write::Term__Open() { return !saver.folder.empty(); }

void Data__Write::Close() {
    Flush();
    if (saver.sealing.valid()) saver.sealing.wait();
    saver = {};
    notice.obj.destroy();
}

bool Data__Write::Finish(const std::string& Folder) {
    const bool done = !file_exists(Folder + list_name) || place(Folder);
    if (done)
        for (const std::string& name : folder_list(Folder))
            if (name.ends_with(next) || name.ends_with(".new")) file_remove(Folder + "/" + name);
    return done;
}
