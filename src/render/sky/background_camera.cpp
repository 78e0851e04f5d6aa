/*
 * Fades the device's camera picture in and out over the sky and asks for permission first.
 * Input__Toggle either opens the confirm message or flips active; step then runs from off through
 * _in to on, and through _out back to off, with _Update moving it each frame. The three screens
 * lead from confirm to check and, where no camera is found, to deny. The soil sprites take the
 * opposite alpha throughout. A switch or a change of direction is accepted only while step is off
 * or on.
 */
#include "render/sky/background_camera.h"

#include "audio/sound_manager.h"
#include "core/global.h"
#include "core/main.h"
#include "core/manager.h"
#include "core/screen.h"
#include "core/screen_fit.h"
#include "core/sprite_depth.h"
#include "core/state_ids.h"
#include "render/sky/background_manager.h"
#include "ui/hud/window.h"
#include "ui/kit/dialog.h"
#include "ui/kit/message.h"
#include "ui/kit/wording.h"
#include "world/grid/manager.h"

namespace {

constexpr auto& text = text_Row.camera;

void Back__To__Game() {
    UI__Message::Disable(_State.gameplay.active, false);
    mag->sound->Tap();
}

}  // namespace

using Self = Background__Camera;
// Wraps a member function as a stateless callable for the screen tables; mag is read when the call
// happens, not when the tables are built.
template <void (Self::*Do)()>
constexpr auto call = [](auto&...) { (mag->bg->camera.*Do)(); };

const Listed_Screen camera_Confirm{{
    .state = _State.gameplay.camera.permissions.confirm,
    .taps = {{&UI__Message__Button__Prefab::ok__Root, call<&Self::Input__Permissions__Confirm__Ok>},
             {&UI__Message__Prefab::button__Close__Root, call<&Self::Input__Permissions__Confirm__Close>}},
    .outside = stays,
    .back = call<&Self::Input__Permissions__Confirm__Close>,
}};
const Listed_Screen camera_Check{{
    .state = _State.gameplay.camera.permissions.check,
    .update = call<&Self::Permissions__Check__Update>,
    .outside = stays,
}};
const Listed_Screen camera_Deny{{
    .state = _State.gameplay.camera.permissions.deny,
    .taps = {{&UI__Message__Prefab::button__Close__Root, call<&Self::Input__Permissions__Deny__Close>}},
    .outside = call<&Self::Input__Permissions__Deny__Close>,
    .back = call<&Self::Input__Permissions__Deny__Close>,
}};

bool Background__Camera::Term__WebCam() const { return !devices.empty(); }
bool Background__Camera::Term__Choice() const { return devices.size() > 1; }

void Background__Camera::Init() {
    constexpr float larger = 1.35f;
    // The parent is the period's root, so the period has to be set up first. The negative x scale
    // mirrors the picture.
    texture = sprite(mag->bg->period.root, "Webcam",
                     {.scale = {-larger, larger},
                      .width = _Screen.width + 2,
                      .height = _Screen.height + 2,
                      .depth = _Sprite.depth.bg.camera,
                      .alpha = 0,
                      .hidden = true});
}

// The first that looks at the player is the front one, and the first other one that at the back.
void Background__Camera::Init__Device__Check() {
    if (std::exchange(device_Inited, true)) return;
    devices = webcams();
    // Index 0 serves both directions unless there are several devices and one is a front camera.
    chosen[_direction.front] = chosen[_direction.back] = 0;
    const auto front = std::find_if(devices.begin(), devices.end(), [](const Webcam& one) { return one.front; });
    if (!Term__Choice() || front == devices.end()) return;
    chosen[_direction.front] = static_cast<int>(front - devices.begin());
    // The comparison becomes an index: a front camera at 0 gives 1 for the back, one at 2 gives 0.
    chosen[_direction.back] = front == devices.begin();
}

void Background__Camera::_Update() {
    if (step == off) return;
    webcam_update();
    constexpr float delay = 0.5f, speed = 2;
    if (step == _in && Term_Timer(timer, delay, false)) {
        // At speed 2 a full fade takes half a second: a frame of 0.02 s adds 0.04, so 25 frames.
        const float alpha = std::min(texture.alpha() + speed * time_Delta, 1.f);
        Step__Alpha__Set(alpha);
        if (alpha >= 1) step = on;
    } else if (step == _out) {
        const float alpha = std::max(texture.alpha() - speed * time_Delta, 0.f);
        Step__Alpha__Set(alpha);
        if (alpha > 0) return;
        // The swap or the closing waits for alpha 0, where the picture can no longer be seen.
        if (change_Direction) Step__In();
        else Camera__Close();
    }
}

void Background__Camera::Input__Toggle() {
    if (!ability().camera) {
        UI__Message::OK(_State.gameplay.camera.permissions.confirm, wording(text.confirm.title),
                        wording(text.confirm.content));
        return mag->sound->Tap();
    }
    if (!Term__Input__Toggle()) return;
    Input__Toggle_();
    mag->sound->Tap();
}

void Background__Camera::Input__Toggle_() {
    // Tested again because Permissions__Check__Update comes here without passing Input__Toggle.
    if (!Term__Input__Toggle()) return;
    active = !active;
    UI__Gameplay__Window::Refresh();
    if (active) return Step__In();
    step = _out;
    change_Direction = false;
}

void Background__Camera::Input__Choice(int I) {
    if (!Term__Choice() || !Term__Step__Static()) return;
    // While the camera is off the direction is just saved; Camera__Open reads it next time.
    if (I != Global.background.camera.direction) {
        Global::Save(Global.background.camera.direction, I);
        UI__Gameplay__Window::Refresh();
        if (active) {
            step = _out;
            change_Direction = true;
        }
    }
    mag->sound->Tap();
}

void Background__Camera::Step__In() {
    step = _in;
    timer = 0;
    Camera__Open();
    texture.alpha(0);
}

void Background__Camera::Camera__Open() {
    const int direction = Global.background.camera.direction;
    // Comparing gives 0 or 1, so a saved number outside the two directions still stays inside
    // chosen.
    const auto device = static_cast<std::size_t>(chosen[direction == _direction.back]);
    if (device < devices.size()) texture.obj.active(webcam_open(devices[device]));
}

void Background__Camera::Camera__Close() {
    active = false;
    step = off;
    webcam_close();
    texture.obj.active(false);
    Step__Alpha__Set(0);
}

// The soil behind the tiles makes way for it.
void Background__Camera::Step__Alpha__Set(float Aph) const {
    texture.alpha(Aph);
    const auto& soil = mag->tile->standard.soil;
    for (const Sprite one : {soil.surface_Front, soil.surface_Back, soil.inside_Front, soil.inside_Back})
        one.alpha(1 - Aph);
}

void Background__Camera::Check__Camera__Close() {
    // step is tested too, since during a fade-out active is already false.
    if (active || step != off) Camera__Close();
}

// ---- may the game use it?

void Background__Camera::Input__Permissions__Confirm__Ok() {
    // The fades share this timer, so it may hold an old value; the check needs its full half
    // second.
    timer = 0;
    Main.State__Set(_State.gameplay.camera.permissions.check);
}

// Nobody else has to be asked here: a camera that can be opened may be used.
void Background__Camera::Permissions__Check__Update() {
    if (!Term_Timer(timer, 0.5f, true)) return;
    ability().camera = !webcams().empty();
    if (!ability().camera)
        return UI__Message::Info(_State.gameplay.camera.permissions.deny, wording(text.deny.title),
                                 wording(text.deny.content), true);
    UI__Message::Disable(_State.gameplay.active, false);
    step = off;
    // Cleared so that Init__Device__Check looks again; Input__Toggle_ needs both the fresh list
    // and step at off.
    device_Inited = false;
    Init__Device__Check();
    Input__Toggle_();
}

void Background__Camera::Input__Permissions__Confirm__Close() { Back__To__Game(); }
void Background__Camera::Input__Permissions__Deny__Close() { Back__To__Game(); }
