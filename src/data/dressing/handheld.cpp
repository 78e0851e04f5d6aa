#include "character/dressing/handheld_ids.h"
#include "data/dressing/handheld_columns.h"

static_assert(count_of<Handheld_Ids> == _Dressing::_id::numbers[_Dressing::_type.handheld],
              "mend its count in character/dressing/numbers.h");

void load_handheld_places() {
    load_parts(common_places_form, count_of<Handheld_Common_Sets>, _Dressing::handheld_Commons);
    load_parts(plus_places_form, count_of<Handheld_Plus_Sets>, _Dressing::handheld_Pluses);
}

void load_handhelds() { load_sold(sold_things, _Dressing::handhelds); }
