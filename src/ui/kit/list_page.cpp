/*
 * Turns a plan into a menu screen whose touches go to the live list view. The helper functions get
 * no page passed in: they find the plan through live<List_View>, so they need an open list. Open
 * builds the menu, then the view in it, and lends the screen to that view. Both ways out ask the
 * plan's `leave` first, which can refuse.
 */
#include "ui/kit/list_page.h"

#include "audio/sound_manager.h"
#include "core/manager.h"
#include "input/input_manager.h"
#include "progress/tutorial.h"
#include "ui/candy/currency.h"
#include "ui/candy/get_candy.h"
#include "ui/kit/list_view.h"
#include "ui/kit/menu.h"
#include "ui/kit/menu_frame.h"
#include "ui/kit/wording.h"

namespace {

const List_Page::Plan& plan() { return live<List_View>->list->plan; }
// A plan without this function counts as free, just as one without `leave` can be left at any
// time.
bool is_free() { return !plan().free || plan().free(); }
bool Try_Leave() { return !plan().leave || plan().leave(); }

void Close() {
    // Taken out before the menu closes, because plan() reads it through the live view.
    const auto closed = plan().closed;
    UI__Menu::Close();
    if (closed) closed();
}

void Outside() {
    // While the plan is not free, `leave` isn't even asked. Back doesn't look at is_free, and it
    // goes to the parent page if the plan has one.
    if (is_free() && Try_Leave()) Close();
}

void Back() {
    if (!Try_Leave()) return;
    if (plan().parent) plan().parent();
    else Close();
}

void Input__Line(List_View& view, int Slot) { view.Input__Line(Slot, mag->input->tap); }

bool shows_candy() { return plan().candy && no_tutorial(); }
void Get_Candy() {
    // The list and its page number are read now, while the view is live, so the callback can
    // reopen the same page without it.
    UI__Menu__Get_Candy::_Start([list = live<List_View>->list, page = List_Page::Page()] { list->Open(page); });
}

// The member pointer is a template argument, so one plain function without captures serves both
// help and bottom. Which action it runs is looked up in the live plan at the touch.
template <List_Page::Plan::Extra List_Page::Plan::*extra>
void Extra() {
    live<List_View>->Act({.tap = (plan().*extra).tap});
}

}  // namespace

List_Page::List_Page(const Plan& plan)
    : Screen(menu_screen({
          .state = plan.state,
          .update = [] { live<List_View>->_Update(); },
          .taps = {{&List_View::lines, Input__Line},
                   {&List_View::arrows, &List_View::Input__Page, is_free},
                   {&UI__Currency::button_Obj, Get_Candy, shows_candy},
                   {&List_View::help, Extra<&Plan::help>},
                   {&UI__Menu__Common__Object::button__Bottom__Root, Extra<&Plan::bottom>}},
          .outside = Outside,
          .back = Back,
      })),
      plan(plan) {}

void List_Page::Open(int Page) const {
    const Obj root = UI__Menu::Open(state, {.title = wording(plan.title), .back = !!plan.parent, .candy = plan.candy});
    const auto& view = List_View::Open(*this, root, Page, [] { mag->sound->Tap(); });
    screen_lend(state, *this, view.obj);
}

void List_Page::Refresh() {
    if (live<List_View>) live<List_View>->Refresh();
}

// Answers 1 when no list is open, so the result can be used without asking first.
int List_Page::Page() { return live<List_View> ? live<List_View>->pager.current : 1; }
