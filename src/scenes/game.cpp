#include "content/pictures/pictures.h"
#include "core/main.h"
#include "engine/frame.h"
#include "player/rides/ride.h"
#include "scenes/startup/initialization.h"
#include "scenes/title/title.h"
#include "ui/options/quit_game.h"
#include "world/files/write.h"

static const Scene scenes[] = {
    {"Init", Initialization::Build, Initialization::Start, Initialization::Update},
    {"Title", Title::Build, Title::Start, Title::Update},
    {"Main", Main::Build, Main::Start, Main::_Update},
};

const Game game{
    .title = "PIMO PIMO",
    .scenes = scenes,
    .begin = pictures,
    .stays = [] { return UI__Gameplay__Quit_Game::Closing() || Data__Write::Try_Warn(); },
    .quit =
        [] {
            Swim__Keep();
            Data__Write::Quit();
        },
};
