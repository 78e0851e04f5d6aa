#pragma once
#include "character/dressing/color.h"
#include "data/dressing/loader.h"

constexpr Sold_Table color_table(int type, std::string_view path) { return {type, {path, 2, 11, 2}}; }
inline constexpr auto& color_type = _Dressing::_type._color;
inline constexpr Sold_Table
    sold_head_colors = color_table(color_type.head, "Dressing/Color/Database__Dressing__Color_Head"),
    sold_body_colors = color_table(color_type.body, "Dressing/Color/Database__Dressing__Color_Body"),
    sold_hair_colors = color_table(color_type.hair, "Dressing/Color/Database__Dressing__Color_Hair"),
    sold_eyeball_colors = color_table(color_type.eyeball, "Dressing/Color/Database__Dressing__Color_Eyeball"),
    sold_eyelid_colors = color_table(color_type.eyelid, "Dressing/Color/Database__Dressing__Color_Eyelid"),
    sold_nose_colors = color_table(color_type.nose, "Dressing/Color/Database__Dressing__Color_Nose"),
    sold_mouth_colors = color_table(color_type.mouth, "Dressing/Color/Database__Dressing__Color_Mouth");

void columns(auto& row, _Dressing::Types::_Color::Heads& head) { row(head._color.back, head._color.front); }
void columns(auto& row, _Dressing::Types::_Color::Bodys& body) { row(body._color.standard, body._color.foot_Fly); }
void columns(auto& row, _Dressing::Types::Color_Common& part) {
    row(part.color);
    Head__Color(row, part.slot.head.colors);
}
