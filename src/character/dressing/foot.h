#pragma once
#include <array>
#include <string>
#include <string_view>
#include <vector>

#include "core/palette.h"

namespace _Dressing {

struct _Foot {
    struct {
        struct {
            int standard = 0, motion = 1;  // on the ground, in flight
        } type;
    } _color;
    struct {
        int depth_Max = 5;  // layers of an icon
    } slot;
};
inline constexpr _Foot _foot;

// The table's words for the kinds of foot pictures, in the order of the kinds.
inline constexpr std::string_view foot_Words[] = {"Shoes", "Boots", "Large"};

namespace Types {
struct Foots {
    int sprite = 0;
    struct {
        bool enable = false;  // if not, the foot has the body's colour
        Color standard = _Palette::white, motion = _Palette::white;
    } color_;
    struct {
        std::string sprite_Name;
        int depth = 0;
        std::array<Color, _foot.slot.depth_Max> colors;
    } slot;
};
}  // namespace Types
inline std::vector<Types::Foots> foots;

}  // namespace _Dressing
