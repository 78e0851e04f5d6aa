#include "core/global.h"

#include "audio/sound.h"

#include "engine/frame.h"

struct Global Global;

void Global::Inited__Check() {
    if (!::Global.is_Inited) load("Init");
}

void Global::Application_Load_Level(std::string_view Scene) {
    _Sound::Clear();
    load(Scene);
}
