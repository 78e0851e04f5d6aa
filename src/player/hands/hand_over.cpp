// What the outstretched hand takes from another's hand or from a roll of paper, and what it drops into a bin.
#include "audio/sound_manager.h"
#include "character/states/rules_hand.h"
#include "net/protocol/profiles.h"
#include "player/could.h"
#include "player/hands/pick.h"
#include "player/names.h"
#include "player/others.h"
#include "progress/explore_manager.h"
#include "progress/player_guide.h"
#include "world/grid/manager.h"
#include "world/physics/across.h"
#include "world/physics/manager.h"
#include "world/tiles/ids.h"

namespace {

using World = Physics__Manager;
constexpr auto& se = _Sound::_id.se;
constexpr auto& home = _Tile::id.home;
constexpr auto& hint = _Guide.id.tile;

constexpr Vec2 giver_Stands{13.5f, 8}, giver_Kneels{10.5f, 6}, hand_Range{12, 12}, shy_Range{32, 16};

// A family of tiles, and the hint that tells of it.
struct Place {
    int first, last, hint;
    constexpr Place(const auto& Tiles, int Hint) : first(first_of(Tiles)), last(last_of(Tiles)), hint(Hint) {}
};
constexpr Place tissues[] = {
    {home._object.roll_Paper, hint.home._object.roll_Paper.action},
    {home._object.hide.roll_Paper, hint.home._object.roll_Paper.action},
    {home._object.tissue_Box, hint.home._object.tissue_Box.action},
    {home.toilet.roll_Paper, hint.home.toilet.roll_Paper.action},
    {home.toilet.hide.roll_Paper, hint.home.toilet.roll_Paper.action},
};
constexpr Place bins[] = {
    {home.kitchen.bin, hint.home.kitchen.bin.discard},
    {home.toilet.closestool, hint.home.toilet.defecate.discard},
    {home.toilet.hide.closestool, hint.home.toilet.defecate.discard},
    {home.toilet.potty, hint.home.toilet.defecate.discard},
    {_Tile::id.park.bin, hint.park.bin.discard},
    {_Tile::id.street.bin, hint.street.bin.discard},
};

struct Found {
    int tile = _Tile::empty, hint = -1;
};
Found Reached(std::span<const Place> Places, Vec2 Pos, int Side = 1) {
    const Spot cell = World::Position_Offset_Tile(phy(), Pos, Side);
    for (const Place& place : Places) {
        const int tile = mag->tile->Origin_Id(cell, _Tile.tiles[place.first].depth);
        if (place.first <= tile && tile <= place.last) return {tile, place.hint};
    }
    return {};
}

// The guest who holds something out there, if the player's hand is empty.
Actor* Giver(Vec2 Pos) {
    if (!ply().Term__Handheld__Empty()) return nullptr;
    const Vec2 reach = World::Position_Offset(phy(), Pos);
    for (Actor* guest : guests()) {
        if (!term.standard.Give__Action__Common(guest->state) || Held_Item::Empty(guest->Handheld__Id())) continue;
        const Vec2 held_Out =
            World::Position_Offset(guest->phy, guest->state == _id.give.action ? giver_Stands : giver_Kneels);
        if (Arithmetic::Position_Inside_Range(Nearest(held_Out, reach), reach, hand_Range * 0.5f)) return guest;
    }
    return nullptr;
}

}  // namespace

bool Could::Take_Gift() {
    return Held_Item::Handheld_Get__Guest(ply().Handheld__Id()) && Giver(hand._action.position.toggle.standard);
}

// The taker decides. Who has given a flower away is left with a kiss.
bool Shared::Try_Handheld_Get__Guest(Vec2 Pos) {
    Actor* const guest = Giver(Pos);
    if (!guest) return false;
    const int gift = guest->Handheld__Id();
    const int left_With = Held_Item::Flower__Give(gift) ? handheld_id.empty.kiss : handheld_id.empty.standard;
    ply().Handheld__Change(gift);
    guest->dressing_Id[_Dressing::_type.handheld] = left_With;
    guest->Dressing__Refresh();
    send(messages::dressing, guest->name, _Dressing::_type.handheld, left_With);
    mag->sound->Play(se.pick);
    return true;
}

void Held::Give__Shy__Interact(Vec2 Pos_World) {
    if (!Held_Item::Give__Interact__Shy(ply().Handheld__Id())) return;
    for (Actor* guest : guests())
        if (Others::Term__Within(*guest, Pos_World, shy_Range)) Others::Shy(*guest);
}

bool Shared::Try_Handheld_Get__Tile(Vec2 Pos) {
    const Found roll = Reached(tissues, Pos);
    if (!roll.tile || !ply().Term__Handheld__Empty()) return false;
    ply().Handheld__Change(handheld_id.tissue.white);
    mag->sound->Play(se.tissue_Get);
    Player__Guide::Count(roll.hint, roll.tile);
    if (in(_id.sit, ply().state)) Player__Guide::Count(hint.home.furniture.small.sit.pick.up);
    mag->explore->Handheld_Get__Tile(roll.tile);
    return true;
}

bool Could::Take_Tissue(int Dir) {
    return Reached(tissues, hand._action.position.toggle.standard, Dir * phy().direction).tile;
}

bool Could::Bin_Tissue() {
    return Held_Item::Tissue(ply().Handheld__Id()) && Reached(bins, hand._action.position.toggle.standard).tile;
}

bool Shared::Try_Handheld_Drop__Tile(Vec2 Pos) {
    const Found bin = Reached(bins, Pos);
    if (!bin.tile || !Held_Item::Tissue(ply().Handheld__Id())) return false;
    ply().Handheld__Standard();
    mag->sound->Play(se.tissue_Brush);
    Player__Guide::Count(bin.hint, bin.tile);
    mag->explore->Reach(_Explore._id.handheld.tissue.bin);
    return true;
}
