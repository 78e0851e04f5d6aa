/*
 * Lets the player reach ahead or up with the hand, and chooses what follows when the reach is
 * over. Action__Standard and Action__Up enter their states through reach; update then runs in both
 * and reads the held keys and _dash.pause, in which Action__Standard has noted whether he came
 * from a dash.
 */
#include "player/state_action.h"

#include "core/manager.h"
#include "player/input_standard.h"
#include "player/state_ground.h"
#include "progress/tutorial.h"
#include "world/physics_manager.h"
#include "world/tile_door.h"
#include "world/tile_manager.h"

// The plain reach of the hand, ahead or up: it opens, pushes, switches.
using Self = Player__State__Standard__Action__Hand;
using Standing = Player__State__Standard__Ground__Static;
using Part = Player__Part;

static void reach(int S, Vec2 Pos, bool Interact) {
    if (Interact) Player__State__Common::Action__Interact(Pos);
    Player__State::Set__Action__Direction(S);
    if (mag->Term__Tutorial()) mag->_tutorial->Input__Control__Action();
}
void Self::Action__Standard(bool From_Dash, bool Interact) {
    Part::now()._dash.pause = From_Dash;
    reach(_id.action.standard, Part::hand._action.position.toggle.standard, Interact);
}
void Self::Action__Up(bool Interact) {
    const Vec2 above = Part::hand._action.position.toggle.up,
               cell = Physics__Manager::Position_Offset_Tile(Part::phy(), above);
    // What is above may answer at once; then he just stands again, and there is no reach.
    if (Interact && Term__Action__Up__Interact(cell)) return Standing::Idle__Standard(false, 0);
    reach(_id.action.up, above, Interact);
    if (Interact) Term__Action__Up__Pick_Handheld_Up(cell);
}

static void update() {
    if (!Player__State__Common::Term__Action__Hand__Update__End()) return;
    const auto& keys = Part::keys();
    // A dash that was broken off comes first, if its direction is still held. Up is asked before
    // down, so with both held he looks up.
    if (Part::now()._dash.pause && Player__Input::Term__Direction__Same__Keep())
        Player__State__Standard__Ground__Dynamic::Dash(false);
    else if (keys._up.keep) Standing::Look_Up();
    else if (keys._down.keep) Player__State__Standard__Ground__Static__Squat::Idle();
    else Standing::Idle__Standard(false, 0);
}
void Self::Handlers(Player__Handlers& on) { on(_id.action.standard, update), on(_id.action.up, update); }

bool Player__Input__Standard__Action__Hand::Term__Tile__Door(Vec2 Pos) {
    const Vec2 cell = Physics__Manager::Position_Offset_Tile(Part::phy(), Pos);
    // Searches the layers below the collider's, from 0 up; the first door ends it.
    for (int d = 0; d < _Tile::depth.collider; ++d)
        if (Tile_Door::Term(mag->tile->Origin_Id(cell, d))) return true;
    return false;
}
