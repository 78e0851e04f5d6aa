#pragma once
#include "engine/ids.h"

// The shape of a piece of track, named by the sides that it joins. The world keeps it as the cell's toggle state.
struct Track_Shapes {
    int single, middle, top, bottom, left, right, top_Bottom, top_Left, top_Right, bottom_Left, bottom_Right,
        left_Right, top_Bottom_Left, top_Bottom_Right, top_Left_Right, bottom_Left_Right;
};
inline constexpr Track_Shapes track_Shape = numbered<Track_Shapes>();
