/*
 * Plays the trumpet from three valves and a mouthpiece, and draws it in the colors of the one
 * being held. Touches and keys are gathered into one set of bits, and when the input ends that set
 * is turned into a note and compared with the one sounding, so sound, messages and pose change
 * only when the note does. Melodies come in through the Demo methods, which move the valves and
 * the bell but start no sound themselves. The pads are shared with the instrument screen, and
 * their order gives the bits their meaning.
 */
#include "audio/sound_manager.h"
#include "blocks/kinds.h"
#include "character/dressing/handheld_ids.h"
#include "core/global.h"
#include "core/manager.h"
#include "core/palette.h"
#include "core/screen.h"
#include "engine/input.h"
#include "net/protocol/effects.h"
#include "player/items/items.h"
#include "player/manager.h"
#include "progress/explore_manager.h"
#include "ui/instruments/view.h"
#include "ui/melodies/play.h"

namespace {

using P = struct _Palette;
using Shades_Of = std::array<Color, 3>;  // from dark to light

// Notes blown by hand use these ids and not the ones in the trumpet's row of kinds, so they are
// stopped here and not through Instrument_Notes::Stop.
constexpr auto& loop = _Sound::_id.se.trumpet.loop;

// The key that each set of valves plays; the first valve is the lowest bit. Sharps have none.
constexpr int fingering[] = {Note::c, Note::f, Note::b, Note::e, Note::c_High, Note::d, Note::a, Note::g};

// clang-format off
constexpr Shades_Of
    nickel{P::_grey._60, P::_grey._35, P::_grey._5},               silver{P::_grey._60, P::_grey._35, P::_grey._10},
    steel{P::_grey._55, P::_grey._30, P::_grey._5},                chrome{P::_grey._50, P::_grey._30, P::_grey._5},
    gold{P::_orange.b._4, P::_orange.b._3, P::_yellow._3},         lime{P::_green.a._4_25, P::_green.a._3_25, P::_green.light},
    aqua{P::_blue.a._3_5, P::_blue.a._1_75, P::_blue.light},       navy{P::_blue.a._4_5, P::_blue.a._3_75, P::_blue.a._1_75},
    jet{P::_grey._95, P::_grey._90, P::_grey._80},                 coal{P::_grey._95, P::_grey._90, P::_grey._85},
    cherry{P::_red._4, P::_red._3_25, P::_red._2_5},               rose{P::_pink.a._2_75, P::_pink.a._2_25, P::_pink.a._1_25},
    copper{P::_orange.b._4_5, P::_orange.b._3_75, P::_orange.b._2_75};

// In the order of the trumpets that can be held.
constexpr struct { Shades_Of mouthpiece, middle, valves, bell; } colorings[] = {
    {nickel, gold,   steel, gold},
    {silver, silver, steel, silver},
    {nickel, lime,   steel, lime},
    {nickel, aqua,   steel, aqua},
    {nickel, {P::_red._4_25, P::_red._3, P::_red._2_25},
     chrome, {P::_red._3, P::_red._2_5, P::_red._2}},
    {nickel, {P::_orange.b._4_5, P::_orange.b._3_5, P::_orange.b._2_5},
     chrome, {P::_orange.b._4_25, P::_orange.b._3_5, P::_orange.b._2_25}},
    {nickel, {P::_green.a._4_5, P::_green.a._3_5, P::_green.a._2_5},
     chrome, {P::_green.a._4_5, P::_green.a._3_5, P::_green.a._2}},
    {nickel, {P::_blue.a._3_75, P::_blue.a._2_5, P::_blue.a._1},
     chrome, {P::_blue.a._3_5, P::_blue.a._1_75, P::_blue.a._0_75}},
    {nickel, {P::_purple.b._2_5, P::_purple.b._2, P::_purple.b._1_25},
     chrome, {P::_purple.b._2, P::_purple.b._1_75, P::_purple.b._0_75}},
    {nickel, {P::_pink.a._2_75, P::_pink.a._2, P::_pink.a._1},
     chrome, {P::_pink.a._2_5, P::_pink.a._1_75, P::_pink.a._0_5}},
    {jet,    coal, jet,    jet},
    {nickel, gold, chrome, nickel},
    {copper, gold, gold,   copper},
    {lime,   gold, gold,   lime},
    {navy,   aqua, aqua,   navy},
    {cherry, rose, rose,   cherry},
    {cherry, coal, coal,   cherry},
};
// clang-format on

struct Trumpet : Instrument_Body {
    static constexpr int mouthpiece = 3;  // its pad and its bit, after those of the valves
    static constexpr float bell_Time = 0.1f;
    Obj valves[3], bell;
    Held_Keys held;
    // The note that sounds now through the player's own input, empty while there is none.
    std::optional<Note> blown;
    unsigned demo = 0;  // the valves that a melody holds
    // Starts at its end value, so the bell rests at full width until the first note.
    float bell_Timer = bell_Time;

    // The use of the held item is touched only while the player is still in the trumpet's state
    // and the screen isn't closing.
    static bool Term__Posing() { return Instrument_Kind::Term__Played() && !live<Instrument_View>->closing; }

    void Valves__Show() const {
        // A valve is down if either the player or a melody holds it.
        for (int i = 0; i < 3; ++i) valves[i].at({0, (held.now | demo) >> i & 1 ? -3.f : 0.f});
    }
    void Blow() {
        bell_Timer = 0;
        if (Term__Posing()) Item_Use::Trumpet__Blow__1();
    }
    static void Blow__End() {
        if (Term__Posing()) Item_Use::Trumpet__Blow__End();
    }

    void Input__Start() override { held.Begin(); }
    bool Input__Began(int Pad) override {
        // A new touch counts at once, in the same way as one that rests on the pad.
        Input__Stationary(Pad);
        return true;
    }
    void Input__Stationary(int Pad) override {
        // While a melody plays, the player's touches and keys are both ignored, since the keys
        // come through here too.
        if (UI__Gameplay__Melody::Term__Play()) return;
        // Valves alone make no sound, so only the mouthpiece reaches the goal.
        if (held.Hold(Pad) && Pad == mouthpiece) mag->explore->Reach(Instrument_Kind::Open().goal_Play);
    }
    void Input__End() override {
        constexpr Key keys[] = {Key::valve_1, Key::valve_2, Key::valve_3};
        // Keys join the touches before the note is worked out, so a valve held by key and a
        // touched mouthpiece sound together.
        for (int i = 0; i < 3; ++i)
            if (input()[keys[i]].keep) Input__Stationary(i);
        Valves__Show();
        std::optional<Note> wanted;
        // The mask drops the mouthpiece's bit. Valves 1 and 2 with the mouthpiece are 0b1011,
        // masked to 3, which is E.
        if (held.Term(mouthpiece)) wanted = Note{fingering[held.now & 7], live<Instrument_View>->tone};
        // A note that is merely held on ends here, so it isn't started again each time.
        if (wanted == blown) return;
        if (wanted) {
            // From one note straight to another, the old one is stopped here and for the others
            // first, or both would sound together.
            if (blown) {
                const int place = Instrument_Notes::Place(*blown);
                mag->sound->Stop(loop.self[place]);
                send(messages::sound_Stop, loop.other[place]);
            }
            Instrument_Notes::Play(*wanted, loop);
            Blow();
        } else {
            // On release every loop is stopped, whichever was playing, and one message stands for
            // them all.
            for (const int id : loop.self) mag->sound->Stop(id);
            send(messages::trumpet_Stop);
            Blow__End();
        }
        blown = wanted;
    }

    void Demo__Down(Note note) override {
        // Reads the fingering backwards: the index of the key is the set of valves. E is at 3, so
        // the first two go down. A sharp isn't found, which gives 8, and 8 % 8 = 0 leaves all
        // valves up.
        demo = (std::ranges::find(fingering, note.key) - fingering) % std::size(fingering);
        Valves__Show();
        Blow();
    }
    void Demo__Up(Note note) override {
        // If the melody has already gone on to another note, the end of the earlier one must not
        // lift the new one's valves.
        if (note != live<Instrument_View>->last) return;
        demo = 0;
        Valves__Show();
        Blow__End();
    }

    // Each note squeezes the bell.
    void _Update() override {
        // Runs from 0.75 to full width in a tenth of a second: halfway, at 0.05, it is 0.875.
        bell.scale({std::lerp(0.75f, 1.f, bell_Timer / bell_Time), 1});
        // The cap keeps the share at 1, so the bell never grows past its full width.
        bell_Timer = std::min(bell_Timer + frame_time(), bell_Time);
    }
};

}  // namespace

Instrument_Body& Trumpet__Build(Obj Parent) {
    auto& made = make<Trumpet>(Parent, {.y = 28, .scale = {Global.setting.player.strong_Hand ? 1.f : -1.f, 1}});
    constexpr int depth = Instrument_Body::depth;
    constexpr auto& ids = handheld_id.trumpet;
    // Each trumpet that can be held needs its own row of colors, in the same order.
    static_assert(std::size(colorings) == count_of<decltype(ids)>);
    const int id = mag->player->Handheld__Id();
    // If the player holds none of the known trumpets, the first coloring is used.
    const auto& colors = colorings[in(ids, id) ? place_in(ids, id) : 0];
    auto& pads = UI__Gameplay__Instrument::pads;

    tinted_drawing(made.obj, "UI_Gameplay_Trumpet_Middle", {.depth = depth + 2}, colors.middle);
    made.bell = tinted_drawing(made.obj, "UI_Gameplay_Trumpet_Bell",
                               {.x = 26, .y = 4, .depth = depth + 3, .pivot = Pivot::left}, colors.bell);
    for (int i = 0; i < 3; ++i) {
        // The valves must go in first, as pads 0 to 2, so that the mouthpiece becomes pad 3. At 16
        // apart and 16 wide, their colliders touch without overlapping.
        pads.push_back(object(made.obj, {.x = 16.f * i - 18, .y = 19}));
        collider(pads.back(), {16, 54}, {0, -17});
        // The drawing is a child of the pad, so a pressed valve moves while its collider stays in
        // place.
        made.valves[i] = tinted_drawing(pads.back(), "UI_Gameplay_Trumpet_Valve", {.depth = depth + 1}, colors.valves);
    }
    pads.push_back(tinted_drawing(made.obj, "UI_Gameplay_Trumpet_Mouthpiece", {.x = -53, .y = 4, .depth = depth + 3},
                                  colors.mouthpiece));
    collider(pads.back(), {30, 44}, {5, 0});
    return made;
}
