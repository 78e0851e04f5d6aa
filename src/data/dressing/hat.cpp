#include "character/dressing/hat.h"

#include "character/dressing/hat_ids.h"
#include "data/dressing/loader.h"

using namespace _Dressing;

static_assert(count_of<Hat_Ids> == _id::numbers[_type.hat],
              "mend its count in `numbers` of character/dressing/catalogue.h");
static_assert(_id::hat.prisoner == 299 && _id::hat.medieval.mage.bend.black == 393 &&
                  _id::hat.mexico.color_Line == 553 && _id::hat.accessory.devil_Horn.red._1._1 == 624 &&
                  _id::hat.animal.head.hen.white == 708,
              "peers know hats by their numbers: add at the end, or mend these and raise the version in core/global.h");
static_assert(_id::hat.miner.orange == _id::_defaults[_type.hat]);

namespace {

constexpr std::string_view depth_Words[] = {"Back", "Front"};

void read_layer(Table_Row& row, Dressing_Hat::Layer& layer) {
    layer.enable = row.filled();
    if (!layer.enable) return row.skip(13);
    layer.sprite_Name = row.text();
    row.flags(layer.names);
    layer.color = row.colour();
    layer.depth = row.keyword(depth_Words, _hat.depth.front);
    row.flags(layer.depths);
}

void read_places(Table_Row& row, Dressing_Hat& hat) {
    auto& pivot = hat.pivot;
    pivot._lock = row.flag();
    if (pivot._lock) read_pivot(row, pivot);
    else row.skip(11);
    for (Vec2& position : pivot.nose_Plus.position) position = row.vector();
    row.flags(pivot.offset_Disables);
}

void read_face(Table_Row& row, Dressing_Hat& hat) {
    hat.face.depth = row.keyword(depth_Words);
    auto& off = hat.face.disable;
    for (bool* part :
         {&off.head, &off.brow, &off.eyes, &off.eyes_Parts, &off.nose, &off.beard, &off.mouth, &off.face_Plus})
        *part = row.flag();
    auto& brow = hat.face.brow.color_;
    brow.lock_ = row.flag();
    if (brow.lock_) brow.value = row.colour();
    else row.skip(2);
}

}  // namespace

void load_hats() {
    constexpr Sold_Table table{_type.hat, {"Dressing/Database__Dressing__Hat", 6, 45 + 13 * _hat.number}, 6};
    load_sold(table, hats, [](Table_Row& row, Dressing_Hat& hat) {
        for (Dressing_Hat::Layer& layer : hat.hat) read_layer(row, layer);
        hat.hair.common = row.flag();
        hat.hair.cover.change = row.flag();
        hat.hair.back = row.flag();
        read_places(row, hat);
        read_face(row, hat);
        row.flags(hat.head.names);
    });
}
