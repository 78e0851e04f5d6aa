#pragma once
#include <vector>

#include "engine/object.h"
#include "net/account/user.h"
#include "ui/account/pages.h"
#include "ui/kit/pager.h"

struct User_Row {
    User user;
    std::string name;
    std::string stamp, time, content;  // of a row with two lines: when, in digits and as it is shown, and what was said
    int badge = 0;                     // or Badge::mark
    bool muted = false;
};

// A page of other players, and its own screen. The rows are asked for again whenever the cache changes.
struct User_List {
    enum Form { one_Line, two_Lines };
    static constexpr int uncounted = -1;

    int state, title, empty;  // two rows of the texts
    const char* icon;         // above the words of an empty list
    Form form;
    std::vector<User_Row> (*rows)();
    void (*open)(const std::string& Uid);
    void (*remove)(const std::string& Uid) = nullptr;  // by a button at each row's end, touched twice
    void (*add)() = nullptr;                           // where icon and words of an empty list lead
    int limit = 0;                                     // is shown beside their number, unless they are `uncounted`
    void (*back)() = Network__Account__Main::Return;
    mutable int last_Page = 1;

    void Open(int Page = 1) const;
    void Return() const { Open(last_Page); }
};

// The list that is open.
struct User_List_View {
    Obj obj, shown, arrows[2], add;
    std::vector<Obj> lines, removes;  // by slot

    const User_List* list = nullptr;
    std::vector<User_Row> rows;
    Pager pager;
    std::string armed;  // whose row the next touch removes
    int changes_Seen = 0;

    void Read();
    void _Update();
    void Input__Page(int Arrow);
    void Input__User(int Slot) const;
    void Input__User__Close(int Slot);

    // user_list.layout.cpp
    void Build();
    void Refresh();

private:
    void Count() const;
    void Line(const User_Row&, float Y);
};
