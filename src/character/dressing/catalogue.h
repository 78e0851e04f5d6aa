#pragma once
#include <array>
#include <string>
#include <string_view>
#include <vector>

#include "data/expand.h"
#include "engine/ids.h"

// What a character wears and holds: an item for each type of dressing.
using Outfit = std::array<int, 13>;

struct Dressing_Types {
    int face, head, hat, body, foot, handheld;
    struct {
        int head, body, hair, eyeball, eyelid, nose, mouth;
    } _color;
    int number;
};

// Everything that can be worn or held. Here stands what all types share; each type adds its records in a header of
// its own (foot.h) and its tree of ids in another (foot_ids.h), which only those include who name an item.
namespace _Dressing {

inline constexpr Dressing_Types _type = numbered<Dressing_Types>();
inline constexpr std::array<std::string_view, _type.number> data_Keys{
    "Face",          "Head",        "Hat",         "Body",        "Foot",
    "Handheld",      "Color__Head", "Color__Body", "Color__Hair", "Color__Eyeball",
    "Color__Eyelid", "Color__Nose", "Color__Mouth"};

// An item as the wardrobe and the shop know it.
struct _Common {
    std::string data_Name;  // in outfit texts, and as the name of its unlock mark
    struct Unlock {
        bool unlocked = false;
    } unlock;
    int price = 0;  // in candies
    Expand expand;
};
inline std::array<std::vector<_Common>, _type.number> _commons;

// A tab of the wardrobe. Bodies and held items have several, the other types one.
struct Slot_Types {
    int start = 0, end = 0, number = 0;  // its first and last item, and how many it has
    std::vector<int> id;                 // those on its main page: lone items and the heads of groups
};
inline std::array<std::vector<Slot_Types>, _type.number> slot_Types;

struct Body_Slot_Type {
    int common, male, female, number;
};
struct Handheld_Slot_Type {
    int hand, nature, food, drink, daily, weapon, other, number;
};
inline constexpr auto body_Slot_Type = numbered<Body_Slot_Type>();
inline constexpr auto handheld_Slot_Type = numbered<Handheld_Slot_Type>();

namespace _id {
// In figures, so that nobody needs the trees for them; each type's loader holds them against its tree.
inline constexpr Outfit _defaults{0, 0, 2, 0, 77, 0, 0, 0, 0, 0, 0, 0, 1};
}  // namespace _id

constexpr Outfit Defaults() { return _id::_defaults; }

constexpr int Id__Face(const Outfit& worn) { return worn[_type.face]; }
constexpr int Id__Head(const Outfit& worn) { return worn[_type.head]; }
constexpr int Id__Hat(const Outfit& worn) { return worn[_type.hat]; }
constexpr int Id__Body(const Outfit& worn) { return worn[_type.body]; }
constexpr int Id__Foot(const Outfit& worn) { return worn[_type.foot]; }
constexpr int Id__Handheld(const Outfit& worn) { return worn[_type.handheld]; }
constexpr int Id__Color__Head(const Outfit& worn) { return worn[_type._color.head]; }
constexpr int Id__Color__Body(const Outfit& worn) { return worn[_type._color.body]; }
constexpr int Id__Color__Hair(const Outfit& worn) { return worn[_type._color.hair]; }
constexpr int Id__Color__Eyeball(const Outfit& worn) { return worn[_type._color.eyeball]; }
constexpr int Id__Color__Eyelid(const Outfit& worn) { return worn[_type._color.eyelid]; }
constexpr int Id__Color__Nose(const Outfit& worn) { return worn[_type._color.nose]; }
constexpr int Id__Color__Mouth(const Outfit& worn) { return worn[_type._color.mouth]; }

// Outfits as worlds and rooms have them: a key and an item for each type, "Face:…,Head:…".
std::string Id_To_String(const Outfit&);
void String_To_Id(Outfit&, std::string_view Data);   // a type that is missing there, or unknown, gets its default
int String_To_Id_(int Type, std::string_view Data);  // one type of such a text
int Find(int Type, std::string_view Data_Name);      // -1: no such item
void Index_Names(int Type);                          // for Find, whenever the type's items have been read

}  // namespace _Dressing
