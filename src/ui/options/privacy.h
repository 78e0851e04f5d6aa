#pragma once
#include <string>
#include <vector>

// Who may see what: a list, and for each of its items a page of choices. They count when the list is left.
struct Privacy {
    struct Item {
        std::string icon;
        int name;                  // a row of the texts
        int* field;                // of Global.account.privacy
        void (*tell)() = nullptr;  // the room
        int pending = 0;
    };
    int list, set;  // the states of the two pages
    std::vector<Item> items;
    void (*parent)();

    static void Open(Privacy);
};
