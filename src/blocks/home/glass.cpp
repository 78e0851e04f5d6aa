/*
 * Draws glass with a rim on its open sides, in one of nine colours. Pane reads piece and colour
 * from the tile's id and asks Glass::held about the cells around: all eight for a whole pane, the
 * two at its straight edges for a half one.
 */
#include "blocks/home/glass.h"

#include "blocks/rule.h"

// Panes and half panes. They have a rim wherever no wall and no other pane holds them.
namespace {

using namespace rules;

constexpr Color colors[] = {P::white,      P::_red._2,      P::_orange.b._3, P::_yellow._3, P::_green.a._3,
                            P::_blue.a._3, P::_purple.b._2, P::_pink.b._2,   P::_grey._70};

void Pane(Block__Drawing& b) {
    const Glass own = Glass::of(b.t.id);
    const auto held = [&](int right, int up) { return own.held(b, right, up); };
    if (own.piece == Glass::plane) {
        static_cast<Around&>(b.t) = {held(0, 1),  held(0, -1), held(-1, 0),  held(1, 0),
                                     held(-1, 1), held(1, 1),  held(-1, -1), held(1, -1)};
        b.Sprite__Setup(1, "Tile_Glass_Border_Plane");
        b.Nineboxs();
    } else {
        constexpr Word corners[] = {"_Top_Left", "_Top_Right", "_Bottom_Left", "_Bottom_Right"};
        // The straight edges lie opposite the missing corner: top_Left gives side 1 and end -1, so
        // it asks right and below.
        const int side = own.edge(1, 0) ? 1 : -1, end = own.edge(0, 1) ? 1 : -1;
        const bool beside = held(side, 0), upright = held(0, end);
        b.Sprite__Setup(1, Name("Tile_Glass_Border_Slope") + corners[own.piece - Glass::top_Left]);
        b.Joints(beside || upright);
        // A side is named only if it alone holds the pane.
        if (beside && !upright) b._String_Add(side > 0 ? Word("_Right") : Word("_Left"));
        if (upright && !beside) b._String_Add(end > 0 ? Word("_Top") : Word("_Bottom"));
    }
    b._Sprite_Color(colors[own.color]);
}

constexpr Rule table[] = {{Glass::all, painter(Pane)}};

}  // namespace

Theme Home_Glass() { return {table}; }
