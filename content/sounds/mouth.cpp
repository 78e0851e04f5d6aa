// What mouths do: they bite, chew, drink, kiss, sneeze, breathe in and blow a whistle.
#include "kit/score.h"
#include "kit/things.h"

// Crumbs break between the teeth, and the mouth rings with them.
static Wave bite(float seconds, float crumb_hz, float mouth_hz) {
    // 120 crumbs a second make 24 in a bite of 0.2 seconds, spread over two octaves. Both layers
    // take 30 % of the time to rise and 70 % to fade.
    const Wave food = grind(seconds, mouth_hz, 4, 45) * 0.4f +
                      crumbs(seconds, 120, crumb_hz, crumb_hz * 4) * swell(seconds * 0.3f, 0, seconds * 0.7f) * 5;
    // The food is heard directly and once more through a narrow band, which lifts the mouth's own
    // pitch without hiding the crumbs. The dull thump at the front does not pass through that
    // band.
    return food + band(food, mouth_hz, 5) + low(noise(0.08f), 250) * hit(0.006f, 0.06f) * 0.2f;
}

static Wave chew(float crumb_hz, float mouth_hz, float top) {
    // The second bite starts 40 ms after the first has ended, 8 % lower and at 0.4 of the
    // strength. It draws its own luck, so it is no mere copy.
    return low(bite(0.2f, crumb_hz, mouth_hz) + later(0.24f, bite(0.2f, crumb_hz * 0.92f, mouth_hz * 0.92f)) * 0.4f,
               top);
}

static Wave nibble(float crumb_hz) { return bite(0.1f, crumb_hz, 1050); }

int main() {
    std::vector<Clip> clips{
        {"Se_Eat", once, plain - 2, 1, [] { return chew(2100, 1100, 4000); }},
        {"Se_Kiss", once, plain - 2, 1,
         [] {  // a little air squeaks in, then the lips part
             const Wave in = tone(0.05f, {{0, 1250}, {0.05f, 3000}}, triangle) * 0.7f + grind(0.05f, 1250, 0.7f, 50);
             const Wave part = band(noise(0.12f), {{0, 1800}, {0.1f, 2700}}, 1.8f) * hit(0.001f, 0.1f);
             // The lips part at 45 ms, while the squeak still has 5 ms to fade, so no gap opens
             // between them.
             return low(room(in * swell(0.035f, 0, 0.015f) + later(0.045f, part), 0.2f, 0.12f), 4500);
         }},
        {"Se_Eat_Bread", once, soft, 0.2f, [] { return chew(1800, 1200, 3500); }},
        {"Se_Eat_Cookie", once, soft - 2, 0.1f, [] { return chew(2800, 1100, 5500); }},
        {"Se_Drink", once, plain - 2, 1,
         [] {  // water runs, and the throat lets it through three times
             constexpr float gulp = 0.225f;
             Wave water = one_note({122, 5, 0, 0}, 70, 0.765f + 3 * gulp);
             // Keeps the last 0.675 seconds of 1.44, when the water is already running.
             water.erase(water.begin(), water.end() - static_cast<int>(3 * gulp * rate));
             // The half sine touches 0 every 0.225 seconds, which cuts the water into three
             // swells.
             water = band(water, 600, 3) * [](float t) { return std::abs(std::sin(turn / 2 * t / gulp)); };
             // The factor applies to the drop alone, not to the water. The last drop ends at 0.57
             // seconds, so the length stays the same.
             for (int i = 0; i < 3; ++i) water = water + later(i * gulp, drop(315 + 20 * i, 0.3f, 0.12f)) * 0.05f;
             return water;
         }},
        {"Se_Sneeze", once, plain, 0.5f,
         [] {  // ah ... choo!
             const std::vector<Mouth> ah{{{{0, 780}, {0.28f, 970}}, 5, 1}, {1650, 7, 0.6f}, {2900, 8, 0.3f}};
             const std::vector<Mouth> oo{
                 {{{0, 500}, {0.21f, 350}}, 5, 1}, {{{0, 1350}, {0.21f, 1150}}, 7, 0.6f}, {3000, 7, 0.2f}};
             const Wave in =
                 voice(0.28f, {{0, 330}, {0.28f, 460}}, ah, 0.8f) + band(noise(0.28f), {{0, 970}, {0.28f, 1450}}, 3);
             // The hiss comes first and the voice joins it 55 ms later.
             const Wave out =
                 band(noise(0.17f), {{0, 4500}, {0.12f, 2500}}, 0.7f) * hit(0.004f, 0.12f) * 0.5f +
                 later(0.055f, voice(0.25f, {{0, 435}, {0.21f, 230}}, oo, 0.23f) * hit(0.01f, 0.21f) * 0.63f);
             // The breath in ends at 0.28 seconds and the burst starts at 0.34, which leaves 60 ms
             // of stillness between them.
             return low(room(in * swell(0.2f, 0.03f, 0.05f) * 0.25f + later(0.34f, out), 0.3f, 0.1f), 7000);
         }},
        {"Se_Inhale", once, soft + 2, 1,
         [] {
             const Wave air = noise(0.4f);
             // Four filters share one noise, two gliding down and one up; the swell lasts exactly
             // the 0.4 seconds of the air.
             return (band(air, {{0, 1320}, {0.4f, 740}}, 7) + band(air, {{0, 1820}, {0.4f, 1580}}, 6) * 0.13f +
                     band(air, {{0, 2700}, {0.4f, 3900}}, 7) * 0.24f + low(air, 6000) * 0.0075f) *
                    swell(0.21f, 0.05f, 0.14f);
         }},
        {"Se_Whistle", ring, plain, 1,
         [] {  // a pea runs round in it
             // Runs between 0 and 1 fifty times a second, so a wave of 1 second holds whole rounds
             // and can loop.
             const auto pea = [](float t) { return 0.5f + 0.5f * std::sin(turn * 50 * t); };
             const auto hz = [=](float middle) {
                 return Curve([=](float t) { return middle * (1 + 0.02f * pea(t)); });
             };
             // The two strong tones lie 90 Hz apart and beat against each other.
             return (tone(1, hz(2180)) + tone(1, hz(2270)) * 0.5f + tone(1, hz(4360)) * 0.03f +
                     band(noise(1), 2300, 3.6f) * 0.5f) *
                    Curve([=](float t) { return 1 - 0.63f * std::pow(pea(t), 2.5f); });
         }},
    };
    static const char* const rabbits[] = {"Se_Rabbit_Eat_1", "Se_Rabbit_Eat_2", "Se_Rabbit_Eat_3", "Se_Rabbit_Eat_4"};
    // `take` is captured by value, because the recipes are handed on after the loop has ended. The
    // pitches run from 2400 to 2700, and three ever weaker nibbles of 0.1 seconds follow each
    // other with 20 ms between them.
    for (int take = 0; take < 4; ++take)
        clips.push_back({rabbits[take], once, soft, 0.75f, [take] {
                             const float hz = 2400 + 100 * take;
                             return low(nibble(hz) + later(0.12f, nibble(hz)) * 0.4f + later(0.24f, nibble(hz)) * 0.15f,
                                        4500);
                         }});
    return family(clips);
}
