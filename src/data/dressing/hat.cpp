#include "character/dressing/hat_ids.h"
#include "data/dressing/hat_columns.h"

using namespace _Dressing;

static_assert(count_of<Hat_Ids> == _id::numbers[_type.hat], "mend its count in character/dressing/numbers.h");
static_assert(
    _id::hat.prisoner == 299 && _id::hat.medieval.mage.bend.black == 393 && _id::hat.mexico.color_Line == 553 &&
        _id::hat.accessory.devil_Horn.red._1._1 == 624 && _id::hat.animal.head.hen.white == 708,
    "peers know hats by their numbers: add at the end, or mend these and raise the version in core/version.h");
static_assert(_id::hat.miner.orange == _id::_defaults[_type.hat]);

void load_hats() { load_sold(sold_hats, hats); }
