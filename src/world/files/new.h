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

    inline static bool is_Wanted = false;  // the next main scene makes one, and the old one goes
    inline static bool is_Keep = false;    // the old one stays aside
    static bool Run();                     // a part of it in each frame; true: done
    static int Progress(int Width);        // its share of the loading bar
};
