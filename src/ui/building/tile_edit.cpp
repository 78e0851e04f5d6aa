/*
 * Lets the player select a rectangle of cells and move, copy or cut it. A touch begins a drag,
 * holding it updates the drag, and _Update ends it when the finger is gone. For move and copy the
 * end of a drag makes a plan, for cut the choice of the tool does; nothing in the world changes
 * until Input__Ok applies it. The selection is where the tiles are now, and target is where the
 * block would go.
 */
#include "ui/building/tile_edit.h"

#include "audio/sound_manager.h"
#include "core/main.h"
#include "core/manager.h"
#include "core/palette.h"
#include "core/screen.h"
#include "core/state_ids.h"
#include "input/input_manager.h"
#include "render/view/graphic_manager.h"
#include "render/view/grid_manager.h"
#include "ui/hud/gameplay.h"
#include "world/grid/manager.h"

namespace {

using Editor = UI__Gameplay__Tile_Edit;

constexpr float cell = _Tile::pixel_Size;

// On a border the point belongs to the right-hand column but to the lower row: 3.0 cells give
// column 3 and row 2, 3.4 give 3 for both.
Spot Cell_At(Vec2 World) {
    return {static_cast<int>(std::floor(World.x / cell)), static_cast<int>(std::ceil(World.y / cell)) - 1};
}

void Mode(int S) {
    Main.State__Set(S);
    mag->graphic->Refresh__Now();  // wires and clear blocks show while editing
    mag->sound->Tap();
}

void Quit() {
    // A plan that was not confirmed goes with the page.
    live<Editor>.obj.destroy();
    mag->grid->root.active(false);
    Mode(_State.gameplay.active);
}

}  // namespace

// ---- buttons

// The block starts on the selection.
void Editor::Choose(Tool chosen) {
    tool = chosen;
    drag = {};
    if (selected) target = selected->corner;
    // Cutting needs no drag, so its plan is ready at once. There must be a selection here;
    // Input__Tool sees to that.
    plan = tool == cut ? Edit_Plan::Cut(*selected) : Edit_Plan{};
}

void Editor::Input__Tool(int Touched) {
    // All tools but select need a finished selection. Touching the one in use puts it down.
    if (Touched != select && !Term__Selected()) return;
    Choose(Touched == tool ? none : static_cast<Tool>(Touched));
    mag->sound->Tap();
}

void Editor::Input__Deselect() {
    if (!Term__Selected()) return;
    selected.reset();
    Choose(select);
    mag->sound->Tap();
}

// The selection follows the block, so that the tool can be used again at once.
void Editor::Input__Ok() {
    if (!Term__Ok()) return;
    plan.Apply();
    // After a cut this changes nothing, as target has been the corner since Choose.
    selected->corner = target;
    Choose(tool);
    mag->sound->Tap();
}

// ---- a finger on the world

Vec2 Editor::Finger() const { return camera(Layer::ui).obj.in(board, mag->input->Tap__Finger().ui); }

void Editor::Input__Began() {
    // The first finger keeps the drag; others are ignored until it is lifted.
    if (Term__Dragging()) return;
    const Spot at = Cell_At(Finger());
    if (tool == select) {
        // Only rows can lie outside: columns go on past the seam.
        if (!mag->tile->Inside__Y(at.y)) return;
        selected = Selection{at};
        time = 0;
    } else if (tool == move || tool == copy) {
        // The corner is the top left cell, so rows count downwards. A block 3 wide and 2 high at
        // column 10, row 5 takes touches on columns 10 to 12 and rows 5 and 4.
        const bool on_Block = Arithmetic::Inside_Equal_Zero(at.x - target.x, selected->width - 1) &&
                              Arithmetic::Inside_Equal_Zero(target.y - at.y, selected->height - 1);
        if (!on_Block) return;
    } else {
        return;
    }
    drag = {mag->input->tap, Finger()};
}

void Editor::Input__Stationary() {
    if (mag->input->tap != drag.finger) return;
    drag.way = Finger() - drag.start;
    // For a block only the way is noted; target and plan wait for Input__Ended.
    if (tool != select) return;
    Spot to = Cell_At(Finger());
    to.y = std::clamp(to.y, 0, mag->tile->_world_Size.height - 1);
    selected = Selection::Between(Cell_At(drag.start), to);
}

// The block snaps to the nearest cells inside the world.
void Editor::Input__Ended() {
    // The drag is cleared first, which also makes Term__Ok possible again.
    const Vec2 way = std::exchange(drag, {}).way;
    if (tool == select) return;
    // Rounds to the nearest cell: 1.6 cells give 2, -0.4 give 0.
    const auto cells = [](float units) { return static_cast<int>(std::floor(units / cell + 0.5f)); };
    target.x += cells(way.x);
    // The whole block must fit below its top row: 3 high in a world of 100 rows, it may be at rows
    // 2 to 99.
    target.y = std::clamp(target.y + cells(way.y), selected->height - 1, mag->tile->_world_Size.height - 1);
    plan = tool == move ? Edit_Plan::Move(*selected, target) : Edit_Plan::Copy(*selected, target);
}

// ---- what is shown

void Editor::_Update() {
    // Lifted, or lost with the window.
    if (Term__Dragging() && !mag->input->_touch.fingers[drag.finger].keep) Input__Ended();

    const auto usable = [](Sprite button, bool can) { button.alpha(can ? 1 : 0.25f); };
    for (const Sprite button : {deselect, tools[move], tools[copy], tools[cut]}) usable(button, Term__Selected());
    usable(ok, Term__Ok());
    cursor.active(tool != none);
    if (tool != none) cursor.at(tools[tool].obj.at());

    Board__Follow();
    selection.obj.active(selected.has_value());
    block.obj.active(tool > select);
    if (!selected) return;
    time += frame_time();
    // The dashes take a step every 0.2 seconds.
    Dashes__Step(static_cast<int>(time / 0.2f));
    selection.Place(*selected);
    if (tool > select) Block__Refresh();
}

// Green where it fits, red where other tiles would go; while it has not been moved, only its icon.
void Editor::Block__Refresh() const {
    // During a drag the plan is still that of the place before, so its red would mislead.
    const bool moved = Term__Dragging() || target != selected->corner, red = plan.blocked && !Term__Dragging();
    const Color color = red ? _Palette.red : _Palette._green.light;
    block.Place(selected->At(target), drag.way);
    icon.name(icons[tool]);
    for (const Sprite line : block.lines) {
        line.obj.active(moved);
        line.color(color);
    }
    // A cut never moves the block, yet its area has to be marked.
    box.obj.active(moved || tool == cut);
    box.size(cell * selected->width, cell * selected->height);
    box.color(color);
    box.alpha(red ? 0.5f : 0.25f);
}

void Editor::_Start() {
    // The page must exist before the state changes, since the screen's update uses it unchecked.
    page<Editor>(UI__Gameplay::root).Build();
    mag->grid->Enable();
    Mode(_State.gameplay.tile_Edit);
}

const Listed_Screen tile_edit{{
    .state = _State.gameplay.tile_Edit,
    .pass = Pass::gameplay,
    .update = [] { live<Editor>->_Update(); },
    .taps = {{&Editor::quit, Quit},
             {&Editor::deselect, &Editor::Input__Deselect},
             Once{&Editor::tools, &Editor::Input__Tool},
             {&Editor::ok, &Editor::Input__Ok}},
    .outside = [] { live<Editor>->Input__Began(); },
    .back = Quit,
    .held = [] { live<Editor>->Input__Stationary(); },
}};
