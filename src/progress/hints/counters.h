#pragma once
#include <string>

#include "progress/guide_ids.h"

// How often each hint is still to be followed. A count is read from its file when it is first needed; only what
// differs from the table has a file.
struct Hint_Counters {
    enum Type { tile, objects, handheld };
    struct Counter {
        Type type = tile;
        std::string data_Name;
        bool checked_ = false;  // its file has been looked for
        struct {
            int currect = 0, init = 0;
        } value;
    };
    static constexpr std::string_view words[] = {"Tile", "Object", "Handheld"};  // by type
    static std::array<Counter, _Guide.number> guides;

    static void Init();  // at every start: all counts are read anew
    static std::string Path(int Id);
    static int Remaining(int Id);
    static bool Learnt(int Id) { return Remaining(Id) <= 0; }
    static void Set(int Id, int Count);
};
