/*
 * Keeps the sounds of the surroundings in step with a snapshot of the world. Background__Refresh
 * decides which loops play and how loud, and River__Check does the same for the river. Both go
 * through Start and Stop of a Loop, which act only when its active flag changes. The last volumes
 * are stored, so a running loop is faded only when its volume is a new one.
 */
#include "audio/ambient.h"

#include "character/states/term.h"
#include "core/main.h"
#include "core/state_ids.h"

static constexpr float fade = 0.5f;

// Does nothing to a running loop, not even to its volume, so a new volume needs a Fade of its own.
// A stopped loop comes up from 0.
void Ambient::Loop::Start(float Vol) {
    if (std::exchange(active, true)) return;
    _Sound::Restart(id, 0, true);
    _Sound::Fade(id, fade, Vol);
}

void Ambient::Loop::Stop() {
    if (std::exchange(active, false)) _Sound::Fade(id, fade, 0, true);
}

static bool open_world() {
    const auto& play = _State.gameplay;
    // Takes in every state between the two ids, so the order of the ids matters.
    return Main.state == play.active || (Main.state >= play.tile_Edit && Main.state <= play.take_Photo);
}

static bool on_umbrella(const Surroundings& now) {
    if (!now.open_Sky || now.weather == Surroundings::dry) return false;
    return now.umbrella || term.standard.action.handheld.Umberlla__Together(now.player) ||
           term.special.tile.other.Tent(now.player);
}

void Ambient::Background__Refresh(const Surroundings& Now) {
    const bool tread = term.standard.swim.Tread_Water(Now.player);
    // Returning here leaves the loops as they are; it does not silence them.
    if (Now.instrument || term.standard.action.hand.Cover__Ears(Now.player) || (Now.submerged && !tread)) return;

    const auto& other = term.special.tile.other;
    const bool hidden =
        other.Armoire__Invisible(Now.player) || other.Tent__Hide(Now.player) || other.Coffin__Close(Now.player);
    const float through = Now.covered || hidden || !open_world() ? _Sound::covered_Offset : 1;
    // Stores the new volume at once, which also sets how loud the next Thunder is.
    const bool changed = std::exchange(background, through) != through;
    const auto set = [&](Loop& loop, bool on) {
        if (!on) loop.Stop();
        else if (loop.active && changed) _Sound::Fade(loop.id, fade, through);
        else loop.Start(through);
    };
    // Elsewhere leaves the loops of the places as they were, while those of the weather are still
    // updated below.
    if (Now.place != Surroundings::elsewhere) {
        set(Field__Morning, Now.place == Surroundings::field && !Now.night);
        set(Field__Night, Now.place == Surroundings::field && Now.night);
        set(City__Morning, Now.place == Surroundings::city && !Now.night);
        set(City__Night, Now.place == Surroundings::city && Now.night);
        set(Desert, Now.place == Surroundings::desert);
    }
    set(Rain__Small, Now.weather == Surroundings::rain);
    set(Rain__Large, Now.weather == Surroundings::thunderstorm);
    if (on_umbrella(Now)) Umberlla__Rain.Start(1);
    else Umberlla__Rain.Stop();
}

void Ambient::Background__Stop() {
    for (Loop* loop : {&Field__Morning, &Field__Night, &City__Morning, &City__Night, &Desert, &Rain__Small,
                       &Rain__Large, &Umberlla__Rain})
        loop->Stop();
}

void Ambient::River__Check(const Surroundings& Now) {
    const auto& animal = term.special.objects.animal;
    const bool rides = animal.pig.Swim(Now.player) || animal.sheep.Swim(Now.player) || animal.horse.Swim(Now.player) ||
                       animal.cow.Swim(Now.player) || animal.alpaca.Swim(Now.player);
    if (!rides && !term.standard.swim.Tread_Water(Now.player)) return River.Stop();
    const float through = open_world() ? 1 : _Sound::covered_Offset;
    const bool changed = std::exchange(river, through) != through;
    // Start passes over a river that is already running, so a new volume is faded to here. A
    // stopped river gets it from Start.
    if (River.active && changed) _Sound::Fade(River.id, fade, through);
    River.Start(through);
}

void Ambient::Thunder() {
    if (!Surroundings::Now().instrument) _Sound::Play(_Sound::_id.se.thunder, background);
}
