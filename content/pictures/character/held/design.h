#pragma once
#include <span>
#include <string_view>

#include "engine/picture.h"

// A held thing is drawn once, in letters, and then dealt out to the layers that the game tints.
//
//     light  plain  shade  deep  line
//       0      1      2      3     4      a first pair of tints: 0 for the light one, the rest for the dark one
//       5      6      7      8     9      a second pair
//       *      +                   =      a third
//     letters, # and - keep the fixed colours of letters.cpp
//
// The outline is added, in the line of whatever it touches; X, for threads, gets none.
namespace held_thing {

inline constexpr int canvas = 64;  // pixels; the hand grips its middle

using Sketch = Picture;  // a canvas whose pixels are those signs

struct Design {
    std::string_view stem;    // after "Player_Handheld_"
    std::string_view layers;  // "_Back:@ _Front:01": an ending, and the signs that go there; @ is all fixed colours
    int x, y;                 // the grip, in pixels from the top left corner of the rows
    std::string_view rows;
    bool bare = false;  // has no outline
    bool mirrored = false;
    Where source = Where::current();
};

Sketch sketch(const Design&);
Sketch with_outline(const Sketch&);
Picture layer(const Sketch&, std::string_view signs);
// The layer of that ending; no picture if `layers` has none.
Picture layer_named(const Sketch&, std::string_view layers, std::string_view ending);

std::span<const Design> nature(), food(), daily(), toys();
Picture broom(std::string_view name);
Picture open_umbrella(std::string_view name);

}
