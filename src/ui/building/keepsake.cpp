/*
 * Builds file names from the local time, finds each a free path in the game's folder, and tells
 * the player where a file went.
 */
#include "ui/building/keepsake.h"

#include "engine/clock.h"
#include "ui/kit/note.h"
#include "ui/kit/wording.h"

std::string Keepsake::Name() {
    const Local_Time now = local_time();
    const auto three = [](int a, int b, int c) {
        return std::to_string(a) + "_" + std::to_string(b) + "_" + std::to_string(c);
    };
    return "Pimo_Pimo__" + three(now.year, now.month, now.day) + "__" + three(now.hour, now.minute, now.second);
}

std::string Keepsake::Path(User_Folder Kind, std::string_view Ending) {
    const std::string folder = user_folder(Kind) + "/PIMO PIMO";
    if (!folder_make(folder)) return {};
    const std::string stem = folder + "/" + Name();
    // Names differ only by the second, so a second file within it becomes "…__2.png", a third
    // "…__3.png".
    for (int copy = 1;; ++copy) {
        const std::string path = stem + (copy > 1 ? "__" + std::to_string(copy) : "") + std::string(Ending);
        if (!file_exists(path)) return path;
    }
}

void Keepsake::Tell(const std::string& Path) {
    const std::string folder = short_path(Path.substr(0, Path.rfind('/')));
    UI__Note::_Start(wording(text_Row.photo.saved_To) + "\n" + plain(folder), 2 * UI__Note::_time.standard);
}
