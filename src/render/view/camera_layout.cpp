/*
 * Changes the controls to the layout for building at the widest view, and back again. The two
 * methods work as a pair: Zoom__UI__Max keeps the player's is_Tile_Change before setting it, and
 * Zoom__UI__Reset clears it only if it was off before. Calling the first twice in a row would keep
 * its own true and leave the mode on afterwards.
 */
#include "character/states/term.h"
#include "core/manager.h"
#include "player/manager.h"
#include "render/view/camera_manager.h"
#include "ui/hud/gameplay.h"
#include "ui/hud/gameplay_parts.h"
#include "ui/instruments/instruments.h"
#include "ui/manager.h"

// The controls at the widest view, which is for building.
using HUD = UI__Gameplay;

void Camera__Manager::Zoom__Button__Refresh() const { HUD::button_Zoom_Label.text(std::to_string(zoom.step + 1)); }

void Camera__Manager::Zoom__UI__Max() {
    zoom.temp_Is_Tile_Change = std::exchange(mag->player->is_Tile_Change, true);
    HUD::Enable__Period__Coord(false);
    HUD::Enable__Storage(false);
    HUD::storage_Bg_Obj.active(true);
    UI__Gameplay__Window::Disable();
    mag->ui->gameplay_Control.active(false);
    HUD::video_Button_Root.active(false);
    UI__Gameplay__Free_Candy::Disable();
    HUD::Shadow__Enable(false);
    HUD::Top_Left__Enable(true);
    HUD::Zoom_Out__Enable(true);
    Actives(HUD::bottom_Pivots, true);
    HUD::Toolbar__Enable(true);
    HUD::Shovel__Refresh();
    HUD::Roots__Enable(false);
}

void Camera__Manager::Zoom__UI__Reset() {
    if (!zoom.temp_Is_Tile_Change) mag->player->is_Tile_Change = false;
    HUD::Zoom_Out__Enable(false);
    // A special screen hides the whole bottom and the top left; a special state of the player
    // hides just the toolbar and the shovel. With neither, the bottom and the toolbar stay as the
    // wide view left them.
    const bool screen = HUD::Term__Special(), special = term.Special(mag->player->state);
    if (screen) {
        Actives(HUD::bottom_Pivots, false);
        UI__Gameplay__Instrument::Tutorial();
    }
    if (screen || special) {
        HUD::Toolbar__Enable(false);
        HUD::button_Shovel_Root.active(false);
    } else {
        HUD::Shovel__Refresh();
    }
    HUD::Top_Left__Enable(!screen);
    HUD::Enable__Period__Coord(true);
    HUD::Enable__Storage(true);
    mag->ui->gameplay_Control.active(true);
    UI__Gameplay__Video::Enable();
    UI__Gameplay__Free_Candy::_Start();
    HUD::Shadow__Enable(true);
    HUD::Roots__Enable(true);
}
