// Water, and what is nearly as wet: streams, taps, showers, splashes, bubbles, lava and a pan that fries.
#include "kit/things.h"

// Water is heard by its bubbles: hundreds of them, each a drop of air that rings for some thousandths of a second.
static Wave bubbles(float seconds, float per_second, float low_hz, float high_hz) {
    Wave water = hush(seconds);
    for (int n = static_cast<int>(seconds * per_second); n--;) {
        const float hz = low_hz * std::pow(high_hz / low_hz, chance());
        const float damping = 0.043f * hz + 0.0014f * std::pow(hz, 1.5f);  // small ones are high and soon silent
        const float weaker = std::exp(-damping / rate), higher = 1 + 0.1f * damping / rate;
        float strength = std::pow(chance(), 2.f), phase = 0, step = turn * hz / rate;
        Wave one(static_cast<std::size_t>(6 * rate / damping));
        for (float& s : one) {
            s = strength * std::sin(phase);
            phase += step;
            strength *= weaker;
            step *= higher;
        }
        add(water, one, chance(0, seconds));
    }
    return water;
}

// What runs: so many bubbles a second, from this pitch up, and the rush in which most of them drown.
static Wave running(float seconds, float per_second, float low_hz, float rush, float rush_hz) {
    return low(bubbles(seconds, per_second, low_hz, 7000) + band(noise(seconds), rush_hz, 0.8f) * rush, 6000);
}

static Wave splash(float size) {  // 1: a body, 0.5: a hand
    const float time = 0.5f + 0.7f * size;
    return running(time, 900, 600, 1.2f, 1400) * hit(0.007f, 0.65f) * Curve{{time * 0.6f, 1}, {time, 0}} +
           later(0.07f, drop(300 - 180 * size, 0.6f, 0.15f)) * 0.7f;
}

// Something pushes through shallow water, which closes behind it.
static Wave wading(float hz) {
    return running(0.5f, 900, 600, 1.2f, hz) * hit(0.02f, 0.5f) +
           later(0.2f, running(0.4f, 900, 600, 1.2f, hz * 0.8f) * hit(0.02f, 0.5f)) * 0.6f;
}

static Wave sizzle(float seconds, float hiss) {  // it hisses all the time, and spits now and then
    const auto spit = [] {
        return click(2600 * std::pow(3.f, chance()), 0.0055f) * std::min(0.27f, std::pow(chance(), 13.f));
    };
    return low(scatter(seconds, 160, spit) + band(noise(seconds), 5100, 1.5f) * hiss, 4500);
}

int main() {
    return family({
        {"Se_Waterfall", ring, soft - 4, 0.1f,
         [] { return low(band(noise(6), drift(900, 200, 6, 8), 0.4f), 4000) + drops(6, 90, 250, 1100) * 0.35f; }},
        {"Se_Flush_Toilet", once, plain, 1,
         [] {
             Wave rush =
                 band(noise(3.4f), {{0, 1320}, {0.44f, 660}, {3.4f, 1800}}, 0.75f) + bubbles(3.4f, 610, 430, 6600);
             const Curve strength{{0, 0}, {0.44f, 1}, {1.75f, 0.8f}, {2.25f, 0.25f}, {3.4f, 0}};
             const Wave gulps = bubbles(1, 14, 170, 600) * swell(0.2f, 0.3f, 0.5f);
             return room(low(rush * strength + later(2.1f, gulps) * 2.2f, 5800), 0.6f, 0.8f);
         }},
        {"Se_Water_Hose_Close", once, soft, 0.4f,
         [] {
             return creak(0.18f, {{0, 320}, {0.18f, 460}}, 1900) * swell(0.05f, 0.06f, 0.07f) * 0.2f +
                    running(0.4f, 130, 430, 0.6f, 1500) * Curve{{0, 1}, {0.2f, 0.3f}, {0.4f, 0}} +
                    later(0.45f, drop(900, 0.8f, 0.04f)) * 0.5f;
         }},
        {"Se_Bathtub_Water", ring, soft - 4, 0.3f, [] { return room(running(5, 125, 430, 0.64f, 770), 0.6f, 0.9f); }},
        {"Se_Shower", ring, soft - 4, 0.3f,
         [] {  // rain between tiles
             return room(running(5, 370, 1300, 0.7f, 2350) + crumbs(5, 370, 670, 1800) * 2, 0.6f, 0.6f);
         }},
        {"Se_Cooker", ring, soft - 4, 0.3f, [] { return sizzle(5, 0.033f); }},
        {"Se_River", wide, soft - 4, 0.1f, [] { return low(running(12, 60, 450, 1.8f, 500), 4000); }},
        {"Se_River_Move", once, soft, 0.3f, [] { return wading(900); }},
        {"Se_Watering", ring, soft - 2, 1,
         [] { return low(running(5, 280, 910, 1, 1500) + crumbs(5, 200, 970, 2600) * 0.5f, 4300); }},
        {"Se_Plunger_Closestool_1", once, plain, 1,
         [] {  // pressed down
             return running(0.35f, 500, 350, 1, 700) * swell(0.1f, 0.05f, 0.2f) + drop(200, -0.4f, 0.15f) * 0.5f;
         }},
        {"Se_Plunger_Closestool_2", once, plain, 1,
         [] {  // and pulled up
             return drop(150, 1.8f, 0.16f) * 0.8f + later(0.14f, drop(380, 1.2f, 0.07f)) * 0.7f +
                    later(0.14f, running(0.5f, 900, 700, 1, 1100) * hit(0.01f, 0.5f));
         }},
        {"Se_Umberlla_Rain", ring, soft - 4, 0.75f,
         [] {  // single drops on stretched cloth above one's head
             const auto tap = [] {
                 const Wave cloth = band(noise(0.015f), 570 * std::pow(2.2f, chance(-1, 1)), 1) * hit(0.001f, 0.012f);
                 return (cloth + click(1400, 0.004f) * 0.25f) * (0.15f + 0.6f * std::pow(chance(), 2.f));
             };
             return scatter(5, 50, tap) + low(noise(5), 1500) * 0.03f;
         }},
        {"Se_Bubble", once, soft, 1,
         [] {
             return drop(420, 0.9f, 0.1f) + later(0.09f, drop(560, 0.8f, 0.08f)) * 0.7f +
                    later(0.15f, drop(720, 0.7f, 0.07f)) * 0.5f;
         }},
        {"Se_Bubble_Pop", once, soft, 1, [] { return click(3200, 0.006f) * 0.8f + drop(900, 1.5f, 0.035f); }},
        {"Se_Piss", ring, soft - 2, 1, [] { return low(running(4, 150, 600, 1, 1300), 3000); }},
        {"Se_Splash_Water", once, plain, 0.5f, [] { return splash(0.5f); }},
        {"Se_Water_In", once, clear, 1, [] { return splash(1); }},
        {"Se_Water_Out", once, plain, 1,
         [] {
             return running(0.9f, 600, 600, 1.2f, 1400) * Curve{{0, 0}, {0.13f, 1}, {0.35f, 0.2f}, {0.9f, 0}};
         }},
        {"Se_Water_Inside", ring, soft - 2, 0.8f,
         [] {  // all is dull down there, but for the bubbles
             return low(bubbles(6, 120, 300, 2900) + low(noise(6), drift(400, 160, 6, 9)) * 4, 900);
         }},
        {"Se_Water_Ripple_1", once, soft, 0.6f, [] { return wading(1000); }},
        {"Se_Water_Ripple_2", once, soft, 0.6f, [] { return wading(850); }},
        {"Se_Lava_In", once, clear - 2, 0.2f,
         [] {  // a heavy slosh, then a long hiss
             return low(splash(1), 700) * 0.3f + later(0.05f, sizzle(1.4f, 0.1f) * swell(0.25f, 0.15f, 1));
         }},
        {"Se_Lava_Inside", ring, soft - 4, 1,
         [] {  // thick as porridge
             const auto blop = [] {
                 return drop(chance(90, 300), chance(0.5f, 1.5f), chance(0.04f, 0.2f)) * chance(0.2f, 1);
             };
             return scatter(6, 7, blop) + low(noise(6), drift(300, 120, 6, 10)) * 0.5f + sizzle(6, 0.033f) * 0.5f;
         }},
        {"Se_Defecate", once, plain, 1,
         [] {
             return toot(0.28f, {{0, 70}, {0.28f, 110}}) * 0.5f +
                    later(0.5f, drop(420, 1.4f, 0.09f) + splash(0.15f) * 0.5f);
         }},
    });
}
