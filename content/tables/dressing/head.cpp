#include <algorithm>

#include "character/dressing/head_ids.h"
#include "content/pictures/character/head/hair.h"
#include "content/pictures/character/head/hair_styles.h"
#include "content/pictures/character/skull.h"
#include "content/tables/dressing/kit.h"
#include "head_names.h"

namespace {

constexpr auto& id = _Dressing::_id::head;
static_assert(std::size(hair::styles) == count_of<decltype(id.hair)> + count_of<decltype(id.small)>);

// The heads after the last style of hair.
constexpr std::string_view odd_skulls[] = {"Tall", "Alien", "Skeleton", "Jawbone", "Tin"};

const hair::Style* style_of(const Leaf& leaf) {
    return in(id.hair, leaf.id) || in(id.small, leaf.id) ? &hair::styles[leaf.id - first_of(id.hair)] : nullptr;
}

std::string_view skull_of(const Leaf& leaf) {
    if (leaf.id >= id.standard_Height_9) return odd_skulls[leaf.id - id.standard_Height_9];
    return in(id.small, leaf.id) ? "Small" : "Standard";
}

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

void hair_set(Cells& cells, const std::string& stem) {
    cells.text(stem);
    cells.blank();  // all of it is upper hair
    cells.text(stem);
    cells.blank(3);
}

void write_row(Cells& cells, const Leaf& leaf) {
    const hair::Style* style = style_of(leaf);
    const std::string_view skull = skull_of(leaf);
    const bool slim = skull == "Small" || skull == "Alien";
    const float turned = slim ? 0.5f : 1, front_of_face = slim ? 3.5f : 4.5f;
    for (const float pivot : {0.f, 0.f, 0.f, turned, front_of_face, 0.f, 2.f, front_of_face - 1.5f, 0.f, -1.f, -2.5f})
        cells.number(pivot);

    cells.text(skull);
    cells.text(slim ? "Slim" : "Standard");
    cells.blank(6);
    cells.text(skull);

    const std::string stem(style ? style->name : "");
    hair_set(cells, stem);
    cells.flag(style);
    cells.blank(6);  // nothing moves under a hat
    hair_set(cells, style ? stem + "_Covered" : "");
    cells.text(style && style->long_() ? stem : "");
    cells.blank(2);
}

}  // namespace

void head_table() { sold_table({"Dressing/Database__Dressing__Head", 5, 48, 1}, head_names, offer, write_row); }
