// One friend: his page, and the two on which he is renamed, muted or removed.
#include "audio/sound_manager.h"
#include "core/manager.h"
#include "core/state_ids.h"
#include "net/account/cache.h"
#include "ui/account/card.h"
#include "ui/account/wait.h"
#include "ui/kit/ask.h"
#include "ui/kit/note.h"
#include "ui/kit/text_entry.h"
#include "ui/kit/wording.h"

namespace {

using Friend_Profile = Network__Account__Friend_Profile;
using Account = Network__Account__Manager;

constexpr auto& state = _State.network.account.friend_;
constexpr auto& asked = state._manage.confirm;
constexpr auto& main_Text = text_Row.network.account.friend_Profile.main;
constexpr auto& text = text_Row.network.account.friend_Profile.manage;

// Kept outside the card, because the buttons are made anew at each refresh and have to find the
// page again.
int manage_Page = 1;
// Outlives `Remove_Friend`, since the box is ticked and the answer given after that function has
// returned.
bool block_Too = false;

// `here` opens this page again.
void Open(int S, const std::string& Uid, Way_Back here, Way_Back back,
          std::function<void(User_Card&, const User&)> buttons) {
    // The user is looked up at each filling, so a new name or a changed mute shows after a
    // refresh. The captures are copies, as the card outlives this call.
    const auto fill = [=](User_Card& card) {
        const User user = *Account_Cache::User__Get(Uid);
        card.Show(user,
                  {.whose = User_Detail::friend_, .detail = [=] { Friend_Profile::Detail(Uid, here); }, .height = 78});
        buttons(card, user);
    };
    // `stands` tells the card whether the friend is still in the cache; `fill` relies on that when
    // it takes the user without asking.
    User_Card::Open({.state = S, .title = main_Text.title, .fill = fill, .back = back, .stands = [=] {
                         return Account_Cache::User__Get(Uid).has_value();
                     }});
}

void Restore_Original_Name(const User& user) {
    // Restoring is a renaming to the name that the friend gave himself, so it goes the same way as
    // a typed name.
    UI__Note::Check__Saved(Account_Cache::Friend__Rename(user.uid, user.user_Name));
    mag->sound->Tap();
}

void Clear_Chat_History(const std::string& Uid) {
    constexpr auto& words = text._clear_Chat_History;
    const auto yes = [=] {
        Account_Cache::Message__Clear(Uid);
        UI__Note::_Start(wording(words.cleared), UI__Note::_time._short);
    };
    ask(asked.clear_Chat_History, words.confirm.title, words.confirm.content, yes);
}

void Reject_Message(const std::string& Uid) {
    // The refusal comes before the question, so nobody confirms something that is then turned
    // down. The same action is reported in `yes`, so a question that is cancelled does not count.
    if (Account_Wait::Try_Refuse(Account::friend__Setting, text.frequently)) return;
    const auto yes = [=] {
        _Cloudnest::Database__Friend__Reject(Uid, /*Reject=*/true);
        mag->account->Security__Common(Account::friend__Setting);
    };
    ask(asked.reject_Message, text._reject.confirm.title, text._reject.confirm.content, yes);
}

void Relieve_Reject(const std::string& Uid) {
    // Taking the mute back is not held up by `Try_Refuse` and is not reported to the manager
    // either.
    const auto yes = [=] { _Cloudnest::Database__Friend__Reject(Uid, /*Reject=*/false); };
    ask(asked.relieve_Reject, text._relieve.confirm.title, text._relieve.confirm.content, yes);
}

void Remove_Friend(const std::string& Uid) {
    constexpr auto& confirm = text._remove.confirm;
    // `block_Too` is no local variable, so it is not captured: it is read when the player answers,
    // with the box as he left it. The way then leads to the list, as this friend's own page has
    // nobody left to show.
    const auto yes = [=] {
        _Cloudnest::Database__Friend__Remove(Uid);
        if (block_Too) _Cloudnest::Database__Friend__Blacklist(Uid);
        Network__Account__Friend_List::_Start();
    };
    // Without this, a tick from an earlier question would still be set for the next friend.
    block_Too = false;
    ask(asked.remove_Friend, confirm.title, confirm.content, yes);
    ask_box(confirm.check_Box, block_Too);
}

void Manage__Turn(int Step) {
    // The number has to change before the refresh, which makes the buttons from it.
    manage_Page += Step;
    User_Card::Refresh();
    mag->sound->Tap();
}

void Manage__Buttons(User_Card& card, const User& user) {
    // Though this is a reference, the functions below capture a copy of the string and do not
    // depend on `user` afterwards.
    const std::string& uid = user.uid;
    card.Pages(manage_Page, 2, Manage__Turn);
    if (manage_Page == 1) {
        card.Beside({"UI_Menu_Profile_Pen", text.rename, [=] { Friend_Profile::Rename(uid, state._manage.keyboard); }});
        // Dim while the friend already goes by his own name, as there is nothing to restore.
        card.Beside({.icon = "UI_Menu_Icon_Original_Name",
                     .text = text.restore_Original_Name,
                     .tap = [=] { Restore_Original_Name(user); },
                     .dim = user.custom_Name == user.user_Name});
        card.Beside({.icon = "UI_Menu_Icon_Trash_Can",
                     .text = text.clear_Chat_History,
                     .tap = [=] { Clear_Chat_History(uid); },
                     .dim = Account_Cache::Messages(uid).empty()});
        return;
    }
    // The mute and its undoing share one place; what the cache says of the friend decides which is
    // there.
    if (user.reject) card.Beside({"UI_Menu_Icon_Chat", text.relieve_Reject, [=] { Relieve_Reject(uid); }});
    else card.Beside({"UI_Menu_Icon_Mute", text.reject_Message, [=] { Reject_Message(uid); }});
    card.Beside({"UI_Message_No", text.remove_Friend, [=] { Remove_Friend(uid); }, Menu_Button::grave});
}

void Manage(const std::string& Uid, Way_Back back) {
    // Coming back from the details calls `Manage` again, so that way also ends on the first page,
    // while a refresh keeps the page.
    manage_Page = 1;
    Open(
        state.manage, Uid, [=] { Manage(Uid, back); }, back, Manage__Buttons);
}

}  // namespace

void Friend_Profile::Main(const std::string& Uid, Way_Back back) {
    const auto here = [=] { Main(Uid, back); };
    const auto chat = [=] { Network__Account__Message_Chat::_Start(Uid); };
    // Asks for fresh data without waiting for it: the page opens at once with what the cache has.
    // Coming back through `here` asks again.
    _Cloudnest::User__Update(Uid);
    Open(state.main, Uid, here, back, [=](User_Card& card, const User&) {
        card.Beside({"UI_Menu_Icon_Chat", main_Text.send_Message, chat, Menu_Button::leading});
        card.Beside({"UI_Menu_Icon_Sign_Up", main_Text.detail, [=] { Detail(Uid, here); }});
        card.Beside({"UI_Menu_Icon_Gear", main_Text.manage, [=] { Manage(Uid, here); }});
    });
}

void Friend_Profile::Detail(const std::string& Uid, Way_Back back) {
    // The friend may have gone from the cache since the button was made; then the way leads
    // straight back.
    if (const auto user = Account_Cache::User__Get(Uid))
        User_Detail::Open(state.detail, User_Detail::friend_, *user, back);
    else back();
}

void Friend_Profile::Rename(const std::string& Uid, int S) {
    // An empty name leaves the old one as it is. The check of the name comes before the search for
    // sensitive words, so that what is searched is also what is saved.
    const auto done = [=](std::string name) {
        if (name.empty()) return;
        Account::Name__Check(name);
        if (UI__Note::Term__Sensitive_Word__Self(name, {.name = true})) return UI__Note::Sensitive_Word();
        UI__Note::Check__Saved(Account_Cache::Friend__Rename(Uid, name));
    };
    mag->sound->Tap();
    Text_Entry::Open(S, {.title = wording(text.rename),
                         .text = Account_Cache::User__Shown(Uid).custom_Name,
                         .limit = Account::_name.length_Limit,
                         .done = done});
}
