#include "audio/sound_manager.h"
#include "core/manager.h"
#include "ui/account/form.h"
#include "ui/account/wait.h"
#include "ui/kit/ask.h"
#include "ui/kit/wording.h"

namespace {

using Row = Account_Form::Row;
constexpr auto& state = _State.network.account.my_Account.manage.change_Password;
constexpr auto& text = text_Row.network.account.my_Account.change_Password;
constexpr auto& common = text_Row.network.account.common;
constexpr auto security = Network__Account__Manager::change__Password;

bool Answered(Outcome outcome) {
    if (outcome != Outcome::success) return false;
    mag->account->Security__Common(security);
    tell(state.change.success, text.change.success.title, text.change.success.content, Network__Account__Main::Return);
    mag->sound->Save();
    return true;
}

void Change(const std::string& password) {
    if (Account_Wait::Try_Refuse(security, text.frequently)) return;
    const Account_Wait::Plan wait{.state = state.change.connect,
                                  .progress = common.changing,
                                  .failed = state.change.fail,
                                  .done = Answered,
                                  .fail = {text.change.fail.title, text.change.fail.content}};
    mag->sound->Tap();
    _Cloudnest::Auth__Change_Password(password, Account_Wait::Begin(wait));
}

void Old_Password(const std::string& old);

void New_Password(const std::string& old) {
    const auto same = [=](const std::string& Text) { return Text == old ? text.new_.same_As_Old : Account_Form::fine; };
    Account_Form::Open({
        .state = state.new_Password,
        .title = text.title,
        .button = common.bottom_Button__Change,
        .rows = {{Row::new_Password, text.new_.new_Password, text.new_.input_New_Password, "", same},
                 Account_Form::Repeat()},
        .hint = common.characters_Limit,
        .next = Change,
        .back = [=] { Old_Password(old); },
    });
}

void Old_Password(const std::string& old) {
    Account_Form::Password__Ask({
        .state = state.old_Password,
        .title = text.title,
        .rows = {{Row::password, text.old.old_Password, text.old.input_Old_Password, old}},
        .next = New_Password,
        .back = Network__Account__My_Account::Manage,
    });
}

}  // namespace

void Network__Account__My_Account::Change_Password() { Old_Password(""); }
