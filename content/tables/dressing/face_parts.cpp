// The tables of what faces are made of. Their pictures stand in pictures/character/head/.
#include "character/dressing/face.h"
#include "content/pictures/character/head/face.h"
#include "content/tables/dressing/kit.h"
#include "data/dressing/face_words.h"

namespace {

using std::string, std::string_view;

const Shade outfits{};  // no colour of its own
const Shade ink{"Grey", "90"};

void table(const string& kind, int headers, int columns, Paths paths, const Write_Row& write) {
    part_table("Dressing/Face/Database__Dressing__Face__" + kind, headers, columns, 1, paths, write);
}

void size_and_scale(Cells& cells, face::Size size, Vec2 scale = {1, 1}) {
    cells.vector(static_cast<float>(size.width), static_cast<float>(size.height));
    cells.vector(scale.x, scale.y);
}

void plain(Cells& cells, const string& name, face::Size size, Vec2 at = {}) {
    if (name.empty()) return cells.blank(7);
    cells.text(name);
    size_and_scale(cells, size);
    cells.vector(at.x, at.y);
}

// ---- eyes

enum Socket { none, lid, own, lasting };  // in the eyelid's colour, in its own, or so that it stays when the eye shuts
struct Eyes {
    string name;
    Socket socket = none;
    bool mirrored = true;  // else both look the same way
    float outward = 0;     // wide ones make room for the nose
    string left = name;
};
constexpr bool alike = false, opposed = true;

// In the order of their ids.
// clang-format off
const Eyes eyes[] = {
    {""}, {"Dot"}, {.name = "Wink", .left = "Dot"},
    {"Two", none, alike}, {"Two_Half", none, alike}, {"Three", none, alike}, {"Shut"}, {"Shut_Long"},
    {"Trapezoid"}, {"Circle", own, alike}, {"Smile_A"}, {"Smile_B"}, {"Helpless_A"}, {"Helpless_B"}, {"Hostility"},
    {"Cross"}, {"Crossover"}, {.name = "Slant", .left = "Two"},
    {"Dotted_Two", lid}, {"Dotted_Three", own}, {"Level", lid}, {"Worried", lid}, {"Sly", lid, alike}, {"Drowsy", lid},
    {"Weary", lid}, {"Troubled", lid}, {"Glance", lid, alike}, {"Glare", lid, alike},
    {"Aside", own, alike}, {"Sidelong", own}, {"Downcast", own}, {"Wide", own}, {"Doll", own}, {"Sharp", own},
    {"Ring_Small", lid}, {"Ring_Large", lid, opposed, 0.5f}, {"Dot_Tear", own}, {"Shut_Tear", own},
    {"Emoji_Small", own, alike}, {"Emoji_Large", own, alike}, {"Plucky", own}, {"Fire", own, alike},
    {"Cat", own}, {"Cat_Large", own, opposed, 0.5f}, {"Panda", lasting, opposed, 0.5f}, {"Alien", own, opposed, 0.5f},
    {"Evil_Triangle", own}, {"Evil_Cross", own}, {"Evil", own}, {"Pumpkin", own}, {"Skull"}, {"Ember", own},
};
// clang-format on
static_assert(std::size(eyes) == std::size(face_eyes_names));

constexpr string_view moods[] = {"", "Blink", "Tumble", "Kiss", "Strain", "Sleep", "Shy", "Sneeze", "Tear"};

void eyes_row(Cells& cells, const Leaf& leaf) {
    const Eyes& design = eyes[leaf.id];
    for (const string_view mood : moods)
        for (const int side : {face_Kinds.right, face_Kinds.left}) {
            const bool left = side == face_Kinds.left;
            const string& at_rest = left ? design.left : design.name;
            const auto layer = [&](const string& name, const Shade& color) {
                if (design.name.empty() || name.empty()) return cells.blank(11);
                cells.text(name);
                cells.colour(color);
                size_and_scale(cells, face::eye, {left && (design.mirrored || !mood.empty()) ? -1.f : 1.f, 1});
                cells.vector(0, 0);
                cells.vector(0, 0);
            };
            layer(mood.empty() ? at_rest : string(mood), design.socket == lasting ? white : outfits);
            if (mood.empty() || design.socket == lasting)
                layer(design.socket == none ? "" : at_rest + "_Socket", design.socket == lid ? outfits : white);
            else layer(mood == "Tear" ? "Tear_Socket" : "", white);
        }
    for (const float x : {-design.outward, -design.outward, design.outward, design.outward}) cells.vector(x, 0);
}

// ---- what is worn over the face

// A layer for each tint; one without a colour is left out.
struct Worn {
    string name;
    Shade main, trim, own;

    void layers(auto write) const {
        write(name + "_Main", main);
        write(name + "_Trim", trim);
        write(name + "_Own", own);
        write("", outfits);
    }
};

Worn eyes_part(const Leaf& leaf) {
    const Shade glass = leaf.has("grey_30") ? Shade{"Grey", "35"} : Shade{"Blue_A", "1"};
    const string slim = leaf.has("slim") ? "_Slim" : "";
    if (leaf.has("gas_Mask")) return {"Gas" + slim, leaf.shade(0), leaf.shade(1), white};
    if (leaf.has("monocle")) return {"Monocle", {"Grey", "60"}, {"Blue_A", "0_75"}, white};
    if (leaf.has("goggle")) return {"Goggles" + slim, charcoal, {"Blue_A", leaf.has("dark") ? "4" : "1"}, white};
    if (leaf.has("heisei_Anchor")) return {"Anchor", {"Red", "3"}, {"Pink_A", "0_5"}};
    if (leaf.has("flat")) return {"Flat", ink, outfits, white};
    if (leaf.has("eyes_Show")) return {"Spectacles", charcoal, glass};
    return {leaf.has("frame") ? "Framed" : "Shades", charcoal, glass, white};
}

void eyes_parts_row(Cells& cells, const Leaf& leaf) {
    eyes_part(leaf).layers([&](const string& name, const Shade& color) {
        if (color.family.empty()) return cells.blank(8);
        cells.flag(true);
        for (const string& view : {name + "_Standard", string(), name + "_Side", name + "_Front"}) cells.text(view);
        cells.text("Front");
        cells.colour(color);
    });
    // They are drawn on the head's own canvas: back from the face to its middle.
    for (const float at : {-1.f, -4.5f, 0.f, 0.f}) cells.number(at);
}

Worn head_part(const Leaf& leaf) {
    const string slim = leaf.has("slim") ? "_Slim" : "";
    if (leaf.has("surgical")) return {"Surgical" + slim, lighter(leaf.shade(0), 1), outfits, white};
    if (leaf.has("cotton")) return {"Cotton" + slim, leaf.shade(0)};
    if (!leaf.has("plague_Doctor")) return {"Bamboo", outfits, outfits, white};
    return {"Plague", leaf.shade(0), leaf.steps.size() > 2 && leaf.has("red") ? Shade{"Red", "3"} : ink, white};
}

void head_parts_row(Cells& cells, const Leaf& leaf) {
    head_part(leaf).layers([&](const string& name, const Shade& color) {
        if (color.family.empty()) return cells.blank(6);
        cells.text(name);
        cells.blank(2);
        cells.colour(color);
        cells.text("Back");
    });
}

// ---- the other features, each in the order of its ids

void brow_row(Cells& cells, const Leaf& leaf) {
    constexpr string_view names[] = {"", "Level", "Stern", "Arched", "Bushy", "Slant", "Heavy", "Fine"};
    for (const float mirror : {1.f, -1.f}) {
        if (names[leaf.id].empty()) {
            cells.blank(9);
            continue;
        }
        cells.text(names[leaf.id]);
        size_and_scale(cells, face::brow, {mirror, 1});
        cells.vector(0, 0);
        cells.vector(2, -0.5f);
    }
    cells.colour(outfits);
}

void nose_row(Cells& cells, const Leaf& leaf) {
    const std::pair<string, Shade> noses[] = {{"Dot", outfits}, {"Button", ink}, {"Hole", ink}, {"Round", outfits}};
    for (const float x : {0.f, 0.5f}) {
        plain(cells, noses[leaf.id].first, face::nose, {x, 0});
        cells.vector(x + 0.5f, -0.5f);
    }
    cells.colour(noses[leaf.id].second);
}

void cheek_row(Cells& cells, const Leaf& leaf) {
    const string names[] = {"", "Cheek_Dot", "Cheek_Wide", "Mole"};
    const bool mole = names[leaf.id] == "Mole";
    plain(cells, names[leaf.id], face::cheek, {-1, mole ? -2.f : -1.5f});
    plain(cells, mole ? "" : names[leaf.id], face::cheek, {1, -1.5f});
    cells.colour(mole ? charcoal : Shade{"Pink_B", "1"});
}

void beard_row(Cells& cells, const Leaf& leaf) {
    for (const char* view : {"", "_Side"})
        for (const float lift : {0.5f, 1.f, 1.f})
            plain(cells, string(leaf.id == 0 ? "Solid" : "Dent") + view, face::beard, {0, lift});
    cells.colour(outfits);
}

void mouth_row(Cells& cells, const Leaf& leaf) {
    static const string names[] = {"",           "",           "Dot",   "Dot_High", "Narrow",     "Short",
                                   "Open",       "Line",       "Laugh", "Smile",    "Grin",       "Smirk",
                                   "Smirk_Wide", "Smirk_Open", "Sad",   "Notch",    "Notch_Wide", "Lips",
                                   "Cat",        "Red",        "Evil",  "Pumpkin",  "Teeth"};
    static_assert(std::size(names) == std::size(face_mouth_names));
    const string& name = names[leaf.id];
    const bool painted = name == "Red" || name == "Evil" || name == "Pumpkin" || name == "Teeth";
    plain(cells, name, face::mouth);
    plain(cells, name.empty() ? "" : name + "_Side", face::mouth, {-0.5f, 0});
    // A face without a mouth grows one when it needs it; a mask never does.
    for (const char* mood : {"Wide", "Tall", "Sneeze", "Grit", "Sigh"})
        plain(cells, leaf.path == "empty.empty" ? "" : mood, face::mouth);
    cells.colour(painted ? white : outfits);
}

}  // namespace

void face_part_tables() {
    constexpr const char* only_empty[] = {"empty"};
    table("Eyes", 6, 405, face_eyes_names, eyes_row);
    table("Eyes_Plus", 3, 19, only_empty, [](Cells& cells, const Leaf&) { cells.blank(18); });
    table("Eyes_Parts", 3, 37, face_eyes_parts_names, eyes_parts_row);
    table("Brow", 4, 21, face_brow_names, brow_row);
    table("Nose", 3, 21, face_nose_names, nose_row);
    table("Face_Plus", 3, 17, face_plus_names, cheek_row);
    table("Beard", 4, 45, face_beard_names, beard_row);
    table("Mouth", 3, 52, face_mouth_names, mouth_row);
    table("Head_Parts", 3, 25, face_head_parts_names, head_parts_row);
}
