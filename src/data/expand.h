#pragma once

// Items of a table that open out of one slot of a menu: the head, which stands there, and those that follow it.
struct Expand {
    bool enable = false;  // heads a group
    int end = 0;          // its last member
    int icon = 0;         // whose picture stands for it
};

// Finds the groups of a table by the marks of its rows, which come in order.
class Expand_Rows {
public:
    // True if the item stands in the menu itself, alone or as a head. Its record must not move until the table ends.
    bool add(int id, Expand& item, bool opens, bool inside, bool icon) {
        if (head && inside && !opens) {
            head->end = id;
            if (icon) head->icon = id;
            return false;
        }
        head = opens ? &item : nullptr;
        if (head) item = {true, id, id};
        return true;
    }

    void end() { head = nullptr; }

private:
    Expand* head = nullptr;
};
