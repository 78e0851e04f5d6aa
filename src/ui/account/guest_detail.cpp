#include "character/actor.h"
#include "core/main.h"
#include "core/state_ids.h"
#include "net/account/cache.h"
#include "net/cloudnest.h"
#include "net/room/members.h"
#include "ui/account/detail.h"
#include "ui/rooms/menus.h"

namespace {

using Guest_Page = Network__Multiplayer__Guest__Profile;
constexpr int state = _State.network.multiplayer.common.menu.guest_Detail;

// A room is told only what everybody may see, and by the guest himself. The service has what is for friends, too, and
// knows whose an e-mail is.
User Completed(User guest, const User& account) {
    guest.email = account.email;
    guest.register_Time = account.register_Time;
    if (guest.privacy.gender == Profile::friend_) guest.gender = account.gender;
    if (guest.privacy.birthday == Profile::friend_) guest.birthday = account.birthday;
    return guest;
}

}  // namespace

void Network__Multiplayer__Guest__Detail::_Start() {
    if (!actor(Guest_Page::select)) return Network__Multiplayer__Player_List::Return();
    User guest = User::Of_Guest(profile_of(Guest_Page::select));
    guest.last_Online = Time__Now();
    const auto known = Account_Cache::User__Get(guest.uid);
    User_Detail::Open(state, User_Detail::guest, known ? Completed(guest, *known) : guest, Guest_Page::_Start);
    const auto arrived = [guest, name = Guest_Page::select](Outcome outcome, const User& account) {
        if (outcome == Outcome::success && Main.state == state && Guest_Page::select == name)
            User_Detail::Show(Completed(guest, account));
    };
    _Cloudnest::Database__User__Profile__Update(guest.uid, arrived);
}
