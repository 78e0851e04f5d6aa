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
    struct Head_Ids {
        int mouth;
        struct { int lower, upper; } back, middle;
        struct { int upper; } front;
        int number;
    };
    struct Layer_Ids       { int back, middle, front, number; };
    struct Body_Ids        { int middle, upper; };
    struct Lower_Depth_Ids { int back; struct { int back, front; } middle; int front; };
    struct Back_Depth_Ids  { int back; struct { int back, front; } middle, front; };

    static constexpr Depth_Ids _depth = numbered<Depth_Ids>();
    static constexpr Head_Ids _head = numbered<Head_Ids>();
    static constexpr Layer_Ids _layer = numbered<Layer_Ids>();  // the three sprites of a head, or of a hand
    static constexpr Body_Ids _body = numbered<Body_Ids>();
    static constexpr Lower_Depth_Ids _lower_Depth = numbered<Lower_Depth_Ids>();
    static constexpr Back_Depth_Ids _back_Depth = numbered<Back_Depth_Ids>();

    // The kinds of each part, among which clothes choose.
    struct Neck_Ids { int skin, white, number; };
    struct Upper_Ids {
        int clavicle, clavicle_Dark, full, upper, lower, shirt, shirt_Upper, waistcoat, coat, collar, camisole;
        struct { int upper, lower; } tie, bowtie;
        int poloneck, robe, bikini;
        struct { int standard, buckle, thin, rope_Side; } belt;
        struct { int belt, bowknot; } kimono;
        int scarf, neckerchief, cape, oxygen_Tank, among_Us;
        struct { int standard, speckle; } hide;
        int skeleton, number;
    };
    struct Lower_Ids {
        int standard, pantie, skirt;
        struct { int _short, middle, _long, princess; } dress;
        struct { int middle, _long; } robe;
        int coat;
        struct { int _short, middle; } gown;
        int leaf;
        struct { int standard, speckle; } hide;
        int skeleton, number;
    };
    struct Back_Ids { int neckerchief, cape, oxygen_Tank, among_Us, kimono_Bowknot, number; };
    struct Hand_Ids { int standard, cover, kimono, number; };
    struct Leg_Ids  { int full, bell, lower, empty, number; };
    struct Foot_Ids { int shoes, boots, large, fly, number; };
    template <class Ids> struct Kinds { Ids id; };

    static constexpr Kinds<Neck_Ids> neck_Sprite{numbered<Neck_Ids>()};
    static constexpr Kinds<Upper_Ids> body_Upper_Sprite{numbered<Upper_Ids>()};
    static constexpr Kinds<Lower_Ids> body_Lower_Sprite{numbered<Lower_Ids>()};
    static constexpr Kinds<Back_Ids> body_Back_Sprite{numbered<Back_Ids>()};
    static constexpr Kinds<Hand_Ids> hand_Sprite{numbered<Hand_Ids>()};
    static constexpr Kinds<Leg_Ids> leg_Sprite{numbered<Leg_Ids>()};
    static constexpr Kinds<Foot_Ids> foot_Sprite{numbered<Foot_Ids>()};

    static constexpr struct { Color on; } menu_Bg_Color{rgb(0x00B7EE)};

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
    struct Body_Lower_Sprites { __Sprite sprite; int depth; };         // _lower_Depth
    struct Body_Back_Sprites  { __Sprite sprite; int depth; };         // _back_Depth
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
