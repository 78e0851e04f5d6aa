#include "content/pictures/pictures.h"
#include "core/main.h"
#include "engine/frame.h"
#include "engine/store.h"
#include "scenes/startup/initialization.h"
#include "scenes/title/title.h"
#include "ui/rooms/copy.h"
#include "world/files/manager.h"

static const Scene scenes[] = {
    {"Init", Initialization::Build, Initialization::Start, Initialization::Update},
    {"Title", Title::Build, Title::Start, Title::Update},
    {"Main", Main::Build, Main::Start, Main::_Update},
};

const Game game{
    .title = "PIMO PIMO",
    .scenes = scenes,
    .begin = pictures,
    .stays = [] { return Room_Copy::Ask__Closing() || Data__Write::Stays(); },
    .quit = Data__Write::Quit,
};
