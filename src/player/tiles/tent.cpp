/*
 * Takes a player through the small tent: in, hidden, head out, and out again. Updates end the ways
 * in and out, key handlers move him between the states inside, and the tile's state is set along
 * with his. Crawl_In, Rustle and Leaning serve the middle tent too, and so do several of the
 * handlers.
 */
#include "player/tiles/tent.h"

#include "audio/sound.h"
#include "player/effect.h"
#include "player/names.h"
#include "progress/explore_manager.h"
#include "progress/player_guide.h"
#include "world/tiles/ids.h"

// Into a tent and out again; and the small one, which has room for one.
namespace {

constexpr auto& small = _id.tent.small;
constexpr auto& hint = _Guide.id.tile.village.tent.small;
constexpr auto& goal = _Explore._id.tile.village.tent;

enum Shown { shut, open, bulge_Left, bulge_Right };  // the tile's state

void Hide(int S) {
    State::_Set(S);
    Special::Tile__State(S == small.hide.left ? bulge_Left : S == small.hide.right ? bulge_Right : shut);
    // Back in the middle the tent is merely shut; the hint and the goal belong to the sides.
    if (S == small.hide.middle) return;
    Player__Guide::Count(hint.hide_Side);
    mag->explore->Reach(goal.hide_Side);
}

void In__Update() {
    if (!State::Term__Shown()) return;
    Hide(small.hide.middle);
    mag->explore->Reach(goal.in_);
}

// Ends the way out of the middle tent as well.
void Out__Update() {
    if (State::Term__Shown()) Stand::Idle__Standard();
}

bool Keys__Hidden() {
    // Leaning gives back S itself when the keys ask for no change.
    const int S = ply().state, to = Tent::Leaning(S, small.hide);
    if (keys()._up.start) {
        State::_Set(small.head.middle);
        Special::Tile__State(open);
        Tent::Rustle();
        Player__Guide::Count(hint.head.middle);
        mag->explore->Reach(goal.head);
    } else if (to != S) {
        Hide(to);
    } else if (S == small.hide.middle && keys()._down.start) {
        Tent::Rustle();
    } else {
        return false;
    }
    return true;
}

bool Keys__Looking_Out() {
    const int S = ply().state, to = Tent::Leaning(S, small.head);
    if (keys()._up.start) {
        State::_Set(small.out_);
        Player__Guide::Count(hint.out_);
    } else if (keys()._down.start) {
        Hide(small.hide.middle);
        Tent::Rustle();
    } else if (to != S) {
        // The head is still out, so the tile stays open and just his state changes.
        State::_Set(to);
        if (to == small.head.middle) return true;
        ply().Sound(_Sound::_id.se.sit);
        Player__Guide::Count(hint.head.side);
    } else {
        return false;
    }
    return true;
}

bool Lie__If_Gone() {
    // The kind of tent must match too: in a middle tent's state on a small tent's tile the two
    // sides are false and true, and he is put down.
    const bool same = in(small, ply().state) == in(_Tile::id.village.tent.small, Special::Tile_Id());
    if (same && Special::Term__Offers(_Tile::interact.tent)) return false;
    Stand::Down();
    return true;
}

}  // namespace

// One value for both tents: Crawl_In stores it, and the leave handler gives it back.
static int faced = 1;  // before he crept in

void Tent::Crawl_In(int S) {
    faced = phy().direction;
    State::_Set(S);
}

void Tent::Rustle() { Player__Sound::Play__Send(_Sound::_id.se.sit); }

int Tent::Leaning(int S, const Sides& Places) {
    // From the left with just the right key held, the first call answers middle and the next one
    // right. From the middle with both held, left wins.
    if (S == Places.left) return keys()._left.keep ? S : Places.middle;
    if (S == Places.right) return keys()._right.keep ? S : Places.middle;
    return keys()._left.keep ? Places.left : keys()._right.keep ? Places.right : S;
}

void Player__State__Special__Tile__Other::Tent__Small__In() {
    Tent::Crawl_In(small.in_);
    // The middle tent goes without this, as it counts its campers itself.
    Special::Idle({.occupies = true});
    Player__Guide::Count(hint.in_);
}

void Tent__Handlers(Player__Handlers& on) {
    const auto& tent = seat.other;
    on.input(under(tent.Tent__Hide, tent.Tent__Head) - tent.Tent__Middle__Head__Kiss__Side, Special::Try_Jump);
    on.renew(_id.tent, Lie__If_Gone);
    on.leave(_id.tent, [] { ply().Direction(faced); });
    on(under(small.out_, _id.tent.middle.out_), Out__Update);

    on(small.in_, In__Update);
    on.input(small.hide, Keys__Hidden);
    on.input(small.head, Keys__Looking_Out);
    Tent::Middle__Handlers(on);
}
