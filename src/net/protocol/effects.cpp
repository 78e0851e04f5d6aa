#include "net/protocol/effects.h"

#include "audio/sound_manager.h"
#include "core/manager.h"
#include "render/effects/manager.h"

using namespace messages;

void Effect__Messages() {
    on(effect, [](Peer, int id, Vec2 at, int facing, int type) { mag->effect->Receive(id, at, facing, type); });
    on(effect_Color,
       [](Peer, int id, Vec2 at, Color color, int number) { mag->effect->Receive(id, at, color, number); });
    on(sound, [](Peer, int id) { mag->sound->Play_(id); });
    on(sound_At, [](Peer, int id, Vec2 at, int margin) { mag->sound->Play(id, at, margin); });
    on(sound_Stop, [](Peer, int id) { mag->sound->Stop(id); });
    on(trumpet_Stop, [](Peer) {
        for (int id : _Sound::_id.se.trumpet.loop.other) mag->sound->Stop(id);
    });
}
