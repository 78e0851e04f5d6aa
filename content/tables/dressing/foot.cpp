#include "character/dressing/foot.h"

#include "content/tables/dressing/kit.h"
#include "foot_names.h"

namespace {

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
    return *std::ranges::find_if(designs, [&](const Design& design) { return leaf.under(design.of); });
}

Offer offer(const Leaf& leaf) {
    const Design& design = design_of(leaf);
    return {.group = std::string(design.of), .price = design.price, .icon = leaf.path.ends_with("red._3")};
}

void write_row(Cells& cells, const Leaf& leaf) {
    const Design& design = design_of(leaf);
    const bool dyed = !leaf.has("barefoot");
    Shade shade = leaf.shade(0);
    if (leaf.steps.back() == "color_") shade.level = "_";  // the family's pure colour

    cells.keyword(design.kind, _Dressing::foot_Words);
    cells.flag(dyed);
    cells.colour(dyed ? shade : Shade{});
    cells.colour(dyed ? lighter(shade, 0.5f) : Shade{});
    cells.text(design.icon);
    cells.number(dyed ? 2 : 1);  // over what is dyed lie laces, soles and wood
    cells.colour(shade);
    cells.colour(white);
    cells.blank(2 * (_Dressing::_foot.slot.depth_Max - 2));
}

}  // namespace

void foot_table() { sold_table({"Dressing/Database__Dressing__Foot", 3, 26, 3}, foot_names, offer, write_row); }
