#include "audio/sound_manager.h"
#include "character/states/term.h"
#include "core/main.h"
#include "core/manager.h"
#include "core/screen.h"
#include "core/state_ids.h"
#include "input/input_manager.h"
#include "player/manager.h"
#include "render/view/converter_position.h"
#include "ui/hud/gameplay.h"
#include "ui/hud/gameplay_parts.h"
#include "ui/manager.h"
#include "world/grid/manager.h"

using Gameplay = UI__Gameplay;
using Storage = UI__Gameplay__Storage;

// All but the button that leads out again.
static void UI_Enable(bool Enable_) {
    Main.State__Set(Enable_ ? _State.gameplay.active : _State.gameplay.toggle);
    for (const Obj one :
         {Storage::button_Hide_Sprite.obj, Storage::button_Weather_Sprite.obj, Storage::button_Period_Sprite.obj,
          Storage::button_Background_Sprite.obj, Storage::button_Edit_Mode_Sprite.obj, Storage::button_Toggle_Obj,
          Storage::button_Sprite.obj, Gameplay::storage_Bg_Obj, Gameplay::button_Zoom_Root, Gameplay::button_Menu_Obj,
          Gameplay::button_Network_Sprite.obj, mag->ui->gameplay_Control})
        one.active(Enable_);
    Gameplay::Read_Outs__Enable(Enable_);
    if (!term.Special(mag->player->state)) {
        if (Gameplay::Term__Shovel()) UI__Gameplay__Toolbar::Enable(Enable_);
        else Gameplay::button_Shovel_Root.active(Enable_);
    }
    Storage::button_Toggle_Mode_Sprite.name(Enable_ ? "UI_Gameplay_Toggle_Mode" : "UI_Gameplay_Toggle_Mode_Leave");
    mag->tile->Change__Refresh();
    mag->sound->Tap();
}

void UI__Gameplay__Toggle_Mode::_Start() {
    if (Gameplay::Term__Special()) return;
    UI__Gameplay__Window::Disable();
    Gameplay::video_Button_Root.active(false);
    UI__Gameplay__Free_Candy::Disable();
    UI_Enable(false);
}

void UI__Gameplay__Toggle_Mode::Close() {
    UI_Enable(true);
    UI__Gameplay__Video::Enable();
    UI__Gameplay__Free_Candy::_Start();
}

static void Switch() {
    const Spot cell = Converter__Position::World__To__Tile_World(mag->input->Tap__World());
    if (mag->tile->Inside__Y(cell.y)) Tile__Toggle::Trigger_Origin(cell, Tile__Toggle::type.editor, false);
}

extern const Screen gameplay_toggle{
    .state = _State.gameplay.toggle,
    .pass = Pass::gameplay,
    .taps = {{&Storage::button_Toggle_Mode_Sprite, UI__Gameplay__Toggle_Mode::Close}},
    .outside = Switch,
    .back = UI__Gameplay__Toggle_Mode::Close,
};
