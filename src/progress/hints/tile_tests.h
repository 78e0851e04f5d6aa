#pragma once
#include "progress/hints/hint.h"

// What the hints of tiles must ask beyond a state and a tile in its place. Where an action has a test of its own, they
// ask that.
namespace Hints::tile_Tests {

// ---- before a tile
bool vacant(const Hint&), cell_Vacant(const Hint&), own_Cell(const Hint&);
bool shut(const Hint&), open_And_Vacant(const Hint&);
bool tent_Has_Room(const Hint&), temple_Block_Ahead(const Hint&);
bool loose(const Hint&), takes_Held(const Hint&);
bool head_Free(const Hint&), floor_Open(const Hint&), wall_Ahead(const Hint&), wall_Below(const Hint&);
bool food_Ahead(const Hint&), in_Water(const Hint&), under_Blade(const Hint&);
Marks back_To_It(const Hint&);
bool signed_In(const Hint&), alone(const Hint&);

// ---- as a deed is done
bool there(const Hint&), stood_There(const Hint&), switched(const Hint&), opened(const Hint&);
bool up_Pressed(const Hint&), from_Ground(const Hint&), swung_Standing(const Hint&);

// ---- in or on a tile
Marks lean(const Hint&), to_Mate(const Hint&), glide_Upright(const Hint&);
bool leant_As_Asked(const Hint&), switch_Overhead(const Hint&), tap_Behind(const Hint&);
bool no_Tissue(const Hint&), no_Slap(const Hint&);
bool hop_Aside(int Dir), hop_Frontal(int Dir), hop_Off_Toilet(int Dir);
bool food_On_Table(int Dir), food_On_Floor(int Dir), taken_From_Table(int Dir), room_On_Table(int Dir);
bool glide(int Dir), splash(int Dir), shower_Tap(int Dir);

}  // namespace Hints::tile_Tests
