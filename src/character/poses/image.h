#pragma once
#include <cstdint>
#include <vector>

#include "character/poses/ids.h"
#include "character/sides.h"
#include "engine/sprite.h"
// clang-format off

// A record for each kind of a part and each pose. Most poses share theirs with others, so each is kept once.
template <class Record>
struct Pose_Table {
    std::vector<Record> records;
    std::vector<std::uint16_t> cells;  // kind after kind, pose after pose

    const Record& operator()(int Kind, int Img) const { return records[cells[Kind * pose.number + Img]]; }
    const Record& operator()(int Img) const { return records[cells[Img]]; }  // of a part that has one kind only
};

// Where the joints of the body lie in every pose, and which picture each piece shows: _Image.leg_Sprites(kind, pose).
struct _Image {
    struct Depth_Ids       { int back, front, number; };
    struct Layer_Ids       { int back, middle, front, number; };
    struct Body_Ids        { int middle, upper; };

    static constexpr Depth_Ids _depth = numbered<Depth_Ids>();
    static constexpr Layer_Ids _layer = numbered<Layer_Ids>();  // the three sprites of a head, or of a hand
    static constexpr Body_Ids _body = numbered<Body_Ids>();

    // The kinds of each part, among which clothes choose.
    struct Neck_Ids { int skin, white, number; };
    struct Foot_Ids { int shoes, boots, large, fly, number; };
    template <class Ids> struct Kinds { Ids id; };

    static constexpr Kinds<Neck_Ids> neck_Sprite{numbered<Neck_Ids>()};
    static constexpr Kinds<Foot_Ids> foot_Sprite{numbered<Foot_Ids>()};

    struct __Sprite {
        bool enable = false;
        Picture_Id picture{};  // of the whole name: "Player_Arm_Upper_Back"
        Vec2 size, position, scale{1, 1};
        float angle = 0;
    };
    struct Pivot_ { Vec2 position; float angle = 0; };
    struct Joint_ { Pivot_ pivot; };

    struct Head_Sprites { struct { float angle; } root; struct { Vec2 scale; float angle; } pivot; Vec2 offset; };
    struct Neck_Sprites { Pivot_ pivot; Vec2 offset; __Sprite sprite; };
    struct _Body_Pivot_Body { Pivot_ pivot; Vec2 offset; };
    struct Body_Pivots {
        struct { _Body_Pivot_Body upper, middle, lower; } body;
        Joint_ head, neck;
        Right_Left<Joint_> arm, leg;
    };
    struct Body_Upper_Sprites { __Sprite upper, middle; int depth; };  // _depth
    struct Body_Lower_Sprites { __Sprite sprite; int depth; };         // back; middle, back and front; front
    struct Body_Back_Sprites  { __Sprite sprite; int depth; };         // back; middle and front, each back and front
    struct _Arm_Pivot  { struct { Pivot_ pivot; Vec2 offset; } upper; Joint_ lower, sleeve, hand; };
    struct _Arm_Sprite { __Sprite uppers[2], lowers[2], sleeve; };     // by _depth
    struct _Hand_Sprite {
        struct { Pivot_ pivot; Vec2 offset; float angle; __Sprite sprites[3]; } hand;  // by _layer
        Joint_ handheld, plus;
    };
    struct _Leg_Pivot { struct { Pivot_ pivot; Vec2 sprite_Offset; } upper, lower; Joint_ foot; };
    struct Leg_Pivots : Right_Left<_Leg_Pivot> { Pivot_ pivot; };
    struct _Leg_Sprite  { __Sprite upper, lower; };
    struct _Foot_Pivot  { Joint_ lower, upper; };
    struct _Foot_Sprite { __Sprite lower, upper; };
    struct _Plus_Sprite { Pivot_ pivot; __Sprite sprite; int depth; Color _color; };  // _depth, on a hand
    struct Plus_Sprites { _Plus_Sprite body; Right_Left<_Plus_Sprite> hand; };
    using Arm_Pivots = Right_Left<_Arm_Pivot>;
    using Arm_Sprites = Right_Left<_Arm_Sprite>;
    using Hand_Sprites = Right_Left<_Hand_Sprite>;
    using Leg_Sprites = Right_Left<_Leg_Sprite>;
    using Foot_Pivots = Right_Left<_Foot_Pivot>;
    using Foot_Sprites = Right_Left<_Foot_Sprite>;

    Pose_Table<Head_Sprites> head_Sprites;
    Pose_Table<Neck_Sprites> neck_Sprites;
    Pose_Table<Body_Pivots> body_Pivots;
    Pose_Table<Body_Upper_Sprites> body_Upper_Sprites;
    Pose_Table<Body_Lower_Sprites> body_Lower_Sprites;
    Pose_Table<Body_Back_Sprites> body_Back_Sprites;
    Pose_Table<Arm_Pivots> arm_Pivots;
    Pose_Table<Arm_Sprites> arm_Sprites;
    Pose_Table<Hand_Sprites> hand_Sprites;
    Pose_Table<Leg_Pivots> leg_Pivots;
    Pose_Table<Leg_Sprites> leg_Sprites;
    Pose_Table<Foot_Pivots> foot_Pivots;
    Pose_Table<Foot_Sprites> foot_Sprites;
    Pose_Table<Plus_Sprites> plus_Sprites;
};
inline struct _Image _Image;
