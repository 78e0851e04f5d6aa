/*
 * Defines the game settings page and the pages under it for display, graphics, toolbar,
 * exploration and the strong hand. Each List_Page is given a function that makes its rows, and the
 * rows work directly on Global.setting. Where a change must show elsewhere at once, the row
 * carries a callback for it. The page at the end leads to the others, and they lead back to it
 * through the shared parent.
 */
#include "core/manager.h"
#include "player/manager.h"
#include "render/view/camera_manager.h"
#include "render/view/graphic_manager.h"
#include "ui/hud/gameplay.h"
#include "ui/hud/video.h"
#include "ui/kit/note.h"
#include "ui/options/pages.h"

namespace options {
namespace {

constexpr auto& state = _State.option.setting.game;
constexpr auto& text = text_Row.menu._setting._game;
constexpr auto parent = back_to<game_settings>;
auto& setting = Global.setting;

std::vector<Row> ui_rows() {
    return {
        toggle("UI_Period", text._ui.period, setting.ui.period),
        toggle("Coordinate", text._ui.coord, setting.ui.is_Coord),
        toggle("Clock", text._ui.clock, setting.ui.is_Clock),
        toggle("Battery", text._ui.battery, setting.ui.is_Battery),
        toggle("Player_Name", text._ui.name, setting.ui.is_Name, [] { mag->player->Name_Refresh(); }),
        toggle("Tap_Effect", text._ui.touch_Effect, setting.ui.touch_Effect),
    };
}
const List_Page ui{{state.ui, text._ui.title, ui_rows, List_Page::six_Wide, parent}};

std::vector<Row> graphic_rows() {
    // Light and shadow need a refresh of the graphics, while the mask has a switch of its own in
    // the camera manager.
    const auto redraw = [] { mag->graphic->Refresh__Now(); };
    return {
        toggle("Light", text._graphic.light, setting.graphic.is_Light, redraw),
        toggle("Tile_Shadow", text._graphic.shadow, setting.graphic.is_Shadow, redraw),
        toggle("View_Mask", text._graphic.mask, setting.graphic.is_Mask, [] { mag->camera->view_Mask.Enable(); }),
    };
}
const List_Page graphic{{state.graphic, text._graphic.title, graphic_rows, List_Page::three, parent}};

// A toolbar that does not remember starts open.
void Toolbar__Save() {
    // With save_Status off this stores true, whatever the toolbar does now; with it on, it stores
    // what Term__Shovel returns.
    UI__Gameplay::Toolbar__Status__Save(!setting.toolbar.save_Status || UI__Gameplay::Term__Shovel());
}

std::vector<Row> toolbar_rows() {
    return {toggle("Toolbox", text._toolbar.save_Status, setting.toolbar.save_Status, Toolbar__Save)};
}
const List_Page toolbar{{state.toolbar, text._toolbar.title, toolbar_rows, List_Page::three, parent}};

std::vector<Row> explore_rows() {
    return {
        toggle("Explore", text._explore.explore_System, setting.explore.is_Explore),
        toggle("Network", text._explore.display_Multiplayer, setting.explore.display_Multiplayer),
        toggle("Slot_Mark", text._explore.menu_Mark_Show, setting.explore.menu_Mark_Show),
    };
}
const List_Page explore{{state.explore, text._explore.title, explore_rows, List_Page::three, parent}};

// One of two rows that exclude each other: a tap writes the row's own value, 0 or 1, instead of
// flipping a switch. Hand is captured by value because the tap comes after this call has returned.
Row hand(std::string_view Icon, int Side, int Hand) {
    const auto choose = [Hand] {
        UI__Note::Check__Saved(Global::Save(setting.player.strong_Hand, Hand));
        UI__Gameplay__Video::Button__Strong_Hand();
    };
    // Both sides are compared as zero or not zero, so a stored 2 would still mark the row of hand
    // 1, and one of the two rows is marked for any stored value.
    return {.icon = icon(Icon),
            .text = wording(text._player.strong_Hand) + ": " + wording(Side),
            .tap = choose,
            .chosen = (setting.player.strong_Hand != 0) == (Hand != 0)};
}
std::vector<Row> player_rows() {
    return {hand("Hand_Left", text._player.left, 0), hand("Hand", text._player.right, 1)};
}
const List_Page player{{state.player, text._player.title, player_rows, List_Page::three, parent}};

// The pages are template arguments of enter, so a new one must be declared above this function.
std::vector<Row> game_rows() {
    return {
        button("UI", text.ui, enter<ui>),
        button("Light", text.graphic, enter<graphic>),
        button("Time", text.period, enter<period_settings>),
        button("Sun", text.weather, enter<weather_settings>),
        button("Toolbox", text.toolbar, enter<toolbar>),
        button("Guide", text.guide, enter<hint_settings>),
        button("Explore", text.explore, enter<explore>),
        button("Pimo_Head", text.player, enter<player>),
    };
}

}  // namespace

// Stands outside the unnamed namespace because the hints page names it as its parent too.
const List_Page game_settings{{state.main, text.title, game_rows, List_Page::three, back_to<settings>}};

}  // namespace options
