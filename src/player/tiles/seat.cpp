// On chairs, sofas and benches: sitting, turning, and hopping to the next one.
#include "player/tiles/seat.h"

#include "audio/sound.h"
#include "net/passage.h"
#include "player/could.h"
#include "player/hands/posture.h"
#include "player/physics/physics.h"
#include "player/tiles/instrument.h"
#include "player/tiles/other.h"
#include "progress/explore_manager.h"
#include "world/edit/change.h"
#include "world/edit/in_place.h"
#include "world/grid/manager.h"
#include "world/grid/term.h"

using Sit_Side = Player__State__Special__Tile__Sit__Side;
using Sit_Front = Player__State__Special__Tile__Sit__Front;

namespace {

using Instrument = Player__State__Special__Tile__Instrument;
using Toilet = Player__State__Special__Tile__Other;
using Is = Tile__Term;

constexpr int layer = _Tile::depth.front;
constexpr auto& flag = _Tile::interact.sit;
constexpr auto& aside = _id.sit.side;
constexpr auto& front = _id.sit.front;

bool sideways() { return in(aside, ply().state); }

// ---- hopping

int Height(int Tile_Id) { return Is::Interact__Sit(Tile_Id) ? Special::raised.sit : Special::raised.defecate; }

bool Term__Free(int Dir, bool (*Fits)(int Tile_Id)) {
    const Spot next = Special::Beside(Dir);
    const auto& walls = mag->tile->colliders(next.x, next.y);
    const bool blocked = Dir == Constants::right ? Collider_Terms::Term__Collider__Block__Left(walls)
                                                 : Collider_Terms::Term__Collider__Block__Right(walls);
    return !blocked && !mag->tile->Term__Lock(next, layer) && Fits(mag->tile->Id_(next, layer));
}

// The next seat is his from the moment he takes off.
void Hop(int S, int Dir) {
    const int left = Special::Tile_Id();
    State::Set__Direction__Speed_Zero(S, Dir);
    mag->explore->Sit__Jump(left);
    Special::Take(Special::Beside(Dir));
    const float cell = _Tile::pixel_Size, rise = static_cast<float>(Height(Special::Tile_Id()) - Height(left));
    Shared::Hop({cell * Dir, rise}, 3, 0.35f);
}

void Hop__Update() {
    if (!Shared::Hop__Update()) return;
    if (Is::Interact__Sit(Special::Tile_Id())) Rest();
    else if (sideways()) Toilet::Defecate__Side__Idle__Standard(phy().direction);
    else Toilet::Defecate__Front__Idle__Standard();
}

// ---- turning

bool blowing() { return ply().state == here().bubbles.action; }

// An office chair turns with him.
void Swivel(int Tile_Id, int Dir) {
    const int turned = Converter__Tile__Type::Sit__Change_Direction(Tile_Id, Dir);
    if (turned < 0) return;
    Tile__Change::Remove(Special::Cell(), layer);
    Tile__Change::Add(Special::Cell(), turned);
    Network__Multiplayer__Passage::Tile_Replace(Special::Cell(), layer, turned, Constants::off, {}, true);
    Special::Idle();
    mag->explore->Reach(_Explore._id.tile.office.chair.change_Direction);
}

// Bubbles and the whistle go on. Dir 0: to the front.
void Change_Direction(int Tile_Id, int Dir) {
    const Place_ place = Dir ? Posture::seat_Side : Posture::seat_Front;
    if (Dir) ply().Direction(Dir);
    Swivel(Tile_Id, Dir);
    if (blowing()) Breath::Bubbles(place);
    else if (in(aside.whistle, ply().state) || in(front.whistle, ply().state)) Breath::Whistle(place);
    else Posture_Rules::Of(place).rest();

    constexpr auto& hint = _Guide.id.tile;
    const auto& turn = Is::Interact__Sit__Change_Direction(Tile_Id) ? hint.office.chair.change_Direction
                                                                    : hint.home.furniture.small.sit.change_Direction;
    Player__Guide::Count(Dir ? turn.side : turn.front, Tile_Id);
    ply().Sound(_Sound::_id.se.pick);
}

// A turn doesn't use the frame up: the action key may act in the new direction at once.
bool Keys__Turn() {
    static constexpr States settled =
        under(aside.idle, aside.blow_Bubble, aside.slap, front.idle, front.slap);  // nothing to break off
    const int to = keys()._left.start ? Constants::left : keys()._right.start ? Constants::right : Constants::middle;
    if (!to && !keys()._up.start) return false;
    if (settled(ply().state) && to == (sideways() ? phy().direction : Constants::middle)) return false;
    if (Could::Turn_On_Seat()) Change_Direction(Special::Tile_Id(), to);
    return false;
}

bool Term__Two_Way() { return Special::Term__Offers(phy().direction == Constants::right ? flag.left : flag.right); }

// ---- leaving

bool Try_Leave() {
    if (!keys()._down.start || !blowing()) return Special::Try_Leave(Special::raised.sit);
    Player__Physics::Position__Add__Y(-Special::raised.sit);
    mag->input->_down.start = false;
    Breath::Bubbles(Posture::stand);
    return true;
}

bool Fall__If_Gone() {
    return Special::Fall__Unless(Special::Term__Offers(sideways() ? Special::Facing(flag) : flag.front));
}
// He lands on any seat or toilet.
bool Fall__If_Gone__Hopping() {
    const int id = Special::Tile_Id();
    return Special::Fall__Unless(Is::Interact__Sit(id) || Is::Interact__Defecate(id));
}

// A piano that is put before him.
bool Try_Play() {
    if (!Instrument::Term__Piano__Side(phy().direction)) return false;
    Instrument::Piano__Side(phy().direction);
    return true;
}

void View(Player__Handlers& on, const auto& S) {
    const auto& slap = S.slap.exert;
    const States free = under(S.idle, slap._1.end, slap._2.end, S.blow_Bubble.action, S.blow_Bubble.end);
    on.input(under(free, S.action, S.clapping.end, slap._1.ready, slap._2.ready, S.slap.bear, S.whistle.end),
             Try_Leave);
    on.input(under(free, S.clapping, S.whistle), Keys__Turn);
    on(S.jump, Hop__Update);
}

}  // namespace

bool Could::Turn_On_Seat() {
    const int id = Special::Tile_Id();
    return Is::Interact__Sit__All(id) || Is::Interact__Sit__Change_Direction(id);
}

void Sit_Front::Idle__Standard() {
    State::Set__Direction(front.idle.standard);
    Special::Idle();
}

void Sit_Side::Idle__Standard(int Dir) {
    if (Instrument::Term__Piano__Side(Dir)) return Instrument::Piano__Side(Dir);
    State::Set__Direction(aside.idle.standard, Dir);
    Special::Idle();
}

bool Sit_Front::Term__Jump(int Dir) {
    return Term__Free(Dir, [](int I) { return Is::Interact__Sit__Front(I) || Is::Interact__Defecate__Front(I); });
}
bool Sit_Side::Term__Jump(int Dir) {
    return Term__Free(Dir, [](int I) { return Is::Interact__Sit__All(I) || Is::Interact__Defecate__All(I); });
}
void Sit_Front::Jump(int Dir) { Hop(front.jump, Dir); }
void Sit_Side::Jump(int Dir) { Hop(aside.jump, Dir); }

void Seat__Handlers(Player__Handlers& on) {
    Posture_Rules::Of(Posture::seat_Front) = {.rest = Sit_Front::Idle__Standard};
    Posture_Rules::Of(Posture::seat_Side) = {.rest = [] { Sit_Side::Idle__Standard(phy().direction); },
                                             .can_Turn = Term__Two_Way};
    View(on, aside);
    View(on, front);
    on.input(aside.slap.bear, Keys__Turn);
    const States hopping = under(aside.jump, front.jump), sitting = under(_id.sit) - hopping;
    on.renew(hopping, Fall__If_Gone__Hopping);
    on.renew(sitting, Fall__If_Gone);
    on.renew(sitting, Try_Play);
}
