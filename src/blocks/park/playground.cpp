/*
 * Draws the pieces of the playground kit except links and slides, and holds the rules for the
 * whole kit. A painter has Setup make two tinted sprites, and words for what the piece touches are
 * added to their names after that. The colour is worked out from the id, so one painter serves a
 * piece in its five colours. Setup and Reach_Out are shared with the painters of links and slides.
 */
#include "blocks/park/playground.h"

#include "blocks/hanging.h"
#include "blocks/rule.h"
#include "core/manager.h"

namespace {

using namespace rules;
using namespace Playground;
using Is = Collider_Terms;

// Rows follow Color_Of, which is 0 for the kit of orange_B; the two entries go to the two sprites
// of Setup.
constexpr Color paints[][2] = {
    {P::_orange.b._3, P::_orange.b._1_75},
    {P::_green.a._3, P::_green.a._1_75},
    {P::_blue.a._2_5, P::_blue.a._1},
    {P::_pink.a._1_75, P::_pink.a._0_75},
    {P::_grey._15, P::white},
};
constexpr int margin = 6;

void Block(Block__Drawing& b) { Setup(b, "Tile_Playground_Block"); }

void Ladder(Block__Drawing& b) {
    Setup(b, "Tile_Playground_Ladder");
    b.Check__Vertical();
    b.Directions_Vertical();
    if (!b.t.bottom && (b.t.icon || Is::Term__Collider__Block__Top(Colliders_At(b, 0, -1)))) b._Strings_Add("_Joint");
}

bool rail_at(const Block__Drawing& b, int right) {
    const int piece = Piece_At(b, right, 0);
    return piece == kit.railing || piece == kit.frame;
}

void Railing(Block__Drawing& b) {
    Setup(b, "Tile_Playground_Railing");
    b._Strings_Add(Direction_Horizontal(rail_at(b, -1), rail_at(b, 1)));
}

// A post with beams. It goes on in its like ("_Joint"), or is bolted to whatever else is there ("_Base").
void Frame(Block__Drawing& b) {
    b.Check__Vertical();
    const auto& world = *mag->tile;
    const auto [x, y, d] = std::tie(b.t.x, b.t.y, b.t.d);
    // An icon has no neighbours to ask, so it is shown as a frame that stands on something and has
    // beams on both sides.
    const auto [top, left, right] =
        b.t.icon ? Frame_Joints{false, true, true} : Joints({world, x, y, d, world.tiles(x, y, d)});
    const bool bottom = b.t.icon || b.t.bottom || Is::Term__Collider__Border__Top(Colliders_At(b, 0, -1));
    const auto end = [&](bool like) { b._Strings_Add(like ? Word("_Joint") : Word("_Base")); };

    Setup(b, "Tile_Playground_Frame");
    if (!top && !bottom && !left && !right) return b._Strings_Add("_Single");
    if (top && bottom && left && right) {
        b._Strings_Add("_Middle");
        return end(b.t.bottom);
    }
    if (top) b._Strings_Add("_Top");
    // With a beam at a side the word for the upper end is left out: top and left give _Top_Left,
    // but top alone gives _Top_Joint or _Top_Base.
    if (top && !left && !right) end(b.t.top);
    if (bottom) {
        b._Strings_Add("_Bottom");
        end(b.t.bottom);
    }
    if (left) b._Strings_Add("_Left");
    if (right) b._Strings_Add("_Right");
}

void Slope(Block__Drawing& b) {
    const int piece = Piece_Of(b.t.id);
    const int downhill = piece == kit.stair.left || piece == kit.slope.left ? -1 : 1;
    Setup(b, in(kit.stair, piece) ? Name("Tile_Playground_Stair") : Name("Tile_Playground_Slope"));
    // A slope goes on one cell down and one to its downhill side, so a left one looks at {-1, -1}.
    b.Joints(b.Cell(downhill, -1) == b.t.id);
    Reach_Out(b);
}

constexpr Rule table[] = {
    {every(all, kit, kit.block), painter(Block)},
    {every(all, kit, kit.ladder), painter(Ladder)},
    {every(all, kit, kit.railing), painter(Railing)},
    {every(all, kit, kit.frame), painter(Frame)},
    {{every(all, kit, kit.stair), every(all, kit, kit.slope)}, painter(Slope)},
    {every(all, kit, kit.link), painter(Link)},
    {every(all, kit, kit.slide), painter(Slide)},
    {all, {.ground = Ground::pave}},
};

}  // namespace

// Frames have no solid faces. They must not be asked, as each would ask the first one again.
Playground::Frame_Joints Playground::Joints(const Tile_Cell& frame) {
    // Colours are a fixed distance apart, so the same shift leads to the railing of the frame's
    // own colour: kit.frame + 25 goes with kit.railing + 25.
    const int own = frame.tile.kind, railing = own - kit.frame + kit.railing;
    const auto& world = frame.world;
    const auto solid = [&](int right, int up, bool (*face)(Colliders)) {
        for (int d = 0; d < _Tile::depth.collider; ++d) {
            const int kind = frame.at(right, up, d);
            const bool other = kind && !(in(all, kind) && Piece_Of(kind) == kit.frame);
            if (other && face(world.colliders(world.Loop(frame.x + right), frame.y + up, d))) return true;
        }
        return false;
    };
    const auto beside = [&](int right, bool (*face)(Colliders)) {
        const int kind = frame.at(right, 0);
        return kind == own || kind == railing || solid(right, 0, face);
    };
    // A neighbour is asked for the face it turns to the frame: the one above for its bottom, the
    // left one for its right.
    return {frame.at(0, 1) == own || solid(0, 1, Is::Term__Collider__Border__Bottom__Solid),
            beside(-1, Is::Term__Collider__Border__Right__Solid), beside(1, Is::Term__Collider__Border__Left__Solid)};
}

void Playground::Setup(Block__Drawing& b, Name piece) {
    b.Sprites__Set(2, piece);
    b._Sprite_Color(paints[Color_Of(b.t.id)]);
}

void Playground::Reach_Out(Block__Drawing& b) {
    for (auto& piece : b.from(0)) {
        // The margin counts on both sides, so 6 adds 12.
        piece.width += 2 * margin;
        piece.height += 2 * margin;
    }
}

Theme Park_Playground() { return {table}; }
