#include "audio/sound_manager.h"
#include "core/manager.h"
#include "world/edit/show.h"
#include "world/tiles/ids.h"

namespace {

constexpr auto& id = _Tile::id;
constexpr auto& se = _Sound::_id.se;

struct Voice {
    int first, last, sound, state = -1;  // only in this toggle state, or in any
};
template <class First, class Last>
constexpr Voice from(const First& first, const Last& last, int sound) {
    return {first_of(first), last_of(last), sound};
}
template <class Group>
constexpr Voice of(const Group& group, int sound, int state = -1) {
    return {first_of(group), last_of(group), sound, state};
}

// The first that fits is heard. Whatever isn't here clicks.
constexpr Voice voices[] = {
    from(id.home.door.standard, id.home.door.fire, se.door_Wood),
    of(id.home.door.small.standard, se.door_Wood),
    of(id.home.door.glass, se.door_Glass),
    of(id.home.door.gate, se.door_Iron),
    of(id.home.door.small.gate, se.door_Iron),
    of(id.home.window._window, se.window),
    of(id.home.furniture.large.armoire.hide, se.door_Wood),
    of(id.home._object.button_Switch, se.button_Switch),
    of(id.home._object.fan, se.button_Switch),
    of(id.home._object.air_Condition.single, se.switch_Electronic),
    of(id.home._object.air_Condition.split, se.switch_Electronic),
    of(id.home.kitchen.cooker, se.cooker_Switch),
    of(id.home.kitchen.microwave_Oven, se.microwave_Ding, 0),
    of(id.home.toilet.washer, se.door_Glass, 0),
    of(id.home.toilet.washer, se.switch_Electronic, 1),
    of(id.home.toilet.washer, se.door_Glass, 3),
    of(id.home.toilet.bathtub.movable.white.single.hose, se.water_Hose_Close, 0),
    of(id.home.toilet.bathtub.movable.white.double_.hose, se.water_Hose_Close, 0),
    of(id.home.toilet.bathtub.fixed_.white.hose, se.water_Hose_Close, 0),
    of(id.home.toilet.hide.bathtub, se.water_Hose_Close, 0),
    of(id.home.toilet.shower, se.water_Hose_Close, 0),
    of(id.home.toilet.hide.shower, se.water_Hose_Close, 0),
    of(id.factory._switch.button, se.button_Switch),
    of(id.japanese._object.lantern.standard, se.fire_Ignite),
    of(id.digital.flappy_Disk.inch_35, se.flappy_Disk, 0),
    of(id.fantasy.treasure_Box, se.treasure_Box),
    of(id.halloween.coffin, se.door_Wood),
    of(id.halloween.hide.coffin, se.door_Wood),
};

}

void Tile_Show::Switched(Spot Pos, int I, int S, bool Change) {
    const bool button = in(id.factory.button.standard, I), bell = I == id.home.door.door_Bell;
    if (!Change) {  // who rings twice is heard twice
        if (bell) mag->sound->Play(se.door_Bell, Pos.place(), Sound__Manager::display_Offset_Loud);
        if (button && S == 1) mag->sound->Play(se.trigger, Pos.place());
        return;
    }
    int sound = se.trigger;
    for (const Voice& voice : voices) {
        if (I < voice.first || I > voice.last || (voice.state >= 0 && voice.state != S)) continue;
        sound = voice.sound;
        break;
    }
    mag->sound->Play(sound, Pos.place());
}
