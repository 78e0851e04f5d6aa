// Waving, clapping, rock-paper-scissors, and the board with the name of the era.
#include "net/multiplayer.h"
#include "player/hands/posture.h"
#include "progress/explore_manager.h"

namespace {

constexpr auto& hands = Player__Part::hands;

// ---- waving: fast for as long as the key is pressed again and again

const auto& greeting() { return in(_id.greet.front, ply().state) ? _id.greet.front : _id.greet.standard; }

bool Keys__Waving() {
    if (!keys().action.start) return false;
    // The press that starts fast waving isn't noted as another one. Presses during a fast wave
    // are, and Wave__Update spends the note on one more, however many there were.
    now().combo = ply().state == greeting().fast;
    if (!now().combo) State::_Set(greeting().fast);
    return true;
}
// A wave that goes on is the same state: entered anew each time, he would never blink.
void Wave(int S) {
    if (ply().state == S) ply().Step__Resume({});
    else State::_Set(S);
}
void Wave__Update() {
    if (!State::Term__Shown()) return;
    // Turning waits for the end of a wave, as this is reached only when the state has been shown.
    if (Keys::Term__Direction__Change()) ply().Direction_Opposite();
    if (ply().state == greeting().fast && std::exchange(now().combo, false)) Wave(greeting().fast);
    else if (keys().action.keep) Wave(greeting().normal);
    else Rest();
}

// ---- clapping

bool Keys__Clapping() {
    if (Rest__If_Lost(hands.clapping)) return true;
    // If key and touch come together, it counts as the key, so the hint is counted.
    const bool touch = !keys().action.start;
    if (touch && !Keys::Term__Touchs__Clapping()) return false;
    // During a clap the press is merely noted, and Clap__Update starts the next clap when this one
    // has been shown. In the end phase a new clap starts at once.
    if (ply().state == here().clap.action) now().combo = true;
    else Gesture::Clap(here().place(), {.touch = touch});
    return true;
}
void Clap__Update() {
    if (!State::Term__Shown()) return;
    if (now().combo) Gesture::Clap(here().place());
    else State::_Set(here().clap.end);
}

// ---- rock, paper, scissors: each is shown while its key is held; the key to the back shakes the fist

bool Keys__Signs() {
    const auto& id = here().rock_Paper_Scissors->id;
    const int S = ply().state;
    const std::pair<int, const Input__Manager::Key_&> signs[] = {
        {id.rock, Keys::key(phy().direction)}, {id.paper, keys()._up}, {id.scissors, keys()._down}};
    // Comes before the release check: while the key of the shown sign is held, only losing what
    // the gesture needs ends it, not letting go of the action key.
    for (const auto& [sign, key] : signs)
        if (S == sign && key.keep) return Rest__If_Lost(hands.rock_Paper_Scissors);
    if (Rest__If_Released(hands.rock_Paper_Scissors)) return true;
    for (const auto& [sign, key] : signs) {
        // A sign starts from ready alone. From paper he first lets go of up, which leads back to
        // ready below, and can then press down for scissors.
        if (!in(id.ready, S) || !key.start) continue;
        State::_Set(sign);
        Hint(hints().rock_Paper_Scissors);
        return true;
    }
    const int ready =
        in(id.ready, S) && Keys::Term__Direction__Opposite__Keep() ? id.ready.animation : id.ready._static;
    // Set only on a change, or the shaking fist would start anew in each frame.
    if (ready != S) State::_Set(ready);
    return ready != S;
}

// ---- the board is held high or low, ahead or behind

bool Keys__Board() {
    using Board = Posture::Board;
    const Board& board = *here().board;
    const bool opposite = std::ranges::count(board.opposite, ply().state);
    const auto& shown = opposite ? board.opposite : board.positive;
    // The index in the row is the height, from Board::up to Board::squat, and both rows are
    // ordered alike. So the same index keeps the height when the board changes sides.
    const int height = static_cast<int>(std::ranges::find(shown, ply().state) - shown);
    if (Rest__If_Lost(hands.japanese_Reign_Title)) return true;
    if (!keys().action.keep) {
        // With the board behind him, he turns toward it when he ends up squatting or kneeling.
        // This needs the side and height read above, before the state changes.
        if (opposite && (height == Board::squat || here().is(Posture::kneel))) ply().Direction_Opposite();
        if (height == Board::squat) Squat::Idle();
        else Rest();
        return true;
    }

    // A negative id means that the posture has no such position: no hint is given, and false
    // leaves the key to other rules.
    const auto put = [](int S, int Guide) {
        if (S < 0) return false;
        Hint(Guide);
        State::_Set(S);
        return true;
    };
    const auto& hint = hints().board_Put;
    if (opposite && Keys::Term__Direction__Same__Start()) return put(board.positive[height], hint.positive);
    if (!opposite && Keys::Term__Direction__Opposite__Start()) return put(board.opposite[height], hint.opposite);
    // The comparisons with up and squat keep the index inside the row. One move is made at a time,
    // and a change of side goes before a change of height.
    if (keys()._up.start && height > Board::up) return put(shown[height - 1], hint.up);
    return keys()._down.start && height < Board::squat && put(shown[height + 1], hint.down);
}

}  // namespace

void Gesture::Greet() {
    const bool front = Held_Item::Greet__Front(ply().Handheld__Id());
    Begin(Posture::stand, front ? _id.greet.front.normal : _id.greet.standard.normal);
}

// Each clap is sent at once, or the others would miss some.
void Gesture::Clap(Place_ At, Asked_By How) {
    Begin(At, postures[At].clap.action);
    now().combo = false;
    mag->multi->Update__State__Now();
    Hint(hints().clap, How);
    if (At == Posture::stand) mag->explore->Reach(_Explore._id.handheld.empty.clapping);
}

// The posture must have these signs: they are optional, and nothing is checked here.
void Gesture::Rock_Paper_Scissors(Place_ At) { Begin(At, postures[At].rock_Paper_Scissors->id.ready._static); }

void Gesture::Board(Place_ At) {
    Begin(At, postures[At].board->positive[Posture::Board::up]);
    Hint(hints().board);
}

void Gesture__Handlers(Player__Handlers& on) {
    on.input(_id.greet, Keys__Waving);
    on(_id.greet, Wave__Update);

    on.input(all(&Posture::clap), Keys__Clapping);
    on(all(&Posture::clap, phase.action), Clap__Update);
    on(all(&Posture::clap, phase.end), Rest__When_Let_Go);

    // Registered for just those postures that have the signs, since Keys__Signs reads them without
    // a check.
    for (const Posture& posture : postures)
        if (posture.rock_Paper_Scissors) on.input(posture.rock_Paper_Scissors->id, Keys__Signs);
    on.input(boards, Keys__Board);
}
