/*
 * Keeps the weather of the world and changes it: as the player chooses, by a clock of its own, or
 * through _Set directly. Change lets nothing pass unless this player is the host; _Set then lets
 * the old weather leave and the new one enter, and replaces id last. What falls, drifts or flashes
 * goes on frame by frame from _Update.
 */
#include "render/sky/weather.h"

#include "audio/sound_manager.h"
#include "core/global.h"
#include "core/manager.h"
#include "core/screen_fit.h"
#include "core/sprite_depth.h"
#include "net/multiplayer.h"
#include "net/protocol/scenery.h"
#include "player/manager.h"
#include "render/sky/background_manager.h"
#include "render/view/graphic_manager.h"
#include "world/files/manager.h"
#include "world/grid/manager.h"

void Background__Weather::Init__First() {
    root = object(mag->bg->obj);
    id = _id.sunshine;
    effect.step = Random__Range(1, 5);
    // A flash fills the view as the sky does.
    thunder.sprite = sprite(mag->bg->period.root, "Weather_Thunder",
                            {.width = _Screen.width + 4,
                             .height = _Screen.height + 4,
                             .depth = _Sprite.depth.bg.weather__Thunder,
                             .alpha = 0});
}

void Background__Weather::Init__Second() {
    // Enter has nothing to do for sunshine, so a world that starts with it needs no _Set.
    if (id != _id.sunshine) _Set(id, true);
    Elapse__Reset();
}

void Background__Weather::_Update() {
    Elapse__Update();
    Pollen__Update();
    Rain__Update();
    Thunder__Update();
    // All four go on, not just that of the present weather: one that was left has still to fade
    // out.
    for (int i = _id.snow; i <= _id.glow; ++i) Drift__Update(i);
    Star__Update();
}

void Background__Weather::Change__Input(int I) {
    Change(I, true);
    Elapse__Reset();
}

void Background__Weather::Change(int I, bool Sound) {
    if (!mag->multi->Term__Status__Host()) return;
    if (I != id) _Set(I, false);
    if (Sound) mag->sound->Tap();
}

void Background__Weather::_Set(int I, bool Init) {
    if (I != id) Leave(I);
    if (!Init) mag->bg->period.Type__Change(mag->bg->background.id, I, true);
    Enter(I, Init);
    Position__Refresh();
    if (!Init) {
        const int prev = std::exchange(id, I);
        mag->bg->background.Weather__Change(prev, id);
        Data__Manager::File__Save__Int(id, Data__Manager::File__Path__Weather(Data__Manager::_key.id.auto_Save));
        mag->graphic->Refresh__Now();
    }
    send(messages::weather, id);
}

bool Background__Weather::Term__Effect() const {
    const auto& body = mag->player->phy;
    return !body.is_Covered && mag->tile->Upper__Horizon(body.position.tile.y + 1);
}

// ---- changes of its own

void Background__Weather::Elapse__Reset() {
    const float length = Global.setting.weather.length;
    elapse.timer = 0;
    // A length of 0 gives 20 to 50 seconds; a length of 10 gives (1 + 1) * 11 = 22 times as much.
    elapse.time = (length * 0.1f + 1) * (length + 1) * Random__Range(20.f, 50.f);
    if (id == _id.thunderstorm) elapse.time /= 2;
}

void Background__Weather::Elapse__Update() {
    if (!Global.setting.weather.automatic_Change || !mag->multi->Term__Status__Host() ||
        !Term_Timer(elapse.timer, elapse.time, false))
        return;
    const auto& random = Global.setting.weather.random;
    // In the order of _id, since the index becomes the weather.
    const bool wanted[] = {
        random.sunny, random.pollen, random.rain,   random.thunderstorm && Random__Alternative__Bool(),
        random.snow,  random.leaf,   random.sakura, random.volcano,
        random.star};
    int pool[_id.number], size = 0;
    // In rain, with sunny, rain and snow wanted, the pool is {0, 4}. With rain alone wanted it is
    // empty: the rain goes on, and its clock starts again.
    for (int i = 0; i < _id.number; ++i)
        if (wanted[i] && (i != id || i <= _id.pollen)) pool[size++] = i;  // only fine weather may go on
    if (size) Change(pool[Random__Range(size)], false);
    Elapse__Reset();
}

// ---- lightning

void Background__Weather::Thunder() {
    thunder.sprite.alpha(1);
    thunder.timer = 0;
    mag->sound->Thunder();
}

// A flash is full for half a second and fades for two more.
void Background__Weather::Thunder__Update() {
    if (id == _id.thunderstorm && Term_Timer(thunder.strike.timer, thunder.strike.time, true)) {
        Thunder();
        thunder.strike.time = Random__Range(5.f, 10.f);
    }
    // Not bound to the thunderstorm, so a flash still fades if the weather changes meanwhile.
    if (thunder.sprite.alpha() > 0 && Term_Timer(thunder.timer, 0.5f, false))
        thunder.sprite.alpha(std::max(thunder.sprite.alpha() - 0.5f * time_Delta, 0.f));
}
