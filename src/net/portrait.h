#pragma once
#include "character/dressing/catalogue.h"

struct Portrait_Types {
    int face, head, hat;
    struct {
        int head, hair, eyeball, eyelid, nose, mouth, background;
    } _color;
    int number;
};

// clang-format off
struct Background_Ids {
    struct Shades { int _5, _4, _3, _2, _1; };
    struct Two { Shades a, b; };
    struct { int _85, _70, _50, _30; } grey;
    int white;
    Shades red;
    Two orange;
    Shades yellow;
    Two green;
    Shades greenblue;
    Two blue, purple, pink, brown;
};
// clang-format on

// A head from the wardrobe in front of a colour, by which others know a player's account.
namespace _Portrait {

inline constexpr Portrait_Types _type = numbered<Portrait_Types>();
inline constexpr Background_Ids background = numbered<Background_Ids>();
static_assert(count_of<Background_Ids> == 80 && background.blue.a._2 == 43);

using Ids = std::array<int, _type.number>;
inline Ids id{};  // the player's own

struct Background {
    std::string data_Name;
    Color color;
    Expand expand;
};
inline std::array<Background, count_of<Background_Ids>> _color_Backgrounds;
inline struct Slot_Types {
    std::vector<int> id;  // the backgrounds on the main page: lone ones and the heads of groups
} slot_Type;

int Type__To__Dressing(int Type);  // of all but the background

// As settings, accounts and rooms have it: "Face:…,Head:…". What is missing or unknown there gets its default.
Ids String_To_Id(std::string_view Data);
std::string Id_To_String(const Ids&);

}  // namespace _Portrait
