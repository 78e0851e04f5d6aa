#include "scenes/state_name.h"

#include "core/main.h"
#include "engine/frame.h"
#include "scenes/title/title.h"
#include "state_names.h"

std::string state_name() {
    if (scene() == "Init") return "startup";
    if (scene() == "Title") return Title::State__Name();
    return state_names[Main.state];
}
