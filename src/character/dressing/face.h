/*
 * Holds the tables that a character's face is put together from. A Dressing_Face keeps ids that
 * pick entries in the tables of parts, and an entry keeps the pictures, places and colours to
 * draw. Inside an entry the arrays are sized and indexed by the numbers of face_Kinds, so a state,
 * a side or a layer is a plain array index. The tables are vectors that start empty and have to be
 * filled before an id can be followed.
 */
#pragma once
#include <array>
#include <string>
#include <vector>

#include "engine/picture.h"

// The small numbers by which the parts of a face are picked.
struct Face_Kinds {
    struct Depth {
        int back = 0, front = 1;
    };
    struct Layers {
        int number = 4;
    };
    // number counts the kinds before it and sizes the arrays they index: standard and side are 0
    // and 1, so it is 2. A new kind has to raise it.
    struct Views {
        int standard = 0, side = 1, number = 2;
    };

    int right = 0, left = 1;
    // clang-format off
    struct {
        struct { int eyeball = 0, socket = 1, number = 2; } type;
        struct {
            int standard = 0, blink = 1, tumble = 2, kiss = 3, defecate = 4, sleep = 5, shy = 6, sneeze = 7, tear = 8,
                number = 9;
        } state;
    } eyes;
    struct {
        Layers sprite;
        struct { int standard = 0, standard_Up = 1, side = 2, front = 3, number = 4; } sprite_Name;
        Depth depth;
    } eyes_Parts;
    Views nose;
    struct {
        Views direction;
        struct { int standard = 0, horizontal = 1, vertical = 2, number = 3; } state;
    } beard;
    struct {
        struct {
            int standard = 0, side = 1, horizontal = 2, vertical = 3, sneeze = 4, defecate = 5, piss = 6, number = 7;
            // Equal to number, so it lies one past the last of the seven states: test for it
            // before indexing Face_Mouth::states.
            int _null = 7;  // no mouth, and no entry in a mouth's table
        } state;
    } mouth;
    struct {
        Layers sprite;
        struct { int standard_Joint = 0, standard_Up_Joint = 1, number = 2; } name;
        struct { int standard = 0, standard_Up = 1, side = 2, front = 3, back = 4; } state;
        Depth depth;
    } head_Parts;
    struct { int standard = 0, side = 1, front = 2, number = 3; } direction;
    // clang-format on
};
// Being constexpr, its plain int members can serve as array sizes below.
inline constexpr Face_Kinds face_Kinds{};

// A colour of the part's own, which holds over the outfit's.
struct Face_Color {
    bool lock_ = false;
    Color value;
    Color over(Color outfit) const { return lock_ ? value : outfit; }
};

// One picture on the face. Its whole name is looked up when the table is read.
struct Face_Sprite {
    bool enable = false;
    Picture_Id picture = 0;
    Vec2 size, scale{1, 1}, position;
};
template <class Part>
using Face_Pair = std::array<Part, 2>;  // right, left

struct Face_Eyes {
    struct States : Face_Sprite {
        Face_Color color_;
        float side_X = 0, angle = 0;
    };
    template <class Part>
    using Layers = std::array<Part, face_Kinds.eyes.type.number>;
    // Indexed by state, then side, then layer: the left socket in a blink is states[1][1][1].
    std::array<Face_Pair<Layers<States>>, face_Kinds.eyes.state.number> states;
    // Has no index for the state: one place for each side and layer, beside the position each
    // state's sprite has.
    Face_Pair<Layers<Vec2>> position;
};

struct Face_Eyes_Plus {
    struct Sprites : Face_Sprite {
        Color color;
    };
    Face_Pair<Sprites> sprites;
};

// Glasses and the like.
struct Face_Eyes_Parts {
    struct Sprites {
        bool enable = false, standard_Up = false;
        std::array<Picture_Id, face_Kinds.eyes_Parts.sprite_Name.number> pictures{};
        int depth = 0;
        Color color;
    };
    std::array<Sprites, face_Kinds.eyes_Parts.sprite.number> sprites;
    // x changes with the direction, y is the same for all three.
    struct {
        std::array<float, face_Kinds.direction.number> x{};
        float y = 0;
    } position;
};

struct Face_Brow {
    struct Sprites : Face_Sprite {
        float side_X = 0, blink_Offset = 0;
    };
    Face_Pair<Sprites> sprites;
    Face_Color color_;
};

struct Face_Nose {
    struct States : Face_Sprite {
        Vec2 plus;  // where a bubble hangs
    };
    std::array<States, face_Kinds.nose.number> states;
    Face_Color color_;
};

// Cheeks and moles.
struct Face_Plus {
    Face_Pair<Face_Sprite> sprites;
    Color color{0, 0, 0, 0};
};

struct Face_Beard {
    // The direction comes first here and the state second, the other way round from the eyes: side
    // and vertical is states[1][2].
    std::array<std::array<Face_Sprite, face_Kinds.beard.state.number>, face_Kinds.beard.direction.number> states;
    Face_Color color_;
};

struct Face_Mouth {
    std::array<Face_Sprite, face_Kinds.mouth.state.number> states;
    Face_Color color_;
};

// Masks and the like.
struct Face_Head_Parts {
    struct Sprites {
        bool enable = false;
        std::string sprite_Name;
        std::array<bool, face_Kinds.head_Parts.name.number> names{};
        Color color;
        int depth = 0;
    };
    std::array<Sprites, face_Kinds.head_Parts.sprite.number> sprites;
};

// A face names an entry in each table of parts.
struct Dressing_Face {
    // For kinds whose id lists have no empty entry: the flag says there is none, as id 0 can't.
    struct Optional {
        bool enable = false;
        int id = 0;
    };
    struct {
        int id = 0;
        Vec2 position_Offset;
    } eyes;
    struct : Optional {
        Vec2 position_Offset;
    } eyes_Parts;
    int eyes_Plus = 0, brow = 0, face_Plus = 0, mouth = 0;
    Optional nose, beard, head_Parts;
    struct {
        struct {
            std::string sprite_Name;
            std::array<Color, 2> colors;  // back, front
        } head;
    } slot;  // what its icon is drawn on
};

namespace _Dressing {
// Another name for face_Kinds, not for a face; _Dressing::_id has a _face of its own, which hides
// this one there.
inline constexpr const Face_Kinds& _face = face_Kinds;
// A reference into one of these vectors dies when that vector grows, so keep ids across a load.
inline std::vector<Dressing_Face> faces;
inline std::vector<Face_Eyes> face_Eyess;
inline std::vector<Face_Eyes_Plus> face_Eyes_Pluss;
inline std::vector<Face_Eyes_Parts> face_Eyes_Partss;
inline std::vector<Face_Brow> face_Brows;
inline std::vector<Face_Nose> face_Noses;
inline std::vector<Face_Plus> face_Face_Pluss;
inline std::vector<Face_Beard> face_Beards;
inline std::vector<Face_Mouth> face_Mouths;
inline std::vector<Face_Head_Parts> face_Head_Partss;
}  // namespace _Dressing
