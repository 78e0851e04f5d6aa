#include "progress/hints/tile_tests.h"

#include "character/states/rules_hand.h"
#include "core/global.h"
#include "net/multiplayer.h"
#include "player/could.h"
#include "player/hands/activities.h"
#include "player/names.h"
#include "player/physics/physics.h"
#include "player/tiles/occupant.h"
#include "player/tiles/seat.h"
#include "progress/hints/counters.h"
#include "world/edit/items.h"
#include "world/grid/manager.h"
#include "world/grid/term.h"
#include "world/physics/manager.h"

namespace Hints::tile_Tests {

using World = Physics__Manager;
using Is = Tile__Term;
using Sit_Side = Player__State__Special__Tile__Sit__Side;
using Sit_Front = Player__State__Special__Tile__Sit__Front;
constexpr auto& flag = _Tile::interact;
constexpr int front = _Tile::depth.front;

static int sided(const auto& Flags, int Dir) { return Dir == Constants::right ? Flags.right : Flags.left; }
static Spot Cell_Toward(Vec2 Offset, int Dir) { return World::Position_Offset_Tile_(phy(), Offset, Dir); }
static Spot Origin(const Hint& Row) { return mag->tile->Origin(Cell_At(Row.place), Row.layer).position; }

// ---- before a tile

// A tile is entered from its lowest row only.
static bool at_Foot(const Hint& Row) {
    return Cell_At(Row.place).y == Origin(Row).y + 1 - _Tile.tiles[Id_At(Row.place, Row.layer)].size.height;
}

bool vacant(const Hint& Row) { return at_Foot(Row) && !mag->tile->Term__Lock(Origin(Row), front); }
bool cell_Vacant(const Hint& Row) { return !mag->tile->Term__Lock(Cell_At(Row.place), front); }
bool own_Cell(const Hint& Row) { return Cell_At(Row.place) == Origin(Row); }  // a large clock is read from one cell
bool shut(const Hint& Row) { return mag->tile->Toggle_State(Cell_At(Row.place), front) == Constants::off; }
bool open_And_Vacant(const Hint& Row) { return !shut(Row) && vacant(Row); }

bool tent_Has_Room(const Hint& Row) {
    const auto [x, y] = Origin(Row);
    return at_Foot(Row) && mag->tile->Lock__Number(x, y, front) < 2;
}

bool temple_Block_Ahead(const Hint&) {
    const auto [x, y] = Cell_At(Place::feet);
    const int next = mag->tile->Origin_Id(mag->tile->Loop(x + phy().direction), y, front);
    return Is::Has(next, sided(flag.temple_Block, phy().direction));
}

// A television has its remote control at one end, or at both.
bool loose(const Hint& Row) {
    const int id = Id_At(Row.place), column = mag->tile->Loop(Cell_At(Row.place).x - Origin(Row).x);
    return Is::Interact__Pick__Squat(id) &&
           (!Is::Interact__Pick__Change(id) || Converter__Change__Pick_Up__Change::Tile(id, column));
}
bool takes_Held(const Hint& Row) {
    return Converter__Change__Pick_Down__Change::Tile(Id_At(Row.place), ply().Handheld__Id(), phy().direction);
}

bool head_Free(const Hint&) { return !phy().contact.top; }
bool floor_Open(const Hint&) { return Player__Physics::Term__Platform__Down_(); }
bool wall_Ahead(const Hint& Row) {
    return head_Free(Row) && Is::Has(Id_At(Place::feet), sided(flag.climb.side, phy().direction));
}

// A wall to climb down: under the player's middle or toes, with its holds towards him.
bool wall_Below(const Hint&) {
    const auto under = phy().tiles[World::_timeing.new_][World::tile.bottom.lower].list;
    const Physics_Cell& toes = phy().direction == Constants::right ? under.back() : under[0];
    const int holds = sided(flag.climb.side, -phy().direction);
    return Is::Has(Id_At(Place::ground), holds) || Is::Has(toes.id[front], holds);
}

bool food_Ahead(const Hint&) { return Meal::Term__Food(Posture::stand); }
bool in_Water(const Hint&) { return Physics__Liquid::Term__Contact__Standard(phy()); }

bool under_Blade(const Hint& Row) {
    const auto there = [&](Vec2 at) { return Row.of(mag->tile->Origin_Id(Cell_Toward(at, phy().direction), front)); };
    return offers(Player__Part::hands.slash) && std::ranges::any_of(Could::blade, there);
}

Marks back_To_It(const Hint& Row) {
    const auto there = [&](int dir) {
        return Row.of(mag->tile->Id_(Cell_Toward(hand._action.position.toggle.standard, dir), front));
    };
    if (there(-phy().direction)) return Mark::action;
    return there(phy().direction) ? Marks{Mark::behind, Mark::action} : Marks{};
}

bool signed_In(const Hint&) { return Global.account.logined; }
bool alone(const Hint&) { return mag->multi->Term__Status__Single(); }

// ---- as a deed is done

bool there(const Hint& Row) { return Term__There(Row, Row.place); }
bool stood_There(const Hint& Row) { return from_Ground(Row) && there(Row); }

// Of a tile with two hints, one is for a player who looks up.
bool switched(const Hint& Row) {
    const bool looks_Up = in(_id.look_Up, ply().state);
    return ply().Term__Handheld__Empty() && from_Ground(Row) && Term__There(Row, Place::switched) &&
           (Row.place == Place::in_Reach || looks_Up == (Row.place == Place::overhead));
}
// For a guest the host has not switched the lid yet.
bool opened(const Hint& Row) {
    const bool on = mag->tile->Toggle_State(Cell_At(Place::switched), front) == Constants::on;
    return switched(Row) && on == mag->multi->Term__Status__Host();
}
bool up_Pressed(const Hint&) { return keys()._up.start; }
bool from_Ground(const Hint&) { return on_Ground(ply().state); }
bool swung_Standing(const Hint&) { return held.Slash__Action(ply().state); }

// ---- in a tent: to the right while the count is even, to the left while it is odd

static bool asks_Left(const Hint& Row) { return Hint_Counters::Remaining(Row.id) % 2; }

bool leant_As_Asked(const Hint& Row) {
    const auto& tent = seat.other;
    static const States left = under(_id.tent.small.hide.left, _id.tent.small.head.left, _id.tent.middle.hide.left,
                                     tent.Tent__Middle__Head__X__Idle__Left),
                        right = under(_id.tent.small.hide.right, _id.tent.small.head.right, _id.tent.middle.hide.right,
                                      tent.Tent__Middle__Head__X__Idle__Right);
    return (asks_Left(Row) ? left : right)(ply().state);
}

Marks lean(const Hint& Row) { return leant_As_Asked(Row) ? Marks{} : asks_Left(Row) ? Mark::left : Mark::right; }

Marks to_Mate(const Hint&) {
    if (!seat.other.Tent__Middle__Head__Side__Idle(ply().state)) return {};
    return {seat.other.Tent__Middle__Head__Left(ply().state) ? Mark::right : Mark::left, Mark::action};
}

// ---- on seats, cushions and toilets

static bool may_Face(int Dir) { return Is::Has(Special::Tile_Id(), sided(flag.sit, Dir)); }
static Spot Table(int Dir) { return Cell_Toward(postures[Posture::seat_Side].eat.food, Dir); }

bool hop_Aside(int Dir) { return may_Face(Dir) && Sit_Side::Term__Jump(Dir); }
bool hop_Frontal(int Dir) { return Sit_Front::Term__Jump(Dir); }
bool hop_Off_Toilet(int Dir) {
    return Is::Has(Special::Tile_Id(), sided(flag.defecate, Dir)) && Sit_Side::Term__Jump(Dir);
}

bool food_On_Table(int Dir) { return may_Face(Dir) && Meal::Term__Food(Table(Dir)); }
bool food_On_Floor(int Dir) { return Meal::Term__Food(Posture::kneel, Dir * phy().direction); }
bool taken_From_Table(int Dir) {
    return may_Face(Dir) && (Is::Id__Drink(mag->tile->Origin_Id(Table(Dir), front)) || Could::Take_Tissue(Dir));
}
bool room_On_Table(int Dir) {
    const Spot at = Table(Dir);
    return may_Face(Dir) && !mag->tile->Term__Lock(Special::Beside(Dir), front) &&
           mag->tile->Origin_Id(at, front) == _Tile::empty &&
           mag->tile->Term__Position__Solid__Platform(at.x, at.y - 1);
}

bool no_Tissue(const Hint&) { return !offers(Player__Part::hands.tissue); }
bool no_Slap(const Hint&) { return !offers(Player__Part::hands.slap); }

// ---- in armoires, tubs and showers

// Who slips into an armoire in which somebody hides falls out of it.
static bool Glides_Alone(Spot Way) {
    const auto [width, height] = _Tile.tiles[Special::Tile_Id()].size;
    const Spot next{Special::Beside(Way.x * width).x, Special::Cell().y + Way.y * height};
    return Could::Glide(Way) && !mag->tile->Term__Lock(next, front);
}
bool glide(int Dir) { return Glides_Alone({Dir, 0}); }
Marks glide_Upright(const Hint&) {
    if (Glides_Alone({0, Constants::up})) return {Mark::up, Mark::action};
    return Glides_Alone({0, Constants::down}) ? Marks{Mark::down, Mark::action} : Marks{};
}

bool splash(int Dir) { return Dir == phy().direction && Could::Splash(Dir); }

bool switch_Overhead(const Hint&) {
    const int id = Id_At(Place::overhead);
    if (id <= _Tile::empty) return false;
    const auto& toggle = _Tile.tiles[id].toggle;
    return (toggle.state.max >= 1 && toggle.action.start) ||
           Is::Any<flag.clock, flag.calendar, flag.compass, flag.calculator, flag.crocodile_Dentist, flag.pop_Up_Pirate,
                   flag.penguin_Trap, flag.connect_Four, flag.useless_Box, flag.animal_Coin_Box>(id);
}

bool shower_Tap(int Dir) { return Dir == phy().direction && Special::Term__Offers(sided(flag.shower, Dir)); }
bool tap_Behind(const Hint&) { return Special::Term__Offers(flag.shower.front); }

}  // namespace Hints::tile_Tests
