#pragma once
#include <bitset>
#include <cstdint>

#include "engine/curve.h"
#include "engine/ids.h"
#include "engine/vec.h"
#include "world/grid/collider.h"
#include "world/grid/spot.h"
#include "world/tiles/tile.h"

// The numbers that bodies are kept and moved by.
struct Physics_Ids {
    // When of a frame a body looks around: where it starts, where it wants to go, where a slope takes it, where it
    // ends.
    struct _Timeing {
        int prev, check, slope, new_, number;
    };
    // Rows of the cells around a body, in its frame: `top` is the row of its head, `bottom.lower` that under its feet;
    // `left` and `right` go up from that row. On a line between cells, `upper` is the one above and `lower` the one
    // below.
    struct __Tile {
        struct Bottom {
            int upper, lower;
        };
        int top;
        Bottom bottom;
        int left, right;
        struct {
            Bottom top, bottom;
        } middle;
        int number;
    };
    struct _Interact {
        struct Liquid {
            struct Type {
                int all, water, waterfall, lava, number;
            } type;
            struct {
                float x, y;
                struct {
                    float y_Down;
                } fall;
            } speed_Ratio;
        } liquid;
        struct {
            struct {
                float a, b;
            } speeds;
        } conveyor;  // a: the usual one; b: the fast one, 0.9 of a run
        // How far above the floor somebody is who uses a thing.
        struct {
            int sit, kneel, recline, defecate, bed;
            struct {
                int down, stand;
            } bathtub;
            int shower, swing, rocking_Horse, armoire, coffin, piano_Front, vibraphone, drum_Kit, taiko;
        } y_Offset;
    };

    static constexpr _Timeing _timeing = numbered<_Timeing>();
    static constexpr __Tile tile = numbered<__Tile>();
    static constexpr _Interact _interact{{numbered<_Interact::Liquid::Type>(), {0.5f, 0.3f, {1.5f}}},
                                         {{45, 90}},
                                         {6, 3, 2, 4, 6, {4, 1}, 1, 3, 3, 5, 1, 8, 5, 7, 3}};
    static constexpr struct { float limit; } _speed{_Tile::pixel_Size - 1};  // of a frame: never across a whole cell
};

// A cell as it was when a body looked at it. Outside the world's rows all is empty and solid.
struct Physics_Cell {
    Colliders colliders;
    int x = 0, x_Loop = 0, y = 0;               // x goes on beyond the world's seam, x_Loop is wrapped
    std::uint16_t id[_Tile::depth.text + 1]{};  // of the tile that covers it, in each layer
    std::uint8_t traits = 0;                    // of all these tiles: Physics__Detect::Trait
};

// The cells that a body's box touches, or rests against, at one place. `around[tile.left].list` is a row of them.
class Physics_Around {
public:
    static constexpr int most = 3;  // to a side: no body is two cells wide or high
    struct List {
        struct Step {
            const Physics_Cell* cell;
            int step;
            const Physics_Cell& operator*() const { return *cell; }
            Step& operator++() {
                cell += step;
                return *this;
            }
            bool operator!=(const Step& other) const { return cell != other.cell; }
        };
        const Physics_Cell* first;
        int step, count;
        int size() const { return count; }
        const Physics_Cell& operator[](int i) const { return first[i * step]; }
        const Physics_Cell& back() const { return first[(count - 1) * step]; }
        Step begin() const { return {first, step}; }
        Step end() const { return {first + count * step, step}; }
    };
    struct Tiles {
        List list;
    };

    Tiles operator[](int Tile_) const {
        constexpr auto& row = Physics_Ids::tile;
        const int last = wide - 1, head = high - 1;
        switch (Tile_) {
            case row.top: return across(head);
            case row.bottom.upper: return across(feet);
            case row.bottom.lower: return across(0);
            case row.left: return {{cells, 1, high}};
            case row.right: return {{cells + (wide ? last * most : 0), 1, high}};
            case row.middle.top.upper: return one(head);
            case row.middle.top.lower: return one(neck);
            case row.middle.bottom.upper: return one(feet);
            default: return one(0);
        }
    }
    void clear() { wide = high = 0; }

    std::uint8_t traits = 0;  // of all cells

private:
    friend struct Physics__Detect;
    Tiles across(int y) const { return {{cells + (wide ? y : 0), most, wide}}; }
    Tiles one(int y) const { return {{cells + (wide ? middle * most + y : 0), 1, wide ? 1 : 0}}; }

    Physics_Cell cells[most * most];  // column by column, from the lower left
    std::uint8_t wide = 0, high = 0, middle = 0, feet = 0, neck = 0;
};

// All that moves in the world has one of these: players, animals, vehicles, balls, shots. It belongs to its owner.
struct Physics_Body {
    static constexpr int timings = Physics_Ids::_timeing.number;
    struct _Border {
        bool bounce = false;
        float value = 0;
    };  // value: the place of the body that puts it there
    struct _Slope {
        bool contact = false, smooth = false;
    };
    template <class Value>
    struct Sides {
        Value top{}, bottom{}, left{}, right{};
    };

    bool own = false;     // that of the player at this screen
    bool refresh = true;  // look at the tiles again, even if nothing moves
    int direction = 1;    // it faces right: 1, left: -1
    struct {
        Vec2 world;  // the middle of its feet
        Spot tile;   // the cell, for owners that need it
        // The frame's start, aim, result and what the owner commits. Only Position_End wraps, so these can be compared.
        struct {
            Vec2 prev, check, new_, end;
        } _world;
    } position;
    struct {
        float x = 0, y = 0;
        Vec2 add;
    } speed;  // in units a second; add: of this frame, in units
    struct {
        Vec2 position_1;
        float angle = 0;
        Vec2 position_2;
    } root;  // how its picture is shifted and tilted
    struct {
        Vec2 pivot, size, middle;
        struct {
            float width = 0, height = 0;
        } _size;
        struct {
            int width = 0, height = 0;
        } tile_Size;                                     // whole cells
        float top = 0, bottom = 0, left = 0, right = 0;  // the box, seen from the position
    } collider;

    struct Margin {
        float top = 0, bottom = 0, left = 0, right = 0, middle_X = 0,
              middle_Y = 0;  // the box in the world, not wrapped
        // How far the edges are in their cells; Opposite: how far from the cell's right side. A left edge on a line is
        // at the end of the cell to its left: 0 to go.
        struct {
            float top = 0, bottom = 0, left = 0, right = 0, middle_X = 0, middle_X_Opposite = 0, middle_Y = 0,
                  left_Opposite = 0, right_Opposite = 0;
        } remain;
    };
    Margin margin[timings];
    Sides<_Border> border;
    struct Contact : Sides<bool> {
        bool platform = false;
        std::bitset<_Tile::interact.number> interacts;  // what the tiles that it touches offer
        bool bottom_Prev = false;
    } contact;
    Sides<bool> offset;  // the place on this axis is that of the border
    struct {
        bool movement = false;  // a slide moves the body, so borders don't
        int collider = 0, type = 0;
        struct {
            Spot origin, tile;
        } position;
        struct {
            Vec2 start, end;
            Curve x, y;
        } plane;
        struct {
            int tile_Id = 0;
            Vec2 axis;
            float radius = 0, length = 0;
            struct {
                float start = 0, end = 0;
            } angle;
        } rotate;
    } slide;
    struct {
        bool prev = false, movement = false;  // it walked on a slope in the last frame, and in this one
        bool up_End = false, change = false;  // it came to the upper end, to the bottom of a valley
        _Slope left, right;                   // a left slope falls to the left
        int smooth_Row = 0;  // the row of `tiles` whose first cell is the smooth slope on which it last came to stand
    } slope;
    Physics_Around tiles[timings];  // tiles[_timeing.prev][tile.left].list[0].id[_Tile::depth.front]
    struct Interact {
        struct Liquid {
            struct Contacts {
                bool top = false, bottom = false, left = false, right = false, middle_Upper = false;
            } contacts[timings];
        } liquid[Physics_Ids::_interact.liquid.type.number];
        struct Conveyor {
            bool contact = false, is_End = false;  // is_End: a lift let go of it
            struct Contacts {
                bool up = false, down = false, left = false, right = false;
            } contacts[timings];
            struct {
                float y = 0;
            } margin;  // where the lift ends
            struct {
                float up = 0, down = 0, left = 0, right = 0;
            } speed;
        } conveyor;
    } interact;
    bool is_Covered = false;  // no rain falls on it
};
