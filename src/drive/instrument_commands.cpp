/*
 * Starts melodies on the open instrument and tells what the instrument and the melody are doing.
 * The command hands its words to the game's melody view and runs a frame; the reports read the
 * live views, or say "none" without one. Their words come from tables indexed by the views' own
 * numbers, so the order of each table matters.
 */
#include "drive/instrument_commands.h"

#include "audio/sound.h"
#include "core/screen.h"
#include "drive/world_commands.h"
#include "engine/text.h"
#include "ui/instruments/view.h"
#include "ui/melodies/play_view.h"

// melody demo 120,50 0:MC|75:ME
static void melody(const Words& words) {
    in_world();
    // The place in this list is cast to the view's Type, so the order must be the same.
    const Words types{"play", "demo", "test"};
    const auto type = std::ranges::find(types, words[1]);
    if (type == types.end()) throw Failure{"it reads: melody play|demo|test 120,50 0:MC|75:ME"};
    // Read() gets the parts behind separators, here "¤120,50¤0:MC|75:ME"; the part before the
    // first stays empty.
    if (!UI__Gameplay__Melody::Play__Start(Melody::Read("¤" + words[2] + "¤" + words[3]),
                                           static_cast<UI__Gameplay__Melody::Type>(type - types.begin()), {}))
        throw Failure{"no instrument is open, or a melody runs already"};
    one_frame();
}

std::vector<Command> instrument_commands() { return {{"melody TYPE HEADER KEYS", melody}}; }

std::string instrument_report(const Words&) {
    if (!live<Instrument_View>) return "none";
    constexpr const char* kinds[] = {"piano",        "vibraphone", "piano_Glass", "drum_Kit",
                                     "temple_Block", "taiko",      "trumpet"};
    constexpr const char* tones[] = {"lower", "middle", "upper"};
    constexpr const char* keys[] = {"c", "c#", "d", "d#", "e", "f", "f#", "g", "g#", "a", "a#", "b"};
    const auto& view = *live<Instrument_View>;
    std::string line = std::string(kinds[view.kind]) + " " + tones[view.tone];
    // A trumpet played by hand sounds through its looped notes; during a melody it is looked up
    // like the other instruments.
    const bool blown = view.kind == UI__Gameplay__Instrument::trumpet && !live<Melody_View>;
    const auto& ids = blown ? _Sound::_id.se.trumpet.loop : Instrument_Notes::Ids();
    // Pitch 0 is c2; pitch 13 is c#3, from 13 % 12 = 1 and 2 + 13 / 12 = 3.
    for (int pitch = 0; pitch < _Sound::_id._melody.number; ++pitch)
        if (_Sound::Playing(ids.self[Instrument_Notes::Place({pitch, Note::lower})]))
            line += std::string(" ") + keys[pitch % 12] + std::to_string(2 + pitch / 12);
    return line;
}

std::string melody_report(const Words&) {
    if (!live<Melody_View>) return "none";
    constexpr const char* states[] = {"ready", "play", "end"};
    constexpr const char* ranks[] = {" perfect", " excellent", " enjoy"};
    const auto& view = *live<Melody_View>;
    std::string line = states[view.state] + (" " + number(std::round(static_cast<float>(view.clock) * 100) / 100));
    for (const int count : {view.counter.combo, view.counter.top, view.counter.total})
        line += " " + std::to_string(count);
    // The rank is left out as long as the view has none.
    return line + (view.rank ? ranks[*view.rank] : "");
}
