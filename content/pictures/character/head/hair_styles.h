/*
 * Describes each hair style as one row of a table built at compile time. hair_picture finds a row
 * by its name, and Hairdo turns the other names into drawings from the sheets in hair.h, then uses
 * grain, ears and extras to paint them. These names are plain text that nothing here checks: a
 * misspelt crown, fall or extra gives an empty grid and is simply not drawn. The beginning of the
 * fall's name is more than a label, as it also picks the skull and decides whether the hair is cut
 * at the hem.
 */
#pragma once
#include <string_view>

// A style is its mass (a crown and a fall), less the window that shows the face, plus extras.
namespace hair {

// Hairdo::grain() draws sleek in its default branch, so a value added here without a case of its
// own would look sleek too.
enum Grain { sleek, tousled, curly, wavy, combed };  // how its strands are drawn
// Hairdo::open() multiplies by this value to move the hair 5 columns back, so hidden has to stay 0
// and bare 1.
enum Ears { hidden, bare };
// The push ends in the first row under the brim; an extra that starts lower stays where it is.
enum Hold { pinned, hanging };  // a hat hides what is pinned up, and pushes down what hangs

// Left at its defaults it means no extra, since attach() returns on an empty grid name. Rows write
// one out in full where the helpers below do not fit, as Quiff does with bearing 20, radius 9 and
// top 10.
struct Extra {
    // attach() may also look for this name with _End added, so a second drawing can be supplied
    // without a change to the table.
    std::string_view grid;
    // 0 is straight ahead and 180 straight back. A radius of 0 is a special case: the extra is
    // neither flipped nor turned aside, and it goes into the front layer whatever the view.
    float bearing = 0, radius = 0;  // as skull::turned takes them
    // The canvas row in which the drawing starts. Rows count downwards, so a smaller number is
    // higher.
    int top = 0;
    // Quiff leaves this out and so disappears under a hat.
    Hold hold = pinned;
    // The second one is drawn with the sign of the bearing changed, so 95 is joined by -95. A
    // single extra on that side takes a negative bearing, as Mother's Shoulder does with -95.
    bool pair = false;  // and again on the other side
};
// Hold keeps its default, so a hat hides whatever is made with this.
constexpr Extra on_top(std::string_view grid, int top) { return {grid, 0, 0, top}; }
// Hanging is the default here, unlike in Extra, so a knot that a hat should hide has to ask for
// pinned. In the standard view attach() turns 180 to 210.
constexpr Extra behind(std::string_view grid, float radius, int top, Hold hold = hanging) {
    return {grid, 180, radius, top, hold};
}
// At 108 the pair sits 18 behind the sides of the head. Pairs placed elsewhere are written out,
// such as Lock at 80, which is a little ahead of them.
constexpr Extra both(std::string_view grid, float radius, int top, Hold hold = hanging) {
    return {grid, 108, radius, top, hold, true};
}

// Rows are filled by position, so moving a member here would change the meaning of the whole
// table.
struct Style {
    std::string_view name, crown, fall, window;
    // Rows that end after the window, such as Grudge, are sleek, with hidden ears and no extras. A
    // row with an extra has to spell out grain and ears first, even where they are the defaults,
    // as Swallow does.
    Grain grain = sleek;
    Ears ears = hidden;
    // second is attached after extra and lies on top where both fall into the same layer.
    // Fantasy_Princess uses the two for its Loops and its Knot.
    Extra extra = {}, second = {};

    // Only the fall decides. Small_Besom has the crown Besom, yet its fall Small_Nape picks the
    // small skull and, in open(), the inset of 2.
    constexpr bool small() const { return fall.starts_with("Small_"); }  // for the small skull
    // hair_picture cuts only these styles at the hem: Long_Wave is cut, Waves is not. The
    // underscore at the end is needed because long is a keyword.
    constexpr bool long_() const { return fall.starts_with("Long_"); }   // hangs down the back
};

// In the order of the heads' ids.
// clang-format off
inline constexpr Style styles[] = {
    {"Messy_Back",      "Swept",     "Scruff", "Strand",   combed,  bare},
    {"Sapphire",        "Gem",       "Pixie",  "Centre",   sleek,   hidden},
    {"Bonfire",         "Flame",     "Tight",  "Widow",    combed,  bare},
    {"Lambswool",       "Curly",     "Curls",  "Scallop",  curly,   bare},
    {"Quiff",           "Close",     "Trim",   "Burns",    combed,  bare,   {"Quiff", 20, 9, 10}},
    {"Feathers",        "Feather",   "Shag",   "Wispy",    tousled, hidden},
    {"Topknot",         "Close",     "Tight",  "Widow",    combed,  bare,   behind("Knot", 4, 8, pinned)},
    {"Happy_Forever",   "Round",     "Flick",  "Curtain",  sleek,   hidden, on_top("Sprout", 6)},
    {"Frontier",        "Shaggy",    "Mullet", "Ragged",   tousled, bare},
    {"One_Dimensional", "Square",    "Box",    "Micro",    sleek,   hidden},
    {"Messy_Front",     "Tousled",   "Trim",   "Jagged",   tousled, bare},
    {"Prince",          "Parted",    "Page",   "Heart",    wavy,    hidden},
    {"Blend_Loose",     "Shaggy",    "Fade",   "Loose",    wavy,    bare},
    {"Undercut_Back",   "Slick",     "Fade",   "High",     combed,  bare,   behind("Tuft", 13, 13)},
    {"Undercut_Up",     "Brush",     "Fade",   "High",     combed,  bare},
    {"Hightop",         "Hightop",   "Fade",   "Boxed",    curly,   bare},
    {"Ramp",            "Wedge",     "Fade",   "Micro",    curly,   bare},
    {"Pompadour_Low",   "Close",     "Nape",   "Boxed",    combed,  bare,   {"Roll", 0, 10, 11}},
    {"Pompadour_High",  "Close",     "Tight",  "Burns",    combed,  bare,   {"Ram", 0, 9, 6}},
    {"Hedgehog",        "Spiky",     "Scruff", "Spikes",   tousled, bare},
    {"Morning_Anchor",  "Side",      "Nape",   "Comma",    sleek,   bare},
    {"Monk",            "Buzz",      "Fade",   "Micro",    sleek,   bare},
    {"Mushroom",        "Dome",      "Bowl",   "Straight", sleek,   hidden},
    {"Beryl",           "Gem",       "Trim",   "Slope",    sleek,   bare},
    {"Afro",            "Afro",      "Cloud",  "Arch",     curly,   hidden},
    {"Wounded",         "Tousled",   "Pixie",  "Patch",    tousled, hidden},
    {"Oval_Bald",       "Horseshoe", "Ring",   "Bald",     sleek,   bare},
    {"Mohawk_Fan",      "Buzz",      "Fade",   "Bald",     sleek,   bare,   on_top("Fan", 5)},
    {"Sakayaki",        "Shaved",    "Tight",  "Bald",     combed,  bare,   on_top("Queue", 10)},
    {"Pimo",            "Round",     "Nape",   "Teeth",    sleek,   bare,   on_top("Curl", 6)},
    {"Evening_Anchor",  "Wave",      "Nape",   "Part",     combed,  bare},

    {"Jagged_Neat",     "Round",   "Bob",    "Jagged"},
    {"Jagged_Sawtooth", "Round",   "Saw",    "Teeth"},
    {"Jagged_Skew",     "Round",   "Skew",   "Jagged"},
    {"Best_Friend",     "Round",   "Flip",   "Pinned"},
    {"Backstage",       "Shaggy",  "Points", "Shards",   tousled},
    {"Fighter_Fringe",  "Feather", "Layers", "Centre",   tousled},
    {"Big_Sister",      "Side",    "Waves",  "Swoop",    wavy},
    {"Bookworm",        "Full",    "Shag",   "Heavy",    tousled, hidden, on_top("Cowlick", 6)},
    {"Lily_Queen",      "Parted",  "Bell",   "Curtain",  sleek,   hidden, {"Lock", 80, 11, 24, hanging, true}},
    {"Heartlock",       "Round",   "Lob",    "Sweep",    sleek,   hidden, behind("Tuft", 13, 31)},
    {"Viper",           "Close",   "Points", "Centre",   sleek},
    {"Action_Girl",     "Swept",   "Flip",   "Cross",    tousled},
    {"Occult_Club",     "Dome",    "Bell",   "Peek",     sleek},
    {"Moonflower",      "Full",    "Bob",    "Straight", sleek,   hidden, {"Lock", 80, 10, 25, hanging, true}},
    {"Secretary",       "Side",    "Blunt",  "Slope",    sleek},
    {"Dandelion",       "Curly",   "Waves",  "Scallop",  curly},

    {"Swallow",         "Round",   "Page",   "Wispy",    sleek,   hidden, both("Wing", 15, 15, pinned)},
    {"Attendant",       "Parted",  "Blunt",  "Hime",     sleek,   hidden, on_top("Antennae", 7)},
    {"Mother",          "Parted",  "Page",   "Drapes",   sleek,   hidden, {"Shoulder", -95, 11, 26, hanging}},
    {"Robot_Beryl",     "Gem",     "Plates", "Notched",  sleek,   hidden, {"Dial", 95, 13, 21, hanging, true}},
    {"Hemp_Police",     "Round",   "Bob",    "Part",     sleek,   hidden, behind("Bun", 16, 22)},
    {"Loose_Skew",      "Full",    "Slant",  "Ragged",   wavy},
    {"Eighteen",        "Side",    "Lob",    "Peek",     sleek},
    {"Ranger",          "Parted",  "Points", "Heart",    sleek},

    {"Jagged_Short",     "Round",   "Pixie", "Jagged"},
    {"Childhood_Friend", "Round",   "Page",  "Pinned",  sleek,   hidden, {"Tuft", -100, 14, 13, hanging}},
    {"Tomboy_Classic",   "Shaggy",  "Pixie", "Swoop",   tousled, bare},
    {"Tomboy_Deluxe",    "Feather", "Flick", "Cross",   tousled, hidden, on_top("Cowlick", 6)},
    {"Ocarina",          "Puff",    "Flick", "Sweep",   wavy},
    {"Kitten",           "Ears",    "Page",  "Teeth"},

    {"Willow",        "Parted",  "Long_Point",  "Drapes"},
    {"Gyaru_Fringe",  "Puff",    "Long_Wave",   "Swoop",    wavy},
    {"Hemp_Standard", "Round",   "Long_Round",  "Notched"},
    {"Party_Curls",   "Wave",    "Long_Curls",  "Part",     curly},
    {"Tsun_Tsun",     "Round",   "Long_Saw",    "Cross",    sleek,   hidden, both("Tuft", 15, 12, pinned)},
    {"Princess",      "Puff",    "Long_Round",  "Curtain",  wavy,    hidden, {"Drill", 92, 13, 22, hanging, true}},
    {"Yanki_Mullet",  "Tousled", "Long_Mullet", "Strand",   tousled, bare},
    {"Queen_Bee",     "Side",    "Long_Flare",  "Sweep"},
    {"Grudge",        "Close",   "Long_Veil",   "Veil"},
    {"Hime_Cut",      "Round",   "Long_Blunt",  "Hime"},
    {"Delinquent",    "Shaggy",  "Long_Wild",   "Patch",    tousled},
    {"Wildflower",    "Full",    "Long_Wave",   "Arch",     wavy,    hidden, behind("Bow", 4, 6, pinned)},

    {"Dumplings",        "Close",  "Tight", "Wispy",    sleek,  bare, both("Bun", 10, 8, pinned)},
    {"Side_Tail",        "Side",   "Nape",  "Swoop",    sleek,  bare, {"Pony", -112, 16, 12, hanging}},
    {"Jagged_Ponytail",  "Round",  "Nape",  "Jagged",   sleek,  bare, behind("Pony", 16, 9)},
    {"Fun_Teacher",      "Shaggy", "Tight", "Feelers",  combed, bare, behind("Big_Bun", 7, 5, pinned)},
    {"Fantasy_Princess", "Parted", "Nape",  "Curtain",  sleek,  bare, both("Loop", 14, 20), on_top("Knot", 7)},
    {"Pigtail_Double",   "Round",  "Nape",  "Notched",  sleek,  bare, both("Puff", 16, 19)},
    {"Twintails_Deluxe", "Round",  "Nape",  "Centre",   sleek,  bare, both("Twin", 15, 11)},
    {"Meganekko",        "Round",  "Page",  "Straight", sleek,  hidden, {"Braid", 95, 12, 26, hanging, true}},
    {"Grandma",          "Parted", "Tight", "Drapes",   wavy,   bare, behind("Bun", 5, 6, pinned)},

    {"Small_Monk",     "Small_Buzz", "Small_Fade", "Small_Low",    sleek,  bare},
    {"Small_Besom",    "Besom",      "Small_Nape", "Small_High",   combed, bare},
    {"Small_Pigtails", "Small",      "Small_Nape", "Small_Left",   sleek,  bare, both("Tuft", 13, 21)},
    {"Small_Mushroom", "Small_Dome", "Small_Bob",  "Small_Jagged"},
};
// clang-format on

}  // namespace hair
