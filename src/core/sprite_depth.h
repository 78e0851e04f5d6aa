/*
 * Lays out the draw depths of the game as nested structs of ints, one int for each sprite or part
 * that is drawn. The counts at the top set the lengths of the rows, one set of character parts
 * serves both the world and the menu, and the constant at the end is what other code reads. The
 * numbers themselves come from sprite_depth.cpp, apart from the few given here as defaults. A new
 * member therefore needs a place there too, unless it sits in a record that is numbered whole.
 */
#pragma once
#include <array>

#include "engine/ids.h"
// clang-format off

// Of how many sprites a cell is made.
struct Tile_Number {
    static constexpr int layers = 5;                          // _Tile::Sprite__Depth: back, middle, front, two of wires
    // The first number also sets the length of Tile_Row, so it must stay the largest; a layer with
    // more sprites would be numbered past the end of its row.
    static constexpr int numbers[layers] = {4, 4, 4, 1, 1};   // of the sprites of each
};

// Of how many sprites the parts of a character's rig are made.
struct Rig_Number {
    // Changing a count resizes the rows and shifts the depths behind which they were numbered.
    // legs and hairs need more care, because sprite_depth.cpp names leg_Middles 0 and 1 and
    // hair_Middles 8 and 9 by hand.
    int foots = 2, legs = 2, arms = 8, hands = 3, hairs = 10, head = 6, handhelds = 8, objects = 40;
    int hats = 4;                                                          // lower ones, and as many upper ones
    int head_Parts = 4, eyes_Parts = 4, uppers = 5, lowers = 2;
};

// In front of what each thing is drawn: larger depths lie in front. sprite_depth.cpp numbers them, from back to front.
struct _Sprite {
    // A constant of a complete type, so that its members can serve as array lengths below.
    static constexpr Rig_Number number{};
    static constexpr int characters = 22;                                  // the player is 0 and in front; guest 0 is 2
    template <int N> using Row = std::array<int, N>;

    // Numbered whole, so _1 lies at the back and _5 in front: weather_Back gets 6 to 10.
    struct Lines { int _1, _2, _3, _4, _5; };
    struct Back__Front { int back, front; };
    // The order of the two members counts: soil gets 11 and 12 for its back strip, inside first,
    // then 13 and 14 for its front one.
    struct Strip { int inside, surface; };
    struct Strips { Strip back, front; };
    // Its members are numbered one at a time with other parts between them, so their order here
    // doesn't decide what covers what.
    struct Face { int mouth, nose, eyes_Plus, eye_Socket, eyeball, beard; };

    struct Player_Images {
        // In a tile: between its back and its front, while the character sits or lies in it.
        Row<number.foots> foot_Tile_Backs, foot_Tile_Fronts;
        Row<number.legs> leg_Tiles;
        Row<number.arms> arm_Tiles;
        Row<number.handhelds> handheld_Tiles;

        int plus_Back, hat_Trilinear_Back, body_Back_Back, neck, plus_Body, brow_Back, brow_Front, hat_Trilinear_Front,
            plus_Front;
        Row<number.objects> objects_Backs, objects_Middle_Backs, objects_Middle_Fronts, objects_Fronts;
        Row<number.handhelds> handheld_Back_Backs, handheld_Back_Middles, handheld_Back_Fronts, handheld_Middle_Backs,
            handheld_Middle_Middles, handheld_Middle_Fronts, handheld_Front_Backs, handheld_Front_Fronts;
        Row<number.hairs> hair_Back_Backs, hair_Backs, hair_Middles, hair_Fronts;
        Row<number.arms> arm_Back_Backs, arm_Back_Fronts, arm_Middles, arm_Front_Backs, arm_Front_Fronts, arm_Objects;
        Row<number.foots> foot_Back_Backs, foot_Back_Fronts, foot_Middle_Backs, foot_Middle_Fronts, foot_Front_Backs,
            foot_Front_Fronts;
        Row<number.legs> leg_Backs, leg_Middles, leg_Fronts;
        Row<number.hats> hat_Lower_Back_Backs, hat_Upper_Back_Backs, hat_Lower_Back_Fronts, hat_Upper_Back_Fronts,
            hat_Lower_Middles, hat_Upper_Middles, hat_Lower_Fronts, hat_Upper_Fronts;
        Row<number.head> head_Backs, head_Fronts;
        Face face_Back_Back, face_Back_Front, face_Front;
        // The middle face is split because its beard is numbered much later, after the middle hats
        // and arm_Front_Backs, and so covers them.
        struct { int mouth, nose, eyes_Plus, eye_Socket, eyeball; } face_Middle_1;
        struct { int beard; } face_Middle_2;
        Row<number.head_Parts> head_Part_Back_Back_Backs, head_Part_Back_Back_Fronts, head_Part_Back_Front_Backs,
            head_Part_Back_Front_Fronts, head_Part_Middle_Back_Backs, head_Part_Middle_Back_Fronts,
            head_Part_Middle_Front_Backs, head_Part_Middle_Front_Fronts, head_Part_Front_Back_Backs,
            head_Part_Front_Back_Fronts, head_Part_Front_Front_Backs, head_Part_Front_Front_Fronts;
        Row<number.eyes_Parts> eyes_Part_Back_Back_Backs, eyes_Part_Back_Back_Fronts, eyes_Part_Back_Front_Backs,
            eyes_Part_Back_Front_Fronts, eyes_Part_Middle_Backs, eyes_Part_Middle_Fronts, eyes_Part_Front_Backs,
            eyes_Part_Front_Fronts;
        int face_Plus_Lower_Back_Back, face_Plus_Upper_Back_Back, face_Plus_Lower_Back_Front,
            face_Plus_Upper_Back_Front, face_Plus_Lower_Front_Back, face_Plus_Upper_Front_Back,
            face_Plus_Lower_Front_Front, face_Plus_Upper_Front_Front;
        int body_Back_Middle_Back, body_Back_Middle_Front, body_Back_Front_Back, body_Back_Front_Front;
        // Row 1 is numbered before row 0 at each index, [1][0], [0][0], [1][1], [0][1] and so on,
        // so row 0 covers row 1 part by part.
        std::array<Row<number.uppers>, 2> body_Upper_Backs, body_Upper_Fronts;
        // leg_Middles[0] is numbered just before body_Lower_Middle_Backs and leg_Middles[1] just
        // after, which puts that part of the body between the legs.
        Row<number.lowers> body_Lower_Backs, body_Lower_Middle_Backs, body_Lower_Middle_Fronts, body_Lower_Fronts;
    };
    struct Player_Image_ {                         // all characters whose states lie equally far in front
        // One row for the whole group, numbered before the standard parts of its 22 characters,
        // while handheld_Fronts follows them all. The handheld rows in Player_Images belong to a
        // single character.
        Row<number.handhelds> handheld_Backs;
        std::array<Player_Images, characters> images;
        Row<number.handhelds> handheld_Fronts;
    };
    using Tile_Row = Row<Tile_Number::numbers[0]>;        // a depth for each sprite of a layer; wires have one
    using Objects = std::array<Row<number.objects>, 100>;

    // The order of these members is not the drawing order: tiles[2], for one, is numbered after
    // tiles__Front__Back and after the characters of player.front.back.
    struct _Depth {
        // Numbered whole and first, so here the declaration does set the order: color 0, shader 1,
        // weather__Thunder 2, background 3 and 4, camera 5.
        struct { int color, shader, weather__Thunder; Back__Front background; int camera; } bg;
        Lines weather_Back;
        Strips soil;
        Lines weather_Middle;
        std::array<Tile_Row, Tile_Number::layers> tiles;                  // by _Tile::Sprite__Depth
        Tile_Row tiles__Middle__Back, tiles__Front__Back, tiles__Front__Front, tiles__Transparent;
        int tile_String, tile_Effect_Back;
        struct { int bg_Color, tile_Color; } toggle_Mode;
        int grid, effect_Back;
        Row<number.objects> objects_Plus;
        Objects objects_Back;
        struct { struct { Player_Image_ back, front; } front; Player_Image_ standard; } player;
        int tile_Effect_Front;
        Objects objects_Front;
        // The front strip names surface before inside, the reverse of Strip, so from back to front
        // the four are inside, surface, surface, inside.
        struct { Strip back; struct { int surface, inside; } front; } earth_Crust, cloud;
        Lines weather_Front;
        int player_Name;
        Back__Front effect_Front, view_Mask;
        int guide;

        // Those of what lies over the world count from 0 or from where their page starts.
        struct {
            struct {
                // start must not be passed to a Count, which would replace the 10. border and bg
                // get 0 and 1, counted apart from it.
                int start = 10, border, bg;
                std::array<Tile_Row, Tile_Number::layers> tiles;
                int tile_String;
                struct { int bg, icon; } mark;
                int cursor;
            } tile;
            struct {
                struct { int start = 10; struct { int _2, _1; } border; int bg, text = 350; } slot;
                // This and the fixed depths below keep the values written here, as no Count
                // reaches them.
                int cursor = 380;
                struct { int bg = 390, icon = 391, text = 392; } price;
                struct { int bg = 398, icon = 399; } mark;
            } dressing;
            struct { int start = 10; } player_Image;
            Player_Images player_Images;
            struct { int expand = 399; } slot;
        } menu;
        // Numbered whole from 500: its 18 ints run from bg.middle at 500 to button_Close at 517. A
        // member added in the middle moves the later ones up by one.
        struct Message {
            struct { int middle, side; } bg;
            int check_Box;
            struct Button { struct { int _2, _1; } bg; int icon; } button;
            struct {
                struct { int bg; struct { struct { int _2, _1; } border; int bg, icon, item; } slot; } item;
                struct { Button button; } panel;
            } unlock;
            struct { int bitmap, dynamic; } text;
            int button_Close;
        } message;
        struct Note { int bg; struct { int bitmap, dynamic; } text; } note;
        // bg gets 600 and the two texts 601 and 602.
        struct { struct { int bg; Row<2> texts; } text; } tutorial;
    } depth;
};
// From here on the plain name means this variable, which hides the type, so the type must be
// written with struct in front.
extern const struct _Sprite _Sprite;
