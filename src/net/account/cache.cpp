// The files of an account, and those of them that tell of one other player each.
#include "net/account/cache.h"

#include "core/base_constants.h"
#include "core/base_files.h"
#include "core/base_strings.h"
#include "core/global.h"
#include "core/path.h"
#include "net/account/session.h"

namespace {

using Cache = Account_Cache;
using Uid_ = std::string_view;

// A file for each player, named by his id.
struct Shelf {
    const char* directory;

    std::string Path(Uid_ uid) const { return Cache::Path__Uid_(directory, uid); }
    bool Has(Uid_ uid) const { return file_exists(Path(uid)); }
    Fields Read(Uid_ uid) const { return Fields__Read(Files::File_Read_Text(Path(uid))); }
    void Remove(Uid_ uid) const { Cache::File__Write_(Path(uid), ""); }

    std::vector<std::string> Ids() const {
        std::vector<std::string> ids;
        for (const std::string& file : folder_list(Cache::Path_(directory)))
            if (std::string id = file.substr(0, file.size() - 4); file.ends_with(".txt") && Term__User_Id(id))
                ids.push_back(std::move(id));
        return ids;
    }
    bool Write(Uid_ uid, std::initializer_list<std::pair<const char*, std::string_view>> fields) const {
        std::string record;
        Fields__Append(record, "Uid", uid);
        for (const auto& [key, value] : fields) Fields__Append(record, key, value);
        return Cache::File__Write_(Path(uid), record);
    }
    // All else in the file stays as it is.
    bool Set(Uid_ uid, std::string_view key, std::string_view value) const {
        const std::string before = Files::File_Read_Text(Path(uid));
        if (before.empty()) return false;
        std::string record;
        for (const std::string_view piece : split(before, Constants::str_Partition))
            if (const auto parts = split(piece, Constants::str_Key); parts.size() > 1)
                Fields__Append(record, parts[0], parts[0] == key ? value : parts[1]);
        if (!Fields__Read(record).contains(key)) Fields__Append(record, key, value);
        return record == before || Cache::File__Write_(Path(uid), record);
    }
};
constexpr Shelf users{"/User"}, friends{"/Friend"}, requests{"/Verify"}, blocked{"/Blacklist"};

bool Term__Unseen(const Fields& request) { return request("Prompt") == "1"; }

}  // namespace

// ---- files

std::string Cache::Path_(std::string_view Below) {
    const std::string &own = Global.account.user_Id, server = Account_Session::Server();
    return Term__User_Id(own) && !server.empty() ? _Path.local.account + "/" + server + "/" + own + std::string(Below)
                                                 : "";
}

std::string Cache::Path__Uid_(std::string_view Directory, Uid_ Uid) {
    return Term__User_Id(Uid) ? Path_(std::string(Directory).append("/").append(Uid).append(".txt")) : "";
}

bool Cache::File__Write_(const std::string& P, std::string_view D) {
    if (P.empty()) return false;
    ++changes;
    if (D.empty()) return file_remove(P);
    return folder_make(P.substr(0, P.rfind('/'))) && Files::File_Write_Text(P, D);
}

// ---- profiles

std::optional<User> Cache::User__Get(Uid_ Uid) {
    if (!users.Has(Uid)) return {};
    return User__Shown(Uid);
}

User Cache::User__Shown(Uid_ Uid) {
    User user = User::Of_File(Uid, Files::File_Read_Text(users.Path(Uid)));
    user.reject = Term__Rejected(Uid);
    return user;
}

bool Cache::User__Add(User Fresh) {
    const User known = User__Shown(Fresh.uid);
    Fresh.custom_Name = known.custom_Name == known.user_Name ? Fresh.user_Name : known.custom_Name;
    return File__Write_(users.Path(Fresh.uid), Fresh.File());
}

// ---- friends

std::vector<std::string> Cache::Friend__Ids() { return friends.Ids(); }
bool Cache::Term__User__Is__Friend(Uid_ Uid) { return friends.Has(Uid); }
bool Cache::Term__Friend__Number__Limit() { return std::ssize(friends.Ids()) >= friend__Number__Limit; }
bool Cache::Term__Rejected(Uid_ Uid) { return friends.Read(Uid)("Reject") == "1"; }

std::vector<User> Cache::Friends() {
    std::vector<User> all;
    for (const std::string& uid : friends.Ids())
        if (users.Has(uid)) all.push_back(User__Shown(uid));  // else his profile is still on its way
    return all;
}

bool Cache::Friend__Add(Uid_ Uid, std::string_view Time_Add, bool Reject) {
    return friends.Write(Uid, {{"Time_Add", Time__Clean(Time_Add)},
                               {"Reject", Strings::Bool__To__String(Reject)},
                               {"Time_Last_Contact", Time__Now()}});
}

bool Cache::Friend__Rename(Uid_ Uid, std::string_view Custom_Name) {
    return users.Set(Uid, "Custom_Name", Text__Clean(Custom_Name, User::message_Limit));
}
void Cache::Friend__Reject(Uid_ Uid, bool Reject) { friends.Set(Uid, "Reject", Strings::Bool__To__String(Reject)); }
void Cache::Friend__Update__Date_Last_Contact(Uid_ Uid) { friends.Set(Uid, "Time_Last_Contact", Time__Now()); }
void Cache::Friend__Remove(Uid_ Uid) { friends.Remove(Uid); }

// ---- requests

std::vector<Request> Cache::Requests() {
    std::vector<Request> all;
    for (const std::string& uid : requests.Ids()) {
        const Fields file = requests.Read(uid);
        all.push_back({User__Shown(uid), Time__Clean(file("Time_Verify")),
                       Text__Clean(file("Content"), User::message_Limit), Term__Unseen(file)});
    }
    return all;
}

bool Cache::Term__Verify(Uid_ Uid, std::string_view Time, std::string_view Content) {
    const Fields file = requests.Read(Uid);
    return !file.empty() && file("Time_Verify") == Time__Clean(Time) &&
           file("Content") == Text__Clean(Content, User::message_Limit);
}

bool Cache::Verify__Add(Uid_ Uid, std::string_view Time, std::string_view Content) {
    return requests.Write(Uid, {{"Time_Verify", Time__Clean(Time)},
                                {"Content", Text__Clean(Content, User::message_Limit)},
                                {"Time_Update", Time__Now()},
                                {"Prompt", "1"}});
}

int Cache::Verify__Prompts() {
    return std::ranges::count_if(requests.Ids(), [](Uid_ uid) { return Term__Unseen(requests.Read(uid)); });
}

void Cache::Verify__Prompt__Remove(Uid_ Uid) { requests.Set(Uid, "Prompt", "0"); }
void Cache::Verify__Remove(Uid_ Uid) { requests.Remove(Uid); }

// ---- the blocked

std::vector<Blocked> Cache::Blacklist() {
    std::vector<Blocked> all;
    for (const std::string& uid : blocked.Ids())
        all.push_back({User__Shown(uid), Time__Clean(blocked.Read(uid)("Time_Add"))});
    return all;
}

std::vector<std::string> Cache::Blacklist__Ids() { return blocked.Ids(); }
bool Cache::Term__Blacklisted(Uid_ Uid) { return blocked.Has(Uid); }
void Cache::Blacklist__Add(Uid_ Uid, std::string_view Time_Add) {
    blocked.Write(Uid, {{"Time_Add", Time__Clean(Time_Add)}});
}
void Cache::Blacklist__Remove(Uid_ Uid) { blocked.Remove(Uid); }
