#include "engine/curve.h"

float Curve::at(float time) const {
    if (keys.empty()) return 0;
    if (time <= keys.front().time) return keys.front().value;
    for (std::size_t i = 1; i < keys.size(); ++i) {
        const Key &from = keys[i - 1], &to = keys[i];
        if (time >= to.time) continue;
        const float share = (time - from.time) / (to.time - from.time);
        return from.value + (to.value - from.value) * (straight ? share : share * share * (3 - 2 * share));
    }
    return keys.back().value;
}
