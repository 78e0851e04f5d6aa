#pragma once
#include <array>

#include "core/palette.h"

// The colours of things that can be held, which they keep as tiles and as icons. Each table counts the variants as
// the thing's ids do: colors::whistle[I - first_of(whistles)].
namespace colors {

using P = struct _Palette;
template <int Layers>
using Tints = std::array<Color, Layers>;

}
