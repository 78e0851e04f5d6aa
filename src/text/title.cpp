#include "text/title.h"

#include "core/global.h"
#include "core/screen_fit.h"
#include "engine/engine.h"

void Title::Build() {
    Global::Inited__Check();
    _Screen::Init();
}
void Title::Start() { frame_haste(false); }

void Title::Update() {
    if (input().touches[0].phase == Touch::began) Global::Application_Load_Level(Global._application_Level.main);
}

std::string Title::State__Name() { return "title.main"; }
