// Kisses, given and blown.
#include "character/states/rules_hand.h"
#include "net/multiplayer.h"
#include "player/could.h"
#include "player/hands/posture.h"
#include "player/others.h"
#include "progress/explore_manager.h"
#include "render/view/converter_position.h"
#include "world/grid/manager.h"
#include "world/grid/term.h"
#include "world/physics/manager.h"

namespace {

bool slapped() { return term.common.Slap__Bear(ply().state); }

// None: there is nothing to kiss at that side, and he hasn't turned.
std::optional<Place_> Turn_To_Partner(int Dir) {
    if (const auto turn = rules().turn_To_Kiss) return turn(Dir);
    const bool ahead = Dir == phy().direction;
    const bool found = here().is(Posture::wall, Posture::wall_Back)
                           ? Kiss::Try_Choose(ahead ? Posture::wall : Posture::wall_Back)
                           : Kiss::Try_Choose(here().place(), ahead ? 1 : -1);
    return found ? std::optional(Toward(Dir)) : std::nullopt;
}
bool Try_Kiss(int Dir, void (*Enter)(Place_, Asked_By)) {
    const auto place = Turn_To_Partner(Dir);
    if (place) Enter(*place, {});
    return place.has_value();
}

// The lips stay out while the direction is held.
bool Keys__Lips_Out() {
    return State::Term__Shown() && ((keys().action.start && Try_Kiss(aim(), Kiss::Combo)) ||
                                    (Keys::key(-aim()).start && Try_Kiss(-aim(), Kiss::Action)));
}

// A direction kisses again, and for who stands the action key does, too.
bool Keys__Lips_Back() {
    if (here().is(Posture::wall, Posture::wall_Back)) return false;
    const bool pressed = keys().action.start && !here().is(Posture::seat_Front, Posture::bed, Posture::tub);
    const bool behind = Keys::key(-aim()).start || (pressed && hor() == -aim());
    return (behind && Try_Kiss(-aim(), Kiss::Action)) ||
           ((pressed || Keys::key(aim()).start) && Try_Kiss(aim(), Kiss::Action));
}

void Smack(Place_ At) {
    Begin(At, postures[At].kiss.action);
    Kiss::Partner__Shy();
}

// In a tub it shows only now whether the other sits or stands.
void Ready__Update() {
    if (!State::Term__Shown()) return;
    const Place_ place = here().place();
    const auto turn = rules().turn_To_Kiss;
    Smack(turn ? turn(aim()).value_or(place) : place);
}
void Action__Update() {
    if (State::Term__Shown() && !Keys::key(aim()).keep) State::_Set(here().kiss.end);
}
void Combo__Update() {
    if (State::Term__Shown()) Smack(here().place());
}

// ---- blown

void Air__Update() {
    const auto& ids = here().air_Kiss;
    if (State::Term__Shown()) State::_Set(ply().state == ids.action ? ids.end : ids.action);
}
bool Try_Blow__Again() {
    if (!keys().action.start) return false;
    State::_Set(postures[Toward(hor() == -aim() ? -aim() : aim())].air_Kiss.combo);
    Hint(_Guide.id.handheld.empty.air_Kiss.action);
    return true;
}

}  // namespace

void Kiss::Start(Place_ At, Asked_By How) {
    const int S = postures[At].kiss.ready;
    if (S < 0) return Action(At, How);
    Begin(At, S);
    Hint(hints().kiss, How);
}
void Kiss::Action(Place_ At, Asked_By How) {
    Smack(At);
    Hint(hints().kiss, How);
}
void Kiss::Combo(Place_ At, Asked_By How) {
    State::_Set(postures[At].kiss.combo);
    Hint(hints().kiss, How);
}
void Kiss::Air(Place_ At) { Begin(At, postures[At].air_Kiss.ready); }

void Kiss::Partner__Shy() {
    if (Actor* partner = actor(now()._kiss.id_Name)) Others::Shy(*partner);
    mag->multi->Update__State__Now();
}

static const Actor* Kissed(Vec2 Pos) {
    if (!offers(Player__Part::hands.kiss) || slapped()) return nullptr;
    for (const Actor* guest : guests()) {
        const auto& box = guest->phy.collider;
        const Vec2 size{2.f * hand._kiss.size.width, box.size.y};
        if (!Others::Term__Hidden(*guest) && Others::Term__Within(*guest, Pos - Vec2{0, box.middle.y}, size))
            return guest;
    }
    return nullptr;
}
bool Could::Kiss(Vec2 Pos) { return Kissed(Pos); }

bool Kiss::Try_Choose__Guest(Vec2 Pos) {
    const Actor* const guest = Kissed(Pos);
    now()._kiss.id_Name = guest ? guest->name : "";
    return guest;
}
bool Kiss::Try_Choose__Tile(Vec2 Pos) {
    if (!Term__Tile(Pos)) return false;
    now()._kiss.id_Name.clear();
    mag->explore->Kiss__Tile(mag->tile->Id_(Converter__Position::World__To__Tile_World(Pos), _Tile::depth.front));
    return true;
}
bool Kiss::Try_Choose(Place_ At, int Dir_Face) {
    return Try_Choose(Physics__Manager::Position_Offset(phy(), postures[At].kiss.reach, Dir_Face));
}

// On his feet he has other things to do with most hands.
bool Kiss::Term__Tile(Vec2 Pos) {
    const int held = ply().Handheld__Id();
    if (term.Standard(ply().state) && !Held_Item::Standard(held) && !Held_Item::Kiss(held) &&
        !Held_Item::Air_Kiss(held))
        return false;
    const Spot cell = Converter__Position::World__To__Tile_World(Pos);
    return Tile__Term::Interact__Kiss(mag->tile->Id_(cell, _Tile::depth.front));
}
bool Kiss::Term__Air__Side() {
    return offers(hands.air_Kiss) && Held_Item::Air_Kiss__Side(ply().Handheld__Id()) && !slapped();
}
bool Kiss::Term__Air__Front() { return offers(hands.air_Kiss) && Held_Item::Air_Kiss__Front(ply().Handheld__Id()); }

void Kiss__Handlers(Player__Handlers& on) {
    on.input(all(&Posture::kiss, phase.action), Keys__Lips_Out);
    on.input(all(&Posture::kiss, phase.end), Keys__Lips_Back);
    on(all(&Posture::kiss, phase.ready), Ready__Update);
    on(all(&Posture::kiss, phase.action), Action__Update);
    on(all(&Posture::kiss, phase.combo), Combo__Update);

    on.input(all(&Posture::air_Kiss, phase.end), Try_Blow__Again);
    on(all(&Posture::air_Kiss), Air__Update);
    on(all(&Posture::kiss, phase.end) | all(&Posture::air_Kiss, phase.end), Rest__When_Let_Go);
}
