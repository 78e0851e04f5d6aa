#include "engine/drawing.h"

std::vector<Drawing> drawings(1);
std::vector<Quad> quads(1);
bool drawings_changed;

namespace {

std::vector<std::uint32_t> visible, moved, stale_drawings, free_drawings, merged;
std::vector<Picture_Id> missing;
std::uint32_t serials;

std::uint64_t key_of(const Drawing& drawing) {
    const auto depth =
        static_cast<std::uint64_t>(static_cast<std::uint32_t>(drawing.depth) + 0x40000000u) & 0x7FFFFFFFu;
    return static_cast<std::uint64_t>(nodes[drawing.node].layer) << 63 | depth << 32 | drawing.serial;
}

// The corners of a local rectangle, in the world.
void corners(Quad& quad, const Matrix& world, Span span) {
    const float x[4] = {span.left, span.right, span.right, span.left},
                y[4] = {span.top, span.top, span.bottom, span.bottom};
    for (int i = 0; i < 4; ++i) {
        const Vec2 corner = world({x[i], y[i]});
        quad.x[i] = corner.x;
        quad.y[i] = corner.y;
    }
    quad.straight = world.b == 0 && world.c == 0;
}

// Cuts a filled sprite down to its share, picture and all.
void fill(const Drawing& drawing, Span& span, Quad& quad) {
    const float share = 1 - std::clamp(drawing.amount, 0.f, 1.f);
    const float length = span.right - span.left, pixels = static_cast<float>(quad.right - quad.left);
    if (drawing.invert) {
        span.left += length * share;
        quad.left = static_cast<std::uint16_t>(static_cast<float>(quad.left) + pixels * share);
    } else {
        span.right -= length * share;
        quad.right = static_cast<std::uint16_t>(static_cast<float>(quad.right) - pixels * share);
    }
}

bool show_picture(const Drawing& drawing, Quad& quad) {
    const Placed place = placed(drawing.picture);
    if (!place.width) {
        if (drawing.picture && std::ranges::find(missing, drawing.picture) == missing.end())
            missing.push_back(drawing.picture);
        return false;
    }
    quad.kind = drawing.draw == Draw::tiled ? Quad::tiled : Quad::plain;
    quad.texture = place.texture;
    quad.left = place.x;
    quad.top = place.y;
    quad.right = static_cast<std::uint16_t>(place.x + place.width);
    quad.bottom = static_cast<std::uint16_t>(place.y + place.height);
    Span span = span_of(drawing.pivot, static_cast<float>(drawing.width ? drawing.width : place.width),
                        static_cast<float>(drawing.height ? drawing.height : place.height));
    if (drawing.draw == Draw::filled) fill(drawing, span, quad);
    corners(quad, nodes[drawing.node].world, span);
    return span.left != span.right && span.top != span.bottom;
}

}  // namespace

Span span_of(Pivot pivot, float width, float height) {
    const int at = static_cast<int>(pivot);
    const float left = -width * static_cast<float>(at % 3) / 2, top = height * static_cast<float>(at / 3) / 2;
    return {left, top, left + width, top - height};
}

std::uint32_t drawing_add(std::uint32_t node) {
    std::uint32_t index = static_cast<std::uint32_t>(drawings.size());
    if (free_drawings.empty()) {
        drawings.emplace_back();
        quads.emplace_back();
    } else {
        index = free_drawings.back();
        free_drawings.pop_back();
        drawings[index] = Drawing{};
        quads[index] = Quad{};
    }
    drawings[index].node = node;
    drawings[index].serial = ++serials;
    drawings[index].alive = true;
    quads[index].drawing = index;
    nodes[node].drawing = index;
    node_stale(node);
    return index;
}

void drawing_remove(std::uint32_t index) {
    Drawing& drawing = drawings[index];
    drawings_changed |= quads[index].key != 0;
    drawing.alive = false;
    drawing.words.reset();
    if (!drawing.moved) moved.push_back(index);
    drawing.moved = true;
}

void drawing_stale(std::uint32_t index) {
    if (drawings[index].stale) return;
    drawings[index].stale = true;
    stale_drawings.push_back(index);
}

void drawing_refresh(std::uint32_t index) {
    Drawing& drawing = drawings[index];
    drawing.stale = false;
    if (!drawing.alive) return;
    Quad& quad = quads[index];
    const Quad before = quad;
    bool seen = nodes[drawing.node].shown && drawing.enabled && drawing.color.a > 0;
    if (seen) {
        quad.color = packed(drawing.color);
        quad.steady = nodes[drawing.node].steady;
        if (drawing.words) {
            quad.kind = Quad::text;
            seen = words_refresh(drawing);
        } else {
            seen = show_picture(drawing, quad);
        }
    }
    const std::uint64_t key = seen ? key_of(drawing) : 0;
    // A text's letters are not in its quad.
    drawings_changed |= key != quad.key || (seen && (drawing.words || quad != before));
    if (key == quad.key) return;
    quad.key = key;
    if (!drawing.moved) moved.push_back(index);
    drawing.moved = true;
}

void drawings_refresh() {
    for (std::size_t i = 0; i < stale_drawings.size(); ++i)
        if (drawings[stale_drawings[i]].stale) drawing_refresh(stale_drawings[i]);
    stale_drawings.clear();
    if (moved.empty()) return;

    // Only those that appeared, vanished or changed their depth are sorted, and merged into the rest.
    std::erase_if(visible, [](auto index) { return drawings[index].moved; });
    std::size_t kept = 0;
    for (const auto index : moved) {
        Drawing& drawing = drawings[index];
        drawing.moved = false;
        if (!drawing.alive) free_drawings.push_back(index);
        else if (quads[index].key) moved[kept++] = index;
    }
    moved.resize(kept);
    const auto before = [](auto a, auto b) { return quads[a].key < quads[b].key; };
    std::sort(moved.begin(), moved.end(), before);
    merged.resize(visible.size() + moved.size());
    std::merge(visible.begin(), visible.end(), moved.begin(), moved.end(), merged.begin(), before);
    visible.swap(merged);
    moved.clear();
}

const std::vector<std::uint32_t>& drawings_visible() { return visible; }
const std::vector<Picture_Id>& drawings_missing() { return missing; }

// ---- sprites

static Drawing* drawing_of(Obj obj) {
    const Node* node = node_of(obj);
    return node && node->drawing ? &drawings[node->drawing] : nullptr;
}

template <class Value>
static void change(Obj obj, Value Drawing::*field, const Value& value) {
    Drawing* drawing = drawing_of(obj);
    if (!drawing || drawing->*field == value) return;
    drawing->*field = value;
    drawing_stale(nodes[obj.slot].drawing);
}

template <class Value>
static Value look(Obj obj, Value Drawing::*field, Value missing = {}) {
    const Drawing* drawing = drawing_of(obj);
    return drawing ? drawing->*field : missing;
}

Sprite sprite(Obj parent, std::string_view name, const Look& look) {
    const Obj obj = object(parent, {look.x, look.y, look.angle, look.scale, look.hidden});
    Drawing& drawing = drawings[drawing_add(obj.slot)];
    drawing.picture = picture_id(name);
    drawing.width = look.width;
    drawing.height = look.height;
    drawing.depth = look.depth;
    drawing.pivot = look.pivot;
    drawing.color = look.color;
    drawing.color.a *= look.alpha;
    drawing.draw = look.draw;
    return {obj};
}

std::string_view Sprite::name() const { return picture_name(picture()); }
void Sprite::name(std::string_view name) const {
    if (*this) picture(picture_id(name));
}
Picture_Id Sprite::picture() const { return look(obj, &Drawing::picture); }
void Sprite::picture(Picture_Id id) const { change(obj, &Drawing::picture, id); }
int Sprite::width() const { return look(obj, &Drawing::width); }
int Sprite::height() const { return look(obj, &Drawing::height); }
void Sprite::size(int width, int height) const {
    change(obj, &Drawing::width, width);
    change(obj, &Drawing::height, height);
}
int Sprite::depth() const { return look(obj, &Drawing::depth); }
void Sprite::depth(int value) const { change(obj, &Drawing::depth, value); }
Color Sprite::color() const { return look(obj, &Drawing::color); }
void Sprite::color(Color value) const { change(obj, &Drawing::color, value); }
float Sprite::alpha() const { return color().a; }
void Sprite::alpha(float value) const {
    Color changed = color();
    changed.a = value;
    color(changed);
}
void Sprite::enabled(bool value) const { change(obj, &Drawing::enabled, value); }
void Sprite::invert(bool value) const { change(obj, &Drawing::invert, value); }
void Sprite::amount(float value) const { change(obj, &Drawing::amount, value); }
