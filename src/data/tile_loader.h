#pragma once
#include "data/color_cell.h"
#include "data/row.h"
#include "engine/ids.h"
#include "world/tiles/tile.h"

// Fills the catalogue of tiles from its tables, which hold one row for each id, in id order.
struct Init__Db__Tile {
    struct _Column {
        int name[10];
        int slot_Type;
        struct {
            int enable, contain, icon;
        } expand;
        int price, data_Name, sprite_Name;
        struct {
            struct {
                int x, y;
            } position;
            int scale, text;
        } slot;
        int type, depth;
        struct {
            int _1, _2, _3;
        } interact;
        struct {
            int borders[12];
            struct {
                struct {
                    int _1, _2, _3, _4, _5;
                } type;
                int through, smooth;
            } other;
        } collider;
        struct {
            struct {
                int init, max;
            } state;
            int save, editor;
            struct {
                int start, end;
            } action;
            struct {
                int slash;
            } hit;
            int send_Type;
            struct {
                int _switch, on, off, add, subtract;
            } receive;
        } toggle;
        struct {
            int width, height;
        } size;
        struct {
            int x, y;
        } position;
        struct {
            int width, height;
        } sprite;
        struct {
            int x, y;
        } scale;
        int angle;
        Column_Color color;
        int light_Level;
        struct {
            int is_Break;
            struct {
                struct {
                    int up, down;
                } press;
                struct {
                    int slash, shoot;
                } hit;
            } type;
        } _break;
        struct {
            int quantity;
            struct {
                Column_Color _1, _2, _3;
            } _color;
        } debris;
        int number;
    };
    static constexpr _Column _column = numbered<_Column>();
    static constexpr int headline = 8;  // lines above the first row

    // The tables in reading order, below "DataBase/".
    static constexpr const char* tables[] = {
        "Tile/Database__Tile__Nature",
        "Tile/Home/Database__Tile__Home__Frame",
        "Tile/Home/Database__Tile__Home__Wallpaper__Curtain",
        "Tile/Home/Database__Tile__Home__Furniture__Small",
        "Tile/Home/Database__Tile__Home__Furniture__Large",
        "Tile/Home/Database__Tile__Home__Object",
        "Tile/Home/Database__Tile__Home__Other",
        "Tile/Database__Tile__Place",
        "Tile/Database__Tile__Festival",
        "Tile/Database__Tile__Other",
        "Tile/Pixel/Database__Tile__Pixel__Block",
        "Tile/Pixel/Database__Tile__Pixel__Color__Rect",
        "Tile/Pixel/Database__Tile__Pixel__Color__Slope",
        "Tile/Pixel/Database__Tile__Pixel__Color__Round",
        "Tile/Database__Tile__Transparent",
        "Tile/Text/Database__Tile__Text__Text",
        "Tile/Text/Database__Tile__Text__String__Common",
        "Tile/Text/Database__Tile__Text__String__Chinese",
    };

    static void Init();                     // empties the catalogue and opens the first table
    static bool Progress(int rows = 1000);  // reads at most so many rows, of one table; true once all are read
    static int progress;                    // the id of the next row
};

// One row into one record. `row.wrong` then tells of a word that means nothing.
void read_tile(Table_Row&, struct _Tile::Tiles&);
