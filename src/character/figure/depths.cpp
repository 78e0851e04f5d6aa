/*
 * Decides how far in front each part of a head is drawn. Figure_Depths points to one set of
 * numbers, chosen by kind and slot in the world or taken from the page's set in a menu.
 * Depth__Head and Depth__Face then choose rows from that set, by whether the pose puts the head
 * behind the body and whether the face lies over the hat. They set depths only, and pictures and
 * colours come from other steps.
 */
#include "character/figure/depths.h"

#include "character/dressing/face.h"
#include "character/dressing/hat.h"
#include "character/figure/composer.h"
#include "character/poses/layering.h"

Figure_Depths Figure_Depths::World(int Depth_Kind, int Slot) {
    const auto& player = _Sprite.depth.player;
    // The standard set serves unless one of the two front kinds below replaces it, so an unknown
    // kind ends up here as well.
    const auto* all = &player.standard;
    if (Depth_Kind == Character__State._depth.front.back) all = &player.front.back;
    if (Depth_Kind == Character__State._depth.front.front) all = &player.front.front;
    // Both pointers lead into _Sprite.depth, so nothing is copied. Slot isn't checked and must be
    // a valid index of images.
    return {.all = all, .own = &all->images[Slot]};
}

// Uses the menu's own numbers for the figure but still the standard set for all. Start is added to
// each depth when it is set, which moves the whole figure together.
Figure_Depths Figure_Depths::Menu(int Start) {
    return {
        .all = &_Sprite.depth.player.standard, .own = &_Sprite.depth.menu.player_Images, .start = Start, .menu = true};
}

void Character__Sprite::Depth__Head(Player__Image__Head& Head, int Img, const Figure_Depths& Depths) {
    // Gives the sprites successive entries of the row, beginning at first. With first = 2 and six
    // sprites it reads row[2] to row[7], so the row must reach that far. The order of the list is
    // the order of drawing.
    const auto stack = [&](const auto& row, std::size_t first, std::initializer_list<Sprite> back_To_Front) {
        for (const Sprite sprite : back_To_Front) sprite.depth(Depths.start + row[first++]);
    };
    const bool behind = Character__Image::Term__Head__Back(Img);
    stack(behind ? Depths->head_Backs : Depths->head_Fronts, 0,
          {Head.head_Mouth.sprite, Head.head_Lower[0], Head.head_Upper[0], Head.head_Lower[1], Head.head_Upper[1],
           Head.head_Upper[2]});
    // Starts at 2, so the first two entries of the row are left alone here. The stack for the back
    // hair does the same.
    stack(behind ? Depths->hair_Backs : Depths->hair_Middles, 2,
          {Head.hair_Lower_Front[0], Head.hair_Upper_Front[0], Head.hair_Upper_Forehead[0], Head.hair_Lower_Front[1],
           Head.hair_Upper_Front[1], Head.hair_Upper_Forehead[1]});
    // The back hair has one row for both cases and doesn't ask whether the head is behind.
    stack(Depths->hair_Back_Backs, 2,
          {Head.hair_Lower_Back[0], Head.hair_Upper_Back[0], Head.hair_Lower_Back[1], Head.hair_Upper_Back[1]});
}

// Masks. Each has a lower half, which lies over its upper one.
static void head_Parts(Player__Image__Head& Head, const Outfit& Dressing_Id, const Figure_Depths& Depths, bool behind,
                       bool over_Hat) {
    // An outfit without a mask leaves the depths of these sprites as they were.
    const auto& worn = _Dressing::faces[_Dressing::Id__Face(Dressing_Id)].head_Parts;
    if (!worn.enable) return;
    const auto& parts = _Dressing::face_Head_Partss[worn.id].sprites;
    for (std::size_t i = 0; i < parts.size(); ++i) {
        const auto place = [&](const auto& lower, const auto& upper) {
            Head.head_Parts_Lower[i].depth(Depths.start + lower[i]);
            Head.head_Parts_Upper[i].depth(Depths.start + upper[i]);
        };
        // Behind the body only the layer's own depth counts. In front, a layer under the hair
        // takes the middle rows, unless the face lies over the hat: then it joins the other layers
        // in the front rows.
        const bool under_Hair = parts[i].depth == face_Kinds.head_Parts.depth.back;
        if (behind && under_Hair) place(Depths->head_Part_Back_Back_Fronts, Depths->head_Part_Back_Back_Backs);
        else if (behind) place(Depths->head_Part_Back_Front_Fronts, Depths->head_Part_Back_Front_Backs);
        else if (under_Hair && !over_Hat)
            place(Depths->head_Part_Middle_Back_Fronts, Depths->head_Part_Middle_Back_Backs);
        else place(Depths->head_Part_Front_Back_Fronts, Depths->head_Part_Front_Back_Backs);
    }
}

void Character__Sprite::Depth__Face(Player__Image__Head& Head, int Img, const Outfit& Dressing_Id,
                                    const Figure_Depths& Depths) {
    const bool behind = Character__Image::Term__Head__Back(Img);
    const bool over_Hat = _Dressing::hats[_Dressing::Id__Hat(Dressing_Id)].face.depth == hat_Kinds.depth.front;
    // The beard's depth is kept apart from those of the other features, in face_Middle_2, so the
    // set for a face under the hat is put together from both.
    const auto& [mouth, nose, eyes_Plus, eye_Socket, eyeball] = Depths->face_Middle_1;
    const _Sprite::Face under_Hat{mouth, nose, eyes_Plus, eye_Socket, eyeball, Depths->face_Middle_2.beard};
    // Four cases from two questions: a head in front with the face over the hat takes face_Front,
    // and the same head with the face under it takes under_Hat.
    const _Sprite::Face& face = behind ? (over_Hat ? Depths->face_Back_Front : Depths->face_Back_Back)
                                       : (over_Hat ? Depths->face_Front : under_Hat);
    const int on_Top = behind ? Depths->face_Plus_Upper_Back_Front : Depths->face_Plus_Upper_Front_Front;

    const auto place = [&](const Rig_Piece& part, int depth) { part.sprite.depth(Depths.start + depth); };
    place(Head.mouth, face.mouth);
    place(Head.nose, face.nose);
    place(Head.beard, face.beard);
    place(Head.nose_Plus, on_Top);
    place(Head.face_Plus_Lower, behind ? Depths->face_Plus_Upper_Back_Back : Depths->face_Plus_Upper_Front_Back);
    // Both eyes share the same depths.
    for (const auto& eye : Head.eyes) {
        place(eye.plus, face.eyes_Plus);
        place(eye.socket, face.eye_Socket);
        place(eye.eyeball, face.eyeball);
        place(eye.face_Plus, on_Top);
        place(eye.brow, behind ? Depths->brow_Back : Depths->brow_Front);
    }
    head_Parts(Head, Dressing_Id, Depths, behind, over_Hat);
}
