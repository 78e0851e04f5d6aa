#pragma once
#include <string_view>

#include "engine/object.h"
#include "engine/picture.h"

enum class Pivot : std::uint8_t { top_left, top, top_right, left, center, right, bottom_left, bottom, bottom_right };
enum class Draw : std::uint8_t { simple, tiled, filled };  // stretched, repeated, or shown in part

struct Look {
    float x = 0, y = 0, angle = 0;
    Vec2 scale{1, 1};
    int width = 0, height = 0;  // in units; 0 takes the picture's own
    int depth = 0;              // larger is in front; equal depths keep their order of creation
    Pivot pivot = Pivot::center;
    Color color{};
    float alpha = 1;
    Draw draw = Draw::simple;
    bool hidden = false;
};

// A picture in the scene. The handle is that of the object which carries it.
struct Sprite {
    // ---- drawing.cpp
    Obj obj;
    explicit operator bool() const { return static_cast<bool>(obj); }
    friend bool operator==(Sprite, Sprite) = default;

    std::string_view name() const;
    void name(std::string_view) const;  // a name without a picture draws nothing
    Picture_Id picture() const;
    void picture(Picture_Id) const;  // the quick way: names are looked up once

    int width() const;
    int height() const;
    void size(int width, int height) const;
    int depth() const;
    void depth(int) const;
    Color color() const;      // multiplies the picture's
    void color(Color) const;  // all four parts
    float alpha() const;
    void alpha(float) const;
    void enabled(bool) const;

    void invert(bool) const;   // a filled sprite grows from the left, or so from the right
    void amount(float) const;  // 0 to 1
};

Sprite sprite(Obj parent, std::string_view name, const Look& = {});  // on a new object below the parent
