#include "character/dressing/head.h"

#include "character/dressing/head_ids.h"
#include "data/dressing/loader.h"

using namespace _Dressing;

static_assert(count_of<Head_Ids> == _id::numbers[_type.head]);
static_assert(_id::head.standard == _id::_defaults[_type.head]);

namespace {

void Flags(Row& row, std::span<bool> flags) {
    for (bool& flag : flags) flag = row.flag();
}

void Numbers(Row& row, std::initializer_list<float*> numbers) {
    for (float* number : numbers) *number = row.number();
}

void Hairs(Row& row, Dressing_Head::Hairs& hair) {
    hair.sprite_Name = row.name();
    hair.enable = !hair.sprite_Name.empty();
}

void Hair_Set(Row& row, Dressing_Head::Hair_Set& set) {
    for (auto* hair : {&set.upper, &set.lower, &set.back}) Hairs(row, *hair);
    Flags(row, set.names);
}

void Cover(Row& row, Dressing_Head::Cover& cover) {
    cover.change = row.flag();
    if (!cover.change) return row.skip(12);
    auto& at = cover.pivot;
    at.change = row.flag();
    if (at.change) Numbers(row, {&at.upper.y, &at.hair.y, &at.hat.y, &at.eyes.y, &at.nose.y});
    else row.skip(5);
    Hair_Set(row, cover);
}

}  // namespace

void load_heads() {
    constexpr Sold_Table table{_type.head, {"Dressing/Database__Dressing__Head", 5, 52}, 1};
    load_sold(table, heads, [](Row& row, Dressing_Head& head) {
        static constexpr std::string_view types[] = {"Standard", "Slim"};
        Head_Pivot& at = head.pivot;
        Numbers(row, {&at.upper.y, &at.hair.y, &at.hat.y, &at.face.x.standard, &at.face.x.side, &at.face.x.front,
                      &at.eyes.x.standard_Interval, &at.eyes.x.side, &at.eyes.y, &at.nose.y, &at.lower.y});

        auto& sprite = head.sprite;
        row.skip();  // the atlas: pictures are found by name alone
        sprite.head.sprite_Name = row.name();
        sprite.head.type = row.keyword(types);
        Flags(row, sprite.head.skips);
        Flags(row, sprite.head.names);
        sprite.mouth.sprite_Name = row.name();

        row.skip();  // the hair's atlas
        Hair_Set(row, sprite.hair.standard);
        Cover(row, sprite.hair.cover);
        Hairs(row, sprite.hair.back);
        Flags(row, sprite.hair.back.names);
        Numbers(row, {&head.slot.head.y, &head.portrait.sprite_Height});
    });
}
