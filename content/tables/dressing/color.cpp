#include "content/tables/dressing/kit.h"
#include "eye_color_names.h"
#include "hair_color_names.h"
#include "mouth_color_names.h"
#include "skin_color_names.h"

namespace {

using Pair = std::pair<Shade, Shade>;

// The glowing colours cost candies; all others are free.
void color_table(const std::string& name, Paths paths, int glowing, Pair (*pair)(const Shade&)) {
    const auto offer = [&](const Leaf& leaf) {
        return Offer{.group = std::string(leaf.steps[0]),
                     .price = leaf.has("light") ? glowing : 0,
                     .icon = leaf.path.ends_with("a._2") || leaf.path == std::string(leaf.steps[0]) + "._2"};
    };
    sold_table({"Dressing/Color/Database__Dressing__Color_" + name, 2, 11, 2}, paths, offer,
               [&](Cells& cells, const Leaf& leaf) {
                   const auto [first, second] = pair(leaf.shade(0));
                   cells.colour(first);
                   cells.colour(second);
               });
}

// The dark tint that goes with a colour. Yellow turns olive when it darkens, so its shadow leans to orange.
Shade shadow(const Shade& shade) {
    if (shade.family == "Yellow") return darker({"Orange_B", shade.level}, 0.5f);
    if (shade.family == "Skin") return darker({"Brownred", shade.level}, -1.5f);
    if (shade.family == "White") return {"Grey", "30"};
    return darker(shade, shade.family == "Grey" ? 1 : shade.family.ends_with("Light") ? 3 : 1.5f);
}

Pair two_tints(const Shade& shade) { return {shadow(shade), shade}; }
Pair glossy(const Shade& shade) { return {shadow(shade), lighter(shade, 1.25f)}; }  // hair is drawn between the two
Pair body(const Shade& shade) { return {shade, lighter(shade, 0.5f)}; }

// An icon shows a pale part on a dark head.
Pair face_part(const Shade& shade) {
    const bool black = shade.family == "Grey" && shade.level == charcoal.level;
    const bool pale = shade.family == "White" || shade.family == "Skin" || shade.family == "Yellow" ||
                      shade.family.ends_with("Light") || shade.level == "30";
    return {black ? Shade{"Grey", "90"} : shade, pale ? Shade{"Grey", "70"} : white};
}

}  // namespace

void color_tables() {
    color_table("Head", skin_color_names, 2, two_tints);
    color_table("Body", skin_color_names, 2, body);
    color_table("Hair", hair_color_names, 5, glossy);
    color_table("Eyeball", eye_color_names, 5, face_part);
    color_table("Eyelid", eye_color_names, 1, face_part);
    color_table("Nose", eye_color_names, 1, face_part);
    color_table("Mouth", mouth_color_names, 1, face_part);
}
