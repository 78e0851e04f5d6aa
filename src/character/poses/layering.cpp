#include "character/poses/layering.h"

using Self = Character__Image;
using Depths = _Sprite::Player_Images;

void Self::Init() {
    _images.fill(
        {true, {2, 1, {{{25, 24}, {27, 26}, 31, 28}, {{11, 9}, {10, 8}, 15, 12}}, {{5, 4}, {3, 2}}, {{8, 9}, {4, 5}}}});
    _images[pose.hide].enable = false;
}

int Self::Arm_Depth(const Depths& depths, int Rank) {
    static constexpr std::array rows{&Depths::arm_Tiles,   &Depths::arm_Back_Backs,  &Depths::arm_Back_Fronts,
                                     &Depths::arm_Middles, &Depths::arm_Front_Backs, &Depths::arm_Front_Fronts,
                                     &Depths::arm_Objects};
    return (depths.*rows[Rank / 8])[Rank % 8];
}
int Self::Leg_Depth(const Depths& depths, int Rank) {
    static constexpr std::array rows{&Depths::leg_Tiles, &Depths::leg_Backs, &Depths::leg_Middles, &Depths::leg_Fronts};
    return (depths.*rows[Rank / 2])[Rank % 2];
}
int Self::Foot_Depth(const Depths& depths, int Rank) {
    static constexpr std::array rows{
        &Depths::foot_Tile_Fronts,   &Depths::foot_Tile_Backs,   &Depths::foot_Back_Fronts,  &Depths::foot_Back_Backs,
        &Depths::foot_Middle_Fronts, &Depths::foot_Middle_Backs, &Depths::foot_Front_Fronts, &Depths::foot_Front_Backs};
    return (depths.*rows[Rank / 2])[Rank % 2];
}
