#include "character/dressing/foot_ids.h"
#include "data/dressing/foot_columns.h"

using namespace _Dressing;

static_assert(count_of<Foot_Ids> == _id::numbers[_type.foot], "mend its count in character/dressing/numbers.h");
static_assert(_id::foot.boots.orange_A._3 == _id::_defaults[_type.foot]);

void load_foots() { load_sold(sold_feet, foots); }
