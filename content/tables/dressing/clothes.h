#pragma once
#include <array>
#include <span>
#include <string_view>

// The words in which a design of clothes is written.
namespace clothes {

// A colour: one of those in the item's name, a fixed one, or bare skin.
struct Dye {
    enum { nothing, skin, named, fixed } source = nothing;
    int index = 0;
    std::string_view family, level;
    float darker = 0;
};
constexpr Dye named(int index) { return {.source = Dye::named, .index = index}; }
constexpr Dye fixed(std::string_view family, std::string_view level) { return {Dye::fixed, 0, family, level}; }
constexpr Dye dark(Dye dye, float levels = 1) {
    dye.darker += levels;
    return dye;
}
constexpr Dye pale(Dye dye, float levels = 1.5f) { return dark(dye, -levels); }

// clang-format off
inline constexpr Dye a = named(0), b = named(1), c = named(2), d = named(3), e = named(4), skin{Dye::skin};
inline constexpr Dye snow = fixed("White", "_"), steel = fixed("Grey", "30"), ash = fixed("Grey", "60"),
    coal = fixed("Grey", "80"), ink = fixed("Grey", "90"), gold = fixed("Orange_B", "2"), lemon = fixed("Yellow", "2"),
    scarlet = fixed("Red", "2_5"), leather = fixed("Brown_B", "4"), straw = fixed("Brown_B", "0"),
    navy = fixed("Blue_B", "4"), leaf = fixed("Green_B", "2_5"), lime = fixed("Green_Light", "1"),
    pumpkin = fixed("Orange_A", "2_25"), sky = fixed("Blue_A", "1");
// clang-format on

struct Layer {
    std::string_view kind;
    Dye dye;
};

struct Arms {
    Dye upper = skin, lower = skin;
    Dye cap, cuff;  // a short sleeve over the upper arm, a band at the wrist
    std::string_view hand = "Standard";
    Dye over_hand;
};
constexpr Arms tee(Dye cloth) { return {.cap = cloth}; }
constexpr Arms rolled(Dye cloth) { return {.upper = cloth}; }
constexpr Arms sleeves(Dye cloth, Dye cuff = {}) { return {.upper = cloth, .lower = cloth, .cuff = cuff}; }
constexpr Arms layered(Dye cap, Dye cloth, Dye cuff = {}) { return {cloth, cloth, cap, cuff}; }
constexpr Arms covered(Dye cloth, Dye end) {
    return {.upper = cloth, .lower = cloth, .hand = "Cover", .over_hand = end};
}
constexpr Arms wide(Dye cloth) { return {.upper = cloth, .lower = cloth, .hand = "Kimono", .over_hand = cloth}; }

struct Legs {
    std::string_view kind = "Lower";
    Dye upper = skin, lower = skin;
    Dye seat;  // goes under the design's own lower layers
};
constexpr Legs trousers(Dye cloth) { return {"Full", cloth, cloth, cloth}; }
constexpr Legs breeches(Dye cloth, Dye shins) { return {"Full", cloth, shins, cloth}; }
constexpr Legs flares(Dye cloth) { return {"Bell", cloth, cloth, cloth}; }
constexpr Legs shorts(Dye cloth, Dye shins = skin) { return {"Lower", cloth, shins, cloth}; }
constexpr Legs tights(Dye cloth) { return {.upper = cloth, .lower = cloth}; }
constexpr Legs socks(Dye cloth) { return {.lower = cloth}; }

struct Design {
    std::string_view of;          // the items under this path; * is any step
    std::array<Layer, 5> top;     // from the skin outwards
    std::array<Layer, 2> bottom;  // likewise
    Layer back;
    Dye neck = skin;  // seen in a neckline
    Arms arms;
    Dye gloves = skin;
    Legs legs;
    std::string_view idle = "Standard";
    int price = 0;
    int shelf = 0;  // shares a slot of the wardrobe with all under so many steps of its path
};

// One for each tab of the wardrobe. The first design that fits an item is its own.
extern const std::span<const Design> common, male, female;

}  // namespace clothes
