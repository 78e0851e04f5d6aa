// Eating what stands there, drinking, and clinking glasses.
#include "audio/sound.h"
#include "net/protocol/interactions.h"
#include "player/effect.h"
#include "player/hands/posture.h"
#include "player/others.h"
#include "progress/explore_manager.h"
#include "render/effects/manager.h"
#include "world/edit/change.h"
#include "world/grid/manager.h"
#include "world/grid/term.h"
#include "world/physics/manager.h"

namespace {

using World = Physics__Manager;
constexpr auto& glass = _id.sit.front.drink.standard.ready;

// Somebody else may have been quicker.
void Eat__Ready__Update() {
    if (!State::Term__Shown()) return;
    const Spot cell = World::Position_Offset_Tile(phy(), here().eat.food);
    if (Meal::Term__Food(cell)) {
        constexpr int silently = Tile__Change::_remove.effect_Type._null;
        mag->explore->Eat__Tile(Tile__Change::Change_Check_Remove(cell, _Tile::depth.front, silently));
    }
    State::_Set(here().eat.action);
}
void Eat__Action__Update() {
    if (State::Term__Shown()) Rest();
}

Actor* Clink__Partner(Place_ At, int Dir) {
    static const States raised = under(all(&Posture::drink, phase.ready), all(&Posture::clink), glass.side);
    const auto& clink = postures[At].clink;
    for (Actor* guest : guests()) {
        if (!raised(guest->state) || guest->phy.direction == Dir) continue;
        const Posture& other = posture_of(guest->state);
        const Vec2 offset = other.is(Posture::stand)   ? clink.standing
                            : other.is(Posture::kneel) ? clink.kneeling
                                                       : clink.sitting;
        if (Others::Term__Within(*guest, World::Position_Offset_(phy(), offset, Dir), {6, 4})) return guest;
    }
    return nullptr;
}

// Who holds his glass to the front is turned, so that the two can meet.
void Clink(Place_ At) {
    State::_Set(postures[At].clink.action);
    Actor* const partner = Clink__Partner(At, phy().direction);
    if (!partner) return;
    if (partner->state == glass.front) {
        partner->Enter(glass.side);
        send(messages::clink, partner->name);
    }
    Player__Effect::Set__Direction__Send(Effect__Manager::_id.clink, postures[At].clink.point);
    Player__Sound::Play__Send(_Sound::_id.se.clink);
}
void Clink__Ready__Update() {
    if (State::Term__Shown()) Clink(here().place());
}
void Clink__Action__Update() {
    if (State::Term__Shown()) State::_Set(here().drink.aside);
}

bool Keys__Glass_Up() {
    const Place_ place = here().place();
    if (Rest__If_Released(Player__Part::hands.drink)) return true;
    if (keys()._up.start) Meal::Drink__Action(place);
    else if (Keys::Term__Direction__Same__Start() && Meal::Term__Clink(place)) Meal::Clink__Combo(place);
    else return false;
    return true;
}
bool Keys__Drinking() {
    if (keys()._up.keep) return false;
    if (keys().action.keep) Meal::Drink__Ready(here().place());
    else Rest();
    return true;
}

}  // namespace

bool Meal::Term__Food(Spot Pos_Tile) {
    return Tile__Term::Interact__Food(mag->tile->Origin_Id(Pos_Tile, _Tile::depth.front));
}
bool Meal::Term__Food(Place_ At, int Dir_Face) {
    return Term__Food(World::Position_Offset_Tile(phy(), postures[At].eat.food, Dir_Face));
}
void Meal::Eat(Place_ At) { Begin(At, postures[At].eat.ready); }

void Meal::Drink__Ready(Place_ At) { Begin(At, postures[At].drink.ready); }
void Meal::Drink__Action(Place_ At) {
    State::_Set(postures[At].drink.action);
    Hint(hints().drink);
    if (At == Posture::stand) mag->explore->Drink__Drink(ply().Handheld__Id());
}
void Meal::Drink__Ready__Side__Receive() {
    if (ply().state == glass.front) State::_Set(glass.side);
}

bool Meal::Term__Clink(Place_ At, int Dir) { return Clink__Partner(At, Dir); }
void Meal::Clink__Ready(Place_ At) {
    Begin(At, postures[At].clink.ready);
    Hint(hints().clink);
}
void Meal::Clink__Combo(Place_ At) {
    Clink(At);
    Hint(hints().clink_Combo);
}

void Meal__Handlers(Player__Handlers& on) {
    on(all(&Posture::eat, phase.ready), Eat__Ready__Update);
    on(all(&Posture::eat, phase.action), Eat__Action__Update);

    on.input(all(&Posture::drink) | all(&Posture::clink), [] { return Rest__If_Lost(Player__Part::hands.drink); });
    on.input(under(all(&Posture::drink, phase.ready), glass.side), Keys__Glass_Up);
    on.input(all(&Posture::drink, phase.action), Keys__Drinking);
    on(all(&Posture::clink), Clink__Action__Update);
    on(all(&Posture::clink, phase.ready), Clink__Ready__Update);
}
