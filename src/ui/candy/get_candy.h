#pragma once
#include <functional>

#include "core/screen.h"

// The page on which a film earns candy.
struct UI__Menu__Get_Candy {
    static void _Start(std::function<void()> Reopen);  // opens the page before; none: it was opened from the game
};

// The row of a touch on the counter, for the screen of a page that shows it. A List_Page with `.candy` has it.
Tap candy_tap(std::function<void()> Reopen);
