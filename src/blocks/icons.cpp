#include <cctype>

#include "blocks/rule.h"
#include "objects/roster.h"
#include "world/edit/converter.h"

// Animals and vehicles are tiles only in menus and on the toolbar; in the world they are objects.
namespace {

using namespace rules;

// One picture for each coat, called after the species: "Objects_Slot_Pig_3" (content/pictures/objects/inks.h).
void Icon(Block__Drawing& b) {
    const int kind = Converter__Objects::Tile_Id__To__Kind_Id(b.t.id);
    const Species& species = species_of(kind);
    std::string word(species.name);
    word[0] = static_cast<char>(std::toupper(word[0]));
    b.Sprite__Setup(1, Name("Objects_Slot_").with(word) + (kind - species.kinds.start + 1));
}

constexpr Rule table[] = {
    {{id.nature.animal, id.vehicle.bicycle, id.vehicle.motorcycle, id.vehicle.car}, {.icon = Icon}},
    {{id.factory.ball, id.factory.square, id.beach.ball}, {.icon = Icon}},
    {{id.shop.toy.soccer, id.shop.toy.basketball, id.shop.toy.gacha.ball}, {.icon = Icon}},
};

}  // namespace

Theme Icons() { return {table}; }
