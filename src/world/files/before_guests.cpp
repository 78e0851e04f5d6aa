#include <filesystem>
#include <ranges>

#include "character/actor.h"
#include "core/base_files.h"
#include "core/manager.h"
#include "core/path.h"
#include "engine/picture.h"
#include "net/account/times.h"
#include "net/multiplayer.h"
#include "world/files/area.h"
#include "world/files/copy.h"
#include "world/files/folder.h"
#include "world/files/load.h"
#include "world/files/manager.h"
#include "world/files/write.h"
#include "world/grid/manager.h"

namespace {

using Kept = Data__Copy::Kept;
constexpr std::string_view head = "Before_Guests.";   // the date follows, by the player's clock
constexpr int most = 10, interval = 600, much = 100;  // seconds; blocks

std::int64_t last_Look = 0;  // for changes

std::string path(std::string_view date) { return (_Path.local._creation.world + "/").append(head).append(date); }
std::string free_date() {
    std::int64_t time = clock_seconds();
    while (folder_exists(path(Files::Date_Time(local_time(time))))) ++time;
    return Files::Date_Time(local_time(time));
}

// An earlier version gave them numbers, the latest none.
void date_numbered() {
    for (int i = 0; i <= 10; ++i) {
        const std::string numbered = i > 0 ? path(std::to_string(i)) : _Path.local._creation.world + "/Before_Guests";
        std::error_code missing;
        const auto time = std::filesystem::last_write_time(numbered, missing);
        if (missing) continue;
        const auto since_1970 = std::chrono::file_clock::to_sys(time).time_since_epoch();
        const auto seconds = std::chrono::duration_cast<std::chrono::seconds>(since_1970).count();
        file_rename(numbered, path(Files::Date_Time(local_time(seconds))));
    }
}

// The youngest first. One may be dated ahead, by a clock that was wrong.
std::vector<Kept> waiting(std::string_view now) {
    std::vector<Kept> all;
    for (const std::string& name : folder_list(_Path.local._creation.world)) {
        const std::string date = name.starts_with(head) ? Time__Clean(name.substr(head.size())) : "";
        if (date.empty()) continue;
        all.push_back({date, std::abs(Time__Seconds(now) - Time__Seconds(date)),
                       file_exists(path(date) + World_Folder::precious)});
    }
    std::ranges::sort(all, {}, &Kept::age);
    return all;
}

// Blocks of one copy that are not in the next, or are others there. What the host has built since doesn't make up for
// them, and whoever starts the game anew meanwhile doesn't hide them.
int gone(const std::string& before, const std::string& after) {
    constexpr auto& size = Tile__Manager::_World_Size::max;
    std::ptrdiff_t blocks = 0;
    for (const std::string& name : folder_list(before)) {
        std::error_code missing;
        const bool shared = std::filesystem::equivalent(before + "/" + name, after + "/" + name, missing);
        if (shared || !Data__Manager::Term__Filename__Area(name)) continue;
        const std::string old = Files::File_Read_Text(before + "/" + name);
        const std::string now = Files::File_Read_Text(after + "/" + name);
        if (old == now) continue;
        Cells cells(size.width, size.height);
        const auto mark = [&](const std::string& text, bool there) {
            for (const Area& area : read_areas(text, size.width, size.height).value_or(std::vector<Area>{}))
                for (int i = 0; i < area.w * area.h; ++i) cells.set(area.x + i % area.w, area.y + i / area.w, there);
        };
        mark(old, true);
        mark(now, false);
        blocks += std::ranges::count(cells.all, true);
    }
    return static_cast<int>(blocks);
}

// The player may have copied others over them by hand.
bool same_blocks(const std::string& world, const std::string& copy) {
    return std::ranges::all_of(folder_list(world), [&](const std::string& name) {
        return !Data__Manager::Term__Filename__Tile(name) || Data__Load::Term__Things(name) ||
               World_Folder::Term__Same(world + "/" + name, copy + "/" + name);
    });
}

// Beside the game: it touches nothing but files. What has not changed since the last copy stands in both.
void keep(const std::string& world, const std::string& now, const Picture& picture) {
    const std::string latest = Time__Clean(file_read(world + World_Folder::kept).value_or(""));
    if (folder_exists(path(latest)) && same_blocks(world, path(latest))) return;

    const std::vector<Kept> before = waiting(now);
    const std::string last = before.empty() ? "" : path(before[0].date);
    if (!World_Folder::Copy(world, path(now), picture, World_Folder::goes, last)) return;
    file_write(world + World_Folder::kept, now, false);

    date_numbered();
    std::vector<Kept> all = waiting(now);
    if (all.size() > 1 && gone(path(all[1].date), path(all[0].date)) > much)
        all[1].precious = file_write(path(all[1].date) + World_Folder::precious, "", false);
    while (all.size() > most) {
        const auto goes = all.begin() + Data__Copy::Least_Missed(all);
        World_Folder::Remove(path(goes->date));
        all.erase(goes);
    }
}

}  // namespace

// The one whose neighbours lie closest together for their age: there are to be many from tonight, and few from last
// month. Who lays the world waste and comes back at once, however often, mostly pushes out his own. By age alone it
// would be a matter of luck whether what stood before that is among the ten.
std::size_t Data__Copy::Least_Missed(const std::vector<Kept>& All) {
    const auto distance = [&](std::size_t i) {
        const double older = All[i + 1].age + interval, younger = All[i - 1].age + interval;
        return older / younger * (All[i].precious ? 6 : 1);
    };
    return std::ranges::min(std::views::iota(std::size_t{1}, All.size() - 1), {}, distance);
}

void Data__Copy::Keep() {
    last_Look = clock_seconds();
    if (!Data__Manager::Term__Own()) return;
    const std::string world = Data__Manager::Directory__New(Data__Manager::_key.id.auto_Save);
    // The game goes on, so it must be quick.
    const Picture picture = Data__Snapshot::Texture2D_Get(Data__Snapshot::width / 2);
    Data__Write::Read([=, now = free_date()] { keep(world, now, picture); });
}

void Data__Copy::Keep__Update() {
    const bool company = mag->multi->Term__Status__Server() && !guests().empty();
    if (company && std::abs(clock_seconds() - last_Look) >= interval) Keep();
}
