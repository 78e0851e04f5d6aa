#include "ui/options/privacy.h"

#include "core/global.h"
#include "core/manager.h"
#include "net/account_manager.h"
#include "net/multiplayer.h"
#include "ui/kit/list_page.h"
#include "ui/kit/note.h"
#include "ui/kit/wording.h"

namespace {

constexpr auto& text = text_Row.network.account.my_Account._privacy;

// In the order of the stored values.
constexpr struct {
    int in_List, as_Choice;
    const char* icon;
} values[] = {
    {text.public_, text.public_, "UI_Menu_Icon_Network"},
    {text.friend_, text.visible_To_Friend, "UI_Menu_Icon_Multiplayer_Beside"},
    {text.hide, text.hide, "UI_Menu_Icon_Security"},
};

Privacy privacy;
Privacy::Item* chosen;
std::optional<List_Page> list, choice;

std::vector<Row> choice_rows() {
    std::vector<Row> rows;
    for (int value = 0; value < std::ssize(values); ++value)
        rows.push_back({.icon = values[value].icon,
                        .text = wording(values[value].as_Choice),
                        .tap = [value] { chosen->pending = value; },
                        .chosen = chosen->pending == value});
    rows[chosen->pending].tap = nullptr;
    return rows;
}

void Set__Start(Privacy::Item& item) {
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
    for (Privacy::Item& item : privacy.items)
        rows.push_back({.icon = item.icon,
                        .text = wording(item.name) + ": " + wording(values[item.pending].in_List),
                        .tap = [&item] { Set__Start(item); },
                        .action = wording(text.change)});
    return rows;
}

bool Commit() {
    bool changed = false;
    for (const Privacy::Item& item : privacy.items) {
        if (item.pending == *item.field) continue;
        changed = true;
        UI__Note::Check__Saved(Global::Save(*item.field, item.pending));
        if (item.tell && mag->multi->Term()) item.tell();
    }
    if (!changed || !Global.account.logined) return true;
    if (mag->account->Term__Security(Network__Account__Manager::privacy))
        UI__Note::_Start(wording(text.frequently), UI__Note::_time._short);
    mag->account->Privacy__Send();
    return true;
}

}  // namespace

void Privacy::Open(Privacy Asked) {
    privacy = std::move(Asked);
    for (Item& item : privacy.items) item.pending = *item.field;
    ::list.emplace(List_Page::Plan{
        .state = privacy.list, .title = text.title, .rows = list_rows, .parent = privacy.parent, .leave = Commit});
    ::list->Open();
}
