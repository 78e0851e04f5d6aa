#include "ui/hud/gameplay.h"

#include "core/manager.h"
#include "core/screen.h"
#include "core/state_ids.h"
#include "input/input_manager.h"
#include "player/manager.h"
#include "render/view/camera_manager.h"
#include "ui/hud/gameplay_parts.h"
#include "ui/hud/hud.h"
#include "ui/manager.h"
#include "ui/options/quit_game.h"
#include "world/edit/change.h"

bool UI__Gameplay::Pad__Shown() { return mag->ui->gameplay_Control.shown(); }

unsigned UI__Gameplay::Pad__Keys(Obj touched) {
    if (live<HUD>)
        for (const auto& [obj, keys] : live<HUD>->pad)
            if (obj == touched) return keys;
    return 0;
}

std::span<const HUD_Part> UI__Gameplay::Opening_Parts() { return live<HUD>->parts; }

// A touch on the world builds or erases, while the shovel is out.
static void Outside() {
    if (UI__Gameplay__Window::Term__Active()) return UI__Gameplay__Window::Disable();
    if (!UI__Gameplay::Term__Shovel() || !mag->player->is_Tile_Change || mag->camera->Term__Zoom__In()) return;
    const Vec2 at = mag->input->Tap__World();
    if (UI__Gameplay__Toolbar::slot.id.select == UI__Gameplay__Toolbar::slot.id.dropper)
        UI__Gameplay__Toolbar::Input_Dropper(at);
    else if (::camera(Layer::world).obj.angle() == 0) Tile__Change::Input(at);
}

extern const Screen gameplay_active{
    .state = _State.gameplay.active,
    .pass = Pass::gameplay,
    .outside = Outside,
    .back = UI__Gameplay__Quit_Game::Confirm,
};
