#pragma once
#include "core/my_behaviour.h"
#include "core/screen.h"
#include "ui/kit/item_slot.h"
#include "ui/kit/pager.h"

// The kinds of a catalogue, seven at a time, in the place of a menu page's title. One of them is selected.
struct Tab_Row : MyBehaviour {
    struct Source {
        int count = 0;
        std::function<void(UI__Item_Slot&, int Tab)> draw;
        std::function<void(int Tab)> choose;
        std::function<bool(int Tab)> marked;   // by a goal
        std::function<void(int Page)> turned;  // by an arrow
        bool (*gap)(int Tab) = nullptr;        // its place stays empty
        bool (*may_Turn)() = nullptr;          // the tutorial's gates
        bool (*may_Touch)() = nullptr;
    };

    std::vector<UI__Item_Slot> slots;
    Obj arrows[2];
    Pager pager{.per_Page = 7};
    int select = 0;

    static Tab_Row& Build(Obj Page, Source);
    static std::vector<Tap> Taps(std::vector<Tap> Others = {});  // for the page's screen
    void Select(int Tab);                                        // and turns to its page
    void Refresh();

private:
    Obj tongue;  // of the paper, up to the chosen tab
    Arrow_Marks arrow_Marks;
    Source source;
    void Input__Slot(int Slot);
    void Input__Page(int Arrow);
};
