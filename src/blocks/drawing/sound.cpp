#include "blocks/drawing/sound.h"

#include "audio/sound_manager.h"
#include "audio/surroundings.h"
#include "blocks/drawing/shown.h"
#include "character/states/term.h"

namespace {

constexpr auto& se = _Sound::_id.se;
constexpr int sounds[] = {
    // as in Block__Sound::Ids
    se.bathtub_Water, se.clock_Pendulum, se.cooker, se.exhaust_Fan,  se.fan,    se.fire_Burn,
    se.gear,          se.microwave,      se.shower, se.tv_Test_Card, se.washer, se.waterfall,
};
static_assert(std::size(sounds) == Block__Sound::number);

Shown_Cells<unsigned> sounding;  // a bit for each kind
unsigned playing;

}

void Block__Sound::Init() {
    Clear();
    playing = 0;
}
void Block__Sound::Add(int I, int X, int Y) {
    if (unsigned* kinds = sounding.At(X, Y)) *kinds |= 1u << I;
}
void Block__Sound::Remove(int X, int Y) { sounding.Remove(X, Y); }
void Block__Sound::Clear() { sounding.Clear(); }

void Block__Sound::_Set() {
    unsigned heard = 0;
    sounding.Each([&](int, int, int, unsigned kinds) { heard |= kinds; });
    const Surroundings now = Surroundings::Now();
    if (now.instrument || term.standard.action.hand.Cover__Ears(now.player)) heard = 0;
    for (int i = 0; i < number; ++i) {
        const unsigned kind = 1u << i;
        if (heard & ~playing & kind) mag->sound->Play(sounds[i]);
        if (playing & ~heard & kind) mag->sound->Stop(sounds[i]);
    }
    playing = heard;
}
