#include "engine/battery.h"

#include <SDL.h>

std::optional<int> battery_percent() {
    int percent = -1;
    const SDL_PowerState state = SDL_GetPowerInfo(nullptr, &percent);
    if (state == SDL_POWERSTATE_UNKNOWN || state == SDL_POWERSTATE_NO_BATTERY || percent < 0) return {};
    return percent;
}
