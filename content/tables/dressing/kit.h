#pragma once
#include <functional>
#include <span>
#include <string>
#include <string_view>
#include <vector>

#include "content/tables/sheet.h"
#include "content/tables/tiles/shades.h"
#include "data/dressing/loader.h"

// An id with its path in the tree, and what the path says.
struct Leaf {
    Leaf(int id, std::string_view path);
    int id;
    std::string_view path;      // "boots.orange_A._3"
    Steps steps;                // "boots", "orange_A", "_3"
    std::vector<Shade> shades;  // every colour in it, in order; black is `charcoal`

    bool under(std::string_view group) const;  // by whole steps; the leaf itself too
    bool has(std::string_view step) const;
    const Shade& shade(std::size_t at) const;  // beyond the last, the last; white if it names none
};

inline const Shade white{"White", "_"};
inline const Shade charcoal{"Grey", "80"};  // true black would swallow shade and outline
Shade darker(const Shade&, float levels);   // below 0, lighter; a level of grey is 15
inline Shade lighter(const Shade& shade, float levels) { return darker(shade, -levels); }

// Its colour in the palette, which is written by the same words. None, if it has no family.
Color color_of(const Shade&);
inline void Head__Color(Sheet& sheet, const std::array<Color, 2>& colors) { sheet(colors.back()); }

int place_of(std::string_view word, std::span<const std::string_view> words);
[[noreturn]] void fail(std::string_view why, std::string_view what);  // ends the build

// The steps of its path, joined by "__". Outfits and unlock marks call some steps by what they show.
using Renamed = std::pair<std::string_view, std::string_view>;
std::string data_name(const Leaf&, std::initializer_list<Renamed> = {});

// How an item stands in the wardrobe.
struct Offer {
    std::string group;      // neighbours with the same group open out of one slot
    int price = 0;          // 0, 1, 2, 5 or 10 candies
    bool icon = false;      // stands for its group; if none does, the first
    bool tab = false;       // starts the next tab
    std::string data_name;  // if not its path's
};

using Paths = std::span<const char* const>;
using Write_Row = std::function<void(Sheet&, const Leaf&)>;
void write_sold(const Sold_Table&, Paths, const std::function<Offer(const Leaf&)>& offer, const Write_Row&);
void write_parts(const Table_Form&, const std::vector<std::string_view>& paths, const Write_Row&);

// A row for each leaf: what `make` makes of it.
void sold_table(const Sold_Table& table, Paths paths, const std::function<Offer(const Leaf&)>& offer, auto make) {
    write_sold(table, paths, offer, [&](Sheet& sheet, const Leaf& leaf) {
        auto item = make(leaf);
        columns(sheet, item);
    });
}
void part_table(const Table_Form& form, const auto& paths, auto make) {
    write_parts(form, {std::begin(paths), std::end(paths)}, [&](Sheet& sheet, const Leaf& leaf) {
        auto part = make(leaf);
        columns(sheet, part);
    });
}
