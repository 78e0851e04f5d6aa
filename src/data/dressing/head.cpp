/*
 * Makes the head records and the shared entries of their type from one table, after checking its
 * constants at compile time.
 */
#include "character/dressing/head_ids.h"
#include "data/dressing/head_columns.h"

using namespace _Dressing;

static_assert(count_of<Head_Ids> == _id::numbers[_type.head], "mend its count in character/dressing/numbers.h");
static_assert(_id::head.standard == _id::_defaults[_type.head]);

void load_heads() { load_sold(sold_heads, heads); }
