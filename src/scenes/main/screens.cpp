#include "core/main.h"
#include "core/screen.h"
#include "core/state_ids.h"

// Every screen of the main scene. Each stands in its own file.
extern const Screen gameplay_active, camera_Confirm, camera_Check, camera_Deny, world_Save, world_Load, world_Snapshot;

static constexpr const Screen* list[] = {
    &gameplay_active, &camera_Confirm, &camera_Check, &camera_Deny, &world_Save, &world_Load, &world_Snapshot,
};
const std::span<const Screen* const> screens = list;

const Screen* screen_of(int state) {
    static const auto by_state = [] {
        std::array<const Screen*, count_of<State_Ids>> found{};
        for (const Screen* screen : screens) found[screen->state] = screen;
        return found;
    }();
    return state >= 0 && state < std::ssize(by_state) ? by_state[state] : nullptr;
}

void screens_update(Pass pass) {
    const Screen* screen = screen_of(Main.state);
    if (screen && screen->pass == pass && screen->update) screen->update();
}
