#pragma once
#include "character/dressing/catalogue.h"
#include "character/figure/image.h"

// The arms of a figure at rest, in the world or on a page: they sway from where they are when it begins.
class Arm_Sway {
public:
    enum Arms { none, right, both };  // so many, the right one first
    enum Way { out_And_Back, to_And_Fro };
    static Arms free_arms(const Outfit& Dressing_Id);  // of what is held

    void as_worn(const Player__Image& Image, const Outfit& Dressing_Id, Arms Free);  // as far as the clothes allow
    void by_degrees(const Player__Image& Image, float Right, float Left, Way How = out_And_Back);
    void update();
    void show(float Timer) const;

private:
    struct Joint {
        Obj root;
        float rest = 0, reach = 0;
    };
    std::array<Joint, 2> joints;
    Way way = out_And_Back;
    float timer = 0;
};
