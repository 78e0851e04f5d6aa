#include "audio/sound_manager.h"
#include "core/global.h"
#include "core/manager.h"
#include "ui/account/form.h"
#include "ui/account/wait.h"
#include "ui/kit/ask.h"
#include "ui/kit/note.h"
#include "ui/kit/wording.h"

namespace {

constexpr auto& state = _State.network.account.my_Account.manage.change_Email;
constexpr auto& text = text_Row.network.account.my_Account.change_Email;
constexpr auto& common = text_Row.network.account.common;
constexpr auto security = Network__Account__Manager::change__Email;

bool Answered(Outcome outcome) {
    if (outcome == Outcome::taken) {
        tell(state.change.fail, text.change.used.title, text.change.used.content);
        return true;
    }
    if (outcome != Outcome::success) return false;
    mag->account->Security__Common(security);
    Network__Account__My_Account::Detail();
    UI__Note::_Start(wording(text.change.success));
    mag->sound->Save();
    return true;
}

void Change(const std::string& email) {
    if (Account_Wait::Try_Refuse(security, text.frequently)) return;
    const Account_Wait::Plan wait{.state = state.change.connect,
                                  .progress = common.changing,
                                  .failed = state.change.fail,
                                  .done = Answered,
                                  .fail = {text.change.used.title, text.change.fail.content}};
    mag->sound->Tap();
    _Cloudnest::Auth__Change_Email(email, Account_Wait::Begin(wait));
}

int Same_As_Now(const std::string& email) {
    return email == Global.account.email ? text.new_Email.same_Current_Email : Account_Form::fine;
}

void New_Email(const std::string&) {
    Account_Form::Open({
        .state = state.new_Email,
        .title = text.title,
        .button = common.bottom_Button__Change,
        .rows = {{Account_Form::Row::email, text.new_Email.email, text.new_Email.input__Email, "", Same_As_Now}},
        .next = Change,
        .back = Network__Account__My_Account::Change_Email,
    });
}

}  // namespace

void Network__Account__My_Account::Change_Email() {
    Account_Form::Password__Ask({.state = state.password, .title = text.title, .next = New_Email, .back = Manage});
}
