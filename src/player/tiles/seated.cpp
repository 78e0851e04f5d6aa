// Which activity begins on a seat or a cushion, by the action key or by a touch. The first that fits is done.
#include "character/states/rules_hand.h"
#include "player/hands/pick.h"
#include "player/hands/posture.h"
#include "player/hands/use.h"
#include "player/tiles/seat.h"
#include "player/tiles/tools.h"
#include "ui/kit/note.h"
#include "ui/kit/wording.h"
#include "world/grid/manager.h"
#include "world/physics/manager.h"
#include "world/tiles/ids.h"

namespace {

using Sit_Side = Player__State__Special__Tile__Sit__Side;
using Sit_Front = Player__State__Special__Tile__Sit__Front;
using Touched = Keys::Touched;

constexpr auto& hands = Player__Part::hands;
constexpr auto& hint = _Guide.id.tile;
constexpr auto& chair = hint.home.furniture.small.sit;
constexpr Vec2 ahead = hand._action.position.toggle.standard;

Place_ place() { return here().place(); }
bool kneeling() { return here().is(Posture::kneel); }
bool frontal() { return here().is(Posture::seat_Front); }

// Food and drink stand on a table beside a seat, and on the floor beside a cushion.
Vec2 table() { return postures[kneeling() ? Posture::kneel : Posture::seat_Side].eat.food; }
int table_Row() { return kneeling() ? 0 : 1; }

// ---- the hand

// A tool or a game opens instead: beside him, or on the table.
void Action() {
    using Tools = Player__State__Special__Tile;
    const Spot cell = Physics__Manager::Position_Offset_Tile(phy(), ahead);
    if (Tools::Try_Action__Interact(cell) || (!kneeling() && Tools::Try_Action__Interact({cell.x, cell.y + 1})))
        return Rest();
    State::_Set(kneeling() ? _id.kneel.action : frontal() ? _id.sit.front.action : _id.sit.side.action);
    Shared::Action__Interact(ahead);
}
void Action__Update() {
    if (Shared::Try_Action__Hand__Update__End()) Rest();
}

// Who has just taken a glass need not let go of the key to use it.
bool Try_Drink_Or_Clink() {
    if (!offers(hands.drink)) return false;
    if (keys()._up.start) Meal::Drink__Action(place());
    else if (Keys::Term__Direction__Same__Start() && Meal::Term__Clink(place())) Meal::Clink__Combo(place());
    else return false;
    return true;
}

// Not over the head of who sits next to him.
bool Try_Put_Down() {
    if (frontal() && mag->tile->Term__Lock(Special::Beside(phy().direction), _Tile::depth.front)) return false;
    if (!Held::Drink__Handheld__Down__Key(table())) return false;
    Action();
    return true;
}
bool Keys__Drink__Ready() { return keys().action.keep && keys()._down.start && !keys()._up.start && Try_Put_Down(); }

bool Try_Hop(int Dir) {
    if (kneeling() || !(frontal() ? Sit_Front::Term__Jump(Dir) : Sit_Side::Term__Jump(Dir))) return false;
    if (frontal()) Sit_Front::Jump(Dir);
    else Sit_Side::Jump(Dir);
    return true;
}

// ---- what he holds, by the key and by a touch

void Drink() {
    if (Meal::Term__Clink(place())) Meal::Clink__Ready(place());
    else if (!Keys::Term__Direction__Same__Keep() || !Try_Put_Down()) Meal::Drink__Ready(place());
}

void Take_Glass() {
    Held::Drink__Handheld__Up__Key(table());
    Action();
}

bool reaches_Out() { return ply().Term__Handheld__Empty() && Keys::Term__Direction__Same__Keep(); }
bool poses() { return kneeling() && Gesture::Term__Pose(place()); }
bool to_His_Side(const Ask& ask) { return ask.face > 0 || Term__Can_Turn(); }

constexpr Hand_Use uses[] = {
    {.with = hands.smell_Flower, .does = Breath::Smell},
    {.with = hands.drink, .does = Drink},
    {.with = hands.tissue, .tap = Hand_Use::on_Him, .does = Breath::Sneeze},
    {.with = hands.blow_Bubble, .does = Breath::Bubbles__Ready},
    {.with = hands.whistle, .does = Breath::Whistle},
    {.with = hands.slash, .there = to_His_Side, .tap = Hand_Use::in_Reach, .does = Weapon::Slash},
    {.with = hands.gun_Shoot, .there = to_His_Side, .tap = Hand_Use::aside, .does = Weapon::Shoot},
    {.with = hands.japanese_Reign_Title, .does = Gesture::Board},
    {.with = hands.slap, .does = Raise_Hand},
    {.key = reaches_Out, .does = Take_Glass},
    {.with = hands.clapping, .tap = Hand_Use::on_Him, .does = Gesture::Clap},
    {.with = hands.rock_Paper_Scissors, .does = Gesture::Rock_Paper_Scissors},
    {.key = poses, .does = Gesture::Pose},
};

// ---- by the key

// With a direction held: what is beside him comes before what he holds.
bool Try_Kiss_Eat_Or_Hop() {
    const bool forward = Keys::Term__Direction__Same__Keep();
    if (frontal() && Keys::Term__Direction__Keep() && Kiss::Try_Choose(place())) {
        Kiss::Action(place());
        return true;
    }
    if (!frontal() && forward && Meal::Term__Food(place())) {
        Hint(kneeling() ? hint.japanese._object.cushion_Kneel.single.kneel.eat : chair.side.eat);
        Meal::Eat(place());
        return true;
    }
    const int left = Special::Tile_Id();
    if (!Keys::Term__Direction__Keep() || !Try_Hop(phy().direction)) return false;
    const int on_Chair = frontal() ? chair.front.jump : chair.side.jump;
    Player__Guide::Count(in(_Tile::id.park.bench, left) ? hint.park.bench.jump : on_Chair, left);
    return true;
}

void By_Key() {
    if (!Try_Kiss_Eat_Or_Hop() && !Try_Use(uses, Ask(place()))) Action();
}

// ---- by a touch

// A touched cell in the next column, on a side to which he can turn.
struct Next_Cell {
    int side = 0, row = 0;  // side 0: it is no such cell

    explicit Next_Cell(const Touched& Touch) : row(Touch.tile_World.y - Special::Cell().y) {
        const int columns = Special::Columns_To(Touch.tile_World);
        if (std::abs(columns) == 1 && (columns == phy().direction || Term__Can_Turn())) side = columns;
    }
    bool in_Row(int Row) const { return side && row == Row; }
    bool in_Reach() const { return in_Row(0) || in_Row(table_Row()); }
};

bool Try_Turn_To_Lips(const Touched& Touch) {
    const Next_Cell next(Touch);
    if (!frontal() || !next.in_Reach() || !Kiss::Try_Choose(place(), next.side * phy().direction)) return false;
    ply().Direction(next.side);
    return true;
}

bool Try_By_Touch(const Touched& Touch) {
    const Next_Cell next(Touch);
    const bool on_Table = next.in_Row(table_Row()), empty = ply().Term__Handheld__Empty();
    const auto reach = [&] {
        ply().Direction(next.side);
        Action();
    };
    if (Try_Turn_To_Lips(Touch)) Kiss::Action(place(), by_Touch);
    else if (!frontal() && on_Table && Meal::Term__Food(Touch.tile_World)) {
        ply().Direction(next.side);
        Meal::Eat(place());
    } else if (next.in_Row(0) && Try_Hop(next.side)) return true;
    else if (Try_Use(uses, Ask(place(), Touch))) return true;
    else if (on_Table && Held::Drink__Handheld__Down(Touch.tile_World)) reach();
    else if (!empty && Player__State__Special__Tile::Term__Tool__Near(Special::Cell(), Touch.tile_World))
        UI__Note::_Start(wording(text_Row.gp_Message.hand_Full), UI__Note::_time._short);
    else if (empty && Keys::Try_Touch__UI_Gameplay__Look(Special::Cell(), Touch.tile_World)) return true;
    else if (empty && next.in_Reach()) {
        if (on_Table) Held::Drink__Handheld__Up(Touch.tile_World);
        reach();
    } else return false;
    return true;
}

bool Try_Kiss__Again() {
    const bool lips_Out = State::Term(here().kiss.action);
    if ((lips_Out && !State::Term__Shown()) || !Keys::First_Touch(Try_Turn_To_Lips)) return false;
    if (lips_Out) Kiss::Combo(place(), by_Touch);
    else Kiss::Action(place(), by_Touch);
    return true;
}

}  // namespace

bool Seated::Try_To__Action() {
    if (!keys().action.start) return Keys::First_Touch(Try_By_Touch);
    By_Key();
    return true;
}

void Seated::Handlers(Player__Handlers& on) {
    constexpr auto& side = _id.sit.side;
    constexpr auto& front = _id.sit.front;
    constexpr auto& kneel = _id.kneel;
    const States reaching = under(side.action, front.action, kneel.action);
    on.input(under(side.idle, side.slap.bear, front.idle, front.slap.bear, kneel.idle, kneel.slap.bear),
             Try_To__Action);
    on.input(reaching, Try_Drink_Or_Clink);
    on.input(under(side.drink.standard.ready, front.drink.standard.ready, kneel.drink.standard.ready),
             Keys__Drink__Ready);
    on.input(under(front.kiss.action, front.kiss.end), Try_Kiss__Again);
    on(reaching, Action__Update);
}
