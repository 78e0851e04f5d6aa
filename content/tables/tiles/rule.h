#pragma once
#include <vector>

// What the composer makes of a path's steps to find the tiles that share one entry of the menu.
enum Group {
    by_shape = 0,   // the same thing in all colours and facings
    by_color = -1,  // all that is made in one colour
    alone = -2,     // an entry for each
    as_named = -3,  // by_shape, if the path names a colour or ends in a facing
};                  // above 0: all that share so many steps

// A ramp is a stair to drop through; a loop is a slide that lets one pass from behind.
enum Body { as_before, none, solid, platform, slope, stair, ramp, slide, loop };

// Who changes a tile's state.
enum Worked {
    as_switch,  // the hand, the editor and wires, if it has states; it is saved
    as_bell,    // the hand and the editor, though it has no other state
    by_screen,  // the screen that it opens, and the editor; it is saved
    by_itself,  // nobody: it follows from what lies around
};

struct Size {
    int width = 0, height = 0;
};

// A rule names only what differs. Rules apply in reading order, so the general ones stand first.
// A hidden twin follows the rules of the tile it belongs to.
struct Rule {
    const char* of;               // "park.bench"; "*" stands for any steps, "a|b" for either
    const char* depth = nullptr;  // "Front" unless said: "Back", "Middle", "Text", "Wire_1", "Wire_2"; "Objects" live
    Size size = {};               // in cells
    const char* use = nullptr;    // what one can do with it; "@" is the path's right, left or front
    Body body = as_before;
    int states = -1;  // the highest state; 0: it cannot be switched
    Worked worked = as_switch;
    const char* sends = nullptr;   // the signal it gives, when a player switches it
    const char* hit = nullptr;     // what else works on it: "Slash" switches it, "End" follows the end of an action
    int light = -1;                // 1 small to 3 large
    int price = -1;                // in candy; hidden twins are always free
    const char* breaks = nullptr;  // "Up", "Down", "Slash", "Shoot"
    const char* debris = nullptr;  // colours, if the path names none
    bool tint = false;             // one grey picture serves all colours
    int angle = 0;                 // degrees, against the clock
    Size flip = {};                // 1: mirrored along that side
    double scale = 0;              // of its picture, which may reach over the cells around
    int group = as_named;
    bool icon = false;  // pictures its group
};

extern const std::vector<Rule> nature_rules, village_rules, home_rules, food_rules, park_rules, beach_rules,
    school_rules, shop_rules, office_rules, workshop_rules, factory_rules, easter_rules, halloween_rules,
    christmas_rules, japanese_rules, candy_land_rules, fantasy_rules, block_rules, text_rules, street_rules,
    stage_rules, digital_rules, tourist_train_rules, oddments_rules;
