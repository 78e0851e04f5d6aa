#pragma once
#include <bitset>
#include <cstdint>
#include <span>
#include <string_view>
#include <vector>

#include "data/expand.h"
#include "engine/ids.h"
#include "engine/vec.h"

// The catalogue of all kinds of tile: their ids, and a record for each. Filled once at the start, only read afterwards.
struct _Tile {
    static const struct Tile_Ids id;       // whoever names a kind includes world/tiles/ids.h
    static constexpr int empty = 0;        // no tile
    static constexpr int pixel_Size = 16;  // the side of a cell in world units

    // clang-format off
    // Below, a group that takes more than one line has its name at its top.

    // A tile; the item of a living object; a sign with its own text.
    struct Type { int tile, objects, _string; };
    struct Depth {
        int back, middle, front, text;
        struct { int _1, _2; } wire;
        int number, collider, display;
    };
    // The pages of the tile menu.
    struct Slot_Type {
        struct { int element, _object, animal; } _nature;
        int village;
        struct _Home {
            int frame, wallpaper, door, window, curtain;
            struct { int small, large; } furniture;
            int _object, kitchen, toilet, entrance, garden, other;
        } _home;
        int park, street, vehicle, school, restaurant, food, drink;
        struct { int toy, table_Game; } shop;
        int office, workshop, factory, stage, beach, easter, halloween, christmas;
        struct { int frame, _object; } japanese;
        int candy_Land, fantasy, digital, _other, tourist_Train, special, block;
        struct { int square, rect, slope, round; } _color;
        int transparent;
        struct Text {
            int symbol, number, english, japanese;
            struct { int common, chinese; } _string;
        } text;
        int number;
    };
    // What one can do with a tile, and what it does to whom it touches.
    struct Interact {
        struct Right__Left__Front_ { int right, left, front; };
        struct { int water, waterfall, lava; } liquid;
        struct { int left, right, up, down, a, b; } conveyor;
        int explode;
        struct { int squat, up, change, unchange; } pick;
        int pull_Radish, stair;
        struct Climb {
            struct { int free, vertical; } front;
            struct { int left, right; } side;
        } climb;
        int food, kiss, gacha;
        struct { int standard, toilet; } tissue;
        struct { int right, left, front, change_Direction; } sit;
        Right__Left__Front_ recline;
        int kneel;
        Right__Left__Front_ sleep, defecate;
        struct Bathtub {
            int enable;
            struct { int left, right; } hose;
        } bathtub;
        Right__Left__Front_ shower;
        int swing, armoire, tent, rocking_Horse;
        Right__Left__Front_ coffin, piano;
        int vibraphone, piano_Glass, drum_Kit;
        struct { int right, left; } temple_Block;
        int taiko, tourist_Train, clock, calendar, compass, calculator, eye_Test_Paper, crocodile_Dentist,
            pop_Up_Pirate, penguin_Trap, connect_Four, ludo, useless_Box, animal_Coin_Box, easter_Egg;
        struct { int dressing; } menu;
        struct { int message, multiplayer; } network;
        int number;
    };
    struct Collider {
        struct Border { int enable, through, chain; };
        struct Slope { int enable, through, smooth; };
        struct Slide { int enable, through; };
        struct Slide_Sides { Slide left, right; };
        struct Slide_Ends { Slide_Sides bottom, top; };
        struct Slides { Slide_Ends inside, outside; };
        struct { Border top, bottom, left, right; } border;
        struct { Slope left, right; } slope;
        struct { Slides _1, _2; } slide;
        int number;
        static constexpr int border_ = 12;  // how many flags tell of the four faces
    };
    struct Send_Type { int _null, _switch, on, off, add, subtract; };
    struct Light { int small, middle, large, number; };
    struct _Break {
        struct { int up, down; } press;
        struct { int slash, shoot; } hit;
        int number;
    };
    struct Debris { int empty, small, middle, large, number; };

    static constexpr Type type = numbered<Type>();
    // Layers below "collider" have faces, those below "display" pictures.
    static constexpr Depth depth = {
        .back = 0, .middle = 1, .front = 2, .text = 3, .wire = {4, 5}, .number = 6, .collider = 3, .display = 4};
    static constexpr Slot_Type slot_Type = numbered<Slot_Type>();
    static constexpr Interact interact = numbered<Interact>();
    static constexpr Collider collider = numbered<Collider>();
    static constexpr Light light = numbered<Light>();
    static constexpr _Break _break = numbered<_Break>();
    static constexpr Debris debris = numbered<Debris>();

    struct Toggle { std::vector<int> saves; };  // the kinds whose state is stored with the world
    static Toggle toggle;

    // What is known of one kind of tile. Its texts and colours live as long as the catalogue.
    struct Tiles {
        std::string_view data_Name, sprite_Name;  // the first names it in worlds and unlock files
        struct { bool unlocked = true; } unlock;
        int price = 0;  // in candy
        Expand expand;  // a menu entry for all ids up to end
        struct { bool hide = false; Vec2 position; float scale = 0; std::string_view text; } slot;
        std::int8_t type = 0, depth = 0, light_Level = 0;  // light: 0 none, else its level + 1
        std::bitset<_Tile::interact.number> interacts;
        std::bitset<_Tile::collider.number> colliders;
        struct { bool slope = false, slide = false; } collider;
        struct Toggle {
            struct { std::int8_t init = 0, max = 0; } state;
            bool save = false, editor = false;
            struct { bool start = false, end = false; } action;
            struct { bool slash = false; } hit;
            std::int8_t send_Type = 0;
            struct { bool _switch = false, on = false, off = false, add = false, subtract = false; } receive;
        } toggle;
        struct { std::int8_t width = 1, height = 1; } size;  // in cells, to the right and down from the origin
        struct Sprite {
            Vec2 position;  // in cells
            struct { std::int8_t width = 0, height = 0; } size;
            Vec2 scale;
            std::int16_t angle = 0;
            Color color{0, 0, 0, 0};
        } sprite;
        struct { bool is_Break = false; std::bitset<_Tile::_break.number> types; } _break;
        struct { std::int8_t quantity = 0; std::span<const Color> colors; } debris;
    };
    // clang-format on
    static std::vector<Tiles> tiles;  // by id

    // A page of the tile menu and the family of tiles behind it.
    struct Slot_Types {
        int icon;
        struct Slot {
            int start, end;
            std::vector<int> id;  // the entries of the menu
        } slot;                   // what that offers
        int all;                  // the last one, with those that menus never offer
    };
    static Slot_Types slot_Types[slot_Type.number];

    static bool Term_Slot_Type_All(int Id, int Slot_Type) {
        return slot_Types[Slot_Type].slot.start <= Id && Id <= slot_Types[Slot_Type].all;
    }
    // Wires have pictures, texts have none.
    static constexpr int Sprite__Depth(int D) { return D < depth.wire._1 ? D : D - 1; }
};
extern struct _Tile _Tile;
