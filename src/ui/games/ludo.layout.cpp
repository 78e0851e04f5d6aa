/*
 * Builds the Ludo table and draws its moving parts. Build lays down the board, bases and cells,
 * which never change afterwards, then makes the tokens, the die and the reset button and calls
 * Refresh. Refresh runs each frame and copies places, angles and depths from the board and the die
 * into the sprites. It only reads the game's state, apart from the pose and orientation that
 * `die_View` remembers as last drawn.
 */
#include "ui/games/ludo.h"
#include "core/palette.h"
#include "ui/kit/side.h"

namespace {

using Self = UI__Gameplay__Ludo;
using Board = Ludo_Board;
using P = struct _Palette;

// Greater numbers lie in front. The gap between standing and moving leaves room for the rows of
// standing tokens, which are spread round 110.
constexpr struct { int board, base, cell, standing, moving, die; } depth{10, 20, 30, 110, 120, 170};

// Each from light to dark.
constexpr Color line = P::_brown.a._4_75;
constexpr Color board_Colors[] = {P::_brown.a._1_75, P::_brown.a._2_25, P::_brown.a._2_75, line,
                                  P::_blue.b._2_5,   P::_blue.b._3_5,   P::_blue.b._4_5};
constexpr Color plain_Cell[] = {P::_brown.a._0_25, P::_brown.a._1_25, line};
// Indexed by team number, as Board::Team, Start_Team and End_Team give it. Reordering the rows
// would give cells and tokens to another team.
constexpr struct {
    Color cell[3], token[3];
} teams[] = {
    {{P::_pink.b._3_25, P::_pink.b._3_75, line}, {P::_pink.a._0_5, P::_pink.a._1_75, P::_pink.a._2_75}},
    {{P::_green.b._3_75, P::_green.b._4_25, line}, {P::_green.a._0_75, P::_green.a._3, P::_green.a._4_25}},
    {{P::_blue.a._3_75, P::_blue.a._4_25, line}, {P::_blue.a._0_5, P::_blue.a._2, P::_blue.a._3_75}},
    {{P::_yellow._3_5, P::_yellow._4_25, line}, {P::_yellow._0_25, P::_yellow._2_75, P::_yellow._4_5}},
};

void build_cell(Obj parent, int cell) {
    const auto [x, y] = Board::Place(cell);
    // The greater of the two is the team if the cell belongs to one at all; this relies on `none`
    // being less than any team number.
    const int start = Board::Start_Team(cell), team = std::max(start, Board::End_Team(cell));
    tinted(parent, "UI_Gameplay_Ludo_Cell", team == Board::none ? plain_Cell : teams[team].cell,
           {.x = x, .y = y, .depth = depth.cell});
    if (start == Board::none) return;
    // The arrow points to the next cell, so the numbers must follow the way the tokens walk. A
    // next cell to the right gives 0, above 90, to the left 180, and otherwise 270.
    const Vec2 way = Board::Place(cell + 1) - Vec2{x, y};
    const float angle = way.x > 0 ? 0 : way.y > 0 ? 90 : way.x < 0 ? 180 : 270;
    sprite(parent, "UI_Gameplay_Ludo_Arrow", {.x = x, .y = y, .angle = angle, .depth = depth.cell + 1});
}

}  // namespace

void Self::Build() {
    tinted(obj, "UI_Gameplay_Ludo_Board", board_Colors, {.depth = depth.board});
    for (int team = 0; team < 4; ++team) {
        // The base is centred between a team's first and last home cell: with these at (-60, 60)
        // and (-40, 40) it would be at (-50, 50).
        const auto [x, y] = (Board::Place(4 * team) + Board::Place(4 * team + 3)) * 0.5f;
        const auto& [cell, token] = teams[team];
        // A base has five coats: the cell's three tones, then the two lighter ones of the token.
        const Color coats[] = {cell[0], cell[1], cell[2], token[0], token[1]};
        tinted(obj, "UI_Gameplay_Ludo_Base", coats, {.x = x, .y = y, .depth = depth.base});
    }
    // The cells below token_Number are the homes. They get no sprite of their own, since the base
    // already shows them.
    for (int cell = token_Number; cell < Board::cell_Number; ++cell) build_cell(obj, cell);
    for (int i = 0; i < token_Number; ++i) {
        // Tokens are made without a place or depth; the Refresh at the end gives them both.
        tokens[i] = tinted(obj, "UI_Gameplay_Ludo_Token", teams[Board::Team(i)].token);
        collider(tokens[i].obj, {10, 12}, {0, 2});
    }

    auto& view = die_View;
    // This object stays where it is and carries the mat, the shadow and the box for taps. Only the
    // cube within it moves, so Dice__Update can measure from here how far a hand has strayed.
    view.obj = object(obj, {.x = sided(-85), .y = Ludo_Die::rest_Y});
    collider(view.obj, {36, 40});
    sprite(view.obj, "UI_Gameplay_Ludo_Mat", {.y = -9, .depth = depth.board});
    view.shadow = sprite(view.obj, "UI_Gameplay_Ludo_Shadow", {.y = -9, .depth = depth.base});
    // Body and faces hang on one object, which lifts and turns them together, while the shadow
    // remains on the mat.
    view.cube = object(view.obj);
    view.body = sprite(view.cube, "", {.depth = depth.die});
    for (Sprite* face : {&view.top, &view.left, &view.right}) *face = sprite(view.cube, "", {.depth = depth.die + 1});

    reset = Reset_Button::Build(obj, P::_blue.b._3, P::red);
    Refresh();
}

void Self::Refresh() {
    for (int i = 0; i < token_Number; ++i) {
        const Board::Token& token = board.tokens[i];
        const Vec2 at = token.Shown();
        tokens[i].obj.at(at);
        tokens[i].obj.angle(token.Angle());
        // Heads reach over the row behind.
        tokens[i].depth(token.Term__Standing() ? depth.standing - static_cast<int>(at.y / 10) : depth.moving + 3 * i);
    }

    auto& view = die_View;
    view.cube.at({0, die.y});
    view.cube.angle(die.angle);
    // The shadow pales with the distance: half at 30, and from 48 on it stays at 0.2.
    view.shadow.alpha(std::clamp(1 - std::abs(die.y) / 60, 0.2f, 1.f));
    if (view.pose == die.pose && view.orientation == die.orientation) return;
    view.pose = die.pose;
    view.orientation = die.orientation;
    // The body depends on the pose alone, a face on pose, number and side: pose 2 with a 5 on top
    // gives "UI_Gameplay_Dice_Number_2_5_Top".
    const std::string pose = std::to_string(die.pose), number = "UI_Gameplay_Dice_Number_" + pose + "_";
    view.body.name("UI_Gameplay_Dice_Standard_" + pose);
    view.top.name(number + die.Shown().top + "_Top");
    view.left.name(number + die.Shown().left + "_Left");
    view.right.name(number + die.Shown().right + "_Right");
}
