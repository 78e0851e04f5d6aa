// The music of the open world: piano and guitar always play, and with every turn one other instrument joins them.
// The joining parts rest where the music starts over, since they are switched there a moment late.
#include <algorithm>
#include <cstdio>

#include "kit/chords.h"

// Renders one part of the piece, named on the command line, as one sound. main finds the name in
// its table, calls that part's function for its notes, performs them and keeps the result. Piano,
// guitar, bass and synth draw on the same chords and song, while cello, violin, glockenspiel and
// the piano's melody are written out note by note. The parts are made in separate runs but heard
// together, so pace, bars and the order of chords bind them all: a change to one of these means
// rendering every part again.
static const Time pace{88, 0.55};
// One chord of the song for each bar, five rows of eight. Written parts must fill the same forty
// bars of four beats.
constexpr int bars = 40;

// Five notes each, from low to high. The digits 0 to 4 in the picking patterns count up through
// them, so a chord with fewer notes would leave some digits without one.
static const Chords chords{
    {"G", "g2 d3 g3 b3 d4"},   {"Bm7", "b2 f#3 a3 d4 f#4"}, {"C", "c3 g3 c4 e4 g4"},    {"G/B", "b2 d3 g3 d4 g4"},
    {"Am7", "a2 e3 g3 c4 e4"}, {"D7", "d3 a3 c4 f#4 a4"},   {"D4", "d3 a3 c4 g4 a4"},   {"B7", "b2 f#3 a3 d#4 f#4"},
    {"Em7", "e2 b2 g3 d4 g4"}, {"D/F#", "f#2 a2 a3 d4 a4"}, {"Cm6", "c3 g3 a3 eb4 g4"}, {"E7", "e2 b2 g#3 d4 e4"},
};

// The pieces are joined into one string, so the space at the end of a row keeps its last chord
// apart from the first of the next.
constexpr char song[] = "G Bm7 C G/B Am7 D7 G D4 "
                        "G Bm7 C G/B Am7 D7 G B7 "
                        "Em7 C G D/F# Em7 C Am7 D7 "
                        "C Cm6 Bm7 E7 Am7 D7 G D4 "
                        "G Bm7 C G/B Am7 D7 G D4";

// The melody comes in four sections, and moved sets each at its beat: sixteen bars from 0, then
// eight bars each from 64, 96 and 128, which ends at 160. Lengths are in half beats, eight to a
// bar, and a note without a number keeps the length before it.
static Notes piano() {
    Notes first =
        read("d5:2 b4:1 d5 g5:3 r:1  | f#5:2 d5:1 b4 d5:4     | e5:2 c5:1 e5 a5:2 g5       | b4:1 d5 g5:2 d5:4 |"
             "c5:2 e5:1 c5 a4:3 b4:1 | c5:2 d5:1 f#5 a5:2 f#5 | g5:3 d5:1 b4:4             | r:2 a4:1 b4 d5:4 |"
             "d5:2 b4:1 d5 g5:2 a5   | f#5:2 d5:1 b4 d5:3 r:1 | e5:1 f#5 g5:2 e5 c5        | d5:3 b4:1 g4:4 |"
             "a4:1 c5 e5:2 g5 e5     | f#5:2 e5:1 d5 c5:2 a4  | b4:3 a4:1 g4:4             | r:8 |",
             0.62f);
    Notes high =
        read("b5:3 a5:1 g5:2 e5       | g5:4 e5                | b4:1 d5 g5:2 d5:4          | a5:3 g5:1 f#5:4 |"
             "b5:3 a5:1 g5:2 b5       | c6:3 b5:1 g5:4         | e5:1 g5 a5:2 c6 a5         | a5:3 f#5:1 d5:4 |",
             0.68f);
    const Notes calm =
        read("e5:6 g5:2               | eb5:6 g5:2             | d5:4 f#5                   | e5:2 g#5 b5:4 |"
             "c6:3 b5:1 a5:2 e5       | a5:3 g5:1 f#5:2 c5     | b4:2 d5 g5:4               | r:8 |",
             0.5f);
    const Notes last =
        read("d5:2 b4:1 d5 g5:3 a5:1  | b5:2 a5:1 f#5 d5:4     | e5:1 g5 c6:2 b5:1 a5 g5:2  | b5:3 g5:1 d5:4 |"
             "c5:1 e5 a5:2 g5 e5      | f#5:2 a5:1 f#5 e5:2 c5 | b4:2 d5:1 b4 g4:4          | r:8 |",
             0.62f);
    // The chords below the melody run through the whole song at once, so they need no moving.
    return first + moved(high, 0, 64) + moved(calm, 0, 96) + moved(last, 0, 128) +
           chords.pick(song, {"0...x...", "0.....x."}, 0.36f);
}

static Notes guitar() { return chords.pick(song, {"02343231", "0.234.32", "02342.31", "0.23432."}, 0.62f); }

static Notes bass() {
    // Folds a key by octaves into 28 to 39, so 43 becomes 31 and 50 becomes 38. It holds for keys
    // from 28 up; below that the remainder turns negative.
    const auto low = [](int key) { return 28 + (key - 28) % 12; };
    const auto step = [](int key, int way) {  // the next note of the scale
        // Moves at least once, so the answer is never the key it began with. The string marks
        // which of the twelve keys of an octave belong to the scale: up from 28 it passes 29 and
        // stops at 30.
        do key += way;
        while ("101010110101"[key % 12] == '0');
        return key;
    };
    // The pattern yields exactly two notes a bar, so bar * 2 finds a bar's lowest note and bar * 2
    // + 1 the one above. Only their keys are used.
    Notes notes, chord = chords.pick(song, {"01......"}, 1);
    // Leaves the last bar empty, which is the rest before the music starts over. It also keeps the
    // look ahead to the next bar within the list.
    for (int bar = 0; bar < bars - 1; ++bar) {
        const int root = low(chord[bar * 2].key), fifth = low(chord[bar * 2 + 1].key),
                  next = low(chord[bar * 2 + 2].key);
        const double at = bar * 4;
        // The very first beat stays silent as well, because the part may be switched in a moment
        // after it.
        if (bar) notes.push_back({at, 1.4, root, 0.8f});
        notes.push_back({at + 1.5, 0.5, bar % 2 ? root + 12 : fifth, 0.6f});
        // Each fourth bar turns: it takes the other chord note here and gets an extra one on the
        // last beat.
        notes.push_back({at + 2, 1, bar % 4 == 3 ? fifth : root, 0.7f});
        if (bar % 4 == 3) notes.push_back({at + 3, 0.5, root + 12, 0.62f});
        // Leads into the next bar from one scale step away, from below if the next root is higher,
        // else from above. With root 31 and next 35 it steps down from 35, skips 34 and plays 33.
        notes.push_back({at + 3.5, 0.45, step(next, next > root ? -1 : 1), 0.6f});
    }
    return notes;
}

static Notes cello() {
    // Ten rows of four bars, each bar adding up to eight half beats, so a changed length must be
    // made up within its bar. The last bar is a rest, as in the violin and the glockenspiel.
    return read("r:4 d4:2 b3    | a3:6 b3:2      | c4:4 e4         | d4:6 r:2 |"
                "e4:3 d4:1 c4:4 | a3:4 c4        | b3:8            | r:8 |"
                "r:2 g3 b3 d4   | f#4:4 d4       | e4:3 d4:1 c4:4  | d4:2 b3:6 |"
                "c4:4 e4        | d4:3 c4:1 a3:4 | g3:8            | f#3:4 a3 |"
                "g3:3 b3:1 e4:4 | g4:6 e4:2      | d4:6 b3:2       | a3:6 r:2 |"
                "b3:2 e4 g4:4   | e4:6 d4:2      | c4:4 e4         | f#4:6 r:2 |"
                "g4:6 e4:2      | eb4:6 c4:2     | d4:4 a3         | g#3:4 b3 |"
                "c4:6 e4:2      | d4:4 c4        | b3:8            | r:8 |"
                "r:4 d4         | d4:4 f#4       | e4:3 f#4:1 g4:4 | g4:4 d4 |"
                "e4:6 c4:2      | a3:4 c4        | b3:4 g3         | r:8 |",
                0.66f);
}

static Notes violin() {
    return read("r:6 g4:1 a4    | b4:6 a4:2    | g4:4 c5    | b4:8 |"
                "a4:4 c5:2 e5   | d5:6 c5:2    | b4:8       | r:2 d5:1 e5 g5:2 a5 |"
                "b5:6 a5:2      | f#5:8        | g5:4 e5    | d5:8 |"
                "e5:2 c5:6      | a4:4 c5      | b4:6 r:2   | r:4 d#5:2 f#5 |"
                "g5:8           | e5:4 c5      | d5:6 b4:2  | a4:4 d5 |"
                "g5:6 e5:2      | e5:4 g5      | e5:8       | f#5:4 a5:2 r |"
                "g5:3 a5:1 b5:4 | a5:4 g5      | f#5:6 d5:2 | b4:4 e5 |"
                "e5:4 a5        | f#5:4 d5     | d5:8       | r:8 |"
                "r:8            | r:4 f#5:2 a5 | g5:6 e5:2  | g5:4 b5 |"
                "a5:4 e5        | f#5:6 e5:2   | d5:6 r:2   | r:8 |",
                0.58f);
}

// Plays mostly in the gaps: in the second bar it waits five half beats and answers while the piano
// holds its d5.
static Notes glockenspiel() {
    return read("r:8                    | r:5 f#6:1 a6 b6     | r:8                 | r:5 d6:1 g6 b6 |"
                "c6:2 e6:1 c6 a5:3 b5:1 | c6:2 d6:1 f#6 a6:4  | r:4 b5:1 d6 g6:2    | r:6 a5:1 d6 |"
                "r:8                    | r:5 d6:1 f#6 a6     | r:8                 | r:4 g6:1 d6 b5:2 |"
                "a5:1 c6 e6:2 g6 e6     | f#6:2 e6:1 d6 c6:4  | r:4 d6:1 g6 b6:2    | f#6:1 d#6 b5 a5 f#5:4 |"
                "r:4 e6:1 g6 b6:2       | r:4 c6:1 e6 g6:2    | r:4 b5:1 d6 g6:2    | r:4 a5:1 d6 f#6:2 |"
                "r:4 e6:1 g6 b6:2       | r:4 g6:1 e6 c6:2    | r:4 e6:1 a6 c7:2    | r:4 a6:1 f#6 d6:2 |"
                "g5:1 b5 e6:2 r g6      | g5:1 c6 eb6:2 r g6  | f#5:1 b5 d6:2 r f#6 | g#5:1 b5 e6:2 r:4 |"
                "r:4 a6:1 g6 e6:2       | r:4 c6:1 a5 f#5:2   | r:4 g5:1 b5 d6:2    | g6:2 d6 a5 r |"
                "r:8                    | r:5 f#6:1 a6 b6     | r:8                 | r:4 d6:1 b5 g5:2 |"
                "c6:1 e6 a6:2 g6 e6     | f#6:2 a6:1 f#6 e6:4 | r:4 b5:1 d6 g6:2    | r:8 |",
                0.6f);
}

// Soft chords that breathe, and two bright notes that answer each.
static Notes synth() {
    Notes notes = chords.pick(song, {"..x.....", ".x......"}, 0.5f);
    // Done before the bright notes are added, so only the soft chords are stretched, and they run
    // into each other.
    for (Note& note : notes) note.length = 2.4;
    notes = notes + moved(chords.pick(song, {".....4.3", "......34"}, 0.45f), 12);
    // pick fills all forty bars, so what starts at beat 156 or later is taken out to leave the
    // last bar free.
    std::erase_if(notes, [](const Note& note) { return note.at >= (bars - 1) * 4; });
    return notes;
}

int main(int, char** args) {
    struct Part {
        const char* name;
        // A pointer and not the notes themselves, so only the part that was asked for is composed.
        Notes (*notes)();
        Instrument with;
        float heard;
        bool joins = true;
    };
    // Together soft enough that a step and a tap are heard through them.
    static const Part parts[] = {
        {"bass", bass, {32, 0, 0, 0.05f}, -39},
        {"cello", cello, {42, 0, -0.2f, 0.3f}, -37},
        {"glockenspiel", glockenspiel, {9, 0, 0.35f, 0.3f}, -42},
        {"guitar", guitar, {24, 0, -0.3f, 0.15f}, -37, false},
        {"piano", piano, {0, 0, 0.1f, 0.2f}, -34, false},
        {"synth", synth, {88, 0, 0, 0.25f}, -40},
        {"violin", violin, {40, 8, 0.25f, 0.35f}, -39},
    };
    for (const Part& part : parts) {
        // Made a string first, so that the letters are compared and not the two addresses.
        if (std::string(args[1]) != part.name) continue;
        Sound sound = perform(part.with, part.notes(), pace, bars * 4, part.joins ? 0 : 5);
        // The length comes from the bars and not from the last note, so it is the same for each
        // part however long its notes ring.
        wrap(sound, pace.seconds(bars * 4));
        keep(std::string("Bgm_Gameplay_") + part.name, std::move(sound), part.heard, 0.4f, true);
        return 0;
    }
    // Reached only when no name matched; nothing is kept, and the 1 tells the caller that the run
    // failed.
    std::fprintf(stderr, "no part is called %s\n", args[1]);
    return 1;
}
