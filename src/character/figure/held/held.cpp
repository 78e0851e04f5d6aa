/*
 * Hangs the held thing on a hand or on the body, places it there, and drives its flame and its
 * glow. _Set does the placing in a fixed order, while Animation__Update and Trilinear__Refresh
 * work on a thing whose parts have already been built. They share the handheld record in the
 * image, where the flame's step and the last state used for placing are kept.
 */
#include "character/figure/held/held.h"

#include "character/dressing/colors/flame.h"
#include "character/dressing/colors/weapon.h"
#include "character/dressing/handheld.h"
#include "character/figure/held/parts.h"
#include "core/manager.h"
#include "core/my_behaviour.h"
#include "render/sky/background_manager.h"

namespace {

using Self = Character__Sprite__Handheld;

struct Shine {
    std::string_view picture;  // none: it does not shine
    int width = 0, height = 0;
    Color color;
};

Shine Circle(int Size, Color Tint) {
    Tint.a = 0.35f;
    return {"Player_Handheld_Light_Circle", Size, Size, Tint};
}

Shine Shine_Of(int I) {
    if (Held_Item::Light_Saber(I))
        return {"Player_Handheld_Light_Saber_Light", 6, 16,
                colors::light_saber_glow[I - first_of(Held_Item::id.light_Saber)]};
    // A light sabre has already been answered above and glows by day as well. All else needs a
    // night sky, and with no manager or background there is no glow.
    if (!mag || !mag->bg || !mag->bg->period.Term__Night()) return {};
    if (Held_Item::Flower__Light(I))
        return Circle(16, I == Held_Item::id.flower.single.green ? _Palette._green.light : _Palette._blue.light);
    if (I == Held_Item::id.pumpkin_Lantern.on) return Circle(16, colors::flame_glow[0]);
    if (Held_Item::Fire(I) < 0) return {};
    return Circle(Held_Item::Torch(I) ? 24 : Held_Item::Candle(I) ? 12 : 16, colors::flame_glow[Held_Item::Fire(I)]);
}

}

// Pivot sets the root back to the origin and to scale 1, so Transform has to come after it or the
// item's place would be lost.
void Self::_Set(Player__Image& Image, const Outfit& Dressing_Id, const Appearance::Handheld& Held) {
    Enable(Image, Held.enable);
    Pivot(Image, Held.pivot);
    Transform(Image, Dressing_Id, Held.state.type, Held.state.id);
}

void Self::Enable(Player__Image& Image, bool Enable_) { Image.handheld.root.active(Enable_); }

void Self::Pivot(Player__Image& Image, int Pivot_) {
    constexpr auto& on = Character__State._handheld.pivot;
    // A pivot that is neither the body nor the right arm means the left hand.
    const Obj anchor = Pivot_ == on.body
                           ? Image.body.handheld_Root
                           : Image.arms[Pivot_ == on.arm_Right ? side::right : side::left].hand.handheld_Root;
    const Obj root = Image.handheld.root;
    if (root.parent() != anchor) root.parent(anchor);
    root.at({});
    root.angle(0);
    root.scale({1, 1});
}

void Self::Transform(Player__Image& Image, const Outfit& Dressing_Id, int State_Type, int State_Id) {
    const int item = _Dressing::Id__Handheld(Dressing_Id);
    const Handheld_Place& place = _Dressing::Place_In_Hand(item, State_Type, State_Id);
    auto& held = Image.handheld;
    // Kept so that a rebuild in setup.cpp can place the new item for the same state.
    held.state = {State_Type, State_Id};
    held.pivot.at(_Dressing::handhelds[item].pivot.position);
    held.root.at(place.position);
    held.root.scale({place.scale, 1});
    held.angle.angle(place.angle);
}

void Self::Animation__Update(Player__Image& Image) {
    auto& flame = Image.handheld.flame;
    // Without a flame the timer is not even asked.
    if (flame.part < 0 || !MyBehaviour::Term_Timer(flame.timer, 0.075f, true)) return;
    // Swaps 1 and 2: 3 - 1 = 2, 3 - 2 = 1.
    flame.step = 3 - flame.step;
    Show_Flame(Image.handheld);
}

void Self::Trilinear__Refresh(Player__Image& Image, const Outfit& Dressing_Id) {
    const int item = _Dressing::Id__Handheld(Dressing_Id);
    const Shine shine = Shine_Of(item);
    const auto& light = Image.handheld.trilinear;
    light.pivot.active(!shine.picture.empty());
    // An unlit item keeps its old light settings, hidden with the pivot.
    if (shine.picture.empty()) return;
    light.pivot.at(_Dressing::handhelds[item].sprite.trilinear.position);
    light.sprite.name(shine.picture);
    light.sprite.size(shine.width, shine.height);
    light.sprite.color(shine.color);
}
