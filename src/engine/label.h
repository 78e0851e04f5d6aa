#pragma once
#include <string>
#include <string_view>

#include "engine/sprite.h"

// English is written in the game's own bitmap font, made of pictures; all else by the system's fonts, shaped and
// ordered.
enum class Font : std::uint8_t { bitmap, dynamic };
enum class Align : std::uint8_t { left, center, right };

struct Type {
    float x = 0, y = 0, angle = 0;
    Vec2 scale{1, 1};
    Font font = Font::bitmap;
    float size = 7;  // height of a line's capitals and tails together, in units
    int depth = 0;
    Pivot pivot = Pivot::center;
    Align align = Align::center;  // of the lines among each other
    Color color{};
    float alpha = 1;
    Color outline{0, 0, 0, 0};  // drawn if its alpha is above 0
    float distance = 0.5f;      // of the outline, in units
    float width = 0;            // shrinks the text to this width; 0: natural
    float wrap = 0;             // breaks lines at this width; 0: only where the text says so
    bool hidden = false;
};

// A text in the scene, with inline colours: [rrggbb]…[-]
struct Label {
    Obj obj;
    explicit operator bool() const { return static_cast<bool>(obj); }
    friend bool operator==(Label, Label) = default;

    const std::string& text() const;
    void text(std::string_view) const;
    const Type& type() const;  // all it was given, place aside
    Font font() const { return type().font; }
    void font(Font) const;
    void language(std::string_view tag) const;  // "ja", "zh-tw": chooses among the shapes and fonts of a script
    void size(float) const;
    void depth(int) const;
    void pivot(Pivot) const;
    void align(Align) const;
    void color(Color) const;
    void alpha(float) const;
    void outline(Color, float distance) const;
    void width(float) const;
    void wrap(float) const;
    Vec2 extent() const;  // its natural size, in units
};

Label label(Obj parent, std::string_view text, const Type& = {});  // on a new object below the parent

std::string
plain(std::string_view foreign);  // somebody else's text, made safe for a label: no colours, no control marks
