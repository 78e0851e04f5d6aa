/*
 * Works out where the cells of a ludo board lie, judges moves and runs the flights of the tokens.
 * Cells get their positions from Place(), and both Cell_At() and the drawing go back to it.
 * Judge() decides what becomes of a held token but changes nothing; Put(), Hit() and Fly_Back()
 * carry it out. A flying token already bears the cell it flies to, so that cell counts as taken
 * from the start, and _Update() lands it.
 */
#include "ui/games/ludo_board.h"

#include <algorithm>

#include "core/base_arithmetic.h"
#include "engine/curve.h"

namespace {

using Token = Ludo_Board::Token;

constexpr int first_Track = 16, first_End = 56;
constexpr float spacing = 10, lean = 15, arc_Height = 20;
constexpr float back_Time = 0.25f, hit_Time = 0.5f, shake_Time = 0.5f;

// The board is its upper left quarter, turned clockwise.
constexpr int team_Turns[] = {0, 1, 3, 2}, turn_Teams[] = {0, 1, 3, 2}, end_Teams[] = {1, 3, 2, 0};
// In units of spacing. The first of the ten is where a team enters, which Start_Team() relies on.
constexpr Vec2 track[] = {{-5, 1}, {-4, 1}, {-3, 1}, {-2, 1}, {-1, 1}, {-1, 2}, {-1, 3}, {-1, 4}, {-1, 5}, {0, 5}};

// One turn takes (-5, 1) to (1, 5).
Vec2 turned(Vec2 at, int turns) { return turns ? turned({at.y, -at.x}, turns - 1) : at; }

}  // namespace

Vec2 Ludo_Board::Place(int Cell) {
    if (Cell < first_Track)
        return turned({Cell % 2 ? -30.f : -44.f, Cell / 2 % 2 ? 30.f : 44.f}, team_Turns[Team(Cell)]);
    // Cell 27 is 11 along: track[1] gives (-40, 10), and one turn makes it (10, 40).
    if (Cell < first_End) return turned(track[(Cell - first_Track) % 10] * spacing, (Cell - first_Track) / 10);
    return turned({(Cell % 4 - 4) * spacing, 0}, team_Turns[End_Team(Cell)]);
}

int Ludo_Board::Cell_At(Vec2 at) {
    for (int cell = 0; cell < cell_Number; ++cell)
        if (Arithmetic::Position_Inside_Range(at, Place(cell), spacing / 2)) return cell;
    return none;
}

int Ludo_Board::End_Team(int Cell) { return Cell < first_End ? none : end_Teams[(Cell - first_End) / 4]; }

int Ludo_Board::Start_Team(int Cell) {
    const int along = Cell - first_Track;
    return along >= 0 && Cell < first_End && along % 10 == 0 ? turn_Teams[along / 10] : none;
}

// ---- the rules

int Ludo_Board::Occupant(int Cell) const {
    for (int i = 0; i < token_Number; ++i)
        if (tokens[i].cell == Cell && tokens[i].state != Token::held) return i;
    return none;
}

// Expects a held token: Occupant() passes over it, so only another token on its cell sends it
// home.
int Ludo_Board::Way_Back(int I) const { return Occupant(tokens[I].cell) == none ? tokens[I].cell : I; }

Ludo_Board::Drop Ludo_Board::Judge(int I) const {
    const Drop refused{Drop::back, Way_Back(I)};
    const int cell = Cell_At(tokens[I].position);
    if (cell == none) return refused;
    // Of the home cells a token can take only its own. Dropped on another of its team's it flies
    // home, on a stranger's it goes back.
    if (cell < first_Track && cell != I) return Team(cell) == Team(I) ? Drop{Drop::back, I} : refused;
    const int other = Occupant(cell);
    if (other == none) return {Drop::put, cell};
    // A token can be hit only by another team, while it is idle and outside its own end column.
    const bool safe = Team(other) == Team(I) || tokens[other].state != Token::idle || End_Team(cell) == Team(other);
    return safe ? refused : Drop{Drop::hit, cell, other};
}

bool Ludo_Board::Term__Finished(int team) const {
    for (int i = 4 * team; i < 4 * team + 4; ++i)
        if (tokens[i].state != Token::idle || End_Team(tokens[i].cell) != team) return false;
    return true;
}

// ---- moves

void Ludo_Board::Set_Up() {
    for (int i = 0; i < token_Number; ++i)
        if (tokens[i].state != Token::held) Put(i, i);
}

void Ludo_Board::Hold(int I, Vec2 At) { tokens[I] = {Token::held, tokens[I].cell, At}; }
void Ludo_Board::Put(int I, int Cell) { tokens[I] = {Token::idle, Cell, Place(Cell)}; }
// Shown() is read before the token is overwritten, so a new flight begins where the last one had
// got to.
void Ludo_Board::Fly(int I, int State, int Cell) { tokens[I] = {State, Cell, tokens[I].Shown()}; }
void Ludo_Board::Fly_Back(int I, int Cell) { Fly(I, Token::back, Cell); }

void Ludo_Board::Hit(int I) {
    // This must come first: it clears the direction and stores the position which the next line
    // compares.
    Fly(I, Token::hit, I);
    tokens[I].direction = Place(I).x >= tokens[I].position.x ? 1 : -1;
}

bool Ludo_Board::Try_Reset() {
    bool any = false;
    for (int i = 0; i < token_Number; ++i) {
        // Tokens in flight are left alone here; Set_Up() brings them home when the time is up.
        const bool away = tokens[i].state == Token::held || (tokens[i].state == Token::idle && tokens[i].cell != i);
        if (away) Fly(i, Token::reset, i);
        any |= away;
    }
    if (any) resetting = reset_Time;
    return any;
}

void Ludo_Board::_Update(float Seconds) {
    // This is what lands the tokens in reset, for which the loop below has no end. One picked up
    // meanwhile stays in the hand.
    if (resetting > 0 && (resetting -= Seconds) <= 0) Set_Up();
    for (int i = 0; i < token_Number; ++i) {
        Token& token = tokens[i];
        if (token.state == Token::idle || token.state == Token::held) continue;
        token.timer += Seconds;
        if (token.state == Token::hit && token.timer >= hit_Time)
            token = {Token::shake, token.cell, Place(token.cell), 0, token.direction};
        else if (token.state == Token::back && token.timer >= back_Time) Put(i, token.cell);
        else if (token.state == Token::shake && token.timer >= shake_Time) Put(i, token.cell);
    }
}

Vec2 Token::Shown() const {
    if (state == held) return position;
    const Vec2 to = Place(cell);
    if (Term__Standing()) return to;
    if (state == back) return position + (to - position) * (timer / back_Time);
    const float time = state == hit ? hit_Time : reset_Time;
    // From y 0 to 30 the peak is 50, so rise is 50 and fall 20, and it is reached after 5/7 of the
    // time. As arc_Height is positive, the sum is not zero.
    const float peak = std::max(position.y, to.y) + arc_Height, rise = peak - position.y, fall = peak - to.y;
    const Curve arc{{0, position.y}, {time * rise / (rise + fall), peak}, {time, to.y}};
    return {Curve::line(time, position.x, to.x).at(timer), arc.at(timer)};
}

float Token::Angle() const {
    // It begins at 1, the lean of the flight before, so the tilt does not jump on landing, and it
    // ends upright.
    static const Curve wobble{{0, 1}, {0.4f, -1}, {0.8f, 1}, {1, 0}};
    if (state == shake) return -lean * direction * wobble.at(timer / shake_Time);
    return state == held ? -lean : state == hit ? -lean * direction : 0;
}
