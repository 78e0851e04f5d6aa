/*
 * Signs the player in over two pages, the address first and then the password. The address travels
 * along in the pages' functions, so going back finds it typed in again. `Login` then sends both to
 * the service behind a waiting page, and `Answered` takes what comes back.
 */
#include "audio/sound_manager.h"
#include "core/manager.h"
#include "ui/account/form.h"
#include "ui/account/wait.h"
#include "ui/kit/ask.h"
#include "ui/kit/note.h"
#include "ui/kit/wording.h"

namespace {

constexpr auto& state = _State.network.account.login;
constexpr auto& text = text_Row.network.account.login;
constexpr auto security = Network__Account__Manager::login;

// True means that the outcome is dealt with here. False leaves it to the wait, which has its own
// texts for a failure, so that only a wrong address or password gets the message below.
bool Answered(Outcome outcome) {
    if (outcome == Outcome::wrong) {
        tell(state._login.fail, text.fail.title, text.fail.content);
        return true;
    }
    if (outcome != Outcome::success) return false;
    mag->account->Security__Common(security);
    Network__Account__Main::_Start();
    UI__Note::_Start(wording(text.success));
    mag->sound->Save();
    return true;
}

void Login(const std::string& email, const std::string& password) {
    // Comes before the waiting page opens and before anything is sent.
    if (Account_Wait::Try_Refuse(security, text.frequently)) return;
    const Account_Wait::Plan wait{.state = state._login.connect,
                                  .progress = text.logging_In,
                                  .failed = state._login.fail,
                                  .done = Answered,
                                  .fail = {text.fail.title, text_Row.network.account.sign_Up.fail.content}};
    mag->sound->Tap();
    _Cloudnest::Auth__Login(email, password, Account_Wait::Begin(wait));
}

// Declared ahead because the two pages lead to each other: the address on to the password, and the
// password back.
void Email(const std::string& email);

void Password(const std::string& email) {
    Account_Form::Open({
        .state = state.password,
        .title = text.title,
        .button = text.bottom_Button_2,
        .rows = {Account_Form::Password()},
        .next = [=](const std::string& password) { Login(email, password); },
        .back = [=] { Email(email); },
        .forgot = [=] { Network__Account__Reset_Password::_Start(email, [=] { Password(email); }); },
    });
}

void Email(const std::string& email) {
    Account_Form::Open({
        .state = state.email,
        .title = text.title,
        .button = text_Row.menu.common.bottom_Button.next,
        .rows = {Account_Form::Email(email)},
        .next = Password,
        .back = Network__Account__Main::_Start,
    });
}

}  // namespace

void Network__Account__Login::_Start() { Email(""); }
