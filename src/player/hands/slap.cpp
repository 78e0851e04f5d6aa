// Left, right, left: the hand is raised while the key is held, and comes down when it is let go.
#include "audio/sound.h"
#include "character/states/rules_hand.h"
#include "objects/objects_manager.h"
#include "player/could.h"
#include "player/effect.h"
#include "player/hands/posture.h"
#include "player/others.h"
#include "render/effects/manager.h"
#include "world/physics/manager.h"

namespace {

constexpr auto& sounds = _Sound::_id.se.slap;
// The distance from a state of the first hand to the same state of the second, the same for ready,
// action and end.
constexpr int second_Hand = Posture::Slap::second_Hand;

// 0 or 1
int Hand(Resume How) {
    // Gives the hand that comes next. Were ready 100 and second_Hand 3, state 101 would be below
    // 103 and so belong to the first hand, giving 1; state 104 would give 0. A slap that does not
    // go on starts with 0.
    const bool first = ply().state < here().slap.ready + second_Hand;
    return How.goes_On ? first : 0;
}
// The hand in use now, which is the opposite of the one that comes next.
int Hand() { return 1 - Hand({.goes_On = true}); }

bool Term__Meets(const Actor& Guest, Vec2 At) {
    constexpr float range = 2 * hand._slap.exert.interact.range;
    return Others::Term__Within(Guest, {At.x, phy().position.world.y}, {range, range});
}

bool Try_Hit__Guests(Vec2 At, int Hand_) {
    // A posture with this rule has one possible partner, and the guests around are not searched.
    // Null means that nobody is there.
    if (const auto slapped = rules().slapped) {
        Actor* const guest = slapped();
        if (guest) Others::Slap(*guest, Hand_);
        return guest;
    }
    bool hit = false;
    for (Actor* guest : guests()) {
        if (!Term__Meets(*guest, At)) continue;
        Others::Slap(*guest, Hand_);
        hit = true;
    }
    return hit;
}

// Reads here(), so the new state must already be set. Others::Slap gets the hand as 1 or 2, while
// the sparks are indexed by 0 or 1.
void Strike(int Hand_) {
    const auto& slap = here().slap;
    const Vec2 at = Physics__Manager::Position_Offset(phy(), slap.point);
    const bool somebody = Try_Hit__Guests(at, Hand_ + 1);
    if (somebody) {
        Player__Effect::Set__Direction__Send(Effect__Manager::_id.slap, slap.sparks[Hand_]);
        Player__Guide::Count(Deed::slap);
    }
    // Asked even when a guest was hit, so one slap can strike both a guest and an object.
    const bool something =
        mag->objects->Hit_Slap(at, Character__State__Standard__Action__Handheld::_slash.reach.radius);
    Player__Sound::Play__Send(somebody || something ? sounds.hit : sounds.brandish);
}

bool struck() { return State::Sprite__Step() > 1; }  // until the look is over the other hand may follow

// Empty means that the posture's rule found no side to turn to. Try_Strike then slaps where he is,
// while the other two callers do nothing.
std::optional<Place_> Turn_To_Partner(int Dir) {
    if (const auto turn = rules().turn_To_Slap) return turn(Dir);
    return Toward(Term__Can_Turn() ? Dir : aim());
}
int Asked_Side() { return Keys::key(-aim()).keep ? -aim() : aim(); }

// If the partner has left, the slap hits nothing.
bool Try_Strike() {
    if (keys().action.keep) return false;
    const Place_ place = here().place();
    Slap::Exert__Action(Turn_To_Partner(aim()).value_or(place));
    return true;
}

// During the swing another press waits for its end.
bool Keys__Striking() {
    if (!keys().action.start) return false;
    if (!struck()) {
        // The press is kept for Action__Update, which strikes with the other hand once struck() is
        // true.
        now().combo = true;
        return false;
    }
    const auto place = Turn_To_Partner(Asked_Side());
    if (place) Slap::Exert__Action(*place, {.goes_On = true});
    return place.has_value();
}

bool Try_Raise__Again() {
    if (!keys().action.start) return false;
    const bool on_Wall = here().is(Posture::wall, Posture::wall_Back);
    const auto place = Turn_To_Partner(on_Wall ? Asked_Side() : aim());
    if (place) Slap::Exert__Ready(*place, {.goes_On = true});
    return place.has_value();
}

void Action__Update() {
    // The end of the look comes first: a combo not yet used by then is not carried out.
    if (State::Term__Shown()) State::_Set(here().slap.end + Hand() * second_Hand);
    else if (struck() && now().combo) Slap::Exert__Action(here().place(), {.goes_On = true});
}

}  // namespace

bool Could::Slap(Vec2 Pos) {
    return std::ranges::any_of(guests(), [Pos](const Actor* guest) { return Term__Meets(*guest, Pos); });
}

void Slap::Exert__Ready(Place_ At, Resume How) { Begin(At, postures[At].slap.ready + Hand(How) * second_Hand); }

void Slap::Exert__Action(Place_ At, Resume How) {
    // Must be worked out before _Set, since both forms of Hand read the current state. A slap that
    // goes on changes hands; otherwise the raised hand is the one that strikes.
    const int hand = How.goes_On ? Hand(How) : Hand();
    now().combo = false;
    State::_Set(postures[At].slap.action + hand * second_Hand);
    Hint(hints().slap);
    Strike(hand);
}

void Slap__Handlers(Player__Handlers& on) {
    on.input(all(&Posture::slap), [] { return Rest__If_Lost(Player__Part::hands.slap); });
    on.input(all(&Posture::slap, phase.ready), Try_Strike);
    on.input(all(&Posture::slap, phase.action), Keys__Striking);
    on.input(all(&Posture::slap, phase.end), Try_Raise__Again);
    on(all(&Posture::slap, phase.action), Action__Update);
    on(all(&Posture::slap, phase.end), Rest__When_Over);
}
