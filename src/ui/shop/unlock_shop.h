#pragma once
#include <functional>
#include <vector>

#include "core/state_ids.h"
#include "engine/object.h"
#include "text/text_ids.h"

// What an unlock shop sells: blocks, or clothes.
struct Stock {
    // The wares of one kind from one id to another.
    struct Shelf {
        int kind, first, last;
        std::function<void(Obj parent, int Depth, float Alpha)> draw;  // none: it is sold only with all the rest
    };

    const char* icon;
    Text_Ids::Unlock text;
    decltype(_State.option.unlock.tile) state;
    std::vector<Shelf> (*shelves)();  // those with a picture first
};
extern const Stock tile_Stock, dressing_Stock;

// Sells all of a stock that is still locked, or all of one shelf, for the sum of the prices.
struct UI__Menu__Unlock {
    static void _Start(const Stock&);
};
