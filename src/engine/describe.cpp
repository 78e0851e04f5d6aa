#include "engine/describe.h"

#include "engine/drawing.h"

namespace {

std::string one_line(const Drawing& drawing) {
    std::string text = words_bare(drawing.words->text);
    std::replace(text.begin(), text.end(), '\n', ' ');
    // The marks that keep a text in its own direction are not seen.
    for (const std::string_view mark : {"\u2067", "\u2068", "\u2069"})
        for (auto at = text.find(mark); at != text.npos; at = text.find(mark)) text.erase(at, mark.size());
    return text;
}

struct Foremost {
    std::uint32_t label = 0, sprite = 0;
};

Vec2 middle_of(std::uint32_t index) {
    const Quad& quad = quads[index];
    if (quad.kind == Quad::text) return nodes[drawings[index].node].world({});
    return {(quad.x[0] + quad.x[2]) / 2, (quad.y[0] + quad.y[2]) / 2};
}

// Of the drawings at and below an object that lie where they are wanted, counted from a box's middle in its own size.
void look_below(std::uint32_t slot, const Touchable& box, bool (*wanted)(float x, float y), Foremost& found) {
    if (const auto index = nodes[slot].drawing; index && quads[index].key) {
        const Vec2 off = middle_of(index) - box.center;
        const bool counts = wanted(std::abs(off.x) / box.size.x, std::abs(off.y) / box.size.y);
        std::uint32_t& best = drawings[index].words ? found.label : found.sprite;
        if (counts && quads[index].key > quads[best].key) best = index;
    }
    for (auto child = nodes[slot].child; child; child = nodes[child].next) look_below(child, box, wanted, found);
}

// A count or a mark in a corner names nothing. A bare box is named after what its neighbours show in its place.
std::string name_of(const Touchable& box) {
    const auto no_corner = [](float x, float y) { return std::min(x, y) <= 0.2f; };
    const auto inside = [](float x, float y) { return std::max(x, y) <= 0.5f; };
    Foremost found;
    look_below(box.obj.slot, box, no_corner, found);
    if (!found.label && !found.sprite) look_below(nodes[box.obj.slot].parent, box, inside, found);
    if (found.label) return one_line(drawings[found.label]);
    return found.sprite ? std::string(picture_name(drawings[found.sprite].picture)) : "unnamed";
}

}  // namespace

std::vector<Touchable> touchables(Layer layer) {
    nodes_refresh();
    std::vector<Touchable> found;
    for (std::uint32_t slot = 1; slot < nodes.size(); ++slot) {
        const Node& node = nodes[slot];
        const Collider box{handle_of(slot)};
        if (!box.enabled() || !node.shown || node.layer != layer) continue;
        const Matrix& world = node.world;
        const Vec2 size = box.size();
        Touchable one{box.obj,
                      world(box.center()),
                      {std::abs(world.a * size.x) + std::abs(world.c * size.y),
                       std::abs(world.b * size.x) + std::abs(world.d * size.y)}};
        one.name = name_of(one);
        found.push_back(one);
    }
    return found;
}

std::vector<Shown_Text> shown_texts() {
    nodes_refresh();
    std::vector<Shown_Text> found;
    for (const auto index : drawings_visible()) {
        const Drawing& drawing = drawings[index];
        if (drawing.words) found.push_back({one_line(drawing), middle_of(index), drawing.words->shrink()});
    }
    return found;
}

std::vector<Shown_Area> shown_areas(Layer layer) {
    nodes_refresh();
    std::vector<Shown_Area> found;
    for (const auto index : drawings_visible()) {
        const Drawing& drawing = drawings[index];
        const Node& node = nodes[drawing.node];
        if (node.layer != layer) continue;
        const Words* words = drawing.words.get();
        const Quad& quad = quads[index];
        const Vec2 a = words ? node.world({words->ink.left, words->ink.top}) : Vec2{quad.x[0], quad.y[0]};
        const Vec2 b = words ? node.world({words->ink.right, words->ink.bottom}) : Vec2{quad.x[2], quad.y[2]};
        found.push_back({.name = words ? one_line(drawing) : std::string(picture_name(drawing.picture)),
                         .low = {std::min(a.x, b.x), std::min(a.y, b.y)},
                         .high = {std::max(a.x, b.x), std::max(a.y, b.y)},
                         .letters = words ? words->type.size * words->shrink() : 0,
                         .lacks_letters = words && words->lacks_letters});
    }
    return found;
}

std::vector<Vec2> shown_places(std::string_view picture) {
    nodes_refresh();
    std::vector<Vec2> found;
    for (const auto index : drawings_visible())
        if (!drawings[index].words && picture_name(drawings[index].picture) == picture)
            found.push_back(middle_of(index));
    return found;
}

std::vector<std::string> missing_pictures() {
    nodes_refresh();
    std::vector<std::string> names;
    for (const Picture_Id id : drawings_missing()) names.emplace_back(picture_name(id));
    std::sort(names.begin(), names.end());
    return names;
}
