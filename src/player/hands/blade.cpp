// What a swung blade meets: other players, explosives, fragile tiles, things, switches, bubbles.
#include "audio/sound_manager.h"
#include "character/dressing/handheld_ids.h"
#include "character/manager.h"
#include "character/states/rules_hand.h"
#include "core/palette.h"
#include "net/protocol/effects.h"
#include "net/protocol/objects.h"
#include "objects/objects_manager.h"
#include "player/could.h"
#include "player/effect.h"
#include "player/hands/posture.h"
#include "player/others.h"
#include "render/effects/manager.h"
#include "render/view/camera_manager.h"
#include "world/edit/change.h"
#include "world/edit/explode.h"
#include "world/edit/toggle.h"
#include "world/grid/manager.h"
#include "world/grid/term.h"
#include "world/physics/manager.h"

namespace {

using World = Physics__Manager;
using Sparks = Effect__Type__Handheld;
constexpr auto& se = _Sound::_id.se;
constexpr auto& reach = Character__State__Standard__Action__Handheld::_slash.reach;

// A handheld id below the first light sabre wraps to a huge unsigned number, so one comparison
// with the table size turns both it and an index past the last colour into white. The first id
// plus 2 gives index 2, light green.
Color Spark(const Actor& Who) {
    using P = struct _Palette;
    static constexpr Color sabers[] = {P::red,         P::_yellow._3,        P::_green.light,
                                       P::_blue.light, P::_purple._light._1, P::_pink.a._0_5};
    const unsigned saber = Who.Handheld__Id() - first_of(handheld_id.light_Saber);
    return saber < std::size(sabers) ? sabers[saber] : P::white;
}

// The middle is counted from the origin's place, with height going downward from the origin's
// cell: a tile of 1 by 1 gives {0.5, 0.5} cells, one of 2 by 3 gives {1, -0.5}.
void Spark__Tile(const Tile__Manager::_Origin& Origin) {
    const auto& size = _Tile.tiles[Origin.id].size;
    const Vec2 middle = Vec2{size.width / 2.f, 1 - size.height / 2.f} * _Tile::pixel_Size;
    Sparks::Hit_Spark_(Origin.position.place() + middle, Spark(ply()));
}

// Someone on a mount or a bicycle gets a message to unseat him instead of being stunned. The spark
// is drawn here and also sent with its colour, as the receivers can't take it from their own
// player's blade.
void Hit(Actor& Guest) {
    static constexpr States unseated = under(_id.sheep, _id.horse, _id.cow, _id.bicycle, _id.motorcycle);
    if (unseated(Guest.state)) send(messages::unseat, Guest.name);
    else Others::Stun(Guest);
    const Vec2 middle = Guest.phy.position.world + Guest.phy.collider.middle;
    Sparks::Hit_Spark_(middle, Spark(ply()));
    send(messages::effect_Color, Effect__Manager::_id.hit.spark, middle, Spark(ply()), Sparks::_hit_Spark.number);
}

// Two blades that meet only flash.
void Clash(const Actor& Guest, Vec2 Blade) {
    if (!held.Slash__Action(Guest.state) || Guest.phy.direction == phy().direction) return;
    const Vec2 other = Others::Position(Guest) + Vec2{reach.position.x * Guest.phy.direction, reach.position.y};
    // Twice the radius, because each of the two blades brings a reach of its own.
    if (!Arithmetic::Position_Inside_Range(other, Blade, reach.radius * 2)) return;
    Sparks::Hit_Spark_(Blade, Spark(ply()));
    Sparks::Hit_Spark_(other, Spark(Guest));
    mag->sound->Play(se.light_Saber_Hit);
}

// Where the blade passes. Nobody is hit twice.
bool Slash__Guests(std::initializer_list<Vec2> Places) {
    bool hit = false;
    for (Actor* guest : guests()) {
        if (seat.other.Armoire(guest->state)) continue;
        // One touched place is enough, so a guest within reach of two places still gets a single
        // Hit. Blades are compared just for those who weren't touched.
        const bool touched =
            std::ranges::any_of(Places, [guest](Vec2 at) { return Others::Term__Touches(*guest, at, reach.radius); });
        if (touched) Hit(*guest);
        else
            for (const Vec2 at : Places) Clash(*guest, at);
        // A clash doesn't count as a hit, so by itself it brings no shake from Felt.
        hit |= touched;
    }
    return hit;
}

bool Slash__Explode(Spot Cell) {
    if (!Tile__Term::Interact__Explode(mag->tile->Origin_Id(Cell, _Tile::depth.front))) return false;
    // A tile may cover several cells. The explosion is added at its origin, whichever of its cells
    // the blade met.
    const auto origin = mag->tile->Origin(Cell, _Tile::depth.front);
    Tile__Explode::Add(origin.position);
    Spark__Tile(origin);
    Player__Guide::Count(Deed::explode_Slash, origin.id);
    return true;
}

// Nobody cuts the rope that he hangs on.
bool Slash__Tile_Break(Spot Cell) {
    if (!mag->tile->Inside__Y(Cell.y)) return false;
    // The whole column is spared, whatever the row: who climbs at x = 12 breaks nothing in column
    // 12, but still cuts in column 13.
    if (term.Standard__Interact__Climb(ply().state) && Cell.x == phy().position.tile.x) return false;
    bool broke = false;
    // The loop doesn't stop at the first fragile tile, so one slash can break several layers of
    // the same cell.
    for (int d = 0; d <= _Tile::depth.text; ++d) {
        const auto origin = mag->tile->Origin(Cell, d);
        if (!Tile__Manager::Term__Break__Type(origin.id, _Tile::_break.hit.slash)) continue;
        Tile__Change::Change_Check_Remove(origin.position, d, Tile__Change::_remove.effect_Type._break);
        Spark__Tile(origin);
        broke = true;
    }
    return broke;
}
bool Slash__Tile_Break(Spot First, Spot Second) {
    // Both cells are tried even if the first one broke, as these are two separate initializers.
    // The comparison keeps a cell from being struck twice when both offsets fall into it, and the
    // sound is played once for the two.
    const bool first = Slash__Tile_Break(First), second = Second != First && Slash__Tile_Break(Second);
    if (first || second) Player__Sound::Play__Send(se.tile_Break);
    return first || second;
}

bool Slash__Objects(Vec2 Blade) { return mag->objects->Hit_Slash(Blade, reach.radius, Spark(ply())); }

// Pos is an offset from the player, not a place in the world.
void Slash__Toogle(Vec2 Pos) {
    Shared::Toogle__End();
    Tile__Toggle::Trigger_Origin(World::Position_Offset_Tile(phy(), Pos), Tile__Toggle::type.hit.slash, false);
    Character__Manager::Action__Tile(phy(), Pos, true);
}

void Felt() {
    mag->camera->Shake(Camera__Manager::_shake.common);
    const bool saber = in(handheld_id.light_Saber, ply().Handheld__Id());
    Player__Sound::Play__Send(saber ? se.light_Saber_Hit : se.umberlla.hit);
}

}  // namespace

// If something explodes, the blade hits nothing else.
void Weapon::Slash__Action__Interact(Vec2 Pos, int Eff_Dir) {
    // Eff_Dir is the side to which the blade and its two cells are laid out, and may differ from
    // the way the player faces.
    const Vec2 blade = World::Position_Offset(phy(), reach.position, Eff_Dir);
    const Spot near = World::Position_Offset_Tile(phy(), Could::blade[0], Eff_Dir);
    const Spot far = World::Position_Offset_Tile(phy(), Could::blade[1], Eff_Dir);
    bool hit = Slash__Guests({blade});
    // Guests have already been hit by now. If the near cell explodes, the far one isn't tried, and
    // the return skips fragile tiles, things, switches and bubbles. Felt runs here even if no
    // guest was touched.
    if (Slash__Explode(near) || Slash__Explode(far)) return Felt();
    // The results are joined with |=, which doesn't short-circuit: a broken tile must not keep the
    // blade from the things behind it. Switches and bubbles add nothing to hit, so meeting them
    // alone is not felt.
    hit |= Slash__Tile_Break(near, far);
    hit |= Slash__Objects(blade);
    Slash__Toogle(Pos);
    mag->effect->Interact__Rect(blade, reach.radius);
    if (hit) Felt();
}

// Who sits reaches the cell beside the seat and the one above it. Explosives are safe.
void Weapon::Slash__Interact() {
    constexpr Vec2 low{13, 0}, high{13, 16};
    const Vec2 at_Low = World::Position_Offset(phy(), low), at_High = World::Position_Offset(phy(), high);
    bool hit = Slash__Tile_Break(World::Position_Offset_Tile(phy(), low), World::Position_Offset_Tile(phy(), high));
    hit |= Slash__Guests({at_Low, at_High});
    hit |= Slash__Objects(at_Low);
    hit |= Slash__Objects(at_High);
    Slash__Toogle(low);
    Slash__Toogle(high);
    // Bubbles are met at the usual reach of the blade, not at the two places used for guests and
    // things.
    mag->effect->Interact__Rect(World::Position_Offset(phy(), reach.position), reach.radius);
    if (hit) Felt();
}
