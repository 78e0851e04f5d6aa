#include "character/dressing/foot.h"

#include "character/dressing/foot_ids.h"
#include "data/dressing/loader.h"

using namespace _Dressing;

static_assert(count_of<Foot_Ids> == _id::numbers[_type.foot],
              "mend its count in `numbers` of character/dressing/catalogue.h");
static_assert(_id::foot.boots.orange_A._3 == _id::_defaults[_type.foot]);

void load_foots() {
    constexpr Sold_Table table{_type.foot, {"Dressing/Database__Dressing__Foot", 3, 26}, 3};
    load_sold(table, foots, [](Table_Row& row, Types::Foots& foot) {
        foot.sprite = row.keyword(foot_Words);
        foot.color_.enable = row.flag();
        if (foot.color_.enable) {
            foot.color_.standard = row.colour();
            foot.color_.motion = row.colour();
        } else row.skip(4);
        foot.slot.sprite_Name = row.text();
        foot.slot.depth = row.whole();
        for (Color& color : foot.slot.colors) color = row.colour();
    });
}
