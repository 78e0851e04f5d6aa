#pragma once
#include "character/dressing/face.h"
#include "data/row.h"

// A table for each kind of part that faces are made of. Their rows begin with a path that nobody reads.
inline constexpr Table_Form eyes_form{"Dressing/Face/Database__Dressing__Face__Eyes", 6, 405, 1},
    eyes_plus_form{"Dressing/Face/Database__Dressing__Face__Eyes_Plus", 3, 19, 1},
    eyes_parts_form{"Dressing/Face/Database__Dressing__Face__Eyes_Parts", 3, 37, 1},
    brow_form{"Dressing/Face/Database__Dressing__Face__Brow", 4, 21, 1},
    nose_form{"Dressing/Face/Database__Dressing__Face__Nose", 3, 21, 1},
    plus_form{"Dressing/Face/Database__Dressing__Face__Face_Plus", 3, 17, 1},
    beard_form{"Dressing/Face/Database__Dressing__Face__Beard", 4, 45, 1},
    mouth_form{"Dressing/Face/Database__Dressing__Face__Mouth", 3, 52, 1},
    head_parts_form{"Dressing/Face/Database__Dressing__Face__Head_Parts", 3, 25, 1};

// A picture that may be missing, with all that is said of it.
bool shown(auto& row, Face_Sprite& sprite, std::string_view prefix, int columns) {
    if (!row.filled(sprite.enable, columns)) return false;
    row.picture(sprite.picture, prefix);
    return true;
}

void plain(auto& row, Face_Sprite& sprite, std::string_view prefix) {
    if (shown(row, sprite, prefix, 7)) row(sprite.size, sprite.scale, sprite.position);
}

// With an x of its own for the side view.
void turning(auto& row, Face_Sprite& sprite, float& side_X) {
    row(sprite.size, sprite.scale, sprite.position.x, side_X, sprite.position.y);
}

void columns(auto& row, Face_Color& color) {
    if (row.filled(color.lock_, 2)) row(color.value);
}

void columns(auto& row, Face_Eyes& eyes) {
    for (auto& state : eyes.states)
        for (auto& side : state)
            for (auto& layer : side) {
                if (!shown(row, layer, "Player_Eyes_", 11)) continue;
                columns(row, layer.color_);
                turning(row, layer, layer.side_X);
                row(layer.angle);
            }
    for (auto& side : eyes.position)
        for (Vec2& root : side) row(root);
}

void columns(auto& row, Face_Eyes_Plus& plus) {
    for (auto& sprite : plus.sprites)
        if (shown(row, sprite, "Player_Plus_", 9)) row(sprite.color, sprite.size, sprite.scale, sprite.position);
}

void columns(auto& row, Face_Eyes_Parts& parts) {
    static constexpr std::string_view depths[] = {"Back", "Front"};
    for (auto& layer : parts.sprites) {
        if (!row.flagged(layer.enable, 7)) continue;
        for (Picture_Id& view : layer.pictures) row.picture(view, "Player_Eyes_Parts_");
        layer.standard_Up = layer.pictures[face_Kinds.eyes_Parts.sprite_Name.standard_Up] != 0;
        row.word(layer.depth, depths);
        row(layer.color);
    }
    for (float& x : parts.position.x) row(x);
    row(parts.position.y);
}

void columns(auto& row, Face_Brow& brow) {
    for (auto& sprite : brow.sprites) {
        if (!shown(row, sprite, "Player_Brow_", 9)) continue;
        turning(row, sprite, sprite.side_X);
        row(sprite.blink_Offset);
    }
    columns(row, brow.color_);
}

void columns(auto& row, Face_Nose& nose) {
    for (auto& view : nose.states)
        if (shown(row, view, "Player_Nose_", 9)) row(view.size, view.scale, view.position, view.plus);
    columns(row, nose.color_);
}

void columns(auto& row, Face_Plus& plus) {
    for (auto& sprite : plus.sprites) plain(row, sprite, "Player_Face_Plus_");
    row(plus.color);
}

void columns(auto& row, Face_Beard& beard) {
    for (auto& direction : beard.states)
        for (auto& sprite : direction) plain(row, sprite, "Player_Beard_");
    columns(row, beard.color_);
}

void columns(auto& row, Face_Mouth& mouth) {
    for (auto& sprite : mouth.states) plain(row, sprite, "Player_Mouth_");
    columns(row, mouth.color_);
}

void columns(auto& row, Face_Head_Parts& parts) {
    static constexpr std::string_view depths[] = {"Back", "Front"};
    for (auto& layer : parts.sprites) {
        if (!row.filled(layer.enable, 6)) continue;
        row(layer.sprite_Name);
        row.flags(layer.names);
        row(layer.color);
        row.word(layer.depth, depths);
    }
}
