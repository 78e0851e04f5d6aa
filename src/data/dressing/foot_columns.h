#pragma once
#include "character/dressing/foot.h"
#include "data/dressing/loader.h"

inline constexpr Sold_Table sold_feet{_Dressing::_type.foot, {"Dressing/Database__Dressing__Foot", 3, 26, 3}};

void columns(auto& row, _Dressing::Types::Foots& foot) {
    row.word(foot.sprite, _Dressing::foot_Words);
    if (row.flagged(foot.color_.enable, 4)) row(foot.color_.standard, foot.color_.motion);
    row(foot.slot.sprite_Name, foot.slot.depth);
    for (Color& color : foot.slot.colors) row(color);
}
