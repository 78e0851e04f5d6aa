#pragma once
#include <array>
#include <vector>

#include "engine/vec.h"

namespace _Dressing {

namespace Types {
// The colour of a part of the face.
struct Color_Common {
    Color color;
    struct {
        struct {
            std::array<Color, 2> colors;  // back and front of the head that its icon shows it on
        } head;
    } slot;
};

struct _Color {
    struct Heads {
        struct {
            Color back, front;  // the dark tint of the rim, and the light one over it
        } _color;
    };
    using Hairs = Heads;
    struct Bodys {
        struct {
            Color standard, foot_Fly;
        } _color;
    };

    std::vector<Heads> heads;
    std::vector<Bodys> bodys;
    std::vector<Hairs> hairs;
    std::vector<Color_Common> eyeballs, eyelids, noses, mouths;
};
}  // namespace Types

inline Types::_Color _color;

}  // namespace _Dressing
