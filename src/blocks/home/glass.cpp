#include "blocks/rule.h"

// Panes and half panes. They have a rim wherever no wall and no other pane holds them.
namespace {

using namespace rules;
using P = struct _Palette;
constexpr auto& glass = id.home.window.glass;
enum { plane, top_Left, top_Right, bottom_Left, bottom_Right, pieces };

constexpr Color colors[] = {P::white,      P::_red._2,      P::_orange.b._3, P::_yellow._3, P::_green.a._3,
                            P::_blue.a._3, P::_purple.b._2, P::_pink.b._2,   P::_grey._70};

void Glass(Block__Drawing& b) {
    const auto [color, piece] = digits<pieces>(place_in(glass, b.t.id));
    const int first = b.t.id - piece;
    const auto joins = [&](int right, int up) {
        if (b.Cell(right, up, _Tile.tiles[first].depth) > 0) return true;
        const int slope = b.Cell(right, up, _Tile.tiles[first + top_Left].depth) - first;
        if (slope < top_Left || slope > bottom_Right) return false;
        // A half pane counts where one of its straight edges is turned this way.
        return right == (slope % 2 ? -1 : 1) || up == (slope <= top_Right ? 1 : -1);
    };
    if (piece == plane) {
        static_cast<Around&>(b.t) = {joins(0, 1),  joins(0, -1), joins(-1, 0),  joins(1, 0),
                                     joins(-1, 1), joins(1, 1),  joins(-1, -1), joins(1, -1)};
        b.Sprite__Setup(1, "Tile_Glass_Border_Plane");
        b.Nineboxs();
    } else {
        constexpr Word corners[] = {"_Top_Left", "_Top_Right", "_Bottom_Left", "_Bottom_Right"};
        const bool left = piece % 2, top = piece <= top_Right;
        const bool beside = joins(left ? 1 : -1, 0), upright = joins(0, top ? -1 : 1);
        b.Sprite__Setup(1, Name("Tile_Glass_Border_Slope") + corners[piece - top_Left]);
        b.Joints(beside || upright);
        if (beside && !upright) b._String_Add(left ? Word("_Right") : Word("_Left"));
        if (upright && !beside) b._String_Add(top ? Word("_Bottom") : Word("_Top"));
    }
    b._Sprite_Color(colors[color]);
}

constexpr Rule table[] = {{glass, painter(Glass)}};

}  // namespace

Theme Home_Glass() { return {table}; }
