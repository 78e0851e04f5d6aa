#include "content/pictures/pictures.h"
#include "core/initialization.h"
#include "core/main.h"
#include "engine/frame.h"
#include "engine/store.h"
#include "text/title.h"
#include "world/data_manager.h"

// The visible lists of what the engine opens by name.
static const Scene scenes[] = {
    {"Init", Initialization::Build, Initialization::Start, Initialization::Update},
    {"Title", Title::Build, Title::Start, Title::Update},
    {"Main", Main::Build, Main::Start, Main::_Update},
};

static const Template templates[] = {
    {"", nullptr},
};

const Game game{
    .title = "PIMO PIMO",
    .scenes = scenes,
    .templates = templates,
    .begin = pictures,
    .quit = Data__Write::Quit,
    .focus = Main::Focus,
};
