/*
 * Lays out a rising list of ids on pages of two rows, while the callbacks in source decide how an
 * id looks, what it costs and what choosing it does. A change of list, group or page first adjusts
 * the pager and then ends in Refresh, which redraws the frame, the slots and the marks from it.
 * While a group is open the pager counts that group's ids instead of the entries, and Id_At
 * translates for both cases.
 */
#include "ui/kit/paged_grid.h"

#include "audio/sound_manager.h"
#include "core/manager.h"
#include "input/second_click.h"
#include "ui/kit/menu.h"
#include "ui/kit/menu_frame.h"
#include "ui/kit/side.h"

using Frame = UI__Menu__Common__Object;

Paged_Grid& Paged_Grid::Build(Obj Page, int Columns, float X, Source source) {
    auto& grid = page<Paged_Grid>(Page, {.x = sided(X), .y = 0});
    grid.source = std::move(source);
    grid.pager.per_Page = 2 * Columns;
    // Centres the columns: with 5 of them half is 2 intervals, so they run from -2 to +2. Slots
    // are pushed row by row from the top, because their place in the vector is the pager's slot
    // number.
    const float half = UI__Item_Slot::interval * (Columns - 1) / 2.f;
    for (const float y : {12, -12})
        for (int column = 0; column < Columns; ++column)
            grid.slots.push_back(UI__Item_Slot::Build(grid.obj, {sided(UI__Item_Slot::interval * column - half), y}));
    Obj signs[2];
    Frame::Page__Buttons(grid.obj, grid.arrows, signs);
    Layout_Page_Button(grid.arrows, signs, half + 18);
    for (const Obj arrow : grid.arrows) Collider{arrow}.size({19, 50});
    grid.arrow_Marks = Arrow_Marks::Build(grid.arrows);
    live<Frame>->Item_Page_Setup(X, true);
    return grid;
}

std::vector<Tap> Paged_Grid::Taps(std::vector<Tap> Others) {
    const auto turn = [](int pages) {
        return [pages](int Arrow) { live<Paged_Grid>->Input__Page(pages * page_Step(Arrow)); };
    };
    const auto touch = [](Paged_Grid& grid, int Slot) {
        if (!grid.source.try_Touch || grid.source.try_Touch(Slot)) grid.Input__Slot(Slot);
    };
    Others.emplace_back(&Paged_Grid::slots, touch);
    Others.emplace_back(&Paged_Grid::arrows, turn(1));
    Others.emplace_back(&Frame::item__Page__Button__Double__Roots, turn(UI__Menu::double_Toggle));
    return Others;
}

void Paged_Grid::Show(std::span<const int> Entries, int At) {
    entries.assign(Entries.begin(), Entries.end());
    open.reset();
    pager.count = entries.size();
    // One before the first entry above At is the entry that holds it: for 10, 20, 30 and At 25
    // that is index 1. If all entries lie above At, -1 / per_Page truncates to 0 and page 1 is
    // shown.
    pager.Turn__To(std::ranges::upper_bound(entries, At) - entries.begin() - 1);
    Refresh();
}

void Paged_Grid::Group__Open(const Group& group, int At) {
    // With a group already open, current is a page of that group and must not replace the page of
    // the entries.
    if (!open) page_Before = pager.current;
    open = group;
    Second_Click::Switched();
    pager.count = group.last - group.first + 1;
    pager.Turn__To(At - group.first);
    Refresh();
}

bool Paged_Grid::Group__Close() {
    if (!std::exchange(open, {})) return false;
    pager.count = entries.size();
    // Needs no clamping: the entries change in Show, which also closes the group, so the old page
    // still exists.
    pager.current = page_Before;
    Refresh();
    mag->sound->Tap();
    return true;
}

void Paged_Grid::Return(const Bookmark& left) {
    // Show assigns to entries, so it gets a copy and not a view of the same vector. An id inside a
    // group leads to the page of the group's own entry, which Group__Open then keeps for the way
    // back.
    Show(std::vector(entries), left.item);
    if (left.group) Group__Open(*left.group, left.item);
}

int Paged_Grid::Id(int Slot) const { return Id_At(pager.Index(Slot)); }
int Paged_Grid::Id_At(int Index) const { return open ? open->first + Index : entries[Index]; }

std::optional<Paged_Grid::Group> Paged_Grid::Group_Of(int Id_) const {
    // Inside an open group each id stands for itself, so groups do not nest.
    return open || !source.group ? std::nullopt : source.group(Id_);
}

bool Paged_Grid::Term__Marked(int Id_) const {
    const auto group = Group_Of(Id_);
    return std::ranges::any_of(std::views::iota(Id_, (group ? group->last : Id_) + 1), source.marked);
}

void Paged_Grid::Refresh() {
    auto& frame = *live<Frame>;
    frame.Button__Close__Refresh(open ? frame._close.type.back : frame._close.type.close);
    frame.Item_Page_Set(pager.current, pager.Max());
    frame.Item__Page__Refresh(pager.current, pager.Max(), arrows, frame.item__Page__Button__Double__Roots);
    for (int slot = 0; slot < pager.per_Page; ++slot) {
        slots[slot].obj.active(pager.Term__Filled(slot));
        if (pager.Term__Filled(slot)) Slot__Refresh(slot);
    }
    // The marks ask about indexes of the whole current list, so Id_At must turn them into ids
    // first.
    if (source.marked) arrow_Marks.Show(pager, [this](int Index) { return Term__Marked(Id_At(Index)); });
    if (source.shown) source.shown();
}

void Paged_Grid::Slot__Refresh(int Slot) {
    const int id = Id(Slot);
    const auto group = Group_Of(id);
    const int last = group ? group->last : id;
    // A group of which something is owned is free to open; of any other the cheapest has its price outside.
    const auto price = [&] {
        return std::ranges::min(std::views::iota(id, last + 1) | std::views::transform(source.price));
    };
    source.draw(slots[Slot], group ? group->icon : id);
    slots[Slot].Show({.mark = source.marked && Term__Marked(id),
                      .group = group.has_value(),
                      .price = source.price ? price() : 0,
                      .cursor = source.cursor && Inside_Equal(source.cursor(), id, last)});
}

void Paged_Grid::Input__Slot(int Slot) {
    if (!pager.Term__Filled(Slot)) return;
    touched = Slot;
    const int id = Id(Slot);
    const auto group = Group_Of(id);
    // A plain entry leaves any sound to choose; opening a group is handled here and taps itself.
    if (!group) return source.choose(id);
    Group__Open(*group, id);
    mag->sound->Tap();
}

void Paged_Grid::Input__Page(int Pages) {
    if (source.may_Turn && !source.may_Turn()) return;
    pager.Turn(Pages);
    Refresh();
    mag->sound->Tap();
}
