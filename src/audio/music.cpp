/*
 * Plays piano and guitar together with a third part that changes when the piano starts over.
 * Bgm__Gameplay__Start sets up the state, and Bgm__Gameplay__Update has to run again and again to
 * notice the piano's new round. Fade stores its target volume, which the next part then takes
 * over.
 */
#include "audio/music.h"

#include <algorithm>

#include "audio/sound.h"
#include "engine/frame.h"

static constexpr auto& parts = _Sound::_id.bgm.gameplay;

void Music::Fade(float Time, float Vol, bool End_Stop) {
    _bgm.volume = Vol;
    for (const int id : {parts.piano, parts.guitar, _bgm.id}) _Sound::Fade(id, Time, Vol, End_Stop);
}

// Each has its turn before one comes again, and never twice in a row.
void Music::Choose() {
    if (_bgm.left.empty()) _bgm.left = {parts.bass, parts.cello, parts.glockenspiel, parts.synth, parts.violin};
    const int last = _bgm.id;
    // The last part can be among the choices only just after a refill, when four others are there
    // too, so this comes to an end.
    do _bgm.id = _bgm.left[_bgm.chance.whole(0, _bgm.left.size())];
    while (_bgm.id == last);
    std::erase(_bgm.left, _bgm.id);
}

void Music::Bgm__Gameplay__Start() {
    _bgm = {.active = true, .chance = {static_cast<std::uint64_t>(frame_count())}};
    Choose();
    _Sound::Restart(parts.piano, 0, true);
    for (const int id : {parts.guitar, _bgm.id}) _Sound::Restart(id, 0, true, parts.piano);
    Fade(1, 1);
}

void Music::Bgm__Gameplay__Update() {
    if (!_bgm.active || !_Sound::Started_Over(parts.piano, _bgm.time_Sample)) return;
    // Must come before Choose, which overwrites the id of the part that is playing.
    _Sound::Stop(_bgm.id);
    Choose();
    _Sound::Restart(_bgm.id, _Sound::Volume(parts.piano), true, parts.piano);
    _Sound::Fade(_bgm.id, 0.5f, _bgm.volume);  // should the music just be going away or coming back
}

void Music::Bgm__Gameplay__Stop() {
    // Keeps Bgm__Gameplay__Update from bringing in a new part during the fade.
    _bgm.active = false;
    Fade(0.5f, 0, true);
}

void Music::Bgm__Gameplay__Fade(bool Switch) {
    if (_bgm.active) Fade(0.5f, Switch ? 1 : 0);
}

void Music::Bgm__Gameplay__Fade__Voice__Start() {
    if (_bgm.active) Fade(0, 0);
}
