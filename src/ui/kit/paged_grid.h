#pragma once
#include <optional>

#include "core/my_behaviour.h"
#include "core/screen.h"
#include "ui/kit/item_slot.h"
#include "ui/kit/pager.h"

// A catalogue: two rows of slots on a menu page, with arrows at their sides and the frame's page counter below. An
// entry may stand for a group, the ids from its own to a last one, which a touch opens.
struct Paged_Grid : MyBehaviour {
    struct Group {
        int first, last, icon;
    };
    struct Bookmark {
        std::optional<Group> group;
        int item = 0;  // one on the page
    };
    // What the ids mean.
    struct Source {
        std::function<std::optional<Group>(int Id)> group;  // that this entry stands for
        std::function<void(UI__Item_Slot&, int Id)> draw;
        std::function<void(int Id)> choose;
        std::function<int(int Id)> price;    // 0: it is owned
        std::function<bool(int Id)> marked;  // by a goal
        std::function<int()> cursor;         // the id that is worn, if the page shows one
        std::function<void()> shown;         // another page or group is to be seen
        bool (*may_Turn)() = nullptr;        // the tutorial's gates
        bool (*try_Touch)(int Slot) = nullptr;
    };

    std::vector<UI__Item_Slot> slots;
    Obj arrows[2];
    Pager pager;
    std::optional<Group> open;
    int touched = 0;  // the slot, for the sparkle of a purchase

    static Paged_Grid& Build(Obj Page, int Columns, float X, Source);  // X: its middle
    static std::vector<Tap> Taps(std::vector<Tap> Others = {});        // for the page's screen

    // The entries rise. Both turn to the page with that id, or with the entry before it.
    void Show(std::span<const int> Entries, int At);
    void Group__Open(const Group&, int At);
    bool Group__Close();  // false: none was open
    Bookmark Shown() const { return {open, Id(0)}; }
    void Return(const Bookmark&);  // among the same entries
    void Refresh();
    void Input__Slot(int Slot);
    int Id(int Slot) const;

private:
    Source source;
    Arrow_Marks arrow_Marks;
    std::vector<int> entries;
    int page_Before = 1;  // the group was opened
    int Id_At(int Index) const;
    std::optional<Group> Group_Of(int Id_) const;
    bool Term__Marked(int Id_) const;
    void Input__Page(int Pages);
    void Slot__Refresh(int Slot);
};
