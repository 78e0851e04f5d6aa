#pragma once
#include <array>

#include "character/figure/piece.h"
#include "core/sprite_depth.h"

// The head of a figure, on a body or alone. It stands on its chin; its pieces are placed from the middle of their
// canvas.
struct Player__Image__Head {
    using Pair = std::array<Sprite, 2>;  // back, front
    using Hat = std::array<Sprite, _Sprite::number.hats>;
    using Head_Parts = std::array<Sprite, _Sprite::number.head_Parts>;
    struct Rooted : Rig_Piece {
        Obj root;  // above the pivot
    };
    struct Eye {
        Obj root;
        Rooted eyeball, socket, plus;
        Rig_Piece brow, face_Plus;
    };

    Obj head_Root, head_Angle;
    std::array<Obj, 2> head_Pivots;  // above and below head_Angle: they choose the point around which it nods

    Obj head_Lower_Root, head_Upper_Root;
    Pair head_Lower;                   // back, middle
    std::array<Sprite, 3> head_Upper;  // back, middle, front
    Rig_Piece head_Mouth;

    Obj hair_Pivot, hair_Lower_Root, hair_Upper_Root, hair_Back_Root;
    Pair hair_Lower_Back, hair_Lower_Front, hair_Upper_Back, hair_Upper_Front, hair_Upper_Forehead, hair_Back;

    Obj hat_Pivot;
    Hat hat_Lower, hat_Upper;
    struct {
        Obj root;
        Sprite sprite;
    } hat_Trilinear;  // the light of a lamp on the hat

    Obj face_Lower_Root, face_Upper_Root;
    Rig_Piece beard, mouth, face_Plus_Lower;
    Obj eyes_Root, eyes_Parts_Root, nose_Root;
    std::array<Eye, 2> eyes;  // by side
    std::array<Rig_Piece, _Sprite::number.eyes_Parts> eyes_Parts;
    Rig_Piece nose, nose_Plus;

    Obj head_Parts_Lower_Root, head_Parts_Upper_Root;
    Head_Parts head_Parts_Lower, head_Parts_Upper;
};

Player__Image__Head Image_Head(Obj parent);  // with nothing on it
