/*
 * Runs a shared game as a cycle of four phases: swords go in during `stay`, `to_End` plays the
 * launch, `end` lets players carry the figure back, and `start` is a short pause before `stay`
 * opens again. `_Update` moves the phases on; input changes the local copy and then tells the
 * peers, whose handlers near the bottom apply the same change after checking the phase. `Answer`
 * sends an asking peer the state of the current phase, and the handover handlers rebuild it by way
 * of `Enter`.
 */
#include "ui/games/pirate.h"

#include "audio/sound_manager.h"
#include "core/base_arithmetic.h"
#include "core/base_timers.h"
#include "core/manager.h"
#include "progress/explore_manager.h"
#include "ui/games/table_game.h"

namespace {

using namespace field;
using Self = UI__Gameplay__Pop_Up_Pirate;
using Thing = Loose_Things::Thing;

constexpr float flinch_Time = 0.05f, gasp_Time = 1, away_Time = 0.5f;
// Speeds are in units per second. `out_Of_Sight` counts from his seat, so 75 means 101 on the
// screen, while `fall_From` is a screen height.
constexpr float flight_Speed = 350, drop_Speed = 200, out_Of_Sight = 75, fall_From = 103, plug_Reach = 15;
constexpr Vec2 limit{92, 38};

// `Answer` sends all but `take`. The handler tests for `guest_Take` and `drop`; anything else
// leaves him lying where he is.
enum Held { idle, take, guest_Take, drop };  // as a latecomer is told

using Hole_Index = Range<0, Barrel::hole_Number - 1>;
using Sword_Type = Range<0, Barrel::sword_Types - 1>;
using Hole_Data = List<List<Range<0, 3>, 2, parted_by::comma>, Barrel::hole_Number, parted_by::semicolon>;
using Across = Real<-92, 92>;
using Floor = Real<-38, 38>;
using Seconds = Real<0, 2>;

constexpr auto& codes = code.common.pop_Up_Pirate;
constexpr Handover<Hole_Data> send_Stay{codes.ready.send.stay};
constexpr Handover<Across, Floor, Facing, Range<Self::flinch, Self::bounce>, Seconds, Screen_Place::Part, Hole_Data>
    send_To_End{codes.ready.send.to__End};
constexpr Handover<Range<idle, drop>, User, Screen_Place, Floor, Real<0, 360>, Hole_Data> send_End{
    codes.ready.send.end};
constexpr Handover<Hole_Index, Seconds> send_Start{codes.ready.send.start};
constexpr Move<Across, Floor, Facing> state_To_End{codes.state.to__End};
constexpr Move<Hole_Index> state_Start{codes.state.start};
constexpr Move<Sword_Type, Screen_Place> sword_Pick{codes.sword.pick}, sword_Keep{codes.sword.keep};
constexpr Move<> sword_Disappear{codes.sword.disappear};
constexpr Move<Hole_Index, Sword_Type> hole_Inserting{codes.hole.inserting};
constexpr Move<Screen_Place> character_Pick{codes.character.pick}, character_Keep{codes.character.keep},
    character_Idle{codes.character.idle};
constexpr Move<Screen_Place, Floor> character_Drop{codes.character.drop};

int either_way() { return random_int(0, 2) ? 1 : -1; }

// How far he falls from here, if at all: in the middle to the front of the barrel.
std::optional<float> floor_below(Vec2 at) {
    // At (10, 0) he falls to -35, at (70, 0) to somewhere between -25 and -15, and at (70, -20) he
    // stays. The random part is why `character_Drop` carries the floor along.
    if (std::abs(at.x) < 55) return at.y > -35 ? std::optional(-35.f) : std::nullopt;
    return at.y > -15 ? std::optional(random_float(-25, -15)) : std::nullopt;
}

}  // namespace

void UI__Gameplay__Table_Game::Pop_Up_Pirate__Start(Spot Pos, int I) {
    Self& game = Table_Game::Open<Self>(_State.gameplay.pop_Up_Pirate, Pos);
    game.Build(I);
    game.barrel.Draw_Toggle();
    game.swords = {
        .look = [&game](int type) { return game.Sword(type); },
        .fade_Speed = Barrel::fade_Speed,
        .picked = [](const Thing& sword) { tell(sword_Pick, sword.type, sword.grip.at); },
        .kept = [](const Thing& sword) { tell(sword_Keep, sword.type, sword.grip.at); },
        .released = [&game](Thing& sword) { game.Release(sword); },
    };
    game.Join();
}

const Listed_Screen pop_up_pirate =
    game_screen({.state = _State.gameplay.pop_Up_Pirate,
                 .taps = {{&Self::piles, &Self::Input__Sword}, {&Self::character, &Self::Input__Character}},
                 .outside = stays});

// Clears what belongs to a single phase, the figure's grip included, so callers set `landing`,
// `figure`, `step` or `timer` to their own values only afterwards. The phase changes before the
// swords are let go, so that a `Release` which comes of it already sees the new phase.
void Self::Enter(Phase next) {
    phase = next;
    step = flinch;
    timer = 0;
    waiting = false;
    figure = {};
    swords.Release__All();
    for (Thing& sword : swords.things)
        if (sword.grip.Term__Guest()) Loose_Things::Fade(sword);
}

void Self::_Update() {
    if (phase == to_End) Launch__Update();
    if (phase == start && (timer += frame_time()) >= start_Time) New_Round__Open();
    const float fade = Barrel::fade_Speed * frame_time();
    piles_Alpha = std::clamp(piles_Alpha + (phase == stay || phase == start ? fade : -fade), 0.f, 1.f);
    swords._Update();
    const Barrel::News news = barrel._Update(frame_time());
    if (news.slides) mag->sound->Pop_Up_Pirate__Sword_Insert();
    // If a peer's launch has already moved this copy on, its own news is ignored and the landing
    // it was told stays.
    if (news.launches && phase == stay) {
        Launch({{either_way() * random_float(65, 75), random_float(-30, -20)}, either_way()});
        tell(state_To_End, landing.at.x, landing.at.y, landing.spin);
    }
    if (phase == end) Character__Update();
    Refresh();
}

// ---- swords

void Self::Input__Sword(int Type) {
    if (Term__Playing()) swords.Take(Type);
}

// Ends in exactly one message, `sword_Disappear` or `hole_Inserting`, and peers drop their copy of
// the sword on either. `Remove` comes last because the type is still read from `sword` before it.
void Self::Release(Thing& sword) {
    const auto hole = Term__Playing() ? barrel.Target(sword.grip.at) : std::nullopt;
    if (!hole) {
        Loose_Things::Fade(sword);
        return tell(sword_Disappear);
    }
    barrel.Insert(*hole, sword.type);
    tell(hole_Inserting, *hole, sword.type);
    Loose_Things::Remove(sword);
}

// ---- the launch

void Self::Launch(Landing To) {
    // Runs for the copy that saw the launch and for peers that hear of it, so both reach the
    // explore goal. A latecomer enters the phase through `send_To_End` and skips this.
    Enter(to_End);
    landing = To;
    mag->explore->Reach(_Explore._id.tile.shop.table_Game.pop_Up_Pirate.play);
}

// Takes at most one step a frame. Flinch, gasp, away and bounce wait on `timer`; rise and fall
// wait on the height instead. With a landing at -25 the rise takes about 0.21 s (75 / 350) and the
// fall about 0.37 s (128 / 350), so the whole launch lasts some 2.3 s.
void Self::Launch__Update() {
    const auto after = [&](float seconds) { return Timers::Term_Timer(timer, seconds, true); };
    const float flown = flight_Speed * frame_time();
    if (step == flinch && after(flinch_Time)) {
        step = gasp;
        mag->sound->Pop_Up_Pirate__End();
    } else if (step == gasp && after(gasp_Time)) {
        step = rise;
        mag->sound->Pop_Up_Pirate__Pop_Up();
    } else if (step == rise && (figure.at.y += flown) >= out_Of_Sight) {
        step = away;
    } else if (step == away && after(away_Time)) {
        step = fall;
        // From here on the height is a place on the screen, no longer a distance above the seat.
        figure.at.y = fall_From;
    } else if (step == fall && (figure.at.y -= flown) <= landing.at.y) {
        step = bounce;
        mag->sound->Pop_Up_Pirate__Character_Grounded();
    } else if (step == bounce && after(bounce_Time)) {
        // `Enter` empties the figure, so it is placed afterwards, at the angle where the bounce
        // ended, and does not jump.
        Enter(end);
        figure = {landing.at, landing.Tilt()};
    }
}

void Self::New_Round(int Toggle) {
    Enter(start);
    barrel.toggle = Toggle;
    barrel.Fade();
}

void Self::New_Round__Open() {
    Enter(stay);
    // The old swords stay in their holes through `start` and go only now. A peer's insertion can
    // bring this about before the timer does.
    barrel.holes = {};
    mag->sound->Crocodile_Dentist__Open();
}

// ---- the pirate outside

void Self::Input__Character() {
    if (phase != end || !Grip::Term__First() || figure.drops || figure.grip.Term__Guest()) return;
    figure.grip.Take();
    Character__Place(figure.grip.at);
    mag->sound->Connect_Four__Piece__Pick();
    tell(character_Pick, figure.at);
}

// Also ends a fall, so whoever wants an angle or a drop sets it after this call. The limits equal
// the `Across` and `Floor` ranges of the messages: (100, -50) becomes (92, -38).
void Self::Character__Place(Vec2 At) {
    figure.at = {std::clamp(At.x, -limit.x, limit.x), std::clamp(At.y, -limit.y, limit.y)};
    figure.angle = 0;
    figure.drops = false;
}

void Self::Character__Drop(float Floor) {
    landing.at.y = Floor;
    figure.drops = true;
    mag->sound->Connect_Four__Piece__Fall();
}

// The seat is tested first, since the space around it would also count as above the barrel. Let go
// at (5, 30) he starts a new round, at (5, 5) he falls to -35, and at (70, -20) he stays there and
// peers are told only the place.
void Self::Character__Release() {
    if (Arithmetic::Position_Inside_Range(figure.at, plug, plug_Reach)) {
        New_Round(random_int(0, Barrel::hole_Number));
        tell(state_Start, barrel.toggle);
    } else if (const auto floor = floor_below(figure.at)) {
        Character__Drop(*floor);
        tell(character_Drop, figure.at, *floor);
    } else {
        tell(character_Idle, figure.at);
    }
}

void Self::Character__Update() {
    if (figure.drops) {
        // `std::max` stops him exactly on the floor, which lets the next line see that he has
        // arrived.
        figure.at.y = std::max(figure.at.y - drop_Speed * frame_time(), landing.at.y);
        figure.drops = figure.at.y > landing.at.y;
    }
    const Grip::News news = figure.grip._Update();
    if (figure.grip.Term__Own()) Character__Place(figure.grip.at);
    if (news == Grip::due) tell(character_Keep, figure.at);
    if (news == Grip::released) Character__Release();
    // Nothing is told about a lost grip: the fall is worked out here, with the floor rounded to a
    // whole unit.
    if (news != Grip::lost) return;
    if (const auto floor = floor_below(figure.at)) Character__Drop(std::round(*floor));
}

// ---- the room

void Self::Answer(Peer asker) {
    const Barrel::Data holes = barrel.Hole__Data__Send();
    if (phase == stay) return hand_over(send_Stay, asker, holes);
    // No holes are sent, because the asker's own `New_Round__Open` empties them when `start` ends.
    if (phase == start) return hand_over(send_Start, asker, barrel.toggle, timer);
    if (phase == to_End)
        return hand_over(send_To_End, asker, landing.at.x, landing.at.y, landing.spin, step, timer, figure.at.y, holes);
    // To the asker any holder is a guest, and being held outranks falling.
    const std::string& holder = figure.grip.Holder();
    const Held held = !holder.empty() ? guest_Take : figure.drops ? drop : idle;
    hand_over(send_End, asker, held, holder, figure.at, landing.at.y, figure.angle, holes);
}

// Copies that launch at the same moment hear of each other: all of them settle on the landing farthest to the left.
void Self::Receive__Launch(float X, float Y, int Spin) {
    // With landings at 70 and -68, the first copy takes over -68 and the second keeps it. Only the
    // landing is replaced; step and timer run on.
    if (phase != to_End) Launch({{X, Y}, Spin});
    else if (X < landing.at.x) landing = {{X, Y}, Spin};
}

// Keep, drop and idle messages from anyone but the present holder are ignored. A pick goes through
// `Grip::Pass` instead.
bool Self::Term__Free_For(Peer guest) const {
    return phase == end && (figure.grip.Holder().empty() || figure.grip.Term__Guest(guest));
}

void Self::Receive__Keep(Peer from, Vec2 At) {
    if (!Term__Free_For(from)) return;
    figure.grip.Follow(from, At);
    Character__Place(At);
}

static void hear_handovers() {
    hear<Self>(send_Stay, [](Self& game, const Barrel::Data& holes) {
        game.barrel.Hole__Data__Receive(holes);
        // The toggle is not part of `send_Stay`. Copies need not agree on it, since the first
        // launch reaches the others as `state_To_End`.
        game.barrel.Draw_Toggle();
    });
    hear<Self>(send_To_End, [](Self& game, float x, float y, int spin, int step, float timer, float height,
                               const Barrel::Data& holes) {
        // Must come before the rest, because it sets step, timer and height back to zero.
        game.Enter(Self::to_End);
        game.landing = {{x, y}, spin};
        game.step = static_cast<Self::Step>(step);
        game.timer = timer;
        game.figure.at.y = height;
        game.barrel.Hole__Data__Receive(holes);
    });
    hear<Self>(send_End,
               [](Self& game, int held, Peer holder, Vec2 at, float floor, float angle, const Barrel::Data& holes) {
                   game.Enter(Self::end);
                   // Hides the piles at once; otherwise a latecomer would see them fade out long
                   // after the launch.
                   game.piles_Alpha = 0;
                   game.Character__Place(at);
                   // Angle and drop follow `Character__Place`, which resets both.
                   game.figure.angle = angle;
                   game.figure.drops = held == drop;
                   if (held == guest_Take) game.figure.grip.Follow(holder, at);
                   game.landing.at.y = floor;
                   game.barrel.Hole__Data__Receive(holes);
               });
    hear<Self>(send_Start, [](Self& game, int toggle, float timer) {
        game.New_Round(toggle);
        // Set after `New_Round`, which zeroes it. A received 0.3 leaves 0.1 s until the round
        // opens.
        game.timer = timer;
    });
}

static void hear_swords() {
    hear<Self>(sword_Pick, [](Self& game, Peer from, int type, Vec2 at) {
        if (game.Term__Playing()) game.swords.Receive__Pick(from, type, at);
    });
    hear<Self>(sword_Keep, [](Self& game, Peer from, int type, Vec2 at) {
        if (game.Term__Playing()) game.swords.Receive__Keep(from, type, at);
    });
    hear<Self>(sword_Disappear, [](Self& game, Peer from) {
        if (Thing* sword = game.swords.Held_By(from)) Loose_Things::Fade(*sword);
    });
    hear<Self>(hole_Inserting, [](Self& game, Peer from, int hole, int type) {
        // Done before the phase is checked, so the peer's sword leaves his hand even when the
        // insertion itself no longer counts.
        if (Thing* sword = game.swords.Held_By(from)) Loose_Things::Remove(*sword);
        if (game.phase == Self::start) game.New_Round__Open();  // for him it is open already
        if (!game.Term__Playing()) return;
        Barrel::Hole& slot = game.barrel.holes[hole];
        // A filled hole is not inserted into again. The smaller type wins in either order: 3 and 1
        // become 1 on both sides.
        if (slot.state == slot.empty) game.barrel.Insert(hole, type);
        else slot.type = std::min(slot.type, type);  // two have put theirs in at once
    });
}

void Pop_Up_Pirate__Messages() {
    hear_handovers();
    hear_swords();
    hear<Self>(state_To_End, &Self::Receive__Launch);
    hear<Self>(state_Start, [](Self& game, int toggle) {
        // In `stay` or `start` the message is ignored, so a second one cannot empty a round that
        // is already running.
        if (game.phase == Self::to_End || game.phase == Self::end) game.New_Round(toggle);
    });
    hear<Self>(character_Pick, [](Self& game, Peer from, Vec2 at) {
        if (game.phase == Self::end && game.figure.grip.Pass(from, at)) game.Character__Place(at);
    });
    hear<Self>(character_Keep, &Self::Receive__Keep);
    hear<Self>(character_Drop, [](Self& game, Peer from, Vec2 at, float floor) {
        if (!game.Term__Free_For(from)) return;
        game.figure.grip.Let_Go();
        // The order matters: placing him clears `drops`, and `Character__Drop` sets it again.
        game.Character__Place(at);
        game.Character__Drop(floor);
    });
    hear<Self>(character_Idle, [](Self& game, Peer from, Vec2 at) {
        if (!game.Term__Free_For(from)) return;
        game.figure.grip.Let_Go();
        game.Character__Place(at);
    });
}

// A letter for the sword in each hole; then where he lands, or where he is.
std::string Self::Report() const {
    // Indexed by `Phase`, so the order must match that enum.
    constexpr const char* names[] = {"stay ", "launch ", "out ", "start "};
    const auto number = [](float value) { return ' ' + std::to_string(std::lround(value)); };
    std::string text = waiting ? "ready " : names[phase];
    for (const Barrel::Hole& hole : barrel.holes) text += hole.state == hole.empty ? '.' : "rbgy"[hole.type];
    text += " loose" + number(swords.things.size());
    if (phase == to_End) text += " to" + number(landing.at.x) + number(landing.at.y);
    if (phase == end) text += " at" + number(figure.at.x) + number(figure.at.y) + " angle" + number(figure.angle);
    return text + (figure.grip.Holder().empty() ? "" : " held");
}
