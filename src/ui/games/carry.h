#pragma once
#include <cmath>
#include <functional>
#include <string>

#include "ui/kit/tinted.h"

// Who has a thing of a table game in hand: one of this player's fingers, somebody else in the room, or nobody.
struct Grip {
    Vec2 at;

    static bool Term__Take();     // by the touch that is being handled. In a room, only the first finger carries
    static bool Term__First();    // is that the first finger?
    void Take(Vec2 Offset = {});  // from that finger
    void Follow(std::string_view Guest, Vec2 At);  // takes it out of any other hand
    // He says that he has picked it up, which is seen and heard. False: another keeps it. At: as seen from Root.
    bool Pass(std::string_view Guest, Vec2 At, Vec2 Root = {});
    void Let_Go();

    bool Term__Own() const { return finger >= 0; }
    bool Term__Guest() const { return !Term__Own() && !holder.empty(); }
    bool Term__Guest(std::string_view Name) const { return Term__Guest() && holder == Name; }
    const std::string& Holder() const { return holder; }  // the network name; empty if nobody has it

    // Once in each frame. After the last two nobody has it.
    enum News {
        nothing,
        due,       // the others should hear where it is: every 0.1 s
        released,  // the finger is gone
        lost,      // nothing was heard of the guest for 5 s
    };
    News _Update();

    explicit Grip(Vec2 At = {}) : at(At) {}

private:
    int finger = -1;
    Vec2 offset;
    std::string holder;
    float timer = 0;
    float taken = -INFINITY;  // when, by the game's clock
};

// Things from a pile that never runs out: coins, swords, discs. They are carried, fall off the screen or fade.
struct Loose_Things {
    struct Thing {
        int type = 0;
        Tinted look;
        Grip grip;
        enum { held, falling, fading, gone } state = held;
        float alpha = 1;
    };

    std::function<Tinted(int Type)> look;
    static constexpr float fall_Speed = 200;
    float fade_Speed = 2;
    std::function<void(const Thing&)> picked, kept;  // tell the others
    std::function<void(Thing&)> released;            // says what becomes of it: Drop, Fade or Remove

    std::vector<Thing> things;

    void Take(int Type);  // a touch on a pile
    void Release__All();  // as if this player's fingers were lifted
    void _Update();

    // Others. A pick is seen and heard; a keep only moves it.
    void Receive__Pick(std::string_view Guest, int Type, Vec2 At);
    void Receive__Keep(std::string_view Guest, int Type, Vec2 At);
    Thing* Held_By(std::string_view Guest);  // null: he holds none

    static void Drop(Thing&);
    static void Fade(Thing&);
    static void Remove(Thing&);
};
