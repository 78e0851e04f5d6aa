#pragma once
#include <array>
#include <string>
#include <vector>

#include "engine/random.h"
#include "world/files/area.h"
#include "world/tiles/ids.h"

// A new world as it is thought up: ground with lakes, mountains, islands and hills, then all that grows and lives
// there. The steps come in the order in which they stand here. Rows count up from the bottom; the ground ends just
// below the horizon.
struct New_World {
    struct Span {
        int min, max;
    };
    static int draw(Span from) { return random_int(from.min, from.max); }  // without max, as all whole ones
    struct Animal {
        int kind, x, y, direction;
    };

    int width, height, horizon;
    int land, liquid, wood, tree, grass;  // the kinds of tile that it is made of
    int seagrass = _Tile::id.nature._object.seagrass.green, coral = _Tile::id.nature._object.coral.pink;
    std::vector<int> flowers, animals;
    bool fish;
    std::vector<Animal> living;  // from left to right, first those on land

    struct {
        int bottom, top, margin, range, fill_Offset, combo;
        Span interval;
    } lake;
    struct {
        Span height, interval, range;
    } mountain;
    int tree_Combo, start = 0, start_Width = 0;  // start: the middle, where the player comes down

    New_World(int width, int height, int geology);

    // ---- terrain.cpp and life.cpp
    void Make();  // all of the following, in this order
    void Land__Standard();
    void Lake__Origin();
    void Lake__Fill();
    void Mountain__Generate();
    void Island();
    void Start_Point__Origin();  // keeps hills and trees away from it
    void Hill();
    void Tree();
    void Start_Point__Fill();
    void Grass();
    void Flower();
    void Sea();
    void Animal__Land();
    void Animal__Sea();

    std::vector<int> kinds() const;        // of all tiles in it
    std::vector<int> inhabitants() const;  // of all animals
    Cells cells(int kind) const;
    std::string objects(int kind) const;  // as files have them

    bool is(int x, int y, int kind) const { return inside(x, y) && layer(kind)[at(x, y)] == kind; }

private:
    std::array<std::vector<std::uint16_t>, _Tile::depth.number> layers;
    bool inside(int x, int y) const { return 0 <= x && x < width && 0 <= y && y < height; }
    std::size_t at(int x, int y) const { return y * width + x; }
    static int depth(int kind) { return _Tile.tiles[kind].depth; }
    const std::vector<std::uint16_t>& layer(int kind) const { return layers[depth(kind)]; }
    void put(int x, int y, int kind) {
        if (inside(x, y)) layers[depth(kind)][at(x, y)] = static_cast<std::uint16_t>(kind);
    }
    void put(int x, int y, int count, int kind) {
        for (int i = 0; i < count; ++i) put(x + i, y, kind);
    }

    int loop(int x) const { return (x % width + width) % width; }

    bool dry(int x) const { return is(x, horizon - 1, land); }  // its ground reaches the surface
    bool wet(int x) const { return is(x, horizon - 1, liquid); }
    bool flat(int x) const { return dry(x) && !is(x, horizon, land); }
    int free(int x, bool leaves) const;  // the lowest row above the ground without land (or leaves); -1: none
    int bed(int x, int top) const;       // the lowest row of water below that one; -1: none
    int Mountain(int x);                 // how wide it is
    int Tree(int x);
    void Heap(int x, int y, int w, int layers, int up);
};
