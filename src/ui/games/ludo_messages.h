/*
 * Gives each move of ludo its code and the kinds and ranges of its fields, so that whoever
 * includes this works from the same definition.
 */
#pragma once
#include "ui/games/ludo.h"
#include "ui/games/record.h"

// The moves of ludo. Their receivers, and the handover, stand in ludo_room.cpp.
namespace ludo_moves {

using namespace field;
using Token_Id = Range<0, Ludo_Board::token_Number - 1>;
using Cell_Id = Range<0, Ludo_Board::cell_Number - 1>;
using Height = Range<-2000, 2000>;
using Turn = Real<-360, 360>;
using Pose = Range<1, Ludo_Die::pose_Number>;
using Orientation = Range<0, Ludo_Die::orientation_Number - 1>;

// Inline, so that all files including this share one object.
inline constexpr auto& codes = code.common.ludo;
inline constexpr Move<Token_Id, Whole_Screen_Place> token_Pick{codes.token.pick}, token_Keep{codes.token.keep};
inline constexpr Move<Token_Id, Cell_Id> token_Put{codes.token.idle}, token_Back{codes.token.back};
// The token that moves, the cell it takes, and the token sent home from there.
inline constexpr Move<Token_Id, Cell_Id, Token_Id> token_Hit{codes.token.idle__Hit};
inline constexpr Move<Height, Angle, Pose, Orientation> dice_Pick{codes.dice.pick};
inline constexpr Move<Height> dice_Keep{codes.dice.keep};
inline constexpr Move<Height, Speed> dice_Throw{codes.dice.drop.start};
// The angle it settles from, the angle it settles to, then how it lies.
inline constexpr Move<Angle, Turn, Pose, Orientation> dice_Land{codes.dice.drop.end};
inline constexpr Move<> board_Reset{codes.reset};

}  // namespace ludo_moves
