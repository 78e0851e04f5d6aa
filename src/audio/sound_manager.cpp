/*
 * Turns a Sound_Call's way of playing into calls of _Sound, and finds the right Sound_Call for a
 * bare id. Calls by name go straight to operator(). Calls by id pass through Play_, which first
 * asks Surroundings whether the player can hear it and only_called() whether the id is allowed,
 * and then looks it up in call_of().
 */
#include "audio/sound_manager.h"

#include "character/states/term.h"
#include "render/view/camera_manager.h"

static constexpr auto& se = _Sound::_id.se;

void Sound_Call::operator()(int I) const {
    if (I < first || I > last) return;
    switch (way) {
        case once: return _Sound::Play(I, volume);
        case again: return _Sound::Restart(I, volume);
        case more: return _Sound::Play(I, volume, true);
        case loop: return _Sound::Restart(I, volume, true);
        // Fade reads the present volume as its beginning, so the loop has to be started at 0
        // first.
        case rise: _Sound::Restart(I, 0, true); return _Sound::Fade(I, times.turn, volume);
        case beat: return _Sound::Play_Loop(I, volume, times.turn);
        case fall: _Sound::Restart(I, volume); return _Sound::Fade(I, times.turn, 0, true);
        case fall_Loop: _Sound::Restart(I, volume, true); return _Sound::Fade(I, times.turn, 0, true);
        case hold: return _Sound::Playing(I) ? _Sound::Fade(I, 0, volume) : _Sound::Restart(I, volume, true);
        case blow:
            // Volume is 0 if nothing sounds, so this also covers the first call.
            if (_Sound::Volume(I) < volume) _Sound::Restart(I, volume, true);
    }
}

void Sound_Call::Stop(int I) const {
    // A sound heard `once` is left to end by itself.
    if (I >= first && I <= last && way != once) _Sound::Fade(I, times.end, 0, true);
}

// A struct of nothing but calls, one after the other.
template <class Calls>
static auto listed(const Calls& calls) {
    return std::bit_cast<std::array<Sound_Call, sizeof(Calls) / sizeof(Sound_Call)>>(calls);
}

// What no id may start: music, the weather's loops, and what the game itself says.
static bool only_called(int I) {
    static constexpr int here[] = {se.save,       se.coin_Drop,  se.increase,      se.film,         se.rain_Small,
                                   se.rain_Large, se.river,      se.umberlla.rain, se.inertia_Ball, se.text,
                                   se.success,    se.guide_Move, se.guide_Action,  se.guide_Shake,  se.dice};
    // Below `tap` is the music. Above the crocodile come table games, noise and the spoken ids.
    return I < se.tap || I > last_of(se.crocodile_Dentist) || std::ranges::find(here, I) != std::end(here);
}

// The call behind an id, if it has one. Without, it is heard once.
static const Sound_Call* call_of(int I) {
    // Static, because the table below keeps pointers into both arrays.
    static const auto sounds = listed(Sound_Calls{});
    static const auto instruments = listed(Sound_Instruments{});
    static const auto calls = [] {
        // Starts out all null; ids without a call stay so, and Play_ then plays them once.
        std::array<const Sound_Call*, _Sound::_id.number> by_id{};
        for (const std::span<const Sound_Call> all : {std::span<const Sound_Call>(sounds), {instruments}})
            for (const Sound_Call& call : all)
                for (int id = call.first; id <= call.last; ++id) by_id[id] = &call;
        return by_id;
    }();
    return I >= 0 && I < _Sound::_id.number ? calls[I] : nullptr;
}

static bool instrument(int I) { return I >= first_of(se.accordion) && I <= last_of(se._taiko); }

void Sound__Manager::Play_(int I) {
    const Surroundings now = Surroundings::Now();
    if (term.standard.action.hand.Cover__Ears(now.player) || (now.instrument && !instrument(I))) return;
    if (only_called(I)) return;
    // Thunder has its own method, so it must be caught before the lookup.
    if (I == se.thunder) Thunder();
    else if (const Sound_Call* call = call_of(I)) (*call)(I);
    else _Sound::Play(I);
}

void Sound__Manager::Stop(int I) {
    if (const Sound_Call* call = call_of(I)) call->Stop(I);
    else if (I == se.umberlla.rain) Umberlla__Rain.Stop();
}

void Sound__Manager::Play(int I, Vec2 Pos_World, int Offset) {
    if (Camera__Display::Term(Pos_World, Offset)) Play_(I);
}

void Sound__Manager::Play__Send(int I, Vec2 Pos_World, int Offset) {
    // Sends even if the place is too far away to be heard here.
    Play(I, Pos_World, Offset);
    Surroundings::Send(I, Pos_World, Offset);
}
