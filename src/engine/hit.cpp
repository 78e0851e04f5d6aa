#include "engine/camera.h"
#include "engine/drawing.h"

namespace {

struct Box {
    std::uint32_t node = 0;
    Vec2 center, size;
    bool enabled = true;
};

std::vector<Box> boxes(1);
std::vector<std::uint32_t> free_boxes;

Box* box_of(Obj obj) {
    const Node* node = node_of(obj);
    return node && node->box ? &boxes[node->box] : nullptr;
}

// What is seen in front is touched first: the foremost drawing at or below the object speaks for it.
std::uint64_t front_of(std::uint32_t slot) {
    const Node& node = nodes[slot];
    std::uint64_t key = node.drawing ? quads[node.drawing].key : 0;
    for (auto child = node.child; child; child = nodes[child].next) key = std::max(key, front_of(child));
    return key;
}

}  // namespace

Collider collider(Obj on, Vec2 size, Vec2 center) {
    Node* node = node_of(on);
    if (!node) return {};
    if (!node->box) {
        if (free_boxes.empty()) {
            free_boxes.push_back(static_cast<std::uint32_t>(boxes.size()));
            boxes.emplace_back();
        }
        node->box = free_boxes.back();
        free_boxes.pop_back();
    }
    boxes[node->box] = {on.slot, center, size, true};
    return {on};
}

void box_remove(std::uint32_t box) {
    boxes[box] = {};
    free_boxes.push_back(box);
}

bool Collider::enabled() const {
    const Box* box = box_of(obj);
    return box && box->enabled;
}
void Collider::enabled(bool value) const {
    if (Box* box = box_of(obj)) box->enabled = value;
}
Vec2 Collider::center() const {
    const Box* box = box_of(obj);
    return box ? box->center : Vec2{};
}
void Collider::center(Vec2 value) const {
    if (Box* box = box_of(obj)) box->center = value;
}
Vec2 Collider::size() const {
    const Box* box = box_of(obj);
    return box ? box->size : Vec2{};
}
void Collider::size(Vec2 value) const {
    if (Box* box = box_of(obj)) box->size = value;
}

std::span<const Obj> hits(Layer layer, Vec2 pixel) {
    static std::vector<std::pair<std::uint64_t, Obj>> found;
    static std::vector<Obj> sorted;
    found.clear();
    sorted.clear();
    nodes_refresh();
    const Vec2 point = to_world(layer, pixel);
    for (const Box& box : boxes) {
        if (!box.node || !box.enabled) continue;
        const Node& node = nodes[box.node];
        if (!node.shown || node.layer != layer || node.world.a * node.world.d == node.world.b * node.world.c) continue;
        const Vec2 at = node.world.back(point) - box.center;
        if (std::abs(at.x) * 2 <= box.size.x && std::abs(at.y) * 2 <= box.size.y)
            found.emplace_back(front_of(box.node), handle_of(box.node));
    }
    std::stable_sort(found.begin(), found.end(), [](auto& a, auto& b) { return a.first > b.first; });
    for (auto& [key, obj] : found) sorted.push_back(obj);
    return sorted;
}
