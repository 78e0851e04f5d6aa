// The list of friends, by the names that the player knows them by.
#include "audio/sound_manager.h"
#include "core/manager.h"
#include "core/state_ids.h"
#include "engine/letter_case.h"
#include "net/account/cache.h"
#include "ui/account/pages.h"
#include "ui/account/user_list.h"
#include "ui/kit/note.h"
#include "ui/kit/wording.h"

namespace {

constexpr auto& text = text_Row.network.account;

// Makes the rows from the cache at each call, so a renamed friend moves to his new place when the
// list asks again.
std::vector<User_Row> friend_rows() {
    std::vector<User_Row> rows;
    for (const User& user : Account_Cache::Friends())
        rows.push_back({.user = user, .name = user.custom_Name, .muted = user.reject});
    // Case does not count: "ann" and "Ann" fold alike, and then the uid decides. So friends of the
    // same name keep their order from one call to the next.
    std::ranges::sort(rows, {}, [](const User_Row& row) { return std::pair{case_folded(row.name), row.user.uid}; });
    return rows;
}

// `open` names the list within its own definition. That works because it is used only on the way
// back from a profile, when the list has long been made.
const User_List list{
    .state = _State.network.account.friend_.list,
    .title = text.friend_List.title,
    .empty = text.friend_List.no_Friend,
    .icon = "UI_Menu_Icon_Friend_List",
    .form = User_List::one_Line,
    .rows = friend_rows,
    .open = [](const std::string& Uid) { Network__Account__Friend_Profile::Main(Uid, [] { list.Return(); }); },
    .add = Network__Account__Add_Friend::_Start,
    .limit = Account_Cache::friend__Number__Limit,
    .back = Network__Account__Main::_Start,  // the page of its button, however the player came here
};

}  // namespace

void Network__Account__Friend_List::_Start() { list.Open(); }

// True means that the player has been told already and the caller only has to stop.
bool Network__Account__Friend_List::Try_Refuse() {
    if (!Account_Cache::Term__Friend__Number__Limit()) return false;
    UI__Note::_Start(wording(text.common.friend_Number_Max), UI__Note::_time._short);
    mag->sound->Tap();
    return true;
}
