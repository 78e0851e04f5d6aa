/*
 * Moves, shakes and zooms the camera of the world. The camera hangs on shake_Obj, that on
 * position_Obj and that on the player's root, so the offsets add up and neither movement has to
 * know of the other. Each frame _Update carries on whatever zoom, shake or move is running.
 * Camera__Display answers where a place of the world lies in the view.
 */
#include "render/view/camera_manager.h"

#include "audio/sound_manager.h"
#include "core/manager.h"
#include "core/screen_fit.h"
#include "player/manager.h"
#include "render/sky/background_manager.h"
#include "render/view/graphic_manager.h"
#include "ui/hud/gameplay.h"
#include "ui/instruments/instruments.h"
#include "world/grid/manager.h"

void Camera__Manager::Init__1() {
    mag->player->root = object(mag->player->obj);
    position_Obj = object(mag->player->root);
    shake_Obj = object(position_Obj);
    position_Obj.at(_position.standard);
    ::camera(Layer::world) = {.obj = shake_Obj, .size = zoom.size};
}

// Needs shake_Obj from Init__1; the dark in turn hangs on the pivot of the mask, so it comes last.
void Camera__Manager::Init__2() {
    zoom.active = false;
    Size__Set(zoom.step = 1);
    Zoom__Button__Refresh();
    view_Mask.Init(shake_Obj);
    dark.Init(view_Mask.pivot);
}

void Camera__Manager::_Update() {
    Zoom__Update();
    Shake__Update();
    Position__Update();
}

// All that fills the view grows with it.
void Camera__Manager::Size__Refresh(float Size) {
    ::camera(Layer::world).size = Size;
    view_Mask.Pivot__Scale__Refresh();
    ScaleSet(mag->bg->period.root, Size);
}

void Camera__Manager::Zoom__Button__Refresh() const {
    UI__Gameplay::button_Zoom_Label.text(std::to_string(zoom.step + 1));
}

void Camera__Manager::Zoom__Input() {
    Add_Loop(zoom.step, 0, zoom.step_Max, positive, 1);
    // From the first step of 1 the button leads to 1.5, 2, 0.75 and 1 again. The curve starts at
    // the present size, so a press during a zoom goes on from there.
    zoom.size = zoom.sizes[zoom.step];
    Zoom__Button__Refresh();
    if (zoom.step == 0) UI__Gameplay__Instrument::Tutorial();  // its controls are back
    zoom.anim = Curve::line(zoom.time, Size(), zoom.size);
    zoom.timer = 0;
    zoom.active = true;
    // All steps but 0 widen the view, and the window needs its new cells at once. Step 0 narrows
    // it, so its reset waits for the end of the zoom, while the outer cells may still be seen.
    if (zoom.step) mag->graphic->Reset__Now();
    mag->sound->Tap();
}

void Camera__Manager::Zoom__Update() {
    if (!zoom.active) return;
    if (!Term_Timer(zoom.timer, zoom.time, false)) return Size__Refresh(zoom.anim.at(zoom.timer));
    Size__Refresh(zoom.size);
    zoom.active = false;
    if (zoom.step == 0) mag->graphic->Reset__Now();
}

void Camera__Manager::Shake(int Number, float Position_Offset) {
    // Replaces a shake that is still running. The standard one has 3 swings of 4 places, 0.05
    // seconds each: 0.6 seconds in all.
    shake = {true, Number, 0, 0, Position_Offset};
    Shake__Refresh();
}

// To the left, up, down and to the right: one swing.
void Camera__Manager::Shake__Refresh() const {
    constexpr Vec2 ways[] = {{-1, 0}, {0, 1}, {0, -1}, {1, 0}};
    shake_Obj.at(ways[shake.step] * shake.offset);
}

void Camera__Manager::Shake__Update() {
    if (!shake.active || !Term_Timer_Step_Loop(shake.step, 0, 3, shake.timer, 0.05f, true)) return;
    // Back at step 0 a swing is complete. After the last one the camera returns to its middle, or
    // it would stay off by the offset.
    if (shake.step == 0 && --shake.number < 1) {
        shake.active = false;
        return shake_Obj.at({});
    }
    Shake__Refresh();
}

void Camera__Manager::Position__Start(Vec2 Position) {
    constexpr float time = 1.5f;
    const Vec2 start = position_Obj.at();
    move = {start != Position, 0, Curve::line(time, start.x, Position.x), Curve::line(time, start.y, Position.y)};
}

void Camera__Manager::Position__Update() {
    if (!move.active) return;
    // The place is still set in the frame in which the time runs out, so the move ends exactly at
    // its goal.
    move.active = !Term_Timer(move.timer, move.x.end(), false);
    position_Obj.at({move.x.at(move.timer), move.y.at(move.timer)});
}

// The world is round: what lies beyond its end may be seen on the other side.
std::optional<Vec2> Camera__Display::At(Vec2 Pos, int Offset) {
    const float half = Camera__Manager::Size() / 2, beyond = MyBehaviour::TPS(Offset),
                length = MyBehaviour::TPS(mag->tile->_world_Size.width);
    Vec2 way = Pos - mag->player->phy.position.world;
    // Takes the shorter way round: in a world 1000 units long, from 990 to 10 is -980, which
    // becomes 20.
    way.x -= length * std::round(way.x / length);
    if (std::abs(way.x) >= half * _Screen.width + beyond) return {};
    if (std::abs(way.y) >= half * _Screen.height + beyond) return {};
    return mag->player->root.at() + way;
}
