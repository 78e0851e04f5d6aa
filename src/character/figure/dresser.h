#pragma once
#include "character/dressing/body.h"
#include "character/figure/composer.h"
#include "character/poses/image.h"

// One pose in one outfit, on its way onto a figure: the trunk in body.cpp, the limbs in limbs.cpp.
struct Body_Dresser {
    Body_Dresser(Player__Image&, int Img, const Outfit&, const Figure_Depths&);

    Player__Image& image;
    const int img;
    const Outfit& worn;
    const Figure_Depths& depths;
    const _Dressing::Types::Bodys& clothes;
    const Color skin;

    Color tint(const _Dressing::Part_Color& part) const { return part.enable ? part.value : skin; }
    void show(const Rig_Piece&, const _Image::__Sprite&, int depth, Color) const;  // or hide, as the pose says
    static void place(Obj joint, const _Image::Pivot_&);

    void joints() const;
    void neck() const;
    void layers() const;
    void back() const;
    void arm(int side) const;
    void hand(int side) const;
    void leg(int side) const;
    void foot(int side, int color_type) const;
    void extras() const;
};
