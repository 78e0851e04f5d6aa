/*
 * Works out what a held item sounds and looks like during a move. The tissue and the wand are
 * added to the image as parts, while running goes through a table that turns the step into a place
 * for Transform.
 */
#include "audio/sound_manager.h"
#include "character/dressing/handheld.h"
#include "character/figure/held/parts.h"
#include "character/states/rules_ground.h"
#include "character/states/rules_hand.h"

using Self = Character__State__Standard__Action__Handheld;

int Self::Slash_Sound_Swing(int Handheld_Id) {
    return Held_Item::Light_Saber(Handheld_Id) ? _Sound::_id.se.light_Saber_Swing : _Sound::_id.se.umberlla.swing;
}

void Self::Sneeze_Handheld_Sprite(Player__Image& Image, int Step) {
    Held_Parts(Image, Image.handheld.item, "Tissue").add("", {}, Step);
}

void Self::Blow_Bubble_Handheld_Sprite(Player__Image& Image, int Step) {
    Held_Parts(Image, Image.handheld.item, "Bottle_Bubble_Stick").add("", {}, Step);
    Image.handheld.pivot.at({0, 1});
}

void Character__State__Standard__Ground__Dynamic::Run__Handheld(Player__Image& Image, const Outfit& Dressing_Id,
                                                                int Step) {
    constexpr auto& run = _handheld.__state.common.run;
    // Steps count from 1 and places reuses _4 and _3 on the way back: step 6 reads places[5],
    // which is run._4.
    constexpr int places[] = {run._1, run._2, run._3, run._4, run._5, run._4, run._3, run._8};
    // A step below 1 or above 8 leaves the image as it was.
    if (Step < 1 || Step > std::ssize(places)) return;
    Character__Sprite__Handheld::Transform(Image, Dressing_Id, _handheld.__state.type.common, places[Step - 1]);
}
