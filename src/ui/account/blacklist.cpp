// Who is blocked: their list, and the page on which one of them is unblocked.
#include "core/state_ids.h"
#include "net/account/cache.h"
#include "net/cloudnest.h"
#include "text/language.h"
#include "ui/account/card.h"
#include "ui/account/user_list.h"
#include "ui/kit/ask.h"

namespace {

constexpr auto& state = _State.network.account.blacklist;
constexpr auto& text = text_Row.network.account.blacklist;

std::vector<User_Row> blocked_rows() {
    std::vector<Blocked> all = Account_Cache::Blacklist();
    std::ranges::stable_sort(all, std::greater{}, &Blocked::time_Add);
    std::vector<User_Row> rows;
    for (const Blocked& one : all) rows.push_back({one.user, one.user.user_Name});
    return rows;
}

void Card(const std::string& Uid);

const User_List list{.state = state.list,
                     .title = text.title,
                     .empty = text.no_Blacklist,
                     .icon = "UI_Menu_Icon_Friend_Blacklist",
                     .form = User_List::one_Line,
                     .rows = blocked_rows,
                     .open = Card};

void Relieve(const std::string& Uid) {
    const auto yes = [=] {
        _Cloudnest::Database__Blacklist_Relieve(Uid);
        list.Open();
    };
    ask(state.confirm, text.confirm.title, text.confirm.content, yes);
}

void Card(const std::string& Uid) {
    const auto fill = [=](User_Card& card) {
        const User user = Account_Cache::User__Shown(Uid);
        const auto detail = [=] { User_Detail::Open(state.detail, User_Detail::blocked, user, [=] { Card(Uid); }); };
        card.Show(user, {.whose = User_Detail::blocked, .detail = detail, .height = 45, .from = 23.5f});
        card.Beside({"UI_Menu_Icon_Unblock", text.relieve_Blacklist, [=] { Relieve(Uid); }}, 20);
    };
    User_Card::Open({.state = state.main,
                     .title = text.title,
                     .fill = fill,
                     .back = [] { list.Return(); },
                     .stands = [=] { return Account_Cache::Term__Blacklisted(Uid); }});
}

}  // namespace

void Network__Account__Blacklist::_Start() { list.Open(); }
