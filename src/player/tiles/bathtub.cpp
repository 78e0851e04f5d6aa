// Sitting, lying and standing in the tub. Each cell of it holds one bather.
#include "audio/sound.h"
#include "blocks/home/bath.h"
#include "character/states/rules_hand.h"
#include "net/multiplayer.h"
#include "net/protocol/effects.h"
#include "player/could.h"
#include "player/effect.h"
#include "player/hands/pick.h"
#include "player/hands/posture.h"
#include "player/others.h"
#include "player/physics/physics.h"
#include "player/tiles/bath.h"
#include "player/tiles/bed.h"
#include "progress/explore_manager.h"
#include "render/effects/manager.h"
#include "world/physics/manager.h"

namespace {

constexpr auto& tub = _id.bathtub;
constexpr auto& is = seat.bath.bathtub;
constexpr auto& se = _Sound::_id.se;
constexpr auto& hint = _Guide.id.tile.home.toilet.bathtub;
constexpr auto& goal = _Explore._id.tile.home.bathtub;
constexpr auto& raised = Special::raised.bathtub;
constexpr int front = _Tile::depth.front;

// Read from the current state, so whoever needs the old posture has to ask before State::_Set.
bool standing() { return in(tub.stand, ply().state); }
const auto& splashing() { return standing() ? tub.stand.splash_Water : tub.down.splash_Water; }

void Soak(int S) {
    State::_Set(S);
    mag->explore->Reach(goal.bath);
}
void Sit() { Soak(tub.down.idle.standard); }
void Stand_() { State::_Set(tub.stand.idle.standard); }
void Idle() {
    if (standing()) Stand_();
    else Sit();
}

// If the key says so.
bool Enter__If(bool Asked, int S, int Guide = -1) {
    if (!Asked) return false;
    State::_Set(S);
    Hint(Guide);
    return true;
}
bool Idle__If(bool Asked) {
    if (Asked) Idle();
    return Asked;
}

// ---- what lies to the side of his cell

int Id_Beside(int Dir) { return mag->tile->Origin_Id(Special::Beside(Dir), front); }
// A lock alone isn't enough: the piece beside him has to be a tub as well.
bool Term__Occupied(int Dir) {
    return Bathtub::is(Id_Beside(Dir)) && mag->tile->Term__Lock(Special::Beside(Dir), front);
}
bool Term__Hose(int Id, int Dir) {
    return Bathtub::of(Id).hose == (Dir == Constants::left ? Bathtub::left : Bathtub::right);
}
bool Term__Double(int Id) { return Bathtub::of(Id).make == Bathtub::double_; }

// The other half of a double tub, or a piece that is joined to his.
bool Term__Goes_On(int Dir) {
    const int own = Special::Tile_Id(), other = Id_Beside(Dir);
    // The cell holds the tub's own id in the left half alone. There the first comparison is true,
    // so the tub goes on to the right; in the other half it is false, so it goes on to the left.
    if (Term__Double(own)) return (mag->tile->Id_(Special::Cell(), front) == own) == (Dir == Constants::right);
    // joined takes the left piece first, hence the swap.
    return Dir == Constants::right ? Bathtub::joined(own, other) : Bathtub::joined(other, own);
}

// An end to lay the head on.
bool Term__Closed(int Dir) {
    const int own = Special::Tile_Id(), other = Id_Beside(Dir);
    if (Term__Double(own)) return !Term__Goes_On(Dir);
    // A single piece is closed where it has no hose and the neighbour can't continue it: no tub, a
    // double one, or one whose hose end faces him. To the right that means a hose on the
    // neighbour's left, hence -Dir.
    return !Term__Hose(own, Dir) && (!Bathtub::is(other) || Term__Double(other) || Term__Hose(other, -Dir));
}

// ---- the others in the water

// Who lies has his head at the end to which his back is turned.
Actor* Sitting(int Dir) {
    return Fellow_Bather(Dir, [Dir](const Actor& guest) {
        // A guest to the right who lies facing right has his head on this side and can be reached.
        // If he faces left, his feet are here and he is passed over.
        const bool lies = is.Down__Lie(guest.state) || is.Down__Sleep(guest.state);
        return is.Down(guest.state) && (!lies || guest.phy.direction == Dir);
    });
}
Actor* Standing(int Dir) {
    return Fellow_Bather(Dir, [](const Actor& guest) { return is.Stand(guest.state); });
}
Actor* Anybody(int Dir) {
    return Fellow_Bather(Dir, [](const Actor& guest) { return is.Lock(guest.state); });
}

// He gets up at once, to reach somebody who stands.
void Down__To__Stand() {
    // The same lift that To__Update gives when he has risen, but without passing through
    // tub.to.stand. The state isn't changed here, so the kiss or slap for which he rises has to
    // follow.
    Player__Physics::Position__Add__Y(raised.stand);
    Bath__Splashes(ply(), splashes_Of_Rising);
    for (const int side : {Constants::right, Constants::left})
        send(messages::effect, Effect__Manager::_id.bath_Water_Splash,
             phy().position.world + Vec2{splashes_Of_Rising.x * side, splashes_Of_Rising.y}, side,
             Effect__Type__Action::_bath_Water_Splash.type.down);
    Player__Sound::Play__Send(se.water_Out);
}

// Of two at one side he begins with the one who is as high as he is. If he goes on there, the other one comes first.
std::optional<Place_> Turn_To_Partner(int Dir) {
    const int S = ply().state;
    const bool kisses_Or_Slaps = is.Down__Kiss(S) || is.Down__Slap__Exert(S) || is.Stand__Kiss(S);
    // Worked out before Try_Turn_To, which may change the direction.
    const bool goes_On = kisses_Or_Slaps && Dir == phy().direction;
    const auto bather = [Dir](bool High) { return High ? Standing(Dir) : Sitting(Dir); };
    // At first a standing player looks for a stander (true) and a sitting one for a sitter
    // (false); going on flips this. So one who stands and is already kissing to the right gets the
    // sitter there next. If nobody is found that way, the other height is tried.
    const bool first = standing() != goes_On, high = bather(first) ? first : !first;
    if (!Try_Turn_To(bather(high), Dir)) return {};
    // To a sitter he stoops or stays seated; for a stander he gets up. When this returns
    // tub_Stand, his body may therefore have been raised already.
    if (!high) return standing() ? Posture::tub_Stoop : Posture::tub;
    if (!standing()) Down__To__Stand();
    return Posture::tub_Stand;
}
std::optional<Place_> Turn_To_Kiss(int Dir) {
    // Asked before Turn_To_Partner, because that turns him and may lift him, which must not happen
    // without a kiss.
    const bool can = ply().Term__Handheld__Id(handheld_id.empty.kiss) && !is.Slap__Bear(ply().state);
    return can ? Turn_To_Partner(Dir) : std::nullopt;
}

bool Try_Kiss() {
    const auto place = Turn_To_Kiss(hor());
    if (place) Kiss::Start(place == Posture::tub ? Posture::tub : Posture::tub_Stand);
    return place.has_value();
}
bool Try_Slap() {
    if (!ply().Term__Handheld__Id(handheld_id.empty.slap)) return false;
    // Standing, he takes the first bather on that side, whatever the posture. Sitting, he leaves
    // the choice to Turn_To_Partner, which may make him stand.
    if (standing() && !Try_Turn_To(Anybody(hor()), hor())) return false;
    const auto place = standing() ? Posture::tub_Stand : Turn_To_Partner(hor());
    if (place) Slap::Exert__Ready(*place);
    return place.has_value();
}

// ---- splashing

void Splash(int S, int Guide = -1) {
    State::_Set(S);
    mag->multi->Update__State__Now();
    Player__Sound::Play__Send(se.splash_Water);
    mag->explore->Reach(goal.splash_Water);
    Hint(Guide);
}

// The water only gets into the face of a neighbour who looks this way.
void Splash__Side(int Guide = -1) {
    ply().Direction(hor());
    // splashing() is read before Splash changes the state. The splash is made even if nobody is
    // beside him.
    Splash(splashing().side, Guide);
    if (!Term__Occupied(hor())) return;
    for (Actor* guest : guests()) {
        // With hor() at 1, a guest who faces 1 looks away and is skipped, while one who faces -1
        // is hit.
        if (Bath__Cell(*guest) != Special::Beside(hor()) || guest->phy.direction == hor()) continue;
        Others::Splash(*guest);
        mag->explore->Reach(goal.splash_Water__Others);
        return;
    }
}
int Hint__Splash__Other() { return standing() ? hint.stand.splash_Water_Other : hint.down.splash_Water_Other; }

bool Try_Splash__Neighbour() {
    if (Term__Occupied(hor())) Splash__Side(Hint__Splash__Other());
    return Term__Occupied(hor());
}

bool Try_Splash__Again() {
    if (!keys().action.start) return false;
    // Standing, he can splash to either side; seated, to the side only if somebody is there.
    // Otherwise it is the plain splash.
    if (hor() && (standing() || Term__Occupied(hor()))) Splash__Side(Hint__Splash__Other());
    else Splash(splashing().standard);
    return true;
}

// ---- the action key with a direction

bool Try_Roll() {
    if (!Could::Roll_In_Tub(hor())) return false;
    Rolling::Start(tub.down.roll, hor());
    Hint(hint.down.roll);
    mag->explore->Reach(goal.roll);
    return true;
}

bool Try_Switch() {
    if (!Could::Turn_Tap(hor())) return false;
    Special::Tile__State(Special::Term__Open() ? Constants::off : Constants::on);
    Hint(standing() ? hint.stand.switch_ : hint.down.switch_);
    State::_Set(standing() ? tub.stand.switch_ : tub.down.switch_);
    return true;
}

bool Try_Lie() {
    if (!Term__Closed(hor())) return false;
    // He faces away from the closed end, which puts his head there.
    ply().Direction(-hor());
    Soak(tub.down.lie.standard);
    Player__Sound::Play__Send(se.sit);
    Hint(hint.down.lie);
    return true;
}

// ---- sitting

bool Keys__Down__Common() {
    return Enter__If(keys()._down.start, tub.climb.out_) ||
           Enter__If(keys()._up.start, tub.to.stand, hint.down.to_Stand);
}

bool Keys__Idle__Common() {
    if (Keys__Down__Common()) return true;
    if (!keys().action.start) return false;
    // The order matters. Kisses and slaps come before a splash at the same neighbour, and
    // Try_Splash__Neighbour takes whatever is left of the occupied cases. So Try_Lie, which
    // doesn't ask about a neighbour itself, is reached only beside a free place.
    if (hor() && (Try_Kiss() || Try_Slap() || Try_Roll() || Try_Splash__Neighbour() || Try_Switch() || Try_Lie()))
        return true;
    Splash(tub.down.splash_Water.standard, hint.down.splash_Water);
    return true;
}

bool Keys__Lie__Common() {
    if (Keys__Down__Common() || Idle__If(Keys::Term__Direction__Same__Start())) return true;
    if (keys().action.start) Splash(tub.down.splash_Water.standard);
    return keys().action.start;
}

bool Try_Wake() {
    if (Keys::Term__Direction__Opposite__Start()) Soak(tub.down.lie.standard);
    return Keys::Term__Direction__Opposite__Start();
}

void Lie__Update() {
    // Input puts off sleep: he drops off in a frame without any, once the look has come to its
    // last step.
    if (keys().is_Input) ply().Step__Resume({});
    else if (State::Term__Shown()) Soak(tub.down.sleep);
}

// ---- standing

bool Try_Stand__Action__Up() {
    constexpr Vec2 above = hand._action.position.toggle.up;
    if (!keys()._up.keep || !keys().action.start) return false;
    const Spot cell = Physics__Manager::Position_Offset_Tile(phy(), above);
    Hint(hint.stand.action_Up);
    // What is above may be settled at once, and then he is idle again without a reach. Otherwise
    // the state is set first and the hand acts after it; leaving that state calls Toogle__End.
    if (Idle__If(Act::Try_Action__Up__Interact(cell))) return true;
    State::_Set(tub.stand.action_Up);
    Shared::Action__Interact(above);
    Held::Action__Up__Check__Pick_Handheld(cell);
    return true;
}

bool Try_Sit_Or_Look_Up(int Guide = -1) {
    return Enter__If(keys()._down.start, tub.to.down, Guide) || Enter__If(keys()._up.start, tub.stand.look_Up);
}

bool Keys__Stand__Idle__Common() {
    if (Try_Sit_Or_Look_Up(hint.stand.to_Down)) return true;
    if (!keys().action.start) return false;
    // Standing, he can neither roll nor lie down, so a direction that finds no other use still
    // ends in a splash to that side.
    if (hor() && !(Try_Kiss() || Try_Slap() || Try_Splash__Neighbour() || Try_Switch())) Splash__Side();
    if (!hor() && !Try_Stand__Action__Up()) Splash(tub.stand.splash_Water.standard, hint.stand.splash_Water);
    return true;
}

// ---- in and out

bool over_The_Rim = false;

void Climb__Update() {
    const bool in = ply().state == tub.climb.in_;
    // The lift is due once per climb. The step may already be past the rim, hence >=, and exchange
    // sets the flag within the test, so later frames skip the lift. Before that step the flag
    // isn't touched.
    if (State::Sprite__Step() >= step_Over_The_Rim && !std::exchange(over_The_Rim, true)) {
        Player__Physics::Position__Add__Y(in ? raised.down : -raised.down);
        if (in) Player__Sound::Play__Send(se.water_Out);
    }
    if (!State::Term__Shown()) return;
    if (in) Sit();
    else Special::To__Stand(0);
}

void To__Update() {
    if (!State::Term__Shown()) return;
    const bool up = ply().state == tub.to.stand;
    // The body moves in the same frame as the state changes. Going down takes back exactly what
    // getting up has added.
    Player__Physics::Position__Add__Y(up ? raised.stand : -raised.stand);
    if (up) Stand_();
    else Sit();
}

bool Try_Jump() {
    if (!keys().jump.start) return false;
    // Has to come before To__Jump, since standing() still needs the state in the tub to choose the
    // height.
    Bath__Splashes(ply(), {4, standing() ? 6.5f : 7.5f});
    Special::To__Jump();
    Player__Sound::Play__Send(se.water_Out);
    return true;
}

}  // namespace

bool Could::Meet_In_Tub(int Dir) { return Sitting(Dir) || Standing(Dir); }
bool Could::Splash(int Dir) {
    const int held = ply().Handheld__Id();
    const bool meets = held == handheld_id.empty.kiss || held == handheld_id.empty.slap;
    // With the hand for a kiss or a slap and a bather to meet there, the action key is taken by
    // those first, so a splash isn't on offer.
    return Term__Occupied(Dir) && !(meets && Meet_In_Tub(Dir));
}
bool Could::Roll_In_Tub(int Dir) { return Term__Goes_On(Dir) && !Term__Occupied(Dir); }
bool Could::Turn_Tap(int Dir) { return Term__Hose(Special::Tile_Id(), Dir) && !Term__Occupied(Dir); }
// Unlike Try_Lie, this has to rule out a neighbour itself, as it doesn't profit from the order of
// the keys.
bool Could::Lie_In_Tub(int Dir) { return Term__Closed(Dir) && !Term__Occupied(Dir); }

void Player__State__Special__Tile__Bath__Bathtub::Climb__In() {
    State::_Set(tub.climb.in_);
    Special::Idle();
}

void Bathtub__Handlers(Player__Handlers& on) {
    Posture_Rules::Of(Posture::tub) = {.rest = Sit,
                                       .turn_To_Kiss = Turn_To_Kiss,
                                       .turn_To_Slap = Turn_To_Partner,
                                       .slapped = [] { return Sitting(phy().direction); }};
    Posture_Rules::Of(Posture::tub_Stand) = {
        .rest = Stand_, .turn_To_Kiss = Turn_To_Kiss, .slapped = [] { return Anybody(phy().direction); }};
    // Copies the rules just given to tub_Stand, so it has to stay after them.
    Posture_Rules::Of(Posture::tub_Stoop) = Posture_Rules::Of(Posture::tub_Stand);

    on.renew(tub, [] { return Special::Fall__Unless(Bathtub::is(Special::Tile_Id())); });
    // Added before the other input rules of the tub, so a jump wins over their keys in the same
    // frame.
    on.input(is.Lock, Try_Jump);
    on(tub.climb, Climb__Update);
    // This also covers a climb that is broken off: if the flag stayed true, the next climb would
    // miss its lift.
    on.leave(tub.climb, [] { over_The_Rim = false; });
    on(tub.to, To__Update);

    on.input(under(tub.down.idle, _id.bathtub.down.splash_Water.bear.end, _id.bathtub.down.slap.bear),
             Keys__Idle__Common);
    // Stands after the common keys, so it gets the input for which they had no use.
    on.input(_id.bathtub.down.splash_Water.bear.end, [] { return Idle__If(keys().is_Input); });
    on.input(under(tub.down.lie, tub.down.sleep), Keys__Lie__Common);
    on.input(tub.down.sleep, Try_Wake);
    on(tub.down.lie, Lie__Update);
    on(tub.down.roll, [] {
        Rolling::Go_On();
        if (Rolling::Term__Over()) Sit();
    });

    on.input(under(tub.stand.idle, _id.bathtub.stand.splash_Water.bear.end, _id.bathtub.stand.slap.bear),
             Keys__Stand__Idle__Common);
    on.input(tub.stand.look_Up, [] { return Idle__If(!keys()._up.keep) || Try_Stand__Action__Up(); });
    // Letting go leads back one posture at a time: from here to look_Up, and from there to idle if
    // up isn't held either.
    on.input(tub.stand.action_Up, [] { return Enter__If(!keys().action.keep, tub.stand.look_Up); });
    on.leave(tub.stand.action_Up, Shared::Toogle__End);
    on.input(is.Stand__Slap__Exert__Ready, [] { return keys().action.keep && Try_Sit_Or_Look_Up(); });
    // A fresh press of action makes this false even if down or up starts in the same frame, which
    // leaves the press to the rules asked later.
    on.input(is.Stand__Slap__Exert__End, [] { return !keys().action.start && Try_Sit_Or_Look_Up(); });

    on.input(under(tub.down.switch_, tub.stand.switch_), [] { return Idle__If(!keys().action.keep); });
    on.input(is.Slap__Bear, [] { return Idle__If(Keys::Term__Direction__Start()); });
    on.input(is.Splash_Water__Action, Try_Splash__Again);
    // The pose outlasts its look for as long as the key is held.
    on(is.Splash_Water__Action, [] { Idle__If(State::Term__Shown() && !keys().action.keep); });
}
