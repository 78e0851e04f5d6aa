/*
 * Tells whether what the player holds keeps him from the goal he is asked for, although its target
 * is within reach. The goal's rule gives the act and the tiles; the act decides whether the target
 * is sought in a thing to lift, at his lips or at his hand. The comparisons rely on the order of
 * Act's members, so a new act has to go into the right range.
 */
#include "character/dressing/handheld_term.h"
#include "objects/thing.h"
#include "player/could.h"
#include "player/names.h"
#include "progress/goals/goals.h"
#include "progress/goals/rule.h"
#include "progress/hints/hint.h"
#include "world/edit/converter.h"
#include "world/tiles/tile.h"

namespace {

using Goals::Act;

const Goals::Rule& rule() { return Goals::Current_Rule(); }

// A lamp that only a wire lights waits for no hand.
bool Term__Used(int I) {
    const auto& kind = _Tile.tiles[I];
    return rule().act < Act::explode || kind.toggle.action.start || kind.interacts[_Tile::interact.gacha];
}
// Any one layer below depth.collider is enough.
bool Term__There(Hints::Place At) {
    for (int d = 0; d < _Tile::depth.collider; ++d)
        if (const int id = Hints::Id_At(At, d); id > 0 && rule().tiles.has(id) && Term__Used(id)) return true;
    return false;
}
bool Term__Liftable() {
    // Null when there is nothing to lift. Rules list tiles, so the kind of the thing is converted
    // first.
    const Thing* const thing = By_Hand::Term__Pick__Objects__Up();
    return thing && rule().tiles.has(Converter__Objects::Kind_Id__To__Tile_Id(thing->kind_Id));
}

}  // namespace

bool Goals::Term__Hand_Full() {
    // Must come before rule(): until a goal is chosen current.id is -1, and this check fails for
    // it.
    if (!Term__Asked(current.id)) return false;
    const Act act = rule().act;
    const int held = ply().Handheld__Id();
    const bool empty = Held_Item::Empty(held);
    if (Act::lift <= act && act <= Act::throw_Up) return !empty && Term__Liftable();
    if (act == Act::kiss)
        return !(Held_Item::Standard(held) || Held_Item::Kiss(held) || Held_Item::Air_Kiss(held)) &&
               Term__There(Hints::Place::lips);
    if (act < Act::kiss || act > Act::change) return false;
    // For a tissue anything held is in the way, even where Could::Push() holds.
    return Term__There(Hints::Place::hand) && (!Could::Push() || (act == Act::take_Tissue && !empty));
}
