/*
 * Keeps in memory how often each hint must still be followed, with one small text file behind each
 * count. Remaining loads a count on first use, Set writes both memory and disk, and clearing
 * checked_ makes the next Remaining look at the file again.
 */
#include "progress/hints/counters.h"

#include "core/base_files.h"
#include "core/path.h"
#include "progress/player_guide.h"

using Self = Hint_Counters;

std::array<Self::Counter, _Guide.number> Self::guides;

static int Stored(int Id) {
    const std::string path = Self::Path(Id);
    // No file means the table's init. A file that does not parse gives 0, which Learnt takes as
    // learnt.
    if (!Files::File_Exist(path)) return Self::guides[Id].value.init;
    int count = 0;
    return parse(Files::File_Read_Text(path), count) ? count : 0;
}

void Self::Init() {
    for (Counter& counter : guides) counter.checked_ = false;
}

std::string Self::Path(int Id) {
    const auto& in = _Path.local._guide;
    const Counter& counter = guides[Id];
    const std::string& folder = counter.type == tile ? in.tile : counter.type == objects ? in.objects : in.handheld;
    return folder + "/" + std::string(words[counter.type]) + "__" + counter.data_Name + ".txt";
}

int Self::Remaining(int Id) {
    Counter& counter = guides[Id];
    if (!std::exchange(counter.checked_, true)) counter.value.currect = Stored(Id);
    return counter.value.currect;
}

// No frame waits for the disk: at worst a hint is shown once more.
void Self::Set(int Id, int Count) {
    constexpr bool safe_At_Once = false;
    guides[Id].checked_ = true;
    guides[Id].value.currect = Count;
    file_write(Path(Id), "\xEF\xBB\xBF" + std::to_string(Count), safe_At_Once);
}

bool Player__Guide::Counter__Reset(int Guide) {
    // If the file cannot be removed, the count in memory stays in force.
    if (!file_remove(Self::Path(Guide))) return false;
    Self::guides[Guide].checked_ = false;
    return true;
}
