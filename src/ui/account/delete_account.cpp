/*
 * Takes the player through deleting his account: he gives his password, answers a confirming
 * question, and only then does Delete send the request, whose outcome goes to Answered.
 */
#include "ui/account/form.h"
#include "ui/account/wait.h"
#include "ui/kit/ask.h"
#include "ui/kit/menu.h"
#include "ui/kit/note.h"
#include "ui/kit/wording.h"
#include "ui/rooms/menus.h"

namespace {

constexpr auto& state = _State.network.account.my_Account.manage.delete_Account;
constexpr auto& text = text_Row.network.account.my_Account.delete_Account;

bool Answered(Outcome outcome) {
    if (outcome != Outcome::success) return false;
    UI__Menu__Network::Single__Start();
    UI__Note::_Start(wording(text.delete_.success));
    return true;
}

void Delete() {
    _Cloudnest::Auth__Delete_Account(Account_Wait::Begin({
        .state = state.delete_.connect,
        .progress = text_Row.menu.common.data.delete_.progress,
        .failed = state.delete_.fail,
        .done = Answered,
        .fail = {text_Row.network.common.connect.fail.title, text.delete_.fail.content},
    }));
}

// The password is not needed any more: Password__Ask calls next only after
// _Cloudnest::Term__Password has accepted it.
void Confirm(const std::string&) { ask(state.confirm, text.confirm.title, text.confirm.content, Delete, closes); }

}  // namespace

void Network__Account__My_Account::Delete_Account() {
    Account_Form::Password__Ask({.state = state.password, .title = text.title, .next = Confirm, .back = Manage});
}
