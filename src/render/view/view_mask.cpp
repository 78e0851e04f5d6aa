#include "render/view/view_mask.h"

#include "character/dressing/manager.h"
#include "character/states/term.h"
#include "core/global.h"
#include "core/manager.h"
#include "core/screen_fit.h"
#include "core/sprite_depth.h"
#include "net/guest_manager.h"
#include "objects/objects_manager.h"
#include "player/manager.h"
#include "render/sky/background_manager.h"
#include "render/view/camera_manager.h"
#include "world/grid/manager.h"
#include "world/grid/term.h"
#include "world/tiles/ids.h"

namespace {

constexpr float levels[] = {0.2f, 0.4f, 0.6f};  // what a small, a middle and a large light add

// Does the player hide the eyes, or itself in something dark?
bool Term__Display__State(int S) {
    const auto& other = term.special.tile.other;
    return term.standard.action.hand.Cover__Eyes(S) || other.Armoire__Invisible(S) ||
           other.Tent__View_Mask__Invisible(S) || other.Coffin__Close(S);
}

bool Under__Horizon() { return mag->tile->Under__Horizon(mag->player->phy.position.tile.y + 1); }

// Adds a light so far away: in full nearby, and less and less up to eight tiles. True: it can't get any lighter.
bool Shine(float& Light, float Distance, int Level) {
    constexpr float near = 32, far = 128;
    if (Distance >= far || Level < 0 || Level >= _Tile::light.number) return false;
    Light += levels[Level] * (Distance > near ? 1 - Distance / far : 1);
    return Light >= 1;
}

void Approach(float& Value, float Target, float Speed) {
    const float step = Speed * MyBehaviour::time_Delta;
    Value = Value < Target ? std::min(Value + step, Target) : std::max(Value - step, Target);
}

}  // namespace

void Camera__View_Mask::Init(Obj Rig) {
    // Wide open, it must leave the corners of the view clear.
    const float corner = std::hypot(_Screen.width, _Screen.height) / 2;
    const int side = static_cast<int>(corner * 1.32f);
    root = object(Rig);
    pivot = object(root);
    sprite = ::sprite(pivot, "Camera_View_Mask",
                      {.width = side, .height = side, .depth = _Sprite.depth.view_Mask.front, .alpha = 0});
    Pivot__Scale__Refresh();
    Enable();
}

void Camera__View_Mask::Enable() {
    root.active(Global.setting.graphic.is_Mask);
    if (Global.setting.graphic.is_Mask) return;
    current = target = max;
    ScaleSet(sprite.obj, current);
}

void Camera__View_Mask::_Update() {
    if (!Global.setting.graphic.is_Mask) return;
    Check();
    Operation();
    Refresh();
    mag->camera->dark._Update();
}

void Camera__View_Mask::Pivot__Scale__Refresh() { ScaleSet(pivot, std::max(mag->camera->Size(), 1.f)); }

bool Camera__View_Mask::Term__Display_() const { return mag->bg->period.Term__Night() || Under__Horizon(); }
bool Camera__View_Mask::Term__Display() const {
    return mag->bg->camera.Term__Camera__View_Mask__Display() &&
           (Term__Display_() || Term__Display__State(mag->player->state));
}

void Camera__View_Mask::Check() {
    enable = Term__Display();
    if (!enable) return;
    lock_Max = mag->camera->Term__Zoom__Max();
    target = max;
    if (lock_Max) return;
    const auto& outfit = mag->player->dressing_Id;
    float base = min;
    if (!mag->bg->period.Term__Night()) base += middle;
    else if (!Under__Horizon()) base += large;
    if (Dressing__Manager::Term__Light__Middle(outfit)) base += middle;
    else if (Dressing__Manager::Term__Light__Small(outfit)) base += small;
    target = std::min(base, max);
    target += (max - target) * Light();
    if (Term__Display__State(mag->player->state)) target = std::min(target, 4.5f);
}

// The lights of the tiles, ring by ring, then those that others carry, then those of vehicles.
float Camera__View_Mask::Light() const {
    const auto& tile = *mag->tile;
    const auto& body = mag->player->phy.position;
    const auto [x, y] = Spot(body.tile);
    const float length = TPS(tile._world_Size.width);
    const auto far = [&](Vec2 at) {
        const Vec2 way = at - body.world;
        return std::hypot(way.x - length * std::round(way.x / length), way.y);
    };
    float light = 0;
    const auto cell = [&](int X, int Y, int D) {
        if (!tile.Inside__Y(Y)) return false;
        X = tile.Loop(X);
        const int id = tile.Id_(X, Y, D);
        if (!id || !Term__Tile__Light(id, X, Y, D)) return false;
        const auto& size = _Tile.tiles[id].size;
        const Vec2 middle{X + size.width / 2.f, Y + 1 - size.height / 2.f};
        return Shine(light, X == x && Y == y ? 0 : far(middle * _Tile::pixel_Size), Tile__Light__Level(id, X, Y, D));
    };
    for (int ring = 0; ring <= 9; ++ring)
        for (int d = _Tile::depth.middle; d < _Tile::depth.collider; ++d) {
            if (!ring && cell(x, y, d)) return 1;
            for (int j = 0; j < ring; ++j) {
                const int i = ring - j;
                if (cell(x + j, y + i, d) || cell(x + i, y - j, d) || cell(x - j, y - i, d) || cell(x - i, y + j, d))
                    return 1;
            }
        }
    for (const Carried_Light& one : mag->guest->Lights())
        if (Shine(light, far(one.position), one.level)) return 1;
    for (const Vec2 at : mag->objects->Vehicle__Lights())
        if (Shine(light, far(at), _Tile::light.middle)) return 1;
    return light;
}

void Camera__View_Mask::Operation() {
    const float quick = !enable || lock_Max ? 3 : 1;
    Approach(current, enable ? target : max, (max - min) * quick);
    float alpha = sprite.alpha();
    Approach(alpha, enable && !lock_Max ? alpha_Full : 0, alpha_Full * quick);
    sprite.alpha(alpha);
}

// The opening breathes: wide, narrower, narrow, wider.
void Camera__View_Mask::Refresh() {
    if (sprite.alpha() <= 0) return;
    constexpr float stay = 0.1f, fade = 0.5f;
    const float time = step % 2 ? stay : fade;
    Term_Timer_Step_Loop(step, 1, 4, timer, time, true);
    const float pulse = step == 1 ? 0 : step == 3 ? 1 : step == 2 ? timer / fade : 1 - timer / fade;
    ScaleSet(sprite.obj, current - pulse * (0.15f + 0.35f * (current - min) / (max - min)));
}

static bool Term__Christmas_Tree(int I) {
    constexpr auto& christmas = _Tile::id.christmas;
    return in(christmas.christmas_Tree, I) || in(christmas.hide.christmas_Tree, I);
}

// Lamps that can be switched shine when they are on; Christmas trees, traffic lights and what nature made always do.
bool Camera__View_Mask::Term__Tile__Light(int I, int X, int Y, int D) {
    if (!Tile__Term::Light(I)) return false;
    constexpr auto& id = _Tile::id;
    const bool switched = _Tile.tiles[I].toggle.state.max && !in(id.nature, I) && !Term__Christmas_Tree(I) &&
                          !in(id.street.traffic_Lights, I);
    return !switched || mag->tile->Toggle_State(X, Y, D) >= 1;
}

int Camera__View_Mask::Tile__Light__Level(int I, int X, int Y, int D) {
    const auto& kind = _Tile.tiles[I];
    const bool chain = kind.toggle.state.max && Term__Christmas_Tree(I);
    return std::min(kind.light_Level - 1 + (chain && mag->tile->Toggle_State(X, Y, D) >= 1), _Tile::light.number - 1);
}

void Camera__Dark::Init(Obj Parent) {
    sprite = ::sprite(
        Parent, "Camera_Dark",
        {.width = _Screen.width + 4, .height = _Screen.height + 4, .depth = _Sprite.depth.view_Mask.back, .alpha = 0});
}

void Camera__Dark::_Update() {
    Check();
    const auto& mask = mag->camera->view_Mask;
    const bool slow = mask.enable && !mask.lock_Max && target > current;
    Approach(current, target, max * (slow ? 1 : 3));
    constexpr Color moonlight = rgb(0x060F40), cave = rgb(0x000014);
    Color color = mag->bg->period.Term__Night() && !Under__Horizon() ? moonlight : cave;
    color.a = current;
    sprite.color(color);
}

// The smallest openings have it in full; a little light more, and it is gone.
void Camera__Dark::Check() {
    using Mask = Camera__View_Mask;
    const Mask& mask = mag->camera->view_Mask;
    if (mag->bg->period.Term__Night()) {
        view_Mask__Min = Mask::min + (Under__Horizon() ? 0 : Mask::large);
        view_Mask__Max = view_Mask__Min + Mask::small / 2;
    } else if (Under__Horizon()) {
        view_Mask__Min = Mask::min + Mask::middle;
        view_Mask__Max =
            view_Mask__Min + (Dressing__Manager::Term__Light__Middle(mag->player->dressing_Id) ? 0 : Mask::small);
    }
    const bool shown = mag->bg->camera.Term__Camera__View_Mask__Display() && mask.Term__Display_() &&
                       !mag->camera->Term__Zoom__Max() && mask.target < view_Mask__Max;
    target =
        shown ? std::clamp(1 - (mask.target - view_Mask__Min) / (view_Mask__Max - view_Mask__Min), 0.f, 1.f) * max : 0;
}
