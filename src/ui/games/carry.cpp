/*
 * Tracks who carries a thing, and runs the loose things taken from a pile. A Grip belongs to a
 * local finger or a named guest, and one timer serves both: the interval between reports for the
 * one, the silence of the other. Loose_Things asks each grip for news once a frame and hands it to
 * its callbacks, while messages from others enter through the Receive methods.
 */
#include "ui/games/carry.h"

#include "audio/sound_manager.h"
#include "core/manager.h"
#include "core/screen_fit.h"
#include "input/input_manager.h"
#include "net/multiplayer.h"
#include "net/room/link.h"
#include "ui/games/game.h"

static constexpr float keep_Interval = 0.1f, timeout = 5, longest_Way = 2, fall_Margin = 15;

bool Grip::Term__First() { return mag->input->tap == 0; }
bool Grip::Term__Take() { return Term__First() || mag->multi->Term__Status__Single(); }

// The offset keeps the thing from jumping to the finger, and taken starts the time in which Pass
// settles a contest.
void Grip::Take(Vec2 Offset) {
    Let_Go();
    finger = mag->input->tap;
    holder = Network__Multiplayer__Roomlink::Network_Name();
    offset = Offset;
    at = mag->input->Tap__Finger().ui + offset;
    taken = live<Table_Game>->played;
}

// Each call restarts the timeout, since Let_Go clears the timer.
void Grip::Follow(std::string_view Guest, Vec2 At) {
    Let_Go();
    holder = Guest;
    at = At;
}

// The latest pick wins. But of two who have grabbed it before they heard of each other, every game gives it to the
// lesser name.
bool Grip::Pass(std::string_view Guest, Vec2 At, Vec2 Root) {
    const float now = live<Table_Game>->played;
    // If A has held it for 1.5 s when B's pick arrives, A keeps it; after 2 s B gets it. B's own
    // game yields to A's pick at once, so both agree.
    if (!holder.empty() && holder < Guest && now - taken < longest_Way) return false;
    if (holder != Guest) {
        taken = now;
        live<Table_Game>->Touched(Root + At);
        mag->sound->Connect_Four__Piece__Pick();
    }
    Follow(Guest, At);
    return true;
}

void Grip::Let_Go() {
    finger = -1;
    holder.clear();
    timer = 0;
}

Grip::News Grip::_Update() {
    if (Term__Guest() && Timers::Term_Timer(timer, timeout, false)) {
        Let_Go();
        return lost;
    }
    if (!Term__Own()) return nothing;
    const auto& own = mag->input->_touch.fingers[finger];
    // The last place stays in at, for whoever handles the release.
    if (!own.keep) {
        Let_Go();
        return released;
    }
    at = own.ui + offset;
    return mag->multi->Term__Type__World() && Timers::Term_Timer(timer, keep_Interval, true) ? due : nothing;
}

// ---- things from a pile

void Loose_Things::Take(int Type) {
    if (!Grip::Term__Take()) return;
    Thing& thing = things.emplace_back(Thing{Type, look(Type), Grip()});
    thing.grip.Take();
    thing.look.obj.at(thing.grip.at);
    picked(thing);
    mag->sound->Connect_Four__Piece__Pick();
}

void Loose_Things::Release__All() {
    for (Thing& thing : things) {
        if (!thing.grip.Term__Own()) continue;
        thing.grip.Let_Go();
        released(thing);
    }
}

void Loose_Things::_Update() {
    for (Thing& thing : things) {
        const Grip::News news = thing.grip._Update();
        if (news == Grip::due) kept(thing);
        else if (news == Grip::released) released(thing);
        else if (news == Grip::lost) Fade(thing);

        // Nobody holds it now, but its grip still stores the place.
        if (thing.state == Thing::falling) thing.grip.at.y -= fall_Speed * frame_time();
        if (thing.state == Thing::fading) thing.look.alpha(thing.alpha -= fade_Speed * frame_time());
        const bool below = thing.state == Thing::falling && thing.grip.at.y <= -_Screen.height / 2.f - fall_Margin;
        if (below || thing.alpha <= 0) Remove(thing);
        thing.look.obj.at(thing.grip.at);
    }
    // Erased only now, because a callback may call Remove while the loop still runs over the
    // vector.
    std::erase_if(things, [](const Thing& thing) { return thing.state == Thing::gone; });
}

Loose_Things::Thing* Loose_Things::Held_By(std::string_view Guest) {
    for (Thing& thing : things)
        if (thing.grip.Term__Guest(Guest)) return &thing;
    return nullptr;
}

void Loose_Things::Receive__Pick(std::string_view Guest, int Type, Vec2 At) {
    if (!Held_By(Guest)) {
        live<Table_Game>->Touched(At);
        mag->sound->Connect_Four__Piece__Pick();
    }
    Receive__Keep(Guest, Type, At);
}

void Loose_Things::Receive__Keep(std::string_view Guest, int Type, Vec2 At) {
    Thing* thing = Held_By(Guest);
    // A guest holds one thing at most, so a new type replaces the old thing. The exchange clears
    // the pointer and the next line builds another, as it does when no pick was heard before.
    if (thing && thing->type != Type) Remove(*std::exchange(thing, nullptr));
    if (!thing) thing = &things.emplace_back(Thing{Type, look(Type), Grip()});
    thing->grip.Follow(Guest, At);
    thing->look.obj.at(At);
}

void Loose_Things::Drop(Thing& thing) {
    thing.grip.Let_Go();
    thing.state = Thing::falling;
    mag->sound->Connect_Four__Piece__Fall();
}

void Loose_Things::Fade(Thing& thing) {
    thing.grip.Let_Go();
    thing.state = Thing::fading;
}

void Loose_Things::Remove(Thing& thing) {
    thing.grip.Let_Go();
    thing.state = Thing::gone;
    thing.look.obj.destroy();
}
