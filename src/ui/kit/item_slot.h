#pragma once
#include <string_view>

#include "render/view/tile_prefab.h"

// A tile drawn small, around the origin of its parent.
struct Tile_Icon {
    Obj obj;
    Tile__Prefab view;

    static Tile_Icon Build(Obj parent, int Depth_Start = _Sprite.depth.menu.tile.start);
    struct Style {
        float alpha = 1;
        std::string_view letter;  // of a sign; none: a sample
    };
    void Show(int I, const Style&) const;
    void Show(int I) const { Show(I, {}); }
};

// A place for one thing of a catalogue, and the signs at its corners. What lies in it is built below `content`.
struct UI__Item_Slot {
    static constexpr int interval = 17;
    Obj obj, content;

    static UI__Item_Slot Build(Obj parent, Vec2 At);
    struct Signs {
        bool mark = false;   // a goal needs it; hides the lock, but not the price
        bool group = false;  // it opens
        int price = 0;       // it is locked
        bool cursor = false;
    };
    void Show(const Signs&) const;
    bool Term__Cursor() const { return cursor.shown(); }
    void Tile(int I, const Tile_Icon::Style& = {});

private:
    Tile_Icon tile;  // made when the first one is shown
    Obj mark, arrow, lock, cursor, tag;
    Label price;
};
