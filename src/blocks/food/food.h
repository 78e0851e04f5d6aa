#pragma once
#include "blocks/kinds.h"
#include "world/tiles/ids.h"

// Dishes, told by their ids. Most have a hidden twin that faces left.
struct Food {
    static constexpr auto& shown = _Tile::id.food;
    static constexpr auto& hidden = shown.hide;

    static constexpr bool left(int id) { return in(hidden, id); }
    // The dish as the menu has it, so that one range test serves both facings: in(shown.rice.bowl, in_Menu(id)).
    static constexpr int in_Menu(int id) {
        if (!left(id)) return id;
        if (id == hidden.watermelon) return shown.watermelon;
        if (in(hidden.japanese, id)) return shown.japanese.dango_Pink_White_Green + place_in(hidden.japanese, id);
        return first_of(shown) + place_in(hidden, id);
    }
};
