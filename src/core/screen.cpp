/*
 * Finds the record of the live state and passes updates and touches on to it. A lent screen comes
 * before the listed one while its page stands. The state is looked up afresh in each pass, so a
 * screen opened in one pass can be updated in a later one.
 */
#include "core/screen.h"

#include "core/main.h"
#include "core/state_ids.h"

namespace {

// Filled by constructors of static records in other files, so it must be ready before any of them
// runs; constinit guarantees that.
constinit std::array<const Screen*, count_of<State_Ids>> listed{};  // by state

struct Lent {
    int state;
    const Screen* screen;
    Obj page;
};
std::vector<Lent> lent;

}  // namespace

Listed_Screen::Listed_Screen(Screen own) : Screen(std::move(own)) { listed[state] = this; }

void screen_lend(int state, const Screen& screen, Obj page) {
    std::erase_if(lent, [](const Lent& one) { return !one.page; });
    lent.push_back({state, &screen, page});
}

const Screen* screen_of(int state) {
    for (const Lent& one : lent)
        if (one.state == state && one.page) return one.screen;
    return state >= 0 && state < std::ssize(listed) ? listed[state] : nullptr;
}

void screens_update(Pass pass) {
    const Screen* screen = screen_of(Main.state);
    if (screen && screen->pass == pass && screen->update) screen->update();
}

bool First_Tap(const std::vector<Tap>& rows, Obj touched) {
    return std::ranges::any_of(rows, [touched](const Tap& row) { return row(touched); });
}

bool screen_touch(Obj button) {
    const Screen* screen = screen_of(Main.state);
    return screen && First_Tap(screen->taps, button);
}
