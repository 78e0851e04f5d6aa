#pragma once
#include <optional>
#include <set>
#include <vector>

#include "net/account/user.h"

struct Request {
    User user;
    std::string time, content;
    bool prompt = false;  // not yet opened
};
struct Blocked {
    User user;
    std::string time_Add;
};
struct Conversation {
    User user;
    std::string time, content;  // of its newest message
    int prompt = 0;             // so many are unread
};
struct Chat_Record {
    enum Sender { self, other, system };
    enum State { ready, sent, fail };  // ready: on its way now. One that a run left so reads as failed
    Sender sender = self;
    std::string time, content;
    bool prompt = false;
    State state = sent;
    std::string connect_Id = "0";  // names an own message until it is sent
    std::string id;                // by which a message or an answer is known when it arrives again
};

// The files of the account that is signed in, so that its pages open at once and without the service. What the service
// must hear of, too, is changed through `_Cloudnest`. All that begins with Message stands in chats.cpp.
struct Account_Cache {
    static constexpr int friend__Number__Limit = 100, store_Limit = 1000;

    inline static int changes = 0;  // counts up with each change of a file: an open page looks again

    static std::optional<User> User__Get(std::string_view Uid);
    static bool Term__User__Is__Friend(std::string_view Uid);
    static bool Term__Friend__Number__Limit();
    static std::vector<User> Friends();  // in no order, like the next two
    static std::vector<Request> Requests();
    static std::vector<Blocked> Blacklist();
    static std::vector<Conversation> Conversations();                // the newest first
    static std::vector<Chat_Record> Messages(std::string_view Uid);  // the oldest first

    static bool Friend__Rename(std::string_view Uid, std::string_view Custom_Name);  // false: not stored

    static void Verify__Prompt__Remove(std::string_view Uid);   // the request was opened
    static void Message__Prompt__Remove(std::string_view Uid);  // the conversation was read
    static void Message_List__Remove(std::string_view Uid);     // its history stays
    static void Message__Clear(std::string_view Uid);
    static void Message__Limit(std::string_view Uid);

    // The rest is for the gateway. False: the disk did not take it.
    inline static std::set<std::string> on_Their_Way;  // the ids of own messages

    static std::string Path_(std::string_view Below);                                 // empty without an account
    static std::string Path__Uid_(std::string_view Directory, std::string_view Uid);  // or for what is no id
    static bool File__Write_(const std::string& P, std::string_view D);               // an empty text removes the file

    static bool User__Add(User);                    // a name that the player has given him stays
    static User User__Shown(std::string_view Uid);  // a stand-in, if his profile has not come
    static std::vector<std::string> Friend__Ids();
    static void Friend__Update__Date_Last_Contact(std::string_view Uid);
    static bool Friend__Add(std::string_view Uid, std::string_view Time_Add, bool Reject);
    static void Friend__Reject(std::string_view Uid, bool Reject);
    static void Friend__Remove(std::string_view Uid);
    static bool Term__Rejected(std::string_view Uid);
    static bool Term__Verify(std::string_view Uid, std::string_view Time, std::string_view Content);  // it is here
    static bool Verify__Add(std::string_view Uid, std::string_view Time, std::string_view Content);
    static void Verify__Remove(std::string_view Uid);
    static std::vector<std::string> Blacklist__Ids();
    static bool Term__Blacklisted(std::string_view Uid);
    static void Blacklist__Add(std::string_view Uid, std::string_view Time_Add);
    static void Blacklist__Remove(std::string_view Uid);

    // The oldest first. Gives the number of those that were not here before, or nothing if the disk did not take them.
    static std::optional<int> Message__Add(std::string_view Uid, std::vector<Chat_Record>);
    static void Message__State(std::string_view Uid, std::string_view Connect_Id, Chat_Record::State);
    static int Message__Prompts();
    static int Verify__Prompts();
};
