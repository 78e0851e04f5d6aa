#include "blocks/rule.h"

// Windows that open, and the tall one that grows into a wall of panes.
namespace {

using namespace rules;
constexpr auto& window = id.home.window._window;

// Each pane has its bars above and to the left, so it only looks right and down.
void Tall(Block__Drawing& b) {
    b.Check__Right();
    b.Check__Bottom();
    b.Sprite__Setup(1, "Tile_Window_Size_1_2");
    b.Joints(b.t.right || b.t.bottom);
    if (b.t.right != b.t.bottom) b._String_Add(b.t.right ? Word("_Right") : Word("_Bottom"));
}

constexpr Rule table[] = {{window.size_1_2, painter(Tall)}};

constexpr Paint::Frames opens{.states = 2};
constexpr Paint paints[] = {
    {.of = window.vertical_Handle, .name = "Tile_Window_Toggle_Vertical_Handle", .frames = opens},
    {.of = window.vertical_Side, .name = "Tile_Window_Toggle_Vertical_Side", .frames = opens},
    {.of = window.horizontal, .name = "Tile_Window_Toggle_Horizontal", .frames = opens},
    {.of = window.horizontal_Ninebox, .name = "Tile_Window_Toggle_Horizontal_Ninebox", .frames = opens},
    {.of = window.pack_Size_1_2, .name = "Tile_Window_Toggle_Pack_Size_1_2", .frames = opens},
};

}  // namespace

Theme Home_Window() { return {table, paints}; }
