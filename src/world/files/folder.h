#pragma once
#include <string>

#include "engine/file.h"

// A world's folder is replaced as a whole: the new one grows beside it, and takes its place once all of it is on the
// disk.
struct World_Folder {
    static std::string Beside(const std::string& Folder);
    // A text of it, quickly: only Replace, or a sync, makes it safe.
    static bool Write(const std::string& File, const std::string& Text) {
        return file_write(File, "\xEF\xBB\xBF" + Text, false);
    }
    static bool Replace(const std::string& Folder, bool Keep);  // Keep: the old one stays, with the date in its name
    static bool Remove(const std::string& Folder);              // as a whole, too
    static void Finish(const std::string& Worlds);              // at a start: what was under way in this folder
    static void Put_Aside(const std::string& File);             // a file that cannot be read

    // A world in which nothing is the player's yet is not worth keeping, whatever Replace is told.
    static void Mark_Untouched(const std::string& Folder);
    static void Touch(const std::string& Folder);
};
