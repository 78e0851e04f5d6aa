// The title's song. Its first notes call the game's name: pi-mo, pi-mo.
#include "kit/chords.h"

// Plays a song that is written as text: chords in one string, tunes and drum bars in others. The
// tunes are read once and then shifted in pitch and time to fill four parts of eight bars: verse,
// again, bridge and end. In main each player gets an instrument and all its notes, is performed
// over the full length and mixed into one sound, which is wrapped and kept only when everybody is
// in it.
static const Time pace{112, 0.58};
constexpr int bars = 32;

// Each chord gives its root, its fifth and three notes above. The bass patterns in main use the
// digits 0 and 1, the plucked ones 2 to 4.
static const Chords chords{
    {"C", "c3 g2 c4 e4 g4"},  {"Am", "a2 e3 c4 e4 a4"}, {"F", "f2 c3 c4 f4 a4"},   {"G", "g2 d3 b3 d4 g4"},
    {"Gs", "g2 d3 c4 f4 a4"}, {"Em", "e2 b2 b3 e4 g4"}, {"Fm", "f2 c3 c4 f4 ab4"}, {"G7", "g2 d3 b3 f4 g4"},
};

// One chord a bar, eight to a line. The space at the end of a line keeps its last chord apart from
// the next line's first.
constexpr char song[] = "C Am F G C Am Gs C "
                        "C Am F G C Am Gs C "
                        "F G Em Am F Fm C G7 "
                        "C Am F G C Am Gs C";

// Lengths count half beats, eight to a bar, and hold until another is given. This stops in the
// middle of its seventh bar; each ending adds the missing four and an eighth bar.
static const std::string call =
    "g5!:2 e5 g5:1 e5 c5:2 | e5:1 d5 c5 d5 a4:2 r  | a5!:2 f5 a5:1 f5 c5:2 | d5:1 e5 d5 c5 b4:2 r |"
    "g5!:2 e5 g5:1 a5 g5:2 | c6:2 a5 e5:1 g5 a5:2  | f5:1 a5 g5 f5 ";
static const Notes verse = read(call + "e5:2 d5 | c5:4 r:2 g4:1 b4 |", 0.68f);
static const Notes again = read(call + "d5:2 b4 | c5:3 g4:1 c5:2 r |", 0.68f);
static const Notes end = read(call + "d5:2 b4 | c5:2 e5:1 g5 c6!:2 r |", 0.7f);
static const Notes bridge =
    read("a5:3 g5:1 f5:2 a5    | g5:3 f5:1 d5:2 b4     | g5:3 a5:1 b5:2 g5     | e5:4 c5:2 a4 |"
         "f5:1 g5 a5:2 c6 a5   | ab5:3 g5:1 f5:2 c5    | e5:2 g5 c6 g5         | d5:1 e5 f5 g5 b5:2 r |",
         0.66f);

// Little answers where the tune takes a breath.
static const Notes answers = read("r:8 | r:5 a5:1 c6 e6 | r:8 | r:5 g5:1 b5 d6 |"
                                  "r:8 | r:8              | r:8 | r:4 e6:1 g6 c7:2 |",
                                  0.55f);

// Repeats one bar from bar `from` up to but not including `to`, counted from 0: 8 and 16 fill
// beats 32 to 64.
static Notes drums(const std::string& bar, int from, int to, float strength) {
    Notes notes, one = read(bar, strength);
    for (int i = from; i < to; ++i) notes = notes + moved(one, 0, i * 4);
    return notes;
}

int main() {
    constexpr double second = 32, third = 64, fourth = 96;  // beats at which the verses begin
    struct Player {
        Instrument with;
        float strength;
        Notes notes;
    };
    const Instrument ocarina{79, 0, -0.1f, 0.25f}, clarinet{71, 0, 0.15f, 0.25f}, glockenspiel{9, 0, 0.35f, 0.3f},
        ukulele{24, 8, -0.35f, 0.12f}, plucked{45, 0, 0.3f, 0.25f}, bass{32, 0, 0, 0.05f}, strings{48, 0, 0, 0.3f},
        drum_kit{40, 128, 0.2f, 0.1f};
    // The ocarina rests during the bridge, where the clarinet takes the tune an octave lower; in
    // the end they play together.
    const Player band[] = {
        {ocarina, 1, verse + moved(again, 0, second) + moved(end, 0, fourth)},
        {clarinet, 0.8f, moved(bridge, -12, third) + moved(end, -12, fourth)},
        {glockenspiel, 0.85f,
         answers + moved(again, 12, second) + moved(answers, 0, third) + moved(answers, 0, fourth)},
        {ukulele, 1.7f, chords.pick(song, {"..x..xx.", "..x..x.x"}, 0.6f)},
        {plucked, 1.2f, chords.pick(song, {"3.4.3...", "2.3.4..."}, 0.5f)},
        {bass, 0.95f, chords.pick(song, {"0...1...", "0...1.0."}, 0.75f)},
        {strings, 1.2f, moved(chords.pick("F G Em Am F Fm C G7", {"x..x..x."}, 0.4f), 0, third)},
        {drum_kit, 0.9f,
         drums("bb4:1 r bb4! bb4 r bb4 bb4! bb4", 0, bars - 1, 0.42f) +  // shaker
             drums("e5:3 f5:3 e5:2", 8, 16, 0.35f) +                     // wood blocks
             drums("r:2 eb2 r eb2", 24, 31, 0.5f)},                      // claps
    };
    Sound sound(2);
    for (const Player& player : band) mix(sound, perform(player.with, player.notes, pace, bars * 4), player.strength);
    wrap(sound, pace.seconds(bars * 4));
    keep("Bgm_Theme", std::move(sound), -28.1f, 0.7f, true);
}
