/*
 * Describes the men's clothes as constant data, with no logic of its own. Each entry names the
 * items it dresses by their path without the leading tab, then gives the layers, limbs, pose and
 * price in terms of the item's colours. The body table searches the list from the top and takes
 * the first entry that fits, then swaps the dyes for real shades. An item without an entry and an
 * entry without an item both end in fail there, so names and entries have to change together.
 */
#include "content/tables/dressing/clothes.h"
// clang-format off

// Men's clothes. The dyes a to e are the colours in an item's name, in order.
namespace clothes {

// Keep a narrow path above a broader one that would also fit it. Fields must follow their order in
// Design, as C++ asks of designated initializers. A dye such as d needs a fourth colour in the
// item's name. Layers run from the skin outwards, five above and two below, but legs with a seat
// use up one lower layer: the coat of "business.jacket.standard.shirt" lies over a "Standard"
// layer in c that comes from trousers(c). "swim.pantie" can fill both lower layers because its
// legs are left bare.
constexpr Design designs[] = {
    {.of = "casual.common.shirt", .top = {{{"Shirt", a}, {"Belt_Thin", pale(a)}}}, .arms = tee(a),
     .legs = trousers(dark(b, 0.5f))},
    {.of = "casual.common.jacket", .top = {{{"Shirt", b}, {"Coat", a}, {"Cape", dark(a, 0.75f)}}},
     .arms = sleeves(a, dark(a)), .legs = trousers(c), .idle = "Pocket"},
    {.of = "casual.old.waistcoat.trousers", .top = {{{"Clavicle", skin}, {"Waistcoat", a}, {"Belt_Standard", leather}}},
     .legs = trousers(dark(b, 0.5f)), .idle = "Droop_Standard"},
    {.of = "casual.old.waistcoat.shirt", .top = {{{"Full", b}, {"Waistcoat", a}, {"Collar", pale(b)}}},
     .arms = sleeves(b), .legs = trousers(c), .idle = "Droop_Close"},
    {.of = "casual.children", .top = {{{"Clavicle", skin}, {"Waistcoat", pale(a, 0.75f)}, {"Belt_Thin", snow}}},
     .legs = shorts(dark(b, 0.5f))},
    {.of = "sport.jacket.poloneck.cover", .top = {{{"Full", c}, {"Waistcoat", d}, {"Coat", a}, {"Poloneck", b}}},
     .arms = covered(b, a), .legs = trousers(e), .price = 2},
    {.of = "sport.jacket.poloneck.pocket", .top = {{{"Full", c}, {"Coat", b}, {"Clavicle_Dark", a}, {"Poloneck", a}}},
     .arms = sleeves(b, a), .legs = shorts(d, snow), .idle = "Pocket", .price = 1},
    {.of = "business.jacket.standard.shirt", .top = {{{"Full", snow}, {"Tie_Upper", b}, {"Coat", a}}},
     .bottom = {{{"Coat", a}}}, .arms = sleeves(a), .legs = trousers(c), .idle = "Droop_Standard", .price = 1},
    {.of = "business.jacket.standard.close", .top = {{{"Full", b}, {"Waistcoat", a}, {"Bowtie_Upper", ink}}},
     .bottom = {{{"Gown_Short", a}}}, .arms = sleeves(a, b), .legs = trousers(c), .idle = "Droop_Close", .price = 2},
    {.of = "business.jacket.standard.collar", .top = {{{"Full", snow}, {"Waistcoat", c}, {"Coat", a}, {"Collar", b}}},
     .bottom = {{{"Coat", a}}}, .arms = sleeves(a, b), .legs = trousers(d), .idle = "Pocket", .price = 2},
    {.of = "business.jacket.poloneck",
     .top = {{{"Full", b}, {"Coat", a}, {"Poloneck", pale(b, 0.7f)}, {"Belt_Buckle", steel}}}, .arms = sleeves(a),
     .legs = trousers(dark(c, 0.7f)), .idle = "Pocket", .price = 1},
    {.of = "business.shirt", .top = {{{"Full", a}, {"Collar", pale(a, 1)}, {"Tie_Lower", b}, {"Belt_Standard", ink}}},
     .arms = rolled(a), .legs = trousers(c), .idle = "Droop_Standard"},
    {.of = "business.waistcoat", .top = {{{"Full", a}, {"Waistcoat", b}, {"Bowtie_Upper", scarlet}}},
     .arms = sleeves(a, b), .legs = trousers(c), .idle = "Droop_Close", .price = 2},
    {.of = "swim.trunks", .top = {{{"Clavicle", skin}, {"Belt_Standard", snow}}}, .legs = shorts(a)},
    {.of = "swim.pantie", .top = {{{"Clavicle", skin}, {"Clavicle_Dark", dark(skin)}}},
     .bottom = {{{"Standard", skin}, {"Pantie", a}}}},
    {.of = "chinese.shirt", .top = {{{"Full", a}, {"Waistcoat", a}, {"Poloneck", a}, {"Tie_Lower", straw}}},
     .bottom = {{{"Coat", a}}}, .arms = sleeves(a, snow), .legs = flares(b), .idle = "Droop_Close", .price = 2},
    {.of = "chinese.coat.poloneck",
     .top = {{{"Full", c}, {"Coat", a}, {"Poloneck", b}, {"Belt_Standard", b}, {"Belt_Rope_Side", b}}},
     .bottom = {{{"Coat", a}}}, .arms = covered(a, b), .legs = breeches(d, snow), .price = 2},
    {.of = "chinese.coat._long", .top = {{{"Shirt", b}, {"Bikini", c}, {"Coat", a}}}, .bottom = {{{"Gown_Middle", a}}},
     .arms = covered(a, b), .legs = trousers(d), .idle = "Droop_Standard", .price = 2},
    {.of = "chinese.scarf_Shirt_Cover_Robe", .top = {{{"Robe", b}, {"Scarf", a}}}, .bottom = {{{"Robe_Long", c}}},
     .arms = covered(b, snow), .legs = tights(c), .idle = "Kimono", .price = 5},
    {.of = "japanese.coat_Cover_Belt_Shorts",
     .top = {{{"Clavicle", skin}, {"Lower", snow}, {"Coat", a}, {"Belt_Standard", b}}}, .bottom = {{{"Coat", a}}},
     .arms = covered(a, b), .legs = shorts(snow), .price = 1},
    {.of = "japanese.robe_Cover_Belt_Dress_Middle", .top = {{{"Robe", a}, {"Belt_Standard", b}, {"Belt_Buckle", b}}},
     .bottom = {{{"Robe_Middle", a}}}, .arms = covered(a, a), .idle = "Droop_Standard", .price = 2},
    {.of = "japanese.onyouji",
     .top = {{{"Full", b}, {"Camisole", a}, {"Cape", a}, {"Poloneck", scarlet}, {"Belt_Standard", b}}},
     .bottom = {{{"Coat", a}}}, .arms = wide(a), .legs = flares(b), .idle = "Kimono", .price = 10},
};
// The extern declaration in the header makes this name visible to other sources; a const at
// namespace scope would otherwise stay private to this one, as designs does. The span owns nothing
// and takes its length from the array, so a new entry needs no count changed. It also hands out
// the entries themselves, not copies, and the body table relies on that when it remembers designs
// by address.
const std::span<const Design> male = designs;

}  // namespace clothes
