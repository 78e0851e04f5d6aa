/*
 * Gives each head its offer in the wardrobe and the sprites and pivots it is drawn with. Both
 * start from the leaf's id: a haircut is looked up in hair::styles, and a head without one goes by
 * its skull. The name found there sets the price and the data name, and the same name picks the
 * sprites. head_table hands both functions to sold_table, which calls them for each path.
 */
#include <algorithm>

#include "character/dressing/head_ids.h"
#include "content/pictures/character/head/hair.h"
#include "content/pictures/character/head/hair_styles.h"
#include "content/pictures/character/skull.h"
#include "content/tables/dressing/kit.h"
#include "data/dressing/head_columns.h"
#include "head_names.h"

namespace {

constexpr auto& id = _Dressing::_id::head;
// style_of counts from the first id of hair straight on into small, so the styles must keep the
// order of the ids. A style added on one side only stops the build here.
static_assert(std::size(hair::styles) == count_of<decltype(id.hair)> + count_of<decltype(id.small)>);

// The heads after the last style of hair.
constexpr std::string_view odd_skulls[] = {"Tall", "Alien", "Skeleton", "Jawbone", "Tin"};

const hair::Style* style_of(const Leaf& leaf) {
    return in(id.hair, leaf.id) || in(id.small, leaf.id) ? &hair::styles[leaf.id - first_of(id.hair)] : nullptr;
}

// standard_Height_9 itself gives "Tall" and the next id "Alien", so odd_skulls needs an entry for
// each id from there on.
std::string_view skull_of(const Leaf& leaf) {
    if (leaf.id >= id.standard_Height_9) return odd_skulls[leaf.id - id.standard_Height_9];
    return in(id.small, leaf.id) ? "Small" : "Standard";
}

// The dearest list is asked first. The last return is the count itself: 1 for "Sapphire", 0 for a
// name in no list.
int price(std::string_view name) {
    const auto among = [&](std::initializer_list<std::string_view> names) { return std::ranges::count(names, name); };
    if (among({"Alien", "Skeleton", "Tin", "Twintails_Deluxe"})) return 10;
    if (among({"Jawbone", "Afro", "Mohawk_Fan", "Pompadour_High", "Princess", "Fantasy_Princess", "Robot_Beryl",
               "Kitten", "Wildflower", "Bonfire", "Hime_Cut", "Grudge"}))
        return 5;
    if (among({"Hedgehog", "Ramp", "Hightop", "Pompadour_Low", "Sakayaki", "Prince", "Party_Curls", "Tsun_Tsun",
               "Gyaru_Fringe", "Dumplings", "Swallow", "Delinquent", "Tomboy_Deluxe", "Lily_Queen", "Queen_Bee"}))
        return 2;
    return among({"Sapphire", "Beryl", "Wounded", "Viper", "Backstage", "Action_Girl", "Occult_Club", "Side_Tail"});
}

Offer offer(const Leaf& leaf) {
    const hair::Style* style = style_of(leaf);
    const std::string name(style ? style->name : skull_of(leaf));
    return {.price = price(name), .data_name = name};
}

Dressing_Head head_of(const Leaf& leaf) {
    const hair::Style* style = style_of(leaf);
    const std::string skull(skull_of(leaf));
    const bool slim = skull == "Small" || skull == "Alien";
    const float side_of_face = slim ? 3.5f : 4.5f;

    Dressing_Head head;
    head.pivot.face.x = {.standard = slim ? 0.5f : 1, .side = side_of_face};
    // 2 on a slim skull, 3 on the others.
    head.pivot.eyes.x = {.standard_Interval = 2, .side = side_of_face - 1.5f};
    head.pivot.nose.y = -1;
    head.pivot.lower.y = -2.5f;
    head.sprite.head.sprite_Name = head.sprite.mouth.sprite_Name = skull;
    head.sprite.head.type = slim ? head_Kinds.type.slim : head_Kinds.type.standard;
    if (!style) return head;

    // All of it is upper hair, and nothing moves under a hat.
    const std::string stem(style->name), covered = stem + "_Covered";
    auto& hair = head.sprite.hair;
    hair.standard.upper.sprite_Name = hair.standard.back.sprite_Name = stem;
    hair.cover.change = true;
    hair.cover.upper.sprite_Name = hair.cover.back.sprite_Name = covered;
    if (style->long_()) hair.back.sprite_Name = stem;
    return head;
}

}  // namespace

void head_table() { sold_table(sold_heads, head_names, offer, head_of); }
