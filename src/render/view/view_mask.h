#pragma once
#include "core/my_behaviour.h"

// At night and under the ground the world is seen through an opening around the player. Lamps, lanterns and head-lights
// widen it.
struct Camera__View_Mask : MyBehaviour {
    Obj root, pivot;  // pivot follows the camera's size, the sprite the opening
    Sprite sprite;
    bool enable = false;
    static constexpr float alpha_Full = 0.6f, min = 2, max = 7;
    static constexpr float small = 1, middle = 2, large = 3;  // by which the smallest opening grows
    float target = max, current = max;
    bool lock_Max = false;  // nothing is hidden: the opening goes out of the view quickly

    void Init(Obj Rig);
    void Enable();  // as the setting says
    void _Update();
    void Pivot__Scale__Refresh();
    bool Term__Display_() const;  // is it dark here?
    bool Term__Display() const;

    static bool Term__Tile__Light(int I, int X, int Y, int D);  // does this tile shine now?
    static int Tile__Light__Level(int I, int X, int Y, int D);

private:
    int step = 1;  // of its pulse
    float timer = 0;
    void Check();
    void Operation();
    void Refresh();
    float Light() const;  // from 0 to 1, of all that shines around the player
};

// Darkens the whole view a little more while the opening is small.
struct Camera__Dark {
    Sprite sprite;
    static constexpr float max = 0.35f;
    float target = 0, current = 0;

    void Init(Obj Parent);
    void _Update();

private:
    float view_Mask__Min = 0, view_Mask__Max = 0;  // the openings between which it fades
    void Check();
};
