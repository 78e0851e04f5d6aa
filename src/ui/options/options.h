#pragma once

// The main menu (main_page.cpp), and the ways into it.
struct UI__Menu__Option {
    static void _Start();
    static void Back();  // at the page that was shown last
    // From the window over the world, to which they return: sky_settings.cpp.
    static void Setting__Period__Start();
    static void Setting__Weather__Start();
    // Of the player: profile.cpp. Back opens the page before.
    static void Profile__Start(void (*Back)());
};
