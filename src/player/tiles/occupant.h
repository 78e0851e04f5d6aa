#pragma once
#include "player/state.h"
#include "world/grid/spot.h"

struct Taking {
    bool occupies = false;  // the tile shows it: its state is on until it is given back
};

// Of who sits, lies, bathes, rides or plays: a cell may be his. However such a state ends, the cell is given back; no
// family needs to see to that.
struct Player__State__Special : Player__Part {
    static void Handlers(Player__Handlers& on);  // after those of all families

    static void Idle(Taking = {});  // on a tile: its cell is taken, and he stops. As often as one likes

    // The cell in use: at first the origin of what he got onto; in a bathtub, where he is.
    static Spot Cell() { return ply()._physics._lock.position; }
    static Spot Beside(int Dir);             // so many columns from it, round the world
    static int Columns_To(Spot Pos_Tile);    // from it, the shorter way round; negative: to the left
    static int Tile_Id();                    // of what covers it in the front layer
    static void Take(Spot At, Taking = {});  // instead of the one he had; the room is told
    static void Tell();                      // the room again, for who has come since
    static void Tile__State(int S);          // switches its tile, for the room as well
    static bool Term__Open();                // its state is on
    static bool Term__Offers(int Interact);  // its tile is still there, and good for that
    static bool Fall__Unless(bool Holds);    // for on.renew: true if he has tumbled off
    // Of a tile's flags, the one for the way he faces.
    static int Facing(const auto& Flags) { return phy().direction == right ? Flags.right : Flags.left; }

    // Off it. Height: how far he was raised, one of `raised`.
    static void To__Stand(int Height);  // the down key is used up
    static void To__Jump();
    static bool Try_Jump();             // by the jump key
    static bool Try_Leave(int Height);  // by the down key or the jump key

    static constexpr auto& raised = Physics_Ids::_interact.y_Offset;
};
using Special = Player__State__Special;
