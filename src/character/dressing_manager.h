#pragma once
#include <array>
#include <string>
#include <string_view>

#include "engine/object.h"

// What a character wears and holds: an item for each type of dressing.
using Outfit = std::array<int, 13>;

struct Dressing__Manager {
    Obj obj;
    static bool Term__Light__Middle(const Outfit&);        // its hat shines,
    static bool Term__Light__Small(const Outfit&);         // or what it holds
};

// Outfits as worlds and rooms have them: a key and an item for each type, "Hat:…,Body:…".
struct _Dressing {
    static Outfit Defaults();
    static std::string Id_To_String(const Outfit&);
    static void String_To_Id(Outfit&, std::string_view);   // a type that is missing there gets its default
};
