#pragma once
#include <functional>
#include <string>

struct User;

// How a call to the service ended.
enum class Outcome {
    success,
    fail,       // for a reason that is none of these
    no_Answer,  // nobody is there
    untrusted,  // somebody is, with the wrong certificate
    expired,    // the same, with one whose time is over
    too_Often,
    wrong,    // e-mail or password
    taken,    // the e-mail has an account
    no_Mail,  // this service sends none
    no_User,
    friends,  // already
    full,     // one of the two has all the friends that one can have
};

// The gateway to accounts and their documents. No call waits. Each stores what it has brought about, in the settings
// and the cache, and then runs its completion once, on the main thread; that holds also when the page has given up.
// Only what is still on its way when the player signs in or out anew is dropped.
struct _Cloudnest {
    using Done = std::function<void(Outcome)>;
    using Found = std::function<void(Outcome, const User&)>;
    static constexpr struct { int min, max; } password_Length{6, 20};

    // ---- account/session.cpp

    static bool Init();  // begins the automatic sign-in
    // The next two succeed when the player is signed in, and the profile is read or made.
    static void Auth__Sign_Up(const std::string& Email, const std::string& Password, Done);
    static void Auth__Login(const std::string& Email, const std::string& Password, Done);
    static void Auth__Logout();
    static void Auth__Reset_Password(const std::string& Email, Done);
    static void Auth__Change_Email(const std::string& New_Email, Done);
    static void Auth__Change_Password(const std::string& New_Password, Done);
    static void Auth__Delete_Account(Done);              // and signs out
    static bool Term__Password(std::string_view Typed);  // it is the account's

    // ---- account/pending.cpp: what `Global.account` holds now, repeated until the service has it

    static void Database__User__Basic__Set();  // name, gender and birthday
    static void Database__User__Portrait__Set();
    static void Database__User__Introduce__Set();
    static void Database__User__Privacy__Set();

    // ---- account/friends.cpp

    static void Database__User__Profile__Update(const std::string& Uid, Found);  // of anybody: no file is written
    static void Database__Add_Friend__Search(const std::string& Email, Found);
    static void Database__Add_Friend__Submit(const std::string& Uid, const std::string& Content, Done);
    static void Database__Verify__Add(const std::string& Uid, Done);

    // These change the cache at once, and are repeated until the service has them.
    static void Database__Decline(const std::string& Uid);
    static void Database__Friend__Reject(const std::string& Uid, bool Reject);
    static void Database__Friend__Remove(const std::string& Uid);  // and the chat
    static void Database__Friend__Blacklist(const std::string& Uid);
    static void Database__Blacklist_Relieve(const std::string& Uid);

    // What these bring shows in the cache.
    static void Database__Last_Online__Get(const std::string& Uid);
    static void User__Update(const std::string& Uid);  // the profile, unless it was read in the last three minutes

    // ---- account/outbox.cpp: in the cache a message is `ready` at once, and `sent` or `fail` within ten seconds,
    // perhaps with a notice after it. False: it could not be stored, and has not left

    static bool Database__Message__Send(const std::string& Uid, const std::string& Content, Done);
    static void Database__Message__Retry(const std::string& Uid, const std::string& Connect_Id);
};
