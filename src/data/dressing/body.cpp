#include "character/dressing/body_ids.h"
#include "character/poses/image.h"
#include "data/dressing/body_columns.h"

using namespace _Dressing;

static_assert(count_of<Body_Ids> == _id::numbers[_type.body], "mend its count in character/dressing/numbers.h");
static_assert(_id::body.common.worker.cape_Overalls.orange == _id::_defaults[_type.body]);

void load_bodies() {
    load_sold(sold_bodies, bodys);
    for (Types::Bodys& item : bodys)
        item.neck.sprite = item.neck.is_Color ? _Image::neck_Sprite.id.white : _Image::neck_Sprite.id.skin;
}
