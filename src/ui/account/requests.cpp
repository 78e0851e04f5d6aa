// Who asks to be a friend: their list, the page of one of them, and that which follows a yes.
#include "audio/sound_manager.h"
#include "core/manager.h"
#include "core/state_ids.h"
#include "net/account/cache.h"
#include "ui/account/card.h"
#include "ui/account/user_list.h"
#include "ui/account/wait.h"
#include "ui/kit/ask.h"
#include "ui/kit/badge.h"
#include "ui/kit/wording.h"

namespace {

constexpr auto& state = _State.network.account._verify;
constexpr auto& text = text_Row.network.account.verify.main;
constexpr auto& success_Text = text_Row.network.account.verify.success;

bool block_Too = true;  // stays as it was last left

// Latest first, compared by the raw time as text and not by the date shown. The sort is stable, so
// requests with the same time keep the cache's order.
std::vector<User_Row> request_rows() {
    std::vector<User_Row> rows;
    for (const auto& [user, time, content, prompt] : Account_Cache::Requests()) {
        const Moment at = DateTimes(time);
        const int badge = prompt ? Badge::mark : 0;
        rows.push_back({user, user.custom_Name, time, shown_date(at.year, at.month, at.day), content, badge});
    }
    std::ranges::stable_sort(rows, std::greater{}, &User_Row::stamp);
    return rows;
}

// Gives a copy, which stays valid when the cache drops the request, or nothing if there is none
// from this player.
std::optional<Request> request_of(const std::string& Uid) {
    for (const Request& request : Account_Cache::Requests())
        if (request.user.uid == Uid) return request;
    return {};
}

// Declared ahead because the list opens this page and the page returns to the list.
void Verify(const std::string& Uid);

const User_List list{.state = state.list,
                     .title = text.title,
                     .empty = text.no_Verify,
                     .icon = "UI_Menu_Icon_Friend_Verify",
                     .form = User_List::two_Lines,
                     .rows = request_rows,
                     .open = Verify};

// The card that follows a yes. `stands` asks for the very user that `fill` dereferences, so the
// two conditions must stay the same.
void Success(const std::string& Uid) {
    const auto detail = [=] { Network__Account__Friend_Profile::Detail(Uid, Network__Account__Friend_List::_Start); };
    const auto chat = [=] { Network__Account__Message_Chat::_Start(Uid); };
    const auto fill = [=](User_Card& card) {
        card.Show(*Account_Cache::User__Get(Uid), {.whose = User_Detail::requester, .detail = detail});
        card.Tells(success_Text.add_Success);
        card.Below({{"UI_Menu_Icon_Chat", success_Text.send_Message, chat, Menu_Button::leading}});
    };
    User_Card::Open({.state = state.success,
                     .title = text.title,
                     .fill = fill,
                     .back = Network__Account__Verify::List,
                     .stands = [=] { return Account_Cache::User__Get(Uid).has_value(); }});
}

// The friend list may refuse before anything is sent. The uid is captured by value, since the
// answer comes after this call has returned.
void Accept(const std::string& Uid) {
    if (Network__Account__Friend_List::Try_Refuse()) return;
    // Runs when the wait has already closed, so Success can open its card at once. True tells the
    // wait that nothing is left to show; false brings up the failure texts of the plan.
    const auto done = [=](Outcome outcome) {
        if (outcome != Outcome::success) return false;
        Success(Uid);
        mag->sound->Save();
        return true;
    };
    mag->sound->Tap();
    _Cloudnest::Database__Verify__Add(Uid,
                                      Account_Wait::Begin({.state = state.verify.adding,
                                                           .progress = text._add.adding,
                                                           .failed = state.verify.fail,
                                                           .done = done,
                                                           .fail = {text._add.fail.title, text._add.fail.content}}));
}

// Nothing is sent before the player confirms.
void Decline(const std::string& Uid) {
    constexpr auto& confirm = text._decline.confirm;
    // `block_Too` is global and so not copied by the capture: what counts is the box at the moment
    // of the yes, not when the question opened.
    const auto yes = [=] {
        _Cloudnest::Database__Decline(Uid);
        if (block_Too) _Cloudnest::Database__Friend__Blacklist(Uid);
        // Opens at page 1, where going back from a request returns to the page it was on.
        list.Open();
    };
    ask(state.decline_Confirm, confirm.title, confirm.content, yes);
    ask_box(confirm.check_Box, block_Too);
}

// The request is looked up by uid at each fill, so the card follows the cache. `stands` guards the
// same lookup that `fill` dereferences.
void Verify(const std::string& Uid) {
    const auto fill = [=](User_Card& card) {
        const Request request = *request_of(Uid);
        // Showing the request takes its mark away. The copy above keeps the values used below,
        // whatever this does to the cache.
        if (request.prompt) Account_Cache::Verify__Prompt__Remove(Uid);
        const auto detail = [=] {
            // Coming back from the details opens this page anew by uid, not with the old copy of
            // the request.
            User_Detail::Open(state.detail, User_Detail::requester, request.user, [=] { Verify(Uid); });
        };
        card.Show(request.user, {.whose = User_Detail::requester, .detail = detail});
        card.Says(request.content);
        card.Below({{"UI_Message_No", text.decline, [=] { Decline(Uid); }},
                    {"UI_Menu_Account_Input_Field_True", text.add, [=] { Accept(Uid); }, Menu_Button::leading}});
    };
    User_Card::Open({.state = state.verify.main,
                     .title = text.title,
                     .fill = fill,
                     .back = [] { list.Return(); },
                     .stands = [=] { return request_of(Uid).has_value(); }});
}

}  // namespace

// Starts at the first page. Success also uses this as its way back.
void Network__Account__Verify::List() { list.Open(); }
