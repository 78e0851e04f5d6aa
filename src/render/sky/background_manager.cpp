/*
 * Runs the set-up and the frame updates of the sky's four parts in a fixed order; the camera comes
 * after the period because its sprite hangs on the period's root.
 */
#include "render/sky/background_manager.h"

#include "audio/sound_manager.h"
#include "core/manager.h"

void Background__Manager::Init__First() {
    background.Init__First();
    period.Init__First();
    weather.Init__First();
    camera.Init();
}

void Background__Manager::Init__Second() {
    background.Init__Second();
    period.Init__Second();
    weather.Init__Second();
}

void Background__Manager::Background__Update() {
    background._Update();
    period._Update();
    weather._Update();
    camera._Update();
}

void Background__Manager::Sound__Disable() {
    if (weather.id == Background__Weather::_id.rain) mag->sound->Rain__Small.Stop();
    if (weather.id == Background__Weather::_id.thunderstorm) mag->sound->Rain__Large.Stop();
}
