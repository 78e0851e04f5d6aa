/*
 * Runs the pages of the player's own account: the menu, its page for changing or deleting the
 * account, and the pens on the own profile. The page of the profile is kept in `detail_Page`: a
 * pen stores it before it opens something that leads back through `Self::Detail`, and the menu
 * sets it to the first.
 */
#include "ui/account/my_account.h"

#include "audio/sound_manager.h"
#include "core/manager.h"
#include "engine/ability.h"
#include "net/multiplayer.h"
#include "ui/account/detail.h"
#include "ui/account/wait.h"
#include "ui/kit/note.h"
#include "ui/kit/text_entry.h"
#include "ui/options/options.h"
#include "ui/options/pages.h"
#include "ui/options/privacy.h"

namespace {

using Self = Network__Account__My_Account;
using options::button;

constexpr auto& state = _State.network.account.my_Account;
constexpr auto& text = text_Row.network.account.my_Account;
constexpr auto& detail_Text = text_Row.network.account.user_Detail;

int detail_Page = 1;  // while one of its pens' pages is open

// `Self::Detail` alone would open the page that a pen left behind, so the way from the menu starts
// over.
void To__Detail() {
    detail_Page = 1;
    Self::Detail();
}

void To__Privacy() {
    Privacy::Open(
        {.list = state.privacy.list, .set = state.privacy.set, .of = Privacy::account, .parent = Self::_Start});
}

std::vector<Row> main_rows() {
    return {button("Pimo_Head", text._main.detail, To__Detail), button("Security", text._main.privacy, To__Privacy),
            button("Gear", text._main.manage, Self::Manage)};
}
const List_Page main_page{{state.main, text._main.title, main_rows, List_Page::three, Network__Account__Main::Return}};

// A room knows the player by this account, so it stays as it is there.
std::vector<Row> manage_rows() {
    std::vector rows{button("Change_Email", text._manage.change_Email, Self::Change_Email),
                     button("Change_Password", text._manage.change_Password, Self::Change_Password),
                     button("Trash_Can", text._manage.delete_Account, Self::Delete_Account)};
    if (mag->multi->Term__Status__Single()) {
        // The colour goes to the last row, so deleting the account has to stay at the end of the
        // list.
        rows.back().text = "[D01818]" + rows.back().text + "[-]";
        return rows;
    }
    // In a room the rows stay visible but lose their taps as well as their colour, so none of the
    // three can be opened.
    for (Row& row : rows) {
        row.dim = true;
        row.tap = nullptr;
    }
    return rows;
}
const List_Page manage_page{{state.manage.main, text._manage.title, manage_rows, List_Page::three, Self::_Start}};

void Detail__Introduce__Set(const std::string& Text) {
    // An unchanged text is neither saved nor sent, and does not count towards the next refusal.
    if (Text == Global.account.introduce) return;
    // Saving comes first, since the profile shown next and the text sent to the service are taken
    // from what is stored, not from `Text`.
    UI__Note::Check__Saved(Global::Save(Global.account.introduce, Text));
    User_Detail::Show(User::Own());
    _Cloudnest::Database__User__Introduce__Set();
    mag->account->Security__Common(Network__Account__Manager::introduce);
}

}  // namespace

void Self::_Start() { main_page.Open(); }
void Self::Manage() { manage_page.Open(); }
void Self::Detail() { User_Detail::Open(state.detail.main, User_Detail::own, User::Own(), _Start, detail_Page); }

void Own_Profile::Edit__Basic() {
    // Has to be read while the profile is still open, before the next page takes its place.
    detail_Page = User_Detail::Page();
    UI__Menu__Option::Profile__Start(Self::Detail);
}

void Own_Profile::Edit__Portrait() {
    detail_Page = User_Detail::Page();
    Network__Account__My_Account__Portrait_Edit::_Start();
}

void Own_Profile::Edit__Introduce() {
    // Refused before the typing starts, so no text is written in vain.
    if (Account_Wait::Try_Refuse(Network__Account__Manager::introduce, detail_Text.frequently)) return;
    mag->sound->Tap();
    // Where there is no typing, the tap is heard and nothing opens.
    if (!ability().typing) return;
    // A new account has the invitation for its introduction, which nobody wants to go on with.
    const std::string invitation = wording(detail_Text._introduce.content), &now = Global.account.introduce;
    Text_Entry::Open(state.detail.keyboard, {.title = invitation,
                                             .text = now == invitation ? "" : now,
                                             .limit = User::intro_Limit,
                                             .done = Detail__Introduce__Set});
}
