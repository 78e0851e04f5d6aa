/*
 * Takes a goal through its life: Choose or Change picks it, Reach marks it, Pay counts the reward,
 * and Collect notes it and picks the next. What was collected lies in text files, one for a goal
 * and one for a day; the count of rewards lies in the store. _Update has to run before
 * Init__Explore::Init, because it builds the goals anew with collected false and fills the groups
 * that are drawn from.
 */
#include "progress/goals/goals.h"

#include "core/global.h"
#include "core/manager.h"
#include "core/my_behaviour.h"
#include "core/path.h"
#include "data/database.h"
#include "data/init_content.h"
#include "engine/clock.h"
#include "engine/file.h"
#include "engine/store.h"
#include "engine/text.h"
#include "explore_names.h"

namespace {

constexpr auto& id = _Explore._id;

// A missing file counts as 0.
int Number_In(const std::string& path) { return Strings::String__To__Int(MyBehaviour::File_Read_Text(path)); }

// Where today's goals are counted: each day has a file of its own.
struct {
    // 0 matches no real day, so the first call of Today reads the file.
    int date = 0;
    std::string folder, path;
    int collected = 0;
} day;

void Day__Begin(const Local_Time& now) {
    const std::string year = std::to_string(now.year), month = std::to_string(now.month);
    day.folder = _Path.local._explore.date + "/" + year + "/" + month;
    day.path = day.folder + "/Explore__" + year + "_" + month + "_" + std::to_string(now.day) + ".txt";
    // Collect can count past ten. Read again, such a file gives 10, which still ends the day.
    day.collected = std::clamp(Number_In(day.path), 0, Goals::per_Day);
}

std::string Path(int Id) {
    const auto& at = _Path.local._explore;
    const std::string start = in(id.startup, Id)    ? at.startup + "/Startup__"
                              : in(id.tile, Id)     ? at.tile + "/Tile__"
                              : in(id.handheld, Id) ? at.handheld + "/Handheld__"
                                                    : at.dressing + "/Dressing__";
    const std::string_view path = explore_names[Id];
    // The prefix already names the section, so a name a.b.c is cut to b.c. Files go by name: new
    // numbers keep the progress, a changed name loses it.
    return start + std::string(path.substr(path.find('.') + 1)) + ".txt";
}

// The goal whose reward waits is kept by its name, with the count of rewards before it: once it is paid, that is stale.
std::string Kept__Path() { return _Path.local.creation + "/Explore/Reached.txt"; }
constexpr const char* rewards = "Goal_Rewards";
int Rewards() { return store_int(rewards).value_or(0); }

// With 4 rewards paid, Reach writes the name and 4. Pay makes the count 5, the file no longer
// matches, and the answer is -1, as it is for an unknown name.
int Kept() {
    const std::string text = MyBehaviour::File_Read_Text(Kept__Path());
    const auto words = split(text, " ");
    const auto found = std::ranges::find(explore_names, words[0]);
    const bool waits = found != std::end(explore_names) && words.size() == 2 && words[1] == std::to_string(Rewards());
    return waits ? static_cast<int>(found - explore_names) : -1;
}

// If only 0 to 3 are collected, it steps from 9 down to 4. A gap is not gone back to: with 3
// collected and 2 not, it is still 4.
int Next__First_Ten() {
    int next = last_of(id.startup);
    while (next > 0 && !Goals::all[next - 1].collected) --next;
    return next;
}

// Each group is drawn whatever its size, then its first goal not yet collected is taken. Only a
// finished group repeats one. The groups must be filled by now.
int Next__Drawn() {
    const auto any = [](const auto& list) { return list[MyBehaviour::Random__Range(static_cast<int>(list.size()))]; };
    const std::vector<int> group = any(Goals::groups);
    const auto fresh = std::ranges::find_if(group, [](int one) { return !Goals::all[one].collected; });
    return fresh != group.end() ? *fresh : any(group);
}

}  // namespace

// A row: goal, "#" if a group begins with it, the two rewards, and kind, id and type of each picture.
bool Init__Db__Explore::_Update() {
    Table table = _Database::Read("Explore/Database__Explore", 1);
    Goals::groups.clear();
    for (int row = 0; row < table.rows(); ++row) {
        const auto number = [&](int column) { return Strings::String__To__Int(table.cell(row, column)); };
        // The fresh Goal has no pictures, so reading twice does not double them. at() throws for
        // an id outside 0 to 237.
        Goals::Goal& goal = Goals::all.at(number(0)) = {.reward = {number(2), number(3)}};
        for (int at = 4; !table.cell(row, at).empty(); at += 3)
            goal.pictures.push_back({static_cast<Goals::Picture::Kind>(number(at)), number(at + 1), number(at + 2)});
        // The group is opened just before its first goal goes in, so none stays empty. Rows above
        // the first mark join no group and are not drawn.
        if (_Database::Term_True(table.cell(row, 1))) Goals::groups.emplace_back();
        if (!Goals::groups.empty()) Goals::groups.back().push_back(number(0));
    }
    return true;
}

void Init__Explore::Init() {
    for (int one = 0; one < _Explore.number; ++one) Goals::all[one].collected = Number_In(Path(one)) == 1;
    // Makes Today read the day's file again.
    day = {};
    if (const int kept = Kept(); kept >= 0) Goals::current = {.id = kept, .reached = true};
    else Goals::Choose();
}

// Midnight may pass while the game runs, or while the computer sleeps.
int Goals::Today() {
    const Local_Time now = local_time();
    // Month 3, day 7 gives year * 10000 + 307, so no two days share a number.
    const int date = (now.year * 100 + now.month) * 100 + now.day;
    if (std::exchange(day.date, date) != date) Day__Begin(now);
    return day.collected;
}

std::string Goals::Text(int Id) {
    Table table = _Database::Read("Explore/Database__Explore__Language", 1, _Database::txt);
    // The row is the id itself, so this table must stay in the order of the ids; the languages
    // begin at column 1.
    return Strings::String_Replace_Newline(std::string(table.cell(Id, 1 + Global.setting.language)));
}

// To be asked before Collect, which sets collected and moves on to another goal.
int Goals::Reward() {
    const Goal& goal = all[current.id];
    return goal.collected ? goal.reward.again : goal.reward.first;
}

bool Goals::Term__Open() {
    return current.id >= 0 && !current.reached && Global.setting.explore.is_Explore && !mag->Term__Tutorial();
}

void Goals::Choose() { current = {.id = Term__First_Ten() ? Next__First_Ten() : Next__Drawn()}; }

// Draws from the groups even while the first ten last, and again until the goal differs. The
// groups must therefore be able to yield another one.
void Goals::Change() {
    const int old = current.id;
    do current = {.id = Next__Drawn()};
    while (current.id == old);
}

// The goal counts as reached even if the write fails; only a restart would then forget it.
bool Goals::Reach() {
    current.reached = true;
    return MyBehaviour::File_Write_Text(Kept__Path(),
                                        std::string(explore_names[current.id]) + " " + std::to_string(Rewards()));
}

bool Goals::Pay() { return store_set(rewards, Rewards() + 1); }

void Goals::Collect() {
    if (!std::exchange(all[current.id].collected, true)) MyBehaviour::File_Write_Text(Path(current.id), "1");
    // Today goes first: after midnight it switches folder and path, so the goal counts for the new
    // day.
    day.collected = Today() + 1;
    folder_make(day.folder);
    MyBehaviour::File_Write_Text(day.path, std::to_string(day.collected));
    Choose();
}
