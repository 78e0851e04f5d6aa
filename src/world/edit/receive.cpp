#include "audio/sound_manager.h"
#include "core/manager.h"
#include "engine/text.h"
#include "world/edit/change.h"
#include "world/edit/show.h"
#include "world/edit/toggle.h"
#include "world/grid/manager.h"

// Other players may send anything. What passes here may be done without a further look.
static bool Inside(Spot Pos, int D = 0) { return mag->tile->Inside(Pos.x, Pos.y) && 0 <= D && D < _Tile::depth.number; }

static bool Placed(Spot Pos, int D, int I) {
    return Inside(Pos, D) && Tile__Manager::Term__Known(I) && _Tile.tiles[I].depth == D;
}

// A sign shows one letter.
static std::string_view Letter(std::string_view Str) {
    const std::string_view letter = cut16(Str, cut16(Str, 1).empty() ? 2 : 1);  // some are two units long
    return letter.empty() || static_cast<unsigned char>(letter[0]) < ' ' ? std::string_view{} : letter;
}

// What the player's hands have done comes back from the host. Doing it again would reset the tile's state.
static bool Echo(Spot Pos, int D, int I, int Eff) { return Eff != 1 && mag->tile->Id_(Pos, D) == I; }

void Tile__Change::Receive__Replace(Spot Pos, int D, int I, int Eff, std::string_view Str) {
    if (!Placed(Pos, D, I) || Echo(Pos, D, I, Eff) || !Check_Add_Client(I, Pos)) return;
    const bool seen = Eff == 1;
    // Who turns with his chair locks it anew, and that may be heard before the host has passed on the turn.
    const bool taken = !seen && mag->tile->Term__Lock(Pos, D);
    if (mag->tile->Term__Exist(Pos, D)) {
        if (seen) Tile_Show::Remove(Pos, D);
        Remove(Pos, D);
    }
    Add(Pos, I, Letter(Str));
    mag->tile->Lock(Pos, D, taken);
    if (!seen || !Tile_Show::On_Screen(Pos)) return;
    Tile_Show::Add(Pos, I);
    Add__Sound(Pos, I);
    Add__Interact(I);
}

void Tile__Change::Receive__Add(Spot Pos, int D, int I, int Eff, std::string_view Str) {
    if (!Placed(Pos, D, I) || Echo(Pos, D, I, Eff)) return;
    if (!Add(Pos, I, Letter(Str)) || Eff != 1 || !Tile_Show::On_Screen(Pos)) return;
    Tile_Show::Add(Pos, I);
    mag->sound->Tile__Add();
    Add__Interact(I);
}

void Tile__Change::Receive__Remove(Spot Pos, int D, int Eff_Type) {
    if (!Inside(Pos, D) || !mag->tile->Term__Exist(Pos, D)) return;
    Tile_Show::Gone(Pos, D, Eff_Type);
    Remove(Pos, D);
}

void Tile__Change::Receive__Clear(Spot Pos, int Eff) {
    if (!Inside(Pos)) return;
    for (int d = 0; d < _Tile::depth.number; ++d) {
        if (!mag->tile->Term__Exist(Pos, d)) continue;
        if (Eff == 1) {
            Tile_Show::Remove(Pos, Constants::depth_All);
            mag->sound->Play(_Sound::_id.se.tile_Remove, Pos.place());
        }
        Remove(Pos, d);
    }
}

void Tile__Toggle::Receive__Trigger(Spot Pos, int T) {
    if (Inside(Pos) && type.editor <= T && T <= type.hit.slash) Trigger_Origin(Pos, T, true);
}

void Tile__Toggle::Receive__State(int X, int Y, int D, int S, int Dir, bool Sound, bool Data_Load) {
    const bool sense = 0 <= S && S <= 127 && -1 <= Dir && Dir <= 1;
    if (sense && mag->tile->Origin_Id(X, Y, D) > _Tile::empty) _State(X, Y, D, S, Dir, Sound, Data_Load);
}
