#include "core/global.h"
#include "core/palette.h"
#include "core/screen_fit.h"
#include "engine/random.h"
#include "scenes/title/parts.h"
#include "scenes/title/title.h"

// ---- clouds that pass by without end

static constexpr float band = 447;

void Title__Main::Cloud__Direction() { ScaleSetX(cloud__Root, Term_Language_Align_Right() ? -1 : 1); }

void Title__Main::Cloud__Update() {
    const float x = cloud__Loop__Pivot.at().x + 5 * time_Delta;
    PosSetX(cloud__Loop__Pivot, x >= band ? x - band : x);
}

// ---- stars that rise in four lanes, as finely drawn as the logo

static constexpr Look small{.width = 7, .height = 7, .depth = 4, .alpha = 0};

void Title__Main::Star__Init() {
    _star.step = Random__Range(4);
    for (int i = 0; i < 50; ++i) stars.push_back({sprite(star__Root, "", small)});
}

void Title__Main::Star__Active(Star& star) {
    const float range = _Screen.width / 2.f - 5, part = range / 2;
    const float lanes[] = {-range, 0, -part, part};
    const int lane = _star.step;
    const Obj obj = star.sprite.obj;
    obj.at({lanes[lane] + Random__Range(0.f, part), 0});
    ScaleSet(obj, Random__Range(0.7f, 1.f));
    Sprite_Refresh(star.sprite, "Title_Star", _star.steps[lane] == 0 ? 2 : 1);
    Add_Loop(_star.steps[lane], 0, 5, forward, 1);
    Add_Loop(_star.step, 0, 3, forward, 1);
    star.speed = Random__Range(5.f, 10.f);
    star.turn = Random__Range(180.f, 360.f) * (Random__Range(2) ? 1.f : -1.f);
    star.sprite.alpha(1);
    star.active = true;
}

void Title__Main::Star__Update() {
    for (Star& star : stars) {
        if (!star.active) continue;
        PosSetY(star.sprite.obj, star.sprite.obj.at().y + star.speed * time_Delta);
        star.sprite.obj.angle(star.sprite.obj.angle() + star.turn * time_Delta);
        star.active = star.sprite.obj.at().y < 160;
        if (!star.active) star.sprite.alpha(0);
    }
    if (!Term_Timer(_star.timer, 0.2f, true)) return;
    const auto idle = std::ranges::find(stars, false, &Star::active);
    if (idle != stars.end()) return Star__Active(*idle);
    stars.push_back({sprite(star__Root, "", small)});
    Star__Active(stars.back());
}

// ---- the colours of the sky, its deeper part and the town; another set with every turn of the theme

static constexpr auto& P = _Palette;
static constexpr Color palettes[7][3] = {
    {P._blue.a._1_25, P._blue.a._2_75, P._blue.a._2},    {P._orange.b._1_75, P._orange.b._2_5, P._orange.b._2_5},
    {P._green.a._1_5, P._green.a._2_5, P._green.a._2_5}, {P._greenblue._1, P._greenblue._1_75, P._greenblue._2},
    {P._blue.b._4, P._blue.b._5_5, P._blue.b._3},        {P._purple.a._0_5, P._purple.a._1, P._purple.a._2},
    {P._pink.a._0_5, P._pink.a._1_25, P._pink.a._1_25}};

// The first is the one the scene opens with; the others follow in an order drawn once.
void Title__Main::Background__Init() {
    for (int i = 0; i < 7; ++i) _bg.steps[i] = i;
    for (std::size_t i = 0; i < backgrounds.size(); ++i)
        Sprite_Color(backgrounds[i], palettes[0][i % 3], backgrounds[i].alpha());
    for (int i = 6; i > 1; --i) std::swap(_bg.steps[i], _bg.steps[Random__Range(1, i + 1)]);
}

void Title__Main::Background__Change() {
    if (Title::state != Title::__state.main) return;
    _bg.step = (_bg.step + 1) % 7;
    _bg.timer = 0;
    _bg.active = true;
}

void Title__Main::Background__Update() {
    if (!_bg.active) return;
    _bg.active = !Term_Timer(_bg.timer, 1, false);
    const float share = std::min(_bg.timer, 1.f);
    const auto& from = palettes[_bg.steps[(_bg.step + 6) % 7]];
    const auto& to = palettes[_bg.steps[_bg.step]];
    for (std::size_t i = 0; i < backgrounds.size(); ++i) {
        const auto blend = [&](float Color::*part) {
            return from[i % 3].*part + (to[i % 3].*part - from[i % 3].*part) * share;
        };
        Sprite_Color(backgrounds[i], {blend(&Color::r), blend(&Color::g), blend(&Color::b), 1}, backgrounds[i].alpha());
    }
}
