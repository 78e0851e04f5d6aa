// The table of the melodies that come with the game.
#include <algorithm>
#include <cmath>
#include <stdexcept>

#include "content/sounds/kit/score.h"
#include "content/tables/melodies/tunes.h"
#include "content/tables/sheet.h"
#include "content/texts/source.h"
#include "text/text_ids.h"

namespace {

// Rounds to the nearest whole, since a product that falls just short of a whole number would lose
// one if it were cut off.
int hundredths(double beats) { return std::lround(100 * beats); }

// The upper C stays on the middle keyboard, as its thirteenth key.
std::string code(int key) {
    constexpr const char* names[] = {"C", "CS", "D", "DS", "E", "F", "FS", "G", "GS", "A", "AS", "B", "CH"};
    constexpr int middle_C = 60;
    const int tone = key < middle_C ? 0 : key <= middle_C + 12 ? 1 : 2;
    // Key 59 gives place 11, "LB"; key 72 gives 12, "MCH"; key 74 gives 2, "HD". Keys 48 to 84
    // pass, and anything beyond throws.
    const int place = key - middle_C - 12 * (tone - 1);
    if (place < 0 || place > 12) throw std::runtime_error("a note lies beside the keyboard");
    return "LMH"[tone] + std::string(names[place]);
}

// Notes of two beats and more are held, and let go in time for the next.
int hold(const Note& note) { return note.length < 2 ? 0 : std::min(hundredths(note.length) - 50, 300); }

std::string sheet_music(const Tune& tune) {
    std::string score;
    // The text is repeated before it is read, so that the positions of the notes run on from verse
    // to verse.
    for (int verse = 0; verse < tune.verses; ++verse) score += tune.score;
    std::string keys;
    // Where the last note was let go, or struck if it is not held. Intervals count from here and
    // not from the start of that note.
    int free_At = 0;
    for (const Note& note : read(score, 1, tune.bar)) {
        // The first note gets 0, which drops a rest at the beginning.
        const int interval = keys.empty() ? 0 : hundredths(note.at) - free_At;
        if (!keys.empty() && (interval < 25 || interval > 500))
            throw std::runtime_error("the editor has no such interval");
        // Key 60 for two beats and then key 62 become "0:MC,150|50:MD": the hold takes 150 of the
        // 200, and 50 remain as the interval.
        keys += (keys.empty() ? "" : "|") + std::to_string(interval) + ":" + code(note.key);
        if (hold(note)) keys += "," + std::to_string(hold(note));
        free_At = hundredths(note.at) + hold(note);
    }
    return std::to_string(tune.tempo) + ",50¤" + keys;
}

}  // namespace

// Needs one argument, which is handed to language_sources as it is.
int main(int, char** words) {
    const std::vector<Source> languages = language_sources(words[1]);
    // Name, price and melody, then one title for each language; the sources must be as many as
    // language_Id.number to fill the row.
    Sheet table("Melody/Database__Melody", 2, 3 + language_Id.number, '\t');
    for (const Tune& tune : tunes) {
        const std::string title = std::string("tune.") + tune.data_Name;
        table.cell(tune.data_Name);
        table.cell(tune.price ? std::to_string(tune.price) : "_");
        try {
            table.cell(std::string(languages[language_Id.english][title]) + "¤" + sheet_music(tune));
        } catch (const std::runtime_error& fault) {
            // The fault is reported with the key of the tune, and the loop goes on, so one run can
            // show the faults of several tunes.
            table.fail(title + ": " + fault.what());
        }
        for (const Source& language : languages) table.cell(language[title]);
        table.end();
    }
}
