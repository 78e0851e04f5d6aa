/*
 * Plays the film from a single clock, time. _Update derives the scenery, the truck, the countdown
 * and the bar from it directly, so these cannot drift apart; only the spilled candies carry a
 * speed and are moved step by step. Build sets the stage and runs the first update itself. The
 * film does not close itself: its owner has to watch Term__Ended and the cross.
 */
#include "ui/candy/film.h"

#include "audio/sound_manager.h"
#include "core/manager.h"
#include "core/screen.h"
#include "core/screen_fit.h"
#include "ui/kit/look.h"
#include "ui/kit/side.h"

namespace {

constexpr int depth = 660;  // over all but the notes
constexpr float road = -42, pace = 70, gravity = 220;

// From the back to the front; y is the lower edge.
constexpr struct {
    const char* picture;
    float y, speed;
} strips[] = {
    {"UI_Film_Clouds", 18, 4}, {"UI_Film_Mountains", -24, 9}, {"UI_Film_Meadow", -28, 30}, {"UI_Film_Road", -60, pace}};

}  // namespace

Candy_Film& Candy_Film::Build() {
    auto& film = page<Candy_Film>(::camera(Layer::ui).obj);
    // Whatever hangs on the stage is mirrored with it and needs no sided(). The cross and the
    // clock hang on the film instead, or the countdown's figures would be reversed.
    film.stage = object(film.obj, {.scale = {sided(1), 1}});
    film.Scenery__Build();
    film.truck = Candy_Truck::Build(film.stage, {0, road}, depth + 10);

    const float side = _Screen._anchor.width_Half - 12.5f, top = _Screen._anchor.height_Half - 12.5f;
    film.close = sprite(film.obj, "UI_Menu_Close", {.x = sided(side), .y = top, .depth = depth + 20}).obj;
    collider(film.close, {26, 26});
    const Obj clock = sprite(film.obj, "UI_Board_23x17", {.x = sided(-side + 3), .y = top, .depth = depth + 20}).obj;
    film.countdown = label(
        clock, "", {.y = 1, .size = look::large, .depth = depth + 21, .color = look::cream, .outline = look::edge});
    film.bar = sprite(film.stage, "UI_White",
                      {.y = -_Screen.height / 2.f,
                       .width = _Screen.width,
                       .height = 3,
                       .depth = depth + 20,
                       .pivot = Pivot::bottom,
                       .color = look::cream,
                       .draw = Draw::filled});
    mag->sound->Car__Start();
    // Places the strips, the truck and the countdown, which would otherwise be seen once where
    // they were made.
    film._Update();
    return film;
}

void Candy_Film::Scenery__Build() {
    const int width = _Screen.width + 2, half = _Screen.height / 2 + 1;
    sprite(stage, "UI_Film_Sky",
           {.y = -30, .width = width, .height = half + 30, .depth = depth, .pivot = Pivot::bottom});
    sprite(stage, "UI_Film_Soil", {.y = -30, .width = width, .height = half - 30, .depth = depth, .pivot = Pivot::top});
    // The strips take depth + 1 to depth + 4, behind the candies at + 9 and the truck from + 10
    // on.
    for (int in_Front = depth; const auto& strip : strips) {
        const Picture& one = picture(picture_id(strip.picture));
        // One picture wider than the view, so that a row shifted left by almost a whole picture
        // still covers the right edge.
        const Sprite row = sprite(stage, strip.picture,
                                  {.y = strip.y,
                                   .width = width + one.width,
                                   .height = one.height,
                                   .depth = ++in_Front,
                                   .pivot = Pivot::bottom_left,
                                   .draw = Draw::tiled});
        scenery.push_back({row.obj, strip.speed, static_cast<float>(one.width)});
    }
}

void Candy_Film::_Update() {
    time += frame_time();
    const float edge = _Screen.width / 2.f + 1;
    // The shift starts over after each picture's width, which the repeating pattern hides: at
    // speed 70, a picture 64 wide stands 6 to the left after 1 s.
    for (const auto& [row, speed, width] : scenery) PosSetX(row, -edge - std::fmod(speed * time, width));

    // The truck catches up, rides along, takes a run and is off.
    const Curve way{{0, -edge - 40}, {2, 10}, {4.5f, 24}, {7.8f, 0}, {length + 0.6f, edge + 80}};
    // The last point lies at 10.6 s, past the film's length, so the truck is still driving when
    // the film ends.
    PosSetX(truck.obj, way.at(time));
    truck._Update();
    // The spill's timer runs only inside this window, from 1.5 to 9 s, so no candies pile up for
    // its start.
    if (Inside_Equal(time, 1.5f, length - 1) && Term_Timer(spill_Timer, 0.16f, true)) Spill();
    Spilled__Update();

    // Rounded up, so that 0 appears only when the film is over: at 9.2 s it still says 1.
    countdown.text(std::to_string(static_cast<int>(std::ceil(length - time))));
    bar.amount(std::min(time / length, 1.f));
}

void Candy_Film::Spill() {
    // The truck and the candies share the stage, so its place can be used as it is.
    const Vec2 hatch = truck.obj.at() + Vec2{-26, 36};
    const Sprite candy = sprite(stage, "UI_Candy_Small_" + std::to_string(random_int(0, 5)),
                                {.x = hatch.x, .y = hatch.y, .depth = depth + 9});
    spilled.push_back({candy.obj, {random_float(-55, -20), random_float(50, 110)}});
}

void Candy_Film::Spilled__Update() {
    for (auto& [candy, speed] : spilled) {
        speed.y -= gravity * frame_time();
        Vec2 at = candy.at() + speed * frame_time();
        if (at.y < road + 2) {
            at.y = road + 2;
            // From its first landing a candy moves with the road, and each bounce has half the
            // speed: falling at 80, it rises at 40.
            speed = {-pace, -speed.y / 2};
        }
        candy.at(at);
        candy.angle(candy.angle() + 3 * std::abs(speed.y) * frame_time());
        if (at.x < -_Screen.width) candy.destroy();
    }
    // Removed only after the loop, since erasing inside it would invalidate its iterators. A
    // destroyed candy is known by its empty handle.
    std::erase_if(spilled, [](const Spilled& one) { return !one.obj; });
}
