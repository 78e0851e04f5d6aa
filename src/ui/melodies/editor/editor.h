#pragma once
#include "ui/melodies/list.h"

// The page on which a melody is written, or one of the songbook is looked at.
struct UI__Menu__Melody__Compose__Editor {
    static void _Start(Melody_Place);  // the id behind the player's last melody makes a new one

    // A title may be anything that a file held, in any script.
    static std::string Title__Shown(std::string_view Title);
    static int Title__Font(std::string_view Shown);
};
