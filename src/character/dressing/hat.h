#pragma once
#include <array>
#include <string>
#include <vector>

#include "character/dressing/head.h"
#include "core/sprite_depth.h"
#include "engine/ids.h"
#include "engine/vec.h"
// clang-format off

// The kinds that the records of hats speak of: `_Dressing::_hat`.
struct Hat_Kinds {
    struct Name {                                   // a layer has a picture of its own for this pose of the head
        struct { int down, slide, mouth; } standard;
        struct { struct { int upper, lower; } down; int mouth; } front;
        struct { int up; } back;
        int number;
    };
    struct Offset_Disable { int slide_Head, press_Down__Ready__Head, number; };
    struct Head_Name { int face, number; };
    struct Depth { int back, front; };
    struct Depths { struct { int back; } _side, _back; int number; };

    int number = _Sprite::number.hats;              // of layers
    Name name = numbered<Name>();
    struct { Offset_Disable offset_Disable = numbered<Offset_Disable>(); } pivot;
    struct { Head_Name name = numbered<Head_Name>(); } head;
    Depth depth = numbered<Depth>();
    Depths _depth = numbered<Depths>();
};
inline constexpr Hat_Kinds hat_Kinds{};

// Anything worn on the head: a stack of tinted pictures, and what it does to the head under it.
struct Dressing_Hat {
    struct Layer {
        bool enable = false;
        std::string sprite_Name;
        std::array<bool, hat_Kinds.name.number> names{};
        Color color = rgb(0xFFFFFF);
        int depth = hat_Kinds.depth.front;
        std::array<bool, hat_Kinds._depth.number> depths{};   // a front layer goes behind the head in these views
    };

    std::array<Layer, hat_Kinds.number> hat;
    struct {
        bool common = false;                        // the upper and lower hair show,
        struct { bool change = false; } cover;      // cut at the brim
        bool back = false;
    } hair;
    struct : Head_Pivot {
        bool _lock = false;                         // these places hold in place of the head's
        struct { std::array<Vec2, 2> position{}; } nose_Plus;    // by nose state, while the hat hides the nose
        std::array<bool, hat_Kinds.pivot.offset_Disable.number> offset_Disables{};
    } pivot;
    struct {
        int depth = 0;                              // 0: the face lies under the hat; 1: over it
        struct { bool head, brow, eyes, eyes_Parts, nose, beard, mouth, face_Plus; } disable{};
        struct { struct { bool lock_ = false; Color value = rgb(0xFFFFFF); } color_; } brow;
    } face;
    struct { std::array<bool, hat_Kinds.head.name.number> names{}; } head;
};

namespace _Dressing {
inline constexpr auto& _hat = hat_Kinds;
inline std::vector<Dressing_Hat> hats;
}
