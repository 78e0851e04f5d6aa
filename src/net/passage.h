#pragma once

struct Network__Multiplayer__Passage {
    static void _Update();
};
