/*
 * Draws carp flags that wave in a cycle of four steps. A painter reads the neighbours to find
 * which part of the flag its cell is, picks the picture for that part and then the frame for the
 * step. Streamers and carps count cells away from the pole, so that one set of tests fits both
 * directions.
 */
#include "blocks/rule.h"

// Carp flags: a pole, and streamers and carps of any length beside it. The catalogue mirrors those that fly left.
namespace {

using namespace rules;
constexpr auto& rightward = id.japanese._object.flag_Carp;
constexpr auto& leftward = id.japanese._object.hide.flag_Carp;
constexpr int wind = step.step_4.time_0_15;

// What flies left is half a cycle behind.
int step_of(const Block__Drawing& b, bool left) { return left ? (b.Step(wind) + 1) % 4 + 1 : b.Step(wind); }
// Two frames, each held for two steps: 1 and 2 give 1, 3 and 4 give 2. On the left, steps 1, 2, 3,
// 4 have first become 3, 4, 1, 2.
int head_step(const Block__Drawing& b, bool left) { return (step_of(b, left) + 1) / 2; }

void Pole(Block__Drawing& b) {
    const int beside = b.Id_(1, 0);
    // The pole is itself in the rightward group, so another pole alongside must be ruled out.
    const bool right = in(rightward, beside) && beside != b.t.id, left = in(leftward, b.Id_(-1, 0));
    // Also the index of the pole's sprite: with a flag attached, the line takes sprite 0 and the
    // pole sprite 1.
    const int pole = right || left ? 1 : 0;
    b.Sprite__Setup(pole + 1, "Tile_Flag_Carp_Pole");
    if (pole) {
        b._String_Add(right && left ? Word("_Line_Double") : Word("_Line_Single"));
        // With flags on both sides the line keeps time with the right one; for a flag on the left
        // alone it is mirrored.
        b._Sprite_Refresh(head_step(b, !right));
        if (!right) b.Mirror(0);
    }
    b._String_Add("_Pole_Yellow", pole);
    // With more pole above, this is a lower piece and stays still. The top switches between two
    // frames, and only while a flag hangs there.
    if (b.Id_(0, 1) == b.t.id) return b._String_Add("_Bottom", pole);
    b._String_Add(pole ? Word("_Top") : Word("_Top_Static"), pole);
    if (pole) b._Sprite_Refresh(b.Step(wind) % 2 + 1, pole);
}

void Streamer(Block__Drawing& b) {
    const bool left = in(leftward, b.t.id);
    const int away = left ? -1 : 1;
    // Near is the side of the pole. The same id is asked for, so another colour begins a new
    // streamer.
    const bool near = b.Id_(-away, 0) == b.t.id, far = b.Id_(away, 0) == b.t.id;
    b.Sprite__Setup(1, "Tile_Flag_Carp_Color");
    b._String_Add(near ? far ? Word("_Middle") : Word("_End") : far ? Word("_Start") : Word("_Single"));
    b._Sprite_Refresh(step_of(b, left));
}

void Carp(Block__Drawing& b) {
    constexpr Word colors[] = {"_Black", "_Red", "_Orange_B", "_Yellow", "_Green_A", "_Blue_A", "_Purple_B", "_Pink_B"};
    const bool left = in(leftward, b.t.id);
    // Looks along the flag, positive away from the pole, and accepts a carp of any colour.
    const auto carp = [&](int Away) {
        return left ? in(leftward.carp, b.Cell(-Away, 0)) : in(rightward.carp, b.Cell(Away, 0));
    };
    const int color = left ? place_in(leftward.carp, b.t.id) : place_in(rightward.carp, b.t.id);
    b.Sprite__Setup(1, Name("Tile_Flag_Carp_Carp") + colors[color]);
    if (!carp(-1)) {
        b._String_Add(carp(1) ? Word("_Head_Joint") : Word("_Head_Single"));
        return b._Sprite_Refresh(head_step(b, left));
    }
    // Four carps in a row become _Head_Joint, _Body_Start, _Body_Middle and _Tail. The start is
    // the body cell right after the head, with no carp two cells back.
    b._String_Add(!carp(1) ? Word("_Tail") : carp(-2) ? Word("_Body_Middle") : Word("_Body_Start"));
    b._Sprite_Refresh(step_of(b, left));
}

constexpr Rule table[] = {
    {{rightward, leftward}, {.moves = {move(wind)}}},
    {rightward.pole, painter(Pole)},
    {{rightward._color, leftward._color}, painter(Streamer)},
    {{rightward.carp, leftward.carp}, painter(Carp)},
};

}  // namespace

Theme Japanese_Carp() { return {table}; }
