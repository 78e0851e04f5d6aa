#include "content/pictures/pictures.h"
#include "core/main.h"
#include "core/screen.h"
#include "engine/frame.h"
#include "engine/store.h"
#include "progress/tutorial.h"
#include "scenes/main/startup_manager.h"
#include "scenes/startup/initialization.h"
#include "scenes/title/title.h"
#include "world/files/manager.h"

// The visible lists of what is opened by name.
static const Scene scenes[] = {
    {"Init", Initialization::Build, Initialization::Start, Initialization::Update},
    {"Title", Title::Build, Title::Start, Title::Update},
    {"Main", Main::Build, Main::Start, Main::_Update},
};

static const Template templates[] = {
    {"Prefabs/Startup/Startup", [](Obj parent) { return page<Startup__Manager>(parent).obj; }},
    {"Prefabs/Tutorial/Tutorial", [](Obj parent) { return page<Tutorial>(parent).obj; }},
};

const Game game{
    .title = "PIMO PIMO",
    .scenes = scenes,
    .templates = templates,
    .begin = pictures,
    .quit = Data__Write::Quit,
    .focus = Main::Focus,
};
