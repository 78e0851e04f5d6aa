#pragma once
#include <string_view>

#include "engine/table.h"
#include "engine/vec.h"

// Reads the game's tables, and what their cells say. "#" is yes, "_" is nothing; a cell of nothing leaves a value as it
// is.
struct _Database {
    static constexpr char csv = ',', txt = '\t';                                // data, texts
    static Table Read(std::string_view Path, int Head_Line, char Split = csv);  // "Common/Database__Objects"

    static bool Term_True(std::string_view Get) { return Get == "#"; }
    static bool Term_Enable(std::string_view Get) { return Get != "_"; }
    static void Price_Set(int& Price, std::string_view Get);  // in candies
};
