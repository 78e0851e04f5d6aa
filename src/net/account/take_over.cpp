#include "net/account/take_over.h"

#include "core/global.h"
#include "core/path.h"
#include "engine/file.h"
#include "engine/store.h"
#include "engine/store_batch.h"
#include "net/account/cache.h"
#include "net/account/session.h"

namespace {

constexpr const char *key_Server = "Account__Taken_Over__Server", *key_Time = "Account__Taken_Over__Time";

// All that is known of an account that was signed out is which service the game used last.
void Note() {
    const std::string stored = Account_Session::Server();
    if (store_has(key_Server) || std::ranges::none_of(folder_list(_Path.local.account), Term__User_Id)) return;
    store_batch([&] {
        return store_set(key_Server, stored.empty() ? Account_Post::Server() : stored) &&
               store_set(key_Time, Time__Now());
    });
}

// No room let such a player in, and the service refused his name along with it.
void Birthday() {
    auto& [day, month, year] = Global.account.birthday;
    int real = day;
    Arithmetic::Date_Check(year, month, real);
    if (real == day) return;
    Global::Save(day, real);
    _Cloudnest::Database__User__Basic__Set();
}

}  // namespace

void Account_Take_Over::Begin() {
    Note();
    times_Without_Zone = store_text(key_Time).value_or("");
    Folder();
    Birthday();
}

void Account_Take_Over::Folder() {
    const std::string before = _Path.local.account + "/" + Global.account.user_Id, now = Account_Cache::Path_("");
    if (now.empty() || store_text(key_Server) != Account_Session::Server()) return;
    if (!folder_exists(before) || folder_exists(now) || !folder_make(now.substr(0, now.rfind('/')))) return;
    file_rename(before, now);
}
