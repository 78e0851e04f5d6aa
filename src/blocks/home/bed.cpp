#include "blocks/home/bed.h"

#include "blocks/rule.h"

// Beds from the side and from their foot. In state 1 somebody lies under the quilt.
namespace {

using namespace rules;

// clang-format off
constexpr struct { Word frame; Color quilt[2] = {P::_grey._30, P::white}; } colors[] = {
    {"_Brown_B_2", {P::_pink.a._2, P::_pink.a._1}}, {"_Brown_B_2", {P::_orange.b._3_5, P::_orange.b._2}},
    {"_Brown_B_2", {P::_green.a._3_5, P::_green.a._2_25}}, {"_Brown_B_2", {P::_blue.a._3, P::_blue.a._1}},
    {"_Brown_B_2", {P::_purple.b._2, P::_purple.b._1}}, {"_Brown_B_2"},
    {"_Brown_B_3", {P::_pink.b._3, P::_pink.b._2}}, {"_Brown_B_3", {P::_orange.a._3, P::_orange.b._3}},
    {"_Brown_B_3", {P::_green.b._4, P::_green.b._3}}, {"_Brown_B_3", {P::_blue.b._4, P::_blue.b._3}},
    {"_Brown_B_3", {P::_purple.b._3, P::_purple.b._2}}, {"_Brown_B_3"},
    {"_Light_Orange"}, {"_Light_Orange", {P::_orange.b._3_5, P::_orange.b._2}},
    {"_Light_Green"}, {"_Light_Green", {P::_green.a._4, P::_green.a._2}},
    {"_Light_Blue"}, {"_Light_Blue", {P::_blue.a._2, P::_blue.a._1}},
    {"_Light_Pink"}, {"_Light_Pink", {P::_pink.a._2, P::_pink.a._1}},
};
// clang-format on
static_assert(std::size(colors) == count_of<std::remove_cvref_t<decltype(Bed::hidden)>>);

// The catalogue mirrors the one that faces left.
void Draw(Block__Drawing& b) {
    const Bed bed = Bed::of(b.t.id);
    const bool front = bed.view == Bed::front;
    b.Sprite__Setup(4, front ? Word("Tile_Bed_Standard_Front") : Word("Tile_Bed_Standard_Right"));
    b._String_Add("_Bottom", 0);
    b._String_Add(colors[bed.color].frame, 0);
    b._String_Add("_Top", 1);
    b._String_Add("_Quilt_Back", 2);
    b._String_Add("_Quilt_Front", 3);
    if (front) {
        b.Check__Horizontal();
        b.Directions_Horizontal();
    }
    for (auto& piece : b.from(1)) piece.step = b.State(1) + 1;
    b._Sprite_Color(colors[bed.color].quilt, 2);
}

constexpr Rule table[] = {
    {{Bed::shown, Bed::hidden}, painter(Draw)},
    {every(Bed::shown, Bed::shown.brown_B_2.pink_A, Bed::shown.brown_B_2.pink_A.front), {.ground = Ground::pave}},
};

}  // namespace

Theme Home_Bed() { return {table}; }
