#include "character/actor.h"
#include "character/dressing/foot.h"
#include "character/dressing/hat_ids.h"
#include "character/figure/composer.h"
#include "character/figure/held/held.h"
#include "character/links.h"
#include "character/poses/choice.h"
#include "character/states/rules.h"

// An actor's figure follows its state, its outfit and its steps.
using Self = Actor;
using Common = Character__State__Common;

// As it is seen. A lying coffin has no room for a hat.
static Outfit Worn(const Actor& Who) {
    Outfit worn = Who.dressing_Id;
    if (in(_id.coffin.horizontal.ready, Who.state) || in(_id.coffin.horizontal.open, Who.state))
        worn[_Dressing::_type.hat] = _Dressing::_id::hat.empty;
    return worn;
}

void Self::Dress(Change What) {
    const Outfit worn = Worn(*this);
    image_State = Character__Sprite::Image(state, dressing_Id);
    const Figure_Depths depths = Depths();
    const Character__Sprite::Moment moment{.Img = image_State,
                                           .Dir = phy.direction,
                                           .Blink_Step = _sprite.blink.step,
                                           .Dressing_Change = What == Change::outfit};
    Character__Sprite::_Set(image, worn, state, depths, moment);
    _sprite.hat_Trilinear.Trilinear__Set(image.head, worn, depths, state);
}

void Self::Dressing__Refresh() {
    Dress(Change::outfit);
    Face_Set(_sprite.face);
    Step__Show();
}

void Self::Depth__Set(int Depth_Id) {
    _sprite.slot = Depth_Id;
    Dress(Change::state);
    Step__Show();
}

void Self::Sprite__Update() {
    auto& [step, timer] = _sprite.blink;
    const bool blinks = Common::Term__Blink(state) || Common::Term__Blink__Shower(state, __state._shower.toggle_State);
    if (blinks && Common::Term__Blink__Update(step, timer)) Common::Blink__Set(*this);
    _sprite.hat_Trilinear.Trilinear__Update(image.head, dressing_Id, phy.position.world);
    Character__Sprite__Handheld::Animation__Update(image);
    links::Hold_Hands(*this);
}

void Common::Blink__Set(Actor& Who) {
    Character__Sprite__Face::Blink(Who.image.head, Who.dressing_Id, appearance(Who.state).face.direction,
                                   Who._sprite.face.eyes, Who._sprite.blink.step);
}

void Self::Face_Set(const Face_State& State) {
    _sprite.face = State;
    const Appearance& look = appearance(state);
    Character__Sprite__Face::_Set(image.head, Worn(*this), image_State, look.face.direction, look.head.state, State,
                                  _sprite.blink.step, Depths());
}

void Self::Image__Set(int Img) { Character__Sprite::Set__Body(image, Img, dressing_Id, Depths()); }

void Self::Image__Set(std::span<const int> Imgs, int Step) {
    if (static_cast<std::size_t>(Step) < Imgs.size()) Image__Set(Imgs[Step]);
}

void Self::Image__Worn(std::span<const int> Standard, int Step) {
    Image__Set(Character__Image__Step::Image(Standard, Body__Id(), Step));
}

void Self::Image_Foot(std::span<const int> Imgs, int Step) {
    if (static_cast<std::size_t>(Step) < Imgs.size())
        Character__Sprite::Set__Foot__Sprite(image, Imgs[Step], dressing_Id, Depths(),
                                             _Dressing::_foot._color.type.motion);
}

void Self::Handheld__Turn() {
    Character__Sprite__Handheld__Setup::_Set(image, dressing_Id, state, {.Dir = phy.direction});
}

void Self::Handheld_Trilinear_Refresh() { Character__Sprite__Handheld::Trilinear__Refresh(image, dressing_Id); }
