/*
 * Moves a pager by its arrows and marks those arrows behind which something wanted lies. Neither
 * part redraws the page: the owner refreshes its slots after Input and then calls Show with the
 * new position.
 */
#include "ui/kit/pager.h"

#include <ranges>

#include "audio/sound_manager.h"
#include "core/manager.h"
#include "engine/sprite.h"
#include "ui/kit/side.h"

void Pager::Input(int Arrow) {
    Turn(page_Step(Arrow));
    mag->sound->Tap();
}

// Beside the tip of the one that leads on; the first stays below the candy counter.
Arrow_Marks Arrow_Marks::Build(const Obj (&Arrows)[2]) {
    const auto mark = [](Obj arrow, float x, float y) {
        return sprite(arrow, "UI_Menu_Slot_Mark", {.x = sided(x), .y = y, .depth = 6, .hidden = true}).obj;
    };
    return {{mark(Arrows[0], 5, 4.5f), mark(Arrows[1], 4, 6.5f)}};
}

// Splits the list into what lies before and after the page. The end is capped at count because the
// last page may be partly filled: with 20 items, 6 a page, page 4 starts at 18 and would end at
// 24, so after is 20 and the second range is empty.
void Arrow_Marks::Show(const Pager& pager, const std::function<bool(int Index)>& Marked) const {
    const int first = pager.Index(0), after = std::min(pager.Index(pager.per_Page), pager.count);
    marks[0].active(std::ranges::any_of(std::views::iota(0, first), Marked));
    marks[1].active(std::ranges::any_of(std::views::iota(after, pager.count), Marked));
}
