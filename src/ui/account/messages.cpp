// The conversations, the newest first.
#include "core/state_ids.h"
#include "engine/clock.h"
#include "net/account/cache.h"
#include "text/date.h"
#include "text/language.h"
#include "ui/account/pages.h"
#include "ui/account/user_list.h"

namespace {

using Message_List = Network__Account__Message_List;

constexpr auto& text = text_Row.network.account.message.list;

std::string when(std::string_view Digits) {
    const Moment at = DateTimes(Digits);
    const Local_Time now = local_time();
    // Today's messages show the time and older ones the date. Year and month are compared too, or
    // the 5th of last month would pass for today on the 5th.
    if (at.year == now.year && at.month == now.month && at.day == now.day)
        return _Localization::Datetime__Time(at.hour, at.minute, at.second);
    return _Localization::Datetime__Year(at.year, at.month, at.day);
}

std::vector<User_Row> conversation_rows() {
    std::vector<User_Row> rows;
    // The rows keep the order in which the cache gives the conversations. The values are given by
    // position, so they must follow the order of the fields in `User_Row`.
    for (const auto& [user, time, content, prompt] : Account_Cache::Conversations())
        rows.push_back({user, user.custom_Name, time, when(time), content, prompt, user.reject});
    return rows;
}

void Chat(const std::string& Uid) {
    // Somebody who is no longer in the cache cannot be opened, and the tap does nothing. From the
    // chat the way leads back to the page of the list that was shown, not to its start.
    if (Account_Cache::User__Get(Uid)) Network__Account__Message_Chat::_Start(Uid, Message_List::Return);
}

void Remove(const std::string& Uid) { Account_Cache::Message_List__Remove(Uid); }

const User_List list{.state = _State.network.account.message.list,
                     .title = text.title,
                     .empty = text.no_New_Message,
                     .icon = "UI_Menu_Icon_Chat",
                     .form = User_List::two_Lines,
                     .rows = conversation_rows,
                     .open = Chat,
                     .remove = Remove,
                     .limit = User_List::uncounted};

}  // namespace

void Message_List::_Start() { list.Open(); }
void Message_List::Return() { list.Return(); }
