#include "character/figure/image_head.h"

namespace {

constexpr int canvas_Size = 24;  // head, hair and hats are all drawn on this square,
constexpr float canvas_Y = 4;    // whose middle lies so far above the chin
constexpr float light_Y = 0.5f;  // the hat's light is measured from here

Sprite Canvas(Obj parent) { return sprite(parent, "", {.width = canvas_Size, .height = canvas_Size}); }

void Canvases(auto& sprites, Obj parent) {
    for (Sprite& made : sprites) made = Canvas(parent);
}

Player__Image__Head::Rooted Rooted(Obj parent) {
    const Obj root = object(parent);
    return {piece(root), root};
}

void Skull(Player__Image__Head& head, Obj frame) {
    head.head_Lower_Root = object(frame);
    Canvases(head.head_Lower, head.head_Lower_Root);
    head.head_Mouth.pivot = object(head.head_Lower_Root);
    head.head_Mouth.sprite = Canvas(head.head_Mouth.pivot);
    head.head_Upper_Root = object(frame);
    Canvases(head.head_Upper, head.head_Upper_Root);

    head.head_Parts_Lower_Root = object(head.head_Lower_Root);
    Canvases(head.head_Parts_Lower, head.head_Parts_Lower_Root);
    head.head_Parts_Upper_Root = object(head.head_Upper_Root);
    Canvases(head.head_Parts_Upper, head.head_Parts_Upper_Root);
}

void Hair(Player__Image__Head& head, Obj frame) {
    head.hair_Lower_Root = object(frame);
    Canvases(head.hair_Lower_Back, head.hair_Lower_Root);
    Canvases(head.hair_Lower_Front, head.hair_Lower_Root);
    head.hair_Pivot = object(frame);
    head.hair_Upper_Root = object(head.hair_Pivot);
    Canvases(head.hair_Upper_Back, head.hair_Upper_Root);
    Canvases(head.hair_Upper_Front, head.hair_Upper_Root);
    Canvases(head.hair_Upper_Forehead, head.hair_Upper_Root);
    head.hair_Back_Root = object(head.hair_Pivot);
    Canvases(head.hair_Back, head.hair_Back_Root);
}

void Hat(Player__Image__Head& head, Obj frame) {
    Canvases(head.hat_Lower, frame);
    head.hat_Pivot = object(frame);
    Canvases(head.hat_Upper, head.hat_Pivot);

    auto& light = head.hat_Trilinear;
    light.root = object(object(head.hat_Pivot, {.y = light_Y}), {.hidden = true});
    light.sprite = sprite(light.root, "", {.alpha = 0});
}

void Face(Player__Image__Head& head, Obj frame) {
    head.face_Lower_Root = object(frame);
    head.beard = piece(head.face_Lower_Root);
    head.mouth = piece(head.face_Lower_Root);
    head.face_Plus_Lower = piece(head.face_Lower_Root);

    head.face_Upper_Root = object(head.head_Upper_Root);
    head.eyes_Root = object(head.face_Upper_Root);
    for (auto& eye : head.eyes) {
        eye.root = object(head.eyes_Root);
        eye.eyeball = Rooted(eye.root);
        eye.socket = Rooted(eye.root);
        eye.plus = Rooted(eye.root);
        eye.brow = piece(eye.root);
        eye.face_Plus = piece(eye.root);
    }
    head.eyes_Parts_Root = object(head.face_Upper_Root);
    for (Rig_Piece& part : head.eyes_Parts) {
        part.pivot = object(head.eyes_Parts_Root);
        part.sprite = Canvas(part.pivot);
    }
    head.nose_Root = object(head.face_Upper_Root);
    head.nose = piece(head.nose_Root);
    head.nose_Plus = piece(head.nose_Root);
}

}  // namespace

Player__Image__Head Image_Head(Obj parent) {
    Player__Image__Head head;
    head.head_Root = object(parent);
    head.head_Pivots[0] = object(head.head_Root);
    head.head_Angle = object(head.head_Pivots[0]);
    head.head_Pivots[1] = object(head.head_Angle);
    const Obj frame = object(head.head_Pivots[1], {.y = canvas_Y});
    Skull(head, frame);
    Hair(head, frame);
    Hat(head, frame);
    Face(head, frame);
    return head;
}
