#include "character/dressing/handheld.h"

#include "character/dressing/handheld_ids.h"
#include "character/dressing/handheld_sets.h"
#include "core/my_behaviour.h"
#include "data/dressing/loader.h"

static_assert(count_of<Handheld_Ids> == _Dressing::_id::numbers[_Dressing::_type.handheld],
              "mend its count in `numbers` of character/dressing/catalogue.h");

namespace {

// Labels: each place has a cell before it that says what it is for.
void read_places(Table_Row& row, std::span<Handheld_Place> places, int labels) {
    row.skip(2);
    for (Handheld_Place& place : places) {
        row.skip(labels);
        place.position = row.vector();
        place.angle = row.number();
        place.scale = row.number();
    }
}

void read_item(Table_Row& row, Handhelds& item) {
    item.slot.sprite_Name = row.text();
    item.slot.size = row.whole();
    item.slot.angle = row.number();
    item.slot.scale = row.vector();
    item.slot.text.string_ = row.name();
    const int font = row.text() == "Bitmap" ? MyBehaviour::bitmap : MyBehaviour::dynamic;
    if (!item.slot.text.string_.empty()) item.slot.text.font_Type = font;

    item.sprite.sprite_Name = row.text();
    item.sprite.size = row.whole();
    item.sprite.depth_Custom = row.flag();
    const bool has_x = row.filled();
    const float x = row.number();
    const bool has_y = row.filled();
    const float y = row.number();
    if (has_x && has_y) item.sprite.trilinear.position = {x, y};
    if (row.text() == "Front") item.sprite.trilinear.depth = _handheld.trilinear.depth.front;

    for (int action = 0; action < _handheld._action.number; ++action) item.actions[action] = row.flag();
    item.pivot.position = row.vector();
    item.state.common = row.keyword(common_set_words);
    item.state.plus = row.keyword(plus_set_words);
}

}

void load_handheld_places() {
    load_parts({"Dressing/Handheld/Database__Dressing__Handheld__State__Common", 5, 150},
               count_of<Handheld_Common_Sets>, _Handhelds.commons,
               [](Table_Row& row, auto& places) { read_places(row, places, 0); });
    load_parts({"Dressing/Handheld/Database__Dressing__Handheld__State__Plus", 3, 57}, count_of<Handheld_Plus_Sets>,
               _Handhelds.pluses, [](Table_Row& row, auto& places) { read_places(row, places, 1); });
}

void load_handhelds() {
    constexpr Table_Form form{"Dressing/Handheld/Database__Dressing__Handheld", 4, 79};
    load_sold({.type = _Dressing::_type.handheld, .form = form, .names = 4, .tabs = true}, _Handhelds.items, read_item);
}
