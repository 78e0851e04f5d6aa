#pragma once
#include "player/hands/activities.h"
#include "player/names.h"

// One thing that he does with his hands. The action key and a tap read the same rows (uses.cpp, ladder and wall in
// moves/, seats in tiles/seated.cpp) from the top, and the first that fits is done.

// Who asks: the key, for what is ahead of him; or a tap, for what is to its side.
struct Ask {
    Place_ at;                           // his posture
    const Keys::Touched* tap = nullptr;  // none: the key
    int face = 1;                        // 1: ahead, -1: behind him

    explicit Ask(Place_ At) : at(At) {}
    Ask(Place_ At, const Keys::Touched& Tap) : at(At), tap(&Tap), face(Keys::Touch__Direction__Face(Tap.world)) {}

    Vec2 to(Vec2 Offset) const { return Keys::Touch__Offset(face, Offset); }
    void Turn() const { Keys::Touch__Direction__Negative(face); }
};

// Some of it is done in many postures, and some of that counts for a hint only if the key began it.
struct Doing {
    void (*plain)() = nullptr;
    void (*placed)(Place_) = nullptr;
    void (*counted)(Place_, Asked_By) = nullptr;

    constexpr Doing(void (*Do)()) : plain(Do) {}
    constexpr Doing(void (*Do)(Place_)) : placed(Do) {}
    constexpr Doing(void (*Do)(Place_, Asked_By)) : counted(Do) {}
    void operator()(Place_, Asked_By) const;
};

struct Hand_Use {
    // Where a tap means it. He turns to it, unless it is on himself.
    enum Tap {
        nowhere,
        on_Him,
        anywhere,
        aside,     // neither right above him nor at the screen's edge
        in_Reach,  // of the blade
        on_Food,
        on_Switch,  // which is switched before he turns: a door on its wire opens to where he faces
    };

    int with = -1;                        // what the thing must offer, one of `hands`; none: whatever he holds
    bool (*there)(const Ask&) = nullptr;  // what must be there
    bool (*key)() = nullptr;              // what else must be so for the key
    Tap tap = nowhere;
    Doing does;
    int hint = -1;  // counted if the key did it

    bool fits(const Ask&) const;
};
bool Try_Use(std::span<const Hand_Use>, const Ask&);

inline void Raise_Hand(Place_ At) { Slap::Exert__Ready(At); }
