// Asking somebody to be a friend, with a few words: one who was found, or a guest in the room.
#include "audio/sound_manager.h"
#include "core/global.h"
#include "core/main.h"
#include "core/manager.h"
#include "core/state_ids.h"
#include "net/account/cache.h"
#include "net/room/members.h"
#include "ui/account/card.h"
#include "ui/account/wait.h"
#include "ui/kit/note.h"
#include "ui/kit/text_entry.h"
#include "ui/kit/wording.h"
#include "ui/rooms/menus.h"

namespace {

using Add_Friend = Network__Account__Add_Friend;
using Account = Network__Account__Manager;
using Guest_Page = Network__Multiplayer__Guest__Profile;

constexpr auto& state = _State.network.account.add_Friend;
constexpr auto& text = text_Row.network.account.add_Friend;
// Holds for the words typed and for the suggested ones alike.
constexpr int length_Limit = 50;

User addressee;
std::string message;
// Whether `message` has gone out to `addressee`. The card's look and the next Submit depend on it.
bool submitted = false;
std::function<void(bool Submitted)> way_Back;

// The typed words are stored before the refresh, which fills the card from `message` again.
void Input__Input_Field() {
    const auto done = [](const std::string& Typed) {
        message = Typed;
        User_Card::Refresh();
    };
    mag->sound->Tap();
    Text_Entry::Open(state.submit.keyboard,
                     {.title = wording(text.title), .text = message, .limit = length_Limit, .done = done});
}

// False leaves it to the wait to show the failure. The flag has to be set before the refresh, as
// the card then swaps the field and the button for a confirmation.
bool Submitted(Outcome outcome) {
    if (outcome != Outcome::success) return false;
    submitted = true;
    mag->account->Security__Common(Account::user__Submit);
    mag->sound->Tap();
    User_Card::Refresh();
    return true;
}

// The limit is asked about first, so a refusal opens no wait. An attempt counts toward it only in
// Submitted, once it has succeeded.
void Input__Submit() {
    if (Account_Wait::Try_Refuse(Account::user__Submit, text.submit.frequently)) return;
    const Account_Wait::Plan wait{.state = state.submit.submitting,
                                  .progress = text.submit.submitting,
                                  .failed = state.submit.fail,
                                  .done = Submitted,
                                  .fail = {text.submit.fail.title, text.submit.fail.content}};
    mag->sound->Tap();
    _Cloudnest::Database__Add_Friend__Submit(addressee.uid, message, Account_Wait::Begin(wait));
}

// `fill` reads the globals anew at each refresh, so the same card serves before and after sending.
// The details come back through Open, which leaves the message and the flag as they were.
void Open() {
    const auto fill = [](User_Card& card) {
        const auto detail = [] { User_Detail::Open(state.detail, User_Detail::found, addressee, Open); };
        const float from = submitted ? 29 : User_Card::top;
        card.Show(addressee, {.whose = User_Detail::found, .detail = detail, .from = from});
        if (submitted) return card.Tells(text.submit.submitted);
        card.Says(message, Input__Input_Field);
        card.Below({{"UI_Menu_Icon_Send", text.submit.submit, Input__Submit, Menu_Button::leading}});
    };
    User_Card::Open(
        {.state = state.submit.main, .title = text.title, .fill = fill, .back = [] { way_Back(submitted); }});
}

void Note(int Text) { UI__Note::_Start(wording(Text), UI__Note::_time._short); }

}  // namespace

// A message that was not sent stays for the next call, and one that was sent gives way to the
// suggested words. The reset must come before Open, or the card would still show the confirmation.
void Add_Friend::Submit(const User& user, std::function<void(bool Submitted)> back) {
    if (Network__Account__Friend_List::Try_Refuse()) return;
    addressee = user;
    if (submitted) Message__Reset();
    way_Back = std::move(back);
    Open();
}

void Add_Friend::Message__Reset() {
    message = cut16(wording(text.submit.input_Field), length_Limit);
    submitted = false;
}

// The player's own uid is compared only when logged in. A guest without a uid is turned down as
// well.
bool Add_Friend::Term__Guest() {
    const Profile& guest = profile_of(Guest_Page::select);
    const bool oneself = Global.account.logined && guest.uid == User::Own().uid;
    return guest.logined && !guest.uid.empty() && !oneself && !Account_Cache::Term__User__Is__Friend(guest.uid);
}

// The first obstacle found is the one told. At the last test only an empty uid or the player's own
// can still fail, and then nothing happens. Unlike Submit alone, this starts with the suggested
// words each time.
void Add_Friend::Input__Guest() {
    constexpr auto& guest_Text = text_Row.network.multiplayer.common.menu.guest_Profile;
    const Profile& guest = profile_of(Guest_Page::select);
    if (!Global.account.logined) Note(text_Row.network.common.other.login_First);
    else if (!guest.logined) Note(guest_Text.other_No_Login);
    else if (Account_Cache::Term__User__Is__Friend(guest.uid)) Note(guest_Text.already_Friend);
    else if (Term__Guest()) {
        Message__Reset();
        // Fuller details may come late. They are dropped if the player has turned to somebody else
        // meanwhile, and the card is redrawn only while it is on the screen; otherwise they wait
        // in `addressee` for the next fill.
        const auto arrived = [](const User& told) {
            if (addressee.uid != told.uid) return;
            addressee = told;
            if (Main.state == state.submit.main) User_Card::Refresh();
        };
        Submit(Network__Multiplayer__Guest__Detail::Guest(arrived), [](bool) { Guest_Page::_Start(); });
    }
}
