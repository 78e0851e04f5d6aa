#include "character/dressing/foot.h"
#include "character/figure/dresser.h"
#include "character/poses/layering.h"

namespace {

const auto& ranks(int img) { return Character__Image::_images[img].depth; }

}  // namespace

void Body_Dresser::arm(int side) const {
    const Player__Image::Arm& rig = image.arms[side];
    const auto& at = _Image.arm_Pivots(img)[side];
    rig.upper.root.angle(at.upper.pivot.angle);
    rig.upper.offset.at(at.upper.offset);
    place(rig.lower.root, at.lower.pivot);
    rig.sleeve.root.at(at.sleeve.pivot.position);
    rig.hand.root.at(at.hand.pivot.position);

    const auto dress = [&](const Rig_Piece& piece, const _Dressing::_Arms_& cloth, const _Image::__Sprite& record,
                           int rank) {
        if (cloth.enable) show(piece, record, Character__Image::Arm_Depth(*depths.own, rank), tint(cloth.color_));
        else piece.show(false);
    };
    const auto& cloth = clothes.arm[side];
    const auto& posed = _Image.arm_Sprites(img)[side];
    const auto& rank = ranks(img).arm[side];
    constexpr int back = _Image::_depth.back, front = _Image::_depth.front;
    dress(rig.upper.pieces[back], cloth.uppers[back], posed.uppers[back], rank.upper.back);
    dress(rig.upper.pieces[front], cloth.uppers[front], posed.uppers[front], rank.upper.front);
    dress(rig.lower.pieces[back], cloth.lowers[back], posed.lowers[back], rank.lower.back);
    dress(rig.lower.pieces[front], cloth.lowers[front], posed.lowers[front], rank.lower.front);
    dress(rig.sleeve.piece, cloth.sleeve, posed.sleeve, rank.sleeve);
}

void Body_Dresser::hand(int side) const {
    const Player__Image::Hand& rig = image.arms[side].hand;
    const auto& cloth = clothes.hand[side];
    const auto& posed = _Image.hand_Sprites(cloth.sprite, img)[side];
    rig.root.angle(posed.hand.pivot.angle);
    place(rig.offset, {posed.hand.offset, posed.hand.angle});
    rig.handheld_Root.at(posed.handheld.pivot.position);
    rig.plus.root.at(posed.plus.pivot.position);

    const int depth = Character__Image::Arm_Depth(*depths.own, ranks(img).arm[side].hand);
    for (int layer = 0; layer < _Image::_layer.number; ++layer)
        show(rig.pieces[layer], posed.hand.sprites[layer], depth + layer,
             tint(layer == _Image::_layer.middle ? cloth.skin.color_ : cloth.clothe.color_));
}

void Body_Dresser::leg(int side) const {
    const Player__Image::Leg& rig = image.legs[side];
    const auto& at = _Image.leg_Pivots(img)[side];
    rig.upper.root.angle(at.upper.pivot.angle);
    rig.upper.offset.at(at.upper.sprite_Offset);
    place(rig.lower.root, at.lower.pivot);
    rig.lower.offset.at(at.lower.sprite_Offset);
    place(rig.foot.root, at.foot.pivot);

    const auto& cloth = clothes.leg[side];
    const auto& posed = _Image.leg_Sprites(clothes.leg.sprite, img)[side];
    const auto& rank = ranks(img).leg[side];
    show(rig.upper.piece, posed.upper, Character__Image::Leg_Depth(*depths.own, rank.upper), tint(cloth.upper.color_));
    show(rig.lower.piece, posed.lower, Character__Image::Leg_Depth(*depths.own, rank.lower), tint(cloth.lower.color_));
}

void Body_Dresser::foot(int side, int color_type) const {
    const auto& rig = image.legs[side].foot;
    const auto& at = _Image.foot_Pivots(img)[side];
    rig.lower.root.angle(at.lower.pivot.angle);
    rig.upper.root.angle(at.upper.pivot.angle);

    const auto& shoe = _Dressing::foots[_Dressing::Id__Foot(worn)];
    const bool flying = color_type == _Dressing::_foot._color.type.motion;
    const Color color = tint({shoe.color_.enable, flying ? shoe.color_.motion : shoe.color_.standard});
    const auto& posed = _Image.foot_Sprites(clothes.foot ? shoe.sprite : _Image::foot_Sprite.id.fly, img)[side];
    const auto& rank = ranks(img).foot[side];
    show(rig.lower.piece, posed.lower, Character__Image::Foot_Depth(*depths.own, rank.lower), color);
    show(rig.upper.piece, posed.upper, Character__Image::Foot_Depth(*depths.own, rank.upper), color);
}

void Character__Sprite::Set__Foot__Sprite(Player__Image& Image, int Img, const Outfit& Dressing_Id,
                                          const Figure_Depths& Depths, int Color_Type) {
    const Body_Dresser dress(Image, Img, Dressing_Id, Depths);
    for (const int i : {side::right, side::left}) dress.foot(i, Color_Type);
}
