// Tiles that are taken into the hand, put down again, put onto others or exchanged.
#include "player/hands/pick.h"

#include "audio/sound_manager.h"
#include "character/motion.h"
#include "character/states/rules_hand.h"
#include "net/multiplayer.h"
#include "net/passage.h"
#include "net/protocol/tiles.h"
#include "net/room/members.h"
#include "player/effect.h"
#include "player/names.h"
#include "progress/explore_manager.h"
#include "progress/player_guide.h"
#include "render/view/converter_position.h"
#include "world/edit/change.h"
#include "world/edit/items.h"
#include "world/edit/record.h"
#include "world/edit/toggle.h"
#include "world/grid/manager.h"
#include "world/grid/term.h"
#include "world/physics/manager.h"
#include "world/tiles/ids.h"

namespace {

using Passage = Network__Multiplayer__Passage;
using Origin = Tile__Manager::_Origin;
constexpr auto& pick_Down = Player__Part::hands.pick_Down;
constexpr int pick_Sound = _Sound::_id.se.pick, front = _Tile::depth.front;

int column(const Origin& Org, Spot At) { return mag->tile->Loop(At.x - Org.x); }

void Switch(Spot At, int D, int State) {
    Tile__Toggle::_State(At.x, At.y, D, State, 0, false);
    send(messages::tile_Toggle, At, D, State, 0, true);
}

// A television stays on or off while its remotes come and go.
void Change_Base(const Origin& Org, int D, int I) {
    const int toggle = mag->tile->Toggle_State(Org.position, D);
    Held::Tile__Replace(Org.position, D, I);
    const bool television =
        in(_Tile::id.home._object.hide.television, Org.id) || in(_Tile::id.home._object.hide.television, I);
    if (television && toggle != _Tile.tiles[I].toggle.state.init) Switch(Org.position, D, toggle);
}

// ---- up

// The item in this tile goes into the hand, and New takes its place. Most tiles are remembered, to come back just as
// they were: a hot cup stays hot.
void Take(const Origin& Org, int D, int New) {
    const int item = Converter__Change__Pick_Up__To::Handheld(Org.id, mag->tile->Toggle_State(Org.position, D));
    if (!Tile__Term::Interact__Pick__Unchange(Org.id)) Change_Base(Org, D, New);
    ply().Handheld__Change(item);
    if (!Tile__Term::Id__Pick__Handheld_Up__Skip_Record(Org.id)) ply().handheld_Tile_Id = Org.id;
}

// These two give the tile that was taken, or taken from; else 0.
int Pick_Up(Spot At, int D) {
    if (!ply().Term__Handheld__Empty() || !mag->tile->Inside__Y(At.y)) return _Tile::empty;
    const Origin org = mag->tile->Origin(At, D);
    const bool at_Foot = At.y == org.y - (_Tile.tiles[org.id].size.height - 1);
    const bool reached = Tile__Term::Interact__Pick__Squat(org.id) ? at_Foot : Tile__Term::Interact__Pick__Up(org.id);
    const int rest = Converter__Change__Pick_Up__Change::Tile(org.id, column(org, At));
    if (!reached || (Tile__Term::Interact__Pick__Change(org.id) && !rest)) return _Tile::empty;
    Take(org, D, rest);
    return org.id;
}
int Pick_Up(Spot At) {
    for (int d = 0; d < _Tile::depth.collider; ++d)
        if (const int taken = Pick_Up(At, d)) return taken;
    return _Tile::empty;
}

// ---- down

enum class Put { not_At_All, down, in_Exchange };

int Handheld__Down__Tile_Id() {
    if (ply().handheld_Tile_Id != _Tile::empty) return ply().handheld_Tile_Id;
    return Converter__Change__Pick_Down__To::Tile(ply().Handheld__Id(), phy().direction);
}

bool Term__Floor(Spot At) {
    return At.y == 0 || Collider_Terms::Term__Collider__Border__Top(mag->tile->colliders(At.x, At.y - 1));
}
bool Term__Stands(Held::Reach How, Spot At) {
    return offers(How == Held::overhead ? pick_Down.on_Border : pick_Down.squat) && Term__Floor(At);
}

// One more on a heap of buns, or under a tree that is full, makes no difference.
bool Term__Absorbs(int T, int H) {
    if (Tile__Term::Interact__Pick__Unchange(T)) return Converter__Change__Pick_Up__To::Handheld(T) == H;
    return in(_Tile::id.christmas.hide.christmas_Tree, T) && Held_Item::Gift_Box(H);
}

void Count__Put_Down(Held::Reach How, int H) {
    if (How == Held::at_Feet) Player__Guide::Count(Deed::put_Down, H);
    else Player__Guide::Count(_Guide.id.handheld.japanese_Reign_Title.up.pick.down, H);
}

// A lit lantern burns on.
void Keep_Lit(Spot At, int D, int H) {
    if (H == Held_Item::id.pumpkin_Lantern.on) Switch(At, D, Constants::on);
}

// What stands in the way turns red, or, where nothing does, the thing itself.
void Refuse(Spot At, int Tile) {
    const int depth = _Tile.tiles[Tile].depth;
    const Origin org = mag->tile->Origin(At, depth);
    if (org.id) Tile__Change::Cant_Add(org.position, org.id, mag->tile->_string(org.x, org.y, depth));
    else Tile__Change::Cant_Add(At, Tile, {});
}
// Who reaches out for a switch, or just up into the air, has put nothing down.
bool Term__Meant(Held::Reach How, Spot At) {
    constexpr auto& reach = hand._action.position.toggle;
    return !By_Hand::Term__Tile__Toggle__Action__Start(How == Held::overhead ? reach.up : reach.squat) &&
           (How == Held::at_Feet || Held::Term__Handheld__Down__State(How, At));
}

Put Put_Down(Spot At, Held::Reach How) {
    const int item = ply().Handheld__Id(), tile = Handheld__Down__Tile_Id();
    if (!mag->tile->Inside__Y(At.y) || !tile) return Put::not_At_All;
    const int depth = _Tile.tiles[tile].depth;
    const Origin org = mag->tile->Origin(At, depth);
    const int both = Converter__Change__Pick_Down__Change::Tile(org.id, item, phy().direction, column(org, At));
    const bool room = Tile__Change::Check_Add_Client(tile, org.position);

    if (both) {
        Player__Guide::Count(Deed::combine, org.id);
        Change_Base(org, depth, both);
        mag->explore->Pick__Handheld__Down__Tile__Change(both);
    } else if (Term__Absorbs(org.id, item)) {
        Player__Guide::Count(Deed::combine, org.id);
    } else if (Held::Term__Free(org.id) && room && Held::Term__Handheld__Down__State(How, At)) {
        Count__Put_Down(How, item);
        Held::Tile__Replace(At, depth, tile);
        Keep_Lit(At, depth, item);
    } else {
        const bool loose = Tile__Term::Interact__Pick__Squat(org.id) && !Tile__Term::Interact__Pick__Change(org.id) &&
                           !Tile__Term::Interact__Pick__Unchange(org.id);
        if (!loose || !room || !Term__Stands(How, At)) {
            if (Term__Meant(How, At)) Refuse(At, tile);
            return Put::not_At_All;
        }
        Take(org, depth, tile);
        Keep_Lit(org.position, depth, item);
        return Put::in_Exchange;
    }
    ply().Handheld__Change(ply().handheld_Hand_Id);
    return Put::down;
}

void Pick__Update() {
    Motion::Friction(ply());
    if (State::Term__Shown()) Shared::Action__End__State();
}

}  // namespace

void Held::Handlers(Player__Handlers& on) { on(_id.pick.handheld, Pick__Update); }

void Held::Tile__Replace(Spot Pos_Tile, int D, int I) {
    constexpr int silently = Tile__Change::_remove.effect_Type._null;
    const auto old = Tile__Record::Standing(Pos_Tile, D);
    Tile__Change::Remove(Pos_Tile, D);
    if (I) Tile__Change::Add(Pos_Tile, I);
    if (!I) {
        Tile__Record::Set(Tile__Record::_states::remove, old);
        Passage::Tile_Remove(Pos_Tile, D, silently, true);
    } else if (!old.id) {
        Tile__Record::Set(Tile__Record::_states::add, {Pos_Tile, I});
        Passage::Tile_Add(Pos_Tile, D, I, silently, {}, true);
    } else {
        Tile__Record::Set_Change(old, {Pos_Tile, I});
        Passage::Tile_Replace(Pos_Tile, D, I, silently, {}, true);
    }
}

// Where a guest may not build, the host keeps the grass, and what he puts there would be lost.
bool Held::Term__Free(int Tile_Id) {
    const auto& room = *mag->multi;
    const bool builds = !room.Term__Status__Client() || (room.building && !Room_Members::Term__Joining());
    return !Tile_Id || (builds && in(_Tile::id.nature.element.grass, Tile_Id));
}

bool Held::Term__Handheld__Down__State(Reach How, Spot Pos_Tile) {
    return (How == overhead && offers(pick_Down.up)) || Term__Stands(How, Pos_Tile);
}

// ---- at his feet

bool Held::Try_Handheld__Up() {
    const int taken = Pick_Up(phy().position.tile);
    if (!taken) return false;
    State::_Set(_id.pick.handheld.up);
    Player__Guide::Count(Deed::pick_Up, taken);
    return true;
}

bool Held::Try_Handheld__Down() {
    const Spot under_Foot = Converter__Position::World__To__Tile_World(phy().position.world);
    const Put put = Put_Down({under_Foot.x, under_Foot.y + 1}, at_Feet);
    if (put == Put::not_At_All) return false;
    State::_Set(put == Put::down ? _id.pick.handheld.down : _id.pick.handheld.change);
    return true;
}

// ---- above his head

bool Held::Try_Action__Up__Pick_Handheld_Up(Spot Pos_Tile) {
    const int taken = Pick_Up(Pos_Tile);
    if (!taken) return false;
    mag->sound->Play(pick_Sound);
    Player__Guide::Count(_Guide.id.tile.japanese._object.reign_Title.up.pick.up, taken);
    return true;
}

void Held::Action__Up__Check__Pick_Handheld(Spot Pos_Tile) {
    if (ply().Term__Handheld__Empty()) Try_Action__Up__Pick_Handheld_Up(Pos_Tile);
    else if (Put_Down(Pos_Tile, overhead) != Put::not_At_All) mag->sound->Play(pick_Sound);
}

// ---- at a table

bool Held::Drink__Handheld__Up(Spot Pos_Tile) {
    if (!Tile__Term::Id__Drink(mag->tile->Origin_Id(Pos_Tile, front)) || !Pick_Up(Pos_Tile, front)) return false;
    Player__Sound::Play__Send(pick_Sound);
    return true;
}

bool Held::Drink__Handheld__Down(Spot at) {
    const int tile = Handheld__Down__Tile_Id();
    if (!Tile__Term::Id__Drink(tile) || at.y < 1 || !mag->tile->Inside__Y(at.y)) return false;
    if (!mag->tile->Term__Position__Solid__Platform(at.x, at.y - 1)) return false;
    if (!Tile__Change::Check_Add(tile, at)) {
        Refuse(at, tile);
        return false;
    }
    Tile__Replace(at, front, tile);
    ply().Handheld__Standard();
    Player__Sound::Play__Send(pick_Sound);
    return true;
}

bool Held::Drink__Handheld__Up__Key(Vec2 Pos) {
    if (!Drink__Handheld__Up(Physics__Manager::Position_Offset_Tile(phy(), Pos))) return false;
    Player__Guide::Count(_Guide.id.tile.home.furniture.small.sit.pick.up);
    return true;
}

bool Held::Drink__Handheld__Down__Key(Vec2 Pos) {
    if (!Drink__Handheld__Down(Physics__Manager::Position_Offset_Tile(phy(), Pos))) return false;
    Player__Guide::Count(_Guide.id.tile.home.furniture.small.sit.pick.down);
    return true;
}
