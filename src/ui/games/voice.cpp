/*
 * Lets a player speak from an open table game, to the whole room or to those at the same board.
 * _Start borrows two buttons of the HUD, lays labels under them and gives each its own way to
 * deliver a recording; Close delivers what is left and hides the buttons. A recording for the
 * board goes out with the game's state and cell, and a receiver who does not have that game open
 * drops it.
 */
#include "ui/games/voice.h"

#include "core/base_language.h"
#include "core/main.h"
#include "core/manager.h"
#include "core/palette.h"
#include "core/state_terms.h"
#include "net/multiplayer.h"
#include "ui/games/game.h"
#include "ui/hud/gameplay.h"
#include "ui/kit/look.h"
#include "ui/kit/wording.h"
#include "ui/rooms/chat.h"

namespace {

using namespace field;
using Self = UI__Gameplay__Table_Game__Voice;
using Chat = Network__Multiplayer__Chat;

constexpr Message<Any, Cell, Sender, field::Voice> voice_Here{code.voice.specify};

void Send__Here(const Recording& said) {
    Chat::Message__Add__Voice(said);
    // Needs an open game: its state and cell tell the receivers whether the recording is for them.
    send(voice_Here, live<Table_Game>->state, live<Table_Game>->position, said);
}

}  // namespace

void Self::_Start(Obj Game) {
    if (!mag->multi->Term__Type__World()) return;
    Self& voice = page<Self>(Game);
    UI__Gameplay::third__Root.active(true);
    const struct {
        Sprite button;
        int name;
        void (*deliver)(const Recording&);
    } rows[] = {{UI__Gameplay::third__Button__Voice__All__Sprite, text_Row.voice.all, Chat::Voice__Send},
                {UI__Gameplay::third__Button__Voice__Here__Sprite, text_Row.voice.here, Send__Here}};
    // The row number is the T of Input__Began: 0 speaks to all, 1 to those here.
    for (int i = 0; const auto& [button, name, deliver] : rows) {
        const Vec2 at = button.obj.in(voice.obj);
        const auto below = [&](float down) {
            return label(voice.obj, "",
                         {.x = at.x,
                          .y = at.y - down,
                          .size = look::small,
                          .depth = Full_Screen::button_Depth,
                          .outline = _Palette.black,
                          .width = 17});
        };
        button.depth(Full_Screen::button_Depth);
        Language_Layout::Language_Set(below(11), wording(name));
        voice.buttons[i] = {button.obj,
                            {.button = button,
                             .status = below(16),
                             .counter = Talk_Button::seconds,
                             .wanted = [] { return Term__State__UI__Gameplay__Voice(Main.state); },
                             .deliver = deliver}};
        voice.buttons[i++].talk.Clear();
    }
}

void Self::Close() {
    // Outside a world room _Start made no page, so there is nothing to close.
    if (!live<Self>) return;
    for (Button& one : live<Self>->buttons) {
        // A recording that Finish still yields is delivered, and only then is the button cleared.
        if (const auto said = one.talk.recorder.Finish()) one.talk.deliver(*said);
        one.talk.Clear();
    }
    UI__Gameplay::third__Root.active(false);
}

void Self::_Update() {
    for (Button& one : buttons) one.talk._Update();
}

void Table_Game__Voice__Messages() {
    on(voice_Here, [](Peer from, int S, Spot at, const Recording& said) {
        const auto& game = live<Table_Game>;
        if (game && game->state == S && game->Term__Receive(at)) Chat::Message__Receive__Voice(from, said);
    });
}
