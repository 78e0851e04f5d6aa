#pragma once
#include "character/dressing/catalogue.h"
#include "character/figure/image.h"

// The arms of who stands still, in the world or on a page: out and back, as far as the clothes allow.
class Arm_Sway {
public:
    enum Arms { none, right, both };
    enum Way { out_And_Back, to_And_Fro };
    static Arms Free_Arms(const Outfit& Dressing_Id);  // of what is held

    void Setup(const Player__Image& Image, const Outfit& Dressing_Id, Arms Free);  // from where the arms are now
    void Setup(const Player__Image& Image, Arms Free, float Reach, Way How);       // seated: the right arm's degrees
    void Setup(const Player__Image& Image, float Right, float Left);               // so far, whatever is worn
    void Update();
    void Show(float Timer) const;

private:
    struct Joint {
        Obj root;
        float rest = 0, reach = 0;
    };
    std::array<Joint, 2> joints;
    Way way = out_And_Back;
    float timer = 0;
};
