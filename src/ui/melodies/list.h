#pragma once
#include "ui/melodies/melody.h"
#include "ui/melodies/play.h"

// One of the player's own melodies, or one of the songbook.
struct Melody_Place {
    enum Type { own, built_In } type = own;
    int id = 0;

    Melody Read(int Start_If_Missing = 0) const;  // the songbook's have their names in the player's language
};

// The seven lists of melodies: one page, which differs in what a touch on a row does.
struct UI__Menu__Melody__List {
    enum Kind { own, built_In, compose, arrange, copy, delete_, reference, kinds };

    static void Visit(UI__Gameplay__Melody::Type);  // all lists start from their first page again
    static void Open(Kind);                         // on the page that it showed last
};
