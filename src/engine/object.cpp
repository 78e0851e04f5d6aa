/*
 * Keeps the scene as a tree inside one array of nodes, linked by slot numbers, and turns local
 * places into world matrices. Setters write to a node and list it as stale; nodes_refresh later
 * recomputes from the topmost stale nodes downwards, then refreshes the drawings. Destroying
 * unlinks an object and raises its life at once, so old handles stop matching, while nodes_sweep
 * drops the components and frees the slots afterwards.
 */
#include "engine/object.h"

#include "engine/drawing.h"
#include "engine/tree.h"

// Slot 0 is taken from the start and never handed out, so a link of 0 can mean that there is none.
std::vector<Node> nodes(1);

namespace {

std::vector<std::uint32_t> free_slots, stale_slots, dead_slots;
Obj scene_root;

// Growing the array may move all nodes, so no Node reference may be held across this call. A
// reused slot is reset except for its life, which keeps handles to its former object from
// matching.
std::uint32_t claim() {
    if (free_slots.empty()) {
        nodes.emplace_back();
        return static_cast<std::uint32_t>(nodes.size() - 1);
    }
    const auto slot = free_slots.back();
    free_slots.pop_back();
    const auto life = nodes[slot].life;
    nodes[slot] = Node{};
    nodes[slot].life = life;
    return slot;
}

// The new child goes in front: after A and then B, the parent's child is B and B's next is A. Old
// links are overwritten unread, so a node that has a place must be detached first.
void attach(std::uint32_t slot, std::uint32_t parent) {
    Node& node = nodes[slot];
    node.parent = parent;
    node.before = 0;
    node.next = nodes[parent].child;
    if (node.next) nodes[node.next].before = slot;
    nodes[parent].child = slot;
}

// The node's own links stay as they were; only its neighbours and its parent let go of it.
void detach(std::uint32_t slot) {
    Node& node = nodes[slot];
    if (node.before) nodes[node.before].next = node.next;
    else if (nodes[node.parent].child == slot) nodes[node.parent].child = node.next;
    if (node.next) nodes[node.next].before = node.before;
}

Obj new_object(std::uint32_t parent, const Place& place) {
    const auto slot = claim();
    Node& node = nodes[slot];
    node.at = {place.x, place.y};
    node.angle = place.angle;
    node.scale = place.scale;
    node.active = !place.hidden;
    node.alive = true;
    attach(slot, parent);
    node_stale(slot);
    return {slot, node.life};
}

void bury(std::uint32_t slot) {
    // A buried child keeps its next link, since a slot is reset only when it is claimed again, so
    // the walk can go on from it.
    for (auto child = nodes[slot].child; child; child = nodes[child].next) bury(child);
    Node& node = nodes[slot];
    ++node.life;
    node.alive = false;
    if (node.drawing) drawing_remove(node.drawing);
    if (node.box) box_remove(node.box);
    node.drawing = node.box = 0;
    dead_slots.push_back(slot);
}

// Scales first, then turns, then shifts. With angle 90 and scale {2, 1} the point {1, 0} lands at
// {0, 2} from the node's place.
Matrix local(const Node& node) {
    float sine = 0, cosine = 1;
    if (node.angle != 0) {
        const float radians = node.angle * 0.017453292f;
        sine = std::sin(radians);
        cosine = std::cos(radians);
    }
    return {cosine * node.scale.x, sine * node.scale.x, -sine * node.scale.y,
            cosine * node.scale.y, node.at.x,           node.at.y};
}

// The parent must be up to date already, as its shown, layer, steady and world are read here. A
// negative own_layer means the parent's layer, and a parent's steady goes before the node's own.
void refresh(std::uint32_t slot) {
    Node& node = nodes[slot];
    const Node& parent = nodes[node.parent];
    node.stale = false;
    node.shown = node.active && (parent.shown || !node.parent);
    node.layer = node.own_layer >= 0 ? static_cast<Layer>(node.own_layer) : parent.layer;
    node.steady = parent.steady ? parent.steady : node.own_steady;
    node.world = node.parent ? parent.world * local(node) : local(node);
    if (node.drawing) drawing_refresh(node.drawing);
    for (auto child = node.child; child; child = nodes[child].next) refresh(child);
}

}  // namespace

Matrix Matrix::operator*(const Matrix& in) const {
    return {a * in.a + c * in.b, b * in.a + d * in.b,     a * in.c + c * in.d,
            b * in.c + d * in.d, a * in.x + c * in.y + x, b * in.x + d * in.y + y};
}

// Inverts by the determinant; a matrix flattened by a zero scale has no inverse. With a = 2, d =
// 4, x = 10 and the rest 0, the point {14, 8} comes back as {2, 2}.
Vec2 Matrix::back(Vec2 point) const {
    const float size = a * d - b * c;
    if (size == 0) return {};
    const float px = point.x - x, py = point.y - y;
    return {(d * px - c * py) / size, (a * py - b * px) / size};
}

Node* node_of(Obj obj) {
    return obj.slot < nodes.size() && nodes[obj.slot].alive && nodes[obj.slot].life == obj.life ? &nodes[obj.slot]
                                                                                                : nullptr;
}
Obj handle_of(std::uint32_t slot) { return slot && nodes[slot].alive ? Obj{slot, nodes[slot].life} : Obj{}; }

// Climbs the parents and reads their local values, so it is right even before the stale nodes are
// refreshed.
Matrix matrix_of(std::uint32_t slot) {
    Matrix made;
    for (; slot; slot = nodes[slot].parent) made = local(nodes[slot]) * made;
    return made;
}

void node_stale(std::uint32_t slot) {
    if (nodes[slot].stale) return;
    nodes[slot].stale = true;
    stale_slots.push_back(slot);
}

void nodes_refresh() {
    for (std::size_t i = 0; i < stale_slots.size(); ++i) {
        const auto slot = stale_slots[i];
        // A slot can be listed twice, for a dead object and for its successor; the first refresh
        // clears the flag, and the second entry is skipped.
        if (!nodes[slot].alive || !nodes[slot].stale) continue;
        bool below = false;  // a stale object above it will bring it up to date
        for (auto up = nodes[slot].parent; up && !below; up = nodes[up].parent) below = nodes[up].stale;
        if (!below) refresh(slot);
    }
    stale_slots.clear();
    drawings_refresh();
}

void nodes_sweep() {
    // A component's end may destroy further objects.
    for (std::size_t i = 0; i < dead_slots.size(); ++i) {
        const auto slot = dead_slots[i];
        // The drop is taken out before it runs, so it runs once. The slot becomes free only
        // afterwards.
        if (auto* drop = std::exchange(nodes[slot].drop, nullptr)) drop(nodes[slot].component);
        free_slots.push_back(slot);
    }
    dead_slots.clear();
}

void scene_clear() {
    scene_root.destroy();
    nodes_sweep();
    scene_root = {};
}

Obj root() {
    if (!scene_root) scene_root = new_object(0, {});
    return scene_root;
}
Obj object(Obj parent, Place place) { return new_object((parent ? parent : root()).slot, place); }

void owns(Obj obj, void* component, void (*drop)(void*)) {
    Node* node = node_of(obj);
    node->component = component;
    node->drop = drop;
}

void layer(Obj obj, Layer layer) {
    if (Node* node = node_of(obj)) {
        node->own_layer = static_cast<std::int8_t>(layer);
        node_stale(obj.slot);
    }
}

Obj::operator bool() const { return node_of(*this); }

// An equal value changes nothing, so setting the same place in each frame causes no refresh.
template <class Value>
static void change(Obj obj, Value Node::*field, const Value& value) {
    Node* node = node_of(obj);
    if (!node || node->*field == value) return;
    node->*field = value;
    node_stale(obj.slot);
}

void steady(Obj obj, Obj with) { change(obj, &Node::own_steady, with.slot); }

Vec2 Obj::at() const {
    const Node* node = node_of(*this);
    return node ? node->at : Vec2{};
}
void Obj::at(Vec2 value) const { change(*this, &Node::at, value); }
float Obj::angle() const {
    const Node* node = node_of(*this);
    return node ? node->angle : 0;
}
void Obj::angle(float value) const { change(*this, &Node::angle, value); }
Vec2 Obj::scale() const {
    const Node* node = node_of(*this);
    return node ? node->scale : Vec2{1, 1};
}
void Obj::scale(Vec2 value) const { change(*this, &Node::scale, value); }
bool Obj::active() const {
    const Node* node = node_of(*this);
    return node && node->active;
}
void Obj::active(bool value) const { change(*this, &Node::active, value); }

// Reads the flags themselves up to the root, so a change counts at once, before any refresh.
bool Obj::shown() const {
    if (!*this) return false;
    for (auto at = slot; at; at = nodes[at].parent)
        if (!nodes[at].active) return false;
    return true;
}

Obj Obj::parent() const {
    const Node* node = node_of(*this);
    return node ? handle_of(node->parent) : Obj{};
}

void Obj::parent(Obj other, bool reset) const {
    Node* node = node_of(*this);
    if (!node) return;
    if (!other) other = root();
    for (auto up = other.slot; up; up = nodes[up].parent)
        if (up == slot) return;  // never below itself
    if (!reset && node->parent != other.slot) {
        // Both matrices are taken before the move, while the climb still goes through the old
        // parent.
        const Matrix made = matrix_of(slot), above = matrix_of(other.slot);
        // Since back() takes the shift off, adding it to an axis first leaves the pure direction
        // as the new parent sees it.
        const Vec2 right = above.back({above.x + made.a, above.y + made.b}),
                   up = above.back({above.x + made.c, above.y + made.d});
        // A negative cross product means mirrored: right {-1, 0} and up {0, 1} give -1, so the
        // scale becomes {-1, 1} and the angle 0. A slant from uneven scales above can't be held in
        // angle and scale, and is lost.
        const float mirror = right.x * up.y - right.y * up.x < 0 ? -1.f : 1.f;
        // A mirrored object keeps its mirroring in x, as it was set.
        node->at = above.back({made.x, made.y});
        node->scale = {std::hypot(right.x, right.y) * mirror, std::hypot(up.x, up.y)};
        node->angle = std::atan2(right.y * mirror, right.x * mirror) * 57.29578f;
    }
    detach(slot);
    attach(slot, other.slot);
    if (reset) {
        node->at = {};
        node->angle = 0;
        node->scale = {1, 1};
    }
    node_stale(slot);
}

Vec2 Obj::in(Obj frame, Vec2 point) const {
    if (!*this) return point;
    const Vec2 world = matrix_of(slot)(point);
    return frame ? matrix_of(frame.slot).back(world) : world;
}

void Obj::destroy() const {
    if (!*this) return;
    // Only the top is unlinked; the links inside the buried part go when its slots are claimed
    // again.
    detach(slot);
    bury(slot);
}
