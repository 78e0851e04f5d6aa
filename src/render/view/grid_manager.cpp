#include "render/view/grid_manager.h"

#include "core/manager.h"
#include "core/sprite_depth.h"
#include "render/view/camera_manager.h"
#include "render/view/graphic_manager.h"
#include "text/language.h"
#include "ui/loading/loading.h"
#include "world/grid/manager.h"

// One line between each two columns (or rows) of the view, half as long again as the view.
void Grid__Manager::Lines(int columns, int rows, bool upright) {
    const int length = static_cast<int>(1.5f * TPS(upright ? rows : columns));
    for (int i = 1; i < (upright ? columns : rows); ++i) {
        const float across = TPS(i), middle = TPS(upright ? rows : columns) / 2.f;
        lines.push_back(sprite(root, "UI_White",
                               {.x = upright ? across : middle,
                                .y = upright ? middle : across,
                                .angle = upright ? 90.f : 0.f,
                                .width = length,
                                .height = 2,
                                .depth = _Sprite.depth.grid,
                                .alpha = 0.5f}));
    }
}

bool Grid__Manager::Init__Update() {
    const auto& size = mag->tile->_display_Size;
    switch (step++) {
        case 0:
            UI__Loading::Stage(text_Row.init_Gameplay.grid);
            root = object(obj, {.hidden = true});
            return false;
        case 1: Lines(size.width, size.height, false); return false;
        default: Lines(size.width, size.height, true); return true;
    }
}

void Grid__Manager::Enable() {
    root.active(true);
    root.at(mag->graphic->tiles.display.bottom_Left.place());
    Refresh__Scale();
}

void Grid__Manager::Refresh__Scale() {
    // A line is two units high. Thinner than a pixel of a small window, it would not be drawn.
    const float size = ::camera(Layer::world).size, pixel = size * units().width / window_size().x;
    const float thickness = std::max(0.1f * ((size - 1) * 0.75f + 1), 0.55f * pixel);
    for (const Sprite line : lines) line.obj.scale({line.obj.scale().x, thickness});
}
