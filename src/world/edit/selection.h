#pragma once
#include <vector>

#include "world/edit/record.h"

// A rectangle of cells. Like a tile it hangs to the right and down from its corner; its columns need not be wrapped.
struct Selection {
    Spot corner;
    int width = 1, height = 1;

    static Selection Between(Spot A, Spot B);
    Selection At(Spot Corner) const { return {Corner, width, height}; }
};

// What moving, copying or cutting a selection will do, on all layers. Only Apply changes the world.
//
// A tile is moved or copied only if all of it is selected; else it stays, like any other that may be in the way.
struct Edit_Plan {
    using Piece = Tile__Record::Tile;
    std::vector<Piece> remove, add;
    bool blocked = false;  // tiles at the destination will go

    static Edit_Plan Move(const Selection&, Spot To);
    static Edit_Plan Copy(const Selection&, Spot To);
    static Edit_Plan Cut(const Selection&);

    bool Term__Empty() const { return remove.empty() && add.empty(); }
    void Apply() const;  // with puffs and a sound, and for undo
};
