#include "scenes/main/startup_manager.h"

#include "core/global.h"
#include "core/manager.h"
#include "net/multiplayer.h"
#include "render/view/camera_manager.h"
#include "render/view/graphic_manager.h"
#include "ui/hud/gameplay.h"
#include "world/edit/record.h"

void Startup__Manager::_Start() {
    state = mag->Term__Tutorial__Start() ? tutorial : mag->multi->Term() ? multiplayer : single;
    Global.tutorial.is_Review = false;  // or each later world would be replaced, too
    constexpr float close = 0.25f;
    mag->camera->Size__Refresh(close);
    camera = Curve::line(state == tutorial ? 1 : 0.75f, close, mag->camera->zoom.size);
    Show(0, false);
    timer = 0;
    step = 0;
}

// The parts of the HUD that belong to this variant, at a share of the opacity that each of them ends with.
void Startup__Manager::Show(float share, bool touchable) {
    for (const HUD_Part& part : UI__Gameplay::Opening_Parts()) {
        if (state == tutorial && !part.tutorial) continue;
        if (state == multiplayer ? part.single : part.room) continue;
        for (const Sprite sprite : part.sprites) sprite.alpha(share * part.alpha);
        for (const Label label : part.labels) label.alpha(share * part.alpha);
        for (const Collider collider : part.colliders) collider.enabled(touchable);
    }
    // A button that has nothing to do stays dim.
    if (state == single) Tile__Record::Refresh(share);
    if (state == multiplayer) UI__Gameplay::Player__Refresh(share);
}

void Startup__Manager::Zoom__End() {
    mag->camera->Size__Refresh(mag->camera->zoom.size);
    mag->graphic->Refresh__Now();
}

void Startup__Manager::_Update() {
    // In the tutorial the controls wait until the camera has drawn back.
    if (state == tutorial && step == 0) {
        if (Term_Timer_Step(step, timer, camera.end(), true)) Zoom__End();
        else mag->camera->Size__Refresh(camera.at(timer));
        return;
    }
    const bool done = Term_Timer(timer, camera.end(), false);
    if (state != tutorial && !done) mag->camera->Size__Refresh(camera.at(timer));
    if (state != tutorial && done) Zoom__End();
    Show(done ? 1 : timer / camera.end(), done);
    if (done) mag->Startup__End();
}
