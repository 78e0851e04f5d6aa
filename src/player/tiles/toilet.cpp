/*
 * Lets a seated player turn, hop to the next seat, strain, piss and use paper. The states come in
 * two like sets, from the side and from the front, and view() picks the one he is in, so each
 * handler serves both. Input handlers begin an action; the updates and released keys end it. Paper
 * goes from the roll to the hand, then through wiping and waving until it is dropped. Many actions
 * share one key, so the order of the checks decides what it does.
 */
#include "audio/sound.h"
#include "character/states/rules_hand.h"
#include "player/could.h"
#include "player/effect.h"
#include "player/names.h"
#include "player/tiles/other.h"
#include "player/tiles/seat.h"
#include "progress/explore_manager.h"
#include "progress/player_guide.h"
#include "world/grid/manager.h"
#include "world/grid/term.h"
#include "world/physics/manager.h"
#include "world/tiles/ids.h"

// On a closestool or a potty, seen from the side or from the front.
using Self = Player__State__Special__Tile__Other;

namespace {

using Sit_Side = Player__State__Special__Tile__Sit__Side;
using Sit_Front = Player__State__Special__Tile__Sit__Front;
using Touched = Keys::Touched;

constexpr auto& hint = _Guide.id.tile.home.toilet.defecate;
constexpr auto& goal = _Explore._id.tile.home.closestool;
constexpr auto& items = handheld_id;
constexpr auto& aside = _id.defecate.side;
constexpr auto& front = _id.defecate.front;

bool sideways() { return in(aside, ply().state); }
// Any state that is not in the side set gets the front one.
const auto& view() { return sideways() ? aside : front; }
bool Term__Turns() { return Tile__Term::Interact__Defecate__All(Special::Tile_Id()); }

void Idle() { State::_Set(view().idle.standard); }

// A potty can be sat on any way round.
void Turn() {
    // Left wins if both keys are held. Constants::middle stands for no side, and the tests below
    // rely on its being 0.
    const int to = keys()._left.keep ? Constants::left : keys()._right.keep ? Constants::right : Constants::middle;
    if (!Term__Turns()) return;
    // The key for the side he already faces changes nothing, so holding it neither restarts the
    // pose nor counts the hint again.
    if (to && (!sideways() || phy().direction != to)) {
        Self::Defecate__Side__Idle__Standard(to);
        Player__Guide::Count(hint.change_Direction.side);
    } else if (!to && keys()._up.keep && sideways()) {
        Self::Defecate__Front__Idle__Standard();
        Player__Guide::Count(hint.change_Direction.front);
    }
}

// To which side of the toilet the touched cell lies; 0: it is not next to it.
int Neighbour(const Touched& Touch) {
    const int columns = Special::Columns_To(Touch.tile_World);
    // In the same row, one column to the right gives 1 and one to the left -1; two columns away
    // gives 0.
    return Touch.tile_World.y == Special::Cell().y && std::abs(columns) == 1 ? columns : 0;
}

// Onto the seat or toilet next door.
void Hop(int Dir) {
    if (sideways()) Sit_Side::Jump(Dir);
    else Sit_Front::Jump(Dir);
}
bool Try_Hop__Touch(const Touched& Touch) {
    const int to = Neighbour(Touch);
    // On a seat that doesn't let him turn, just the neighbour he faces will do.
    if (!to || (to != phy().direction && !Term__Turns()) || !Sit_Side::Term__Jump(to)) return false;
    // He turns before Hop, which can then rely on his facing.
    ply().Direction(to);
    Hop(to);
    return true;
}
bool Try_Hop() {
    const auto fits = sideways() ? Sit_Side::Term__Jump : Sit_Front::Term__Jump;
    // By key he needs a fresh press, the direction he faces held and a place to land; failing any
    // of these, touches are tried.
    if (!keys().action.start || !Keys::Term__Direction__Same__Keep() || !fits(phy().direction))
        return Keys::First_Touch(Try_Hop__Touch);
    Player__Guide::Count(sideways() ? hint.side.jump : hint.front.jump);
    Hop(phy().direction);
    return true;
}

bool Term__Roll(Spot Pos_Tile) {
    constexpr auto& toilet = _Tile::id.home.toilet;
    // All rolls are looked for at the depth of the right-hand one.
    const int id = mag->tile->Id_(Pos_Tile, _Tile.tiles[toilet.roll_Paper.right].depth);
    return in(toilet.roll_Paper, id) || in(toilet.hide.roll_Paper, id);
}

// By touch he turns to it; by key he faces it already.
bool Try_Turn_To_Roll() {
    // With these keys down the answer is final, and touches are not looked at.
    if (keys().action.start && Keys::Term__Direction__Same__Keep())
        return Term__Roll(Physics__Manager::Position_Offset_Tile(phy(), hand._action.position.toggle.standard));
    return Keys::First_Touch([](const Touched& touch) {
        if (!Neighbour(touch) || !Term__Roll(touch.tile_World)) return false;
        ply().Direction(Neighbour(touch));
        return true;
    });
}

// Paper already in the hand doesn't keep him from taking more.
bool Term__Hand_Free() { return ply().Term__Handheld__Empty() || offers(Self::hands.tissue); }

bool Try_Take_Paper() {
    // The hand is checked first, because the second test may turn him, which must not happen if he
    // can't take any.
    if (!Term__Hand_Free() || !Try_Turn_To_Roll()) return false;
    State::_Set(view().tissue.get);
    if (!ply().Term__Handheld__Id(items.tissue.white)) ply().Handheld__Change(items.tissue.white);
    Player__Guide::Count(hint.tissue.get);
    return true;
}

bool Try_Wipe() {
    if (!offers(Self::hands.tissue) || !(keys().action.start || Keys::Term__Touchs__Tissue())) return false;
    State::_Set(view().tissue.brush);
    Player__Guide::Count(hint.tissue.brush);
    mag->explore->Reach(goal.brush);
    return true;
}

void Paper__Drop() {
    State::_Set(view().tissue.drop);
    ply().Handheld__Change(items.empty.standard);
}

bool Try_Look(const Touched& Touch) { return Keys::Try_Touch__UI_Gameplay__Look(Special::Cell(), Touch.tile_World); }

bool Keys__Idle() {
    if (Special::Try_Leave(Special::raised.defecate)) return true;
    // Turning doesn't end the handling: the checks below already use the new view and facing.
    Turn();
    // Sideways, who holds paper wipes rather than hops.
    if ((!sideways() && Try_Hop()) || Try_Take_Paper() || Try_Wipe() || (sideways() && Try_Hop())) return true;
    if (!keys().action.start) return sideways() && Keys::First_Touch(Try_Look);
    // Reached when leaving, hopping, taking paper and wiping have all passed up the key, so
    // straining comes last.
    State::_Set(view().action);
    return true;
}

bool Keys__Straining() {
    if (sideways() && (Try_Hop() || Keys::First_Touch(Try_Look))) return true;
    if (!keys()._down.start) return false;
    State::_Set(view().piss);
    Player__Sound::Play__Send(_Sound::_id.se.piss.self, _Sound::_id.se.piss.other);
    Player__Guide::Count(hint.piss);
    mag->explore->Reach(goal.piss);
    return true;
}

bool Keys__Pissing() {
    // Either key keeps it going: he may let go of down as long as action is held.
    if (keys()._down.keep || keys().action.keep) return false;
    Idle();
    return true;
}

bool Keys__Waving() {
    const auto& paper = view().tissue;
    // Letting go ends the waving, even if up or down is pressed at the same moment.
    if (!keys().action.keep) Paper__Drop();
    else if (Keys::Term__Input_To_State(paper.up, keys()._up.start)) State::_Set(paper.up);
    else if (Keys::Term__Input_To_State(paper.down, keys()._down.start)) State::_Set(paper.down);
    else return false;
    return true;
}

// Only who has strained until he trembles hops with relief.
void Strain__Update() {
    if (keys().action.keep) return;
    // Released too early, he falls back to idle with a sound, and neither hint nor goal is
    // reached.
    if (!State::Term__Shown()) {
        Idle();
        ply().Sound(_Sound::_id.se.defecate);
    } else {
        State::_Set(view().end);
        Player__Guide::Count(hint.action);
        mag->explore->Reach(goal.defecate);
    }
    // Told of both endings, early or not.
    mag->explore->Closestool__Defecate(Special::Tile_Id());
}

void Paper__Get__Update() {
    // Holding the key keeps the paper in view after the movement has been shown.
    if (State::Term__Shown() && !keys().action.keep) Idle();
}

void Wipe__Update() {
    if (!State::Term__Shown()) return;
    // A key still held leads on to waving; otherwise the paper is dropped at once.
    if (keys().action.keep) State::_Set(view().tissue.up);
    else Paper__Drop();
}

bool Fall__If_Gone() {
    constexpr auto& flag = _Tile::interact.defecate;
    // From the side the seat must be open to the way he faces, so a seat that was turned round
    // counts as gone.
    return Special::Fall__Unless(Special::Term__Offers(sideways() ? Special::Facing(flag) : flag.front));
}

}  // namespace

// A closestool that is seen from the side doesn't let him turn.
bool Could::Take_Paper(int Dir) {
    constexpr Vec2 reach = hand._action.position.toggle.standard;
    // Asks about a direction without turning him. From the front either side is allowed, unlike on
    // a closestool seen from the side.
    const bool faces = Dir == phy().direction || !sideways() || Term__Turns();
    return faces && Term__Hand_Free() && Term__Roll(Physics__Manager::Position_Offset_Tile_(phy(), reach, Dir));
}

void Self::Defecate__Side__Idle__Standard(int Dir) {
    ply().Direction(Dir);
    State::_Set(aside.idle.standard);
    Special::Idle();
}

void Self::Defecate__Front__Idle__Standard() {
    State::_Set(front.idle.standard);
    Special::Idle();
}

void Toilet__Handlers(Player__Handlers& on) {
    on.input(_id.defecate, Special::Try_Jump);
    on.renew(_id.defecate, Fall__If_Gone);
    // The braced list needs both sets to be of one type.
    for (const auto& S : {aside, front}) {
        on.input(S.idle, Keys__Idle);
        on.input(S.action, Keys__Straining);
        on.input(S.piss, Keys__Pissing);
        on.input(under(S.tissue.up, S.tissue.down), Keys__Waving);
        on(S.action, Strain__Update);
        on(S.tissue.get, Paper__Get__Update);
        on(S.tissue.brush, Wipe__Update);
        // Bound to leaving the state, so the sound ends however the pissing does.
        on.leave(S.piss, Player__Sound::Stop_Piss);
    }
}
