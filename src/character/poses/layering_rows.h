#pragma once
#include <span>

// What is layered otherwise than in standing. Rows are applied in their order, and write only what they name.
//
// A cell names a set of ranks and then elements of it, a digit for each sprite: "middles 103254". An arm's are upper
// front, upper back, lower front, lower back, sleeve and hand; a leg's or a foot's are upper and lower. Another set may
// follow, and "sleeve", "hand" or "lower" skip ahead. After "s" what lies over the hand makes room for its three
// sprites.
struct Layering_Legs {
    const char *right_leg = "", *right_foot = "", *left_leg = "", *left_foot = "";
};
struct Layering_Row {
    const char* of;  // see paths.h
    const char *right = "", *left = "";
    Layering_Legs legs;
    const char* head = "";  // "back": head and hat lie behind the body; "middle": the hat lies under a raised arm
};

std::span<const Layering_Row> layering_moving(), layering_acts(), layering_seated();

// Cells that many poses share.
namespace layering {

inline constexpr auto pocket = "middles 3 back.backs 021 middles 54";
inline constexpr auto hand_under = "back.backs 423150 s", hand_over = "back.backs 312045 s";
inline constexpr auto in_reach = "middles 312054 s", out_of_sight = "back.backs 312054 s";
inline constexpr auto behind = "back.backs 314250 s", to_the_face = "back.backs 20314 front.backs 5";
inline constexpr auto raised = "front.backs 203145 s", slapping = "back.backs 20 front.backs 3145";
inline constexpr auto box_right = "middles 20314 front.fronts 5", box_left = "back.backs 20314 middles 5";
inline constexpr auto climbing = "back.backs 324150 s";

inline constexpr Layering_Legs closed{"lower backs 0", "back.fronts 01", "lower backs 0", "back.fronts 01"};
inline constexpr Layering_Legs both_behind{"backs 10", "back.fronts 01", "backs 10", "back.fronts 01"};
inline constexpr Layering_Legs right_behind{"backs 10", "back.fronts 01"};
inline constexpr Layering_Legs left_ahead{"backs 10", "back.fronts 01", "middles 10", "middle.fronts 01"};
inline constexpr Layering_Legs squatting{"middles 01", "middle.fronts 01", "backs 0 middles 0", "back.fronts 01"};
inline constexpr Layering_Legs knees_ahead{"middles 01", "middle.fronts 01", "middles 01", "middle.fronts 01"};

}  // namespace layering
