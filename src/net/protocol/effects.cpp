#include "audio/sound_manager.h"
#include "audio/surroundings.h"
#include "core/manager.h"
#include "net/passage.h"
#include "net/protocol/message.h"
#include "render/effects/manager.h"

// What one player causes, the others see and hear, if they are near enough.
using namespace field;
using Passage = Network__Multiplayer__Passage;

namespace {

using Share = Real<0, 1>;
using Noise = Range<0, _Sound::_id.number - 1>;
using Margin = Range<0, 20>;  // instruments carry furthest

constexpr Message<Any, Whole_Place, Range<-1, 1>, Any> effect{code.common.effect.standard};
constexpr Message<Any, Whole_Place, Share, Share, Share, Range<0, 100>> effect_Color{code.common.effect.color_};
constexpr Message<Noise> sound{code.common.sound.play}, sound_Stop{code.common.sound.stop};
constexpr Message<Noise, Whole_Place, Margin> sound_Position{code.common.sound.play_Position};
constexpr Message<> trumpet_Stop{code.common.sound._stop.trumpet.loop};

}  // namespace

void Effect__Messages() {
    on(effect, [](Peer, int id, Vec2 at, int facing, int type) { mag->effect->Receive(id, at, facing, type); });
    on(effect_Color, [](Peer, int id, Vec2 at, float red, float green, float blue, int number) {
        mag->effect->Receive(id, at, Color{red, green, blue, 1}, number);
    });
    on(sound, [](Peer, int id) { mag->sound->Play_(id); });
    on(sound_Position, [](Peer, int id, Vec2 at, int margin) { mag->sound->Play(id, at, margin); });
    on(sound_Stop, [](Peer, int id) { mag->sound->Stop(id); });
    on(trumpet_Stop, [](Peer) {
        for (int id : _Sound::_id.se.trumpet.loop.other) mag->sound->Stop(id);
    });
}

void Passage::Effect(int Eff_Id, Vec2 Pos, int Dir, int T) { send(effect, Eff_Id, Pos, Dir, T); }
void Passage::Effect(int Eff_Id, Vec2 Pos, Color Color_, int Number) {
    send(effect_Color, Eff_Id, Pos, Color_.r, Color_.g, Color_.b, Number);
}
void Passage::Sound(int I) { send(sound, I); }
void Passage::Sound(int I, Vec2 Pos) { send(sound_Position, I, Pos, Sound__Manager::display_Offset); }
void Passage::Sound__Stop(int I) { send(sound_Stop, I); }
void Passage::Sound__Stop__Trumpet__Loop() { send(trumpet_Stop); }

void Surroundings::Send(int Sound_Id, Vec2 Pos_World, int Offset) { send(sound_Position, Sound_Id, Pos_World, Offset); }
