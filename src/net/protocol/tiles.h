#pragma once
#include "blocks/drawing/state.h"
#include "net/protocol/message.h"

// What tiles do while they stand, told by whoever causes it: first the cell and the layer. How they are placed and
// removed stands in net/passage.h.
namespace messages {

using Campers = Range<0, 2>;
using Swing_Step = Range<0, Block__State::Swinging::step_Max - 1>;
using Swing_Place = Real<0, Block__State::Swinging::step_Max>;
using Swing_Speed = Real<0, 2 * Block__State::Swinging::step_Max>;
using Drum = Range<first_of(Block__State::_id.drum_Kit), last_of(Block__State::_id.drum_Kit)>;

inline constexpr auto& tile = code.common.tile;

inline constexpr Message<Cell, Tile_Layer, Flag> tile_Lock{tile._lock};  // somebody sits, lies or plays there
inline constexpr Message<Cell, Tile_Layer, Campers> tent_Campers{tile.lock_Number}, tent_Heads{tile.state.number};
inline constexpr Message<Cell, Tile_Layer, Any, Any, Flag> tile_Toggle{
    tile.toggle_State};  // state, facing, with a sound
inline constexpr Message<Cell, Tile_Layer, Swing_Step> tile_Step{tile.state.step};
// A player who gets off leaves the tile swinging: its position and speed.
inline constexpr Message<Cell, Tile_Layer, Swing_Place, Swing_Speed> swing_Left{tile.state.swing_Leave_Jump},
    rocking_Horse_Left{tile.state.rocking_Horse_Leave_Jump};
inline constexpr Message<Cell, Tile_Layer, Id<Block__State::Coffin_Step>, World_Place> coffin{tile.state.coffin};
inline constexpr Message<Cell, Tile_Layer, Drum> drum_Kit{tile.state.drum_Kit};

}  // namespace messages
