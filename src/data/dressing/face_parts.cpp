#include "character/dressing/face.h"
#include "character/dressing/face_ids.h"
#include "data/dressing/loader.h"

using namespace _Dressing;

namespace {

constexpr std::string_view depths[] = {"Back", "Front"};

Picture_Id Named(std::string_view prefix, std::string_view name) {
    return name.empty() ? 0 : picture_id(std::string(prefix).append(name));
}

// A group of cells starts with its picture; without one, the rest of its `columns` is passed over.
bool Opens(Table_Row& row, Face_Sprite& sprite, std::string_view prefix, int columns) {
    sprite.picture = Named(prefix, row.name());
    sprite.enable = sprite.picture != 0;
    if (!sprite.enable) row.skip(columns - 1);
    return sprite.enable;
}

void Placed(Table_Row& row, Face_Sprite& sprite) {
    sprite.size = row.vector();
    sprite.scale = row.vector();
    sprite.position = row.vector();
}

// The same, with an x of its own for the side view.
void Placed(Table_Row& row, Face_Sprite& sprite, float& side_X) {
    sprite.size = row.vector();
    sprite.scale = row.vector();
    sprite.position.x = row.number();
    side_X = row.number();
    sprite.position.y = row.number();
}

void Plain(Table_Row& row, auto& sprites, std::string_view prefix) {
    for (Face_Sprite& sprite : sprites)
        if (Opens(row, sprite, prefix, 7)) Placed(row, sprite);
}

Face_Color Own_Color(Table_Row& row) { return {.lock_ = row.filled(), .value = row.colour()}; }

void Read(Table_Row& row, Face_Eyes& eyes) {
    for (auto& state : eyes.states)
        for (auto& side : state)
            for (auto& layer : side) {
                if (!Opens(row, layer, "Player_Eyes_", 11)) continue;
                layer.color_ = Own_Color(row);
                Placed(row, layer, layer.side_X);
                layer.angle = row.number();
            }
    for (auto& side : eyes.position)
        for (Vec2& root : side) root = row.vector();
}

void Read(Table_Row& row, Face_Eyes_Plus& plus) {
    for (auto& sprite : plus.sprites) {
        if (!Opens(row, sprite, "Player_Plus_", 9)) continue;
        sprite.color = row.colour();
        Placed(row, sprite);
    }
}

void Read(Table_Row& row, Face_Eyes_Parts& parts) {
    for (auto& layer : parts.sprites) {
        layer.enable = row.flag();
        if (!layer.enable) {
            row.skip(7);
            continue;
        }
        for (Picture_Id& view : layer.pictures) view = Named("Player_Eyes_Parts_", row.name());
        layer.standard_Up = layer.pictures[_face.eyes_Parts.sprite_Name.standard_Up] != 0;
        layer.depth = row.keyword(depths);
        layer.color = row.colour();
    }
    for (float& x : parts.position.x) x = row.number();
    parts.position.y = row.number();
}

void Read(Table_Row& row, Face_Brow& brow) {
    for (auto& sprite : brow.sprites) {
        if (!Opens(row, sprite, "Player_Brow_", 9)) continue;
        Placed(row, sprite, sprite.side_X);
        sprite.blink_Offset = row.number();
    }
    brow.color_ = Own_Color(row);
}

void Read(Table_Row& row, Face_Nose& nose) {
    for (auto& view : nose.states) {
        if (!Opens(row, view, "Player_Nose_", 9)) continue;
        Placed(row, view);
        view.plus = row.vector();
    }
    nose.color_ = Own_Color(row);
}

void Read(Table_Row& row, Face_Plus& plus) {
    Plain(row, plus.sprites, "Player_Face_Plus_");
    plus.color = row.colour(plus.color);
}

void Read(Table_Row& row, Face_Beard& beard) {
    for (auto& direction : beard.states) Plain(row, direction, "Player_Beard_");
    beard.color_ = Own_Color(row);
}

void Read(Table_Row& row, Face_Mouth& mouth) {
    Plain(row, mouth.states, "Player_Mouth_");
    mouth.color_ = Own_Color(row);
}

void Read(Table_Row& row, Face_Head_Parts& parts) {
    for (auto& layer : parts.sprites) {
        layer.sprite_Name = row.name();
        layer.enable = !layer.sprite_Name.empty();
        if (!layer.enable) {
            row.skip(5);
            continue;
        }
        row.flags(layer.names);
        layer.color = row.colour();
        layer.depth = row.keyword(depths);
    }
}

template <class Ids, class Record>
void Load(std::string_view kind, int headers, int columns, std::vector<Record>& records) {
    const std::string path = std::string("Dressing/Face/Database__Dressing__Face__").append(kind);
    load_parts({path, headers, columns}, count_of<Ids>, records, [](Table_Row& row, Record& record) {
        row.skip();
        Read(row, record);
    });
}

}  // namespace

void load_face_parts() {
    Load<Face_Eyes_Ids>("Eyes", 6, 405, face_Eyess);
    Load<Face_Eyes_Plus_Ids>("Eyes_Plus", 3, 19, face_Eyes_Pluss);
    Load<Face_Eyes_Parts_Ids>("Eyes_Parts", 3, 37, face_Eyes_Partss);
    Load<Face_Brow_Ids>("Brow", 4, 21, face_Brows);
    Load<Face_Nose_Ids>("Nose", 3, 21, face_Noses);
    Load<Face_Plus_Ids>("Face_Plus", 3, 17, face_Face_Pluss);
    Load<Face_Beard_Ids>("Beard", 4, 45, face_Beards);
    Load<Face_Mouth_Ids>("Mouth", 3, 52, face_Mouths);
    Load<Face_Head_Parts_Ids>("Head_Parts", 3, 25, face_Head_Partss);
}
