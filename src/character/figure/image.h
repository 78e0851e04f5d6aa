#pragma once
#include "character/figure/image_handheld.h"
#include "character/figure/image_head.h"

// The jointed figure: feet at the origin, y up, facing right. It names joints and pictures; the composer dresses them.
struct Player__Image {
    struct Joint {
        Obj root, offset;  // what is drawn hangs on the offset, the next joint on the root
    };
    template <int Layers>
    struct Segment : Joint {
        std::array<Rig_Piece, Layers> pieces;  // from back to front
    };
    struct Bone : Joint {
        Rig_Piece piece;
    };
    struct Attached {
        Obj root;
        Rig_Piece piece;
    };
    struct Hand : Segment<3> {
        Attached plus;
        Obj handheld_Root;
    };
    struct Arm {
        Segment<2> upper, lower;
        Attached sleeve;  // like the hand, below lower.root
        Hand hand;
    };
    struct Leg {
        Bone upper, lower;
        struct {
            Obj root;
            Attached lower, upper;
        } foot;
    };

    Obj root, position_1, angle, position_2;  // root is mirrored when it faces left
    Obj pivot;                                // the pose places it; all hangs on body.middle.root, the waist
    struct {
        Segment<_Sprite::number.uppers> upper, middle;
        Segment<_Sprite::number.lowers> lower;
        Bone back;
        Attached plus;
        Obj handheld_Root;
    } body;
    Bone neck;
    std::array<Arm, 2> arms;  // by side
    std::array<Leg, 2> legs;
    Obj head__Image__Pivot;  // the middle of the head
    Player__Image__Head head;
    Player__Image__Handheld handheld;
};

Player__Image Image_Body(Obj parent);  // with nothing on it
