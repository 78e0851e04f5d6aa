#include "character/dressing/body.h"

#include "character/dressing/body_ids.h"
#include "character/poses/image.h"
#include "character/poses/kinds.h"
#include "data/dressing/loader.h"

using namespace _Dressing;

static_assert(count_of<Body_Ids> == _id::numbers[_type.body],
              "mend its count in `numbers` of character/dressing/catalogue.h");
static_assert(_id::body.common.worker.cape_Overalls.orange == _id::_defaults[_type.body]);

namespace {

// A flag and a colour, which count only on a piece that is there.
Part_Color read_color(Table_Row& row, bool there = true) {
    if (row.flag() && there) return {true, row.colour()};
    row.skip(2);
    return {};
}

_Bodys read_layer(Table_Row& row, std::span<const std::string_view> kinds) {
    const bool there = row.filled();
    return {there, row.keyword(kinds), read_color(row, there)};
}

_Arms_ read_arm_piece(Table_Row& row) {
    const bool there = !row.name().empty();
    return {there, read_color(row, there)};
}

void read_arm(Table_Row& row, _Arms& arm, _Hands& hand) {
    for (auto* pieces : {&arm.uppers, &arm.lowers})
        for (const int depth : {_Image::_depth.front, _Image::_depth.back}) (*pieces)[depth] = read_arm_piece(row);
    arm.sleeve = read_arm_piece(row);
    hand.sprite = row.keyword(body_kinds::hands);
    hand.skin.color_ = read_color(row);
    hand.clothe.color_ = read_color(row);
}

void read_body(Table_Row& row, Types::Bodys& item) {
    const Part_Color neck = read_color(row);
    item.neck = {neck.enable ? _Image::neck_Sprite.id.white : _Image::neck_Sprite.id.skin, neck.enable, neck.value};
    item.body.idle = row.keyword(idle_Words);
    for (_Bodys_Upper& layer : item.body.uppers) {
        const _Bodys read = read_layer(row, body_kinds::uppers);
        layer = {read, row.flag() && read.enable};
    }
    for (_Bodys& layer : item.body.lowers) layer = read_layer(row, body_kinds::lowers);
    item.body.back = read_layer(row, body_kinds::backs);
    read_arm(row, item.arm.right, item.hand.right);
    read_arm(row, item.arm.left, item.hand.left);
    item.leg.sprite = row.keyword(body_kinds::legs);
    for (_Legs* leg : {&item.leg.right, &item.leg.left}) {
        leg->upper.color_ = {row.flag(), row.colour()};
        leg->lower.color_ = {row.flag(), row.colour()};
    }
    item.foot = row.flag();
}

}  // namespace

void load_bodys() {
    load_sold({.type = _type.body, .form = {"Dressing/Database__Dressing__Body", 5, 125}, .names = 10, .tabs = true},
              bodys, read_body);
}
