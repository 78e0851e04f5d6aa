/*
 * Makes mono waves from tones, noise and struck modes, and shapes them with filters, echoes and
 * curves. Most functions take a wave and return a new one, so that recipes can be nested. Two
 * things are shared by all: the dice behind chance(), which make the result depend on the order of
 * calls, and `ring_shaped`, which tone(), walk(), room(), scatter() and add() read to join the end
 * to the start. event() switches the ring off while a single grain is made.
 */
#include "wave.h"

#include <algorithm>
#include <cmath>
#include <random>
#include <utility>

bool ring_shaped = false;
static std::minstd_rand dice;

// Keeps the state within 1 to 2147483646, the range of this generator; a seed of 0 becomes 1.
void luck(unsigned seed) { dice.seed(seed % 2147483646 + 1); }
// The draw less one starts at 0, and rounding to float can bring the quotient to exactly 1, so
// `to` itself may come up.
float chance(float from, float to) { return from + (to - from) * static_cast<float>(dice() - 1) / 2147483646.f; }

static int samples(float seconds) { return static_cast<int>(std::lround(seconds * rate)); }

// Needs at least one point, in order of time; before the first and after the last their values
// hold. Between {0, 0} and {2, 1}, t = 0.5 gives 0.25. Two points at the same time make a jump,
// not a division by zero, because no t falls between them.
Curve::Curve(std::initializer_list<Point> list)
    : of([points = std::vector<Point>(list)](float t) {
          if (t <= points.front().at) return points.front().is;
          for (std::size_t i = 1; i < points.size(); ++i)
              if (t < points[i].at) {
                  const Point &a = points[i - 1], &b = points[i];
                  return a.is + (b.is - a.is) * (t - a.at) / (b.at - a.at);
              }
          return points.back().is;
      }) {}

Curve hit(float attack, float fall) {
    // `fall` seconds after the attack exp(-5) is left, about 0.7 %. With an attack of 0 the
    // division is never reached for t from 0 on.
    return [=](float t) { return t < attack ? t / attack : std::exp(-5 * (t - attack) / fall); };
}

Curve swell(float attack, float hold, float release) {
    return {{0, 0}, {attack, 1}, {attack + hold, 1}, {attack + hold + release, 0}};
}

Curve wobble(float middle, float depth, float hz, float phase) {
    return [=](float t) { return middle + depth * std::sin(turn * (hz * t + phase)); };
}

Curve drift(float middle, float depth, float seconds, int turns) {
    struct Part {
        float hz, phase, strength;
    };
    std::vector<Part> parts;
    // Part i makes i whole waves in `seconds`, which is why the end meets the start. `turns` must
    // be at least 1, as the sum of strengths divides below.
    for (int i = 1; i <= turns; ++i) parts.push_back({i / seconds, chance(), chance(0.3f, 1)});
    float sum = 0;
    for (auto& part : parts) sum += part.strength;
    return [=](float t) {
        float value = 0;
        for (auto& part : parts) value += part.strength * std::sin(turn * (part.hz * t + part.phase));
        // Parts seldom peak together, so the sum is stretched; the value can stray up to 1.6 times
        // `depth` from the middle.
        return middle + depth * value / sum * 1.6f;
    };
}

// The corner that a saw or square wave turns in no time is rounded, else it rings falsely at high pitches.
static float corner(float phase, float step) {
    // Works within one step on either side of the jump. It is -1 at phase 0 and nears 1 just
    // before the wrap, so a saw passes through 0 there from both sides.
    const float after = phase / step, before = (phase - 1) / step;
    if (phase < step) return after + after - after * after - 1;
    if (phase > 1 - step) return before * before + before + before + 1;
    return 0;
}

Wave tone(float seconds, const Curve& hz, Shape shape) {
    Wave wave(samples(seconds));
    double turns = 0;
    float fit = 1;
    // A ring needs whole turns: 150.3 are squeezed to 150 by a fit of about 0.998. Below half a
    // turn rounding would give 0 and stop the tone, so the fit stays 1. The curve is read twice
    // per sample here, which counts for one that draws from chance().
    if (ring_shaped) {
        for (std::size_t i = 0; i < wave.size(); ++i) turns += hz(seconds_at(i)) / rate;
        fit = turns < 0.5 ? 1 : static_cast<float>(std::round(turns) / turns);
    }
    double phase = 0;
    for (std::size_t i = 0; i < wave.size(); ++i) {
        // Staying below half a turn per sample also keeps the two zones of corner() apart.
        const float step = std::min(hz(seconds_at(i)) * fit / rate, 0.49f), p = static_cast<float>(phase);
        switch (shape) {
            case sine: wave[i] = std::sin(turn * p); break;
            // The shift by 0.75 makes it start at 0 and rise to 1 at a quarter turn, as the sine
            // does.
            case triangle: wave[i] = 4 * std::abs(std::fmod(p + 0.75f, 1.f) - 0.5f) - 1; break;
            case saw: wave[i] = 2 * p - 1 - corner(p, step); break;
            case square:
                wave[i] = (p < 0.5f ? 1.f : -1.f) + corner(p, step) - corner(std::fmod(p + 0.5f, 1.f), step);
                break;
        }
        phase += step;
        phase -= std::floor(phase);
    }
    return wave;
}

Wave noise(float seconds) {
    Wave wave(samples(seconds));
    for (auto& s : wave) s = chance(-1, 1);
    return wave;
}

Wave hush(float seconds) { return Wave(samples(seconds)); }

// On a ring the first lap only warms the memory up, and the second is kept.
template <class Step>
static Wave walk(Wave wave, Step step) {
    if (ring_shaped)
        for (std::size_t i = 0; i < wave.size(); ++i) step(i, wave[i]);
    for (std::size_t i = 0; i < wave.size(); ++i) wave[i] = step(i, wave[i]);
    return wave;
}

enum Pass { below, above, around };
// A state-variable filter: s1 and s2 are its memory, and low, high and band are three readings of
// the same step. `q` must not be 0.
static Wave filter(Wave wave, const Curve& hz, float q, Pass pass) {
    float g = 0, a = 0, s1 = 0, s2 = 0;
    return walk(std::move(wave), [&, k = 1 / q](std::size_t i, float in) {
        // The corner is read anew every 16 samples, about 0.36 ms, and sample 0 sets g and a
        // before their first use. The clamp keeps tan() positive and well short of its pole.
        if (i % 16 == 0) {
            g = std::tan(turn / 2 * std::clamp(hz(seconds_at(i)), 10.f, rate * 0.45f) / rate);
            a = 1 / (1 + g * (g + k));
        }
        const float v1 = a * (s1 + g * (in - s2)), v2 = s2 + g * v1;
        s1 = 2 * v1 - s1;
        s2 = 2 * v2 - s2;
        // The factor k holds the band at full strength in its centre, whatever the q.
        return pass == below ? v2 : pass == around ? k * v1 : in - k * v1 - v2;
    });
}
Wave low(Wave wave, const Curve& hz, float q) { return filter(std::move(wave), hz, q, below); }
Wave high(Wave wave, const Curve& hz, float q) { return filter(std::move(wave), hz, q, above); }
Wave band(Wave wave, const Curve& hz, float q) { return filter(std::move(wave), hz, q, around); }

Wave warm(Wave wave, float drive) {
    for (auto& s : wave) s = std::tanh(s * drive) / std::tanh(drive);
    return wave;
}

// Eight echoes that feed each other: what leaves one wall comes back from all.
Wave room(Wave wave, float seconds, float wet, int ear) {
    // Lengths in samples, from 28 to 60 ms; as different primes they seldom let echoes fall
    // together.
    constexpr int count = 8, lengths[count] = {1237, 1381, 1607, 1777, 1949, 2153, 2393, 2647};
    std::vector<float> lines[count];
    float keep[count], damp[count] = {};
    for (int i = 0; i < count; ++i) {
        lines[i].resize(lengths[i]);
        // Each lap loses in proportion to its length, so all lines reach a thousandth after
        // `seconds`. For 1 second the shortest keeps about 0.82 per lap.
        keep[i] = std::pow(0.001f, lengths[i] / (seconds * rate));
    }
    // Off a ring there must be space for the echoes: 1.8 seconds add 1.44. A ring keeps its
    // length, and its echoes run on into the start.
    if (!ring_shaped) wave.resize(wave.size() + samples(seconds * 0.8f));
    std::size_t now = 0;
    return walk(std::move(wave), [&](std::size_t, float in) {
        float out[count], sum = 0;
        for (int i = 0; i < count; ++i) {
            // Smoothing inside the loop makes high tones die sooner than low ones. The slot is
            // read here before it is overwritten below, which gives the full delay.
            damp[i] += 0.55f * (lines[i][now % lengths[i]] - damp[i]);
            sum += out[i] = damp[i] * keep[i];
        }
        // Taking off a quarter of the sum mixes the lines without adding energy, so only `keep`
        // and `damp` decide the decay.
        for (int i = 0; i < count; ++i) lines[i][now % lengths[i]] = in + out[i] - sum * 2 / count;
        ++now;
        float heard = 0;
        // Bit `ear` of the line's number picks its sign, so the ears hear the same echoes
        // differently mixed.
        for (int i = 0; i < count; ++i) heard += i >> ear & 1 ? out[i] : -out[i];
        return in + wet * heard * 0.5f;
    });
}

Wave strike(float seconds, const Modes& modes) {
    Wave wave(samples(seconds));
    for (auto& mode : modes) {
        if (mode.hz > rate * 0.45f) continue;
        // A mode is down to a thousandth after `fall` seconds; the loop gives up a little later,
        // at half of that.
        float phase = 0, step = turn * mode.hz / rate, fall = std::exp(-6.9f / (mode.fall * rate)), now = mode.strength;
        for (std::size_t i = 0; i < wave.size() && now > mode.strength * 0.0005f; ++i, phase += step, now *= fall)
            wave[i] += now * std::sin(phase) * std::min(1.f, i / 24.f);
    }
    return wave;
}

Wave excite(const Wave& by, const Modes& modes) {
    Wave sum(by.size());
    for (auto& mode : modes) {
        const float r = std::exp(-6.9f / (mode.fall * rate)), w = turn * mode.hz / rate;
        // The gain evens out the resonance, so that its peak stays near `strength` for long and
        // short falls alike.
        float a = 2 * r * std::cos(w), b = r * r, y1 = 0, y2 = 0, gain = mode.strength * (1 - r) * 2 * std::sin(w);
        add(sum,
            walk(by,
                 [&](std::size_t, float in) {
                     const float y = gain * in + a * y1 - b * y2;
                     y2 = y1;
                     return y1 = y;
                 }),
            0);
    }
    return sum;
}

Modes scaled(Modes modes, float pitch, float fall) {
    for (auto& mode : modes) {
        mode.hz *= pitch;
        mode.fall *= fall;
    }
    return modes;
}

Wave event(const std::function<Wave()>& make) {
    // Puts back the former value instead of `true`, so that events can be nested.
    const bool ring = std::exchange(ring_shaped, false);
    Wave wave = make();
    ring_shaped = ring;
    return wave;
}

Wave scatter(float seconds, float per_second, const std::function<Wave()>& grain) {
    Wave wave(samples(seconds));
    for (int n = static_cast<int>(seconds * per_second + 0.5f); n--;) {
        const Wave one = event(grain);
        // On a ring a grain may start anywhere, as add() carries it round. Otherwise it starts
        // early enough to fit.
        add(wave, one, chance(0, ring_shaped ? seconds : std::max(0.f, seconds - one.seconds())));
    }
    return wave;
}

Wave drop(float hz, float rise, float fall) {
    return tone(fall, [=](float t) { return hz * (1 + rise * t / fall); }) * hit(0.002f, fall) *
           Curve{{fall * 0.9f, 1}, {fall, 0}};
}

Wave voice(float seconds, const Curve& hz, const std::vector<Mouth>& mouths, float breath, float rough) {
    float shake = 0;
    Wave cords = tone(
        seconds,
        [&](float t) {
            // Smoothed noise that lives on from sample to sample, so the pitch wanders instead of
            // jumping.
            shake += 0.02f * (chance(-1, 1) - shake);
            return hz(t) * (1 + shake * rough * 20);
        },
        saw);
    cords = low(cords, 3500) + noise(seconds) * breath;
    Wave sum(cords.size());
    for (auto& mouth : mouths) add(sum, band(cords, mouth.hz, mouth.q), 0, mouth.strength);
    return sum;
}

Wave operator+(Wave a, const Wave& b) {
    if (a.size() < b.size()) a.resize(b.size());
    for (std::size_t i = 0; i < b.size(); ++i) a[i] += b[i];
    return a;
}

Wave operator*(Wave wave, const Curve& curve) {
    for (std::size_t i = 0; i < wave.size(); ++i) wave[i] *= curve(seconds_at(i));
    return wave;
}

Wave later(float seconds, const Wave& wave) {
    Wave moved(samples(seconds));
    moved.insert(moved.end(), wave.begin(), wave.end());
    return moved;
}

Wave cut(Wave wave, float seconds) {
    wave.resize(std::min(wave.size(), static_cast<std::size_t>(samples(seconds))));
    // Fades the last 20 ms, or all of a shorter wave, down to exactly 0. A wave is never
    // lengthened here.
    const std::size_t end = std::min(wave.size(), static_cast<std::size_t>(rate / 50));
    for (std::size_t i = 0; i < end; ++i) wave[wave.size() - 1 - i] *= static_cast<float>(i) / end;
    return wave;
}

Wave faster(const Wave& wave, float ratio) {
    Wave moved(static_cast<std::size_t>(wave.size() / ratio));
    for (std::size_t i = 0; i < moved.size(); ++i) {
        // A ratio of 0.5 doubles the length: sample 3 reads at 1.5, halfway between 1 and 2. The
        // last sample has no neighbour and stands in for it.
        const float at = i * ratio;
        const std::size_t k = std::min(static_cast<std::size_t>(at), wave.size() - 1),
                          next = std::min(k + 1, wave.size() - 1);
        moved[i] = wave[k] + (wave[next] - wave[k]) * (at - k);
    }
    return moved;
}

void add(Wave& to, const Wave& wave, float at, float strength) {
    const std::size_t start = samples(at);
    for (std::size_t i = 0; i < wave.size(); ++i) {
        std::size_t place = start + i;
        if (place >= to.size()) {
            // Off a ring the rest is dropped and `to` keeps its size. On a ring `to` must not be
            // empty, since its size divides.
            if (!ring_shaped) break;
            place %= to.size();
        }
        to[place] += wave[i] * strength;
    }
}
