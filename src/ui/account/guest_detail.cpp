/*
 * Shows the profile of the guest selected in a room. The page opens at once with what the room
 * knows, filled up from the cache if the guest is there. Meanwhile the service is asked, and its
 * answer, if it succeeds, is shown in place of the first.
 */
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
// alone knows whose an e-mail is.
User Completed(User guest, const User& account) {
    guest.email = account.email;
    guest.register_Time = account.register_Time;
    // Only what the guest opens to friends is taken from the account; for other settings the
    // room's value stays.
    if (guest.privacy.gender == Profile::friend_) guest.gender = account.gender;
    if (guest.privacy.birthday == Profile::friend_) guest.birthday = account.birthday;
    return guest;
}

}  // namespace

User Network__Multiplayer__Guest__Detail::Guest(std::function<void(const User&)> Arrived) {
    User guest = User::Of_Guest(profile_of(Guest_Page::select));
    guest.last_Online = Time__Now();
    _Cloudnest::Database__User__Profile__Update(guest.uid, [=](Outcome outcome, const User& account) {
        if (outcome == Outcome::success) Arrived(Completed(guest, account));
    });
    const auto known = Account_Cache::User__Get(guest.uid);
    return known ? Completed(guest, *known) : guest;
}

void Network__Multiplayer__Guest__Detail::_Start() {
    // The guest may have left the room since he was selected.
    if (!actor(Guest_Page::select)) return Network__Multiplayer__Player_List::Return();
    const User guest = Guest([name = Guest_Page::select](const User& told) {
        // The answer may come late, so it counts only if this page is still open and the same
        // guest still selected.
        if (Main.state == state && Guest_Page::select == name) User_Detail::Show(told);
    });
    User_Detail::Open(state, User_Detail::guest, guest, Guest_Page::_Start);
}
