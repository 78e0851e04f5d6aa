#include "character/dressing/face.h"

#include "character/dressing/face_ids.h"
#include "data/dressing/face_words.h"
#include "data/dressing/loader.h"

using namespace _Dressing;

static_assert(count_of<Face_Ids> == _id::numbers[_type.face],
              "mend its count in `numbers` of character/dressing/catalogue.h");
static_assert(_id::face.eyes.eyes_3 == _id::_defaults[_type.face]);

namespace {

// One kind of part, by the words that name its entries.
class Parts {
public:
    Parts(std::span<const char* const> paths, int unknown) : unknown(unknown) {
        for (const char* path : paths) words.push_back(face_word(path));
    }
    int Id(Table_Row& row) const {
        const auto found = std::ranges::find(words, row.text());
        return found == words.end() ? unknown : static_cast<int>(found - words.begin());
    }
    void Optional(Table_Row& row, Dressing_Face::Optional& part) const {
        part.enable = row.flag();
        if (part.enable) part.id = Id(row);
        else row.skip();
    }

private:
    std::vector<std::string> words;
    int unknown;
};

}  // namespace

void load_faces() {
    constexpr auto& id = _id::_face;
    const Parts eyes(face_eyes_names, id.eyes.eyeball__Rect__1_1);
    const Parts eyes_Parts(face_eyes_parts_names, id.eyes_Parts.glasses.eyes_Cover.no_Frame.standard.blue_Light);
    const Parts brows(face_brow_names, id.brow.empty);
    const Parts noses(face_nose_names, id.nose.rect._1_1);
    const Parts pluses(face_plus_names, id.face_Plus.empty);
    const Parts beards(face_beard_names, id.beard.n_Solid__5_2);
    const Parts mouths(face_mouth_names, id.mouth.empty.standard);
    const Parts head_Parts(face_head_parts_names, 0);

    constexpr Sold_Table table{_type.face, {"Dressing/Face/Database__Dressing__Face", 3, 30}, 5};
    load_sold(table, faces, [&](Table_Row& row, Dressing_Face& face) {
        face.eyes.id = eyes.Id(row);
        face.eyes.position_Offset = row.vector();
        row.skip();  // there is only one eye extra
        eyes_Parts.Optional(row, face.eyes_Parts);
        const float lift = row.number();
        if (face.eyes_Parts.enable) face.eyes_Parts.position_Offset.y = lift;
        face.brow = brows.Id(row);
        noses.Optional(row, face.nose);
        face.face_Plus = pluses.Id(row);
        beards.Optional(row, face.beard);
        face.mouth = mouths.Id(row);
        head_Parts.Optional(row, face.head_Parts);
        row.skip();  // the atlas: pictures are found by name alone
        face.slot.head.sprite_Name = row.text();
        face.slot.head.colors = Head__Color(row);
    });
}
