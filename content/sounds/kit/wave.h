#pragma once
#include <functional>
#include <vector>

// A small workshop for sounds: tones, noise, filters and struck things, put together with + and *.
//     noise(0.2f) * hit(0.002f, 0.1f) + later(0.05f, strike(0.5f, {{880, 1, 0.4f}}))

constexpr int rate = 44100;
constexpr float turn = 6.2831853f;
constexpr float seconds_at(std::size_t sample) { return static_cast<float>(sample) / rate; }

struct Wave : std::vector<float> {
    using vector::vector;
    float seconds() const { return seconds_at(size()); }
};

// A value that changes with time: a number, points joined by straight lines, or any function of the seconds.
struct Point {
    float at, is;
};
struct Curve {
    std::function<float(float)> of;
    Curve(float value) : of([=](float) { return value; }) {}
    Curve(std::initializer_list<Point> points);
    template <class F>
    requires std::is_invocable_r_v<float, F, float> Curve(F f) : of(std::move(f)) {}
    float operator()(float t) const { return of(t); }
};
Curve hit(float attack, float fall);                   // up in `attack`, then dying away within `fall`
Curve swell(float attack, float hold, float release);  // up, level, down
Curve wobble(float middle, float depth, float hz, float phase = 0);
Curve drift(float middle, float depth, float seconds, int turns);  // wanders; its end meets its start

// Every recipe starts with the same luck, so that a build repeats itself.
void luck(unsigned seed);
float chance(float from = 0, float to = 1);

// While this is set, a wave is a ring: its end flows into its start, through every tone, filter and room.
extern bool ring_shaped;

enum Shape { sine, triangle, saw, square };
Wave tone(float seconds, const Curve& hz, Shape shape = sine);
Wave noise(float seconds);
Wave hush(float seconds);  // silence

Wave low(Wave, const Curve& hz, float q = 0.7f);  // keeps what is below
Wave high(Wave, const Curve& hz, float q = 0.7f);
Wave band(Wave, const Curve& hz, float q = 2);
Wave warm(Wave, float drive);  // soft overload
Wave room(Wave, float seconds, float wet, int ear = 0);

// Things that ring when struck or rubbed: each mode is a pitch, its strength and the time it rings.
struct Mode {
    float hz, strength, fall;
};
using Modes = std::vector<Mode>;
Wave strike(float seconds, const Modes&);
Wave excite(const Wave& by, const Modes&);
Modes scaled(Modes, float pitch, float fall = 1);

// Something with a beginning and an end, also on a ring. scatter() lays many such at random places.
Wave event(const std::function<Wave()>& make);
Wave scatter(float seconds, float per_second, const std::function<Wave()>& grain);
Wave drop(float hz, float rise, float fall);  // a bubble of water or a falling drop

// A throat: a buzzing pitch shaped by a mouth that moves.
struct Mouth {
    Curve hz;
    float q, strength;
};
Wave voice(float seconds, const Curve& hz, const std::vector<Mouth>&, float breath = 0.05f, float rough = 0.01f);

Wave operator+(Wave, const Wave&);
Wave operator*(Wave, const Curve&);
Wave later(float seconds, const Wave&);
Wave cut(Wave, float seconds);                                  // ends there, without a click
Wave faster(const Wave&, float ratio);                          // as a tape: shorter and higher
void add(Wave& to, const Wave&, float at, float strength = 1);  // lays it over; on a ring it goes round
