#pragma once

// Hints show what can be done with a thing until the player has done it often enough. Each of these counts one time.
struct Player__Guide {
    static void _Update();
    static void Toogle__Start();  // the hand switched what is at __state._action.position.start
    static void Player__Slope(int Tile,
                              int I);  // the player stands on a smooth slope: phy.tiles[_timeing.new_][Tile].list[I]
};
struct Player__Guide__Handheld__Handheld__Daily {
    static bool Term__Tissue__Sneeze__Squat__Unlock();
};
struct Player__Guide__Tile__Home__Toilet {
    static bool Term__Closestool__Flush__Unlock();
};
struct Player__Guide__Tile__Nature {
    static bool Term__Tree__Platform_Down__Unlock();
    static bool Term__Cloud__Platform_Down__Unlock();
    static bool Term__Land__Slope__Slide__Unlock();
    static bool Term__Radish__Pull__Ready__Unlock();
    static bool Term__Water__Jump__Swim__Unlock();
    static bool Term__Water__Tread_Water__Jump__Unlock();
};
struct Player__Guide__Tile__Park {
    static bool Term__Playground__Slope__Slide__Unlock();
    static bool Term__Swing__Action__Unlock();
};
struct Player__Guide__Tile__Shop__Toy {
    static bool Term__Rocking_Horse__Action__Unlock();
    static bool Term__Gacha__Machine__Action__Unlock();
};
