#pragma once
#include "character/dressing/face.h"
#include "data/dressing/loader.h"
#include "face_beard_names.h"
#include "face_brow_names.h"
#include "face_eyes_names.h"
#include "face_eyes_parts_names.h"
#include "face_head_parts_names.h"
#include "face_mouth_names.h"
#include "face_nose_names.h"
#include "face_plus_names.h"

// A face names its parts by their paths.
inline constexpr Sold_Table sold_faces{_Dressing::_type.face, {"Dressing/Face/Database__Dressing__Face", 3, 28, 5}};

void columns(auto& row, Dressing_Face& face) {
    const auto optional = [&](Dressing_Face::Optional& part, const auto& names) {
        if (row.flagged(part.enable, 1)) row.word(part.id, names);
    };
    row.word(face.eyes.id, face_eyes_names);
    row(face.eyes.position_Offset);
    optional(face.eyes_Parts, face_eyes_parts_names);
    row(face.eyes_Parts.position_Offset.y);
    row.word(face.brow, face_brow_names);
    optional(face.nose, face_nose_names);
    row.word(face.face_Plus, face_plus_names);
    optional(face.beard, face_beard_names);
    row.word(face.mouth, face_mouth_names);
    optional(face.head_Parts, face_head_parts_names);
    row(face.slot.head.sprite_Name);
    Head__Color(row, face.slot.head.colors);
}
