#include "character/dressing/color_ids.h"
#include "data/dressing/color_columns.h"

using namespace _Dressing;

static_assert(count_of<Skin_Color_Ids> == _id::numbers[_type._color.head]);
static_assert(count_of<Hair_Color_Ids> == _id::numbers[_type._color.hair]);
static_assert(count_of<Eye_Color_Ids> == _id::numbers[_type._color.eyeball]);
static_assert(count_of<Mouth_Color_Ids> == _id::numbers[_type._color.mouth]);
static_assert(_id::_color.mouth.pink_B_1 == _id::_defaults[_type._color.mouth]);

namespace {

// The levels of a family that are head colours, in the order of their ids. -1: any other level is none.
struct Family {
    std::string_view word;
    int first;
    std::string_view levels = "4321";
    int other = -1;
};
constexpr auto& head = _id::_color.head;
// clang-format off
constexpr Family families[] = {
    {"Skin", head.skin._4, "432", head.skin._3},   {"Red", head.red._4},
    {"Orange_A", head.orange.a._4},                {"Orange_B", head.orange.b._4},
    {"Yellow", head.yellow._3, "321"},             {"Greenblue", head.greenblue._4},
    {"Green_A", head.green.a._4},                  {"Green_B", head.green.b._4},
    {"Blue_A", head.blue.a._4},                    {"Blue_B", head.blue.b._4},
    {"Purple_B", head.purple.b._4},                {"Pink_A", head.pink.a._3, "3210"},
    {"Brown_A", head.brown.a._4},                  {"Brown_B", head.brown.b._4},
    {"Green_Light", 0, "", head.green.light},      {"Blue_Light", 0, "", head.blue.light},
    {"Purple_Light", 0, "", head.purple.light},
};
// clang-format on

int head_color(std::string_view word, std::string_view level) {
    if (word == "_") return -1;
    if (word == "Grey") {
        constexpr std::pair<std::string_view, int> greys[] = {
            {"85", head.black}, {"70", head.grey._70}, {"50", head.grey._50}, {"30", head.grey._30}};
        const auto grey = std::ranges::find(greys, level, &std::pair<std::string_view, int>::first);
        return grey == std::end(greys) ? -1 : grey->second;
    }
    const auto family = std::ranges::find(families, word, &Family::word);
    if (family == std::end(families)) return head.white;
    const auto step = level.size() == 1 ? family->levels.find(level) : level.npos;
    return step == level.npos ? family->other : family->first + static_cast<int>(step);
}

}  // namespace

void Head__Color(Table_Row& row, std::array<Color, 2>& colors) {
    const std::string_view word = row.text();
    const int id = head_color(word, row.text());
    if (id < 0) colors = {_Palette::_grey._30, _Palette::white};
    else colors = {_color.heads[id]._color.back, _color.heads[id]._color.front};
}

void load_head_colors() { load_sold(sold_head_colors, _color.heads); }

void load_other_colors() {
    load_sold(sold_body_colors, _color.bodys);
    load_sold(sold_hair_colors, _color.hairs);
    load_sold(sold_eyeball_colors, _color.eyeballs);
    load_sold(sold_eyelid_colors, _color.eyelids);
    load_sold(sold_nose_colors, _color.noses);
    load_sold(sold_mouth_colors, _color.mouths);
}
