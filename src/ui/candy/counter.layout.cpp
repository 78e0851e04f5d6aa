/*
 * Builds the counter's tag once, hidden, and places it afterwards: Layout sets what depends on the
 * pin and the reading side, Slide how far the tag hangs into the screen.
 */
#include "ui/candy/counter.h"
#include "core/screen_fit.h"
#include "ui/kit/look.h"
#include "ui/kit/side.h"

// Against the upper edge, it keeps clear of a page's title, its number, and the arrow beside its tabs; in the world,
// of undo and redo.
static constexpr int width = 46, height = 9, undo = 40;

Candy_Counter& Candy_Counter::Build() {
    auto& counter = page<Candy_Counter>(::camera(Layer::ui).obj);
    const Obj button = counter.button = object(counter.obj, {.hidden = true});
    collider(button, {width + 2, height});
    sprite(button, "UI_Currency_Tag", {.depth = depth});
    counter.icon = sprite(button, "UI_Candy", {.depth = depth + 1});
    counter.pop = sprite(counter.icon.obj, "UI_Candy", {.depth = depth + 3, .hidden = true});
    counter.plus = sprite(button, "UI_Currency_Add", {.depth = depth + 1});
    counter.value = label(button, "", {.depth = depth + 2, .color = look::cream, .width = 19});
    counter.spent =
        label(button, "", {.y = -10, .depth = depth + 2, .color = look::cream, .outline = look::edge, .hidden = true});
    return counter;
}

void Candy_Counter::Layout() {
    // With a half width of 160, unmirrored, the pinned tag has its middle at -136, which leaves
    // one unit to the screen's edge; unpinned it stands at -96.
    PosSetX(button, sided(width / 2 + 1 + (pinned ? 0 : undo) - _Screen._anchor.width_Half));
    PosSetX(icon.obj, sided(-14.5f));
    PosSetX(plus.obj, sided(17.5f));
    for (const Label words : {value, spent}) Label_Language_Pivot(words, 1, 13);
}

void Candy_Counter::Slide(float Share) {
    slide = std::clamp(Share, 0.f, 1.f);
    button.active(slide > 0);
    // With a half height of 90, the middle goes from 94.5, just out of sight, to 85.5, flush with
    // the edge.
    PosSetY(button, _Screen._anchor.height_Half + height * (0.5f - slide));
}
