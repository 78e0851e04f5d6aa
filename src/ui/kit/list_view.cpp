/*
 * Runs the list page that is open. Open builds what stays, then Refresh asks the plan for its rows
 * and draws the page the pager stands on. A switch, a button, a turned page or a lifted knob leads
 * back to Refresh, unless the touch has ended this view, so the lines show what is stored now.
 */
#include "ui/kit/list_view.h"

#include "core/global.h"
#include "engine/camera.h"
#include "engine/input.h"
#include "input/second_click.h"
#include "ui/kit/menu_frame.h"
#include "ui/kit/note.h"

List_View& List_View::Open(const List_Page& list, Obj Parent, int Page, void (*Sound)()) {
    auto& view = page<List_View>(Parent, {.y = -8});
    view.list = &list;
    view.sound = Sound;
    view.pager.current = Page;
    // Fill needs the per_Page that Build sets, and Page__Check the arrows it makes.
    view.Build();
    view.Refresh();
    return view;
}

void List_View::Refresh() {
    drag = {};
    rows = list->plan.rows();
    pager.count = rows.size();
    pager.Turn(0);
    list->last_Page = pager.current;
    Fill();
    live<UI__Menu__Common__Object>->Page__Check(pager.current, pager.Max(), arrows);
}

// The row is a copy, and so is the handle: the tap may destroy this view, and Refresh replaces
// rows. Members may be used again once the handle proves alive.
void List_View::Act(Row row) {
    const Obj view = obj;
    if (row.tap) row.tap();
    if (view) Refresh();
}

void List_View::Input__Line(int Slot, int Finger) {
    if (drag.slot >= 0) return;
    const Row& row = rows[pager.Index(Slot)];
    if (row.slider) {
        if (Slider_Bar::Term__Under(to_view(Layer::ui, input().touches[Finger].pixel).x)) drag = {Slot, Finger};
        return;
    }
    if (row.toggle) {
        UI__Note::Check__Saved(Global::Save(*row.toggle, !*row.toggle));
        Second_Click::Switched();
    }
    if (row.toggle || (row.chosen && row.tap)) sound();
    Act(row);
}

void List_View::Input__Page(int Arrow) {
    pager.Turn(page_Step(Arrow));
    sound();
    Refresh();
}

// A knob follows its finger at once, and what it was moved to counts when the finger is lifted.
void List_View::_Update() {
    if (drag.slot < 0) return;
    const Touch& finger = input().touches[drag.finger];
    if (finger.phase == Touch::began || finger.phase == Touch::held) {
        drag.value = Slider_Bar::Step(to_view(Layer::ui, finger.pixel).x);
        return lines[drag.slot].slider.Show(drag.value);
    }
    // The slot is freed before Act, so a tap that runs from here finds no drag under way.
    const Row& row = rows[pager.Index(std::exchange(drag.slot, -1))];
    UI__Note::Check__Saved(Global::Save(*row.slider, drag.value));
    Act(row);
}
