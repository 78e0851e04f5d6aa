#include "world/files/write.h"

#include <chrono>
#include <cstdio>
#include <future>

#include "core/base_files.h"
#include "core/base_language.h"
#include "core/sprite_depth.h"
#include "engine/camera.h"
#include "engine/frame.h"
#include "engine/label.h"
#include "engine/text.h"
#include "ui/kit/wording.h"
#include "world/files/area.h"
#include "world/files/copy.h"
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

struct Unknown_Kind {
    std::string name;
    std::vector<Area> areas;
};

struct {
    std::string folder;  // empty: nothing is kept
    int width = 0, height = 0;
    std::vector<Changed_File> waiting, batch;  // files in the order of their first change
    std::size_t written = 0;                   // of the batch, under temporary names
    std::string list;                          // of their names, those that go with a "-"
    std::future<bool> sealing;
    std::future<void> reader;
    float pause = 0;  // after a failure
    std::vector<Unknown_Kind> strangers;
} saver;

Label notice;         // while the disk will not
bool warned = false;  // it says what closing would cost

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

bool covers(const Area& area, int x, int y) {
    return area.x <= x && x < area.x + area.w && area.y <= y && y < area.y + area.h;
}

void displace_strangers(int id, int x, int y) {
    if (saver.folder.empty()) return;
    const auto size = _Tile.tiles[id].size;
    for (const Unknown_Kind& kind : saver.strangers)
        for (int i = 0; i < size.width * size.height; ++i) {
            const int right = (x + i % size.width) % saver.width, down = y - i / size.width;
            if (std::ranges::any_of(kind.areas, [&](const Area& area) { return covers(area, right, down); }))
                file(kind.name, Form::area).changes.push_back({false, right, down, {}});
        }
}

// Nothing: it is there but can't be read, so it must not be written anew.
std::optional<std::string> read(const std::string& path) {
    std::string text = Files::File_Read_Text(path);
    if (text.empty() && file_exists(path) && !file_read(path)) return {};
    return text;
}

// The sky changes by itself, and things move, but they don't come and go.
bool is_players(const Changed_File& one, std::string_view before, std::string_view after) {
    if (one.changes.empty()) return one.name == Data__Manager::File__Name(key.name.dressing) && before != after;
    return one.form != Form::object || before.empty() || after.empty() ||
           std::ranges::count(before, ';') != std::ranges::count(after, ';');
}

// The file as it will be, under a temporary name.
bool write(const Changed_File& one) {
    const std::string path = saver.folder + "/" + one.name;
    const auto before = read(path);
    if (!before) return false;
    const std::string text =
        one.changes.empty() ? one.text : changed(*before, one.form, one.changes, saver.width, saver.height);
    if (is_players(one, *before, text)) World_Folder::Touch(saver.folder);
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
    const std::string list = folder + list_name;
    const auto names = read(list);
    if (!names) return false;
    bool done = true;
    for (auto name : split(*names, parts)) {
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
    std::vector<std::string> made;
    for (const auto name : split(names, parts))
        if (!name.starts_with(gone)) made.push_back(std::string(name) + next);
    return files_sync(folder, made) && Files::File_Write_Text(folder + list_name, names) && file_sync(folder) &&
           place(folder);
}

// The changes stay here and are tried again. The player is told while there is time to make room.
void failed() {
    saver.written = 0;
    saver.pause = 5;
    if (notice) return;
    std::fprintf(stderr, "This world cannot be saved right now. Is the disk full, or the folder not yours? %s\n",
                 saver.folder.c_str());
    notice = label(::camera(Layer::ui).obj, "",
                   {.y = units().height / 2.f - 24,
                    .depth = _Sprite.depth.message.button_Close,
                    .outline = {0.2f, 0, 0, 1},
                    .distance = 1});
    Language_Layout::Language_Set(notice, wording(text_Row.menu._world.worlds.disk_Full));
    warned = false;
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

template <class T>
bool running(const std::future<T>& one, int patience = 0) {
    return one.valid() && one.wait_for(std::chrono::milliseconds(patience)) != std::future_status::ready;
}

// As many files of the batch as there is time for.
void go_on() {
    if (running(saver.sealing)) return;
    if (saver.sealing.valid()) {
        if (saver.sealing.get()) done();
        else failed();
        return;
    }
    if (Data__Write::Term__Reading()) return;
    saver.reader = {};  // with the picture that its job holds
    if (saver.pause > 0) {
        saver.pause -= frame_time();
        return;
    }
    if (saver.written == 0) {
        if (saver.batch.empty() && saver.waiting.empty()) return;
        begin();
        if (saver.batch.empty() || saver.pause > 0) return;
    }
    const auto enough = std::chrono::steady_clock::now() + std::chrono::milliseconds(2);
    do {
        if (!write(saver.batch[saver.written++])) return failed();
        if (saver.written < saver.batch.size() && std::chrono::steady_clock::now() >= enough) return;
    } while (saver.written < saver.batch.size());
    saver.written = 0;
    saver.sealing = std::async(std::launch::async, seal, saver.folder, saver.list);
}

}  // namespace

void Data__Write::Tile__Add(int Tile_Id, int X, int Y, std::string_view String) {
    const bool sign = _Tile.tiles[Tile_Id].type == _Tile::type._string;
    const std::string letter = letter_text(String);
    if (sign && letter.empty()) return;
    change(key.head.area, Tile_Id, sign ? Form::sign : Form::area, {true, X, Y, letter});
    displace_strangers(Tile_Id, X, Y);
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
void Data__Write::Objects__Save(int Object_Id, int Tile_Id, Spot Position, int Direction) {
    change(key.head.area, Tile_Id, Form::object, {true, Object_Id, 0, joined({Position.x, Position.y, Direction})});
}
void Data__Write::Objects__Remove(int Object_Id, int Tile_Id) {
    change(key.head.area, Tile_Id, Form::object, {false, Object_Id, 0, {}});
}
void Data__Write::File(std::string_view Name, std::string_view Text) {
    if (!saver.folder.empty()) file(std::string(Name), Form::area).text = Text;
}

void Data__Write::_Update() {
    // Between two batches the files are those of one moment.
    if (Term__Open() && saver.batch.empty() && !Term__Reading()) Data__Copy::Keep__Update();
    go_on();
}

void Data__Write::Read(std::function<void()> Job) {
    saver.reader = std::async(std::launch::async, [before = std::move(saver.reader), job = std::move(Job)] {
        if (before.valid()) before.wait();
        job();
    });
}
bool Data__Write::Term__Reading(int Patience) { return running(saver.reader, Patience); }

bool Data__Write::Flush() {
    if (saver.reader.valid()) saver.reader.wait();
    saver.pause = 0;
    while (Waiting()) {
        go_on();
        if (saver.sealing.valid()) saver.sealing.wait();
        if (saver.pause > 0) return false;
    }
    return true;
}

bool Data__Write::Try_Warn() {
    if (Flush() || std::exchange(warned, true)) return false;
    Language_Layout::Language_Set(notice, wording(text_Row.menu._world.worlds.closing));
    return true;
}

void Data__Write::Quit() {
    if (!Flush())
        fatal("The last changes to your world could not be saved.\nIs the disk full, or the folder not yours? It is "
              "here: " +
              saver.folder);
}

int Data__Write::Waiting() {
    std::size_t count = 0;
    for (const auto* files : {&saver.waiting, &saver.batch})
        for (const Changed_File& one : *files) count += std::max<std::size_t>(one.changes.size(), 1);
    return static_cast<int>(count);
}

void Data__Write::Stranger(std::string_view Name, std::vector<Area> Areas) {
    saver.strangers.push_back({std::string(Name), std::move(Areas)});
}

void Data__Write::Open(const std::string& Folder, int Width, int Height) {
    auto strangers = std::move(saver.strangers);
    Close();
    saver.strangers = std::move(strangers);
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

// A player may call his own notes "….next" or "….new", as an earlier version did what it was writing.
static bool unfinished(std::string_view name) {
    const bool worlds = known(name.substr(0, name.find(".txt") + 4));
    return name.ends_with(".~new") || (worlds && (name.ends_with(next) || name.ends_with(".new")));
}

bool Data__Write::Finish(const std::string& Folder) {
    const bool done = !file_exists(Folder + list_name) || place(Folder);
    if (done)
        for (const std::string& name : folder_list(Folder))
            if (unfinished(name)) file_remove(Folder + "/" + name);
    return done;
}
