// The tables of what faces are made of. Their pictures stand in pictures/character/head/.
#include "content/pictures/character/head/face.h"
#include "content/tables/dressing/kit.h"
#include "data/dressing/face_columns.h"
#include "data/dressing/face_part_columns.h"

namespace {

using std::string, std::string_view;

// An empty family is the sign for this. own_color turns it into a flag that is off, and Worn
// leaves the layer out.
const Shade outfits{};  // no colour of its own
const Shade ink{"Grey", "90"};

// Puts one picture on a sprite. A mirror of -1 flips it from left to right, which lets one drawing
// serve both sides of the face.
void show(Face_Sprite& sprite, string_view name, face::Size size, Vec2 at = {}, float mirror = 1) {
    // An empty name leaves the sprite as it was, so the empty eyes, brow and cheeks need no case
    // of their own in the functions below.
    if (name.empty()) return;
    // Replaces the whole Face_Sprite, so members not listed go back to their defaults. Anything
    // more has to be set after this call, as brow_of does with its blink offset.
    sprite = {.enable = true,
              .picture = picture_id(name),
              .size = {static_cast<float>(size.width), static_cast<float>(size.height)},
              .scale = {mirror, 1},
              .position = at};
}

// The colour is worked out even when the flag is off, so color_of has to accept a shade without a
// family.
Face_Color own_color(const Shade& shade) { return {!shade.family.empty(), color_of(shade)}; }

// ---- eyes

enum Socket { none, lid, own, lasting };  // in the eyelid's colour, in its own, or so that it stays when the eye shuts
// How a pair of eyes looks at rest. The name is the right eye's picture, and the left eye's too
// unless left says otherwise: "Wink" has "Dot" on its left.
struct Eyes {
    string name;
    Socket socket = none;
    bool mirrored = true;  // else both look the same way
    float outward = 0;     // wide ones make room for the nose
    // Must stay below name, because its default copies a member that has to be filled first.
    string left = name;
};
// Words for the mirrored field, to keep the list readable.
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

// One picture for each state, in the order of the states in Face_Eyes. The empty first entry is
// the eye at rest, which uses the design's own picture.
constexpr string_view moods[] = {"", "Blink", "Tumble", "Kiss", "Strain", "Sleep", "Shy", "Sneeze", "Tear"};

// Fills each state for both eyes. Outside rest the mood's picture takes the place of the design's
// eyeball, so a new pair of eyes needs drawings for rest alone, plus a "_Socket" one if it has a
// socket.
Face_Eyes eyes_of(const Leaf& leaf) {
    const Eyes& design = eyes[leaf.id];
    Face_Eyes part;
    for (std::size_t state = 0; state < part.states.size(); ++state)
        for (const int side : {face_Kinds.right, face_Kinds.left}) {
            const string mood(moods[state]);
            const bool left = side == face_Kinds.left;
            const string& at_rest = left ? design.left : design.name;
            // References into the part, so the calls below write straight to it.
            auto& [eyeball, socket] = part.states[state][side];
            const auto layer = [&](Face_Eyes::States& layer, const string& name, const Shade& color) {
                // Without the first test, a face with no eyes would still get "Blink" or "Sleep"
                // drawn on it, as the moods have names of their own.
                if (design.name.empty() || name.empty()) return;
                // Eyes that look the same way are not flipped at rest, but the mood pictures are
                // drawn for one side and always flip on the left. So "Two" keeps its direction at
                // rest and still shuts evenly.
                show(layer, name, face::eye, {}, left && (design.mirrored || !mood.empty()) ? -1.f : 1.f);
                layer.color_ = own_color(color);
            };
            // White marks the eyeball as having its own colour; for the other designs the flag
            // stays off.
            layer(eyeball, mood.empty() ? at_rest : mood, design.socket == lasting ? white : outfits);
            // A lasting socket is drawn in every state: "Panda" shows "Panda_Socket" even in its
            // sleep. The others lose theirs outside rest, and then just the "Tear" mood brings a
            // socket, "Tear_Socket".
            if (mood.empty() || design.socket == lasting)
                layer(socket, design.socket == none ? "" : at_rest + "_Socket", design.socket == lid ? outfits : white);
            else layer(socket, mood == "Tear" ? "Tear_Socket" : "", white);
        }
    // Moves the two eyes apart by equal amounts: 0.5 puts the right one at -0.5 and the left one
    // at 0.5.
    for (const int side : {face_Kinds.right, face_Kinds.left})
        part.position[side].fill({side == face_Kinds.left ? design.outward : -design.outward, 0});
    return part;
}

// ---- what is worn over the face

// A layer for each tint; one without a colour is left out.
struct Worn {
    // The start of the picture names; each layer adds its own ending, as in "Cotton_Main".
    string name;
    Shade main, trim, own;

    // Takes what to do with a finished name as a function, because glasses look up pictures for
    // several views while masks just store the name.
    void layers(auto& sprites, auto show) const {
        // The first pair is spelled out because the type of the whole list is deduced from it.
        for (int at = 0; const auto& [word, color] : {std::pair("_Main", main), {"_Trim", trim}, {"_Own", own}}) {
            // Counts on even for a layer that is left out, so that main, trim and own keep their
            // fixed places in sprites.
            auto& sprite = sprites[at++];
            sprite.enable = !color.family.empty();
            if (!sprite.enable) continue;
            sprite.color = color_of(color);
            show(sprite, name + word);
        }
    }
};

// The order of the tests matters: spectacles have "frame" in their path as well, so "eyes_Show"
// has to be asked before the last line does.
Worn eyes_part(const Leaf& leaf) {
    const Shade glass = leaf.has("grey_30") ? Shade{"Grey", "35"} : Shade{"Blue_A", "1"};
    const string slim = leaf.has("slim") ? "_Slim" : "";
    if (leaf.has("gas_Mask")) return {"Gas" + slim, leaf.shade(0), leaf.shade(1), white};
    if (leaf.has("monocle")) return {"Monocle", {"Grey", "60"}, {"Blue_A", "0_75"}, white};
    // The dark glass is the one that a black pair of goggles picks in the table of faces.
    if (leaf.has("goggle")) return {"Goggles" + slim, charcoal, {"Blue_A", leaf.has("dark") ? "4" : "1"}, white};
    // The third shade is left out and so has no family, which means no "_Own" layer. Spectacles do
    // the same.
    if (leaf.has("heisei_Anchor")) return {"Anchor", {"Red", "3"}, {"Pink_A", "0_5"}};
    if (leaf.has("flat")) return {"Flat", ink, outfits, white};
    if (leaf.has("eyes_Show")) return {"Spectacles", charcoal, glass};
    return {leaf.has("frame") ? "Framed" : "Shades", charcoal, glass, white};
}

Face_Eyes_Parts eyes_parts_of(const Leaf& leaf) {
    Face_Eyes_Parts parts;
    eyes_part(leaf).layers(parts.sprites, [](auto& sprite, const string& name) {
        const auto view = [&](const char* of) { return picture_id(name + of); };
        // The second view has no picture; the others look theirs up under the layer's name, as in
        // "Flat_Main_Side".
        sprite.pictures = {view("_Standard"), 0, view("_Side"), view("_Front")};
        sprite.depth = face_Kinds.eyes_Parts.depth.front;
    });
    parts.position.x = {-1, -4.5f};  // they are drawn on the head's own canvas: back from the face to its middle
    return parts;
}

// Surgical masks have their main cloth one level lighter than the shade in the name, cotton ones
// take it as it is. What is neither of these nor a plague mask is the bamboo tube, drawn in its
// own colours alone.
Worn head_part(const Leaf& leaf) {
    const string slim = leaf.has("slim") ? "_Slim" : "";
    if (leaf.has("surgical")) return {"Surgical" + slim, lighter(leaf.shade(0), 1), outfits, white};
    if (leaf.has("cotton")) return {"Cotton" + slim, leaf.shade(0)};
    if (!leaf.has("plague_Doctor")) return {"Bamboo", outfits, outfits, white};
    // Red trim needs a third step in the path. With two steps the trim stays ink, even if one of
    // them is red.
    return {"Plague", leaf.shade(0), leaf.steps.size() > 2 && leaf.has("red") ? Shade{"Red", "3"} : ink, white};
}

Face_Head_Parts head_parts_of(const Leaf& leaf) {
    Face_Head_Parts parts;
    head_part(leaf).layers(parts.sprites, [](auto& sprite, const string& name) { sprite.sprite_Name = name; });
    return parts;
}

// ---- the other features, each in the order of its ids

Face_Brow brow_of(const Leaf& leaf) {
    // Indexed by id, so the order has to follow face_brow_names. The first is the face without
    // brows.
    constexpr const char* names[] = {"", "Level", "Stern", "Arched", "Bushy", "Slant", "Heavy", "Fine"};
    Face_Brow brow;
    for (const int side : {face_Kinds.right, face_Kinds.left}) {
        show(brow.sprites[side], names[leaf.id], face::brow, {0, 2}, side == face_Kinds.left ? -1.f : 1.f);
        brow.sprites[side].blink_Offset = -0.5f;
    }
    return brow;
}

Face_Nose nose_of(const Leaf& leaf) {
    // In the order of the ids. Outfits leaves the nose to the colour chosen for it, ink fixes it.
    const std::pair<string, Shade> noses[] = {{"Dot", outfits}, {"Button", ink}, {"Hole", ink}, {"Round", outfits}};
    const auto& [name, color] = noses[leaf.id];
    Face_Nose nose;
    for (const int view : {face_Kinds.nose.standard, face_Kinds.nose.side}) {
        // In the side view the nose stands half a unit further forward, and plus moves with it:
        // 0.5 from the front, 1 from the side.
        const float ahead = view == face_Kinds.nose.side ? 0.5f : 0;
        show(nose.states[view], name, face::nose, {ahead, 0});
        nose.states[view].plus = {ahead + 0.5f, -0.5f};
    }
    nose.color_ = own_color(color);
    return nose;
}

Face_Plus cheeks_of(const Leaf& leaf) {
    const string names[] = {"", "Cheek_Dot", "Cheek_Wide", "Mole"};
    // A mole sits on the right cheek alone and a little lower, so the left one gets an empty name
    // and is not drawn.
    const bool mole = names[leaf.id] == "Mole";
    Face_Plus cheeks;
    auto& [right, left] = cheeks.sprites;
    show(right, names[leaf.id], face::cheek, {-1, mole ? -2.f : -1.5f});
    show(left, mole ? "" : names[leaf.id], face::cheek, {1, -1.5f});
    // One colour serves both cheeks.
    cheeks.color = color_of(mole ? charcoal : Shade{"Pink_B", "1"});
    return cheeks;
}

Face_Beard beard_of(const Leaf& leaf) {
    constexpr auto& kinds = face_Kinds.beard;
    const string name = leaf.id == 0 ? "Solid" : "Dent";
    Face_Beard beard;
    for (int state = 0; state < kinds.state.number; ++state) {
        // The beard sits at 0.5 at rest and at 1 in every other state, the same from the front and
        // from the side.
        const Vec2 lift{0, state == kinds.state.standard ? 0.5f : 1.f};
        show(beard.states[kinds.direction.standard][state], name, face::beard, lift);
        show(beard.states[kinds.direction.side][state], name + "_Side", face::beard, lift);
    }
    return beard;
}

Face_Mouth mouth_of(const Leaf& leaf) {
    // The first two are both empty pictures and differ just in their path, which decides below
    // whether the face can open its mouth.
    static const string names[] = {"",           "",           "Dot",   "Dot_High", "Narrow",     "Short",
                                   "Open",       "Line",       "Laugh", "Smile",    "Grin",       "Smirk",
                                   "Smirk_Wide", "Smirk_Open", "Sad",   "Notch",    "Notch_Wide", "Lips",
                                   "Cat",        "Red",        "Evil",  "Pumpkin",  "Teeth"};
    // Catches a missing or extra name at build time; the order still has to follow the ids.
    static_assert(std::size(names) == std::size(face_mouth_names));
    const string& name = names[leaf.id];
    // These have colours in the picture itself, so they are tinted white instead of taking the
    // mouth's chosen colour.
    const bool painted = name == "Red" || name == "Evil" || name == "Pumpkin" || name == "Teeth";
    const auto& state = face_Kinds.mouth.state;
    Face_Mouth mouth;
    const auto shows = [&](int at, const string& picture, Vec2 place = {}) {
        show(mouth.states[at], picture, face::mouth, place);
    };
    shows(state.standard, name);
    // Without the test an empty name would become "_Side", which show does not take for empty.
    shows(state.side, name.empty() ? "" : name + "_Side", {-0.5f, 0});
    // A face without a mouth grows one when it needs it; a mask never does.
    if (leaf.path != "empty.empty") {
        // These pictures are shared by every mouth that opens, whatever its shape at rest.
        shows(state.horizontal, "Wide");
        shows(state.vertical, "Tall");
        shows(state.sneeze, "Sneeze");
        shows(state.defecate, "Grit");
        shows(state.piss, "Sigh");
    }
    // One colour covers all states, so a painted mouth also shows the shared pictures above in
    // white.
    mouth.color_ = own_color(painted ? white : outfits);
    return mouth;
}

}  // namespace

// Each list of names is paired with the function that makes its rows. The functions use the
// position in that list as an index into their own pictures, so a name added in the middle needs
// its picture at the same place.
void face_part_tables() {
    // There is nothing to choose from here, so the table gets a single default row under this
    // name.
    constexpr const char* only_empty[] = {"empty"};
    part_table(eyes_form, face_eyes_names, eyes_of);
    part_table(eyes_plus_form, only_empty, [](const Leaf&) { return Face_Eyes_Plus{}; });
    part_table(eyes_parts_form, face_eyes_parts_names, eyes_parts_of);
    part_table(brow_form, face_brow_names, brow_of);
    part_table(nose_form, face_nose_names, nose_of);
    part_table(plus_form, face_plus_names, cheeks_of);
    part_table(beard_form, face_beard_names, beard_of);
    part_table(mouth_form, face_mouth_names, mouth_of);
    part_table(head_parts_form, face_head_parts_names, head_parts_of);
}
