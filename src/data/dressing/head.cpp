#include "character/dressing/head.h"

#include "character/dressing/head_ids.h"
#include "data/dressing/loader.h"

using namespace _Dressing;

static_assert(count_of<Head_Ids> == _id::numbers[_type.head],
              "mend its count in `numbers` of character/dressing/catalogue.h");
static_assert(_id::head.standard == _id::_defaults[_type.head]);

namespace {

void Hairs(Table_Row& row, Dressing_Head::Hairs& hair) {
    hair.sprite_Name = row.name();
    hair.enable = !hair.sprite_Name.empty();
}

void Hair_Set(Table_Row& row, Dressing_Head::Hair_Set& set) {
    for (auto* hair : {&set.upper, &set.lower, &set.back}) Hairs(row, *hair);
    row.flags(set.names);
}

void Cover(Table_Row& row, Dressing_Head::Cover& cover) {
    cover.change = row.flag();
    if (!cover.change) return row.skip(12);
    auto& at = cover.pivot;
    at.change = row.flag();
    if (at.change) row.numbers({&at.upper.y, &at.hair.y, &at.hat.y, &at.eyes.y, &at.nose.y});
    else row.skip(5);
    Hair_Set(row, cover);
}

}  // namespace

void read_pivot(Table_Row& row, Head_Pivot& at) {
    row.numbers({&at.upper.y, &at.hair.y, &at.hat.y, &at.face.x.standard, &at.face.x.side, &at.face.x.front,
                 &at.eyes.x.standard_Interval, &at.eyes.x.side, &at.eyes.y, &at.nose.y, &at.lower.y});
}

void load_heads() {
    constexpr Sold_Table table{_type.head, {"Dressing/Database__Dressing__Head", 5, 48}, 1};
    load_sold(table, heads, [](Table_Row& row, Dressing_Head& head) {
        static constexpr std::string_view types[] = {"Standard", "Slim"};
        read_pivot(row, head.pivot);

        auto& sprite = head.sprite;
        sprite.head.sprite_Name = row.name();
        sprite.head.type = row.keyword(types);
        row.flags(sprite.head.skips);
        row.flags(sprite.head.names);
        sprite.mouth.sprite_Name = row.name();

        Hair_Set(row, sprite.hair.standard);
        Cover(row, sprite.hair.cover);
        Hairs(row, sprite.hair.back);
        row.flags(sprite.hair.back.names);
    });
}
