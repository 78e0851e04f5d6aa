/*
 * Moves the balance tag and its figure. Each frame _Update does one of three things: it moves the
 * burst, or, once that is empty, advances the count, or else shows the stored balance. A gain is
 * therefore seen flying before it is counted, while a loss is counted at once. The pop, a candy
 * that swells or falls, runs beside all three. linger stands still during a count, so the tag
 * cannot leave before the figure has arrived.
 */
#include "ui/candy/counter.h"

#include "audio/sound_manager.h"
#include "core/global.h"
#include "core/manager.h"
#include "core/screen_fit.h"

static constexpr struct {
    float slide = 0.2f, linger = 3;
    float per_Candy = 0.005f, count_Max = 12;
    float swell = 0.12f, fall = 0.5f, spent = 1;
    float spread = 0.2f, hover = 1, gather = 0.4f;
} _time;

static float share(float timer, float time) { return std::clamp(timer / time, 0.f, 1.f); }

// Pinning skips the slide, and so does unpinning, unless a count is running: that one is finished
// first, and the tag then leaves when linger has run out.
void Candy_Counter::Pin(bool Pinned) {
    pinned = Pinned;
    Layout();
    if (pinned) Slide(1);
    else if (!count.active) {
        linger = 0;
        Slide(0);
    }
    if (!count.active) Show(Global.currency.candy);
}

void Candy_Counter::Show(int Number) {
    if (std::exchange(number, Number) != Number) value.text(Value_Separate(Number));
}

void Candy_Counter::Count(int From, int To) {
    Layout();
    Show(From);
    // The swell's timer starts with a full interval, so the first swell does not lag behind the
    // counting.
    count = {.active = true, .from = From, .to = To, .pop_Timer = _time.swell};
    linger = _time.linger;
    Burst__Clear();
    if (To > From) Burst(To - From);
}

void Candy_Counter::Drop(int Spent) {
    popping = falling;
    pop_Timer = 0;
    spent.text(Value_Separate(-Spent));
}

void Candy_Counter::_Update() {
    if (!count.active) linger = std::max(linger - frame_time(), 0.f);
    const bool wanted = pinned || linger > 0;
    if (!wanted && slide == 0) return;
    Slide(slide + (wanted ? 1 : -1) * frame_time() / _time.slide);
    if (!burst.empty()) Burst__Update();
    else if (count.active) Count__Update();
    else Show(Global.currency.candy);
    Pop__Update();
}

// The more was gained, the more candies fly, and the further.
void Candy_Counter::Burst(int Gain) {
    // Up to 5 gives 20 candies within 0.4 of the half screen, 1200 gives 60 within 0.6, and 2400
    // or more gives 100 within 0.8.
    const float plenty = Gain <= 5 ? 0 : share(Gain, 2400);
    const Vec2 reach = Vec2{_Screen.width / 2.f, _Screen.height / 2.f} * (0.4f + 0.4f * plenty);
    burst_Timer = 0;
    for (int i = 20 + static_cast<int>(80 * plenty); i > 0; --i) {
        const float size = random_float(1, 1.5f);
        const Sprite candy = sprite(obj, "UI_Candy_Small_" + std::to_string(i % 5),
                                    {.angle = random_float(0, 360), .scale = {size, size}, .depth = depth + 4});
        burst.push_back({candy.obj, {random_float(-reach.x, reach.x), random_float(-reach.y, reach.y)}});
    }
}

void Candy_Counter::Burst__Clear() {
    for (const Flying& candy : burst) candy.obj.destroy();
    burst.clear();
}

void Candy_Counter::Burst__Update() {
    burst_Timer += frame_time();
    const float out = share(burst_Timer, _time.spread);
    const float home = share(burst_Timer - _time.spread - _time.hover, _time.gather);
    // Taken anew each frame, because Pin may move the tag while the candies are under way.
    const Vec2 goal = icon.obj.in(obj);
    // home leaves 0 only after out has reached 1, so the candies end exactly on the goal: spread +
    // (goal - spread).
    for (const auto& [candy, spread] : burst) candy.at(spread * out + (goal - spread) * home);
    if (home == 1) Burst__Clear();
}

void Candy_Counter::Count__Update() {
    // A double, as the difference of two ints may not fit an int. From 100 to 300 takes 1 s and
    // shows 150 after 0.25 s. The two must differ, or the share below would be 0 / 0.
    const double change = static_cast<double>(count.to) - count.from;
    count.timer += frame_time();
    const float done = share(count.timer, std::min<float>(_time.per_Candy * std::abs(change), _time.count_Max));
    Show(static_cast<int>(count.from + change * done));
    count.active = done < 1;
    // A loss stops here: no swell or sound, and the candy that Drop lets fall is not replaced.
    if (change < 0 || !Term_Timer(count.pop_Timer, _time.swell, true)) return;
    popping = swelling;
    pop_Timer = 0;
    mag->sound->Increase();
}

void Candy_Counter::Pop__Update() {
    if (popping == still) return;
    const bool falls = popping == falling;
    const float gone = share(pop_Timer, falls ? _time.fall : _time.swell);
    ScaleSet(pop.obj, falls ? 1 : 2 - gone);
    PosSetY(pop.obj, falls ? -14 * gone : 0);
    pop.alpha(1 - gone);
    if (Term_Timer(pop_Timer, falls ? _time.spent : _time.swell, false)) popping = still;
    // The step that ends a pop must also hide it, since the next call returns at the top.
    pop.obj.active(popping != still);
    spent.obj.active(popping == falling);
}
