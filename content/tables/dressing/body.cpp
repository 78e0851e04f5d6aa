/*
 * Turns each clothing item's path into a row of the body table. The path picks a design, Tailor
 * writes that design out in the item's own colours, and offer gives its price and its group in the
 * wardrobe. Both look the design up through design_of, which also notes it in a shared set.
 * body_table reads that set after the table is built, so a design that no item uses ends in fail.
 */
#include <set>

#include "body_names.h"
#include "content/tables/dressing/clothes.h"
#include "content/tables/dressing/kit.h"
#include "data/dressing/body_columns.h"

using namespace _Dressing;
using clothes::Design;
using clothes::Dye;
using clothes::Layer;

namespace {

// Designs are known here by address, so they must be reached by reference into the clothes lists;
// a copy would not be found.
std::set<const Design*> used;

// The leaf's first step is the tab, which a pattern leaves out, so matching starts at step 1:
// "casual.children" fits "male.casual.children" and whatever lies below it.
bool fits(const Design& design, const Leaf& leaf) {
    const Steps pattern = steps(design.of);
    // Strictly fewer steps, because of the tab: a pattern of 3 needs a leaf of at least 4, or
    // std::equal would read past its end.
    return pattern.size() < leaf.steps.size() &&
           std::equal(pattern.begin(), pattern.end(), leaf.steps.begin() + 1,
                      [](std::string_view want, std::string_view step) { return want == "*" || want == step; });
}

// The first fit wins, so a narrow pattern must stand before a broad one. Asking again for the same
// leaf is harmless, as insert hands back the entry already there.
const Design& design_of(const Leaf& leaf) {
    for (const Design& design : leaf.under("common") ? clothes::common
                                : leaf.under("male") ? clothes::male
                                                     : clothes::female)
        if (fits(design, leaf)) return **used.insert(&design).first;
    fail("no design for", leaf.path);
}

Offer offer(const Leaf& leaf) {
    const Design& design = design_of(leaf);
    Offer item{.group = std::string(design.shelf ? leaf.steps[design.shelf] : design.of), .price = design.price};
    // Marks the first item of each tab after the first one, by comparing with the name just before
    // it; this needs body_names to keep the items of a tab together.
    item.tab = leaf.id > 0 && steps(body_names[leaf.id - 1])[0] != leaf.steps[0];
    item.data_name = data_name(leaf, {{"among_Us", "space_Suit"}});
    return item;
}

// A raised leg is drawn over any skirt, so what a skirt covers takes its colour: the knee seems to lift the cloth.
clothes::Legs under_skirt(const Design& design) {
    clothes::Legs legs = design.legs;
    for (const auto& [kind, dye] : design.bottom) {
        if (kind == "Skirt" || kind == "Hide_Standard" || kind.starts_with("Dress") || kind.starts_with("Robe"))
            legs.upper = dye;
        // Long kinds reach the shins too: "Robe_Long" dyes both halves of the leg, "Robe_Middle"
        // just the upper one.
        if (kind.ends_with("Long") || kind.ends_with("Princess")) legs.lower = dye;
    }
    return legs;
}

// Sews a design in an item's colours.
struct Tailor {
    const Leaf& leaf;

    Part_Color color(const Dye& dye) const {
        // Bare skin and no piece at all look the same from here on, so a caller that must tell
        // them apart tests the source itself, as arm does.
        if (dye.source != Dye::named && dye.source != Dye::fixed) return {};
        Shade shade =
            dye.source == Dye::named ? leaf.shade(dye.index) : Shade{std::string(dye.family), std::string(dye.level)};
        // Comes before any darkening, so a darkened red 3 also starts from 2_5.
        if (shade.family == "Red" && shade.level == "3") shade.level = "2_5";  // folds are lost in a red so pure
        return {true, color_of(dye.darker != 0 ? darker(shade, dye.darker) : shade)};
    }

    _Bodys layer(const Layer& layer, std::span<const std::string_view> kinds) const {
        if (layer.kind.empty()) return {};
        return {true, place_of(layer.kind, kinds), color(layer.dye)};
    }

    _Arms arm(const clothes::Arms& arms) const {
        const auto piece = [&](const Dye& dye) { return _Arms_{dye.source != Dye::nothing, color(dye)}; };
        const _Arms_ cap = piece(arms.cap);
        return {.uppers = {piece(arms.upper), cap}, .lowers = {piece(arms.lower), cap}, .sleeve = piece(arms.cuff)};
    }

    Types::Bodys row(const Design& design) const {
        Types::Bodys item;
        const auto [has_collar, collar] = color(design.neck);
        item.neck = {.is_Color = has_collar, ._color = collar};
        item.body.idle = place_of(design.idle, idle_Words);
        for (std::size_t at = 0; at < design.top.size(); ++at) {
            const Dye& dye = design.top[at].dye;
            // color drops the darkening of a skin dye, so darkened skin is passed on as this flag
            // instead.
            item.body.uppers[at] = {layer(design.top[at], body_kinds::uppers),
                                    dye.source == Dye::skin && dye.darker > 0};
        }

        std::array lowers = design.bottom;
        // Trousers need cloth on the hips as well: trousers(c) under a coat gives "Standard" in c
        // first, then the coat. That takes one of the two lower layers, so the design may fill
        // just one itself.
        if (design.legs.seat.source != Dye::nothing) {
            if (!lowers[1].kind.empty()) fail("no layer left for the seat of the trousers of", leaf.path);
            lowers = {Layer{"Standard", design.legs.seat}, lowers[0]};
        }
        for (std::size_t at = 0; at < lowers.size(); ++at) item.body.lowers[at] = layer(lowers[at], body_kinds::lowers);
        item.body.back = layer(design.back, body_kinds::backs);

        item.arm.right = item.arm.left = arm(design.arms);
        item.hand.right = item.hand.left = {.sprite = place_of(design.arms.hand, body_kinds::hands),
                                            .skin = {color(design.gloves)},
                                            .clothe = {color(design.arms.over_hand)}};
        const clothes::Legs legs = under_skirt(design);
        item.leg.right = item.leg.left = {.upper = {color(legs.upper)}, .lower = {color(legs.lower)}};
        item.leg.sprite = place_of(legs.kind, body_kinds::legs);
        item.foot = true;
        return item;
    }
};

}  // namespace

void body_table() {
    sold_table(sold_bodies, body_names, offer, [](const Leaf& leaf) { return Tailor{leaf}.row(design_of(leaf)); });
    // Must follow sold_table, which fills the set. It also catches a design hidden behind a
    // broader one earlier in its list.
    for (const auto& tab : {clothes::common, clothes::male, clothes::female})
        for (const Design& design : tab)
            if (!used.contains(&design)) fail("no item for the design", design.of);
}
