#pragma once
#include "ui/melodies/play.h"

// Where the buttons of an instrument lead.
struct UI__Menu__Melody {
    static void Play__Start(UI__Gameplay__Melody::Type);  // play or demo
    static void Compose__Start();

    // For the pages behind them.
    static void Play__Return(UI__Gameplay__Melody::Type);  // to the choice of a list; out, if there is only one
    static void Compose__Return();
    static void Close();  // the instrument is back
};
