#pragma once

struct UI__Menu__Dressing__Main {
    static void Dressing();  // opens on the outfit,
    static void Handheld();  // or on what can be held
    static void Apply();     // the menu closes: the player wears what was chosen
};
