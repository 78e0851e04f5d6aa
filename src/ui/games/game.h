#pragma once
#include <set>

#include "core/state_ids.h"
#include "net/protocol/message.h"
#include "ui/games/reset_button.h"
#include "ui/kit/full_screen.h"

// What all table games share. Everybody in a room who opens the same tile plays on a copy of his own, and tells the
// others his moves. Who comes later asks, and waits a second for somebody to hand the game over. If he is asked
// meanwhile he answers when his wait is over, so that two who sit down together have one game.
struct Table_Game : Full_Screen {
    Spot position;         // of the tile
    float played = 0;      // seconds since it was opened
    bool waiting = false;  // for the handover. A move that begins the game anew ends that, too
    Reset_Button reset;    // if the game builds one

    template <class Game>
    static Game& Open(int S, Spot At) {
        Game& game = Full_Screen::Open<Game>(S);
        game.Stand(At);
        return game;
    }
    void Join();               // once it is built: begins at once when alone, else asks
    void Ask();                // and waits, even when alone
    void Wait(float Seconds);  // from now on

    virtual void Begin() {}       // nobody has handed anything over
    virtual void Answer(Peer) {}  // somebody asks, and this copy is not waiting itself
    void Asked(Peer);
    virtual bool Term__Playing() const { return !waiting; }
    virtual void Reset() {}       // the second tap
    virtual void Input__Reset();  // any tap

    void Run();  // a frame: the wait, `_Update`, the button
    bool Term__Receive(Spot At) const;
    void Touched(Vec2 At) const;  // shows where somebody else's finger is

    // Two have opened it within the line's delay: each has begun, and now hears of the other's game. One that begins by
    // chance hides this, and takes of the two what every copy would take.
    void Agree(const auto&...) {}

    // Whoever hands the game over may not have heard the latest moves. A game whose moves can be made twice makes those
    // that it hears during the wait once more.
    static constexpr bool repeats = false;
    std::vector<std::function<void()>> heard;

private:
    float patience = 0;
    void Request(Peer Of = {}) const;
    std::set<std::string, std::less<>> askers;  // who still wait for this copy
    void Stand(Spot At);
};

// Adds the frame's update and buttons.
Screen game_screen(Screen);

// ---- messages

// Each begins with the tile's cell, a handover with the asker before that. Only what follows is listed.
template <class... Fields>
struct Move : Message<field::Cell, Fields...> {};
template <class... Fields>
struct Handover : Message<field::Me, field::Cell, Fields...> {};

template <class... Fields>
void tell(Move<Fields...> move, const auto&... values) {
    send(move, live<Table_Game>->position, values...);
}
template <class... Fields>
void hand_over(Handover<Fields...> reply, Peer to, const auto&... values) {
    send(reply, to, live<Table_Game>->position, values...);
}

// The receiver is a member of the game or takes it first; then, if it wants, the sender; then the fields.
template <class Game, class... Fields>
void hear(Move<Fields...> move, auto receiver) {
    on(move, [=](Peer from, Spot at, const auto&... values) {
        if (!live<Game> || !live<Game>->Term__Receive(at)) return;
        const auto act = [=, from = std::string(from)] {
            if constexpr (std::is_invocable_v<decltype(receiver), Game&, decltype(values)...>)
                std::invoke(receiver, *live<Game>, values...);
            else std::invoke(receiver, *live<Game>, from, values...);
        };
        if (Game::repeats && live<Game>->waiting) live<Game>->heard.push_back(act);
        act();
    });
}
// Only the first one counts: the wait is over when the receiver is called.
template <class Game, class... Fields>
void hear(Handover<Fields...> reply, auto receiver) {
    on(reply, [=](Peer, Spot at, const auto&... values) {
        if (!live<Game> || !live<Game>->Term__Receive(at)) return;
        if (!std::exchange(live<Game>->waiting, false)) return live<Game>->Agree(values...);
        std::invoke(receiver, *live<Game>, values...);
        for (const auto& move : live<Game>->heard) move();
    });
}

namespace field {

// On the screen, however wide that is.
struct Screen_Place {
    using Value = Vec2;
    using Part = Real<-2000, 2000>;
    static void write(Payload_Writer&, Vec2);
    static bool read(Payload_Reader& in, Vec2& at) { return Part::read(in, at.x) && Part::read(in, at.y); }
};
struct Whole_Screen_Place : Screen_Place {
    static void write(Payload_Writer&, Vec2);
};

// For a List.
namespace parted_by {
inline constexpr std::string_view comma = ",", semicolon = ";", bar = "|";
}

}  // namespace field
