#include "audio/sound_manager.h"
#include "core/main.h"
#include "core/manager.h"
#include "core/screen.h"
#include "core/state_ids.h"
#include "input/input_manager.h"
#include "render/view/converter_position.h"
#include "ui/hud/gameplay.h"
#include "ui/hud/storage.h"
#include "world/edit/toggle.h"
#include "world/grid/manager.h"

using Storage = UI__Gameplay__Storage;

static void Enter(int S) {
    Main.State__Set(S);
    Storage::button_Toggle_Mode_Sprite.name(S == _State.gameplay.active ? "UI_Gameplay_Toggle_Mode"
                                                                        : "UI_Gameplay_Toggle_Mode_Leave");
    mag->tile->Change__Refresh();
    mag->sound->Tap();
}

void UI__Gameplay__Toggle_Mode::_Start() {
    if (!UI__Gameplay::Term__Special()) Enter(_State.gameplay.toggle);
}

void UI__Gameplay__Toggle_Mode::Close() { Enter(_State.gameplay.active); }

static void Switch() {
    const Spot cell = Converter__Position::World__To__Tile_World(mag->input->Tap__World());
    if (mag->tile->Inside__Y(cell.y)) Tile__Toggle::Trigger_Origin(cell, Tile__Toggle::type.editor, false);
}

const Listed_Screen gameplay_toggle{{
    .state = _State.gameplay.toggle,
    .pass = Pass::gameplay,
    .taps = {{&Storage::button_Toggle_Mode_Sprite, UI__Gameplay__Toggle_Mode::Close}},
    .outside = Switch,
    .back = UI__Gameplay__Toggle_Mode::Close,
}};
