/*
 * Describes the two stocks of the unlock shop, each with its icon, texts, states and a function
 * that lists its shelves. One shelf is made for each tab of the catalogue or the wardrobe.
 */
#include "character/dressing/catalogue.h"
#include "progress/unlock.h"
#include "ui/dressing/tabs.h"
#include "ui/kit/item_slot.h"
#include "ui/shop/unlock_shop.h"
#include "world/tiles/tile.h"

// The tabs of the catalogue.
static std::vector<Stock::Shelf> tile_shelves() {
    std::vector<Stock::Shelf> shelves;
    for (const auto& tab : _Tile::slot_Types) {
        // The icon is captured by value, since draw is called after this loop has ended.
        const auto draw = [icon = tab.icon](Obj parent, int Depth, float Alpha) {
            Tile_Icon::Build(parent, Depth).Show(icon, {.alpha = Alpha});
        };
        shelves.push_back({Ware::tile, tab.slot.start, tab.slot.end, draw});
    }
    return shelves;
}

// The tabs of the wardrobe; its colours have no picture here.
static std::vector<Stock::Shelf> dressing_shelves() {
    std::vector<Stock::Shelf> shelves;
    // kind starts at 0 again for each type and moves on only with tabs that get a picture.
    for (int type = 0; type < _Dressing::_type.number; ++type)
        for (int kind = 0; const auto& tab : _Dressing::slot_Types[type]) {
            shelves.push_back({type, tab.start, tab.end});
            if (in(_Dressing::_type._color, type)) continue;
            const char* icon = Dressing_Tab::Icon(type, kind++);
            shelves.back().draw = [icon](Obj parent, int Depth, float Alpha) {
                sprite(parent, icon, {.depth = Depth + 5, .alpha = Alpha});
            };
        }
    return shelves;
}

// Without the extern declaration in unlock_shop.h these constants would be private to this file.
constexpr Stock tile_Stock{"UI_Menu_Icon_Tile", text_Row.menu._unlock.tile, _State.option.unlock.tile, tile_shelves};
constexpr Stock dressing_Stock{"UI_Menu_Icon_Dressing", text_Row.menu._unlock.dressing, _State.option.unlock.dressing,
                               dressing_shelves};
