#pragma once
#include <cstdint>
#include <vector>

#include "engine/label.h"
#include "engine/sprite.h"
#include "engine/tree.h"

// Inside the engine: what an object shows, and the flat records that are drawn in every frame.

struct alignas(64) Quad {  // corners in the world: top left, top right, bottom right, bottom left
    float x[4]{}, y[4]{};
    std::uint64_t key = 0;                                   // layer, depth, order of creation; 0: not to be seen
    std::uint16_t left = 0, top = 0, right = 0, bottom = 0;  // in the texture
    std::uint32_t color = 0;
    std::uint16_t texture = 0;
    enum Kind : std::uint8_t { plain, tiled, text } kind = plain;
    bool straight = false;  // not turned: its corners are put on whole pixels
    std::uint32_t drawing = 0;
    std::uint32_t steady = 0;  // the object that its pixels are counted from
    friend bool operator==(const Quad&, const Quad&) = default;
};
static_assert(sizeof(Quad) == 64);

// A letter of a label, or a whole shaped text; local to the object.
struct Piece {
    float left, top, right, bottom;
    std::uint16_t u1, v1, u2, v2, texture;
    std::uint32_t color;
};

void texture_drop(std::uint16_t);

// Where a rectangle of this size lies around its object's origin.
struct Span {
    float left, top, right, bottom;
};
Span span_of(Pivot, float width, float height);

struct Words {
    std::string text, language;
    Type type;
    Vec2 extent;
    Span ink{};  // where its letters are, once it is drawn
    bool measured = false, drawn = false;
    bool lacks_letters = false;  // no font has them
    float scale = 0;             // pixels a unit when it was drawn
    std::uint16_t texture = 0;
    std::vector<Piece> pieces;
    float shrink() const { return type.width > 0 && extent.x > type.width ? type.width / extent.x : 1; }
    ~Words() { texture_drop(texture); }
};

struct Drawing {
    std::uint32_t node = 0, serial = 0;
    Picture_Id picture = 0;
    int width = 0, height = 0, depth = 0;
    Color color{};
    float amount = 1;
    Pivot pivot = Pivot::center;
    Draw draw = Draw::simple;
    bool invert = false, enabled = true, alive = false;
    bool moved = false, stale = false;  // about to change its place in the list; to be looked at again
    std::unique_ptr<Words> words;
};

extern std::vector<Drawing> drawings;
extern std::vector<Quad> quads;

std::uint32_t drawing_add(std::uint32_t node);
void drawing_remove(std::uint32_t drawing);
void drawing_refresh(std::uint32_t drawing);  // its quad follows its object and its look
void drawing_stale(std::uint32_t drawing);
void drawings_refresh();  // the list of the visible, in order
const std::vector<std::uint32_t>& drawings_visible();
extern bool drawings_changed;                       // something that is seen, since the window was last drawn
const std::vector<Picture_Id>& drawings_missing();  // what should have been seen, and has no picture

void box_remove(std::uint32_t box);

// Labels.
bool words_refresh(Drawing&);  // false if there is nothing to see
const std::vector<Piece>& words_pieces(const Drawing&);
std::string words_bare(std::string_view text);  // without its colour codes

// Textures: pages that hold many pictures, and one for each shaped text.
struct Placed {
    std::uint16_t texture = 0, x = 0, y = 0, width = 0, height = 0;
};  // width 0: no such picture
Placed placed(Picture_Id);
void pictures_tidy();   // between frames: renews them when a long game has filled many pages, and after a sleep
void pictures_renew();  // all textures are made anew as they are needed
std::uint16_t texture_make(const Picture&);  // smooth, of its own
struct Texture_Size {
    float width, height;
};
Texture_Size texture_size(std::uint16_t);
struct SDL_Texture* texture_sdl(std::uint16_t);
void textures_close();

inline std::uint32_t packed(Color color) {
    const auto part = [](float value) { return static_cast<std::uint32_t>(std::clamp(value, 0.f, 1.f) * 255 + 0.5f); };
    return part(color.a) << 24 | part(color.r) << 16 | part(color.g) << 8 | part(color.b);
}
