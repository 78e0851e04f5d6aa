#pragma once
#include <cstdint>

#include "engine/vec.h"

// An object of the scene: a place in a tree. This is a handle: once the object is destroyed, every handle to it reads
// as missing, and every call on a missing object does nothing and answers with nothing.
struct Obj {
    std::uint32_t slot = 0, life = 0;

    explicit operator bool() const;
    friend bool operator==(Obj, Obj) = default;

    // Local to the parent. What was set reads back exactly. Angles are degrees, counter-clockwise; a negative scale
    // mirrors.
    Vec2 at() const;
    void at(Vec2) const;
    float angle() const;
    void angle(float) const;
    Vec2 scale() const;
    void scale(Vec2) const;

    bool active() const;  // its own flag
    void active(bool) const;
    bool shown() const;  // and that of all objects above it

    Obj parent() const;
    void parent(Obj, bool reset = false) const;  // keeps its place in the world, or takes the new parent's
    Vec2 in(Obj frame,
            Vec2 point = {}) const;  // a point of this object, seen from another; from the world, if that is missing

    void destroy() const;  // its memory goes at the end of the frame, so an object may destroy itself
};

// The two layers of drawing: all of the UI lies in front of all of the world. An object is in its parent's layer.
enum class Layer : std::uint8_t { world, ui };

struct Place {
    float x = 0, y = 0, angle = 0;
    Vec2 scale{1, 1};
    bool hidden = false;
};

Obj object(Obj parent, Place = {});  // a missing parent: the root of the scene
Obj root();                          // goes with the scene
void layer(Obj, Layer);              // for it and all that will be below it
// It and all below it move over the screen as one picture with that object, or by themselves: no piece of them trembles
// by a pixel.
void steady(Obj, Obj with);

// Components: plain structs with a field `Obj obj`, which live as long as their object.
void owns(Obj, void* component, void (*drop)(void*));

template <class Component>
Component& make(Obj parent, Place place = {}) {
    auto* made = new Component;
    made->obj = object(parent, place);
    owns(made->obj, made, [](void* old) { delete static_cast<Component*>(old); });
    return *made;
}

// A component held by somebody else. It reads as missing once its object is destroyed.
template <class Component>
struct Ref {
    Obj obj;
    Component* component = nullptr;
    Ref() = default;
    Ref(Component& made) : obj(made.obj), component(&made) {}
    explicit operator bool() const { return static_cast<bool>(obj); }
    Component* operator->() const { return component; }
    Component& operator*() const { return *component; }
};
