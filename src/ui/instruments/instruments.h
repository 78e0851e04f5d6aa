#pragma once

struct UI__Gameplay__Instrument {
    static void _Update();
    static void Tutorial();  // of the one that is open
};
