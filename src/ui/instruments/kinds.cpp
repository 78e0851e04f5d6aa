/*
 * Holds constant tables of what sets one instrument, piano voice or pitch apart, and looks up the
 * row that fits the moment. Nothing is kept here: the open kind, the stored voice name and the
 * player's state are read again at each call. A note goes from the open row's ids, or the chosen
 * voice's where the row has none, through the pitch table to a place, and that one place picks
 * both the sound played here and the one sent to the surroundings.
 */
#include "ui/instruments/kinds.h"

#include "audio/sound_manager.h"
#include "character/states/ids.h"
#include "core/global.h"
#include "core/manager.h"
#include "net/protocol/effects.h"
#include "player/manager.h"
#include "progress/explore_ids.h"
#include "progress/goals/goals.h"
#include "text/text_ids.h"

namespace {

constexpr auto& se = _Sound::_id.se;
constexpr auto& stage = _Explore._id.tile.stage;
constexpr auto& japanese = _Explore._id.tile.japanese._object;
constexpr auto& caption = text_Row.instrument.setting._instrument;
constexpr auto& pitch = _Sound::_id._melody;

// Turns a set of states into a plain function, so that a row can hold its set as a bare function
// pointer without any captured data.
template <auto states>
bool at(int S) {
    return in(states, S);
}

// clang-format off
constexpr Instrument_Kind kinds[] = {
    {.build = Piano__Build, .played = at<_id.piano>, .notes = nullptr,
     .goal_Play = stage.piano.play, .goal_Melody = stage.piano.melody, .arrows = Instrument_Kind::held, .marks = true},
    {.build = Vibraphone__Build, .played = at<_id.vibraphone>, .notes = &se.vibraphone,
     .goal_Play = stage.vibraphone.play, .goal_Melody = stage.vibraphone.melody, .arrows = Instrument_Kind::held,
     .marks = true, .lane = 13, .sharps = false},
    {.build = Piano_Glass__Build, .played = at<_id.piano_Glass>, .notes = &se.piano_Glass,
     .goal_Play = stage.piano_Glass.play, .goal_Melody = stage.piano_Glass.melody, .arrows = Instrument_Kind::held,
     .sharps = false},
    {.build = Drum_Kit__Build, .played = at<_id.drum_Kit>, .notes = &se.drum_Kit, .goal_Play = stage.drum_Kit.play,
     .rings = true},
    {.build = Temple_Block__Build, .played = at<_id.temple_Block>, .notes = &se.temple_Block,
     .goal_Play = japanese.temple_Block.play, .rings = true},
    {.build = Taiko__Build, .played = at<_id.taiko>, .notes = &se.taiko, .goal_Play = japanese.taiko.play,
     .rings = true},
    {.build = Trumpet__Build, .played = at<_id.trumpet>, .notes = &se.trumpet.play,
     .goal_Play = _Explore._id.handheld.trumpet.blow, .arrows = Instrument_Kind::stepping,
     .fades = true},
};

// The first row is the fallback of Piano_Voice::Chosen. The names are what gets saved and also end
// the icon names in the settings, so a renamed row no longer matches a stored choice.
constexpr Piano_Voice voices[] = {
    {"Piano",     caption.piano,     &se.piano},     {"Harp",      caption.harp,      &se.harp},
    {"Accordion", caption.accordion, &se.accordion}, {"Organ",     caption.organ,     &se.organ},
    {"Guitar",    caption.guitar,    &se.guitar},    {"Bass",      caption.bass,      &se.bass},
    {"Saxophone", caption.saxophone, &se.saxophone}, {"Horn",      caption.horn,      &se.horn},
    {"Koto",      caption.koto,      &se.koto},      {"Shamisen",  caption.shamisen,  &se.shamisen},
    {"Flute",     caption.flute,     &se.flute},     {"Bell",      caption.bell,      &se.bell},
    {"Agogo",     caption.agogo,     &se.agogo},     {"Music_Box", caption.music_Box, &se.music_Box},
    {"Hawaii",    caption.hawaii,    &se.hawaii},    {"India",     caption.india,     &se.india},
    {"Thailand",  caption.thailand,  &se.thailand},
};

// Indexed by Note::Pitch(). G sharp in the middle octave is 12 * 1 + 8 = 20, which is g_3_Sharp
// here.
constexpr int by_Pitch[] = {
    pitch.c_2, pitch.c_2_Sharp, pitch.d_2, pitch.d_2_Sharp, pitch.e_2, pitch.f_2, pitch.f_2_Sharp, pitch.g_2,
    pitch.g_2_Sharp, pitch.a_2, pitch.a_2_Sharp, pitch.b_2,
    pitch.c_3, pitch.c_3_Sharp, pitch.d_3, pitch.d_3_Sharp, pitch.e_3, pitch.f_3, pitch.f_3_Sharp, pitch.g_3,
    pitch.g_3_Sharp, pitch.a_3, pitch.a_3_Sharp, pitch.b_3,
    pitch.c_4, pitch.c_4_Sharp, pitch.d_4, pitch.d_4_Sharp, pitch.e_4, pitch.f_4, pitch.f_4_Sharp, pitch.g_4,
    pitch.g_4_Sharp, pitch.a_4, pitch.a_4_Sharp, pitch.b_4,
    pitch.c_5,
};
// clang-format on
static_assert(std::size(by_Pitch) == pitch.number);

}  // namespace

// The open kind is used directly as the index, so the rows of `kinds` must stand in the order of
// that enum.
const Instrument_Kind& Instrument_Kind::Open() { return kinds[UI__Gameplay__Instrument::Open_Kind()]; }
// The row is looked up only once an instrument is known to be open.
bool Instrument_Kind::Term__Played() {
    return UI__Gameplay__Instrument::Term__Open() && Open().played(mag->player->state);
}

bool Instrument_Kind::Term__Melody_Asked() {
    using Instrument = UI__Gameplay__Instrument;
    // Kinds without a melody goal hold -1 there and leave at this point, so that -1 never gets to
    // Goals.
    if (!Instrument::Term__Open() || !Open().Term__Keyboard()) return false;
    return Goals::Term__Open(Open().goal_Melody) ||
           (Instrument::Open_Kind() == Instrument::piano && Goals::Term__Open(_Explore._id.startup.piano.melody));
}

std::span<const Piano_Voice> Piano_Voice::All() { return voices; }
// Returns a reference into the table, never a copy, so callers may compare addresses or count the
// distance from the first row. A stored name that matches no row gives the first voice.
const Piano_Voice& Piano_Voice::Chosen() {
    const auto found = std::ranges::find(voices, Global._instrument.piano.instrument, &Piano_Voice::name);
    return found == std::end(voices) ? voices[0] : *found;
}

const Sound_Ids::Melody_& Instrument_Notes::Ids() {
    const auto* own = Instrument_Kind::Open().notes;
    return *(own ? own : Piano_Voice::Chosen().notes);
}

// The high C of one octave and the C of the next share a place: 12 + 12 and 24 + 0 both give c_4.
int Instrument_Notes::Place(Note note) { return by_Pitch[note.Pitch()]; }

void Instrument_Notes::Play(Note note, const Sound_Ids::Melody_& Ids) {
    mag->sound->Play(Ids.self[Place(note)]);
    // The note is heard here in any case, but it is sent on only while the player is still at the
    // instrument.
    if (Instrument_Kind::Term__Played())
        Surroundings::Send(Ids.other[Place(note)], mag->player->phy.position.world, offset);
}

// Looks the ids up again, so it fits notes that were started with the default set. Whoever passes
// another set to Play, as the trumpet does, has to stop those notes itself. A kind that fades
// keeps its own sound running, yet the stop is still sent.
void Instrument_Notes::Stop(Note note) {
    if (!Instrument_Kind::Open().fades) mag->sound->Stop(Ids().self[Place(note)]);
    send(messages::sound_Stop, Ids().other[Place(note)]);
}
