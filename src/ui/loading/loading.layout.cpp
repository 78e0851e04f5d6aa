/*
 * Builds the curtain, closed, in layers from depth 600 on: the background, then shadows and
 * flowers, the boards, and in front the circle with its number, wheel and text. The parts hang on
 * three objects, so that `top` and `bottom` can move while `count` stays in place and is switched
 * by itself.
 */
#include "ui/loading/loading.h"
#include "core/screen.h"
#include "core/screen_fit.h"

void UI__Loading::Build() {
    const int depth = 600;  // in front of all menus, behind notes
    auto& view = page<UI__Loading>(::camera(Layer::ui).obj);
    view.background =
        sprite(view.obj, "UI_White",
               {.width = _Screen.width + 2, .height = _Screen.height + 2, .depth = depth, .color = rgb(0x3B2A20)});
    view.top = object(view.obj);
    view.bottom = object(view.obj);
    // Boards as wide as the screen, whatever its shape; closed, their inner edges leave room for the counter.
    const int boards = std::max(_Screen.width + 4, 272);
    // The boards reach from 17 to 174 and from -17 to -174, which leaves a gap of 34 units.
    sprite(view.top, "Loading_Wood_Top",
           {.y = 17, .width = boards, .height = 157, .depth = depth + 3, .pivot = Pivot::bottom});
    sprite(view.bottom, "Loading_Wood_Bottom",
           {.y = -17, .width = boards, .height = 157, .depth = depth + 3, .pivot = Pivot::top});
    // The lower shadow is the upper one turned over: they fall from 17 to 9 and from -17 to -9,
    // into the gap.
    for (const float side : {1.f, -1.f})
        view.shadows.push_back(sprite(side > 0 ? view.top : view.bottom, "Loading_Shadow",
                                      {.y = side * 17,
                                       .scale = {1, side},
                                       .width = boards,
                                       .height = 8,
                                       .depth = depth + 2,
                                       .pivot = Pivot::top}));

    view.count = object(view.obj);
    view.circle = sprite(view.count, "Loading_Circle_Light", {.x = -44, .depth = depth + 4});
    view.percentage = label(view.count, "", {.x = -44, .y = 0.5f, .size = 9, .depth = depth + 5});
    // Under the circle's object, so that it is hidden along with it.
    view.wheel = Field_Mark::Build(object(view.circle.obj, {.scale = {1.5f, 1.5f}}), 0, depth + 5);
    // Flowers grow out of the grass on the lower board.
    for (int i = 0; i < 5; ++i)
        view.flowers.push_back(
            sprite(view.count, "Loading_Flower_1",
                   {.x = -14 + 16.f * i, .y = -18, .depth = depth + 2, .pivot = Pivot::bottom, .hidden = true}));
    view.text = label(view.count, "", {.x = 18, .y = 6, .size = 6.5f, .depth = depth + 5, .width = 120});
}
