// Blows and shots, one after the other for as long as the key is pressed or the screen tapped.
#include "character/dressing/handheld_ids.h"
#include "character/states/rules_hand.h"
#include "net/protocol/objects.h"
#include "objects/kinds.h"
#include "objects/objects_manager.h"
#include "player/hands/posture.h"
#include "render/view/camera_manager.h"

namespace {

using Held = Character__State__Standard__Action__Handheld;
constexpr auto& hands = Player__Part::hands;

bool on_Wall() { return here().is(Posture::wall, Posture::wall_Back); }
bool standing() { return here().is(Posture::stand, Posture::stand_Up); }
bool frontal() { return here().is(Posture::seat_Front); }
bool seated() { return here().is(Posture::seat_Side, Posture::seat_Front, Posture::kneel); }
void Move() {
    if (const auto move = rules().move) move();
}

// Is another blow or shot asked for, by the key or by a touch that the weapon reaches, and to which side?
std::optional<int> Asked(bool (*Reaches)(const Keys::Touched&, int Dir_Face)) {
    // The key is looked at before the touches. Only who sits to the front can pick a side with a
    // held direction; the others strike or shoot where they already aim.
    if (keys().action.start) return frontal() && hor() ? hor() : aim();
    std::optional<int> side;
    // On a wall the key alone counts, so touches are left out here.
    if (on_Wall()) return side;
    Keys::First_Touch([&](const Keys::Touched& touch) {
        const int face = Keys::Touch__Direction__Face(touch.world);
        // The face is relative to him, 1 ahead and -1 behind, and times his direction it becomes a
        // side of the world: facing left (-1), a touch behind (-1) gives 1, the right. A touch
        // behind him counts only while he can turn.
        if (Reaches(touch, face) && (face > 0 || Term__Can_Turn())) side = face * phy().direction;
        return side.has_value();
    });
    return side;
}
bool Blade(const Keys::Touched& Touch, int Dir_Face) { return Keys::Term__Slash__Near(Touch.world, Dir_Face); }
bool Beam(const Keys::Touched& Touch, int) { return Keys::Term__Gun_Shoot(Touch); }

// The next blow or shot goes to the side for which it was asked, unless the other direction is held. Who sits sideways
// is turned by no key.
Place_ Next(int Side) {
    // With aim 1 and asked side 1, holding left (-1) sends the next blow to -1; without a held
    // direction it goes to the asked side.
    const bool turns = hor() == -aim() && !here().is(Posture::seat_Side);
    return Toward(turns ? -aim() : Side);
}

// Asked for before this one is over, it follows at once; who sits sideways doesn't turn for it.
int combo_Side = 1;
template <auto Reaches>
bool Note_Combo() {
    // Gives false even when a request was noted, as nothing new has begun yet. The flag and the
    // side wait until the update of the running blow or shot reads them at its end.
    const auto side = Asked(Reaches);
    if (!side) return false;
    now().combo = true;
    combo_Side = here().is(Posture::seat_Side) ? aim() : *side;
    return false;
}

// ---- the blade: who stands strikes down and up in turn

void Swing(Place_ At, int S) {
    // Both flags are cleared before the new blow begins: a combo left set would start yet another
    // blow unasked, and is_Struck left set would let this one pass without striking.
    now().combo = now()._slash.is_Struck = false;
    Begin(At, S);
}
// Standing, the two postures alternate, so stand is followed by stand_Up and that by stand again.
// On a wall the blow restarts directly at its action phase, without the first phase and the hint
// that Weapon::Slash brings.
void Slash__Again(Place_ At, Asked_By How) {
    if (At == Posture::stand || At == Posture::stand_Up)
        Weapon::Slash(At == Posture::stand ? Posture::stand_Up : Posture::stand, How);
    else if (on_Wall()) Swing(At, postures[At].slash.action);
    else Weapon::Slash(At, How);
}

// The blade is held ready until its picture has been shown and the key is let go. A held direction
// then turns the blow into a lunge, but only for who stands.
void Slash__Ready__Update() {
    if (!State::Term__Shown() || keys().action.keep) return;
    const auto& ids = here().slash;
    const bool lunges = standing() && Keys::Term__Direction__Same__Keep();
    Swing(here().place(), lunges ? ids.forward : ids.action);
    if (!standing()) return;
    constexpr auto& umbrella = _Guide.id.handheld.umberlla.close.slash;
    constexpr auto& saber = _Guide.id.handheld.light_Saber.slash;
    if (Held_Item::Umberlla__Close(ply().Handheld__Id())) Hint(lunges ? umbrella.forward : umbrella.static_);
    else Hint(lunges ? saber.forward : saber.static_);
}

// The blade strikes half way round, however long the frame was.
void Slash__Action__Update() {
    const Posture& posture = here();
    auto& swing = now()._slash;
    Move();
    // The exchange sets the flag and gives its old value, so the strike happens in the first frame
    // at or past half the time and not again. With a time of 0.2 seconds and frames of 0.03, that
    // is at 0.12.
    if (swing.timer >= posture.slash.time / 2 && !std::exchange(swing.is_Struck, true)) {
        const Vec2 front = hand._action.position.toggle.standard;
        if (seated()) Weapon::Slash__Interact();
        else Weapon::Slash__Action__Interact(Keys::Touch__Offset(posture.side, front), posture.side);
    }
    // The posture was taken before the move and the strike. If the state no longer belongs to it
    // by now, neither the combo nor the end phase may follow.
    if (!posture.states(ply().state) || swing.timer < posture.slash.time + Held::_slash.hold) return;
    if (now().combo) return Slash__Again(Next(combo_Side), {});
    // The end phase measures its length with the common timer, not with that of the swing, so it
    // has to start from zero.
    State::_Set(posture.slash.end);
    now().timer = 0;
}

// On a ladder, in a jump and in flight the last pose stays while the key is held. The timer is
// asked before that, so once its time is over, letting go brings the rest pose at once.
void Slash__End__Update() {
    const bool waits = here().is(Posture::ladder, Posture::jump, Posture::fly) && keys().action.keep;
    Move();
    if (Timers::Term_Timer(now().timer, Held::_slash.end, false) && !waits) Rest();
}
// In the end phase a request needn't be noted: the next blow starts right here, and true tells
// that the input has been used.
bool Try_Slash__Again() {
    const auto side = Asked(Blade);
    if (side) Slash__Again(Next(*side), {.touch = !keys().action.start});
    return side.has_value();
}

// ---- the gun

void Shoot__Update() {
    Move();
    if (!Weapon::Term__Shoot__Again()) return;
    // The noted side is used up here: Weapon::Shoot clears the combo flag on its way through
    // Gun_Shoot__Action, so one request gives one more shot.
    if (now().combo) Weapon::Shoot(Next(combo_Side));
    else Weapon::Shoot__End(here().place());
}
void Shoot__End__Update() {
    Move();
    if (Weapon::Term__Timer__Shoot__Over()) Rest();
}
bool Try_Shoot__Again() {
    const auto side = Asked(Beam);
    if (side) Weapon::Shoot(Next(*side), {.touch = !keys().action.start});
    return side.has_value();
}

}  // namespace

void Weapon::Slash(Place_ At, Asked_By How) {
    const auto& ids = postures[At].slash;
    Swing(At, ids.first());
    Hint(hints().slash, How);
}

// The aim is read after Begin, so that the shot follows the posture just taken and not the one
// before.
void Weapon::Shoot(Place_ At, Asked_By How) {
    Begin(At, postures[At].gun.action);
    Gun_Shoot__Action(aim());
    Hint(hints().shoot, How);
}
void Weapon::Shoot__End(Place_ At) {
    Begin(At, postures[At].gun.end);
    now().timer = 0;
}

// The starting step doesn't count, however far the timer is; after it, the shot's own time has to
// be over.
bool Weapon::Term__Shoot__Again() {
    const auto& shot = now()._gun_Shoot;
    return shot.step != hand._action.step.start && shot.timer >= Held::_gun_Shoot.shoot;
}
bool Weapon::Term__Timer__Shoot__Over() {
    return Shared::Term__Timer__Input_Action_Keep_False(now().timer, Held::_gun_Shoot.end);
}

// The shot starts inside the body, so that a wall before the muzzle stops it.
void Weapon::Gun_Shoot__Action(int Dir) {
    constexpr int speed = 250, spread = 1;
    constexpr float height = 8;
    const int gun = ply().Handheld__Id();
    // Cleared before the check of the gun below, so that the request is used up even by a gun that
    // sends off no bullet.
    now().combo = false;
    mag->camera->Shake(Camera__Manager::_shake.gun_Shoot);
    if (!in(handheld_id.laser_Gun, gun)) return;

    // Guns and bullet kinds are matched by their place in the two id ranges: the gun two after the
    // first laser gun fires the kind two after the first laser. Both ranges must keep the same
    // order.
    const int kind = first_of(_Objects::id.other.laser) + gun - first_of(handheld_id.laser_Gun);
    // Starting from 360 instead of 0 keeps the sum positive before the remainder: one degree less
    // gives 359, one more gives 361 and so 1. To the left it varies around 180.
    const int angle = ((Dir == right ? 360 : 180) + random_int(-spread, spread + 1)) % 360;
    // The bullet made here and the message carry the same number, start and angle, so that both
    // speak of the same shot.
    const int number = now()._gun_Shoot.id++;
    // With a collider 10 wide the shot starts 4 from his position towards Dir, one short of the
    // edge, and 8 higher.
    const Vec2 at = phy().position.world + Vec2{(phy().collider._size.width / 2 - 1) * Dir, height};
    const Vec2 start{std::round(at.x), std::round(at.y)};
    mag->objects->Add__Bullet(kind, start, angle, speed, ply().name, number);
    send(messages::shot, kind, start, angle, speed, number);
}

// The same request is treated by phase: during the action it is only noted, during the end it
// begins the next blow or shot at once. Over all phases, losing the item from the hand leads back
// to rest.
void Weapon__Handlers(Player__Handlers& on) {
    const States swings = under(all(&Posture::slash, phase.action), held.Slash__Action);
    on.input(all(&Posture::slash) | swings, [] { return Rest__If_Lost(hands.slash); });
    on.input(swings, Note_Combo<Blade>);
    on.input(all(&Posture::slash, phase.end), Try_Slash__Again);
    on(all(&Posture::slash, phase.ready), Slash__Ready__Update);
    on(swings, Slash__Action__Update);
    on(all(&Posture::slash, phase.end), Slash__End__Update);

    on.input(all(&Posture::gun), [] { return Rest__If_Lost(hands.gun_Shoot); });
    on.input(all(&Posture::gun, phase.action), Note_Combo<Beam>);
    on.input(all(&Posture::gun, phase.end), Try_Shoot__Again);
    on(all(&Posture::gun, phase.action), Shoot__Update);
    on(all(&Posture::gun, phase.end), Shoot__End__Update);
}
