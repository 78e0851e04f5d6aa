#pragma once
#include "ui/games/routine.h"
#include "ui/kit/tinted.h"

// What the two boxes have in common. Both are seen from the front and a little from above. Heights count from the near
// rim of the opening; who lives inside is drawn behind the body of the box.

inline constexpr struct {
    int inside = 10, light = 15, animal = 20, arm_Inside = 40, lid = 60, body = 70, coin = 75, arm_Outside = 100,
        lever = 110, carried = 120;
} box_Depth;

// The lid's top is foreshortened as its near edge rises, and then its underside comes into view.
struct Box_Lid {
    Tinted front;
    Sprite top;
    Obj underside;
    float thickness = 0;

    static Box_Lid Build(Obj Parent, const std::string& Name, std::span<const Color> Coats, float Thickness);
    void Show(float Height, float Top_Scale) const;
};

// The arm rises inside the box, and comes down in front of it.
struct Box_Arm {
    Sprite upper, elbow, fore, hand;

    static Box_Arm Build(Obj Parent, const std::string& Name, float X);
    void Show(float Elbow_Y, float Hand_Y, int Depth) const;
};

void box_sounds(Cues);  // all but the animal's voice
