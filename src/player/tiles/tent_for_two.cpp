/*
 * Lets two players share a tent: hide, look out, kiss and creep out. The number of campers decides
 * whether there is room, and the number of heads decides where the next head comes out. The other
 * one's pose is read from guests(), and Tile_State works out the picture from the heads and both
 * poses. When a head comes or goes, the other is moved here and told by a message; the Receive
 * methods apply the same rules to the player's own head. The counts must change before Enter,
 * because the picture depends on them.
 */
#include "net/protocol/interactions.h"
#include "player/hands/activities.h"
#include "player/names.h"
#include "player/tiles/tent.h"
#include "progress/explore_manager.h"
#include "progress/player_guide.h"
#include "world/edit/toggle.h"
#include "world/grid/manager.h"
#include "world/physics/across.h"
#include "world/tiles/ids.h"

// The middle tent. Its cell counts who is inside and how many heads are out; each player changes these for himself, and
// shows in the tile's state what both are doing.
using Self = Player__State__Special__Tile__Other;

namespace {

constexpr auto& tent = _id.tent.middle;
constexpr auto& head = tent.head;
constexpr auto& hint = _Guide.id.tile.village.tent.middle;
constexpr auto& goal = _Explore._id.tile.village.tent;
constexpr int room = 2, front = _Tile::depth.front;

// The bulges stand right before left here, the other way round than in the small tent's list.
enum Shown { shut, one_Head, two_Heads, bulge_Right, bulge_Left, bulge_Both, open_Bulge_Right, open_Bulge_Left };

int Campers() { return mag->tile->Lock__Number(Special::Cell().x, Special::Cell().y, front); }
// Never more heads than campers: a stored 2 with one camper left reads as 1.
int Heads() { return std::min(mag->tile->State__Number(Special::Cell().x, Special::Cell().y, front), Campers()); }
void Campers__Add(int Number) {
    mag->tile->Lock__Number__Set(Special::Cell().x, Special::Cell().y, front, std::clamp(Campers() + Number, 0, room));
}
void Heads__Add(int Number) {
    // Starts from the limited count, so a stale number is put right by the next change: a stored 2
    // with one camper, less 1, becomes 0.
    mag->tile->State__Number__Set(Special::Cell().x, Special::Cell().y, front, std::clamp(Heads() + Number, 0, room));
}

// The other one in this tent, if he is in one of these states.
Actor* Mate(const auto& of) {
    // The same tent means less than 8 away on both axes, so 7.9 counts and 8 does not. The first
    // match is returned; callers must expect null.
    const Vec2 own = phy().position.world;
    for (Actor* guest : guests()) {
        const Vec2 way = Nearest(guest->phy.position.world, own) - own;
        if (in(of, guest->state) && std::abs(way.x) < 8 && std::abs(way.y) < 8) return guest;
    }
    return nullptr;
}

// S: what the player does in it.
int Tile_State(int S) {
    const bool left = Mate(tent.hide.left), right = Mate(tent.hide.right);
    // On the way in or out the other one's bulge is shown together with the opening; without a
    // bulge the picture is that of one head.
    if (S == tent.in_ || S == tent.out_) return right ? open_Bulge_Right : left ? open_Bulge_Left : one_Head;
    if (S == tent.hide.right) return left && !Heads() ? bulge_Both : bulge_Right;
    if (S == tent.hide.left) return right && !Heads() ? bulge_Both : bulge_Left;
    // Heads go before the other one's bulge: with one head out and him leaning right, this gives
    // one_Head.
    if (Heads()) return Heads() == 1 ? one_Head : two_Heads;
    return right ? bulge_Right : left ? bulge_Left : shut;
}

void Enter(int S) {
    State::_Set(S);
    Special::Tile__State(Tile_State(S));
}

// ---- a head has a place, a way to look and a mood

using Place = decltype(head.middle.idle);

// Whatever is in neither side group counts as the middle, so a state that is no head at all also
// gets the middle place.
const Place& Place_Of(int S) {
    return in(head.left, S) ? head.left.idle : in(head.right, S) ? head.right.idle : head.middle.idle;
}
// Keeps look and mood by keeping the distance from the first state: the third of one place becomes
// the third of the other. This needs the idle states of all three places to be numbered in the
// same order.
int Moved(int S, const Place& To) { return S - first_of(Place_Of(S)) + first_of(To); }

// What becomes of a head when the other one comes out, and when it goes in.
int To_Left(int S) {
    if (in(head.middle.idle, S)) return Moved(S, head.left.idle);
    // A middle kiss keeps its side: kiss.right goes back to the left place and kiss.left to the
    // right one. To_Middle makes the opposite step, and other states pass unchanged.
    return S == head.middle.kiss.right ? head.left.kiss.end : S == head.middle.kiss.left ? head.right.kiss.end : S;
}
int To_Middle(int S) {
    if (in(head.left.idle, S) || in(head.right.idle, S)) return Moved(S, head.middle.idle);
    return in(head.left.kiss, S) ? head.middle.kiss.right : in(head.right.kiss, S) ? head.middle.kiss.left : S;
}

void Head__Out() {
    // Read before his own head is counted: with none out he takes the middle, with one out the
    // right, and the other moves left.
    const Place& place = Heads() ? head.right.idle : head.middle.idle;
    if (Actor* mate = Heads() ? Mate(head.middle) : nullptr) {
        mate->Enter(To_Left(mate->state));
        send(messages::tent_Head_To_Left, mate->name);
    }
    // Must come before Enter: with both campers' heads out the count is then 2 and Tile_State
    // gives two_Heads.
    Heads__Add(1);
    Enter(place.middle.standard);
    Tent::Rustle();
    Player__Guide::Count(hint.head.middle);
    mag->explore->Reach(goal.head);
}

void Head__In() {
    Actor* mate = Mate(head.left) ? Mate(head.left) : Mate(head.right);
    // His own head is still counted here, so more than one means that the other's stays out and
    // can have the middle.
    if (mate && Heads() > 1) {
        mate->Enter(To_Middle(mate->state));
        send(messages::tent_Head_To_Middle, mate->name);
    }
    Heads__Add(-1);
}

// Turning the head ends a mood.
bool Try_Look() {
    const int S = ply().state;
    const Place& place = Place_Of(S);
    const Tent::Sides ways{place.middle.standard, place.left.standard, place.right.standard};
    // A mood counts as the plain state of the same look, so it lasts until the keys ask for
    // another look.
    const int from = in(place.left, S) ? ways.left : in(place.right, S) ? ways.right : ways.middle;
    const int to = Tent::Leaning(from, ways);
    if (to == from) return false;
    State::_Set(to);
    if (to == ways.middle) return true;
    Tent::Rustle();
    Player__Guide::Count(hint.head.side);
    return true;
}

// ---- kisses, of two heads side by side

bool on_Left() { return in(head.left, ply().state); }
// Meant for a head at a side; a head in the middle would be given the right one's states.
const auto& kiss() { return on_Left() ? head.left.kiss : head.right.kiss; }
const auto& towards() { return on_Left() ? keys()._right : keys()._left; }

bool Try_Choose_Partner() {
    const Actor* mate = Mate(on_Left() ? head.right : head.left);
    if (!mate || !(offers(Self::hands.kiss) || offers(Self::hands.air_Kiss))) return false;
    // Success leaves the partner's name behind, so this comes before the kiss begins.
    now()._kiss.id_Name = mate->name;
    return true;
}

bool Term__Partner__Touched(const Keys::Touched& Touch) {
    const int column = Special::Columns_To(Touch.tile_World);
    // Heads show one row above the cell. The column between the two counts for both; beyond it the
    // left head accepts 2 and the right one 0.
    return Touch.tile_World.y == Special::Cell().y - 1 && (column == 1 || column == (on_Left() ? 2 : 0));
}

void Peck() {
    State::_Set(kiss().action);
    Kiss::Partner__Shy();
    Player__Guide::Count(hint.head.kiss);
}

bool Try_Kiss__Again() {
    const bool kissing = ply().state == kiss().action;
    // A kiss must have been shown before it can be followed by the next.
    if (kissing && !State::Term__Shown()) return false;
    // During a kiss the action key asks for another; once it is ending, the key towards the
    // partner does.
    const bool asked = (kissing ? keys().action : towards()).start || Keys::First_Touch(Term__Partner__Touched);
    if (!asked || !Try_Choose_Partner()) return false;
    if (kissing) State::_Set(kiss().combo);
    else Peck();
    return true;
}

void Kiss__Update() {
    const int S = ply().state;
    if (!State::Term__Shown()) return;
    // One step at a time: the combo turns into a new peck, a peck lasts while the key towards the
    // partner is held, and its end lasts while the action key is held.
    if (S == kiss().combo) Peck();
    else if (S == kiss().action && !towards().keep) State::_Set(kiss().end);
    else if (S == kiss().end && !keys().action.keep) State::_Set(Place_Of(S).middle.standard);
}

// ---- in, about and out

void In__Update() {
    if (!State::Term__Shown()) return;
    Enter(tent.hide.middle);
    mag->explore->Reach(goal.in_);
}

bool Keys__Hidden() {
    const int S = ply().state, to = Tent::Leaning(S, tent.hide);
    if (keys()._up.start) {
        Head__Out();
    } else if (to != S) {
        Enter(to);
        if (to == tent.hide.middle) return true;
        Player__Guide::Count(hint.hide_Side);
        mag->explore->Reach(goal.hide_Side);
    } else if (S == tent.hide.middle && keys()._down.start) {
        Tent::Rustle();
    } else {
        return false;
    }
    return true;
}

bool Keys__Looking_Out() {
    const int S = ply().state;
    const bool faces_Mate = in(head.left.idle.right, S) || in(head.right.idle.left, S);
    if (keys()._up.start) {
        // The head stays counted on the way out, as head_Out includes out_; Leave takes it off.
        Enter(tent.out_);
        Player__Guide::Count(hint.out_);
    } else if (keys()._down.start) {
        Head__In();
        Enter(tent.hide.middle);
        Tent::Rustle();
    } else if (faces_Mate && towards().keep && keys().action.start && Try_Choose_Partner()) {
        Peck();
    } else {
        return Try_Look();
    }
    return true;
}

bool head_Out(int S) { return in(head, S) || S == tent.out_; }

// However he leaves, he is no longer counted.
void Leave() {
    // The head goes before the camper. With two of each, this leaves one head and then one camper;
    // the other way round, Heads() would already be cut to 1 and drop to 0 while the other still
    // looks out.
    if (head_Out(ply().state)) Head__In();
    Campers__Add(-1);
    // Asks for the picture of someone hidden in the middle, who shows nothing, so just the other
    // one is seen.
    if (in(_Tile::id.village.tent.middle, Special::Tile_Id())) Special::Tile__State(Tile_State(tent.hide.middle));
}

void Make_Room(int (*To)(int S)) {
    // States that the rule doesn't concern come back unchanged, so a message that finds him
    // elsewhere does nothing.
    if (const int S = To(ply().state); S != ply().state) State::_Set(S);
}

}  // namespace

bool Self::Term__Tent__Middle__Room() {
    return in(_Tile::id.village.tent.middle, Special::Tile_Id()) && Campers() < room;
}

void Self::Tent__Middle__In() {
    Tent::Crawl_In(tent.in_);
    Special::Idle();
    Special::Tile__State(Tile_State(tent.in_));
    // Leave takes this one off again.
    Campers__Add(1);
    Player__Guide::Count(hint.in_);
}

void Self::Receive__Tent__Middle__Head__Middle__To__Left() { Make_Room(To_Left); }
void Self::Receive__Tent__Middle__Head__X__To__Middle() { Make_Room(To_Middle); }

// Each player's device finds by itself that the guest is gone, so nobody is told.
void Tent::Middle__Vacate(Spot At, int S) {
    if (Special::Cell() == At) Make_Room(To_Middle);
    int& heads = mag->tile->State__Edit(At.x, At.y, front).number;
    // head_Out counts as 1 or 0: two heads less one that was out, with one camper stored, leaves
    // 1.
    heads = std::clamp(heads - head_Out(S), 0, mag->tile->Lock__Number(At.x, At.y, front));
    Tile__Toggle::_State(At.x, At.y, front, heads, 0, false);
}

void Tent::Middle__Handlers(Player__Handlers& on) {
    const States kisses = under(head.left.kiss, head.right.kiss);
    on(tent.in_, In__Update);
    on(kisses, Kiss__Update);
    on.input(tent.hide, Keys__Hidden);
    on.input(under(head) - kisses, Keys__Looking_Out);
    // Without the combos, which must run their course before a kiss can be asked for again.
    on.input(kisses - head.left.kiss.combo - head.right.kiss.combo, Try_Kiss__Again);
    on.leave(tent, Leave);
}
