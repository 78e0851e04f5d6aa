// Any effect, beside the player.
#include "core/manager.h"
#include "drive/world_commands.h"
#include "effect_names.h"
#include "player/manager.h"
#include "render/effects/effect.h"
#include "world/edit/explode.h"
#include "world/grid/spot.h"

namespace {

int effect_named(const std::string& word) {
    const int id = std::ranges::find(effect_names, word) - std::begin(effect_names);
    if (id >= Effect__Manager::_id.number) throw Failure{"no such effect; one is air_Kiss.heart.side"};
    return id;
}

// DX and DY are units from the player's feet. A direction, a type and a colour (ff8000) may follow.
void effect(const Words& words) {
    in_world();
    const Vec2 at = mag->player->phy.position.world + Vec2{number_of(words[2]), number_of(words[3])};
    const int direction = words.size() > 4 ? whole_of(words[4]) : 1, type = words.size() > 5 ? whole_of(words[5]) : 0;
    const Color color = words.size() > 6 ? rgb(std::strtoul(words[6].c_str(), nullptr, 16)) : Color{};
    mag->effect->Set__Type__Color(effect_named(words[1]), at, type, color, direction);
}

void blast(const Words& words) {
    in_world();
    Tile__Explode::Receive__Range(Spot(whole_of(words[1]), whole_of(words[2])), whole_of(words[3]));
}

}  // namespace

std::vector<Command> effect_commands() { return {{"effect NAME DX DY", effect}, {"blast X Y STEP", blast}}; }

// How many run: of all, or of one name.
std::string effects_report(const Words& words) {
    in_world();
    const int id = words.size() > 2 ? effect_named(words[2]) : -1;
    return std::to_string(std::ranges::count_if(effect_pool().effects, [&](const Effect& effect) {
        return effect.active && (id < 0 || effect.effect_Id == id);
    }));
}
