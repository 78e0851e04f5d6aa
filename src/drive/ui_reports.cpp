// What the player has chosen with the controls.
#include "drive/world_commands.h"
#include "tile_names.h"
#include "ui/hud/toolbar.h"

// What is selected (a slot from 1, dropper, eraser or none), then what the slots hold.
static std::string toolbar_report(const Words&) {
    const auto& id = UI__Gameplay__Toolbar::slot.id;
    std::string line = id.select == id.dropper  ? "dropper"
                       : id.select == id.eraser ? "eraser"
                       : id.select == id._null  ? "none"
                                                : std::to_string(id.select + 1);
    for (const auto& [tile, letter] : UI__Gameplay__Toolbar::slots) {
        line.append(" ").append(tile_names[tile]);
        if (!letter.empty()) line += "," + letter;
    }
    return line;
}

std::vector<Report> ui_reports() { return {{"toolbar", toolbar_report}}; }
