#include "blocks/drawing/effect.h"

#include <array>

#include "blocks/drawing/shown.h"
#include "blocks/items.h"
#include "blocks/nature/element.h"
#include "core/base_timers.h"
#include "core/global.h"
#include "core/sprite_depth.h"
#include "engine/sprite.h"
#include "render/sky/background_manager.h"
#include "world/grid/manager.h"

namespace {

constexpr float alpha_Standard = 0.35f, alpha_Min = 0.28f, alpha_Astronomical = 0.5f, scale_Min = 0.9f;
constexpr float stay = 0.5f, fade = 1, recycle_Time = 5;

Shown_Cells<std::array<std::uint16_t, _Tile::depth.number>> glowing;  // the kind that glows on each layer
struct Glow {
    Sprite sprite;
    bool steady;
};
std::vector<Glow> pool;  // the first ones are in use
std::size_t used;
Obj glows;  // of all glows, that of the cells on show
float recycle;

// All glows swell and sink together: 1 large, 2 sinking, 3 small, 4 growing.
struct {
    int step = 1;
    float timer = 0;
} pulse;

void show_pulse(const Glow& glow) {
    const float time = pulse.timer / fade, small = pulse.step == 1   ? 0
                                                   : pulse.step == 2 ? time
                                                   : pulse.step == 3 ? 1
                                                                     : 1 - time;
    const float scale = 1 + (scale_Min - 1) * small;
    glow.sprite.obj.scale({scale, scale});
    glow.sprite.alpha(alpha_Standard + (alpha_Min - alpha_Standard) * small);
}

void show(Glow& glow, const Item::Light& light, int o) {
    const Sprite sprite = glow.sprite;
    sprite.obj.active(true);
    sprite.obj.at(mag->tile->clss[o].obj.at() + light.at);
    sprite.size(light.size, light.size);
    sprite.color(light.color);
    sprite.depth(light.back ? _Sprite.depth.tile_Effect_Back : _Sprite.depth.tile_Effect_Front);
    glow.steady = light.astronomical;
    if (!light.astronomical) return show_pulse(glow);
    sprite.obj.scale({1, 1});
    sprite.alpha(alpha_Astronomical);
}

bool shines(const Item::Light& light, int X, int Y, int D) {
    const int state = mag->tile->Toggle_State(X, Y, D);
    switch (light.when) {
        case Item::never: return false;
        case Item::always: return true;
        case Item::on: return state == 1;
        case Item::dark_On: return state == 1 && Block__Effect::Term__Light__Tile_Effect(Y);
        case Item::dark_Lit: return state >= 1 && Block__Effect::Term__Light__Tile_Effect(Y);
        case Item::dark_Or_Wet:
            if (Block__Nature__Element::Term__Wet(X, Y)) return true;
            [[fallthrough]];
        case Item::dark: return Block__Effect::Term__Light__Tile_Effect(Y);
    }
    return false;
}

}

bool Block__Effect::Term__Light__Tile_Effect(float Position_Tile_Y) {
    return mag->bg->period.Term__Night() || mag->tile->Under__Horizon(Position_Tile_Y);
}

void Block__Effect::Init() {
    Clear();
    pool.clear();
    used = 0;
    recycle = 0;
    pulse = {};
    glows = {};
}

void Block__Effect::Check(int I, int X, int Y) {
    const Item::Light& light = Item_Of(I).light;
    if (!light.when || !Global.setting.graphic.is_Light) return;
    const int d = _Tile.tiles[I].depth;
    if (!shines(light, X, Y, d)) return;
    if (auto* kinds = glowing.At(X, Y)) (*kinds)[d] = static_cast<std::uint16_t>(I);
}

void Block__Effect::Remove(int X, int Y) { glowing.Remove(X, Y); }
void Block__Effect::Clear() { glowing.Clear(); }

void Block__Effect::_Set() {
    if (!glows) glows = object(mag->tile->root);
    used = 0;
    glowing.Each([](int, int, int o, const auto& kinds) {
        for (const int kind : kinds) {
            if (!kind) continue;
            if (used == pool.size()) pool.push_back({sprite(glows, "Tile_Effect_Light_Circle"), false});
            show(pool[used++], Item_Of(kind).light, o);
        }
    });
    for (std::size_t i = used; i < pool.size(); ++i) pool[i].sprite.obj.active(false);
}

int Block__Effect::Shown() { return static_cast<int>(used); }

void Block__Effect::_Update() {
    if (used) {
        const bool next =
            Timers::Term_Timer_Step_Loop(pulse.step, 1, 4, pulse.timer, pulse.step % 2 ? stay : fade, true);
        if (next || pulse.step % 2 == 0)
            for (std::size_t i = 0; i < used; ++i)
                if (!pool[i].steady) show_pulse(pool[i]);
    }
    // What a moment ago was needed may soon be needed again: the rest goes slowly.
    if (pool.size() > used && Timers::Term_Timer(recycle, recycle_Time, true)) {
        pool.back().sprite.obj.destroy();
        pool.pop_back();
    }
}
