/*
 * Keeps a ludo table in step with those of other peers. Answer() packs the tokens and the die for
 * a peer who asks, and take_board() and take_die() unpack them on his side. After that the single
 * moves are applied as they are heard. The grips record which peer has a piece in hand, and most
 * moves count only if they come from him, so a handover has to restore the grips along with the
 * pieces.
 */
#include "audio/sound_manager.h"
#include "core/manager.h"
#include "ui/games/ludo_messages.h"

namespace {

using namespace ludo_moves;
using Self = UI__Gameplay__Ludo;
using Token = Ludo_Board::Token;

// A flying token is handed over as if it had arrived, a settling die as if it lay still.
struct Token_Shape {
    struct Value {
        Token token;
        std::string_view holder;
    };
    // The chain stops at the first field that fails. The range of the state still lets back and
    // hit through, so the last condition turns them away: a token is held by somebody, or it
    // stands.
    static bool fields(auto& value, auto each) {
        auto& [token, holder] = value;
        return each(Range<Token::idle, Token::shake>{}, token.state) && each(User{}, holder) &&
               each(Cell_Id{}, token.cell) && each(Whole_Screen_Place{}, token.position) &&
               each(Short_Time{}, token.timer) && each(Range<-1, 1>{}, token.direction) &&
               (token.state == Token::held ? !holder.empty() : token.Term__Standing());
    }
};
struct Die_Shape {
    struct Value {
        Ludo_Die die;
        std::string_view holder;
        int y;
    };
    // As with the tokens, a held die needs a holder. Thrown and settling are within the range but
    // refused at the end, and Answer() replaces both before it sends.
    static bool fields(auto& value, auto each) {
        auto& [die, holder, y] = value;
        return each(Range<Ludo_Die::idle, Ludo_Die::awaited>{}, die.state) && each(Flag{}, die.grounded) &&
               each(User{}, holder) && each(Height{}, y) && each(Speed{}, die.speed) && each(Short_Time{}, die.timer) &&
               each(Turn{}, die.angle) && each(Pose{}, die.pose) && each(Orientation{}, die.orientation) &&
               (die.state == Ludo_Die::held ? !holder.empty()
                                            : die.state == Ludo_Die::idle || die.state == Ludo_Die::awaited);
    }
};
using Token_Data = List<Packed_Record<Token_Shape, parted_by::semicolon>, Self::token_Number, parted_by::bar>;
using Dice_Data = Packed_Record<Die_Shape, parted_by::bar>;

constexpr Handover<Token_Data, Dice_Data> ready_Stay{codes.ready.send.stay};
// The seconds left of the reset take the place of the tokens, which are on their way home anyway.
constexpr Handover<Real<0, 1>, Dice_Data> ready_Reset{codes.ready.send.reset};

void take_die(Self& game, const Dice_Data::Value& data) {
    game.die = data.die;
    // Both angles are the same, so there is nothing left to turn.
    game.die.landing = {data.die.angle, data.die.angle, data.die.pose, data.die.orientation};
    game.die.y = data.die.state == Ludo_Die::idle ? 0 : data.y;
    game.die.timer = 0;
    // The old grip goes first. An awaited die gets a grip as well as a held one, or the dice_Land
    // of its thrower would be refused.
    game.die_Grip.Let_Go();
    if (data.die.state != Ludo_Die::idle) game.die_Grip.Follow(data.holder, {0, game.die.y});
}

void take_board(Self& game, const Token_Data::Value& tokens, const Dice_Data::Value& die) {
    for (int i = 0; const auto& [token, holder] : tokens) {
        game.board.tokens[i] = token;
        if (token.state == Token::held) game.grips[i].Follow(holder, token.position);
        ++i;
    }
    take_die(game, die);
}

// The state is asked as well as the grip, so a token which a reset has sent flying no longer obeys
// whoever held it.
bool holds(const Self& game, Peer from, int i) {
    return game.board.tokens[i].state == Token::held && game.grips[i].Term__Guest(from);
}

bool holds_die(const Self& game, Peer from) {
    return game.die.state == Ludo_Die::held && game.die_Grip.Term__Guest(from);
}

void token_messages() {
    hear<Self>(token_Pick, [](Self& game, Peer from, int i, Vec2 at) {
        // With 0.3 seconds left a pick is ignored; with 0.2 left it counts, and Set_Up() then
        // passes over the held token.
        if (game.board.resetting > Ludo_Board::reset_Time / 2) return;  // it crossed the reset, which takes it from him
        if (game.grips[i].Pass(from, at)) game.board.Hold(i, at);
    });
    hear<Self>(token_Keep, [](Self& game, Peer from, int i, Vec2 at) {
        if (holds(game, from, i)) game.grips[i].Follow(from, at);
    });
    hear<Self>(token_Put, [](Self& game, Peer from, int i, int cell) {
        if (!holds(game, from, i)) return;
        game.Put(i, cell);
        mag->sound->Connect_Four__Piece__Pick();
    });
    hear<Self>(token_Hit, [](Self& game, Peer from, int i, int cell, int victim) {
        // Only the put depends on the grip; the victim goes home either way.
        if (holds(game, from, i)) game.Put(i, cell);
        game.Hit(victim);
    });
    hear<Self>(token_Back, [](Self& game, Peer from, int i, int cell) {
        if (!holds(game, from, i)) return;
        // The flight begins at the position stored here, as token_Keep moves only the grip.
        game.board.Hold(i, game.grips[i].at);  // where a message of this very frame may have moved it
        game.board.Fly_Back(i, cell);
        game.grips[i].Let_Go();
    });
}

void die_messages() {
    hear<Self>(dice_Pick, [](Self& game, Peer from, int y, int angle, int pose, int orientation) {
        // Nothing of the die is touched unless the grip passes to the sender.
        if (!game.die_Grip.Pass(from, Vec2(0, y), game.die_View.obj.at())) return;
        game.die.Lift();
        game.die.angle = angle;
        game.die.pose = pose;
        game.die.orientation = orientation;
    });
    hear<Self>(dice_Keep, [](Self& game, Peer from, int y) {
        if (holds_die(game, from)) game.die_Grip.Follow(from, Vec2(0, y));
    });
    hear<Self>(dice_Throw, [](Self& game, Peer from, int y, float speed) {
        if (!holds_die(game, from)) return;
        game.die.y = y;
        // Awaited, not thrown: the result is not worked out here but comes with dice_Land. The
        // grip is kept until then, as it tells who may send that.
        game.die.Throw(Ludo_Die::awaited, speed);
        mag->sound->Connect_Four__Piece__Fall();
    });
    hear<Self>(dice_Land, [](Self& game, Peer thrower, int from, float to, int pose, int orientation) {
        if (game.die.state == Ludo_Die::awaited && game.die_Grip.Term__Guest(thrower))
            game.Land({static_cast<float>(from), to, pose, orientation});
    });
}

}  // namespace

void Self::Answer(Peer asker) {
    // A copy, so the changes below do not disturb the die on this table.
    Dice_Data::Value cube{die, die_Grip.Holder(), static_cast<int>(die.y)};
    cube.die.orientation = die.landing.orientation;  // not that of this moment, as it tumbles
    // The asker waits for the same dice_Land as everybody else.
    if (die.state == Ludo_Die::thrown) cube.die.state = Ludo_Die::awaited;
    if (die.state == Ludo_Die::settling) {
        cube.die.state = Ludo_Die::idle;
        cube.die.angle = die.landing.to;
    }
    if (board.resetting > 0) return hand_over(ready_Reset, asker, board.resetting, cube);

    Token_Data::Value data;
    for (int i = 0; i < token_Number; ++i) {
        // The reference is to the copy in data, not to the token on the board.
        Token& token = data[i].token = board.tokens[i];
        // A token in flight becomes idle, and Shown() then gives the place of its target cell,
        // whatever position is left in it. A shaking one goes over with its timer and shakes on.
        if (token.state == Token::held) data[i].holder = grips[i].Holder();
        else if (token.state != Token::shake) token.state = Token::idle;
    }
    hand_over(ready_Stay, asker, data, cube);
}

void Ludo__Messages() {
    hear<Self>(ready_Stay, take_board);
    // A board in reset is not sent, so only the wait and the die are taken over.
    hear<Self>(ready_Reset, [](Self& game, float left, const Dice_Data::Value& die) {
        game.Wait(left);
        take_die(game, die);
    });
    token_messages();
    die_messages();
    hear<Self>(board_Reset, &Self::Try_Reset);
}
