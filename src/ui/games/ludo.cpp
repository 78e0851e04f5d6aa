/*
 * Plays Ludo as players handle it: tokens and the die are taken, carried and let go, and each act
 * is told to the others. A Grip says who holds a thing and where, while the board and the die keep
 * its state; every frame _Update advances the board, then tokens and die, and draws last. A
 * released token is judged by the board and goes back, is put down or hits another. A die is held,
 * thrown and landed, and its grip is let go only at the landing.
 */
#include "ui/games/ludo.h"

#include "audio/sound_manager.h"
#include "core/manager.h"
#include "core/screen_fit.h"
#include "engine/input.h"
#include "engine/random.h"
#include "input/input_manager.h"
#include "net/guest_manager.h"
#include "net/multiplayer.h"
#include "net/room/link.h"
#include "ui/games/ludo_messages.h"
#include "ui/games/table_game.h"

namespace {

using namespace ludo_moves;
using Self = UI__Gameplay__Ludo;
using Token = Ludo_Board::Token;
using Drop = Ludo_Board::Drop;

constexpr Vec2 above_Finger{0, 10};  // which would hide it; the mouse hides nothing
constexpr float column_Reach = 30, longest_Hold = 5, fall_Speed = -50;

// A higher screen has room for a higher throw.
float throw_Speed() {
    // Halfway between the standard and the greatest height this gives 355.
    const auto& heights = _Screen._height;
    return std::lerp(330.f, 380.f,
                     static_cast<float>(_Screen.height - heights.standard) / (heights.max - heights.standard));
}

}  // namespace

void UI__Gameplay__Table_Game::Ludo__Start(Spot Pos) {
    Self& game = Table_Game::Open<Self>(_State.gameplay.ludo, Pos);
    // The die needs its orientation before Build, which already draws it.
    game.die.Lie({.orientation = random_int(0, Ludo_Die::orientation_Number)});
    game.Build();
    game.Join();
}

const Listed_Screen ludo = game_screen({
    .state = _State.gameplay.ludo,
    .taps = {{&Self::tokens, &Self::Input__Token}, {&Self::die_View, &Self::Input__Dice}},
    .outside = stays,
});

void Self::_Update() {
    board._Update(frame_time());
    for (int i = 0; i < token_Number; ++i) Token__Update(i);
    Dice__Update();
    Refresh();
}

// One player carries one thing at a time, so every grip is looked at, the die's included.
bool Self::Term__Free_Hand() const {
    return Grip::Term__First() && !die_Grip.Term__Own() && std::ranges::none_of(grips, &Grip::Term__Own);
}

// ---- tokens

void Self::Input__Token(int I) {
    if (!Term__Playing() || !Term__Free_Hand() || !board.tokens[I].Term__Standing()) return;
    // The offset goes into the grip, so all later places, the told ones too, already include it.
    grips[I].Take(by_mouse(mag->input->tap) ? Vec2{} : above_Finger);
    board.Hold(I, grips[I].at);
    tell(token_Pick, I, grips[I].at);
    mag->sound->Connect_Four__Piece__Pick();
}

void Self::Token__Update(int I) {
    Grip& grip = grips[I];
    if (board.tokens[I].state != Token::held) return grip.Let_Go();  // a reset or a hit takes it out of any hand
    const Grip::News news = grip._Update();
    // The board gets the latest place before the news is handled, since Release has it judged by
    // where the token is now.
    board.Hold(I, grip.at);
    if (news == Grip::due) tell(token_Keep, I, grip.at);
    else if (news == Grip::released) Release(I);
    else if (news == Grip::lost) board.Fly_Back(I, board.Way_Back(I));
}

void Self::Release(int I) {
    const Drop drop = board.Judge(I);
    if (drop.way == Drop::back) {
        board.Fly_Back(I, drop.cell);
        return tell(token_Back, I, drop.cell);
    }
    // A hit is a put as well: the token takes the cell, then the victim is sent off. One message
    // carries both.
    Put(I, drop.cell);
    if (drop.way == Drop::hit) {
        Hit(drop.victim);
        return tell(token_Hit, I, drop.cell, drop.victim);
    }
    mag->sound->Connect_Four__Piece__Pick();
    tell(token_Put, I, drop.cell);
}

void Self::Put(int I, int Cell) {
    // Compared before the board changes the cell. A token lifted and set down again in a finished
    // team thus doesn't sound the flash a second time.
    const bool moved = board.tokens[I].cell != Cell;
    board.Put(I, Cell);
    grips[I].Let_Go();
    if (moved && board.Term__Finished(Ludo_Board::Team(I))) mag->sound->Connect_Four__Flash();
}

void Self::Hit(int I) {
    board.Hit(I);
    grips[I].Let_Go();
    mag->sound->Ludo__Hit();
}

// ---- the die

void Self::Input__Dice() {
    // Asks for `waiting` and not Term__Playing, so the die can be picked up even while the board
    // is being reset.
    if (waiting || !Term__Free_Hand() || (die.state != Ludo_Die::idle && die.state != Ludo_Die::settling)) return;
    // Turns a place on the screen into a height above the die's rest: a pointer 20 above rest_Y
    // gives a y of 20.
    die_Grip.Take({0, -Ludo_Die::rest_Y});
    die.Lift();
    die.y = die_Grip.at.y;
    tell(dice_Pick, die.y, die.angle, die.pose, die.orientation);
    mag->sound->Connect_Four__Piece__Pick();
}

void Self::Dice__Update() {
    if (die.Advance(frame_time())) {
        // If its player has gone it shows in every game what it showed before.
        const bool own = die.state == Ludo_Die::thrown && !die_Grip.Holder().empty();
        Land(own ? Ludo_Die::Roll() : die.landing);
        const auto& [from, to, pose, orientation] = die.landing;
        if (own) tell(dice_Land, from, to, pose, orientation);
    }
    if (die.state != Ludo_Die::held) return;

    // Read before _Update, as a grip that reports its release may no longer count as his.
    const bool own = die_Grip.Term__Own();
    const Grip::News news = die_Grip._Update();
    if (news == Grip::released || news == Grip::lost) return Throw(own);
    // Straying more than 30 sideways from the mat lets go of the die, though the finger is still
    // down.
    if (own && std::abs(die_Grip.at.x - die_View.obj.at().x) > column_Reach) return Throw(own);
    die.y = die_Grip.at.y;
    if (news == Grip::due) tell(dice_Keep, die.y);
    // Nobody keeps the die from the others for long.
    const bool wanted = own && mag->multi->Term() && mag->guest->Term__Guest(0);
    // The time counts only for one's own hold and with somebody else in the room; after five
    // seconds the die is thrown for him.
    if (wanted && (die.timer += frame_time()) >= longest_Hold) Throw(own);
}

void Self::Throw(bool Own) {
    // The name stays on the grip during the flight, because Dice__Update looks for a holder when
    // the die lands.
    die_Grip.Follow(Own ? Network__Multiplayer__Roomlink::Network_Name() : "", die_Grip.at);
    // Let go above its rest the die just drops at -50; at or below it, it is thrown upwards.
    die.Throw(Ludo_Die::thrown, die.y > 0 ? fall_Speed : throw_Speed());
    mag->sound->Connect_Four__Piece__Fall();
    // The speed is sent along, since throw_Speed depends on the height of each player's own
    // screen.
    if (Own) tell(dice_Throw, die.y, die.speed);
}

void Self::Land(const Ludo_Die::Landing& how) {
    die.Land(how);
    die_Grip.Let_Go();
    mag->sound->Dice();
}

// ---- the reset

void Self::Reset() {
    if (Try_Reset()) tell(board_Reset);
    tell(board_Reset);
}

bool Self::Try_Reset() {
    if (!board.Try_Reset()) {
        mag->sound->Tap();
        return false;
    }
    // Ends a wait for the handover, or Run would call Begin on the fresh board. A handover that
    // still arrives goes to Agree.
    waiting = false;
    for (int i = 0; i < token_Number; ++i) {
        // Token i is at home on cell i. This must come before Let_Go, after which the grip is no
        // longer his.
        if (grips[i].Term__Own()) tell(token_Back, i, i);  // they may hear of his pick only after the reset
        grips[i].Let_Go();
    }
    mag->sound->Connect_Four__Reset();
    return true;
}

// The tokens that are not at rest at home, as token@cell, and the die.
std::string Self::Report() const {
    // Indexed by the token's state, so the order must follow that enum. A token 3 held from cell
    // 17 reads "3@17:held"; the first two states add nothing.
    constexpr const char* doings[] = {"", "", ":held", ":back", ":hit", ":shake", ":reset"};
    std::string text = waiting ? "ready" : board.resetting > 0 ? "reset" : "stay";
    for (int i = 0; const Token& token : board.tokens) {
        if (token.state != Token::idle || token.cell != i)
            text += " " + std::to_string(i) + "@" + std::to_string(token.cell) + doings[token.state];
        ++i;
    }
    text += " die ";
    text += die.state == Ludo_Die::idle ? die.Shown().top : die.state == Ludo_Die::held ? "held" : "rolling";
    return text + (reset.Term__Armed() ? " armed" : "");
}
