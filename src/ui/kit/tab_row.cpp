/*
 * Shows the tabs of a catalogue on pages of seven and keeps one selected. The page and the
 * selection are independent: arrows turn the page without choosing, while Select changes both.
 * Refresh redraws from the two and must follow any change to them.
 */
#include "ui/kit/tab_row.h"

#include "audio/sound_manager.h"
#include "core/manager.h"
#include "ui/kit/menu_frame.h"
#include "ui/kit/side.h"

using Frame = UI__Menu__Common__Object;

Tab_Row& Tab_Row::Build(Obj Page, Source source) {
    auto& row = page<Tab_Row>(Page, {.y = live<Frame>->top__Slot__Root.at().y});
    // Read before the source is moved away in the next line.
    row.pager.count = source.count;
    row.source = std::move(source);
    // Seven slots from -3 to 3, to match per_Page, by which Refresh indexes them.
    for (int i = -3; i <= 3; ++i)
        row.slots.push_back(UI__Item_Slot::Build(row.obj, {sided(UI__Item_Slot::interval * i), 0}));
    row.tongue = sprite(row.obj, "UI_Menu_Tab_Tongue", {.y = -11, .depth = 3}).obj;
    Obj signs[2];
    Frame::Page__Buttons(row.obj, row.arrows, signs);
    Layout_Page_Button(row.arrows, signs, 69);
    for (const Obj arrow : row.arrows) {
        PosSetY(arrow, -1);  // below the candy counter
        Collider{arrow}.size({19, 24});
    }
    row.arrow_Marks = Arrow_Marks::Build(row.arrows);
    return row;
}

std::vector<Tap> Tab_Row::Taps(std::vector<Tap> Others) {
    Others.emplace_back(&Tab_Row::slots, &Tab_Row::Input__Slot);
    Others.emplace_back(&Tab_Row::arrows, &Tab_Row::Input__Page);
    return Others;
}

// Does not call choose, so code can set the tab without triggering it. Tab 8 is on page 8 / 7 + 1
// = 2.
void Tab_Row::Select(int Tab) {
    select = Tab;
    pager.Turn__To(Tab);
    Refresh();
}

void Tab_Row::Refresh() {
    Frame::Page__Button__Check(pager.current, pager.Max(), arrows);
    if (source.marked) arrow_Marks.Show(pager, source.marked);
    // Hidden until the loop meets the selected tab, which may be on another page.
    tongue.active(false);
    for (int slot = 0; slot < pager.per_Page; ++slot) {
        const int tab = pager.Index(slot);
        // A gap still counts as a tab, so those after it keep their places and numbers.
        slots[slot].obj.active(pager.Term__Filled(slot) && !(source.gap && source.gap(tab)));
        if (!slots[slot].obj.active()) continue;
        source.draw(slots[slot], tab);
        slots[slot].Show({.mark = source.marked && source.marked(tab), .cursor = tab == select});
        if (tab != select) continue;
        tongue.active(true);
        PosSetX(tongue, slots[slot].obj.at().x);
    }
}

void Tab_Row::Input__Slot(int Slot) {
    if (source.may_Touch && !source.may_Touch()) return;
    Select(pager.Index(Slot));
    // choose runs once select and the page are already up to date.
    source.choose(select);
    mag->sound->Tap();
}

void Tab_Row::Input__Page(int Arrow) {
    if (source.may_Turn && !source.may_Turn()) return;
    pager.Input(Arrow);
    Refresh();
    // Told after the redraw, and also when the arrow could not lead any further.
    if (source.turned) source.turned(pager.current);
}
