#pragma once
#include <optional>

#include "render/view/view_mask.h"

// Is this place of the world on the screen, or up to so many tiles beside it? At: where, in the display's frame.
struct Camera__Display {
    static bool Term(Vec2 Pos, int Offset) { return At(Pos, Offset).has_value(); }
    static std::optional<Vec2> At(Vec2 Pos, int Offset);
};

// The view of the world follows the player: its centre is the player's place plus that of position_Obj.
struct Camera__Manager : MyBehaviour {
    Camera__View_Mask view_Mask;
    Camera__Dark dark;
    Obj position_Obj, shake_Obj;  // from the player's root to the camera, each on the one before
    struct Zoom {
        static constexpr float time = 0.2f, sizes[] = {0.75f, 1, 1.5f, 2};
        static constexpr int step_Max = 3;
        bool active = false;        // it runs
        float size = 1, timer = 0;  // size: where it ends
        int step = 1;
        Curve anim;
    } zoom;
    struct Shake_ {
        int number;
        float position_Offset;
    };
    static constexpr struct { Shake_ standard, common, gun_Shoot; } _shake{{3, 0.5f}, {1, 0.5f}, {1, 0.25f}};
    static constexpr struct {
        Vec2 standard;
        struct {
            Vec2 reverse;
            float side_Y;
        } slide;
    } _position{{0, 6}, {{0, -10}, -2}};

    void Init__1();
    void Init__2();
    void _Update();

    static float Size() { return camera(Layer::world).size; }  // units of the world in one of the screen
    void Size__Set(int Step) { Size__Refresh(zoom.size = zoom.sizes[Step]); }
    void Size__Refresh(float Size);
    void Zoom__Input();  // the button
    void Zoom__Button__Refresh() const;
    bool Term__Zoom__Max() const { return zoom.step == zoom.step_Max; }  // the wide view, for building
    bool Term__Zoom__In() const { return zoom.active && zoom.step == 0; }

    void Shake() { Shake(_shake.standard); }
    void Shake(int Number, float Position_Offset);
    void Shake(Shake_ S) { Shake(S.number, S.position_Offset); }
    void Position__Start(Vec2 Position);  // moves there, seen from the player

private:
    struct {
        bool active = false;
        int number = 0, step = 0;
        float timer = 0, offset = 0;
    } shake;
    struct {
        bool active = false;
        float timer = 0;
        Curve x, y;
    } move;
    void Zoom__Update();
    void Shake__Update();
    void Shake__Refresh() const;
    void Position__Update();
};
