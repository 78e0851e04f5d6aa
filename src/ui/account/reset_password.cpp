/*
 * Sends a mail for a new password to an address that is already known. The form leads to a
 * question, its yes to the request, and the answer comes back through the wait to Answered, which
 * shows the result. One security id ties the check before sending to the record made after a
 * success.
 */
#include "audio/sound_manager.h"
#include "core/manager.h"
#include "ui/account/form.h"
#include "ui/account/wait.h"
#include "ui/kit/ask.h"
#include "ui/kit/wording.h"

namespace {

constexpr auto& state = _State.network.account.reset_Password;
constexpr auto& text = text_Row.network.account.reset_Password;
constexpr auto security = Network__Account__Manager::forget__Password;

// A missing or wrong address is told here with its own words, and true keeps the wait from adding
// a second message. Other failures return false and get the plan's texts.
bool Answered(Outcome outcome) {
    if (outcome == Outcome::no_Mail || outcome == Outcome::wrong) {
        tell(state.reset.fail, text.fail.title, outcome == Outcome::wrong ? text.fail.content : text.no_Mail);
        return true;
    }
    if (outcome != Outcome::success) return false;
    mag->account->Security__Common(security);
    tell(state.reset.success, text.success.title, text.success.content, Network__Account__Main::_Start);
    mag->sound->Save();
    return true;
}

void Reset__Connect(const std::string& email) {
    if (Account_Wait::Try_Refuse(security, text.frequently)) return;
    const Account_Wait::Plan wait{.state = state.reset.connect,
                                  .progress = text.sending,
                                  .failed = state.reset.fail,
                                  .done = Answered,
                                  .fail = {text.fail.title, text_Row.network.account.sign_Up.fail.content}};
    _Cloudnest::Auth__Reset_Password(email, Account_Wait::Begin(wait));
}

void Reset__Confirm(const std::string& email) {
    ask(state.reset.confirm, text.confirm.title, text.confirm.content, [=] { Reset__Connect(email); });
}

}  // namespace

// The form has no rows, so what it passes on is ignored and the address given at the start is
// used.
void Network__Account__Reset_Password::_Start(const std::string& Email, Way_Back back) {
    Account_Form::Open({
        .state = state.email,
        .title = text.title,
        .button = text.bottom_Button,
        .hint = text.message,
        .next = [=](const std::string&) { Reset__Confirm(Email); },
        .back = back,
    });
}
