#include "progress/links.h"

#include <map>

#include "core/base_strings.h"
#include "data/database.h"

namespace {

std::vector<Ware> wares_in(std::string_view cell) {
    const auto numbers = split(cell, " ");
    std::vector<Ware> wares;
    for (std::size_t i = 0; i + 1 < numbers.size(); i += 2)
        wares.push_back({Strings::String__To__Int(numbers[i]), Strings::String__To__Int(numbers[i + 1])});
    return wares;
}

struct Links {
    std::vector<std::vector<Ware>> sets;
    std::multimap<Ware, int> brought_By;

    Links() {
        Table table = _Database::Read("Common/Database__Links", 1);
        for (int row = 0; row < table.rows(); ++row) {
            auto& set = sets.emplace_back(wares_in(table.cell(row, 0)));
            for (const Ware ware : set) brought_By.emplace(ware, row);
            std::ranges::copy(wares_in(table.cell(row, 1)), std::back_inserter(set));
        }
    }
};

}  // namespace

std::vector<Ware> linked_to(Ware ware) {
    static const Links links;
    std::vector<Ware> others;
    const auto [first, last] = links.brought_By.equal_range(ware);
    for (auto one = first; one != last; ++one)
        for (const Ware other : links.sets[one->second])
            if (other != ware && std::ranges::count(others, other) == 0) others.push_back(other);
    return others;
}
