/*
 * Gives names to the numbers by which faces and their parts are picked. The structs nest ints into
 * groups, and numbered<>() makes the objects that hold the ids: whole faces are numbered in one
 * go, the nine kinds of part each apart. An id therefore means something only together with the
 * list it came from, and since all of them are plain ints the compiler won't notice a mix-up.
 * Dressing__Term__Face goes the other way, from a face's id to whether it belongs to the groups
 * with glasses.
 */
#pragma once
#include "engine/ids.h"
// clang-format off

struct Gas_Mask_Ids {
    // Five ids to a copy. Whole faces hold two copies and the parts two more, so a colour added
    // here adds an id in four places.
    struct { int yellow, grey; } pink;
    struct { int yellow, white; } grey;
    struct { int orange_B; } yellow;
};
struct Plague_Doctor_Ids { int black, red; };

// Whole faces, as the wardrobe offers them.
struct Face_Ids {
    struct Glasses { struct { int blue_Light, grey_30; } black; };
    struct Surgical {
        // The same fifteen colours as in Cotton and in Face_Head_Parts_Ids::Colors, but each has
        // its own order: red is fourth here, second in Cotton and first in Colors. Carry a colour
        // across by its name, not by its distance from the start of a group.
        int greenblue, blue_A, blue_B, red, orange_A, orange_B, yellow, green_A, green_B, purple, pink, brown_A,
            brown_B, black, white;
    };
    struct Cotton {
        int black, red, orange_A, orange_B, yellow, green_A, green_B, greenblue, blue_A, blue_B, purple, pink, brown_A,
            brown_B, white;
    };

    struct {
        int eyes_3, eyes_2_5, eyes_Dot, eyes_Circle, eyes_Smile_A, eyes_Smile_B, eyes_Close, eyes_Helpless_A,
            eyes_Hostility, eyes_Cross, eyes_Crossover;
        struct { int small, large; } eyes_Ring;
        int brow_Dot__Eyes_2, brow_2_5__Eyes_1_5, brow_3__Eyes_Dot, brow_3_Outside__Eyes_Dot, brow_2__Eyes_Dot_Back,
            brow_3__Eyes_Dot_Back, eyes_Cat_3_2, eyes_Cat_4_3, eyes_Panda, eyes_Dot__Tear, eyes_Close__Tear, mario,
            brow_Dot_Pink__Eyes_3, fire;
        // Seven ids, two in eyes_Show and five in eyes_Cover. The tests at the end hand these two
        // groups over whole, so a new face with glasses has to go inside the right one to be
        // found.
        struct {
            struct { struct { Glasses inside; } frame; } eyes_Show;
            struct {
                struct { Glasses standard; } no_Frame;
                struct { Glasses standard; } frame;
                int flat_Upper_Black;
            } eyes_Cover;
        } glasses;
    } eyes;
    struct {
        int eyes_3__Mouth_Dot, eyes_2_5__Mouth_2__1_5, eyes_Dot__Mouth_Dot_A, eyes_Dot__Mouth_Dot_B,
            eyes_Dot__Mouth_3_1, eyes_Dot__Mouth_3_2, eyes_Circle__Mouth_Dot;
        struct { struct { int mouth_Dot, mouth_1_2; } a; struct { int mouth_1_1, mouth_2_1; } b; } eyes_Smile;
        int eyes_Close_2__Mouth_2_1, eyes_Close_2_5__Mouth_2_1, eyes_Close_2__Mouth_3_2, eyes_Helpless_A__Mouth_3_1,
            eyes_Helpless_A__Mouth_3_2, eyes_Dot__Mouth_Notch_Right_3_2, eyes_Dot_Right_Squint__Mouth_Smile_5__1_5,
            eyes_2__Mouth_Smile_7_2, eyes_Dot__Mouth_Smile_7_2, eyes_2__Mouth_Sad_5_2, eyes_Hostility__Mouth_1_2,
            eyes_Emoji_Small__Mouth_Smile_Side_4_2, eyes_Emoji_Large__Mouth_Notch_Right_3_2, eyes_Alien__Mouth_Dot;
        struct { struct { int mouth_Dot, mouth_2_1; } small; struct { int mouth_Dot, mouth_3_1; } large; } eyes_Ring;
        int brow_Dot__Eyes_2__Mouth_Dot, brow_Slant_2_2__Eyes_2__Mouth_Dot, eyes_Cat_3_2__Mouth_Cat_3_5__1,
            eyes_Cat_4_3__Mouth_Dot, brow_Arc_3_2_2_1_Inside__Eyes_Cat_4_3__Mouth_Dot,
            brow_3_1_Sp1_High__Eyes_Dot__Mouth_Dot, brow_3_1_Sp1_High__Eyes_Dot_Back__Mouth_Dot,
            brow_Arc_3_2_1_2_Inside__Eyes_Dot_Front__Mouth_Asymmetry, eyes_Evil_3_2_Triangle__Mouth_Red_3_1,
            eyes_Evil_3_3_Cross__Mouth_Red_3_1, eyes_Evil_3_3_Evil__Mouth_Evil_5_1, eyes_Pumpkin__Mouth_Pumpkin_9_2;
        // Six ids, as there is no flat pair to the one above. The mouth is part of the last name
        // here, so the Glasses struct doesn't fit, but eyes_Show and eyes_Cover must keep their
        // names for the tests.
        struct {
            struct {
                struct { struct { int black__Blue_Light___Mouth_3_1, black__Grey_30___Mouth_3_1; } inside; } frame;
            } eyes_Show;
            struct {
                struct { struct { int black__Blue_Light___Mouth_2_1, black__Grey_30___Mouth_2_1; } standard; } no_Frame;
                struct { struct { int black__Blue_Light___Mouth_1_2, black__Grey_30___Mouth_1_2; } standard; } frame;
            } eyes_Cover;
        } glasses;
        // The first two name a monocle and glasses but stand outside the glasses group, so the
        // tests at the end don't ask about them.
        int eyes_Slant_2_2__Monocle_Grey_Grey__Mouth_Asymmetry,
            eyes_Trapezoid_Right_3_1_Inside__Glasses_Heisei_Anchor_Red__Brow_Arc_3_5_1_5_Inside__Mouth_Lip_Thick_3_2,
            eyes_Dot__Face_Dot, eyes_Dot__Face_2_1;
    } mouth;
    struct {
        int eyes_3__Nose_Dot, eyes_Helpless_B__Nose_2_2, eyes_Skull__Nose_Dot_Black,
            eyes_Sans__Nose_Dot_Black__Mouth_Sans;
    } nose;
    struct { int eyes_Dot__Beard_n_Solid_5_2_1_1, eyes_Dot__Brow_Slant_3_2_Sp3__Beard_n_Dent_5_3_1_2; } beard;
    struct {
        int eyes_2_5__Face_Dot_Mole_Black, eyes_Dot__Mouth_Dot_Pink__Face_Dot_Narrow,
            eyes_Dot__Mouth_Dot_Pink__Face_2_1_Narrow, brow_Dot__Eyes_2__Mouth_Dot__Face_2_1_Narrow;
    } plus;
    struct {
        struct {
            // Sixty ids: surgical and cotton, each standard and slim, in fifteen colours.
            struct { struct { Surgical standard, slim; } surgical; struct { Cotton standard, slim; } cotton; } eyes_3;
        } mask;
        struct { struct { Cotton standard, slim; } mask; } goggle;
        // The matching part ids are under eyes_Parts.gas_Mask, spelled otherwise and not among the
        // head parts.
        struct { Gas_Mask_Ids standard, slim; } gaz_Mask;
        // Fifteen ids, and the part list has the same fifteen in another order: the single colours
        // come last here and first there. Match them by name.
        struct {
            Plague_Doctor_Ids white, black, grey;
            struct { Plague_Doctor_Ids _3, _4; } brown_B;
            int red, green, blue, purple, pink;
        } plague_Doctor;
        int kamado_Nezuko;
    } head_Parts;
    struct {
        int eyes_2_Socket, eyes_Dot_Socket_2, eyes_Dot_Socket_2_3, eyes_2_Down_Socket_2_3, eyes_Dot_Socket_Sharp,
            eyes_Dot_Right_Socket, brow_Arc_3_2_1_2_Inside__Eyes_Dot_Socket_2,
            brow_Arc_3_2_2_2_Inside__Eyes_Dot_Socket_2;
    } other;
    // An id like the others, outside all the groups.
    int empty;
};

// What they are made of. Each kind of part is numbered on its own.
struct Face_Eyes_Ids {
    int empty, eyeball__Rect__1_1, eyeball__Rect__1_1__Right_Outside, eyeball__Rect__1_2, eyeball__Rect__1__2_5,
        eyeball__Rect__1_3, eyeball__Rect__2_1, eyeball__Rect__2_5__1, eyeball__Trapezoid__Right__3_1,
        eyeball__Circle__2, eyeball__Smile_A, eyeball__Smile_B, eyeball__Helpless_A, eyeball__Helpless_B,
        eyeball__Hostility, eyeball__Cross, eyeball__Crossover, eyeball__Right__Slant_Inside__2_2,
        eyeball__Rect__1_2___Socket__Top__Rect__1_1, eyeball__Rect__1_3___Socket__Top__Rect__1_1,
        eyeball__Rect__1_1___Socket__Top__Rect__3_1, eyeball__Rect__1_1___Socket__Top__Rect__3_1__Outside,
        eyeball__Rect__1_1__Right_Inside___Socket__Top__Arc__3_2__2__2_5__1__Outside,
        eyeball__Rect__1_5__1___Socket__Top__Rect__2_5__1, eyeball__Rect__1_5__2___Socket__Bottom__Rect__1_5__1,
        eyeball__Rect__1_2___Socket__Slant_Outside__2_2, eyeball__Rect__1_1__Left___Socket__Top__Rect__2_1,
        eyeball__Rect__1_1__Left___Socket__Top__Rect__3_1, eyeball__Rect__1_1__Right___Socket__Rect__1_1__Left,
        eyeball__Rect__1_2___Socket__Outside__Rect__1_2, eyeball__Rect__1_1__Down___Socket__Outside__Rect__1_2,
        eyeball__Rect__1_1___Socket__Large__Rect__2_3, eyeball__Rect__1_2__Down___Socket__Large__Rect__2_3,
        eyeball__Rect__1_1___Socket__Sharp__3_2, eyeball__Rect__1_1___Socket__Circle__2,
        eyeball__Rect__1_1___Socket__Circle__3, eyeball__Rect__1_1___Tear, eyeball__Rect__2_1___Tear, emoji_Small,
        emoji_Large, mario, fire, cat_3_2, cat_4_3, panda, alien;
    // A name can't start with a digit in C++, hence the underscore in front of such members.
    struct { int _3_2__Triangle, _3_3__Cross, _3_3__Evil; } evil;
    int pumpkin, skull, sans;
};
// With a single id, the default 0 in Dressing_Face needs no choice made.
struct Face_Eyes_Plus_Ids { int empty; };
struct Face_Eyes_Parts_Ids {
    struct Glasses { int blue_Light, grey_30; };
    // No empty here, nor for the nose, the beard and the head parts: a face without one leaves
    // enable false in its Optional.
    struct {
        struct { struct { Glasses inside; } frame; } eyes_Show;
        struct {
            struct { Glasses standard; } no_Frame;
            struct { Glasses standard; } frame;
            struct { int black; } flat;
        } eyes_Cover;
        struct { int red; } heisei_Anchor;
        struct { struct { struct { int light, dark; } black; } standard, slim; } goggle;
    } glasses;
    struct { int grey; } monocle;
    struct { Gas_Mask_Ids standard, slim; } gas_Mask;
};
struct Face_Brow_Ids {
    int empty;
    struct { int _3_1__High_2; } rect;
    struct {
        struct { int _3_2__1_2, _3_2__2_1, _3_2__2_2; } inside;
        struct { int _2__1_5___1_5__2__0_5__Space_3, _3_2__2_1__Space_3, _3_5__1_5___2_5__2_5__1__Space_3; } outside;
    } arc;
};
struct Face_Nose_Ids { struct { int _1_1, _1_1__Black, _1_1__Skull, _2_2; } rect; };
struct Face_Plus_Ids { int empty; struct { int _1_1__Pink, _2_1__Pink; } rect; int mole__Rect__1_1__Black; };
struct Face_Beard_Ids { int n_Solid__5_2, n_Dent__5_3; };
struct Face_Mouth_Ids {
    // Two ids under one group, so the mouth's empty entry is written mouth.empty.empty. It picks a
    // table entry, unlike the state mouth._null, which has none.
    struct { int empty, standard; } empty;
    struct { int _1_1, _1_1__Upper, _1_2, _2_1, _2__1_5, _3_1, _3_2; } rect;
    struct { int _5__1_5, _7_2; struct { int _3__1_5, _4__1_5, _4_2; } asymmetry; } smile;
    struct { int _5_2; } sad;
    struct { int _3_2, _3_5__2; } notch_Right;
    int lip_Thick__3_2;
    struct { int _3_5__1; } cat;
    struct { int _3_1; } red;
    struct { int _5_1; } evil;
    struct { int _9_2; } pumpkin;
    struct { int _7_2; } sans;
};
struct Face_Head_Parts_Ids {
    struct Colors {
        int red, orange_A, orange_B, yellow, green_A, green_B, greenblue, blue_A, blue_B, purple, pink, brown_A,
            brown_B, black, white;
    };
    int bamboo_Tube_Kamado_Nezuko;
    // Surgical and cotton share one struct here, so their colours run in the same order, which
    // they don't in Face_Ids.
    struct { struct { Colors standard, slim; } surgical, cotton; } mask;
    struct {
        int red, green, blue, purple, pink;
        struct { Plague_Doctor_Ids _3, _4; } brown_B;
        Plague_Doctor_Ids white, grey, black;
    } plague_Doctor;
};

// One member for each table of parts. Each has its own call of numbered<>(), so adding an id to
// one kind leaves the numbers of the other eight alone.
struct Face_Part_Ids {
    Face_Eyes_Ids eyes = numbered<Face_Eyes_Ids>();
    Face_Eyes_Plus_Ids eyes_Plus = numbered<Face_Eyes_Plus_Ids>();
    Face_Eyes_Parts_Ids eyes_Parts = numbered<Face_Eyes_Parts_Ids>();
    Face_Brow_Ids brow = numbered<Face_Brow_Ids>();
    Face_Nose_Ids nose = numbered<Face_Nose_Ids>();
    Face_Plus_Ids face_Plus = numbered<Face_Plus_Ids>();
    Face_Beard_Ids beard = numbered<Face_Beard_Ids>();
    Face_Mouth_Ids mouth = numbered<Face_Mouth_Ids>();
    Face_Head_Parts_Ids head_Parts = numbered<Face_Head_Parts_Ids>();
};
// clang-format on

namespace _Dressing::_id {
inline constexpr auto face = numbered<Face_Ids>();
// Ids of parts, where face above has ids of whole faces: the two differ by one underscore and both
// give ints.
inline constexpr Face_Part_Ids _face{};
}  // namespace _Dressing::_id

struct Dressing__Term__Face {
    // The glasses structs have no name, so auto& takes their type; the references stay good
    // because face lives as long as the program.
    static constexpr auto& plain = _Dressing::_id::face.eyes.glasses;
    static constexpr auto& with_Mouth = _Dressing::_id::face.mouth.glasses;

    // Asks about up to four groups and stops at the first that holds I. For a face from
    // with_Mouth.eyes_Cover the first three say no and the fourth yes.
    static constexpr bool Glasses(int I) { return Glasses__Eyes_Show(I) || Glasses__Eyes_Cover(I); }
    static constexpr bool Glasses__Eyes_Show(int I) { return in(plain.eyes_Show, I) || in(with_Mouth.eyes_Show, I); }
    static constexpr bool Glasses__Eyes_Cover(int I) { return in(plain.eyes_Cover, I) || in(with_Mouth.eyes_Cover, I); }
};
