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
#include "ui/kit/note.h"
#include "ui/kit/slider.h"
#include "ui/kit/wording.h"

namespace {

const List_Page::Plan& plan() { return live<List_View>->list->plan; }
bool may_leave() { return !plan().leave || plan().leave(); }

bool is_free() { return !plan().free || plan().free(); }

void Close() {
    const auto closed = plan().closed;
    UI__Menu::Close();
    if (closed) closed();
}

void Outside() {
    if (is_free() && may_leave()) Close();
}

void Back() {
    if (!may_leave()) return;
    if (plan().parent) plan().parent();
    else Close();
}

// What it does may open another page, and then the rows are gone.
void Act(Row row) {
    const Obj view = live<List_View>.obj;
    if (row.tap) row.tap();
    if (view) List_Page::Refresh();
}

void Drag() {
    auto& view = *live<List_View>;
    if (view.drag.bar < 0 || view.finger != mag->input->tap) return;
    view.drag.Move(view.lines[view.drag.bar].slider, mag->input->Tap__Finger().ui.x);
}

void Drag__Update() {
    auto& view = *live<List_View>;
    const int line = view.drag.Let_Go();
    if (line < 0) return;
    const Row& row = view.rows[view.pager.Index(line)];
    UI__Note::Check__Saved(Global::Save(*row.slider, view.drag.value));
    Act(row);
}

void Input__Line(List_View& view, int Slot) {
    if (view.drag.bar >= 0) return;
    const Row& row = view.rows[view.pager.Index(Slot)];
    if (row.slider) {
        if (std::ranges::count(mag->input->touched, view.lines[Slot].slider.obj) == 0) return;
        view.drag.bar = Slot;
        view.finger = mag->input->tap;
        return Drag();
    }
    if (row.toggle) UI__Note::Check__Saved(Global::Save(*row.toggle, !*row.toggle));
    if (row.toggle || (row.chosen && row.tap)) mag->sound->Tap();
    Act(row);
}

bool shows_candy() { return plan().candy && no_tutorial(); }
void Get_Candy() {
    UI__Menu__Get_Candy::_Start([list = live<List_View>->list, page = List_Page::Page()] { list->Open(page); });
}

void Turn(List_View& view, int Arrow) {
    view.pager.Input(Arrow);
    List_Page::Refresh();
}

template <List_Page::Plan::Extra List_Page::Plan::*extra>
void Extra() {
    Act({.tap = (plan().*extra).tap});
}

}  // namespace

List_Page::List_Page(const Plan& plan)
    : Screen(menu_screen({
          .state = plan.state,
          .update = Drag__Update,
          .taps = {{&List_View::lines, Input__Line},
                   {&List_View::arrows, Turn, is_free},
                   {&UI__Currency::button_Obj, Get_Candy, shows_candy},
                   {&List_View::help, Extra<&Plan::help>},
                   {&UI__Menu__Common__Object::button__Bottom__Root, Extra<&Plan::bottom>}},
          .outside = Outside,
          .back = Back,
          .held = Drag,
      })),
      plan(plan) {}

void List_Page::Open(int Page) const {
    const Obj root = UI__Menu::Open(state, {.title = wording(plan.title), .back = !!plan.parent, .candy = plan.candy});
    auto& view = page<List_View>(root, {.y = -8});
    screen_lend(state, *this, view.obj);
    view.list = this;
    view.pager.current = Page;
    view.Build();
    Refresh();
}

void List_Page::Refresh() {
    if (!live<List_View>) return;
    auto& view = *live<List_View>;
    view.drag = {};
    view.rows = view.list->plan.rows();
    view.pager.count = view.rows.size();
    view.pager.Turn(0);
    view.list->last_Page = view.pager.current;
    view.Fill();
    live<UI__Menu__Common__Object>->Page__Check(view.pager.current, view.pager.Max(), view.arrows);
}

int List_Page::Page() { return live<List_View> ? live<List_View>->pager.current : 1; }
