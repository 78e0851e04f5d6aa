/*
 * Builds two tables of hint rows at compile time: of_Others for what a friend does with the
 * player, and of_Held for everything tied to an item or an empty hand. A row joins player states,
 * a held item and perhaps a test to the keys that are shown. Small builders such as press, seated,
 * drinking and board make the rows, and holding stamps the item on a whole group. The tests and
 * choosers are plain functions that the rows point to; they ask the live player and world when
 * they are called, so the tables themselves hold no changing state.
 */
#include "objects/kinds.h"
#include "objects/objects_manager.h"
#include "objects/thing.h"
#include "player/could.h"
#include "player/hands/activities.h"
#include "player/hands/pick.h"
#include "player/items/items.h"
#include "player/names.h"
#include "progress/hints/counters.h"
#include "progress/hints/hint.h"
#include "world/physics/manager.h"

// Hints for what the player holds, for the gestures of an empty hand, and for what others do with him.

namespace Hints {

namespace {

using enum Mark;
using World = Physics__Manager;
// Three sets of ids meet in the rows: `hint` and `bare` name hints, `item` names what is held, and
// the aliases taken from _id name states of the player.
constexpr auto& hint = _Guide.id.handheld;
constexpr auto& bare = hint.empty;
constexpr auto& item = handheld_id;
constexpr auto& aside = _id.sit.side;
constexpr auto& front = _id.sit.front;
constexpr auto& kneel = _id.kneel;
constexpr auto& ladder = _id.climb.front;
constexpr auto& tub = _id.bathtub;
// Unlike on_Ground, `upright` leaves out squatting, so the row for giving a flower while standing
// does not fit a player who squats; the row with down and action covers him.
constexpr States upright = under(at_Rest, _id.run.standard),
                 climbing = under(ladder.free, ladder.vertical, ladder.action),
                 showering = under(_id.shower.standard.idle, _id.shower.back.idle);

// ---- partners

template <bool (*Test)(int Dir)>
bool faced(const Hint&) {
    return Test(phy().direction);
}
// On a seat that turns, the key towards a partner would only turn the player sideways.
bool turns() { return in(front, ply().state) && Could::Turn_On_Seat(); }
// For rows whose keys come from to_Side: they show left or right, which on a turning seat would
// not reach the partner.
bool stays_Frontal(const Hint&) { return !turns(); }

// For a partner behind him the player must turn first.
template <bool (*Test)(int Dir)>
Marks either_Way(const Hint&) {
    // A partner ahead goes first and needs action alone. With direction 1 and a partner only at
    // -1, the answer is behind and action, or no marks at all on a seat that turns, and then the
    // hint is not shown.
    if (Test(phy().direction)) return action;
    return !turns() && Test(-phy().direction) ? Marks{behind, action} : Marks{};
}

// The posture is fixed as a template argument, which leaves a plain bool(int Dir). That is the
// form that faced, either_Way and to_Side take, so one test serves for the side he faces, for both
// ways and for a fixed left or right.
template <Place_ At>
bool kisses(int Dir) {
    return Could::Kiss(World::Position_Offset_(phy(), postures[At].kiss.reach, Dir));
}
template <Place_ At>
bool slaps(int Dir) {
    return Could::Slap(World::Position_Offset_(phy(), postures[At].slap.point, Dir));
}
template <Place_ At>
bool clinks(int Dir) {
    return Meal::Term__Clink(At, Dir);
}

bool air_Kiss(const Hint&) { return Kiss::Term__Air__Side() || Kiss::Term__Air__Front(); }
bool hand_Offered(const Hint&) { return Chain::Term__Join(); }
bool gift_Offered(const Hint&) { return Could::Take_Gift(); }
bool pulls_Away(const Hint&) { return hor() != 0; }
bool umbrella_Offered(const Hint&) {
    return With_Item::Term__Umberlla__Together__Join(Item_Use::join, phy().direction);
}
bool shelters(const Hint&) { return With_Item::Term__Handheld__Umberlla__Shelter(Item_Use::shelter); }

bool Term__Taker(Vec2 At) { return With_Item::Term__Handheld__Give__Guest(World::Position_Offset(phy(), At)); }
bool squats() { return stand.squat.Idle(ply().state); }
// The gift is held out at another point when he squats, so the cell to search for a taker follows
// his present state.
bool taker(const Hint&) { return Term__Taker(squats() ? Item_Use::gift_Kneel : Item_Use::gift); }
bool taker_Of_Kneeling(const Hint&) {
    // A squatting player gets this hint at once. A standing one gets it only after the plain way
    // of giving is learnt, so that he is not taught both together.
    return (squats() || Hint_Counters::Learnt(hint.flower.give.action)) && Term__Taker(Item_Use::gift_Kneel);
}

// ---- surroundings

template <Place At>
bool room(const Hint&) {
    // The tile id and the cell must come from the same place. Any place but overhead is tested as
    // if the item were put at the feet, so another place would need its own case here.
    const Spot cell = Cell_At(At);
    return Held::Term__Free(Id_At(At)) &&
           Held::Term__Handheld__Down__State(At == Place::overhead ? Held::overhead : Held::at_Feet, cell);
}

bool rabbit_Near(const Hint&) {
    constexpr Vec2 range = Vec2{4, 2} * _Tile::pixel_Size;
    constexpr Kind_Run rabbits(_Objects::id.animal.rabbit);
    // Asked once before the loops: a player in liquid gets no feeding hint, however near a rabbit
    // is.
    if (Physics__Liquid::Term__Contact(phy())) return false;
    // The last kind of the run belongs to it, hence <= and not <.
    for (int kind = rabbits.start; kind <= rabbits.end; ++kind)
        for (const auto& rabbit : mag->objects->kinds[kind])
            if (Arithmetic::Position_Inside_Range(rabbit->Way(phy().position.world), {}, range) &&
                !rabbit->Term__Liquid__Standard())
                return true;
    return false;
}

bool bare_Floor(const Hint&) { return Id_At(Place::feet) == _Tile::empty; }  // nothing to pick or kneel on
bool spider_Near(const Hint&) { return mag->objects->Term__Hit__Shoe__Guide__Spider(); }
bool cockroach_Near(const Hint&) { return mag->objects->Term__Hit__Shoe__Guide__Cockroach(); }
bool fire_Near(const Hint&) { return Could::Water(Could::fire); }
bool seedling_Near(const Hint&) { return Could::Water(Could::seedling); }
bool bowl(const Hint&) { return Could::Plunge(); }
bool no_Bowl(const Hint&) { return !Could::Plunge(); }
// As an `earned` test this ties a deed to the row's own states. The slap rows share Deed::slap,
// and without it a slap on a ladder could also count for the hint about slapping while squatting.
bool in_Its_State(const Hint& Row) { return Row.states(ply().state); }
// For actions that other items share: the deed counts for the row only if the item in hand is one
// of the row's own.
bool still_Held(const Hint& Row) { return Row.held(ply().Handheld__Id()); }

// ---- keys that depend on the moment

// Rock, paper or scissors: each count shows the next one.
Marks sign(const Hint& Row) {
    constexpr Mark signs[] = {up, down, ahead};
    // The remaining count picks the sign: 4 left gives 4 % 3 = 1, down; 3 left gives up; 2 left
    // gives ahead. The action key is held in each case.
    return {action, signs[Hint_Counters::Remaining(Row.id) % 3]};
}
// On a fixed front seat the partner's side is named by left or right. On a seat that turns,
// either_Way is used instead, and there it yields action for a partner ahead and nothing for one
// behind.
Marks frontal_Slap(const Hint& Row) {
    constexpr auto hits = slaps<Posture::seat_Front>;
    return turns() ? either_Way<hits>(Row) : to_Side<hits>(Row);
}
// In the air action is enough; from the ground he must jump first, so the hint leads him through
// two steps with one row.
Marks take_Off(const Hint&) { return ply().state == _id.jump.standard ? action : jump; }
// The same row covers both halves of a drink: action raises the glass, and once he is in a
// drinking state of any posture, up is shown.
Marks sip(const Hint&) {
    constexpr States raised = under(_id.drink, aside.drink, front.drink, kneel.drink);
    return raised(ply().state) ? up : action;
}

// ---- shapes

constexpr auto holding(const Ids& Held, const auto&... Parts) {
    // Works on a copy and overwrites `held` in every row, so an item set on a single row inside
    // the group would be lost. Rows for another item belong outside the group.
    auto all = listed(Parts...);
    for (Hint& row : all) row.held = Held;
    return all;
}

constexpr Hint press(int Id, const auto&... Where) { return in_State(Id, action, Where...); }

// On a seat either way round and on a cushion: at rest, and in what `Doing` names of that place's states.
constexpr auto seated(const auto& Id, auto Doing) {
    // Doing is called with the state group of each place, so one lambda such as S.clapping names
    // three different states. The ids need matching members sit.side, sit.front and kneel.
    return listed(press(Id.sit.side, aside.idle, Doing(aside)), press(Id.sit.front, front.idle, Doing(front)),
                  press(Id.kneel, kneel.idle, Doing(kneel)));
}
constexpr auto seated(const auto& Id) {
    // Names idle a second time, which adds no state: these rows are shown at rest only.
    return seated(Id, [](const auto& S) { return S.idle; });
}

template <std::size_t count>
constexpr auto each(std::array<Hint, count> Rows, auto Change) {
    std::ranges::transform(Rows, Rows.begin(), Change);
    return Rows;
}

constexpr Hint put_Down(const auto& Id) {
    // The id must have squat.pick.down. `by` also clears `earned`, so a counted_If has to follow
    // it; `then` keeps to this order by wrapping the finished row.
    return in_State(Id.squat.pick.down, {down, action}, at_Rest).when(room<Place::feet>).by(Deed::put_Down);
}
// Learnt is the id of the hint that must come first. It both hides the row until then and keeps an
// early deed from using up its count. The call replaces waits that the row already had.
constexpr Hint then(int Learnt, const Hint& Row) { return Row.after(Learnt).counted_If(in_Turn); }

constexpr Hint swat(int Id, const Ids& Insects, Hint::Test Near) {
    Hint row = press(Id, on_Ground, _id.shoe).when(Near).by(Deed::shoe_Hit);
    // Both insects are hit with the same deed, so the row also carries which kind it is about.
    row.of = Insects;
    return row;
}

constexpr auto blows(const auto& Id) {
    // The second blow needs the forward key held before action is pressed.
    return listed(press(Id.static_, on_Ground, _id.slash), in_State(Id.forward, {ahead, action}, on_Ground, _id.slash));
}

// The glass is up while the action key is held: the key towards the other clinks again.
template <Place_ At>
constexpr auto drinking(const auto& Id, const auto& S, const States& Resting, const States& Free) {
    // Resting and Free differ only when standing: there a sip is offered at rest, but a clink also
    // while he squats or runs. The shorter overload passes idle for both.
    const Hint clink = press(Id.clink.action, Free);
    const bool two_Way = At == Posture::seat_Front || At == Posture::kneel;
    // On a front seat and when kneeling the partner may be behind, so either_Way picks the keys
    // and can add the turn. In the other postures only a partner ahead counts. The combo row asks
    // for one ahead in each posture, since its second key is `ahead`.
    return listed(press(Id.drink_, Resting, S.standard.ready).choosing(sip),
                  two_Way ? clink.choosing(either_Way<clinks<At>>) : clink.when(faced<clinks<At>>),
                  in_State(Id.clink.combo, {action, ahead}, S.standard.ready, S.clink).when(faced<clinks<At>>));
}
template <Place_ At>
constexpr auto drinking(const auto& Id, const auto& S) {
    return drinking<At>(Id, S.drink, under(S.idle), under(S.idle));
}

constexpr auto board(const auto& Id, const States& Resting, const auto& S) {
    // Height and face are separate: `high` gathers the raised states of both faces, and taking it
    // from all states of S leaves those from which the board can go up. In S.positive.up two rows
    // fit, down and behind, and the one for down stands first.
    const States high = under(S.positive.up, S.opposite.up);
    return listed(press(Id.action, Resting), in_State(Id.put.up, up, under(S) - high),
                  in_State(Id.put.down, down, high), in_State(Id.put.positive, ahead, S.opposite),
                  in_State(Id.put.opposite, behind, S.positive));
}

// ---- rows

constexpr auto& plunger = _id.plunger;
constexpr auto& cups = _id.kendama;
constexpr auto& feed = _id.radish.feed;
constexpr auto& snack = _id.eat__Handheld;
constexpr auto& title = hint.japanese_Reign_Title;
// States in which the direction keys apply. The four direction rows share this set, so they fit at
// the same moments and their order in the table decides between them.
constexpr States plunger_Out = under(plunger.hold, plunger.up._1, plunger.down._1, plunger.front._1),
                 ball_Caught = under(cups.up.idle, cups.front.idle, cups.down.idle);
// Kept without a test so that any of these can be put down; the rows for smelling and giving
// narrow it with `where`.
constexpr Ids flowers{item.flower, item.rose, item.clover};

// clang-format off
constexpr auto gestures = listed(
    holding(item.empty.kiss,
        press(bare.kiss.action, on_Ground, _id.kiss).when(faced<kisses<Posture::stand>>),
        either_Side<kisses<Posture::seat_Front>>(bare.kiss.sit.front, front.idle, front.kiss).when(stays_Frontal),
        either_Side<Could::Kiss_In_Bed>(bare.kiss.sleep.front, _id.sleep.front._front.idle, _id.sleep.front.side.idle,
                                        _id.sleep.front.kiss),
        either_Side<Could::Meet_In_Tub>(bare.kiss.bathtub.down, tub.down.idle, tub.down.kiss),
        either_Side<Could::Meet_In_Tub>(bare.kiss.bathtub.stand, tub.stand.idle, tub.stand.kiss),
        either_Side<Could::Meet_In_Shower>(bare.kiss.shower, showering)),
    holding(item.empty.air_Kiss,
        press(bare.air_Kiss.action, on_Ground, _id.air_Kiss).when(air_Kiss)),
    holding(item.empty.clapping,
        press(bare.clapping.action, on_Ground, _id.clapping),
        seated(bare.clapping, [](const auto& S) { return S.clapping; })),
    holding(item.empty.slap,
        each(listed(press(bare.slap.action, on_Ground, _id.slap).when(faced<slaps<Posture::stand>>),
                    press(bare.slap.squat, _id.squat.idle, _id.squat.slap).when(faced<slaps<Posture::squat>>),
                    press(bare.slap.climb, climbing, ladder.slap).choosing(either_Way<slaps<Posture::ladder>>),
                    press(bare.slap.sit.side, aside.idle, aside.slap).when(faced<slaps<Posture::seat_Side>>),
                    press(bare.slap.sit.front, front.idle, front.slap).choosing(frontal_Slap),
                    either_Side<slaps<Posture::kneel>>(bare.slap.kneel, kneel.idle, kneel.slap)),
             [](const Hint& row) { return row.by(Deed::slap, in_Its_State); }),
        either_Side<Could::Meet_In_Tub>(bare.slap.bathtub.down, tub.down.idle, tub.down.slap),
        either_Side<Could::Meet_In_Tub>(bare.slap.bathtub.stand, tub.stand.idle, tub.stand.slap),
        either_Side<Could::Meet_In_Shower>(bare.slap.shower, showering, _id.shower.slap)),
    holding(item.empty.rock_Paper_Scissors,
        each(listed(press(bare.rock_Paper_Scissors.action, on_Ground, _id.rock_Paper_Scissors),
                    press(bare.rock_Paper_Scissors.squat, _id.squat.idle, _id.squat.rock_Paper_Scissors),
                    seated(bare.rock_Paper_Scissors, [](const auto& S) { return S.rock_Paper_Scissors; })),
             [](const Hint& row) { return row.choosing(sign); })),
    holding(item.empty.fart,
        press(bare.fart.action, at_Rest, _id.fart.ready),
        in_State(bare.fart.squat.action, {down, action}, at_Rest, _id.squat.idle, _id.squat.fart.ready)
            .when(bare_Floor)),
    holding(item.empty,
        press(bare.join.hand_In_Hand, on_Ground).when(hand_Offered),
        press(bare.join.umberlla__Together, on_Ground).when(umbrella_Offered)));

// Order matters where rows overlap. At rest beside a taker both smelling and giving a flower fit,
// and smelling stands first. With a radish, feed.move waits for both hand rows, and putting it
// down waits for the feeding itself. The eating rows take `end` out of their states, so the key is
// no longer offered there. The rabbit test is used twice, to show the feeding hint and to count
// it, so the same action with no rabbit near does not use up the count.
constexpr auto nature_And_Food = listed(
    holding(flowers.where(Held_Item::Flower__Smell_Flower),
        press(hint.flower.smell.action, at_Rest),
        seated(hint.flower.smell),
        press(hint.flower.give.action, upright).when(taker),
        in_State(hint.flower.give.squat, {down, action}, on_Ground).when(taker_Of_Kneeling)),
    put_Down(hint.flower).holding(flowers),
    holding({item.carrot, item.daikon},
        press(hint.radish.feed.action, _id.idle.standard, _id.run.standard).when(rabbit_Near).counted_If(rabbit_Near),
        in_State(hint.radish.feed.hand.up, up, feed.down),
        in_State(hint.radish.feed.hand.down, down, feed.up),
        in_State(hint.radish.feed.move, behind, feed.down.idle, feed.up.idle)
            .after(hint.radish.feed.hand.up, hint.radish.feed.hand.down).counted_If(in_Turn),
        then(hint.radish.feed.action, put_Down(hint.radish))),
    holding({item.hot_Cross_Bun, item.gingerbread_Man},
        press(hint.eat.hot_Cross_Bun, on_Ground, under(snack.hot_Cross_Bun) - snack.hot_Cross_Bun.end),
        press(hint.eat.gingerbread_Man, on_Ground, under(snack.gingerbread_Man) - snack.gingerbread_Man.end)),
    holding({item.cup, item.carton, item.bottle},
        drinking<Posture::stand>(hint.drink, _id.drink, at_Rest, on_Ground),
        drinking<Posture::seat_Side>(hint.drink.sit.side, aside),
        drinking<Posture::seat_Front>(hint.drink.sit.front, front),
        drinking<Posture::kneel>(hint.drink.kneel, kneel),
        put_Down(hint.drink)));

// Rows that share keys and states are kept apart by tests or by order. For the plunger, no_Bowl
// and bowl are opposites, so just one of the two action rows can fit at rest. For the watering can
// both tests may hold, and fire then comes before the seedling. The put_Down row of the umbrella
// stands outside both groups because it takes the whole family, open or closed. Flying the broom
// waits until sweeping is learnt.
constexpr auto daily = listed(
    holding(item.tissue,
        press(hint.tissue.sneeze.action, at_Rest),
        press(hint.tissue.sneeze.squat, _id.squat.idle),
        seated(hint.tissue.sneeze)),
    holding(item.umberlla.close,
        blows(hint.umberlla.close.slash),
        in_State(hint.umberlla.close.open, {up, action}, at_Rest, _id.umberlla.close.up)),
    holding(item.umberlla.open,
        press(hint.umberlla.open.shelter, on_Ground).when(shelters),
        press(hint.umberlla.open.float_, on_Ground, _id.jump.standard).choosing(take_Off),
        in_State(hint.umberlla.open.close, {up, action}, at_Rest, _id.umberlla.open.up)),
    put_Down(hint.umberlla).holding(item.umberlla),
    holding(item.shoe,
        swat(hint.shoe.hit.spider, _Objects::id.animal.spider, spider_Near),
        swat(hint.shoe.hit.cockroach, _Objects::id.animal.cockroach, cockroach_Near),
        put_Down(hint.shoe)),
    holding(item.broom,
        press(hint.broom.action, at_Rest, _id.broom_Sweep),
        press(hint.broom.fly.start, on_Ground, _id.broom_Sweep, _id.jump.standard)
            .after(hint.broom.action).choosing(take_Off),
        in_State(hint.broom.fly.move, ahead, _id.broom_Fly),
        in_State(hint.broom.fly.jump, {down, jump}, _id.broom_Fly),
        put_Down(hint.broom)),
    holding(item.watering_Can,
        press(hint.watering_Can.fire, on_Ground, _id.watering).when(fire_Near),
        press(hint.watering_Can.flower, on_Ground, _id.watering).when(seedling_Near),
        put_Down(hint.watering_Can)),
    holding(item.tv_Remote,
        press(hint.tv_Remote.action, at_Rest),
        put_Down(hint.tv_Remote)),
    holding(item.plunger,
        press(hint.plunger.hold, at_Rest).when(no_Bowl),
        in_State(hint.plunger.up, up, plunger_Out),
        in_State(hint.plunger.down, down, plunger_Out),
        in_State(hint.plunger.front, ahead, plunger_Out),
        in_State(hint.plunger.back, behind, plunger_Out),
        press(hint.plunger.closestool.ready, at_Rest).when(bowl),
        press(hint.plunger.closestool.action, plunger.closestool.action),
        then(hint.plunger.back, put_Down(hint.plunger))),
    holding(item.bottle_Bubble,
        press(hint.bottle_Bubble.action, on_Ground, _id.blow_Bubble.ready),
        press(hint.bottle_Bubble.climb, climbing, ladder.blow_Bubble.ready),
        seated(hint.bottle_Bubble, [](const auto& S) { return S.blow_Bubble.ready; }),
        put_Down(hint.bottle_Bubble)),
    holding(item.whistle,
        press(hint.whistle.action, at_Rest, _id.whistle.ready),
        seated(hint.whistle),
        put_Down(hint.whistle)),
    holding(item.trumpet,
        press(hint.trumpet.action, at_Rest),
        put_Down(hint.trumpet)));

constexpr auto toys = listed(
    holding(item.light_Saber,
        each(listed(blows(hint.light_Saber.slash),
                    press(hint.light_Saber.slash.climb, climbing, ladder.slash),
                    seated(hint.light_Saber.slash, [](const auto& S) { return S.slash; })),
             [](const Hint& row) { return row.counted_If(still_Held); }),  // an umbrella is swung alike
        put_Down(hint.light_Saber)),
    holding(item.laser_Gun,
        press(hint.laser_Gun.shoot.action, on_Ground, _id.gun_Shoot),
        press(hint.laser_Gun.shoot.climb, climbing, ladder.gun_Shoot),
        seated(hint.laser_Gun.shoot, [](const auto& S) { return S.gun_Shoot; }),
        put_Down(hint.laser_Gun)),
    holding(item.gift_Box,
        press(hint.gift_Box.give.action, on_Ground).when(taker).counted_If(still_Held),
        put_Down(hint.gift_Box)),
    holding(item.kendama,
        press(hint.kendama.action, at_Rest),
        in_State(hint.kendama.up, up, ball_Caught),
        then(hint.kendama.up, in_State(hint.kendama.front, ahead, ball_Caught)),
        then(hint.kendama.front, in_State(hint.kendama.down, down, cups.up.idle, cups.front.idle)),
        then(hint.kendama.down, in_State(hint.kendama.back, behind, cups.front.idle, cups.down.idle)),
        then(hint.kendama.back, press(hint.kendama.relieve, ball_Caught)),
        then(hint.kendama.relieve, put_Down(hint.kendama))),
    holding(item.japanese_Reign_Title,
        board(title, at_Rest, _id.japanese_Reign_Title),
        press(title.sit.side.action, aside.idle),
        in_State(title.sit.side.put.up, up, aside.japanese_Reign_Title.down),
        in_State(title.sit.side.put.down, down, aside.japanese_Reign_Title.up),
        board(title.sit.front, under(front.idle), front.japanese_Reign_Title),
        board(title.kneel, under(kneel.idle), kneel.japanese_Reign_Title),
        in_State(title.up.pick.down, {up, action}, on_Ground)
            .after(title.put.up, title.put.down).when(room<Place::overhead>),
        put_Down(title).after(title.put.up, title.put.down)));
// clang-format on

// A friend offers a gift, or holds the player's hand.
constexpr Hint others[] = {
    press(-1, _id.idle.standard, _id.run.standard).when(gift_Offered),
    in_State(-1, down, _id.hand_In_Hand.middle, _id.hand_In_Hand.back).when(pulls_Away),
};

// `others` stays out of this list: its rows have the id -1, which `complete` would use as an
// index.
constexpr auto rows = listed(gestures, nature_And_Food, daily, toys);
// A new id in the handheld group stops the build until it has exactly one row here, and so does a
// row entered twice.
static_assert(complete(rows, hint));

}  // namespace

// The spans only point at the arrays, which live as long as the program. With constinit they are
// set before any code runs, so other files can use them during their own start.
constinit const std::span<const Hint> of_Others = others, of_Held = rows;

}  // namespace Hints
