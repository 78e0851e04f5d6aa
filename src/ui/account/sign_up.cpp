/*
 * Leads a new player through two forms, first the address and then the password typed twice, and
 * sends both to the server. Each form hands its values on by capture, so nothing is kept between
 * visits. The answer comes back through the wait to Answered, which shows the outcome and, after a
 * success, leads to the account's main page.
 */
#include "audio/sound_manager.h"
#include "core/global.h"
#include "core/manager.h"
#include "ui/account/form.h"
#include "ui/account/wait.h"
#include "ui/kit/ask.h"
#include "ui/kit/wording.h"

namespace {

constexpr auto& state = _State.network.account.sign_Up;
constexpr auto& text = text_Row.network.account.sign_Up;
constexpr auto security = Network__Account__Manager::sign_Up;

// Only a taken address is judged by the outcome. Otherwise being logged in decides, so even
// no_Answer ends in the success message if the login stands. False hands the failure to the wait.
bool Answered(Outcome outcome) {
    if (outcome == Outcome::taken) {
        tell(state._sign_Up.fail, text.fail.title, text.exist.content);
        return true;
    }
    // The time may run out while the profile is still being written: the account stands all the same.
    if (!Global.account.logined) return false;
    mag->account->Security__Common(security);
    tell(state._sign_Up.success, text.success.title, text.success.content, Network__Account__Main::_Start);
    mag->sound->Save();
    return true;
}

// The limit is checked before the wait opens; Answered records the attempt only if it succeeded.
void Sign_Up(const std::string& email, const std::string& password) {
    if (Account_Wait::Try_Refuse(security, text.frequently)) return;
    const Account_Wait::Plan wait{.state = state._sign_Up.connect,
                                  .progress = text.registering,
                                  .failed = state._sign_Up.fail,
                                  .done = Answered,
                                  .fail = {text.fail.title, text.fail.content}};
    mag->sound->Tap();
    _Cloudnest::Auth__Sign_Up(email, password, Account_Wait::Begin(wait));
}

void Email(const std::string& email);

// The first row is marked as a new password, and the second repeats it. Going back passes the
// address along, so it need not be typed again.
void Password(const std::string& email) {
    Account_Form::Row first = Account_Form::Password();
    first.kind = Account_Form::Row::new_Password;
    Account_Form::Open({
        .state = state.password,
        .title = text.title,
        .button = text.bottom_Button_2,
        .rows = {first, Account_Form::Repeat()},
        .hint = text_Row.network.account.common.characters_Limit,
        .next = [=](const std::string& password) { Sign_Up(email, password); },
        .back = [=] { Email(email); },
    });
}

void Email(const std::string& email) {
    Account_Form::Open({
        .state = state.email,
        .title = text.title,
        .button = text_Row.menu.common.bottom_Button.next,
        .rows = {Account_Form::Email(email)},
        .hint = text.can_Change_Later,
        .next = Password,
        .back = Network__Account__Main::_Start,
    });
}

}  // namespace

void Network__Account__Sign_Up::_Start() { Email(""); }
