#pragma once
#include <span>

#include "player/part.h"

// The figure follows the state.
struct Player__Sprite : Player__Part {
    static void Init();
    static void _Update();
    static void _Set(int S);                // a state begins
    static void Handheld__Set(bool Reset);  // what it holds: another thing (Reset), or seen from the other side
    static void Handheld_Refresh();
    static void Step_Set(int Step_Max, float Time_) {
        auto& sprite = ply()._sprite;
        sprite.step_Max = Step_Max;
        sprite.step = 1;
        sprite.time = Time_;
        sprite.timer = 0;
    }
    static void Image__Set(int Img);  // a pose of pose_ids.h
    static void Image__Set(std::span<const int> Imgs, int Step) {
        if (static_cast<std::size_t>(Step) < Imgs.size()) Image__Set(Imgs[Step]);
    }
    static void Image_Foot(int Img);      // its feet alone
    static void Body_Angle(float Angle);  // tilts all above the hips
    static void Arm_Right_Root_Angle(float Angle);
    static void Objects_Position(Vec2 Pos);  // of what it carries
    static void Objects_Position_Depth(Vec2 Pos, Depth Ds);
};
