/*
 * Fills a grid with items of dressing and sells them. Source gives the grid a group, an icon and a
 * price for each id; Buy__Confirm asks about one item and, once it is bought, puts it on through
 * the owner's put_On. The type is asked for at every call, so one shelf serves all tabs.
 */
#include "ui/dressing/shelf.h"

#include "ui/candy/buy.h"
#include "ui/dressing/icon.h"

std::optional<Paged_Grid::Group> Dressing_Shelf::Group_Of(int I, const Expand& expand) {
    if (!expand.enable) return {};
    return {{I, expand.end, expand.icon}};
}

Paged_Grid::Source Dressing_Shelf::Source() const {
    Paged_Grid::Source source;
    // These functions hold a pointer to the shelf, which must therefore outlive the grid.
    source.group = [this](int I) { return Group_Of(I, _Dressing::_commons[type()][I].expand); };
    source.draw = [this](UI__Item_Slot& slot, int I) {
        Dressing_Icon::Show(slot.content, type(), I, {.worn = colors});
    };
    source.price = [this](int I) { return _Unlock::Price({type(), I}); };
    return source;
}

void Dressing_Shelf::Buy__Confirm(int I) const {
    const auto draw = [this, I](Obj Parent, int Depth) {
        Dressing_Icon::Show(object(Parent), type(), I, {.depth = Depth, .worn = colors});
    };
    // The touched slot is noted when the question is asked, so the sparkle lands on it whatever is
    // touched later.
    const auto bought = [this, I, slot = live<Paged_Grid>->touched] {
        put_On(I);
        Buy::Sparkle(live<Paged_Grid>->slots[slot].obj);
    };
    Buy::Ask({.page = page,
              .question = question,
              .not_Enough = not_Enough,
              .wares = {{type(), I}},
              .draw = draw,
              .reopen = reopen,
              .bought = bought,
              .outside_Not_Enough = outside_Not_Enough});
}
