#pragma once
#include <optional>
#include <span>
#include <string>
#include <string_view>
#include <unordered_map>
#include <vector>

#include "render/view/tile_prefab.h"
#include "world/grid/collider.h"
#include "world/grid/spot.h"
#include "world/grid/standard.h"
#include "world/tiles/tile.h"

// The world: columns, rows and layers of cells. Columns wrap, rows count up from the bottom. A tile larger than a cell
// hangs to the right and down from its origin, on its kind's layer.
struct Tile__Manager : Collider_Terms {
    // One cell of one layer.
    struct Tile {
        std::uint16_t kind = 0;            // of the tile that covers it, whole or in part; 0: none
        std::uint8_t right = 0, down = 0;  // so many cells from the tile's origin
        std::int8_t state = 0;             // the toggle state, kept at the origin: 0 off, 1 on, or more
        std::int8_t direction : 2 = 0;     // that of a door that stands open: -1, 0, 1
        bool _lock : 1 = false;            // somebody sits, lies or bathes in it
    };
    static_assert(sizeof(Tile) == 6);
    // What furniture does at the moment, kept at the origin.
    struct Tile__State_ {
        int id = 0, step = 0;
        float timer = 0;
        int number = 0;
        float speed = 0;
    };
    struct _Origin {
        int x, y;
        Spot position;
        int id;
    };
    struct _Coord {
        int x, y, d;
    };
    using Interacts = decltype(_Tile::Tiles::interacts);

    struct _World_Size {
        int width = 0, height = 0, horizon = 0;  // rows below the horizon are under the ground
        static constexpr float horizon_Height_Rate = 0.5f;
        static constexpr int Horizon(int Height) { return static_cast<int>(horizon_Height_Rate * Height); }
        static constexpr struct { int width, height; } standard{400, 200}, max{600, 300};
        static constexpr int min = 100;
    } _world_Size;
    struct {
        int width = 0, height = 0;
    } _display_Size;                        // of the view, in cells
    static constexpr int change_Range = 4;  // an edit may change the looks of cells so far away

    Obj obj, root;                   // root: of the cells that are shown
    std::vector<Tile__Prefab> clss;  // these, column by column
    Tile__Standard standard;

    void Init();
    void Init__Container();    // an empty world of _world_Size
    void Init__Instantiate();  // the cells that are shown

    // Cells. X must be wrapped and Y inside the world, but for those that answer -1 (or false) outside.
    Tile& tiles(int X, int Y, int D) { return grid[at(X, Y, D)]; }
    const Tile& tiles(int X, int Y, int D) const { return grid[at(X, Y, D)]; }
    const Colliders& colliders(int X, int Y) const { return combined[at(X, Y)]; }  // what stops bodies, of all layers
    Colliders colliders(int X, int Y, int D) const;                                // of one; it follows from the tiles
    Interacts interacts(int X, int Y, int D) const;                                // its kind's, or as rules.h has it

    bool Term__Id(int X, int Y, int D) const {
        return Inside__X(X) && Inside__Y(Y) && 0 <= D && D < _Tile::depth.number;
    }
    int Id_(int X, int Y, int D) const {  // of the tile whose origin this is; 0: none
        if (!Term__Id(X, Y, D)) return -1;
        const Tile& tile = tiles(X, Y, D);
        return tile.right || tile.down ? _Tile::empty : tile.kind;
    }
    // of the tile that covers it
    int Origin_Id(int X, int Y, int D) const { return Term__Id(X, Y, D) ? tiles(X, Y, D).kind : -1; }
    _Origin Origin(int X, int Y, int D) const;
    bool Term__Exist(int X, int Y, int D) const { return tiles(X, Y, D).kind; }
    const std::string& _string(int X, int Y, int D) const;                        // of a sign, at its origin
    int Toggle_State(int X, int Y, int D) const { return whole(X, Y, D).state; }  // of the tile that covers it
    int Toggle_Direction(int X, int Y, int D) const { return whole(X, Y, D).direction; }

    bool Term__Lock(int X, int Y, int D) const { return tiles(X, Y, D)._lock; }
    void Lock(int X, int Y, int D, bool Enable_) { tiles(X, Y, D)._lock = Enable_; }
    int Lock__Number(int X, int Y, int D) const;                                        // how many are in a tent
    int& Lock__Number__Edit(int X, int Y, int D) { return lock_Numbers[at(X, Y, D)]; }  // as the room says
    void Lock__Number__Set(int X, int Y, int D, int Number);  // and tells the others in the room

    const Tile__State_& State(int X, int Y, int D) const;
    Tile__State_& State__Edit(int X, int Y, int D);  // made if there is none
    void State__Clear(int X, int Y, int D);
    int State_Step(int X, int Y, int D) const { return State(X, Y, D).step; }
    int State__Id(int X, int Y, int D) const { return State(X, Y, D).id; }
    int State__Number(int X, int Y, int D) const { return State(X, Y, D).number; }
    void State__Number__Set(int X, int Y, int D, int Number);  // and tells the others in the room

    // The same for a place in tiles.
    int Id_(Spot At, int D) const { return Id_(At.x, At.y, D); }
    int Origin_Id(Spot At, int D) const { return Origin_Id(At.x, At.y, D); }
    _Origin Origin(Spot At, int D) const { return Origin(At.x, At.y, D); }
    bool Term__Exist(Spot At, int D) const { return Term__Exist(At.x, At.y, D); }
    bool Term__Lock(Spot At, int D) const { return Term__Lock(At.x, At.y, D); }
    void Lock(Spot At, int D, bool Enable_) { Lock(At.x, At.y, D, Enable_); }
    int Toggle_State(Spot At, int D) const { return Toggle_State(At.x, At.y, D); }

    int Loop(int X) const {
        const int width = _world_Size.width;
        return static_cast<unsigned>(X) < static_cast<unsigned>(width) ? X : (X % width + width) % width;
    }
    int Loop(float X) const;
    bool Inside(float X, float Y) const { return Inside__X(X) && Inside__Y(Y); }
    bool Inside__X(auto X) const { return 0 <= X && X < static_cast<decltype(X)>(_world_Size.width); }
    bool Inside__Y(auto Y) const { return 0 <= Y && Y < static_cast<decltype(Y)>(_world_Size.height); }
    bool Upper__Horizon(float Y) const { return Y >= _world_Size.horizon; }
    bool Under__Horizon(float Y) const { return 0 <= Y && !Upper__Horizon(Y); }

    // Making a world, from files or from ideas: first all tiles, then End. What makes no sense, doesn't fit or lies on
    // another tile is refused. Nothing is drawn, saved or told.
    bool Load(int X, int Y, int Id, std::string_view Text = {});
    void Load__End();
    // One more tile in a world that stands, or one less. Tile__Change does the rest.
    static bool Term__Known(int Id);             // a kind that can stand in the world
    bool Term__Fit(int X, int Y, int Id) const;  // are its cells free, and inside the world?
    void _Set(int X, int Y, int Id, std::string_view Text = {});
    void Clear(int X, int Y, int D);  // the whole tile that covers the cell

    void Change__Range(int X, int Y);  // what lies around an edit is drawn anew, bodies look again
    void Change__Refresh();            // all of it
    std::optional<int> Term__Tile__Liquid(Vec2 Pos_World) const;  // which
    static bool Term__Break__Type(int Id, int Break_Type);
    static bool Term__Tile_In_List(std::span<const _Coord> Tiles, int X, int Y, int D);

    // ---- colliders.cpp, as colliders() and interacts()
    void Refresh(int X, int Y, int Id);  // what follows from a tile of this kind that came, went or was switched there
    bool Term__Position__Solid__Platform(int X, int Y) const;

private:
    std::size_t at(int X, int Y) const { return X * _world_Size.height + Y; }
    std::size_t at(int X, int Y, int D) const { return at(X, Y) * _Tile::depth.number + D; }
    const Tile& whole(int X, int Y, int D) const {
        const Tile& tile = tiles(X, Y, D);
        return tile.right || tile.down ? tiles(Loop(X - tile.right), Y + tile.down, D) : tile;
    }
    std::vector<Tile> grid;
    std::vector<Colliders> combined;
    void Combine(int X, int Y);
    void State__Follow(int X, int Y);
    // What few cells have, by cell.
    std::unordered_map<std::size_t, std::string> texts;
    std::unordered_map<std::size_t, Tile__State_> states;
    std::unordered_map<std::size_t, int> lock_Numbers;
};
