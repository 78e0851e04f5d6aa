#include "ui/options/quit_game.h"

#include "audio/sound_manager.h"
#include "core/manager.h"
#include "core/state_ids.h"
#include "engine/frame.h"
#include "progress/tutorial.h"
#include "ui/kit/message.h"
#include "ui/kit/wording.h"

void UI__Gameplay__Quit_Game::Confirm() {
    if (mag->Term__Tutorial()) mag->_tutorial->Message__On();
    constexpr auto& text = text_Row.quit_Game.confirm;
    UI__Message::Confirm(_State.gameplay.quit_Game__Confirm, wording(text.title), wording(text.content));
}

static void Stay() {
    if (mag->Term__Tutorial()) mag->_tutorial->Message__Off();
    UI__Message::Disable(_State.gameplay.active, false);
    mag->sound->Tap();
}

// A last word about the world needs the question's place.
static void Leave() {
    Stay();
    quit();
}

const Listed_Screen quit_game =
    question_screen(_State.gameplay.quit_Game__Confirm, {.yes = Leave, .no = Stay, .outside = Stay});
