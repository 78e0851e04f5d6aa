#pragma once
#include <span>

#include "engine/object.h"

// A view of one layer. It stands where its object stands, turned as that is, and shows the logical screen times its
// size.
struct Camera {
    Obj obj;
    float size = 1;
    bool active = true;
};
Camera& camera(Layer);  // one each; a scene load puts them back to the scene's root

// The size of the logical screen. The game measures it when a scene loads; until the next measure the window scales it
// as it is.
struct Units {
    int width = 214, height = 120;
};
const Units& units();
void measure(Units);
Vec2 window_size();  // in pixels

// A point of the window, in pixels from its top left, seen from the camera: units from its centre, y up, times its
// size.
Vec2 to_view(Layer, Vec2 pixel);
Vec2 to_world(Layer, Vec2 pixel);  // in the scene
Vec2 to_pixel(Layer, Vec2 world);

// A box that can be touched, on any object. Its centre is local to the object.
struct Collider {
    // ---- hit.cpp
    Obj obj;
    explicit operator bool() const { return static_cast<bool>(obj); }
    friend bool operator==(Collider, Collider) = default;
    bool enabled() const;
    void enabled(bool) const;
    Vec2 center() const;
    void center(Vec2) const;
    Vec2 size() const;
    void size(Vec2) const;
};
Collider collider(Obj on, Vec2 size, Vec2 center = {});

// All boxes under a point of the window, in front first; never a hidden one. Valid until the next call.
std::span<const Obj> hits(Layer, Vec2 pixel);

struct Picture;
Picture photo(Layer, int width, int height);  // draws the camera's view into a picture
Picture screenshot();                         // all that the window shows
