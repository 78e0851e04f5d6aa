#pragma once
#include "content/pictures/blocks/pattern.h"
#include "content/pictures/blocks/reader.h"

// What the Japanese pictures share.
namespace japanese {

using P = struct _Palette;
using Dye = Drawing::Dye;

inline constexpr Dye vermilion{"_Red", P::_red._1_75, P::_red._2_5}, stone{"_Grey", P::_grey._20, P::_grey._45},
    timber{"_Brown_B", P::_brown.b._1, P::_brown.b._2_75}, lacquer{"_Black", P::_grey._65, P::_grey._80};

// A mark out of a row of them; air beyond its ends.
constexpr char among(std::string_view marks, int at) { return at >= 0 && at < std::ssize(marks) ? marks[at] : '.'; }

// Signs need twice the pixels of what they are written on.
Picture doubled(const Picture&);
void write(Picture& on, std::string_view sign, int size, int x, int y, char letter);  // around a point

}  // namespace japanese
