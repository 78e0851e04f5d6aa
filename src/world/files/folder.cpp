#include "world/files/folder.h"

#include <unistd.h>

#include <filesystem>

#include "core/base_files.h"
#include "core/path.h"
#include "engine/picture.h"
#include "world/files/manager.h"

namespace fs = std::filesystem;

static constexpr const char *fresh = ".~new", *ready = ".~ready", *old = ".~old";

std::string World_Folder::Beside(const std::string& Folder) { return Folder + fresh; }

static std::string free_name(const std::string& wanted) {
    std::string name = wanted;
    for (int i = 2; file_exists(name) || folder_exists(name); ++i) name = wanted + std::to_string(i);
    return name;
}

static std::string dated(const std::string& folder) { return free_name(folder + "." + Files::Date_Time()); }

// A folder in it is another world, which the player has moved there. That stays, and so does what belongs to somebody
// else and refuses to go.
static bool remove_old(const std::string& folder) {
    const std::string gone = folder + old;
    if (!folder_exists(gone)) return true;
    const auto is_folder = [&](const std::string& name) { return folder_exists(gone + "/" + name); };
    const bool holds_World = std::ranges::any_of(folder_list(gone), is_folder);
    return (!holds_World && folder_remove(gone)) || file_rename(gone, dated(folder));
}

// Number 1, from which the others move on as far as the first gap. Where there is none, the oldest goes.
static std::string latest_name(const std::string& folder) {
    const auto name = [&](int i) { return folder + "." + std::to_string(i); };
    int free = 1;
    while (free < World_Folder::waiting && folder_exists(name(free))) ++free;
    if (folder_exists(name(free))) file_rename(name(free), folder + old);
    for (; free > 1; --free) file_rename(name(free - 1), name(free));
    return name(1);
}

static std::string way_out(const std::string& folder, World_Folder::Old what) {
    const bool goes = what == World_Folder::goes || World_Folder::Term__Untouched(folder) ||
                      (what == World_Folder::waits && World_Folder::Term__In_Slot(folder));
    if (goes) return folder + old;
    return what == World_Folder::waits ? latest_name(folder) : dated(folder);
}

// From the moment it is called ready a start finishes the rest.
static bool place(const std::string& folder, World_Folder::Old what) {
    if (!folder_exists(folder)) return file_rename(folder + ready, folder);
    if (!remove_old(folder)) return false;
    const std::string aside = way_out(folder, what);
    if (!file_rename(folder, aside)) return false;
    if (file_rename(folder + ready, folder)) return true;
    file_rename(aside, folder);
    return false;
}

bool World_Folder::Replace(const std::string& Folder, Old What) {
    const std::string made = Beside(Folder), whole = Folder + ready;
    if (!files_sync(made, folder_list(made)) || !file_sync(made) || !folder_remove(whole) || !file_rename(made, whole))
        return false;
    if (!place(Folder, What)) {
        if (folder_exists(Folder)) folder_remove(whole);  // else the next start puts it there
        return false;
    }
    remove_old(Folder);
    file_sync(Folder.substr(0, Folder.rfind('/')));
    return true;  // whatever became of these two
}

// A copy has its file's date, to the nanosecond. Where the disk keeps only seconds, more than one state may bear it.
bool World_Folder::Term__Same(const std::string& File, const std::string& Copy) {
    std::error_code missing;
    const auto date = fs::last_write_time(File, missing);
    if (date == std::chrono::floor<std::chrono::seconds>(date)) return file_read(File) == file_read(Copy);
    return date == fs::last_write_time(Copy, missing) && fs::file_size(File, missing) == fs::file_size(Copy, missing);
}

static bool duplicate(const std::string& from, const std::string& to) {
    std::error_code failed;
    if (!fs::copy_file(from, to, failed)) return false;
    fs::permissions(to, fs::perms::owner_write, fs::perm_options::add, failed);  // from a disc it has none
    fs::last_write_time(to, fs::last_write_time(from, failed), failed);
    return true;
}
static bool share(const std::string& file, const std::string& to) {
    std::error_code refused;
    fs::create_hard_link(file, to, refused);
    return !refused;
}

static bool is_worlds(const std::string& name) {
    return Data__Manager::Term__Filename__Common(name) || Data__Manager::Term__Filename__Tile(name);
}

bool World_Folder::Copy(const std::string& From, const std::string& To, const Picture& Shows, Old What,
                        const std::string& Like) {
    const std::string beside = Beside(To);
    const auto copy = [&](const std::string& name) {
        const std::string from = From + "/" + name, to = beside + "/" + name, like = Like + "/" + name;
        return !is_worlds(name) || (!Like.empty() && Term__Same(from, like) && share(like, to)) || duplicate(from, to);
    };
    bool done = folder_remove(beside) && folder_make(beside);
    if (done && Shows) png_write(beside + picture, Shows);  // it is whole without this, too
    done = done && std::ranges::all_of(folder_list(From), copy) && Replace(To, What);
    if (!done) folder_remove(beside);  // the disk may be full
    return done;
}

// Such as one that he has brought back with sudo, or from a disc. It waits.
void World_Folder::Own(const std::string& Folder) {
    const bool readable = !folder_list(Folder).empty(), writable = ::access(Folder.c_str(), W_OK) == 0;
    if (readable && !writable) Copy(Folder, Folder, {}, stays);
}

// By hand the player writes into the files of his world, so no copy may share them. One that he has made his world
// does.
void World_Folder::Part(const std::string& Folder) {
    std::error_code failed;
    std::vector<std::string> shared = folder_list(Folder);
    std::erase_if(shared, [&](const std::string& name) {
        return !is_worlds(name) || fs::hard_link_count(Folder + "/" + name, failed) == 1;
    });
    if (shared.empty()) return;
    const std::string beside = Beside(Folder);
    const auto bring = [&](const std::string& name) { return duplicate(Folder + "/" + name, beside + "/" + name); };
    if (folder_remove(beside) && folder_make(beside) && std::ranges::all_of(shared, bring) &&
        files_sync(beside, shared))
        for (const std::string& name : shared) file_rename(beside + "/" + name, Folder + "/" + name);
    folder_remove(beside);
}

bool World_Folder::Remove(const std::string& Folder) {
    if (!folder_exists(Folder)) return true;
    if (!remove_old(Folder) || !file_rename(Folder, Folder + old)) return false;
    remove_old(Folder);  // or the next start does
    return true;
}

// Between two renamings an earlier version called the new world "Auto_Save.ready". So may the player call one, but then
// he has built in it.
static void finish_earlier(const std::string& played) {
    const std::string made = played + ".ready";
    if (folder_exists(played) || !folder_exists(made)) return;
    if (file_exists(made + World_Folder::untouched) || World_Folder::Term__In_Slot(made)) file_rename(made, played);
}

void World_Folder::Finish(const std::string& Worlds) {
    const auto each = [&](std::string_view ending, auto&& act) {
        for (const std::string& name : folder_list(Worlds))
            if (name.ends_with(ending)) act(Worlds + "/" + name.substr(0, name.size() - ending.size()));
    };
    each(ready, [](const std::string& folder) { place(folder, stays); });
    each(old, remove_old);
    each(fresh, [](const std::string& folder) { folder_remove(Beside(folder)); });
    finish_earlier(_Path.local._creation._world.auto_Save);
}

void World_Folder::Put_Aside(const std::string& File, const std::string& Sound) {
    const std::string aside = free_name(File + ".bad");
    if (Sound.empty()) file_rename(File, aside);
    else if (const auto all = file_read(File); all && file_write(aside, *all)) Files::File_Write_Text(File, Sound);
}

void World_Folder::Touch(const std::string& Folder) {
    file_remove(Folder + untouched);
    file_remove(Folder + kept);
}
