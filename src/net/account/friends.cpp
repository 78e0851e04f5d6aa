// Finding, asking and answering other players, and what the player decides about them.
#include "core/global.h"
#include "engine/clock.h"
#include "net/account/chores.h"
#include "net/account/news.h"
#include "net/account/pending.h"
#include "net/account/session.h"

namespace {

using Cache = Account_Cache;
using Pending = Account_Pending;
using Post = Account_Post;
using Reply = Account_Reply;
using Session = Account_Session;

constexpr std::size_t profile_Number = 5;  // documents, of six, that make a profile
constexpr int profile_Fresh = 180;         // seconds

std::string Path__About_Me(const std::string& uid, const char* collection) {
    return Path__User(uid, collection + ("/" + Global.account.user_Id));
}

// Two players are friends only if each has the other.
void Search__Found(const User& user, _Cloudnest::Found found) {
    if (!Cache::Term__User__Is__Friend(user.uid)) return found(Outcome::success, user);
    Cache::User__Add(user);
    Session::Call(Post::Get(Path__About_Me(user.uid, "friend")), [=](const Reply& reply) {
        if (reply.fields.empty()) found(reply.Means(), user);
        else found(Outcome::friends, Cache::User__Shown(user.uid));
    });
}

}  // namespace

void _Cloudnest::Database__User__Profile__Update(const std::string& Uid, Found found) {
    if (!Term__User_Id(Uid)) return found(Outcome::no_User, {});
    Session::Call(Post::List(Path__User(Uid, "profile")), [=](const Reply& profile) {
        if (profile.documents.size() < profile_Number) found(profile.Means({{200, Outcome::no_User}}), {});
        else found(Outcome::success, User::Of_Documents(Uid, profile.documents));
    });
}

void _Cloudnest::Database__Add_Friend__Search(const std::string& Email, Found found) {
    if (!Term__Email__Format(Email)) return found(Outcome::no_User, {});
    Session::Call(Post::Get("user/email/email/" + Email), [=](const Reply& entry) {
        const std::string uid = entry.fields("uid");
        if (!Term__User_Id(uid)) return found(entry.Means({{200, Outcome::no_User}, {400, Outcome::no_User}}), {});
        Database__User__Profile__Update(uid, [=](Outcome outcome, const User& user) {
            if (outcome == Outcome::success) Search__Found(user, found);
            else found(outcome, user);
        });
    });
}

void _Cloudnest::Database__Add_Friend__Submit(const std::string& Uid, const std::string& Content, Done done) {
    if (!Term__User_Id(Uid)) return done(Outcome::no_User);
    const Fields request{{"time", Time__Now()}, {"content", Text__Clean(Content, User::message_Limit)}};
    Session::Call(Post::Set(Path__About_Me(Uid, "verify_request"), request), [=](const Reply& reply) {
        if (reply.ok()) {  // the service has lifted the block
            Pending::Forget(Path__Own("blacklist/" + Uid));
            Cache::Blacklist__Remove(Uid);
        }
        done(reply.Means({{404, Outcome::no_User}}));
    });
}

void _Cloudnest::Database__Verify__Add(const std::string& Uid, Done done) {
    if (!Term__User_Id(Uid)) return done(Outcome::no_User);
    const std::string now = Time__Now(), path = Path__About_Me(Uid, "verify_receive");
    Session::Call(Post::Set(path, {{"type", "pass"}, {"time", now}}), [=](const Reply& reply) {
        if (reply.ok()) {
            Pending::Forget(path);
            Pending::Forget(Path__Own("friend/" + Uid));
            Cache::Friend__Add(Uid, now, /*Reject=*/false);
            Account_News::Friend__Add__New(Uid, now);
            Cache::Verify__Remove(Uid);
        }
        done(reply.Means({{404, Outcome::no_User}, {409, Outcome::full}}));
    });
}

// Each of these is noted for the service first: should the game end in between, the next refresh mends the cache.

void _Cloudnest::Database__Decline(const std::string& Uid) {
    if (!Term__User_Id(Uid)) return;
    Pending::Set(Path__About_Me(Uid, "verify_receive"), {{"type", "decline"}, {"time", Time__Now()}});
    Cache::Verify__Remove(Uid);
}

void _Cloudnest::Database__Friend__Reject(const std::string& Uid, bool Reject) {
    if (!Cache::Term__User__Is__Friend(Uid)) return;
    Pending::Set(Path__Own("friend/" + Uid), {{"reject", Reject ? "1" : "0"}});
    Cache::Friend__Reject(Uid, Reject);
}

void _Cloudnest::Database__Friend__Remove(const std::string& Uid) {
    if (!Term__User_Id(Uid)) return;
    Pending::Delete(Path__Own("friend/" + Uid));
    Cache::Friend__Remove(Uid);
    Cache::Message__Clear(Uid);
    Cache::Message_List__Remove(Uid);
}

void _Cloudnest::Database__Friend__Blacklist(const std::string& Uid) {
    if (!Term__User_Id(Uid)) return;
    const std::string now = Time__Now();
    Pending::Set(Path__Own("blacklist/" + Uid), {{"add_time", now}});
    Cache::Blacklist__Add(Uid, now);
    Cache::Verify__Remove(Uid);
}

void _Cloudnest::Database__Blacklist_Relieve(const std::string& Uid) {
    if (!Term__User_Id(Uid)) return;
    Pending::Delete(Path__Own("blacklist/" + Uid));
    Cache::Blacklist__Remove(Uid);
}

void _Cloudnest::Database__Last_Online__Get(const std::string& Uid) {
    if (!Term__User_Id(Uid)) return;
    Account_Chores::Soon(Post::Get(Path__User(Uid, "profile/last_online")), [Uid](const Reply& reply) {
        std::optional<User> user = Cache::User__Get(Uid);
        if (!user || reply.fields.empty()) return;
        user->Take({{"last_online", reply.fields}});
        Cache::User__Add(*user);
    });
}

void _Cloudnest::User__Update(const std::string& Uid) {
    static std::map<std::string, std::int64_t> read;  // when, by the file's path
    const std::string file = Cache::Path__Uid_("/User", Uid);
    if (file.empty() || std::abs(clock_seconds() - read[file]) < profile_Fresh) return;
    Account_Chores::Soon(Post::List(Path__User(Uid, "profile")), [=](const Reply& reply) {
        if (reply.documents.size() < profile_Number) return;
        if (Cache::User__Add(User::Of_Documents(Uid, reply.documents))) read[file] = clock_seconds();
    });
}
