/*
 * Edits a melody as one row of pieces, with undo and a clipboard. Place 0 is the start time, then
 * keys stand at odd places and intervals at even ones, and an interval closes the row; two keys
 * give five pieces. An edit copies the content, changes it and passes the copy to Commit, which
 * keeps the record that Backward and Forward swap with the content. Whole turns the row into a
 * melody again.
 */
#include "ui/melodies/editor/draft.h"

#include <algorithm>

namespace {

using Draft = Melody_Draft;
constexpr Draft::Piece standard_Interval{Draft::_time[Draft::interval].standard};

// A file may hold a value beyond the bounds. It is kept until a step brings it within them.
bool can_step(int value, int by, Draft::Bounds bounds) { return by < 0 ? value > bounds.min : value < bounds.max; }
int stepped(int value, int by, Draft::Bounds bounds) { return std::clamp(value + by, bounds.min, bounds.max); }

}  // namespace

Draft::Melody_Draft(const Melody& melody)
    : content{melody.title, static_cast<int>(std::min(melody.tempo, 999.f)), {{melody.start}}} {
    for (const Melody::Key& one : melody.keys) {
        // A melody's key holds the interval before it, which goes into the piece that the last key
        // left open. The first key's is dropped, and Whole writes 0 for it.
        if (Keys() > 0) content.pieces.back().time = one.interval;
        content.pieces.push_back({one.length, one.note});
        content.pieces.push_back(standard_Interval);
    }
}

Melody Draft::Whole() const {
    const auto& pieces = content.pieces;
    Melody melody{.title = content.title, .tempo = static_cast<float>(content.bpm), .start = pieces[0].time};
    for (int i = 1; i < Count(); i += 2)
        melody.keys.push_back({i == 1 ? 0 : pieces[i - 1].time, pieces[i].note, pieces[i].time});
    return melody;
}

double Draft::Cursor__Time() const {
    if (cursor == 0) return 0;
    double time = content.pieces[0].time / 100.0 + Melody{.tempo = static_cast<float>(content.bpm)}.Fall_Time();
    // Hundredths of a beat: 100 at 120 beats a minute take 100 * 0.6 / 120 = 0.5 seconds. The
    // start, above, is in hundredths of a second.
    for (int i = 1; i < cursor; ++i) time += content.pieces[i].time * 0.6 / content.bpm;
    return time;
}

bool Draft::Move(int By) {
    if (!Term__Move(By)) return false;
    cursor = std::clamp(cursor + By, 0, Count());
    return true;
}

// What was undone is gone for good, and what comes to nothing leaves no record.
void Draft::Commit(Content Before, int Piece_, Run run) {
    records.resize(applied);
    // Steps on the same piece grow into one record, which keeps the content from before the first
    // of them.
    const bool goes_On = run == steps && applied > 0 && records.back().run == steps && records.back().piece == Piece_;
    if (!goes_On) records.push_back({std::move(Before), Piece_, run});
    // So a tempo taken from 120 to 121 and back leaves nothing to undo.
    if (records.back().other == content) records.pop_back();
    applied = records.size();
    changed = true;
}

void Draft::Exchange(Record& record) {
    std::swap(content, record.other);
    if (record.piece != no_Piece) cursor = record.piece;
    changed = true;
}

bool Draft::Backward() {
    if (!Term__Backward()) return false;
    Exchange(records[--applied]);
    return true;
}

bool Draft::Forward() {
    if (!Term__Forward()) return false;
    Exchange(records[applied++]);
    return true;
}

void Draft::Title__Set(const std::string& Title) {
    const Content before = content;
    content.title = Title;
    Commit(before, no_Piece);
}

// A key and an interval, in the order that the place asks for. The cursor goes to the key.
void Draft::Insert(int At, Piece Key, Piece Interval) {
    const Content before = content;
    // At 4, where an interval stands, the new interval goes in first and the key lands at 5; the
    // old interval then follows it.
    const bool key_First = Type_Of(At) == key;
    content.pieces.insert(content.pieces.begin() + At, {key_First ? Key : Interval, key_First ? Interval : Key});
    cursor = key_First ? At : At + 1;
    Commit(before, cursor);
}

void Draft::Enter(Note note) {
    const Piece tapped{_time[key].standard, note};
    if (Term__Key()) {
        const Content before = content;
        content.pieces[cursor].note = note;
        Commit(before, cursor);
    } else if (Gap() == Count() - 1) {
        Insert(Count(), tapped, standard_Interval);
        ++cursor;  // so that the next key follows it
    } else {
        Insert(std::max(cursor, 1), tapped, standard_Interval);
    }
}

bool Draft::Term__Bpm(int By) const { return can_step(content.bpm, By, _bpm); }

bool Draft::Bpm__Step(int By) {
    if (!Term__Bpm(By)) return false;
    const Content before = content;
    content.bpm = stepped(content.bpm, By, _bpm);
    Commit(before, no_Piece, steps);
    return true;
}

bool Draft::Term__Time(int By) const {
    return !Term__End() && can_step(content.pieces[cursor].time, By, _time[Type_Of(cursor)]);
}

bool Draft::Time__Step(int By) {
    if (!Term__Time(By)) return false;
    const Content before = content;
    int& time = content.pieces[cursor].time;
    time = stepped(time, By, _time[Type_Of(cursor)]);
    Commit(before, cursor, steps);
    return true;
}

bool Draft::Copy() {
    if (!Term__Key()) return false;
    // Before the first key stands the start, which is no interval.
    clipboard = Clip{cursor == 1 ? standard_Interval : content.pieces[cursor - 1], content.pieces[cursor]};
    return true;
}

// A key goes with the interval before it; the first has none, and takes the one behind it.
bool Draft::Cut() {
    if (!Copy()) return false;
    const Content before = content;
    // Places 4 and 5 for a key at 5, but 1 and 2 for the first; the cursor then stands on the next
    // key or at the end.
    const auto first = content.pieces.begin() + std::max(cursor - 1, 1);
    content.pieces.erase(first, first + 2);
    Commit(before, cursor);
    return true;
}

bool Draft::Paste() {
    if (!clipboard) return false;
    // Here the interval comes after the key, so the copied one, which belongs before it, isn't
    // used.
    if (cursor <= 1) Insert(1, clipboard->key, standard_Interval);
    else Insert(Gap(), clipboard->key, clipboard->interval);
    return true;
}
