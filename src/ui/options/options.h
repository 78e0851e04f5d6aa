#pragma once

// The main menu, and the ways into it.
struct UI__Menu__Option {
    static void _Start();
    static void Back();  // at the page that was shown last
    // From the window over the world, to which they return.
    static void Setting__Period__Start();
    static void Setting__Weather__Start();
    // Of the player. Back opens the page before.
    static void Profile__Start(void (*Back)());
};
