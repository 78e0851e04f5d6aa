#pragma once
#include <functional>
#include <string>
#include <vector>

#include "core/screen.h"
#include "progress/unlock.h"

// Whatever candy buys is bought in one way: the question with its price; if the candy does not suffice, the offer to
// get more, that page, and back to the same question. What is bought is written before it is paid for.
//
//     Buy::Ask({.page = tile.main, .question = tile.buy, .not_Enough = tile.candy_Not_Enough,
//               .wares = {{Ware::tile, I}}, .draw = Icon, .reopen = Reopen, .bought = Refresh});
struct Offer {
    int page, question, not_Enough;  // states: of the page under it, and of the two dialogs, which need no screens
    int progress = -1;               // … and while many wares are written

    std::vector<Ware> wares;  // they cost the sum of their prices; or
    int* slots = nullptr;     // a field of Global that grows by one
    int slot_Price = 0;

    std::string text;                                 // none: "Buy this?"
    bool counted = false;                             // says how many wares there are
    std::string icon;                                 // a menu icon; or
    std::function<void(Obj parent, int Depth)> draw;  // builds what lies in a slot, from this depth on

    std::function<void()> reopen;   // opens the page again as it was, after the page that gives candy
    std::function<void()> bought;   // the dialog is gone and the page is live; also after a part of the wares
    std::function<void()> refused;  // No; none: only the cross leads back to the page, as the back key does
    Touch_Beside outside = stays, outside_Not_Enough = stays;  // beside the question, and beside the other dialog
};

struct Buy {
    static void Ask(Offer);         // makes no sound
    static void Sparkle(Obj Slot);  // on what was just bought, with its sound
};
