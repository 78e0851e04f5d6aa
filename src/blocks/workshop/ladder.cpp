#include "blocks/hanging.h"
#include "blocks/rule.h"

// Ladders, ropes, chains and poles.
namespace {

using namespace rules;
constexpr auto& workshop = id.workshop;
constexpr auto& front = workshop.ladder.standard.front;
constexpr auto& side = workshop.ladder.standard.side;
constexpr auto& other_Side = workshop.hide.ladder.standard.side;
constexpr auto& chain = workshop._pole.chain.middle;

constexpr Color wood_And_Iron[][2] = {{P::_brown.b._2_75, P::_brown.b._1_75}, {P::_grey._60, P::_grey._40}};

// Ladders side by side share their rails.
void Ladder_A(Block__Drawing& b) {
    b.Check__Omni();
    b.Sprites__Set(2, Name("Tile_Ladder_Standard_Front_A") + (b.t.top ? Word("_Bottom") : Word("_Top")));
    b.Directions_Horizontal();
    b._Sprite_Color(front.a, wood_And_Iron);
}

void Join_Back(Block__Drawing& b) {
    b.Check__Horizontal();
    b._String_Add(Direction_Horizontal(b.t.left, b.t.right));
}

// What hangs on the right is the left form, mirrored by its row.
void Hang(Block__Drawing& b) {
    const bool right = in(workshop.hide, b.t.id);
    const int wall = b.t.id == workshop.rope.front ? 0 : right ? 1 : -1;
    b.t.top = Hangs(b);
    b.Check__Bottom();
    b.Directions_Vertical();
    if (b.t.icon || (!b.t.top && Clings(b, wall))) b._Strings_Add("_Joint");
}

// A true black would swallow the links and the shine.
void Wrought_Iron(Block__Drawing& b) {
    b.Set__Standard();
    b._Sprite_Color(P::_grey._85);
}

constexpr Paint paints[] = {
    {.of = front.b, .name = "Tile_Ladder_Standard_Front_B", .layers = 2, .tints = {{wood_And_Iron}}, .then = Join_Back},
    {.of = front.c, .name = "Tile_Ladder_Standard_Front_C", .layers = 2, .tints = {{wood_And_Iron}}, .then = Join_Back},
    {.of = front.broken, .name = "Tile_Ladder_Standard_Front_Broken", .layers = 2, .tints = {{wood_And_Iron}}},
    {.of = {side, other_Side}, .name = "Tile_Ladder_Standard_Side", .layers = 2, .tints = {{wood_And_Iron}}},
    {.of = workshop.ladder.rope.front,
     .name = "Tile_Ladder_Rope_Front",
     .layers = 2,
     .join = Paint::Join::column,
     .tints = {{wood_And_Iron}}},
    {.of = {workshop.ladder.rope.left, workshop.hide.ladder.rope},
     .name = "Tile_Ladder_Rope_Left",
     .layers = 2,
     .tints = {{wood_And_Iron}},
     .then = Hang},
    {.of = workshop.rope.front, .name = "Tile_Rope_Front", .layers = 2, .tints = {{wood_And_Iron}}, .then = Hang},
    {.of = {workshop.rope.left, workshop.hide.rope},
     .name = "Tile_Rope_Left",
     .layers = 2,
     .tints = {{wood_And_Iron}},
     .then = Hang},
};

constexpr Rule table[] = {
    {front.a, painter(Ladder_A)},
    {{every(workshop._pole, chain, chain.black), every(workshop.hide._pole, chain, chain.black)},
     painter(Wrought_Iron)},
    {{every(front, front.a, front.a.grey), side.right.grey, other_Side.left.grey}, {.ground = Ground::iron}},
};

}  // namespace

Theme Workshop_Ladder() { return {table, paints}; }
