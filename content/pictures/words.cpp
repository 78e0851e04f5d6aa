/*
 * Keeps, next to each recipe, the words its names may contain. `recipe` registers `checked` in its
 * place, which finds the prefix again, tests the words after it and then runs the recipe or
 * returns an empty picture.
 */
#include "content/pictures/words.h"

#include <map>

#include "engine/text.h"

namespace {

constexpr std::string_view colors = "Red Orange Yellow Green Greenblue Blue Purple Pink Brown White Grey Black A B";

struct Worded {
    Recipe make;
    std::string_view words;
};
std::map<std::string_view, Worded> recipes;

bool among(std::string_view words, std::string_view word) {
    const auto all = split(words, " ");
    return std::ranges::find(all, word) != all.end();
}

// Ids such as `_2` leave an empty word behind.
bool knows(std::string_view words, std::string_view word) {
    int number;
    // Numbers are looked up as "#"; colours pass where the list has "@".
    return word.empty() || among(words, parse(word, number) ? "#" : word) || (among(words, "@") && among(colors, word));
}

Picture checked(std::string_view name) {
    std::string_view prefix = name;
    while (!recipes.contains(prefix)) prefix.remove_suffix(1);
    const auto& [make, words] = recipes[prefix];
    const auto rest = split(name.substr(prefix.size()), "_");
    // "_Red_2" splits into "", "Red" and "2". The first piece must be empty, so a prefix is given
    // without a closing underscore. The order of the words is not tested.
    const bool known = rest[0].empty() && std::ranges::all_of(rest, [&](auto word) { return knows(words, word); });
    return known ? make(name) : Picture();
}

}  // namespace

void recipe(const char* prefix, Recipe make, const char* words, Where source) {
    recipes[prefix] = {make, words};
    recipe(prefix, checked, source);
}
