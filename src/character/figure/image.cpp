#include "character/figure/image.h"

namespace {

using Image = Player__Image;

void Build(Image::Joint& joint, Obj parent) {
    joint.root = object(parent);
    joint.offset = object(joint.root);
}

template <int Layers>
void Build(Image::Segment<Layers>& segment, Obj parent) {
    Build(static_cast<Image::Joint&>(segment), parent);
    for (Rig_Piece& layer : segment.pieces) layer = piece(segment.offset);
}

void Build(Image::Bone& bone, Obj parent) {
    Build(static_cast<Image::Joint&>(bone), parent);
    bone.piece = piece(bone.offset);
}

void Build(Image::Attached& attached, Obj parent) {
    attached.root = object(parent);
    attached.piece = piece(attached.root);
}

void Build(Image::Arm& arm, Obj parent) {
    Build(arm.upper, parent);
    Build(arm.lower, arm.upper.root);
    Build(arm.sleeve, arm.lower.root);
    Build<3>(arm.hand, arm.lower.root);
    Build(arm.hand.plus, arm.hand.root);
    arm.hand.handheld_Root = object(arm.hand.root);
}

void Build(Image::Leg& leg, Obj parent) {
    Build(leg.upper, parent);
    Build(leg.lower, leg.upper.root);
    leg.foot.root = object(leg.lower.root);
    Build(leg.foot.lower, leg.foot.root);
    Build(leg.foot.upper, leg.foot.root);
}

}  // namespace

// Pictures of equal depth are drawn in the order of their making: the far limbs come first.
Player__Image Image_Body(Obj parent) {
    Image image;
    image.root = object(parent);
    image.position_1 = object(image.root);
    image.angle = object(image.position_1);
    image.position_2 = object(image.angle);
    image.pivot = object(image.position_2);

    auto& body = image.body;
    Build(body.middle, image.pivot);
    Build(body.lower, body.middle.root);
    Build(body.upper, body.middle.root);
    const Obj chest = body.upper.root;
    Build(body.back, chest);
    Build(body.plus, chest);
    body.handheld_Root = object(chest);
    Build(image.neck, chest);
    for (const int i : {side::left, side::right}) {
        Build(image.legs[i], body.lower.root);
        Build(image.arms[i], chest);
    }

    image.head = Image_Head(chest);
    image.head__Image__Pivot = object(image.head.head_Root, {.y = 4.5f});
    image.handheld = Image_Handheld(image.arms[side::left].hand.handheld_Root);
    return image;
}
