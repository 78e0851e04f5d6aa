#pragma once
#include <string_view>

#include "data/database.h"

// Items of a table that open out of one slot of a menu: the head, which stands there, and those that follow it.
struct Expand {
    bool enable = false;  // heads a group
    int end = 0;          // its last member
    int icon = 0;         // whose picture stands for it
};

// Finds the groups of a table by the marks of its rows, which come in order. A catalogue's own record of a group may
// stand for Expand.
template <class Item = Expand>
class Expand_Rows {
public:
    // True if the item stands in the menu itself, alone or as a head. Its record must not move until the table ends.
    bool add(int id, Item& item, std::string_view Enable, std::string_view Contain, std::string_view Icon) {
        if (head && _Database::Term_True(Contain) && !_Database::Term_True(Enable)) {
            head->end = id;
            if (_Database::Term_True(Icon)) head->icon = id;
            return false;
        }
        head = _Database::Term_True(Enable) ? &item : nullptr;
        if (head) item = {true, id, id};
        return true;
    }

    void end() { head = nullptr; }

private:
    Item* head = nullptr;
};
