#pragma once
#include "character/dressing/catalogue.h"
#include "ui/kit/paged_grid.h"

// Items of dressing in the slots of the live `Paged_Grid`, and their sale: for the wardrobe, and for the portrait.
struct Dressing_Shelf {
    int page, question, not_Enough;  // states, as of an `Offer`
    int (*type)();                   // of the items that are shown now
    const Outfit* colors;            // lends what an item has not
    void (*put_On)(int I);           // it was bought
    void (*reopen)();                // after the page that gives candy
    Touch_Beside outside_Not_Enough;

    static std::optional<Paged_Grid::Group> Group_Of(int I, const Expand&);
    Paged_Grid::Source Source() const;  // groups, icons and prices
    void Buy__Confirm(int I) const;
};
