/*
 * Runs a paged list of players on a screen shared by all such lists. Open builds the page, reads
 * the rows and draws them; later changes of the cache or touches go through the same reading and
 * drawing. The page reached is kept in the list itself, so that it can be returned to.
 */
#include "ui/account/user_list.h"

#include "audio/sound_manager.h"
#include "core/manager.h"
#include "net/account/cache.h"
#include "ui/kit/menu.h"
#include "ui/kit/wording.h"

using View = User_List_View;

static const Screen screen = menu_screen({
    .state = -1,
    .update = [] { live<View>->_Update(); },
    .taps = {{&View::arrows, &View::Input__Page},
             {&View::lines, &View::Input__User},
             {&View::removes, &View::Input__User__Close},
             {&View::add, [] { live<View>->list->add(); }}},
    .outside = closes,
    .back = [] { live<View>->list->back(); },
});

void User_List::Open(int Page) const {
    auto& view = page<View>(UI__Menu::Open(state, {.title = wording(title), .back = true}), {.y = -8});
    screen_lend(state, screen, view.obj);
    // Only a pointer is kept, so the list must outlive its page.
    view.list = this;
    view.pager = {.per_Page = form == one_Line ? 4 : 3, .current = Page};
    view.Build();
    view.Read();
    view.Refresh();
}

// The pager needs the new count before Turn(0), and only then is its page remembered.
void View::Read() {
    changes_Seen = Account_Cache::changes;
    rows = list->rows();
    pager.count = rows.size();
    pager.Turn(0);
    list->last_Page = pager.current;
}

// News stand at the top, and the list turns to them.
void View::_Update() {
    if (changes_Seen == Account_Cache::changes) return;
    // Returns a copy, since Read replaces the rows it came from. Lists without stamps compare
    // equal and stay on their page.
    const auto newest = [this] { return rows.empty() ? "" : rows.front().stamp; };
    const std::string before = newest();
    Read();
    if (newest() > before) list->last_Page = pager.current = 1;
    Refresh();
}

void View::Input__Page(int Arrow) {
    pager.Input(Arrow);
    list->last_Page = pager.current;
    armed.clear();
    Refresh();
}

void View::Input__User(int Slot) const { list->open(rows[pager.Index(Slot)].user.uid); }

void View::Input__User__Close(int Slot) {
    const std::string uid = rows[pager.Index(Slot)].user.uid;
    // Touching A arms it and gives back "", so nothing is removed; touching A again gives back A
    // and removes it. Touching B in between arms B and spares A.
    if (std::exchange(armed, uid) == uid) {
        armed.clear();
        list->remove(uid);
        Read();
    }
    Refresh();
    mag->sound->Tap();
}
