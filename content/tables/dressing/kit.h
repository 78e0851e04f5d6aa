#pragma once
#include <functional>
#include <span>
#include <string>
#include <string_view>
#include <vector>

#include "content/tables/sheet.h"
#include "content/tables/tiles/shades.h"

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

// A sheet with the kinds of cell that `Row` reads.
class Cells : public Sheet {
public:
    using Sheet::Sheet;
    void text(std::string_view value) { cell(value.empty() ? "_" : value); }
    void blank(int count = 1);
    void flag(bool yes) { cell(yes ? "#" : "_"); }
    void number(float);
    void vector(float x, float y);
    void colour(const Shade&);  // two cells; without a family, two blanks; one that the palette lacks ends the build
    void keyword(std::string_view word, std::span<const std::string_view> known);  // likewise
};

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

struct Sold_Sheet {
    std::string path;  // "Dressing/Database__Dressing__Foot"
    int headers, columns;
    int names;          // columns before the marks; the first gets the path
    bool tabs = false;  // has the column for tabs
};

using Paths = std::span<const char* const>;
using Write_Row = std::function<void(Cells&, const Leaf&)>;

// A row for each leaf: the shared head from `offer`, then the type's own cells from `write`.
void sold_table(const Sold_Sheet&, Paths, const std::function<Offer(const Leaf&)>& offer, const Write_Row& write);

// A table of parts, which has no head: the path in the first of `names` columns, then `write`.
void part_table(const std::string& path, int headers, int columns, int names, Paths, const Write_Row& write);
