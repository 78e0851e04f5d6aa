/*
 * Keeps what the hand activities share about postures: a compile-time table of hint numbers and a
 * run-time table of rules, both looked up by the place of the posture that the current state
 * belongs to. An activity starts with Begin, asks Rest__If_Lost or Rest__If_Released whether it
 * may go on, and goes back through Rest, which calls the posture's own rule or falls back on
 * standing. Posture__Handlers enters the rules for squatting, jumping and flying, so it has to run
 * before anyone rests in those postures; it also ties several gesture states to the keys that lead
 * out of them.
 */
#include "player/hands/posture.h"

namespace {

std::array<Posture_Rules, Posture::number> all_Rules;

constexpr auto& item = _Guide.id.handheld;
constexpr auto& bare = item.empty;
constexpr auto& title = item.japanese_Reign_Title;

// clang-format off
constexpr Posture_Hints Seat(int Guide_Ids::Sides::*Side, const Guide_Ids::Sip& Sip, int Board, Guide_Ids::Put Put,
                             int Kiss = -1) {
    // Side is a pointer to a member, so the same code picks the side or the front number out of
    // each Guide_Ids::Sides. Kiss defaults to -1, which Hint skips, so seat_Side counts no kiss.
    return {.kiss = Kiss, .clap = bare.clapping.sit.*Side, .rock_Paper_Scissors = bare.rock_Paper_Scissors.sit.*Side,
            .smell = item.flower.smell.sit.*Side,
            .drink = Sip.drink_, .clink = Sip.clink.action, .clink_Combo = Sip.clink.combo,
            .sneeze = item.tissue.sneeze.sit.*Side, .bubbles = item.bottle_Bubble.sit.*Side,
            .whistle = item.whistle.sit.*Side, .slash = item.light_Saber.slash.sit.*Side,
            .shoot = item.laser_Gun.shoot.sit.*Side, .board = Board, .board_Put = Put};
}

// Built at compile time by a lambda called on the spot. A place that gets no entry, such as jump,
// keeps the -1 defaults of Posture_Hints, and Hint then counts nothing. The initialisers must
// follow the order of the fields in that struct or they will not compile.
constexpr auto all_Hints = [] {
    using P = Posture;
    std::array<Posture_Hints, P::number> of;
    // There is no slap or slash number here, so a slap while standing is counted only as a deed,
    // in Strike.
    of[P::stand] = {.kiss = bare.kiss.action, .clap = bare.clapping.action,
                    .rock_Paper_Scissors = bare.rock_Paper_Scissors.action, .fart = bare.fart.action,
                    .smell = item.flower.smell.action,
                    .drink = item.drink.drink_, .clink = item.drink.clink.action, .clink_Combo = item.drink.clink.combo,
                    .sneeze = item.tissue.sneeze.action, .bubbles = item.bottle_Bubble.action,
                    .whistle = item.whistle.action, .shoot = item.laser_Gun.shoot.action,
                    .board = title.action, .board_Put = title.put};
    of[P::squat] = {.rock_Paper_Scissors = bare.rock_Paper_Scissors.squat, .fart = bare.fart.squat.action,
                    .sneeze = item.tissue.sneeze.squat};
    of[P::ladder] = {.bubbles = item.bottle_Bubble.climb, .slash = item.light_Saber.slash.climb,
                     .shoot = item.laser_Gun.shoot.climb};
    of[P::seat_Side] = Seat(&Guide_Ids::Sides::side, item.drink.sit.side, title.sit.side.action,
                            {title.sit.side.put.up, title.sit.side.put.down, -1, -1});
    of[P::seat_Front] = Seat(&Guide_Ids::Sides::front, item.drink.sit.front, title.sit.front.action,
                             title.sit.front.put, bare.kiss.sit.front);
    of[P::kneel] = {.clap = bare.clapping.kneel, .rock_Paper_Scissors = bare.rock_Paper_Scissors.kneel,
                    .smell = item.flower.smell.kneel, .drink = item.drink.kneel.drink_,
                    .clink = item.drink.kneel.clink.action, .clink_Combo = item.drink.kneel.clink.combo,
                    .sneeze = item.tissue.sneeze.kneel, .bubbles = item.bottle_Bubble.kneel,
                    .whistle = item.whistle.kneel, .slash = item.light_Saber.slash.kneel,
                    .shoot = item.laser_Gun.shoot.kneel, .board = title.kneel.action, .board_Put = title.kneel.put};
    of[P::bed] = {.kiss = bare.kiss.sleep.front};
    of[P::tub] = {.kiss = bare.kiss.bathtub.down, .slap = bare.slap.bathtub.down};
    of[P::tub_Stand] = of[P::tub_Stoop] = {.kiss = bare.kiss.bathtub.stand, .slap = bare.slap.bathtub.stand};
    of[P::shower] = {.kiss = bare.kiss.shower, .slap = bare.slap.shower};
    return of;
}();
// clang-format on

// After a kiss or a bite he goes on as the keys say; after all else he just stands.
void Stand__Rest() {
    static constexpr States leaning = under(_id.kiss, _id.air_Kiss, _id.eat__Tile);
    if (leaning(ply().state)) Shared::Action__End__State();
    else Stand::Idle__Standard();
}

// ---- the ways out of what one does standing or squatting

bool Try_Look_Up() {
    if (!On_Spot::Term__Look_Up__Start()) return false;
    Stand::Look_Up();
    return true;
}
bool Try_Squat() {
    if (!keys()._down.start) return false;
    Squat::Idle();
    return true;
}
bool Try_Rise() {
    if (keys()._down.keep) return false;
    Stand::Idle__Standard();
    return true;
}
bool Try_Squat_Or_Rise() { return here().is(Posture::squat) ? Try_Rise() : Try_Squat(); }
// The first way that succeeds ends the chain, so a single call makes a single change of state:
// down is asked before up, and up before a jump.
bool Try_Leave() { return Try_Squat_Or_Rise() || Try_Look_Up() || Rules::Try_Jump__Standard(); }

// The key that is let go slaps, and pressed again slaps again; any other leads away.
bool Keys__Slap__Ready() { return keys().action.keep && Try_Leave(); }
bool Keys__Slap__End() {
    if (keys().action.start) return false;
    if (Try_Squat_Or_Rise()) return true;
    // Riding up and looking up wait for the same key, so the ride has to be tried first; after
    // Try_Look_Up it would never get its turn.
    if (On_Spot::Term__Look_Up__Start() && On_Spot::Try_Ride__Up()) return true;
    if (Try_Look_Up()) return true;
    // Without a new direction the answer is that of the jump or the touch. With one he dashes or
    // runs, and the result is true.
    if (!Keys::Term__Direction__Start()) return Rules::Try_Jump__Standard() || On_Ground::Try_Touch__Common();
    if (Under_Way::Term__Dash_()) Go::Dash();
    else Go::Run__Standard();
    return true;
}

// One can run with the wand at the mouth.
bool Try_Run__Blowing() {
    if (!keys().action.keep || !Keys::Term__Direction__Keep()) return false;
    // The handler covers both the blowing and its end: from the first he runs on with the bubbles,
    // from the second he runs as usual.
    if (ply().state == _id.blow_Bubble.action) Go::Run__Blow_Bubble__Action();
    else Go::Run__Standard();
    return true;
}

}  // namespace

// The reference is writable. Assigning a braced rule replaces the whole entry, so fields that are
// not named go back to their defaults, and a later assignment for the same place wins.
Posture_Rules& Posture_Rules::Of(Place_ At) { return all_Rules[At]; }
const Posture_Hints& hints() { return all_Hints[here().place()]; }

void Begin(Place_ At, int S) {
    // Looks at the posture he is about to take, At, because until _Set the state is still the old
    // one.
    if (!postures[At].is(Posture::jump, Posture::fly)) ply().Speed_Zero();
    State::_Set(S);
}

void Rest() {
    // The rule is that of the posture he is in now: after a slap while squatting he goes to
    // Squat::Idle, not to standing.
    if (const auto rest = rules().rest) rest();
    else Stand__Rest();
}

void Rest__When_Over() {
    if (State::Term__Shown()) Rest();
}
void Rest__When_Let_Go() {
    if (State::Term__Shown() && !keys().action.keep) Rest();
}

Place_ Toward(int Dir) {
    // On a wall phy().direction stays as it is and the returned place carries the side instead:
    // facing 1, a Dir of -1 gives wall_Back. Elsewhere he is turned and the place stays the same,
    // so callers must go on with the returned place.
    if (here().is(Posture::wall, Posture::wall_Back))
        return Dir == phy().direction ? Posture::wall : Posture::wall_Back;
    ply().Direction(Dir);
    return here().place();
}

bool Term__Can_Turn() { return !rules().can_Turn || rules().can_Turn(); }

bool Rest__If_Lost(int Action) {
    if (offers(Action)) return false;
    Rest();
    return true;
}
bool Rest__If_Released(int Action) {
    if (offers(Action) && keys().action.keep) return false;
    Rest();
    return true;
}

void Posture__Handlers(Player__Handlers& on) {
    Posture_Rules::Of(Posture::squat) = {.rest = Squat::Idle};
    // Jump::Standard takes an argument while a rest is called with none, hence the lambda.
    Posture_Rules::Of(Posture::jump) = {.rest = [] { Jump::Standard(Player__Part::from.other); },
                                        .move = Jump::_Update};
    Posture_Rules::Of(Posture::fly) = {.rest = Air::Fly, .move = Air::Fly__Update};

    on.input(under(act.Slap__Exert__Ready, stand.squat.Slap__Exert__Ready), Keys__Slap__Ready);
    on.input(under(act.Slap__Exert__End, stand.squat.Slap__Exert__End), Keys__Slap__End);
    on.input(under(act.Slap__Bear, _id.squat.slap.bear), On_Ground::Keys__Common__Standard);
    // When Try_Drop__Standard succeeds, Try_Leave is not asked, so he does not also squat, look up
    // or jump.
    on.input(under(act.Air_Kiss__End, _id.fart.action), [] { return Rules::Try_Drop__Standard() || Try_Leave(); });
    on.input(_id.squat.fart.action, Squatting::Try_Rise);
    on.input(under(_id.clapping.end, _id.whistle.end), Rules::Keys__Stand__Common_Action__Keep);
    on.input(under(held.Slash__End, _id.gun_Shoot.end), Rules::Keys__Stand__Common_Action__Start);
    on.input(held.Blow_Bubble__Action_And_End, Try_Run__Blowing);
}
