/*
 * Runs what the table games have in common: taking a place, asking others for a game under way,
 * and the work of each frame. Stand registers the game as the live one, then Join either begins or
 * asks and waits. Run counts the wait down, begins if nobody has answered, and only then replies
 * to those who asked meanwhile. Table_Game__Messages ties the requests to Asked and has each game
 * register its own receivers.
 */
#include "ui/games/game.h"

#include "core/manager.h"
#include "core/state_terms.h"
#include "net/guest_manager.h"
#include "net/multiplayer.h"
#include "progress/explore_manager.h"
#include "ui/games/voice.h"
#include "ui/kit/effect.h"

void Table_Game__Voice__Messages();

// Each game names its receivers in its own file.
void Ludo__Messages();
void Useless_Box__Messages();
void Animal_Coin_Box__Messages();
void Pop_Up_Pirate__Messages();
void Penguin_Trap__Messages();
void Easter_Egg__Messages();
void Crocodile_Dentist__Messages();
void Connect_Four__Messages();

namespace {

using Voices = UI__Gameplay__Table_Game__Voice;

constexpr auto& games = _State.gameplay;
// Pairs a game's state with the message that asks for its handover. Both the receivers and Request
// go through this table, so a game without a row neither asks nor is asked; the Easter egg has
// none.
constexpr struct {
    int state;
    Move<> message;
} requests[] = {
    {games.crocodile_Dentist, {code.common.crocodile_Dentist.ready.request}},
    {games.pop_Up_Pirate, {code.common.pop_Up_Pirate.ready.request}},
    {games.penguin_Trap, {code.common.penguin_Trap.ready.request}},
    {games.connect_Four, {code.common.connect_Four.ready.request}},
    {games.ludo, {code.common.ludo.ready.request}},
    {games.useless_Box, {code.common.useless_Box.ready.request}},
    {games.animal_Coin_Box, {code.common.animal_Coin_Box.ready.request}},
};

}  // namespace

void Table_Game__Messages() {
    for (const auto& request : requests)
        hear<Table_Game>(request.message, [S = request.state](Table_Game& game, Peer asker) {
            // The receiver takes any open table game, so the state is compared to keep one game
            // from answering a request meant for another.
            if (game.state == S) game.Asked(asker);
        });
    Table_Game__Voice__Messages();
    Ludo__Messages();
    Useless_Box__Messages();
    Animal_Coin_Box__Messages();
    Pop_Up_Pirate__Messages();
    Penguin_Trap__Messages();
    Easter_Egg__Messages();
    Crocodile_Dentist__Messages();
    Connect_Four__Messages();
}

void Table_Game::Stand(Spot At) {
    // Run and the receivers find the game through this, and messages are matched by `position`.
    // Both must be set before Join sends anything.
    live<Table_Game> = *this;
    position = At;
    sprite(obj, "UI_Gameplay_Table_Game_Table", {.y = -20, .depth = 2, .pivot = Pivot::top});
    Voices::_Start(obj);
    if (Term__State__UI__Gameplay__Table_Game(state)) mag->explore->Reach(_Explore._id.startup.toy.play);
}

void Table_Game::Join() {
    // `waiting` stays false on this path, so the game can be played at once.
    if (mag->multi->Term__Status__Single() || !mag->guest->Term__Guest(0)) Begin();
    else Ask();
}

void Table_Game::Ask() {
    // The wait starts before the request goes out: a handover that arrives while `waiting` is
    // false is only passed to Agree.
    Wait(1);
    Request();
}

void Table_Game::Request(Peer Of) const {
    for (const auto& request : requests)
        if (request.state == state) send_To(Of, request.message, position);
}

void Table_Game::Wait(float Seconds) {
    waiting = true;
    patience = Seconds;
}

void Table_Game::Asked(Peer Asker) {
    if (!waiting) return Answer(Asker);
    // The set lets each asker through once. Without that, two waiting copies would answer each
    // other's requests with new ones without end.
    if (askers.emplace(Asker).second) Request(Asker);  // who came a little later has not heard it
}

void Table_Game::Run() {
    played += frame_time();
    // Patience runs only during the wait. With 1 s and frames of 0.25 s, the fourth frame ends it.
    if (waiting && (patience -= frame_time()) <= 0) {
        waiting = false;
        Begin();
    }
    // A handover may also have ended the wait since the last frame. Either way the state is
    // settled by now, and the exchange empties the set so that each asker is answered once.
    if (!waiting)
        for (const std::string& asker : std::exchange(askers, {})) Answer(asker);
    _Update();
    reset._Update(Term__Playing());
    if (live<Voices>) live<Voices>->_Update();
}

void Table_Game::Input__Reset() {
    // The button isn't even asked while the game can't be played, so a tap during the wait doesn't
    // arm it.
    if (Term__Playing() && reset.Input()) Reset();
}

// Also under the question about the microphone, or this copy would fall behind.
bool Table_Game::Term__Receive(Spot At) const { return At == position; }

void Table_Game::Touched(Vec2 At) const { live<UI__Effect>->_Set(UI__Effect::_id.input, At); }

Screen game_screen(Screen made) {
    made.update = [] {
        if (live<Table_Game>) live<Table_Game>->Run();
    };
    made.taps.emplace_back(&Voices::buttons, &Voices::Input__Began);
    made.holds.emplace_back(&Voices::buttons, &Voices::Input__Stationary);
    made.taps.push_back(Once{&Table_Game::reset, &Table_Game::Input__Reset});
    return full_screen(std::move(made));
}

void field::Screen_Place::write(Payload_Writer& out, Vec2 at) {
    // x goes first, because `read` takes them in that order.
    out.Put(at.x);
    out.Put(at.y);
}

void field::Whole_Screen_Place::write(Payload_Writer& out, Vec2 at) {
    // The place is made whole before writing; reading is inherited unchanged.
    Screen_Place::write(out, Arithmetic::VectorInt(at));
}
