#include "character/dressing/body.h"

#include <set>

#include "body_names.h"
#include "character/poses/kinds.h"
#include "content/tables/dressing/clothes.h"
#include "content/tables/dressing/kit.h"

using clothes::Design;
using clothes::Dye;
using clothes::Layer;

namespace {

std::set<const Design*> used;

bool fits(const Design& design, const Leaf& leaf) {
    const Steps pattern = steps(design.of);
    return pattern.size() < leaf.steps.size() &&
           std::equal(pattern.begin(), pattern.end(), leaf.steps.begin() + 1,
                      [](std::string_view want, std::string_view step) { return want == "*" || want == step; });
}

[[noreturn]] void fail(std::string_view why, std::string_view path) {
    std::fprintf(stderr, "%s %s\n", std::string(why).c_str(), std::string(path).c_str());
    std::exit(1);
}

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
        if (kind.ends_with("Long") || kind.ends_with("Princess")) legs.lower = dye;
    }
    return legs;
}

// The cells of one row, in the order of the columns.
struct Tailor {
    Cells& cells;
    const Leaf& leaf;

    void colour(const Dye& dye) const {
        const bool own = dye.source == Dye::named || dye.source == Dye::fixed;
        cells.flag(own);
        if (!own) return cells.blank(2);
        Shade shade =
            dye.source == Dye::named ? leaf.shade(dye.index) : Shade{std::string(dye.family), std::string(dye.level)};
        if (shade.family == "Red" && shade.level == "3") shade.level = "2_5";  // folds are lost in a red so pure
        cells.colour(dye.darker != 0 ? darker(shade, dye.darker) : shade);
    }

    void layer(const Layer& layer, std::span<const std::string_view> kinds) const {
        if (layer.kind.empty()) cells.blank();
        else cells.keyword(layer.kind, kinds);
        colour(layer.dye);
    }

    void arm(const Design& design) const {
        const clothes::Arms& arms = design.arms;
        for (const Dye& piece : {arms.cap, arms.upper, arms.cap, arms.lower, arms.cuff}) {
            cells.flag(piece.source != Dye::nothing);
            colour(piece);
        }
        cells.keyword(arms.hand, body_kinds::hands);
        colour(design.gloves);
        colour(arms.over_hand);
    }

    void row(const Design& design) const {
        colour(design.neck);
        cells.keyword(design.idle, _Dressing::idle_Words);
        for (const Layer& upper : design.top) {
            layer(upper, body_kinds::uppers);
            cells.flag(upper.dye.source == Dye::skin && upper.dye.darker > 0);
        }

        std::array lowers = design.bottom;
        if (design.legs.seat.source != Dye::nothing) {
            if (!lowers[1].kind.empty()) cells.fail("has no layer left for the seat of its trousers");
            lowers = {Layer{"Standard", design.legs.seat}, lowers[0]};
        }
        for (const Layer& lower : lowers) layer(lower, body_kinds::lowers);
        layer(design.back, body_kinds::backs);

        arm(design);
        arm(design);
        cells.keyword(design.legs.kind, body_kinds::legs);
        const clothes::Legs legs = under_skirt(design);
        for (const Dye& piece : {legs.upper, legs.lower, legs.upper, legs.lower}) colour(piece);
        cells.flag(true);
    }
};

}  // namespace

void body_table() {
    sold_table({.path = "Dressing/Database__Dressing__Body", .headers = 5, .columns = 125, .names = 10, .tabs = true},
               body_names, offer, [](Cells& cells, const Leaf& leaf) {
                   Tailor{cells, leaf}.row(design_of(leaf));
               });
    for (const auto& tab : {clothes::common, clothes::male, clothes::female})
        for (const Design& design : tab)
            if (!used.contains(&design)) fail("no item for the design", design.of);
}
