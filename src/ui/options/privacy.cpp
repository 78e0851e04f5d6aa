/*
 * Lets the player choose who may see or find the items of his profile, and stores the choices
 * together when the list is left. Open remembers the request, copies the stored values into
 * pending and opens the list. A tap on a row opens the page of choices, which changes only pending
 * and returns to the list. Commit then compares pending with the stored fields and passes on what
 * differs. The request, the chosen item and both pages are kept once for the whole program, so
 * only one such list can be in use at a time.
 */
#include "ui/options/privacy.h"

#include "core/global.h"
#include "core/manager.h"
#include "net/cloudnest.h"
#include "net/multiplayer.h"
#include "net/passage.h"
#include "net/protocol/codes.h"
#include "ui/kit/list_page.h"
#include "ui/kit/note.h"
#include "ui/kit/wording.h"

namespace {

constexpr auto& about = code.common.guest.profile.privacy;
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

constexpr int none = -1;
// field refers straight to the stored setting, while pending holds the choice until Commit. Both
// are indexes into values.
struct Privacy_Item {
    const char* icon;
    int name;  // a row of the texts
    int& field;
    int message;  // to the room, or none
    std::span<const Privacy_Value> values = visible;
    int pending = 0;
} items[Privacy::account] = {
    {"UI_Menu_Icon_Gender", text.gender, own.gender, about.gender},
    {"UI_Menu_Icon_Birthday_Cake", text.birthday, own.birthday, about.birthday},
    {"UI_Menu_Icon_Mail", text.email, own.email.visible, about.email.visible},
    {"UI_Menu_Icon_Add_Friend", text.email, own.email.search, none, search},
    {"UI_Menu_Icon_Clock", text.last_Online, own.last_Online, about.last_Online},
    {"UI_Menu_Icon_Sign_Up", text.register_Time, own.register_Time, about.register_Time},
};

Privacy privacy;
Privacy_Item* chosen;
std::optional<List_Page> list, choice;

// Takes items from the front, so their order matters: player, which is 2, gets gender and
// birthday, and account, which is 6, gets the whole table.
std::span<Privacy_Item> listed() { return std::span(items).first(privacy.of); }

std::vector<Row> choice_rows() {
    std::vector<Row> rows;
    for (int value = 0; value < std::ssize(chosen->values); ++value)
        rows.push_back({.icon = chosen->values[value].icon,
                        .text = wording(chosen->values[value].as_Choice),
                        .tap = [value] { chosen->pending = value; },
                        .chosen = chosen->pending == value});
    // The row already chosen can't be tapped. pending has to be a valid index into values here,
    // and in list_rows too.
    rows[chosen->pending].tap = nullptr;
    return rows;
}

void Set__Start(Privacy_Item& item) {
    // Must be set before the page opens, since choice_rows reads the item from here.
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
        // The item with the search values shows its value alone; the others have their name and a
        // colon before it.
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
        // Only the end result counts: an item switched from 0 to 2 and back to 0 is neither saved
        // nor sent.
        if (item.pending == item.field) continue;
        changed = true;
        UI__Note::Check__Saved(Global::Save(item.field, item.pending));
        if (item.message != none && mag->multi->Term()) Network__Multiplayer__Passage::Profile__Change(item.message);
    }
    // Once after the loop, however many items have changed.
    if (changed) _Cloudnest::Database__User__Privacy__Set();
    return true;
}

}  // namespace

// The request is stored first because listed() depends on it. Filling pending anew drops what an
// earlier visit left there. Inside this struct a plain list would mean the state of that name, so
// the page is written ::list.
void Privacy::Open(const Privacy& Asked) {
    privacy = Asked;
    for (Privacy_Item& item : listed()) item.pending = item.field;
    ::list.emplace(List_Page::Plan{
        .state = privacy.list, .title = text.title, .rows = list_rows, .parent = privacy.parent, .leave = Commit});
    ::list->Open();
}
