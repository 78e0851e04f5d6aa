#pragma once

// Shows off what was built: all but the sky goes, and the tiles on the screen come back one by one.
struct UI__Gameplay__Playback {
    static void _Start();
    static void Resume();  // after a photo
};
