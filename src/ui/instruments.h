/*
 * Declares the static update entry point for the instruments.
 */
#pragma once

struct UI__Gameplay__Instrument {
    static void _Update();
};
