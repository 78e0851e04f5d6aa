#pragma once
#include <optional>

#include "ui/melodies/melody.h"

// A melody while it is written: a row of pieces, a cursor, a clipboard, and all that can be undone. It shows nothing
// and sounds nothing. An operation that answers false has changed nothing.
struct Melody_Draft {
    // Piece 0 is the start; then each key is followed by its interval. The last interval is not stored.
    enum Type { start, key, interval };
    static constexpr Type Type_Of(int I) { return I == 0 ? start : I % 2 ? key : interval; }

    struct Bounds {
        int min, max, standard;
    };
    static constexpr Bounds _bpm{60, 240, 120};
    static constexpr Bounds _time[] = {{0, 300, 50}, {0, 300, 0}, {25, 500, 75}};  // by type

    struct Piece {
        int time;   // in hundredths: of a second for the start, else of a beat
        Note note;  // of a key
        friend bool operator==(const Piece&, const Piece&) = default;
    };
    struct Content {
        std::string title;
        int bpm = _bpm.standard;
        std::vector<Piece> pieces = std::vector(1, Piece{_time[start].standard});
        friend bool operator==(const Content&, const Content&) = default;
    } content;
    int cursor = 1;        // on a piece, or behind the last
    bool changed = false;  // since it was opened or saved

    struct Clip {
        Piece interval, key;
    };
    std::optional<Clip> clipboard;

    Melody_Draft() = default;
    explicit Melody_Draft(const Melody&);
    Melody Whole() const;

    int Count() const { return content.pieces.size(); }
    int Keys() const { return Count() / 2; }
    bool Term__End() const { return cursor == Count(); }
    bool Term__Key() const { return !Term__End() && Type_Of(cursor) == key; }  // lies under the cursor
    bool Term__Save() const { return changed && Keys() > 0; }
    double Cursor__Time() const;  // in seconds of its play

    bool Term__Move(int By) const { return By < 0 ? cursor > 0 : !Term__End(); }
    bool Move(int By);

    void Title__Set(const std::string& Title);
    void Enter(Note);  // changes the key under the cursor; anywhere else it adds one
    bool Term__Bpm(int By) const;
    bool Bpm__Step(int By);
    bool Term__Time(int By) const;
    bool Time__Step(int By);

    bool Copy();
    bool Cut();
    bool Paste();

    bool Term__Backward() const { return applied > 0; }
    bool Term__Forward() const { return applied < std::ssize(records); }
    bool Backward();
    bool Forward();

private:
    int Gap() const { return cursor - cursor % 2; }  // the interval under the cursor, or before the key there

    static constexpr int no_Piece = -1;
    enum Run { single, steps };  // steps of one number, one after the other, are one record
    struct Record {
        Content other;  // as it was before; once it is undone, as it was after
        int piece;      // where undo and redo put the cursor
        Run run;
    };
    std::vector<Record> records;
    int applied = 0;

    void Commit(Content Before, int Piece_, Run = single);
    void Insert(int At, Piece Key, Piece Interval);
    void Exchange(Record&);
};
