#pragma once
#include <vector>

#include "core/my_behaviour.h"
#include "world/grid/spot.h"

// The window through which the world is seen: a fixed number of shown cells, each for a cell of the world around the
// player. When the player moves on, the column or row that leaves the window comes back on its other side.
//
// What is drawn in the world stands in the display's frame, whose origin is set at each rebuild. There x doesn't wrap.
struct Graphic__Manager : MyBehaviour {
    struct Tiles {
        struct {
            Spot bottom_Left;
            int width = 0, height = 0;  // in cells
        } display;
        struct {
            Spot bottom_Left;
        } world;                                                      // the cell shown there; its column is not wrapped
        static constexpr struct { int width, height; } offset{6, 5};  // cells beyond the view
    } tiles;

    void Init();
    void Refresh__Update();                          // every frame in which the world is seen
    void Reset__Now() { _change.reset = true; }      // the next one builds the window anew,
    void Refresh__Now() { _change.refresh = true; }  // draws all of it,
    void Change__Now(int X, int Y);                  // or a cell

    bool Inside__Display__Y(float Pos_Tile_Y) const {
        return Inside_Equal_Zero(Pos_Tile_Y - tiles.world.bottom_Left.y, tiles.display.height - 1);
    }
    int Position__To__Object(int X, int Y) const;  // which of Tile__Manager::clss shows this cell; -1: none

    // The same for a cell of the window, counted from its bottom left.
    int Object(int I, int J) const {
        const int width = tiles.display.width, height = tiles.display.height;
        return (first.x + I) % width * height + (first.y + J) % height;
    }
    struct Extent {
        int width, height;
    };
    static Extent Size(float Camera_Size);  // of the window, for a view of this size

private:
    struct {
        bool reset = false, refresh = false;
        Spot scroll;  // -1, 0 or 1 each
        std::vector<Spot> changes;
        std::vector<bool> asked;  // by shown cell: it is among them
    } _change;
    Spot player;           // the cell it was in
    Spot first;            // where the window's bottom left stands among the shown cells
    int scroll_Count = 0;  // columns since the last rebuild

    void Refresh__Player__Tile__Position();
    void Refresh__Container__Reset();
    void Refresh__Container__Scroll();
    void Place(int I, int J) const;
    void Refresh__Tiles(bool Full);
    void Refresh__Tile(int I, int J) const;
    void Tile__Toggle_Mode(int X, int Y, const struct Tile__Prefab& C) const;
};
