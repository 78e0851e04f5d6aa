#pragma once
#include <string>

#include "engine/file.h"

// A world's folder is replaced as a whole. "Auto_Save.~new" grows beside it, and is called "Auto_Save.~ready" once all
// of it is on the disk. Then the old one makes way, and this one takes its name. After a power cut the next start
// throws the first away, but sees the second through. The player moves folders there himself, and whatever he calls
// them is left alone.
struct World_Folder {
    // What becomes of the one that is replaced. One in which nothing is the player's goes in any case.
    enum Old {
        goes,
        waits,  // among the last few, "Auto_Save.1" being the latest; unless a slot holds what is built in it
        stays   // for good, with the date in its name
    };
    static constexpr int waiting = 10;

    static std::string Beside(const std::string& Folder);
    // A text of it, quickly: only Replace, or a sync, makes it safe.
    static bool Write(const std::string& File, const std::string& Text) {
        return file_write(File, "\xEF\xBB\xBF" + Text, false);
    }
    static bool Replace(const std::string& Folder, Old);
    // The world's files, and no others, take their place in To, with a picture of it, if there is one. It touches
    // nothing but files, so it may run beside the game. Those that Like has, too, are shared with it: they take hardly
    // any room, where the disk allows it.
    static bool Copy(const std::string& From, const std::string& To, const Picture& Shows, Old,
                     const std::string& Like = {});
    static bool Term__Same(const std::string& File, const std::string& Copy);
    static void Own(const std::string& Folder);     // where he may not write, a copy of his own takes its place
    static void Part(const std::string& Folder);    // it shares no file with any other
    static bool Remove(const std::string& Folder);  // as a whole, too
    static void Finish(const std::string& Worlds);  // at a start: what was under way in this folder

    // A file of which only this can be read. All of it stays beside that.
    static void Put_Aside(const std::string& File, const std::string& Sound = {});

    // ---- built.cpp
    static bool Term__In_Slot(const std::string& Folder);  // one beside it holds all that is built in this one

    // A new world, and a room's copy that is safe in a slot, is marked until the player has changed something.
    static bool Mark_Untouched(const std::string& Folder);
    static void Touch(const std::string& Folder);
    static bool Term__Untouched(const std::string& Folder);

    // What the game notes beside a world's files.
    static constexpr const char* picture = "/Screenshot.png";
    static constexpr const char* untouched = "/Untouched";
    static constexpr const char* kept = "/Kept";  // the date of the copy that waits, until something has changed
    static constexpr const char* precious = "/Precious";  // in such a copy: soon afterwards much was taken down
    // Where the player left the game on an animal that swims. His own place stays ashore.
    static constexpr const char* riding = "/Riding";
};
