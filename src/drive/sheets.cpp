#include "drive/sheets.h"

#include "core/manager.h"
#include "drive/figure_commands.h"
#include "drive/world_commands.h"

static constexpr Command kinds[] = {
    {"tiles", tiles_sheet},    {"poses", poses_sheet},   {"states", states_sheet}, {"face", items_sheet},
    {"head", items_sheet},     {"hat", items_sheet},     {"body", items_sheet},    {"foot", items_sheet},
    {"handheld", items_sheet}, {"things", things_sheet}, {"herd", herd_sheet},     {"icons", icons_sheet},
};

void sheet(const Words& words) {
    std::string known;
    for (const Command& kind : kinds) {
        known.append(" ").append(kind.form);
        if (words[1] != kind.form) continue;
        if (!mag) new_world({"new", "100", "100", "plane", "grass.light"});
        return kind.run(words);
    }
    throw Failure{"not one of:" + known};
}
