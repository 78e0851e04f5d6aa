/*
 * Dresses a whole figure for one state: it finds the pose, then passes head, body and held thing
 * to their own dressers. Menus take the same path with the standing state, and can also dress a
 * head alone, without body or held thing.
 */
#include "character/figure/composer.h"

#include "character/figure/held/held.h"
#include "character/poses/choice.h"
#include "character/poses/layering.h"

using Self = Character__Sprite;

static constexpr int standing = _id.idle.standard.standard;

int Self::Image(int S, const Outfit& Dressing_Id) {
    using namespace _Dressing;
    return Character__Image__State::Image(S, Id__Head(Dressing_Id), Id__Body(Dressing_Id), Id__Handheld(Dressing_Id));
}

void Self::_Set(Player__Image& Image, const Outfit& Dressing_Id, int S, const Figure_Depths& Depths, Moment now) {
    // A pose given by the caller wins. The default of -1 takes the state's own pose, which depends
    // on head, body and held thing of the outfit.
    const int Img = now.Img >= 0 ? now.Img : Self::Image(S, Dressing_Id);
    const bool seen = Character__Image::_images[Img].enable;
    Image.pivot.active(seen);
    // A hidden figure isn't dressed and keeps its old pictures, so it needs another _Set when it
    // is to be seen again.
    if (!seen) return;

    Set__Head(Image.head, Dressing_Id, S, Img, now.Blink_Step, Depths);
    Set__Body(Image, Img, Dressing_Id, Depths);
    Character__Sprite__Handheld::_Set(Image, Dressing_Id, appearance(S).handheld);
    Character__Sprite__Handheld__Setup::_Set(Image, Dressing_Id, S, {.Dir = now.Dir, .Reset = now.Dressing_Change});
    Character__Sprite__Handheld__Depth::_Set(Image, _Dressing::Id__Handheld(Dressing_Id), S, Depths);
}

void Self::Set__Head(Player__Image__Head& Head, const Outfit& Dressing_Id, int S, int Img, int Blink_Step,
                     const Figure_Depths& Depths) {
    const Appearance& look = appearance(S);
    Depth__Head(Head, Img, Depths);
    Depth__Face(Head, Img, Dressing_Id, Depths);
    Character__Sprite__Head::Refresh(Head, Dressing_Id, S, Depths);
    Character__Sprite__Face::Refresh(Head, Dressing_Id, Img, look, Blink_Step, Depths);
    // The face step only gives this piece a place. Whoever wants it seen must show it after this
    // call.
    Head.nose_Plus.show(false);
}

void Self::Menu__Refresh(Player__Image& Image, const Outfit& Dressing_Id, const Figure_Depths& Depths) {
    _Set(Image, Dressing_Id, standing, Depths, {.Dressing_Change = true});
}

void Self::Menu__Head__Refresh(Player__Image__Head& Head, const Outfit& Dressing_Id, int Blink_Step,
                               const Figure_Depths& Depths) {
    Set__Head(Head, Dressing_Id, standing, Image(standing, Dressing_Id), Blink_Step, Depths);
}
