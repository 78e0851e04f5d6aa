/*
 * Gives each pair of feet or footwear its wardrobe offer and its look on the character. Both offer
 * and foot_of find the leaf's row in designs by its path, so price, group and picture come from
 * the same row. foot_table hands the two functions to sold_table along with the names.
 */
#include "content/tables/dressing/kit.h"
#include "data/dressing/foot_columns.h"
#include "foot_names.h"

namespace {

using _Dressing::Types::Foots;

struct Design {
    std::string_view of, kind, icon;
    int price = 0;
};
// clang-format off
constexpr Design designs[] = {
    {.of = "barefoot",       .kind = "Shoes", .icon = "Barefoot"},
    {.of = "shoes",          .kind = "Shoes", .icon = "Shoes"},
    {.of = "boots",          .kind = "Boots", .icon = "Boots"},
    {.of = "geta",           .kind = "Shoes", .icon = "Geta",           .price = 2},
    {.of = "large.barefoot", .kind = "Large", .icon = "Large_Barefoot", .price = 2},
    {.of = "large.color_",   .kind = "Large", .icon = "Large",          .price = 1},
};
// clang-format on

const Design& design_of(const Leaf& leaf) {
    // The result is used unchecked, so a new name needs a row that covers its path.
    return *std::ranges::find_if(designs, [&](const Design& design) { return leaf.under(design.of); });
}

Offer offer(const Leaf& leaf) {
    const Design& design = design_of(leaf);
    return {.group = std::string(design.of), .price = design.price, .icon = leaf.path.ends_with("red._3")};
}

Foots foot_of(const Leaf& leaf) {
    const Design& design = design_of(leaf);
    // The path large.barefoot has this step too, so both kinds of bare feet count as undyed and
    // get depth 1.
    const bool dyed = !leaf.has("barefoot");
    Shade shade = leaf.shade(0);
    if (leaf.steps.back() == "color_") shade.level = "_";  // the family's pure colour

    Foots foot;
    foot.sprite = place_of(design.kind, _Dressing::foot_Words);
    foot.color_ = {dyed, color_of(shade), color_of(lighter(shade, 0.5f))};
    foot.slot.sprite_Name = design.icon;
    foot.slot.depth = dyed ? 2 : 1;  // over what is dyed lie laces, soles and wood
    foot.slot.colors = {color_of(shade), color_of(white), color_of({}), color_of({}), color_of({})};
    return foot;
}

}  // namespace

void foot_table() { sold_table(sold_feet, foot_names, offer, foot_of); }
