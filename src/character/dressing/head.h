#pragma once
#include <array>
#include <string>
#include <vector>

// clang-format off
// Which optional pictures a head or its hair may have, and the head's shape.
struct Head_Kinds {
    struct {
        struct { int joint = 0, bald = 1; } standard;
        struct { struct { int standard = 2, cover = 3; } slim; } side;
        struct { int bald = 4; } back;
        int number = 5;
    } name;
    struct { int standard = 0, slim = 1; } type;
};
struct Hair_Kinds {
    struct {
        struct {
            struct { int slide = 0; } standard;
            struct { int down = 1; } front;
            struct { int up = 2; } back;
            int number = 3;
        } common;
        struct {
            struct { int up = 0, slide = 1; } standard;
            int number = 2;
        } back;
    } name;
};
inline constexpr Head_Kinds head_Kinds{};
inline constexpr Hair_Kinds hair_Kinds{};

// Where the pieces of a head sit, from the middle of its pictures.
struct Head_Pivot {
    struct Y_ { float y = 0; };
    Y_ upper, hair, hat;
    struct { struct { float standard = 0, side = 0, front = 0; } x; } face;
    struct { struct { float standard_Interval = 0, side = 0; } x; float y = 0; } eyes;
    Y_ nose, lower;
};
// clang-format on

struct Dressing_Head {
    struct Hairs {
        bool enable = false;
        std::string sprite_Name;
    };
    struct Hair_Set {
        Hairs upper, lower, back;  // `back` stands for both others when the head is seen from behind
        std::array<bool, hair_Kinds.name.common.number> names{};
    };
    struct Cover : Hair_Set {  // under a hat that covers the hair
        bool change = false;
        struct {
            bool change = false;
            Head_Pivot::Y_ upper, hair, hat, eyes, nose;
        } pivot;
    };
    struct Back : Hairs {  // what hangs down the back
        std::array<bool, hair_Kinds.name.back.number> names{};
    };

    Head_Pivot pivot;
    struct {
        struct {
            std::string sprite_Name;
            int type = 0;
            std::array<bool, 1> skips{};  // what a hat asks for in vain
            std::array<bool, head_Kinds.name.number> names{};
        } head;
        struct {
            std::string sprite_Name;
        } mouth;
        struct {
            Hair_Set standard;
            Cover cover;
            Back back;
        } hair;
    } sprite;
};

namespace _Dressing {
inline constexpr const Head_Kinds& _head = head_Kinds;
inline constexpr const Hair_Kinds& _hair = hair_Kinds;
inline std::vector<Dressing_Head> heads;
bool Term__Head__Cover__Pivot__Change(int Head_Id, int Hat_Id);  // under this hat the head's pieces sit elsewhere
}  // namespace _Dressing
