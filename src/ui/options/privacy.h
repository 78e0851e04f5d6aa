#pragma once

// Who may see what: a list, and for each of its items a page of choices. They count when the list is left.
struct Privacy {
    enum Of { player = 2, account = 6 };  // so many items each has

    int list, set;  // the states of the two pages
    Of of;
    void (*parent)();

    static void Open(const Privacy&);
};
