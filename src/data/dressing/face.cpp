#include "character/dressing/face_ids.h"
#include "data/dressing/face_columns.h"

using namespace _Dressing;

static_assert(count_of<Face_Ids> == _id::numbers[_type.face], "mend its count in character/dressing/numbers.h");
static_assert(_id::face.eyes.eyes_3 == _id::_defaults[_type.face]);

void load_faces() { load_sold(sold_faces, faces); }
