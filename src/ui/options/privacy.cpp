#include "ui/options/privacy.h"

#include "core/global.h"
#include "core/manager.h"
#include "net/cloudnest.h"
#include "net/multiplayer.h"
#include "net/passage.h"
#include "ui/kit/list_page.h"
#include "ui/kit/note.h"
#include "ui/kit/wording.h"

namespace {

using Room = Network__Multiplayer__Passage;

constexpr auto& text = text_Row.network.account.my_Account._privacy;
auto& own = Global.account.privacy;

// In the order of the stored values.
struct Privacy_Value {
    int in_List, as_Choice;
    const char* icon;
};
constexpr Privacy_Value visible[] = {
    {text.public_, text.public_, "UI_Menu_Icon_Network"},
    {text.friend_, text.visible_To_Friend, "UI_Menu_Icon_Multiplayer_Beside"},
    {text.hide, text.hide, "UI_Menu_Icon_Security"},
};
constexpr Privacy_Value search[] = {
    {text.searchable, text.searchable, "UI_Menu_Icon_Add_Friend"},
    {text.not_Searchable, text.not_Searchable, "UI_Menu_Icon_Security"},
};

struct Privacy_Item {
    const char* icon;
    int name;  // a row of the texts
    int& field;
    void (*tell)();  // the room
    std::span<const Privacy_Value> values = visible;
    int pending = 0;
} items[Privacy::account] = {
    {"UI_Menu_Icon_Gender", text.gender, own.gender, Room::Profile__Privacy__Gender__Change},
    {"UI_Menu_Icon_Birthday_Cake", text.birthday, own.birthday, Room::Profile__Privacy__Birthday__Change},
    {"UI_Menu_Icon_Mail", text.email, own.email.visible, Room::Profile__Privacy__Email__Visible__Change},
    {"UI_Menu_Icon_Add_Friend", text.email, own.email.search, nullptr, search},
    {"UI_Menu_Icon_Clock", text.last_Online, own.last_Online, Room::Profile__Privacy__Last_Online__Change},
    {"UI_Menu_Icon_Sign_Up", text.register_Time, own.register_Time, Room::Profile__Privacy__Register_Time__Change},
};

Privacy privacy;
Privacy_Item* chosen;
std::optional<List_Page> list, choice;

std::span<Privacy_Item> listed() { return std::span(items).first(privacy.of); }

std::vector<Row> choice_rows() {
    std::vector<Row> rows;
    for (int value = 0; value < std::ssize(chosen->values); ++value)
        rows.push_back({.icon = chosen->values[value].icon,
                        .text = wording(chosen->values[value].as_Choice),
                        .tap = [value] { chosen->pending = value; },
                        .chosen = chosen->pending == value});
    rows[chosen->pending].tap = nullptr;
    return rows;
}

void Set__Start(Privacy_Item& item) {
    chosen = &item;
    choice.emplace(List_Page::Plan{.state = privacy.set,
                                   .title = item.name,
                                   .rows = choice_rows,
                                   .parent = [] { list->Return(); },
                                   .free = [] { return false; }});
    choice->Open();
}

std::vector<Row> list_rows() {
    std::vector<Row> rows;
    for (Privacy_Item& item : listed()) {
        const std::string name = item.values.data() == search ? "" : wording(item.name) + ": ";
        rows.push_back({.icon = item.icon,
                        .text = name + wording(item.values[item.pending].in_List),
                        .tap = [&item] { Set__Start(item); },
                        .action = wording(text.change)});
    }
    return rows;
}

bool Commit() {
    bool changed = false;
    for (const Privacy_Item& item : listed()) {
        if (item.pending == item.field) continue;
        changed = true;
        UI__Note::Check__Saved(Global::Save(item.field, item.pending));
        if (item.tell && mag->multi->Term()) item.tell();
    }
    if (changed) _Cloudnest::Database__User__Privacy__Set();
    return true;
}

}  // namespace

void Privacy::Open(const Privacy& Asked) {
    privacy = Asked;
    for (Privacy_Item& item : listed()) item.pending = item.field;
    ::list.emplace(List_Page::Plan{
        .state = privacy.list, .title = text.title, .rows = list_rows, .parent = privacy.parent, .leave = Commit});
    ::list->Open();
}
