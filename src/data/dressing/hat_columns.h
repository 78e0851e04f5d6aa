#pragma once
#include "character/dressing/hat.h"
#include "data/dressing/head_columns.h"

inline constexpr Sold_Table sold_hats{_Dressing::_type.hat,
                                      {"Dressing/Database__Dressing__Hat", 6, 45 + 13 * hat_Kinds.number, 6}};

void columns(auto& row, Dressing_Hat& hat) {
    static constexpr std::string_view depths[] = {"Back", "Front"};
    for (auto& layer : hat.hat) {
        if (!row.filled(layer.enable, 13)) continue;
        row(layer.sprite_Name);
        row.flags(layer.names);
        row(layer.color);
        row.word(layer.depth, depths);
        row.flags(layer.depths);
    }
    row(hat.hair.common, hat.hair.cover.change, hat.hair.back);

    if (row.flagged(hat.pivot._lock, 11)) columns(row, static_cast<Head_Pivot&>(hat.pivot));
    for (Vec2& bubble : hat.pivot.nose_Plus.position) row(bubble);
    row.flags(hat.pivot.offset_Disables);

    auto& hides = hat.face.disable;
    auto& brow = hat.face.brow.color_;
    row.word(hat.face.depth, depths);
    row(hides.head, hides.brow, hides.eyes, hides.eyes_Parts, hides.nose, hides.beard, hides.mouth, hides.face_Plus);
    if (row.flagged(brow.lock_, 2)) row(brow.value);
    row.flags(hat.head.names);
}
