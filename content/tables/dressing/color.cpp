/*
 * Fills the tables of colours for skin, hair, eyes, noses and mouths. For each name in a list,
 * color_table takes the shade from the path, sets the offer, and lets a small maker function turn
 * the shade into a row, often with a lighter or darker companion.
 */
#include "content/tables/dressing/kit.h"
#include "data/dressing/color_columns.h"
#include "eye_color_names.h"
#include "hair_color_names.h"
#include "mouth_color_names.h"
#include "skin_color_names.h"

namespace {

// The dark tint that goes with a colour. Yellow turns olive when it darkens, so its shadow leans to orange.
Shade shadow(const Shade& shade) {
    if (shade.family == "Yellow") return darker({"Orange_B", shade.level}, 0.5f);
    // A negative step lightens, so the shadow of skin is a brownish red 1.5 levels paler than the
    // level it starts from.
    if (shade.family == "Skin") return darker({"Brownred", shade.level}, -1.5f);
    if (shade.family == "White") return {"Grey", "30"};
    // Grey moves by 1, a family ending in "Light" by 3, the rest by 1.5.
    return darker(shade, shade.family == "Grey" ? 1 : shade.family.ends_with("Light") ? 3 : 1.5f);
}

using Types = _Dressing::Types::_Color;
Types::Heads head(const Shade& shade) { return {{color_of(shadow(shade)), color_of(shade)}}; }
Types::Hairs hair(const Shade& shade) {  // it is drawn between the two
    return {{color_of(shadow(shade)), color_of(lighter(shade, 1.25f))}};
}
Types::Bodys body(const Shade& shade) { return {{color_of(shade), color_of(lighter(shade, 0.5f))}}; }

// An icon shows a pale part on a dark head.
_Dressing::Types::Color_Common face_part(const Shade& shade) {
    const bool black = shade.family == "Grey" && shade.level == charcoal.level;
    // Level "30" counts as pale in whatever family it occurs.
    const bool pale = shade.family == "White" || shade.family == "Skin" || shade.family == "Yellow" ||
                      shade.family.ends_with("Light") || shade.level == "30";
    // Charcoal is shown as Grey 90 in the icon, and in the row's colour too, since both use this
    // one value.
    _Dressing::Types::Color_Common part{.color = color_of(black ? Shade{"Grey", "90"} : shade)};
    part.slot.head.colors.back() = color_of(pale ? Shade{"Grey", "70"} : white);
    return part;
}

// The glowing colours cost candies; all others are free.
void color_table(const Sold_Table& table, Paths paths, int glowing, auto make) {
    const auto offer = [&](const Leaf& leaf) {
        return Offer{.group = std::string(leaf.steps[0]),
                     .price = leaf.has("light") ? glowing : 0,
                     .icon = leaf.path.ends_with("a._2") || leaf.path == std::string(leaf.steps[0]) + "._2"};
    };
    sold_table(table, paths, offer, [&](const Leaf& leaf) { return make(leaf.shade(0)); });
}

}  // namespace

void color_tables() {
    // The number is the price of a glowing colour in that table.
    color_table(sold_head_colors, skin_color_names, 2, head);
    color_table(sold_body_colors, skin_color_names, 2, body);
    color_table(sold_hair_colors, hair_color_names, 5, hair);
    color_table(sold_eyeball_colors, eye_color_names, 5, face_part);
    color_table(sold_eyelid_colors, eye_color_names, 1, face_part);
    color_table(sold_nose_colors, eye_color_names, 1, face_part);
    color_table(sold_mouth_colors, mouth_color_names, 1, face_part);
}
