/*
 * Chooses the sound id of a slash and adds the tissue or the bubble wand to the caller's image,
 * handing Step on without a range check.
 */
#include "character/states/rules_hand.h"

#include "audio/sound.h"
#include "character/dressing/handheld.h"
#include "character/figure/held/parts.h"

using Self = Character__State__Standard__Action__Handheld;

int Self::Slash_Sound_Swing(int Handheld_Id) {
    return Held_Item::Light_Saber(Handheld_Id) ? _Sound::_id.se.light_Saber_Swing : _Sound::_id.se.umberlla.swing;
}

void Self::Sneeze_Handheld_Sprite(Player__Image& Image, int Step) {
    Held_Parts(Image, Image.handheld.item, "Tissue").add("", {}, Step);
}

void Self::Blow_Bubble_Handheld_Sprite(Player__Image& Image, int Step) {
    Held_Parts(Image, Image.handheld.item, "Bottle_Bubble_Stick").add("", {}, Step);
    // The pivot is set to one fixed place, whatever the Step.
    Image.handheld.pivot.at({0, 1});
}
