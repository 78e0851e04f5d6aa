#include "ui/hud/hud.h"
#include "core/manager.h"
#include "core/screen.h"
#include "core/screen_fit.h"
#include "input/input_manager.h"
#include "ui/manager.h"

void UI__Gameplay::Init__First() {
    auto& hud = page<HUD>(::camera(Layer::ui).obj);
    const float side = _Screen._anchor.width_Half;
    // A little lower on higher screens, where the thumbs are.
    const float y = -8 - 0.5f * (_Screen._anchor.height - _Screen._height.standard);
    const Obj pad = mag->ui->gameplay_Control = object(hud.obj, {.y = y});

    const Obj arrows = object(pad, {.x = 30 - side, .y = -20});
    HUD_Part cross{.sprites = {sprite(arrows, "UI_Gameplay_Arrow_Key", {.depth = 10, .alpha = 0.5f})},
                   .alpha = 0.5f,
                   .tutorial = true};
    for (int y_ = -1; y_ <= 1; ++y_)
        for (int x = -1; x <= 1; ++x) {
            if (!x && !y_) continue;
            const unsigned keys = (x < 0 ? pad_Left : x ? pad_Right : 0u) | (y_ < 0 ? pad_Down : y_ ? pad_Up : 0u);
            const Obj piece = object(arrows, {.x = 18.f * x, .y = 18.f * y_});
            cross.colliders.push_back(collider(piece, {18, 18}));
            hud.pad.push_back({piece, keys});
        }
    hud.parts.push_back(cross);

    struct Round {
        const char* name;
        float x, y;
        unsigned keys;
    };
    for (const auto& [name, x, up, keys] :
         {Round{"UI_Gameplay_Jump", -20, -26, pad_Jump}, {"UI_Gameplay_Action", -48, -32, pad_Action}}) {
        const Sprite button = sprite(pad, name, {.x = side + x, .y = up, .depth = 10, .alpha = 0.5f});
        hud.pad.push_back({button.obj, keys});
        hud.parts.push_back(
            {.sprites = {button}, .colliders = {collider(button.obj, {28, 28})}, .alpha = 0.5f, .tutorial = true});
    }
}
