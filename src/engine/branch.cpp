#include "engine/branch.h"

#include <algorithm>
#include <optional>
#include <unordered_map>
#include <utility>

#include "engine/drawing.h"

namespace {

constexpr Extent nothing{{1e9f, 1e9f}, {-1e9f, -1e9f}};

void take_in(Extent& extent, Vec2 point) {
    extent.low = {std::min(extent.low.x, point.x), std::min(extent.low.y, point.y)};
    extent.high = {std::max(extent.high.x, point.x), std::max(extent.high.y, point.y)};
}

// The outer corners of each row's solid pixels, from 0 to 1 across and down the picture.
const std::vector<Vec2>& rim_of(Picture_Id id) {
    static std::unordered_map<Picture_Id, std::vector<Vec2>> known;
    const auto [found, fresh] = known.try_emplace(id);
    if (!fresh) return found->second;
    const Picture& whole = picture(id);
    for (int y = 0; y < whole.height; ++y) {
        int left = 0, right = whole.width;
        while (left < right && whole.get(left, y) >> 24 < 128) ++left;
        while (left < right && whole.get(right - 1, y) >> 24 < 128) --right;
        if (left == right) continue;
        for (const float across : {1.f * left / whole.width, 1.f * right / whole.width})
            for (const float row : {y + 0.f, y + 1.f}) found->second.push_back({across, row / whole.height});
    }
    return found->second;
}

void take_in(Extent& extent, const Drawing& drawing, const Matrix& place) {
    if (drawing.words || !drawing.enabled || !drawing.picture || drawing.color.a < 0.5f) return;
    const Picture& own = picture(drawing.picture);
    const Span span =
        span_of(drawing.pivot, drawing.width ? drawing.width : own.width, drawing.height ? drawing.height : own.height);
    for (const Vec2 point : rim_of(drawing.picture))
        take_in(extent, place({std::lerp(span.left, span.right, point.x), std::lerp(span.top, span.bottom, point.y)}));
}

void walk(std::uint32_t slot, Extent& extent, Obj frame) {
    for (auto child = nodes[slot].child; child; child = nodes[child].next) {
        if (!nodes[child].alive || !nodes[child].active) continue;
        if (nodes[child].drawing) {
            const Obj own = handle_of(child);
            const Vec2 at = own.in(frame), x = own.in(frame, {1, 0}) - at, y = own.in(frame, {0, 1}) - at;
            take_in(extent, drawings[nodes[child].drawing], {x.x, x.y, y.x, y.y, at.x, at.y});
        }
        walk(child, extent, frame);
    }
}

void sprites_below(std::uint32_t slot, std::vector<Sprite>& found) {
    for (auto child = nodes[slot].child; child; child = nodes[child].next) {
        if (!nodes[child].alive || !nodes[child].active) continue;
        const Sprite one{handle_of(child)};
        if (nodes[child].drawing && one.picture()) found.push_back(one);
        sprites_below(child, found);
    }
}

}  // namespace

void restack(Obj obj, int depth) {
    std::vector<Sprite> sprites;
    if (obj) sprites_below(obj.slot, sprites);
    std::ranges::sort(sprites, {}, [](Sprite one) { return one.depth(); });
    std::optional<int> before;
    for (const Sprite one : sprites) {
        if (std::exchange(before, one.depth()) != one.depth()) ++depth;
        one.depth(depth);
    }
}

void prune(Obj obj) {
    if (!obj) return;
    std::vector<Obj> children;
    for (auto child = nodes[obj.slot].child; child; child = nodes[child].next) children.push_back(handle_of(child));
    for (const Obj child : children) child.destroy();
}

Extent painted(Obj obj) {
    Extent extent = nothing;
    if (obj) walk(obj.slot, extent, obj);
    return extent.low.x <= extent.high.x ? extent : Extent{};
}
