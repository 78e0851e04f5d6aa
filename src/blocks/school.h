#pragma once
#include "core/name.h"
#include "core/palette.h"

// How a compass looks, as a tile and held up close; in the order of the ids.
struct Compass_Look {
    Word border, hand, middle_Circle;
    Color surface;
};
inline constexpr Compass_Look compass_Looks[] = {
    {"_White", "_Red_White", "_White", _Palette::_blue.a._2},
    {"_Grey", "_Red_Blue", "_White", _Palette::white},
    {"_Black", "_Red_White", "_White", _Palette::_grey._95},
    {"_Brown_B", "_Red_Black", "_Yellow", _Palette::_brown.a._1},
    {"_Yellow", "_Red_Yellow", "_Yellow", _Palette::_yellow._1},
    {"_Red", "_Red_Yellow", "_Yellow", _Palette::_red._1},
    {"_Blue_A", "_Red_Blue", "_White", _Palette::white},
    {"_Pink", "_Pink", "_White", _Palette::white},
};
