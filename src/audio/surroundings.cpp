/*
 * Gathers the player's state, the scenery and the weather into one snapshot by value, so that
 * sound code needn't reach into the managers itself. It also passes sounds on to the room.
 */
#include "audio/surroundings.h"

#include "character/figure/appearance.h"
#include "core/manager.h"
#include "net/protocol/effects.h"
#include "player/manager.h"
#include "render/sky/background_manager.h"

Surroundings Surroundings::Now() {
    // Gives the defaults: elsewhere, dry, and nothing muted.
    if (!mag) return {};
    const auto& body = mag->player->phy;
    const auto& touched = body.contact.interacts;
    const int bg = mag->bg->background.id, weather = mag->bg->weather.id;
    constexpr auto& scenery = Background__Bg::_id;
    constexpr auto& sky = Background__Weather::_id;
    // Scenery other than city and desert counts as field, and weather other than rain and
    // thunderstorm as dry.
    return {
        .player = mag->player->state,
        .covered = body.is_Covered,
        .submerged = touched[_Tile::interact.liquid.water] || touched[_Tile::interact.liquid.lava],
        .umbrella = Umbrella(),
        .instrument = Instrument(),
        .place = bg == scenery.city     ? city
                 : bg == scenery.desert ? desert
                                        : field,
        .night = mag->bg->period.Term__Night(),
        .weather = weather == sky.rain           ? rain
                   : weather == sky.thunderstorm ? thunderstorm
                                                 : dry,
        .open_Sky = mag->bg->weather.Term__Effect(),
    };
}

// Uses mag without a check, so it may only be called inside the main scene; Now() has checked by
// then.
bool Surroundings::Umbrella() {
    return Held_Item::Umberlla__Open(mag->player->Handheld__Id()) && appearance(mag->player->state).handheld.enable;
}

// Plays nothing here; Play__Send does that beforehand.
void Surroundings::Send(int Sound_Id, Vec2 Pos_World, int Offset) {
    send(messages::sound_At, Sound_Id, Pos_World, Offset);
}
