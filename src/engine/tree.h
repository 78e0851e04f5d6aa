#pragma once
#include <vector>

#include "engine/object.h"

// Inside the engine: how objects are kept. Slot 0 is the missing object.

struct Matrix {
    // ---- object.cpp
    float a = 1, b = 0, c = 0, d = 1, x = 0, y = 0;
    Vec2 operator()(Vec2 point) const { return {a * point.x + c * point.y + x, b * point.x + d * point.y + y}; }
    Matrix operator*(const Matrix& inner) const;
    Vec2 back(Vec2 point) const;
};

struct Node {
    Vec2 at, scale{1, 1};
    float angle = 0;
    std::uint32_t life = 1, parent = 0, child = 0, next = 0, before = 0;
    std::uint32_t drawing = 0, box = 0;        // what it carries, if anything
    std::uint32_t own_steady = 0, steady = 0;  // with whom it moves: as it was set, and as of the last refresh
    bool active = true, alive = false;
    bool shown = false, stale = false;  // as of the last refresh; stale: it and all below must be looked at again
    std::int8_t own_layer = -1;
    Layer layer = Layer::world;
    Matrix world;
    void* component = nullptr;
    void (*drop)(void*) = nullptr;
};

extern std::vector<Node> nodes;
Node* node_of(Obj);
Obj handle_of(std::uint32_t slot);
Matrix matrix_of(std::uint32_t slot);  // now, not as of the last refresh
void node_stale(std::uint32_t slot);
void nodes_refresh();  // brings `shown`, `layer` and `world` up to date, and the drawings with them
void nodes_sweep();    // frees what was destroyed
void scene_clear();    // destroys the scene's root and makes a new one
