#pragma once

// Makes a new world as files beside the old one, and then puts it in its place.
struct Data__New {
    struct Terrains {
        int plane, nature, number;
    };
    struct Geologies {
        struct {
            int light, dark;
        } grass;
        int stone, desert, snow, volcano, number;
    };
    static constexpr Terrains terrain{0, 1, 2};
    static constexpr Geologies geology{{0, 1}, 2, 3, 4, 5, 6};

    inline static bool is_Wanted = false;  // the player has asked for one: the next main scene makes it
    inline static bool is_Keep = false;    // nobody has, so the old one stays aside for good
    static bool Run();                     // a part of it in each frame; true: done
    static int Progress(int Width);        // its share of the loading bar
};
