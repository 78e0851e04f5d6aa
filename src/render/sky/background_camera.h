#pragma once
#include "core/my_behaviour.h"
#include "engine/webcam.h"

// The picture of the device's own camera in place of the sky.
struct Background__Camera : MyBehaviour {
    struct Directions {
        int front, back;
    };
    static constexpr Directions _direction = numbered<Directions>();
    bool active = false;  // the player's switch

    void Init();
    void Init__Device__Check();  // looks for cameras, once
    void _Update();
    void Input__Toggle();
    void Input__Choice(int I);  // a direction
    void Input__Permissions__Confirm__Ok();
    void Input__Permissions__Confirm__Close();
    void Permissions__Check__Update();
    void Input__Permissions__Deny__Close();
    void Check__Camera__Close();  // before another world comes

    bool Term__WebCam() const;
    bool Term__Choice() const;
    bool Term__Step__Static() const { return step == off || step == on; }
    bool Term__Input__Toggle() const { return Term__WebCam() && Term__Step__Static(); }
    bool Term__Camera__View_Mask__Display() const { return step == off || step == _out; }

private:
    enum { off, _in, on, _out } step = off;
    std::vector<Webcam> devices;
    bool device_Inited = false, change_Direction = false;  // when it has faded out, the other camera comes
    int chosen[2]{};                                       // of the devices, by direction
    float timer = 0;
    Sprite texture;  // fills the view, a little larger than that

    void Camera__Open();
    void Camera__Close();
    void Step__In();
    void Step__Alpha__Set(float Aph) const;
    void Input__Toggle_();
};
