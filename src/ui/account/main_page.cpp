// The first page of the accounts: one for who is signed in, one for who is not.
#include "core/main.h"
#include "core/manager.h"
#include "core/state_terms.h"
#include "engine/input.h"
#include "net/multiplayer.h"
#include "ui/account/pages.h"
#include "ui/account/wait.h"
#include "ui/kit/ask.h"
#include "ui/kit/menu.h"
#include "ui/kit/note.h"
#include "ui/options/pages.h"
#include "ui/rooms/menus.h"

using options::button;

namespace {

constexpr auto& state = _State.network.account;
constexpr auto& text = text_Row.network.account;

// The accounts can be entered from the network menu or from within a room, so the way out depends
// on where the player is now, not on how he came.
void Back() {
    if (mag->multi->Term__Status__Single()) UI__Menu__Network::Single__Start();
    else UI__Menu__Network::Room__Start(1);
}

// In a room the others know the player by his account, so he can sign out only while he is on his
// own.
bool Term__Logout() { return mag->multi->Term__Status__Single(); }

void Logout__Confirm() {
    // The row is dimmed in a room but keeps its tap, so the condition is asked again here.
    if (!Term__Logout()) return;
    // The session ends first, then the page changes, and the note comes last, over the page that
    // the player lands on.
    const auto yes = [] {
        _Cloudnest::Auth__Logout();
        Back();
        UI__Note::_Start(wording(text.logout.logged_Out));
    };
    ask(state.logout.confirm, text.logout.confirm.title, text.logout.confirm.content, yes, closes);
}

std::vector<Row> main_rows() {
    Row messages = button("Chat", text.online.message, Network__Account__Message_List::_Start);
    Row requests = button("Friend_Verify", text.online.verify, Network__Account__Verify::List);
    Row logout = button("Logout", text.online.logout, Logout__Confirm);
    // The manager's prompts include the requests, which have a badge of their own. With 5 prompts,
    // 2 of them requests, the messages show 3. The requests' badge must therefore be set first.
    requests.badge = mag->account->Requests();
    messages.badge = mag->account->Prompts() - requests.badge;
    logout.dim = !Term__Logout();
    return {messages,
            button("Friend_List", text.online.friend_List, Network__Account__Friend_List::_Start),
            requests,
            button("Add_Friend", text.online.add_Friend, Network__Account__Add_Friend::_Start),
            button("Friend_Blacklist", text.online.blacklist, Network__Account__Blacklist::_Start),
            button("Pimo_Head", text.online.my_Account, Network__Account__My_Account::_Start),
            logout};
}

std::vector<Row> offline_rows() {
    return {button("Pimo_Head", text.offline.login, Network__Account__Login::_Start),
            button("Sign_Up", text.offline.sign_Up, Network__Account__Sign_Up::_Start)};
}

const List_Page main_page{{.state = state.main, .title = text.online.title, .rows = main_rows, .parent = Back}};
const List_Page offline_page{
    {.state = state.offline, .title = text.offline.title, .rows = offline_rows, .parent = Back}};

// Chosen at each call, so the same way in or back leads to the right page after the player was
// signed in or out.
const List_Page& fitting() { return Global.account.logined ? main_page : offline_page; }

}  // namespace

void Network__Account__Main::_Start() { fitting().Open(); }
void Network__Account__Main::Return() { fitting().Return(); }

// The automatic sign-in may succeed at any time, and the service may end a session. What is being typed or waited for
// comes to its end first.
void Network__Account__Main::_Update() {
    constexpr auto own_Pages = any(state.main, state.message, state.friend_, state._verify, state.add_Friend,
                                   state.blacklist, state.my_Account, state.logout);
    // Signed in, only the offline page is wrong; signed out, each of the account's own pages is.
    // The pages for signing in or up are in neither group.
    const bool misplaced = Global.account.logined ? Main.state == state.offline : own_Pages(Main.state);
    // Nothing is remembered if typing or a wait holds this up: the next update finds the page
    // still misplaced and tries again.
    if (misplaced && typing().state == Typing::off && !Account_Wait::Term__Waiting()) Give_Way();
}

void Network__Account__Main::Give_Way() {
    // What was chosen there is kept on the way back, which may lead over two dialogs.
    constexpr auto choices = any(state.my_Account.detail.edit_Portrait, state.my_Account.privacy);
    // Three steps are enough for two dialogs and the page beneath them. The limit also ends the
    // loop if a way back stays among these pages; `_Start` follows in either case.
    for (int step = 0; step < 3 && choices(Main.state); ++step) screen_of(Main.state)->back();
    _Start();
    // Signing in needs no note here, as the page itself shows it.
    if (!Global.account.logined) UI__Note::_Start(wording(text.logout.logged_Out));
}
