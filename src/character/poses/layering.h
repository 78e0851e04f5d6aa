#pragma once
#include <array>

#include "character/poses/ids.h"
#include "character/sides.h"
#include "core/sprite_depth.h"
// clang-format off

// Which part of the body lies over which in each pose. A rank names an element of one of a character's rows of depths.
struct Character__Image {
    struct Hat_Ranks  { int back, middle, front; };
    struct Head_Ranks { int back, front; };
    template <class Ranks> struct Part { Ranks depth; };

    static constexpr Part<Hat_Ranks> _hat{numbered<Hat_Ranks>()};
    static constexpr Part<Head_Ranks> _head{numbered<Head_Ranks>()};

    struct _Image_Depth_Arm {
        struct { int front, back; } upper, lower;
        int sleeve, hand;  // a hand takes this rank and the next two
    };
    struct _Image_Depth_Leg { int upper, lower; };  // or of a foot
    struct _Images {
        bool enable;  // false: nothing of the character is seen
        struct { int hat, head; Right_Left<_Image_Depth_Arm> arm; Right_Left<_Image_Depth_Leg> leg, foot; } depth;
    };

    static inline std::array<_Images, pose.number> _images;
    static void Init();  // at start-up, with the tables of the body

    // A head that is turned away lies behind the body.
    static bool Term__Head__Back(int Img) { return _images[Img].depth.head == _head.depth.back; }

    // The depth that a rank stands for.
    static int Arm_Depth(const _Sprite::Player_Images&, int Rank);
    static int Leg_Depth(const _Sprite::Player_Images&, int Rank);
    static int Foot_Depth(const _Sprite::Player_Images&, int Rank);
};
